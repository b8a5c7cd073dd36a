// Claws as machines.
import { Machine, seam } from "./src/machine.mjs";
import { blob, ell, poly, tube } from "../tentacles/src/shape.mjs";
import { fill, group, line, shine } from "../tentacles/src/paint.mjs";
import { costumes } from "./src/costumes.mjs";

/**
 * Builds two claw costumes, each with a fixed `thumb` and a main `end` part on a jointed
 * `Machine`. Small local functions make the repeated pieces, such as pipes, hooks and hinges, and
 * their strings are joined into the parts. Order in a string is depth: jaws and pipes come before
 * the shell that hides their roots, while lamps, rivets and glints come last.
 */
export default costumes({ mechalobster: "lobster", mechacrab: "crab" }, {
  // A racing car: stripe, lucky number, exhaust pipes, jaws of steel.
  mechalobster() {
    const f = new Machine("mechalobster", { joints: [0, 34, 58, 80], scale: 0.84 });
    f.cup = ["chrome", "#FFD84A"];
    f.root().rings(() => f.hoop("racing", { inner: fill("M-9 -20H1V20H-9Z", "#FFF") }), { gem: "glass" });
    const steel = (d) => f.metal(d, "chrome", 3.5);
    // The steel teeth lie under the red shell and show only along its left edge. This part has an
    // `at`, so its points are relative to that anchor.
    f.end("thumb", [20, -30], steel(poly([[-4, 2], [-9, -10], [-3, -17], [-9, -26], [-1, -33], [-3, -43], [4, -50], [7, -66], [15, -58], [14, -20], [8, 2]], 2.5))
      + f.metal(blob([[2, 6], [4, -18], [8, -42], [12, -62], [21, -48], [25, -26], [20, -4], [10, 10]]), "racing", 5) + f.rivets([[13, -14], [15, -30]]) + f.lamp(8, 0, 5.5, "sun"), { at: [20, -30, 12] });
    // Drawn around its own origin so that it can be placed and tilted three times. The glowing
    // ellipse shares its centre with the larger dark one, which leaves a dark lip.
    const pipe = (x, y, t) => group(f.puff(tube([[14, 2], [-1, 0], [-8, -5], [-12, -14]], [7, 7, 7, 7.5]), "gold", 2.6) + fill(ell(-12.5, -15, 7.5, 4.5, -20), "#2C3974") + fill(ell(-12.5, -15, 4.5, 2.5, -20), "#FF9F2E"), `translate(${x} ${y}) rotate(${t})`);
    const palm = blob([[-13, 8], [-28, -10], [-42, -40], [-40, -74], [-22, -101], [4, -114], [16, -109], [4, -92], [-6, -74], [-8, -56], [0, -42], [24, -34], [29, -12], [13, 8]], 0.9);
    // Pipes and teeth precede the palm, which covers their inner ends. The last pipe starts at x
    // -25, behind the palm, and opens at about -51. The 8 is two ellipses: 0.6 separates their
    // outlines, and the 3.6 wide strokes close that gap.
    f.end("end", [0, 0], pipe(-34, -22, -14) + pipe(-40, -40, -8) + pipe(-39, -58, 0)
      + steel(poly([[19, -110], [9, -96], [12, -88], [3, -82], [8, -73], [0, -67], [6, -58], [-1, -50], [10, -38], [-12, -36], [-20, -70], [-4, -102]], 2))
      + f.metal(palm, "racing", 7, { inner: line("M0 18C-17 -8 -26 -38 -22 -66C-19 -88 -6 -102 12 -114", "#FFF", 9) + line("M8 18C-8 -8 -15.5 -38 -12.5 -64C-10 -80 0 -94 12 -104", "#FFF", 2.6) })
      + f.puff(ell(4, -18, 14.5), "white", 2.6) + line(ell(4, -22.6, 3.6, 3.8), "#26264C", 3.6) + line(ell(4, -13.6, 4.5, 4.6), "#26264C", 3.6) + shine(-33, -60, 2.6, 13, 6, 0.5));
    return f;
  },

  // A fairground grabber with a prize behind glass.
  mechacrab() {
    const f = new Machine("mechacrab", { joints: [0, 34, 58, 80], scale: 0.9 });
    f.cup = ["chrome", "#FF8FB8"];
    f.root().rings(() => f.hoop("chrome", { h: 5 }), { gem: "pink", core: "candy", step: 11 });
    // Golden hooks, hinged to the candy coloured pod.
    const hook = (points, r, tip) => f.metal(poly(points, r), "gold", 4.5, { inner: fill(`M-60 -120H60V${tip}H-60Z`, "#FFF") + seam(`M-60 ${tip}H60`, "#B85E00") });
    const hinge = (x, y) => f.metal(ell(x, y, 8.5), "chrome", 2.4) + fill(ell(x, y, 3.6), "#2C3974");
    // The last argument is the height where gold turns white, with a seam on the border. At -66
    // the point above it is 16 high, since the hook peaks at -82. The radii list needs one entry
    // per point; the teeth use 3 to stay sharp.
    f.end("thumb", [24, -24], hook([[10, -18], [20, -40], [10, -54], [17, -70], [25, -82], [40, -66], [46, -42], [40, -18], [26, -6]], [6, 8, 3, 3, 3, 10, 12, 10, 8], -66) + shine(37, -46, 2.6, 9, -6, 0.7) + hinge(27, -19), { turn: 14 });
    const window = fill(ell(-6, -23, 16.5), f.radial("window", [[0, "#BDF3FF"], [1, "#2E9FD6"]], 0.4, 0.3, 0.8));
    // Nothing clips the duck, so its points must stay near the glass. The corner at (5, -9) is
    // about 17.8 from the window's centre, still inside the gold rim's 20.5.
    const prize = f.puff(blob([[-16, -17], [-12, -13], [-1, -14], [7, -20], [5, -9], [-5, -5], [-15, -9]]), "sun", 2.4) + f.puff(ell(-8, -24, 7.5), "sun", 2.4) + f.puff(ell(-15, -22.5, 4, 2.4, -8), "orange", 1) + fill(ell(-9.5, -26, 2, 2.6), "#1E2350");
    // The glint follows the prize so that the glass seems to lie in front of it. Lamps alternate
    // by index, and `join` keeps commas out of the markup.
    f.end("end", [0, 0], hook([[-34, -16], [-46, -38], [-45, -62], [-32, -84], [-10, -95], [8, -92], [4, -78], [-8, -66], [-4, -58], [-14, -46], [-8, -26]], [8, 14, 14, 14, 12, 3, 3, 3, 3, 3, 8], -80) + shine(-37, -58, 3, 11, 10, 0.75)
      + f.metal(blob([[-14, 10], [-32, -3], [-37, -24], [-27, -43], [-6, -49], [12, -42], [29, -30], [33, -14], [25, 3], [10, 11]], 0.95), "candy", 7)
      + f.puff(ell(-6, -23, 20.5), "gold", 3) + window + prize + line("M-17 -27C-15 -33 -11 -36 -6 -37", "#FFF", 3, { opacity: 0.9 })
      + [[-31, -21], [-26, -3], [-10, 4], [7, 3], [20, -6], [23, -21]].map(([x, y], i) => f.lamp(x, y, 3.6, i % 2 ? "white" : "bulb", "")).join(""));
    return f;
  },
});
