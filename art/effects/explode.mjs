// Explosions and hits, drawn at their height. Parts from the back to the front; "flash" comes first in time.
import { around, at, ball, cloud, down, drop, ell, flash, flat, glow, halo, lightning, limb, line, list, part, poly, puff, ring, ripple, shard, shine, smooth, solid, spark, sparkle, star, thrown, turn } from "./src/bits.mjs";
import { figure } from "../figures/street/src/kit.mjs";
import { each, within } from "../src/pictures.mjs";

/**
 * The point given to part doesn't move the drawing, which has its own coordinates: the stem of
 * explosion_nuke already reaches y 166 with its point at 0,150. Parts that use O share this one
 * array, so don't write to it.
 */
const O = [0, 0];
/**
 * Three balls, the largest first because later parts lie in front; for r 86 the radii are 86,
 * 63.64 and 37.84. The result is a list, which explosion_rich nests in its own.
 */
const fire = (r) => [part("fire", O, ball(r, "blaze", 10)), part("blaze", O, ball(r * 0.74, "flare", 9, 16)), part("core", O, ball(r * 0.44, "core", 8, 30))];

/**
 * Smoke comes before fire, so the ball of 86 covers the inner side of the puffs that lie around it
 * at 92.
 */
const explosion_rich = () => [
  part("flash", O, flash(150)), part("ring", O, ring(148)),
  thrown("smoke", around(7, 92, 20), puff(36)), fire(86),
  thrown("star", around(6, 118, 44), sparkle(17)), thrown("shard", around(6, 136, 12), shard("violet", 1.15)),
];

/**
 * Both stars get 13 as their third number; change it in both, or the inner star no longer repeats
 * the outer one.
 */
const explosion_daddy = () => [
  part("flash", O, flash(200)), part("ring", O, ring(198)), thrown("smoke", around(9, 134, 4), puff(44)),
  part("spikes", O, solid(star(150, 0.66, 13, 6), "blaze", 12)), part("spikes-inner", O, solid(star(116, 0.68, 13, 5), "flare", 10)), part("core", O, ball(62, "core", 9)),
  thrown("star", around(7, 158, 30), sparkle(20)), thrown("shard", around(8, 176, 8), shard("plum", 1.4)),
];

/** A mushroom cloud; it stands on 0,150. */
const explosion_nuke = () => [
  part("flash", [0, -40], halo(0, -40, 215, "#F8FFD0", 0.8)), part("ring", [0, 140], at(0, 140, [1, 0.24], 0, () => ripple(215, "#7CC42C", 40))),
  thrown("foot-back", [[-104, 140, 0.9], [104, 140, 0.9], [-52, 128, 1], [52, 128, 1]], puff(44, "soot", 7)),
  part("stem", [0, 150], solid(smooth([[-34, -40], [-28, 30], [-40, 96], [-74, 152], [0, 166], [74, 152], [40, 96], [28, 30], [34, -40]], true, 0.15), "blaze", 12, flat(smooth([[-16, -40], [-12, 40], [-20, 110], [-34, 170], [34, 170], [20, 110], [12, 40], [16, -40]], true, 0.15), "#FFD740"))),
  thrown("foot", [[-76, 154, 1], [76, 154, 1], [-26, 160, 1.05], [30, 162, 1]], puff(36, "puff", 7)),
  part("collar", [0, 10], at(0, 16, [1, 0.36], 0, () => solid(cloud(72, 12), "flare", 9))),
  part("cap", [0, -64], at(0, -64, [1.34, 0.96], 0, () => ball(92, "blaze", 11))),
  part("cap-light", [0, -72], at(0, -74, [1.34, 0.9], 0, () => ball(68, "flare", 10, 12))),
  part("cap-core", [0, -80], at(0, -82, [1.34, 0.86], 0, () => ball(40, "toxic", 9, 24))),
  part("skull", [0, -80], at(0, -80, 1, 0, () => flat(smooth([[0, -29], [25, -20], [29, 2], [19, 14], [15, 27], [-15, 27], [-19, 14], [-29, 2], [-25, -20]]), "#FFFBE0") + flat(ell(-10.5, 0, 7.6, 9) + ell(10.5, 0, 7.6, 9) + poly([[0, 7], [4.5, 15], [-4.5, 15]], 1), "#2C5A2A") + line("M-6 20L-6 26M0 20L0 26M6 20L6 26", "#2C5A2A", 2.6))),
  thrown("star", [[-150, -98, 1], [150, -108, 1.1], [-126, 26, 0.8], [128, 20, 0.9], [0, -186, 0.9]], sparkle(19, "toxic")),
];

