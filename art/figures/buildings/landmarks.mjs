// The great sights: torch lady, opera house, castle, iron tower.
import { across, at, ball, box, dim, down, emoji, glow, line, lit, mix, n, oval, part, shape, slant, soft } from "./src/figure.mjs";
import { block, door, pane, pole, tiles, under } from "./src/walls.mjs";
import { crack, houses } from "./src/wreck.mjs";

// ---------- New York ----------
const COPPER = "#45CFA6", STONE = "#FFCE94", GOLD = "#FFC533";
/**
 * All measures follow from r, so an eye can be resized with one number. At the default 13 the
 * white is 13 by about 15, and the pupil sits 1 to the left and 1.6 down. The large glint is at
 * the upper left and a faint one at the lower right.
 */
const eyeball = (x, y, r = 13) => oval(x, y, r, r * 1.16, ball("#FFFFFF", "#FFFFFF", "#BFEBDD")) + oval(x - r * 0.08, y + r * 0.12, r * 0.68, r * 0.84, down("#0E1533", "#1E2350", "#4A3B8C")) + oval(x - r * 0.32, y - r * 0.26, r * 0.27, r * 0.3, "#FFFFFF") + oval(x + r * 0.22, y + r * 0.46, r * 0.13, r * 0.15, "#C8C2F0");
/**
 * ladyHead looks a face up by name and calls it, so a name that is not a key here throws. The
 * faces share one origin, the middle of the face, so they can be swapped without moving the head.
 */
const FACES = {
  calm: () => eyeball(-19, 4) + eyeball(19, 4) + line("M-33 -14Q-20 -22 -8 -15M33 -14Q20 -22 8 -15", dim(COPPER, 0.6), 5) + line("M-9 27Q0 35 10 26", "#7A1F3E", 4.6),
  shock: () => eyeball(-20, 2, 15) + eyeball(20, 2, 15) + line("M-34 -18Q-22 -30 -10 -26M34 -18Q22 -30 10 -26", dim(COPPER, 0.6), 5) + oval(0, 31, 9, 10, down("#5E1233", "#8E1F3C")) + oval(0, 36, 6, 4, "#FF8FB8"),
  dizzy: () => [-20, 20].map((x) => oval(x, 3, 14, 15, ball("#FFFFFF", "#FFFFFF", "#BFEBDD")) + line(`M${x} 3q3 -3 4 1q0 6 -6 5q-7 -2 -5 -9q4 -8 12 -4q7 5 4 13`, "#2E2768", 3)).join("") + line("M-12 30q4 -6 8 0t8 0t8 0", "#7A1F3E", 4.6),
};
/** The head; (0, 0) is the middle of the face. */
function ladyHead(face, spikes = [-78, -52, -26, 0, 26, 52, 78]) {
  // One upright spike is turned about (0, -8) by each angle in the list, so leaving angles out
  // breaks spikes off. It starts 46 from that point, under the hair and diadem that are painted
  // later. The middle gem sits 7 higher than the outer two to follow the curve of the diadem.
  return spikes.map((a) => at(0, -8, shape("M-10 -46L0 -96L10 -46z", across(lit(COPPER, 0.75), COPPER, dim(COPPER, 0.5))), 1, a)).join("") +
    soft("M0 -60C40 -62 62 -36 59 -4C66 8 62 22 58 28C60 42 46 54 34 50H-34C-46 54 -60 42 -58 28C-62 22 -66 8 -59 -4C-62 -36 -40 -62 0 -60z", dim(COPPER, 0.32), 6) +
    soft("M0 -42C32 -42 46 -22 46 2C46 32 24 52 0 52C-24 52 -46 32 -46 2C-46 -22 -32 -42 0 -42z", lit(COPPER, 0.22), 6) + shape("M-46 0C-50 -34 -26 -46 2 -44C-10 -24 -26 -14 -46 0zM46 0C50 -34 26 -46 -2 -44C10 -24 26 -14 46 0z", dim(COPPER, 0.3)) +
    shape("M-59 -22Q0 -58 59 -22L55 -42Q0 -76 -55 -42z", down("#FFF0A8", GOLD, "#E08A00")) + [-32, 0, 32].map((x) => oval(x, x ? -43 : -50, 5.4, 5.4, ball("#FFB0C0", "#F04B6B", "#B3164A"))).join("") + oval(-31, 25, 9, 6, "#FF7FA888") + oval(31, 25, 9, 6, "#FF7FA888") + at(0, 3, FACES[face]());
}
/**
 * The origin is at the shoulder. The statue passes false each time because its flame is a separate
 * part, which must be able to go out on its own. The hand is joined after the torch's grip so that
 * the fingers close over it.
 */
