/*
 * Builds the lower part of the home screen: the three mode buttons, the start button and the row
 * that leads to workshop, costumes and shop. Each function returns fresh nodes, held to a screen
 * edge by `stick` and brought in by `SlideIn`, from the side for modes and start, from below for
 * the row. What the buttons do lies in the parts attached to them, not here.
 */
import { Button, node, part } from "@/engine";
import { SelectGameMode } from "@/game/services/gameData";
import { picture, stick, words } from "@/ui";
import { Btn_ModeSelect } from "../buttons/Btn_ModeSelect";
import { BtnModelCloth } from "../buttons/BtnModelCloth";
import { BtnShop } from "../buttons/BtnShop";
import { liveDot, squareButton } from "../buttons/lobbyButtons";
import { RedPointType } from "../buttons/RedPointManager";
import { SlideIn } from "./SlideIn";

const icon = (name: string) => `res/texture/icon/${name}`;

/**
 * The outer node carries `Btn_ModeSelect` with its mode, the inner `Background` the `Button`.
 * Plates are 118 wide, as much as the distance between the modes, so neighbouring plates just
 * meet. The locked plate, the lock and the selection frame are all built for each mode.
 */
const mode = (name: string, modeSelect: SelectGameMode, x: number) =>
  node(
    name,
    { x, size: [108, 104] },
    [part(Btn_ModeSelect, { modeSelect })],
    [
      node(
        "Background",
        { size: [108, 104] },
        [part(Button)],
        [
          picture("plate", "square-blue", { size: [118, 110] }),
          picture("model_lockBg", "square-blue", { size: [118, 110], color: 0x9aa6b8 }, [
            picture("lock", "round-lock", { x: 44, y: 42, scale: 0.46 }),
          ]),
          picture("icon", "", { y: 17, box: [62, 56] }),
          words("modeName", "", { x: 0, y: -26, box: [98, 32] }),
          node(
            "icon_choose",
            {},
            [],
            [
              picture("frame", "frame-selected", { size: [126, 118], y: 2 }),
              picture("sign", "badge-check", { x: 46, y: 44, scale: 0.72 }),
            ],
          ),
        ],
      ),
    ],
  );

/** The modes, above the start button. */
export const modes = () =>
  node(
    "modes",
    { size: [352, 110] },
    [stick({ right: 48, bottom: 158 }), part(SlideIn, { fromX: 420, wait: 0.05 })],
    [
      mode("btn_stage", SelectGameMode.STAGEMODE, -118),
      mode("btn_cooperation", SelectGameMode.COOPERATION, 0),
      mode("btn_endless", SelectGameMode.ENDLESSMODE, 118),
    ],
  );

/**
 * Slides in from the same side as the modes, but without their wait of 0.05, so it leads them.
 */
export const startButton = () =>
  picture(
    "btn_startGame",
    "btn-green-l-normal",
    {
      size: [310, 101],
      scale: 1.16,
      parts: [stick({ right: 44, bottom: 24 }), part(Button), part(SlideIn, { fromX: 420 })],
    },
    [
      words("lbl_showMode", "res/texture/homeUI/lbl_startGame", {
        y: 8,
        scale: 1.12,
      }),
    ],
  );

/**
 * The waits 0, 0.06 and 0.12 make the row rise one after the other from left to right.
 */
const rise = (wait: number) => part(SlideIn, { fromY: -160, wait });
/**
 * Shared distance from the bottom, so that the row stays level. Its left edges at 44, 172 and 300
 * are 128 apart, 4 more than the 124 of the two wrapped buttons.
 */
const FOOT = 22;

/** The ways to the workshop, the costumes and the shop. */
export const foot = () => [
  squareButton(
    "btn_role",
    icon("role"),
    "组装",
    "blue",
    { parts: [stick({ left: 44, bottom: FOOT }), rise(0)] },
    [liveDot(RedPointType.Role, 48, 44)],
  ),
  node(
    "modelCloth",
    { size: [124, 113] },
    [stick({ left: 172, bottom: FOOT }), rise(0.06), part(BtnModelCloth)],
    [
      squareButton("btn_modelCloth", icon("modelCloth"), "时装", "purple", {}, [
        liveDot(RedPointType.UpgradeSkin, 48, 44),
      ]),
    ],
  ),
  node(
    "shop",
    { size: [124, 113] },
    [stick({ left: 300, bottom: FOOT }), rise(0.12), part(BtnShop)],
    [squareButton("btn_shop", icon("shop"), "商店", "yellow")],
  ),
];
