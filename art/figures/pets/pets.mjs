// Five pets that swim beside the octopus, all facing right, origin in the middle of the body.
// Looks: attack (fierce), buff (tired until the skill is ready again), blink.
import { Figure, figures, HUES, ell, blob, twin, ribbon, place, flat, line, shine, at } from "../heads/src/lib.mjs";
import { white, pupil, lid } from "../heads/src/face.mjs";

// This changes the HUES object of the library itself, so a key that already exists there is
// overwritten for other users of it too. It has to run before the builders are called at the
// bottom of the module, because they ask for "berry", "sun" and the others by name. Each list goes
// from the lightest shade to the darkest.
Object.assign(HUES, {
  berry: ["#F6B4FF", "#B055EA", "#7427B8", "#3A1064"], sun: ["#FFF6B0", "#FFD640", "#F2A01C", "#B05A08"],
  mint: ["#D0FFE6", "#5EE0B4", "#1FA890", "#0A5A62"], rose: ["#FFD2DC", "#FF86A4", "#E64E7E", "#9A1E54"],
  tiger: ["#FFC890", "#FF8440", "#DE4A26", "#8E1E1E"],
});
const VIEW = [-80, -80, 160, 160];

const flush = (fig, x, y, r) => flat(ell(x, y, r, r * 0.75), fig.radial("cheek", [[0, "#FF4F7E", 0.75], [0.5, "#FF5C86", 0.45], [1, "#FF5C86", 0]]));

