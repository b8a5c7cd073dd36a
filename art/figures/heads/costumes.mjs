// Nine costume heads for the same sockets.
import { Figure, figures, ell, box, blob, twin, ribbon, place, flat, line, shine, at } from "./src/lib.mjs";
import { HEAD_VIEW, ball, light, cheeks, white, lid, cross, BROW, mouths, eyes, pallor } from "./src/face.mjs";

// What is left of a half-closed lid in the dead look.
const fold = (fig, x, y, rx, ry) => fig.clip(`M${x - rx - 4} ${y - ry - 4}L${x + rx + 4} ${y - ry - 4}L${x + rx + 4} ${y - ry * 0.62}L${x - rx - 4} ${y - ry * 0.62}Z`, fig.solid(ell(x, y, rx, ry), "ghost", { depth: 2 }));
/**
 * Runs the drawer for the left side with s -1, then for the right with s 1. Callers multiply x
 * offsets and turns by s; whatever the drawer returns is dropped, so it has to add its parts
 * itself.
 */
const pair = (draw) => [["left", -1], ["right", 1]].forEach(([side, s]) => draw(side, s));
// Brows from the hero's shape; turn above 0 looks fierce.
function brows(fig, hue, { x = 27, y = -42, turn = 13, size = 1.1, paint } = {}) {
  // BROW is used unflipped on the left and mirrored on the right: with the default turn 13 and
  // size 1.1, the left gets a turn of 13 and a width scale of 1.1, the right -13 and -1.1. The
  // height scale stays positive on both.
  pair((side, s) => fig.part(`brow-${side}`, { pivot: [s * x, y], parent: "head" }, at(s * x, y, fig.solid(BROW, hue, { depth: 2.2, shade: 0.5, light: 0.45, paint }), -s * turn, -s * size, size)));
}
/**
 * Adds the living mouth and its dead look to one slot, so that one replaces the other. The markup
 * is drawn around y 0 and moved down to y here; without a deadY the dead mouth sits 2 lower.
 */
function mouth(fig, y, markup, deadY = y + 2, colour) {
  fig.part("mouth", { pivot: [0, y], parent: "head", slot: "mouth" }, at(0, y, markup));
  // The pivot stays at y even where deadY differs, so both looks turn about the same point.
  fig.part("mouth-dead", { pivot: [0, y], parent: "head", slot: "mouth", look: "dead" }, at(0, deadY, mouths.dead(fig, colour)));
}

/**
 * The muzzle has a dead look of its own, so this head sets up mouth, tongue and muzzle itself
 * instead of calling mouth(). The jaw does not change with the look; the lips on the muzzle and
 * the tongue do.
 */
function doggie() {
  const fig = new Figure("doggie", "Puppy head");
  // The patch surrounds the right eye, centred at 27, -12, and is passed into the ball, so it
  // belongs to the head and not to the eye.
  const patch = flat(blob([6, -40], [30, -58], [58, -40], [62, -6], [44, 16], [18, 12], [8, -12]), "#C4824A", 0.92);
  // The head is added without a parent and is the root that the other parts hang from, directly or
  // through another part.
  fig.part("head", {}, ball(fig, "fur", patch + cheeks(fig, 22, 55, 13)));
  pallor(fig);
  light(fig, "fur", 0.8);
  eyes(fig, { x: 27, y: -12, rx: 18.5, ry: 21.5, px: 15, py: 18, skin: "fur", under: "#7A4420", colours: ["#8A5230", "#3E2014", "#1C0C08"], lash: "#5A2E16", dead: "ghost", cross: 9 });
  // A negative turn tips the brows the other way from the fierce pose and gives a worried,
  // friendly look.
  brows(fig, "cocoa", { x: 28, y: -43, turn: -14, size: 0.62 });
  // Such outlines list the left half from top to bottom, starting and ending on x 0, and twin
  // supplies the right half.
  const muzzle = twin([0, 6], [-20, 8], [-36, 24], [-28, 42], [0, 45]);
  const jaw = twin([0, 40], [-19, 38], [-17, 54], [0, 62]);
  // The tongue's ellipse reaches y 73 while the jaw ends at 62, so it has to be clipped to the
  // jaw.
  const smile = flat(jaw, "#7A1233") + fig.clip(jaw, flat(ell(0, 60, 12, 13), "#FF6F8E"));
  // A function, so the two looks share the same muzzle and whisker dots and differ in the lips
  // alone.
  const snout = (lips) => fig.solid(muzzle, "white", { depth: 3.4, shade: 0.45 }) + line(lips, "#6E3A22", 3.4) + [[-25, 26], [-21, 32], [25, 26], [21, 32]].map(([x, y]) => flat(ell(x, y, 1.5), "#C9A07A")).join("");
  // Made once and put into both muzzle parts, because a look replaces everything in the slot, the
  // nose included.
  const nose = at(0, 14, fig.solid(twin([0, -8], [-11, -8], [-14, -1], [-5, 8], [0, 9]), "dark", { depth: 2.4 }) + shine(-4, -4, 4, 2, -10, 0.75));
  fig.part("mouth", { pivot: [0, 36], parent: "head", slot: "mouth" }, smile);
  // The tongue hangs from the mouth but has a slot of its own, so it can change or move while the
  // jaw stays. It is added before the muzzle, which lies over its root.
  fig.part("tongue", { pivot: [7, 50], parent: "mouth", slot: "tongue" }, at(7, 50, fig.solid("M-8 -2C-3 -4 3 -4 8 -2L8 13C8 23 -8 23 -8 13Z", "pink", { depth: 2.4 }) + line("M0 3L0 12", "#C2407C", 2)));
  // Longer than the living tongue, with its sides running to 24 instead of 13, and turned by -14
  // so that it lolls to one side.
  fig.part("tongue-dead", { pivot: [12, 40], parent: "mouth", slot: "tongue", look: "dead" }, at(12, 42, fig.solid("M-8 -2C-3 -4 3 -4 8 -2L9 24C9 34 -7 34 -7 24Z", "pink", { depth: 2.4 }) + line("M1 4L1 20", "#C2407C", 2), -14));
  fig.part("muzzle", { pivot: [0, 24], parent: "head", slot: "muzzle" }, snout("M0 20L0 30C-2 38 -14 39 -19 33M0 30C2 38 14 39 19 33"), nose);
  fig.part("muzzle-dead", { pivot: [0, 24], parent: "head", slot: "muzzle", look: "dead" }, snout("M0 20L0 29C-6 29 -14 31 -18 38M0 29C6 29 14 31 18 38"), nose);
  const left = blob([-36, -70], [-62, -78], [-92, -56], [-104, -16], [-92, 16], [-74, 6], [-66, -22], [-46, -46]);
  fig.part("ear-left", { pivot: [-46, -60], parent: "head" }, fig.solid(left, "cocoa"));
  // The right ear stands up and tips over.
  const up = blob([34, -60], [42, -92], [66, -106], [84, -92], [80, -62], [64, -38], [48, -44]);
  const tip = blob([46, -96], [68, -110], [94, -92], [106, -64], [100, -50], [82, -62], [64, -74]);
  // The brown tip comes second so that it folds over the standing ear. Both shapes share one part
  // and move together about the ear's root.
  fig.part("ear-right", { pivot: [50, -52], parent: "head" }, fig.solid(up, "pink", { paint: "#E9A58C" }), fig.solid(tip, "cocoa"));
  return fig;
}

