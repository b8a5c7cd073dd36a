/*
 * Declares the node tree of the workshop screen, put together from small builder functions that
 * each return one part of it. The tree holds almost no logic: components are attached as parts,
 * and AssembleView and ClawRing look up the nodes they drive by name. Names such as culturn_room,
 * curTrench, trenchBg or addSelect are therefore a contract with that code, and renaming one here
 * means changing the lookup too. Several nodes start inactive and are switched on by code when
 * their state calls for it.
 */
import {
  BlockInput,
  Button,
  definePrefab,
  Mask,
  type NodeFields,
  node,
  type Part,
  part,
  Skeleton,
} from "@/engine";
import { goldBar, shellBar } from "@/game/lobby/bars/bars";
import { HeartUI } from "@/game/lobby/bars/HeartUI";
import { LifeCountShow } from "@/game/lobby/bars/LifeCountShow";
import { BtnBanner } from "@/game/lobby/buttons/BtnBanner";
import { BtnModelCloth, ClothEntryPage } from "@/game/lobby/buttons/BtnModelCloth";
import { BtnPet } from "@/game/lobby/buttons/BtnPet";
import { BtnShop, StoreButtonKind } from "@/game/lobby/buttons/BtnShop";
import { BtnTentacle } from "@/game/lobby/buttons/BtnTentacle";
import { gameClubButton } from "@/game/lobby/buttons/gameClubButton";
import { sideButton } from "@/game/lobby/buttons/lobbyButtons";
import { RedPoint } from "@/game/lobby/buttons/RedPoint";
import { RedPointType } from "@/game/lobby/buttons/RedPointManager";
import { Claw } from "@/game/player/views/Claw";
import { onlineBadge } from "@/game/rewards/online/onlineBadge";
import { VorrelAuthorizeButton } from "@/platform/VorrelAuthorizeButton";
import { paragraph, picture, pictureButton, redDot, roundButton, screen, stars, stick, text } from "@/ui";
import { OctopusHeadSp } from "../preview/OctopusHeadSp";
import { shopPanel } from "../shop/panel";
import { AssembleView } from "./AssembleView";
import { ClawRing } from "./ClawRing";
import { GoldAni } from "./GoldAni";
import { PetYard } from "./PetYard";
import { SLOTS } from "./ringAngles";
import { TempClawComp } from "./TempClawComp";

/**
 * Joined directly to a file name, so the trailing slash is needed: the backdrop becomes
 * res/screen/assemble/backdrop.
 */
const art = "res/screen/assemble/";
/** As wide as the window. */
const RING: [number, number] = [556, 556];

/**
 * The caller's fields are spread after the default, so a caller could pass active: true and win.
 * Without such a field the picture stays off until code switches it on.
 */
const hidden = (name: string, fields: NodeFields = {}) => picture(name, "", { active: false, ...fields });
/**
 * Numbers its nodes from 1, not 0: several(3, "free") makes free1, free2 and free3. Code that
 * finds them from a slot index has to add one. The lights get SLOTS + 1 copies, one more than the
 * free, full and trenchSelect markers.
 */
const several = (count: number, name: string, fields?: NodeFields) =>
  Array.from({ length: count }, (_, i) => hidden(`${name}${i + 1}`, fields));

/**
 * The button has two faces, and updateTentaclePrice in AssembleView picks one by the child names:
 * plus, img_goldIcon, lbl_money and lbl_name while a tentacle can be priced, isFullTip alone with
 * the picture when not. The 50 is overwritten on the first draw. Its place counts from the centre
 * of the room, so -260, 257 lands at -331 - 260 = -591 and -39 + 257 = 218 in the room's parent.
 */
const addButton = () =>
  pictureButton("btn_AddTentacle", "square-yellow", { x: -260, y: 257, size: [116, 138] }, [
    picture("img", "res/texture/shopProp/award_tentacle", { y: 39, box: [58, 58] }),
    picture("plus", "round-plus", { x: 40, y: 51, scale: 0.42 }),
    picture("img_goldIcon", "res/texture/assembleUI/img_gold", { x: -34, y: -32, box: [25, 25] }),
    text("lbl_money", "50", { x: 13, y: -32, size: [70, 30], font: 24, edge: "yellow" }),
    paragraph("isFullTip", "触手已满", { y: -28, size: [106, 66], font: 22, lineHeight: 22, edge: "grey" }),
    paragraph("lbl_name", "章鱼手", { y: -4, size: [108, 40], font: 22, lineHeight: 20, edge: "yellow" }),
  ]);

