// One gift pack: what jumps out of the box, what else is in it, and the price. A family of packs has toggles for its levels.
import * as L from "./src/lib.mjs";
import { behind } from "./src/room.mjs";
import { hand } from "./src/figures.mjs";
import { beams, gold, shells } from "./src/props.mjs";
import { claw, fit, halo, put, spark } from "./src/props-offers.mjs";
const { g, at, rect, circle, ell, path, txt, button, lg, mix, HUES, RARITY, R: n } = L;
/**
 * X centres the dialog, (1334 - 1142) / 2 = 96. SW is the width of the stage at its left.
 */
const W = 1334, H = 750, X = 96, Y = 104, PW = 1142, PH = 574, SW = 452;

// ---- the box: the surprise stands between its two halves; 0,0 is the middle of the floor under it
const box = ([li, fa, lo, de], tape) => {
  // The path is the right lid, and m = -1 mirrors it into the left one. The pivot is multiplied by
  // m as well, giving -140 or 140, so it is stated in the box's own coordinates and not in the
  // mirrored ones. Gradient ids take the colour without its #, so boxes of different colours get
  // different ids.
  const lid = (m) => g(`lid-${m < 0 ? "left" : "right"}`, path("M128 -150L196 -214Q206 -222 216 -212L232 -196Q240 -186 230 -178L152 -112Z", de, 'transform="translate(0 5)"') + path("M128 -150L196 -214Q206 -222 216 -212L232 -196Q240 -186 230 -178L152 -112Z", lg(`bx-lid-${fa.slice(1)}`, [[0, li], [1, fa]])) + path("M140 -148L204 -206", "none", 'stroke="#fff" stroke-width="6" stroke-linecap="round" opacity=".55"'), m < 0 ? "scale(-1 1)" : "", `data-pivot="${140 * m} -132"`);
  // Returned as two drawings because the caller puts the surprise between them: the back holds the
  // floor shadow, the lids, the dark opening and the glow, the front hides the lower end of
  // whatever rises out.
  return [
    g("box-back", ell(0, 2, 178, 24, "#1B0E4A", 'opacity=".4"') + lid(-1) + lid(1) + path("M-142 -150H142L128 -100H-128Z", mix(de, "#1B0E4A", 0.35)) + halo(0, -146, 150, "#FFF6C4", 0.95)),
    g("box-front", path("M-134 -128H134L124 -12Q122 0 108 0H-108Q-122 0 -124 -12Z", de, 'transform="translate(0 6)"') + path("M-134 -128H134L124 -12Q122 0 108 0H-108Q-122 0 -124 -12Z", lg(`bx-${fa.slice(1)}`, [[0, li], [0.35, fa], [1, lo]])) + path("M-118 -108L-110 -22", "none", 'stroke="#fff" stroke-width="9" stroke-linecap="round" opacity=".3"') +
      path("M-28 -128H28L25 0H-25Z", lg(`bx-t-${tape[1].slice(1)}`, [[0, tape[0]], [0.5, tape[1]], [1, tape[2]]])) + rect(-152, -152, 304, 42, 14, de, 'transform="translate(0 5)"') + rect(-152, -152, 304, 42, 14, lg(`bx-r-${fa.slice(1)}`, [[0, mix(li, "#FFFFFF", 0.35)], [0.4, fa], [1, lo]])) + rect(-31, -154, 62, 46, 8, lg(`bx-t-${tape[1].slice(1)}`, [])) + rect(-138, -147, 96, 9, 4.5, "#fff", 'opacity=".5"') +
      L.g("", starAt(0, -62))),
  ];
};
/**
 * Ten corners 36° apart, with radii 28 and 14 in turn, give five points; the -90 puts the first
 * corner straight up at 0,-28. box can use this constant although it is declared later, because
 * box first runs when the export at the end calls screen.
 */
const starAt = (x, y) => { const p = Array.from({ length: 10 }, (_, i) => { const a = (i * 36 - 90) * Math.PI / 180, q = i % 2 ? 14 : 28; return `${i ? "L" : "M"}${n(x + Math.cos(a) * q)} ${n(y + Math.sin(a) * q)}`; }).join("") + "Z"; return path(p, "#B96A00", 'transform="translate(0 4)" stroke="#B96A00" stroke-width="9" stroke-linejoin="round"') + path(p, "#FFF3B8", 'stroke="#FFF3B8" stroke-width="8" stroke-linejoin="round"'); };

