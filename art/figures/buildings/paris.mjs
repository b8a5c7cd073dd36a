// Paris: the bakery under a blue roof, the mill theatre, the painter's house.
import { across, at, ball, box, dim, down, emoji, line, lit, n, oval, shape, slant } from "./src/figure.mjs";
import { awning, balcony, band, block, cornice, display, door, pane, plinth, pole, quoins, slope, smashed, under } from "./src/walls.mjs";
import { crack, houses } from "./src/wreck.mjs";

/** A steep town roof with dormers at `xs`. */
const mansard = (x0, x1, y, h, c, xs, trim) => slope(x0, x1, y, h, 26, c, 16) + box(x0 + 20, y - h - 6, x1 - x0 - 40, 12, 6, down(lit(c, 0.6), c, dim(c, 0.3))) +
  xs.map((x, i) => at(x, y - 8, box(-22, -50, 44, 52, 6, down("#FFFFFF", trim, dim(trim, 0.16))) + pane(0, 0, 24, 40, trim, { arch: true, sill: false, on: i % 2 }) + shape("M-28 -46Q0 -76 28 -46z", down(lit(c, 0.5), c, dim(c, 0.2))))).join("");

/**
 * The roof and chimneys are part of `front` here, while the croissant on top is kept apart in
 * `roof`, which gives it separate placements for the damaged states. The window columns are
 * symmetric about x 0, and the lower balconies reuse the first, middle and last of them.
 */
function bakery() {
  const wall = "#FFCB6B", trim = "#FFF6E2", zinc = "#4F7FE0", iron = "#34509A", xs = [-108, -54, 0, 54, 108];
  // `list` is sparse and keyed by column: spreading a missing entry adds nothing, so that window
  // keeps the defaults. Entries are spread last and can override `sill`.
  const row = (y, h, list = {}) => xs.map((x, i) => pane(x, y, 31, h, trim, { sill: false, ...list[i] })).join("");
  // Painted from the back forwards. The chimneys reach down to -394, below the roof's top at -402,
  // so the roof hides their feet, and the wall starts at -330 to overlap the roof's foot at -328.
  // Balconies come after their row of windows so that the railings cross the glass. Reordering
  // these pieces would expose the joins.
  const front = [-92, 88].map((x) => box(x - 17, -444, 34, 50, 4, across("#FFE3B0", "#E0A080")) + [-10, 0, 10].map((k) => box(x + k - 4, -460, 8, 20, 3, down("#F08A6A", "#B9506A"))).join("")).join("") + mansard(-146, 146, -328, 74, zinc, [-82, 0, 82], trim) +
    block(-144, 144, 144, -330, wall) + quoins(-144, -306, -104, trim) + quoins(144, -306, -104, trim, -1) + under(-144, 144, -320, 18) + cornice(-152, 152, -340, trim, 22) + [-130, -81, -27, 27, 81, 130].map((x) => box(x - 5, -320, 10, 14, 4, down("#FFFFFF", dim(trim, 0.3)))).join("") +
    row(-226, 68, { 1: { on: 1 }, 3: { on: 1 } }) + balcony(0, -222, 280, iron) + row(-130, 64, { 0: { on: 1 }, 3: { on: 1 } }) + [-108, 0, 108].map((x) => balcony(x, -126, 48, iron)).join("") + band(-146, 146, -118, trim, 8) +
    box(-144, -110, 288, 110, 0, across("#3F6FD9", "#2B52B4", "#233F92")) + display(-88, -14, 88, 54, "#FFE3A0", ["baguette-bread", "croissant"], 40) + door(0, 0, 44, 74, "#F0607F", "#FFE3A0") + display(88, -14, 88, 54, "#FFE3A0", ["shortcake", "custard"], 38) + plinth(-144, 144, trim, 12) + awning(0, -110, 296, 32, "#F0486E");
  // The outline's two upper notches are the chimneys: -92 plus and minus 17 gives -109 and -75.
  // The attic is a single room from -124 to 124, narrower than the floors below because the roof
  // slopes in. Each `smashed` call must match a column of `xs` and the sill and height of its row,
  // as (54, -130, 31, 64) does.
  return {
    wall, trim, front, h: 430, top: -530, bits: [wall, trim, zinc, "#FFE3B0"], outline: "M-144 0V-318H-152V-340H-142L-122 -402H-109V-460H-75V-402H71V-460H105V-402H122L142 -340H152V-318H144V0z",
    inside: [[-112, 98, [-144, 0, "#9CCBFA", ["accordion", 60], ["poodle", 60]], [0, 144, "#FFB3C8", ["bathtub", 80]]], [-210, 112, [-144, 20, "#C9B0F5", ["person-in-bed", 86]], [20, 144, "#A9E5B4", ["snail", 80]]], [-322, 74, [-124, 124, "#FFB08F", ["mouse", 48], ["cheese-wedge", 56], ["teddy-bear", 50]]]],
    hit1: { wall: [[-160, -480], [46, -480], [34, -396], [66, -330], [82, -286], [160, -250]], holes: [[-70, -156, 54, 42]], rooms: [[-160, -480], [62, -480], [72, -392], [104, -340], [160, -330]], over: smashed(-108, -226, 31, 68) + smashed(54, -130, 31, 64) + crack(-30, -336) },
    hit2: { wall: [[-160, -300], [-120, -286], [-96, -226], [-30, -190], [10, -116], [70, -110], [96, -160], [160, -190]], rooms: [[-160, -340], [-110, -350], [-60, -384], [0, -390], [30, -330], [96, -320], [160, -280]], over: smashed(-54, -130, 31, 64) + smashed(-108, -130, 31, 64) + crack(-120, -240) + crack(118, -150, 0.8) },
    stub: [[-160, -216], [-126, -196], [-104, -116], [-40, -56], [60, -50], [96, -100], [116, -140], [160, -160]],
    pile: [272, 112, [["snail", 62, -100, 76, 10], ["accordion", -70, -94, 66, -16]]],
    roof: { at: [0, -406], svg: emoji("croissant", 106, 6), hit2: [92, 0, 12], rubble: [-4, -118, -10] },
    throws: [["baguette-bread", 60], ["snail", 60], ["accordion", 54], ["croissant", 50]], fires: [[26, -114, 62], [-108, -226, 46]], smokes: { hit1: [[112, -330, 0.9]], hit2: [[112, -292, 1.1], [-40, -380, 0.8]] },
  };
}

