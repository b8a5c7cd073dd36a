/*
 * Draws a sample sheet of interface pieces, from panels and buttons to badges and light effects,
 * and exports it as one document. Pieces are appended to the string parts, while captions and most
 * sample words go into labels, so the two end up in separate groups with the words on top.
 * Placement is by absolute coordinates, and the lower sections count from y, which is reassigned
 * as the sheet goes down. Some gradients are named again with an empty stop list, so the order of
 * the sections matters.
 */
import * as L from "./src/lib.mjs";
import { tutor, hand } from "./src/figures.mjs";
const { g, at, rect, circle, ell, path, txt, lg, button, roundBtn, glyph, HUES, INK } = L;
L.begin();
L.markParts();
const W = 2000;
let parts = "", labels = "";
/**
 * Adds to labels and returns nothing, so it is called as a statement. The small bar and the text
 * share one group placed at x, y.
 */
const cap = (x, y, s) => { labels += g("", rect(0, 0, 8, 26, 4, "#FF7A59") + txt(18, 13, s, 25, { fill: INK, anchor: "start" }), at(x, y)); };

// ---- panels
cap(40, 30, "面板（九宫格）");
parts += L.panelLight(40, 76, 280, 200, { id: "panel-light", r: 26, });
parts += L.panelNavy(350, 76, 280, 200, { id: "panel-navy" });
parts += L.dialog(690, 104, 460, 230, undefined, { id: "dialog", close: false });
parts += L.ribbon(920, 62, 290, "", { id: "ribbon", h: 74 });
// The ribbon above is made with an empty text and the words go to labels at the same x, so the
// piece itself stays blank.
labels += txt(920, 97, "每日奖励", 42, { stroke: HUES.coral[4], sw: 7, drop: true });
parts += L.ribbon(515, 292, 220, "", { id: "ribbon-blue", h: 52, name: "blue", tail: 28 });
parts += L.ribbon(920, 162, 290, "", { id: "ribbon-purple", h: 74, name: "purple" });
parts += L.ribbon(920, 248, 290, "", { id: "ribbon-green", h: 74, name: "green" });
parts += L.ribbon(180, 292, 220, "", { id: "ribbon-gold", h: 52, name: "yellow", tail: 28 });
labels += txt(515, 315, "关卡地图", 30, { stroke: HUES.blue[4], sw: 5 }) + txt(180, 315, "胜利", 30, { stroke: HUES.yellow[4], sw: 5 });
parts += roundBtn(1146, 112, 30, "red", { id: "close", icon: "close" });

// ---- tutor, bubble, hand
cap(1230, 30, "引导");
parts += L.bubble(1452, 84, 316, 140) + tutor(1310, 270, 1.15);
labels += txt(1478, 130, "按住右键，向前翻滚！", 26, { fill: INK, anchor: "start" }) + txt(1478, 168, "触手越多，撞得越狠。", 22, { fill: "#4C6D90", anchor: "start", body: 1 });
// The ring is centred on the point given to hand, 1860, 122. Move both together, or the gesture no
// longer meets its target.
parts += g("tap-ring", circle(0, 0, 34, "none", 'stroke="#fff" stroke-width="5" opacity=".9"') + circle(0, 0, 46, "none", 'stroke="#fff" stroke-width="3" opacity=".45"'), at(1860, 122)) + hand(1860, 122, 1.15);

// ---- buttons
cap(40, 384, "按钮：常态 / 按下 / 不可用，大中小三种");
/**
 * A name is both a key into HUES and a key into word, and its position sets the row. A new colour
 * needs an entry in both tables, or its label is undefined.
 */
