/*
 * Builds the node tree that lies over the battle map. Small functions each make one section, and
 * the exported function puts them together under a root that also carries the controlling parts.
 * Sections hold to the screen edges through stick, while x and y place things inside their parent.
 * Node names are the link to the logic: Warnings, for one, finds hitEffect, err1 and err2 by name,
 * so a renamed node has to be renamed there too. Sections are functions because some are needed
 * more than once, each time with nodes of their own.
 */
import { type NodeFields, node, type Part, part, type SceneNode, Sprite } from "@/engine";
import { PlayerControl } from "@/game/player/views/PlayerControl";
import { fill, kit, picture, progressBar, pulsing, roundButton, sheet, stick, text, words } from "@/ui";
import { ScrollNum } from "@/vq/scripts/ScrollNum";
import { GameBoxNode } from "./GameBoxNode";
import { RecorderButton } from "./RecorderButton";
import { RESTING_MARK, UIControl } from "./UIControl";

/**
 * Common margin to the screen edge; the roll marks add 20 to it and so start 44 in.
 */
const EDGE = 24;
/**
 * Tint of the sector over a resting skill; at opacity 175 of 255 the picture beneath stays
 * visible.
 */
const NIGHT = 0x0a1f3a;
const ALARM = 0xff2a1a;
/**
 * Side of a roll mark's node. The arrow picture inside is scaled by 1.5 on its own, and the left
 * one is mirrored with scaleX -1.5; the key letter is its sibling and therefore stays readable.
 */
const ROLL = 130;
const HEAD = "res/texture/gameUI/head";
const GOLD = "res/texture/commonUI/gold";

/** Life, armour and coins. */
const status = () =>
  node(
    "leftNode",
    { size: [300, 170] },
    [stick({ left: 12, top: 10 })],
    [
      node(
        "head",
        { x: -98, y: 34 },
        [],
        [
          sheet("bg", "plate", { x: 92, size: [130, 48], opacity: RESTING_MARK }),
          picture("icon", HEAD, { size: [98, 98] }),
          picture("heart", "heart-full", { x: 72, scale: 0.82 }),
          text("hp", "x3", { x: 118, y: 1, size: [56, 40], font: 30, edge: "red" }),
        ],
      ),
      node(
        "armor",
        { x: 100, y: 34 },
        [],
        [
          sheet("bg", "plate", { x: 12, size: [112, 48], opacity: RESTING_MARK }),
          picture("icon", "shield", { x: -20, scale: 0.86 }),
          text("armorCount", "x0", { x: 30, y: 1, size: [56, 40], font: 30, edge: "blue" }),
        ],
      ),
      node(
        "coinBar",
        { x: -98, y: -46 },
        [],
        [
          sheet("bg", "plate", { x: 52, size: [150, 46], opacity: RESTING_MARK }),
          picture("icon", GOLD, { x: -14, size: [54, 54] }),
          text("coin", "x0", {
            x: 66,
            y: 1,
            size: [106, 38],
            font: 30,
            edge: "yellow",
            parts: [part(ScrollNum)],
          }),
        ],
      ),
    ],
  );

/**
 * Width of the bar, from which the marks at its ends are placed: half of 420 is 210, so the head
 * starts at -210 and the goal, 8 further out than the bar's end, sits at 218.
 */
const WAY = 420;

/** The way through the stage; the number at its end is the stage's. */
const progress = () =>
  node(
    "progress",
    { size: [WAY, 50] },
    [stick({ horizontalCenter: 0, top: 18 })],
    [
      progressBar("curProgressBar", { size: [WAY, 30], hue: "yellow" }),
      picture("goal", "dot", { x: WAY / 2 + 8, size: [54, 54] }),
      text("lbl_levelValue", "1", { x: WAY / 2 + 8, y: 1, size: [40, 38], font: 30, edge: "red" }),
      picture("sign_octopus", HEAD, { x: -WAY / 2, size: [54, 54] }),
    ],
  );

/**
 * Takes nearly the same place at the top as the stage progress, so it starts inactive. The bar
 * begins full. The shift of 20 to the right makes up for part of the portrait, which hangs out on
 * the left.
 */
const bossBar = () =>
  node(
    "bossHpProgress",
    { size: [480, 60], active: false },
    [stick({ horizontalCenter: 20, top: 14 })],
    [
      progressBar("bar", { size: [480, 38], hue: "red", progress: 1 }),
      picture("portrait", "", { x: -276, size: [84, 84] }),
    ],
  );

/** The dark sector over a resting skill; it shrinks clockwise. */
const rest = (name: string, key: string, size: number) =>
  node(name, { size: [size, size], color: NIGHT, opacity: 175 }, [
    part(Sprite, { picture: kit(key), type: "filled", fillKind: "radial" }),
  ]);

/**
 * Countdown label shared by pet and skin buttons; it lies in the middle of the button, listed
 * after the dark sector.
 */
const seconds = (name: string) => text(name, "0", { font: 38, edge: "blue" });

/**
 * Here bottom means the height of the button's middle: the button is 100 high, so 400 becomes a
 * distance of 350 for its lower edge. The two buttons at 400 and 280 thus keep a gap of 20. The
 * number n goes into the names of the children as well, so each can be found by itself.
 */
