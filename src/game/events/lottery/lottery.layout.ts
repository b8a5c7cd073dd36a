/*
 * Registers the prefabs of both lotteries as soon as the module is loaded: a draw screen, a tasks
 * screen and the cells for their two lists. One loop goes over the entries from lotteries.ts,
 * takes paths, icons and manager names from them and the pictures from `looks`, and feeds both to
 * the same builders. The builders give the nodes the same names for either lottery, so
 * `LotteryView` and `LotteryTasksView` can serve both and are told apart by the `manager` they
 * receive. A change to a builder therefore changes both events.
 */
import { Button, definePrefab, Graphics, node, part, type SceneNode } from "@/engine";
import { taskRow } from "@/game/events/taskRow";
import {
  panel,
  picture,
  type Rarity,
  type RibbonHue,
  room,
  roundButton,
  SOFT_INK,
  screen,
  scrollList,
  sheet,
  stars,
  text,
  turning,
} from "@/ui";
import { AniType, NodeAni } from "@/vq/scripts/NodeAni";
import { LotteryGift } from "./LotteryGift";
import { LotteryTaskItem } from "./LotteryTaskItem";
import { LotteryTasksView } from "./LotteryTasksView";
import { LotteryView } from "./LotteryView";
import { capsuleToys, dragonBoat } from "./lotteries";
import { boatStage, capsuleStage, hangings, surge, turnKnob } from "./stages";

/**
 * What differs to the eye between two lotteries; names, paths and tokens stay in `Lottery`. The
 * stages are functions, so that a call builds fresh nodes and the two screens never share one.
 */
interface Look {
  title: string;
  hue: RibbonHue;
  stage: () => SceneNode[];
  tasksStage: () => SceneNode[];
  animate: LotteryView["animate"];
}

/**
 * Keyed by manager name: a lottery with a new manager doesn't compile until it has its look here.
 */
const looks: Record<LotteryView["manager"], Look> = {
  capsuleToysMgr: {
    title: "扭蛋活动",
    hue: "purple",
    stage: () => [capsuleStage({ x: -441, y: -59, scale: 1.03 })],
    tasksStage: () => [capsuleStage({ x: -497, y: -87, scale: 0.84 })],
    animate: turnKnob,
  },
  dragonBoatMgr: {
    title: "龙舟",
    hue: "green",
    // The strings come before the boat in the list, which puts them behind it.
    stage: () => [hangings(-455, 252, 0.92), boatStage({ x: -455, y: -193, scale: 0.86 })],
    tasksStage: () => [hangings(-497, 290, 0.84), boatStage({ x: -501, y: -219, scale: 0.66 })],
    animate: surge,
  },
};

/**
 * Cells stand 164 apart and are 154 wide, which leaves 10 between them. The card picture is 8
 * wider than its cell, so 2 remain to be seen.
 */
const CELL = 154;
const STEP = 164;
/** Column, row and colour of each prize: clockwise around the button, in the order of the light. */
const places: [column: number, row: number, rarity: Rarity][] = [
  [-1, 1, "epic"],
  [0, 1, "rare"],
  [1, 1, "rare"],
  [1, 0, "epic"],
  [-1, 0, "legend"],
  [-1, -1, "epic"],
  [0, -1, "epic"],
  [1, -1, "rare"],
];

/**
 * Turns column and row into a position around the middle of the ring: [1, -1] becomes x 164, y
 * -164. The index in `places` is the prize's place. `ORDER` in PrizeLight walks 0, 1, 2, 3, 7, 6,
 * 5, 4, which on this grid is one clockwise round: along the top, down the right side, back along
 * the bottom and up to the left. Moving an entry here would make the light jump.
 */
const prize = ([column, row, rarity]: (typeof places)[number]): SceneNode =>
  node(
    "prize",
    { x: column * STEP, y: row * STEP, size: [CELL, CELL] },
    [],
    [
      picture("bg", `card-${rarity}`, { size: [CELL + 8, CELL + 10], y: -1 }),
      picture("glow", "glow", { y: 17, size: [130, 130] }),
      picture("reward", "", { y: 29, box: [90, 76] }),
      text("lbl_introduce", "", { y: -37, size: [136, 40], font: 20, wrap: true, lineHeight: 20 }),
    ],
  );

/**
 * Fills column 0, row 0, which `places` leaves free. Its y of -29 is that of `rewardList` and
 * `lights`; the three must move together or the button leaves the middle of the ring.
 */
const drawButton = (token: string): SceneNode =>
  picture(
    "btn_getReward",
    "btn-green-l-normal",
    { y: -29, size: [CELL + 14, CELL + 16], parts: [part(Button)] },
    [
      text("txt", "抽奖", { y: 26, size: [136, 70], font: 56, edge: "green" }),
      sheet("well", "well-dark", { y: -32, size: [116, 44] }),
      picture("token", `res/texture/icon/${token}`, { x: -27, y: -32, box: [46, 46] }),
      text("lbl_consume", "", { x: 23, y: -32, size: [54, 36], font: 29, edge: "green" }),
    ],
  );