const names = ["green", "yellow", "blue", "red", "grey"], word = { green: "开始", yellow: "购买", blue: "返回", red: "删除", grey: "取消" };
names.forEach((c, i) => {
  let x = 40; const y = 430 + i * 108;
  // Nine buttons per colour: three sizes, each in three states. x runs on across both loops and
  // starts again at 40 for the next colour.
  for (const [sz, w, h] of [["l", 204, 92], ["m", 150, 70], ["s", 104, 52]]) for (const st of ["normal", "pressed", "disabled"]) {
    // Smaller sizes are centred on the 92-high row: a height of 70 moves down 11 and a height of
    // 52 moves down 20.
    parts += button(x, y + (92 - h) / 2, w, h, c, { state: st, id: `btn-${c}-${sz}-${st}` });
    // d is a tenth of the height, the strip left out when centring the word. A pressed label sinks
    // by d - 2, so the large size has d = 9 and moves 7. Disabled buttons get an outline mixed
    // with grey.
    const d = Math.round(h * 0.1), dn = st === "pressed" ? d - 2 : 0, de = st === "disabled" ? L.mix(HUES[c][4], "#AAB6C3", 0.9) : HUES[c][4];
    // Must follow the geometry of the button call above, since the word is not part of the button.
    // For h = 92 it sits 41.5 + 1 below the top, plus the pressed offset.
    labels += txt(x + w / 2, y + (92 - h) / 2 + dn + (h - d) / 2 + 1, word[c], h * 0.46, { fill: st === "disabled" ? "#F1F5F9" : "#fff", stroke: de, sw: h * 0.09, drop: true });
    x += w + 14;
  }
});
// ---- round buttons
cap(1640, 384, "圆形按钮");
// Rows are id, colour, icon. The id is kept apart from the icon because two entries, refresh and
// again, share one icon and still need distinct ids. Fifteen entries fill three columns and five
// rows.
[["back", "blue", "back"], ["home", "blue", "home"], ["settings", "blue", "gear"], ["refresh", "green", "refresh"], ["next", "yellow", "next"], ["pause", "yellow", "pause"], ["sound", "blue", "sound"], ["info", "grey", "info"], ["plus", "green", "plus"], ["check", "green", "check"], ["menu", "purple", "menu"], ["lock", "grey", "lock"], ["play", "green", "play"], ["roll", "yellow", "roll"], ["again", "purple", "refresh"]].forEach(([id, c, ic], i) => {
  parts += roundBtn(1682 + (i % 3) * 106, 478 + Math.floor(i / 3) * 106, 42, c, { id: `round-${id}`, icon: ic });
});
// Both dots sit 30 right of and 32 above a button centre in the grid above: the numbered one on
// lock (third column, fourth row), the bare one on back. Changing the order or step of that grid
// means moving them too.
parts += L.dot(1712 + 106 * 2 + 0, 446 + 106 * 3, 13, "3", "dot-number") + L.dot(1712, 446, 12, "", "dot");

// ---- currency, bars, hearts
let y = 990;
cap(40, y, "资源");
// Laid out two by two: the remainder of i picks the column and the halved index picks the row.
[["gold", "12,680"], ["shells", "346"], ["stamina", "18/20"], ["shards", "75"]].forEach(([k, v], i) => { parts += L.pill(52 + (i % 2) * 206, y + 52 + Math.floor(i / 2) * 62, k, v, { w: 184, id: `pill-${k}` }); });
cap(500, y, "生命与护甲");
// Three full hearts are drawn but ids must stay unique, so the first is heart, the second has
// none, and the third is heart-full. The half and empty ones are named after their kind.
["full", "full", "full", "half", "empty"].forEach((k, i) => { parts += L.heart(530 + i * 54, y + 74, 52, k, i > 1 ? `heart-${k}` : i ? "" : "heart"); });
// Only the first and last shields carry an id; the three between merely fill the row.
[0, 0, 0, 1, 1].forEach((k, i) => { parts += L.shield(530 + i * 54, y + 136, 50, i === 0 ? "shield" : i === 4 ? "shield-empty" : "", k); });
cap(830, y, "进度条与滑杆");
parts += L.bar(830, y + 50, 330, 30, 0.7, "green", { id: "bar-green" }) + L.bar(830, y + 92, 330, 30, 0.45, "yellow", { id: "bar-yellow" }) + L.bar(830, y + 134, 330, 30, 0.6, "red", { id: "bar-red" });
// Centred on the green bar: 830 + 330 / 2 = 995 across and 50 + 30 / 2 = 65 down. The words are
// typed by hand, so they must change along with the 0.7 given to that bar.
labels += txt(995, y + 65, "70%", 20, { stroke: HUES.green[4], sw: 4 });
// The knob hides the end of the fill: 0.56 of 280 is about 157, and the knob is centred on 160.
// Its gradient gets its colours here, and the toggles below name it again with no stops, so keep
// this line ahead of them.
parts += g("slider", L.bar(0, 0, 280, 22, 0.56, "blue") + g("slider-knob", circle(0, 3, 20, "#0B2A4A", 'opacity=".25"') + circle(0, 1, 19, "#9DBBD8") + circle(0, -1, 18, lg("knob", [[0, "#fff"], [0.6, "#F4F9FF"], [1, "#CADDEF"]])) + circle(0, -1, 8, HUES.blue[1]) + ell(-2, -4, 3.5, 2.2, "#fff", 'opacity=".8"'), at(160, 11)), at(1200, y + 54));
cap(1540, y, "开关与勾选");
/**
 * The knob rests 25 from whichever end it is at: x 25 when off, 96 - 25 = 71 when on.
 */
