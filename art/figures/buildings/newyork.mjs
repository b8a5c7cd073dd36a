// New York: the cake shop, the taxi-yellow walk-up with the pizza place, the tower with the ape.
import { across, at, ball, box, dim, down, emoji, line, lit, n, oval, shape, slant } from "./src/figure.mjs";
import { awning, band, block, bricks, cornice, display, door, pane, plinth, smashed, under } from "./src/walls.mjs";
import { crack, houses } from "./src/wreck.mjs";

/**
 * The feet run to y 4, just below the local zero, so they sink into whatever the stand is placed
 * on. Up is negative y: the posts end at -22, and the brace climbs from 2 on the left to -20 on
 * the right.
 */
const stand = (w, c = "#5E83A8") => line(`M${-w} 4V-22M${w} 4V-22M${-w} 2L${w} -20`, c, 6);

/**
 * Builds one record: the intact facade as SVG text, plus the points and parts for its damaged
 * states. All share one coordinate space with the ground at y 0 and height negative, so moving a
 * window or the roof line means moving the matching numbers in the record too.
 */
function cakeShop() {
  const wall = "#2DB5B9", trim = "#FFEBD2", xs = [-104, -30, 44], sills = [-116, -198, -280];
  // Keys are "column,floor", indexing `xs` and `sills`, with floor 0 the lowest. "2,0" is
  // therefore the cat at x 44, y -116. A window without an entry gets undefined options.
  const odd = { "0,0": { flowers: "#FF8FB8" }, "2,0": { in: "cat" }, "1,1": { flowers: "#FFC533" }, "0,2": { on: 1 }, "2,1": { on: 1 }, "1,2": { flowers: "#FF8FB8" } };
  const windows = sills.flatMap((y, f) => xs.map((x, i) => pane(x, y, 42, 50, trim, odd[`${i},${f}`]))).join("");
  // SVG paints in text order, so each piece covers those before it. The front face ends at x 90
  // and the side runs on to 144, which puts the side windows at their midpoint, 117. The pale
  // strip from 86 to 96 then hides the corner, and the shop floor goes on last.
  const front = block(-144, 90, 144, -350, wall) + bricks(wall, -72, -232, 6, -150, -70, -330, 70, -312) + sills.map((y) => pane(117, y, 22, 50, dim(trim, 0.14), { bars: false })).join("") + windows +
    [-176, -258].map((y) => band(-144, 144, y, wall)).join("") + box(86, -350, 10, 350, 0, across("#FFFFFF", trim, dim(trim, 0.25))) + under(-144, 144, -340) + cornice(-150, 150, -362, trim, 24) +
    plinth(-144, 144, trim) + display(-98, -14, 66, 46, trim, ["cupcake", "shortcake"], 30) + display(46, -14, 60, 46, trim, ["cookie", "pie"], 28) + door(-26, 0, 44, 62, "#F2709A") +
    box(104, -66, 30, 40, 8, dim(trim, 0.1)) + box(108, -62, 22, 32, 5, down("#A9DDF2", "#4C97CC")) + awning(-27, -94, 240, 34, "#FFB52E");
  // Icing runs down from the roof.
  const drips = [26, 12, 34, 16, 24, 10, 30, 18, 36, 12, 22], step = 300 / drips.length;
  let icing = "M-150 -372";
  // Each drip is one curve whose two control points share a depth, so it hangs three quarters of
  // the way to them. For h 26 the controls sit at -308 and the drip bottoms out near -317.5, from
  // a base of -346. The width comes from the list length, so the last drip ends at x 150 however
  // many there are.
  drips.forEach((h, i) => { const x = -150 + i * step; icing += `L${n(x)} -346C${n(x + 2)} ${-334 + h} ${n(x + step - 2)} ${-334 + h} ${n(x + step)} -346`; });
  // Continues from the last drip at x 150, goes up and back along the top, and closes the path.
  // Sprinkles cycle through three colours and turn 47 degrees more each time about their own
  // point, so the fifth is white at 188 degrees.
  const cream = shape(`${icing}V-360Q150 -374 136 -374H-136Q-150 -374 -150 -360z`, down("#FFD3E4", "#FF8FBC", "#E8588F")) + box(-138, -369, 276, 6, 3, "#FFFFFFA0") + [[-128, -352], [-96, -362], [-70, -344], [-38, -354], [2, -346], [36, -358], [68, -342], [100, -354], [130, -346]].map(([x, y], i) => box(x - 6, y - 2, 12, 5, 2.5, ["#FFE36B", "#FFFFFF", "#5FD0F0"][i % 3], `transform="rotate(${i * 47} ${x} ${y})"`)).join("");
  // Each row opens with a floor's y and its height, then lists the rooms. The floors stack: -182
  // less 82 gives -264, the y of the next row. The two rooms of a row meet at x 6.
  const inside = [[-100, 84, [-144, 6, "#FFB3C8", ["person-in-bed", 66]], [6, 144, "#FFD58A", ["television", 58]]], [-182, 82, [-144, 6, "#9BE0B8", ["bathtub", 68]], [6, 144, "#C9B0F5", ["teddy-bear", 60]]], [-264, 84, [-144, 6, "#FFC09A", ["couch-and-lamp", 62]], [6, 144, "#9CCBFA", ["musical-keyboard", 52]]]];
  // The `smashed` calls repeat the position and size of panes in the front: (44, -198) is column
  // 2, floor 1, and (117, -116) is a side window. Change `xs` or `sills` and these must follow.
  // The doughnut is kept out of `front`, and its `fallen` form leaves the stand behind.
  return {
    wall, trim, front: front + cream, inside, h: 435, top: -470, outline: "M-144 0V-350H-150V-374H150V-350H144V0z",
    hit1: { wall: [[-160, -410], [8, -410], [28, -300], [64, -274], [92, -220], [150, -196]], holes: [[-84, -204, 42, 44]], rooms: [[-160, -390], [60, -370], [66, -352], [104, -322], [150, -300]], over: smashed(-30, -116, 42, 50) + smashed(44, -198, 42, 50) + crack(-66, -262, 0.9) + crack(76, -170, 0.8, 24) },
    hit2: { wall: [[-150, -292], [-122, -276], [-104, -206], [-40, -180], [-8, -128], [56, -120], [84, -154], [150, -168]], rooms: [[-150, -334], [-110, -318], [-40, -328], [-10, -282], [50, -270], [84, -236], [150, -220]], over: smashed(-104, -116, 42, 50) + smashed(-30, -116, 42, 50) + smashed(117, -116, 22, 50) + crack(-118, -176) },
    stub: [[-150, -206], [-120, -190], [-104, -120], [-50, -60], [60, -46], [96, -92], [118, -128], [150, -140]],
    pile: [270, 122, [["teddy-bear", -66, -104, 56, -18], ["bathtub", 70, -96, 66, 16]]],
    roof: { at: [-30, -370], svg: stand(20) + emoji("doughnut", 92, 0), fallen: emoji("doughnut", 84, 3), hit2: [84, 0, 12], rubble: [6, -118, -14] },
    throws: [["bathtub", 62], ["teddy-bear", 50], ["cupcake", 44], ["television", 50]], fires: [[26, -116, 62], [-98, -196, 48]], smokes: { hit1: [[110, -296, 0.8]], hit2: [[106, -206, 1.1], [-74, -320, 0.95]] },
  };
}

