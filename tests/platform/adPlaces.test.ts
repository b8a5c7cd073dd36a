/*
 * Starts the game headless on several hosts and in several window sizes, and checks that nothing
 * lies over what a player has to tap. In the main test a fake host records where each shown
 * advertisement lies, a walk through the top screen yields what can be seen of its nodes, and the
 * two are compared as rectangles in window pixels. The later tests check button positions, real
 * taps and touches that might fall through to the screen below. Screen names can be read only
 * after a game has started, so the tests ask for them inside their loops.
 */
import { expect, test, vi } from "vitest";
import { Button, engine, library, Mask, PageView, type SceneNode, ScrollView } from "@/engine";
import type { HostName } from "@/platform/agents/hostNames";
import { hostRect } from "@/platform/agents/hostRect";
import type { HostObject } from "@/platform/hostAds";
import { NativeBanner } from "@/platform/nativeAds/NativeBanner";
import { fakeAd, fakeHost } from "@/testing/fakeHost";
import { type HeadlessGame, startGame } from "@/testing/headless";
import { openBattle } from "@/testing/openBattle";
import { savedGame } from "@/testing/savedGame";
import { DEPENDENT, openedWith } from "@/testing/screens";
import { startLobby } from "@/testing/startLobby";

/** In the window's pixels, from its upper left corner. */
interface Rect {
  left: number;
  top: number;
  width: number;
  height: number;
}

/**
 * The overlap of two rectangles, with a size of zero where they are apart. Take a at left 0 and
 * 100 wide: with b at left 80 and 50 wide, the overlap starts at 80 and is 20 wide; with b at left
 * 120 the difference is -20, which becomes 0.
 */
const common = (a: Rect, b: Rect): Rect => {
  const left = Math.max(a.left, b.left);
  const top = Math.max(a.top, b.top);
  const width = Math.min(a.left + a.width, b.left + b.width) - left;
  const height = Math.min(a.top + a.height, b.top + b.height) - top;
  return { left, top, width: Math.max(0, width), height: Math.max(0, height) };
};
/**
 * An overlap of two pixels or less in either direction doesn't count, so neighbours that only
 * touch pass, and an empty rectangle meets nothing.
 */
const meet = (a: Rect, b: Rect): boolean => {
  const { width, height } = common(a, b);
  return width > 2 && height > 2;
};

type Size = Pick<Rect, "width" | "height">;

/** A host that lays its advertisements where it is told, else over the middle of the lower edge. */
function layingHost() {
  // Keyed by the style object, which is a fresh one where the options have none, so each such
  // advertisement has its own entry. The value is a function, so a style changed after showing
  // still counts when the places are read.
  const shown = new Map<object, () => Rect>();
  const make = (sizeOf: (options: HostObject) => Size) => (options: HostObject) => {
    const size = sizeOf(options);
    const { style = {} } = options;
    // The order of the spreads matters: a given left or top replaces the default, but the size
    // comes last and wins over the style. In a window of 667 by 375, a banner of 360 by 90 without
    // a position lies at left 153.5 and top 285.
    const place = (): Rect => ({
      left: (engine.screen.frameWidth - size.width) / 2,
      top: engine.screen.frameHeight - size.height,
      ...style,
      ...size,
    });
    const ad = fakeAd({
      style,
      show: async () => void shown.set(style, place),
      hide: () => shown.delete(style),
      destroy: () => shown.delete(style),
    });
    // An app around the game shows its banner at once.
    if (typeof options === "number") ad.show();
    // Put off, so that listeners added after this function has returned still hear both events.
    engine.clock.later(() => {
      ad.fire("resize", size);
      ad.fire("load");
    });
    return ad;
  };
  // A banner without a height is a quarter as high as wide, 360 by 90 by default. Options without
  // any style, such as a plain number, give 360 by 57. A block grows along its orientation: size 3
  // is 65 by 195 when vertical.
  const host = fakeHost({
    destoryBannerAd: () => shown.clear(),
    createBannerAd: make(({ style: { width = 360, height = width / 4 } = { height: 57 } }) => ({
      width,
      height,
    })),
    createCustomAd: make(() => ({ width: 72, height: 246 })),
    createBlockAd: make(({ size, orientation }) =>
      orientation === "vertical" ? { width: 65, height: 65 * size } : { width: 65 * size, height: 65 },
    ),
  });
  return { host, places: () => [...shown.values()].map((place) => place()) };
}

