/*
 * Registers, by path, the node trees of three reward cards and three pop-ups. The cards differ in
 * size but carry the same `RewardItem` part and the same node names `bg`, `icon` and `num`, so one
 * part can serve them. `getReward` and `rewardView` share the frame of `rewardScreen`, with light,
 * headline and close button, and bring their own cards and buttons; `receiveLifeReward` is a
 * dialog with fixed contents.
 */
import { definePrefab, Layout, node, type Part, part, type SceneNode } from "@/engine";
import { adButton } from "@/platform/nativeAds/adCard";
import {
  dialogScreen,
  dim,
  paragraph,
  picture,
  ribbon,
  roundButton,
  screen,
  scrollList,
  stars,
  text,
  textButton,
} from "@/ui";
import { ScrollSort } from "@/vq/scripts/ScrollSort";
import { fireworks, headline } from "./celebration";
import { GetRewardView } from "./GetRewardView";
import { ReceiveLifeReward } from "./ReceiveLifeReward";
import { RewardItem } from "./RewardItem";
import { RewardView } from "./RewardView";
import { rewardSlots } from "./rewardSlots";

/**
 * The width of 10 is only a start: `resize` leaves it to the layout, since a row may begin empty
 * or hold a card for each slot.
 */
const row = (name: string, y: number, spacingX: number, children: SceneNode[] = []) =>
  node(name, { y, size: [10, 100] }, [part(Layout, { type: "row", spacingX, resize: true })], children);

/**
 * The list in `rewardView` counts on this size with plain numbers: 212 + 20 = 232 across and 246 +
 * 20 = 266 down. Change them together.
 */
const CARD: [width: number, height: number] = [212, 246];

/** A large card: what it is and how many. */
const rewardCard = (name: string, active = true) =>
  node(
    name,
    { size: CARD, active },
    [part(RewardItem)],
    [
      picture("bg", "card-common", { size: CARD }),
      picture("glow", "glow", { y: 16, size: [210, 210], opacity: 200 }),
      picture("icon", "", { y: 12, box: [170, 156] }),
      paragraph("num", "", {
        y: -102,
        anchor: [0.5, 0],
        size: [182, 76],
        font: 36,
        lineHeight: 31,
        valign: "bottom",
        edge: "blue",
      }),
      ribbon("name", " ", { y: 106, width: 300, hue: "blue", font: 28, scale: 0.84 }),
    ],
  );

// `active` keeps its default here, so a card from this prefab starts visible, unlike those placed
// in `getReward`.
definePrefab("res/prefab/component/rewardItem", () => rewardCard("rewardItem"));

/** The cell of smaller lists. */
const rewardCell = (name: string, side: number) =>
  node(
    name,
    { size: [side, side * 1.2] },
    [part(RewardItem)],
    [
      picture("bg", "card-common", { size: [side + 8, side * 1.2 + 10] }),
      picture("icon", "", { y: side * 0.14, box: [side * 0.7, side * 0.7] }),
      paragraph("num", "", {
        ...{ y: -side * 0.48, anchor: [0.5, 0], size: [side - 22, side * 0.38], valign: "bottom" },
        ...{ font: side * 0.165, lineHeight: side * 0.145, edge: "blue" },
      }),
    ],
  );

// Has its own measures, because the proportions of `rewardCell` do not fit: a side of 80 would be
// 96 high there, not 86.
definePrefab("res/prefab/component/shopGiftReward", () =>
  node(
    "shopGiftReward",
    { size: [80, 86] },
    [part(RewardItem)],
    [
      picture("bg", "card-common", { size: [86, 92] }),
      picture("icon", "", { y: 11, box: [56, 56] }),
      text("num", "", { y: -23, size: [78, 30], font: 23, edge: "blue" }),
    ],
  ),
);
// A side of 138 gives a cell 165.6 high, a background of 146 by 175.6 and a picture box of 96.6.
definePrefab("res/prefab/component/giftRewardItem", () => rewardCell("giftRewardItem", 138));