/**
 * Plumes and ears are added before the head so that the ball covers their roots; the face, brows
 * and circlet follow on top.
 */
function wukong() {
  const fig = new Figure("wukong", "Monkey king head");
  pair((side, s) => {
    // The plume is drawn once, from its root outwards, then moved to x 12 on its side and flipped
    // by s.
    const d = place(ribbon([0, 4, 4.5], [4, -28, 6.5], [20, -58, 7.5], [45, -73, 7.5], [72, -66, 6], [92, -44, 2]), s * 12, -62, 0, s, 1);
    // The gold chevrons follow the plume's bend: each has a point in the plume's own coordinates
    // and an angle that grows from 5 to 132. The point 18, -53 with angle 38 lands at x 30 times s
    // and y -115, turned by 38 times s. Moving the plume means moving this offset of 12 and -62
    // too.
    fig.part(`plume-${side}`, { pivot: [s * 12, -60], parent: "head" }, fig.solid(d, "teal", { on: [[3, -14, 5], [8, -36, 20], [18, -53, 38], [32, -65, 62], [49, -70, 88], [65, -66, 112], [78, -57, 132]].map(([x, y, t]) => line(place("M-11 4L0 -1L11 4", s * (12 + x), -62 + y, s * t), "#FFD86A", 3.6, 0.95)).join(""), depth: 2.4 }), fig.solid(ell(s * 13, -70, 10, 9), "white", { depth: 2.4 }));
    const ear = ell(s * 78, -4, 18, 21, s * 8);
    fig.part(`ear-${side}`, { pivot: [s * 66, -2], parent: "head" }, fig.solid(ear, "chestnut"), fig.solid(ell(s * 81, -3, 10.5, 13, s * 8), "skin", { depth: 2 }));
  });
  // The outline starts at y -25 in the middle but climbs to -40 beside it, which makes the dip of
  // fur between the brows.
  const mask = twin([0, -25], [-22, -40], [-50, -30], [-56, -2], [-46, 18], [-46, 42], [-22, 63], [0, 66]);
  // The red eye patches, pale muzzle and cheeks go in through on, so they belong to the mask's
  // surface and not to the fur around it.
  const face = fig.solid(mask, "skin", { depth: 3, on: flat(ell(-28, -16, 26, 24, -10), "#F0503C", 0.55) + flat(ell(28, -16, 26, 24, 10), "#F0503C", 0.55) + flat(ell(0, 38, 34, 22), "#FFF1D8", 0.75) + cheeks(fig, 22, 44, 12) });
  fig.part("head", {}, ball(fig, "chestnut"), face);
  pallor(fig);
  light(fig, "chestnut", 0.8);
  eyes(fig, { x: 25, y: -7, rx: 19.5, ry: 21, px: 13.5, py: 16, skin: "skin", under: "#8E1238", colours: ["#FFD23C", "#E06A10", "#5A1608"], dead: "ghost", cross: 9.5, gaze: [1, 1] });
  fig.part("nose", { pivot: [0, 18], parent: "head" }, line("M-5 17C-3 19.5 -2 19 -1.5 18M5 17C3 19.5 2 19 1.5 18", "#A8562E", 3.4));
  const grin = "M-27 0C-14 8 10 9 27 -6C31 -7 32 -3 30 2C24 20 10 25 -2 24C-16 23 -25 12 -29 4C-30 1 -29 -1 -27 0Z";
  // Teeth and tongue are clipped to the grin. The fang comes after the clip, so it stays whole
  // where it crosses the lip.
  mouth(fig, 33, flat(grin, "#7A1233") + fig.clip(grin, flat("M-27 3C-12 11 12 12 29 -2L28 5C14 17 -12 16 -26 9Z", "#FFF") + flat(ell(2, 26, 14, 8), "#FF6F8E")) + flat("M15 9L23 4L20 15Z", "#FFF"), 32);
  // These brows have a shape of their own and so bypass brows(). The pivot lies at the inner end,
  // near x 12, so a turn lifts the outer tip.
  pair((side, s) => fig.part(`brow-${side}`, { pivot: [s * 12, -32], parent: "head" }, fig.solid(place(blob([-8, 7, 1], [2, -3], [18, -5], [38, -17, 1], [31, 1], [12, 7]), s * 14, -30, 0, s, 1), "gold", { depth: 2 })));
  const band = ribbon([-74, -19, 5], [-56, -36, 6.5], [-29, -48, 7.5], [0, -52, 7.5], [29, -48, 7.5], [56, -36, 6.5], [74, -19, 5]);
  const curl = (s) => fig.solid(place(ribbon([2, -2, 5], [5, -15, 5.5], [17, -19, 5.5], [23, -10, 4.5], [16, -5, 3]), s * 2, -48, 0, s, 1), "gold", { depth: 2.2 });
  // The curls start near the middle of the band, and the red stone is painted after them to cover
  // the place where they meet.
  fig.part("circlet", { pivot: [0, -50], parent: "head" }, fig.solid(band, "gold", { depth: 3 }), curl(-1), curl(1), fig.solid(ell(0, -50, 7, 8), "red", { depth: 2 }), shine(-2.4, -53, 2.2, 1.8, 0, 0.9));
  return fig;
}

/**
 * A dark disc, moved 0.6 right and 0.9 down, lies under the light one and gives a shadow that
 * falls the same way on both sides of the head.
 */
