// Below Sydney: a bright reef where the shells have built an opera house of their own.
import { at } from "./src/kit.mjs";
import { archBridge, operaHouse, surfboards } from "./src/cities/sydney.mjs";
import { formation, ridgesIn, strand, swimmer, water } from "./src/deep.mjs";
import { look } from "./src/look.mjs";
import { branchCoral, domeCoral, fanCoral, kelps, rock, shipWreck, tubeCoral } from "./src/ocean.mjs";

/**
 * SUN is a coral and strand colour and has nothing to do with the sun option of water below, which
 * is a number. VIOLET reaches furthest, from the bridge and rocks at the back to the strand in
 * front.
 */
const LAGOON = "#43C6CE", PINK = "#FF9FC4", VIOLET = "#B99BF0", SUN = "#FFD08A", SKY = "#7FD6F0";
/**
 * The lagoon colour is bound here, and each bed below adds a sand colour that pales towards the
 * front.
 */
const bed = ridgesIn(LAGOON);

/**
 * From bed 8 to bed 1 the second argument goes down from -146 to -375 and the third from 50 to 2,
 * so a bed put in between needs values between its neighbours. The bridge fills its fourth place
 * with 0 to get 420 into the fifth. The last three beds set swell 8. Bed 1 carries one kelp at the
 * far end, x 1720, besides the strand.
 */
export default look("sydney_ocean", {
  sky: water(["#D3FAEE", "#8DE8DE", "#49CBD0", "#27A5BE", "#1C86A8"], { sun: 380, beams: [[60, 110, 480], [330, 190, 600], [700, 100, 430], [1060, 160, 560]] }),
  clouds: [swimmer("turtle", "#5CCFCB", 0.9), formation("boomerang", "#8AE3DC", 0.9), swimmer("manta", "#4FC3CB", 0.8)],
  strips: [
    bed("8", -146, 50, 470, 0.74, [["bridge", 380, archBridge(560, VIOLET, "#A9C6F5"), 0, 420], ["rock", 820, rock(420, 210, VIOLET)], ["rock", 1260, rock(300, 130, SKY)], ["rock", 1560, rock(340, 190, VIOLET)]], { top: 230, sand: "#A9E6E0" }),
    bed("7", -213, 15, 506, 0.52, [["opera", 840, at(0, 0, operaHouse("#FFF0FA", "#B9B6F7"), 0.96), 6, 420], ["kelp", 300, kelps(180)], ["rock", 1420, rock(300, 120, VIOLET)], ["kelp", 1620, kelps(200)]], { top: 230, sand: "#A6E0E6" }),
    bed("6", -266, 10, 566, 0.42, [["fan", 200, fanCoral(110, "#A9A0FA")], ["coral", 420, branchCoral(150, "#8FA9FA")], ["coral", 1180, branchCoral(160, "#B99BFA", 6)], ["tubes", 1340, tubeCoral(150, SKY)], ["kelp", 1700, kelps(150)]], { top: 350, sand: "#B4E0EA" }),
    bed("5", -296, 5, 620, 0.32, [["ship", 1480, at(0, 0, shipWreck(), 0.8, 5), 12, 300], ["dome", 80, domeCoral(160, "#8FA9FA")], ["tubes", 640, tubeCoral(120, VIOLET)], ["dome", 980, domeCoral(150, "#8FE0C0")]], { top: 350, sand: "#C6E3EC" }),
    bed("4", -298, 4, 640, 0.28, [["kelp", 300, kelps(130)], ["fan", 760, fanCoral(80, "#C79BFA")], ["kelp", 1240, kelps(140)]], { top: 480, sand: "#D0E6EA" }),
    bed("3", -314, 2.3, 656, 0.2, [["boards", 470, at(0, 0, surfboards(), 0.86, -8), 14], ["coral", 1080, branchCoral(110, PINK)], ["fan", 1640, fanCoral(80, VIOLET)]], { top: 500, sand: "#DFE9E6", swell: 8 }),
    bed("2", -365, 2.2, 676, 0.12, [["tubes", 160, tubeCoral(90, SKY)], ["dome", 860, domeCoral(110, SUN)], ["coral", 1340, branchCoral(100, SUN, 5)]], { top: 540, sand: "#EFEBDC", swell: 8 }),
    bed("1", -375, 2, 704, 0.05, [["kelp", 1720, kelps(90)]], { top: 590, sand: "#FBEBCB", swell: 8, front: strand([PINK, SUN, VIOLET, SKY], 300) }),
  ],
});