/**
 * The barrel is painted after the legs and hides their tops, and the roof then covers the barrel's
 * rim. The cap's curve peaks at -110, halfway to its control point, so from a roof point of -382
 * the tank reaches -492, within the `top` of -500.
 */
const tank = (c = "#F08A4B") => line("M-26 4L-21 -34M26 4L21 -34M0 4V-34M-24 -14H24", "#7A4A6A", 5) + box(-33, -88, 66, 58, 8, across(lit(c, 0.5), c, dim(c, 0.36))) + line("M-32 -74H32M-32 -46H32", dim(c, 0.42), 4) + shape("M-40 -84Q0 -136 40 -84Q0 -74 -40 -84z", slant("#8FD8E8", "#2F93B8", "#25608E"));
const stairs = (x, y, w, floor, count, c) => {
  let decks = "", steps = "", rails = "";
  for (let i = 0; i < count; i++) {
    // Decks climb by `floor` from y. The sign flips on each level, so a flight starts on the side
    // where the one below ended and the stairs zigzag.
    const v = y - i * floor, s = i % 2 ? -1 : 1;
    decks += `M${x - w / 2} ${v}h${w}`; rails += `M${x - w / 2} ${v}v-20h${w}v20` + [1, 2, 3, 4, 5].map((k) => `M${n(x - w / 2 + (k * w) / 6)} ${v}v-20`).join("");
    // The top deck has no flight leaving it, so three decks get two flights.
    if (i < count - 1) steps += `M${x - s * w * 0.32} ${v}L${x + s * w * 0.32} ${v - floor}`;
  }
  // The shifted, translucent copy goes first as a shadow. Decks go last so that they cover the
  // ends of the flights.
  return at(4, 6, line(steps + decks, "#A8552E55", 7)) + line(steps, c, 6) + line(steps, lit(c, 0.4), 2, 'stroke-dasharray="1 7"') + line(rails, c, 2.6) + line(decks, lit(c, 0.16), 7);
};

