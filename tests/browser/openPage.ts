import type { Browser, BrowserContextOptions, Page } from "playwright-core";
import { createServer, type ViteDevServer } from "vite";
import { openBrowser } from "../../tools/browser/browser.mjs";

let browser: Promise<Browser> | undefined;
let server: Promise<ViteDevServer> | undefined;

/** Opens the game in a real browser and waits for its first picture. `errors` collects what goes wrong from then on. */
export async function openPage(
  options: BrowserContextOptions = {},
): Promise<{ page: Page; errors: string[] }> {
  server ??= createServer({ logLevel: "error", server: { port: 0 } }).then((made) => made.listen());
  browser ??= openBrowser();
  const { resolvedUrls } = await server;
  const context = await (await browser).newContext({ viewport: { width: 1334, height: 750 }, ...options });
  const page = await context.newPage();
  const errors: string[] = [];
  page.on("pageerror", (error) => errors.push(String(error.stack ?? error)));
  page.on("console", (message) => message.type() === "error" && errors.push(message.text()));
  // Files that change during the tests must not reload the page.
  await page.routeWebSocket(/./, () => {});
  await page.goto(resolvedUrls!.local[0]!);
  await page.waitForSelector("body.ready", { state: "attached", timeout: 90_000 });
  return { page, errors };
}

export async function closeBrowser(): Promise<void> {
  await (await browser)?.close();
  await (await server)?.close();
  browser = server = undefined;
}
