// Egypt: a long way from the sea across the great river to the far desert, 2600 wide.
import * as K from "./src/toy.mjs";
import { cloud } from "../scenery/src/city.mjs";
import { sailBoat } from "../scenery/src/ocean.mjs";
import { stoneBridge } from "../scenery/src/cities/paris.mjs";
import { catStatue, clayHouse, column, felucca, jars, minaret, needle, parkedCamel, pyramid, sphinx, stall } from "../scenery/src/cities/egypt.mjs";
const { across, at, dim, down, emoji, group, haze, land, line, lit, n, oval, patch, place, pond, random, shape, smooth, stamp } = K;
/**
 * W sets the sky, the clip of the ground and the view. The banks, the dunes and the sandstorm have
 * their own numbers, so a wider map needs those changed as well.
 */
const W = 2600, SAND = "#F9DCA4", clay = "#F7CFA2";
const DESERT = { grass: ["#FFEBC2", "#FADFA8", "#F5CF98"], sand: "#FFF3D6", water: "#C9FAF6" };

/** Long soft dunes on the calm ground. */
function dunes([x0, x1]) {
  // The numbers are used up in a fixed order, y, x, then width. One more call of next in the loop
  // would move and resize the dunes that follow.
  const next = random(8); let out = "";
  // One dune for each 32 units of width: 1120 to 2560 gives 45, and 560 to 780 gives 7, since
  // 6.875 is rounded up by the comparison. An empty range gives an empty string.
  for (let i = 0; i < (x1 - x0) / 32; i++) {
    // y lies between 290 and 730, and the factor at the end makes near dunes larger, from 0.82 at
    // the back to 1.31 in front. With 0.5 from each call, y is 510, the width 200 * 1.067 = 213
    // and the height 28. x is the middle, so a dune can reach past the range by half its width.
    const y = 290 + next() * 440, x = x0 + next() * (x1 - x0), w = (120 + next() * 160) * (0.5 + y / 900), h = w * 0.13;
    // The crest lies left of the middle, with a long fall to the right. The fill ends in SAND with
    // the alpha digits 00, so the foot melts into the ground without an edge; the line then marks
    // the ridge.
    out += shape(`M${n(x - w / 2)} ${n(y)}Q${n(x - w * 0.1)} ${n(y - h * 1.8)} ${n(x + w * 0.12)} ${n(y - h * 0.7)}Q${n(x + w * 0.3)} ${n(y - h * 0.2)} ${n(x + w / 2)} ${n(y)}Q${n(x)} ${n(y + h * 0.3)} ${n(x - w / 2)} ${n(y)}z`, down("#FFF6DE", SAND + "00")) + line(`M${n(x - w * 0.08)} ${n(y - h * 1.05)}Q${n(x + w * 0.1)} ${n(y - h * 0.9)} ${n(x + w * 0.3)} ${n(y - h * 0.16)}`, "#E8B98088", 3);
  }
  return out;
}
/**
 * The pond is drawn after the grass and is much smaller, so a green border stays around it. Both
 * are drawn around 0,0 and scaled together by s.
 */
const oasis = (x, y, s = 1) => at(x, y, patch(smooth([[-130, -6], [-60, -34], [50, -36], [132, -10], [110, 26], [0, 40], [-110, 26]], true, 0.9), "#B6DD8A", "#E6F0B0") + pond(smooth([[-70, 0], [-10, -16], [66, -6], [50, 16], [-20, 22], [-66, 14]], true, 0.9), "#7FD6E6"), s);
/**
 * The three palms go from back to front by the y of their foot, -6, -2 and 6, so the nearest
 * stands before the others.
 */
const palm = stamp("palm", K.palmTop(72)), palms = stamp("palms", at(-22, -6, K.palmTop(56)) + at(20, -2, K.palmTop(74)) + at(0, 6, K.palmTop(50)));
/**
 * All points are shares of w and h with the foot at y 0, so a mesa stands on the point given to
 * place. The top bulges slightly: with its control point at 1.1 h the curve peaks at 1.05 h, 63
 * for a height of 60. The ending AA adds opacity and needs a colour of six hex digits from lit.
 */