/** Dust of a building that comes down; it rises from the ground at 0,0. */
const smoke = () => [
  thrown("back", [[-66, -58, 1.1], [0, -92, 1.25], [68, -62, 1.1]], puff(50, "dust", 7)),
  thrown("front", [[-112, -26, 0.9], [110, -28, 0.92], [-52, -30, 1.12], [54, -30, 1.1], [0, -36, 1.15]], puff(42, "dust", 7)),
  thrown("brick", [[-96, -104, 1, 20], [88, -118, 1.1, 60], [-30, -156, 0.9, 10], [132, -80, 0.8, 80], [-142, -74, 0.8, 40]], (i) => solid(poly([[-12, -7], [12, -7], [12, 7], [-12, 7]], 2.5), i % 2 ? "coral" : "orange", 2.4)),
];

/** An egg that bursts on its target. */
const egg = () => {
  // s moves the piece to the left (-1) or right (1) but doesn't mirror it, so lean has to turn it:
  // 122 and -122 tip the halves past lying flat, with their openings towards the middle. The sand
  // oval comes first and shows as the inside behind the jagged edge.
  const half = (s, lean) => at(s * 84, -52, 1.06, lean, () => solid(ell(0, 0, 37, 13), "sand", 3) + solid(poly([[-38, 2, 1], [-26, 12, 2], [-15, 3, 2], [-2, 14, 2], [11, 3, 2], [24, 12, 2], [38, 1, 1], [33, 30, 18], [0, 54, 28], [-33, 30, 18]], 2), "cream", 4.4, flat(ell(-12, 26, 3) + ell(13, 22, 2.6) + ell(2, 38, 2.4), "#F0A888", 0.8)));
  // The points of the shells repeat the x that half uses, -84 and 84, so change them together.
  return [part("flash", O, flash(112)), part("white", O, solid(cloud(78, 8, 1.5, 10), "white", 7)), part("yolk", [0, 4], solid(ell(0, 4, 38, 36), "flare", 6) + shine(-14, -10, 9, 5, -34, 0.95)),
    part("shell-left", [-84, -50], half(-1, 122)), part("shell-right", [84, -50], half(1, -122)), thrown("drop", around(6, 104, 30, 0.8), drop(10, "flare")), thrown("bit", around(5, 112, 0), shard("cream", 0.8))];
};

/** Electricity that holds whoever is in it; play the three nets in turn. */
const zappersection_missile = () => {
  // Six bolts outwards and four along the rim, joined into one string. With from 20 and i 1 a bolt
  // runs from radius 38 at 80 degrees to radius 126 at 96. The rim bolts span 66 of each 90
  // degrees, which leaves gaps of 24.
  const net = (from) => list(6, (i) => [turn(38, from + i * 60), turn(112 + (i % 2) * 14, from + i * 60 + 16)]).map(([a, b], i) => lightning(a, b, 9, "#FFE24A", i % 2 ? 1 : -1)).join("") + list(4, (i) => lightning(turn(118, from + i * 90 + 8), turn(118, from + i * 90 + 74), 8, "#9BF4FF", -1)).join("");
  // The nets start 20 degrees apart, a third of the 60 between two bolts, so none repeats another.
  // The first has the slot but no look; i + 1 names the others net2 and net3. The glow is clear in
  // the middle, so whoever is held stays visible.
  return [part("glow", O, flat(ell(0, 0, 140), glow("charge", [[0, "#FFF", 0], [0.5, "#8AE6FF", 0.16], [0.8, "#5AC8FF", 0.5], [1, "#2E7CF0", 0]]))),
    [0, 20, 40].map((from, i) => part(`net-${i + 1}`, O, net(from), i ? { slot: "net", look: `net${i + 1}` } : { slot: "net" })), thrown("star", around(6, 128, 10), () => spark(0, 0, 15, "#FFF") + spark(0, 0, 8, "#FFE24A"))];
};

