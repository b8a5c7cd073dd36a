// The round city cards of the home screen: a little world under a golden rim, the landmark stands out of it.
import * as K from "./src/toy.mjs";
import { cloud } from "../scenery/src/city.mjs";
import { sailBoat } from "../scenery/src/ocean.mjs";
import { balloon } from "../scenery/src/sky.mjs";
import * as NY from "../scenery/src/cities/new_york.mjs";
import * as SY from "../scenery/src/cities/sydney.mjs";
import * as TK from "../scenery/src/cities/tokyo.mjs";
import * as PA from "../scenery/src/cities/paris.mjs";
import * as DC from "../scenery/src/cities/dc.mjs";
import * as EG from "../scenery/src/cities/egypt.mjs";
/**
 * Here at takes finished SVG text and then a scale, unlike the at of the icon files, which takes
 * scale, lean and a function.
 */
const { at, block, box, down, glow, grove, group, land, line, oval, place, rock, slant, slateHouse, smooth } = K;

/**
 * The values just fit the picture of 420: the rim has radius 172 + 17 = 189, and its dark copy, 5
 * lower, ends at 226 + 5 + 189 = 420. Above the rim 37 units stay free for landmarks. A larger R
 * or CY would be cut off below.
 */
const R = 172, CY = 226; // the disc inside the rim; its middle lies at 210, 226
/**
 * The text in more goes to oval as raw attributes, such as a transform or a stroke. The middle 210
 * is written out again in the clip circle and the glow of card, so moving the disc means changing
 * those too.
 */
const disc = (r, fill, more = "") => oval(210, CY, r, r, fill, more);
/** behind: skyline inside the disc; standing: what may reach over the rim; front: on the water before it. */
function card({ sky, sea, glowAt = [0, -40], behind = "", ground, standing, front = "", clouds = "" }) {
  // The sea starts here, at 226 + 46 = 272. The sky box starts at 40 and is 234 high, so it ends
  // at 274 and overlaps the sea by 2, which keeps a gap from showing between them.
  const shoreline = CY + 46;
  // The rim is built from full discs laid on each other, not from rings, so the larger must come
  // first. The world later covers everything up to R, and 5 units of the inner bevel stay visible
  // around it.
  const back = group("shadow", oval(210, 404, 150, 13, glow("#0B2A4A66", "#0B2A4A44", "#0B2A4A00"))) +
    group("rim", disc(R + 17, "#A85F00", `transform="translate(0 5)"`) + disc(R + 17, slant("#FFF6C4", "#FFC533", "#F0990F")) + disc(R + 11, "none", `stroke="#FFF9DC" stroke-width="3" opacity=".7"`) + disc(R + 5, slant("#C97600", "#FFD768")));
  // Later parts cover earlier ones: the clouds come before the sea, so it hides whatever hangs
  // below the shoreline, and the ground covers the foot of behind. The circle cuts all of it at R.
  // The waves are measured from shoreline and move with it. sky and sea are spread and have no
  // default, so a card must give both as lists.
  const inside = `<clipPath id="disc"><circle cx="210" cy="${CY}" r="${R}"/></clipPath>` + group("world", `<g clip-path="url(#disc)">` + box(30, 40, 360, shoreline - 38, 0, down(...sky)) + oval(210 + glowAt[0], CY + glowAt[1], 170, 150, glow("#FFFFFFEE", "#FFF6D888", "#FFF6D800")) + clouds + box(30, shoreline, 360, 200, 0, down(...sea)) + line(`M70 ${shoreline + 46}q10 -6 20 0M300 ${shoreline + 34}q10 -6 20 0M120 ${shoreline + 96}q14 -8 28 0M262 ${shoreline + 104}q14 -8 28 0M190 ${shoreline + 122}q12 -7 24 0M340 ${shoreline + 70}q9 -5 18 0`, "#FFFFFF88", 3.6) + behind + ground + "</g>");
  // the lower half of what stands is inside; the upper half is free to reach over the rim
  const over = group("landmark", standing);
  // front uses the clip circle defined in inside, so the two must end up in the same drawing. The
  // bright ring is 5 wide around R - 2 and runs over the edge of the world. It is clear between 32
  // and 75 percent of its gradient, so the landmark is hardly touched where the ring crosses it.
  const lip = group("front", `<g clip-path="url(#disc)">${front}</g>` + disc(R - 2, "none", `stroke="url(#shine)" stroke-width="5"`) + `<linearGradient id="shine" x1=".1" y1="0" x2=".9" y2="1"><stop offset="0" stop-color="#fff" stop-opacity=".85"/><stop offset=".32" stop-color="#fff" stop-opacity="0"/><stop offset=".75" stop-color="#fff" stop-opacity="0"/><stop offset="1" stop-color="#fff" stop-opacity=".4"/></linearGradient>`);
  // The landmark is the one scene layer without a clip, and it comes after the rim, which is how
  // it can stand out over the gold. The front goes last so that boats pass before it.
  return K.drawing(back + inside + over + lip, [0, 0, 420, 420]);
}
/**
 * The options of a card are spread last and win over beach, edge and shoal. To change colours but
 * keep the outline, pass undefined first, as the cards of Tokyo and Paris do; null would not bring
 * in the default. The back of the shore lies at 256, above the shoreline of 272, so the island
 * hides part of the horizon.
 */
const island = (d = [[70, 290], [130, 262], [210, 256], [296, 262], [352, 290], [320, 322], [212, 336], [100, 322]], o = {}) => land(smooth(d, true, 0.9), { beach: 16, edge: 14, shoal: 0.6, ...o });
/**
 * From the horizon down to the front. Two cards share it; the others bring their own.
 */
