// Finds Chromium for the browser tests; on a Debian machine that lets us, installs it.
import { execFileSync, spawnSync } from "node:child_process";
import { existsSync } from "node:fs";
import path from "node:path";

const names = ["chromium", "chromium-browser", "google-chrome", "google-chrome-stable", "chrome"];
const usual = [
  "/Applications/Google Chrome.app/Contents/MacOS/Google Chrome",
  "/Applications/Chromium.app/Contents/MacOS/Chromium",
  "C:\\Program Files\\Google\\Chrome\\Application\\chrome.exe",
];

/** The path of a Chromium on this machine, or undefined. CHROMIUM_PATH goes first. */
export function findChromium() {
  const onPath = (process.env.PATH ?? "")
    .split(path.delimiter)
    .flatMap((folder) => names.map((name) => path.join(folder, name)));
  return [process.env.CHROMIUM_PATH, ...onPath, ...usual].find((file) => file && existsSync(file));
}

function install() {
  if (process.getuid?.() !== 0 || spawnSync("apt-get", ["--version"]).error) return;
  console.log("Installing Chromium for the browser tests …");
  execFileSync("apt-get", ["update", "-q"], { stdio: "ignore" });
  execFileSync("apt-get", ["install", "-yq", "chromium"], { stdio: "ignore" });
}

if (process.argv[1] === import.meta.filename) {
  if (!findChromium()) install();
  if (!findChromium()) {
    console.error(
      "The tests need Chromium or Chrome. Install one, or set CHROMIUM_PATH to its program file.",
    );
    process.exit(1);
  }
}