/**
 * The bolts start at radius 34, inside the heart of 46, and come after it, so no gap shows at
 * their roots. Joined into one string, they flicker together as one part.
 */
const jellyfish_explode = () => [
  part("flash", O, flash(134, "#9BFFE6")), part("ring", O, ring(136, "#2DBFA0")), part("splash", O, solid(cloud(82, 9, 1.46), "jelly", 9)), part("heart", O, ball(46, "pink", 8, 18)),
  part("bolts", O, list(5, (i) => lightning(turn(34, i * 72 + 16), turn(132, i * 72 + 22), 8)).join("")), thrown("drop", around(7, 118, 48, 0.9), drop(12, "jelly")), thrown("bead", around(4, 88, 10, 1), () => solid(ell(0, 0, 11), "pink", 2.6) + shine(-3, -4, 3, 2, -30, 0.9)),
];

/** A dog's bark that throws everything back, 200 px to each side. */
const skill_gouzi = () => {
  // Toes are x, y and lean, in mirrored pairs. Without the join, adding the array to a string
  // would put commas between them.
  const paw = () => solid(smooth([[0, -4], [15, 5], [18, 18], [8, 22], [0, 19], [-8, 22], [-18, 18], [-15, 5]]), "orange", 3) + [[-20, -6, -24], [-8, -18, -8], [8, -18, 8], [20, -6, 24]].map(([x, y, a]) => at(x, y, 1, a, () => solid(ell(0, 0, 6.6, 9), "orange", 2))).join("");
  // The largest ripple comes first, so the smaller ones lie over it. The paws sit at 174, between
  // ring-2 at 150 and ring-1 at 206.
  return [part("flash", O, flash(120)), part("ring-1", O, ripple(206, "#FF8A2E", 40)), part("ring-2", O, ripple(150, "#FFA01E", 30)), part("ring-3", O, ripple(98, "#FFB52E", 22)),
    thrown("paw", around(8, 174, 0, 0.98), paw), thrown("star", around(8, 118, 22), sparkle(12))];
};

/** A soft cloud that gathers or thins out. */
const skill_smoke = () => [
  thrown("back", around(5, 54, 0, 1), puff(38, "frost", 7)), part("middle", O, ball(48, "frost", 8)), thrown("wisp", around(5, 90, 36, 0.62), puff(28, "frost", 6)),
  thrown("star", [[-34, -78, 1], [62, -52, 0.8], [14, 70, 0.7]], () => spark(0, 0, 19)),
];

/** The golden bubble around the octopus. */
const skill_wukong = () => {
  const curl = (x, y, s, lean) => at(x, y, s, lean, () => solid(smooth([[-26, 8], [-23, -7], [-9, -14], [3, -9], [14, -13], [26, -3], [25, 9], [0, 13]]), "flare", 3) + line("M-14 4C-15 -5 -3 -6 -3 1C-3 5 -9 5 -9 1M8 5C7 -4 18 -5 18 1", "#FFF", 2.8, 0.9));
  // The fill rises from 0.05 opacity in the middle to 0.95 near the rim, so the octopus shows
  // through. The lean of a curl is also its angle on the rim, so all six sit alike on it; as one
  // part around O they turn together, while shine is a part of its own.
  return [part("bubble", O, flat(ell(0, 0, 150), glow("gold-bubble", [[0, "#FFE27A", 0.05], [0.7, "#FFE27A", 0.14], [0.9, "#FFD23C", 0.5], [0.975, "#FFF8C8", 0.95], [1, "#FF9E1C", 0.7]]))),
    part("band", O, line(ell(0, 0, 150), "#E07A0A", 5, 0.8) + line(ell(0, 0, 149), "#FFE680", 3)),
    part("clouds", O, list(6, (i) => { const [x, y] = turn(148, i * 60); return curl(x, y, 1, i * 60); }).join("")),
    part("shine", O, shine(-74, -92, 38, 13, -40, 0.85) + shine(-112, -44, 8, 13, 26, 0.75) + flat("M64 112C92 94 112 66 118 36C126 74 102 112 72 122Z", "#FFF", 0.35)),
    thrown("star", [[96, -104, 1], [-118, 70, 0.8], [126, 30, 0.6]], () => spark(0, 0, 22))];
};

