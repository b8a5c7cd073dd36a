/*
 * Builds the mail prefabs: a row of the list, the list's screen with its empty state, a reward
 * cell and the screen in which one mail is read. The script that runs a prefab is attached as a
 * part of its root. Labels and pictures made with an empty string have nothing to show until they
 * are filled at run time. Where two states share a place, both are built, so one has to be hidden
 * while the other shows.
 */
import { Button, definePrefab, Layout, Mask, node, part } from "@/engine";
import {
  bobbing,
  dim,
  panel,
  paragraph,
  picture,
  redDot,
  rocking,
  room,
  roundButton,
  SOFT_INK,
  screen,
  scrollList,
  snoring,
  text,
  textButton,
  tutorBird,
} from "@/ui";
import { ItemCell } from "../items/ItemCell";
import { EmailItem } from "./EmailItem";
import { EmailView } from "./EmailView";
import { MailBox } from "./MailBox";
import { ReadEmail } from "./ReadEmail";
import { INSIDE, LETTER, TOP } from "./readPlaces";

const art = "res/screen/mail/";
const noMail = "res/screen/mail-empty/";
const letterArt = "res/screen/mail-read/";
/**
 * Shared by the row and its selection frame, which is 14 larger each way: 892 by 102, so it stands
 * out by 7 on each side.
 */
const ROW: [width: number, height: number] = [878, 88];

/**
 * Both states of a row take their icon from here, so it stays put when an unread mail becomes a
 * read one. Its box ends at -346, clear of the title, which begins at -323.
 */
const icon = (name: string) => picture("icon", `res/texture/icon/${name}`, { x: -381, y: 3, box: [70, 70] });

definePrefab("res/prefab/component/emailItem", () =>
  node(
    "emailItem",
    { size: ROW },
    [part(Button), part(EmailItem)],
    [
      node(
        "unread",
        {},
        [],
        [
          picture("bg", `${art}row-new`, { y: -4 }),
          icon("email"),
          redDot("dot", { x: -349, y: 27, scale: 0.85 }),
        ],
      ),
      node("read", {}, [], [picture("bg", `${art}row-read`), icon("email_open")]),
      text("lbl_title", "", { x: -23, y: 2, size: [600, 44], font: 31, align: "left" }),
      text("lbl_date", "", { x: 343, y: 2, size: [140, 32], font: 22, align: "right" }),
      picture("selectFrame", "frame-selected", { size: [ROW[0] + 14, ROW[1] + 14] }),
    ],
  ),
);

/** The letter box and the bird who looks after it. */
const post = () =>
  node(
    "post",
    {},
    [part(MailBox), bobbing(4, 1.5)],
    [
      picture("airmail", `${art}airmail`),
      picture("raft", `${art}raft`, { x: -497, y: -338 }),
      node("flag", { x: -479, y: -165, angle: -90 }, [], [picture("cloth", `${art}flag`, { x: 15, y: 31 })]),
      picture("mailbox", `${art}mailbox`, { x: -565, y: -207 }),
      node(
        "letters",
        { x: -571, y: -114, size: [130, 42] },
        [part(Mask)],
        [picture("picture", `${art}letters`, { y: -13 })],
      ),
      tutorBird("bird", { x: -435, y: -317, scale: 1 }),
    ],
  );

/**
 * Shares the panel with the list. The bottle and the sleeper rock as one because the motion sits
 * on their parent; the tide is outside it and stays still.
 */
const empty = () =>
  node(
    "empty",
    { y: 22 },
    [],
    [
      picture("view", `${noMail}view`),
      node(
        "drift",
        { y: -60 },
        [rocking],
        [
          picture("bottle", `${noMail}bottle`, { x: 21, y: 18 }),
          picture("sleeper", `${noMail}sleeper`, { x: -24, y: 124 }),
        ],
      ),
      picture("tide", `${noMail}tide`, { y: -125 }),
      picture("snore", `${noMail}snore`, {
        x: 84,
        y: 127,
        parts: [snoring],
      }),
      text("txt", "您还没有收到邮件", { y: -224, size: [800, 50], font: 38, color: SOFT_INK }),
    ],
  );