const mesa = (w, h, c = "#F2B48C") => shape(`M${-w / 2} 0L${-w * 0.42} ${-h * 0.5}L${-w * 0.36} ${-h * 0.52}L${-w * 0.31} ${-h}Q0 ${-h * 1.1} ${w * 0.3} ${-h}L${w * 0.35} ${-h * 0.46}L${w * 0.43} ${-h * 0.42}L${w / 2} 0z`, across(lit(c, 0.5), c, dim(c, 0.24)), `stroke="${lit(c, 0.2)}" stroke-width="4" stroke-linejoin="round"`) + line(`M${-w * 0.34} ${-h * 0.74}Q0 ${-h * 0.8} ${w * 0.33} ${-h * 0.72}M${-w * 0.42} ${-h * 0.34}Q0 ${-h * 0.42} ${w * 0.42} ${-h * 0.3}`, lit(c, 0.5) + "AA", 5);
/** The gate of a temple with two giants sitting before it. */
const gate = (c = "#F5CF9E") => { const wing = (s) => `<g transform="scale(${s} 1)">` + shape("M30 0L36 -150H128L142 0z", s < 0 ? across(dim(c, 0.04), c, lit(c, 0.5)) : across(c, dim(c, 0.22)), `stroke="${lit(c, 0.4)}" stroke-width="4" stroke-linejoin="round"`) + K.box(32, -162, 102, 16, 6, lit(c, 0.7)) + "</g>" + at(s * 84, -92, oval(0, 0, 20, 20, "#7FB8DC") + oval(0, 0, 12, 12, "#FFD56B")) + at(s * 84, -40, line("M-30 0H30M-30 14H30", "#7FB8DC99", 5));
  // Drawn around its own x with the foot at 0 and about 100 high, so one figure serves both sides.
  // The eyes are strokes a tenth of a unit long and show as dots only if line draws round ends.
  const giant = (x) => at(x, 0, K.box(-20, -26, 40, 26, 5, across(lit(c, 0.6), c, dim(c, 0.3))) + K.box(-17, -62, 34, 40, 8, across(lit(c, 0.7), c, dim(c, 0.26))) + shape("M-19 -60Q-22 -98 0 -100Q22 -98 19 -60z", across("#8FC4E4", "#6FA6D0", "#4F80B4")) + K.box(-11, -88, 22, 26, 9, lit(c, 0.5)) + line("M-5 -76h.1M5 -76h.1", dim(c, 0.7), 4.5) + K.box(-24, -8, 48, 9, 4, lit(c, 0.4)));
  // The left wing is the right one mirrored by a scale of -1, with its shading turned round to
  // keep the light on the same side. The middle block reaches 34 to both sides and covers the
  // inner feet of the wings, which start at 30; the giants come last and stand before it all.
  return wing(-1) + wing(1) + shape("M-34 0V-112H34V0z", across(lit(c, 0.4), c)) + K.box(-20, -96, 40, 96, 4, down("#7F5F8C", "#A8809C")) + K.box(-40, -122, 80, 14, 5, lit(c, 0.7)) + oval(0, -115, 9, 5, "#FFC533") + giant(-66) + giant(66); };
/**
 * The name is made from the options with all signs removed, so { c: "#FBDDC0" } becomes
 * homecFBDDC0. Equal options share a name and different colours get their own, but the order of
 * the keys counts too. w and h are defaults that o can replace.
 */
const home = (o) => stamp("home" + JSON.stringify(o).replace(/\W/g, ""), clayHouse({ w: 130, h: 120, ...o }));

// the river and its green banks; two pieces of desert with real water between them
const bankL = K.shore([[430, 190], [404, 216], [452, 250], [420, 310], [360, 352], [352, 420], [400, 480], [396, 550], [330, 600], [286, 670], [330, 830]], 188, 0).split("L0")[0];
/**
 * This is the west bank of the river, drawn upwards. It has no starting point of its own: it must
 * follow the sea shore and L850 830, and its z closes the piece of land between sea and river.
 */
const nileL = "C860 740 800 660 850 590S990 500 960 420S850 330 900 270S980 220 960 188z";
/**
 * The east bank, drawn downwards. The gap to nileL is the river, 50 wide at the horizon (960 to
 * 1010) and 110 at the lower end (850 to 960). The other sides run to 2700 and 830, outside the
 * view, so their beach is not seen.
 */
const nileR = "M1010 188C1050 230 960 270 968 300S1060 360 1050 430S930 560 950 620S1010 740 960 830H2700V188z";
/**
 * Despite the name the ground keeps the desert colours; the green along the river comes from the
 * two wide strokes drawn over the land in body.
 */
const GREEN = { ...DESERT, beach: 22, edge: 11, shoal: 0.5 };

/**
 * The order of the layers carries the picture. Sea and sky lie under everything, and the river is
 * just this sea seen between the two pieces of land, so nothing may fill that gap. The ground is
 * clipped from 186 down, while the strip of far sand above hides the seam at the horizon. Boats
 * and the bridge are placed after the houses and lie over them. The sandstorm must stay last to
 * veil the eastern end, including the things standing there.
 */