/** The octopus strikes back. */
const retaliation = () => [
  part("flash", O, flash(160, "#FFB07A")), part("ring", O, ring(156, "#F04B4B")), part("spikes", O, solid(star(122, 0.5, 12, 3), "red", 9)), part("spikes-inner", O, solid(star(90, 0.54, 12, 3), "blaze", 8)), part("core", O, ball(46, "flare", 8) + flat(cloud(24, 7), "#FFFBE0")),
  thrown("shard", around(8, 142, 14), shard("steel", 1.25)), thrown("bolt", around(4, 104, 40, 1), sparkle(14)),
];

/** A beam that starts at 0,0 and reaches 400 px to the right. */
const skill_gangtiexia = () => {
  // h is the reach to each side of the middle line and tip the length of the rounding. The end
  // stays at x 400: with tip 40 the edges run straight to 360 and then bend to meet at 400,0.
  const bar = (h, tip) => `M0 ${-h}L${400 - tip} ${-h}C${400 - tip * 0.3} ${-h} 400 ${-h * 0.5} 400 0C400 ${h * 0.5} ${400 - tip * 0.3} ${h} ${400 - tip} ${h}L0 ${h}Z`;
  // Despite the name the stops go to down, so the colours change across the beam; the stops mirror
  // each other around 0.5 to keep both edges alike.
  const along = (id, stops) => down(id, stops);
  // O lies on the middle line of the beam, so a part that grows in y opens evenly to both sides.
  // The rings, squeezed to 0.34 in x, reach 56 and stand out over the beam of 33. The flare comes
  // later and hides the beam's straight end.
  return [part("glow", O, flat(bar(60, 70), along("beam-glow", [[0, "#FF5A24", 0], [0.3, "#FF7A3C", 0.5], [0.5, "#FFC53A", 0.8], [0.7, "#FF7A3C", 0.5], [1, "#FF5A24", 0]]))),
    part("beam", O, flat(bar(33, 40), along("beam-body", [[0, "#F04B4B"], [0.2, "#FF8A2E"], [0.5, "#FFE27A"], [0.8, "#FF8A2E"], [1, "#F04B4B"]]))), part("core", O, flat(bar(14, 20), "#FFFDF0")),
    thrown("ring", [[92, 0, 0.8], [182, 0, 0.9], [274, 0, 1]], () => at(0, 0, [0.34, 1], 0, () => ripple(56, "#FF8A2E", 18))),
    part("flare", O, halo(0, 0, 96, "#FFE27A", 1) + solid(star(66, 0.5, 10, 2), "blaze", 6) + solid(star(46, 0.54, 10, 2), "flare", 5) + flat(ell(0, 0, 19), "#FFF")),
    thrown("star", [[128, -44, 0.8], [226, 42, 0.9], [330, -38, 1], [382, 34, 0.7]], () => spark(0, 0, 15, "#FFF3A0"))];
};

/** Venom that bursts on the ground at 0,0. */
const duye = () => [
  part("pool", O, at(0, 4, [1, 0.3], 0, () => solid(cloud(112, 11, 1.36), "toxic", 10)) + flat(ell(-46, -2, 18, 5) + ell(34, 10, 14, 4) + ell(62, -6, 9, 3), "#F8FFC8", 0.7)),
  part("crown", O, solid(smooth([[-62, 4], [-72, -34], [-86, -62], [-76, -74], [-64, -62], [-46, -30], [-36, -66], [-38, -96], [-26, -106], [-17, -94], [-14, -48], [2, -36], [12, -64], [12, -88], [24, -96], [34, -84], [30, -36], [46, -30], [60, -54], [74, -62], [82, -50], [70, -26], [62, 4], [0, 16]], true, 0.16), "toxic", 8) + shine(-68, -54, 4, 9, -30, 0.8) + shine(-28, -84, 3.4, 9, 0, 0.8) + shine(20, -78, 3, 7, 0, 0.8)),
  thrown("drop", [[-96, -96, 1, -24], [-34, -136, 1.1, -4], [28, -126, 0.9, 6], [92, -92, 1.05, 24], [-112, -40, 0.7, -40], [110, -36, 0.7, 40]], drop(12, "toxic")),
  thrown("bubble", [[-18, -12, 1], [36, -6, 0.8], [8, 4, 0.6]], () => solid(ell(0, 0, 14), "venom", 3) + shine(-5, -6, 4, 2.6, -30, 0.95)),
];

