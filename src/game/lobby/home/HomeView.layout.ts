import { Button, definePrefab, Layout, node, type Part, part, type SceneNode, Toggle } from "@/engine";
import { onlineBadge } from "@/game/rewards/online/onlineBadge";
import { SelectGameMode } from "@/game/services/gameData";
import { fill, picture, redDot, screen, sheet, stick, text } from "@/ui";
import { LanguageTexture } from "@/vq/scripts/LanguageTexture";
import { goldBar, shellBar, staminaBar } from "../bars/bars";
import { Btn_ModeSelect } from "../buttons/Btn_ModeSelect";
import { BtnGift } from "../buttons/BtnGift";
import { BtnGM } from "../buttons/BtnGM";
import { BtnModelCloth } from "../buttons/BtnModelCloth";
import { BtnShop } from "../buttons/BtnShop";
import { gameClubButton } from "../buttons/gameClubButton";
import { liveDot, sideButton, squareButton } from "../buttons/lobbyButtons";
import { RedPointType } from "../buttons/RedPointManager";
import { Beside } from "./Beside";
import { CustomPass } from "./CustomPass";
import { HomeView } from "./HomeView";
import { type HomeButton, type HomeColumn, homeButtons } from "./homeButtons";
import { globe, octopus, sky, waves } from "./homeWorld";
import { SlideIn } from "./SlideIn";
import { SwitchMap } from "./SwitchMap";
import { WelfarePanel } from "./WelfarePanel";

const icon = (name: string) => `res/texture/icon/${name}`;

const words = (name: string, x: number, y: number, box: [number, number]) =>
  picture(name, "", { x, y, box, parts: [part(LanguageTexture)] });

/** The city that the player is up to; its card comes from the wheel below the screen. */
const cityPicker = () =>
  node(
    "map",
    {},
    [part(SwitchMap)],
    [
      node(
        "pageInfo",
        { x: 36, y: -310 },
        [],
        [
          sheet("bg", "navy", { size: [360, 112] }),
          node(
            "levelLayout",
            { x: 34, y: 21 },
            [],
            [
              picture("disc", "stone-on", { x: -62, size: [44, 38], y: -1 }),
              text("lbl_mapLevel", "1", { x: -62, y: 2, size: [30, 30], font: 25, edge: "yellow" }),
              words("lbl_worldName", 28, 0, [130, 46]),
            ],
          ),
          node(
            "curLvLayout",
            { x: 34, y: -24 },
            [],
            [
              words("lbl_maxLevel", -16, 0, [112, 32]),
              text("lbl_curLevel", "1", { x: 66, y: 1, size: [48, 34], font: 29, edge: "yellow" }),
            ],
          ),
        ],
      ),
      node("cityPage", { y: -3300 }),
    ],
  );

definePrefab("res/prefab/component/customPass", () =>
  node(
    "customPass",
    {},
    [part(CustomPass)],
    [picture("img_customsPass", "", { x: -122, y: 66, box: [146, 146] })],
  ),
);

definePrefab("res/prefab/component/btnGift", () =>
  sideButton("btnGift", "", "礼包", { plate: "gold", parts: [part(BtnGift)] }),
);

// ---- buttons

/** One column's buttons out of the table; those that need a reason to be there come later. */
const buttonsOf = (column: HomeColumn): SceneNode[] =>
  Object.entries<HomeButton>(homeButtons[column]).map(
    ([name, { label, icon: sign = name.replace("btn_", ""), look, children, isShown }]) =>
      sideButton(name, icon(sign), label, { active: !isShown, ...look }, children?.()),
  );

/** The margin of the outer columns. */
const EDGE = 60;

/** A column that goes on further inwards when it is full, above the drawer and the modes. */
const column = (
  name: string,
  column: HomeColumn,
  side: "left" | "right",
  place: Part,
  more: SceneNode[] = [],
) =>
  node(
    name,
    { size: [0, 10], y: 250, anchor: [side === "left" ? 0 : 1, 1] },
    [
      place,
      part(Layout, { type: "column", rows: 3, resize: true, spacingX: 8, spacingY: 4 }),
      part(SlideIn, { fromY: 120 }),
    ],
    [...buttonsOf(column), ...more],
  );

