/*
 * Builds the node tree of the costume screen: the mirror with the octopus, the grid of skins with
 * its tabs, the details of a chosen skin with their buttons, and the bars along the top. The node
 * names are the paths by which ModelClothesView and ModelCulturn find their nodes, so a renamed
 * node has to be renamed there too. Several places come from arrangements, the same table from
 * which ModelClothesView moves the nodes later; other parts start inactive and are switched on by
 * code.
 */
import {
  BlockInput,
  definePrefab,
  Layout,
  node,
  part,
  type SceneNode,
  Skeleton,
  ToggleGroup,
} from "@/engine";
import { goldBar, shardBar, shellBar } from "@/game/lobby/bars/bars";
import { BtnGift } from "@/game/lobby/buttons/BtnGift";
import { BtnShop } from "@/game/lobby/buttons/BtnShop";
import { sideButton } from "@/game/lobby/buttons/lobbyButtons";
import { RIM } from "@/game/player/views/Claw";
import {
  paragraph,
  picture,
  redDot,
  roundButton,
  screen,
  scrollList,
  sheet,
  stars,
  stick,
  tab,
  text,
  textButton,
  toggle,
  words,
} from "@/ui";
import { OctopusClaws } from "../preview/OctopusClaws";
import { PreviewClaw } from "../preview/PreviewClaw";
import { arrangements } from "./arrangements";
import { FRAME, FRAME_HEIGHT, FRAME_Y, GRID_GAP, TABS_Y } from "./gridSizes";
import { ModelClothesView } from "./ModelClothesView";
import { ModelCulturn } from "./ModelCulturn";
import { ModelShop } from "./ModelShop";
import { SkinInfo } from "./SkinInfo";
import { SkinSkillDes } from "./SkinSkillDes";

const art = "res/screen/costume/";
/** The octopus with its arms just fits into the mirror. */
const OCTOPUS = 0.86;
/**
 * Equals the 550 that ModelClothesView hands to changeContentSize while no head skin is chosen, so
 * a change here has to be made there as well.
 */
const GRID = 550;

/**
 * The arms, the trench with the claw and the head share one scale and one origin. ModelCulturn
 * copies angle and scale straight from an arm to the claw, and the claw lands on that arm only
 * while both parents are scaled alike.
 */
const mirror = () =>
  node(
    "modelCulturn",
    arrangements.browse.modelCulturn,
    [part(ModelCulturn)],
    [
      picture("mirror", `${art}mirror`, { scale: 0.94 }),
      node("octopusArms", { scale: OCTOPUS }, [part(OctopusClaws, { fewest: 8 })]),
      node(
        "octopusTrench",
        { scale: OCTOPUS },
        [],
        [node("claw", { active: false }, [part(PreviewClaw)], [node("body", { y: RIM }, [part(Skeleton)])])],
      ),
      stars("stars"),
      node("octopusPart", { scale: OCTOPUS }, [], [node("octopusHead", {}, [part(Skeleton)])]),
      picture("title", "ribbon-gold", { y: -240, size: [370, 66], active: false }, [
        text("txt", "", { x: 22, y: 8, size: [222, 40], font: 30, edge: "yellow" }),
        picture("grade", "", { x: -126, y: 8, box: [56, 56] }),
      ]),
    ],
  );

/**
 * The tabs are 164 wide with centres at -88 and 88, which leaves a gap of 12 between them. The
 * list is smaller than its frame by FRAME both ways, so the rim stays visible around it.
 */
const wardrobe = () =>
  node(
    "modelShop",
    arrangements.browse.modelShop,
    [part(ModelShop)],
    [
      node(
        "modelClothToggle",
        { y: TABS_Y },
        [part(ToggleGroup)],
        [
          tab("toggle_head", "头部", { x: -88, width: 164 }, [redDot("headRedPoint", { x: 70, y: 22 })]),
          tab("toggle_claw", "触手", { x: 88, width: 164 }, [redDot("clawRedPoint", { x: 70, y: 22 })]),
        ],
      ),
      picture("frame", "dialog", { y: FRAME_Y, size: [GRID + FRAME, FRAME_HEIGHT] }),
      scrollList("modelShopScrollView", {
        y: FRAME_Y + 4,
        size: [GRID, FRAME_HEIGHT - FRAME],
        spacing: GRID_GAP,
        padding: 5,
      }),
    ],
  );

/**
 * The sheet is anchored at its bottom edge, so another height lets it grow upwards from the same
 * place. It starts hidden; ModelClothesView shows it for a skin chosen on the page of heads.
 */
const skills = () =>
  node(
    "skinSkill",
    { x: 430, y: -132 },
    [part(SkinSkillDes)],
    [
      sheet("skinSkillBgFrame", "navy", { size: [424, 338], anchor: [0.5, 0], active: false }, [
        paragraph("lbl_lv", "", { size: [370, 80], font: 26, edge: "blue" }),
        scrollList("skillDesScrollView", { size: [400, 264], spacing: 6 }),
      ]),
    ],
  );

/**
 * Places icon and number from the width. At 106 the well reaches from -53 to 53, the icon sits at
 * 20 - 53 = -33 and covers -48 to -18, and the number, 64 wide around 15, covers -17 to 47, so the
 * two do not touch.
 */
