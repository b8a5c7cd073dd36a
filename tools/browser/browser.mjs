// Finds Chromium and the game's page, for pictures, measurements and tests.
import { spawn } from "node:child_process";
import { fileURLToPath } from "node:url";
import { chromium } from "playwright-core";
import { findChromium } from "../browser-path.mjs";

export const openBrowser = () =>
  chromium.launch({
    executablePath: findChromium() ?? chromium.executablePath(),
    args: [
      "--use-angle=swiftshader",
      "--enable-unsafe-swiftshader",
      "--ignore-gpu-blocklist",
      "--autoplay-policy=user-gesture-required",
    ],
  });

const PORT = Number(process.env.PORT ?? 5177);

/** The address of a running development server; starts one that stays if there is none. */
export async function devServer() {
  const address = `http://localhost:${PORT}/`;
  const answers = () =>
    fetch(address).then(
      (answer) => answer.ok,
      () => false,
    );
  if (await answers()) return address;
  const program = fileURLToPath(new URL("server.mjs", import.meta.url));
  spawn(process.execPath, [program, String(PORT)], { detached: true, stdio: "ignore" }).unref();
  for (let tries = 0; tries < 100; tries++) {
    await new Promise((wait) => setTimeout(wait, 200));
    if (await answers()) return address;
  }
  throw new Error(`The development server does not answer at ${address}`);
}
