// Paris.
import * as K from "./src/toy.mjs";
import { cloud } from "../scenery/src/city.mjs";
import { sailBoat } from "../scenery/src/ocean.mjs";
import { balloon } from "../scenery/src/sky.mjs";
import { basilica, eiffel, mill, riverBoat, triumph } from "../scenery/src/cities/paris.mjs";
const { at, emoji, grove, haze, house, land, line, lit, oval, patch, place, shape, slant, slateHouse, smooth, stamp } = K;
/**
 * slate and violet are roof colours, handed on as the slate of a town house; the others are for
 * walls.
 */
const cream = "#FFEBCB", peach = "#FFD9C0", rose = "#FBCFCF", lilac = "#E3D5F6", slate = "#8FA3D4", violet = "#A597D8";

/**
 * The shore comes down from y 188 and then turns right, along the river, to x 1500. Its lower
 * stretch is the upper bank; the points of south make the other one. At x 1000 the banks are at y
 * 562 and 622, which leaves 60 for the river boats at y 592 and 604.
 */
const coast = K.shore([[712, 188], [650, 206], [610, 240], [690, 262], [736, 306], [690, 360], [646, 410], [668, 470], [740, 530], [860, 566], [1000, 562], [1140, 574], [1280, 560], [1400, 536], [1500, 548]]);
/**
 * The bank is drawn from right to left as an open curve ending at 610, 830. The appended text then
 * runs straight along the bottom to x 1500 and closes the path, so those corners stay square. This
 * relies on smooth giving back path text whose last point is the last one listed.
 */
const south = smooth([[1500, 606], [1400, 592], [1280, 620], [1140, 634], [1000, 622], [860, 628], [720, 620], [620, 642], [576, 700], [610, 830]], false, 0.9) + "L1500 830z";
/**
 * The cape ends at x 120. The cliff is placed at x 180 with size 0.6, so its foot begins at 180 -
 * 70 × 0.6 = 138, out in the water beyond the tip.
 */
const cape = smooth([[-200, 200], [20, 196], [104, 206], [120, 226], [60, 240], [-60, 246], [-200, 250]], true, 0.8);
/**
 * Shared by both banks. The south bank spreads it and names its own grass afterwards; the later
 * key wins, and PARK itself stays as it is.
 */
const PARK = { grass: ["#DCEDA8", "#B9DD98", "#9CCB94"], sand: "#FFEED6", beach: 18, edge: 10, shoal: 0.55 };
/**
 * Callers that leave out the roof get slate, and those that leave out the height get 56. The back
 * row passes 66 to stand taller.
 */
const town = (c, shop, s = slate, h = 56) => slateHouse({ w: 60, h, d: 44, c, shop, slate: s });
/**
 * Each stamp is made once, and the same value is then placed many times, at sizes from 0.65 to 1.
 */
const plane = stamp("plane-tree", grove("#8FCB6E", 3, 5, 40)), linden = stamp("linden", grove("#B5D274", 8, 5, 38));
/** A white cliff with a hole that ships like to look through. */
const cliff = shape("M-70 4Q-76 -60 -50 -84Q0 -104 50 -88Q104 -74 112 4H82Q84 -42 56 -46Q30 -44 30 4z", slant("#FFFFFF", "#FFF6EA", "#D5CBE6"), 'stroke="#FFFFFF" stroke-width="3" stroke-linejoin="round"') + line("M-62 -22Q-20 -14 22 -20M-64 -46Q-20 -38 28 -44M-56 -66Q0 -58 60 -64", "#DCD3EA", 3) + shape("M-54 -82Q0 -106 54 -88Q76 -82 92 -60Q60 -74 40 -72Q0 -84 -56 -70z", slant("#D2EDA0", "#8CCB8E")) + oval(20, 6, 110, 9, "#FFFFFF88");
/**
 * The rows follow the patch in the string, so they lie on top of it. Their colour is derived from
 * the patch colour, which means one argument recolours the whole field.
 */
const field = (d, c, rows) => patch(d, c) + line(rows, lit(c, 0.35), 5);

/**
 * The back row takes its y from the index, 236 or 242 in turn, and its roof from the third value,
 * where 1 means violet. It leaves a gap from 816 to 1000 with the tower in the middle, at 908. The
 * balloons are part of the clouds string and so belong to the sky. The houses on the cape get a
 * light haze of 0.12 within things, as this map has no far layer.
 */