const rivet = (x, y, r = 2.6) => flat(ell(x + 0.6, y + 0.9, r), "#1B2450", 0.45) + flat(ell(x, y, r), "#F4F7FF");

/**
 * There is no call to eyes() or pallor() here: the eyes, their blink and their dead look are made
 * by hand, and death shows in red crosses and a cracked visor.
 */
function mecha() {
  const fig = new Figure("mecha", "Mecha warrior head");
  pair((side, s) => {
    // A box is given by its left edge, so the 26 wide barrel is centred on 92 by taking 13 off
    // after multiplying by s. Each bore sits at y - 10.5, the middle of a barrel 7 high that
    // starts at y - 14.
    const barrels = [-8, 0, 8].map((y) => fig.solid(box(s * 92 - 13, y - 14, 26, 7, 3), "steel", { depth: 1.8 }) + flat(ell(s * 104, y - 10.5, 1.6, 2.4), "#17204A")).join("");
    fig.part(`gun-${side}`, { pivot: [s * 78, -10], parent: "head" }, barrels);
  });
  const fin = blob([-10, -44, 1], [-15, -80], [-4, -122, 1], [13, -96], [17, -70], [11, -44, 1]);
  fig.part("crest", { pivot: [0, -60], parent: "head" }, fig.solid(fin, "sky", { depth: 3, on: flat("M2 -44L-3 -120L24 -90L24 -44Z", "#0E3F86", 0.35) }));
  // Since side is a function from here on, the later loops call their first argument name instead.
  const side = (s) => place(blob([20, -80], [38, -58], [52, -30], [60, -10], [58, 20], [44, 44], [32, 80], [90, 80], [90, -80]), 0, 0, 0, s, 1);
  // The plates run out to x 90, past the rounded head, and are handed to the ball as surface
  // markings so that it trims them.
  const plates = flat(side(-1), fig.fill("teal")) + flat(side(1), fig.fill("teal")) + line("M-64 26C-62 40 -54 50 -46 56M64 26C62 40 54 50 46 56M-30 -66L-44 -46M30 -66L44 -46", "#0A4F5A", 2.4, 0.5);
  fig.part("head", {}, ball(fig, "white", plates, [[0, "#FFF"], [0.7, "#F2F0FF"], [0.94, "#CFC8EE"], [1, "#A79CD2"]]));
  light(fig, "night", 0.75);
  const chin = twin([0, 24], [-24, 24], [-36, 34], [-26, 60], [-12, 72], [0, 74]);
  // The second vent is narrower, following the chin: at y 38 it is 30 wide from x -15, at y 48 it
  // is 24 wide from x -12.
  fig.part("jaw", { pivot: [0, 30], parent: "head" }, fig.solid(chin, "white", { depth: 4 }), [38, 48].map((y) => flat(box(-15 + (y - 38) * 0.3, y, 30 - (y - 38) * 0.6, 5, 2.5), "#2B3470")).join(""));
  const visor = twin([0, -36], [-30, -38], [-62, -30], [-66, -8], [-50, 17], [-20, 21], [0, 15]);
  // The same outline as the visor but about 6 larger all round. It is drawn first, so what remains
  // visible is a steel frame.
  const rim = twin([0, -42], [-32, -44], [-68, -35], [-72, -6], [-54, 23], [-20, 27], [0, 21]);
  fig.part("visor", { pivot: [0, -10], parent: "head" }, fig.solid(rim, "steel", { depth: 3 }), fig.solid(visor, "dark", { depth: 4, paint: fig.linear("visor", [[0, "#10143C"], [1, "#2E3C8A"]]) }), flat(blob([-54, -26], [-30, -32], [-4, -31], [-22, -22], [-48, -14]), "#FFF", 0.2));
  pair((name, s) => {
    // The shape is drawn for the left eye and flipped for the right, hence -s for the width scale.
    const pivot = [s * 28, -7], eye = place(blob([-19, -12, 1], [0, -6], [18, 0, 1], [14, 12], [0, 15], [-16, 10]), s * 28, -9, 0, -s, 1);
    // A blurred copy at 0.7 opacity goes under the sharp shape. fig.blur() is placed bare inside
    // the tag, so it has to supply a whole attribute.
    const glow = (d, hue, c) => `<path d="${d}" fill="${c}" opacity=".7" ${fig.blur(4)}/>` + flat(d, fig.fill(hue));
    // Parent visor makes the eyes move with the glass; the slot is shared with the blink and dead
    // parts that follow.
    fig.part(`eye-${name}`, { pivot, parent: "visor", slot: `eye-${name}` }, glow(eye, "glass", "#35D0FF"), shine(s * 28 + s * 6 - 3, -10, 4, 2.6, 0, 0.95));
    fig.part(`eye-${name}-blink`, { pivot, parent: "visor", slot: `eye-${name}`, look: "blink" }, line(`M${s * 14} -4L${s * 44} -6`, "#7FE0F7", 5));
    fig.part(`eye-${name}-dead`, { pivot, parent: "visor", slot: `eye-${name}`, look: "dead" }, `<g ${fig.blur(4)} opacity=".7">${at(...pivot, cross(10, "#FF3B4E", 9))}</g>`, at(...pivot, cross(10, "#FF6A6A", 6)));
  });
  // The slot holds no part without a look, so the crack appears when the head is dead and at no
  // other time.
  fig.part("crack", { pivot: [0, 0], parent: "visor", slot: "crack", look: "dead" }, line("M-4 -36L4 -24L-4 -14L6 -4L0 8L6 18M4 -24L18 -30M6 -4L-8 2", "#DDF4FF", 2.4, 0.9));
  const star = "M0 -11L3.2 -4L11 -3.2L5 2L7 10L0 6L-7 10L-5 2L-11 -3.2L-3.2 -4Z";
  fig.part("badge", { pivot: [0, -53], parent: "head" }, fig.solid(ell(0, -53, 14), "night", { depth: 2.6 }), fig.solid(place(star, 0, -53, 0, 0.95), "gold", { depth: 1.8 }));
  // Added near the end so that the pods, from x 64 to 88, cover the inner ends of the gun barrels,
  // which start at 79.
  pair((name, s) => fig.part(`pod-${name}`, { pivot: [s * 76, -10], parent: "head" }, fig.solid(box(s * 76 - 12, -32, 24, 44, 10), "night", { depth: 3 }), fig.solid(ell(s * 76, -10, 7), "gold", { depth: 2 })));
  return fig;
}