// ---- the festival's night: the full moon's light on clouds and pagodas; x, y is the stage's upper left corner
/** A lantern on its string, which begins at x, y. */
const lantern = (x, y, s) => {
  // k is the control point, not the width: the curve reaches only three quarters of it, so 46
  // bulges to 34.5 and stays inside the body's half width of 43.
  const rib = (k) => path(`M0 -33C${k} -30 ${k} 30 0 33`, "none", 'stroke="#B3201F" stroke-width="3" opacity=".4"');
  // The drawing's 0,0 is the middle of the body and the string starts 84 above it, hence the shift
  // by 84 * s: at scale 1.05 that is 88.2, which brings the string's top exactly to y. The lower
  // cap names gf-cap with an empty list of stops, since the upper cap gives them just before.
  return g("", halo(0, 0, 80, "#FFB84D", 0.75) + path("M0 -84V-36", "none", 'stroke="#F7C65B" stroke-width="3.4"') +
    path("M0 44V62M-7 44L-8 70M7 44L8 70M0 62V78", "none", 'stroke="#FFC94A" stroke-width="4" stroke-linecap="round"') + ell(0, 0, 43, 34, "#A31828", 'transform="translate(0 4)"') + ell(0, 0, 43, 34, L.rg("gf-lantern", [[0, "#FFE9A0"], [0.35, "#FFA24A"], [0.75, "#F2493F"], [1, "#CF2838"]], [0.5, 0.55, 0.6])) + [-46, -22, 22, 46].map(rib).join("") +
      rect(-19, -42, 38, 12, 5, lg("gf-cap", [[0, "#FFEFA8"], [0.5, "#FFC533"], [1, "#E08A00"]])) + rect(-19, 31, 38, 12, 5, lg("gf-cap", [])) + ell(-20, -14, 9, 6, "#fff", 'opacity=".6" transform="rotate(-32 -20 -14)"'), at(x, y + 84 * s, s));
};
const cloud = (x, y, s, fill, o) => g("", path("M-92 18C-112 18 -112 -10 -88 -10C-86 -34 -50 -40 -38 -20C-26 -50 26 -48 34 -18C50 -32 80 -22 78 -2C104 -6 108 18 90 18Z", fill), at(x, y, s), `opacity="${o}"`);
/**
 * Four storeys narrow by 11 each, from 62 to 29, on a step of 42. A roof peaks 48 above its
 * storey's base line, so the next wall, which starts 40 above, overlaps it by 8 and leaves no gap.
 * The spire starts at -172, just inside the top roof at -174.
 */
const pagoda = (x, y, s, fill) => g("", [0, 1, 2, 3].map((i) => { const w = 62 - i * 11, h = -i * 42; return rect(-w * 0.62, h - 34, w * 1.24, 36, 3, fill) + path(`M${-w - 14} ${h - 26}C${-w + 4} ${h - 30} ${-w * 0.7} ${h - 38} ${-w * 0.55} ${h - 48}H${w * 0.55}C${w * 0.7} ${h - 38} ${w - 4} ${h - 30} ${w + 14} ${h - 26}L${w + 6} ${h - 20}H${-w - 6}Z`, fill) + [-0.3, 0.3].map((k) => rect(w * k - 5, h - 18, 10, 14, 4, "#FFD98A")).join(""); }).join("") + path("M-4 -172L0 -214L4 -172Z", fill), at(x, y, s));
const night = (x, y, w, h, foot) => {
  // The stars are offsets from the stage's corner, while moonlight, pagodas and floor hang on
  // foot, the floor's level.
  const cx = x + w / 2, stars = [[38, 150, 5], [92, 112, 3], [150, 42, 4], [206, 78, 3], [262, 34, 5], [306, 92, 3], [352, 176, 4], [414, 214, 3], [28, 238, 3], [236, 132, 2.5], [424, 132, 4], [66, 60, 3]];
  // Painted from far to near: the last two clouds hide the feet of the pagodas, and the floor
  // covers the clouds' lower edge. The floor is up to 660 wide on a stage of 452, so it relies on
  // the clip that screen puts around it.
  return rect(x, y, w, h, 0, lg("gf-night", [[0, "#1B1760"], [0.38, "#3D2E9C"], [0.68, "#8A4BB8"], [0.86, "#F08BA0"], [1, "#FFC58A"]])) + stars.map(([a, b, r]) => spark(x + a, y + b, r * 1.7)).join("") + halo(cx, foot - 230, 270, "#FFE9A8", 0.85) +
    cloud(x + 52, y + 300, 1.05, "#C9A4F0", 0.5) + cloud(x + 410, y + 268, 1.2, "#C9A4F0", 0.45) + pagoda(x + 62, foot + 2, 1, "#4A2A86") + pagoda(x + 408, foot + 4, 0.78, "#5A3596") + cloud(x + 30, foot - 6, 1.3, "#F7C3D6", 0.75) + cloud(x + 424, foot - 2, 1.4, "#F7C3D6", 0.75) +
    ell(cx, foot + 46, 330, 72, "#5B1F6B") + ell(cx, foot + 36, 290, 56, "#FFC94A") + ell(cx, foot + 33, 282, 52, lg("gf-floor", [[0, "#D8435A"], [1, "#9A2456"]]));
};
/** The game hangs the first one up several times, and each sways. */
const lanterns = (x, y) => g("lantern", lantern(x + 62, y, 1.05)) + lantern(x + 148, y, 0.62) + lantern(x + 388, y, 0.96) + lantern(x + 318, y, 0.7);
/**
 * A closed outline of 72 points, 5° apart. The cosine of ten times the angle makes ten scallops,
 * with the radius swinging between about 24.6 and 29.4; 0.94 flattens the cake slightly.
 */
