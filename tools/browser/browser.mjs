// Finds Chromium and the game's page, for pictures, measurements and tests.
import { spawn } from "node:child_process";
import fs from "node:fs";
import path from "node:path";
import { fileURLToPath } from "node:url";
import { chromium } from "playwright-core";

const NAMES = ["chromium", "chromium-browser", "google-chrome", "google-chrome-stable", "chrome"];

/** The browser's program: CHROMIUM_PATH, one on the PATH, or Playwright's own. */
export function browserPath() {
  if (process.env.CHROMIUM_PATH) return process.env.CHROMIUM_PATH;
  const folders = (process.env.PATH ?? "").split(path.delimiter);
  const found = folders.flatMap((folder) => NAMES.map((name) => path.join(folder, name))).find(fs.existsSync);
  return found ?? chromium.executablePath();
}

export const openBrowser = () =>
  chromium.launch({
    executablePath: browserPath(),
    args: [
      "--no-sandbox",
      "--use-angle=swiftshader",
      "--enable-unsafe-swiftshader",
      "--ignore-gpu-blocklist",
      "--autoplay-policy=user-gesture-required",
    ],
  });

const PORT = 5177;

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