const toggle = (x, yy, on) => g(on ? "toggle-on" : "toggle-off", rect(0, 0, 96, 48, 24, on ? HUES.green[3] : "#5C7189") + rect(1.5, 3, 93, 43, 22, on ? lg("tg-on", [[0, "#3CAF4F"], [1, "#7FE06B"]]) : lg("tg-off", [[0, "#7F93A8"], [1, "#B6C5D4"]])) +
  g("", circle(0, 4, 20, "#0B2A4A", 'opacity=".22"') + circle(0, 1.5, 19.5, "#A9C3DB") + circle(0, -0.5, 19, lg("knob", [])), at(on ? 71 : 25, 24)), at(x, yy));
parts += toggle(1540, y + 50, true) + toggle(1656, y + 50, false);
const check = (x, yy, on) => g(on ? "check-on" : "check-off", rect(0, 2, 50, 50, 14, "#6F93B8") + rect(0, 0, 50, 49, 14, lg("ck-e", [[0, "#8DB2D4"], [1, "#C9DDEF"]])) + rect(4, 5, 42, 41, 11, lg("ck-f", [[0, "#E3EEF9"], [1, "#fff"]])) + (on ? glyph("check", 26, 23, 58, "#1B6B31", "#4CC35B") : ""), at(x, yy));
parts += check(1776, y + 48, true) + check(1842, y + 48, false);
// ---- tabs
cap(1200, y + 104, "页签");
/**
 * Does two things: it appends the word to labels and returns only the shape, so the caller must
 * add the result to parts. An active tab is 62 high; an inactive one is 52 high and starts 10
 * lower, so both end on the same line. Of the inactive tabs only one label earns an id, which
 * avoids giving two shapes the same one.
 */
const tab = (x, yy, on, label) => { const w = 150, h = on ? 62 : 52, o = on ? 0 : 10; labels += txt(x + w / 2, yy + o + h / 2 - 2, label, 28, on ? { stroke: HUES.yellow[4], sw: 5 } : { fill: "#CFE6FA" }); return g(on ? "tab-on" : label === "宠物" ? "tab-off" : "", path(`M0 ${h + o}V${o + 20}Q0 ${o} 20 ${o}H${w - 20}Q${w} ${o} ${w} ${o + 20}V${h + o}Z`, on ? HUES.yellow[3] : "#12355C") + path(`M2.500 ${h + o}V${o + 20}Q2.500 ${o + 2} 20 ${o + 2}H${w - 20}Q${w - 2.5} ${o + 2} ${w - 2.5} ${o + 20}V${h + o}Z`, on ? lg("tab1", [[0, "#FFE680"], [0.5, "#FFC533"], [1, "#FFB52A"]]) : lg("tab0", [[0, "#4A90CF"], [1, "#2A649C"]])) + rect(9, o + 6, w - 18, 11, 6, "#fff", `opacity="${on ? 0.55 : 0.2}"`), at(x, yy)); };
// The line starts at y + 200 while the tabs end at y + 142 + 62 = y + 204. It is added last, so it
// covers their open feet.
parts += tab(1200, y + 142, true, "触手") + tab(1356, y + 142, false, "宠物") + tab(1512, y + 142, false, "皮肤") + g("tab-line", rect(0, 0, 760, 10, 5, HUES.yellow[3]) + rect(0, 0, 760, 7, 4, "#FFC533"), at(1200, y + 200));

