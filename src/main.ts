import { type Page, startPage } from "@/engine/platform/startPage";
import { openCatalogue } from "./catalogue";
import { Main } from "./launcher/Main";
import type { HostName } from "./platform/agents/hostNames";
import { platformServices } from "./platform/platformServices";

/** The name of the game, what all screens are built of, and then the place where this player begins. */
async function fetchPictures({ engine, loop }: Page): Promise<void> {
  const isKnown = engine.storage.getItem("999DATA_KEY_USER");
  const place = isKnown ? ["lobby"] : ["scene-new_york_ocean", "bullets"];
  // Screens ask again for what fails here.
  for (const group of ["login", "ui", ...place]) await loop.renderer.pages.load(group).catch(() => {});
}

async function openPage(): Promise<Page> {
  const page = await startPage(document.querySelector("canvas")!, "pictures/");
  fetchPictures(page);
  return page;
}

/** A build for a host, as `VITE_HOST` names it, runs on that host only. */
async function openPlatform(): Promise<typeof platformServices> {
  const edition = import.meta.env.VITE_HOST;
  if (edition)
    return (await import("./platform/agents/installAgent")).installAgent(edition, platformServices);
  if (!import.meta.env.DEV) return platformServices;
  return openFakes().catch((error) => {
    document.querySelector("#sorry")!.textContent = error.message;
    throw error;
  });
}

/**
 * While developing, an address as "/?host=wx" opens the edition for that host, on a fake of the host, and
 * "/?remote=/src/testing/events.json" plays with the remote parameters of that file.
 */
async function openFakes(): Promise<typeof platformServices> {
  const options = new URLSearchParams(location.search);
  const host = options.get("host");
  const remote = options.get("remote");
  const platform = host
    ? await (await import("./testing/fakeHost")).playOn(host as HostName, platformServices)
    : platformServices;
  return remote ? (await import("./testing/remoteParameters")).playWith(remote, platform) : platform;
}

async function start(): Promise<void> {
  // The canvas comes last: it keeps the page busy while the network works.
  const [, , { engine, loop }, platform] = await Promise.all([
    // On its own, since the page is not shown before the style sheets that it names.
    import("./fonts").then(({ openFonts }) => openFonts()),
    openCatalogue(),
    openPage(),
    openPlatform(),
  ]);
  // For the console and for tools that take pictures.
  Object.assign(globalThis, { engine, kelvask: loop });
  // The page's own picture stays until the game can show its name.
  engine.events.once("first-frame", async () => {
    await loop.renderer.pages.settled();
    document.body.classList.add("ready");
  });
  engine.events.on("start-stuck", (isStuck: boolean) => document.body.classList.toggle("stuck", isStuck));
  Main.start(platform);
  loop.start();
}

start().catch((error) => {
  console.error(error);
  document.body.classList.add("failed");
});
