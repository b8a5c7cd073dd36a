/*
 * Composes the picture of rewards just received, from back to front: room, light, confetti, a dark
 * band, three reward cards, title and button. Each entry of items supplies a name, a count, a
 * drawing function and a rarity, and the rarity selects the card's colours. The parts are joined
 * in one string, s, whose order decides what covers what.
 */
import * as L from "./src/lib.mjs";
import { behind } from "./src/room.mjs";
import { beams, figure, gold, shells, star } from "./src/props.mjs";
const { g, at, rect, circle, txt, lg, rg, button, HUES, R: n } = L;
L.begin();
const W = 1334, H = 750, CX = 667, CY = 366;
let s = behind(W, H) + g("light", beams(CX, CY, 760, 20, "#F4FBFF", 0.42) + circle(CX, CY, 430, rg("rw-glow", [[0, "#FFF8D8", 0.95], [0.5, "#FFE9A8", 0.5], [1, "#FFF3C4", 0]], [0.5, 0.5, 0.5])), "", `data-pivot="${CX} ${CY}"`);
/**
 * A fixed seed keeps the scatter identical from build to build.
 */
const cols = ["#FF7A59", "#FFC533", "#4CC35B", "#FF8FB8", "#8CE0FF", "#B57BF2"]; let k = 11; const r = () => (k = (k * 16807) % 2147483647) / 2147483647;
s += g("confetti", Array.from({ length: 54 }, (_, i) => `<rect x="-6" y="-4" width="${n(8 + r() * 9)}" height="${n(6 + r() * 6)}" rx="2" fill="${cols[i % 6]}" transform="translate(${n(r() * W)} ${n(r() * 720)}) rotate(${n(r() * 180)})"/>`).join(""));
// ---- a band of light carries the rewards
s += g("band", rect(0, 208, W, 310, 0, lg("band", [[0, "#0B2350", 0], [0.14, "#0B2350", 0.8], [0.86, "#0B2350", 0.8], [1, "#0B2350", 0]], [0, 0, 1, 0])) + [206, 514].map((y) => rect(0, y, W, 6, 0, lg("band-l", [[0, "#FFC533", 0], [0.2, "#FFE27A"], [0.8, "#FFE27A"], [1, "#FFC533", 0]], [0, 0, 1, 0]))).join(""));
const items = [["金币", "×1000", () => gold(0, 4, 3, 0.98), "legend"], ["贝壳", "×50", () => shells(0, 0, 3, 0.98), "rare"], ["龙虾钳", "×1", () => figure("tentacles/lobster", 0, 66, 0.66), "epic"]];
// The middle entry sits on CX and the others 254 to either side, at 413, 667 and 921, which leaves
// 42 between cards 212 wide. The centring holds for three entries only.
s += g("reward-list", items.map(([name, count, pic, rar], i) => { const x = CX + (i - 1) * 254, c = L.RARITY[rar], w = 212, h = 228;
  // Card parts are measured from the card's centre. The two maps from rarity to hue know just
  // legend, rare and epic; another rarity would throw at the count's outline unless its third
  // colour equals the literal compared there.
  return g(`reward-item-${i + 1}`, L.shadow(-w / 2, -h / 2, w, h, 34, 0.1) + rect(-w / 2, -h / 2, w, h, 34, c[2]) + rect(-w / 2 + 2, -h / 2 + 1, w - 4, h - 10, 32, lg(`rar-${rar}`, [[0, c[0]], [0.5, c[1]], [1, L.mix(c[1], c[2], 0.35)]])) + rect(-w / 2 + 12, -h / 2 + 12, w - 24, h - 32, 24, rg(`rarf-${rar}`, [[0, "#FFFFFF"], [0.35, c[3]], [1, c[4]]], [0.5, 0.4, 0.65])) +
    g("", pic(), at(0, -18)) + txt(0, 74, count, 38, { stroke: c[2] === "#7A93AC" ? HUES.blue[4] : HUES[{ legend: "yellow", rare: "blue", epic: "purple" }[rar]][4], sw: 7, drop: true }) + L.ribbon(0, -h / 2 - 20, 118, name, { h: 38, size: 24, name: { legend: "yellow", rare: "blue", epic: "purple" }[rar], tail: 12 }), at(x, CY + 4)); }).join(""));
s += L.ribbon(CX, 70, 440, "恭喜获得", { id: "title", h: 96, size: 64, name: "coral", tail: 60 }) + star(CX - 150, 62, 30) + star(CX, 40, 42) + star(CX + 150, 62, 30);
s += button(CX - 160, 566, 320, 108, "green", { id: "btn-get", label: "收下", size: 54, r: 42 }) + txt(CX, 712, "点击空白处也可以关闭", 19, { body: 1, fill: "#CFE9FA" });
export default { reward: L.doc(W, H, s) };
