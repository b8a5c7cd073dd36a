/*
 * Builds two event dialogs and the rows for their task lists. Both dialogs put a stage with the
 * swaying costume at the left and hand title, ribbon hue and list height to the shared frame at
 * the right. Texts that depend on the player or the date start empty and are filled in later. The
 * names are part of the contract: TaskEventView finds "frame", "act_time" and "taskList" by them,
 * so a renamed node breaks that lookup.
 */
import { definePrefab, node, part, type SceneNode } from "@/engine";
import { dressedOctopus } from "@/game/collections/preview/dressedOctopus";
import { taskRow } from "@/game/events/taskRow";
import {
  panel,
  picture,
  ribbon,
  room,
  SOFT_INK,
  Swing,
  screen,
  scrollList,
  stars,
  text,
  textButton,
  turning,
} from "@/ui";
import { Pharaoh } from "./Pharaoh";
import { PharaohItem } from "./PharaohItem";
import { SuperModel } from "./SuperModel";
import { SuperModelItem } from "./SuperModelItem";

const LOCK = "res/screen/event-lock/lock";
/**
 * The middle of both stages. The frame, 798 wide around x 232, begins at -167, which leaves the
 * space left of it to the costume.
 */
const LEFT = -415;
const ROW = 730;

/** Both as large as each other, though the kit's golden ribbon is a small one. */
const titles = {
  gold: { hue: "gold", width: 332, scale: 1.29, font: 36 },
  purple: { hue: "purple", width: 428, font: 44 },
} as const;

/** Light that turns behind a stage. */
const rays = () =>
  picture("rays", "rays", {
    scale: 2,
    opacity: 110,
    parts: [turning],
  });

/**
 * The list's upper edge stays at y 202 whatever the height, as its middle is 202 - height / 2: 486
 * reaches down to -284, while 250 ends at -48 and leaves room for cards and buttons below.
 */
interface FrameOptions {
  title: string;
  hue: keyof typeof titles;
  /** The list's height. */
  height: number;
}

/** The dialog with the tasks, at the right. */
const frame = ({ title, hue, height }: FrameOptions, children: SceneNode[] = []): SceneNode =>
  panel("frame", { size: [798, 612], x: 232, y: -19 }, [
    ribbon("title", title, { y: 294, ...titles[hue] }),
    text("act_time", "", { y: 228, size: [460, 30], font: 20, color: SOFT_INK }),
    scrollList("taskList", { y: 202 - height / 2, size: [ROW + 14, height], spacing: 10, padding: 4 }),
    ...children,
  ]);

/** The costume that is won, on short arms, so that it fits on its stage. */
function prize(skin: number, head: number, arms: number): SceneNode {
  const octopus = dressedOctopus("octopus", { skin, fewest: 8 });
  // Arms and head have scales of their own, so that the arms can shrink more than the head: 0.66
  // against 0.92 for the pharaoh, 0.78 against 1 for the super model.
  octopus.get("octopusClaws").scale = arms;
  octopus.get("octopusHead").scale = head;
  return octopus;
}

// ---- the pharaoh in his gate

const gate = "res/screen/pharaoh/";

/**
 * Children run from back to front, so the rays come first. The costume bobs between y -37 and -29,
 * around the -33 at which burst and stars sit. The fires are anchored at their foot, so the
 * flicker stretches them upwards only.
 */
const pharaohStage = () =>
  node(
    "stage",
    { x: LEFT, y: 49, scale: 0.92 },
    [],
    [
      rays(),
      picture("gate", `${gate}gate`, { x: 1, y: 8 }),
      picture("burst", "glow", { y: -33, opacity: 0 }),
      node(
        "prize",
        {},
        [part(Swing, { seconds: 1.6, from: { y: -37 }, to: { y: -29 } })],
        [prize(10045, 0.92, 0.66)],
      ),
      picture("fires", `${gate}fires`, {
        y: -208,
        anchor: [0.5, 0],
        parts: [part(Swing, { seconds: 0.24, from: { scaleY: 0.95 }, to: { scaleY: 1.08 } })],
      }),
      stars("stars", { y: -33 }),
      ribbon("prize-name", "法老", { y: -214, hue: "gold", width: 250 }),
    ],
  );

// Four rows take 4 * 108 + 3 * 10 + 8 = 470 with the list's spacing and padding, which fits into a
// height of 486.
definePrefab("res/prefab/component/pharaohItem", () =>
  taskRow("pharaohItem", part(PharaohItem), { size: [ROW, 108], reward: "below" }),
);

