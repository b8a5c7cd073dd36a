/*
 * Registers two prefabs: the cell for one reward step and the view that lists such cells above two
 * claim buttons. OnlineRewardItem and OnlineReward find the nodes by name and path, so names and
 * nesting here must change together with the lookups there. Texts and pictures left empty are
 * filled in by those classes.
 */
import { Button, definePrefab, Mask, node, part, type SceneNode, Skeleton } from "@/engine";
import { BtnShop } from "@/game/lobby/buttons/BtnShop";
import { squareButton } from "@/game/lobby/buttons/lobbyButtons";
import { VideoIcon } from "@/platform/views/VideoIcon";
import {
  CREAM,
  panel,
  paragraph,
  picture,
  pictureButton,
  redDot,
  room,
  screen,
  scrollList,
  sheet,
  stick,
  text,
} from "@/ui";
import { OnlineReward } from "./OnlineReward";
import { OnlineRewardItem } from "./OnlineRewardItem";

const art = "res/screen/online-reward/";
/**
 * The selection frame and the card are derived from this size; the veil and the list have numbers
 * of their own that must be adjusted by hand.
 */
const CELL: [width: number, height: number] = [146, 250];

// All three strips lie at the same place. The class switches only "next" and "open", so "later"
// stays on as the ground that shows when neither applies. "check" must remain inside "isGet",
// where it is looked up for the stamp.
definePrefab("res/prefab/component/onlineRewardItem", () =>
  node(
    "onlineRewardItem",
    { size: CELL },
    [part(Button), part(OnlineRewardItem)],
    [
      picture("selectFrame", "frame-selected", { size: [CELL[0] + 18, CELL[1] + 18] }),
      picture("item_bg", "card-common", { size: [CELL[0] + 10, CELL[1] + 12] }),
      picture("glow", "glow", { y: 40, size: [140, 140], opacity: 190 }),
      picture("icon", "", { y: 42, box: [108, 108] }),
      paragraph("lbl_count", "", { y: -36, size: [140, 46], font: 26, lineHeight: 24, edge: "navy" }),
      picture("isGet", `${art}veil`, { y: 4, size: [146, 247] }, [
        picture("check", "badge-check", { y: 34, scale: 1.5 }),
      ]),
      node(
        "strip",
        { y: -90 },
        [],
        [
          picture("later", `${art}strip-later`),
          picture("next", `${art}strip-next`),
          picture("open", `${art}strip-now`),
        ],
      ),
      text("lbl_time", "", { y: -90, size: [114, 32], font: 22, edge: "navy" }),
      redDot("redPoint", { x: 69, y: 119 }),
    ],
  ),
);

/**
 * `prize` names the holder node and also ends the names of its picture and text, as in
 * "img_aloneReward" and "lbl_aloneReward"; OnlineReward builds the same names.
 */
interface Claim {
  x: number;
  width: number;
  hue: "blue" | "yellow";
  label: string;
  prize: string;
  video?: SceneNode;
}

/** A claim button that shows what it brings. */
const claimButton = (name: string, { x, width, hue, label, prize, video }: Claim) => {
  // Children are placed from the button's centre, so this is its left edge.
  const left = -width / 2;
  // Space used up from the left: 124 for the prize and 64 more if there is a video badge.
  const taken = 124 + (video ? 64 : 0);
  // What is left for the label, less a margin of 34 at the right. A width of 318 leaves 160,
  // centred at -159 + 124 + 80 = 45. A width of 454 with a video leaves 232, centred at -227 + 188
  // + 116 = 77.
  const room = width - taken - 34;
  return pictureButton(name, `btn-${hue}-l-normal`, { x, size: [width, 134] }, [
    node(
      prize,
      { x: left + 70, y: 9 },
      [],
      [
        picture("plate", `${art}plate-${hue}`),
        picture(`img_${prize}`, "", { y: 8, box: [70, 70] }),
        text(`lbl_${prize}`, "", { y: -30, size: [94, 34], font: 29, edge: "blue" }),
      ],
    ),
    text("txt", label, { x: left + taken + room / 2, y: 9, size: [room, 70], font: 46, edge: hue }),
    ...(video ? [video] : []),
  ]);
};

// The list's width of 822 fits five cells: 5 × 146, four gaps of 14 and 18 at each end.
// OnlineReward moves or hides several of the frame's direct children by name when it narrows the
// view, so they can't be put into a group without changing that code too.
definePrefab("res/prefab/view/onlineReward", () =>
  screen(
    "onlineReward",
    part(OnlineReward, { aniType: "fadeIn" }),
    [
      panel("bgFrame", { x: 41, y: -17, size: [1116, 572], title: "在线奖励", ribbonWidth: 436 }, [
        // Round where the frame is: at the left.
        node(
          "window",
          { x: -392, y: 5, size: [300, 527] },
          [part(Mask, { radius: 26 })],
          [picture("picture", `${art}window`, { x: -21, size: [258, 527] })],
        ),
        picture("shadow", "ground-shadow", { x: -414, y: -112, scale: 1.15 }),
        node("clock", { x: -414, y: -110, scale: 0.98 }, [
          part(Skeleton, { data: "res/skeleton/props/clock/clock" }),
        ]),
        sheet("plate", "navy", { x: -414, y: -184, size: [224, 86] }),
        text("lbl_curTime", "", { x: -414, y: -182, size: [200, 60], font: 46, edge: "navy", color: CREAM }),
        scrollList("rewardScrollView", {
          x: 134,
          y: 81,
          size: [822, 290],
          type: "row",
          spacing: 14,
          padding: 18,
        }),
        node(
          "btnNode",
          { y: -170 },
          [],
          [
            claimButton("btn_single", {
              x: -100,
              width: 318,
              hue: "blue",
              label: "领取",
              prize: "aloneReward",
            }),
            claimButton("btn_double", {
              ...{ x: 302, width: 454, hue: "yellow", label: "多倍领取", prize: "doubleReward" },
              video: picture("icon_video", "video-badge", {
                x: -76,
                y: 9,
                scale: 0.86,
                parts: [part(VideoIcon)],
              }),
            }),
          ],
        ),
      ]),
      node(
        "BtnShop",
        { size: [124, 113] },
        [stick({ left: 9, bottom: 18 }), part(BtnShop)],
        [squareButton("btn_shop", "res/texture/icon/shop", "商店", "yellow")],
      ),
    ],
    [room()],
  ),
);
