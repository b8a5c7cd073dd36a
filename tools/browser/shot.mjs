#!/usr/bin/env node
// Takes a picture of the game: node tools/browser/shot.mjs OUT.png [--size 1334x750] [--touch] [--density 2]
//   [--wait SECONDS] [--run "JavaScript"] [--after SECONDS] [--storage FILE.json] [--path /gallery]
// --run runs in the page once the game draws; it may await, and what it returns is printed.
import fs from "node:fs";
import { readCommand, stop } from "../commandLine.mjs";
import { openBrowser } from "./browser.mjs";
import { startServer } from "./server.mjs";
import { waitForTurn } from "./turn.mjs";

const command = readCommand(
  {
    size: "1334x750",
    wait: 1,
    run: "",
    after: 0.5,
    storage: "",
    path: "/",
    density: 1,
    touch: false,
  },
  { hasWords: true },
);
const [out] = command.words;
if (!out) stop("Where to? For example: node tools/browser/shot.mjs home.png");
const [width, height] = command.size.split("x").map(Number);
if (!(width > 0 && height > 0)) stop(`--size takes width and height as 1334x750, not "${command.size}"`);
if (command.storage && !fs.existsSync(command.storage)) stop(`There is no file ${command.storage}`);

await waitForTurn();
const server = await startServer();
const browser = await openBrowser();
try {
  const context = await browser.newContext({
    viewport: { width, height },
    deviceScaleFactor: command.density,
    hasTouch: command.touch,
    isMobile: command.touch,
  });
  if (command.storage) {
    await context.addInitScript(
      (texts) => {
        for (const [key, text] of Object.entries(texts)) localStorage.setItem(`kelvask.${key}`, text);
      },
      JSON.parse(fs.readFileSync(command.storage, "utf8")),
    );
  }
  const page = await context.newPage();
  page.on("console", (message) => {
    if (
      ["error", "warning"].includes(message.type()) &&
      !/Failed to load resource|GL Driver Message/.test(message.text())
    )
      console.log(`[${message.type()}] ${message.text()}`);
  });
  page.on("pageerror", (error) => console.log(`[page error] ${error.stack ?? error}`));
  page.on("response", async (answer) => {
    if (answer.status() < 500) return;
    const text = await fetch(answer.url(), { headers: { accept: "text/html" } }).then((again) =>
      again.text(),
    );
    console.log(`[server] ${/"message":"((?:[^"\\]|\\.)*)"/.exec(text)?.[1] ?? text.slice(0, 300)}`);
  });
  // Other people's edits must not reload the page meanwhile.
  await page.routeWebSocket(/./, () => {});
  await page.goto(new URL(command.path, server.address).href);
  await page
    .waitForFunction(
      () => document.body.matches(".ready, .failed") || !document.querySelector("canvas"),
      null,
      { timeout: 60_000 },
    )
    .catch(() => console.log("[shot] the game has not drawn anything within a minute"));
  // Drawing without a graphics card is dear, and only the last frame is wanted.
  await page.evaluate(() => {
    const { renderer } = globalThis.kelvask ?? {};
    if (renderer) renderer.render = (dt) => renderer.follow(dt);
  });
  await page.waitForTimeout(command.wait * 1000);
  if (command.run) {
    const answer = await page.evaluate(
      `(async () => { ${/\breturn\b|;/.test(command.run) ? command.run : `return (${command.run})`} })()`,
    );
    if (answer !== undefined) console.log(answer);
    await page.waitForTimeout(command.after * 1000);
  }
  await page.evaluate(async () => {
    const { kelvask } = globalThis;
    if (!kelvask) return;
    kelvask.hold();
    await kelvask.renderer.pages.settled();
    delete kelvask.renderer.render;
    kelvask.renderer.render(0);
  });
  // On a busy machine the browser may not get round to it; then the canvas is asked itself.
  await page.screenshot({ path: out, timeout: 15_000 }).catch(async () => {
    const data = await page.evaluate(() => {
      const { renderer } = globalThis.kelvask;
      renderer.draw();
      return document.querySelector("canvas").toDataURL();
    });
    fs.writeFileSync(out, Buffer.from(data.split(",")[1], "base64"));
  });
} finally {
  await browser.close();
  await server.close();
}
