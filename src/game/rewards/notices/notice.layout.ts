/*
 * Builds the announcement screen and the banner towed by a plane. NoticeView and NoticeTips find
 * their nodes by the names given here, with paths such as `frame/page` or `hover/window/content`,
 * so a node can't be renamed or moved to another parent without changing them too. The sizes of
 * the list and of the large picture are only those of the first build; NoticeView sets them anew
 * for each page.
 */
import {
  BlockInput,
  Button,
  definePrefab,
  Mask,
  node,
  part,
  RichText,
  type SceneNode,
  type Toggle,
  ToggleGroup,
  tween,
} from "@/engine";
import { adButton } from "@/platform/nativeAds/adCard";
import {
  bobbing,
  INK,
  picture,
  room,
  roundButton,
  SOFT_INK,
  Swing,
  screen,
  scrollList,
  snoring,
  stick,
  tab,
  text,
  textButton,
} from "@/ui";
import { NoticeIconCell } from "./NoticeIconCell";
import { NoticeTips } from "./NoticeTips";
import { NoticeView } from "./NoticeView";
import { COLUMN, PICTURE } from "./noticePlaces";

const art = "res/screen/notice/";
const lineArt = "res/screen/notice-line/";
const icon = (name: string) => `res/texture/icon/${name}`;

/**
 * The place in this list decides the page: the first entry becomes `toggle1` and opens NoticeType
 * 1. Reordering the captions alone would put them over the wrong pages.
 */
const tabs: [caption: string, icon: string][] = [
  ["最新公告", "notice"],
  ["历史公告", "signIn"],
  ["新内容", "welfare"],
  ["常见问题", "service"],
];

/**
 * The border lies outside the window because the Mask would cut it off. Its extra 14 and 18 are
 * repeated in `frameBig`, which resizes it once a picture has loaded. The placeholder comes before
 * the picture so that it lies behind it.
 */
const bigPicture = () =>
  node(
    "bigIcon",
    { x: PICTURE.x, y: 18 },
    [],
    [
      picture("border", "panel-light", { y: -2, size: [PICTURE.width + 14, PICTURE.height + 18] }),
      node(
        "window",
        { size: [PICTURE.width, PICTURE.height] },
        [part(Mask, { radius: 22 })],
        [
          node(
            "blank",
            {},
            [],
            [
              picture("colour", "white", { size: [PICTURE.width, PICTURE.height], color: 0xcfe6f6 }),
              picture("icon", icon("notice"), { box: [170, 170], opacity: 120 }),
            ],
          ),
          picture("icon", "", { box: [PICTURE.width, PICTURE.height] }),
        ],
      ),
      textButton("btnForward", "立即前往", { y: -206, kind: "l", width: 300, font: 44 }),
    ],
  );

/**
 * The one cell of the prefab, which NoticeView copies when an announcement has more pictures. The
 * caption's lower edge, at -102 - 17 = -119, must stay within the 124 of `CELL.below`, from which
 * the height of the whole area is worked out.
 */
const iconCell = () =>
  node(
    "icon1",
    { size: [158, 158] },
    [part(Button, { transition: "none" }), part(NoticeIconCell)],
    [
      picture("bg", "card-epic", { size: [172, 176] }),
      picture("icon", "", { y: 4, box: [130, 130] }),
      text("lbl_desc", "", { y: -102, size: [176, 34], font: 25 }),
    ],
  );

/**
 * The three lines end up under the list's `view/content`, where NoticeView looks for them; the
 * text is therefore `content` inside another `content`.
 */
const page = () =>
  node(
    "page",
    {},
    [],
    [
      bigPicture(),
      scrollList("list", { x: COLUMN.x, y: -2, size: [COLUMN.width, 500], spacing: 22, padding: 4 }, [
        picture("title", "res/screen/notice-page/title", { size: [COLUMN.width, 58] }, [
          text("txt", "", { size: [COLUMN.width - 40, 46], font: 34, color: 0x8a4a08 }),
        ]),
        node("content", { color: INK }, [part(RichText, { fontSize: 27, lineHeight: 42 })]),
        node("iconList", { size: [COLUMN.width, 200] }, [], [iconCell()]),
      ]),
    ],
  );