const petButton = (n: number, bottom: number) =>
  node(
    `btn_skill_${n}`,
    { size: [100, 100], active: false, opacity: RESTING_MARK },
    [stick({ left: 74, bottom: bottom - 50 })],
    [
      picture(`skill_light${n}`, "glow", {
        size: [190, 190],
        parts: [pulsing],
      }),
      picture("plate", "card-rare", { size: [104, 106] }),
      picture(`petImg${n}`, "", { size: [78, 78] }),
      rest(`skillPro_${n}`, "card-common", 96),
      seconds(`skillTime_${n}`),
      picture(`video_sp_${n}`, "video-badge", { x: 36, y: 36, scale: 0.8 }),
    ],
  );

/**
 * Unlike for the pet buttons, bottom is the distance of the lower edge itself. The three places
 * used below curve around the right roll mark, whose square covers 44 to 174 from both edges: the
 * first two begin 200 and 180 from the right, the third 210 from the bottom.
 */
const skinButton = (n: number, right: number, bottom: number) =>
  node(
    `btn_skinSkill_${n}`,
    { size: [104, 104], active: false },
    [stick({ right, bottom })],
    [
      picture(`skinSkillImg${n}`, "", { size: [104, 104] }),
      rest(`skinSkillPro_${n}`, "shade-disc", 104),
      seconds(`skinSkillTime_${n}`),
    ],
  );

/** Shows which half of the screen, and which key, rolls the octopus which way. */
const rollMark = (name: string, key: string, side: Part, fields: NodeFields) =>
  node(
    name,
    { size: [ROLL, ROLL], opacity: RESTING_MARK },
    [side],
    [picture("mark", "round-roll", fields), text("key", key, { x: 46, y: -46, font: 30, edge: "blue" })],
  );

/**
 * One glow, much larger than what should be seen of it and pushed outwards. At 930 to the side its
 * half width of 750 ends 180 from the middle; at 660 up or down its half height of 450 ends 210
 * from it.
 */
const alarm = (name: string, x: number, y: number) =>
  picture(name, "glow", { x, y, size: [1500, 900], color: ALARM });

/** Red light from the edges of the screen. */
const danger = () =>
  node(
    "hit",
    { opacity: 0 },
    [],
    [alarm("left", -930, 0), alarm("right", 930, 0), alarm("low", 0, -660), alarm("high", 0, 660)],
  );

/** Above the octopus, so that the player keeps the field in view. */
const HIGH = 210;

/**
 * In err2 the red light and the strip are siblings, so that Warnings can slide txt2 in from the
 * side while the light stays in place and blinks. The light's node must keep the name hit, which
 * the constructor there looks up.
 */
const warnings = () => [
  node(
    "err1",
    { y: HIGH },
    [],
    [
      picture("ribbon", "ribbon", { size: [460, 92], scale: 0.9 }),
      text("txt", "警告", { y: 11, size: [260, 60], font: 46, edge: "coral" }),
    ],
  ),
  node(
    "err2",
    {},
    [],
    [
      danger(),
      node(
        "txt2",
        { y: HIGH },
        [],
        [
          picture("band", "ribbon", { size: [640, 92] }),
          text("txt", "警告", { x: 78, y: 12, size: [270, 70], font: 56, edge: "red" }),
          picture("portrait", "", { x: -130, y: 8, size: [130, 130] }),
        ],
      ),
    ],
  ),
];

/**
 * Centres three boxes on their list: i of 0, 1 and 2 gives x of -78, 0 and 78, which leaves 8
 * between boxes 70 wide.
 */
const box = (i: number) =>
  node(
    `box${i}`,
    { x: (i - 1) * 78, size: [70, 70] },
    [],
    [picture("img", "", { size: [68, 68] }), text("lbl", "1", { x: 24, y: -24, font: 26, edge: "blue" })],
  );

/** All that lies over the battle map; its middle is the middle of the screen. */
export const hud = (): SceneNode =>
  node(
    "uiControl",
    {},
    [part(UIControl), part(PlayerControl), part(GameBoxNode), fill()],
    [
      node("hitEffect", {}, [], [danger()]),
      node("touchNode", {}, [fill()]),
      rollMark("btn_left", "A", stick({ left: EDGE + 20, bottom: EDGE + 20 }), { scaleX: -1.5, scaleY: 1.5 }),
      rollMark("btn_right", "D", stick({ right: EDGE + 20, bottom: EDGE + 20 }), { scale: 1.5 }),
      status(),
      progress(),
      bossBar(),
      petButton(1, 400),
      petButton(2, 280),
      skinButton(1, 200, 40),
      skinButton(2, 180, 170),
      skinButton(3, 50, 210),
      node(
        "arrowSign",
        { size: [140, 140] },
        [stick({ right: 40, verticalCenter: 60 })],
        [picture("img", "", { parts: [pulsing] }), words("lbl_go", "", { y: 92 })],
      ),
      picture("tag", "frame-selected", { size: [300, 400] }),
      roundButton("btn_recorder", "play", { parts: [part(RecorderButton), stick({ right: 126, top: 16 })] }, [
        picture("lab", ""),
      ]),
      roundButton("btn_pause", "pause", { parts: [stick({ right: EDGE, top: 14 })] }),
      node("boxList", { size: [240, 70] }, [stick({ left: EDGE, top: 176 })], [0, 1, 2].map(box)),
      picture("boxAni", "", { size: [84, 84] }),
      ...warnings(),
    ],
  );
