// The offer of a pet that is won by watching: the nautilus, or the starfish with both buttons.
import * as L from "./src/lib.mjs";
import { behind } from "./src/room.mjs";
import { figure, inside } from "./src/props.mjs";
import { bubble, tank } from "./src/props-pets.mjs";
const { g, at, rect, circle, path, txt, lg, rg, button, glyph, HUES, INK, R: n } = L;
const W = 1334, H = 750, X = 330, Y = 122, PW = 854, PH = 500;
/**
 * The frame's markup is registered once under the id whirl and each call only refers to it, which
 * keeps the string short when several whirlpools are drawn. Full opacity is left unwritten.
 */
const whirl = (x, y, s, a = 1) => { L.def("whirl", `<g id="whirl">${inside("effects/frames/nautilusbuddy", "wh")}</g>`); return `<use href="#whirl" transform="${at(x, y, s)}"${a < 1 ? ` opacity="${a}"` : ""}/>`; };

/**
 * show has to be a function: its figures and filters are then drawn after L.begin() has run for
 * this picture. The entries of lines are spaced 37 apart around 119, so two of them fall at 100.5
 * and 137.5. watched counts the videos seen, out of three.
 */
function screen({ pet, name, lines, watched, pay, show }) {
  L.begin();
  let s = behind(W, H);
  // The left 284 of the panel stays empty for the tank, and 38 remain at the right, which gives a
  // column 532 wide.
  const RX = 284, RW = PW - RX - 38;
  // ---- what it can do
  let body = g("skill_explain", L.well(RX, 64, RW, 110, 24) + lines.map((t, i) => txt(RX + RW / 2, 119 + (i - (lines.length - 1) / 2) * 37, t, 28, { fill: INK, body: 1 })).join(""));
  // ---- one reward for every video, and the pet at the end
  const cw = 112, step = 127, y0 = 256, px = RX + 3 * step + 6;
  body += g("getCondition", L.videoBadge(RX + 24, 212, 44) + txt(RX + 58, 212, "观看视频", 28, { fill: INK, anchor: "start" }) + txt(RX + 184, 212, "×3", 36, { fill: "#8149D8", anchor: "start", id: "conditionCount" }));
  // Each watched video lengthens the green bar by one step of 127. With one watched it is 141 long
  // and ends behind the second cell, because the cells are painted over the track. With none
  // watched a stub of 14 would remain.
  body += g("track", rect(RX + 20, y0 + 46, 3 * step + 40, 18, 9, "#A9C8E4") + rect(RX + 20, y0 + 48, 3 * step + 40, 16, 8, "#C4DAEE") + rect(RX + 20, y0 + 46, watched * step + 14, 18, 9, lg("tr-on", [[0, "#9BEF7C"], [1, "#3BB04E"]])) + rect(RX + 26, y0 + 49, watched * step, 5, 2.5, "#fff", 'opacity=".5"'));
  // Cells below watched turn to the common colours, fade their shell and receive a tick; the
  // others stay purple.
  body += g("reward", [0, 1, 2].map((i) => g("petReward", L.cell(0, 0, cw, i < watched ? "common" : "epic", { inner: g("", L.shell(cw / 2, 43, 64), "", i < watched ? 'opacity=".45"' : "") + txt(cw / 2, 85, "500", 29, { stroke: i < watched ? "#4C6078" : HUES.purple[4], sw: 5 }) + (i < watched ? g("isGet", circle(0, 2, 23, "#1B6B31") + circle(0, 0, 23, "#fff") + circle(0, 0, 19, lg("btn-green-normal", [[0, HUES.green[0]], [0.42, HUES.green[1]], [1, HUES.green[2]]])) + glyph("check", 0, 0, 36, "#1B6B31"), at(cw / 2, 45)) : "") }), at(RX + i * step, y0))).join(""));
  body += g("prize", circle(66, 58, 100, rg("pz", [[0, "#FFF3B8", 1], [0.6, "#FFE27A", 0.5], [1, "#FFC533", 0]], [0.5, 0.5, 0.5])) + L.cell(0, -6, 134, "legend", { inner: figure(`pets/${pet}buddy`, 67, 64, 0.9) }), at(px, y0 - 4));
  s += L.dialog(X, Y, PW, PH, undefined, { id: "bgFrame", body });
  s += g("petName", L.ribbon(0, 0, 330, name, { h: 76, size: 48, name: "yellow", tail: 40 }), at(X + RX + RW / 2, Y - 36));
  // Placed in picture coordinates and after the dialog, so the tank can overlap the panel's left
  // edge.
  s += g("", tank(show(), pet !== "starfish"), at(372, 368));
  const count = (x, hue) => txt(x, 45, `(${watched}/3)`, 36, { stroke: HUES[hue][4], sw: 7, id: "lbl_curGetCount" });
  // The width decides the size of the contents: above 350 the larger badge, text and offsets are
  // used. Of the two widths passed below, 380 takes the large set and 320 the small one.
  const get = (w) => button(0, 0, w, 102, "purple", { id: "btn_get", r: 38, extra: L.videoBadge(w / 2 - (w > 350 ? 122 : 110), 46, w > 350 ? 60 : 52) + txt(w / 2 - (w > 350 ? 30 : 28), 46, "领取", w > 350 ? 46 : 42, { stroke: HUES.purple[4], sw: 8, drop: true }) + count(w / 2 + (w > 350 ? 82 : 74), "purple") });
  // Both layouts are centred on 880. With payment, 320 and 206 plus a gap of 14 make 540, so the
  // group starts 270 to the left; a lone button of 380 starts 190 to the left.
  s += g("btnLayout", pay ? get(320) + g("", button(0, 0, 206, 102, "yellow", { id: "btn_pay", r: 38, label: "6元购买", size: 38 }), at(334, 0)) : get(380), at(X + RX + RW / 2 - (pay ? 270 : 190), 554));
  return L.doc(W, H, s);
}

