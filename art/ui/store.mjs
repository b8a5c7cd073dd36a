/*
 * Draws the shop twice, once with packs of gold and once with packs of shells, through one
 * function. screen() lights the tab at the given index, lays out the eight rows of the given kind
 * and returns a complete document. Each call begins with L.begin() and finishes with L.doc(), so
 * one picture is done before the next starts.
 */
import * as L from "./src/lib.mjs";
import { behind } from "./src/room.mjs";
import { gold, shells } from "./src/props.mjs";
const { g, at, rect, circle, path, txt, emoji, lg, rg, button, roundBtn, HUES, INK } = L;
const W = 1334, H = 750, PX = 60, PY = 150, PW = 1214, PH = 560;
/**
 * The position in this list is the number that screen() takes as tab. Icons are functions so that
 * they are drawn inside screen(), after its L.begin().
 */
const TABS = [["gold-shop", "金币", () => L.coin(0, 0, 46)], ["shell-shop", "贝壳", () => L.shell(0, 0, 46)], ["gift-shop", "礼包", () => emoji("wrapped-gift", 0, 0, 44)], ["limit-shop", "限时", () => emoji("alarm-clock", 0, 0, 44)], ["skin-shop", "皮肤", () => emoji("performing-arts", 0, 0, 44)]];
/**
 * A row holds a name, a pile size from 0 to 5, a price and sometimes a bonus. The price "video"
 * gives a free button; gold is otherwise priced by number in shells, while shell packs carry
 * ready-made price labels. The bonus figure is never printed: its presence alone adds the flag for
 * a doubled first purchase.
 */
const ROWS = {
  gold: [["金币 ×1000", 0, "video"], ["金币 ×10000", 1, 100], ["金币 ×20000", 2, 200], ["金币 ×40000", 3, 400], ["金币 ×80000", 4, 800], ["金币 ×120000", 5, 1200], ["金币 ×200000", 5, 2000], ["金币 ×400000", 5, 4000]],
  shells: [["贝壳 ×50", 0, "video"], ["贝壳 ×400", 1, "¥0.99", 400], ["贝壳 ×808", 1, "¥1.99", 808], ["贝壳 ×1220", 2, "¥2.99", 1220], ["贝壳 ×2064", 3, "¥4.99", 2064], ["贝壳 ×4281", 4, "¥9.99", 4281], ["贝壳 ×8567", 5, "¥19.99", 8567], ["贝壳 ×23072", 5, "¥49.99", 23072]],
};
/**
 * The two arguments are not checked against each other, so the caller has to pair the tab with the
 * matching kind.
 */