/**
 * The mill tower stands behind the theatre, so it is drawn first and the wall covers its foot. Its
 * sails are not in the facade text but in `roof`.
 */
function millTheatre() {
  const wall = "#E8407F", trim = "#FFE9C9", gold = "#FFC533";
  // Each bulb is a stroke 0.1 long, so the stroke width makes the dot: a wide half-transparent
  // pass for the glow, then a narrow bright one. From -140 to 140 in steps of 14 there are 21
  // bulbs ending exactly at 140, but from -142 to 142 the last lands on 138. `step` must be above
  // zero or the loop never ends.
  const bulbs = (x0, x1, y, step = 14) => { let d = ""; for (let x = x0; x <= x1; x += step) d += `M${n(x)} ${y}h.1`; return line(d, "#FFB640", 9, 'opacity=".5"') + line(d, "#FFF6C8", 5.6); };
  // x is the middle and y the floor. One drape is drawn for each side, with `s` mirroring it. At
  // the top it reaches 46% of the width inwards, at the floor only 20%, so it looks tied back. The
  // moves cancel (0.46 = 0.26 + 0.2), which brings the path back to the outer edge and keeps that
  // edge upright. For a width of 84 that is about 38.6 and 16.8.
  const curtain = (x, y, w, h) => box(x - w / 2, y - h, w, h, 0, down("#5A1E5E", "#8A2F6E")) + [-1, 1].map((s) => shape(`M${x + (s * w) / 2} ${y - h}h${-s * w * 0.46}q${-s * 4} ${h * 0.6} ${s * w * 0.26} ${h}h${s * w * 0.2}z`, across("#FF8FA8", "#E0345E", "#A81E4E"))).join("");
  // The sign is layered: a gold box from -186 to -124, a dark panel from -178 to -132, then bulbs
  // at -182 and -128, midway along the gold rims left showing. The five emoji are 52 apart from
  // -104, so they end at 104 and stay centred. Doors and columns follow the curtains so that they
  // cover the curtain edges.
  const front = shape("M-52 -336L-38 -452H38L52 -336z", across(lit(wall, 0.4), wall, dim(wall, 0.42))) + band(-46, 46, -404, gold, 8) + pane(-4, -350, 30, 40, trim, { arch: true, on: 1 }) + shape("M-46 -446Q-40 -506 0 -508Q40 -506 46 -446Q0 -434 -46 -446z", slant("#8FA4FF", "#4F63D9", "#33409E")) + oval(0, -510, 7, 7, ball("#FFF3C4", gold, "#E08A00")) +
    block(-144, 144, 144, -330, wall) + under(-144, 144, -318, 18) + cornice(-152, 152, -342, trim, 24) + bulbs(-140, 140, -330) +
    [-104, 104].map((x) => pane(x, -214, 46, 82, trim, { arch: true, shutters: "#4F63D9" })).join("") + pane(0, -214, 64, 88, trim, { arch: true, on: 1, in: "ballet-shoes" }) +
    box(-150, -186, 300, 62, 14, down("#FFF3B0", gold, "#E08A00")) + box(-142, -178, 284, 46, 9, down("#4A2F9E", "#33217A")) + bulbs(-142, 142, -182) + bulbs(-142, 142, -128) + ["swan", "star", "performing-arts", "star", "flamingo"].map((e, i) => at(-104 + i * 52, -134, emoji(e, 40))).join("") +
    under(-144, 144, -124, 18) + curtain(-92, -10, 84, 92) + at(-92, -10, emoji("accordion", 46)) + curtain(92, -10, 84, 92) + at(92, -10, emoji("poodle", 50)) + door(-20, 0, 36, 88, "#4F63D9", gold) + door(20, 0, 36, 88, "#4F63D9", gold) + [-140, -48, 48, 140].map((x) => box(x - 6, -124, 12, 124, 4, across("#FFFFFF", trim, dim(trim, 0.3)))).join("") + plinth(-144, 144, trim, 12);
  // One blade pointing straight up from the hub at 0, 0, with the sail only on the right of the
  // spar. Rotation about that point depends on the spar ending there.
  const vane = `<g>${box(-3.500, -98, 7, 98, 3, across("#FFE3B0", "#C98A5A"))}${box(2, -96, 26, 66, 5, slant("#FFFFFF", "#FFF0D6", "#F2B9A0"))}${line("M4 -80H27M4 -63H27M4 -46H27M15 -95V-31", "#D98A6A", 2.6)}</g>`;
  // Four copies a quarter turn apart, starting at 20 degrees so that the cross stands askew. The
  // hub is added last to cover the spots where the spars meet.
  const blades = [20, 110, 200, 290].map((a) => at(0, 0, vane, 1, a)).join("") + oval(0, 0, 13, 13, ball("#FFF3C4", gold, "#E08A00"));
  // With the hub at -414 and spars 98 long, the lower blades hang past the cornice at -342 and
  // over the facade. This is the one roof piece that sets `front: true`, a flag unrelated to the
  // record's own `front` text. There are two floors instead of three, the upper one 124 high.
  return {
    wall, trim, front, h: 440, top: -560, bits: [wall, trim, gold, dim(wall, 0.16)], outline: "M-144 0V-318H-152V-342H-52L-40 -444H-46Q-40 -506 0 -516Q40 -506 46 -444H40L52 -342H152V-318H144V0z",
    inside: [[-128, 72, [-144, 0, "#FFD58A", ["guitar", 56], ["drum", 56]], [0, 144, "#9CCBFA", ["bathtub", 68]]], [-200, 124, [-144, 0, "#A9E5B4", ["swan", 86]], [0, 144, "#C9B0F5", ["musical-keyboard", 60], ["elephant", 84]]]],
    hit1: { wall: [[-160, -540], [60, -540], [56, -350], [72, -300], [96, -246], [160, -222]], holes: [[-86, -240, 46, 46]], rooms: [[-160, -540], [50, -540], [62, -330], [110, -300], [160, -296]], over: crack(-14, -330) + crack(56, -240, 0.9) },
    hit2: { wall: [[-160, -200], [-110, -176], [-70, -132], [4, -140], [40, -196], [88, -214], [108, -276], [160, -290]], rooms: [[-160, -256], [-104, -290], [-50, -300], [20, -280], [60, -326], [160, -330]], over: crack(116, -220) + crack(-110, -120, 0.8) },
    stub: [[-160, -206], [-126, -186], [-104, -116], [-40, -56], [60, -50], [96, -100], [116, -140], [160, -160]],
    pile: [272, 112, [["elephant", 62, -104, 82, 10], ["swan", -74, -90, 66, -10]]],
    roof: { front: true, at: [0, -414], svg: blades, hit2: [84, -44, 22], rubble: [-6, -128, 40] },
    throws: [["swan", 60], ["performing-arts", 56], ["drum", 52], ["ballet-shoes", 52]], fires: [[-44, -130, 58], [122, -206, 44]], smokes: { hit1: [[116, -300, 0.9]], hit2: [[-116, -270, 1], [60, -322, 0.8]] },
  };
}