// Columns out of the ground for one second; like the jets they mark, their foot is at 0,74.
const tongue = (w, h) => smooth([[0, -h, 0], [w * 0.17, -h * 0.68], [w * 0.44, -h * 0.44], [w * 0.5, -h * 0.14], [w * 0.3, h * 0.02], [-w * 0.3, h * 0.02], [-w * 0.5, -h * 0.18], [-w * 0.36, -h * 0.46], [-w * 0.28, -h * 0.66], [-w * 0.08, -h * 0.62]]);
/**
 * Three tongues on one foot, the smaller over the larger: for 84 by 196 the middle one is 53.76 by
 * 129.36 and the inner one 26.88 by 70.56.
 */
const flameOf = (w, h) => solid(tongue(w, h), "blaze", w / 9) + solid(tongue(w * 0.64, h * 0.66), "flare", w / 12) + flat(tongue(w * 0.32, h * 0.36), "#FFFBE0");
/**
 * Goes after the column in the list, because it covers the feet at y 76 to 82. The cloud is
 * flattened to 0.3, but the shines stand outside at and use final coordinates. on is drawn into
 * the cloud; left out, it adds nothing.
 */
const pool = (hue, on = "") => part("pool", [0, 78], at(0, 80, [1, 0.3], 0, () => solid(cloud(78, 10, 1.36), hue, 9, on)) + shine(-44, 73, 13, 3, 0, 0.7) + shine(34, 86, 9, 2.4, 0, 0.55));
/**
 * Comes first in each column to stay behind it. The light is centred on 0,0, but its point is the
 * foot, so it grows upwards with the rest.
 */
const jetGlow = (colour) => part("glow", [0, 74], at(0, 0, [0.66, 1], 0, () => halo(0, 0, 138, colour, 0.9)));
/**
 * The side flames are the same drawing at 0.78 and 0.74, leaning outwards; the full-sized one
 * comes last and stands in front of them.
 */
const penhuo = () => [jetGlow("#FFC53A"), thrown("flame", [[-38, 76, 0.78, -10], [40, 76, 0.74, 11], [0, 80, 1, 0]], () => flameOf(84, 196)), pool("blaze", flat(ell(0, 0, 56), "#FFD740")), thrown("ember", [[-74, -50, 1], [70, -92, 0.8], [-34, -112, 0.8], [30, -130, 1]], () => solid(ell(0, 0, 8, 9), "flare", 2))];
/**
 * The faces run past the outline, to 0.6 of w where it ends at 0.5, so they count on solid cutting
 * its last argument to the shape.
 */
const spike = (w, h) => solid(poly([[-w / 2, 0], [-w * 0.46, -h * 0.7], [0, -h], [w * 0.48, -h * 0.64], [w / 2, 0]], 3), "frost", w / 8, flat(poly([[-w * 0.5, 4], [-w * 0.46, -h * 0.7], [0, -h], [-w * 0.06, 4]], 0), "#FFF", 0.5) + flat(poly([[w * 0.2, 4], [w * 0.16, -h * 0.78], [w * 0.6, -h * 0.6], [w * 0.6, 4]], 0), "#2E7CC4", 0.25));
/**
 * Three lines give a flake six arms, because each runs through 0,0 to the opposite point. They are
 * drawn blue 6 wide, then white 3, which leaves a blue edge of 1.5 on each side; change both
 * copies together.
 */
