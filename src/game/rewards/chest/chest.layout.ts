/*
 * Defines three prefabs for the chest room: the cell of a single chest, the room itself and the
 * bonus dialog. The scripts reach their nodes by path, such as videoNode/pulse/btn_video or
 * btnLayout/btn_close, so names and nesting here must match the code. Texts and pictures that
 * depend on the stage start empty and are filled in when a view is shown. The three pieces along
 * the lower edge of the room come from small functions that its prefab calls.
 */
import { BlockInput, Button, definePrefab, Graphics, Layout, node, part } from "@/engine";
import { buttonLight } from "@/game/lobby/buttons/buttonLight";
import {
  blinking,
  dialogScreen,
  paragraph,
  picture,
  pictureButton,
  ribbon,
  roundButton,
  screen,
  scrollList,
  sheet,
  stars,
  stick,
  text,
  textButton,
  turning,
  words,
} from "@/ui";
import { ScrollNum } from "@/vq/scripts/ScrollNum";
import { BoxItem } from "./BoxItem";
import { BoxRewardTip } from "./BoxRewardTip";
import { BoxRewardView } from "./BoxRewardView";

// The looks of a chest in its different states are stacked in one cell. Only the shine, the chest
// and the stars start visible; the other parts are inactive until they are switched on. The room
// places the cell and sets its scale, 0.9 in the far row and 1.04 in the near one, so sizes here
// are those before scaling.
definePrefab("res/prefab/component/boxItem", () =>
  node(
    "boxItem",
    { size: [140, 140] },
    [part(BoxItem), part(Button)],
    [
      picture("shine", "res/texture/boxReward/chest_glow", { opacity: 150 }),
      picture("light", "rays", { y: 14, scale: 0.42, active: false }),
      picture("chest", "res/texture/boxReward/chest"),
      stars("stars", { scale: 0.7 }),
      picture("icon", "", { y: 10, box: [82, 82], active: false }),
      picture("flag", "pill", { y: -44, size: [104, 38], active: false }),
      text("num", "", { y: -43, size: [92, 38], font: 28, edge: "yellow", active: false }),
      text("uses", "次", { x: 44, y: -43, size: [54, 30], font: 23, edge: "yellow", active: false }),
      words("badge", "", { y: -43, active: false }),
      picture("video", "video-badge", { y: -30, active: false }),
      node(
        "prize",
        { active: false },
        [],
        [
          picture("rays", "rays", { scale: 0.62 }),
          picture("icon", "", { box: [190, 190] }),
          text("name", "", { y: -112, size: [360, 56], font: 42, edge: "yellow" }),
        ],
      ),
    ],
  ),
);

/**
 * The navy sheet is anchored at its left edge, at x -250 in a node 500 wide. When showCells sets
 * its width between 240 and 500, it therefore grows to the right and its left edge stays under the
 * title.
 */
const mayBringList = () =>
  node(
    "rewardNode",
    { size: [500, 116] },
    [stick({ left: 28, bottom: 15 })],
    [
      sheet("bg", "navy", { x: -250, size: [500, 116], anchor: [0, 0.5] }),
      scrollList("list", { y: -6, size: [464, 80], type: "row", spacing: 10, padding: 6 }),
      ribbon("title", "可能获得", { x: -123, y: 62, hue: "gold", width: 210, font: 24 }),
    ],
  );

/**
 * The disc is a node of its own beside the number. showMore blows up only bg to 2.2 and lets it
 * shrink, so the number and the ribbon keep their size meanwhile.
 */
const openingsLeft = () =>
  node(
    "times",
    { size: [216, 180] },
    [stick({ horizontalCenter: 0, bottom: 12 })],
    [
      node("bg", {}, [
        (ring) => {
          // Painted from back to front: a brown disc set 3 lower, which shows as a rim at the
          // bottom, a yellow one of the same radius, and a dark blue one of radius 50 that leaves
          // a yellow ring 10 wide.
          const graphics = ring.addComponent(Graphics);
          graphics.circle(0, -3, 60, { color: 0xa85b06 });
          graphics.circle(0, 0, 60, { color: 0xffd04a });
          graphics.circle(0, 0, 50, { color: 0x123a68 });
        },
      ]),
      text("lbl_times", "0", { y: 8, size: [90, 80], font: 66, edge: "yellow", parts: [part(ScrollNum)] }),
      ribbon("title", "剩余次数", { y: -58, hue: "blue", width: 216, font: 22 }),
    ],
  );