const torchArm = (flame = true) => soft("M30 22C14 -20 8 -60 6 -104C6 -114 -18 -114 -19 -104C-22 -70 -34 -30 -36 14C-36 44 34 48 30 22z", COPPER, 6) + line("M-20 -60Q-22 -20 -18 20M-4 -50Q-2 -10 8 24", dim(COPPER, 0.4), 4, 'opacity=".6"') + shape("M-26 -128L-18 -92H6L14 -128z", across("#FFF0A8", GOLD, "#D97A10")) + box(-33, -138, 54, 15, 7.5, down("#FFF6C8", GOLD, "#E08A00")) + oval(-6, -104, 17, 13, ball(lit(COPPER, 0.6), COPPER, dim(COPPER, 0.4))) + line("M-17 -108h22M-18 -101h23", dim(COPPER, 0.35), 2.6) +
  (flame ? torchFlame(-6, -138) : "");
/**
 * (x, y) is the rim of the torch. The glow's outer colour has an opacity of 00, so it fades away
 * without an edge.
 */
const torchFlame = (x, y) => at(x, y, oval(0, -30, 46, 46, glow("#FFE08AAA", "#FFD06000")) + shape("M-24 6C-40 -28 -8 -42 -6 -80C18 -62 36 -28 22 6Q0 16 -24 6z", down("#FFC533", "#FF8A2A", "#F0542E")) + shape("M-13 6C-22 -14 -2 -26 0 -48C14 -32 20 -12 12 6Q0 11 -13 6z", down("#FFFBE0", "#FFE36B", "#FFC533")));
/**
 * The order is arm, tablet, star, hand, so the fingers overlap the tablet's edge. The dark copy
 * lies 8 to the right of the light one and 2 higher, which gives the tablet its thickness.
 */
const tablet = soft("M30 -322C62 -316 84 -282 82 -250C80 -232 60 -226 48 -232C44 -262 34 -280 26 -292z", lit(COPPER, 0.06), 6) + at(54, -246, shape("M-18 -44L34 -50L44 34L-8 44z", dim(COPPER, 0.5)) + shape("M-26 -42L26 -50L36 34L-16 44z", slant(lit(COPPER, 0.75), lit(COPPER, 0.25), dim(COPPER, 0.2))) + at(6, 14, emoji("star", 40)) + soft("M-34 14C-34 4 -14 2 -8 8C-2 14 -4 28 -12 30C-26 32 -36 26 -34 14z", lit(COPPER, 0.1), 4));

