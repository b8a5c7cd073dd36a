// Rewards for the time played today, and the small badge that leads here from the home screen.
import * as L from "./src/lib.mjs";
import { behind } from "./src/room.mjs";
import { beams, gold, shells } from "./src/props.mjs";
import { fit, halo, put } from "./src/props-offers.mjs";
const { g, at, rect, circle, ell, txt, emoji, button, glyph, lg, rg, mix, HUES, RARITY } = L;
const W = 1334, H = 750, X = 150, Y = 106, PW = 1116, PH = 572;

L.begin();
let s = behind(W, H);
/**
 * G takes a kind and returns a drawer, S is a drawer already. Both end up as functions of x and y,
 * so a card can place its picture without knowing what it is.
 */
const G = (k) => (x, y) => gold(x, y, k, 0.9), S = (x, y) => shells(x, y, 3, 0.88);
// [picture, amount, rarity, state, text under it]
const steps = [[G(0), "×50", "legend", "got", "已领取"], [G(1), "×100", "legend", "got", "已领取"], [S, "×8", "rare", "now", "可领取"], [G(2), "×200", "legend", "next", "01 : 35"], [(x, y) => fit("icons/wanneng_fragment", x, y, 110), "×2", "epic", "later", "10分钟"]];
/**
 * Cards lie 160 apart, 146 wide with a gap of 14. Five of them run from 300 to 1086, which leaves
 * 30 to the dialog's right edge.
 */
const cw = 146, ch = 250, LX = 300, LY = 80;
/**
 * The rarity must be rare, epic or legend: another key gives no hue here, and reading hue[4] for
 * the amount's outline would throw.
 */
const row = ([pic, count, rar, state, time], i) => { const c = RARITY[rar], hue = { rare: HUES.blue, epic: HUES.purple, legend: HUES.yellow }[rar], on = state === "now", got = state === "got";
  // The two colours are the lower edge and the face of the strip under the card. A new state needs
  // an entry here, since both are read without a check.
  const strip = { got: ["#6E839A", "#96A9BC"], now: [HUES.green[3], HUES.green[1]], next: ["#123558", "#23568C"], later: ["#6F93B8", "#8FB4D6"] }[state];
  // Order carries the look of a card. The white and green frames go under it, so just their rims
  // of 9 and 6 show. The veil of a taken reward covers picture and amount, while tick and strip
  // come later and stay bright. Text with an hourglass moves 12 to the right to make room. The
  // gradient is named by rarity, so cards of one rarity must agree on its colours.
  return g(`onlineRewardItem-${i}`, (on ? g("selectFrame", rect(-9, -9, cw + 18, ch + 18, 33, "#fff") + rect(-6, -6, cw + 12, ch + 12, 30, "#4CC35B")) : "") + L.shadow(0, 0, cw, ch, 25, 0.06) + rect(0, 0, cw, ch, 25, c[2]) + rect(1.5, 1, cw - 3, ch - 8, 24, lg(`rar-${rar}`, [[0, c[0]], [0.5, c[1]], [1, mix(c[1], c[2], 0.35)]])) + rect(8, 8, cw - 16, ch - 66, 18, rg(`rarf-${rar}`, [[0, "#fff"], [0.4, c[3]], [1, c[4]]], [0.5, 0.4, 0.65])) +
    g("icon", pic(cw / 2, 82)) + txt(cw / 2, 161, count, 32, { stroke: hue[4], sw: 6 }) + (got ? g("veil", rect(1.5, 1, cw - 3, ch - 8, 24, "#4379AE", 'opacity=".58"')) + g("isGet", circle(cw / 2, 91, 37, "#1B6B31") + circle(cw / 2, 88, 37, "#fff") + circle(cw / 2, 88, 31, lg("btn-green-normal", [[0, HUES.green[0]], [0.42, HUES.green[1]], [1, HUES.green[2]]])) + glyph("check", cw / 2, 88, 58, "#1B6B31")) : "") +
    g(`strip-${state}`, rect(10, ch - 53, cw - 20, 37, 17, strip[0]) + rect(10, ch - 54, cw - 20, 35, 17, strip[1])) + (state === "next" ? emoji("hourglass-not-done", 30, ch - 36, 24) : "") + txt(cw / 2 + (state === "next" ? 12 : 0), ch - 37, time, 22, { stroke: strip[0], sw: 4.5 }) + (on ? L.dot(cw - 4, 6, 13, "", "redPoint") : ""), at(LX + i * (cw + 14), LY)); };
let body = g("rewardScrollView", steps.map(row).join(""));
// the clock shows how long today has been
const CX = 154;
// The clip rounds the left corners by 27 and leaves the right side straight at 274, where the
// cards' side begins. Without it the beams, 420 long from x 144, would run under the cards and out
// of the dialog.
body += g("time", `<g id="window" clip-path="${L.def("or-c", `<clipPath id="or-c"><path d="M40 17H274V${PH - 20}H40Q13 ${PH - 20} 13 ${PH - 47}V44Q13 17 40 17Z"/></clipPath>`)}">${rect(13, 17, 261, PH - 37, 0, lg("or-b", [[0, "#2A7BC4"], [0.6, "#5DB8EC"], [1, "#A9E2FA"]]))}${beams(CX - 10, 250, 420, 16, "#FFFFFF", 0.4)}</g>` + halo(CX - 10, 250, 160, "#FFFFFF", 0.6) + ell(CX - 10, 396, 96, 13, "#0B3C6F", 'opacity=".3"') + put("props/clock", CX - 10, 396, 0.98, { id: "clock" }) +
  L.panelNavy(CX - 122, 426, 224, 86, { r: 28 }) + txt(CX - 10, 467, "06 : 25", 48, { fill: "#FFE680", stroke: "#0C2747", sw: 6, id: "lbl_curTime" }));