const cost = (name: string, icon: string, width: number) =>
  picture(name, "well-dark", { size: [width, 42] }, [
    picture("icon", icon, { x: 20 - width / 2, box: [30, 30] }),
    text("num", "", { x: 15, size: [width - 42, 32], font: 20, edge: "blue" }),
  ]);

/**
 * The three costs take 106 + 150 + 132 and two gaps of 4, together 396, which fits the row of 410.
 * A wider cost has to take its room from the others.
 */
const info = () =>
  node(
    "skinInfo",
    arrangements.claw.skinInfo,
    [part(SkinInfo)],
    [
      picture("skinName", "ribbon-gold", { y: 78, size: [420, 66], active: false }, [
        picture("img", "", { x: -128, y: 8, box: [50, 50] }),
        text("txt", "", { x: 24, y: 8, size: [252, 40], font: 28, edge: "yellow" }),
      ]),
      sheet("plate", "navy", { size: [424, 104], active: false }),
      paragraph("lbl_tip", "", { size: [380, 70], font: 26, edge: "blue" }),
      node(
        "costs",
        { size: [410, 42] },
        [part(Layout, { type: "row", spacingX: 4, resize: true })],
        [
          cost("debris", "", 106),
          cost("gold", "res/texture/commonUI/gold", 150),
          cost("shell", "res/texture/assembleUI/icon_shell", 132),
        ],
      ),
      node(
        "powerful",
        { y: -24, active: false },
        [],
        [
          toggle("toggle", "check", { x: -178, scale: 0.62 }),
          text("txt", "用万能碎片补足", { x: -28, size: [240, 32], font: 21, edge: "blue", align: "left" }),
          picture("icon", "res/texture/modelClothes/wanneng_fragment", { x: 112, box: [32, 32] }),
          text("num", "", { x: 160, size: [62, 30], font: 21, edge: "blue" }),
        ],
      ),
    ],
  );

/** Tells how long a trial still lasts. */
const trial = () =>
  picture("trial", "pill", { y: 54, size: [186, 32], active: false }, [
    text("txt", "", { y: 1, size: [166, 28], font: 19, edge: "blue" }),
  ]);

/**
 * Two such buttons fill the 424 of btnBox exactly: 206 + 12 + 206.
 */
const WIDE = { kind: "l", width: 206 } as const;

/** Its caption is a picture. */
const captionButton = (name: string, children: SceneNode[] = []) =>
  textButton(name, "", WIDE, [words("caption", "", { y: 8, box: [150, 46] }), ...children]);

const video = "res/texture/commonUI/img_video";

/**
 * Holds a button for every name that ModelClothesView has an action for; it shows those the skin's
 * panel asks for, and the row closes up around them. It also looks up redPoint in btn_compound and
 * btn_upSkin, trial in btn_wear and btn_unfix, and caption in btn_wear and btn_superModel, so
 * these children must stay.
 */
const buttons = () =>
  node(
    "btnBox",
    { ...arrangements.claw.btnBox, size: [424, 101] },
    [part(Layout, { type: "row", spacingX: 12, resize: true })],
    [
      textButton("btn_compound", "合成", { ...WIDE, hue: "yellow" }, [redDot("redPoint", { x: 90, y: 36 })]),
      captionButton("btn_wear", [trial()]),
      textButton("btn_unfix", "脱下", { ...WIDE, hue: "blue" }, [trial()]),
      textButton("btn_seeVideo", "观看", { ...WIDE, hue: "purple", icon: video, iconSize: 50 }),
      captionButton("btn_superModel"),
      textButton("btn_openGet", "领取", WIDE),
      textButton("btn_upSkin", "升级", { ...WIDE, hue: "yellow" }, [redDot("redPoint", { x: 90, y: 36 })]),
    ],
  );

/**
 * The three bars are set from the right end of topNode in steps of 202: shards at 0, shells at
 * 202, gold at 404. ModelClothesView hands btn_return and topNode to keepOffMenu.
 */
const head = () => [
  roundButton("btn_return", "back", { y: 324, scale: 0.9, parts: [stick({ left: 21, top: 8 })] }),
  text("title", "时装", {
    size: [136, 60],
    font: 42,
    edge: "blue",
    align: "left",
    parts: [stick({ left: 124, top: 20 })],
  }),
  node(
    "storeNode",
    { size: [80, 86] },
    [part(BtnShop), stick({ left: 296, top: 19 })],
    [sideButton("btn_shop", "res/texture/icon/shop", "商店")],
  ),
  sideButton("btn_gift", "", "礼包", {
    plate: "gold",
    parts: [part(BtnGift), stick({ left: 384, top: 10 })],
  }),
  node(
    "topNode",
    { size: [1334, 54] },
    [stick({ left: -26, right: 26, top: 22 })],
    [
      goldBar("goldNode", { parts: [stick({ right: 404 })] }),
      shellBar("shellNode", { parts: [stick({ right: 202 })] }),
      shardBar("debrisNode", { parts: [stick({ right: 0 })] }),
    ],
  ),
];

// skinSkill, skinInfo and btnBox are direct children of the screen, because ModelClothesView looks
// them up by these bare names when it arranges and fades them.
definePrefab("res/prefab/view/modelClothes", () =>
  screen(
    "modelClothes",
    part(ModelClothesView, { aniType: "fadeIn" }),
    [mirror(), wardrobe(), skills(), info(), buttons(), ...head()],
    [node("back", { size: [1800, 1000] }, [part(BlockInput)], [picture("picture", `${art}backdrop`)])],
  ),
);