function pizzaPlace() {
  const wall = "#FFB428", trim = "#FFF1D6", xs = [-106, -34, 38, 106], sills = [-122, -206, -290], iron = "#2F5DA8";
  const odd = { "0,0": { in: "dog-face" }, "3,0": { flowers: "#FF6F91" }, "3,1": { on: 1 }, "0,2": { flowers: "#FF6F91" }, "3,2": { in: "pouting-cat" }, "0,1": { on: 1 } };
  // The edge equals the right side, 144, so no width is left for a side face. The stairs follow
  // the windows so that the iron crosses in front of them. Their decks, at -116, -200 and -284,
  // each lie 6 below a sill, and their rise of 84 must stay equal to the sill spacing.
  const front = block(-144, 144, 144, -372, wall) + bricks(wall, -82, -160, 64, -246, -80, -336, 60, -338, 66, -150, -80, -240) +
    sills.flatMap((y, f) => xs.map((x, i) => pane(x, y, 40, 56, trim, { arch: true, ...odd[`${i},${f}`] }))).join("") + stairs(2, -116, 128, 84, 3, iron) +
    under(-144, 144, -362, 18) + cornice(-150, 150, -384, "#3FA9C9", 26) + [-120, -80, -40, 0, 40, 80, 120].map((x) => box(x - 6, -362, 12, 14, 5, down("#9BE0EC", "#2B7FA8"))).join("") + shape("M-60 -382Q0 -424 60 -382z", down("#A6E6F0", "#3FA9C9", "#2B7FA8")) + at(0, -384, emoji("star", 26)) +
    box(-144, -98, 288, 98, 0, across("#F27F74", "#D94A5E", "#A93358")) + display(-92, -12, 76, 50, trim, ["pizza", "cheese-wedge"], 36) + door(-8, 0, 44, 64, "#2E9E78") + display(80, -12, 86, 50, trim, ["pie", "spaghetti"], 36) + plinth(-144, 144, "#F0C9B0", 10) + awning(0, -98, 292, 34, "#3CB878");
  // `smashed` takes a trailing 1 here, where the panes are arched, and none in `cakeShop`. The
  // last throw is the tank's own markup in place of a name, and carries no size.
  return {
    wall, trim, bits: [wall, "#3FA9C9", dim(wall, 0.1), "#FFE3A0"], front, h: 435, top: -500, outline: "M-144 0V-362H-150V-384H-60Q0 -424 60 -384H150V-362H144V0z",
    inside: [[-104, 86, [-144, -6, "#8FD3F4", ["bathtub", 64], ["duck", 36]], [-6, 144, "#FFB3C8", ["saxophone", 60]]], [-190, 84, [-144, 30, "#F9A8D0", ["person-in-bed", 70]], [30, 144, "#A9E5B4", ["toilet", 56]]], [-274, 88, [-144, -30, "#B7B5F8", ["guitar", 60]], [-30, 144, "#FF9F8F", ["t-rex", 76]]]],
    hit1: { wall: [[-150, -240], [-104, -262], [-78, -318], [-36, -352], [-20, -450], [160, -450]], holes: [[78, -222, 48, 46]], rooms: [[-150, -318], [-112, -344], [-60, -352], [-10, -450], [160, -450]], over: smashed(-34, -122, 40, 56, 1) + smashed(106, -290, 40, 56, 1) + crack(44, -362) + crack(-96, -176, 0.9, 20) },
    hit2: { wall: [[-150, -176], [-110, -150], [-66, -128], [-20, -150], [30, -214], [64, -230], [92, -304], [150, -318]], rooms: [[-150, -236], [-100, -262], [-44, -276], [0, -330], [60, -348], [96, -366], [150, -372]], over: [-106, -34, 38].map((x) => smashed(x, -122, 40, 56, 1)).join("") + smashed(106, -206, 40, 56, 1) + crack(112, -300) },
    stub: [[-150, -140], [-122, -124], [-96, -70], [40, -50], [92, -104], [110, -196], [150, -214]],
    pile: [276, 116, [["t-rex", 34, -106, 84, 12], ["bathtub", -70, -86, 66, -18]]],
    roof: { at: [86, -382], svg: tank(), hit2: [-96, -4, -74], rubble: [-22, -112, -62] },
    throws: [["pizza", 56], ["t-rex", 64], ["saxophone", 54], ["duck", 40], [`<g>${tank()}</g>`]], fires: [[-28, -140, 64], [110, -196, 46]], smokes: { hit1: [[-104, -330, 0.9]], hit2: [[-80, -252, 1.1], [40, -336, 0.9]] },
  };
}

