import type { CDPSession, JSHandle, Page } from "playwright-core";
import type * as roadGame from "./roadGame";
import type { Place, Screen } from "./roadGame";

/** Where the pictures go. */
export const folder = new URL("../../.cache/screens/", import.meta.url);

/** A player with one finger, who keeps a picture of each screen. */
export class Visitor {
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
