import type { Page } from "playwright-core";
import { afterAll, expect, test } from "vitest";
import { closeBrowser, openPage } from "./openPage";

afterAll(closeBrowser);

/** How many different colours a picture of the page has; an empty one has next to none. */
const colours = async (page: Page) => {
  const { default: sharp } = await import("sharp");
  const pixels = await sharp(await page.screenshot())
    .resize(200, 200, { fit: "fill" })
    .removeAlpha()
    .raw()
    .toBuffer();
  const found = new Set<number>();
  for (let i = 0; i < pixels.length; i += 3) found.add(pixels.readUIntBE(i, 3) & 0xf0f0f0);
  return found.size;
};

test("the game draws, and goes on after the graphics card was lost", async () => {
  const { page, errors } = await openPage();
  await page.waitForTimeout(5000);
  expect(await colours(page)).toBeGreaterThan(10);
  await page.evaluate(async () => {
    const lost = document.querySelector("canvas")!.getContext("webgl2")!.getExtension("WEBGL_lose_context")!;
    lost.loseContext();
    await new Promise((wait) => setTimeout(wait, 300));
    lost.restoreContext();
  });
  await expect.poll(() => colours(page)).toBeGreaterThan(10);
  expect(errors).toEqual([]);
});

/** The page's title says where the game is touched, in tenths of its size from its middle. */
const tellTouches = (page: Page) =>
  page.evaluate(() => {
    const { engine } = globalThis as unknown as { engine: import("@/engine").Engine };
    const tenths = (place: number, size: number) => Math.round((10 * place) / size);
    engine.input.touchStart = (_id, x, y) => {
      document.title = `${tenths(x, engine.screen.width)} ${tenths(y, engine.screen.height)}`;
    };
  });

test("on a phone held upright the game lies on its side, touches too", async () => {
  const { page } = await openPage({ viewport: { width: 390, height: 844 }, hasTouch: true, isMobile: true });
  await tellTouches(page);
  // The upper left corner of the game lies at the upper right of the phone.
  await page.touchscreen.tap(380, 10);
  await expect.poll(() => page.title()).toBe("-5 5");

  // Its camera is then at the game's left.
  const session = await page.context().newCDPSession(page);
  await session.send("Emulation.setSafeAreaInsetsOverride", { insets: { top: 59, bottom: 34 } });
  await page.setViewportSize({ width: 393, height: 852 });
  const inset = () => page.evaluate<number>("Math.round((engine.screen.inset * 393) / 750)");
  await expect.poll(inset).toBe(59);
});

test("in a nearly square window the game keeps a margin, and touches find their place", async () => {
  const { page } = await openPage({ viewport: { width: 900, height: 975 } });
  await tellTouches(page);
  // 675 of 975 pixels are the game's.
  await page.mouse.click(5, 155);
  await expect.poll(() => page.title()).toBe("-5 5");
});