// ---- cells
y = 1222;
cap(40, y, "物品格与稀有度");
[["common", "frog", "12"], ["rare", "penguin", "5"], ["epic", "shark", ""], ["legend", "dragon", "1"]].forEach(([r, e, c], i) => { parts += L.cell(40 + i * 136, y + 48, 120, r, { id: `cell-${r}`, em: e, count: c }); });
// Takes the fifth slot of the row above: 40 + 4 * 136 = 584.
parts += g("cell-empty", rect(0, 0, 120, 120, 24, "#0E2A4A", 'opacity=".35"') + rect(3, 3, 114, 114, 21, "none", 'stroke="#fff" stroke-width="4" stroke-dasharray="12 10" stroke-linecap="round" opacity=".7"') + glyph("plus", 60, 60, 58, "#0E4A7B"), at(584, y + 48));
// A frame to lay over a cell rather than a cell: its rings reach beyond the 120 square, starting
// at -6 and -2.
parts += g("cell-selected", rect(-6, -6, 132, 132, 29, "none", 'stroke="#fff" stroke-width="4"') + rect(-2, -2, 124, 124, 26, "none", 'stroke="#4CC35B" stroke-width="7"') + g("", circle(0, 2, 19, "#1B6B31") + circle(0, 0, 19, "#fff") + circle(0, 0, 15.5, "#4CC35B") + glyph("check", 0, 0, 30, "#1B6B31"), at(114, 8)), at(728, y + 48));
cap(920, y, "价格与视频奖励");
parts += L.priceTag(920, y + 52, "gold", "300", { id: "price-gold", w: 126, h: 46 }) + L.priceTag(920, y + 114, "shells", "20", { id: "price-shells", w: 126, h: 46, name: "blue" });
parts += L.videoBadge(1100, y + 76, 64, "video-badge");
parts += button(1160, y + 46, 190, 70, "purple", { id: "btn-video", extra: L.videoBadge(44, 31, 46) });
// Set 114 into a button 190 wide, 19 right of its middle, to leave room for the badge at 44.
labels += txt(1160 + 114, y + 78, "免费", 33, { stroke: HUES.purple[4], sw: 6, drop: true });
parts += g("new-badge", rect(-36, -15, 72, 34, 12, "#1B6B31") + rect(-36, -18, 72, 34, 12, lg("btn-green-normal", [])) + L.sample(txt(0, -1, "新品", 22, { stroke: "#1B6B31", sw: 4 })), at(1206, y + 150));
// Twenty points, 18 degrees apart, alternate between radius 37 and 31, which makes a star with ten
// tips. The first point is (37, 0), the next about (29.5, 9.6). The rotation is appended after the
// placement, so the badge turns around its own centre.
parts += g("sale-badge", path(Array.from({ length: 20 }, (_, i) => { const a = i * Math.PI / 10, r = i % 2 ? 31 : 37; return `${i ? "L" : "M"}${L.R(Math.cos(a) * r)} ${L.R(Math.sin(a) * r)}`; }).join("") + "Z", lg("sale", [[0, "#FF8D7F"], [0.5, "#F04B4B"], [1, "#CF2F3A"]]), 'stroke="#E8434A" stroke-width="5" stroke-linejoin="round"') + L.sample(txt(0, 1, "5折", 25, { stroke: "#861620", sw: 4 })), at(1100, y + 152) + " rotate(-12)");
cap(1420, y, "提示");
/**
 * The pointer starts 4 above the lower edge and is drawn before the plate, which hides the seam.
 * For 250 by 84 its tip is at (125, 98).
 */
