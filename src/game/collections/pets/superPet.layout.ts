/*
 * Lays out the window in which a pet is earned by videos or bought: the tank with the skill
 * display on the left, and name, explanation, progress track, rewards and buttons to the right of
 * it. Many texts and pictures begin empty and need code to fill them. Three small prefabs for the
 * figures of the skill display are defined as well, all when the module loads.
 */
import {
  definePrefab,
  Layout,
  Mask,
  node,
  type ParticleData,
  Particles,
  ProgressBar,
  part,
  Skeleton,
} from "@/engine";
import {
  bobbing,
  panel,
  paragraph,
  picture,
  pulsing,
  ribbon,
  room,
  screen,
  sheet,
  text,
  textButton,
} from "@/ui";
import { Animation } from "@/vq/scripts/Animation";
import { PetSkillShow } from "./PetSkillShow";
import { STEP_WIDTH, SuperPet } from "./SuperPet";

const art = "res/screen/super-pet/";

/**
 * Without gravity a bubble travels between 120 × 1.1 = 132 and 170 × 1.6 = 272, and its opacity
 * runs from 220 to 0 on the way, so it fades out instead of popping.
 */
const bubbles: ParticleData = {
  picture: "res/particle/bubble",
  rate: 4,
  duration: -1,
  life: [1.1, 1.6],
  speed: [120, 170],
  direction: [-8, 8],
  gravity: { x: 0, y: 0 },
  scale: [0.5, 1.1],
  endScale: 1.2,
  spin: [0, 0],
  opacity: [220, 0],
  area: [14, 4],
};

/**
 * The two foes get different times, 1.3 and 1.6, so that they don't bob in step.
 */
const foe = (x: number, y: number, angle: number, upDownTime: number) =>
  picture("foe", "res/texture/showSkill/monster1", {
    ...{ x, y, angle, scale: 0.92 },
    parts: [bobbing(12, upDownTime)],
  });

/** The window of the tank; 0,0 is its middle. */
const skillShow = () =>
  node(
    "skillShow",
    { size: [396, 484] },
    [part(Mask, { radius: 44 }), part(PetSkillShow)],
    [
      picture("stand", `${art}stand`, { y: -202 }),
      node(
        "star",
        {},
        [],
        [
          picture("hexagram", "res/screen/super-pet-star/hexagram", { y: 20 }),
          node("foes", {}, [], [foe(-96, 160, -20, 1.3), foe(112, -96, 160, 1.6)]),
        ],
      ),
      node("bubbles", { y: -100 }, [part(Particles, { data: bubbles })]),
      node("monster"),
      node("effect"),
      node("pet"),
      node("sp", {}, [part(Skeleton)]),
    ],
  );

/**
 * The order matters: the glass comes after the display so that its shine lies on top. It also
 * stands outside `skillShow`, whose mask would otherwise clip it.
 */
const tank = () =>
  node(
    "tank",
    { x: -385, y: 4 },
    [],
    [
      picture("frame", `${art}tank`, { y: -5 }),
      skillShow(),
      picture("glass", `${art}tank-glass`, { x: -115, y: 137 }),
    ],
  );

/**
 * Nodes with this layout start 10 wide and take their real width from their children. Where the
 * anchor is [0, 0.5], the left edge stays put and the row grows to the right.
 */
const row = (spacingX: number) => part(Layout, { type: "row", spacingX, resize: true });

// The positions to the right of the tank depend on each other. The track is 421 wide around x 87
// and so ends at 297.5, while the prize card, 144 wide around 311, begins at 239; listed later, it
// covers the end of the bar. The gap between rewards is STEP_WIDTH less 112, so cells 112 wide
// begin exactly STEP_WIDTH apart.
definePrefab("res/prefab/view/superPet", () =>
  screen(
    "superPet",
    part(SuperPet, { aniType: "scale" }),
    [
      panel("bgFrame", { x: 90, y: 3, size: [854, 500] }, [
        ribbon("petName", "", { x: 123, y: 248, width: 414, hue: "gold", font: 46 }),
        sheet("skill_explain", "well", { x: 123, y: 131, size: [532, 110] }, [
          paragraph("lbl_explain", "", { size: [496, 90], font: 28, lineHeight: 37 }),
        ]),
        node(
          "getCondition",
          { x: -143, y: 38, size: [10, 44], anchor: [0, 0.5] },
          [row(12)],
          [
            picture("icon", "video-badge", { size: [44, 37] }),
            text("txt", "观看视频", { font: 28 }),
            text("conditionCount", "", { font: 36, color: 0x8149d8 }),
          ],
        ),
        node(
          "track",
          { x: 87, y: -61, size: [421, 18] },
          [part(ProgressBar, { progress: 0 })],
          [
            picture("trough", "well", { size: [421, 22] }),
            picture("bar", "bar-fill-green", { size: [421, 18] }),
          ],
        ),
        node("reward", { x: -143, y: -62, size: [10, 112], anchor: [0, 0.5] }, [row(STEP_WIDTH - 112)]),
        node(
          "prize",
          { x: 311, y: -63 },
          [],
          [
            picture("glow", "glow", {
              scale: 0.8,
              parts: [pulsing],
            }),
            picture("bg", "card-legend", { size: [144, 146] }),
            picture("pet", "", { y: 4, box: [110, 104] }),
          ],
        ),
        node(
          "btnLayout",
          { x: 123, y: -232, size: [10, 101] },
          [row(14)],
          [
            textButton("btn_get", "", { hue: "purple", kind: "l", width: 380 }, [
              node(
                "row",
                { y: 8, size: [10, 60] },
                [row(12)],
                [
                  picture("icon", "video-badge", { size: [60, 51] }),
                  text("txt", "领取", { font: 44, edge: "purple" }),
                  text("lbl_curGetCount", "", { font: 34, edge: "purple" }),
                ],
              ),
            ]),
            textButton("btn_pay", "6元购买", { hue: "yellow", kind: "l", width: 206, font: 38 }),
          ],
        ),
        tank(),
      ]),
    ],
    [room()],
  ),
);

/**
 * Each key serves as both the prefab's name and its node's name. The values are functions so that
 * every build makes its own pictures, since a node can't be shared between two parents.
 */
const figures = {
  showSkill_pet: () => [picture("body", "")],
  showSkill_monster: () => [picture("body", "")],
  // A paler whirlpool makes it deep.
  showSkill_effect: () => [
    picture("shade", "", { opacity: 115 }),
    picture("body", "", { scale: 0.7, parts: [part(Animation)] }),
  ],
};
for (const [name, pictures] of Object.entries(figures))
  definePrefab(`res/prefab/component/showSkill/${name}`, () => node(name, {}, [], pictures()));