const columns = () => [
  column("leftBtnNode", "left", "left", stick({ left: EDGE })),
  column("wxBtn", "host", "left", part(Beside, { neighbour: "leftBtnNode" }), [
    gameClubButton(),
    node("GM", { size: [96, 104] }, [part(BtnGM)], [sideButton("btn_GM", icon("GM"), "GM")]),
  ]),
  column("giftNode", "gifts", "right", stick({ right: EDGE })),
  column("rightNode", "right", "right", part(Beside, { neighbour: "giftNode" })),
];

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
          words("modeName", 0, -26, [98, 32]),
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

const modes = () =>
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

const startButton = () =>
  picture(
    "btn_startGame",
    "btn-green-l-normal",
    {
      size: [310, 101],
      scale: 1.16,
      parts: [stick({ right: 44, bottom: 24 }), part(Button), part(SlideIn, { fromX: 420 })],
    },
    [
      picture("lbl_showMode", "res/texture/homeUI/lbl_startGame", {
        y: 8,
        scale: 1.12,
        parts: [part(LanguageTexture)],
      }),
    ],
  );

const rise = (wait: number) => part(SlideIn, { fromY: -160, wait });
const FOOT = 22;

const foot = () => [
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

const userInfo = () =>
  node(
    "userInfo",
    { size: [100, 100] },
    [stick({ left: 60, top: 12 }), part(Button)],
    [
      node(
        "bg_head",
        {},
        [],
        [
          picture("frame", "portrait-frame", { scale: 1.12 }),
          picture("img_head", "res/texture/homeUI/game_Icon", { y: 2, box: [76, 76] }),
        ],
      ),
      picture("gear", "round-settings", { x: 34, y: -30, scale: 0.42 }),
    ],
  );

const top = () =>
  node(
    "topNode",
    { size: [620, 54] },
    [stick({ right: 60, top: 18 }), part(SlideIn, { fromY: 120 })],
    [
      goldBar("goldNode", { x: -212 }, true),
      shellBar("shellNode"),
      staminaBar("powerNode", { x: 212 }),
      ...buttonsOf("top"),
    ],
  );

const DRAWER = -150;

/** At the left edge, under the round corner of the screen. */
const handle = () =>
  node(
    "btn_welfare",
    { size: [130, 104], y: DRAWER },
    [stick({ left: -16 }), part(Toggle)],
    [
      sheet("welfareBg", "navy", { size: [130, 104] }, [
        node(
          "face",
          { size: [96, 96] },
          [stick({ right: 14 })],
          [
            picture("icon", icon("welfare"), { y: 14, box: [56, 56] }),
            text("txt", "福利", { y: -30, size: [92, 32], font: 23, edge: "blue" }),
          ],
        ),
        redDot("red_point", { active: false, parts: [stick({ right: 0, top: -6 })] }),
      ]),
    ],
  );

const drawer = () =>
  node(
    "welfareNode",
    { size: [1334, 750] },
    [fill()],
    [
      sheet("welfareBg", "navy", { size: [300, 128], y: DRAWER, anchor: [0, 0.5] }),
      node(
        "left_Node",
        { size: [10, 104], y: DRAWER, anchor: [0, 0.5] },
        [part(Layout, { type: "row", resize: true, spacingX: 14 })],
        buttonsOf("welfare"),
      ),
    ],
  );

definePrefab("res/prefab/view/home", () => {
  const home = screen(
    "home",
    part(HomeView, { aniType: "fadeIn" }),
    [
      globe(),
      octopus(),
      ...waves(),
      cityPicker(),
      ...columns(),
      modes(),
      startButton(),
      ...foot(),
      userInfo(),
      onlineBadge({ anchor: [0, 0.5], parts: [stick({ top: 23 }), part(Beside, { neighbour: "userInfo" })] }),
      top(),
      handle(),
      drawer(),
    ],
    sky(),
  );
  home.get("view").addComponent(WelfarePanel);
  return home;
});