function statue() {
  const c = COPPER, s = STONE;
  // The sash is three strokes along almost the same curve: a broad faint shadow of 30, the light
  // cloth of 24 and a thin crease. They must stay in this order or the shadow covers the cloth.
  const folds = line("M-46 -300Q-52 -210 -56 -134M-20 -250Q-26 -190 -28 -128M12 -214Q10 -170 8 -126M40 -190Q44 -160 44 -130", dim(c, 0.5), 6, 'opacity=".6"') + line("M-70 -322Q-24 -236 80 -192", dim(c, 0.5), 30, 'opacity=".35"') + line("M-66 -330Q-20 -246 80 -202", lit(c, 0.45), 24) + line("M-66 -326Q-20 -240 80 -196", dim(c, 0.2), 3);
  const robe = soft("M-78 -132C-74 -196 -66 -262 -56 -306Q-46 -338 0 -338Q46 -338 56 -306C66 -262 74 -196 78 -132Q0 -114 -78 -132z", c, 10, { inside: folds });
  // Built from the ground up: steps, plinth, ledges, door and windows, then the robe and tablet in
  // front. The joints in the lower step fall between those of the upper one, as in masonry.
  // Passing x > 0 as on sets the two windows differently, false for the left and true for the
  // right.
  const front = soft("M-146 0L-132 -44H132L146 0z", s, 7) + line("M-138 -20H138M-90 -42V-22M-30 -42V-22M30 -42V-22M90 -42V-22M-116 -18V0M-60 -18V0M0 -18V0M60 -18V0M116 -18V0", dim(s, 0.28), 3) + soft("M-104 -42L-88 -122H88L104 -42z", lit(s, 0.2), 8) + box(-98, -136, 196, 20, 9, down("#FFFFFF", lit(s, 0.3), dim(s, 0.26))) + box(-112, -52, 224, 14, 7, down("#FFFFFF", lit(s, 0.2), dim(s, 0.26))) +
    door(0, -44, 40, 56, "#3F7FE0", "#FFE9C8", true) + [-62, 62].map((x) => pane(x, -58, 24, 34, "#FFE9C8", { arch: true, sill: false, bars: false, on: x > 0 })).join("") +
    robe + tablet;
  // y is the middle of the face, not the neck. The calm and shocked heads use the same y and
  // pivot, so one can replace the other without a jump.
  const head = (y, face, spikes) => at(0, y, ladyHead(face, spikes));
  // The flame's place is worked out by hand from the arm: the torch rim (-6, -138), scaled by
  // 1.08, turned by -18 degrees and moved to (-50, -296), comes to about (-102, -436). Changing
  // the arm means finding (-101, -437) anew. The hit1 wall line at -420 is above the outline's top
  // of -336, so that look is left to a hole, cracks and a head with five of its seven spikes.
  return {
    w: 300, h: 435, wall: c, trim: "#FFE9C8", bits: [c, s, lit(c, 0.4), dim(s, 0.14)], front, top: -560, outline: "M-146 0L-132 -44H-112V-52H-102L-90 -116H-98V-136H-74C-70 -196 -64 -262 -54 -306Q-46 -336 0 -336Q46 -336 54 -306C100 -290 100 -200 74 -196V-136H98V-116H90L102 -52H112V-44H132L146 0z",
    shell: "M-68 -134C-66 -196 -60 -262 -50 -304Q-42 -330 0 -330Q42 -330 50 -304C60 -262 66 -196 68 -134zM-96 -44L-84 -128H84L96 -44z",
    inside: [[-44, 86, [-100, 100, "#FFC09A", ["toilet", 54], ["bathtub", 62]]], [-134, 96, [-72, 76, "#9CCBFA", ["soft-ice-cream", 76]]], [-230, 106, [-70, 70, "#FFD58A", ["hot-dog", 50], ["saxophone", 56]]]],
    hit1: { wall: [[-170, -420], [170, -420]], holes: [[2, -176, 46, 44]], over: crack(-40, -300, 0.9) + crack(52, -122, 0.9) },
    hit2: { wall: [[-170, -300], [-54, -280], [-30, -246], [6, -218], [30, -170], [60, -160], [110, -170], [170, -120]], rooms: [[-170, -340], [-40, -330], [-4, -300], [30, -314], [50, -250], [170, -210]], holes: [[-60, -82, 34, 30]], over: crack(-40, -210) + crack(52, -116, 0.9) },
    stub: [[-170, -80], [-110, -84], [-60, -50], [50, -46], [90, -96], [170, -110]], pile: [274, 92, [["soft-ice-cream", 84, -66, 62, 24], ["camera-with-flash", -92, -62, 50, -18]]],
    piece: soft("M-30 26L-36 4L-26 -10L-30 -30L4 -36L32 -28L28 -4L36 10L26 30L2 34z", c, 6, { inside: line("M-14 -40Q-20 0 -10 40M12 -40Q8 0 16 40", dim(c, 0.4), 5) }),
    behind: [part("arm", at(-50, -296, torchArm(false), 1.08, -18), { pivot: [-50, -296], slot: "arm" }), part("flame", torchFlame(-101, -437), { pivot: [-101, -437], slot: "flame", parent: "arm" })],
    moving: [
      part("arm-hit2", at(-84, -14, torchArm(false), 1, 72), { pivot: [-84, -14], slot: "arm", look: "hit2" }), part("flame-hit2", "", { slot: "flame", look: "hit2" }),
      part("arm-rubble", at(-28, -70, torchArm(false), 0.9, -66), { pivot: [-28, -70], slot: "arm", look: "rubble" }), part("flame-rubble", "", { slot: "flame", look: "rubble" }),
      part("head", head(-384, "calm"), { pivot: [0, -334], slot: "head" }), part("head-hit1", head(-384, "shock", [-78, -52, 0, 26, 78]), { pivot: [0, -334], slot: "head", look: "hit1" }),
      part("head-hit2", at(-16, -322, ladyHead("dizzy", [-78, -26, 26]), 1, -18), { pivot: [-16, -290], slot: "head", look: "hit2" }), part("head-rubble", at(10, -126, ladyHead("dizzy", [-52, 0, 26]), 1, 14), { pivot: [10, -90], slot: "head", look: "rubble" }),
    ],
    throws: [["soft-ice-cream", 54], ["camera-with-flash", 50], [`<g>${shape("M-9 24L0 -26L9 24z", across(lit(c, 0.7), c, dim(c, 0.4)))}</g>`], ["hot-dog", 52]], fires: [[40, -166, 50]], smokes: { hit1: [[70, -300, 0.7]], hit2: [[60, -250, 1]] },
  };
}

