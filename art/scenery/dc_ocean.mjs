// Below Washington: green light on a drowned parliament. The visitors parked badly.
import { at } from "./src/kit.mjs";
import { capitol, coolEagle, newsBox, pencil, saucer, temple, whiteHouse } from "./src/cities/dc.mjs";
import { formation, ridgesIn, strand, swimmer, water } from "./src/deep.mjs";
import { look } from "./src/look.mjs";
import { branchCoral, domeCoral, fanCoral, kelps, rock, subwayCar, tubeCoral } from "./src/ocean.mjs";

/**
 * JADE colours the ridges through ridgesIn and GOLD appears just in the strand of the last bed,
 * while PINK, VIOLET and SKY are shared by corals, rocks and that strand. WEED is handed to each
 * kelps call so that the kelp keeps one green from the far beds to the near ones.
 */
const JADE = "#49B8A8", PINK = "#FF9FB8", VIOLET = "#B6A0F0", GOLD = "#FFD27F", SKY = "#8FD6EC", WEED = "#4FB88C";
/**
 * ridgesIn returns a function with the colour already bound, so the calls below state just what
 * differs from bed to bed.
 */
const bed = ridgesIn(JADE);

/**
 * Beds are listed back to front: from 8b to 0 the third argument falls from 50 to 2 and the fifth
 * from 0.82 to 0.05, while the fourth climbs from 376 to 706. A new bed should fit between its
 * neighbours on all three. Entries here read label, x, drawing, with no y as in the city strips.
 * Beds 8b and 8a pass water, 7b passes neither water nor sand, and the rest pass sand. The
 * landmarks are the city's own drawings, given a fifth argument in at, such as 7 for the pencil.
 */
export default look("dc_ocean", {
  sky: water(["#F3F7C9", "#B4EBC4", "#6FD0B8", "#3FA9A4", "#2F878E"], { glare: "#FFFDE0", sun: 820, beams: [[120, 100, 440], [480, 150, 540], [900, 200, 620], [1260, 100, 480]] }),
  clouds: [formation("star", "#A3E6C9", 0.9), swimmer("submarine", "#63C4B4", 0.8), formation("star", "#8ADCC0", 0.7)],
  strips: [
    bed("8b", -40, 50, 376, 0.82, [["rock", 200, rock(500, 150, SKY)], ["rock", 800, rock(600, 120, SKY)], ["rock", 1480, rock(560, 190, SKY)]], { top: 170, fade: 38, water: "#7FD0BC" }),
    bed("8a", -60, 50, 398, 0.76, [["pencil", 300, at(0, 0, pencil("#E3ECF2"), 0.98, 7), 8], ["temple", 1330, at(0, 0, temple(), 1, -3), 6]], { top: 70, fade: 36, water: "#8FD6C4" }),
    bed("7b", -140, 20, 452, 0.68, [["kelp", 520, kelps(120, WEED)], ["rock", 1120, rock(300, 90, VIOLET)]], { top: 320, fade: 60 }),
    bed("7a", -180, 20, 478, 0.6, [["capitol", 760, at(0, 0, capitol(), 1.05, -4), 14, 320]], { top: 160, sand: "#A0DCCB" }),
    bed("6b", -165, 16, 498, 0.56, [["kelp", 330, kelps(150, WEED)], ["kelp", 1240, kelps(170, WEED)], ["kelp", 1680, kelps(150, WEED)]], { top: 320, sand: "#A9DED0" }),
    bed("6a", -190, 16, 518, 0.5, [["house", 1500, at(0, 0, whiteHouse(), 0.9, 4), 10, 260], ["coral", 90, branchCoral(120, "#7FC4F0")]], { top: 340, sand: "#B0E0D3", swell: 7 }),
    bed("5b_", -250, 10, 546, 0.42, [["coral", 500, branchCoral(110, "#8FB4F5")], ["fan", 1020, fanCoral(80, "#A0B4F7")]], { top: 400, sand: "#BAE3D6", swell: 7 }),
    bed("5a_", -205, 10, 560, 0.38, [["saucer", 1190, at(0, -20, saucer(1.1), 1, 14), 6]], { top: 440, sand: "#C0E4D6", swell: 5 }),
    bed("4b", -280, 6, 568, 0.34, [["train", 240, at(0, 0, subwayCar("#D6DCEA", "#F0A04C"), 0.84, -5), 12, 260], ["kelp", 900, kelps(120, WEED)]], { top: 440, sand: "#C9E6D6", swell: 7 }),
    bed("4a", -260, 5, 604, 0.3, [["dome", 640, domeCoral(120, "#8FC9F5")], ["tubes", 1420, tubeCoral(110, SKY)]], { top: 470, sand: "#D0E8D6", swell: 6 }),
    bed("3", -300, 3, 620, 0.22, [["eagle", 1010, at(0, 0, coolEagle(), 0.95, -7), 12], ["fan", 440, fanCoral(70, VIOLET)]], { top: 450, sand: "#D9EAD6", swell: 7 }),
    bed("2", -315, 2.6, 650, 0.16, [["box", 780, at(0, 0, newsBox(), 1, 12), 12], ["coral", 1290, branchCoral(100, PINK, 6)], ["kelp", 1600, kelps(110, WEED)]], { top: 530, sand: "#E3ECD3", swell: 7 }),
    bed("1", -355, 2.2, 672, 0.1, [["tubes", 130, tubeCoral(86, VIOLET)], ["dome", 1120, domeCoral(100, PINK)]], { top: 570, sand: "#EDEDD0", swell: 7 }),
    bed("0", -375, 2, 706, 0.05, [], { top: 620, sand: "#F6EBC4", swell: 8, front: strand([PINK, GOLD, VIOLET, SKY], 1420) }),
  ],
});