const crust = `${Array.from({ length: 72 }, (_, i) => { const a = i * 5 * Math.PI / 180, q = 27 + 2.4 * Math.cos(a * 10); return `${i ? "L" : "M"}${n(Math.cos(a) * q)} ${n(Math.sin(a) * q * 0.94)}`; }).join("")}Z`;
/**
 * The petals are one ellipse, 9 above the middle, turned about 0,0 in steps of 60°.
 */
const mooncake = (x, y, s, r) => g("", path(crust, "#96480F", 'transform="translate(0 6)"') + path(crust, L.rg("gf-cake", [[0, "#FFE2A0"], [0.6, "#F2AE4E"], [1, "#D07A22"]])) + circle(0, 0, 19, "none", 'stroke="#B8641A" stroke-width="3" opacity=".7"') + [0, 60, 120, 180, 240, 300].map((a) => ell(0, -9, 4.6, 7, "#C9741F", `transform="rotate(${a})" opacity=".8"`)).join("") + circle(0, 0, 4, "#FFE9B0"), at(x, y, s, r));

/**
 * Each pack becomes a document of its own, with begin before its first drawing call and doc after
 * its last. That is why a pack carries its pictures as functions: strings would already be drawn
 * while the pack's literal is evaluated, before begin has run.
 */