/**
 * One cell of the grand total list. The mask comes last among the children, so its veil, check and
 * words cover the icon and the button of a gift already claimed.
 */
const gift = (name: string): SceneNode =>
  node(
    name,
    { size: [262, 124] },
    [part(Button), part(LotteryGift)],
    [
      picture("selectLight", "frame-selected", {
        size: [280, 144],
        parts: [part(NodeAni, { curAniType: AniType.Ficker2 })],
      }),
      picture("bg", "card-common", { size: [270, 134], y: -1 }),
      picture("glow", "glow", { x: -65, y: 4, size: [116, 116] }),
      picture("icon", "", { x: -65, y: 5, box: [84, 80] }),
      text("lbl_propCount", "", { x: -65, y: -37, size: [110, 30], font: 23, edge: "blue" }),
      text("lbl_count", "", { x: 52, y: 3, size: [128, 40], font: 26 }),
      picture("lbl_status", "btn-green-s-normal", { x: 52, y: 1, size: [136, 72] }, [
        text("txt", "领取", { y: 5, size: [108, 44], font: 31, edge: "green" }),
      ]),
      node(
        "mask",
        {},
        [],
        [
          node("veil", {}, [
            (at) => {
              // Reaches from -131 to 131, the full width of the 262 wide cell.
              at.addComponent(Graphics).rect(-131, -58, 262, 118, {
                color: 0x2c5f94,
                alpha: 0.58,
                radius: 23,
              });
            },
          ]),
          picture("check", "badge-check", { x: -65, y: 4, scale: 1.3 }),
          text("txt", "已领取", { x: 52, y: 3, size: [128, 40], font: 28, edge: "blue" }),
        ],
      ),
    ],
  );

/**
 * The node names are the same for both lotteries, whatever the token; the icon alone changes.
 */
const tokens = (token: string): SceneNode =>
  node(
    "showZongziCount",
    { x: 448, y: 326 },
    [],
    [
      picture("pill", "pill", { size: [206, 48] }),
      picture("icon", `res/texture/icon/${token}`, { x: -79, box: [60, 60] }),
      text("lbl_zongziCount", "", { x: 3, size: [92, 38], font: 28, edge: "blue" }),
      roundButton("btn_addZongzi", "plus", { x: 81, scale: 0.54 }),
    ],
  );

/** Light stands behind the prop at the left. */
const behind = (y: number): SceneNode[] => [
  room([
    picture("beams", "rays", {
      x: -450,
      y,
      scale: 2.6,
      opacity: 70,
      parts: [turning],
    }),
  ]),
];

// The paths come from the lottery's own entry, so renaming a screen or cell there moves its prefab
// as well.
for (const { icon, screens, cells, manager } of [capsuleToys, dragonBoat]) {
  const { title, hue, stage, tasksStage, animate } = looks[manager];
  definePrefab(`res/prefab/component/${cells.gift}`, () => gift(cells.gift));
  definePrefab(`res/prefab/view/${screens.draws}`, () =>
    screen(
      screens.draws,
      part(LotteryView, { aniType: "fadeIn", manager, animate }),
      [
        panel("bgFrame", { size: [544, 636], x: 45, y: -29, title, hue, closed: true }, [
          text("activityTime", "", { y: 246, size: [460, 30], font: 20, color: SOFT_INK }),
          node("rewardList", { y: -29 }, [], places.map(prize)),
          node(
            "lights",
            { y: -29 },
            [],
            [
              picture("selectLight", "frame-selected", { size: [CELL + 30, CELL + 30], active: false }),
              stars("stars"),
            ],
          ),
          drawButton(icon),
        ]),
        sheet("grandTotal", "navy", { x: 494, y: -32, size: [298, 630] }, [
          text("lbl_gradnCount", "", { y: 270, size: [260, 42], font: 30, edge: "blue", color: 0xffe680 }),
          scrollList("grandTotalList", { y: -34, size: [296, 552], spacing: 10, padding: 8 }),
        ]),
        ...stage(),
        tokens(icon),
        roundButton("btn_close", "close", { x: 615, y: 327 }),
      ],
      behind(0),
    ),
  );
  definePrefab(`res/prefab/component/${cells.task}`, () =>
    taskRow(cells.task, part(LotteryTaskItem), { size: [890, 98], reward: "beside" }),
  );
  // Gets the same `manager` as the draw screen but no `animate`: the stage here has its idle swing
  // and no answer to a draw.
  definePrefab(`res/prefab/view/${screens.tasks}`, () =>
    screen(
      screens.tasks,
      part(LotteryTasksView, { aniType: "fadeIn", manager }),
      [
        panel("bgFrame", { size: [950, 622], x: 144, y: -24, title: "每日任务", hue }, [
          scrollList("getTimesList", { y: -12, size: [924, 548], spacing: 9, padding: 6 }),
        ]),
        ...tasksStage(),
      ],
      behind(-90),
    ),
  );
}