const tip = (x, yy, w, h) => g("tooltip", rect(0, 3, w, h, 16, "#0B2A4A", 'opacity=".25"') + path(`M${w / 2 - 14} ${h - 4}L${w / 2} ${h + 14}L${w / 2 + 14} ${h - 4}Z`, "#173B63", 'stroke="#173B63" stroke-width="5" stroke-linejoin="round"') + rect(0, 0, w, h, 16, "#2E6DA8") + rect(2.5, 2.5, w - 5, h - 5, 14, lg("pn-face", [])), at(x, yy));
parts += tip(1420, y + 50, 250, 84);
labels += txt(1440, y + 76, "龙虾钳", 24, { anchor: "start", fill: "#FFE08A" }) + txt(1440, y + 107, "伤害 45 · 可以夹碎车辆", 17, { anchor: "start", body: 1, fill: "#D8EBFB" });
// The box and slice are written out by hand here, as piece() comes later. The side margins of 30
// clear the end radius of 28, so the round ends lie outside the stretched middle.
parts += g("toast", rect(0, 0, 270, 56, 28, "#0C2747", 'opacity=".82"') + rect(2, 2, 266, 52, 26, "none", 'stroke="#8CE0FF" stroke-width="2" opacity=".35"'), at(1694, y + 64), 'data-box="0 0 270 56" data-slice="0 30 0 30"');
parts += L.coin(1728, y + 92, 38); labels += txt(1845, y + 93, "获得 200 金币", 25, { fill: "#fff" });


// ---- more pieces to stretch
y = 1440;
cap(40, y, "更多可拉伸部件");
/**
 * Wraps a body with its box and slice margins as data attributes; nothing is cut here. The box is
 * in the piece's own coordinates, and l and t are needed only when the drawing reaches left of or
 * above its origin. The trough below gets data-box "0 0 90 30" and data-slice "0 16 0 16".
 */
const piece = (id, x, yy, [w, h], slice, body, [l, t] = [0, 0]) => g(id, body, at(x, yy), `data-box="${l} ${t} ${w} ${h}" data-slice="${slice.join(" ")}"`);
// Purple is absent from the button table further up, so its normal state is added here, without
// words.
[["l", 204, 92], ["m", 150, 70], ["s", 104, 52]].forEach(([sz, w, h], i) => { parts += button(40 + i * 220, y + 46, w, h, "purple", { id: `btn-purple-${sz}-normal` }); });
const trough = rect(0, 0, 90, 30, 15, lg("bar-edge", [])) + rect(2.5, 2.5, 85, 25, 15, "#123257");
parts += piece("bar-trough", 700, y + 46, [90, 30], [0, 16, 0, 16], trough);
["green", "yellow", "red", "blue", "purple"].forEach((c, i) => {
  // Takes the first three shades of the hue, from light to dark; later entries serve as edges and
  // outlines elsewhere on the sheet.
  const [li, fa, lo] = HUES[c];
  parts += piece(`bar-fill-${c}`, 700 + i * 100, y + 90, [80, 22], [0, 12, 0, 12], rect(0, 0, 80, 22, 11, lg(`bar-${c}`, [[0, li], [0.45, fa], [1, lo]])) + rect(7, 3, 66, 6, 3, "#fff", 'opacity=".5"'));
});
parts += piece("pill", 820, y + 42, [120, 45], [0, 23, 0, 23], rect(0, 2, 120, 42, 21, "#0B2A4A", 'opacity=".22"') + rect(0, 0, 120, 42, 21, lg("pill-edge", [])) + rect(2, 2, 116, 38, 19, lg("pill", [])));
parts += piece("well", 960, y + 42, [60, 40], [16, 16, 16, 16], L.well(0, 0, 60, 40));
parts += piece("well-dark", 1040, y + 42, [60, 40], [16, 16, 16, 16], L.well(0, 0, 60, 40, 14, 1));
parts += piece("plate", 1120, y + 42, [40, 40], [14, 14, 14, 14], rect(0, 0, 40, 40, 13, "#0C2747", 'opacity=".82"'));
Object.keys(L.RARITY).forEach((r, i) => {
  // Strips the outer group from the finished cell, because piece() adds its own with the id and
  // position. Only the leading opening tag and the final closing tag go, so the cell must be a
  // single group or the tags no longer balance.
  const body = L.cell(0, 0, 120, r).replace(/^<g[^>]*>|<\/g>\s*$/g, "");
  // The box starts at -6, -2 and measures 132 by 134, leaving 6 on both sides of the 120 cell, 2
  // above and 12 below.
  parts += piece(`card-${r}`, 1240 + i * 150, y + 42, [132, 134], [34, 34, 38, 34], body, [-6, -2]);
});
parts += piece("frame-selected", 1850, y + 42, [132, 132], [32, 32, 32, 32], rect(3, 3, 126, 126, 29, "none", 'stroke="#fff" stroke-width="4"') + rect(7, 7, 118, 118, 25, "none", 'stroke="#4CC35B" stroke-width="7"'));
const tabs = { on: [HUES.yellow[3], "#FFE680", "#FFC533", "#FFB52A", 0.55], off: ["#12355C", "#4A90CF", "#3A7AB5", "#2A649C", 0.25] };
Object.entries(tabs).forEach(([id, [edge, top, mid, low, gloss]], i) => {
  // Outline of a tab inset by m with corner radius r, flat at the bottom. The inset version still
  // reaches down to 62, so the edge colour shows at the sides and top but not at the foot.
  const shape = (m, r) => `M${m} 62V${r + m}Q${m} ${m} ${r + m} ${m}H${100 - r - m}Q${100 - m} ${m} ${100 - m} ${r + m}V62Z`;
  parts += piece(`tab-wide-${id}`, 40 + i * 130, y + 180, [100, 62], [0, 30, 0, 30], path(shape(0, 22), edge) + path(shape(2.5, 20), lg(`tabw-${id}`, [[0, top], [0.5, mid], [1, low]])) + rect(10, 7, 80, 11, 6, "#fff", `opacity="${gloss}"`));
});
parts += g("badge-check", circle(0, 3, 26, "#1B6B31", 'opacity=".6"') + circle(0, 0, 26, "#fff") + circle(0, 0, 21.5, lg("btn-green-normal", [])) + glyph("check", 0, 0, 42, "#1B6B31"), at(340, y + 214));
// The last stop has opacity 0, so the light fades out before the circle's rim can show.
parts += g("glow", circle(0, 0, 150, L.rg("glow", [[0, "#fff", 0.95], [0.35, "#FFF6D8", 0.5], [1, "#FFF6D8", 0]], [0.5, 0.5, 0.5])), at(560, y + 330));
/**
 * Fourteen wedges from the centre, one every pi / 7 (about 0.449) and 0.2 wide, so the gaps are
 * slightly wider than the rays. The first runs from (300, 0) to about (294, 59.6).
 */