function screen(pack) {
  L.begin();
  let s = behind(W, H);
  // ---- left: the stage, a window in the frame; what is on show reaches over its edge
  const [hi, mid, lo] = pack.stage, SX = 13, SY = 17, SH = PH - 37, cx = SX + SW / 2, foot = SY + SH - 50;
  // The clip rounds the two left corners by 27 to follow the frame and leaves the right side
  // straight against the rewards. The lanterns are joined on after the closing tag, so the clip
  // does not cut them. Coordinates here are the dialog's own, not the page's.
  const stage = `<g id="stage" clip-path="${L.def("gf-clip", `<clipPath id="gf-clip"><path d="M40 17H${SX + SW}V${SY + SH}H40Q13 ${SY + SH} 13 ${SY + SH - 27}V44Q13 17 40 17Z"/></clipPath>`)}">` + (pack.isNight ? night(SX, SY, SW, SH, foot) : rect(SX, SY, SW, SH, 0, lg("gf", [[0, lo], [0.55, mid], [1, hi]])) + g("stage-beams", beams(cx, foot - 170, 520, 16, "#FFFFFF", 0.34)) + halo(cx, foot - 190, 250, "#FFF3C4", 0.8) + ell(cx, foot + 34, 300, 62, lo, 'opacity=".55"') + ell(cx, foot + 22, 250, 44, hi, 'opacity=".8"')) + "</g>" + (pack.isNight ? lanterns(SX, SY) : "");
  const [back, front] = box(pack.box, pack.tape);
  // The order makes the illusion: back of the box, surprise, front, then the things scattered on
  // the floor. Both halves need the same place, foot + 6, or the box comes apart.
  const show = g("preview", g("", back, at(cx, foot + 6)) + pack.show(cx, foot) + g("", front, at(cx, foot + 6)) + g("scattered", pack.before(cx, foot)));
  // ---- right: the rewards, the price, the button
  const RX = SX + SW + 28, RW = PW - RX - 42, top = pack.groups ? 148 : 64;
  let right = "";
  // The width is shared out for exactly three toggles: (607 - 16) / 3 = 197, and 6 + 3 × 197 + 2 ×
  // 2 = 601 leaves 6 on the right as on the left. Only the chosen one is a button; the others are
  // plain text with the same kind of id.
  if (pack.groups) right += g("groupBtns", L.well(RX, 58, RW, 66, 24) + pack.groups.map((name, i) => { const w = (RW - 16) / 3, on = i === pack.group; return on ? button(RX + 6 + i * (w + 2), 62, w, 58, "yellow", { id: `toggle-${i}`, r: 22, label: name, size: 29 }) : g(`toggle-${i}`, txt(RX + 6 + i * (w + 2) + w / 2, 90, name, 27, { fill: "#4C6D90" })); }).join(""));
  // Up to three rewards get large cards in one row; from four on, the cards shrink so that two
  // rows fit above the price.
  const many = pack.rewards.length > 3, cw = many ? 170 : 216, ch = many ? 160 : 236, gap = many ? 14 : 24;
  // Each row is centred by its own count. With five rewards the second row holds two: 2 × 184 - 14
  // = 354 wide, starting at 493 + 303.5 - 177 = 619.5. The count for the second row is all that is
  // left after three, so this holds for at most six. hue knows only rare, epic and legend; another
  // rarity would fail at hue[4].
  right += g("rewards", pack.rewards.map(([rar, pic, name], i) => { const inRow = i < 3 ? Math.min(3, pack.rewards.length) : pack.rewards.length - 3, x = RX + RW / 2 - (inRow * (cw + gap) - gap) / 2 + (i % 3) * (cw + gap), y = top + Math.floor(i / 3) * (ch + gap), c = RARITY[rar], hue = { rare: HUES.blue, epic: HUES.purple, legend: HUES.yellow }[rar];
    return g(`giftRewardItem-${i}`, L.shadow(0, 0, cw, ch, 24, 0.06) + rect(0, 0, cw, ch, 24, c[2]) + rect(1.5, 1, cw - 3, ch - 8, 23, lg(`rar-${rar}`, [[0, c[0]], [0.5, c[1]], [1, mix(c[1], c[2], 0.35)]])) + rect(8, 8, cw - 16, ch - 23, 17, L.rg(`rarf-${rar}`, [[0, "#fff"], [0.4, c[3]], [1, c[4]]], [0.5, 0.4, 0.65])) +
      pic(cw / 2, (ch - 44) / 2 + (many ? 3 : 4), many ? 102 : 150) + txt(cw / 2, ch - (many ? 34 : 42), name, many ? 23 : 36, { stroke: hue[4], sw: many ? 5.5 : 7 }), at(x, y)); }).join(""));
  const by = PH - 148;
  // With a sale period the old price moves up by 24 to make room for the time strip. The
  // strike-through and the centre it turns about must move by the same amount.
  right += g("price", txt(RX + 92, by + (pack.window ? 24 : 48), `原价${pack.old}元`, 31, { fill: "#4C6D90" }) + rect(RX + 10, by + (pack.window ? 23 : 47), 164, 4.5, 2, "#F04B4B", `opacity=".85" transform="rotate(-4 ${RX + 92} ${by + (pack.window ? 25 : 49)})"`) + (pack.window ? g("lbl_time", rect(RX, by + 60, 184, 36, 18, "#23568C") + L.emoji("alarm-clock", RX + 22, by + 77, 30) + txt(RX + 106, by + 78, pack.window, 19, { body: 1, fill: "#FFE9A8" })) : ""));
  const bx = RX + 210, bw = RW - 210;
  // Flattens the glow to half its height about its own middle, by + 52 = 478: the two translates
  // bring that line to 0 and back, so the top goes from 268 to 373. Scaling alone would pull the
  // whole glow up the page. It depends on the halo's markup containing a circle, and only the
  // first one is changed.
  right += g("buy", halo(bx + bw / 2, by + 52, 210, "#FFE27A", 0.8).replace("<circle", `<circle transform="translate(0 ${by + 52}) scale(1 .5) translate(0 ${-by - 52})"`) + button(bx, by, bw, 106, "yellow", { id: "btn_buy", r: 40, label: `${pack.price}元`, size: 58 }));
  s += L.dialog(X, Y, PW, PH, undefined, { id: "bgFrame", close: false, body: stage + right });
  // The preview is drawn after the dialog, moved by the same X, Y, so that it can reach over the
  // frame.
  s += g("", show, at(X, Y)) + L.ribbon(X + RX + RW / 2, Y - 38, 400, pack.name, { id: "title", h: 78, size: 48, tail: 44 });
  s += L.roundBtn(X + PW - 12, Y + 10, 31, "red", { id: "btn_close", icon: "close" }) + hand(X + bx + bw - 62, Y + by + 66, 0.86, -30);
  return L.doc(W, H, s);
}
const coral = ["#FFB38A", "#FF7A59", "#E54B47", "#97262C"], tape = ["#FFF0A0", "#FFC533", "#F09A0A"];
/**
 * Makers of reward entries: rarity, picture function and caption. screen calls the picture with a
 * centre and a size, and s / 122 turns that size into a scale, so 102 gives about 0.84 and 150
 * about 1.23.
 */
