// One mail: the letter rises from its envelope, whose pocket holds what came with it.
import * as L from "./src/lib.mjs";
import { backdrop, gold, shells } from "./src/props.mjs";
import { figureIn, icon } from "./src/props-social.mjs";
const { g, at, rect, circle, path, txt, lg, button, HUES, INK } = L;
L.begin();
const W = 1334, H = 750, CX = 667, PX = 282, PW = 770, EX = 216, EW = 902, TOP = 452, LOW = 704;
/**
 * The dark sheet lies over the backdrop and under everything added later, so only the mail stands
 * out.
 */
let s = backdrop("ui/mail", "b") + rect(0, 0, W, H, 0, "#0A1F45", 'id="shade" opacity=".7"');

// ---- the envelope's back, with its flap open behind the letter
const soft = (r, c) => `stroke="${c}" stroke-width="${r}" stroke-linejoin="round"`;
// The flap is drawn before the back, which covers its base. Its wide stroke in nearly the same
// blue rounds the corners. The curve's control point is at 176, but the top of the fill lies
// halfway to it, at 195.
s += g("envelope-back", L.shadow(EX, TOP - 6, EW, LOW - TOP + 6, 30, 0.14) + path(`M${EX + 16} ${TOP + 10}L${CX - 60} 214Q${CX} 176 ${CX + 60} 214L${EX + EW - 16} ${TOP + 10}Z`, lg("ev-flap", [[0, "#8FDBFF"], [1, "#2F8FD0"]]), soft(30, "#4FB2EA")) + rect(EX, TOP - 6, EW, LOW - TOP + 6, 30, lg("ev-back", [[0, "#1F6FAE"], [1, "#15568C"]])));

// ---- the letter
const stripes = Array.from({ length: 20 }, (_, i) => path(`M${i * 40} 0h20l-12 14h-20Z`, i % 2 ? "#35ABEC" : "#F4614A")).join("");
/**
 * The perforation is made of seven dots down both long sides, 14 apart from -42 to 42, in a cream
 * close to the paper's so they read as notches.
 */
const stamp = g("stamp", rect(-43, -49, 86, 98, 5, "#fff") + Array.from({ length: 7 }, (_, i) => circle(-43, -42 + i * 14, 4, "#FFFAF0") + circle(43, -42 + i * 14, 4, "#FFFAF0")).join("") + rect(-34, -40, 68, 80, 4, lg("stp", [[0, "#BFEFFF"], [1, "#3FA9E0"]])) + figureIn("heads/octohead", "plain", 0, -4, 0.4) + txt(0, 31, "8", 20, { stroke: HUES.blue[4], sw: 4 }), at(956, 116, 1, 5)) +
  g("postmark", `<g fill="none" stroke="#8A6FB0" stroke-width="4" opacity=".5">${circle(0, 0, 36, "none")}${circle(0, 0, 27, "none")}</g>` + path("M44 -18q9 -7 18 0t18 0t18 0M46 -4q9 -7 18 0t18 0t18 0M44 10q9 -7 18 0t18 0t18 0", "none", 'stroke="#8A6FB0" stroke-width="4" stroke-linecap="round" opacity=".5"'), at(886, 132, 1, -12));
/**
 * An entry is one printed line with its indent: 50 opens a paragraph, 0 continues it. Line breaks
 * are set by hand, so longer text has to be split here.
 */
