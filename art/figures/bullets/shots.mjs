// The octopus's shots, pointing up with their middle at the origin, and the frog's tongue with its tip there.
import { Figure } from "../tentacles/src/figure.mjs";
import { blob, ell, poly, sym } from "../tentacles/src/shape.mjs";
import { fill, group, line, mirror, shine } from "../tentacles/src/paint.mjs";
import { dots } from "../tentacles/src/bits.mjs";
import { figures } from "../tentacles/src/figures.mjs";

/**
 * Wraps a drawer in a function that makes its own Figure when called. The drawer runs before the
 * part is added, with the Figure already there, since it asks that Figure for gradients, blurs and
 * shaded shapes.
 */
const picture = (name, draw) => () => {
  const f = new Figure(name);
  return f.part(name, [0, 0], draw(f));
};
/**
 * Builds a spine from its length and greatest half-width. With 48 and 6.5 the point is at y -24,
 * the widest place is 6.5 to each side at y 9.6, and the base is 3.9 to each side at y 24. The tip
 * colour starts at y -5.76 with a blurred edge and runs up to -40, which covers the point for
 * lengths under 80. Rings are painted over the tip colour, and the default adds none.
 */
const spine = (f, m, length, width, tip, rings = "") =>
  f.puff(blob([[-width * 0.6, length / 2], [-width, length * 0.2], [0, -length / 2], [width, length * 0.2], [width * 0.6, length / 2], [0, length / 2 + 2]], 0.6), m, 2.6, { inner: fill(`M-20 ${-length * 0.12}H20V-40H-20Z`, tip, { filter: f.blur(2) }) + rings })
  + shine(-width * 0.32, length * 0.12, 1.3, 7, 4, 0.75);

/**
 * Keys become the exported figure names. Every drawer returns one string in painting order, back
 * to front.
 */
const shots = {
  // An egg that is about to burst.
  bullet1001: (f) => {
    // Kept as one path because it is stroked twice and both strokes must run along the same line.
    const crack = "M-15 5L-8 -1L-3 6L3 -2L8 5L15 -1";
    // The wide, blurred orange stroke lies under the thin yellow one, so the crack seems to glow
    // from within. Both go in as inner, over the shell's colour and under the shine.
    return f.puff(blob(sym([[0, -23], [10, -16], [16.5, 3], [11, 17], [0, 21]]), 1), "cream", 5, { inner: line(crack, "#FF7A2E", 6, { opacity: 0.75, filter: f.blur(1.5) }) + line(crack, "#FFE14A", 2.6) + dots([[-6, -9, 2], [5, -13, 1.5], [7, 12, 2], [-7, 13, 1.6]], "#D98A72", 0.8) }) + shine(-6, -13, 2.6, 5, 24, 0.95);
  },
  // A drop of venom.
  bullet1002: (f) => f.puff(ell(-6, 19, 3), "green", 1.3) + f.puff(ell(5, 23, 2.2), "green", 1) + f.puff(blob([[0, -22], [11, -14], [13, -2], [7, 8], [4, 19], [0, 13], [-4, 17], [-7, 8], [-13, -2], [-11, -14]]), "green", 4) + fill(ell(4, -4, 2.8), "#E4FFB0", { opacity: 0.8 }) + shine(-5, -12, 2.6, 4.4, 30, 0.9),
  // The bee's sting, with wings: it finds its way.
  bullet1003: (f) => mirror((q) => fill(ell(q * 11, 9, 10, 5.5, q * 34), "#EAFBFF", { opacity: 0.9 }) + line(ell(q * 11, 9, 10, 5.5, q * 34), "#7CC4E8", 1.4)) + f.puff(poly([[-5, -2], [0, -25], [5, -2]], [1, 1, 1]), "dark", 1.8)
    + f.puff(blob(sym([[0, -8], [8, -4], [9.5, 7], [6, 18], [0, 21]])), "sun", 3, { inner: [2, 10, 18].map((y) => line(`M-12 ${y}C-4 ${y + 3} 4 ${y + 3} 12 ${y}`, "#3A2A48", 4)).join("") }) + shine(-4, 0, 1.4, 4, 10, 0.8),
  // A lump of frost; it turns as it flies.
  bullet1004: (f) => {
    // One arm pointing up, with two chevrons on it; star holds the angles that turn it into six.
    const flake = "M0 0V-19M-6 -18.5L0 -13L6 -18.5M-4.5 -11L0 -7L4.5 -11", star = [0, 60, 120, 180, 240, 300];
    // All the blue arms are drawn before any white one. Going arm by arm would lay the next arm's
    // wide blue stroke over the white already drawn near the middle. The ball at the end hides the
    // hub where the arms meet, and the halo fades to nothing at its rim so that no edge shows.
    return fill(ell(0, 0, 24), f.radial("cold", [[0, "#BFF3FF", 0.9], [0.6, "#8FE0FA", 0.5], [1, "#8FE0FA", 0]])) + star.map((t) => group(line(flake, "#2F8CD0", 5.6), `rotate(${t})`)).join("") + star.map((t) => group(line(flake, "#FFF", 2.6), `rotate(${t})`)).join("") + f.puff(ell(0, 0, 7.5), "glass", 2.2) + shine(-2.4, -2.8, 2.4, 1.8, -30, 0.95);
  },
  bullet1005: (f) => spine(f, "violet", 48, 6.5, "#E4D6FF"),
  // The ring's ends reach x 10 while the spine is at most 8 wide to a side, so it relies on being
  // cut to the outline.
  bullet1006: (f) => spine(f, "brown", 46, 8, "#FFE9BE", line("M-10 13C-4 16 4 16 10 13", "#401C1A", 2, { opacity: 0.5 })),
  // A dart that slows.
  bullet1008: (f) => f.puff(poly([[-4, 4], [-14, 23], [-4, 18], [0, 23], [4, 18], [14, 23], [4, 4]], 2), "royal", 2.4) + line("M0 -8V16", "#E4FBFF", 5) + f.puff(poly([[0, -25], [11, -4], [0, 4], [-11, -4]], [1.5, 3, 3, 3]), "glass", 3) + fill(poly([[0, -21], [-8, -5], [0, -2]], 1), "#FFF", { opacity: 0.7 }),
  // A golden bolt.
  bullet1009: (f) => fill(ell(0, 2, 17, 25), f.radial("gleam", [[0, "#FFF6B0", 0.95], [0.55, "#FFD84A", 0.5], [1, "#FFB42E", 0]])) + f.puff(blob(sym([[0, -22], [7, -15], [8.5, 0], [5, 14], [0, 22]])), "gold", 3) + fill(blob(sym([[0, -16], [3.6, -8], [3, 4], [0, 12]])), "#FFFDE6", { opacity: 0.9 }),
  // A shell that hunts.
  bullet1010: (f) => f.puff(blob([[-6, 14], [0, 12], [6, 14], [4, 21], [0, 29], [-4, 21]]), "orange", 2) + fill(blob([[-2.5, 15], [2.5, 15], [0, 23]]), "#FFF3A0")
    + mirror((q) => f.puff(poly([[q * 6, 2], [q * 16, 11], [q * 15, 20], [q * 5, 14]], 2.5), "royal", 2)) + f.puff(blob(sym([[0, -25], [8, -17], [10, -4], [8, 13], [0, 16]])), "white", 3.5, { inner: fill("M-14 -34H14V-10C4 -7 -4 -7 -14 -10Z", "#F04B4B") + fill("M-14 9C-4 12 4 12 14 9V20H-14Z", "#F04B4B") }) + f.puff(ell(0, 1, 4.6), "glass", 1.5) + shine(-4.4, -14, 1.6, 4.6, 18, 0.8),
};

