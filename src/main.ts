import "@fontsource/baloo-2/latin-600.css";
import "@fontsource/baloo-2/latin-800.css";
import "@fontsource/baloo-2/latin-ext-600.css";
import "@fontsource/baloo-2/latin-ext-800.css";
import "@fontsource/zcool-kuaile/400.css";
import { startPage } from "@/engine/platform/startPage";
import { openCatalogue } from "./catalogue";
import { Main } from "./launcher/Main";

async function start(): Promise<void> {
  // Texts are measured from the first screen on, so these letters must be there.
  const letters = [600, 800].map((weight) => document.fonts.load(`${weight} 24px "Baloo 2"`, "A1é"));
  const [{ engine, loop }] = await Promise.all([
    startPage(document.querySelector("canvas")!, "pictures/"),
    openCatalogue(),
    Promise.allSettled(letters),
  ]);
  // For the console and for tools that take pictures.
  Object.assign(globalThis, { engine, kelvask: loop });
  engine.events.once("first-frame", () => document.body.classList.add("ready"));
  Main.start();
  loop.start();
}

start().catch((error) => {
  console.error(error);
  document.body.classList.add("failed");
});
