// Tokyo.
import * as K from "./src/toy.mjs";
import { cloud } from "../scenery/src/city.mjs";
import { sailBoat } from "../scenery/src/ocean.mjs";
import { fastTrain, fuji, lantern, pagoda, redTower, teaHouse, torii, viaduct } from "../scenery/src/cities/tokyo.mjs";
const { at, block, dim, down, emoji, grove, haze, house, land, line, lit, oval, patch, place, shape, smooth, stamp } = K;
/**
 * tile is the roof colour a home gets when none is given; the boat's cabin and the pagoda on the
 * isle use it as well.
 */
const blossom = "#FFA3C4", rose = "#FBC0CC", lilac = "#D5C8F4", blue = "#B8D0F8", cream = "#FFE6C4", mint = "#BDE6DC", tile = "#7F93CC";

/**
 * The left edge of the mainland, from y 188 down to 830. The torii at 744, 600 and the cherries at
 * 720, 690 and 690, 740 stand close behind it, so a shift to the right could leave them in the
 * water.
 */
const coast = K.shore([[700, 188], [664, 212], [706, 250], [690, 310], [640, 356], [650, 420], [706, 470], [712, 540], [640, 600], [588, 650], [596, 730], [640, 830]]);
/**
 * Big enough for one pagoda at x 112 with a pine at 74 and a cherry at 150. They are placed in the
 * last list of things, together with the boats.
 */
const isle = smooth([[60, 262], [110, 250], [170, 258], [176, 276], [110, 288], [56, 280]], true);
/**
 * Height, colour and top vary from tower to tower, while depth and the number of columns are the
 * same for the whole skyline.
 */
const tower = (h, c, top, w = 44) => block({ w, h, d: 34, c, cols: 3, top });
/**
 * Only wall and roof colours are chosen by the caller. home(cream) gets the tile roof, and
 * home(rose, "#9A86CC") its own.
 */
const home = (c, roof = tile, s = 1) => house({ w: 50, h: 26, d: 48, g: 18, c, roof, chimney: false, door: "#9A7FB8" });
/**
 * The cherries appear at sizes from 0.5 on the isle to 1 near the front, all from this one stamp.
 */
const cherry = stamp("cherry", grove(blossom, 3, 6, 42)), pine = stamp("pine", grove("#7CC79A", 8, 4, 34));
/** A wooden fishing boat with a lantern. */
const boat = (c = "#F2A08C") => oval(0, 7, 56, 8, "#FFFFFF66") + line("M18 -12V-46", "#B98A74", 4) + at(30, -32, lantern("", "#F79A5C", 0.62)) + line("M18 -46H32", "#B98A74", 3) + shape("M-52 -18Q-40 -10 0 -10Q44 -10 58 -26Q52 6 34 8H-34Q-48 4 -52 -18z", down(lit(c, 0.4), c, dim(c, 0.25))) + K.box(-26, -28, 30, 17, 4, "#FFF3DC") + shape("M-32 -26Q-11 -42 10 -26z", tile);
/** Raked gravel with three stones. */
const garden = (x, y) => at(x, y, patch(smooth([[-110, -22], [0, -34], [112, -24], [118, 16], [10, 32], [-112, 22]], true, 0.9), "#FBEFE0") + line("M-92 -8Q-40 -20 0 -14T96 -12M-94 4Q-40 -8 0 -2T98 0M-90 14Q-40 6 0 12T92 12", "#E6D2CC", 3) + oval(-34, 0, 32, 12, "#E6D2CC") + oval(-34, -1, 26, 9, "#FBEFE0") + at(-34, 0, K.rock(26, "#A9A6CF")) + at(46, -4, K.rock(18, "#B9B8DC")) + at(66, 2, K.rock(12, "#A9A6CF")));

/**
 * In ground the river is painted before the roads, so the cross street near y 540 runs over it
 * like a bridge. The garden reaches from 606 - 34 = 572 to 606 + 32 = 638 and thus stays below
 * that street. In things the replace on /^/ puts an opening group tag before the viaduct, and the
 * "</g>" after it closes that group; neither may go without the other. The train follows so that
 * it lies on the viaduct, and the nearer trees and houses come after both.
 */