/**
 * The sleeper is anchored at its lower edge, so the 3 percent by which it stretches go upwards and
 * it does not lift off its bed.
 */
const empty = () =>
  node(
    "empty",
    { y: 27 },
    [],
    [
      picture("view", `${art}view`),
      picture("napper", `${art}napper`, {
        ...{ x: -28, y: -171, anchor: [0.5, 0] },
        // Deep sleep: the chest rises and falls.
        parts: [part(Swing, { seconds: 1.4, from: { scaleY: 1 }, to: { scaleY: 1.03 } })],
      }),
      picture("snore", `${art}snore`, {
        x: 62,
        y: 132,
        parts: [snoring],
      }),
      text("txt", "还没有公告", { y: -234, size: [800, 50], font: 38, color: SOFT_INK }),
    ],
  );

definePrefab("res/prefab/view/notice", () =>
  screen(
    "notice",
    part(NoticeView, { aniType: "fadeIn" }),
    [
      node(
        "toggles",
        { y: 250 },
        [part(ToggleGroup)],
        tabs.map(([caption, sign], i) => {
          // The tabs stand at -432, -144, 144 and 432, evenly about the middle, with 288 - 274 =
          // 14 between them.
          const one = tab(`toggle${i + 1}`, caption, { x: -432 + 288 * i, width: 274, icon: icon(sign) });
          // Has to agree with the tab NoticeView starts on, `NEW_NOTICE`, which is `toggle1`.
          one.need<Toggle>("Toggle").isChecked = i === 0;
          return one;
        }),
      ),
      picture("frame", "dialog", { y: -55, size: [1214, 556], parts: [part(BlockInput)] }, [page(), empty()]),
      node(
        "head",
        { size: [300, 80] },
        [stick({ left: 20, top: 8 })],
        [
          picture("icon", icon("notice"), { x: -106, box: [84, 84] }),
          text("txt", "公告", { x: 46, size: [190, 64], font: 50, edge: "navy", align: "left" }),
        ],
      ),
      adButton("nativeAd", { y: -330 }),
      roundButton("btn_close", "close", { parts: [stick({ right: 22, top: 14 })] }),
    ],
    [room()],
  ),
);

/** The propeller is a blur that turns. */
function spin(propeller: SceneNode): void {
  // Squeezed to about a third of its height and back in a tenth of a second, without end.
  tween(propeller).to(0.05, { scaleY: 0.35 }).to(0.05, { scaleY: 1 }).forever().start();
}

// NoticeTips moves `plane` across the screen while `hover` bobs inside it, so neither motion
// overwrites the other. The text is anchored at its left end and the window is 400 wide: at x 200
// it waits just beyond the right edge, and a text of 300 has left on the other side at -500.
definePrefab("res/prefab/view/noticeTips", () =>
  screen("noticeTips", part(NoticeTips), [
    node(
      "line",
      { x: 73, size: [400, 52] },
      [stick({ top: 96 })],
      [
        node(
          "plane",
          {},
          [],
          [
            node(
              "hover",
              {},
              [bobbing(3, 0.9)],
              [
                picture("ropes", `${lineArt}ropes`, { x: -263, y: 1 }),
                picture("banner", `${lineArt}banner`, { x: 24, y: -4 }),
                node(
                  "window",
                  { y: 1, size: [400, 40] },
                  [part(Mask)],
                  [node("content", { anchor: [0, 0.5], color: INK }, [part(RichText, { fontSize: 26 })])],
                ),
                picture("plane", `${lineArt}tow-plane`, { x: -345, y: -2 }),
                picture("propeller", `${lineArt}propeller`, { x: -413, y: -1, parts: [spin] }),
              ],
            ),
          ],
        ),
      ],
    ),
  ]),
);
