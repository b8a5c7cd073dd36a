// Tokyo: lanterns are lit, the mountain is asleep.
import { at, oval, glow, ball } from "./src/kit.mjs";
import { parapet, skyline, towerBlock, tree } from "./src/city.mjs";
import { fastTrain, fuji, luckyCat, octopusStall, pagoda, redTower, stoneLamp, tallSign, teaHouse, torii, vending, viaduct } from "./src/cities/tokyo.mjs";
import { look } from "./src/look.mjs";
import { clouds, sky, stars } from "./src/sky.mjs";
import { furniture, hedge, subsoil, tiles } from "./src/street.mjs";

/**
 * SAKURA colours both the row of cherry trees in the distance and the leaves of the street
 * furniture, and WALK goes to the subsoil as well as to the pavement tiles, so the ground matches
 * where the two meet. FAR is only the palette for the random-looking far skyline.
 */
const SAKURA = "#F7A3C4", FAR = ["#A9A6E8", "#C3A9E6", "#E3B4DC"], WALK = "#EBD3E0";
/**
 * Spread last into the three tower blocks, so these two keys would win over same-named ones
 * written before them. The tea houses don't get them.
 */
const lights = { lights: 0.45, glass: "#9FB4EE" };

/**
 * The strips run from the farthest to the nearest, with distance falling from 8 to 1. The skyline
 * drops the buildings whose x lies within 190 of 640, because the mountain stands at x 640 in the
 * strip behind: one at 450 goes, one at 449 stays. Keep both numbers in step when the mountain
 * moves. The cherry trees repeat the sizes 96, 116 and 136 through i % 3. The train and the
 * viaduct share the height 386 and must be moved together. In building2 two vending machines stand
 * 33 to either side of the middle and count as one thing.
 */
export default look("tokyo", {
  sky: sky(["#7A86E6", "#A99BEC", "#D9AEEA", "#FBC3D6", "#FFD9C4"], [0, 0, stars()], [836, 176, oval(0, 0, 250, 250, glow("#FFE9D6CC", "#FFD9D644", "#FFD9D600")) + oval(0, 0, 58, 58, ball("#FFF6E6", "#FFD9C0", "#FFB3A8"))]),
  clouds: clouds("#E9BFE6"),
  strips: [
    { name: "paralax5", y: 30, distance: 8, top: 60, fade: 60, air: ["#EBC6E6", 0.34], things: [["fuji", 640, 362, fuji(), 0]] },
    { name: "paralax4", y: -55, distance: 4, top: 50, air: ["#E6C0E4", 0.4], things: [...skyline({ width: 1800, y: 420, low: 50, high: 170, colors: FAR, seed: 33, roofs: ["flat", "boxes", "flat", "steps"] }).filter(([, x]) => Math.abs(x - 640) > 190), ["tower", 250, 414, at(0, 0, redTower(), 1.02)], ["tower", 1330, 414, at(0, 0, redTower("#9FB0F0", "#F1EEFF"), 1.1)]] },
    { name: "paralax3", y: -55, distance: 4, top: 130, air: ["#F0CBE0", 0.16], things: [["pagoda", 930, 416, pagoda(), 200], ...[40, 150, 390, 470, 560, 650, 760, 850, 1010, 1100, 1240, 1440, 1560, 1680].map((x, i) => ["sakura", x, 428, tree(96 + (i % 3) * 20, SAKURA), 120]), ["torii", 1620, 420, torii(120)]] },
    { name: "paralax2", y: -70, distance: 3, top: 330, air: ["#F3D3E4", 0.1], things: [["train", 780, 386, fastTrain(4), 0], viaduct(1800, 386, 446)] },
    { name: "close_buildings", y: -375, distance: 1, top: 140, air: ["#FBE0EA", 0.3], things: [
      parapet(1800, { stone: "#DCC3DC", top: 432 }), subsoil(1800, WALK),
      ["house", 96, 492, towerBlock({ w: 150, h: 260, color: "#C5B4F0", roof: "boxes", shop: "#F58FB0", ...lights }) + at(-62, -226, tallSign("拉面", "#F58A8A")) ], ["teahouse", 276, 492, teaHouse()],
      ["house", 1040, 492, teaHouse({ w: 150, c: "#F0C4B0", tile: "#A58FD6", cloth: "#F0848C", text: "鱼" })], ["house", 1200, 492, towerBlock({ w: 140, h: 224, color: "#F7BECb".toUpperCase(), roof: "tank", shop: "#7FA8F0", ...lights }) + at(-58, -200, tallSign("寿司", "#6FA0EA"))],
      ["house", 1520, 492, towerBlock({ w: 150, h: 244, color: "#AFC3F5", roof: "boxes", shop: "#FFB65C", ...lights }) + at(-62, -214, tallSign("游戏", "#B98AE6"))], ["house", 1680, 492, teaHouse({ w: 140, text: "汤", cloth: "#6FB8A8" })],
    ] },
  ],
  tiles: tiles({ walk: WALK, road: "#A79FCE", front: hedge("#6FBE9A", ["#FFB3D0", "#FFE3EE", "#FF8FB8"], "cherry-blossom"), strip: "#FFD873", monument: [1074, at(0, 0, luckyCat(), 1.2), "#F58FB0"] }),
  things: {
    ...furniture({ leaf: SAKURA, leaf2: "#F9BBD2", post: "#F0687C", pot: "#C9C3E6", animal: "shrimp", hydrantColor: "#F58A6C", metal: "#7C78B4", seat: "#D99A7C" }),
    building1: [octopusStall(), 120, 152], building2: [at(-33, 0, vending()) + at(33, 0, vending("#F58FA0")), 110, 124], building3: [stoneLamp(), 44, 124], building4: [luckyCat(), 80, 160], building5: [torii(170), 110, 180],
  },
});
