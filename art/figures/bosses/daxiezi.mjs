// Three giant scorpions, one rig: hot (chilli sting), cold (ice-cream sting), poisonous (flask sting). Faces left, stands on y 0.
import { M, blob, poly, box, oval, tube, solid, flat, line, at, shine, rivets, joint, eye, lid, spiral, squint, teeth, crack, plaster, hole, soot, figure, part, portrait, down } from "./src/lib.mjs";

/**
 * The same path is drawn twice, a wide orange stroke under a yellow one of 45 percent, so width 5
 * gets a core of 2.25.
 */
const lava = (d, w = 5) => line(d, "#FF5A2A", w) + line(d, "#FFD23C", w * 0.45);
/**
 * Each key is the figure id, the end of the portrait name and the argument of scorpion. Every
 * entry needs the same fields, and marks must be a function because it is called once per plate
 * size.
 */
const KINDS = {
  daxiezi: { shell: M.coal, claw: M.orange, limb: M.red, gem: M.ember, lid: M.red, back: ["#FFE3B0", "#E8641C"],
    // Coordinates and stroke width both grow with s. On the tail-side plate, with s 0.8, the crack
    // starts at (11.2, -32) and is 4 wide.
    marks: (s) => lava(`M${14 * s} ${-40 * s}L${22 * s} ${-22 * s}L${10 * s} ${-6 * s}L${26 * s} ${10 * s}L${18 * s} ${26 * s}M${22 * s} ${-22 * s}L${38 * s} ${-14 * s}`, 5 * s),
    sting: solid(blob([[8, -16], [-14, -26], [-40, -22], [-70, -4], [-96, 26, 1], [-62, 24], [-28, 26], [4, 18]]), M.red, 10) + shine(-32, -12, 18, 4, -16, 0.75) + solid(blob([[18, -10], [8, -24], [-8, -28], [-4, -12], [-12, 0], [-4, 12], [-8, 26], [8, 22], [18, 10]]), M.green, 6) +
      flat(blob([[-88, 18], [-104, 14], [-128, 30], [-120, 34], [-138, 48, 1], [-112, 48], [-92, 36]]), down("#FFB02E", "#FF5A2A")) + flat(blob([[-92, 24], [-106, 24], [-120, 38, 1], [-100, 36]]), "#FFF3A0") },
  daxiezi_2: { shell: M.ice, claw: M.blue, limb: M.navy, gem: M.pink, lid: M.navy, back: ["#FFFFFF", "#7FB4F0"],
    // The snow cap reaches 70 * s to either side while the plate ends at 54 * s, so the scalloped
    // lower edge is the one that shapes the look.
    marks: (s) => flat(blob([[-70 * s, -70 * s], [70 * s, -70 * s], [62 * s, -26 * s], [44 * s, -18 * s], [28 * s, -32 * s], [10 * s, -16 * s], [-10 * s, -30 * s], [-30 * s, -16 * s], [-52 * s, -26 * s]]), "#FFF", 'opacity=".92"'),
    sting: solid(poly([[-20, -30, 8], [-20, 30, 8], [-104, 10, 6], [-104, 2, 6]], 6), M.wood, 8, line("M-30 -34L-70 30M-52 -30L-92 22M-10 -20L-40 36M-30 34L-70 -24M-52 30L-92 -12M-10 24L-44 -34", "#F2CC7E", 2.6, 'opacity=".75"')) +
      solid(oval(-8, 20, 23), M.pink, 8) + solid(oval(-8, -18, 23), M.cream, 8) + solid(oval(14, 2, 23), M.ice, 8) + shine(6, -8, 7, 4, -30, 0.9) + solid(oval(-22, -36, 8), M.red, 3) },
  daxiezi_3: { shell: M.green, claw: M.violet, limb: M.plum, gem: M.berry, lid: M.plum, back: ["#E3D6FF", "#7C63E6"],
    // Each spot has a paler centre of 0.62 times its radius, shifted up and left. At s 1 the first
    // spot has radius 9 at (22, -26) and its centre 5.58 at (20, -28).
    marks: (s) => [[22, -26, 9], [34, -2, 6], [14, 2, 7], [28, 20, 8]].map(([x, y, r]) => flat(oval(x * s, y * s, r * s), "#2F9448", 'opacity=".8"') + flat(oval((x - 2) * s, (y - 2) * s, r * 0.62 * s), "#E6FFA0", 'opacity=".9"')).join(""),
    sting: solid(oval(-22, 0, 36), M.glass, 10, flat(blob([[-70, 4], [-40, 0], [-10, 8], [20, 2], [20, 44], [-70, 44]]), "#8A3FE0") + [[-34, 18, 5], [-14, 22, 4], [-22, 10, 3]].map(([x, y, r]) => flat(oval(x, y, r), "#E3B0FF")).join("")) +
      solid(poly([[-50, -10], [-50, 10], [-78, 9], [-78, -9]], 4), M.glass, 4) + solid(box(-86, -13, 13, 26, 5), M.gold, 4) + shine(-34, -18, 11, 5, -34, 0.95) + solid(blob([[-90, 4], [-96, 18], [-90, 28], [-83, 18]]), M.green, 3) },
};

