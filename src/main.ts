import "@fontsource/baloo-2/latin-600.css";
import "@fontsource/baloo-2/latin-800.css";
import "@fontsource/baloo-2/latin-ext-600.css";
import "@fontsource/baloo-2/latin-ext-800.css";
import "@fontsource/zcool-kuaile/400.css";
import { startPage } from "@/engine/platform/startPage";
import { openCatalogue } from "./catalogue";

const launcher = import.meta.glob<{ Main: { start(): void } }>("./launcher/Main.ts");

async function start(): Promise<void> {
  const latin = ["600", "800"].map((weight) => document.fonts.load(`${weight} 24px "Baloo 2"`, "A1é"));
  const [{ engine, loop }] = await Promise.all([
    startPage(document.querySelector("canvas")!, "pictures/"),
    openCatalogue(),
    Promise.allSettled(latin),
  ]);
  Object.assign(globalThis, { engine, kelvask: loop });
  engine.events.once("first-frame", () => document.body.classList.add("ready"));
  const open = launcher["./launcher/Main.ts"];
  if (open) (await open()).Main.start();
  else (await import("./demo")).demo();
  loop.start();
}

start().catch((error) => {
  console.error(error);
  document.body.classList.add("failed");
});
