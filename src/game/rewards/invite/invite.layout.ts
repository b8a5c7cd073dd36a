/*
 * Builds the invitation cell, the invitation view and the favourites dialog as prefabs. Each
 * attaches its component with part, and the components then find their nodes by the names and
 * paths given here, so a renamed node must be renamed there too. Small tween functions, passed
 * among the parts of a picture, keep the fingers and the gift moving.
 */
import { Button, definePrefab, Mask, node, part, type SceneNode, tween } from "@/engine";
import { panel, picture, pulsing, rocking, room, screen, text, textButton, words } from "@/ui";
import { CollectionGift } from "./CollectionGift";
import { InviteItem } from "./InviteItem";
import { InviteView } from "./InviteView";

/**
 * InviteItem spells out the same folder when it swaps the place and number pictures, so the two
 * must change together.
 */
const art = "res/screen/invite/";
const steps = "res/screen/collection-gift/";

// The pictures of "place" and "number" are only the starting ones, as InviteItem sets them by
// state. "lab" and "num" may lie on the same spot because it shows just one of them at a time.
definePrefab("res/prefab/component/inviteItem", () =>
  node(
    "inviteItem",
    { size: [180, 220] },
    [part(InviteItem)],
    [
      picture("glow", `${art}place-glow`, { parts: [pulsing] }),
      picture("place", `${art}place-free`, { y: -2 }),
      node("head_icon", { size: [80, 80] }, [part(Mask, { radius: 40 })], [picture("icon", "")]),
      picture("number", `${art}number-free`, { x: -34, y: 33 }),
      text("lab_des", "", { x: -34, y: 33, size: [26, 26], font: 19, edge: "blue" }),
      picture("reward", `${art}reward`, { y: -74 }, [
        picture("icon", "", { x: -46, box: [46, 46] }),
        text("count", "", { x: 24, size: [90, 34], font: 25 }),
      ]),
      picture(
        "btn_invite",
        "btn-yellow-m-normal",
        { y: -133, scale: 0.78, size: [196, 79], parts: [part(Button)] },
        [
          words("lab", "", { y: 6, box: [150, 50] }),
          text("num", "", { y: 6, size: [150, 50], font: 36, edge: "yellow" }),
        ],
      ),
    ],
  ),
);

// "content" is the origin of the grid that InviteView fills. With its step of 196 by 228, the
// columns run from x -349 to 435 and the second row lies at y -51.
definePrefab("res/prefab/view/inviteView", () =>
  screen(
    "inviteView",
    part(InviteView, { aniType: "fadeIn" }),
    [
      panel("panel", { x: 22, y: 2, size: [1186, 562], title: "邀请好友", ribbonWidth: 456 }, []),
      picture("tentacle", `${art}long-tentacle`, { x: 36, y: 24 }),
      picture("host", `${art}host`, { x: -539, y: 113, parts: [rocking] }),
      node("List", {}, [], [node("content", { x: -349, y: 177 })]),
      picture("joined", "pill", { x: -364, y: -291, size: [262, 64] }, [
        picture("icon", "res/texture/icon/invite", { x: -95, y: 2, box: [66, 66] }),
        text("txt", "已加入", { x: 2, size: [118, 36], font: 26, color: 0xcfe9fa }),
        text("invite_num", "0", { x: 86, size: [72, 50], font: 42, edge: "yellow" }),
      ]),
      textButton("btn_invite", "邀请好友", { x: 22, y: -290, kind: "l", width: 448, font: 50 }),
    ],
    [room()],
  ),
);

/** A finger that taps, and taps again. */
function tap(finger: SceneNode): void {
  // The two moves cancel out in x, y and scale, so the finger doesn't drift however often the loop
  // repeats.
  tween(finger)
    .delay(0.9)
    .by(0.22, { x: -10, y: 12, scale: -0.12 }, "quadIn")
    .by(0.3, { x: 10, y: -12, scale: 0.12 }, "quadOut")
    .forever()
    .start();
}

function hop(gift: SceneNode): void {
  // Up 16 and down 16 again, for the same reason.
  tween(gift).delay(1.2).by(0.2, { y: 16 }, "quadOut").by(0.4, { y: -16 }, "bounceOut").forever().start();
}

/**
 * The position of a caption decides its number, its picture and its place.
 */
const captions = ["点右上角的 ···", "选“收藏”", "从收藏里打开，拿礼物"];

/**
 * Counts from 0 but names and numbers from 1: the three steps lie at x -315, 0 and 315.
 */
const step = (caption: string, i: number) =>
  picture(`step${i + 1}`, `${steps}step-${i + 1}`, { x: -315 + 315 * i, y: -9 }, [
    text("number", String(i + 1), { x: -105, y: 167, size: [40, 40], font: 32, edge: "yellow" }),
    text("desc", caption, { y: -161, size: [270, 40], font: 26 }),
  ]);

// The fingers and the gift come after the steps in the list and lie at fixed positions, so moving
// a step means moving them as well.
definePrefab("res/prefab/view/collectionGift", () =>
  screen(
    "collectionGift",
    part(CollectionGift, { aniType: "fadeIn" }),
    [
      panel("panel", { y: -11, size: [1000, 540], title: "收藏有礼", ribbonWidth: 456 }, [
        ...captions.map(step),
        ...[-156, 159].map((x) => picture("arrow", `${steps}arrow`, { x, y: 18 })),
        picture("finger1", `${steps}finger`, { x: -254, y: 50, parts: [tap] }),
        picture("finger2", `${steps}finger`, { x: 39, y: -101, parts: [tap] }),
        picture("gift", `${steps}gift`, { x: 315, y: -38, parts: [hop] }),
      ]),
    ],
    [room()],
  ),
);