function apeTower() {
  const wall = "#3F8DF0", trim = "#FFE9BE", gold = "#FFC533";
  const tier = (x0, x1, edge, top, foot, count, rows, seed) => {
    // 12 units of the face are kept as margin, 8 on the left and 4 before the edge, and 40 of the
    // height. The top tier gets bays of (48 + 76 - 12) / 3 = 37.3 and one row of 56.
    const step = (edge - x0 - 12) / count, high = (foot - top - 40) / rows;
    let out = block(x0, edge, x1, top, wall, foot), glass = "", lamps = "", piers = "", flank = "";
    for (let i = 0; i < count; i++) {
      const x = x0 + 8 + step * (i + 0.5);
      for (let r = 0; r < rows; r++) {
        // Only the top row is arched: its sides stop 6 lower and the curve rises 9 from there.
        // Glass fills 56% of a bay, leaving the rest for the pier, and 10 units separate the rows.
        const y = top + 32 + r * high, d = `M${n(x - step * 0.28)} ${n(y + high - 10)}V${n(y + (r ? 0 : 6))}${r ? `h${n(step * 0.56)}` : `q${n(step * 0.28)} -18 ${n(step * 0.56)} 0`}V${n(y + high - 10)}z`;
        // A fixed pattern, so the same windows are lit on each build. With seed 2 the top tier
        // lights only its middle window, since 5 + 0 + 2 = 7.
        if ((i * 5 + r * 3 + seed) % 7 === 0) lamps += d; else glass += d;
      }
      piers += `M${n(x - step / 2)} ${top + 30}V${foot - 12}`;
    }
    for (let r = 0; r < rows; r++) flank += `M${edge + (x1 - edge) * 0.34} ${n(top + 32 + r * high)}h${n((x1 - edge) * 0.36)}v${n(high - 10)}h${n(-(x1 - edge) * 0.36)}z`;
    // The loop draws a pier at the left of each bay, so the one closing the right side is added
    // here.
    return out + line(piers + `M${edge - 5} ${top + 30}V${foot - 12}`, lit(wall, 0.55), 6) + shape(glass, down("#E6FAFF", "#9BDCFA", "#5FB4EE")) + shape(lamps, "#FFE08A") + shape(flank, down("#86BDF2", "#4A86D6"));
  };
  const fan = (x, y, s) => at(x, y, [-60, -30, 0, 30, 60].map((a) => at(0, 0, shape("M-5 0L-9 -30Q0 -42 9 -30L5 0z", down("#FFF3B0", gold, "#E08A00")), 1, a)).join("") + oval(0, 0, 10, 10, ball("#FFF6C8", gold, "#E08A00")), s);
  // Tiers go from the top down so that each lower one covers the foot of the one above: the top
  // tier ends at -306 and the next starts at -308. Fans sit at the middle of the front face, not
  // of the whole tier: (-144 + 94) / 2 = -25, which is also the midpoint of the two doors.
  const front = tier(-76, 84, 48, -402, -306, 3, 1, 2) + under(-76, 84, -392, 16) + cornice(-84, 92, -414, trim, 20) + shape("M-52 -412Q-50 -442 4 -446Q58 -442 60 -412z", slant("#FFF3B0", gold, "#D97A10")) + line("M4 -442V-414M-22 -436L-28 -414M30 -436L36 -414", "#D98A10", 4) +
    tier(-116, 122, 82, -308, -184, 4, 2, 1) + under(-116, 122, -296, 16) + cornice(-124, 130, -318, trim, 20) + fan(-17, -294, 0.85) +
    tier(-144, 144, 94, -194, -78, 5, 2, 4) + under(-144, 144, -182, 16) + cornice(-152, 152, -204, trim, 22) + fan(-25, -178, 1) +
    box(-144, -78, 288, 78, 0, across("#FFF6E0", trim, dim(trim, 0.3))) + [-116, 70].map((x) => display(x + 6, -10, 54, 46, "#F0C878", [x < 0 ? "top-hat" : "gem-stone"], 38)).join("") + shape("M-68 0V-60Q-25 -96 18 -60V0z", down("#FFE08A", gold, "#E08A00")) + door(-42, 0, 26, 54, "#3556A8", "#FFE08A") + door(-8, 0, 26, 54, "#3556A8", "#FFE08A") + plinth(-144, 144, trim, 10) + box(-150, -86, 300, 14, 7, down("#FFFFFF", trim, dim(trim, 0.2)));
  // The outline steps in with each tier and its cornice, and the rooms narrow likewise, from 288
  // wide to 238 to 160.
  return {
    wall, trim, bits: [wall, trim, gold, dim(wall, 0.12)], front, top: -550, outline: "M-144 0V-182H-152V-204H-116V-298H-124V-318H-76V-394H-84V-414H-52Q-50 -442 4 -446Q58 -442 60 -414H92V-394H84V-318H130V-298H122V-204H152V-182H144V0z",
    inside: [[-84, 100, [-144, -20, "#FFC09A", ["money-bag", 66]], [-20, 144, "#A9E5B4", ["person-in-bed", 84]]], [-190, 108, [-116, 10, "#F9A8D0", ["bathtub", 78]], [10, 122, "#C9B0F5", ["mirror-ball", 66]]], [-304, 96, [-76, 84, "#FFD58A", ["elephant", 84]]]],
    hit1: { wall: [[-160, -470], [66, -470], [54, -400], [30, -370], [48, -330], [84, -306], [96, -250], [160, -214]], holes: [[64, -128, 46, 38]], rooms: [[-160, -470], [74, -470], [70, -360], [110, -300], [160, -290]], over: crack(-50, -390) + crack(-96, -176, 1) },
    hit2: { wall: [[-160, -270], [-108, -256], [-84, -206], [-30, -180], [6, -116], [60, -110], [100, -150], [160, -180]], rooms: [[-160, -312], [-60, -316], [-40, -370], [10, -380], [44, -330], [90, -280], [160, -220]], over: crack(-124, -160) + crack(116, -140) },
    stub: [[-160, -190], [-126, -176], [-104, -110], [-50, -60], [70, -56], [104, -110], [160, -140]],
    pile: [276, 118, [["elephant", 56, -112, 88, 14], ["money-bag", -76, -98, 62, -18]]],
    roof: { at: [4, -436], svg: emoji("gorilla", 108, 6), hit2: [-70, -310], rubble: [-14, -124, -8] },
    throws: [["elephant", 72], ["money-bag", 52], ["banana", 46], ["bathtub", 56]], fires: [[34, -112, 62], [-96, -206, 46]], smokes: { hit1: [[104, -310, 0.9]], hit2: [[104, -232, 1.1]] },
  };
}

/**
 * The functions are handed over uncalled, each under the key that names its building.
 */
export default houses({ building1: cakeShop, building2: pizzaPlace, building3: apeTower });