// A face in three-quarter view: the near eye left of the far one, which is a little smaller.
function face(fig, { x, y, gap = 25, size = 13, parent = "body", skin, brow, lash = "#3A1840", mouthAt = [x + gap * 0.5, y + size + 7], smile, cheek = true }) {
  // Defaults in the parameter list build on earlier ones, so mouthAt must stay behind x, y, gap
  // and size. The urchin, with x 2, y -3, gap 24 and size 12.5, gets its mouth at 14,16.5. The far
  // cheek is smaller than the near one, 5.5 against 7, to match the turned head.
  if (cheek) fig.part("cheeks", { pivot: mouthAt, parent }, flush(fig, x - size * 0.72, y + size + 4.5, 7) + flush(fig, x + gap + size * 0.3, y + size + 4.5, 5.5));
  [["near", x, size], ["far", x + gap, size * 0.9]].forEach(([side, ex, r], i) => {
    // The eye's name serves as parent for its pupils and lids, so they follow when the eye moves.
    // Markup passed through put is drawn around 0,0; anything outside it must add ex and y itself.
    const pivot = [ex, y], ry = r * 1.16, eye = `eye-${side}`, put = (m) => at(ex, y, m);
    fig.part(eye, { pivot, parent }, put(white(fig, r, ry, lash)));
    fig.part(`pupil-${side}`, { pivot, parent: eye, slot: `pupil-${side}` }, at(ex + r * 0.16, y + 0.5, pupil(fig, r * 0.74, ry * 0.76)));
    // Shares the slot of the normal pupil. For r 12.5 it is shifted 3.25 instead of 2 units to the
    // right and drawn smaller, which gives a fixed stare ahead.
    fig.part(`pupil-${side}-attack`, { pivot, parent: eye, slot: `pupil-${side}`, look: "attack" }, at(ex + r * 0.26, y + 1, pupil(fig, r * 0.6, ry * 0.62)));
    // Keeps only the part of a full lid above y + low, which makes a half-closed eye. The clip box
    // is in figure coordinates and reaches 30 units up and sideways, more than the largest lid
    // here needs. With low at 1 the cut falls on y + 1, where the next line draws the lash, so the
    // two numbers belong together.
    const cover = (low) => fig.clip(`M${ex - 30} ${y - 30}L${ex + 30} ${y - 30}L${ex + 30} ${y + low}L${ex - 30} ${y + low}Z`, put(lid(fig, skin, r * 1.05, ry * 1.05)));
    fig.part(`lid-${side}-buff`, { pivot, parent: eye, slot: `lid-${side}`, look: "buff" }, cover(1), line(`M${ex - r} ${y + 1}L${ex + r} ${y + 1}`, lash, 2.6));
    fig.part(`lid-${side}-blink`, { pivot, parent: eye, slot: `lid-${side}`, look: "blink" }, put(lid(fig, skin, r * 1.05, ry * 1.05) + line(`M${-r * 0.7} 2C${-r * 0.3} ${r * 0.55} ${r * 0.3} ${r * 0.55} ${r * 0.7} 2`, lash, 2.8)));
    // One brow shape serves both eyes: the far one is mirrored by a negative x scale and takes the
    // opposite turn, so the pair stays symmetrical. Its size follows r, a scale of 1.25 for r
    // 12.5.
    const b = place(blob([-9, -1, 1], [-2, -5], [9, -2], [10, 3, 1], [0, 1]), ex + (i ? 1 : -1), y - ry * 0.86, i ? -24 : 24, (i ? -1 : 1) * r * 0.1, r * 0.1);
    fig.part(`brow-${side}-attack`, { pivot: [ex, y - ry], parent, slot: `brow-${side}`, look: "attack" }, flat(b, brow));
  });
  // Without a look the part is plain "mouth", the resting state; the others take the same slot
  // under their own look.
  const mouth = (look, m) => fig.part(look ? `mouth-${look}` : "mouth", { pivot: mouthAt, parent, slot: "mouth", look }, at(...mouthAt, m));
  // The tongue is clipped to the mouth outline. It reaches down to y 13 while the attack mouth
  // ends at 10.5, so without the clip it would hang out.
  const open = (d) => flat(d, "#7A1233") + fig.clip(d, flat(ell(1, 8, 6, 5), "#FF6F8E"));
  // A caller's smile replaces just this resting mouth; attack and buff stay the same for all pets.
  mouth(undefined, smile ?? open("M-7 -2C-3 0 3 0 7 -2C9 -2 9 0 8 2C6 9 -6 9 -8 2C-9 0 -9 -2 -7 -2Z"));
  mouth("attack", open(ell(0, 3, 7, 7.5)));
  mouth("buff", line("M-7 3C-4 -1 -2 0 0 2.5C2 5 4 5 7 1", lash, 2.8));
  const drop = "M0 -9C2 -4 6 -1 6 4C6 10.5 -6 10.5 -6 4C-6 -1 -2 -4 0 -9Z";
  fig.part("sweat", { pivot: [x - size * 1.3, y - size], parent, slot: "sweat", look: "buff" }, at(x - size * 1.62, y - size * 1.05, fig.solid(drop, "glass", { depth: 1.6 }), 14, 0.95));
}

function urchinbuddy() {
  const fig = new Figure("urchinbuddy", "Sea urchin");
  // Angles are in degrees, clockwise from straight up, since y grows downwards: 0 gives the
  // direction 0,-1 and 90 gives 1,0. The third number of each point is the width, which tapers to
  // 1.4 at the tip.
  const spike = (turn, from, to, w) => { const a = (turn * Math.PI) / 180, u = Math.sin(a), v = -Math.cos(a); return ribbon([u * from, v * from, w], [u * (from + to) / 2, v * (from + to) / 2, w * 0.66], [u * to, v * to, 1.4]); };
  const tipped = (turn, from, to, w) => { const a = (turn * Math.PI) / 180; return fig.solid(spike(turn, from, to, w), "berry", { depth: 1.8, on: flat(ell(Math.sin(a) * to, -Math.cos(a) * to, 11), "#FF9FD8", 0.85) }); };
  fig.part("spikes-small", { parent: "body" }, ...[22.5, 67.5, 112.5, 157.5, 202.5, 247.5, 292.5, 337.5].map((t) => tipped(t, 22, 47, 7)));
  // 0.7854 is 45 degrees in radians, the same step as i * 45. The pivot lies 28 units out and the
  // spike starts at 22, both inside the body's radius of about 36, so the root stays within the
  // body when the spike swings. The small spikes fill the gaps at 22.5 degrees and its odd
  // multiples.
  for (let i = 0; i < 8; i++) fig.part(`spike-${i + 1}`, { pivot: [Math.sin(i * 0.7854) * 28, -Math.cos(i * 0.7854) * 28], parent: "body" }, tipped(i * 45, 22, 60, 8.4));
  const nubs = [[-22, -16, -50], [-12, -27, -24], [6, -30, 8], [-28, 0, -86], [-24, 16, -118]].map(([x, y, t]) => at(x, y, fig.solid(ribbon([0, 3, 4], [0, -3, 2.6], [0, -9, 1]), "berry", { depth: 1.4 }), t)).join("");
  fig.part("body", {}, fig.solid(ell(0, 0, 36, 35), "berry", { depth: 5 }), nubs, shine(-13, -21, 7, 4, -34, 0.7));
  face(fig, { x: 2, y: -3, gap: 24, size: 12.5, skin: "berry", brow: "#4A1478" });
  return fig;
}

