/*
 * Lays out the gift screen and the small cell of its pack selector. Much of it is only a starting
 * state: labels are empty, figures and lanterns inactive, and GiftView, GiftBtnItem and
 * GiftPreview fill them when a pack is shown. Those classes find their nodes by name and path,
 * such as `stage/lanterns` or `preview/figure`, so renaming or moving a node here means changing
 * them too.
 */
import {
  BlockInput,
  Button,
  definePrefab,
  Layout,
  Mask,
  node,
  part,
  type SceneNode,
  Skeleton,
  Toggle,
  ToggleGroup,
} from "@/engine";
import {
  dim,
  paragraph,
  picture,
  pulsing,
  ribbon,
  roundButton,
  SOFT_INK,
  Swing,
  screen,
  scrollList,
  sheet,
  text,
  textButton,
  turning,
} from "@/ui";
import { GiftBtnItem } from "./GiftBtnItem";
import { GiftPreview } from "./GiftPreview";
import { GiftView } from "./GiftView";

/**
 * The art the screen is built with; GiftView loads the set that suits the pack into the same
 * nodes.
 */
const art = "res/screen/gift/";
/** The window in the frame's left half; what jumps out of the box reaches over its edge. */
const STAGE = { x: -332, y: 2 };
/** The middle of the right half. */
const RIGHT = 225;

/**
 * Inactive until GiftPreview asks for it by name; offset and scale are tuned per figure, and the
 * code that plays it leaves both alone.
 */
const figure = (name: string, y: number, scale: number) =>
  node(name, { y, scale, active: false }, [part(Skeleton)]);

/**
 * Two nodes deep on purpose: GiftPreview sits on `figure` and moves its parent for the leap. That
 * tween ends at y 0 and scale 1, so a lasting offset or scale belongs on the figures, not on
 * `preview`.
 */
const preview = () =>
  node(
    "preview",
    { x: STAGE.x },
    [],
    [
      node(
        "figure",
        {},
        [part(GiftPreview)],
        [
          figure("claw", -144, 2),
          figure("head", 10, 1.7),
          figure("pet", 16, 2.1),
          figure("skill", -10, 1.1),
          picture("picture", "", { y: -40, box: [250, 250], active: false }),
        ],
      ),
    ],
  );

/** Lanterns over the festival's night, each with a sway of its own. */
const lanterns = () =>
  node(
    "lanterns",
    { y: 270, active: false },
    [],
    (
      [
        [-164, 1.05, 1.9],
        [-78, 0.62, 1.4],
        [76, 0.66, 1.5],
        [166, 0.98, 2.1],
      ] as const
    ).map(([x, scale, seconds]) =>
      picture("lantern", "res/screen/gift-festival/lantern", {
        ...{ x, scale, anchor: [0.5, 1] },
        parts: [part(Swing, { seconds, from: { angle: -4 }, to: { angle: 4 } })],
      }),
    ),
  );

/**
 * The mask cuts the rays and lanterns off at the window's rounded edge. The preview is no child of
 * this node, which is why it may reach beyond.
 */
const stage = () =>
  node(
    "stage",
    { ...STAGE, size: [452, 537] },
    [part(Mask, { radius: 24 })],
    [
      picture("picture", `${art}stage`),
      picture("rays", "rays", {
        y: -50,
        scale: 1.5,
        opacity: 110,
        parts: [turning],
      }),
      lanterns(),
    ],
  );

/**
 * The node's place among its siblings is its place in the pack's `groups`, so `groupBtns` must
 * hold nothing but these toggles, in order.
 */
const level = (name: string, x: number): SceneNode =>
  node(
    name,
    { x, size: [198, 62] },
    [part(Toggle)],
    [
      picture("checkmark", "btn-yellow-s-normal", { size: [198, 66], y: -2 }),
      text("txt", "", { y: 3, size: [170, 42], font: 28, edge: "navy" }),
    ],
  );

/**
 * The width of 10 is a mere start; the Layout resizes the row to the rewards put into it.
 */
