/*
 * Registers three prefabs by path: the sign-in screen, one cell for a day and one small numbered
 * cell. The screen is put together from local helpers that build the television corner, the film
 * strip and the gift box. Its grid and the film's row of segments start with no children, and
 * pictures with an empty name and texts with an empty string are slots for content. The screen and
 * the day cell carry their own scripts, while the numbered cell has none, so whoever fills it must
 * reach its children by name.
 */
import { Button, definePrefab, Graphics, Layout, node, part } from "@/engine";
import {
  panel,
  paragraph,
  picture,
  pulsing,
  room,
  screen,
  stars,
  text,
  textButton,
  turning,
  words,
} from "@/ui";
import { LimitSignIn } from "./LimitSignIn";
import { LimitSignInItem } from "./LimitSignInItem";

/**
 * Ends in a slash because the picture names are appended to it directly.
 */
const corner = "res/screen/video-corner/";

// Veil and check sit under "got", which starts inactive, so switching that one node shows or hides
// both.
definePrefab("res/prefab/component/limitSignInItem", () =>
  node(
    "limitSignInItem",
    { size: [185, 172] },
    [part(Button), part(LimitSignInItem)],
    [
      picture("selectLight", "frame-selected", { size: [211, 198] }),
      picture("bg", "card-rare", { size: [193, 182] }),
      picture("rays", "rays", {
        x: -70,
        scale: 0.3,
        parts: [turning],
      }),
      picture("glow", "glow", { size: [130, 130] }),
      picture("icon", "", { y: 2, box: [104, 84] }),
      words("day", "", { box: [120, 32] }),
      paragraph("num", "", { size: [174, 44], font: 25, lineHeight: 26, edge: "blue" }),
      node(
        "got",
        { active: false },
        [],
        [node("veil", {}, [part(Graphics)]), picture("check", "badge-check", { scale: 1.4 })],
      ),
    ],
  ),
);

// At 100 by 52, five of these take up exactly the 500 by 52 of the film's "segments" row.
definePrefab("res/prefab/component/limitProItem", () =>
  node(
    "limitProItem",
    { size: [100, 52] },
    [],
    [
      picture("plate", "well-dark", { size: [94, 50] }),
      text("lbl_index", "", { size: [80, 40], font: 27, color: 0x9cc8ec }),
      picture("check", "badge-check", { y: 3, scale: 0.5 }),
    ],
  ),
);

/** Today's videos as a strip of film. */
const film = () =>
  node(
    "film",
    { x: -50, y: -217 },
    [],
    [
      picture("strip", "res/screen/limited-sign-in/film"),
      node("segments", { x: -320, size: [500, 52], anchor: [0, 0.5] }, [part(Layout, { type: "row" })]),
      picture("arrows", "round-next", { x: 222, scale: 0.6 }),
    ],
  );

/** The gift at the film's end. */
const box = () =>
  node(
    "btn_box",
    { x: 287, y: -217, size: [136, 136] },
    [part(Button)],
    [
      picture("selectLight", "glow", {
        size: [230, 230],
        parts: [pulsing],
      }),
      picture("plate", "res/screen/limited-sign-in/box"),
      picture("icon", "", { y: 8, box: [86, 80] }),
      text("num", "", { y: -42, size: [124, 36], font: 28, edge: "yellow" }),
      picture("got", "badge-check", { x: 40, y: 40, active: false }),
    ],
  );

const television = () =>
  node(
    "corner",
    { x: -433, y: -29 },
    [],
    [
      picture("tv", `${corner}corner`, { y: 31 }),
      picture("play", `${corner}play`, {
        x: -33,
        y: 19,
        parts: [pulsing],
      }),
      picture("popcorn", `${corner}popcorn`, { x: -137, y: -79 }),
      picture("tutor", `${corner}tutor`, { x: 133, y: -83 }),
      stars("stars", { x: -137 }),
      textButton("btn_info", "观看视频", {
        y: -260,
        hue: "purple",
        kind: "l",
        width: 336,
        icon: "video-badge",
      }),
    ],
  );

// The list is sized for day cells of 185 by 172 with gaps of 12: four across take 4 * 185 + 3 * 12
// = 776, and two rows take 2 * 172 + 12 = 356 of the 360. A ninth cell or a larger one needs new
// sizes here.
definePrefab("res/prefab/view/limitSignIn", () =>
  screen(
    "limitSignIn",
    part(LimitSignIn, { aniType: "fadeIn" }),
    [
      television(),
      panel("panel", { size: [838, 630], x: 214, y: -24, title: "限时签到", hue: "purple" }, [
        node("list", { size: [776, 360], y: 60 }, [
          part(Layout, { type: "grid", spacingX: 12, spacingY: 12 }),
        ]),
        text("lbl_videoCount", "", {
          x: -383,
          y: -145,
          anchor: [0, 0.5],
          align: "left",
          size: [600, 34],
          font: 24,
        }),
        film(),
        box(),
      ]),
    ],
    [room()],
  ),
);
