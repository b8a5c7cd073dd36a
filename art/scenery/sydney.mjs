// Sydney: a bright forenoon at the harbour.
import { at } from "./src/kit.mjs";
import { bank, cart, palm, parapet, skyline, sun, towerBlock } from "./src/city.mjs";
import { archBridge, ferry, fin, guardChair, lookout, operaHouse, surfboards, terrace } from "./src/cities/sydney.mjs";
import { look } from "./src/look.mjs";
import { openWater, sailBoat } from "./src/ocean.mjs";
import { clouds, sky } from "./src/sky.mjs";
import { PLANKS, furniture, hedge, subsoil, tiles } from "./src/street.mjs";

/**
 * SAND goes to subsoil and tiles alike, so the promenade and the ground under the houses match.
 * JACARANDA is the main leaf colour for furniture, and SLATE roofs the one gabled house.
 */
const JACARANDA = "#B493EA", SLATE = "#8FA8DC", SAND = "#FBE6C2", FAR = ["#B5DCEB", "#C6D2F2", "#DCE3EE"];
/**
 * One object is handed to both openWater calls, which gives the far strip of sea and the near one
 * the same light and deep tones. Since the two share it, treat it as read-only.
 */
const SEA = { light: "#BFF3EC", deep: "#4FCFD8" };

/**
 * Strip names don't tell the content here: the bank sits in farbuildings01, between the first
 * bridge and the opera, and wall_behind_water_tile holds a thin band of sea from 380 to 396. The
 * nearer water strip runs from 390 to 452 at the same distance of 3 but with its own y. skyline
 * and bank are spread because each returns a list that shares its strip with single landmarks.
 * surfboards is called twice, once as the monument in tiles and once as building2, so a change to
 * that drawing shows in both.
 */
export default look("sydney", {
  sky: sky(["#22AEEA", "#5CCBF2", "#A9E6F5", "#E3F8F2", "#FFF6D8"], [330, 120, sun(40)]),
  clouds: clouds("#D9ECF7"),
  strips: [
    { name: "farbuildings02", y: 30, distance: 5, top: 80, fade: 40, air: ["#E3F6F6", 0.42], things: [...skyline({ width: 1800, y: 356, low: 40, high: 170, colors: FAR, seed: 21, roofs: ["flat", "boxes", "slope", "flat", "steps"] }), ["lookout", 1010, 350, at(0, 0, lookout(), 0.86)]] },
    { name: "farbuildings01", y: -35, distance: 4, top: 90, air: ["#EAF8F6", 0.12], things: [["bridge", 300, 374, archBridge(540), 420], ...bank(1800, { top: 354, foot: 400, stone: "#F3D9B4", leaves: ["#7CCB94", "#96D69A"], arches: false }), ["opera", 830, 392, operaHouse(), 420], ["bridge", 1420, 374, archBridge(420), 420]] },
    { name: "wall_behind_water_tile", y: -35, distance: 3, top: 370, air: ["#EAF8F6", 0.1], things: [openWater(1800, 380, 396, SEA)] },
    { name: "water", y: -78, distance: 3, top: 360, things: [openWater(1800, 390, 452, SEA), ["ferry", 560, 424, at(0, 0, ferry(), 0.72)], ["fin", 700, 436, fin()], ["boat", 1180, 422, sailBoat(52, "#FF9FB8")], ["boat", 1260, 432, sailBoat(40, "#FFC96B")], ["fin", 1620, 436, fin()]] },
    { name: "close_buildings", y: -375, distance: 1, top: 190, air: ["#F6FBF4", 0.3], things: [
      parapet(1800, { stone: "#F6E2C0" }), subsoil(1800, SAND),
      ["house", 70, 492, terrace({ c: "#F9C3C0" })], ["house", 208, 492, terrace({ c: "#BFE3DC", h: 204 })],
      ["palm", 300, 490, palm(230)], ["palm", 1080, 490, palm(240)],
      ["house", 1190, 492, terrace({ c: "#FCE0A4" })], ["house", 1326, 492, towerBlock({ w: 128, h: 222, color: "#C9D6F7", roof: "boxes", shop: "#F58FB0" })], ["house", 1640, 492, towerBlock({ w: 150, h: 186, color: "#FCDDB0", roof: "gable", roofColor: SLATE, shop: "#5FC4C4", arched: true })],
    ] },
  ],
  tiles: tiles({ walk: SAND, road: "#A9B9D3", front: hedge("#5FC28E", ["#FF9FB8", "#FFF3D6", "#C9A6F5"], "hibiscus"), stones: PLANKS, monument: [1076, surfboards(), "#5FC4C4"] }),
  things: {
    ...furniture({ leaf: JACARANDA, leaf2: "#7CCB7E", post: "#F0787C", pot: "#CFE6EE", flower: "#C9A6F5", animal: "kangaroo", hydrantColor: "#FFC04A", seat: "#7FC4D9", metal: "#6C93B8" }),
    building1: [cart("#FF9FC0", "#FFF6E6", "soft-ice-cream"), 90, 166], building2: [surfboards(), 90, 150], building3: [guardChair(), 100, 170], building4: [palm(230), 130, 290],
  },
});
