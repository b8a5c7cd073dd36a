// Snakes as machines.
import { Machine, bolt, seam } from "./src/machine.mjs";
import { snakeHead } from "../tentacles/src/bits.mjs";
import { blob, box, ell, poly, sym } from "../tentacles/src/shape.mjs";
import { fill, group, line, mirror, shine } from "../tentacles/src/paint.mjs";
import { costumes } from "./src/costumes.mjs";

/**
 * Draws two snake costumes, a charging cable and a satellite, with the same checks on names and
 * pivots as the other costumes. Rings go along the neck first; then come the tongue and jaw, the
 * head over them, and the eyes and brows on top. The cobra's hood is added ahead of its tongue and
 * so lies furthest back of its end pieces.
 */
export default costumes({ mechasnake: "snake", mechacobra: "cobra" }, {
  // A charging cable; its tongue is the plug.
  mechasnake() {
    const f = new Machine("mechasnake", { scale: 0.86 });
    f.cup = ["lime", "#F4FFB0"];
    f.root().rings(() => f.hoop("black", { h: 4, inner: fill("M-30 -1H30V3H-30Z", "#A5DC3C", { opacity: 0 }) }), { gem: "lime", core: "lime", step: 8.5 });
    // The prongs are 6.4 wide, so q * 7 - 3.2 centres them on 7 and -7. They reach up to -27 while
    // the plug body, painted over their lower part, ends at -7: 20 units of gold stay visible.
    f.end("tongue", [0, -80], mirror((q) => f.puff(box(q * 7 - 3.2, -27, 6.4, 34, 3), "gold", 1.8)) + f.puff(box(-13, -7, 26, 14, 4), "black", 2), { at: [0, -84] });
    f.end("jaw", [0, -66], f.puff(blob(sym([[0, -26], [12, -24], [18, -8], [14, 8], [0, 12]])), "gun", 3), { at: [0, -64] });
    const head = blob(sym([[0, -88], [14, -86], [20, -74], [34, -60], [38, -38], [33, -18], [19, -4], [14, 9], [0, 12]]), 0.85);
    f.end("end", [0, 0], f.metal(head, "lime", 6, { inner: fill("M-60 -24C-30 -14 -14 -14 0 -10C14 -14 30 -14 60 -24V30H-60Z", "#F4FFE0") + seam("M-24 -71C-10 -65 10 -65 24 -71", "#2F7A2A") })
      + f.puff(blob(sym([[0, -60], [24, -60], [33, -50], [33, -36], [24, -27], [0, -26]]), 0.9), "black", 3.5) + f.puff(bolt(0, -8, 1.2), "orange", 1.4) + shine(-10, -78, 4.5, 2.4, -20, 0.9));
    // The eyes have to fit the black screen of the head, which is 33 wide to each side: the glow
    // ends at 16 + 10.5 = 26.5.
    f.end("eyes", [0, -46], mirror((q) => group(fill(ell(0, 0, 10.5, 9.5), "#D6FF4A", { opacity: 0.3 }) + fill(ell(0, 0, 8.6, 7.8), "#E8FF6A") + fill(ell(0, 0, 2.6, 6.4), "#1E2350") + fill(ell(-3.4, -3, 2), "#FFF"), `translate(${q * 16} -42)`)));
    f.end("brows", [0, -58], f.brows(19, -57, 16, "lime", { length: 14, width: 5, paint: "#7CC42C" }));
    return f;
  },

  // A satellite that spreads its solar panels.
  mechacobra() {
    const f = new Machine("mechacobra", { width: [25, 17], scale: 0.92 });
    f.cup = ["gold", "#8CF6FF"];
    f.root().rings(() => f.hoop("gold", { h: 5 }), { gem: "glass", core: "white" });
    const panel = (q) => {
      const d = poly([[12, -60], [50, -48], [57, -12], [46, 22], [14, 42]], [4, 8, 8, 8, 4]);
      // One outline serves twice: as the gold frame and, at 87%, as the blue cells inside it.
      // Scaling works from zero, not from the panel's middle, so the cells would slip out at the
      // inner side: 12 becomes 10.4. Moving them by 4 brings that corner to 14.4, and the outer
      // one at 57 lands on 53.6, which leaves a rim at both sides.
      return group(f.puff(d, "gold", 3) + group(f.puff(d, "royal", 4, { inner: line("M31 -70V50M45 -70V50M0 -31L70 -26M0 -8H70M0 15L70 12", "#9CE4FF", 2.4, { opacity: 0.9 }) + fill("M10 -70L30 -70L60 30H40Z", "#FFF", { opacity: 0.2 }) }), "translate(4 -1) scale(.87)"), `scale(${q} 1)`);
    };
    // The body comes after the panels and covers their inner edges, which start at x = 12 to 14.
    f.end("hood", [0, 10], mirror(panel) + f.metal(blob(sym([[0, -60], [15, -50], [19, -10], [16, 24], [11, 46], [0, 50]])), "white", 4, { inner: [-4, 8, 20, 32].map((y) => line(`M-13 ${y}C-5 ${y + 4} 5 ${y + 4} 13 ${y}`, "#FFC533", 5.5)).join("") }));
    f.end("tongue", [0, -80], line("M0 8V-12M0 -11L-8 -22M0 -11L8 -22", "#7181BE", 3.6) + mirror((q) => f.puff(ell(q * 9, -24, 4.6), "red", 1.4)), { at: [0, -84] });
    f.end("jaw", [0, -66], f.puff(blob(sym([[0, -26], [10, -23], [18, -8], [14, 8], [0, 12]])), "gold", 3), { at: [0, -64] });
    // The outline is the shared snakeHead, so a change there alters this costume too; the paint
    // and trimmings are set here.
    f.end("end", [0, 0], f.metal(snakeHead, "white", 7, { inner: fill("M-9 -100H9L6 -62H-6Z", "#FF7A2E") + seam("M-50 -22C-20 -10 20 -10 50 -22", "#5A5A9C") }) + f.rivets([[-13, -8], [13, -8], [0, -4]], "gold") + shine(-13, -70, 3, 6, 25, 0.9));
    f.end("eyes", [0, -46], f.lenses(19, -45, 0.5, { kind: "slit", rim: "gold", turn: -14 }));
    f.end("brows", [0, -58], f.brows(20, -58, 16, "orange", { length: 14, width: 5 }));
    return f;
  },
});
