/*
 * Registers five dialog prefabs, each under a resource path and with a function that builds its
 * scene tree. They share one shape: a filling root that carries the dialog's own component, then
 * `dim()`, then a filling "view" node with the frame and the controls. The two plain warnings get
 * frame and buttons from `question`, while the other three lay out their panel by hand. Texts
 * given as "" stay blank until something sets them.
 */
import { definePrefab, node, part, type SceneNode } from "@/engine";
import { BtnGM } from "@/game/lobby/buttons/BtnGM";
import { sideButton } from "@/game/lobby/buttons/lobbyButtons";
import { volumeRows } from "@/game/lobby/settings/volumeRows";
import { dim, fill, hues, panel, paragraph, picture, roundButton, text, textButton } from "@/ui";
import { BossLevelTip } from "./BossLevelTip";
import { OptionView } from "./OptionView";
import { PowerGame } from "./PowerGame";
import { ResetLevelTip } from "./ResetLevelTip";
import { SelectPower } from "./SelectPower";
import { TempLifeTip } from "./TempLifeTip";

/** A question in a frame, with its buttons below. */
const question = (title: string | undefined, string: string, buttons: SceneNode[]) =>
  panel("bgFrame", { size: [680, 400], title, titleName: "lbl_title", closed: true }, [
    paragraph("lbl_tip", string, { y: 48, size: [580, 180], font: 32 }),
    node("btn", { y: -120 }, [], buttons),
  ]);

// The buttons sit in the "btn" node within the frame, not directly under "view". With x at -150
// and 150 and a width of 250 they leave a gap of 50 between them.
definePrefab("res/prefab/view/bossLevelTip", () =>
  node(
    "bossLevelTip",
    {},
    [part(BossLevelTip, { aniType: "scale" }), fill()],
    [
      dim(),
      node(
        "view",
        {},
        [fill()],
        [
          question("警告", "", [
            textButton("btn_toShop", "前往安装", { hue: "blue", x: -150, width: 250 }),
            textButton("btn_confirm", "确定", { x: 150, width: 250 }),
          ]),
        ],
      ),
    ],
  ),
);

// Here "btn_confirm" is the left, grey button; in the boss warning the same name stands on the
// right.
definePrefab("res/prefab/view/resetLevelTip", () =>
  node(
    "resetLevelTip",
    {},
    [part(ResetLevelTip, { aniType: "scale" }), fill()],
    [
      dim(),
      node(
        "view",
        {},
        [fill()],
        [
          question("警告", "生命值为0时，将清除关卡以及金币数据", [
            textButton("btn_confirm", "确定", { hue: "grey", x: -150, width: 250 }),
            textButton("btn_revive", "复活", { x: 150, width: 250 }),
          ]),
        ],
      ),
    ],
  ),
);

// The path and the root name start with a capital, unlike the other four, so a lookup must spell
// them that way. "lbl_tip" and the label of "btn_confirm" start empty.
definePrefab("res/prefab/view/TempLifeTip", () =>
  node(
    "TempLifeTip",
    {},
    [part(TempLifeTip, { aniType: "scale" }), fill()],
    [
      dim(),
      node(
        "view",
        {},
        [fill()],
        [
          panel("frame", { size: [680, 420], title: "复活", closed: true }),
          picture("heart", "heart-full", { x: -236, y: 64, scale: 2 }),
          paragraph("lbl_stake", "生命值为0时，将清除关卡以及金币数据", {
            x: 44,
            y: 64,
            size: [460, 100],
            font: 29,
            color: hues.red.deep,
          }),
          paragraph("lbl_tip", "", { y: -34, size: [580, 76], font: 30 }),
          textButton("btn_cancel", "取消", {
            hue: "purple",
            x: -154,
            y: -120,
            width: 284,
            icon: "video-badge",
          }),
          textButton("btn_confirm", "", {
            x: 154,
            y: -120,
            width: 284,
            icon: "res/texture/gameResultUI/icon_shell",
          }),
          roundButton("btn_close", "close", { x: 322, y: 198 }),
        ],
      ),
    ],
  ),
);

/**
 * Column 1 is the middle one: i = 0, 1, 2 gives x = -250, 0, 250. Cards are 226 wide, which leaves
 * 24 between neighbours. Name, value and picture are placeholders.
 */
const powerCard = (i: number) =>
  node(
    `power${i}`,
    { x: (i - 1) * 250, y: 6 },
    [part(PowerGame)],
    [
      picture("bg", "card-rare", { size: [226, 320] }),
      text("lbl_name", "血量", { y: 122, size: [200, 40], font: 28, edge: "blue" }),
      picture("icon", "", { y: 30, size: [130, 130] }),
      text("lbl_value", "+2", { y: -56, size: [180, 50], font: 42, edge: "green" }),
      textButton("btn_select", "选择", { y: -130, width: 180, icon: "video-badge" }),
    ],
  );

// The frame reaches 420 to each side, so three cards fit; a fourth would be centred at x = 500,
// outside it.
definePrefab("res/prefab/view/selectPower", () =>
  node(
    "selectPower",
    {},
    [part(SelectPower, { aniType: "scale" }), fill()],
    [
      dim(),
      node(
        "view",
        {},
        [fill()],
        [
          panel("frame", { size: [840, 470], closed: true }),
          ...[0, 1, 2].map(powerCard),
          roundButton("btn_close", "close", { x: 402, y: 222 }),
        ],
      ),
    ],
  ),
);

// There is no "btn_close" here, only the exit and continue buttons. `BtnGM` sits on the wrapper
// "gm", with the button as its child.
definePrefab("res/prefab/view/option", () =>
  node(
    "option",
    {},
    [part(OptionView, { aniType: "scale" }), fill()],
    [
      dim(),
      node(
        "view",
        {},
        [fill()],
        [
          panel("frame", { size: [700, 460], title: "暂停", hue: "blue", closed: true }),
          ...volumeRows(110, 92),
          roundButton("btn_exit", "home", { x: -110, y: -112, scale: 1.4 }),
          roundButton("btn_continue", "play", { x: 110, y: -112, scale: 1.4 }),
          node("gm", { x: 272, y: -130 }, [part(BtnGM)], [sideButton("btn_GM", "res/texture/icon/GM", "GM")]),
        ],
      ),
    ],
  ),
);
