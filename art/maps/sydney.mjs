// Sydney.
import * as K from "./src/toy.mjs";
import { cloud } from "../scenery/src/city.mjs";
import { sailBoat } from "../scenery/src/ocean.mjs";
import { archBridge, ferry, fin, guardChair, lookout, operaHouse, surfboards } from "../scenery/src/cities/sydney.mjs";
const { at, block, emoji, grove, haze, house, land, line, lit, oval, patch, place, pond, roads, shape, slant, smooth, stamp } = K;
/**
 * sky is a wall colour here, used for towers and cottages. The colours of the sky itself are the
 * list under the key of the same name in air.
 */
const jacaranda = "#B48CEC", peach = "#FBCBB0", cream = "#FFE6B8", sky = "#BCDCF6", mint = "#BFE8D8";

/**
 * The four points from 672, 520 to 556, 720 appear again, in reverse order, in the sand shape of
 * ground. Change them in both places, or the sand no longer follows the shore.
 */
const coast = K.shore([[880, 188], [810, 214], [700, 226], [566, 246], [540, 276], [610, 300], [730, 306], [772, 340], [700, 392], [652, 450], [672, 520], [620, 580], [560, 640], [556, 720], [620, 830]]);
/**
 * A closed strip along the horizon that runs out to x -200 on the left. The three small towers and
 * the grove at y 200 stand on it.
 */
const north = smooth([[180, 196], [120, 204], [-10, 202], [-200, 214], [-200, 186], [60, 182]], true, 0.9);
/**
 * Only an outline: ground fills it with shape instead of land, so it gets no beach or grass. The
 * five coral spots are listed there with their own positions, between x 60 and 156, and have to
 * stay inside it. Their colours get two more digits appended for opacity, which works only with
 * the full six-digit form.
 */
const reef = smooth([[20, 560], [90, 536], [190, 548], [204, 586], [120, 612], [30, 600]], true, 0.9);

/** The great red rock on the horizon. */
const redRock = shape("M-150 0Q-140 -52 -96 -58Q-40 -66 20 -62Q90 -62 116 -44Q140 -30 150 0z", slant("#FFC9A0", "#F29C78", "#C9747C")) + line("M-96 -44Q-88 -20 -96 -6M-50 -52Q-42 -24 -48 -6M0 -54Q10 -24 4 -6M52 -52Q58 -26 54 -6M92 -40Q98 -20 96 -6", "#C9747C66", 4);
/**
 * The canopy is four panels between the edges -26, -13, 0, 13 and 26, and each panel begins where
 * the one before ends, so no gap shows. For the first, a is -26 and b is -13: the curve leaves the
 * top at 0, -46 by way of x -20.8, reaches the rim at -26, dips around x -19.5 and returns from
 * -13. join("") is needed because an array put into a string would bring commas with it.
 */
const parasol = (c) => oval(8, 2, 24, 6, "#3A3F8633") + line("M0 0V-30", "#FFFFFF", 3) + [[-26, -13, c], [-13, 0, "#FFF8EA"], [0, 13, c], [13, 26, "#FFF8EA"]].map(([a, b, k]) => shape(`M0 -46Q${a * 0.8} -42 ${a} -26Q${(a + b) / 2} -22 ${b} -26Q${b * 0.8} -42 0 -46z`, k)).join("") + K.box(20, -5, 30, 8, 3, lit(c, 0.3), 'transform="rotate(-8)"');
/**
 * The width comes last so that the skyline can leave it out and get 44; the towers on the north
 * shore pass 50 or 40.
 */
const tower = (h, c, top, w = 44) => block({ w, h, d: 34, c, cols: 3, top });
/**
 * All cottages have the same measurements. Depth comes from the size given to place, from 1.1 at y
 * 350 up to 1.5 at y 742.
 */
const cottage = (c, roof) => house({ w: 48, h: 28, d: 46, c, roof });
/**
 * Made once and placed repeatedly, so a change here shows at every spot where the trees stand.
 */
const trees = stamp("jacaranda", grove(jacaranda, 3, 5, 40)), gums = stamp("gum", grove("#7CCB7A", 8, 5, 38)), palm = stamp("palm", K.palmTop(66));

/**
 * The order of drawing carries the scene. In ground the reef comes before its spots, and the sand
 * after the coast it widens. In things the bridge stands between two place calls: it covers the
 * north shore, the mainland buildings come over it, and the ferries and sailing boats are painted
 * last. In the back row the gap from 964 to 1092 holds the lookout at 1030, and the one from 1142
 * to 1258 the trees at 1200.
 */
