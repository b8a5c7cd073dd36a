/*
 * Draws a seven-day calendar in a dialog, with the claim buttons across its lower edge. Six days
 * come from the days table through card(), while the seventh is written out by hand because it
 * fills the height of both rows. All of them collect in body, which L.dialog places, and s carries
 * the finished layers to L.doc.
 */
import * as L from "./src/lib.mjs";
import { behind } from "./src/room.mjs";
import { beams, figure, gold, shells } from "./src/props.mjs";
const { g, at, rect, circle, ell, path, txt, lg, rg, button, glyph, HUES, INK } = L;
L.begin();
const W = 1334, H = 750, X = 147, Y = 96, PW = 1040, PH = 586;
let s = behind(W, H);
// [picture, text, rarity]
const days = [[() => gold(0, 0, 0, 0.86), "金币 800", "legend"], [() => gold(0, 0, 1, 0.82), "金币 1000", "legend"], [() => figure("tentacles/porcupine", 0, 52, 0.5), "刺猬触手", "epic"], [() => gold(0, 0, 2, 0.78), "金币 1500", "legend"], [() => shells(0, 0, 3, 0.8), "贝壳 100", "rare"], [() => gold(0, 0, 4, 0.78), "金币 2000", "legend"]];
/**
 * Counted from zero, so 3 is the fourth day: cards 0 to 2 appear claimed, card 3 is highlighted
 * and the later ones are plain.
 */
const today = 3;
const card = (i, x, y, w, h, [pic, text, rar]) => { const got = i < today, now = i === today, c = L.RARITY[rar];
  // Gradient ids differ wherever their stops differ, by state or by rarity, so cards that share an
  // id also share its colours. A claimed card skips the dark caption and writes a light one after
  // the veil; otherwise the veil would dim the text.
  return g(`item${i}`, g(`card${i}`, (now ? rect(-9, -9, w + 18, h + 18, 33, "#FFF3B8", 'opacity=".9"') + rect(-5, -5, w + 10, h + 10, 30, "#4CC35B") : "") + L.shadow(0, 0, w, h, 26, 0.06) + rect(0, 0, w, h, 26, now ? "#1F8A3A" : "#8FB4D6") + rect(1.5, 1, w - 3, h - 7, 25, lg(now ? "sg-now" : "sg", now ? [[0, "#F6FFE4"], [1, "#CFF5B0"]] : [[0, "#FFFFFF"], [1, "#DCEAF8"]])) +
    path(`M1.500 46V26Q1.500 1 26 1H${w - 26}Q${w - 1.5} 1 ${w - 1.5} 26V46Z`, lg(now ? "sg-h-now" : "sg-h", now ? [[0, "#8FE96F"], [1, "#4CC35B"]] : [[0, "#7FD3FA"], [1, "#3FA9E6"]]))) + txt(w / 2, 23, now ? "今天" : `第${i + 1}天`, 26, { stroke: now ? HUES.green[4] : HUES.blue[4], sw: 5 }) +
    circle(w / 2, 108, 58, rg(`sgl-${rar}`, [[0, c[4], 0.95], [0.6, c[4], 0.5], [1, c[4], 0]], [0.5, 0.5, 0.5])) + g("", pic(), at(w / 2, 106, 0.92)) + (got ? "" : txt(w / 2, h - 27, text, 24, { fill: INK })) +
    (got ? g("flag-node", g(`veil${i}`, rect(1.5, 1, w - 3, h - 7, 25, "#4379AE", 'opacity=".62"')) + txt(w / 2, h - 27, text, 24, { fill: "#F4F9FF" }) + circle(w / 2, 108, 37, "#1B6B31") + circle(w / 2, 105, 37, "#fff") + circle(w / 2, 105, 31, lg("btn-green-normal", [[0, HUES.green[0]], [0.42, HUES.green[1]], [1, HUES.green[2]]])) + glyph("check", w / 2, 105, 58, "#1B6B31")) : ""), at(x, y)); };
const cw = 166, ch = 190, gx = 34, gy = 66;
/**
 * Four columns step by 182 and rows by 210, so the sixth card (i = 5) lands at x 216, y 276.
 */
let body = days.map((d, i) => card(i, gx + (i % 4) * (cw + 16), gy + Math.floor(i / 4) * (ch + 20), cw, ch, d)).join("");
// the seventh day is the great one
const bx = gx + 4 * (cw + 16), bw = PW - bx - gx, bh = ch * 2 + 20;
// The column left over begins at 762 and is 244 wide, ending with the same margin of 34 as on the
// left. The beams reach 260 from their centre, farther than the card's sides, hence the clip path.
body += g("item6", g("light", rect(-8, -8, bw + 16, bh + 16, 34, "#FFE27A", 'opacity=".55"')) + g("card6", L.shadow(0, 0, bw, bh, 28, 0.07) + rect(0, 0, bw, bh, 28, "#B86A00") + rect(2, 1.5, bw - 4, bh - 9, 26, lg("sg7", [[0, "#FFF8D8"], [0.5, "#FFE08A"], [1, "#FFB938"]])) +
  `<g clip-path="${L.def("sg7c", `<clipPath id="sg7c"><rect x="4" y="4" width="${bw - 8}" height="${bh - 14}" rx="24"/></clipPath>`)}">${beams(bw / 2, 206, 260, 14, "#FFFFFF", 0.75)}</g>` +
  path(`M2 56V28Q2 1.500 28 1.500H${bw - 28}Q${bw - 2} 1.500 ${bw - 2} 28V56Z`, lg("sg7h", [[0, "#FF9A73"], [1, "#E8503F"]]))) + txt(bw / 2, 29, "第7天 大奖", 30, { stroke: HUES.coral[4], sw: 6 }) + ell(bw / 2, 290, 84, 14, "#9C5200", 'opacity=".3"') + figure("heads/mecha", bw / 2, 206, 0.94) + txt(bw / 2, 336, "机甲战士", 34, { stroke: "#9C5200", sw: 6, drop: true }) + txt(bw / 2, 370, "或万能碎片 60", 19, { body: 1, fill: "#8A4A08" }), at(bx, gy));
// two spare places of the second row hold the calendar's friend
body += g("helper", figure("heads/tutor", 92, 182, 0.98) + g("bubble", L.bubble(178, 34, 160, 92, "bubble") + txt(258, 64, "今天也来啦！", 22, { fill: INK }) + txt(258, 92, "别忘了领奖", 18, { fill: "#4C6D90", body: 1 })), at(gx + 2 * (cw + 16), gy + ch + 20));
s += L.dialog(X, Y, PW, PH, "每日签到", { id: "sign-in", rw: 340, body });
// The two buttons and their gap of 30 span 600, so starting at 367 centres them on 667. The second
// has no label of its own: badge and text go in through extra to sit side by side.
s += g("btn-layout", button(0, 0, 250, 92, "blue", { id: "btn-claim", label: "领取", size: 42, r: 34 }) + button(280, -6, 320, 102, "yellow", { id: "btn-double", r: 38, extra: L.videoBadge(58, 46, 62) + txt(190, 47, "双倍领取", 42, { stroke: HUES.yellow[4], sw: 8, drop: true }) }), at(367, 616));
export default { "sign-in": L.doc(W, H, s) };