function screen(tab, kind) {
  L.begin();
  let s = behind(W, H);
  s += txt(112, 48, "商店", 50, { stroke: INK, sw: 7, drop: true, anchor: "start" }) + g("shop-sign", emoji("convenience-store", 0, 0, 74), at(62, 46));
  s += g("currency", L.pill(806, 26, "gold", "12,680", { w: 194, id: "pill-gold" }) + L.pill(1020, 26, "shells", "346", { w: 180, id: "pill-shells" })) + roundBtn(1278, 47, 32, "red", { id: "btn-close", icon: "close" });
  // ---- five tabs stand on the frame
  const tw = 214;
  // An idle tab starts 12 lower and is 12 shorter, so all tabs end at the same height. That is 10
  // below the dialog's top edge, and the dialog, appended later, covers the joint.
  s += g("toggle-container", TABS.map(([id, label, icon], i) => { const on = i === tab, y = on ? 0 : 12, h = 80 - y, c = on ? HUES.yellow : HUES.blue;
    return g(`toggle-${id}`, path(`M0 ${h + y}V${y + 26}Q0 ${y} 26 ${y}H${tw - 26}Q${tw} ${y} ${tw} ${y + 26}V${h + y}Z`, on ? c[3] : "#0E3F6B") + path(`M3 ${h + y}V${y + 26}Q3 ${y + 3} 26 ${y + 3}H${tw - 26}Q${tw - 3} ${y + 3} ${tw - 3} ${y + 26}V${h + y}Z`, on ? lg("tb1", [[0, "#FFF0A0"], [0.5, "#FFC533"], [1, "#FFB52A"]]) : lg("tb0", [[0, "#4FA0DA"], [1, "#22629C"]])) + rect(14, y + 8, tw - 28, 12, 6, "#fff", `opacity="${on ? 0.6 : 0.22}"`) +
      g("", icon(), at(56, y + 38, on ? 1.1 : 0.95)) + txt(124, y + 39, label, on ? 38 : 33, on ? { stroke: c[4], sw: 7 } : { fill: "#D9EEFC", stroke: "#0E3F6B", sw: 5 }) + (i === 2 ? L.dot(tw - 20, 18, 11) : ""), at(PX + 44 + i * (tw + 12), PY - 70)); }).join(""));
  // ---- eight packs
  const cw = 276, ch = 244;
  // Pile size sets the rarity colours: 4 and 5 are legend, 2 and 3 epic, 0 and 1 rare. Four
  // columns 291.5 apart end at 1182.5, which leaves nearly the same margin on the right as the 32
  // on the left.
  const body = ROWS[kind].map(([name, size, price, bonus], i) => { const x = 32 + (i % 4) * (cw + 15.5), y = 30 + Math.floor(i / 4) * (ch + 14), video = price === "video", rar = size > 3 ? "legend" : size > 1 ? "epic" : "rare", c = L.RARITY[rar];
    // The largest piles are scaled to 0.84 and set 8 lower than the rest.
    return g(`store-item-${i}`, L.shadow(0, 0, cw, ch, 28, 0.05) + rect(0, 0, cw, ch, 28, "#8FB4D6") + rect(1.5, 1, cw - 3, ch - 7, 27, lg("pk", [[0, "#FFFFFF"], [1, "#E1EDF9"]])) + rect(12, 48, cw - 24, 124, 22, rg(`pk-${rar}`, [[0, c[3]], [1, c[4]]], [0.5, 0.45, 0.75])) + circle(cw / 2, 110, 66, rg("pk-l", [[0, "#fff", 0.95], [1, "#fff", 0]], [0.5, 0.5, 0.5])) +
      (kind === "gold" ? gold : shells)(cw / 2, size > 4 ? 118 : 110, size, size > 4 ? 0.84 : 0.98) + txt(cw / 2, 26, name, 29, { fill: INK }) +
      (video ? button(30, 178, cw - 60, 54, "purple", { id: `btn-buy-${i}`, r: 24, extra: L.videoBadge(44, 25, 38) + txt(128, 25, "免费领取", 28, { stroke: HUES.purple[4], sw: 6 }) }) : kind === "gold" ? L.priceTag(30, 178, "shells", price, { w: cw - 60, h: 54, name: "yellow", size: 34 }) : button(30, 178, cw - 60, 54, "green", { id: `btn-buy-${i}`, r: 24, label: price, size: 32 })) +
      (bonus ? g("first-flag", path("M-50 -20H42Q50 -20 50 -12V14Q50 22 42 22H-50L-38 1Z", "#861620", 'transform="translate(0 3)"') + path("M-50 -20H42Q50 -20 50 -12V14Q50 22 42 22H-50L-38 1Z", lg("flag", [[0, "#FF8D7F"], [1, "#E03A41"]])) + txt(5, 1, "首购双倍", 19, { stroke: "#861620", sw: 4 }), at(cw - 56, 60)) : ""), `translate(${x} ${y})`); }).join("");
  // Appended after the tabs, so that the frame hides their lower ends.
  s += L.dialog(PX, PY, PW, PH, undefined, { id: "store-list", close: false, body });
  return L.doc(W, H, s);
}

export default { store: screen(0, "gold"), "store-shells": screen(1, "shells") };