export default { levelMap1_3: K.city({
  air: { horizon: 170, sunAt: [400, 70], sky: ["#7FA8F2", "#B9B8F6", "#F6CDE6", "#FFDFC4"], sea: ["#F3E6F6", "#A9DDF2", "#63C1EA", "#3FA0DE", "#3A82CE"], clouds: at(150, 100, cloud(180, "#F6C9DA")) + at(620, 96, cloud(150, "#F6C9DA")) + at(880, 74, cloud(120, "#F6C9DA")) },
  far: haze(at(1140, 190, fuji(), 0.62), "#F0D9F0", 0.16),
  wood: [[712, 1460], 192, "#C3DCC0"],
  ground: land(isle, { beach: 14, edge: 8, shoal: 0.5 }) + land(coast, { grass: ["#D9EFB0", "#B5DFA0", "#96CFA0"], sand: "#FFE9CF", water: "#D3F6FF" }) + K.meadow([820, 310, 480, 200], "#B5DFA0", ["#FFFFFF", "#FFB3CF", "#FFC4D9", "#FFE0EC"]) +
    K.river("M1340 150C1330 280 1300 300 1316 380S1350 480 1316 540S1290 660 1330 840", 44, "#8FD3F2", "#FBE6D6") + garden(1050, 606) +
    K.roads([["M806 272C840 340 792 400 800 480S836 610 800 800", 24], ["M800 536C900 546 1160 534 1282 540S1400 548 1480 540", 22]], "#EADFF0"),
  things: place([...[[742, 92, lilac, ""], [788, 120, blue, "garden"], [834, 78, cream, "pool"], [960, 104, mint, ""], [1006, 74, rose, "garden"], [1254, 96, cream, ""], [1384, 134, lilac, "pad"], [1432, 100, blue, "garden"]].map(([x, h, c, t], i) => [x, 232 + (i % 2) * 8, tower(h, c, t), 0.94]), [896, 242, redTower(), 0.62], [1082, 244, cherry, 0.8], [1180, 242, cherry, 0.9], [1300, 240, pine, 0.6]]) +
    viaduct(800, 256, 284).replace(/^/, '<g transform="translate(690 0)">') + "</g>" + at(1180, 257, fastTrain(4), 0.6) +
    place([[760, 316, pine, 0.7], [940, 312, cherry, 0.7], [1220, 322, cherry, 0.8], [1410, 352, pagoda(4), 0.62], [1430, 440, home(cream), 1.1], [1390, 520, home(rose, "#9A86CC"), 1.2], [1400, 640, home(mint), 1.35], [1410, 742, home(cream, "#E08F9C"), 1.5],
      [744, 600, torii(150), 0.5], [720, 690, cherry, 1], [690, 740, cherry, 0.9],
      [900, 640, cherry, 0.9], [1220, 640, cherry, 1], [1190, 584, pine, 0.7],
      [886, 740, teaHouse({ w: 150 }), 0.62], [992, 746, home(cream, "#9A86CC"), 1.3], [1084, 742, home(rose), 1.3], [1176, 746, home(mint, "#E08F9C"), 1.3], [1262, 742, home(cream), 1.1],
      [812, 420, at(0, 6, emoji("automobile", 40)), 0.8], [1010, 542, at(0, 6, emoji("delivery-truck", 44)), 0.8]]) +
    place([[112, 276, pagoda(3, "#F2A08C", tile), 0.56], [150, 282, cherry, 0.5], [74, 282, pine, 0.5], [330, 300, oval(0, 2, 60, 9, "#FFFFFF77") + torii(150), 0.7], [20, 360, boat(), 0.7], [520, 286, sailBoat(60, "#F58FB0"), 0.6], [-64, 560, boat("#8F9CF0"), 1.1], [460, 680, boat("#F2B06C"), 1.1], [120, 640, K.rock(60, "#B3AEDC"), 1], [164, 652, K.rock(34, "#C4BEE4"), 1], [330, 600, K.buoy("#F58FB0"), 0.9], [-80, 420, K.rock(40), 0.8]]),

}) };