/**
 * Entries after the spread would replace a shot of the same name. Those from shots are wrapped
 * here, so their drawers stay plain functions from a Figure to a string.
 */
export default figures({
  ...Object.fromEntries(Object.entries(shots).map(([name, draw]) => [name, picture(name, draw)])),

  // Only the stem below the tip is stretched.
  frogtongue: picture("frogtongue", (f) => f.puff(poly([[-6, 4], [-7.5, 300], [7.5, 300], [6, 4]], 1), "pink", 3, { paint: "#FF86B0", inner: line("M1 24V299", "#E85590", 2.2, { opacity: 0.55 }) }) + f.puff(blob([[0, -17], [12, -13], [17, -1], [13, 10], [7, 17], [0, 19], [-7, 17], [-13, 10], [-17, -1], [-12, -13]]), "pink", 4.5) + shine(-6, -9, 5, 3, -32, 0.9)),

  // Built by hand because it has several moving parts. They are added from back to front, and the
  // glow, wings and tail name body as their parent before body itself has been added.
  firefly_bullet() {
    const f = new Figure("firefly_bullet");
    // The pivot is the centre of the ellipse, so the glow can swell in place.
    f.part("glow", [0, 10], fill(ell(0, 10, 30), f.radial("halo", [[0, "#F4FF9A", 0.95], [0.45, "#DFFF5A", 0.55], [1, "#C8FF3C", 0]])), { parent: "body" });
    // Each wing's pivot is at its root, x -5 or 5, and not at the ellipse's centre 17 out, so the
    // wing beats from the body.
    for (const [id, q] of [["wing-left", -1], ["wing-right", 1]]) f.part(id, [q * 5, -3], fill(ell(q * 17, 1, 14, 6.5, q * 20), "#EAFBFF", { opacity: 0.92 }) + line(ell(q * 17, 1, 14, 6.5, q * 20), "#7CC4E8", 1.4), { parent: "body" });
    // The tail begins at y 0 and the red collar of the body reaches down to 7, which covers the
    // joint when the tail swings.
    f.part("tail", [0, 4], f.puff(blob(sym([[0, 0], [10, 4], [10.5, 14], [6, 23], [0, 26]])), "glow", 3, { shade: 0.4, inner: [9, 16].map((y) => line(`M-12 ${y}C-4 ${y + 3} 4 ${y + 3} 12 ${y}`, "#7CB41C", 1.8, { opacity: 0.6 })).join("") }) + shine(-4, 10, 1.6, 3.6, 16, 0.95), { parent: "body" });
    // The antennae start at y -20, inside the head, whose top is at -23, and are drawn before it
    // so that their lower ends are hidden.
    f.part("body", [0, 0], mirror((q) => line(`M${q * 4} -20L${q * 9} -27`, "#3F3F72", 2.4) + f.puff(ell(q * 10, -28, 2.6), "red", 1)) + f.puff(blob([[-9, -5], [9, -5], [10, 3], [0, 7], [-10, 3]]), "red", 2) + f.puff(ell(0, -12, 12, 11), "dark", 3.2) + line("M-3 -6C-1 -4 1 -4 3 -6", "#F4FF9A", 1.6));
    // The glint is moved by -1 on both sides instead of by q, giving x -6 and 4, so the light
    // falls from the same side in both eyes.
    f.part("eyes", [0, -13], mirror((q) => fill(ell(q * 5.4, -13.5, 5, 5.8), "#FFF") + fill(ell(q * 5, -13.5, 3.2, 4), "#1E2350") + fill(ell(q * 5 - 1, -15, 1.3), "#FFF")), { parent: "body" });
    return f;
  },
});
