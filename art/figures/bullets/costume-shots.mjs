// What the dressed tentacles shoot, pointing up with the middle at the origin, and the frog's plunger with its rim there.
import { Machine, bolt } from "../tentacle-skins/src/machine.mjs";
import { mooncake, zongzi } from "../tentacle-skins/src/food.mjs";
import { blob, box, ell, poly, sym } from "../tentacles/src/shape.mjs";
import { fill, group, line, mirror, shine } from "../tentacles/src/paint.mjs";
import { figures } from "../tentacles/src/figures.mjs";
import { each } from "../../src/pictures.mjs";

/**
 * Returns a function and draws nothing yet: the Machine is made when that function runs, so each
 * call starts from a fresh one. The drawer needs this same Machine, because gradients and shaded
 * shapes are asked of it while the markup is being built.
 */
const picture = (name, draw) => () => {
  const f = new Machine(name);
  // One part carries the whole picture, under the figure's own name and with its pivot at the
  // origin, the point the drawings are centred on.
  return f.part(name, [0, 0], draw(f));
};

/**
 * Each drawer returns one string, and what is added later paints over what came before, so glows,
 * wings and sticks stand first and shines last. Fills given as inner overshoot their shape, such
 * as the egg timer's, which reaches x 30 on a body 17 wide to a side, and count on being cut to
 * it. The mirror callbacks multiply x by q, so one drawing serves both sides. The plunger's stick
 * starts at y 10 while its bell reaches down to 18, so the joint stays covered.
 */