function steelmecha() {
  const fig = new Figure("steelmecha", "Steel mecha head");
  pair((side, s) => {
    // The red shape covers everything above y -9 and is wider than the missile, whose point is at
    // -17, so passing it through on colours just the nose.
    const tubes = [-18, 0, 18].map((x) => at(x, -13, fig.solid("M-7 4C-7 -8 -3 -14 0 -17C3 -14 7 -8 7 4Z", "white", { depth: 2, on: flat("M-9 -9L9 -9L9 -20L-9 -20Z", "#F04B4B") }))).join("");
    // The launcher is drawn upright around its own origin, then moved and tilted by 40 outwards in
    // one go. The box comes after the tubes because it hides their lower ends.
    fig.part(`pod-${side}`, { pivot: [s * 56, -58], parent: "head" }, at(s * 58, -68, tubes + fig.solid(box(-30, -11, 60, 28, 7), "dark", { depth: 3 }) + flat(box(-30, -1, 60, 5, 0), "#FFC533") + rivet(-23, 10) + rivet(23, 10), s * 40));
  });
  const seams = line("M0 -76L0 -40M-76 4L-50 4M76 4L50 4M-60 -48C-40 -62 40 -62 60 -48", "#2E386B", 2.6, 0.5);
  fig.part("head", {}, ball(fig, "steel", seams + [[-61, -14], [61, -14], [-63, 18], [63, 18], [-30, -63], [30, -63], [-11, -50], [11, -50]].map(([x, y]) => rivet(x, y)).join("")));
  light(fig, "steel", 0.9);
  const socket = twin([0, -30], [-30, -34], [-56, -22], [-54, 6], [-28, 15], [0, 10]);
  fig.part("sockets", { parent: "head" }, fig.solid(socket, "dark", { depth: 3 }));
  // Made once before the loop, so both lamps use one gradient definition.
  const lamp = fig.radial("lamp", [[0, "#FFFBD0"], [0.45, "#FFD93C"], [1, "#F0781E"]]);
  pair((side, s) => {
    const pivot = [s * 27, -9];
    // A blurred disc of radius 19 shines out from behind the lamp of 16.5. The red pupil is at x
    // 25 where the lamp is at 27, which turns the gaze slightly inwards.
    fig.part(`eye-${side}`, { pivot, parent: "head", slot: `eye-${side}` }, `<path d="${ell(...pivot, 19)}" fill="#FF9F2E" opacity=".55" ${fig.blur(4)}/>`, flat(ell(...pivot, 16.5), lamp), flat(ell(s * 25, -7, 6.5, 7.5), "#A81E28"), shine(s * 27 - 6, -15, 4.6, 3.6, -20, 0.95));
    fig.part(`eye-${side}-dead`, { pivot, parent: "head", slot: `eye-${side}`, look: "dead" }, flat(ell(...pivot, 16.5), "#4A4C78"), at(...pivot, cross(8.5, "#FFC04A", 6.5)));
    // The shutter has its own slot with a blink look and nothing else, so the lamp stays in place
    // below it. At 17.5 it is a little larger than the lamp and covers it fully.
    fig.part(`shutter-${side}`, { pivot, parent: "head", slot: `shutter-${side}`, look: "blink" }, fig.solid(ell(...pivot, 17.5), "steel", { depth: 2.4 }), line(`M${s * 27 - 13} -6L${s * 27 + 13} -6`, "#2E386B", 3));
    // The finished markup is kept in a constant because the dead look uses the same piece, just
    // knocked askew.
    const visor = fig.solid(place(blob([-25, -2, 1], [-22, -15], [4, -22], [30, -20, 1], [32, -6], [6, 2], [-18, 12, 1]), s * 28, -20, 0, s, 1), "gold", { depth: 3 }) + rivet(s * 18, -27, 2.2) + rivet(s * 48, -33, 2.2);
    fig.part(`brow-${side}`, { pivot: [s * 28, -30], parent: "head", slot: `brow-${side}` }, visor);
    // The transform is read from right to left: the plate first turns by 32 about its own pivot
    // and is then lifted by 9.
    fig.part(`brow-${side}-dead`, { pivot: [s * 28, -30], parent: "head", slot: `brow-${side}`, look: "dead" }, `<g transform="translate(0 -9) rotate(${s * 32} ${s * 28} -30)">${visor}</g>`);
  });
  const jaw = twin([0, 16], [-46, 18, 1], [-56, 28], [-44, 62], [-20, 80], [0, 82]);
  const fire = box(-33, 27, 66, 25, 8), teeth = [];
  // Six upper teeth point down to y 39 and six lower ones up to 41, shifted by 6.5 so that they
  // interlock and leave a gap of 2 for the fire. Their roots and the outermost teeth stick out
  // past the mouth on purpose.
  for (let i = 0; i < 6; i++) { const x = -32.5 + i * 13; teeth.push(fig.solid(`M${x} 22L${x + 12} 22L${x + 9} 39L${x + 3} 39Z`, "steel", { depth: 1.8 }), fig.solid(`M${x - 6.5} 57L${x + 5.5} 57L${x + 2.5} 41L${x - 3.5} 41Z`, "steel", { depth: 1.8 })); }
  const stripes = [-60, -40, -20, 0, 20, 40].map((x) => flat(`M${x} 58L${x + 10} 58L${x - 4} 86L${x - 14} 86Z`, "#232346")).join("");
  // The stripes start above the yellow band and reach past its ends, so both are clipped to the
  // same rectangle. The dark box comes after the jaw and forms the mouth opening, 4 wider on each
  // side than the fire.
  fig.part("jaw", { pivot: [0, 18], parent: "head" }, fig.solid(jaw, "steel", { depth: 4.5, on: fig.clip("M-70 59L70 59L70 90L-70 90Z", flat("M-70 59L70 59L70 90L-70 90Z", "#FFC533") + stripes) }), flat(box(-37, 22, 74, 34, 10), "#232346"), rivet(-45, 32), rivet(45, 32), rivet(-41, 50), rivet(41, 50));
  // Fire and teeth hang from the jaw and move with it. The fire is added first, so it glows from
  // behind the teeth.
  fig.part("fire", { pivot: [0, 40], parent: "jaw", slot: "fire" }, flat(fire, fig.linear("furnace", [[0, "#FFE680"], [1, "#F0501E"]])));
  fig.part("fire-dead", { pivot: [0, 40], parent: "jaw", slot: "fire", look: "dead" }, flat(fire, fig.linear("ashes", [[0, "#5A4A6E"], [1, "#2A2040"]])));
  // The clip from y 25 to 54 and x -33 to 33 trims the tooth roots at 22 and 57 and the
  // overhanging outer teeth.
  fig.part("teeth", { pivot: [0, 40], parent: "jaw" }, fig.clip(box(-33, 25, 66, 29, 6), teeth.join("")));
  return fig;
}

