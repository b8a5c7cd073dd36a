import { type Page, startPage } from "@/engine/platform/startPage";
import { openCatalogue } from "./catalogue";
import { Main } from "./launcher/Main";

async function openPage(): Promise<Page> {
  const page = await startPage(document.querySelector("canvas")!, "pictures/");
  // The name of the game, which everything else follows. The scene asks again if it fails.
  page.loop.renderer.pages.load("login").catch(() => {});
  return page;
}

async function start(): Promise<void> {
  // The canvas comes last: it keeps the page busy while the network works.
  const [, , { engine, loop }] = await Promise.all([
    // On its own, since the page is not shown before the style sheets that it names.
    import("./fonts").then(({ openFonts }) => openFonts()),
    openCatalogue(),
    openPage(),
  ]);
  // For the console and for tools that take pictures.
  Object.assign(globalThis, { engine, kelvask: loop });
  // The page's own picture stays until the game can show its name.
  engine.events.once("first-frame", async () => {
    await loop.renderer.pages.settled();
    document.body.classList.add("ready");
  });
  Main.start();
  loop.start();
}

start().catch((error) => {
  console.error(error);
  document.body.classList.add("failed");
});