/** All that can be seen of a screen, with the part of the window that it takes. */
function* visible(node: SceneNode, window: Rect): Generator<{ node: SceneNode; rect: Rect }> {
  // A hidden or fully transparent node ends the walk for its whole subtree.
  if (!node.active || !node.opacity) return;
  const rect = common(hostRect(node), window);
  yield { node, rect };
  // Only a mask narrows the limit for its children. Without one they may stick out of their
  // parent, so the limit from further up is handed on.
  for (const child of node.children) yield* visible(child, node.getComponent(Mask) ? rect : window);
}

function isButton(node: SceneNode): boolean {
  // Scrolling areas are ruled out first, as a touch listener of their own would otherwise make
  // them buttons.
  if (node.getComponent(ScrollView) || node.getComponent(PageView)) return false;
  return node.getComponent(Button)?.interactable || node.listensTo("touch-end");
}

/** The buttons of the top screen that lie under an advertisement. */
function covered({ vq }: HeadlessGame, places: Rect[]): string[] {
  // Needs an open screen, which the caller makes sure of before it asks.
  const { frameWidth: width, frameHeight: height } = engine.screen;
  const seen = [...visible(vq.ui.getCurView()!.node, { left: 0, top: 0, width, height })];
  // These advertisements are nodes of the game itself, so their places come from the tree and not
  // from the host.
  const cards = seen.filter(({ node }) => node.getComponent(NativeBanner));
  const buttons = seen.filter(({ node, rect }) => {
    // What takes more than 30 percent of the window is a backdrop and no button. In a window of
    // 667 by 375 the limit is about 75,037 square pixels.
    const isSheet = rect.width * rect.height > 0.3 * width * height;
    // A button inside a card belongs to that advertisement and may lie under it. Its path begins
    // with the card's path.
    return isButton(node) && !isSheet && !cards.some((card) => node.path.startsWith(card.node.path));
  });
  const ads = [...places, ...cards.map(({ rect }) => rect)];
  return buttons.filter(({ rect }) => ads.some((ad) => meet(ad, rect))).map(({ node }) => node.path);
}

const phones: [number, number][] = [
  [667, 375],
  [852, 393],
];
const windows = (host: HostName): [number, number][] =>
  // This host's banner has a fixed place, in the window of a phone.
  host === "huawei" ? phones : [...phones, [1334, 750], [1024, 768]];
/** Known once a game has started. */
const screenNames = () =>
  library
    .keys("prefab")
    .flatMap((key) => /^res\/prefab\/view\/(.*)/.exec(key)?.[1] ?? [])
    .filter((name) => !DEPENDENT.includes(name));

const offer = { adId: "1", title: "Cake Tower", desc: "One more slice", icon: "" };