function zongzi() {
  const fig = new Figure("zongzi", "Salted egg rice dumpling head");
  // Added before the head, so the rice hides the lower part of the yolk: it spans y -112 to -64
  // and the dumpling's top is at -92.
  fig.part("yolk", { pivot: [6, -80], parent: "head" }, fig.solid(ell(8, -88, 25, 24), "orange", { depth: 5 }), shine(0, -99, 8, 4.4, -24, 0.8));
  const body = twin([0, -92], [-30, -84], [-64, -50], [-82, -6], [-99, 44], [-84, 72], [-40, 82], [0, 84]);
  let grains = "";
  // Every grain is a white ellipse and a thin shadow line, both placed with the same x, y and turn
  // so that the shadow stays along the grain.
  for (const [x, y, t] of [[-40, -54, 20], [-16, -72, -30], [30, -70, 40], [50, -44, -20], [-66, -12, 60], [66, -10, -50], [-2, -48, 80], [-58, 18, 10], [58, 16, 30], [0, 14, 0], [-30, -76, 0]]) grains += flat(ell(x, y, 6.4, 3.4, t), "#FFF") + line(place("M-5 2.6C-2 4 3 4 5 2", x, y, t), "#C9BCA8", 1.8, 0.7);
  fig.part("head", {}, fig.solid(body, "white", { depth: 7, on: grains + cheeks(fig, 14, 50, 14), paint: fig.radial("rice", [[0, "#FFFFFF"], [0.6, "#FFF9EC"], [1, "#E8D9C0"]], 0.4, 0.3, 0.8), shade: 0.4 }));
  // This head is not the usual ball, so its own outline is passed along.
  pallor(fig, body);
  eyes(fig, { x: 25, y: -14, rx: 18.5, ry: 21, px: 14, py: 17, skin: "white", under: "#9A8460", colours: ["#3E7A4A", "#173A2A", "#081E16"], lash: "#5A4630", dead: "ghost", cross: 9 });
  brows(fig, "green", { x: 26, y: -45, turn: -10, size: 0.72 });
  const yum = "M-14 -4C-6 0 6 0 14 -4C17 -4 17 0 15 5C11 15 -11 15 -15 5C-17 0 -17 -4 -14 -4Z";
  mouth(fig, 16, flat(yum, "#7A1233") + fig.clip(yum, flat(ell(0, 13, 10, 7), "#FF6F8E")), 12);
  // Drawn for the left leaf and flipped for the right. It runs to x 34, past the middle, so that
  // the two leaves overlap in front.
  const wrap = (s) => place(blob([-112, 14, 1], [-70, 26], [-20, 46], [34, 76], [24, 90], [-50, 90], [-100, 84], [-114, 50]), 0, 0, 0, s, 1);
  // Four copies of one curve, each 12 below the last, flipped together with the leaf.
  const veins = (s) => [0, 12, 24, 36].map((k) => line(place(`M-104 ${24 + k}C-70 ${34 + k} -30 ${50 + k} 16 ${78 + k}`, 0, 0, 0, s, 1), "#17703A", 2.2, 0.4)).join("");
  // The body's outline grown by a few units, for instance from 99 to 103 at the widest point, so
  // the leaves wrap around the rice with a little thickness. It has to change whenever the body
  // does.
  const inside = twin([0, -94], [-32, -86], [-67, -51], [-85, -6], [-103, 44], [-87, 76], [-40, 86], [0, 88]);
  // Leaves follow the dumpling's outline.
  fig.part("leaf-right", { pivot: [80, 60], parent: "head" }, fig.clip(inside, fig.solid(wrap(-1), "green", { on: veins(-1), depth: 5 })));
  // Added after the right leaf, so the left one lies on top where they cross.
  fig.part("leaf-left", { pivot: [-80, 60], parent: "head" }, fig.clip(inside, fig.solid(wrap(1), "green", { on: veins(1), depth: 5 })));
  const bow = (s) => fig.solid(place(blob([0, 0, 1], [12, -12], [27, -11], [27, 9], [12, 9]), 0, 64, 0, s, 1), "red", { depth: 2.2 });
  // The string's ends at x 100 are clipped to the dumpling. The loose tails hang to y 92, below
  // the clip's edge at 88, so they and the bow are left unclipped. The knot comes last to hide
  // where everything meets.
  fig.part("string", { pivot: [0, 64], parent: "head" }, fig.clip(inside, fig.solid(ribbon([-100, 52, 3.6], [-50, 64, 3.6], [0, 66, 3.6], [50, 64, 3.6], [100, 52, 3.6]), "red", { depth: 1.6 })), fig.solid(ribbon([-2, 66, 3], [-10, 80, 4], [-14, 92, 4.4]), "red", { depth: 1.8 }), fig.solid(ribbon([2, 66, 3], [11, 79, 4], [18, 89, 4.4]), "red", { depth: 1.8 }), bow(-1), bow(1), fig.solid(ell(0, 65, 7, 7), "red", { depth: 2 }));
  return fig;
}

/**
 * With a single eye in the middle, eye, pupil and lid are built here as three slots, each with its
 * own looks, instead of through eyes().
 */