function pufferbuddy() {
  const fig = new Figure("pufferbuddy", "Puffer fish");
  const rays = (d) => line(d, "#C8640C", 2, 0.45);
  fig.part("tail", { pivot: [-36, 0], parent: "body" }, fig.solid(blob([-32, -5], [-52, -19], [-72, -24], [-67, 0], [-72, 22], [-52, 18], [-32, 6]), "orange", { depth: 3, on: rays("M-40 -3L-60 -14M-40 1L-60 1M-40 5L-59 14") }));
  fig.part("fin-top", { pivot: [-8, -32], parent: "body" }, fig.solid(blob([-22, -26], [-26, -46], [-14, -54], [0, -46], [10, -28]), "orange", { depth: 2.6, on: rays("M-14 -32L-18 -46M-5 -32L-7 -48M3 -32L2 -42") }));
  // rx and ry of the body; spikes stand out by `long`.
  const body = (rx, ry, long) => {
    // Everything is placed by rx and ry so that the same drawing works for the calm and the puffed
    // body. The spot at -0.55,-0.5 lands on -23.1,-17.5 for 42 by 35 and on -29.7,-26.5 for 54 by
    // 53.
    const spikes = [], d = ell(0, 0, rx, ry);
    // Fifteen spikes, from -165 to 171 degrees; the next step, 195, would repeat the first. They
    // sit at 0.96 of the radius and come before the skin in the returned markup, so the skin
    // covers their roots.
    for (let t = -165; t <= 180; t += 24) { const a = (t * Math.PI) / 180, x = Math.sin(a) * rx * 0.96, y = -Math.cos(a) * ry * 0.96; spikes.push(at(x, y, fig.solid(twin([0, -long, 1], [-long * 0.3, -long * 0.3], [-long * 0.5, long * 0.4], [0, long * 0.5]), "orange", { depth: 1.4 }), Math.atan2(x / rx, -y / ry) * 57.3)); }
    const spots = [[-0.55, -0.5, 7], [-0.2, -0.74, 6], [-0.74, -0.12, 5], [0.2, -0.78, 4], [-0.38, -0.22, 4]].map(([x, y, r]) => flat(ell(x * rx, y * ry, r, r * 0.85), "#E8801A", 0.6)).join("");
    const inner = [[-0.6, 0.3], [-0.3, 0.62], [0.1, 0.74], [0.5, 0.6], [-0.24, 0.3]].map(([x, y]) => line(`M${x * rx - 3} ${y * ry}L${x * rx} ${y * ry + 4}L${x * rx + 3} ${y * ry}`, "#E0A870", 2, 0.7)).join("");
    return spikes.join("") + fig.solid(d, "sun", { depth: 5.5, on: flat(ell(rx * 0.1, ry * 0.74, rx * 0.95, ry * 0.74), "#FFF8E6") + inner + spots }) + shine(-rx * 0.34, -ry * 0.62, 8, 4, -28, 0.75);
  };
  fig.part("body", { slot: "body" }, body(42, 35, 8));
  // Takes the slot of the normal body, while the face keeps its place, so the features must fit on
  // both sizes.
  fig.part("body-attack", { slot: "body", look: "attack" }, body(54, 53, 17));
  const lips = flat(ell(0, 3, 6.4, 5.4), "#F0786A") + flat(ell(0.6, 3, 3.2, 2.6), "#7A1233");
  face(fig, { x: 6, y: -7, gap: 25, size: 12.5, skin: "sun", brow: "#A8500A", smile: lips, mouthAt: [20, 8] });
  fig.part("fin", { pivot: [-12, 8], parent: "body" }, fig.solid(blob([-10, 2], [-22, -2], [-34, 6], [-32, 20], [-20, 20], [-9, 13]), "orange", { depth: 2.4, on: rays("M-15 7L-28 8M-15 11L-26 16") }));
  return fig;
}

