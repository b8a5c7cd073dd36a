import type { Browser, BrowserContextOptions, Page } from "playwright-core";
import { inject } from "vitest";
import { openBrowser } from "../../tools/browser/browser.mjs";

/** A busy machine answers late; only one that hangs takes this long. */
const PATIENCE = 120_000;

/** The page's clock when it opens, so that no test meets a midnight. */
export const NOON = new Date("2026-03-02T12:00:00").getTime();

let browser: Promise<Browser> | undefined;

/**
 * Opens the game in a real browser and waits for its first picture. `errors` collects what goes wrong from then on.
 * `saved` are the texts that the player's device keeps from earlier.
 */
export async function openPage(
  options: BrowserContextOptions = {},
  saved: Record<string, string> = {},
): Promise<{ page: Page; errors: string[] }> {
  browser ??= openBrowser();
  const context = await (await browser).newContext({ viewport: { width: 1334, height: 750 }, ...options });
  await context.addInitScript((ahead) => {
    const { now } = Date;
    Date.now = () => now() + ahead;
  }, NOON - Date.now());
  await context.addInitScript((texts) => {
    if (localStorage.length) return;
    for (const [key, text] of Object.entries(texts)) localStorage.setItem(`kelvask.${key}`, text);
  }, saved);
  context.setDefaultTimeout(PATIENCE);
  const page = await context.newPage();
  const errors: string[] = [];
  page.on("pageerror", (error) => errors.push(String(error.stack ?? error)));
  page.on("console", (message) => message.type() === "error" && errors.push(message.text()));
  // Files that change during the tests must not reload the page.
  await page.routeWebSocket(/./, () => {});
  await page.goto(inject("address"));
  await page.waitForSelector("body.ready", { state: "attached" });
  return { page, errors };
}

export async function closeBrowser(): Promise<void> {
  await (await browser)?.close();
  browser = undefined;
}