// ---------- Sydney ----------
function opera() {
  // The sails stand at -64, inside the terrace that spans -72 to -38. The terrace is painted after
  // them and so hides their feet.
  const cream = "#FFE9BE", ground = "#E86A7E", base = -64;
  /** A sail from its foot at x to its tip at (x + w, h up); w may be negative. */
  const sail = (x, w, h) => {
    // Turns fractions of a sail into drawing coordinates: a runs along the width and b up the
    // height. For the sail [-214, 262, 318], p(1, 1) is the tip at (48, -382). A negative w
    // mirrors the sail with no other change.
    const p = (a, b) => `${n(x + a * w)} ${n(base - b * h)}`;
    // The spine runs from foot to tip and is used again as the start of the closed back, so the
    // white edge line fits it exactly. The mouth is the glazed front, which reaches beyond the tip
    // to 1.13 of the width.
    const spine = `M${p(0, 0)}C${p(-0.06, 0.5)} ${p(0.3, 0.98)} ${p(1, 1)}`, back = `${spine}C${p(0.88, 0.74)} ${p(0.8, 0.36)} ${p(0.84, 0)}z`, mouth = `M${p(0.4, 0)}L${p(0.97, 0.95)}Q${p(1.17, 0.5)} ${p(1.13, 0)}z`;
    // The ribs start at different points along the foot, at 0.8 * k of the width, and all meet at
    // the tip.
    const ribs = [0.26, 0.54, 0.82].map((k) => `M${p(0.8 * k, 0)}Q${p(0.08 + 0.56 * k, 0.6)} ${p(1, 1)}`).join("");
    // Drawing and outline come from the same paths, so they cannot drift apart. The glass goes
    // first, the back over it and the white spine last. Sails higher than 200, here the two of 318
    // and 250, get the larger number 16 in soft. For a negative w the gradient is reversed so that
    // the shading is mirrored along with the shape.
    return { outline: [back, mouth], svg: shape(mouth, down("#8FDCFF", "#3FA0EC", "#2A6CC8")) + line(`M${p(0.95, 0.72)}L${p(0.98, 0)}M${p(0.9, 0.24)}H${n(x + 1.12 * w)}M${p(0.92, 0.5)}H${n(x + 1.1 * w)}`, "#FFFFFFAA", 3.4) + soft(back, cream, h > 200 ? 16 : 11, { shade: "#E5799E", light: "#FFFFFF", fill: w > 0 ? slant("#FFFFFF", cream, "#FFB9A0") : slant("#FFC9B0", cream, "#FFFFFF"), inside: line(ribs, "#F0A08F", 4, 'opacity=".55"') }) + line(spine, "#FFFFFF", 6) };
  };
  // Entries are x, width and height, and a later sail is painted over an earlier one. The largest
  // therefore comes near the start, and small ones at the end stand in front of it.
  const sails = [[-150, -150, 130], [-214, 262, 318], [-44, 224, 250], [122, 178, 186], [-232, -84, 92], [-286, 150, 166], [-166, 138, 124], [186, 112, 104]].map((v) => sail(...v));
  // Sits in front of the sails and has to cover their feet across the full width: they reach from
  // about x -316 to 313, and the terrace slab from -322 to 322.
  const steps = shape("M-348 0L-326 -44H326L348 0z", down(lit(ground, 0.35), ground, dim(ground, 0.4))) + line("M-338 -15H338M-331 -30H331", lit(ground, 0.6), 4) + box(-322, -72, 644, 34, 14, down("#FFE3C9", lit(ground, 0.3), dim(ground, 0.2))) + [-270, -200, -130, 130, 200, 270].map((x) => box(x - 24, -62, 48, 15, 7.5, down("#CFF2FF", "#5FB4EE"))).join("") + [-60, 0, 60].map((x) => door(x, -42, 34, 34, "#3F6FD9", "#FFE9C8", true)).join("");
  const front = sails.map((v) => v.svg).join("") + steps;
  // Two paths for each of the eight sails, 16 in all. The list serves as the shell, and with the
  // terrace added as the outline.
  const skin = sails.flatMap((v) => v.outline);
  // The floors meet exactly: -60 - 116 = -176 and -176 - 104 = -280. They end sooner towards the
  // top because the sails narrow, the upper one at 200 on either side.
  const hall = [[-60, 116, [-300, -150, "#FFB3C8", ["penguin", 66], ["violin", 56]], [-150, 10, "#FFD58A", ["seal", 72], ["musical-keyboard", 60]], [10, 160, "#9CCBFA", ["singer", 74], ["elephant", 88]], [160, 330, "#C9B0F5", ["drum", 62], ["penguin", 66]]], [-176, 104, [-290, -60, "#A9E5B4", ["trumpet", 60], ["swan", 70]], [-60, 120, "#FFC09A", ["penguin", 64], ["saxophone", 60]], [120, 310, "#FFB3C8", ["polar-bear", 64]]], [-280, 104, [-200, 200, "#B7C4FF", ["spouting-whale", 86], ["mirror-ball", 64]]]];
  // The parrot sits at (48, -376), 6 below the tip of the largest sail, so a change to that sail
  // moves its perch. The hit1 wall line stays at -440 until x 110 and then drops, so the damage is
  // on the right and this tip is spared. The other two placements give x, y and a turn.
  return {
    w: 700, h: 400, wall: cream, trim: "#FFF3DC", bits: [cream, "#FFF6E6", ground, "#FFC9A8"], slab: "#FFF0D9", front, top: -500, outline: [...skin, "M-348 0L-326 -44V-72H326V-44L348 0z"], shell: skin, inside: hall,
    hit1: { wall: [[-400, -440], [110, -440], [118, -300], [150, -240], [196, -180], [240, -140], [400, -130]], holes: [[-116, -214, 58, 50], [-256, -104, 46, 44]], rooms: [[-400, -440], [130, -440], [146, -290], [196, -236], [250, -180], [400, -170]], over: crack(40, -220, 1.4) + crack(-150, -130, 1.2, 20) },
    hit2: { wall: [[-400, -210], [-280, -190], [-250, -130], [-150, -112], [-90, -190], [-40, -250], [10, -230], [40, -130], [130, -96], [190, -130], [260, -96], [400, -90]], rooms: [[-400, -240], [-200, -260], [-130, -330], [-60, -316], [0, -356], [60, -270], [130, -210], [250, -180], [400, -190]], over: crack(-60, -180, 1.3) + crack(-270, -140) },
    stub: [[-400, -110], [-290, -140], [-250, -90], [-110, -50], [130, -46], [210, -76], [280, -120], [400, -90]],
    pile: [620, 160, [["elephant", 96, -140, 92, 12], ["penguin", -130, -126, 68, -16], ["drum", -214, -92, 60, -20], ["polar-bear", 206, -92, 64, 12]]],
    roof: { at: [48, -376], svg: emoji("parrot", 92, 4), hit2: [-226, -186, -6], rubble: [-6, -158, 6] },
    throws: [["violin", 64], ["penguin", 62], ["drum", 62], ["trumpet", 60], ["musical-keyboard", 62]], fires: [[86, -108, 74], [-196, -118, 62], [226, -108, 52]], smokes: { hit1: [[206, -190, 1.1]], hit2: [[190, -216, 1.4], [-190, -280, 1.1]] },
  };
}