function bigeye() {
  const fig = new Figure("bigeye", "One-eyed head");
  // Each hair starts at 0.6 of its x and ends in a ball at 1.4 of it, so the three fan out: the
  // left one goes from x -14.4 to -33.6.
  [[-24, -26, -14], [0, -34, 0], [24, -26, 14]].forEach(([x, y, t], i) => fig.part(`hair-${i + 1}`, { pivot: [x * 0.6, -70], parent: "head" }, fig.solid(ribbon([x * 0.6, -64, 4], [x * 0.8, -80, 3.4], [x * 1.3, -72 + y, 3]), "sky", { depth: 1.8 }), fig.solid(ell(x * 1.4, -78 + y, 9.5), "pink", { depth: 2.6 }), shine(x * 1.4 - 3, -82 + y, 2.8, 2.2, 0, 0.8)));
  const dots = [[-56, 30, 9], [-44, 48, 5.5], [58, 26, 7], [50, 44, 4.5], [-62, 8, 4.5]].map(([x, y, r]) => flat(ell(x, y, r, r * 0.9), "#1E72C8", 0.45)).join("");
  fig.part("head", {}, ball(fig, "sky", dots));
  pallor(fig);
  light(fig, "sky");
  // The eye's centre. The pupil's and lids' coordinates have -12 and offsets from it written in,
  // so changing it here does not move them.
  const E = [0, -12], pivot = E;
  fig.part("eye", { pivot, parent: "head", slot: "eye" }, at(...E, white(fig, 47, 46, "#0E3F86")));
  fig.part("eye-dead", { pivot, parent: "head", slot: "eye", look: "dead" }, at(...E, lid(fig, "ghost", 47, 45)));
  const iris = fig.radial("iris", [[0, "#FFE680"], [0.55, "#FFB52E"], [0.9, "#F0701E"], [1, "#B83A10"]], 0.5, 0.62, 0.55);
  let rays = "";
  // Dividing by 57.3 turns degrees into radians. The twelve rays run from 17 to 25 units out from
  // the iris centre at 1, -8; angle 0 gives M18 -8L26 -8. Rounding keeps the path short.
  for (let a = 0; a < 360; a += 30) rays += `M${Math.round(1 + 17 * Math.cos(a / 57.3))} ${Math.round(-8 + 17 * Math.sin(a / 57.3))}L${Math.round(1 + 25 * Math.cos(a / 57.3))} ${Math.round(-8 + 25 * Math.sin(a / 57.3))}`;
  // Iris, rays, pupil and glints share one part, so they travel together when the eye looks
  // around.
  fig.part("pupil", { pivot, parent: "eye", slot: "pupil" }, flat(ell(1, -8, 29, 30), iris), line(rays, "#FFF3B0", 2.4, 0.5), flat(ell(1, -8, 16.5, 18), fig.radial("deep", [[0, "#4A3B8C"], [0.55, "#1E2350"], [1, "#0E1533"]], 0.5, 0.8, 0.75)), shine(-8, -18, 9, 8, -20, 1), shine(9, 1, 4, 3.8, 0, 0.8));
  fig.part("pupil-dead", { pivot, parent: "eye", slot: "pupil", look: "dead" }, at(...E, cross(21, "#4A2C63", 12)));
  // The clip's lower curve and the lash line are two paths that must agree: in the middle they
  // come to about -39 and -38.75, so the line hides the cut.
  const half = "M-60 -70L60 -70L60 -27C30 -43 -30 -43 -60 -27Z", edge = "M-45 -32C-22 -41 22 -41 45 -32";
  fig.part("lid", { pivot: [0, -12], parent: "eye", slot: "lid" }, fig.clip(half, fig.solid(ell(0, -12, 50, 50), "sky", { depth: 4 })), line(edge, "#0E3F86", 5));
  fig.part("lid-dead", { pivot: [0, -12], parent: "eye", slot: "lid", look: "dead" }, fold(fig, 0, -12, 48, 47));
  // The closed lid is 49 by 48, a little larger than the white of 47 by 46, so no rim shows around
  // it.
  fig.part("lid-blink", { pivot: [0, -12], parent: "eye", slot: "lid", look: "blink" }, fig.solid(ell(0, -12, 49, 48), "sky", { depth: 4 }), line("M-38 0C-18 18 18 18 38 0", "#0E3F86", 5.5));
  const grin = "M-36 -3C-18 7 18 7 36 -3C39 -4 41 -1 39 3C30 18 14 23 0 23C-14 23 -30 18 -39 3C-41 -1 -39 -4 -36 -3Z";
  fig.part("mouth", { pivot: [0, 46], parent: "head", slot: "mouth" }, at(0, 45, flat(grin, "#5A1040") + fig.clip(grin, flat(ell(4, 23, 16, 9), "#FF6F8E") + flat("M-26 24L-20 6L-13 24ZM13 24L20 6L27 24Z", "#FFF"))));
  // Set up without mouth() because the dead mouth is also scaled to 0.95.
  fig.part("mouth-dead", { pivot: [0, 46], parent: "head", slot: "mouth", look: "dead" }, at(0, 46, mouths.dead(fig), 0, 0.95));
  return fig;
}

