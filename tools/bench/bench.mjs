// Measures what players feel: node tools/bench/bench.mjs [tree] [drawing] [battle] [start]
import fs from "node:fs";
import http from "node:http";
import path from "node:path";
import { fileURLToPath } from "node:url";
import { gzipSync } from "node:zlib";
import { createServer } from "vite";
import { openBrowser } from "../browser/browser.mjs";
import { startServer } from "../browser/server.mjs";
import { checkKnown } from "../commandLine.mjs";

const ms = (value) => `${value.toFixed(2)} ms`;
const say = (what, value) => console.log(`${what.padEnd(62)} ${value}`);

async function tree() {
  // Middleware mode opens no port of its own. The server is here for `ssrLoadModule`, which
  // compiles the TypeScript and runs it in this Node process, so no browser takes part in these
  // times.
  const server = await createServer({ logLevel: "error", server: { middlewareMode: true, ws: false } });
  const { measureTree } = await server.ssrLoadModule("/tools/bench/tree.ts");
  const { step, build } = await measureTree();
  say("Step with 2000 nodes, 300 of them moving", ms(step));
  say("Building, showing and ending a layout of 100 nodes", ms(build));
  await server.close();
}

async function drawing() {
  const server = await startServer();
  const browser = await openBrowser();
  const page = await browser.newPage();
  // The pattern catches every WebSocket, and the empty handler never connects it to the server, so
  // no reload message can reach the page while it is measured.
  await page.routeWebSocket(/./, () => {});
  // An empty page of the same server.
  await page.route("**/empty", (route) =>
    route.fulfill({ contentType: "text/html", body: "<!doctype html>" }),
  );
  // The page has to come from this server, or the import of `/tools/bench/scenes.ts` below would
  // not resolve to it and be compiled.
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
  const server = await startServer();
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
  // The rate is the step time turned round: a step of 4 ms gives 250 a second.
  say("Battle: a step of the world", `${ms(found.world)}, ${Math.round(1000 / found.world)} a second`);
  say("Battle: script time of a frame", ms(found.frame));
  say(`  the bare drawing library with as many sprites (${found.sprites})`, ms(found.bare));
  say("Battle: draw calls", found.draws);
  await browser.close();
  await server.close();
}

/** As players on the road have it. */
const NETWORK = { offline: false, latency: 70, downloadThroughput: 9e6 / 8, uploadThroughput: 2e6 / 8 };

/** A newcomer's way from the address to the first lesson. Needs `npm run build`. */
async function start() {
  const site = fileURLToPath(new URL("../../dist/", import.meta.url));
  // Without a build only this part ends, with a line in the report; it returns before a server or
  // browser is opened.
  if (!fs.existsSync(path.join(site, "index.html")))
    return say("Start", "no site in dist/, run npm run build");
  const server = await serveSite(site);
  const browser = await openBrowser();
  const page = await browser.newPage({ viewport: { width: 1334, height: 750 } });
  const network = await page.context().newCDPSession(page);
  await network.send("Network.enable");
  // Chromium takes latency in milliseconds and throughput in bytes a second, hence the division by
  // 8: 9e6 / 8 is 1,125,000 bytes, or 9 megabits, a second.
  await network.send("Network.emulateNetworkConditions", NETWORK);
  let bytes = 0;
  // `encodedDataLength` counts bytes as they crossed the network, so a gzipped script adds its
  // packed size. Requests still running at the end are not in the sum.
  network.on("Network.loadingFinished", ({ encodedDataLength }) => {
    bytes += encodedDataLength;
  });
  const begun = performance.now();
  // "commit" returns as soon as the answer starts to arrive, so the load event doesn't hold up the
  // wait for `body.ready`. Both times below count from `begun`, so the second includes the first.
  await page.goto(`http://localhost:${server.address().port}/`, { waitUntil: "commit" });
  await page.waitForSelector("body.ready", { state: "attached" });
  say("From opening the page to the first picture of the game", ms(performance.now() - begun));
  await page.waitForFunction(
    () => globalThis.engine.scene.find("Canvas/Root/UIRoot/guide/view")?.activeInHierarchy,
  );
  say("  to the first lesson", ms(performance.now() - begun));
  say("Downloaded until then", `${(bytes / 1e6).toFixed(2)} MB`);
  await browser.close();
  server.close();
}

/** Serves the site as the network does: texts are packed. */
function serveSite(site) {
  const types = { ".html": "text/html", ".js": "text/javascript", ".css": "text/css" };
  const files = new Map();
  for (const name of fs.readdirSync(site, { recursive: true })) {
    const type = types[path.extname(name)];
    // Files of other kinds are left out here and so answer 404 later.
    if (!type && !/\.(webp|woff2|mp3)$/.test(name)) continue;
    const body = fs.readFileSync(path.join(site, name));
    // Pictures, fonts and sounds have no entry in `types`, so `headers` stays undefined and they
    // go out as they are, without gzip.
    const headers = type && { "content-type": type, "content-encoding": "gzip" };
    files.set(`/${name === "index.html" ? "" : name}`, { headers, body: type ? gzipSync(body) : body });
  }
  const server = http.createServer((request, answer) => {
    // Taking the pathname drops any query. An unknown path falls back to `{}`, whose missing body
    // gives the 404.
    const { headers, body } = files.get(new URL(request.url, "http://localhost").pathname) ?? {};
    answer.writeHead(body ? 200 : 404, headers).end(body);
  });
  // Port 0 lets the system pick a free one. It is known only once the server listens, so the
  // promise waits for that.
  return new Promise((resolve) => server.listen(0, () => resolve(server)));
}

const parts = { tree, drawing, battle, start };
const wanted = process.argv.slice(2);
checkKnown("part", wanted, Object.keys(parts));
// The parts run one after another, in the order of `parts` rather than of the arguments, so they
// don't compete for the processor. No arguments means all four.
for (const [name, run] of Object.entries(parts)) if (!wanted.length || wanted.includes(name)) await run();
process.exit(0);
