// What the two feasts are about.
import { blob, ell, poly } from "../../tentacles/src/shape.mjs";
import { fill, group, line, shine } from "../../tentacles/src/paint.mjs";
import "./machine.mjs"; // its materials

/** Rice in a leaf, tied with a red string. */
export const zongzi = (f) => f.puff(poly([[0, -24], [24, 18], [-24, 18]], [9, 8, 8]), "white", 4, { paint: "#FFFDF4" }) + f.puff(poly([[-17, 0], [0, 9], [17, 0], [26, 20], [-26, 20]], [2, 6, 2, 8, 8]), "green", 3.5, { inner: line("M-30 16L-4 0M30 16L4 0", "#B4F07A", 2, { opacity: 0.7 }) }) + line("M-22 11C-8 16 8 16 22 11", "#F04B4B", 3.4) + fill(ell(-5, -8, 1.8, 2.4), "#26264C") + fill(ell(5, -8, 1.8, 2.4), "#26264C") + line("M-2.5 -3.500C-1 -2 1 -2 2.5 -3.5", "#26264C", 1.4);
/** Pastry with a wavy rim and a flower. */
export const mooncake = (f) => {
  const rim = blob(Array.from({ length: 48 }, (_, i) => { const a = (i * Math.PI) / 24, r = 17.5 + 4.5 * Math.sqrt(Math.abs(Math.cos(a * 4))); return [Math.cos(a) * r, Math.sin(a) * r * 0.94 - 2.5]; }), 0.9);
  return group(f.puff(rim, "brown", 2), "translate(0 6)") + f.puff(rim, "baked", 4) + line(ell(0, -2.5, 13.6, 12.8), "#B05A14", 2.2, { opacity: 0.7 }) + [0, 90, 180, 270].map((t) => group(line("M0 -2.5C-6 -5 -4 -10 0 -10C4 -10 6 -5 0 -2.5", "#FFF0B8", 2.2), `translate(0 -2.5) rotate(${t})`)).join("") + shine(-11, -14, 4, 2.2, -40, 0.75);
};