// what the chosen step gives: once, or more for a video
const BY = 388, claim = (x, w, hue, id, what, count, label, video) => { const [, , , , de] = HUES[hue], q = 102, tx = x + q + 30, tw = w - q - 44, bs = video ? 50 : 0, size = video ? 44 : 50;
  // The extra art is placed from the button's own corner, hence tx - x. The label is centred in
  // what the plate and badge leave free: at width 316 it sits at 132 + 170 / 2 = 217, at width 452
  // with the badge at 132 + 50 + 256 / 2 = 310.
  return button(x, BY, w, 132, hue, { id, r: 40, extra: g(what, g(`plate-${hue}`, rect(16, 13, q, q - 4, 26, de, 'opacity=".35"') + rect(16, 11, q, q - 4, 26, "#FFFFFF", 'opacity=".92"')) + shells(16 + q / 2, 52, 2, 0.66) + txt(16 + q / 2, 93, count, 29, { stroke: HUES.blue[4], sw: 6 })) + (video ? L.videoBadge(tx - x + bs / 2 + 4, 60, bs) : "") + txt(tx - x + bs + (tw - bs) / 2, 60, label, size, { stroke: de, sw: size * 0.17, drop: true }) }); };
// The first button ends at 616, the second runs from 634 to 1086, level with the right edge of the
// last card.
body += g("btnNode", claim(LX, 316, "blue", "btn_single", "aloneReward", "×8", "领取") + claim(LX + 334, 452, "yellow", "btn_double", "doubleReward", "×16", "多倍领取", true));
s += L.dialog(X, Y, PW, PH, "在线奖励", { id: "bgFrame", rw: 340, body });
s += g("BtnShop", button(0, 0, 112, 104, "yellow", { r: 28 }) + fit("icons/shop", 56, 36, 66) + txt(56, 80, "商店", 23, { stroke: HUES.yellow[4], sw: 5, drop: true }), at(22, 622));
const screen = L.doc(W, H, s);

// ---------- the badge: what comes next, and the time; it turns green when everything waits to be taken ----------
function badge(x, y, state, id = "onLineComp") {
  // When not ready, hue is a plain list in the shape of a HUES entry, so hue[4] below works for
  // both looks.
  const ready = state === "ready", w = ready ? 226 : 204, h = 50, hue = ready ? HUES.green : ["", "#1D4C7F", "#12325A", "#0E2A4A", "#0C2747"];
  // The text is centred between x 60, near the coin's edge, and the end of the pill at w + 12,
  // which gives (w + 72) / 2, or 138 for the width of 204.
  return g(id, rect(12, 4, w, h, 25, "#0B2A4A", 'opacity=".25"') + rect(12, 0, w, h, 25, ready ? hue[3] : lg("pill-edge", [[0, "#0E2A4A"], [1, "#4D8FC6"]])) + rect(14, 2, w - 4, h - (ready ? 8 : 4), 23, ready ? lg("btn-green-normal", [[0, HUES.green[0]], [0.42, HUES.green[1]], [1, HUES.green[2]]]) : lg("pill", [[0, "#12325A"], [1, "#1D4C7F"]])) +
    (ready ? rect(40, 6, w - 44, 13, 6.5, "#fff", 'opacity=".35"') : "") + circle(30, 27, 33, "#9C5200") + circle(30, 24, 33, lg("ob-r", [[0, "#FFF0A0"], [0.5, "#FFC533"], [1, "#E08A00"]])) + circle(30, 24, 27, lg("ob-b", [[0, "#C6F1FF"], [1, "#4DB9EE"]])) + fit(state === "shells" ? "icons/icon10" : "icons/icon4", 30, 23, 50, 50, { id: "icon" }) +
    txt((w + 72) / 2, 24, ready ? "领取奖励" : state === "dot" ? "06 : 25" : "03 : 07", ready ? 30 : 29, { fill: ready ? "#fff" : "#FFE680", stroke: hue[4], sw: 5, id: "lbl_onlineTime" }) + (state === "time" ? "" : L.dot(w + 4, 4, 12, "", "red_point")), at(x, y));
}
// The screen is already a finished string, so a second L.begin can open the badge sheet without
// touching it.
L.begin();
const badges = L.doc(760, 120, rect(0, 0, 760, 120, 0, "#7CCBF3") + badge(24, 34, "time", "badge-counting") + badge(262, 34, "dot", "badge-waiting") + badge(500, 34, "ready", "badge-ready"));

export default { "online-reward": screen, "online-badge": badges };
