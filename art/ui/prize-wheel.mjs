/*
 * Draws a wheel of eight prizes with its stand, ring, lamps, draw button and pointer, and beside
 * it a panel with the turns left for the day. The picture grows as one string from back to front,
 * so a later piece covers an earlier one. Sectors are drawn upright around 0,0, turned into place
 * by 45 degrees a step, and then moved together to the wheel's centre. The shade, lamps, button
 * and pointer stay outside that group, so turning the wheel leaves them still. L.begin has to run
 * before the first paint is asked for, and L.doc closes the picture.
 */
import * as L from "./src/lib.mjs";
import { behind } from "./src/room.mjs";
import { beams, figure, gold, shells } from "./src/props.mjs";
const { g, at, rect, circle, ell, path, txt, lg, rg, roundBtn, glyph, HUES, INK, R: n } = L;
L.begin();
const W = 1334, H = 750, CX = 520, CY = 388, R = 282;
let s = behind(W, H) + beams(CX, CY, 820, 20, "#E8F8FF", 0.34);
// ---- stand
s += g("stand", ell(CX, 716, 210, 22, "#081C3E", 'opacity=".5"') + path(`M${CX - 92} 600H${CX + 92}L${CX + 168} 712H${CX - 168}Z`, lg("stand", [[0, "#B5262F"], [1, "#F4614A"]]), 'stroke="#97262C" stroke-width="6" stroke-linejoin="round"') + rect(CX - 190, 698, 380, 26, 13, lg("stand2", [[0, "#FFE680"], [0.5, "#FFC533"], [1, "#D07A00"]])));
// The ring is laid down as full discs and the wheel later covers their middle. The innermost disc
// is 8 wider than the wheel and stays visible as a dark gap.
s += circle(CX, CY + 10, R + 44, "#081C3E", 'opacity=".45"') + g("ring", circle(CX, CY + 5, R + 38, "#97262C") + circle(CX, CY, R + 38, lg("rg-o", [[0, "#FFB38A"], [0.45, "#FF6A50"], [1, "#C93240"]])) + circle(CX, CY, R + 31, "none", 'stroke="#FFD3BD" stroke-width="3" opacity=".6"') + circle(CX, CY, R + 8, "#8A1E30"));
// ---- the turning wheel: sector 0 on top, the rest clockwise
const colours = [["#FFF3C8", "#FFD45C"], ["#C9F3FF", "#5CC0F2"], ["#E9D3FF", "#B07CF2"], ["#DDFBC8", "#74D36C"]];
const prizes = [["×50", () => shells(0, 0, 1, 0.72)], ["×100", () => shells(0, 0, 3, 0.66)], ["×1000", () => gold(0, 0, 1, 0.76)], ["×1500", () => gold(0, 0, 2, 0.66)], ["×2000", () => gold(0, 0, 4, 0.66)], ["×10", () => L.shard(0, 0, 78)], ["×20", () => figure("tentacles/lobster", 0, 46, 0.5)], ["×20", () => figure("heads/wukong", 0, 8, 0.42)]];
/**
 * Places in prizes, counted from 0, that were already won. Their number has to match the three
 * ticks in the panel for today, which are set separately.
 */
const won = [1, 3, 6];
/**
 * A point at distance r and a degrees clockwise from the top. As y grows downwards the cosine is
 * negated: p(282, -22.5) is about -107.9 -260.5.
 */
let wheel = "", a0 = -22.5, p = (r, a) => `${n(r * Math.sin((a * Math.PI) / 180))} ${n(-r * Math.cos((a * Math.PI) / 180))}`;
prizes.forEach(([text, pic], i) => { const [hi, lo] = colours[i % 4], off = won.includes(i);
  // The sector reaches from -22.5 to 22.5 degrees around the top, so picture and text stand on its
  // middle line. The turn of i * 45 comes last: sector 2 ends up at the right. Colours repeat
  // after four, so opposite sectors look alike.
  wheel += g(`reward-item-${i}`, path(`M0 0L${p(R, a0)}A${R} ${R} 0 0 1 ${p(R, -a0)}Z`, rg(`sec${i % 4}`, [[0, hi], [1, lo]], [0.5, 0.9, 1]), 'stroke="#fff" stroke-width="4" stroke-linejoin="round"') + g("", pic(), at(0, -200, 1.2)) + txt(0, -128, text, 28, { stroke: ["#9C5200", "#0E4A7B", "#43208A", "#1B6B31"][i % 4], sw: 5 }) +
    (off ? path(`M0 0L${p(R, a0)}A${R} ${R} 0 0 1 ${p(R, -a0)}Z`, "#2C5F94", 'opacity=".6"') + g("flag", circle(0, 0, 34, "#fff") + circle(0, 0, 28, "#4CC35B") + glyph("check", 0, 0, 52, "#1B6B31"), at(0, -196)) : ""), `rotate(${i * 45})`); });
