/*
 * Builds the home screen as a tree of nodes and registers it together with two smaller prefabs,
 * the city card and the gift button. The buttons of the side columns and the drawer come mainly
 * from the homeButtons table, the other elements are placed by hand. Many positions follow a
 * screen edge or a neighbour instead of being fixed. Node names are a contract: HomeView and
 * SwitchMap look nodes up by them, so a name changed here has to change there too.
 */
import { Button, definePrefab, Layout, node, type Part, part, type SceneNode, Toggle } from "@/engine";
import { onlineBadge } from "@/game/rewards/online/onlineBadge";
import { fill, picture, redDot, screen, sheet, stick, text, words } from "@/ui";
import { goldBar, shellBar, staminaBar } from "../bars/bars";
import { BtnGift } from "../buttons/BtnGift";
import { BtnGM } from "../buttons/BtnGM";
import { gameClubButton } from "../buttons/gameClubButton";
import { sideButton } from "../buttons/lobbyButtons";
import { Beside } from "./Beside";
import { CustomPass } from "./CustomPass";
import { HomeView } from "./HomeView";
import { type HomeButton, type HomeColumn, homeButtons } from "./homeButtons";
import { foot, modes, startButton } from "./homeFoot";
import { globe, octopus, sky, waves } from "./homeWorld";
import { SideColumn } from "./SideColumn";
import { SlideIn } from "./SlideIn";
import { SwitchMap } from "./SwitchMap";
import { WelfarePanel } from "./WelfarePanel";

/**
 * A table entry without an icon of its own falls back on its name: btn_mail would load
 * res/texture/icon/mail.
 */
const icon = (name: string) => `res/texture/icon/${name}`;

/** The city that the player is up to; its card comes from the wheel below the screen. */
const cityPicker = () =>
  node(
    "map",
    { size: [0, 750] },
    [stick({ bottom: 0 }), part(SwitchMap)],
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
              words("lbl_worldName", "", { x: 28, y: 0, box: [130, 46] }),
            ],
          ),
          node(
            "curLvLayout",
            { x: 34, y: -24 },
            [],
            [
              words("lbl_maxLevel", "", { x: -16, y: 0, box: [112, 32] }),
              text("lbl_curLevel", "1", { x: 66, y: 1, size: [48, 34], font: 29, edge: "yellow" }),
            ],
          ),
        ],
      ),
      node("cityPage", { y: -3300 }),
    ],
  );

// SwitchMap hangs these cards on the wheel under cityPage. The picture starts empty because
// CustomPass loads it by chapter, and both classes find it under the name img_customsPass.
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
/**
 * Enters twice, as the columns' upper margin and in the height that SideColumn subtracts. That
 * height is 125 + 276 - 4 = 397; the 4 is the row gap, which the last button does not need. A
 * screen 750 high leaves 353, room for three rows of 108.
 */
const TOP = 125;
/** Below the columns lie the drawer and the modes. */
const FOOT = 276;

/** A column that goes on further inwards when it is full. */
const column = (
  name: string,
  column: HomeColumn,
  side: "left" | "right",
  place: Part,
  more: SceneNode[] = [],
) =>
  node(
    name,
    { size: [0, 10], anchor: [side === "left" ? 0 : 1, 1] },
    [
      place,
      stick({ top: TOP }),
      part(Layout, { type: "column", resize: true, spacingX: 12, spacingY: 4 }),
      part(SideColumn, { taken: TOP + FOOT - 4 }),
      part(SlideIn, { fromY: 120 }),
    ],
    [...buttonsOf(column), ...more],
  );

/**
 * The inner columns hang on the outer ones, whose width changes as the Layout resizes them. With
 * giftNode at x 1274 and 96 wide, anchored on its right, rightNode goes to 1178. A neighbour must
 * be a sibling, as Beside looks it up under the common parent. Beside writes only x, while SlideIn
 * with just fromY animates only y, so both can work on one column.
 */
const columns = () => [
  column("leftBtnNode", "left", "left", stick({ left: EDGE })),
  column("wxBtn", "host", "left", part(Beside, { neighbour: "leftBtnNode" }), [
    gameClubButton(),
    node("GM", { size: [96, 104] }, [part(BtnGM)], [sideButton("btn_GM", icon("GM"), "GM")]),
  ]),
  column("giftNode", "gifts", "right", stick({ right: EDGE })),
  column("rightNode", "right", "right", part(Beside, { neighbour: "giftNode" })),
];

/** Room for what the channel's advertising kit offers, beside the drawer. */
const channelButtons = () =>
  node("channelNode", { size: [10, 104], anchor: [0, 0.5] }, [
    stick({ left: 190, bottom: 158 }),
    part(Layout, { type: "row", resize: true, spacingX: 8 }),
  ]);

/**
 * HomeView binds the press by the name userInfo, puts the player's avatar into img_head and sets
 * the left margin anew on each showing. The online badge stands beside this node, so its size and
 * place move the badge too.
 */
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
    [goldBar("goldNode", { x: -212 }), shellBar("shellNode"), staminaBar("powerNode", { x: 212 })],
  );

/**
 * The handle and the drawer's buttons share this bottom margin and so line up. The drawer's
 * background is 128 high against their 104, hence it starts 12 lower, at 161, and reaches 12
 * beyond them on both sides.
 */
const DRAWER = 173;

/** At the left edge, under the round corner of the screen. */
const handle = () =>
  node(
    "btn_welfare",
    { size: [130, 104] },
    [stick({ bottom: DRAWER }), part(Toggle)],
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

/**
 * The name welfareBg occurs in the handle as well; only the parent tells the two apart.
 */
const drawer = () =>
  node(
    "welfareNode",
    { size: [1334, 750] },
    [fill()],
    [
      node(
        "welfareBg",
        { size: [300, 128], anchor: [0, 0.5] },
        [stick({ bottom: DRAWER - 12 })],
        // Its round corners on the left stay outside.
        [picture("sheet", "panel-navy", { size: [324, 128], parts: [stick({ left: -24, right: 0 })] })],
      ),
      node(
        "left_Node",
        { size: [10, 104], anchor: [0, 0.5] },
        [stick({ bottom: DRAWER }), part(Layout, { type: "row", resize: true, spacingX: 14 })],
        buttonsOf("welfare"),
      ),
    ],
  );

// HomeView collects its buttons from this tree by name: they start with btn_, end in Btn or are
// called userInfo. One that it needs but cannot find makes it throw.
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
      channelButtons(),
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
  // HomeView asks its view node for this panel during initialisation, so it belongs on that node.
  home.get("view").addComponent(WelfarePanel);
  return home;
});
