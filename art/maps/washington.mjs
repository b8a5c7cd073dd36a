// Washington.
import * as K from "./src/toy.mjs";
import { cloud } from "../scenery/src/city.mjs";
import { sailBoat } from "../scenery/src/ocean.mjs";
import { capitol, coolEagle, pencil, saucer, temple, whiteHouse } from "../scenery/src/cities/dc.mjs";
const { at, block, emoji, grove, house, land, line, oval, patch, place, pond, shape, smooth, stamp } = K;
const blossom = "#FFB0CB", brick = "#F5AE9C", cream = "#FFF0DC", mint = "#C0E6D6", blue = "#BCD2F6", amber = "#F2B268";

/**
 * Starts at y 186, below the horizon at 170, and ends at y 830. The cherries and the maple along
 * the water have fixed places of their own and do not follow these points.
 */
const coast = K.shore([[716, 186], [672, 206], [690, 236], [648, 274], [690, 318], [734, 360], [690, 420], [640, 470], [664, 540], [690, 590], [620, 640], [590, 700], [640, 830]]);
/**
 * A closed strip that begins far to the left, at x -200, and ends at x 90. The two row houses and
 * the oak placed at y 226 need it under them.
 */
const spit = smooth([[-200, 206], [-20, 200], [70, 208], [90, 222], [20, 234], [-200, 240]], true, 0.8);
/**
 * Three stamps, each placed several times. The oaks stay small, at 0.5 to 0.7, while cherries and
 * maples grow to 1 towards the front.
 */
const cherry = stamp("cherry", grove(blossom, 3, 6, 42)), maple = stamp("maple", grove(amber, 8, 5, 38)), oak = stamp("oak", grove("#86CC78", 5, 5, 40));
/**
 * Glass, depth and the four columns are shared, so the offices of the back row differ in height,
 * colour and top alone.
 */
const office = (h, c, top, w = 58) => block({ w, h, d: 40, c, top, cols: 4, glass: "#9DB7E2" });
/**
 * Two of these side by side read as a terrace because their spacing matches their width: 46 × 1.1
 * is about 51, and the first pair stands 50 apart, at x 1396 and 1446. Change the width and those
 * distances have to change as well.
 */
const row = (c, roof) => house({ w: 46, h: 42, d: 46, c, roof, door: "#7FA8C8" });
/** A house on stilts with a lamp, out in the bay. */
const bayLight = oval(0, 2, 60, 10, "#FFFFFF77") + line("M-26 2L-20 -34M26 2L20 -34M0 4V-34M-24 -10H24M-26 2L20 -30M26 2L-20 -30", "#E88A7C", 4) + K.box(-32, -40, 64, 8, 4, "#FFFFFF") + shape("M-24 -38V-62H24V-38z", K.across("#FFFFFF", "#FFF3E6", "#D9CBE0")) + K.box(-15, -56, 10, 12, 3, "#8FBFE8") + K.box(5, -56, 10, 12, 3, "#8FBFE8") + shape("M-32 -60L-12 -78H12L32 -60z", K.down("#F79A8A", "#D9685F")) + K.box(-7, -92, 14, 15, 3, "#FFE680") + shape("M-10 -91Q0 -106 10 -91z", "#D9685F") + oval(0, -86, 34, 26, K.glow("#FFF3B899", "#FFF3B800"));

/**
 * The lawn and the pool are written as plain paths to keep their edges straight. The pool lies
 * inside the lawn, from y 594 to 622 within 580 to 640, and has to come after it to be seen. The
 * back row leaves everything between x 816 and 1286 free for the pencil at 920 and the capitol at
 * 1110. The saucer is part of the clouds string, and the bay with its lamp house and boats is
 * painted last.
 */
export default { levelMap1_5: K.city({
  air: { horizon: 170, sunAt: [380, 64], sky: ["#4FA6F2", "#A3D3FA", "#FCEBDD", "#FFE0B8"], sea: ["#E2F6F2", "#98E0EE", "#58BCE8", "#3B9CDC", "#2F82C8"], clouds: at(90, 104, cloud(180)) + at(580, 90, cloud(190)) + at(1240, 86, cloud(150)) + at(300, 122, saucer(), 0.42) },
  wood: [[712, 1460], 192, "#BDDDB0"],
  ground: land(spit, { beach: 10, edge: 12, shoal: 0.4 }) + land(coast, { grass: ["#D3F0A2", "#A9E08C", "#88CF8E"] }) + K.meadow([820, 320, 480, 190], "#A9E08C", ["#FFFFFF", "#FFC4D9", "#FFE08A"]) +
    patch("M846 580H1276L1296 640H832z", "#BEEAA0") + pond("M880 594H1244L1256 622H868z", "#86D3F0", "#FFF6E6") +
    K.roads([["M742 272C860 278 980 268 1100 268S1340 268 1470 272", 22], ["M846 274C870 340 826 400 806 470S820 620 790 800", 24], ["M1300 272C1340 350 1316 440 1336 530S1310 660 1350 800", 24], ["M806 540C900 552 1160 540 1334 548S1430 552 1470 548", 22]], "#EFE6E4"),
  things: place([[-60, 226, row(brick, "#7FA8C8"), 0.8], [-10, 226, row(cream, "#D96B86"), 0.8], [40, 226, oak, 0.5]]) + place([...[[758, 54, cream, ""], [816, 66, blue, "garden"], [1286, 62, mint, ""], [1350, 76, cream, "garden"], [1416, 58, blue, ""]].map(([x, h, c, t], i) => [x, 238 + (i % 2) * 6, office(h, c, t), 0.94]), [920, 252, pencil(), 0.6], [1110, 256, capitol(), 0.62], [966, 258, oak, 0.5], [1260, 260, oak, 0.5],
    [760, 320, cherry, 0.7], [900, 312, cherry, 0.75], [1010, 310, maple, 0.7], [1130, 308, cherry, 0.75], [1240, 314, oak, 0.7], [1396, 356, row(brick, "#7FA8C8"), 1.1], [1446, 360, row(mint, "#B58AC8"), 1.1], [1400, 450, row(cream, "#D96B86"), 1.2], [1452, 456, row(blue, "#7FA8C8"), 1.2],
    [742, 560, cherry, 0.8], [716, 650, cherry, 0.95], [664, 738, maple, 1], [740, 738, coolEagle(), 0.5], [884, 590, cherry, 0.6], [980, 588, cherry, 0.6], [1160, 588, cherry, 0.6], [1248, 590, cherry, 0.6],
    [900, 744, row(brick, "#7FA8C8"), 1.3], [1088, 742, whiteHouse(), 0.62], [960, 700, oak, 0.7], [1210, 704, maple, 0.7], [1264, 744, row(cream, "#B58AC8"), 1.3], [1414, 690, temple(), 0.62], [1400, 746, cherry, 1],
    [1040, 276, at(0, 6, emoji("minibus", 42)), 0.7], [818, 420, at(0, 6, emoji("police-car", 42)), 0.8]]) +
    place([[150, 330, bayLight, 0.8], [460, 300, sailBoat(70, "#F58F8F"), 0.65], [30, 470, sailBoat(90, "#7FA8F0"), 0.8], [330, 610, K.buoy("#FFC04A"), 0.9], [-56, 600, at(0, 0, emoji("duck", 60)), 0.8], [440, 700, K.whale(), 0.95], [170, 690, sailBoat(110, "#FFC96B"), 1], [520, 560, K.rock(36), 0.9], [-80, 380, K.rock(40), 0.8]]),

}) };