// The list is 900 wide for rows of 878, so a selection frame of 892 still fits between its edges.
// The spacing of 11 and the padding of 10 likewise exceed the 7 by which that frame stands out of
// a row.
definePrefab("res/prefab/view/emailView", () =>
  screen(
    "emailView",
    part(EmailView, { aniType: "fadeIn" }),
    [
      post(),
      panel("panel", { x: 144, size: [934, 566], title: "邮件", ribbonWidth: 416 }, [
        scrollList("list", { y: 4, size: [900, 466], spacing: 11, padding: 10 }),
        empty(),
      ]),
      textButton("btn_deleteAll", "一键删除", {
        x: -69,
        y: -292,
        hue: "grey",
        kind: "l",
        width: 272,
        font: 38,
      }),
      textButton("btn_getAll", "一键领取", { x: 295, y: -290, kind: "l", width: 396, font: 48 }),
    ],
    [room()],
  ),
);

// As high as the `rewards` row of readEmail, whose Layout puts 20 between its children: three such
// cells take 3 * 150 + 2 * 20 = 490.
definePrefab("res/prefab/component/emailRewardItem", () =>
  node(
    "emailRewardItem",
    { size: [150, 140] },
    [part(ItemCell)],
    [
      picture("item_bg", "card-common", { y: 16, size: [112, 114] }),
      picture("icon", "", { y: 19, box: [80, 80] }),
      picture("isGet", "badge-check", { x: 42, y: 58 }),
      paragraph("lbl_count", "", { y: -57, size: [150, 44], font: 22, lineHeight: 21 }),
    ],
  ),
);

/**
 * A caption ends at -284 + 57 = -227 and the value beside it begins at -12 - 187 = -199. Give both
 * the same y, or they no longer read as one line.
 */
const caption = (name: string, string: string, y: number) =>
  text(name, string, { x: -284, y, size: [114, 32], font: 24, color: 0xa87b4a, align: "left" });

/** The written sheet; it hangs from its upper edge. */
const letter = () =>
  node(
    "letter",
    { y: LETTER.high },
    [],
    [
      picture("paper", `${letterArt}paper`, { y: -314, size: [794, 640] }),
      picture("stripes", `${letterArt}stripes`, { y: -7 }),
      caption("cap_title", "标题：", -52),
      paragraph("lbl_title", "", { x: -12, y: -52, size: [374, 50], font: 36, align: "left" }),
      caption("cap_sender", "发件人：", -100),
      text("lbl_sender", "", { x: -12, y: -100, size: [374, 34], font: 26, color: 0x3e6c98, align: "left" }),
      picture("stamp", `${letterArt}stamp`, { x: 289, y: -82 }),
      picture("postmark", `${letterArt}postmark`, { x: 236, y: -96 }),
      picture("line", "white", { y: -142, size: [682, 3], color: 0xe6cfa8 }),
      scrollList("content", { y: -370, size: [690, 440], padding: 12 }, [
        text("txt", "", {
          ...{ size: [682, 42], anchor: [0.5, 1], font: 26, lineHeight: 42, color: 0x40566e },
          ...{ align: "left", overflow: "grow", wrap: true },
        }),
      ]),
    ],
  );

/**
 * Both buttons get this same place, so only one of them may be on show at a time.
 */
const operate = (name: string, caption: string, hue: "green" | "red") =>
  textButton(name, caption, { y: -318, hue, kind: "l", width: 300, font: 46 });

// The order of the children makes the depth: the envelope's back, the letter, then the pocket over
// it. The letter's y counts from the upper edge of `inside`, at 1000, so -659 puts it at 341 on
// the screen. The Mask cuts at 1000 - 1320 = -320. Raised, the paper ends at 341 - 634 = -293 and
// is whole; at `LETTER.low` it would reach 160 - 634 = -474, and the part below the pocket is cut
// off.
definePrefab("res/prefab/view/readEmail", () =>
  screen(
    "readEmail",
    part(ReadEmail, { aniType: "fadeIn" }),
    [
      node("envelope", {}, [], [picture("back", `${letterArt}envelope-back`, { y: -71 })]),
      node("inside", { y: TOP, size: [794, INSIDE], anchor: [0.5, 1] }, [part(Mask)], [letter()]),
      node(
        "pocket",
        {},
        [],
        [
          picture("front", `${letterArt}envelope-pocket`, { y: -199 }),
          node("rewards", { y: -184, size: [10, 140] }, [
            part(Layout, { type: "row", spacingX: 20, resize: true }),
          ]),
        ],
      ),
      operate("btn_get", "领取", "green"),
      operate("btn_delete", "删除邮件", "red"),
      roundButton("btn_close", "close", { x: 377, y: 329 }),
    ],
    [dim("mask", 0.7)],
  ),
);