const row = (name: string) =>
  node(name, { size: [10, 160] }, [part(Layout, { type: "row", spacingX: 14, resize: true })]);

/**
 * Side of a cell. Its background and selection frame are drawn larger, 78 by 80 and 84 by 84, and
 * so reach past the size the list reckons with.
 */
const CELL = 72;

// Everything visible hangs under `face`, because GiftBtnItem scales that node to mark the choice.
// The root keeps its size, so neither the row's spacing nor the scrolling in GiftView is
// disturbed.
definePrefab("res/prefab/component/giftBtnItem", () =>
  node(
    "giftBtnItem",
    { size: [CELL, CELL] },
    [part(Button), part(GiftBtnItem)],
    [
      node(
        "face",
        {},
        [],
        [
          picture("bg", "card-rare", { size: [CELL + 6, CELL + 8], y: -1 }),
          picture("icon", "", { y: 2, box: [54, 54] }),
          text("letter", "", { x: -20, y: -19, font: 26, edge: "blue" }),
          node(
            "checkmark",
            {},
            [],
            [
              picture("frame", "frame-selected", { size: [CELL + 12, CELL + 12] }),
              picture("sign", "badge-check", { x: 28, y: 28, scale: 0.6 }),
            ],
          ),
        ],
      ),
    ],
  ),
);

/** All packs on offer, above the frame's left half. */
const selector = () =>
  sheet("selector", "navy", { x: -301, y: 326, size: [540, 104] }, [
    scrollList("packs", { y: 3, size: [500, 96], type: "row", spacing: 4, padding: 6 }),
  ]);

// Order matters among the children: the preview comes between `box-back` and `box-front`, so what
// leaps out appears to rise from inside the box. The two ribbons share one place and GiftView
// shows one of them. It also resets the height of `rewards` and `oldPrice` for each pack, so
// changing those here alone has no lasting effect.
definePrefab("res/prefab/view/giftView", () =>
  screen(
    "giftView",
    part(GiftView, { aniType: "scale" }),
    [
      picture("bgFrame", "dialog", { y: -16, size: [1158, 590], parts: [part(BlockInput)] }, [
        selector(),
        stage(),
        picture("box-back", `${art}box-back`, { x: STAGE.x, y: -88 }),
        preview(),
        picture("box-front", `${art}box-front`, { x: STAGE.x, y: -149 }),
        picture("scattered", `${art}scattered`, { x: STAGE.x, y: -40 }),
        node("rewards", { x: RIGHT, y: 42 }, [], [row("first"), row("second")]),
        sheet("well", "well", { x: RIGHT, y: 196, size: [614, 66] }),
        node(
          "groupBtns",
          { x: RIGHT, y: 196 },
          [part(ToggleGroup)],
          [-200, 0, 200].map((x, i) => level(`level${i}`, x)),
        ),
        node(
          "oldPrice",
          { x: 12, y: -190 },
          [],
          [
            text("txt", "", { size: [180, 42], font: 31, color: SOFT_INK }),
            picture("line", "white", { size: [168, 5], angle: 4, color: 0xf04b4b, opacity: 215 }),
          ],
        ),
        picture("lbl_time", "pill", { x: 16, y: -222, size: [214, 60] }, [
          paragraph("txt", "", { size: [208, 50], font: 20, lineHeight: 23, edge: "blue" }),
        ]),
        picture("light", "glow", { x: 330, y: -196, size: [460, 210], opacity: 200 }),
        textButton("btn_buy", "", { x: 330, y: -192, hue: "yellow", kind: "l", width: 397, font: 54 }),
        picture("hand", "hand", {
          x: 508,
          y: -232,
          scale: 0.8,
          parts: [pulsing],
        }),
        ribbon("title", "", { x: RIGHT, y: 284, width: 494 }),
        ribbon("lbl_zhongQiuTitle", "", { x: RIGHT, y: 284, width: 384, scale: 1.3, font: 32, hue: "gold" }),
        roundButton("btn_close", "close", { x: 560, y: 276 }),
      ]),
    ],
    [dim()],
  ),
);
