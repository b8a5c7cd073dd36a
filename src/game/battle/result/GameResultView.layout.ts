/*
 * Lays out the result screen: the octopus on its podium at the left, and the panel with hearts,
 * prizes and buttons at the right. `GameResultView` finds the nodes by name and path, so a renamed
 * or moved node must be changed there too. Much of what stands here is only a starting state: the
 * view loads the title and multiplier pictures, switches parts on and off, and moves prizes and
 * buttons to suit the outcome.
 */
import { definePrefab, Graphics, Layout, node, part, type SceneNode } from "@/engine";
import { dressedOctopus } from "@/game/collections/preview/dressedOctopus";
import { bobbing, dim, fill, picture, text, textButton, turning, words } from "@/ui";
import { ScrollNum } from "@/vq/scripts/ScrollNum";
import { GameResultView } from "./GameResultView";
import { HeartInfo } from "./HeartInfo";

/** Middles of the hero's side and of the panel. */
const HERO = -385;
const PANEL = 235;
/** Marks what a lost stage still pays; a heart would promise a life. */
const GOLD = "res/texture/commonUI/gold";

/** What was won, beside its picture. */
const prize = (
  name: string,
  label: string,
  icon: string,
  x: number,
  card: string,
  edge: "yellow" | "coral",
) =>
  node(
    name,
    { x },
    [],
    [
      picture("bg", card, { size: [292, 112] }),
      picture("icon", icon, { x: -92, y: 2, size: [84, 84] }),
      text(label, "+0", { x: 44, y: 2, size: [170, 60], font: 48, edge, parts: [part(ScrollNum)] }),
    ],
  );

/** Half a heart; it turns about its lower end. */
const half = (name: string, fillStart: number) =>
  picture(name, "heart-full", {
    anchor: [0.5, 0],
    sprite: { type: "filled", fillStart, fillRange: 0.5 },
  });

/**
 * The two halves are filled pictures that start at 0 and 0.5 and cover 0.5 each, so together they
 * make one whole heart over the empty socket. The `heart` node starts inactive, while the row
 * `heartShow` has a layout that spaces its children 12 apart.
 */
const hearts = () =>
  node(
    "heartInfo",
    { x: 50, y: 30 },
    [part(HeartInfo)],
    [
      text("label", "剩余生命", { x: -190, size: [190, 40], font: 28, align: "right" }),
      node("heartShow", { x: 66, y: -26, size: [300, 0] }, [part(Layout, { type: "row", spacingX: 12 })]),
      text("lbl_infinite", "∞", { x: 0, font: 56, edge: "red" }),
      node(
        "heart",
        { active: false, size: [52, 0] },
        [],
        [
          picture("socket", "heart-empty", { anchor: [0.5, 0] }),
          half("heart_left", 0),
          half("heart_right", 0.5),
        ],
      ),
    ],
  );

/** The plain way on beside an offer; it must still look like a button. */
const outline = () =>
  node("outline", { y: 6 }, [
    (frame) => {
      const graphics = frame.addComponent(Graphics);
      // Reaches from -120 to 120 and from -34 to 34 around the node. The radius of 34 is half the
      // height, which makes the ends round. The fill is drawn before the line so that it can't
      // cover it.
      const shape = [-120, -34, 240, 68] as const;
      graphics.rect(...shape, { radius: 34, color: 0xd9f5c9 });
      graphics.rect(...shape, { radius: 34, color: 0x2f9e2f, width: 5 });
    },
  ]);

/**
 * Holds two looks for the same button, `outline` and the green `background`; the view shows
 * exactly one of them, depending on whether the assemble lesson is done. The gold icon `getLife`
 * is switched on for lost stages only.
 */
const getButton = (): SceneNode =>
  node(
    "btn_get",
    { size: [300, 92], y: -30 },
    [],
    [
      outline(),
      picture("background", "res/texture/gameResultUI/btn_green", { size: [300, 101] }),
      text("txt", "领取", { y: 8, size: [240, 60], font: 42, edge: "green" }),
      picture("getLife", GOLD, { x: 88, y: 8, size: [46, 46] }),
      picture("hand", "hand", { x: 60, y: -50 }),
    ],
  );

/**
 * Offers the multiplied gold for a video. `lbl_mul` has no picture until the view loads the one
 * for the current multiplier, and `lbl_mulCount` gets the gold that comes on top of the plain
 * reward.
 */
const doubleButton = (): SceneNode =>
  textButton("btn_doubleGet", "", { hue: "yellow", kind: "l", width: 400 }, [
    words("lbl_mul", "", { x: 24, y: 8 }),
    picture("video", "video-badge", { x: -142, y: 8 }),
    node(
      "mulCount",
      { x: 205, y: 48 },
      [],
      [
        picture("bg", "new-badge", { size: [170, 48] }),
        text("lbl_extra", "额外", { x: -38, y: 2, size: [64, 32], font: 22, edge: "green" }),
        text("lbl_mulCount", "0", { x: 36, y: 2, size: [76, 34], font: 26, edge: "green" }),
      ],
    ),
    picture("doublueGetLife", GOLD, { x: -196, y: 40, size: [60, 60] }),
  ]);

/**
 * The order of the list is the order of the layers: rays, podium, octopus, then the panel with its
 * ribbon and title. The crown is a child of `hero`, so it shares the bobbing and the scale of the
 * octopus, and the view only has to set its height for the worn head.
 */
const hero = () => [
  picture("rays", "rays", {
    x: HERO,
    y: 30,
    scale: 1.7,
    parts: [turning],
  }),
  picture("podium", "res/screen/result/podium", { x: HERO, y: -190 }),
  node(
    "hero",
    { x: HERO, y: -20, scale: 1.15 },
    [bobbing()],
    [dressedOctopus("octopus", { fewest: 8 }), picture("crown", "res/screen/result/crown")],
  ),
  node(
    "iconLayout",
    {},
    [],
    [
      picture("confetti", "res/screen/result/confetti"),
      picture("panel", "dialog", { x: PANEL, y: 10, size: [720, 500] }),
      picture("ribbon", "ribbon", { x: PANEL, y: 256, size: [600, 92], scale: 1.1 }),
      words("lab_ttile", "", { x: PANEL, y: 268 }),
    ],
  ),
];

// `commonView` is visible from the start, while the view holds back `resultView` until the opening
// animation has ended. The prizes stand at -156 and 156, the distance that `PRIZE_X` repeats in
// the view. The empty node `ad` is the place named by the path of the native advertisement.
definePrefab("res/prefab/view/gameResult", () =>
  node(
    "gameResult",
    {},
    [part(GameResultView, { aniType: "fadeIn" }), fill()],
    [
      dim("mask", 1),
      node(
        "view",
        {},
        [fill()],
        [
          picture("backdrop", "res/screen/result/backdrop"),
          node("commonView", {}, [], [...hero(), node("life", { x: PANEL }, [], [hearts()])]),
          node(
            "resultView",
            { x: PANEL, y: -45 },
            [],
            [
              node(
                "moneyShow",
                { y: 180 },
                [],
                [
                  prize(
                    "goldShow",
                    "lbl_goldCount",
                    "res/texture/commonUI/gold",
                    -156,
                    "card-legend",
                    "yellow",
                  ),
                  prize(
                    "shellShow",
                    "lbl_shellCount",
                    "res/texture/gameResultUI/icon_shell",
                    156,
                    "card-epic",
                    "coral",
                  ),
                ],
              ),
              getButton(),
              doubleButton(),
            ],
          ),
          node("ad", { x: 235, y: -300 }),
        ],
      ),
    ],
  ),
);
