// Egypt: hot gold in the late afternoon. The sphinx has had its nose seen to.
import { at } from "./src/kit.mjs";
import { board, palm, parapet, sun } from "./src/city.mjs";
import { carpets, catStatue, clayHouse, column, felucca, jars, minaret, needle, parkedCamel, pyramid, sphinx, stall } from "./src/cities/egypt.mjs";
import { look } from "./src/look.mjs";
import { dunes, openWater } from "./src/ocean.mjs";
import { clouds, sky } from "./src/sky.mjs";
import { drift, subsoil, tiles } from "./src/street.mjs";

/**
 * AIR is shared by the three farthest strips at strengths that fall as they come nearer: 0.42,
 * then 0.26, then 0.1. The water strip has no air, and the close buildings use a paler colour of
 * their own. WALK feeds both subsoil and tiles, which keeps the two in step.
 */
const WALK = "#F9DFB0", AIR = "#FBE0C4";

/**
 * Strip order follows distance, not the number in the name: far_buildings04 holds the water and
 * comes after far_buildings01. The pyramids keep nearly one proportion, 460 to 262, 330 to 186 and
 * 400 to 226, so scale both numbers together. The town houses grow by 14 each, 104, 118 and 132,
 * and the middle one alone gets a dome colour; the others pass false, which unlike undefined would
 * not trigger a parameter default. Nothing is spread from furniture here, so things is the whole
 * list. Its keys can't be built from a counter, since layer7 has no underscore.
 */
export default look("egypt", {
  sky: sky(["#4FC0DC", "#8FD6DC", "#D6E9CF", "#FFE9B4", "#FFCF94", "#FFBE8C"], [700, 150, sun(44)]),
  clouds: clouds("#FBD3B0", [200, 130, 220]),
  strips: [
    { name: "far_buildings03", y: -10, distance: 5, top: 90, fade: 40, air: [AIR, 0.42], things: [["pyramid", 420, 372, pyramid(460, 262), 0], ["pyramid", 790, 372, pyramid(330, 186), 0], ["pyramid", 1400, 372, pyramid(400, 226), 0]] },
    { name: "far_buildings02", y: -23, distance: 4, top: 130, air: [AIR, 0.26], things: [dunes(1800, 366, [[12, 3], [6, 5, 1]], "#F5CB92", "#F0B48C"), ["minaret", 1010, 372, minaret()], ["minaret", 1120, 372, at(0, 0, minaret("#F9DDB8", "#E8A07C"), 0.84)], ...[960, 1066, 1170].map((x, i) => ["town", x, 374, at(0, 0, clayHouse({ w: 130, h: 104 + i * 14, dome: i === 1 && "#7FC4C0" }), 0.72)]), ["palm", 60, 374, palm(110)], ["palm", 1640, 374, palm(120)]] },
    { name: "far_buildings01", y: -60, distance: 3.5, top: 170, air: [AIR, 0.1], things: [["sphinx", 660, 404, sphinx(), 300], ["needle", 1310, 404, needle(190)], ["needle", 1400, 404, needle(170)], ...[20, 120, 900, 980, 1500, 1560].map((x, i) => ["palm", x, 404, palm(120 + (i % 3) * 26)]), dunes(1800, 398, [[5, 4], [3, 7, 2]], "#F7D3A0", "#F0B48C")] },
    { name: "far_buildings04", y: -85, distance: 3, top: 350, things: [openWater(1800, 408, 470, { light: "#BFEBE3", deep: "#5FC4CF" }), ["boat", 720, 432, felucca(66)], ["boat", 960, 434, felucca(54, "#FFD9C4")], ["boat", 1500, 432, felucca(62)]] },
    { name: "close_buildings", y: -375, distance: 1, top: 230, air: ["#FFF0DC", 0.28], things: [
      parapet(1800, { stone: "#F3CFA0" }), subsoil(1800, WALK),
      ["house", 84, 492, clayHouse({ w: 160, h: 176 })], ["house", 226, 492, clayHouse({ w: 136, h: 140, c: "#F9C3A8", cloth: "#F0A04C", dome: "#7FC4C0" })],
      ["house", 1010, 492, clayHouse({ w: 150, h: 150, c: "#F9DDB8", cloth: "#E8708C" })], ["house", 1154, 492, clayHouse({ w: 150, h: 192, c: "#F5BFA0", cloth: "#7FA8E0", wood: "#7FA8C8" })],
      ["house", 1520, 492, clayHouse({ w: 170, h: 160, c: "#F7CFA2", dome: "#E8A07C" })], ["house", 1680, 492, clayHouse({ w: 140, h: 184, c: "#F9DDB8", cloth: "#F0A04C" })],
    ] },
  ],
  tiles: tiles({ walk: WALK, road: "#E3BFA6", front: drift(), marks: false }),
  things: {
    layer_4: [palm(220), 130, 280], layer_5: [palm(170), 100, 215], layer_6: [stall(), 120, 172], layer7: [jars(), 70, 84], layer_8: [carpets(), 80, 112], layer_9: [column(), 50, 140], layer_10: [needle(210), 50, 216],
    layer_11: [catStatue(), 64, 156], layer_12: [parkedCamel(), 110, 130], layer_13: [stall("#5FC4C4", ["red-apple", "tangerine", "pineapple"]), 120, 172], layer_14: [board("octopus"), 46, 160],
  },
});
