// Below Paris: lavender mist, a leaning tower and a gallery for fish.
import { at } from "./src/kit.mjs";
import { cafe, eiffel, metro, mill, triumph } from "./src/cities/paris.mjs";
import { skyline } from "./src/city.mjs";
import { fishPortrait, fog, formation, ridgesIn, strand, swimmer, water } from "./src/deep.mjs";
import { look } from "./src/look.mjs";
import { branchCoral, domeCoral, fanCoral, kelps, rock, tubeCoral } from "./src/ocean.mjs";

/**
 * MIST goes to the ridges alone and BUTTER to the strand alone. The other colours repeat across
 * corals, rocks and kelp, so changing one shifts several beds.
 */
const MIST = "#8FB0EA", ROSE = "#FFA3C0", VIOLET = "#BFA0F2", SKY = "#9CD0F5", BUTTER = "#FFDC9C", WEED = "#7FCBB8";
/**
 * Binds the mist colour once for the nine beds; the fog strip at the end is a plain object and
 * doesn't go through this function.
 */
const bed = ridgesIn(MIST);

/**
 * The map on bed 9 cuts the y out of each skyline entry, since a bed entry has its drawing in
 * third place. Beds 9 and 8 pass water and the others sand, with swell 8 from bed 4 forward. The
 * tower, mill and arch are given their own colours instead of the plain calls used in the city.
 * Bed 1 has an empty list because its content is the strand in front. The fog closes the list as
 * an ordinary strip, with the same y of -375 and the same 2 that bed 1 has, so move the two
 * together.
 */
export default look("paris_ocean", {
  sky: water(["#F7CFE3", "#D9CBF5", "#B3C3F3", "#8BACE6", "#7096D8"], { glare: "#FFF8F0", sun: 560, beams: [[180, 150, 520], [520, 100, 430], [980, 180, 600]] }),
  clouds: [swimmer("jelly", "#C3C3F2", 0.8), formation("heart", "#F0C9E3", 0.9), swimmer("whale", "#A3BCEE", 0.8)],
  strips: [
    bed("9", 0, 50, 340, 0.76, skyline({ width: 1800, y: 0, low: 40, high: 90, colors: ["#C9C3F2", "#D9C3EE"], seed: 6, roofs: ["mansard", "gable", "mansard"] }).map(([a, x, , svg]) => [a, x, svg]), { top: 160, fade: 34, water: "#B9C4F3" }),
    bed("8", -146, 50, 450, 0.66, [["arch", 900, at(0, 0, triumph("#E0CDF2"), 1.06), 8], ["rock", 1320, rock(420, 130, VIOLET)], ["rock", 120, rock(340, 110, VIOLET)]], { top: 220, fade: 70, water: "#A9BCF0" }),
    bed("7", -150, 15, 492, 0.5, [["tower", 440, at(0, 0, eiffel("#D0A9D6", "#F07FA8"), 1.1, 9), 12], ["mill", 1500, at(0, 0, mill("#F5A0C0"), 1, -7), 10]], { top: 90, sand: "#B4C3F2" }),
    bed("6", -200, 10, 502, 0.44, [["kelp", 120, kelps(170, WEED)], ["kelp", 760, kelps(140, WEED)], ["coral", 1160, branchCoral(150, ROSE)], ["kelp", 1700, kelps(170, WEED)]], { top: 330, sand: "#BCC6F3" }),
    bed("5", -250, 2.6, 560, 0.34, [["picture", 1020, at(0, 0, fishPortrait(), 1, -6), 10], ["picture", 200, at(0, 0, fishPortrait("#F2B0A0"), 0.8, 8), 10], ["fan", 1400, fanCoral(90, VIOLET)]], { top: 400, sand: "#C6C9F3" }),
    bed("4", -270, 2.4, 604, 0.28, [["metro", 620, at(0, 0, metro("#7FBFA8"), 0.95, 4), 12], ["dome", 1240, domeCoral(130, "#F0A9D9")], ["tubes", 1600, tubeCoral(110, SKY)]], { top: 420, sand: "#D0CDF2", swell: 8 }),
    bed("3", -314, 2.3, 632, 0.2, [["cafe", 320, at(0, 0, cafe("#F58FB0"), 0.9, -5), 12], ["coral", 860, branchCoral(100, ROSE, 6)], ["kelp", 1460, kelps(120, WEED)]], { top: 470, sand: "#DCD2F0", swell: 8 }),
    bed("2", -365, 2.2, 676, 0.12, [["fan", 90, fanCoral(70, ROSE)], ["dome", 1120, domeCoral(100, VIOLET)], ["tubes", 1320, tubeCoral(90, SKY)]], { top: 560, sand: "#E8D8EC", swell: 8 }),
    bed("1", -375, 2, 706, 0.05, [], { top: 620, sand: "#F6DFDF", swell: 8, front: strand([ROSE, BUTTER, VIOLET, SKY], 1060) }),
    { name: "fog", y: -375, distance: 2, top: 540, things: fog() },
  ],
});