const pictures = {
  // An egg timer, seconds before it rings.
  bullet1001_mechachicken: (f) => f.metal(blob(sym([[0, -23], [10, -16], [17, 3], [12, 17], [0, 22]]), 1), "mint", 4.5, { inner: fill("M-30 9C-8 14 8 14 30 9V30H-30Z", "#FF5A4E") }) + f.puff(ell(0, 0, 11.5), "gold", 2) + fill(ell(0, 0, 8.6), "#FFF") + [0, 90, 180, 270].map((t) => group(line("M0 -6.6V-5.4", "#26264C", 1.6), `rotate(${t})`)).join("") + line("M0 0L3.6 -4.6", "#F04B4B", 2.6) + fill(ell(0, 0, 1.9), "#26264C") + shine(-6, -14, 2.4, 4, 28, 0.95),
  // A full battery.
  bullet1002_mechasnake: (f) => fill(ell(0, 0, 21, 26), f.radial("charge", [[0, "#E8FF6A", 0.9], [0.6, "#C6F04A", 0.45], [1, "#C6F04A", 0]])) + f.puff(box(-5.5, -24, 11, 9, 2.5), "gold", 1.8) + f.metal(box(-12, -18, 24, 39, 6), "lime", 3, { inner: fill("M-20 8H20V30H-20Z", "#32386A") }) + f.puff(bolt(0, -5, 1.15), "white", 1, { paint: "#FFF" }) + shine(-7.5, -8, 1.6, 6, 0, 0.8),
  // A little satellite full of venom.
  bullet1002_mechacobra: (f) => mirror((q) => line(`M${q * 5} 4L${q * 13} 24`, "#6C7DB0", 2.6)) + line("M0 6V25", "#6C7DB0", 2.6) + [[-13, 24], [13, 24], [0, 26]].map(([x, y]) => f.puff(ell(x, y, 2.6), "red", 1)).join("") + f.metal(ell(0, -7, 15.5), "gold", 3) + f.puff(ell(0, -7, 11), "green", 3) + fill(ell(4, -3, 2.6), "#E4FFB0", { opacity: 0.85 }) + shine(-4, -12, 4, 2.6, -35, 0.95),
  // The drawers from food.mjs get this shot's Machine and return markup like the others, so the
  // result can go straight into the part.
  bullet1002_dragonboat: (f) => zongzi(f),
  bullet1002_moonrabbit: (f) => mooncake(f),
  // A drill with a rotor on either side.
  bullet1003_mechabee: (f) => mirror((q) => fill(ell(q * 14, 5, 9.5, 4), "#C8F6FF") + line(ell(q * 14, 5, 9.5, 4), "#343E6C", 2) + line(`M${q * 8} 6.5L${q * 20} 3.5`, "#22BDF0", 2.2)) + f.metal(poly([[-7, -3], [0, -26], [7, -3]], [1, 1, 1]), "chrome", 2, { inner: line("M-9 -4L9 -9M-7 -11L7 -15M-5 -17L5 -20", "#37447E", 2) }) + f.metal(blob(sym([[0, -7], [8, -5], [9.5, 6], [7, 18], [0, 21]])), "sun", 2.6, { inner: fill("M-14 8H14V14H-14Z", "#26264C") }) + fill(ell(0, 2, 3.6), "#26264C") + fill(ell(0, 2, 2.2), "#F04B4B") + fill(ell(-0.8, 1.2, 0.9), "#FFF"),
  // A royal dart.
  bullet1003_mechaqueen: (f) => mirror((q) => fill(ell(q * 12, 9, 11, 6, q * 34), "#C9A4FF") + fill(ell(q * 14, 11, 7, 3, q * 34), "#FFB0D0") + line(ell(q * 12, 9, 11, 6, q * 34), "#F0957E", 2)) + f.metal(poly([[-5.5, 0], [0, -26], [5.5, 0]], 1), "gold", 1.8) + f.metal(blob(sym([[0, -5], [8, -3], [9.5, 8], [6, 19], [0, 22]])), "rose", 2.6) + f.puff(poly([[0, 0], [5.5, 8], [0, 16], [-5.5, 8]], 1), "violet", 1.6) + f.puff(poly([[-9, 1], [-10, -7], [-4, -3], [0, -9], [4, -3], [10, -7], [9, 1]], 1), "gold", 1.4),
  // An ice lolly; it turns as it flies.
  bullet1004_mechapenguin: (f) => f.puff(box(-3.6, 10, 7.2, 15, 3.4), "tan", 1.6) + f.puff(poly([[-13, 14], [-13, -12], [-8, -23], [3, -24], [5, -18], [10, -17], [13, -10], [13, 14]], [4, 8, 8, 3, 3, 3, 4, 4]), "fridge", 3.5, { inner: fill("M-20 -3C-8 2 8 -6 20 -1V30H-20Z", "#FF7FA8") + fill("M-20 7C-8 11 8 4 20 8V30H-20Z", "#FFE36A") }) + line("M-5 -11V7M5 -8V7", "#FFF", 2.6, { opacity: 0.6 }),
  // A screw.
  bullet1006_mechaporcupine: (f) => f.metal(poly([[-6, 14], [-6, -8], [0, -25], [6, -8], [6, 14]], [1, 4, 1, 4, 1]), "gold", 2, { inner: [-16, -10, -4, 2, 8].map((y) => line(`M-9 ${y + 2.5}L9 ${y - 2.5}`, "#B85E00", 2.2, { opacity: 0.8 })).join("") }) + f.metal(poly([[-12, 13], [12, 13], [9, 22], [-9, 22]], 3), "teal", 2) + shine(-6, 16, 2.6, 1.2, 0, 0.8),
  // A plunger: only the stick below the bell is stretched.
  frogtongue_mechafrog: (f) => f.metal(poly([[-5.5, 10], [-6.5, 300], [6.5, 300], [5.5, 10]], 1), "sun", 2.6, { paint: "#FFC533", inner: line("M2.5 30V299", "#F09A0A", 3, { opacity: 0.7 }) }) + f.puff(box(-8, 14, 16, 9, 3), "chrome", 2)
    + f.puff(blob([[-21, -13], [0, -16], [21, -13], [19, -4], [12, 4], [9, 16], [0, 18], [-9, 16], [-12, 4], [-19, -4]], 0.85), "red", 4) + f.puff(blob([[-23, -13], [-12, -17], [0, -18], [12, -17], [23, -13], [12, -8], [0, -7], [-12, -8]], 0.9), "red", 2) + fill(ell(0, -13, 15, 2.8), "#7A0C36") + shine(-9, -1, 2.2, 5, 26, 0.7),
};
/**
 * The callback receives the drawer first and the name second. That name serves as export key,
 * Machine name and part id at once, so renaming a key in pictures renames all three.
 */
export default figures(each(pictures, (draw, name) => picture(name, draw)));