function pharaoh() {
  const fig = new Figure("pharaoh", "Pharaoh head");
  const cloth = twin([0, -80], [-48, -72], [-78, -36], [-92, 8], [-108, 52], [-100, 82, 1], [-72, 88], [-46, 84], [0, 82]);
  // Six pairs of curves start at the hem and meet at 0, -84, so the stripes gather at the crown.
  // The lowest points lie below the cloth, which trims them.
  const stripes = [12, 31, 50, 69, 88, 107].map((x) => line(`M${-x} 96C${-x * 1} 30 ${-x * 0.86} -70 0 -84M${x} 96C${x} 30 ${x * 0.86} -70 0 -84`, "#2A5FC4", 8.5)).join("");
  const face = twin([0, -34], [-36, -34], [-53, -14], [-52, 16], [-40, 44], [-18, 66], [0, 70]);
  const beard = ribbon([0, 62, 8], [0, 80, 7.5], [2, 96, 7], [8, 106, 5]);
  // Added before the head, so the chin, which ends at y 70, covers the beard's start at 62.
  fig.part("beard", { pivot: [0, 64], parent: "head" }, fig.solid(beard, "sky", { depth: 2.6, on: [76, 87, 98].map((y) => line(`M-12 ${y - 2}C-4 ${y + 2} 6 ${y + 2} 16 ${y - 3}`, "#FFC533", 4)).join("") }));
  fig.part("head", {}, fig.solid(cloth, "gold", { depth: 6, on: stripes, shade: 0.45, light: 0.35 }), fig.solid(face, "skin", { depth: 4, on: cheeks(fig, 24, 40, 11) }));
  // Passes the face and not the headcloth, so the gold cloth is left out of the outline given.
  pallor(fig, face);
  // The ellipse is about 2 larger than the eye, which leaves a dark rim once the eye is drawn on
  // top. The tail at the outer corner is flipped by s.
  const kohl = (s) => flat(ell(s * 25.6, -7.4, 20.6, 18.4), "#1B2A6B") + flat(place("M14 -4C24 -4 30 -9 36 -14C35 -4 28 5 14 9Z", s * 25, -4, 0, s, 1), "#1B2A6B");
  fig.part("kohl", { parent: "head" }, kohl(-1), kohl(1));
  eyes(fig, { x: 25, y: -6, rx: 18.5, ry: 17, px: 12, py: 14, skin: "teal", under: "#1B2A6B", lash: "#1B2A6B", colours: ["#2DBFA0", "#0A5A60", "#05283A"], dead: "ghost", cross: 8.5 });
  // Proud half-closed lids.
  pair((side, s) => fig.part(`shade-${side}`, { pivot: [s * 25, -6], parent: `eye-${side}`, slot: `shade-${side}` }, fig.clip(`M${s * 25 - 26} -30L${s * 25 + 26} -30L${s * 25 + 26} ${s > 0 ? -14 : -9}L${s * 25 - 26} ${s > 0 ? -9 : -14}Z`, fig.solid(ell(s * 25, -6, 19.5, 18), "teal", { depth: 2.4 }))).part(`shade-${side}-dead`, { pivot: [s * 25, -6], parent: `eye-${side}`, slot: `shade-${side}`, look: "dead" }, fold(fig, s * 25, -6, 18.5, 17)));
  brows(fig, "night", { x: 26, y: -29, turn: 4, size: 0.9 });
  mouth(fig, 38, line("M-15 0C-7 8 9 7 18 -6", "#8E2A2A", 5.2) + line("M-6 12C-1 14 4 14 8 12", "#B0642E", 3, 0.6), 36);
  // The stones follow the band's curve through x squared: at 24 they sit at about -37.9, at 44 at
  // about -30.7. x % 44 is zero for the outer pair, which makes those red and the inner pair teal.
  fig.part("band", { pivot: [0, -38], parent: "head" }, fig.solid(ribbon([-60, -22, 6], [-38, -37, 7], [0, -42, 7.5], [38, -37, 7], [60, -22, 6]), "gold", { depth: 2.6 }), [-44, -24, 24, 44].map((x) => fig.solid(ell(x, -41 + x * x * 0.0053, 3.6), x % 44 ? "teal" : "red", { depth: 1.6 })).join(""));
  const hood = twin([0, -104], [-13, -100], [-20, -82], [-14, -62], [-7, -44], [0, -40]);
  // The cobra hangs from the band and moves with it. Its stripes shrink from 12 to 6.6 on each
  // side as the hood narrows downwards.
  fig.part("cobra", { pivot: [0, -42], parent: "band" }, fig.solid(hood, "gold", { depth: 3.2, on: [-84, -75, -66, -57].map((y, i) => line(`M${-12 + i * 1.8} ${y}L${12 - i * 1.8} ${y}`, "#2A5FC4", 4.4)).join("") }), fig.solid(ell(0, -98, 10.5, 9), "gold", { depth: 2.4 }), flat(ell(-4.4, -99, 2.2, 2.8), "#C2203A"), flat(ell(4.4, -99, 2.2, 2.8), "#C2203A"));
  return fig;
}

function fullmoon() {
  const fig = new Figure("fullmoon", "Full moon head");
  // The gradient starts at 0.6 of the radius, about 67, and fades to nothing at 112. It is added
  // before the head, so the moon covers its bright middle.
  fig.part("halo", { parent: "head" }, flat(ell(0, 0, 112), fig.radial("halo", [[0.6, "#FFF6C0", 0.95], [0.72, "#FFE89A", 0.55], [1, "#FFE89A", 0]])));
  // The lighter ellipse is smaller and moved down and right, so the darker one shows as a shaded
  // edge at the upper left. For r 10 the move is 1.2 and 1.6.
  const crater = (x, y, r) => flat(ell(x, y, r, r * 0.86), "#E8B356", 0.5) + flat(ell(x + r * 0.12, y + r * 0.16, r * 0.82, r * 0.66), "#FFE9A0", 0.75);
  fig.part("head", {}, ball(fig, "moon", crater(-50, -36, 10) + crater(44, -50, 14) + crater(62, -22, 6) + crater(-58, 40, 12) + crater(34, 60, 9) + crater(-20, -64, 6) + cheeks(fig, 16, 48, 14), [[0, "#FFFBDC"], [0.55, "#FFF2B4"], [0.85, "#FFE08A"], [1, "#F5BE58"]]));
  pallor(fig);
  light(fig, "moon", 0.8);
  eyes(fig, { x: 25, y: -10, rx: 19, ry: 21, px: 14, py: 17, skin: "moon", under: "#B8742A", lash: "#8A4A1C", colours: ["#6C5AC8", "#2A2668", "#12123F"], dead: "ghost", cross: 9 });
  // The clip cuts the lid straight at y -14 and the lash line runs along that cut, so the two
  // heights must stay equal. part() returns the figure, which lets the dead look be chained on in
  // the same slot.
  pair((side, s) => fig.part(`dream-${side}`, { pivot: [s * 25, -10], parent: `eye-${side}` , slot: `dream-${side}` }, fig.clip(`M${s * 25 - 26} -40L${s * 25 + 26} -40L${s * 25 + 26} -14L${s * 25 - 26} -14Z`, fig.solid(ell(s * 25, -10, 20, 22), "moon", { depth: 2.4 })), line(`M${s * 25 - 19} -14L${s * 25 + 19} -14`, "#8A4A1C", 4)).part(`dream-${side}-dead`, { pivot: [s * 25, -10], parent: `eye-${side}`, slot: `dream-${side}`, look: "dead" }, fold(fig, s * 25, -10, 19, 20)));
  brows(fig, "orange", { x: 27, y: -42, turn: -12, size: 0.7 });
  mouth(fig, 22, line("M-13 -2C-8 9 8 9 13 -2", "#8A3A2A", 5), 20);
  const cloud = (hue) => fig.solid(blob([-34, 12], [-38, 0], [-26, -8], [-16, -20], [2, -20], [10, -10], [24, -14], [38, -4], [36, 12], [10, 15]), hue, { depth: 3.4, shade: 0.45 });
  const curls = line("M-24 6C-30 2 -24 -6 -18 -2C-14 1 -17 6 -21 4M2 5C-8 2 -6 -11 4 -10C12 -9 12 0 5 1M20 6C15 2 20 -5 26 -2C30 1 27 6 23 4", "#8EB4E8", 2.8);
  fig.part("cloud-left", { pivot: [-50, 52], parent: "head" }, at(-54, 56, cloud("white") + curls, 0, 1.15));
  // The width scale is negative, so the right cloud is a smaller mirror image of the left.
  fig.part("cloud-right", { pivot: [64, 36], parent: "head" }, at(66, 40, cloud("white") + curls, 0, -0.78, 0.78));
  // Four petals are turned in quarter steps from 20 degrees, and the orange heart is drawn last to
  // cover where they join.
  const bloom = (x, y, s = 1) => at(x, y, [0, 90, 180, 270].map((a) => `<g transform="rotate(${a + 20})">${fig.solid(ell(0, -5.4, 4, 5), "gold", { depth: 1.6, shade: 0.5 })}</g>`).join("") + flat(ell(0, 0, 2.6), "#E8660E"), 0, s);
  const leaf = (t, x, y, s) => at(x, y, fig.solid(blob([0, 0, 1], [12, -10], [28, -9], [40, 0, 1], [26, 8], [12, 7]), "green", { depth: 2.4, on: line("M3 0L34 0", "#1B6B31", 1.8, 0.5) }), t, s);
  // The leaves fan out from about 30, -66 and the blossoms are painted after them, which hides
  // their stems.
  fig.part("sprig", { pivot: [30, -68], parent: "head" }, leaf(-52, 30, -66, 1.05), leaf(-2, 36, -66, 0.9), leaf(-112, 26, -66, 0.8), bloom(30, -70, 1.35), bloom(44, -62, 1.05), bloom(20, -80, 0.95));
  return fig;
}