// The others lay nothing over the game's screens.
test.each<HostName>(["wx", "qq", "google", "oppo", "vivo", "huawei"])(
  "no advertisement of %s covers a button, on any screen and in any window",
  async (host) => {
    // Remembers where the host showed something, so that a run without any advertisements can't
    // pass unnoticed.
    const withAds = new Set<string>();
    for (const frame of windows(host)) {
      const laying = layingHost();
      const game = await startGame({
        ...{ host, hostObject: laying.host, frame, screens: false },
        storage: savedGame(),
      });
      // This name hides the overlap function of the same name inside the loop.
      const { ui, common } = game.vq;
      ui.isFinishGuide = true;
      common.DynamicData.nativeDelayInGame = 0;
      common.nativeAdData.adData = [0, 1, 2].map(() => ({ ...offer, isShow: false, isClick: false }));
      for (const name of ["battle", ...screenNames()]) {
        // The first stages have no advertisements.
        if (name === "battle") await openBattle(game, 10201);
        else ui.openUI(`prefab/view/${name}`, null, null, ...(openedWith[name] ?? []));
        // Advertisements appear only as time passes, so their places are read after this.
        await game.run(3);
        // One closes by itself.
        if (!ui.getCurView()) continue;
        const places = laying.places();
        if (places.length) withAds.add(name);
        expect(covered(game, places), `${name} in a window of ${frame}`).toEqual([]);
        ui.closeAll();
        await game.run(0.1);
      }
    }
    // One only delivers what the game draws itself.
    if (host !== "vivo") expect([...withAds]).toContain("offline");
  },
);

test.each(["oppo", "vivo", "tt"] as const)("all buttons stand within the frame on %s", async (host) => {
  const game = await startLobby(savedGame(), { host });
  game.vq.ui.openUI(game.vq.ui.views.freePower);
  await game.run(3);
  const frame = game.node("freePower/view/bgFrame");
  const buttons = frame.get("btn").children.filter(({ active }) => active);
  expect(buttons.length).toBe(host === "tt" ? 3 : 2);
  for (const button of buttons) {
    // The distance from the frame's middle plus half the button's width is its outer edge on
    // either side. A button 200 wide at -190 reaches 290, which fits a frame 600 wide.
    const { x } = frame.toLocal(button.worldPosition);
    expect(Math.abs(x) + button.width / 2).toBeLessThan(frame.width / 2);
  }
});

test.each([
  ["kwai", "btn_return"],
  ["tt", "modelShop/modelClothToggle/toggle_claw"],
] as const)("what %s moves aside on the costume screen can still be tapped", async (host, path) => {
  const game = await startLobby(savedGame(), { host });
  game.vq.ui.openUI(game.vq.ui.views.modelClothes);
  await game.run(1);
  const tapped = vi.fn();
  game.node(`modelClothes/view/${path}`).on("touch-end", tapped);
  await game.touch(`modelClothes/view/${path}`);
  expect(tapped).toHaveBeenCalledTimes(1);
});

test.each<[number, number]>([
  [1000, 750],
  [2370, 1000],
])("in a window of %i by %i no screen lets taps through to the lobby", async (width, height) => {
  const game = await startLobby(savedGame(), { frame: [width, height] });
  const { ui } = game.vq;
  ui.openUI(ui.views.home);
  await game.run(2);
  const { screen, input } = game.engine;
  // Set to the screen under test. The listeners read it when a touch arrives, so the set ends up
  // with the names of the screens that let one through.
  let below = "";
  const through = new Set<string>();
  game.node("home").walk((node) => node.on("touch-start", () => through.add(below)));
  for (const name of screenNames()) {
    const path = `prefab/view/${name}`;
    // The home screen is the one that listens, so it can't be tested against itself.
    if (path === ui.views.home) continue;
    ui.openUI(path, null, null, ...(openedWith[name] ?? []));
    await game.run(1.5);
    below = name;
    // Points are measured from the middle of the screen. At a width of 1000 the outermost lie at
    // -490 and 490, just inside the edges.
    for (const x of [-0.98, -0.5, 0, 0.5, 0.98]) {
      for (const y of [-0.98, 0.98]) {
        // A screen that has closed meanwhile rightly leaves the lobby open to touches.
        if (!ui.isShowing(path)) continue;
        input.touchStart(0, (x * screen.width) / 2, (y * screen.height) / 2);
        // Cancelled, so that the touch doesn't end as a tap on some button.
        input.touchCancel(0);
      }
    }
    ui.closeUI(path);
    await game.run(0.3);
  }
  expect([...through]).toEqual([]);
});
