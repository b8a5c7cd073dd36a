// Seven days of gifts, each earned by watching videos.
import { card, icon, portrait, prop, screen, shine, tick } from "./src/event-parts.mjs";
import * as L from "./src/lib.mjs";
import { beams, gold, shells } from "./src/props.mjs";
import { behind } from "./src/room.mjs";
const { g, at, rect, circle, txt, lg, button, HUES, INK } = L;
L.begin();
const W = 1334, H = 750, DX = 462, DY = 84, DW = 838, DH = 630;
let s = behind(W, H) + beams(232, 400, 620, 18, "#FFE9A8", 0.45) + shine(232, 380, 330, 0.4) + prop("video-corner", 232, 404, 0.98);
/**
 * Pictures are functions, so they are drawn only when the cell calls pic(), after L.begin().
 * Entries follow the order of the days, and the seventh is laid out differently from the rest.
 */
const days = [["x1000", () => gold(0, 0, 1, 0.82), "common"], ["x50", () => shells(0, 0, 2, 0.82), "common"], ["x10", () => icon("wanneng_fragment", 0, 0, 92), "common"], ["x2000", () => gold(0, 0, 4, 0.82), "common"], ["机甲青蛙碎片x20", () => portrait("tentacle-skins/mechafrog", 0, 4, 84), "common"], ["x200", () => shells(0, 0, 3, 0.84), "common"], ["机甲喷火龙", () => portrait("tentacle-skins/mechadragon", 0, 0, 134), "legend"]];
/**
 * today is a zero-based index: 2 means days 1 and 2 are collected and day 3 is lit. watched and
 * need count videos, here three of five.
 */
const today = 2, watched = 3, need = 5, cw = 185, ch = 172, gap = 12;
/**
 * Four cells to a row, stepping 197 across and 184 down. The last one is 382 wide, exactly two
 * cells and the gap between them (185 + 12 + 185), so it fills the rest of the second row, from x
 * 425 to 807.
 */
const cells = days.map(([text, pic, rarity], i) => { const last = i === 6, w = last ? 382 : cw, x = 31 + (i % 4) * (cw + gap), y = 76 + Math.floor(i / 4) * (ch + gap), got = i < today, now = i === today;
  // The two rectangles behind today's cell stick out 12 and 8, leaving a 4-wide orange rim around
  // a pale one. The rays of the last cell reach 300 from their centre, far past a card 172 high,
  // so they are clipped to its inside.
  return g(`item-${i + 1}`, (now ? g("selectLight", rect(-12, -12, w + 24, ch + 24, 36, "#FF9F1C") + rect(-8, -8, w + 16, ch + 16, 32, "#FFF9D0")) : "") + card(w, ch, last ? "legend" : now ? "legend" : "rare") + (last ? `<g clip-path="${L.def("ls7", `<clipPath id="ls7"><rect x="7" y="9" width="${w - 14}" height="${ch - 24}" rx="17"/></clipPath>`)}">${beams(130, 92, 300, 16, "#FFFFFF", 0.85)}</g>` : "") +
    shine(last ? 130 : w / 2, 86, last ? 84 : 66) + g("", pic(), at(last ? 130 : w / 2, last ? 82 : 86)) +
    (last ? txt(276, 104, text, 29, { stroke: HUES.yellow[4], sw: 6, drop: true, id: "lbl_reward" }) : txt(w / 2, 143, text, text.length > 8 ? 19 : 25, { fill: INK })) +
txt(last ? 276 : w / 2, last ? 52 : 27, `第${i + 1}天`, last ? 34 : 25, { stroke: last ? HUES.coral[4] : now ? HUES.yellow[4] : HUES.blue[4], sw: 6, drop: last }) +
    (got ? g("got", rect(1, 1, w - 2, ch - 6, 23, "#2C5F94", 'opacity=".55"') + tick(w / 2, 88, 34)) : ""), at(x, y)); }).join("");
// ---- today's videos as a strip of film, the gift at its end
const sw = 500 / need, strip = g("progress", rect(-16, -10, 676, 86, 20, "#0C2747") + rect(-13, -7, 670, 80, 18, "#173B63") + Array.from({ length: 30 }, (_, i) => rect(-3 + i * 20.6, -2, 11, 7, 2.5, "#7FB0DA", 'opacity=".6"') + rect(-3 + i * 20.6, 61, 11, 7, 2.5, "#7FB0DA", 'opacity=".6"')).join("") +
  Array.from({ length: need }, (_, i) => { const on = i < watched; return g(`segment-${i + 1}`, rect(3, 10, sw - 6, 46, 12, on ? "#5D2DAF" : "#0C2747") + (on ? rect(3, 10, sw - 6, 43, 12, lg("ls-on", [[0, HUES.purple[0]], [0.45, HUES.purple[1]], [1, HUES.purple[2]]])) + rect(9, 14, sw - 18, 10, 5, "#fff", 'opacity=".4"') : rect(5, 12, sw - 10, 42, 11, "#23568C", 'opacity=".75"')) + (on ? L.glyph("check", sw / 2, 32, 38, "#43208A") : txt(sw / 2, 33, i + 1, 27, { fill: "#9CC8EC" })), at(i * sw, 0)); }).join("") + L.glyph("roll", 546, 32, 44, "#0C2747", "#FFC533"), at(50, 500));
/**
 * Sits over the right end of the film strip, level with its middle (500 + 32 = 532). The glow
 * appears only once watched reaches need, so at 3 of 5 it is left out.
 */
const box = g("btn_box", (watched < need ? "" : circle(0, 0, 76, "#FFE27A", 'opacity=".45"')) + L.roundBtn(0, 0, 66, "yellow", {}) + icon("wanneng_fragment", 0, -8, 86) + txt(0, 42, "x10", 29, { stroke: HUES.yellow[4], sw: 6, drop: true }), at(706, 532));
// Cells, strip and box go in as the dialog's body and are placed relative to it. The sentence
// spells out the 5, so it has to change together with need.
s += L.dialog(DX, DY, DW, DH, "限时签到", { id: "limit-sign-in", rw: 340, name: "purple", body: cells + txt(36, 460, "今天看5个视频，就能领奖", 24, { fill: INK, anchor: "start", id: "lbl_videoCount" }) + strip + box });
// The word is passed through extra instead of as a label, so it can stand right of the badge.
s += button(64, 612, 336, 104, "purple", { id: "btn_info", r: 40, extra: L.videoBadge(66, 47, 62) + txt(204, 48, "观看视频", 42, { stroke: HUES.purple[4], sw: 8, drop: true }) });
export default { "limited-sign-in": screen(s) };