definePrefab("res/prefab/view/pharaoh", () =>
  screen(
    "pharaoh",
    part(Pharaoh, { aniType: "fadeIn" }),
    [
      pharaohStage(),
      frame({ title: "埃及法老", hue: "gold", height: 486 }),
      textButton("btn_unlock", "解锁埃及法老", {
        x: LEFT,
        y: -285,
        hue: "grey",
        kind: "l",
        width: 416,
        icon: LOCK,
        iconSize: 50,
      }),
    ],
    [room()],
  ),
);

// ---- the super model on her stage

const show = "res/screen/super-model/";

/** A light beam that swings about its upper end. */
const beam = (side: "left" | "right", x: number, angle: number) =>
  node(
    `beam-${side}`,
    { x, y: 230 },
    [part(Swing, { seconds: 1.7, from: { angle: -angle }, to: { angle } })],
    [picture("light", `${show}beam-${side}`, { x: x < 0 ? 125 : -125, y: -217 })],
  );

/**
 * The right beam gets a negative angle, so the two mirror each other: while the left one swings
 * from -6 to 6, the right one goes from 6 to -6.
 */
const superStage = () =>
  node(
    "stage",
    { x: LEFT, y: -13, scale: 0.98 },
    [],
    [
      rays(),
      picture("wall", `${show}wall`, { y: 16 }),
      beam("left", -150, 6),
      beam("right", 150, -6),
      picture("front", `${show}front`, { y: 53 }),
      picture("podium", `${show}podium`, { y: -202.5 }),
      node(
        "prize",
        { y: -28 },
        [part(Swing, { seconds: 2.2, from: { angle: -9 }, to: { angle: 9 } })],
        [prize(20000, 1, 0.78)],
      ),
      stars("stars", { y: -28 }),
      ribbon("prize-name", "超级管理", { y: -259, hue: "purple", width: 330, font: 34 }),
    ],
  );

/**
 * Shared by the prize cards and the reward card, which are 10 higher. At y -129 they reach from
 * -209 to -49, just below the list's end at -48.
 */
const CARD = 150;

/**
 * Cards stand 249 apart and are 242 wide, which leaves gaps of 7. All of them carry the same name,
 * so only their order tells them apart.
 */
const promise = (x: number, caption: string, icon: string): SceneNode =>
  picture("prize", "card-epic", { x, size: [242, CARD + 10] }, [
    picture("glow", "glow", { y: 16, size: [130, 130] }),
    picture("icon", icon, { y: 17, box: [100, 84] }),
    text("txt", caption, { y: -43, size: [204, 36], font: 23 }),
  ]);

/** What waits for those who finish. */
const prizes = () =>
  node(
    "prizes",
    { y: -129 },
    [],
    [
      promise(-249, "超级管理", "res/texture/shopProp/award_superadmin"),
      promise(0, "称号 7天", "res/texture/icon/superModel"),
      promise(249, "每天领金币", "res/texture/getUI/goldImg"),
    ],
  );

/**
 * Takes the same place as the prizes, so the two cover each other while both are active.
 */
const rewardNode = () =>
  picture("rewardNode", "card-legend", { y: -129, size: [ROW + 8, CARD + 10] }, [
    picture("glow", "glow", { x: -134, size: [190, 190] }),
    picture("icon", "res/texture/getUI/goldImg", { x: -134, y: 4, box: [150, 110] }),
    text("txt", "每天都能领金币", {
      x: 4,
      y: 30,
      anchor: [0, 0.5],
      align: "left",
      size: [330, 36],
      font: 24,
    }),
    text("lab_count", "", {
      x: 4,
      y: -20,
      anchor: [0, 0.5],
      align: "left",
      size: [330, 66],
      font: 54,
      edge: "yellow",
    }),
  ]);

definePrefab("res/prefab/component/superModelItem", () =>
  taskRow("superModelItem", part(SuperModelItem), { size: [ROW, 112] }),
);

// Unlike the pharaoh's, this unlock button is a child of the frame, so its path starts there. It
// shares its place with "btn_rec". The confetti comes last, above the frame, and is transparent at
// first.
definePrefab("res/prefab/view/superModel", () =>
  screen(
    "superModel",
    part(SuperModel, { aniType: "fadeIn" }),
    [
      superStage(),
      frame({ title: "超级模式", hue: "purple", height: 250 }, [
        prizes(),
        rewardNode(),
        textButton("btn_unlock", "解锁超级模式", {
          y: -278,
          hue: "grey",
          kind: "l",
          width: 470,
          icon: LOCK,
          iconSize: 50,
        }),
        textButton("btn_rec", "立即领取", {
          y: -278,
          hue: "yellow",
          kind: "l",
          width: 380,
          icon: "video-badge",
        }),
      ]),
      picture("confetti", "res/screen/result/confetti", { opacity: 0 }),
    ],
    [room()],
  ),
);
