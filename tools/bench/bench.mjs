// Measures what players feel: node tools/bench/bench.mjs [tree] [drawing] [battle] [start]
import fs from "node:fs";
import path from "node:path";
import { fileURLToPath } from "node:url";
import { gzipSync } from "node:zlib";
import { createServer, preview } from "vite";
import { openBrowser } from "../browser/browser.mjs";
import { startServer } from "../browser/server.mjs";

const ms = (value) => `${value.toFixed(2)} ms`;
const say = (what, value) => console.log(`${what.padEnd(62)} ${value}`);

async function tree() {
  const server = await createServer({ logLevel: "error", server: { middlewareMode: true, ws: false } });
  const { measureTree } = await server.ssrLoadModule("/tools/bench/tree.ts");
  const { step, build } = await measureTree();
  say("Step with 2000 nodes, 300 of them moving", ms(step));
  say("Building, showing and ending a layout of 100 nodes", ms(build));
  await server.close();
}

async function drawing() {
  const server = await startServer(0);
  const browser = await openBrowser();
  const page = await browser.newPage();
  await page.routeWebSocket(/./, () => {});
  // An empty page of the same server.
  await page.route("**/empty", (route) =>
    route.fulfill({ contentType: "text/html", body: "<!doctype html>" }),
  );
  await page.goto(`${server.address}empty`);
  const times = await page.evaluate(() =>
    import("/tools/bench/scenes.ts").then(({ compare }) => compare(2000, 300)),
  );
  say("Script time of a frame, 2000 sprites, 300 of them moving", ms(times.ours));
  say("  the same with the bare drawing library", ms(times.bare));
  await browser.close();
  await server.close();
}

/** The busiest stage in the game's page. */
async function battle() {
  const server = await startServer(0);
  const browser = await openBrowser();
  // Script times don't depend on the size, but without a graphics card the drawing's do.
  const page = await browser.newPage({ viewport: { width: 320, height: 180 } });
  await page.routeWebSocket(/./, () => {});
  await page.goto(server.address);
  await page.waitForSelector("body.ready", { state: "attached" });
  const found = await page.evaluate(() =>
    import("/tools/bench/battle.ts").then(({ measureBattle }) => measureBattle()),
  );
  say("Battle: the longest frame of its first three seconds", ms(found.longest));
  say("Battle: a step of the world", `${ms(found.world)}, ${Math.round(1000 / found.world)} a second`);
  say("Battle: script time of a frame", ms(found.frame));
  say(`  the bare drawing library with as many sprites (${found.sprites})`, ms(found.bare));
  say("Battle: draw calls", found.draws);
  await browser.close();
  await server.close();
}

/** Needs `npm run build`. */
async function start() {
  const site = fileURLToPath(new URL("../../dist/", import.meta.url));
  if (!fs.existsSync(path.join(site, "index.html")))
    return say("Start", "no site in dist/, run npm run build");
  const server = await preview({ logLevel: "error", preview: { port: 0 } });
  const browser = await openBrowser();
  const page = await browser.newPage({ viewport: { width: 1334, height: 750 } });
  let bytes = 0;
  page.on("response", async (answer) => {
    const body = await answer.body().catch(() => Buffer.alloc(0));
    // Servers send texts packed.
    bytes += /text|javascript|json/.test(answer.headers()["content-type"] ?? "")
      ? gzipSync(body).length
      : body.length;
  });
  const begun = performance.now();
  await page.goto(server.resolvedUrls.local[0], { waitUntil: "commit" });
  await page.waitForSelector("body.ready");
  const shown = performance.now() - begun;
  await page.waitForTimeout(3000);
  say("From opening the page to the first picture of the game", ms(shown));
  say("Downloaded by the end of the first screen's loading", `${(bytes / 1e6).toFixed(2)} MB`);
  await browser.close();
  await server.close();
}

const parts = { tree, drawing, battle, start };
const wanted = process.argv.slice(2);
for (const [name, run] of Object.entries(parts)) if (!wanted.length || wanted.includes(name)) await run();
process.exit(0);
