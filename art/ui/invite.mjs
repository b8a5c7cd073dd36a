// Invitations: ten friends sit on one long tentacle, each brings a reward.
import * as L from "./src/lib.mjs";
import { beams } from "./src/props.mjs";
import { figureIn, icon } from "./src/props-social.mjs";
import { behind } from "./src/room.mjs";
import { tentacle } from "./src/tentacle.mjs";
const { g, at, rect, circle, txt, lg, rg, button, HUES, INK } = L;
L.begin();
/**
 * JOINED and CLAIMED are counts compared with the zero-based place index, and CLAIMED must not
 * exceed JOINED. With 3 and 1, place 1 is claimed, places 2 and 3 are ready to collect, and places
 * 4 to 10 are still free.
 */
const W = 1334, H = 750, X = 96, Y = 92, PW = 1186, PH = 562, JOINED = 3, CLAIMED = 1;
const GOLD = "goldImg", SHARD = "wanneng_fragment";
/**
 * The position in this list is the place on the arm. Ten entries is the limit of place(): an index
 * of 10 would give 9 - 10 = -1 and land left of the second row, at x 122.
 */
const REWARDS = [[800, GOLD], [10, SHARD], [1000, GOLD], [15, SHARD], [1000, GOLD], [20, SHARD], [1500, GOLD], [1500, GOLD], [1800, GOLD], [30, SHARD]];
/**
 * Matched to REWARDS by index. Past the third name the lookup gives undefined, which turns the
 * portrait into a plus sign and the ring blue, so keep as many names as JOINED.
 */
const FRIENDS = ["starfish", "puffer", "nautilus"];
let s = behind(W, H) + beams(667, 360, 820, 20, "#E8F8FF", 0.3) + L.dialog(X, Y, PW, PH, "邀请好友", { id: "invite-view", rw: 360 });

// ---- the tentacle: from the head along the first row, back along the second
const x0 = 318, dx = 196, row = [198, 426], place = (i) => [x0 + (i < 5 ? i : 9 - i) * dx, row[i < 5 ? 0 : 1]];
/**
 * Shares its columns with place(), so the arm runs under the portraits. Even columns sit 5 above
 * the row and odd ones 5 below, giving y 193, 203, 193, 203, 193.
 */
const wave = Array.from({ length: 5 }, (_, i) => [x0 + i * dx, row[0] + (i % 2 ? 5 : -5)]);
// The second row reuses the wave, moved down by 228 and reversed, because the arm comes back from
// right to left. It is added before the list so that the portraits cover it.
s += tentacle("long-tentacle", [[170, 262], [236, 218], ...wave, [1196, 212], [1238, 262], [1240, 352], [1196, 412], ...wave.map(([x, y]) => [x, y + row[1] - row[0]]).reverse(), [244, 424], [190, 440], [154, 480], [170, 522], [206, 516], [204, 490]], { root: 31, tip: 11, side: -1 });
s += figureIn("heads/octohead", "plain", 128, 262, 1.32, -6, "host");

// done is tested first and ready excludes it, so a place has exactly one state. That state picks
// the ring, the button colour, the label and the glow, which only ready places get.
s += g("list", REWARDS.map(([count, pic], i) => { const [x, y] = place(i), friend = FRIENDS[i], done = i < CLAIMED, ready = !done && i < JOINED;
  const ring = friend ? (ready ? HUES.green : HUES.yellow) : HUES.blue;
  const state = done ? "claimed" : ready ? "ready" : "free";
  return g(`invite-item-${i + 1}`, (ready ? g("place-glow", circle(0, 0, 66, rg("in-glow", [[0, "#FFF6B8", 1], [0.6, "#FFE27A", 0.75], [1, "#FFE27A", 0]], [0.5, 0.5, 0.5]))) : "") +
    g("head_icon", g(`place-${state}`, circle(0, 4, 45, ring[4], 'opacity=".55"') + circle(0, 0, 45, "#fff") + circle(0, 0, 39.5, lg(friend ? "in-on" : "in-off", friend ? [[0, "#BFEFFF"], [1, "#3FA9E0"]] : [[0, "#F4F9FF"], [1, "#C4DAEF"]]))) + (friend ? figureIn(`pets/${friend}buddy`, "plain", 0, 0, 0.54) : L.glyph("plus", 0, 0, 50, "#7FA3C4", "#8FB4D6"))) +
    g(`number-${state}`, circle(0, 1.5, 16.5, ring[4]) + circle(0, 0, 16, "#fff") + circle(0, 0, 13.5, ring[1]) + txt(0, 0.5, i + 1, i === 9 ? 17 : 20, { stroke: ring[4], sw: 3.5 }), at(-34, -32)) +
    g("reward", rect(-74, -22, 148, 44, 22, "#fff", 'opacity=".94"') + rect(-74, -22, 148, 44, 22, "none", 'stroke="#BCD5EC" stroke-width="2.500"') + icon(pic, -46, -1, 48) + txt(22, 1, `x${count}`, 25, { fill: INK }), at(0, 74)) +
    button(-76, 104, 152, 56, done ? "grey" : ready ? "green" : "yellow", { id: "btn_invite", label: done ? "已领取" : ready ? "领取" : "邀请", size: 28 }), at(x, y)); }).join(""));

// ---- below: how many came, and the button for more
s += g("joined", rect(0, 0, 262, 64, 32, "#0C2747", 'opacity=".88"') + rect(2, 2, 258, 60, 30, "none", 'stroke="#8CE0FF" stroke-width="2.500" opacity=".4"') + icon("invite", 36, 30, 66) + txt(128, 33, "已加入", 26, { fill: "#CFE9FA" }) + txt(214, 32, JOINED, 42, { fill: "#FFE680", stroke: "#9C5200", sw: 6, id: "invite_num" }), at(172, 634));
s += button(465, 612, 448, 104, "green", { id: "btn_share", label: "邀请好友", size: 50, r: 40 });
export default { invite: L.doc(W, H, s) };