/**
 * Three masses make up this house: a turret on the left, a wall from x -46 rightwards, and a
 * glazed studio on top of that wall.
 */
function paintersHouse() {
  const wall = "#8E86F5", trim = "#FFF2E0", copper = "#36C2A0";
  // Drawn about its own middle and then moved 92 to the left, so its local -50 to 50 becomes -142
  // to -42. That is why the outline and the left-hand rooms begin at -142. Of the six windows, the
  // left one on the middle level and the right one on the top level are lit, and only the lowest
  // left one has flowers.
  const turret = at(-92, 0, box(-50, -352, 100, 352, 0, across(lit(wall, 0.6), wall, dim(wall, 0.34))) + [-126, -222, -314 + 10].map((y, i) => pane(-22, y, 28, 56, trim, { arch: true, on: i === 1, flowers: i === 0 && "#FF8FB8" }) + pane(22, y, 26, 56, trim, { arch: true, on: i === 2 })).join("") + [-204, -110].map((y) => box(-56, y, 112, 12, 6, down("#FFFFFF", trim, dim(trim, 0.24)))).join("") +
    under(-50, 50, -362, 16) + box(-58, -378, 116, 22, 9, down("#FFFFFF", trim, dim(trim, 0.24))) + shape("M-52 -376C-58 -430 -18 -440 -9 -470H9C18 -440 58 -430 52 -376z", slant(lit(copper, 0.6), copper, dim(copper, 0.45))) + line("M-20 -378Q-28 -424 -5 -462M20 -378Q28 -424 5 -462", dim(copper, 0.34), 4) + pole(0, -464, 30, "#FFC533", 6) + oval(0, -496, 8, 8, ball("#FFF3C4", "#FFC533", "#E08A00")));
  // The picture and the artist come after the glazing bars, and a white streak at 40% opacity goes
  // over them, so they seem to stand behind the glass.
  const glass = shape("M-48 -318L-24 -396H122L146 -318z", slant("#E6FAFF", "#9BDCFA", "#4A9BDC"), 'stroke="#FFFFFF" stroke-width="8" stroke-linejoin="round"') + line("M-14 -318L2 -394M34 -318L38 -394M82 -318L75 -394M-36 -358H134", "#FFFFFF", 5) + at(60, -320, emoji("framed-picture", 54)) + at(10, -320, emoji("artist", 52)) + shape("M88 -324L76 -390H90L108 -324z", "#FFFFFF66");
  // Here `r` counts from the upper floor down, unlike the floor index in the New York windows.
  // Flowers appear where i + r divides by 3: upper left and lower right. The turret is added after
  // the wall and awning because it overlaps both, the wall by 4 units, and its door has to follow
  // it.
  const front = glass + block(-46, 144, 144, -318, wall) + under(-46, 144, -306, 16) + cornice(-50, 152, -328, trim, 20) + [-226, -130].map((y, r) => [0, 54, 108].map((x, i) => pane(x - 2, y, 34, 60, trim, { shutters: r ? "#FF8FA8" : "#FFC04A", ...((i + r) % 3 ? {} : { flowers: "#FF6F91" }), ...(r === 1 && i === 1 ? { in: "black-cat" } : {}) })).join("")).join("") + band(-46, 144, -206, trim, 8) +
    box(-46, -110, 190, 110, 0, across("#FFE08A", "#F7B23C", "#D9823C")) + display(18, -14, 84, 54, trim, ["artist-palette", "framed-picture"], 40) + door(104, 0, 44, 74, copper) + awning(50, -110, 206, 32, "#FF7FA0") + turret + door(-92, 0, 46, 80, "#F0607F", trim, true) + plinth(-144, 144, trim, 12);
  // The easel legs are in `svg` only, so the `fallen` form is the palette alone. Damage to this
  // wall is drawn with cracks and a hole, with no `smashed` windows to keep in step with the
  // panes, though the cut lines and outline still depend on the turret and studio positions.
  return {
    wall, trim, front, h: 430, top: -540, bits: [wall, trim, copper, "#FFC04A"], outline: "M-142 0V-356H-150V-378H-144C-150 -430 -110 -440 -101 -500H-83C-74 -440 -34 -430 -40 -378H-30L-24 -400H122L148 -328H152V-308H144V0z",
    inside: [[-112, 94, [-142, -30, "#FFD58A", ["wine-glass", 58]], [-30, 144, "#9BE0E8", ["bathtub", 74], ["framed-picture", 56]]], [-206, 100, [-142, 10, "#FFB3C8", ["giraffe", 88]], [10, 144, "#A9E5B4", ["person-in-bed", 86]]], [-306, 70, [-142, -30, "#9CCBFA", ["cheese-wedge", 54]], [-30, 144, "#FFC09A", ["framed-picture", 54], ["artist-palette", 54]]]],
    hit1: { wall: [[-160, -540], [92, -540], [94, -384], [66, -330], [60, -290], [84, -240], [160, -214]], holes: [[-76, -164, 44, 42]], rooms: [[-160, -540], [60, -520], [100, -386], [110, -350], [160, -320]], over: crack(-100, -352) + crack(40, -230, 0.9) },
    hit2: { wall: [[-160, -310], [-130, -300], [-100, -226], [-40, -190], [0, -116], [66, -110], [96, -160], [160, -190]], rooms: [[-160, -352], [-90, -346], [-40, -380], [10, -330], [70, -290], [96, -230], [160, -216]], over: crack(-128, -220) + crack(114, -150, 0.8) },
    stub: [[-160, -216], [-126, -196], [-104, -116], [-40, -56], [60, -50], [96, -100], [116, -140], [160, -160]],
    pile: [272, 112, [["giraffe", 58, -98, 88, 14], ["framed-picture", -70, -92, 62, -16]]],
    roof: { at: [54, -394], svg: line("M-22 4L-6 -60M22 4L6 -60", "#B9784E", 7) + emoji("artist-palette", 96, -12), fallen: emoji("artist-palette", 92, 6), hit2: [86, 0, 12], rubble: [-4, -116, -14] },
    throws: [["framed-picture", 56], ["giraffe", 70], ["wine-glass", 50], ["cheese-wedge", 50]], fires: [[24, -114, 62], [-112, -222, 46]], smokes: { hit1: [[112, -296, 0.9]], hit2: [[110, -232, 1.1], [-60, -360, 0.9]] },
  };
}

/**
 * These keys carry a city prefix, which keeps them distinct from the plain `building1` to
 * `building3` of New York.
 */
export default houses({ paris_building1: bakery, paris_building2: millTheatre, paris_building3: paintersHouse });
