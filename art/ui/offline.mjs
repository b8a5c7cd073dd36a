// While the player was away: the octopus slept, the gold came in.
import * as L from "./src/lib.mjs";
import { behind } from "./src/room.mjs";
import { beams } from "./src/props.mjs";
import { fit, halo, put, spark, videoButton } from "./src/props-offers.mjs";
import { tentacle } from "./src/tentacle.mjs";
const { g, at, rect, circle, txt, button, lg, R: n } = L;
L.begin();
const W = 1334, H = 750, CX = 667, MY = 300;
/**
 * A small seeded generator in place of Math.random, so the same stars come out on every run. From
 * k = 9 the first step gives 151263, and r returns about 0.00007. The seed must not be 0, or it
 * would stay 0.
 */
let k = 9; const r = () => (k = (k * 16807) % 2147483647) / 2147483647;
/**
 * A star takes four numbers in a row: x, y, size and opacity. One more call to r in between would
 * move the stars that follow. They stay above y 480, with an opacity from 0.35 to 0.95.
 */
let s = behind(W, H) + g("night", rect(0, 0, W, H, 0, lg("of-n", [[0, "#1A1350", 0.92], [0.5, "#3A2A8C", 0.72], [0.8, "#2A2F8C", 0.45], [1, "#120E3C", 0.7]])) + Array.from({ length: 46 }, () => circle(r() * W, r() * 480, 1.4 + r() * 2.4, "#fff", `opacity="${n(0.35 + r() * 0.6)}"`)).join("") + spark(150, 150, 17) + spark(1180, 178, 20) + spark(1050, 70, 11) + spark(262, 330, 12) + spark(1098, 380, 12));
s += g("light", beams(CX, MY, 640, 18, "#FFE9A8", 0.34) + halo(CX, MY, 420, "#FFE9A8", 0.75), "", `data-pivot="${CX} ${MY}"`);
// ---- the dreamer: arms behind, head, cap, moon, arms over its edge
const arm = (id, pts, side, root = 19) => tentacle(id, pts, { root, tip: 8, side });
const X = CX - 8;
/**
 * Shrinks about the point 667,440 and sets that point down at 667,448; a point at y 300 lands at
 * (300 - 440) * 0.87 + 448 = 326.2. The letters of the snore use the same transform, so they keep
 * their place beside the head.
 */
const scaled = `translate(${CX} ${MY + 148}) scale(.87) translate(${-CX} ${-MY - 140})`;
s += g("dreamer", arm("arm-1", [[X - 30, MY - 30], [X - 96, MY - 44], [X - 150, MY - 26], [X - 176, MY - 64], [X - 150, MY - 88], [X - 132, MY - 68]], -1) + arm("arm-2", [[X + 40, MY - 26], [X + 110, MY - 42], [X + 160, MY - 26], [X + 186, MY - 66], [X + 160, MY - 90], [X + 142, MY - 70]], 1) +
  g("head", put("heads/octohead", 0, 0, 1, { look: "blink" }) + put("props/nightcap", 0, 0, 1.02, { id: "cap" }), at(X, MY - 62, 1.06, -9)) + put("props/moonboat", CX, MY + 10, 1, { id: "moon" }) +
  arm("arm-3", [[X - 50, MY - 8], [X - 84, MY + 10], [X - 104, MY + 44], [X - 96, MY + 78], [X - 72, MY + 78], [X - 74, MY + 60]], 1, 17) + arm("arm-4", [[X + 62, MY - 6], [X + 98, MY + 12], [X + 116, MY + 44], [X + 106, MY + 76], [X + 84, MY + 76], [X + 86, MY + 58]], -1, 17), scaled, `data-pivot="${CX} ${MY + 140}"`);
s += g("zzz", [[0, 0, 40], [34, -34, 54], [80, -78, 70]].map(([x, y, z], i) => g(`z-${i}`, txt(0, 0, "Z", z, { fill: "#DDF3FF", stroke: "#3A2A8C", sw: 7 }), at(X + 168 + x, MY - 128 + y, 1, 10))).join(""), scaled);
// ---- a night's gold
const heap = (list) => list.map(([x, y, q, t]) => g("", L.coin(0, 0, 48), at(CX + x, y, q, t))).join("");
// The halo is flattened by putting a transform into its first circle tag: it shrinks to 0.42 of
// its height about y 520, so its middle stays there. In the heap the six coins of the back row
// come before the seven of the front row, which lie lower and cover them.
s += g("goldNode", halo(CX, 520, 330, "#FFE27A", 0.5).replace("<circle", '<circle transform="translate(0 520) scale(1 .42) translate(0 -520)"') + fit("icons/icon4", CX - 214, 494, 200, 164) + fit("icons/icon4", CX + 214, 494, 200, 164, { flip: true }) + heap([-108, -70, -26, 22, 64, 104].map((x, i) => [x, 476 + Math.abs(x) * 0.02 + (i % 2) * 4, 0.98, i * 23 - 60]).concat([-128, -88, -44, 2, 46, 90, 128].map((x, i) => [x, 508 + (i % 2) * 5, 1.04, 50 - i * 19]))) + heap([[-318, 552, 1, -16], [320, 552, 1, 14]]) +
  g("count", rect(-130, -36, 260, 76, 37, "#9C5200") + rect(-129, -38, 258, 72, 36, lg("of-c", [[0, "#7A3E9C"], [1, "#43208A"]])) + rect(-124, -33, 248, 62, 31, "none", 'stroke="#FFC533" stroke-width="4"') + txt(0, -2, "x200", 54, { fill: "#FFE680", stroke: "#2A1566", sw: 8, id: "lbl_goldCount" }), at(CX, 556)));
s += L.ribbon(CX, 20, 360, "离线奖励", { id: "title", h: 78, size: 50, name: "coral", tail: 46 });
// The two buttons run from 315 to 615 and from 643 to 1019, so the pair as a whole is centred on
// CX.
s += g("btnNode", button(CX - 352, 628, 300, 98, "blue", { id: "btn_single", r: 37, label: "单倍领取", size: 42 }) + videoButton(CX - 24, 618, 376, 112, "yellow", "五倍领取", { id: "btn_double", size: 50 }));
export default { offline: L.doc(W, H, s) };
