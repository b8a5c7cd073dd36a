// New York.
import * as K from "./src/toy.mjs";
import { cloud } from "../scenery/src/city.mjs";
import { sailBoat } from "../scenery/src/ocean.mjs";
import { crownTower, hangingBridge, liberty, needleTower } from "../scenery/src/cities/new_york.mjs";
import { ferry } from "../scenery/src/cities/sydney.mjs";
const { at, block, emoji, grove, haze, land, patch, place, pond, roads, smooth, stamp } = K;
const rose = "#F9BFAD", lilac = "#DCC5F0", blue = "#B4D2F7", cream = "#FCDFA8", mint = "#AEE3DA";
/**
 * The outline starts at y 188, just below the horizon at 170, and runs down to y 830. Roads, taxis
 * and houses carry their own coordinates, so moving a shore point moves none of them.
 */
const coast = K.shore([[730, 188], [700, 216], [744, 262], [716, 320], [652, 372], [662, 440], [712, 500], [690, 566], [604, 612], [582, 680], [640, 830]]);
/**
 * A closed outline. liberty() is placed on it separately at 210, 280, so the two have to move
 * together.
 */
const isle = smooth([[130, 268], [190, 250], [268, 256], [292, 278], [230, 298], [150, 292]], true);

// the towers behind the avenue
const tint = [lilac, blue, rose, cream, mint], tops = ["", "tank", "garden", "", "pool", "pad"];
/**
 * Each pair is x and height; the rest follows from the index. The second pair, [816, 112], gets y
 * 226 + 8 = 234, width 42 + 5 = 47, blue and "tank". The jumps in x from 816 to 960 and from 1052
 * to 1182 leave room for needleTower at 888 and crownTower at 1114.
 */
const towers = [[770, 70], [816, 112], [960, 100], [1006, 148], [1052, 84], [1182, 120], [1228, 92], [1276, 150], [1326, 104], [1376, 168], [1426, 116]].map(([x, h], i) => [x, 226 + (i % 2) * 8, block({ w: 42 + (i % 3) * 5, h, d: 34, c: tint[i % 5], cols: 3, top: tops[i % 6] }), 0.94]);
/**
 * Width and depth are fixed, so these houses differ only in height, colours and top. How large one
 * appears is set where it is placed, from 0.9 at y 330 to 1.2 at y 740.
 */
const brown = (c, top, shop, h = 62) => block({ w: 58, h, d: 44, c, top, shop });
/**
 * One drawing for three places, larger the nearer it stands: 0.7 at y 266, 0.8 at y 430, 0.9 at y
 * 536. The spots lie on the roads of ground, so a changed road needs its taxi moved too.
 */
const taxi = at(0, 6, emoji("taxi", 40));

/**
 * art/names.mjs builds the group name map-1_1 from levelMap1_1 by cutting the first eight letters,
 * so the key has to keep that form. In ground and things the drawings are joined into one string,
 * and later ones cover earlier ones: roads lie over the meadow, and the boats come after the
 * bridge.
 */
export default { levelMap1_1: K.city({
  air: { horizon: 170, sunAt: [440, 66], sky: ["#58C4F4", "#A9E2F8", "#FFEFD2", "#FFDDB4"], sea: ["#D9F5EE", "#8FE0EC", "#56C2E4", "#3AA5D6", "#2C8DC6"], clouds: at(70, 128, cloud(200)) + at(646, 112, cloud(140)) + at(1130, 92, cloud(170)) },
  far: haze(place([[60, 180, block({ w: 60, h: 46, c: lilac }), 0.5], [96, 180, block({ w: 50, h: 70, c: blue }), 0.5], [-40, 180, block({ w: 60, h: 56, c: rose }), 0.5], [-84, 180, block({ w: 50, h: 90, c: lilac }), 0.5], [330, 178, block({ w: 60, h: 36, c: lilac }), 0.4], [356, 178, block({ w: 50, h: 60, c: blue }), 0.4]]), "#DCE6F6", 0.55),
  wood: [[738, 1460], 192, "#BFE0C4"],
  ground: land(isle, { beach: 16, edge: 9, shoal: 0.5 }) + land(coast) + K.meadow([830, 290, 470, 220]) +
    patch(smooth([[890, 566], [1010, 552], [1180, 560], [1236, 600], [1190, 650], [1010, 662], [880, 640], [850, 600]], true, 0.8), "#9FDC7E") + pond(smooth([[960, 596], [1030, 584], [1100, 600], [1090, 626], [1010, 634], [956, 620]], true, 0.9)) +
    roads([["M748 238C820 262 900 262 1000 260S1300 256 1470 262", 22], ["M830 254C850 330 800 400 800 480S830 600 790 800", 24], ["M1310 262C1290 340 1330 420 1320 520S1290 640 1330 800", 24], ["M800 520C900 536 1160 520 1322 534S1420 540 1470 536", 22]]),
  things: place([...towers, [888, 238, needleTower(), 0.58], [1114, 240, crownTower(), 0.58],
    [960, 292, stamp("grove", grove("#86CF6A", 3, 6, 40)), 0.8], [1120, 296, grove("#7CC96A", 5, 5, 44), 0.7], [770, 300, grove("#86CF6A", 9, 3, 22), 0.75],
    [1390, 330, brown(rose, "tank", "#5FC4C4", 90), 0.9], [1436, 420, brown(mint, "garden", "#FFC04A", 80), 1], [1384, 460, brown(cream, "", "#F58FB0", 64), 1], [1396, 630, brown(lilac, "tank", "#6FB2F0", 84), 1.1], [1404, 740, brown(cream, "garden", "#F58FB0", 76), 1.2],
    [890, 650, stamp("grove", ""), 1], [1180, 652, stamp("grove", ""), 1.05], [920, 586, stamp("grove", ""), 0.7], [1150, 586, stamp("grove", ""), 0.7], [728, 640, brown(rose, "tank", "#5FC4C4", 70), 1.05], [716, 736, brown(blue, "pool", "#FFC04A", 76), 1.15], [660, 720, grove("#86CF6A", 4, 3, 26), 1],
    [880, 742, brown(mint, "", "#F58FB0", 50), 1.15], [976, 746, brown(rose, "garden", "#5FC4C4", 60), 1.15], [1070, 742, brown(cream, "tank", "#6FB2F0", 44), 1.15], [1170, 746, brown(blue, "", "#FFC04A", 56), 1.15], [1262, 742, brown(lilac, "garden", "#F58FB0", 40), 1.1],
    [1040, 266, taxi, 0.7], [806, 430, taxi, 0.8], [1240, 536, taxi, 0.9]]) +
    at(560, 262, hangingBridge(186), 1) + place([[210, 280, liberty(), 0.72], [60, 330, at(0, 0, sailBoat(70)), 0.7], [440, 300, sailBoat(60, "#FFC96B"), 0.6], [-60, 560, ferry("#F2A05C"), 0.9], [350, 600, K.buoy(), 1], [470, 690, K.whale(), 1], [80, 690, sailBoat(100, "#7FB8F0"), 1], [-70, 400, K.rock(40), 0.8]]),

}) };
