// Paris: a rosy morning on the river. The tower wears a beret.
import { at } from "./src/kit.mjs";
import { bank, parapet, skyline, sun, towerBlock } from "./src/city.mjs";
import { basilica, cafe, eiffel, metro, mill, posterPillar, riverBoat, snail, stoneBridge, triumph } from "./src/cities/paris.mjs";
import { look } from "./src/look.mjs";
import { openWater } from "./src/ocean.mjs";
import { balloon, clouds, sky } from "./src/sky.mjs";
import { SETTS, furniture, hedge, subsoil, tiles } from "./src/street.mjs";

/**
 * SLATE roofs both the distant blocks and the close houses, which holds the town together across
 * strips. CREAM, ROSE and PEARL serve as wall colours in both places too, while FAR belongs to the
 * skyline behind them.
 */
const SLATE = "#8C9FD0", CREAM = "#FBE3C4", ROSE = "#FAD3C6", PEARL = "#F1E0EA", FAR = ["#E6D3E3", "#DDD3F0", "#F3DACF"], WALK = "#F0DDD0";
/**
 * Fixes the roof, balcony colour and two window-like proportions that the six close houses share,
 * leaving size, wall colour and shop colour to the caller. The distant blocks call towerBlock
 * directly, because they set rows and cols, use 0.4 for wide and have no shop; a change here
 * doesn't reach them.
 */
const house = (w, h, color, shop) => towerBlock({ w, h, color, roof: "mansard", roofColor: SLATE, shop, balcony: "#7F84AE", wide: 0.42, high: 0.62 });

/**
 * The eleven distant blocks step through three heights and three colours with one index: x 30 is
 * 66 high in CREAM, 122 is 78 in ROSE, 214 is 90 in PEARL, and 306 starts over. Inserting an x in
 * the middle therefore changes every block after it. triumph is drawn twice, at 0.66 among those
 * blocks and at 1.3 as the monument in tiles, about double. bank and skyline return lists and are
 * spread so that bridges and the basilica can follow them, while parapet, subsoil and openWater
 * each give a single entry.
 */
export default look("paris", {
  sky: sky(["#8FB8F2", "#B9CCF5", "#E3D3F0", "#FBDCDC", "#FFE6CC"], [900, 130, sun(34)], [590, 230, balloon()]),
  clouds: clouds("#F6CBD6"),
  strips: [
    { name: "far_buildings03", y: 0, distance: 5, top: 100, fade: 50, air: ["#F0DCEA", 0.42], things: [...skyline({ width: 1800, y: 380, low: 50, high: 84, colors: FAR, seed: 8, roofs: ["mansard", "gable", "mansard"] }), ["basilica", 752, 356, at(0, 0, basilica(), 1.05), 300]] },
    { name: "farbuildings02", y: -30, distance: 5, top: 20, air: ["#F6E0E6", 0.2], things: [["eiffel", 440, 392, at(0, 0, eiffel(), 1.06)], ["mill", 1420, 380, at(0, 0, mill(), 0.8)]] },
    { name: "farbuildings01", y: -60, distance: 4, top: 170, air: ["#F8E4E2", 0.22], things: [...[30, 122, 214, 306, 900, 1080, 1180, 1270, 1560, 1650, 1740].map((x, i) => ["house", x, 400, towerBlock({ w: 94, h: 66 + (i % 3) * 12, color: [CREAM, ROSE, PEARL][i % 3], roof: "mansard", roofColor: SLATE, rows: 3, cols: 5, wide: 0.4, balcony: "#9A9EC4" })]), ["arch", 985, 398, at(0, 0, triumph(), 0.66)]] },
    { name: "wall_behind_water_tile", y: -70, distance: 3, top: 340, air: ["#F8E6E2", 0.1], things: [...bank(1800, { top: 380, foot: 430, stone: "#EBD0C0", leaves: ["#A3D08C", "#B5D694"], arches: false }), ["bridge", 560, 424, stoneBridge(420), 300], ["bridge", 1500, 424, stoneBridge(420), 300]] },
    { name: "water", y: -85, distance: 3, top: 384, things: [openWater(1800, 412, 470, { light: "#D6E9F5", deep: "#9CCBEA" }), ["boat", 850, 434, at(0, 0, riverBoat(), 0.8)], ["boat", 1240, 436, at(0, 0, riverBoat("#8FC4E6"), 0.7)]] },
    { name: "close_buildings", y: -375, distance: 1, top: 120, air: ["#FFF3EE", 0.3], things: [
      parapet(1800, { stone: "#F0D6C6" }), subsoil(1800, WALK), ["snail", 560, 440, snail()],
      ["house", 90, 492, house(176, 232, CREAM, "#E8808C")], ["house", 256, 492, house(144, 214, ROSE, "#7FB89A")],
      ["house", 970, 492, house(168, 224, PEARL, "#6F9BD6")], ["house", 1130, 492, house(144, 238, CREAM, "#F0B060")],
      ["house", 1520, 492, house(180, 220, ROSE, "#8C9FE0")], ["house", 1684, 492, house(130, 240, PEARL, "#E8808C")],
    ] },
  ],
  tiles: tiles({ walk: WALK, road: "#B9B0CC", front: hedge("#8CC982", ["#C9A6F5", "#F7D3F0", "#FFB3CC"], "rose"), stones: SETTS, monument: [977, at(0, 0, triumph(), 1.3), "#C9A6F5"] }),
  things: {
    ...furniture({ leaf: "#9CCB6A", leaf2: "#B3D67C", post: "#FFCB4C", pot: "#E3D3E6", flower: "#C9A6F5", animal: "snail", hydrantColor: "#6FA88C", metal: "#5F8A84", seat: "#7FB08C" }),
    building1: [cafe(), 110, 176], building2: [posterPillar(), 60, 196], building3: [metro(), 120, 180],
  },
});