export default { levelMap1_4: K.city({
  air: { horizon: 170, sunAt: [420, 70], sky: ["#86B4F4", "#C3C9F8", "#FBD8E0", "#FFE3C0"], sea: ["#F6EAF0", "#B0E3F0", "#6FC8E6", "#48A6DA", "#3C88C8"], clouds: at(110, 92, cloud(190, "#F9CFD6")) + at(590, 100, cloud(160, "#F9CFD6")) + at(1060, 80, cloud(140, "#F9CFD6")) + at(1010, 124, balloon(), 0.7) + at(300, 112, balloon("#F7C46B"), 0.5) },
  wood: [[720, 1460], 192, "#C6DCB8"],
  ground: land(cape, { beach: 10, edge: 22, sand: "#FFF6E6", shoal: 0.4 }) + land(coast, PARK) + land(south, { ...PARK, grass: ["#B9DD98", "#A2CF94"] }) + K.meadow([820, 310, 480, 200], "#B9DD98", ["#FFFFFF", "#C9B0F0", "#FF9FB0"]) +
    K.roads([["M744 262C860 276 980 262 1100 264S1340 262 1470 268", 22], ["M850 266C880 340 826 400 806 470S840 640 800 800", 24], ["M1316 264C1300 340 1340 420 1322 520S1300 640 1330 800", 24]], "#EFE3E6") +
    field("M890 690L1010 676L1030 728L896 740z", "#C3A6EC", "M900 700L1014 688M902 714L1020 700M902 728L1026 714"),
  things: haze(place([[-76, 222, house({ c: cream, roof: slate }), 0.8], [-30, 226, house({ c: peach, roof: "#F2937C" }), 0.8], [10, 220, grove("#8FCB6E", 4, 3, 20), 0.7]]), "#F6E3EC", 0.12) + at(76, 218, K.lighthouse(120), 0.72) + at(180, 236, cliff, 0.6) +
    place([...[[764, cream, 0], [816, peach, 1], [1000, lilac, 0], [1054, cream, 1], [1272, rose, 0], [1326, cream, 0], [1380, peach, 1], [1434, lilac, 0]].map(([x, c, v], i) => [x, 236 + (i % 2) * 6, town(c, "", v ? violet : slate, 66), 0.84]), [908, 246, eiffel(), 0.62], [1166, 244, basilica(), 0.7],
      [960, 304, plane, 0.75], [1120, 306, linden, 0.75], [1236, 308, plane, 0.7], [776, 316, linden, 0.7], [1400, 350, town(peach, "#5FA58C"), 0.95], [1440, 440, town(cream, "#E8647C", violet), 1], [1390, 500, mill(), 0.5], [1408, 660, town(rose, "#6FB2F0"), 1.2], [1410, 746, town(cream, "#F0A04C", violet), 1.3],
      [966, 592, riverBoat(), 0.66], [1190, 604, riverBoat("#9FB8F0"), 0.6], [880, 548, plane, 0.7], [990, 550, linden, 0.7], [1110, 556, plane, 0.7], [1230, 550, linden, 0.65], [716, 590, plane, 0.7], [740, 736, town(cream, "#E8647C"), 1.1], [664, 744, linden, 1], [1110, 742, triumph(), 0.58], [1010, 742, plane, 0.9], [1216, 742, town(lilac, "#FFC04A"), 1.1], [1060, 660, linden, 0.7], [1180, 664, plane, 0.7],
      [1060, 270, at(0, 6, emoji("bus", 42)), 0.7], [826, 420, at(0, 6, emoji("motor-scooter", 40)), 0.7]]) +
    place([[330, 300, sailBoat(70, "#8F9CF0"), 0.7], [500, 330, sailBoat(60, "#F58FB0"), 0.6], [-40, 400, sailBoat(90, "#FFC96B"), 0.8], [-60, 600, riverBoat("#F4A6B8"), 1], [210, 650, sailBoat(110, "#5FA5D8"), 1], [440, 600, K.buoy(), 0.9], [400, 710, K.whale("#8FA0E0"), 0.9], [60, 560, K.rock(44, "#D5CBE6"), 0.9]]),

}) };