const T = (file, name) => ["epic", (x, y, s) => claw(file, x, y, s * 1.3, s), name], S = (v) => ["rare", (x, y, s) => shells(x, y + 2, 3, s / 122), `×${v}`], G = (v) => ["legend", (x, y, s) => gold(x, y, 3, s / 122), `×${v}`];
export default {
  gift: screen({
    name: "获得喷火龙", stage: ["#7FD8FA", "#4B7FE0", "#3A46B8"], box: coral, tape, price: 5, old: 10, window: "4.18-5.18",
    // x and y are the middle of the stage and its floor level. At y - 72 the figure's origin lies
    // behind the box front, which covers about y - 146 to y + 6.
    show: (x, y) => put("tentacles/dragon", x, y - 72, 2.1, { id: "skel" }),
    before: (x, y) => [[-150, 8, 1.1, -14], [-188, 22, 0.9, 12], [160, 12, 1.15, 16]].map(([a, b, k, r]) => g("", L.coin(0, 0, 48), at(x + a, y + b, k, r))).join("") + g("", L.shell(0, 0, 48), at(x + 122, y + 26, 1, -12)) + spark(x - 176, y - 330, 20) + spark(x + 182, y - 300, 15) + spark(x - 196, y - 180, 11),
    rewards: [T("dragon", "喷火龙×1"), T("narwhal", "独角鲸×1"), T("pelican", "鹈鹕×1"), S(2500), G(1000)],
  }),
  "gift-levels": screen({
    name: "支援礼包B", stage: ["#E7C6FF", "#9F6AF0", "#5D2DAF"], box: ["#A6E4FF", "#3FA9F0", "#1E72C8", "#0E3F86"], tape, price: 5, old: 8, groups: ["礼包A", "礼包B", "礼包C"], group: 1,
    // Each row is offset, scale and turn. The index picks the kind: 1, 3 and 4 are coins, 0 and 2
    // are shells.
    show: (x, y) => [[-96, -392, 1.25, -18], [8, -424, 1.5, 10], [104, -384, 1.2, 22], [-34, -352, 1.05, 8], [62, -338, 0.95, -14]].map(([a, b, k, r], i) => g("", i === 1 || i > 2 ? L.coin(0, 0, 48) : L.shell(0, 0, 48), at(x + a, y + b, k, r))).join("") + fit("icons/icon4", x, y - 218, 250) + fit("icons/icon8", x - 66, y - 178, 158, 158, { rot: -14 }) + fit("icons/icon8", x + 68, y - 174, 158, 158, { rot: 14 }),
    before: (x, y) => [[-168, 14, 1.15, -14], [172, 8, 1.1, 16]].map(([a, b, k, r]) => g("", L.coin(0, 0, 48), at(x + a, y + b, k, r))).join("") + g("", L.shell(0, 0, 48), at(x + 136, y + 26, 1.1, -12)) + g("", L.shell(0, 0, 48), at(x - 130, y + 30, 1, 16)) + spark(x - 176, y - 330, 20) + spark(x + 182, y - 300, 16),
    rewards: [S(3500), G(8000)],
  }),
  "gift-festival": screen({
    name: "中秋送礼", isNight: true, stage: ["#FFC58A", "#8A4BB8", "#1B1760"], box: ["#8EE0D0", "#2FA79B", "#157A7C", "#0A4656"], tape, price: 5, old: 10,
    // Keep this near the moonlight that night paints around foot - 230, or the head leaves its
    // glow.
    show: (x, y) => put("heads/fullmoon", x, y - 222, 1.7, { id: "skel" }),
    before: (x, y) => mooncake(x - 158, y + 12, 1.15, -8) + mooncake(x - 108, y + 28, 0.95, 14) + mooncake(x + 166, y + 14, 1.1, 10) + g("", L.coin(0, 0, 48), at(x + 120, y + 30, 1, -12)) + spark(x - 104, y - 334, 16) + spark(x + 184, y - 236, 14),
    rewards: [["legend", (x, y, s) => put("heads/fullmoon", x, y, s / 190), "满月"], S(1800), G(2000)],
  }),
};
