// Sydney: the terrace with iron lace, the surf club with the shark, the green hotel with the koala.
import { across, at, ball, box, dim, down, emoji, line, lit, n, oval, shape, slant } from "./src/figure.mjs";
import { awning, balcony, band, block, cornice, display, door, pane, plinth, pole, quoins, slope, smashed, under } from "./src/walls.mjs";
import { crack, houses } from "./src/wreck.mjs";

/** A verandah floor: posts, lace under a striped, curved tin roof. (x, y): middle of its floor. */
function verandah(x, y, w, h, tin, posts = 4, iron = "#FFFFFF") {
  // The stripe width is fitted to the roof, not the other way round: w = 284 gives round(11.83) =
  // 12 stripes of 23.67, so they fill the width without a remainder. A width under 12 would round
  // to no stripes and divide by zero.
  const count = Math.round(w / 24), s = w / count;
  let lace = "";
  // Two scallops hang under each roof stripe. Each starts with its own absolute M, so a rounding
  // error in one never shifts the next.
  for (let i = 0; i < count * 2; i++) lace += `M${n(x - w / 2 + i * s / 2)} ${y - h + 22}q${n(s / 4)} 15 ${n(s / 2)} 0`;
  // Later strings paint over earlier ones, so the shade lies at the back and the balcony in front.
  // The first and last posts stand 6 in from the ends; `posts` must be at least 2, because 1 would
  // divide zero by zero. The roof stripes lean towards the middle as they rise 24 units: with 12
  // stripes of 23.67 the first shifts about 3.8 to the right and the last about 3.2 to the left,
  // which narrows the roof at the top.
  return box(x - w / 2, y - h + 20, w, 26, 0, down("#5A205055", "#5A205000")) + Array.from({ length: posts }, (_, i) => pole(x - w / 2 + 6 + (i * (w - 12)) / (posts - 1), y, h - 12, "#F4EAFF", 7)).join("") + line(lace, iron, 4.6) + line(`M${x - w / 2} ${y - h + 21}h${w}`, iron, 5) +
    Array.from({ length: count }, (_, i) => shape(`M${n(x - w / 2 + i * s)} ${y - h + 22}q0 -18 ${n(s * 0.16 * (count / 2 - i) / count * 2)} -24h${n(s * 0.9)}q${n(s * 0.1)} 8 ${n(s * 0.1 + s * 0.16 * (i + 1 - count / 2) / count * 2)} 24z`, i % 2 ? down("#FFFFFF", "#F3E6F2") : down(lit(tin, 0.4), tin, dim(tin, 0.2)))).join("") + balcony(x, y, w - 4, "#FFFFFF", 22);
}

/**
 * Builds one house as a record of SVG strings and numbers. All positions share one frame: x = 0 is
 * the middle, y = 0 the ground, and up is negative. Moving something in `front` therefore means
 * moving its matching points in the outline, rooms and damage data too.
 */
