/*
 * Builds the four dialogs for free gold, shells, stamina and shards from one template. Each call
 * of freeScreen describes one dialog and defines its prefab, with the prize, the amount and a row
 * of buttons in a frame, and a store button, a second button or notes where asked for. FreeView
 * and its subclasses find the nodes by name, so the names here must match their lookups.
 */
import { definePrefab, Layout, node, type Part, part, type SceneNode } from "@/engine";
import { BtnShop, StoreButtonKind } from "@/game/lobby/buttons/BtnShop";
import { buttonLight } from "@/game/lobby/buttons/buttonLight";
import { sideButton } from "@/game/lobby/buttons/lobbyButtons";
import { VideoIcon } from "@/platform/views/VideoIcon";
import { dim, panel, picture, pictureButton, screen, text, textButton, turning } from "@/ui";
import { FreeGoldView } from "./FreeGoldView";
import { FreePowerfulDebris } from "./FreePowerfulDebris";
import { FreePowerView } from "./FreePowerView";
import { FreeShellView } from "./FreeShellView";

/**
 * What differs from dialog to dialog. beside and notes are functions, so their nodes are made
 * inside the prefab's builder and not when the module loads.
 */
interface FreeScreen {
  name: string;
  view: Part;
  title: string;
  icon: string;
  /** The store does not sell everything. */
  shop?: StoreButtonKind;
  /** Beside the claim button. */
  beside?: () => SceneNode;
  /** More in the frame. */
  notes?: () => SceneNode[];
}

/**
 * lbl_times starts empty and is written by FreeView. When that line is hidden, FreeView lowers
 * content from 20 to 8, so the two heights belong together.
 */
const claimButton = () =>
  pictureButton("btn_get", "btn-purple-l-normal", { size: [270, 112] }, [
    node(
      "content",
      { y: 20, size: [10, 50] },
      [part(Layout, { type: "row", spacingX: 10, resize: true })],
      [
        picture("icon_video", "video-badge", { parts: [part(VideoIcon)] }),
        text("txt", "领取", { size: [100, 50], font: 38, edge: "purple" }),
      ],
    ),
    text("lbl_times", "", { y: -22, size: [220, 30], font: 22, edge: "purple" }),
    buttonLight(),
  ]);

/**
 * Picture, price and amount are left empty here, because showPowerGet fills them from the current
 * terms.
 */
const buyButton = () =>
  pictureButton("btn_buy", "btn-yellow-l-normal", { size: [230, 112] }, [
    picture("powerGetImg", "", { x: -48, y: 8, box: [62, 62] }),
    text("lbl_get", "", { x: 34, y: 8, size: [100, 50], font: 40, edge: "yellow" }),
    picture("tipFrame", "pill", { x: 56, y: 52, size: [116, 40] }, [
      picture("icon", "res/texture/getUI/powerImg", { x: -34, box: [34, 34] }),
      text("lbl_count", "", { x: 16, size: [64, 32], font: 25, edge: "green" }),
    ]),
  ]);

/**
 * Has the same name in each dialog, whatever the currency, because standAside in FreeView moves it
 * by that name.
 */
const prize = (icon: string) =>
  node(
    "powerIcon",
    { y: 17 },
    [],
    [
      picture("rays", "rays", {
        y: 52,
        scale: 0.46,
        parts: [turning],
      }),
      picture("glow", "glow", { y: 52, scale: 0.9 }),
      picture("icon", icon, { y: 52, box: [160, 160] }),
    ],
  );

const amount = () =>
  node(
    "tip",
    { y: -62, size: [10, 50] },
    [part(Layout, { type: "row", spacingX: 16, resize: true })],
    [text("txt", "可获得", { font: 30 }), text("lbl_count", "", { font: 42, edge: "yellow" })],
  );

/**
 * Not every dialog has this node, so FreeView looks for it with find and moves it only if it is
 * there.
 */
const store = (btnType: StoreButtonKind) =>
  node(
    "shopNode",
    { x: -262, y: 96 },
    [part(BtnShop, { btnType })],
    [sideButton("btn_shop", "res/texture/icon/shop", "商店")],
  );

function freeScreen({ name, view, title, icon, shop, beside, notes }: FreeScreen): void {
  definePrefab(`res/prefab/view/${name}`, () => {
    const buttons = [
      textButton("btn_noGet", "不领取", { hue: "grey", kind: "l", width: 210, font: 32, active: false }),
      claimButton(),
      ...(beside ? [beside()] : []),
    ];
    const row = part(Layout, { type: "row", spacingX: 28, resize: true });
    // shop is compared with undefined and not tested for truth, so that a kind whose value is 0
    // would still get its button.
    const frame = panel("bgFrame", { size: [700, 484], title }, [
      prize(icon),
      amount(),
      node("btn", { size: [10, 112] }, [row], buttons),
      ...(shop === undefined ? [] : [store(shop)]),
      ...(notes?.() ?? []),
    ]);
    // Above a banner the frame reaches the upper edge of the screen.
    frame.get("title").y -= 14;
    // The dim layer is passed apart from the contents: FreeView looks up bg from this.node, but
    // bgFrame from this.view.
    return screen(name, view, [frame], [dim("bg")]);
  });
}

freeScreen({
  name: "freeCoin",
  view: part(FreeGoldView, { aniType: "scale" }),
  title: "免费金币",
  icon: "res/texture/getUI/goldImg",
  shop: StoreButtonKind.GOLD,
  // Lies directly in the frame, where FreeGoldView moves it, and stays transparent until the count
  // begins.
  notes: () => [text("lbl_aniFont", "", { font: 42, edge: "yellow", opacity: 0 })],
});
freeScreen({
  name: "freeShell",
  view: part(FreeShellView, { aniType: "scale" }),
  title: "免费贝壳",
  icon: "res/texture/getUI/shellImg",
  shop: StoreButtonKind.SHELL,
});
freeScreen({
  name: "freePower",
  view: part(FreePowerView, { aniType: "scale" }),
  title: "免费体力",
  icon: "res/texture/getUI/powerImg",
  shop: StoreButtonKind.POWER,
  beside: buyButton,
  // Hidden at first; showPowerGet shows it once stamina is on sale but the limit is reached.
  notes: () => [
    text("limitTip", "今天已达上限，无法再获得", { y: -90, size: [640, 28], font: 21, active: false }),
  ],
});
freeScreen({
  name: "freePowerfulDebris",
  view: part(FreePowerfulDebris, { aniType: "scale" }),
  title: "免费碎片",
  icon: "res/texture/getUI/debrisImg",
});