const penbing = () => [jetGlow("#9BE8FF"), thrown("spike", [[-52, 78, 0.56, -24], [54, 78, 0.54, 24], [-30, 80, 0.8, -11], [32, 80, 0.76, 12], [0, 82, 1.06, 0]], () => spike(52, 186)), pool("frost"), thrown("flake", [[-66, -54, 1], [66, -66, 0.8], [-38, -118, 0.7], [40, -128, 0.9]], () => line(list(3, (i) => { const [x, y] = turn(11, i * 60); return `M${-x} ${-y}L${x} ${y}`; }).join(""), "#3D9CE0", 6) + line(list(3, (i) => { const [x, y] = turn(11, i * 60); return `M${-x} ${-y}L${x} ${y}`; }).join(""), "#FFF", 3))];
const stream = (points) => solid(limb(points), "toxic", 6);
/**
 * thrown passes the index of the place, which picks that place's own stream, so rows and functions
 * must keep the same order and number: a sixth row alone would end in a TypeError. The last stream
 * rises 196 from its foot at y 82, so its tip is at -114.
 */
const pendu = () => [jetGlow("#C8F06A"),
  thrown("stream", [[-20, 78, 1, 0], [20, 78, 1, 0], [-6, 80, 1, 0], [8, 80, 1, 0], [0, 82, 1, 0]], (i) => [
    () => stream([[0, 0, 17], [-12, -60, 13], [-34, -104, 11], [-62, -112, 10], [-76, -88, 11]]), () => stream([[0, 0, 17], [14, -54, 13], [36, -90, 11], [60, -92, 10], [72, -68, 11]]),
    () => stream([[0, 0, 18], [-6, -90, 13], [-22, -150, 10], [-44, -164, 9], [-56, -146, 10]]), () => stream([[0, 0, 18], [6, -80, 13], [22, -136, 10], [44, -146, 9], [54, -126, 10]]),
    () => stream([[0, 0, 24], [0, -60, 16], [3, -130, 10], [-2, -196, 4]])][i]()),
  pool("toxic"), thrown("drop", [[-84, -36, 0.9, 0], [80, -20, 1, 0], [-34, -124, 0.7, 0], [34, -160, 0.8, 10]], drop(11, "toxic")), thrown("bubble", [[-22, 70, 1], [26, 74, 0.8]], () => solid(ell(0, 0, 12), "venom", 3) + shine(-4, -5, 3.600, 2.400, -30, 0.95))];

// What it shows, what is special about its parts, and its drawing.
export default within("explode", each({
  explosion_rich: ["the usual explosion", "", explosion_rich],
  explosion_daddy: ["a great one", "`spikes` in place of fire", explosion_daddy],
  explosion_nuke: ["mushroom cloud", "grows from `foot` and `stem` up to the `cap`", explosion_nuke],
  smoke: ["dust of a falling house", "foot at 0,0; `back` and `front` roll outwards", smoke],
  egg: ["an egg bursts", "the `shell` halves fly off first", egg],
  zappersection_missile: ["held by electricity", "looks `net2`, `net3` take turns with the first, 15 a second", zappersection_missile],
  jellyfish_explode: ["jellyfish bursts", "`bolts` flicker", jellyfish_explode],
  skill_gouzi: ["bark that throws enemies back", "the rings follow each other outwards, `paw` parts ride on them", skill_gouzi],
  skill_smoke: ["soft cloud that gathers", "loops: every puff breathes", skill_smoke],
  skill_wukong: ["golden bubble around the octopus", "loops: `clouds` turn, `shine` stands still", skill_wukong],
  retaliation: ["the octopus strikes back", "", retaliation],
  skill_gangtiexia: ["beam to the right, 400 px", "starts at 0,0; `beam` grows in y from 0, `ring` parts run along it", skill_gangtiexia],
  duye: ["venom bursts on the ground", "`crown` rises from the `pool`", duye],
  penhuo: ["fire out of the ground", "foot at 0,74; the parts grow in y from there, in turn", penhuo],
  penbing: ["ice out of the ground", "the same", penbing],
  pendu: ["venom out of the ground", "the same", pendu],
}, ([, , draw]) => figure(draw)));