s += g("table", wheel, at(CX, CY), 'data-pivot="0 0"');
// The stroke is centred on the wheel's edge and covers radius 260 to 304. The lamps, at 304, are
// drawn after it.
s += circle(CX, CY, R, "none", `stroke="${rg("in-sh", [[0.9, "#5A1020", 0], [1, "#5A1020", 0.28]], [0.5, 0.5, 0.5])}" stroke-width="44"`);
// Lamps stand 15 degrees apart; the odd ones are lit and get a halo.
s += g("lamps", Array.from({ length: 24 }, (_, i) => { const a = (i * Math.PI) / 12, x = CX + (R + 22) * Math.sin(a), y = CY - (R + 22) * Math.cos(a), on = i % 2; return (on ? circle(x, y, 21, rg("halo", [[0, "#FFF8D0", 0.95], [0.4, "#FFE27A", 0.5], [1, "#FFC533", 0]], [0.5, 0.5, 0.5])) : "") + circle(x, y, 8.5, on ? rg("lamp-on", [[0, "#FFFFFF"], [0.6, "#FFF3A8"], [1, "#FFD14A"]]) : "#FFD0B8"); }).join(""));
// ---- draw button in the middle, pointer above
s += g("btn-draw", circle(0, 9, 88, "#5A1020", 'opacity=".45"') + circle(0, 4, 82, "#9C5200") + circle(0, 0, 82, lg("hub", [[0, "#FFF6C4"], [0.5, "#FFC533"], [1, "#E08A00"]])) + circle(0, 5, 68, HUES.coral[4]) + circle(0, 0, 68, lg("hub2", [[0, "#FFB38A"], [0.45, "#FF6A50"], [1, "#DB3F45"]])) + ell(0, -38, 44, 18, "#fff", 'opacity=".35"') +
  txt(0, -8, "抽奖", 50, { stroke: HUES.coral[4], sw: 9, drop: true }) + g("lbl-layout", L.videoBadge(-24, 37, 30, "video") + txt(16, 36, "5/7", 25, { stroke: HUES.coral[4], sw: 5 })), at(CX, CY));
// The tip hangs 62 * 0.86, about 53, below the anchor at y 76 and so reaches 23 into the top
// sector. The pivot is the middle of the red pin.
s += g("pointer", path("M0 62L-30 4Q-34 -28 0 -30Q34 -28 30 4Z", "#9C5200", 'transform="translate(0 6)" stroke="#9C5200" stroke-width="7" stroke-linejoin="round"') + path("M0 62L-30 4Q-34 -28 0 -30Q34 -28 30 4Z", lg("ptr", [[0, "#FFF6C4"], [0.5, "#FFC533"], [1, "#F0990F"]]), 'stroke="#FFD768" stroke-width="5" stroke-linejoin="round"') + circle(0, -2, 13, "#C9333C") + circle(-3, -6, 5, "#FFC2B5"), at(CX, CY - R - 30, 0.86), 'data-pivot="0 -2"');
// ---- beside it
s += L.ribbon(1050, 104, 330, "幸运转盘", { id: "title", h: 80, size: 52, name: "coral", tail: 42 });
// Of eight marks the first three are ticked and the fourth is ringed as the next turn. That leaves
// 8 - 3 = 5, the number typed in large above them.
s += g("today", L.panelNavy(0, 0, 400, 246, { r: 30, a: 0.95 }) + txt(200, 44, "今天还能转", 28, { fill: "#BFE6FF" }) + txt(200, 108, "5", 88, { stroke: "#9C5200", sw: 11, fill: "#FFE680", drop: true }) + txt(262, 122, "次", 32) + L.well(36, 166, 328, 52, 18, true) + Array.from({ length: 8 }, (_, i) => g("", i < 3 ? circle(0, 0, 13, "#1B6B31") + circle(0, -1, 12, "#4CC35B") + glyph("check", 0, -1, 20, "#1B6B31") : circle(0, 0, 12, "#32557C") + (i === 3 ? circle(0, 0, 12, "none", 'stroke="#FFE27A" stroke-width="4"') : ""), at(66 + i * 38.3, 192))).join(""), at(850, 232));
s += figure("heads/tutor", 940, 690, 1.12, 0, "helper") + L.bubble(1050, 524, 214, 108) + txt(1158, 558, "每格一天只中一次", 21, { fill: INK }) + txt(1158, 590, "来试试手气！", 21, { fill: "#E0453F" });
s += roundBtn(1282, 50, 32, "red", { id: "btn-close", icon: "close" });
export default { "prize-wheel": L.doc(W, H, s) };
