// The mail list, and the same without mail.
import * as L from "./src/lib.mjs";
import { beams } from "./src/props.mjs";
import { airmail, bottle, figureIn, icon, mailbox, porthole, raft, snore } from "./src/props-social.mjs";
import { behind } from "./src/room.mjs";
const { g, at, rect, txt, lg, button, INK } = L;
const W = 1334, H = 750, X = 344, Y = 92, PW = 934, PH = 566, RW = 878, RH = 88;

/**
 * Title, date and a read flag, newest first. A 0 gives the bright card, closed envelope and
 * red-dot marker; a 1 gives the sunken, paler row.
 */
const MAILS = [["舰长的补给到了", "2021/07/06", 0], ["一封来自自由城的感谢信", "2021/07/05", 0], ["周末出海，金币翻倍", "2021/07/03", 0], ["欢迎来到大海", "2021/07/01", 1], ["新触手试玩邀请", "2021/06/28", 1]];
/**
 * The position i, counted from 0, goes into the id. chosen adds a white and a green frame that
 * stick out 5 and 3 around the row.
 */
const row = (x, y, [title, date, read], i, chosen) => g(`mail-item-${i}`, (chosen ? rect(-5, -5, RW + 10, RH + 10, 28, "#fff") + rect(-3, -3, RW + 6, RH + 6, 26, "#4CC35B") : "") +
  (read ? L.well(0, 0, RW, RH, 23) : L.shadow(0, 0, RW, RH, 23, 0.05) + rect(0, 0, RW, RH, 23, "#E08A00") + rect(1.5, 1, RW - 3, RH - 7, 22, lg("ml-new", [[0, "#FFFDF2"], [1, "#FFEFC4"]]))) +
  g(read ? "mark-read" : "mark-new", icon(read ? "email_open" : "email", 0, 0, 70) + (read ? "" : L.dot(32, -24, 10)), at(58, 41)) + txt(116, 42, title, 31, { fill: read ? "#5E7F9F" : INK, anchor: "start", id: "title" }) + txt(RW - 26, 42, date, 21, { fill: read ? "#7E9BB8" : "#A8691A", anchor: "end", body: 1, id: "date" }), at(x, y));

/**
 * Builds one complete document per call. L.begin() comes before any drawing, so the second screen
 * starts afresh.
 */
function screen(empty) {
  L.begin();
  let s = behind(W, H) + beams(170, 470, 400, 18, "#E8F8FF", 0.35);
  s += L.dialog(X, Y, PW, PH, "邮件", { id: "email-view", rw: 320 });
  if (empty) {
    const drift = bottle(0, 38, 1.42, -9) + figureIn("pets/nautilusbuddy", "blink", -30, -58, 1.24, -8, "sleeper");
    s += g("no-mail", porthole(0, 0, 344, 186, snore(46, -84, 0.9), { sea: 0.6, inner: drift, tide: 38 }) + txt(0, 226, "您还没有收到邮件", 38, { fill: "#2F5F8C", id: "lbl" }), at(X + PW / 2, 350));
  } else {
    // The window runs from y 138 to 604. Rows are 99 apart, so the fifth spans 544 to 632 and is
    // cut off, which shows that the list scrolls and keeps it clear of the buttons at 612.
    const clip = L.def("mail-list", `<clipPath id="mail-list"><rect x="${X + 16}" y="${Y + 46}" width="${PW - 32}" height="${PH - 100}" rx="20"/></clipPath>`);
    s += `<g id="list" clip-path="${clip}">` + MAILS.map((m, i) => row(X + 28, Y + 56 + i * (RH + 11), m, i, false)).join("") + "</g>";
    s += button(X + 118, 622, 272, 88, "grey", { id: "btn-delete-all", label: "一键删除", size: 38 }) + button(X + 420, 612, 396, 104, "green", { id: "btn-get-all", label: "一键领取", size: 48, r: 38 });
  }
  if (!empty) s += airmail(190, 286, 1.12, 7);
  // The flag, the letters in the box and the tutor's face all follow empty, so the scene agrees
  // with the list.
  s += g("post", raft(170, 700, 292) + mailbox(100, 690, 1, { flag: !empty, letters: !empty }) + figureIn("heads/tutor", empty ? "plain" : "happy", 232, 692, 0.98, 0, "tutor"));
  return L.doc(W, H, s);
}

/**
 * The calls run one after the other, and the first document is finished before the second begins.
 */
export default { mail: screen(false), "mail-empty": screen(true) };
