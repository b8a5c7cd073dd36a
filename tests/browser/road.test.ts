import fs from "node:fs";
import type { CDPSession, JSHandle, Page } from "playwright-core";
import { afterAll, expect, test } from "vitest";
import { closeBrowser, openPage } from "./openPage";
import type * as roadGame from "./roadGame";
import type { Place, Screen } from "./roadGame";

const folder = new URL("../../.cache/screens/", import.meta.url);

afterAll(closeBrowser);

/** A new player with one finger, who keeps a picture of each screen. */
class Visitor {
  private pictures = 0;

  private constructor(
    private readonly page: Page,
    private readonly finger: CDPSession,
    readonly game: JSHandle<typeof roadGame>,
  ) {}

  static async sitDown(page: Page): Promise<Visitor> {
    // The first screen must not be over before she looks.
    await page.evaluate("kelvask.hold()");
    const game = await page.evaluateHandle<typeof roadGame>('import("/tests/browser/roadGame.ts")');
    return new Visitor(page, await page.context().newCDPSession(page), game);
  }

  run(seconds: number): Promise<void> {
    return this.game.evaluate((game, time) => game.run(time), seconds);
  }

  async press(place: Place | null): Promise<void> {
    await this.finger.send("Input.dispatchTouchEvent", {
      type: place ? "touchStart" : "touchEnd",
      touchPoints: place ? [place] : [],
    });
  }

  async tap(at: Place | string): Promise<void> {
    await this.press(
      typeof at === "string" ? await this.game.evaluate((game, path) => game.placeOf(path), at) : at,
    );
    await this.run(0.2);
    await this.press(null);
    await this.run(0.1);
  }

  /** Touches only what the tutor's hand points at, until a screen is there. */
  async followHand(screen: Screen): Promise<void> {
    for (;;) {
      const place = await this.game.evaluate((game, name) => game.waitForHand(name), screen);
      if (!place) return;
      await this.tap(place);
    }
  }

  async waitFor(screen: Screen, isThere = true): Promise<void> {
    await this.game.evaluate((game, [name, there]) => game.waitFor(name, there), [screen, isThere] as const);
  }

  /** Rolls with the finger on either half of the screen. */
  async fight(): Promise<void> {
    for (let isPressed = false; ; ) {
      const place = await this.game.evaluate((game) => game.fight());
      if (isPressed) await this.press(null);
      if (place === "over") return;
      isPressed = place !== null;
      if (place) await this.press(place);
    }
  }

  async arrive(screen: Screen): Promise<void> {
    await this.waitFor(screen);
    await this.run(2);
    await this.keep(screen);
  }

  async keep(name: string): Promise<void> {
    await this.game.evaluate((game) => game.paint());
    const number = String(++this.pictures).padStart(2, "0");
    await this.page.screenshot({ path: new URL(`${number}-${name}.png`, folder).pathname });
  }
}

test("a new player comes from the first start into the second stage by touch alone", {
  timeout: 300_000,
}, async () => {
  fs.rmSync(folder, { recursive: true, force: true });
  fs.mkdirSync(folder, { recursive: true });
  const { page, errors } = await openPage({ hasTouch: true });
  const visitor = await Visitor.sitDown(page);
  await visitor.waitFor("login");
  await visitor.run(0.1);
  await visitor.keep("login");

  await visitor.waitFor("login", false);
  await visitor.run(4);
  await visitor.keep("lesson");
  await visitor.followHand("gameResult");
  await visitor.arrive("gameResult");
  await visitor.followHand("assemble");
  await visitor.arrive("assemble");
  await visitor.followHand("selectLevel");
  await visitor.arrive("selectLevel");
  await visitor.followHand("loading");
  await visitor.run(1);
  await visitor.keep("loading");
  await visitor.waitFor("loading", false);

  await visitor.arrive("battle");
  await visitor.tap("battle/view/uiControl/btn_pause");
  await visitor.arrive("option");
  await visitor.tap("option/view/btn_continue");
  await visitor.fight();
  await visitor.arrive("gameResult");
  await visitor.tap("gameResult/view/resultView/btn_get");
  await visitor.arrive("assemble");
  await visitor.tap("assemble/view/btn_return");
  await visitor.arrive("home");
  await visitor.tap("home/view/btn_startGame");
  await visitor.waitFor("assemble");
  await visitor.run(1);
  await visitor.tap("assemble/view/shop/btn_fight");
  await visitor.arrive("selectLevel");
  await visitor.tap("selectLevel/view/bottomBtn/btn_startGame");
  await visitor.waitFor("loading");
  await visitor.waitFor("loading", false);
  await visitor.arrive("battle");
  expect(await page.evaluate("GameManager.customManager.curLevelId")).toBe(10102);
  expect(errors).toEqual([]);
});