const text = [[0, "船员你好！"], [50, "昨天你在自由城的表现，整片海都听说了。我准备了"], [0, "一点补给，别让触手饿着。"], [50, "下一站是袋鼠市，听说那里的潜艇会咬人，多带一只"], [0, "钳子准没错。"]];
// The sheet runs down to 514 and the pocket starts at 452, so its foot is tucked in once the
// pocket is painted. The clip is needed because the stripes span about 800 on a sheet 770 wide,
// and because the corners are round. Text lines are 45 apart, the last at 214 + 4 * 45 = 394,
// clear of the pocket.
s += g("letter", L.shadow(PX, 34, PW, 470, 24, 0.1) + rect(PX, 34, PW, 480, 24, "#E2CDB0") + rect(PX + 1, 34, PW - 2, 478, 23, lg("paper", [[0, "#FFFDF6"], [1, "#FFF4DC"]])) +
  `<g clip-path="${L.def("mr-top", `<clipPath id="mr-top"><rect x="${PX}" y="34" width="${PW}" height="60" rx="23"/></clipPath>`)}">${g("stripes", stripes, at(PX, 34))}</g>` +
  txt(PX + 44, 86, "标题：", 24, { fill: "#A87B4A", anchor: "start", body: 1 }) + txt(PX + 186, 86, "舰长的补给到了", 36, { fill: INK, anchor: "start", id: "lbl-title" }) +
  txt(PX + 44, 134, "发件人：", 24, { fill: "#A87B4A", anchor: "start", body: 1 }) + txt(PX + 186, 134, "企鹅舰长", 26, { fill: "#3E6C98", anchor: "start", body: 1, id: "lbl-sender" }) +
  path(`M${PX + 44} 176H${PX + PW - 44}`, "none", 'stroke="#E6CFA8" stroke-width="4" stroke-dasharray="2 12" stroke-linecap="round"') + stamp +
  g("content", text.map(([dx, t], i) => txt(PX + 44 + dx, 214 + i * 45, t, 26, { fill: "#40566E", anchor: "start", body: 1 })).join("")));

// ---- the pocket with the attachments
const fold = `M${EX} ${TOP}L${CX - 50} ${TOP + 30}Q${CX} ${TOP + 38} ${CX + 50} ${TOP + 30}L${EX + EW} ${TOP}V${LOW - 30}Q${EX + EW} ${LOW} ${EX + EW - 30} ${LOW}H${EX + 30}Q${EX} ${LOW} ${EX} ${LOW - 30}Z`;
// One outline is used three times: a faint shadow 7 higher that falls on the letter, a darker copy
// in place, and the front 5 higher, which leaves a thin lip along the bottom. This must come after
// the letter and before the rewards.
s += g("envelope-pocket", path(fold, "#0B3C6F", 'opacity=".25" transform="translate(0 -7)"') + path(fold, "#8FB4D6") + path(fold, lg("ev-front", [[0, "#FFFFFF"], [0.3, "#E6F2FD"], [1, "#BCD9F2"]]), 'transform="translate(0 -5)"') + path(`M${EX + 4} ${TOP + 2}L${CX - 50} ${TOP + 29}Q${CX} ${TOP + 37} ${CX + 50} ${TOP + 29}L${EX + EW - 4} ${TOP + 2}`, "none", 'stroke="#fff" stroke-width="5" stroke-linecap="round"') +
  path(`M${EX + 22} ${LOW - 24}L${EX + 150} ${LOW - 150}M${EX + EW - 22} ${LOW - 24}L${EX + EW - 150} ${LOW - 150}`, "none", 'stroke="#9CC0E2" stroke-width="5" stroke-linecap="round" opacity=".55"'));
/**
 * Label, rarity and a function that draws the picture around its own origin, called when the cell
 * is built.
 */
const items = [["x2000", "legend", () => gold(0, 0, 2, 0.62)], ["x100", "rare", () => shells(0, 0, 2, 0.66)], ["万能碎片x10", "epic", () => icon("wanneng_fragment", 0, 0, 82)], ["龙虾钳", "epic", () => figureIn("tentacles/lobster", "plain", 0, 42, 0.5, 0, "", ["root"])]];
// The 1.5 centres four items, being half of 4 - 1: their middles fall at 412, 582, 752 and 922
// around CX. Another number of items needs another value.
s += g("rewards", items.map(([label, rar, pic], i) => g(`item-${i}`, L.cell(-50, -50, 100, rar, { inner: g("icon", pic(), at(50, 47)) }) + txt(0, 69, label, 22, { fill: INK, id: "lbl_count" }), at(CX + (i - 1.5) * 170, 550))).join(""));
// Added last, so the close button overlaps the letter's top right corner.
s += button(CX - 150, 646, 300, 94, "green", { id: "btn-operate", label: "领取", size: 50, r: 36 }) + L.roundBtn(PX + PW - 8, 46, 30, "red", { id: "btn-close", icon: "close" });
export default { "mail-read": L.doc(W, H, s) };