/**
 * Builds the figure and the portrait of one kind, and returns them under two keys so that the
 * results of several calls can be merged. The name must be a key of KINDS, otherwise K is
 * undefined and the first colour lookup throws.
 */
function scorpion(res) {
  const K = KINDS[res];
  // Back plates, tail to neck.
  const plates = [[104, -84, 0.8], [56, -92, 0.94], [4, -96, 1.04], [-50, -96, 1.08]].map(([x, y, s], i) => [x, y, at(x, y, solid(blob([[-52, 30], [-46, -22], [-14, -50], [22, -48], [48, -22], [54, 28], [30, 46], [-28, 46]].map(([a, b]) => [a * s, b * s])), K.shell, 13, K.marks(s)) + line(blob([[24, -47], [48, -22], [54, 26]].map(([a, b]) => [a * s, b * s]), false), K.claw[2], 7) + line(blob([[24, -47], [48, -22], [54, 26]].map(([a, b]) => [a * s, b * s]), false), K.claw[1], 4))]);
  // The belly is the whole body part; the plates are separate parts laid over it, each with its
  // pivot 30 px below its centre.
  const belly = solid(blob([[-110, -70], [140, -72], [128, -46], [40, -32], [-80, -34]]), K.limb, 10);

  // Head with nippers.
  const H = [-118, -108];
  // Only the ice scorpion wears its marks on the head as well, at scale 1.1; the others pass an
  // empty string. The mouth and both rows of teeth are fixed to the head, as there is no jaw part.
  const head = at(...H, solid(blob([[-62, 4], [-52, -44], [-8, -64], [38, -56], [60, -18], [56, 26], [20, 50], [-34, 46]]), K.shell, 17, res === "daxiezi_2" ? K.marks(1.1) : "") + flat(blob([[-62, 8, 1], [-30, 16], [14, 12, 1], [8, 34], [-22, 42], [-50, 34]]), "#3A0A24") + teeth([-56, 11], [8, 13], 6, 15) + teeth([0, 35], [-44, 37], 4, 11, "#E9E3FF") + shine(4, -50, 16, 5, 8, 0.55));
  // Measured from the head's anchor, which gives (-148, -122) and (-104, -124). Eyes, lids and hit
  // looks use these points, so they follow when H moves.
  const E1 = [H[0] - 30, H[1] - 14], E2 = [H[0] + 14, H[1] - 16];
  const nipper = at(H[0] - 40, H[1] + 40, solid(blob([[8, -12], [-14, -10], [-32, 4], [-38, 26, 1], [-20, 14], [-2, 12], [12, 6]]), K.claw, 6));

  // Claws: upper arm, claw, thumb.
  const arm = solid(tube([[0, 0, 17], [-34, 16, 15], [-62, 4, 16]]), K.limb, 8) + joint(17, K.claw, M.gold);
  // The wrist is at the origin and the tip at x -144, since the creature faces left. The same
  // drawing serves the far claw at scale 0.88 and the near one at full size.
  const claw = solid(blob([[12, -20], [-14, -44], [-62, -58], [-112, -44], [-144, -8, 1], [-122, -16], [-112, -6, 1], [-98, -14], [-86, -2, 1], [-72, -10], [-52, 4], [-34, 26], [-4, 30], [16, 14]]), K.claw, 15) + shine(-58, -42, 24, 6, -4, 0.65) + line("M-12 -38C-22 -18 -16 10 -4 26", K.shell[2], 6, 'opacity=".8"') + rivets([[6, -6]], 4.5);
  const thumb = solid(blob([[-8, -14], [-42, -8], [-68, -2, 0], [-82, 0, 0], [-114, 4, 1], [-88, 30], [-44, 40], [-6, 26], [8, 4]]), K.claw, 10) + joint(13, M.gold, K.limb);
  // Legs: a raised knee and a pointed foot.
  const thigh = solid(tube([[0, 0, 13], [16, -20, 13], [38, -30, 12]]), K.limb, 6), shin = solid(tube([[0, 0, 14], [13, 34, 11], [10, 78, 3]]), K.claw, 7) + joint(12, M.gold, K.limb);
  // Each entry is the hip's x and y and the side to which the knee points: the first two legs bend
  // forwards, the last two backwards.
  const legs = [[-34, -48, -1], [18, -46, -1], [46, -46, 1], [98, -50, 1]];
  // The knee pivot k is the end of the thigh, 38 px sideways and 30 up. The first near leg has its
  // hip at (-34, -46), so its knee is at (-72, -76). The side string carries its own dash: "far-"
  // gives leg-far-1, and an empty one gives leg-1.
  const leg = (side, dx, dy) => legs.map(([x, y, s], i) => { const k = [x + dx + 38 * s, y + dy - 30];
    return [part(`leg-${side}${i + 1}-shin`, k, at(...k, shin, 0, s, 1), { parent: `leg-${side}${i + 1}` }), part(`leg-${side}${i + 1}`, [x + dx, y + dy], at(x + dx, y + dy, thigh, 0, s, 1), { parent: "body" })]; });

  // Tail: five beads and a sting.
  const spine = [[140, -96, 33], [182, -140, 32], [204, -198, 31], [196, -258, 30], [158, -306, 28], [100, -330, 0]];
  // A bead is turned towards the next point of the spine, with 57.3 changing radians to degrees.
  // Bead 0 goes from (140, -96) to (182, -140), a turn of about -46 degrees. The sixth point has
  // no bead; it is the end of the fifth and the pivot of the sting. Points lie 60 to 63 px apart
  // and a bead reaches 68, so the tail stays closed.
  const bead = (i) => { const [x, y, r] = spine[i], [nx, ny] = spine[i + 1], turn = Math.atan2(ny - y, nx - x) * 57.3;
    return at(x, y, solid(blob([[-16, -r * 0.7], [14, -r * 0.98], [46, -r * 0.92], [68, -r * 0.55], [68, r * 0.55], [46, r * 0.92], [14, r * 0.98], [-16, r * 0.7]]), K.shell, 12) + solid(oval(22, 0, 12), K.gem, 5) + line(`M56 ${-r * 0.72}V${r * 0.72}`, K.claw[1], 7), turn); };
  // The inner call turns and scales the sting around its own root, and the outer one only moves it
  // to the tail's end. The flask is enlarged more than the other two.
  const tip = spine[5], sting = at(tip[0] - 6, tip[1], at(0, 0, K.sting, -20, res === "daxiezi_3" ? 1.4 : 1.15));

  // Shared by figure and portrait. Each lid is one unit larger than its eye, so no rim shows
  // around it, and the order in lids is left, then right.
  const both = { left: at(...E1, eye(21, [-0.24, 0.12])), right: at(...E2, eye(23, [-0.24, 0.12])) }, lids = [at(...E1, lid(22, K.lid), 18), at(...E2, lid(24, K.lid), -16)];
  // Shoulder pivots of the two claw arms. The far one sits 72 px higher and is drawn behind the
  // body.
  const far = [-108, -122], near = [-84, -50];
  // Far limbs come first and near ones last. The tail is listed from the tip to the root, so each
  // bead covers the start of the next, yet its parents run the other way: turning tail-1 carries
  // all later beads and the sting.
  return {
    [res]: figure([-336, -412, 250, 12], [
      part("thumb-far", [far[0] - 72, far[1] - 34], at(far[0] - 78, far[1] - 30, thumb, 26, 0.88), { parent: "claw-far" }), part("claw-far", [far[0] - 58, far[1] - 36], at(far[0] - 56, far[1] - 46, claw, 24, 0.88), { parent: "arm-far" }), part("arm-far", far, at(...far, arm, 40), { parent: "body" }),
      leg("far-", 22, -10),
      part("sting", tip, sting, { parent: "tail-5" }), [4, 3, 2, 1, 0].map((i) => part(`tail-${i + 1}`, spine[i], bead(i), { parent: i ? `tail-${i}` : "body" })),
      part("body", [10, -70], belly), plates.map(([x, y, svg], i) => part(`plate-${i + 1}`, [x, y + 30], svg, { parent: "body" })),
      part("nipper-far", [H[0] - 34, H[1] + 34], at(26, -2, nipper), { parent: "head" }), part("head", [-74, -90], head, { parent: "body" }), part("nipper", [H[0] - 36, H[1] + 38], at(0, 0, nipper), { parent: "head" }),
      part("eye-left", E1, both.left, { parent: "head", slot: "eye-left" }), part("eye-right", E2, both.right, { parent: "head", slot: "eye-right" }),
      part("eye-right-hit1", E2, at(...E2, squint(23)), { parent: "head", look: "hit1", slot: "eye-right" }), part("eye-left-hit2", E1, at(...E1, spiral(21)), { parent: "head", look: "hit2", slot: "eye-left" }), part("eye-right-hit2", E2, at(...E2, spiral(23)), { parent: "head", look: "hit2", slot: "eye-right" }),
      part("lid-left", E1, lids[0], { parent: "eye-left" }), part("lid-right", E2, lids[1], { parent: "eye-right" }),
      part("damage-hit1", [10, -70], at(8, -112, crack(1.1)) + at(56, -118, plaster(1), 24), { parent: "body", look: "hit1", slot: "damage" }),
      part("damage-hit2", [10, -70], at(6, -104, soot(48)) + at(6, -104, hole(1.1, K.shell[0])) + at(56, -118, plaster(1), 24) + at(108, -88, crack(1)), { parent: "body", look: "hit2", slot: "damage" }),
      leg("", 0, 0),
      part("thumb", [near[0] - 74, near[1] + 12], at(near[0] - 74, near[1] + 12, thumb, -4), { parent: "claw" }), part("claw", [near[0] - 60, near[1] + 4], at(near[0] - 58, near[1] + 2, claw, -6), { parent: "arm" }), part("arm", near, at(...near, arm), { parent: "body" }),
    ]),
    [`portraits/${res}`]: portrait([H[0] - 6, H[1] - 4], 0.56, K.back, plates[3][2] + head + both.left + both.right + lids.join("") + nipper),
  };
}

/**
 * The map call also hands scorpion an index and the key array, which it ignores; a second
 * parameter added to it would receive the index.
 */
export default Object.assign({}, ...Object.keys(KINDS).map(scorpion));
