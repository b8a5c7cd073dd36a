import { startPage } from "@/engine/platform/startPage";
import { openCatalogue } from "./catalogue";
import { Main } from "./launcher/Main";

async function start(): Promise<void> {
  const [{ engine, loop }] = await Promise.all([
    startPage(document.querySelector("canvas")!, "pictures/"),
    openCatalogue(),
    // On its own, since the page is not shown before the style sheets that it names.
    import("./fonts").then(({ openFonts }) => openFonts()),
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
