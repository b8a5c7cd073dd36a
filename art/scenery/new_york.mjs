// New York: golden hour at the river.
import { at } from "./src/kit.mjs";
import { bank, cart, parapet, skyline, stack, sun, towerBlock } from "./src/city.mjs";
import { bigApple, busStop, crownTower, hangingBridge, liberty, needleTower, newsstand, subway } from "./src/cities/new_york.mjs";
import { look } from "./src/look.mjs";
import { openWater, sailBoat } from "./src/ocean.mjs";
import { clouds, sky } from "./src/sky.mjs";
import { furniture, hedge, subsoil, tiles } from "./src/street.mjs";

/**
 * These five colour the close buildings. The set-back house uses lilac for both of its parts, so
 * it reads as one building, and cream serves two houses that stand well apart, at 265 and 1656.
 */
const rose = "#F9BFAD", lilac = "#DCC5F0", blue = "#B4D2F7", cream = "#FCDFA8", mint = "#AEE3DA";
/**
 * Both skyline rows draw on this one palette; they are told apart by their seed, height range,
 * roofs and air, so a change here moves both rows at once.
 */
const FAR = ["#B9C8F2", "#D6C4EE", "#F2CBD0"];

/**
 * parapet, subsoil and tiles are called without ground colours here, so a walk colour given to
 * tiles should also go to subsoil, as the other cities do. hedge gets undefined twice to reach its
 * third argument while leaving the first two to any defaults; null would not do that. skyline
 * returns a list, which is why it is handed over whole in the first strip but spread in the
 * second, where towers follow it. The stack takes two blocks, the second 44 narrower than the
 * first, 116 against 160. The building keys come after the furniture spread, so they win over any
 * key of the same name.
 */
export default look("new_york", {
  sky: sky(["#5BC8F5", "#8FD9F7", "#D6EEF6", "#FFEBD0", "#FFD9AE", "#FFCFA8"], [620, 150, sun(38)]),
  clouds: clouds("#FBDACA"),
  strips: [
    { name: "far_buildings03", y: 0, distance: 7, top: 110, fade: 70, air: ["#E6E2F4", 0.55], things: skyline({ width: 1800, y: 380, low: 60, high: 180, colors: FAR, seed: 5 }) },
    { name: "farbuildings02", y: -55, distance: 5, top: 20, air: ["#F0E6F0", 0.36], things: [...skyline({ width: 1800, y: 390, low: 40, high: 130, colors: FAR, seed: 12, roofs: ["flat", "boxes", "steps"] }), ["needle", 430, 390, needleTower()], ["crown", 1010, 390, crownTower()], ["needle", 1560, 390, at(0, 0, crownTower("#F2D3C8"), 0.8)]] },
    { name: "farbuildings01", y: -55, distance: 4, top: 120, air: ["#F6EAEA", 0.2], things: [["bridge", 1250, 390, hangingBridge(280), 400], ["liberty", 700, 386, at(0, 0, liberty(), 0.98)]] },
    { name: "wall_behind_water_tile", y: -70, distance: 3, top: 340, air: ["#F6EAEA", 0.16], things: bank(1800, { top: 376, foot: 420 }) },
    { name: "water", y: -98, distance: 3, top: 396, things: [openWater(1800, 396, 480), ["boat", 560, 432, sailBoat(50)], ["boat", 900, 424, sailBoat(38, "#7FC8E8")], ["boat", 1450, 432, sailBoat(48, "#FFC96B")]] },
    { name: "close_buildings", y: -375, distance: 1, top: 130, air: ["#FFF4EA", 0.34], things: [
      parapet(1800), subsoil(1800),
      ["house", 100, 492, towerBlock({ w: 190, h: 270, color: rose, roof: "tank", shop: "#5FC4C4", ladder: true })],
      ["house", 265, 492, towerBlock({ w: 140, h: 184, color: cream, roof: "boxes", shop: "#F58FB0", arched: true })],
      ["house", 870, 492, towerBlock({ w: 180, h: 206, color: mint, roof: "tank", shop: "#FFC04A", arched: true })],
      ["house", 1040, 492, stack({ w: 160, h: 240, color: lilac, shop: "#6FB2F0" }, { w: 116, h: 66, color: lilac, rows: 1, roof: "boxes" })],
      ["house", 1500, 492, towerBlock({ w: 170, h: 206, color: blue, roof: "boxes", shop: "#F58FB0", ladder: true })],
      ["house", 1656, 492, towerBlock({ w: 142, h: 262, color: cream, roof: "dome", roofColor: "#8CCFC8", shop: "#5FC4C4", arched: true })],
    ] },
  ],
  tiles: tiles({ front: hedge(undefined, undefined, "blossom"), monument: [1057, bigApple(), "#F58FA0"] }),
  things: {
    ...furniture({ animal: "duck" }),
    building1: [cart(), 90, 166], building2: [newsstand(), 110, 124], building3: [subway(), 110, 164], building4: [busStop(), 120, 168],
    building5: [cart("#F7A35C", "#FFF6E6", "pretzel"), 90, 166], building6: [cart("#F58FB0", "#FFF6E6", "soft-ice-cream"), 90, 166], building7: [bigApple(), 90, 190],
  },
});
