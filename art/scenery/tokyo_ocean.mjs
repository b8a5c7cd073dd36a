// Below Tokyo: night falls early, and the lanterns are alive.
import { at } from "./src/kit.mjs";
import { fuji, luckyCat, pagoda, redTower, stoneLamp, torii, vending } from "./src/cities/tokyo.mjs";
import { ceiling, formation, lanternJelly, ridgesIn, strand, swimmer, water } from "./src/deep.mjs";
import { look } from "./src/look.mjs";
import { branchCoral, domeCoral, fanCoral, kelps, rock, tubeCoral } from "./src/ocean.mjs";

/**
 * DUSK goes only into the beds, while the other tones are shared by the plants, corals and rocks.
 * PINK, GOLD, VIOLET and SKY come back in the strand of the last bed, so changing one of them
 * recolours several layers at once.
 */
const DUSK = "#6C78DA", PINK = "#FF9FD0", VIOLET = "#C49BF5", SKY = "#8FC4F7", GOLD = "#FFCF8A", WEED = "#6FC4C4";
/**
 * Binds the dusk colour once; each layer of sea floor below is made by calling the function that
 * comes back.
 */
const bed = ridgesIn(DUSK);

/**
 * The beds are listed from back to front, and the digits in their names don't follow that order.
 * From the first to the last, the third argument falls from 15 to 2, the fourth climbs from 500 to
 * 704 and the fifth drops from 0.72 to 0.06, so a new bed needs values between those of its
 * neighbours. The landmarks are the drawings of the Tokyo above, called with other colours. The
 * last bed has an empty list of things and gets its decoration from the strand alone.
 */
export default look("tokyo_ocean", {
  sky: water(["#F3CDEF", "#BFAFF3", "#8A8EE6", "#646FD0", "#4F5ABA"], { glare: "#FFF0FA", sun: 800, beams: [[240, 120, 460], [560, 80, 380], [860, 190, 580], [1230, 110, 470]] }),
  clouds: [formation("fish", "#C3BDF7", 0.9), swimmer("manta", "#8F92E8", 0.7), swimmer("jelly", "#B0A6F0", 0.8)],
  strips: [
    ceiling({ name: "tokyo_ocean_top1", y: 325, distance: 2, depth: 20, colour: "#FFF0FA" }),
    bed("tokyo_ocean_bottom3", -229, 15, 500, 0.72, [["mountain", 560, at(0, 0, fuji("#A9B0F5"), 0.92), 10, 0], ["tower", 1080, at(0, 0, redTower("#F5A0D0", "#E6E0FF"), 1, 6), 6], ["rock", 1500, rock(400, 170, VIOLET)]], { top: 170, sand: "#9AA0EC" }),
    bed("tokyo_ocean_bottom1", -240, 10, 552, 0.54, [["pagoda", 330, at(0, 0, pagoda(5, "#F5A0C4", "#8F98E8"), 1.1, -5), 10], ["kelp", 120, kelps(190, WEED)], ["kelp", 760, kelps(150, WEED)], ["rock", 1260, rock(260, 110, VIOLET)], ["kelp", 1600, kelps(200, WEED)]], { top: 250, sand: "#A3A3EC" }),
    bed("tokyo_ocean8", -260, 5, 580, 0.44, [["gate", 800, torii(190, "#F58FB8"), 8], ["gate", 1560, torii(170, "#F58FB8"), 8]], { top: 220, sand: "#ACA6EE" }),
    bed("tokyo_ocean7", -260, 5, 598, 0.38, [["coral", 140, branchCoral(130, PINK)], ["lamp", 690, stoneLamp("#C9C3F5"), 8], ["lamp", 910, stoneLamp("#C9C3F5"), 8], ["tubes", 1200, tubeCoral(120, SKY)]], { top: 440, sand: "#B4ABF0" }),
    bed("tokyo_ocean5", -260, 5, 612, 0.34, [["fan", 480, fanCoral(80, VIOLET)], ["kelp", 1060, kelps(120, WEED)], ["dome", 1680, domeCoral(130, PINK)]], { top: 470, sand: "#BCB0F0", swell: 7 }),
    bed("tokyo_ocean4", -290, 4, 622, 0.26, [["cat", 1180, at(0, 0, luckyCat("#FFF3FA"), 1.15, 7), 12], ["fan", 250, fanCoral(70, PINK)], ["jelly", 590, lanternJelly("#FF9FC4", 0.9), -230], ["jelly", 960, lanternJelly("#FFB8A0", 0.8), -330], ["jelly", 1480, lanternJelly("#D9A0FA", 0.8), -260]], { top: 200, sand: "#C4B6F0", swell: 7 }),
    bed("tokyo_ocean3", -322, 2.3, 648, 0.2, [["machine", 420, at(0, 0, vending("#7FB4F7"), 1, -9), 14], ["tubes", 860, tubeCoral(90, VIOLET)], ["kelp", 1500, kelps(120, WEED)]], { top: 500, sand: "#CFBEF0", swell: 8 }),
    bed("tokyo_ocean2", -345, 2.2, 678, 0.13, [["coral", 90, branchCoral(100, GOLD)], ["dome", 700, domeCoral(100, SKY)], ["coral", 1330, branchCoral(110, PINK, 5)]], { top: 550, sand: "#DCC8EE", swell: 8 }),
    bed("tokyo_ocean1", -375, 2, 704, 0.06, [], { top: 620, sand: "#EBD3E9", low: "#C9A6DC", swell: 8, front: strand([PINK, GOLD, VIOLET, SKY], 700) }),
  ],
});