/**
 * The tween works on the inner pulse node, so the light and the button swell together while
 * videoNode, which stick holds to the corner, keeps its own scale. The gold tag hangs on the
 * button as a separate child, because showVideo hides it by itself once the day's gold is used up.
 */
const videoOffer = () =>
  node(
    "videoNode",
    { size: [360, 112] },
    [stick({ right: 60, bottom: 22 })],
    [
      node(
        "pulse",
        {},
        [],
        [
          picture("light", "glow", { size: [460, 210] }),
          pictureButton("btn_video", "btn-purple-l-normal", { size: [360, 112] }, [
            picture("icon", "video-badge", { x: -122, y: 10, scale: 1.15 }),
            text("txt", "再开", { x: -24, y: 20, size: [104, 54], font: 42, edge: "purple" }),
            text("lbl_times", "", { x: 64, y: 20, size: [80, 54], font: 42, edge: "purple" }),
            text("hint", "观看视频", { x: 14, y: -20, size: [220, 30], font: 21, edge: "purple" }),
            picture("gold", "price-gold", { x: 132, y: 56, angle: 4 }, [
              text("num", "", { x: 18, y: 2, size: [82, 36], font: 26, edge: "yellow" }),
            ]),
          ]),
        ],
      ),
    ],
  );

// itemLayout stays empty here, and showCells fills it with nine cells at chestPlaces. The backdrop
// goes into the separate last list: the script finds it through this.node and not through view,
// and listens on it for the tap that leaves the room.
definePrefab("res/prefab/view/boxReward", () =>
  screen(
    "boxReward",
    part(BoxRewardView, { aniType: "fadeIn" }),
    [
      picture("table", "res/screen/chest-room/table", { y: -48 }),
      picture("lamps", "res/screen/chest-room/lamps", {
        y: -31,
        parts: [blinking],
      }),
      node("itemLayout"),
      node("prizes"),
      ribbon("title", "首领宝箱", { y: 312, width: 462, font: 48 }),
      mayBringList(),
      openingsLeft(),
      videoOffer(),
      roundButton("btn_close", "close", { parts: [stick({ right: 22, top: 20 })] }),
    ],
    [picture("bg", "res/screen/chest-room/backdrop", { parts: [part(BlockInput)] })],
  ),
);

// Both ways to refuse are built, btn_close in the row and the link btn_refuse below it, and
// arrange in the script shows just one. The heights here are starting values that arrange may
// change, for example the row from -126 to -148 when the link is hidden. lbl_des would overlap a
// prize in the middle, so the script shows it only when it also moves the prize to the left.
definePrefab("res/prefab/view/boxRewardTip", () =>
  dialogScreen(
    "boxRewardTip",
    part(BoxRewardTip, { aniType: "scale" }),
    { size: [760, 500], title: "宝箱奖励", closed: true },
    [
      node(
        "prize",
        { y: 96 },
        [],
        [
          picture("rays", "rays", {
            scale: 0.42,
            parts: [turning],
          }),
          picture("glow", "glow", { scale: 0.8 }),
          picture("icon", "", { box: [150, 150] }),
          text("lbl_count", "", { x: 56, y: -54, size: [130, 50], font: 40, edge: "yellow" }),
        ],
      ),
      paragraph("lbl_des", "", { x: 130, y: 92, size: [380, 170], font: 25, lineHeight: 33, align: "left" }),
      text("lbl_content", "", { y: -32, size: [640, 44], font: 30 }),
      node(
        "btnLayout",
        { y: -126, size: [10, 101] },
        [part(Layout, { type: "row", spacingX: 40, resize: true })],
        [
          textButton("btn_close", "放弃", { hue: "grey", width: 220 }),
          textButton("btn_video", "领取", { hue: "purple", kind: "l", width: 280, icon: "video-badge" }, [
            buttonLight(),
          ]),
        ],
      ),
      pictureButton("btn_refuse", "", { y: -204, size: [260, 44] }, [
        text("txt", "残忍拒绝", { font: 24, edge: "blue" }),
      ]),
    ],
  ),
);