function eelbuddy() {
  const fig = new Figure("eelbuddy", "Electric eel", 0.9);
  // The body is painted in one piece and cut at the joints; round overlaps keep bends closed.
  const spine = [[-56, -20, 5], [-52, -2, 8], [-40, 12, 10.5], [-22, 18, 12], [-2, 14, 13.5], [18, 2, 15]];
  const frill = blob([-60, -8], [-64, -4], [-48, 0], [-46, -9], [-36, 4], [-28, -4], [-21, 7], [-10, -5], [-6, 4], [6, -10], [14, -8], [14, 12], [-20, 22], [-48, 10]);
  const bolt = (x, y, t, k) => at(x, y, flat("M-2 -8L6 -8L2 -2L8 -2L-5 10L-1 2L-7 2Z", "#FFE84A"), t, k);
  // The whole body is defined once and reused by every link through its own clip. Painting links
  // separately would break the pale stripe and the frill at the joints.
  fig.def("whole", `<g id="whole">${fig.solid(frill, "sun", { depth: 2 })}${fig.solid(ribbon(...spine), "mint", { depth: 4, on: line("M-62 -14C-56 14 -34 32 -14 28C-2 26 10 18 22 10", "#F2FFE8", 10, 0.75) })}${bolt(-46, 3, 40, 0.72)}${bolt(-27, 14, 16, 0.9)}${bolt(-6, 10, -4, 1)}</g>`);
  // Each joint is x, y, half the thickness to keep there, and the angle of the cut. Five joints
  // make four links.
  const joints = [[-62, -24, 12, 76], [-46, 6, 9.4, 48], [-24, 18, 11.8, 8], [-2, 14, 13.4, -22], [22, 0, 15, -34]];
  // Link i lies between joints i - 1 and i, so i starts at 1. It turns about joint i, the end
  // nearer the head, and its parent is the next piece forward; the head is the root of the chain.
  const link = (i, name, parent) => {
    // Gives the point 30 units from the joint along the cut, on either side. For the joint at
    // -2,14 with -22 degrees these are 9.2,41.8 and -13.2,-13.8. Corners are joined in the order
    // a, b, b, a, or the shape would cross itself.
    const ends = [joints[i - 1], joints[i]], cut = ([x, y, , t], side) => { const a = (t * Math.PI) / 180; return `${(x - Math.sin(a) * 30 * side).toFixed(1)} ${(y + Math.cos(a) * 30 * side).toFixed(1)}`; };
    const [a, b] = ends, id = `cut-${i}`;
    // Paths in a clipPath add up, so each link keeps a disc at both ends. Neighbours share the
    // disc at their joint, which is what closes the gap when they bend.
    fig.def(id, `<clipPath id="${id}"><path d="M${cut(a, 1)}L${cut(b, 1)}L${cut(b, -1)}L${cut(a, -1)}Z"/>${ends.map(([x, y, w]) => `<path d="${ell(x, y, w + 0.8)}"/>`).join("")}</clipPath>`);
    fig.part(name, { pivot: b.slice(0, 2), parent }, `<g clip-path="url(#${id})"><use href="#whole"/></g>`);
  };
  fig.part("tail", { pivot: [-55, -14], parent: "body-4" }, fig.solid(blob([-58, -8], [-70, -20], [-76, -40], [-62, -36], [-54, -50], [-46, -34], [-49, -12]), "sun", { depth: 2.6 }), line("M-56 -16L-64 -30M-54 -18L-54 -36", "#C8640C", 2, 0.45));
  link(1, "body-4", "body-3"); link(2, "body-3", "body-2"); link(3, "body-2", "body-1"); link(4, "body-1", "head");
  fig.part("fin-top", { pivot: [20, -24], parent: "head" }, fig.solid(blob([6, -20], [4, -40], [14, -34], [20, -46], [26, -34], [38, -38], [36, -20]), "sun", { depth: 2.2 }));
  fig.part("head", { pivot: [14, -2] }, fig.solid(blob([-2, -4], [4, -24], [26, -32], [50, -22], [60, 0], [48, 18], [22, 22], [2, 14]), "mint", { depth: 5, on: flat(ell(34, 22, 30, 13), "#F2FFE8", 0.85) }), shine(14, -23, 7, 3.6, -28, 0.75));
  // This figure has no part called "body", so the face needs an explicit parent; its default would
  // point at nothing.
  face(fig, { x: 24, y: -7, gap: 23, size: 11.5, parent: "head", skin: "mint", brow: "#0A5A62", lash: "#0A4048", mouthAt: [38, 8] });
  fig.part("fin", { pivot: [16, 12], parent: "head" }, fig.solid(blob([19, 11], [10, 11], [0, 22], [3, 32], [13, 29], [21, 20]), "sun", { depth: 2 }));
  const spark = (x, y, t, k) => at(x, y, `<path d="M-3 -14L7 -14L2 -3L9 -3L-6 15L-1 3L-8 3Z" fill="#FFF27A" stroke="#FFB21E" stroke-width="2" stroke-linejoin="round"/>`, t, k);
  fig.part("sparks", { pivot: [20, 0], parent: "head", slot: "sparks", look: "attack" }, spark(-18, -26, -20, 1), spark(62, -38, 28, 0.95), spark(60, 32, 60, 0.8), spark(-6, 42, 16, 0.85), spark(-66, 16, -10, 0.75));
  return fig;
}

