/*
 * Lays out the duel screen: a backdrop, the two players' heads, a rocker at the left and the skill
 * buttons at the right, with a pause button in the corner. The skill buttons are built alike and
 * each has its own Btn_SkillState.
 */
import { BlockInput, definePrefab, node, part } from "@/engine";
import { picture, roundButton, screen, stick, text } from "@/ui";
import { Btn_SkillState } from "./Btn_SkillState";
import { PVPView } from "./PVPView";
import { Rocker } from "./Rocker";

/**
 * Btn_SkillState finds coolDownTime and skillPro by name. The shade must be of the filled type,
 * because its fillRange shows the rest of the time.
 */
const skill = (name: string, x: number, y: number) =>
  node(
    name,
    { x, y, size: [96, 96] },
    [part(Btn_SkillState)],
    [
      picture("frame", "plate-blue", { scale: 1.1 }),
      picture("skillImg", "", { box: [60, 60] }),
      picture("skillPro", "shade-disc", { sprite: { type: "filled", fillKind: "radial" } }),
      text("coolDownTime", "0", { font: 32, edge: "blue" }),
    ],
  );

/**
 * Side 1 stands at the left and side 2 at the right; the number also goes into both node names.
 */
const head = (side: 1 | 2) =>
  node(
    `player${side}`,
    { x: side === 1 ? -240 : 240, y: 310 },
    [],
    [
      picture("frame", "portrait-frame"),
      picture(`headImg${side}`, "res/texture/homeUI/game_Icon", { box: [64, 64] }),
    ],
  );

// The backdrop blocks input, so touches that miss the controls don't reach a screen beneath.
definePrefab("res/prefab/view/PvpView", () =>
  screen("PvpView", part(PVPView), [
    picture("map", "res/screen/result/backdrop", { parts: [part(BlockInput)] }),
    head(1),
    head(2),
    node(
      "uiControl",
      {},
      [],
      [
        node(
          "btn_direction",
          { x: -460, y: -200, size: [400, 330] },
          [part(Rocker)],
          [picture("rocker", "shade-disc", { scale: 2 }, [picture("rockerBar", "slider-knob")])],
        ),
        skill("btn_skill1", 300, -280),
        skill("btn_skill2", 360, -160),
        skill("btn_skill3", 470, -90),
        skill("btn_petSkill1", 190, -290),
        skill("btn_petSkill2", 90, -290),
        skill("skillBtn_Blink", 590, -90),
        skill("skillBtn_normalAtk", 520, -230),
      ],
    ),
    roundButton("btn_option", "pause", { parts: [stick({ right: 24, top: 20 })] }),
  ]),
);