// both figures' places are those of the preview's table: the pet 150 below the middle, the whirlpool risen to 150 above it
const red = () => L.def("red", '<filter id="red" x="-20%" y="-20%" width="140%" height="140%"><feColorMatrix values="1 0 0 0 .06 0 .42 0 0 0 0 0 .42 0 0 0 0 0 1 0"/></filter>');
/**
 * A hit figure is tinted by a filter that keeps its red, slightly raised, and cuts green and blue
 * to 42 percent. The filter is registered only when a hit figure asks for it.
 */
const sub = (x, y, r, hit) => g("", g("", figure("monsters/sub", 0, 0), "", hit ? `filter="${red()}"` : ""), at(x, y, 0.92, r));
/**
 * The order inside show gives the depth: a large faint whirlpool, the two subs, then a smaller
 * solid whirlpool over them and the pet last.
 */
const nautilus = screen({ pet: "nautilus", name: "鹦鹉螺", lines: ["发动多个漩涡，吸住敌人", "并造成大量伤害"], watched: 1,
  show: () => [[-8, 70, 15, 0.8], [14, 20, 11, 0.7], [-12, -24, 9, 0.6], [20, -58, 13, 0.7]].map(([x, y, r, a]) => bubble(x, y, r, a)).join("") + whirl(0, -142, 1, 0.45) + sub(-104, -112, 24) + sub(106, -122, -140, true) + whirl(0, -142, 0.7) + figure("pets/nautilusbuddy", 0, 142, 1.12) });
// six rounded points in a ring of light
const six = (r) => Array.from({ length: 12 }, (_, i) => { const t = (i * 30 * Math.PI) / 180, q = i % 2 ? r * 0.6 : r; return `${i ? "L" : "M"}${n(Math.sin(t) * q)} ${n(-Math.cos(t) * q)}`; }).join("") + "Z";
/**
 * The glow reaches 1.3 times r and the dotted ring 1.08 times, so for r = 132 they lie at about
 * 172 and 143, outside the star's points. The same outline is stroked twice, wide and then narrow,
 * to give it a bright core.
 */
const hexagram = (r) => g("hexagram", circle(0, 0, r * 1.3, rg("hx", [[0, "#FFF3A8", 0.9], [0.7, "#FFC533", 0.35], [1, "#FFC533", 0]], [0.5, 0.5, 0.5])) + circle(0, 0, r * 1.08, "none", 'stroke="#FFE27A" stroke-width="4" stroke-dasharray="3 13" stroke-linecap="round"') +
  path(six(r), rg("hx2", [[0, "#FFFBE0", 0.85], [1, "#FFC533", 0.5]], [0.5, 0.5, 0.5]), 'stroke="#FFC533" stroke-width="16" stroke-linejoin="round" stroke-opacity=".6"') + path(six(r), "none", 'stroke="#FFFBE0" stroke-width="6" stroke-linejoin="round"'));
/**
 * pay adds the purchase button and thereby selects the narrower video button.
 */
const starfish = screen({ pet: "starfish", name: "海星", lines: ["发动六芒星阵法，经过阵法的", "敌人将会受到大量伤害"], watched: 2, pay: true,
  show: () => g("", hexagram(132), at(0, -20)) + sub(-96, -160, 20, true) + sub(112, 96, -160, true) + figure("pets/starfishbuddy", 0, -20, 1.05) });

export default { "super-pet": nautilus, "super-pet-star": starfish };