// ---------- Tokyo ----------
function castle() {
  const wall = "#FFF1DC", roof = "#1FA97A", rock = "#7C8FE0", gold = GOLD;
  // (x, y) is the middle of the foot, and the measures scale with w: at 104 the ridge rises to
  // about 50. The broad dark line goes first and the thin light one over it, slightly higher, to
  // make the lit edge of the roof.
  const gable = (x, y, w) => at(x, y, shape(`M${-w / 2 + 6} 2L0 ${-w * 0.42}L${w / 2 - 6} 2z`, down("#FFFFFF", "#FFE3C0")) + oval(0, -w * 0.15, w * 0.08, w * 0.08, ball("#FFF3C4", gold, "#E08A00")) + line(`M${-w / 2} 2Q${-w * 0.16} ${-w * 0.16} 0 ${-w * 0.46}Q${w * 0.16} ${-w * 0.16} ${w / 2} 2`, dim(roof, 0.2), 13) + line(`M${-w / 2} 0Q${-w * 0.16} ${-w * 0.19} 0 ${-w * 0.48}Q${w * 0.16} ${-w * 0.19} ${w / 2} 0`, lit(roof, 0.4), 5) + oval(0, -w * 0.48, 6, 6, ball("#FFF3C4", gold, "#E08A00")));
  // y is the sill, the list gives the middles of the windows and h their height. The two lattice
  // strokes start and stop 2 short of the opening's ends.
  const slits = (y, xs, h = 32) => xs.map((x) => box(x - 13, y - h, 26, h, 4, down("#3A4A9E", "#6C7CD6"), `stroke="${gold}" stroke-width="5"`) + line(`M${x - 4} ${y - h + 2}v${h - 4}M${x + 5} ${y - h + 2}v${h - 4}`, "#FFE9C8", 3)).join("");
  // The red stripe is measured from foot, from 16 to 6 above it, so it keeps its distance from the
  // roof below whatever the height of the storey.
  const floor = (w, top, foot) => block(-w / 2, w / 2, w / 2, top, wall, foot) + box(-w / 2, foot - 16, w, 10, 0, down("#F0516E", "#B8305E"));
  // Entries are middle x, middle y, width and height, in rows around y -22, -54 and -84. Numbers
  // 0, 3, 6 and so on are painted darker and the rest lighter, so adding a stone in the middle
  // shifts the pattern of those after it.
  const blocks = [[-122, -22, 50, 26], [-66, -18, 44, 24], [-10, -24, 54, 26], [50, -20, 46, 24], [104, -26, 44, 26], [-108, -54, 46, 24], [-48, -52, 54, 26], [14, -56, 48, 24], [74, -54, 50, 26], [-92, -84, 44, 22], [-38, -84, 50, 22], [22, -86, 44, 22], [78, -84, 42, 22]];
  // The storeys are painted from the bottom up: wall, windows, shadow, roof, gable. Each new wall
  // must reach just under the top of the roof below: the first roof stands at -160 and is 50 high,
  // so it ends at -210, and the next storey's foot is at -208. The second ends at -298, with the
  // third foot at -296.
  const front = soft("M-164 0C-142 -30 -132 -64 -126 -108H126C132 -64 142 -30 164 0z", rock, 12, { inside: blocks.map(([x, y, w, h], i) => box(x - w / 2, y - h / 2, w, h, 9, i % 3 ? lit(rock, 0.26) : dim(rock, 0.08), 'opacity=".8"')).join("") }) + door(0, 0, 54, 74, "#9E4A5E", "#FFE3A0", true) + line("M0 -4V-66", "#6E2A4A", 3) +
    floor(240, -168, -104) + slits(-124, [-96, -52, 52, 96]) + slits(-124, [0]) + under(-120, 120, -164, 16) + at(0, -160, tiles(298, 50, roof, 206)) + gable(-76, -166, 88) + gable(76, -166, 88) +
    floor(184, -268, -208) + slits(-226, [-66, -22, 22, 66], 30) + under(-92, 92, -256, 16) + at(0, -252, tiles(236, 46, roof, 154)) + gable(0, -256, 104) +
    floor(130, -352, -296) + slits(-312, [-42, 0, 42], 28) + under(-65, 65, -338, 16) + at(0, -334, tiles(182, 62, roof, 92));
  // s is meant as 1 or -1 and sets the direction, not the size: with 1 the head is on the left,
  // with -1 on the right.
  const fish = (s) => `<g transform="scale(${s} 1)">${shape("M2 -52C-18 -66 -30 -86 -24 -98C-12 -92 -4 -88 0 -80C4 -90 14 -96 26 -94C28 -78 18 -62 10 -52z", slant("#FFF3B0", gold, "#E0761A")) + shape("M14 -40Q34 -42 36 -26Q30 -16 16 -18z", slant("#FFE36B", "#E08A00"))}${soft("M-34 0C-42 -12 -32 -30 -14 -30C-4 -34 -4 -46 -4 -58H12C22 -40 26 -2 2 4C-12 8 -28 6 -34 0z", gold, 5, { shade: "#C9520A" })}${line("M0 -44q6 4 12 0M0 -34q8 5 17 -1M2 -22q8 5 17 0", "#D9700A", 3)}${line("M-35 -4Q-26 -2 -20 -7", "#8E2F1E", 3.4)}${oval(-17, -17, 7, 7, "#FFFFFF") + oval(-18, -16, 4, 4.4, "#2A1E4E")}</g>`;
  // The heads point outwards from the two ends of the ridge.
  const fishes = at(-44, 0, fish(1)) + at(44, 0, fish(-1));
  // The outline follows the eaves, so new roof widths need new numbers here. The thin rows in
  // inside, 38 and 34 high and without props, are the spaces behind the roofs. When the roof
  // falls, one fish stands for the pair. A throws entry can be a name with a size or, like the
  // fish here, ready markup.
  return {
    w: 340, h: 435, wall: "#F7D9C0", trim: wall, bits: [wall, roof, rock, "#F0516E"], front, top: -510, outline: "M-164 0C-142 -30 -132 -64 -126 -108H-120V-158L-170 -162V-184Q-110 -190 -108 -214H-92V-248L-138 -254V-272Q-84 -282 -80 -302H-65V-330L-112 -336V-354Q-56 -364 -50 -404H50Q56 -364 112 -354V-336L65 -330V-302H80Q84 -282 138 -272V-254L92 -248V-214H108Q110 -190 170 -184V-162L120 -158V-108H126C132 -64 142 -30 164 0z",
    inside: [[-10, 90, [-118, 118, "#8E9AE0", ["cat", 50], ["crocodile", 70]]], [-104, 72, [-120, 0, "#FFD58A", ["ninja", 60], ["teapot", 42]], [0, 120, "#9CCBFA", ["bathtub", 60], ["duck", 34]]], [-172, 38, [-96, 96, "#B9707E"]], [-208, 64, [-92, 0, "#C9B0F5", ["person-in-bed", 60]], [0, 92, "#FFB3C8", ["ogre", 56]]], [-268, 34, [-68, 68, "#B9707E"]], [-300, 62, [-65, 65, "#A9E5B4", ["crown", 44], ["japanese-dolls", 54]]]],
    hit1: { wall: [[-190, -470], [30, -470], [34, -390], [48, -336], [70, -290], [88, -240], [120, -216], [190, -196]], holes: [[-66, -134, 46, 34]], rooms: [[-190, -470], [40, -400], [60, -350], [190, -290]], over: crack(-30, -390) + crack(-60, -226, 0.9) + crack(100, -90) },
    hit2: { wall: [[-190, -210], [-130, -204], [-104, -160], [-50, -136], [0, -120], [60, -128], [90, -160], [130, -176], [190, -150]], rooms: [[-190, -310], [-70, -350], [-40, -366], [0, -330], [40, -296], [80, -270], [190, -230]], holes: [[86, -46, 34, 28]], over: crack(-120, -90) + crack(20, -100) },
    stub: [[-190, -120], [-130, -100], [-80, -50], [70, -46], [110, -90], [190, -110]], pile: [300, 120, [["ogre", 76, -106, 64, 14], ["ninja", -80, -104, 66, -14]]],
    roof: { at: [0, -394], svg: fishes, fallen: at(0, -6, fish(1), 1.2), hit2: [-106, -4, -58], rubble: [0, -128, 18] },
    throws: [["ninja", 60], ["teapot", 50], [`<g>${at(0, 34, fish(1))}</g>`], ["ogre", 54]], fires: [[34, -118, 60], [-100, -166, 44]], smokes: { hit1: [[100, -300, 1]], hit2: [[84, -290, 1.1], [-80, -330, 0.8]] },
  };
}