function terrace() {
  const wall = "#FF6FA8", trim = "#FFF2E2", tin = "#2FB39A", xs = [-96, 0, 96];
  // For an even y the remainder is -0, -1, -0, so both rows here mark the middle window. The mark
  // is -1, not 1, and is useful only as truthy or falsy.
  const wins = (y, h) => xs.map((x, i) => pane(x, y, 42, h, trim, { shutters: "#3C8FD9", arch: true, sill: false, on: (i + y) % 2 })).join("");
  // Painting order matters: chimneys go in before the roof, windows before the verandahs that
  // stand in front of them, and the awning last. The lower verandah's roof tops out at -118 - 108
  // - 2 = -228, just under the upper floor at -240.
  const front = [-100, 96].map((x) => box(x - 15, -424, 30, 60, 4, across("#FFC9A0", "#D98A86")) + box(x - 19, -430, 38, 12, 5, "#FFE6CC") + box(x - 10, -444, 8, 18, 3, "#D9766B") + box(x + 3, -444, 8, 18, 3, "#C4617A")).join("") +
    slope(-150, 150, -350, 44, 34, "#5B78D9", 24) + block(-144, 144, 144, -352, wall) + wins(-258, 66) + wins(-140, 72) + shape("M-56 -350V-372Q-30 -374 -24 -392Q0 -412 24 -392Q30 -374 56 -372V-350z", down("#FFFFFF", trim, dim(trim, 0.2))) + at(0, -358, emoji("spiral-shell", 30)) +
    cornice(-152, 152, -360, trim, 20) + verandah(0, -240, 284, 106, tin) + verandah(0, -118, 284, 108, tin) +
    box(-144, -116, 288, 116, 0, across(lit(wall, 0.2), dim(wall, 0.05), dim(wall, 0.2))) + band(-148, 148, -120, trim, 12) + display(-84, -14, 84, 54, trim, ["soft-ice-cream", "shaved-ice"], 38) + door(0, 0, 46, 76, "#2F8FD0") + display(86, -14, 84, 54, trim, ["ice-cream", "soft-ice-cream"], 38) + plinth(-144, 144, trim, 12) + awning(0, -108, 288, 28, "#FFC533");
  // The damage lines run from x = -160 to 160, past the walls at ±144, so a break leaves no strip
  // at the edge. They sink from stage to stage: at the left edge -470, -312, then -214 for the
  // stub. `smashed` in hit1 repeats the position and size of the upper left window and must follow
  // it. The kangaroo's hit2 place, (-76, -222), sits close to the broken wall line, which is at
  // about -225 there.
  return {
    wall, trim, front, h: 430, top: -520, bits: [wall, trim, tin, "#5B78D9"], outline: "M-144 0V-350L-150 -350L-116 -394H-115V-444H-80V-394H80V-444H115V-394H116L150 -350H144V0z",
    inside: [[-118, 116, [-144, 0, "#9CCBFA", ["kangaroo", 82]], [0, 144, "#FFD58A", ["couch-and-lamp", 74]]], [-236, 116, [-144, -20, "#A9E5B4", ["bathtub", 80]], [-20, 144, "#C9B0F5", ["boxing-glove", 56], ["trophy", 56]]]],
    hit1: { wall: [[-160, -470], [24, -470], [36, -372], [66, -334], [88, -284], [160, -264]], holes: [[-74, -172, 52, 48]], rooms: [[-160, -470], [56, -440], [70, -350], [160, -330]], over: smashed(-96, -258, 42, 66, 1) + crack(-44, -346) + crack(60, -210, 0.9) },
    hit2: { wall: [[-160, -312], [-118, -300], [-96, -236], [-40, -206], [0, -140], [66, -130], [92, -176], [160, -200]], rooms: [[-160, -350], [-70, -342], [-20, -350], [26, -322], [90, -300], [110, -262], [160, -250]], over: crack(-130, -200) + crack(112, -140, 0.8) },
    stub: [[-160, -214], [-126, -196], [-100, -116], [-40, -60], [60, -50], [96, -100], [116, -140], [160, -160]],
    pile: [272, 112, [["couch-and-lamp", 62, -100, 76, 14], ["trophy", -72, -92, 56, -20]]],
    roof: { at: [0, -396], svg: emoji("kangaroo", 104, 5), hit2: [-76, -222, -6], rubble: [-6, -118, 4] },
    throws: [["soft-ice-cream", 56], ["boxing-glove", 50], ["bathtub", 60], ["trophy", 50]], fires: [[16, -132, 62], [118, -196, 46]], smokes: { hit1: [[112, -322, 0.9]], hit2: [[112, -256, 1.1], [10, -344, 0.9]] },
  };
}

