// Washington: the ministry of paper.
import { across, at, box, dim, down, emoji, line, lit, oval, part, shape, slant } from "./src/figure.mjs";
import { band, block, column, cornice, door, pane, plinth, pole, smashed, under } from "./src/walls.mjs";
import { crack, houses } from "./src/wreck.mjs";

/**
 * Builds one plain record for houses(): the intact front as an SVG string, the outline, and the
 * data for rooms, damage, roof, flags and effects. Ground is y 0 and up is negative, so every part
 * of the building sits at negative y. Numbers repeat between fields, so a window or a roof edge
 * that moves has to move in each of them.
 */
function ministry() {
  // The side windows stand in two columns at x -112 and 112, in rows at y -228, -122 and -26. The
  // smashed() calls in hit1 and hit2 repeat these positions and sizes, for example -112, -228, 38,
  // 66, and must follow any change here.
  const wall = "#D9507A", trim = "#FFF4E4", copper = "#3CC7B0", xs = [-112, 112];
  // Later strings paint over earlier ones, so the drum and dome come first and the wall block
  // hides their foot. Their group is shifted down by 36, which the outline below has already added
  // in: the collar at -420 becomes -384 there, and the dome's control points at -494 become -458.
  const front = at(0, 36, box(-58, -414, 116, 76, 6, across("#FFFFFF", trim, dim(trim, 0.3))) + [-42, -14, 14, 42].map((x) => pane(x, -352, 14, 42, "#E8C9B0", { arch: true, sill: false, bars: false, on: x > 0 })).join("") + box(-66, -420, 132, 16, 8, down("#FFFFFF", trim, dim(trim, 0.24))) +
    shape("M-56 -418C-56 -494 56 -494 56 -418z", slant(lit(copper, 0.7), copper, dim(copper, 0.5))) + line("M-28 -420Q-30 -462 -9 -474M28 -420Q30 -462 9 -474M0 -420V-474", dim(copper, 0.34), 4) + box(-12, -492, 24, 22, 5, across("#FFFFFF", trim, dim(trim, 0.3)))) +
    block(-144, 144, 144, -330, wall) + under(-144, 144, -320, 18) + cornice(-152, 152, -344, trim, 24) + [-104, 104].map((x) => Array.from({ length: 7 }, (_, i) => pole(x - 36 + i * 12, -342, 18, "#F4E0D0", 7)).join("") + box(x - 44, -366, 88, 9, 4, down("#FFFFFF", trim))).join("") +
    xs.map((x) => pane(x, -228, 38, 66, trim, { shutters: "#2F6FC0", on: x > 0 }) + pane(x, -122, 38, 70, trim, { shutters: "#2F6FC0", in: x < 0 && "owl" }) + pane(x, -26, 38, 52, trim, { flowers: "#FF8FB8" })).join("") +
    band(-144, 144, -206, trim, 10) + box(-74, -300, 148, 300, 0, down(lit(wall, 0.3), dim(wall, 0.1))) + [-24, 24].map((x) => pane(x, -150, 28, 78, trim, { on: x < 0 })).join("") + door(0, -22, 50, 84, "#2F6FC0", trim, true) +
    at(0, -248, shape("M-92 0L0 -58L92 0z", slant("#FFFFFF", trim, dim(trim, 0.2))) + shape("M-62 -8L0 -46L62 -8z", down("#7FB4F0", "#4A86D9")) + at(0, -6, emoji("balance-scale", 34)) + box(-92, -4, 184, 20, 6, down("#FFFFFF", trim, dim(trim, 0.26)))) +
    [-66, -24, 24, 66].map((x) => column(x, -22, 212, trim, 18)).join("") + box(-96, -24, 192, 10, 4, down("#FFFFFF", "#EBD3C8")) + box(-106, -16, 212, 10, 4, down("#FFFFFF", "#E3C6C0")) + plinth(-144, 144, "#F0D6C6", 10) + [-1, 1].map((s) => at(s * 128, -342, pole(0, 0, 74, "#FFC533", 5))).join("");
  // The hoist edge lies on x 0 and the cloth runs 50 to the right, so whoever places it needs to
  // give just the top of the pole side.
  const cloth = (c) => shape("M0 0Q13 -8 25 0T50 -1V28Q37 36 25 28T0 29z", down(lit(c, 0.4), c, dim(c, 0.2))) + oval(24, 14, 7, 7, "#FFFFFF");
  // Each flag hangs 2 right of its pole's centre at x -128 or 128. The pivot at -398 is 14 below
  // the cloth's top at -412, about halfway down the hoist, so it turns about the pole and not its
  // own middle.
  const flags = [[-128, "#3F8DF0"], [128, "#FFC533"]].map(([x, c], i) => part(`flag-${i + 1}`, at(x + 2, -412, cloth(c)), { pivot: [x + 2, -398], slot: `flag-${i + 1}` }));
  // In moving, every flag also gets empty parts in its own slot for the looks hit2 and rubble,
  // which leave nothing to draw there. The second flag gets one for hit1 too, because the hit1
  // wall line has dropped to between -240 and -214 around x 128, while on the left it still stands
  // at full height.
  return {
    wall, trim, front, h: 440, top: -545, bits: [wall, trim, copper, dim(wall, 0.14)], outline: "M-144 0V-320H-152V-344H-148V-368H-66V-384H-56C-56 -458 56 -458 56 -384H66V-368H148V-344H152V-320H144V0z",
    inside: [[-14, 92, [-144, 0, "#A9E5B4", ["file-cabinet", 66], ["printer", 60]], [0, 144, "#FFB3C8", ["money-bag", 62], ["page-facing-up", 54]]], [-106, 100, [-144, -60, "#FFD58A", ["bathtub", 70]], [-60, 144, "#9CCBFA", ["telephone", 58], ["file-cabinet", 62]]], [-206, 124, [-144, -10, "#C9B0F5", ["ballot-box-with-ballot", 64], ["sauropod", 82]], [-10, 144, "#FFC09A", ["file-cabinet", 72], ["card-file-box", 64]]]],
    hit1: { wall: [[-160, -540], [86, -540], [84, -400], [70, -340], [80, -296], [96, -240], [160, -214]], holes: [[-104, -138, 40, 46]], rooms: [[-160, -540], [66, -540], [70, -326], [116, -300], [160, -290]], over: smashed(-112, -228, 38, 66) + crack(-60, -330) + crack(46, -200, 0.9) },
    hit2: { wall: [[-160, -226], [-104, -206], [-80, -150], [-20, -116], [44, -150], [70, -210], [160, -262]], rooms: [[-160, -310], [-100, -300], [-44, -326], [30, -312], [70, -330], [160, -326]], over: smashed(112, -122, 38, 70) + smashed(-112, -122, 38, 70) + crack(-126, -200) },
    stub: [[-160, -206], [-126, -186], [-104, -116], [-50, -66], [60, -60], [90, -100], [116, -140], [160, -160]],
    pile: [272, 112, [["sauropod", 60, -102, 84, 10], ["file-cabinet", -72, -90, 64, -18]]],
    roof: { at: [0, -454], svg: emoji("eagle", 96, 25), hit2: [-84, -306, -6], rubble: [-6, -118, 6] },
    moving: [...flags, ...flags.flatMap((f, i) => ["hit2", "rubble", ...(i ? ["hit1"] : [])].map((look) => part(`${f.id}-${look}`, "", { slot: f.slot, look })))],
    throws: [["file-cabinet", 56], ["page-facing-up", 44], ["telephone", 50], ["money-with-wings", 54]], fires: [[-20, -112, 60], [116, -226, 44]], smokes: { hit1: [[118, -300, 0.9]], hit2: [[112, -328, 1]] },
  };
}

/**
 * The function itself is handed over, not its result, under the building's key.
 */
export default houses({ washington_building1: ministry });