export default { levelMap1_2: K.city({
  air: { horizon: 170, sunAt: [270, 60], sky: ["#2FB4EE", "#8EDBF8", "#E4F6EC", "#FFE8C0"], sea: ["#D3FBF0", "#7FE6EA", "#3FCBE2", "#22A8DA", "#1B8ACC"], clouds: at(20, 108, cloud(170)) + at(560, 96, cloud(200)) + at(1010, 84, cloud(130)) },
  far: haze(at(1210, 192, redRock, 0.8), "#FFE6D0", 0.3),
  wood: [[900, 1460], 192, "#C3E0B4"],
  ground: land(north, { beach: 14, edge: 7, shoal: 0.5, grass: ["#CDEBA6", "#B5DF9C"] }) +
    shape(reef, "#BFFBF2AA", 'stroke="#BFFBF255" stroke-width="26" stroke-linejoin="round"') + [["#FF9CB4", 60, 578], ["#FFC77A", 92, 566], ["#C9A6F5", 122, 586], ["#FF9CB4", 156, 570], ["#7FE0C4", 88, 596]].map(([c, x, y]) => oval(x, y, 15, 8, c + "CC") + oval(x - 3, y - 3, 8, 3.5, lit(c, 0.6) + "AA")).join("") +
    land(coast, { grass: ["#D6F0A0", "#AEE08E", "#8FD18E"], sand: "#FFEDC4", beach: 44 }) + shape(smooth([[672, 470], [720, 500], [752, 580], [762, 690], [790, 830], [600, 830], [556, 720], [560, 640], [620, 580], [672, 520]], true, 0.8), "#FFEDC4", 'stroke="#FFEDC4" stroke-width="26"') + K.meadow([820, 310, 480, 220], "#AEE08E", ["#FFFFFF", "#E0C4FF", "#FFE08A"]) +
    patch(smooth([[900, 590], [1060, 574], [1230, 590], [1240, 640], [1080, 662], [910, 646]], true, 0.9), "#A6DE86") + pond(smooth([[1010, 606], [1100, 598], [1140, 618], [1070, 636], [1000, 628]], true, 0.9)) +
    roads([["M792 252C880 272 980 262 1100 264S1340 262 1470 268", 22], ["M850 264C880 330 830 400 800 470S820 600 770 800", 24], ["M1330 264C1350 340 1310 430 1330 520S1300 640 1340 800", 24], ["M806 540C900 552 1160 536 1322 546S1420 548 1470 546", 22]], "#F0E4E4"),
  things: place([[-60, 200, tower(60, sky, "", 50), 0.6], [-20, 200, tower(90, peach, "", 40), 0.6], [20, 200, tower(50, mint, "", 50), 0.6], [90, 200, grove("#86CF6A", 4, 5, 40), 0.5]]) + at(396, 236, archBridge(400), 0.92) + place([
    ...[[868, 80, sky, ""], [916, 128, mint, "garden"], [964, 96, peach, "pool"], [1092, 118, cream, "pad"], [1142, 82, sky, "garden"], [1258, 100, peach, ""], [1306, 140, mint, "pool"], [1358, 90, cream, "tank"], [1408, 120, sky, "garden"]].map(([x, h, c, t], i) => [x, 232 + (i % 2) * 8, tower(h, c, t), 0.94]), [1030, 240, lookout(), 0.62],
    [690, 290, operaHouse(), 0.46], [1200, 250, trees, 0.8], [960, 302, trees, 0.75], [1240, 306, gums, 0.75], [790, 300, palm, 0.6],
    [1400, 350, cottage(cream, "#F2937C"), 1.1], [1440, 440, cottage(sky, "#8FA8DC"), 1.2], [1390, 500, cottage(peach, "#7FC4B0"), 1.2], [1404, 640, cottage(mint, "#F2A05C"), 1.35], [1410, 742, cottage(peach, "#8FA8DC"), 1.5],
    [930, 640, gums, 0.9], [1200, 640, trees, 1], [1170, 600, gums, 0.7],
    [876, 738, cottage(peach, "#8FA8DC"), 1.3], [968, 744, cottage(cream, "#F2937C"), 1.3], [1060, 740, cottage(mint, "#B48CEC"), 1.3], [1154, 744, cottage(sky, "#F2A05C"), 1.3], [1250, 740, cottage(cream, "#7FC4B0"), 1.3],
    [700, 540, parasol("#FF8FA6"), 0.8], [656, 612, parasol("#FFC04A"), 0.95], [624, 700, parasol("#5FC4DC"), 1.1], [712, 640, surfboards(), 0.42], [700, 730, guardChair(), 0.5], [738, 590, palm, 1], [746, 720, palm, 1.2], [716, 440, palm, 0.8],
    [1060, 270, at(0, 6, emoji("bus", 44)), 0.7], [820, 420, at(0, 6, emoji("sport-utility-vehicle", 40)), 0.8]]) +
    place([[470, 286, ferry(), 0.5], [120, 300, sailBoat(70, "#FFC96B"), 0.7], [20, 400, sailBoat(90, "#FF8FA6"), 0.8], [330, 296, sailBoat(50, "#8F9CF0"), 0.6], [390, 590, fin(), 0.9], [-74, 640, ferry("#F2A05C"), 1], [300, 700, sailBoat(110, "#5FC4C4"), 1], [470, 660, K.buoy("#FFC04A"), 1], [-76, 470, K.rock(46, "#E0BFC4"), 0.9]]),

}) };
