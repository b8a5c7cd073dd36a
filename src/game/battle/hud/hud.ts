import { type NodeFields, node, type Part, part, type SceneNode, Sprite } from "@/engine";
import { PlayerControl } from "@/game/player/views/PlayerControl";
import { fill, kit, picture, progressBar, roundButton, sheet, stick, text } from "@/ui";
import { AniType, NodeAni } from "@/vq/scripts/NodeAni";
import { ScrollNum } from "@/vq/scripts/ScrollNum";
import { GameBoxNode } from "./GameBoxNode";
import { RecorderButton } from "./RecorderButton";
import { UIControl } from "./UIControl";

const EDGE = 24;
const NIGHT = 0x0a1f3a;

/** The dark sector over a resting skill; it shrinks clockwise. */
const rest = (name: string, key: string, size: number) =>
  node(name, { size: [size, size], color: NIGHT, opacity: 175 }, [
    part(Sprite, { picture: kit(key), type: "filled", fillKind: "radial" }),
  ]);

const seconds = (name: string) => text(name, "0", { font: 34, edge: "blue" });

/** Life, armour and coins. */
const status = () => {
  const counter = (y: number, width: number) => sheet("bg", "plate", { x: 58, y, size: [width, 44] });
  return node(
    "leftNode",
    { size: [240, 180] },
    [stick({ left: 0, top: 0 })],
    [
      node(
        "head",
        { x: -62, y: 36 },
        [],
        [
          counter(10, 130),
          picture("icon", "res/texture/gameUI/head", { size: [96, 96] }),
          text("hp", "x3", { x: 78, y: 10, size: [70, 40], font: 32, edge: "red" }),
        ],
      ),
      node(
        "armor",
        { x: 92, y: 46 },
        [],
        [
          sheet("bg", "plate", { x: 18, size: [96, 44] }),
          picture("icon", "shield", { x: -14, size: [38, 42] }),
          text("armorCount", "x0", { x: 34, size: [56, 36], font: 28, edge: "blue" }),
        ],
      ),
      node(
        "coinBar",
        { x: -62, y: -46 },
        [],
        [
          sheet("bg", "plate", { x: 38, size: [150, 44] }),
          picture("icon", "res/texture/commonUI/gold", { x: -18, size: [50, 50] }),
          text("coin", "x0", { x: 56, size: [96, 36], font: 28, edge: "yellow", parts: [part(ScrollNum)] }),
        ],
      ),
    ],
  );
};

const BAR = 420;

/** The way through the stage. */
const progress = () =>
  node(
    "progress",
    { size: [BAR, 50] },
    [stick({ top: 18 }), centred],
    [
      progressBar("curProgressBar", { size: [BAR, 26], hue: "yellow" }),
      picture("sign_octopus", "res/texture/gameUI/head", { x: -BAR / 2, size: [50, 50] }),
      picture("level", "res/kit/dot", { x: BAR / 2 + 6, size: [50, 50] }),
      text("lbl_levelValue", "1", { x: BAR / 2 + 6, y: 1, size: [40, 36], font: 28, edge: "red" }),
    ],
  );

function centred(target: SceneNode): void {
  target.need<import("@/engine").Align>("Align").horizontalCenter = 0;
}

const bossBar = () =>
  progressBar("bossHpProgress", { size: [480, 32], hue: "red", progress: 1, active: false });

/** A pet's button. */
const petButton = (n: number, bottom: number) =>
  node(
    `btn_skill_${n}`,
    { size: [96, 96], active: false },
    [stick({ left: 124 - 48, bottom: bottom - 48 })],
    [
      picture(`skill_light${n}`, "glow", { size: [150, 150] }),
      picture("plate", "card-rare", { size: [100, 102] }),
      picture(`petImg${n}`, "", { size: [74, 74] }),
      rest(`skillPro_${n}`, "card-rare", 96),
      seconds(`skillTime_${n}`),
      picture(`video_sp_${n}`, "video-badge", { x: 34, y: 34, scale: 0.8 }),
    ],
  );

const skinButton = (n: number, right: number, bottom: number) =>
  node(
    `btn_skinSkill_${n}`,
    { size: [96, 96], active: false },
    [stick({ right, bottom })],
    [
      picture(`skinSkillImg${n}`, "", { size: [96, 96] }),
      rest(`skinSkillPro_${n}`, "round-lock", 92),
      seconds(`skinSkillTime_${n}`),
    ],
  );

/** Shows which half of the screen rolls the octopus which way. */
const rollMark = (name: string, side: Part, fields: NodeFields) =>
  picture(name, "round-roll", { ...fields, size: [84, 84], opacity: 190, parts: [side] });

const warnings = () => [
  node("err1", { y: 90 }, [], [text("txt", "警告", { size: [620, 90], font: 64, edge: "coral" })]),
  node(
    "err2",
    { y: 60 },
    [],
    [
      node("hit", { opacity: 0 }, [], [picture("veil", "glow", { size: [2400, 700], color: 0xff2a1a })]),
      node(
        "txt2",
        {},
        [],
        [
          sheet("band", "navy", { size: [2600, 130] }),
          text("txt", "警告", { size: [900, 110], font: 78, edge: "red" }),
        ],
      ),
    ],
  ),
];

const box = (i: number) =>
  node(
    `box${i}`,
    { x: (i - 1) * 78 },
    [],
    [picture("img", "", { size: [64, 64] }), text("lbl", "1", { x: 22, y: -24, font: 24, edge: "blue" })],
  );

/** All that lies over the battle map; its middle is the middle of the screen. */
export const hud = (): SceneNode =>
  node(
    "uiControl",
    {},
    [part(UIControl), part(PlayerControl), part(GameBoxNode), fill()],
    [
      node("hitEffect", {}, [fill()], [node("hit", {}, [fill()], [])]),
      node("touchNode", {}, [fill()]),
      rollMark("btn_left", stick({ left: EDGE + 20, bottom: EDGE + 20 }), { scaleX: -1.5, scaleY: 1.5 }),
      rollMark("btn_right", stick({ right: EDGE + 20, bottom: EDGE + 20 }), { scale: 1.5 }),
      status(),
      progress(),
      bossBar(),
      petButton(1, 400),
      petButton(2, 280),
      skinButton(1, 210, 40),
      skinButton(2, 190, 170),
      skinButton(3, 60, 220),
      node(
        "arrowSign",
        {},
        [stick({ right: 150 })],
        [picture("img", "", { parts: [part(NodeAni, { curAniType: AniType.Scale1 })] })],
      ),
      picture("tag", "frame-selected", { size: [300, 400] }),
      roundButton("btn_recorder", "play", { parts: [part(RecorderButton), stick({ right: 120, top: 18 })] }, [
        picture("lab", ""),
      ]),
      roundButton("btn_pause", "pause", { parts: [stick({ right: EDGE, top: 16 })] }),
      node("boxList", { size: [240, 70] }, [stick({ left: EDGE, top: 190 })], [0, 1, 2].map(box)),
      picture("boxAni", "", { size: [80, 80] }),
      ...warnings(),
    ],
  );
