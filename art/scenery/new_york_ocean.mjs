// Below New York: the morning sun falls on taxis and trains that missed a turn.
import { at } from "./src/kit.mjs";
import { skyline } from "./src/city.mjs";
import { crownTower, hangingBridge, liberty, needleTower } from "./src/cities/new_york.mjs";
import { ceiling, duck, formation, hull, ridgesIn, strand, sunkCab, swimmer, water } from "./src/deep.mjs";
import { look } from "./src/look.mjs";
import { branchCoral, domeCoral, fanCoral, kelps, rock, shipWreck, subwayCar, tubeCoral } from "./src/ocean.mjs";

/**
 * BLUE is used just to make the ridges, and FAR just for the drowned skyline of bed 8. LILAC ties
 * two needle towers and the statue together, so these landmarks sit in one pale tone against the
 * blue.
 */
const BLUE = "#3AAFDA", LILAC = "#C4C6F7", FAR = ["#8FB8F0", "#A9B4F0", "#9CCBEE"];
/**
 * With the ridge colour fixed here, a bed call starts at its name and carries its own sand colour
 * from bed 6 onward; beds 8 and 7 pass none.
 */
const bed = ridgesIn(BLUE);

/**
 * skyline yields label, x, y, drawing, but a bed wants label, x, drawing, so the map drops the
 * third item: a tower at x 90 with y 0 becomes label, 90, drawing. Without it the 0 would land
 * where the drawing belongs. The bridge passes 0 as its fourth item so that 420 reaches the fifth
 * place. Bed swell grows 6, 6, 7, 8, 9 from bed 5 to bed 1. The ceilings come last and their
 * distance climbs again, 1 to 1.4, while depth shrinks 24, 18, 12, 6, so don't sort the list by
 * distance. Their strength is a string, not a number.
 */
export default look("new_york_ocean", {
  sky: water(["#A9EBF5", "#5FCDEB", "#35A9D6", "#2288C4", "#1A6AA8"]),
  clouds: [formation("apple", "#9ADDF0"), swimmer("whale", "#5FBFE3", 0.9), formation("apple", "#7FD0EC", 0.6)],
  strips: [
    bed("8", 0, 80, 350, 0.82, skyline({ width: 1800, y: 0, low: 50, high: 150, colors: FAR, seed: 4 }).map(([a, x, , svg]) => [a, x, svg]), { top: 170, fade: 40 }),
    bed("7", -90, 50, 412, 0.72, [["needle", 330, needleTower(LILAC)], ["crown", 1060, crownTower("#BFD6F7")], ["needle", 1500, at(0, 0, needleTower(LILAC), 0.8, 5)]], { top: 60, fade: 60 }),
    bed("6", -135, 15, 452, 0.62, [["liberty", 760, at(0, 0, liberty(undefined, LILAC), 1.1, -9)], ["rock", 300, rock(300, 90)], ["rock", 1300, rock(360, 110)]], { top: 150, sand: "#9FD0E8" }),
    bed("5", -145, 10, 486, 0.56, [["bridge", 1250, at(0, 0, hangingBridge(260, "#B4B6F2"), 1, 3), 0, 420], ["kelp", 120, kelps(150)], ["kelp", 560, kelps(110)]], { top: 290, swell: 6, sand: "#A9CCEC" }),
    bed("4", -156, 2, 502, 0.5, [["kelp", 60, kelps(110)], ["fan", 650, fanCoral(60)], ["kelp", 960, kelps(120)]], { top: 360, swell: 6, sand: "#B4C9F0" }),
    bed("3", -185, 2, 516, 0.44, [["ship", 330, at(0, 0, shipWreck(), 0.8, -6), 14, 300], ["coral", 820, branchCoral(80)], ["tubes", 1180, tubeCoral(90)], ["kelp", 1440, kelps(120)]], { top: 250, swell: 7, sand: "#BFC9F2" }),
    bed("2", -225, 1.5, 544, 0.34, [["train", 940, at(0, 0, subwayCar(), 0.94, 5), 8, 300], ["kelp", 720, kelps(110)], ["dome", 1180, domeCoral(100, "#C9A0F5")], ["coral", 60, branchCoral(96, "#F58FD0", 4)], ["kelp", 1640, kelps(110)]], { top: 400, swell: 8, sand: "#C9C6F2" }),
    bed("1", -300, 1.2, 582, 0.22, [["cab", 500, at(0, 0, sunkCab(), 1, -7), 8], ["fan", 250, fanCoral(60)], ["tubes", 1260, tubeCoral(80)], ["cab", 1540, at(0, 0, sunkCab(), 0.9, 8), 6]], { top: 450, swell: 9, sand: "#DCCBE6" }),
    bed("0", -375, 1, 656, 0.1, [["coral", 80, branchCoral(110, "#FF9FB8")], ["dome", 180, domeCoral(100)], ["kelp", 660, kelps(90)], ["tubes", 740, tubeCoral(76, "#7FC8E8")], ["coral", 1210, branchCoral(110, "#FFB86B", 5)], ["fan", 1110, fanCoral(56, "#FFB38A")], ["dome", 1590, domeCoral(96, "#8FDCC8")]], { top: 520, sand: "#F0D6A8", front: strand() }),
    ceiling({ name: "upper_ocean_paralax0b", y: 326, distance: 1, depth: 24, strength: "55" }),
    ceiling({ name: "upper_ocean_paralax0c", y: 320, distance: 1.2, depth: 18, things: [["boat", 420, 6, hull(130, "#E8A08C")], ["duck", 1020, 14, duck()], ["duck", 1080, 12, at(0, 0, duck(), 0.7)], ["boat", 1480, 4, hull(90, "#8FB8D9")]] }),
    ceiling({ name: "upper_ocean_paralax1b", y: 310, distance: 1.3, depth: 12, strength: "66", waves: [[4, 7], [3, 12, 2]] }),
    ceiling({ name: "upper_ocean_paralax1c", y: 309, distance: 1.4, depth: 6, strength: "CC", waves: [[3, 10, 1], [2, 15]] }),
  ],
});