/** The octopus in its round window; from the back to the front. */
const room = () =>
  node(
    "culturn_room",
    { x: -331, y: -39 },
    [part(ClawRing)],
    [
      picture("window", "res/screen/workshop/window", { y: -21 }),
      node("lights", {}, [], several(SLOTS + 1, "light", { anchor: [0.5, 1] })),
      node(
        "places",
        {},
        [],
        [node("free", {}, [], several(SLOTS, "free")), node("full", {}, [], several(SLOTS, "full"))],
      ),
      node("curTrench", { size: RING }),
      node("octopusPart", { scale: 0 }, [], [node("octopusHead", {}, [part(Skeleton), part(OctopusHeadSp)])]),
      stars("stars"),
      node(
        "trenchBg",
        { size: RING, active: false },
        [],
        [node("selects", {}, [], several(SLOTS, "trenchSelect"))],
      ),
      hidden("loanSign"),
      node("petPoolNode", { y: -292, scale: 0.55 }, [part(PetYard)]),
      addButton(),
    ],
  );

/**
 * BtnModelCloth sits on the outer node and the clickable picture is its child. The red dot has a
 * wrapper of its own because RedPoint is attached there, apart from the dot it governs; 46, 42
 * puts it near the corner of the 108 by 100 button, whose corner is at 54, 50.
 */
const costumes = () =>
  node(
    "modelCloth",
    { x: -594, y: -294 },
    [part(BtnModelCloth, { curPage: ClothEntryPage.SHOP, isListenShopPage: true, isSendClickEvent: true })],
    [
      pictureButton("btn_modelCloth", "square-purple", { size: [108, 100] }, [
        picture("img", "res/texture/icon/modelCloth", { y: 10, box: [64, 64] }),
        text("txt", "时装", { y: -34, size: [100, 30], font: 23, edge: "purple" }),
        node(
          "red",
          { x: 46, y: 42 },
          [part(RedPoint, { redPointType: RedPointType.UpgradeSkin })],
          [redDot("img_redPoint")],
        ),
      ]),
    ],
  );

/**
 * The shared BtnShop component is told by btnType that it serves this screen; it stands on the
 * wrapper, with the button below it.
 */
const storeButton = () =>
  node(
    "storeNode",
    { x: 536, y: -316 },
    [part(BtnShop, { btnType: StoreButtonKind.ASSEMBLE })],
    [sideButton("btn_shop", "res/texture/icon/shop", "商店")],
  );

/**
 * The offers share one look and differ in button name, label, place and the component passed as
 * offer. Both outer nodes are called "offer", so only the inner button's name tells them apart.
 * The scale of 0.7 matters for the spacing: the label is 172 wide and shows as about 120, which
 * just fits the 122 between the two offers at -322 and -200.
 */
const packOffer = (name: string, label: string, x: number, offer: Part) =>
  node(
    "offer",
    { x, y: 274, scale: 0.7 },
    [offer],
    [
      pictureButton(name, "", { size: [120, 104] }, [
        picture("Background", "plate-gold", { y: 8 }, [
          picture("icon", "res/texture/gift/icon_1003", { y: 6, box: [62, 62] }),
          paragraph("lbl_des", label, { y: -46, size: [172, 56], font: 27, lineHeight: 27, edge: "yellow" }),
        ]),
      ]),
    ],
  );

/** Gift packs; each shows only while there is such a pack. */
const gifts = () => [
  packOffer("btn_gift", "获得10个触手", -322, part(BtnTentacle)),
  packOffer("btn_getPet", "宠物大放送", -200, part(BtnPet)),
  node(
    "banner",
    { x: -96, y: -300 },
    [part(BtnBanner)],
    [
      node(
        "btn_banner",
        { size: [160, 80] },
        [part(Button), part(Mask, { radius: 12 })],
        [picture("Background", "", { size: [160, 80] })],
      ),
    ],
  ),
];