function starfishbuddy() {
  const fig = new Figure("starfishbuddy", "Starfish");
  const star = fig.radial("glow", [[0, "#FFF6B0", 0.95], [0.55, "#FFC04A", 0.7], [1, "#FF8A2E", 0]]);
  fig.part("glow", { parent: "body", slot: "glow", look: "attack" }, flat(ell(0, 0, 76), star));
  [4, 76, 148, 220, 292].forEach((turn, i) => {
    // p turns a distance along the arm and a sideways offset into x and y. For the first arm, at 4
    // degrees, p(16) is about 1.1,-16 and p(32, 7) about 9.2,-31.4.
    const a = (turn * Math.PI) / 180, u = Math.sin(a), v = -Math.cos(a), p = (r, side = 0) => [u * r - v * side, v * r + u * side];
    const dots = [[34, 0, 3.4], [44, 0.5, 2.7], [52, 0, 2], [32, 7, 2], [32, -7, 2]].map(([r, s, size]) => flat(ell(...p(r, s), size), "#FFE6EA", 0.85)).join("");
    fig.part(`arm-${i + 1}`, { pivot: p(16), parent: "body" }, fig.solid(ribbon([...p(8), 17], [...p(26), 15.5], [...p(42), 11.5], [...p(55), 7]), "rose", { depth: 4, on: dots }));
  });
  // The core fades to nothing at its edge and has the middle shade of the rose arms, so it melts
  // their inner ends, which start at 8, into one body without a seam.
  const core = fig.radial("core", [[0, "#FF9CB4"], [0.7, "#FF8CA8"], [0.86, "#FF86A4", 0.8], [1, "#FF86A4", 0]]);
  fig.part("body", {}, flat(ell(0, 1, 29, 28.5), core), shine(-12, -18, 6.5, 3.6, -34, 0.7));
  face(fig, { x: -7, y: -3, gap: 24, size: 12, skin: "rose", brow: "#A81E54" });
  return fig;
}