function superadmin() {
  const fig = new Figure("superadmin", "Super manager head");
  // Added before the head, which covers the inner side of the earpiece.
  fig.part("headset", { pivot: [-76, 4], parent: "head" }, fig.solid(box(-96, -18, 26, 44, 12), "dark", { depth: 3.4 }), flat(box(-91, -8, 6, 24, 3), "#4CC35B"));
  fig.part("head", {}, ball(fig, "violet", flat(ell(0, -62, 11, 6.6), "#CFC2FF", 0.6) + flat(ell(-20, -58, 6, 4.2, -16), "#CFC2FF", 0.6) + cheeks(fig, 24, 52, 13)));
  pallor(fig);
  light(fig, "violet");
  eyes(fig, { x: 28, y: -9, rx: 17.5, ry: 18, px: 12, py: 14, skin: "violet", under: "#2E1C7A", lash: "#1B1048", dead: "ghost", cross: 9.5 });
  brows(fig, "plum", { x: 29, y: -39, turn: 10, size: 1.05 });
  const lens = blob([-28, -15], [0, -18], [27, -14], [27, 6], [14, 19], [-12, 19], [-27, 4]);
  const tint = fig.linear("lens", [[0, "#12123F"], [0.5, "#3A1E6E"], [0.8, "#E8558C"], [1, "#FFB04A"]]);
  // Each lens is laid down twice, gold at 1.12 and then tinted at 0.98 by 0.96, so a gold rim
  // remains. The glints are placed without s and slant the same way on both lenses. Extra markup
  // goes on top of everything.
  const glasses = (extra = "") => line("M-8 -12C-3 -16 3 -16 8 -12", "#FFC533", 6) + [-1, 1].map((s) => fig.solid(place(lens, s * 32, -8, 0, s * 1.12), "gold", { depth: 2.4 }) + fig.solid(place(lens, s * 32, -8, 0, s * 0.98, 0.96), "dark", { paint: tint, depth: 2, shade: 0.4, light: 0.3 }) + flat(place("M-17 -10L-6 -11L-14 9L-20 2Z", s * 32, -8), "#FFF", 0.55) + flat(place("M0 -11L4 -11L-5 11L-9 11Z", s * 32, -8), "#FFF", 0.4)).join("") + extra;
  fig.part("glasses", { pivot: [0, -10], parent: "head", slot: "glasses" }, glasses());
  // The glasses slide up by 34 and tip by -13, which brings the lenses to about y -41 and bares
  // the dead eyes at -9. The crack is passed in as extra markup so that it shifts and tilts with
  // them.
  fig.part("glasses-dead", { pivot: [0, -10], parent: "head", slot: "glasses", look: "dead" }, at(2, -34, glasses(line("M20 -24L30 -14L26 -4L40 6M30 -14L44 -18", "#FFF", 2.4, 0.9)), -13, 0.9));
  const smirk = "M-18 4C-4 8 14 4 26 -9C30 -11 33 -8 32 -3C28 14 12 22 -4 19C-14 17 -20 11 -21 7C-22 4 -20 3 -18 4Z";
  // The gold tooth is drawn after the clipped white row so that its shading and full outline stay
  // visible.
  mouth(fig, 34, flat(smirk, "#4A0E3A") + fig.clip(smirk, flat("M-22 0C-4 8 16 4 34 -14L34 1C18 15 -4 17 -20 12Z", "#FFF") + flat(ell(6, 22, 12, 6), "#FF6F8E")) + fig.solid("M13 3L21 -3L22 6L15 11Z", "gold", { depth: 1.4 }), 34);
  // It hangs from the headset and moves with it, but is added this late so that the arm passes in
  // front of the face.
  fig.part("microphone", { pivot: [-78, 22], parent: "headset" }, line("M-82 22C-78 48 -58 62 -36 60", "#232346", 5), fig.solid(ell(-34, 60, 9, 6.5, -8), "dark", { depth: 2 }), shine(-37, 58, 3, 1.6, -8, 0.5));
  const crown = "M-36 0L-43 -40L-20 -22L0 -50L20 -22L43 -40L36 0C20 7 -20 7 -36 0Z";
  // The crown is drawn upright around its own base, with a ball 2 above each point, and the whole
  // is then tilted by 10.
  fig.part("crown", { pivot: [8, -66], parent: "head" }, at(10, -62, fig.solid(crown, "gold", { depth: 4 }) + [[-43, -42, "red"], [0, -52, "sky"], [43, -42, "red"]].map(([x, y, h]) => fig.solid(ell(x, y, 6), h, { depth: 1.8 })).join("") + fig.solid(twin([0, -23], [-7, -13], [0, -3]), "red", { depth: 1.8 }) + flat(ell(-22, -8, 3.2), "#FFF4B8") + flat(ell(22, -8, 3.2), "#FFF4B8"), 10));
  return fig;
}

/**
 * The heads are called here, so all nine are built when the module loads, each on its own Figure.
 */
export default figures(HEAD_VIEW, doggie(), wukong(), mecha(), steelmecha(), zongzi(), bigeye(), pharaoh(), fullmoon(), superadmin());