const body = K.seaAndSky([0, W], { horizon: 170, sunAt: [1330, 60], sky: ["#5CC4DA", "#B5E3DA", "#FFEBC0", "#FFD9A0"], sea: ["#E6F6E4", "#8FE0E0", "#4FC6DC", "#31A6D2", "#2A88C2"], clouds: [[90, 100, 190], [560, 84, 160], [1010, 100, 200], [1700, 90, 150], [2160, 80, 190]].map(([x, y, w]) => at(x, y, cloud(w, "#FBDCBC"))).join("") }) +
  group("land", haze(place([[1120, 192, mesa(240, 60), 1], [1960, 192, mesa(300, 74), 1], [2330, 192, mesa(260, 96), 1], [2540, 192, mesa(300, 120), 1], [620, 192, mesa(200, 40), 1]]), "#FFE9C8", 0.5) + shape("M430 190Q520 176 640 180T900 172T1200 180T1500 170T1800 178T2100 170T2400 180T2600 172V192H430z", down("#FFEFD0", "#FBDDA8")) + `<clipPath id="ground"><rect y="186" width="${W}" height="564"/></clipPath><g clip-path="url(#ground)">` + land(bankL + "L850 830" + nileL, GREEN) + land(nileR, GREEN) + dunes([1120, 2560]) + dunes([560, 780]) +
    [["M872 800C800 700 800 650 826 600S960 500 930 420S820 330 872 262S950 220 936 190", 1], ["M1036 188C1080 240 992 280 1000 304S1092 360 1082 436S962 560 982 624S1040 740 996 830", 1]].map(([d]) => line(d, "#DDEBA0", 34) + line(d, "#B6DD8A", 24)).join("") +
    oasis(1500, 600, 1) + oasis(2080, 620, 1.1) + K.roads([["M486 262C560 272 700 300 860 290S1200 282 1500 290S2200 290 2420 270", 20]], "#F3DFC0", "#FFF6E0") + "</g>") +
  group("things", haze(place([[1240, 246, pyramid(300, 180, undefined, 3), 0.8], [1420, 256, pyramid(), 0.78], [1640, 250, pyramid(300, 180, undefined, 5), 0.84]]), "#FFE9C8", 0.06) + place([[1556, 282, sphinx(), 0.56],
    [500, 236, home({ c: clay, dome: "#7FC4C0" }), 0.62], [576, 240, home({ c: "#FBDDC0" }), 0.62], [640, 236, minaret(), 0.72], [700, 242, home({ c: "#F5C4A8", cloth: "#F0A04C" }), 0.62], [780, 240, home({ c: "#FBE3BC", dome: "#E8B45C" }), 0.62], [850, 236, minaret("#FBE3C8", "#E8A05C"), 0.6],
    [470, 322, palms, 0.7], [760, 320, palms, 0.7], [1130, 326, palms, 0.7], [1060, 260, palm, 0.6],
    [1824, 250, needle(220), 0.66], [1870, 256, column(120), 0.5], [1900, 260, column(150), 0.5], [2010, 262, gate(), 0.78], [2150, 258, column(140), 0.5], [2190, 262, needle(200), 0.66], [1720, 318, palms, 0.7], [2290, 322, palm, 0.8],
    [440, 620, home({ c: clay, dome: "#7FC4C0" }), 0.85], [560, 632, stall(), 0.6], [410, 744, home({ c: "#F5C4A8", cloth: "#F0A04C" }), 1], [540, 746, palms, 1.1], [650, 740, home({ c: "#FBE3BC", dome: "#E8B45C" }), 1], [768, 744, jars(), 0.7], [690, 620, palms, 0.9],
    [1070, 700, palms, 1.1], [1040, 580, palm, 1], [1180, 730, parkedCamel(), 0.9], [1400, 596, palms, 0.9], [1610, 616, palms, 1], [1500, 566, palm, 0.7], [1330, 744, home({ c: clay }), 0.95], [1600, 742, catStatue(), 0.8], [1720, 740, column(130), 0.8], [1790, 746, column(90), 0.8], [1860, 738, column(150), 0.8],
    [1970, 606, palms, 1], [2200, 630, palms, 1.1], [2080, 580, palm, 0.8], [2120, 744, at(0, 6, emoji("camel", 90)), 1], [2030, 744, at(0, 6, emoji("camel", 80)), 1], [2280, 746, needle(180), 0.9], [2400, 744, mesa(240, 90), 1], [2540, 300, mesa(260, 110), 1], [2560, 600, mesa(220, 100, "#EFAA86"), 1]]) +
    place([[150, 250, K.rock(130, "#F0D3B0"), 1], [150, 226, K.lighthouse(120, "#E8B45C"), 0.9], [300, 290, felucca(90), 0.7], [60, 380, sailBoat(90, "#FFC96B"), 0.8], [210, 600, felucca(120), 0.9], [60, 700, K.whale(), 0.9], [40, 540, K.rock(50, "#F0D3B0"), 0.9], [930, 306, stoneBridge(190), 0.8], [918, 366, felucca(70), 0.6], [1000, 460, felucca(80, "#FFE3B0"), 0.75], [905, 680, felucca(100), 0.9]])) +
  // sand in the air hides what is not open yet
  group("sandstorm", [[2600, 420, 250, 330], [2560, 640, 210, 180], [2600, 220, 200, 150]].map(([x, y, a, b]) => oval(x, y, a, b, K.glow("#FFE6B8EE", "#FFE6B8AA", "#FFE6B800"))).join("") + [[2520, 400, 210], [2600, 300, 240], [2580, 560, 240], [2480, 700, 200], [2620, 760, 260]].map(([x, y, w]) => haze(at(x, y, cloud(w, "#F5CF98")), "#FFDFA8", 0.42)).join(""));
/**
 * The view is 750 high, the same line where the clip of the ground ends, 186 + 564. The banks run
 * on to 830, so their lower edges stay out of sight.
 */
export default { levelMap2: K.drawing(body, [0, 0, W, 750]) };
