/*
 * Registers the daily sign-in dialog as a prefab and builds its whole node tree in code. Small
 * builder functions each return one branch, and the `definePrefab` call at the end joins them
 * inside a `dialogScreen` that carries SignInView. Cards start with an empty icon, day and count,
 * and their `flagNode` is inactive, so the tree describes the state before any data is put in. The
 * node names are the handles by which other code reaches the parts, so a renamed node must be
 * renamed there too.
 */
import { Button, definePrefab, Layout, node, part, type SceneNode } from "@/engine";
import { adButton } from "@/platform/nativeAds/adCard";
import { VideoIcon } from "@/platform/views/VideoIcon";
import {
  bobbing,
  dialogScreen,
  INK,
  paragraph,
  picture,
  pictureButton,
  pulsing,
  stars,
  text,
  textButton,
  toggle,
  turning,
  tutorBird,
  words,
} from "@/ui";
import { ScrollNum } from "@/vq/scripts/ScrollNum";
import { SignInView } from "./SignInView";
import { SignItem } from "./SignItem";

const art = "res/screen/sign-in/";

/**
 * The tick of a claimed day, shared by both card kinds so that only height and scale differ: 1.5
 * on the 166 by 190 day card, 2.2 on the 244 by 400 grand card.
 */
const check = (fields: { y: number; scale: number }) => picture("check", "badge-check", fields);

/** Six days in rows of four. */
const dayCard = (index: number): SceneNode =>
  node(
    `item${index}`,
    { x: -403 + 182 * (index % 4), y: 132 - 210 * Math.floor(index / 4), size: [166, 190] },
    [part(SignItem)],
    [
      picture("select_light", "glow", {
        size: [300, 320],
        parts: [pulsing],
      }),
      picture("bg", `${art}card`, { y: -2 }),
      picture("glow", "glow", { y: -12, size: [130, 130] }),
      picture("icon", "", { y: -12, box: [108, 96] }),
      words("day", "", { y: 72, box: [140, 32] }),
      text("count", "", { y: -69, size: [150, 34], font: 28, parts: [part(ScrollNum)] }),
      node(
        "flagNode",
        { active: false },
        [],
        [picture("veil", `${art}veil`, { y: 2 }), check({ y: -12, scale: 1.5 })],
      ),
      stars("stars", { y: -12 }),
    ],
  );

/** The seventh is the great one. */
const grandCard = () =>
  node(
    "item6",
    { x: 366, y: 27, size: [244, 400] },
    [part(SignItem)],
    [
      picture("light", `${art}light`, { parts: [pulsing] }),
      picture("bg", `${art}grand`, { y: -3 }),
      picture("rays", "rays", {
        y: -4,
        scale: 0.42,
        opacity: 120,
        parts: [turning],
      }),
      picture("icon", "", {
        y: -4,
        box: [190, 200],
        parts: [bobbing(8, 2)],
      }),
      words("day", "", { y: 171, box: [200, 42] }),
      text("count", "", { y: -146, size: [216, 46], font: 34, edge: "yellow", parts: [part(ScrollNum)] }),
      node(
        "flagNode",
        { active: false },
        [],
        [picture("veil", `${art}veil`, { size: [244, 392], y: 3 }), check({ y: -4, scale: 2.2 })],
      ),
      stars("stars"),
    ],
  );

/** Calls the player to claim, from the two places that the days leave free. */
const helper = () =>
  node(
    "helper",
    { x: 42, y: -78 },
    [],
    [
      tutorBird("bird", { x: -76, y: -86, scale: 0.94 }),
      picture("bubble", "speech-bubble", { x: 82, y: 14, scaleX: 0.62, scaleY: 0.86 }),
      paragraph("lbl_talk", "", { x: 88, y: 14, size: [158, 76], font: 23, lineHeight: 30 }),
    ],
  );

/**
 * With both buttons showing, the row needs 250 + 34 + 330 = 614 in width. The width of 10 is
 * therefore only a starting value, which the Layout with `resize` adapts to its children.
 */
const buttons = () =>
  node(
    "btn_layout",
    { y: -292, size: [10, 102] },
    [part(Layout, { type: "row", spacingX: 34, resize: true })],
    [
      textButton("btn_rec", "领取", { hue: "blue", kind: "l", width: 250 }),
      pictureButton("btn_double", "btn-yellow-l-normal", { size: [330, 108] }, [
        picture("icon_video", "video-badge", { x: -104, y: 8, scale: 1.1, parts: [part(VideoIcon)] }),
        words("words", "", { x: 44, y: 8, box: [202, 54] }),
      ]),
    ],
  );

/** In place of the buttons on some hosts, one of which lays an advertisement to either side. */
const ticks = () =>
  node(
    "qqNode",
    { y: -232, active: false },
    [],
    [
      toggle("toggle_btn", "check", { x: -198 }),
      paragraph("lbl_double", "视频双倍领取", { x: -70, size: [200, 52], font: 28, lineHeight: 28 }),
      node(
        "qqRec_btn",
        { x: 122, size: [180, 60] },
        [part(Button)],
        [
          text("txt", "直接领取", { size: [170, 40], font: 26 }),
          picture("line", "white", { y: -16, size: [110, 2], color: INK }),
        ],
      ),
    ],
  );

// The cards run from `item0` to `item6` without a gap, because `dayCard` takes its name from the
// index and `grandCard` continues the count. Index 5 lands at x = -403 + 182 = -221 and y = 132 -
// 210 = -78; the next two columns, x = -39 and 143, stay empty in that row, and the helper at x =
// 42 stands there. `rec_tips`, `qqNode` and `btn_layout` share the foot of the dialog. The first
// two start inactive, so that at first just the buttons show.
definePrefab("res/prefab/view/signInView", () =>
  dialogScreen(
    "signInView",
    part(SignInView, { aniType: "scale" }),
    { size: [1040, 586], y: 8, title: "每日签到" },
    [
      node("itemLayout", {}, [], [...[0, 1, 2, 3, 4, 5].map(dayCard), grandCard()]),
      helper(),
      text("rec_tips", "明天再来", { y: -236, size: [600, 44], font: 32, edge: "blue", active: false }),
      ticks(),
      buttons(),
    ],
    [adButton("checkAd_btn", { x: -410, y: -214 })],
  ),
);