const beams = Array.from({ length: 14 }, (_, i) => { const a = (i * Math.PI) / 7, r = 300; return `M0 0L${L.R(Math.cos(a) * r)} ${L.R(Math.sin(a) * r)}L${L.R(Math.cos(a + 0.2) * r)} ${L.R(Math.sin(a + 0.2) * r)}Z`; }).join("");
parts += g("rays", path(beams, L.rg("beams", [[0, "#FFF3B8", 0.85], [0.45, "#FFE9A8", 0.4], [1, "#FFE9A8", 0]], [0.5, 0.5, 0.5])), at(1060, y + 480));
// Eight dots on a circle of radius 34. Both size and opacity grow with i, from radius 4 at 0.25 to
// radius 10.3 at 0.95, so a still picture already suggests turning.
parts += g("spinner", Array.from({ length: 8 }, (_, i) => { const a = (i * Math.PI) / 4; return circle(Math.cos(a) * 34, Math.sin(a) * 34, 4 + i * 0.9, "#fff", `opacity="${L.R((0.25 + i * 0.1) * 10) / 10}"`); }).join(""), at(1500, y + 300));

/**
 * The groups are painted in this order: sheet, parts, samples. The height is fixed at 2240; the
 * rays reach lowest, to 1440 + 480 + 300 = 2220, so anything added below needs a taller sheet.
 */
export default { kit: L.doc(W, 2240, rect(0, 0, W, 2240, 0, lg("sheet", [[0, "#D3EBF9"], [1, "#A9D3EC"]]), 'id="sheet"') + g("parts", parts) + g("samples", labels)) };