// ---------- Paris ----------
function ironTower() {
  const iron = "#F2A03D", deep = "#8E4A86", light = lit(iron, 0.6);
  // Heights such as 132 or 400 are meant before this factor, but a few numbers are written already
  // squashed: the -116 in leg is 132 * 0.88 and the 352 in tip is 400 * 0.88. Changing K means
  // changing those as well.
  const K = 0.88; // squat, as a toy should be
  // Half the tower's width at height y, from the ground to the top.
  const half = (y) => 14 + 146 * (1 - y / 500) ** 2.3, edge = (y, s, k = 1) => `${n(s * half(y) * k)} ${n(-y * K)}`;
  // Nine points along the curved edge, joined into a path without its first command, so the caller
  // writes the M or L in front. s is -1 for the left edge and 1 for the right, and k widens or
  // narrows it. With half(0) = 160 and half(500) = 14, the tower narrows quickly at first and
  // slowly near the top.
  const side = (a, b, s, k = 1) => Array.from({ length: 9 }, (_, i) => edge(a + ((b - a) * i) / 8, s, k)).join("L");
  // The same edge from the top down. A closed shape goes up one side with side and back down the
  // other with rev; using side twice would cross the path over itself.
  const rev = (a, b, s, k = 1) => side(b, a, s, k);
  // Each row gets a cross and a bar along its top. s0 and s1 are fractions of the half width at
  // that height, so the lattice follows the curve: -1 to 0 is the left half, and s to s * 0.62 a
  // strip along one leg.
  const lattice = (a, b, rows, s0, s1) => { let d = ""; const h = (b - a) / rows; for (let r = 0; r < rows; r++) { const y = a + r * h, p = (t, y) => { const w = half(y); return `${n(w * (s0 + (s1 - s0) * t))} ${n(-y * K)}`; }; d += `M${p(0, y)}L${p(1, y + h)}M${p(1, y)}L${p(0, y + h)}M${p(0, y + h)}L${p(1, y + h)}`; } return d; };
  // s picks the side, -1 or 1. The outer edge follows the curve up to 132, and the inner one
  // returns from x 20 to 84 to leave the arch open. The foot block is centred at 122 and reaches
  // to 170, 10 beyond the tower's edge at the ground.
  const leg = (s) => { const d = `M${edge(0, s)}L${side(0, 132, s)}L${n(s * 20)} -116Q${s * 66} -92 ${s * 84} 0z`; return shape(d, across(mix(deep, iron, 0.3), deep)) + line(lattice(0, 132, 4, s, s * 0.62), iron, 7) + line(`M${edge(0, s)}L${side(0, 132, s)}`, light, 11) + box(s * 122 - 48, -18, 96, 21, 7, down("#FFE3C0", "#E8A88A", "#A8607E")); };
  // Two lattices side by side give two crosses to a row. The left edge is stroked in the light
  // tone and the right one in plain iron, as if lit from the left.
  const body = (a, b, rows) => shape(`M${side(a, b, -1)}L${rev(a, b, 1)}z`, across(mix(deep, iron, 0.3), deep)) + line(lattice(a, b, rows, -1, 0) + lattice(a, b, rows, 0, 1), iron, 6) + line(`M${side(a, b, 1)}`, iron, 10) + line(`M${side(a, b, -1)}`, light, 10);
  // The parameter at is a height and hides the imported at inside this function, so that helper
  // cannot be called here. The default y puts the height through K: 126 becomes 111. goods is the
  // number of windows, which share the width less 20 evenly; the second and then every third one
  // after it is pale.
  const deck = (at, w, h, goods, y = Math.round(at * K)) => box(-w / 2, -y - h, w, h, 8, down("#FFF3B0", "#FFC95E", "#E8853A")) + Array.from({ length: goods }, (_, i) => box(-w / 2 + 10 + (i * (w - 20)) / goods + 2, -y - h + 10, (w - 20) / goods - 4, h - 19, 5, i % 3 === 1 ? "#FFF6C8" : down("#CFF2FF", "#5FA8EE"))).join("") + box(-w / 2 - 6, -y - h - 4, w + 12, 10, 5, down("#FFFFFF", light, iron)) + box(-w / 2 - 6, -y - 7, w + 12, 10, 5, down(light, iron, dim(iron, 0.4)));
  // The decks hide the breaks between the pieces. The legs end at 132 and the next piece starts at
  // 150, which is 116 to 132 after K, and the first deck covers 111 to 149. The second spans 222
  // to 252 over the break from 231 to 243.
  const front = leg(-1) + leg(1) + body(150, 262, 3) + body(276, 400, 5) + deck(126, 2 * half(126) + 26, 38, 8) + deck(252, 2 * half(252) + 22, 30, 4) + line("M-84 -4Q-70 -96 0 -96Q70 -96 84 -4", iron, 13) + line("M-80 -4Q-66 -92 0 -92Q66 -92 80 -4", light, 4);
  // Kept apart from the front because it is the roof piece that topples. It starts at 400, where
  // the front ends.
  const top = body(400, 486, 5) + deck(398, 58, 20, 2) + pole(0, -420, 32, iron, 8);
  const beret = box(-32, -18, 60, 17, 8, down("#C92457", "#8E1746")) + soft("M-34 -8C-66 -14 -74 -34 -44 -46C-16 -58 44 -56 62 -38C74 -22 50 -12 26 -12C6 -16 -14 -4 -34 -8z", "#F0436A", 7) + line("M6 -54Q7 -62 13 -65", "#B3164A", 7) + at(-26, -34, oval(0, 0, 17, 6, "#FFFFFF66"), 1, -14);
  // Moving the top down by 352 puts its foot at the origin, so it can be placed and turned about
  // that point. The roof entry sets it back at -352, and the two numbers must match.
  const tip = at(0, 352, top) + at(0, -94, beret, 1, -8); // stands on (0, 0), the top deck
  // The outline is 6 percent wider than the edge curve to take in the thick strokes, and the shell
  // 4 percent narrower to stay behind them. The hit1 wall line at -470 passes above the outline,
  // which ends at about -370, so that look is left to holes and cracks. The same tip is used
  // standing and fallen, laid down by turns of 84 and 62.
  return {
    w: 340, h: 435, wall: iron, trim: "#FFE3C0", bits: [iron, deep, light, "#FFC95E"], front, top: -545, outline: `M${side(0, 420, -1, 1.06)}L${rev(0, 420, 1, 1.06)}L170 0H70Q66 -100 0 -100Q-66 -100 -70 0H-170zM-100 -110V-152H100V-110z`, shell: `M-78 -114V-148H78V-114zM${side(166, 400, -1, 0.96)}L${rev(166, 400, 1, 0.96)}z`,
    inside: [[-112, 40, [-100, 100, "#FFB3C8", ["wine-glass", 36], ["croissant", 38], ["cheese-wedge", 36]]], [-150, 72, [-90, 90, "#9CCBFA", ["poodle", 64]]], [-222, 130, [-60, 60, "#FFD58A", ["snail", 50]]]],
    hit1: { wall: [[-190, -470], [190, -470]], holes: [[0, -180, 38, 30], [-124, -50, 20, 22]], over: crack(-50, -150) + crack(20, -290, 0.7) },
    hit2: { wall: [[-190, -280], [-50, -274], [-20, -236], [10, -210], [34, -170], [70, -150], [110, -106], [190, -96]], rooms: [[-190, -300], [-30, -300], [0, -256], [30, -238], [190, -160]], over: crack(-60, -140) },
    stub: [[-190, -130], [-120, -110], [-90, -60], [80, -50], [112, -90], [190, -110]],
    pile: [290, 110, [["poodle", 84, -84, 62, 14], ["baguette-bread", -84, -88, 66, -18]]],
    piece: at(0, 0, line("M-34 -12L34 12M-34 12L34 -12M0 -14V14", iron, 7) + line("M-42 -15H42", light, 10) + line("M-42 15H42", iron, 10)),
    roof: { at: [0, -352], svg: tip, fallen: tip, hit2: [44, -10, 84], rubble: [-70, -70, 62] },
    throws: [["croissant", 54], ["poodle", 58], [`<g>${at(0, 20, beret, 0.9)}</g>`], ["wine-glass", 50], ["baguette-bread", 58]], fires: [[20, -206, 50], [-76, -146, 44]], smokes: { hit1: [[44, -222, 0.7]], hit2: [[70, -194, 1.1]] },
  };
}

/**
 * The keys differ from the names of the functions for three of the four, so renaming a function
 * here does not rename its building.
 */
export default houses({ statue, sydney_collapse: opera, imperialpalace: castle, paris_eiffel: ironTower });