function surfClub() {
  const wall = "#1FA9EA", sun = "#FFCE2E";
  // Bars 5 high at a pitch of 9 leave gaps of 4. Even indexes take the yellow, so the default
  // three bars begin and end with it.
  const stripes = (x, w, y, count = 3) => Array.from({ length: count }, (_, i) => box(x, y + i * 9, w, 5, 2.5, i % 2 ? "#FFFFFF" : sun)).join("");
  // `who` comes after the radius, so a caller with a picture has to pass `r` as well. Picture size
  // and offset scale with it: r = 21 gives 35.7 and 18.9.
  const port = (x, y, r = 17, who) => oval(x, y, r + 7, r + 7, slant("#FFFFFF", "#FFE39A", "#E8A43C")) + oval(x, y, r, r, ball("#E6FAFF", "#7CCBF2", "#3F8FD9")) + (who ? at(x, y + r * 0.9, emoji(who, r * 1.7)) : shape(`M${x - r * 0.7} ${y}A${r * 0.7} ${r * 0.7} 0 0 1 ${x} ${y - r * 0.7}`, "#FFFFFF99"));
  // The frame is 6 larger than the glass on all four sides, and y is the lower edge of the glass,
  // not of the frame. The bars stand at the quarters: for x = -66 and w = 130 at -98.5, -66 and
  // -33.5.
  const wide = (x, y, w) => box(x - w / 2 - 6, y - 48, w + 12, 54, 14, down("#FFFFFF", "#E6EEF8")) + box(x - w / 2, y - 42, w, 42, 10, down("#DDF7FF", "#7CCBF2", "#4A9BDC")) + line([1, 2, 3].map((k) => `M${n(x - w / 2 + (k * w) / 4)} ${y - 41}v40`).join(""), "#FFFFFF", 4) + shape(`M${x - w / 2 + 8} ${y - 6}l26 -34h14l-26 34z`, "#FFFFFF77");
  // The board is drawn around its own foot at (0, 0) and then placed, which lets the same drawing
  // serve the front and the thrown things.
  const board = (x, c, tilt = 0) => at(x, -4, shape("M0 -104C17 -84 17 -28 9 0H-9C-17 -28 -17 -84 0 -104z", across(lit(c, 0.6), c, dim(c, 0.3))) + line("M0 -98V-3", "#FFFFFF", 3) + box(-14, -46, 28, 9, 0, "#FFFFFF"), 1, tilt);
  // The tower comes first and reaches down to -324, so the main body, whose top is at -338, hides
  // its lower edge. The two portholes, 28 in radius with their rims, just touch at x = 78; a
  // larger radius would make them overlap.
  const front = box(-64, -434, 76, 110, 20, across("#FFFFFF", "#F1F4FF", "#B9C4EC")) + box(-72, -440, 92, 18, 9, down("#FFF3B0", sun, "#E89A10")) + box(-58, -412, 64, 36, 8, down("#DDF7FF", "#7CCBF2", "#4A9BDC")) + line("M-37 -411v34M-15 -411v34", "#FFFFFF", 4) + stripes(-62, 72, -366) +
    shape("M-144 0V-300Q-144 -338 -106 -338H106Q144 -338 144 -300V0z", across(lit(wall, 0.5), wall, dim(wall, 0.14), dim(wall, 0.36))) + box(-134, -300, 6, 180, 3, "#FFFFFF99") +
    shape("M-150 -316Q-150 -346 -112 -346H112Q150 -346 150 -316z", down("#FFFFFF", "#FFF6E8", "#D9CFEA")) + stripes(-144, 288, -304) + wide(-66, -214, 130) + port(50, -238, 21, "seal") + port(106, -238, 21, "tropical-fish") + 
    shape('M-144 -104V-142C-118 -142 -112 -176 -84 -176C-66 -176 -58 -162 -64 -152C-74 -158 -84 -150 -78 -140C-70 -128 -40 -136 -26 -148C-10 -166 14 -168 26 -156C34 -146 26 -136 16 -140C14 -126 44 -126 62 -140C84 -158 110 -152 118 -138C126 -130 136 -130 144 -134V-104z', down("#FFFFFF", "#BFEFFF", "#7FD6F7")) +
    under(-144, 144, -100, 18) + box(-150, -112, 300, 16, 8, down("#FFF3B0", sun, "#E89A10")) + shape("M-60 -5V-52Q-60 -84 -20 -84Q20 -84 20 -52V-5z", down("#2C66A8", "#5FB9E8"), 'stroke="#FFFFFF" stroke-width="8"') + at(-20, -2, emoji("speedboat", 66, 8)) + [[-126, "#FF6F91", -3], [-96, "#FFCE2E", 2], [110, "#7BD66A", 4]].map((b) => board(...b)).join("") + at(64, -26, emoji("ring-buoy", 54)) + plinth(-144, 144, "#FFE2B0", 12);
  // The shark sits at x = 78 because the tower takes up -72 to 20, a step the outline also
  // follows. A throw is either a picture name with a size or ready markup alone: the surfboard
  // spans -108 to -4, and the shift of 54 brings it to -54 to 50, roughly centred on the origin.
  return {
    wall, trim: "#FFF6E8", front, h: 440, top: -500, bits: [wall, "#FFF6E8", sun, dim(wall, 0.12)], outline: "M-144 0V-316H-150Q-150 -346 -112 -346H-64V-422H-72V-440H20V-422H12V-346H112Q150 -346 150 -316H144V0z",
    inside: [[-108, 100, [-144, 4, "#FFD58A", ["person-surfing", 78]], [4, 144, "#FFB3C8", ["octopus", 74]]], [-208, 112, [-144, 20, "#A9E5B4", ["beach-with-umbrella", 84]], [20, 144, "#FFC09A", ["crab", 70]]]],
    hit1: { wall: [[-160, -460], [46, -460], [40, -332], [62, -290], [86, -232], [160, -206]], holes: [[-70, -156, 50, 40]], rooms: [[-160, -460], [50, -460], [64, -330], [160, -300]], over: crack(-100, -326) + crack(40, -150, 0.9) + crack(-24, -428, 0.8) },
    hit2: { wall: [[-160, -260], [-122, -250], [-96, -186], [-30, -160], [10, -112], [70, -116], [94, -160], [160, -184]], rooms: [[-160, -300], [-80, -312], [-20, -300], [30, -270], [84, -296], [160, -250]], over: crack(-124, -180) + crack(112, -150, 0.8) },
    stub: [[-160, -190], [-126, -170], [-106, -110], [-40, -56], [60, -50], [90, -80], [116, -130], [160, -150]],
    pile: [272, 104, [["octopus", 66, -90, 72, 14], ["beach-with-umbrella", -70, -84, 74, -12]]],
    roof: { at: [78, -340], svg: emoji("shark", 118, 12), hit2: [-76, -206, -8], rubble: [0, -96, -10] },
    throws: [["ring-buoy", 56], ["crab", 54], [`<g>${at(0, 54, board(0, "#FF6F91"))}</g>`], ["beach-with-umbrella", 64]], fires: [[34, -112, 62], [-116, -186, 44]], smokes: { hit1: [[118, -270, 0.9]], hit2: [[112, -238, 1.1]] },
  };
}