function nautilusbuddy() {
  const fig = new Figure("nautilusbuddy", "Nautilus", 0.95);
  [[20, 16, [[22, 28], [18, 36]], 5.4], [27, 17, [[33, 28], [31, 38]], 5.6], [34, 14, [[43, 24], [43, 34]], 5.6], [39, 9, [[51, 16], [54, 26]], 5.4], [42, 3, [[56, 6], [64, 14]], 5]].forEach(([x, y, rest, w], i) =>
    fig.part(`tentacle-${i + 1}`, { pivot: [x, y], parent: "head" }, fig.solid(ribbon([x, y, w], [...rest[0], w * 0.9], [...rest[1], w * 0.7]), "pink", { depth: 1.8 })));
  fig.part("head", { pivot: [8, 4], parent: "shell" }, fig.solid(blob([0, -18], [22, -26], [44, -18], [53, 0], [44, 18], [22, 25], [2, 20]), "pink", { depth: 4, on: flat(ell(34, 22, 24, 9), "#FFE6EE", 0.6) }));
  const shell = place(blob([12, 28], [-14, 42], [-44, 34], [-62, 8], [-58, -24], [-34, -46], [-2, -48], [22, -34], [24, -18], [8, -8], [6, 10]), 0, 0, 0, 0.9);
  const stripes = [["M-4 -52C-12 -38 -14 -28 -10 -18", 9], ["M-30 -52C-34 -38 -30 -26 -22 -18", 9.5], ["M-54 -38C-48 -28 -40 -20 -28 -14", 9.5], ["M-68 -10C-56 -10 -44 -8 -32 -6", 9], ["M-62 16C-52 10 -44 6 -34 2", 8], ["M14 -44C8 -34 4 -28 2 -20", 7]].map(([d, w]) => line(d, "#F0602E", w, 0.92)).join("");
  const spiral = line("M8 -10C-2 -24 -24 -24 -32 -8C-38 6 -26 20 -12 16C-2 13 0 2 -8 -2C-14 -4 -19 0 -17 5", "#C2683A", 3.4, 0.75);
  // The shell outline was already scaled by 0.9, and the stripes and spiral are written in
  // unscaled numbers. They need the same 0.9 here to stay in line with it.
  fig.part("shell", {}, fig.solid(shell, "cream", { depth: 5.5, on: at(0, 0, stripes + spiral, 0, 0.9) }), shine(-31, -27, 10, 5, -40, 0.75));
  fig.part("hood", { pivot: [4, -14], parent: "shell" }, fig.solid(blob([-4, -16], [0, -36], [20, -44], [42, -36], [55, -17], [48, -15], [34, -20], [16, -20], [4, -8]), "tiger", { depth: 3, on: [[12, -34, 3.4], [25, -34, 2.8], [37, -30, 2.4]].map(([x, y, r]) => flat(ell(x, y, r), "#FFE0C0", 0.8)).join("") }));
  face(fig, { x: 18, y: -4, gap: 22, size: 11.5, parent: "head", skin: "pink", brow: "#A82866", mouthAt: [31, 10] });
  return fig;
}

/**
 * The builders run when the module loads and hand over finished figures, each with the name given
 * to its constructor. VIEW must come first.
 */
export default figures(VIEW, urchinbuddy(), pufferbuddy(), eelbuddy(), starfishbuddy(), nautilusbuddy());