const SEA = ["#9FE6EE", "#4FBEE4", "#2A8FCC"];
const tower = (h, c, top, w = 40) => block({ w, h, d: 30, c, cols: 3, top });
const rose = "#F9BFAD", lilac = "#DCC5F0", blue = "#B4D2F7", cream = "#FCDFA8";

/**
 * card runs right here, so all pictures are built when the module loads. An entry of place is x,
 * y, drawing and scale, with the scale left out twice in scene1_5. What goes into behind or
 * clouds, such as the bridge, the mountain or the balloon, is cut at the rim; put it into standing
 * if it should reach over.
 */
export default {
  scene1_1: card({ sky: ["#4FBDF2", "#B5E6F8", "#FFE6C0"], sea: SEA, clouds: at(112, 160, cloud(80)) + at(320, 150, cloud(70)), ground: island(),
    standing: place([[110, 290, tower(96, rose, "tank"), 1], [156, 278, tower(146, lilac, "garden"), 1], [262, 276, NY.needleTower(), 0.62], [322, 290, tower(104, blue, "pool"), 1], [286, 300, tower(64, cream, ""), 1], [206, 320, NY.liberty(), 1.22], [96, 318, K.ballTree(36), 1], [140, 324, K.ballTree(30), 1], [276, 324, K.ballTree(38), 1], [318, 314, K.ballTree(32), 1]]),
    front: at(112, 372, sailBoat(52), 1) + at(300, 374, K.whale(), 0.62) }),
  scene1_2: card({ sky: ["#2FB4EE", "#9BE0F8", "#FFECC8"], sea: ["#8FECEC", "#33C4E0", "#1C8CCC"], clouds: at(300, 130, cloud(84)), behind: at(150, 284, SY.archBridge(330), 0.86),
    ground: island([[52, 300], [130, 282], [220, 276], [316, 278], [366, 300], [320, 330], [212, 338], [96, 328]], { sand: "#FFEDC4" }),
    standing: place([[318, 288, SY.lookout(), 0.82], [222, 320, SY.operaHouse(), 0.52], [76, 322, K.palmTop(64), 1], [350, 318, K.palmTop(76), 1]]), front: at(120, 372, SY.ferry(), 0.62) + at(300, 372, SY.fin(), 0.8) }),
  scene1_3: card({ sky: ["#8FA8F4", "#D5BDF2", "#FFD9C8"], sea: ["#BFE3F4", "#5FB4E8", "#3A80CC"], behind: at(214, 278, TK.fuji(), 0.56), ground: island(undefined, { grass: ["#D9EFB0", "#B5DFA0", "#96CFA0"] }),
    standing: place([[268, 300, TK.redTower(), 0.78], [124, 302, TK.pagoda(5), 0.78], [204, 318, grove("#FFA3C4", 3, 5, 34), 1], [330, 306, grove("#FFA3C4", 5, 4, 26), 1], [76, 300, grove("#FFA3C4", 6, 3, 14), 0.9]]), front: at(214, 376, TK.torii(150), 0.44) + at(96, 366, rock(34, "#B3AEDC")) + at(330, 364, rock(26, "#B3AEDC")) }),
  scene1_4: card({ sky: ["#8DB4F6", "#D9CDF6", "#FFDCCB"], sea: ["#BFE3F0", "#64BCE2", "#3A88C8"], clouds: at(110, 150, cloud(80, "#F9CFD6")) + at(312, 150, balloon(), 0.7), ground: island(undefined, { grass: ["#DCEDA8", "#B9DD98", "#9CCB94"] }),
    standing: place([[98, 296, slateHouse({ w: 56, h: 56, d: 36, c: "#FFD9C0" }), 1], [318, 296, slateHouse({ w: 56, h: 62, d: 30, c: "#FFEBCB", slate: "#A597D8" }), 1], [208, 318, PA.eiffel(), 0.9], [140, 322, grove("#8FCB6E", 3, 3, 18), 0.9], [280, 322, grove("#B5D274", 5, 3, 18), 0.9]]), front: at(210, 374, PA.riverBoat(), 0.7) }),
  scene1_5: card({ sky: ["#4FA6F2", "#B5DCFA", "#FFE6C8"], sea: SEA, clouds: at(120, 140, cloud(76)) + at(232, 112, DC.saucer(), 0.5), ground: island(),
    standing: place([[298, 292, DC.pencil(), 0.86], [206, 312, DC.capitol(), 0.62], [84, 318, grove("#FFB0CB", 3, 4, 22), 0.9], [334, 318, grove("#FFB0CB", 5, 4, 20), 0.9], [150, 326, K.ballTree(28, "#FFB0CB")], [262, 326, K.ballTree(28, "#FFB0CB")]]), front: at(110, 374, sailBoat(50, "#F58F8F")) + at(310, 372, K.buoy(), 0.8) }),
  scene2_1: card({ sky: ["#5CC4DA", "#C5E8D8", "#FFDDA0"], sea: ["#A5E6E0", "#45BEDA", "#2A88C2"], clouds: at(110, 150, cloud(76, "#FBDCBC")), ground: island([[52, 296], [130, 272], [210, 266], [306, 268], [366, 296], [322, 330], [212, 340], [96, 328]], { grass: ["#FFEBC2", "#FADFA8", "#F5CF98"], sand: "#FFF3D6" }),
    standing: place([[286, 300, EG.pyramid(240, 190, undefined, 5), 0.7], [196, 304, EG.pyramid(380, 330), 0.82], [244, 326, EG.sphinx(), 0.5], [84, 320, K.palmTop(78), 1], [112, 328, K.palmTop(54), 1], [342, 318, K.palmTop(66), 1]]), front: at(120, 376, EG.felucca(70), 0.8) + at(300, 372, EG.felucca(54, "#FFE3B0"), 0.8) }),
};