function greenHotel() {
  const wall = "#58C06A", trim = "#FFF0CF", tile = "#8C6BE0";
  // `list` is keyed by window index from the left, 0 to 3, and may have gaps; a missing index
  // falls back to a plain window.
  const wins = (y, list) => [-108, -54, 54, 108].map((x, i) => pane(x, y, 34, 56, trim, list[i] ?? {})).join("");
  // The middle tower is painted over the main wall and its cornice, and its foot at -110 tucks
  // under the shop front that starts at -112. Both dormers share one drawing, with the light on
  // only in the left one.
  const front = slope(-152, 152, -318, 62, 46, tile, 20) + [-86, 86].map((x) => at(x, -322, shape("M-30 0V-30L0 -58L30 -30V0z", down("#FFFFFF", trim)) + pane(0, -4, 26, 30, trim, { sill: false, on: x < 0 }) + shape("M-38 -26L0 -64L38 -26L30 -20L0 -48L-30 -20z", slant(lit(tile, 0.5), tile, dim(tile, 0.3))))).join("") +
    block(-144, 144, 144, -322, wall) + quoins(-144, -300, -112, trim) + quoins(144, -300, -112, trim, -1) + under(-144, 144, -310, 18) + cornice(-154, 154, -330, trim, 22) +
    box(-30, -396, 60, 286, 0, across("#FFF9EC", trim, dim(trim, 0.12))) + shape("M-42 -390Q-38 -420 0 -426Q38 -420 42 -390z", down("#FFFFFF", trim, dim(trim, 0.2))) + oval(0, -352, 23, 23, slant("#FFE9A8", "#FFC533", "#D98A10")) + oval(0, -352, 17, 17, "#FFFFFF") + line("M0 -352V-364M0 -352L8 -347", "#3B4A86", 4) +
    wins(-226, { 0: { flowers: "#FF8FB8" }, 3: { in: "parrot" } }) + pane(0, -226, 36, 70, trim, { arch: true, flowers: "#FFC533" }) + band(-144, 144, -206, trim, 8) + wins(-130, { 1: { on: 1 }, 2: { flowers: "#FF8FB8" } }) + pane(0, -130, 36, 60, trim, { arch: true, on: 1 }) +
    box(-144, -112, 288, 112, 0, across("#2F9E8A", "#1F8088", "#1B6280")) + display(-92, -14, 76, 56, trim, ["pie", "hot-beverage"], 36) + door(-22, 0, 38, 72, "#E8608C") + door(22, 0, 38, 72, "#E8608C") + display(92, -14, 76, 56, trim, ["shrimp", "cup-with-straw"], 36) + plinth(-144, 144, trim, 12) + awning(0, -112, 304, 32, tile) + [-147, -50, 50, 147].map((x) => pole(x, 0, 76, "#F4E4FF", 7)).join("");
  // This house breaks from the left: the hit1 line starts at -270 there and stays at -460 on the
  // right, so the koala moves to the right side in hit2. The four `smashed` calls copy positions
  // and sizes from the window rows and have to change with them.
  return {
    wall, trim, front, h: 430, top: -520, bits: [wall, trim, tile, dim(wall, 0.12)], outline: "M-144 0V-308H-154V-330L-106 -380H-92L-86 -388L-78 -380H-42Q-38 -420 0 -426Q38 -420 42 -380H78L86 -388L92 -380H106L154 -330V-308H144V0z",
    inside: [[-112, 94, [-144, 10, "#FFB3C8", ["person-in-bed", 78]], [10, 144, "#FFD58A", ["crocodile", 78]]], [-206, 106, [-144, -10, "#FFC09A", ["toilet", 62], ["snake", 56]], [-10, 144, "#9CCBFA", ["cricket-game", 60], ["llama", 70]]]],
    hit1: { wall: [[-160, -270], [-118, -284], [-90, -330], [-56, -352], [-44, -460], [160, -460]], holes: [[76, -158, 50, 42]], rooms: [[-160, -330], [-110, -350], [-60, -372], [-50, -460], [160, -460]], over: smashed(54, -226, 34, 56) + smashed(-108, -130, 34, 56) + crack(100, -320) + crack(-60, -220) },
    hit2: { wall: [[-160, -180], [-116, -160], [-70, -122], [-10, -130], [40, -196], [84, -226], [104, -296], [160, -310]], rooms: [[-160, -240], [-110, -264], [-40, -300], [20, -290], [70, -324], [160, -330]], over: smashed(108, -130, 34, 56) + smashed(108, -226, 34, 56) + crack(116, -200) },
    stub: [[-160, -150], [-124, -130], [-100, -76], [40, -50], [92, -104], [112, -180], [160, -200]],
    pile: [272, 108, [["crocodile", 54, -98, 82, 10], ["toilet", -72, -88, 62, -20]]],
    roof: { at: [0, -420], svg: emoji("koala", 92, 6), hit2: [104, -306, 4], rubble: [-6, -104, -8] },
    throws: [["llama", 62], ["crocodile", 60], ["boomerang", 50], ["toilet", 54]], fires: [[-34, -126, 62], [116, -196, 46]], smokes: { hit1: [[-116, -320, 0.9]], hit2: [[-96, -254, 1.1], [30, -300, 0.8]] },
  };
}

/**
 * The builders are handed over uncalled. They take no arguments and make a fresh record on each
 * call.
 */
export default houses({ sidney_building1: terrace, sidney_building2: surfClub, sidney_building3: greenHotel });
