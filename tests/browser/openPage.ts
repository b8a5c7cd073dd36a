import type { Browser, BrowserContextOptions, Page } from "playwright-core";
import { openBrowser } from "../../tools/browser/browser.mjs";
import { startServer } from "../../tools/browser/server.mjs";

let browser: Promise<Browser> | undefined;
let server: ReturnType<typeof startServer> | undefined;

/**
 * Opens the game in a real browser and waits for its first picture. `errors` collects what goes wrong from then on.
 * `saved` are the texts that the player's device keeps from earlier.
 */
export async function openPage(
  options: BrowserContextOptions = {},
  saved: Record<string, string> = {},
): Promise<{ page: Page; errors: string[] }> {
  server ??= startServer(0);
  browser ??= openBrowser();
  const { address } = await server;
  const context = await (await browser).newContext({ viewport: { width: 1334, height: 750 }, ...options });
  await context.addInitScript((texts) => {
    if (localStorage.length) return;
    for (const [key, text] of Object.entries(texts)) localStorage.setItem(`kelvask.${key}`, text);
  }, saved);
  const page = await context.newPage();
  const errors: string[] = [];
  page.on("pageerror", (error) => errors.push(String(error.stack ?? error)));
  page.on("console", (message) => message.type() === "error" && errors.push(message.text()));
  // Files that change during the tests must not reload the page.
  await page.routeWebSocket(/./, () => {});
  await page.goto(address);
  await page.waitForSelector("body.ready", { state: "attached", timeout: 90_000 });
  return { page, errors };
}

export async function closeBrowser(): Promise<void> {
  await (await browser)?.close();
  await (await server)?.close();
  browser = server = undefined;
}