/** What the octopus takes into the next battle. */
const condition = () => [
  picture("heartNode", "pill", { x: 66, y: -318, size: [124, 46], parts: [part(HeartUI)] }, [
    picture("sign", "heart", { x: -48, scale: 0.94 }),
    text("lbl_heart", "", { x: 14, y: 1, size: [68, 34], font: 26, edge: "blue" }),
  ]),
  picture("lifeNode", "pill", { x: 234, y: -318, size: [192, 46] }, [
    text("txt", "剩余生命", { x: -26, y: 1, size: [112, 34], font: 22, edge: "blue" }),
    text("lbl_life", "", {
      x: 66,
      y: 1,
      size: [60, 34],
      font: 26,
      edge: "yellow",
      parts: [part(LifeCountShow)],
    }),
  ]),
  picture("armorCount", "pill", { x: 408, y: -318, size: [124, 46] }, [
    picture("sign", "shield", { x: -48 }),
    text("lbl_armor", "", { x: 14, y: 1, size: [68, 34], font: 26, edge: "blue" }),
  ]),
];

/** The tentacle on loan. What it is called and does is said by the dialog that the card opens. */
const loanCard = () =>
  picture(
    "btn_getTempClaw",
    "card-legend",
    { size: [140, 168], active: false, parts: [part(Button), part(TempClawComp)] },
    [
      picture("headBg", "glow", { y: 30, size: [130, 130] }, [picture("img", "", { box: [90, 90] })]),
      node(
        "info",
        { y: -22 },
        [],
        [
          node("propInfoNode", { active: false }, [], [text("lbl_name", ""), text("lbl_Lv", "")]),
          node(
            "hurt",
            {},
            [],
            [
              picture("sign", "damage", { x: -38 }),
              text("lbl_hit", "", {
                x: 18,
                size: [84, 38],
                font: 32,
                align: "left",
                color: 0xd8362f,
              }),
            ],
          ),
          node("des", { active: false }, [], [text("lbl_desInfo", "")]),
        ],
      ),
      picture("video", "btn-purple-s-normal", { y: -72, size: [150, 62] }, [
        picture("icon", "res/texture/assembleUI/icon_video", { x: -38, y: 4, box: [38, 38] }),
        text("txt", "领取", { x: 20, y: 4, size: [78, 40], font: 30, edge: "purple" }),
      ]),
    ],
  );

// Siblings are listed from back to front, so the order decides what covers what: the dragged
// preview addSelect comes after the room and the shop and stays visible over both, and the gold
// count comes last. curPets is parked at x 3000, far outside the 1800 wide backdrop, until a
// chosen pet is animated with it. The backdrop goes in the separate last list, apart from the
// nodes that AssembleView looks up in its view.
definePrefab("res/prefab/view/assemble", () =>
  screen(
    "assemble",
    part(AssembleView, { aniType: "fadeIn" }),
    [
      room(),
      costumes(),
      shopPanel(),
      ...condition(),
      storeButton(),
      loanCard(),
      ...gifts(),
      gameClubButton({ x: -30, y: 150 }),
      node("btn_systemMsg", { active: false }),
      pictureButton("btn_addColorSign", "res/texture/icon/colorSign", {
        x: -60,
        y: 250,
        active: false,
        parts: [part(VorrelAuthorizeButton)],
      }),
      roundButton("btn_return", "back", { y: 329, scale: 0.8, parts: [stick({ left: 16, top: 12 })] }),
      text("title", "章鱼工坊", {
        size: [300, 60],
        font: 42,
        edge: "blue",
        align: "left",
        parts: [stick({ left: 98, top: 16 })],
      }),
      onlineBadge({ x: 90, parts: [stick({ top: 12 })] }),
      node(
        "topNode",
        { size: [1334, 54] },
        [stick({ left: -26, right: 26, top: 22 })],
        [
          goldBar("goldNode", { parts: [stick({ right: 206 })] }),
          shellBar("shellNode", { parts: [stick({ right: 0 })] }),
        ],
      ),
      node("curPets", { x: 3000 }, [], [node("body", {}, [part(Skeleton)])]),
      node(
        "addSelect",
        { scale: 0.74, active: false },
        [part(Claw)],
        [node("body", { y: -70 }, [part(Skeleton)])],
      ),
      node(
        "goldAni",
        {},
        [part(GoldAni)],
        [text("lbl_goldAniCount", "0", { size: [300, 100], font: 84, edge: "yellow" })],
      ),
    ],
    [node("back", { size: [1800, 1000] }, [part(BlockInput)], [picture("picture", `${art}backdrop`)])],
  ),
);
