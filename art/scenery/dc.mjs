// Washington: a crisp autumn day. Somebody sharpened the monument.
import { at } from "./src/kit.mjs";
import { bank, cart, parapet, skyline, sun, tree } from "./src/city.mjs";
import { capitol, coolEagle, newsBox, pencil, rowHouse, saucer, temple, whiteHouse } from "./src/cities/dc.mjs";
import { look } from "./src/look.mjs";
import { openWater, sailBoat } from "./src/ocean.mjs";
import { clouds, sky } from "./src/sky.mjs";
import { BRICKS, furniture, hedge, subsoil, tiles } from "./src/street.mjs";

/**
 * WALK goes to both subsoil and tiles, so the ground under the houses and the pavement change
 * colour together. AMBER and MAPLE likewise tie the distant trees to the street trees built by
 * furniture. BRICK is a colour for two of the row houses, while the imported BRICKS is what tiles
 * takes for its stones, so the two can't be swapped.
 */
const AMBER = "#F7B04C", MAPLE = "#F08A6A", FAR = ["#CFDDF2", "#DCE6F2", "#E6E3EE"], WALK = "#F3E6D6", BRICK = "#F3AE9C", LILAC = "#CDBDEB", BUTTER = "#F9DDA0", SAGE = "#BFDCC4";

/**
 * Strips run from the largest distance to the smallest, 5 down to 1, and their entries read label,
 * x, y, drawing. The distant trees take size and colour from the same i % 3: x 30 gives 84 in
 * AMBER, 130 gives 102 in yellow, 240 gives 120 in MAPLE, and 330 is back to 84 in AMBER. In
 * things, close_tree2 must stay below the furniture spread, because the later key wins; a second
 * furniture call is made just to pick out that one tree with a green leaf2. building2 joins two
 * news boxes with +, set 24 either side of the middle.
 */
export default look("dc", {
  sky: sky(["#3F9FE8", "#7CC3F3", "#BFE6F7", "#F3F6E3", "#FFEFC4"], [240, 130, sun(36)], [890, 196, saucer(0.8)]),
  clouds: clouds("#DCE3F5"),
  strips: [
    { name: "far_buildings03", y: 0, distance: 5, top: 190, fade: 50, air: ["#E6F0F4", 0.45], things: skyline({ width: 1800, y: 380, low: 36, high: 92, colors: FAR, seed: 14, roofs: ["flat", "boxes", "dome", "flat"] }) },
    { name: "far_buildings02", y: -30, distance: 5, top: 60, air: ["#EEF3F3", 0.16], things: [["capitol", 690, 386, at(0, 0, capitol(), 1.02), 300], ["pencil", 428, 390, at(0, 0, pencil(), 1.02)]] },
    { name: "far_buildings01", y: -60, distance: 4, top: 220, air: ["#F6F1E6", 0.14], things: [["temple", 1420, 396, temple(), 200], ...[30, 130, 240, 330, 930, 1010, 1090, 1250, 1600, 1690].map((x, i) => ["tree", x, 402, tree(84 + (i % 3) * 18, [AMBER, "#F7CB6A", MAPLE][i % 3])])] },
    { name: "wall_behind_water_tile", y: -70, distance: 3, top: 350, air: ["#F8F3E8", 0.1], things: bank(1800, { top: 384, foot: 430, stone: "#EDE3DA", leaves: ["#F2C878", "#B9D38A", "#F0A67C"], arches: false }) },
    { name: "water", y: -85, distance: 3, top: 380, things: [openWater(1800, 402, 470, { light: "#CFEFF9", deep: "#7CC6EC" }), ["boat", 480, 434, sailBoat(42, "#F08A8A")], ["boat", 1500, 434, sailBoat(46)]] },
    { name: "close_buildings_transition", y: -375, distance: 1, top: 180, air: ["#FBF8F0", 0.28], things: [
      parapet(1800, { stone: "#F1E6DE" }), subsoil(1800, WALK),
      ["house", 72, 492, rowHouse({ c: BRICK })], ["house", 200, 492, rowHouse({ c: BUTTER, roof: "#8FA0D6", door: "#E8808C", h: 176 })], ["house", 324, 492, rowHouse({ w: 120, c: SAGE, roof: "#C98FA0", door: "#6F9BD6" })],
      ["house", 1010, 492, rowHouse({ c: LILAC, roof: "#7FA8C8", door: "#F0B060" })], ["house", 1138, 492, rowHouse({ c: BRICK, roof: "#8FA0D6", h: 178 })],
      ["president", 1560, 492, at(0, 0, whiteHouse(), 1.2), 300],
    ] },
  ],
  tiles: tiles({ walk: WALK, road: "#A9B3CF", front: hedge("#A8C96A", ["#FFB65C", "#FFF3D6", "#F58A7C"], "maple-leaf"), stones: BRICKS, lawns: true }),
  things: {
    ...furniture({ leaf: AMBER, leaf2: MAPLE, pot: "#E6E3F0", flower: "#FFB65C", animal: "chipmunk", metal: "#5C7CA8", hydrantColor: "#F0787C" }),
    close_tree2: furniture({ leaf2: "#A8C96A" }).close_tree2,
    building1: [coolEagle(), 70, 170], building2: [at(-24, 0, newsBox()) + at(24, 0, newsBox("#F0888C")), 90, 84], building3: [cart("#6F9BEA", "#FFF6E6", "hamburger"), 90, 166],
  },
});