/** What all rewards lie on. Everything is in "view", so that it leaves together. */
const rewardScreen = (name: string, view: Part, cards: SceneNode[], below: SceneNode[]) =>
  screen(name, view, [
    dim("mask", 0.78),
    fireworks(60),
    node(
      "bgFrame",
      { y: 60, size: [1100, 380] },
      [],
      [
        // The dark stripe on which they lie.
        picture("band", "res/screen/reward/band", { scaleX: 1.5 }),
        stars("stars", { scale: 1.9 }),
        ...cards,
        headline("恭喜获得奖励", { y: 200 }),
        roundButton("btn_close", "close", { x: 440, y: 190 }),
      ],
    ),
    ...below,
  ]);

// Each slot has its card from the start, inactive and under the slot's name, so a new entry in
// `rewardSlots` gets a card without a change here.
definePrefab("res/prefab/view/getReward", () =>
  rewardScreen(
    "getReward",
    part(GetRewardView, { aniType: "fadeIn" }),
    [
      row(
        "slots",
        -26,
        30,
        rewardSlots.map(({ name }) => rewardCard(name, false)),
      ),
      node("ad", { y: -200, active: false }),
    ],
    [
      row("btnLayout", -250, 40, [
        adButton("btn_ad"),
        textButton("btn_again", "再领一次", { hue: "purple", width: 260, icon: "video-badge" }),
        textButton("btn_confirm", "确定", { width: 260 }),
        textButton("btn_confirm2", "确定", { width: 260 }),
      ]),
      text("lbl_tip", "点击空白处也可以关闭", { y: -220, size: [700, 40], font: 26, edge: "blue" }),
    ],
  ),
);

/**
 * The cell follows `CARD` when that changes; the size of the list below does not.
 */
const cells: Part = part(ScrollSort, { itemWidth: CARD[0], itemHeight: CARD[1] });

// Offers a single `row` and a scrolling `list`, both without cards at first. The list is 7 × 232 =
// 1624 wide and 2 × 266 + 30 = 562 high, which has room for seven cards with their gaps (7 × 212 +
// 6 × 20 = 1604) and for two lines of them (2 × 246 + 20 = 512).
definePrefab("res/prefab/view/rewardView", () =>
  rewardScreen(
    "rewardView",
    part(RewardView, { aniType: "fadeIn" }),
    [
      row("row", -26, 30),
      scrollList("list", {
        y: -18,
        size: [7 * 232, 2 * 266 + 30],
        type: "grid",
        spacing: 20,
        centred: true,
        parts: [cells],
      }),
    ],
    [
      text("lbl_tip", "触手在角色界面的“背包”页签领取", { y: -158, size: [900, 36], font: 26, edge: "blue" }),
      row("btnLayout", -246, 50, [
        textButton("btn_equip", "立刻装备", { hue: "blue", kind: "l", width: 290, font: 38 }),
        textButton("btn_confirm", "确定", { kind: "l", width: 290, font: 38 }),
      ]),
    ],
  ),
);

// Does without the shared frame and the cards: heart, sign and text are written out here instead
// of being made from a list of rewards.
definePrefab("res/prefab/view/receiveLifeReward", () =>
  dialogScreen(
    "receiveLifeReward",
    part(ReceiveLifeReward, { aniType: "scale" }),
    { size: [760, 500], title: "首次购买奖励" },
    [
      picture("rays", "rays", { y: 56, scale: 0.5 }),
      picture("heart", "heart-full", { y: 66, scale: 2.8 }),
      text("lbl_infinite", "∞", { x: 64, y: 26, font: 72, edge: "red" }),
      paragraph("lbl_des", "购买任何奖励，游戏将不清档(无限生命)", { y: -64, size: [640, 80], font: 30 }),
      textButton("btn_confirm", "领取", { y: -158, width: 240 }),
      roundButton("btn_info", "info", { x: 316, y: -180, scale: 0.7 }),
    ],
  ),
);
