// Birds as machines.
import { Machine, cog, seam } from "./src/machine.mjs";
import { beak, cheeks } from "../tentacles/src/bits.mjs";
import { blob, box, ell, poly, sym } from "../tentacles/src/shape.mjs";
import { fill, group, line, mirror, shine } from "../tentacles/src/paint.mjs";
import { costumes } from "./src/costumes.mjs";

/**
 * Builds two bird costumes, each method dressing one `Machine` and returning it. The map handed to
 * `costumes` ties each method's name to the base figure it dresses. A method sets colours and
 * rings, then adds named parts through `end`. The drawing helpers give strings joined with +, and
 * within one string later pieces paint over earlier ones. Parts given an `at` are drawn around
 * their own origin, the rest in the coordinates of the head.
 */
export default costumes({ mechachicken: "chicken", mechapenguin: "penguin" }, {
  // A tin toy: wind it up and it lays.
  mechachicken() {
    const f = new Machine("mechachicken", { scale: 0.92 });
    f.cup = ["gold", "#FF8F7A"];
    f.root().rings(() => f.hoop("mint", { inner: "" }), { gem: "red", core: "copper" });
    f.end("comb", [0, -66], f.metal(cog(0, -4, 27, 11, 0.26), "racing", 4) + f.puff(ell(0, -8, 10), "gold", 2.5), { at: [0, -68] });
    // The key is symmetric about y -34, so `mirror` works up and down here: q of -1 and 1 puts the
    // holes at y -44 and -24.
    const key = f.metal(blob([[30, -38], [44, -38], [50, -56], [64, -56], [66, -42], [58, -34], [66, -26], [64, -12], [50, -12], [44, -30], [30, -30]], 0.9), "gold", 3.5) + mirror((q) => fill(ell(57, -34 + q * 10, 4, 5), "#A84F06"));
    // The key comes first so that the body hides its stem, which starts at x 30. The cream fill
    // and the first seam share one curve; change both together.
    f.end("end", [0, 0], key + f.metal(blob(sym([[0, -75], [21, -70], [34, -52], [35, -28], [40, -2], [26, 6], [0, 9]]), 0.9), "mint", 7, { inner: fill("M-60 -12C-20 -2 20 -2 60 -12V30H-60Z", "#FFFBE8") + seam("M-60 -12C-20 -2 20 -2 60 -12", "#1A7480") + seam("M-40 -58C-14 -51 14 -51 40 -58", "#1A7480") })
      + f.rivets([[-27, -4], [-14, 0], [14, 0], [27, -4], [0, -61]]) + cheeks(25, -20, 6.5, 4.6) + shine(-15, -64, 7, 3, -28, 0.95));
    f.end("eyes", [0, -43], f.lenses(14.5, -43, 0.52, { rim: "gold" }));
    // Each wattle turns about its own top before it moves, so the tips splay outwards.
    f.end("wattles", [0, -20], mirror((q) => group(line("M0 -8V2", "#A84F06", 2.6) + f.puff(blob(sym([[0, -2], [5, 1], [6, 9], [9, 14], [0, 16]]), 0.9), "racing", 2.2) + f.puff(ell(0, 16.5, 3), "gold", 1), `translate(${q * 8} -13) rotate(${q * -10})`)));
    // The result of `beak` is dropped: it receives the figure and adds the part itself.
    beak(f, [0, -27], 1.05);
    return f;
  },

  // A refrigerator that feels the cold.
  mechapenguin() {
    const f = new Machine("mechapenguin", { scale: 0.92 });
    f.cup = ["chrome", "#7FE0F7"];
    f.root().rings(() => f.hoop("white"), { gem: "glass", core: "royal" });
    const flipper = blob([[0, -8], [16, -7], [31, 6], [38, 23], [25, 22], [8, 13], [-2, 8]]);
    // One drawing serves both sides. The flip wraps the rivet too, and q also moves the anchor to
    // x -14 or 14.
    for (const [id, q] of [["flipper-left", -1], ["flipper-right", 1]]) f.end(id, [q * 14, 4], group(f.metal(flipper, "fridge", 4, { inner: fill("M27 -20H60V40H18Z", "#FFF") }) + f.rivets([[11, 2]]), `scale(${q} 1)`), { at: [q * 14, 4] });
    const knit = (d) => line(d, "#FFD0C0", 2.2, { opacity: 0.7 });
    // The hanging end goes first so that the neck band covers its top.
    f.end("scarf", [0, 4], f.puff(poly([[8, 2], [24, 0], [32, 26], [16, 31]], 4), "red", 3, { inner: line("M12 19L34 13M15 27L35 21", "#FFF", 4) }) + f.puff(blob([[-25, -5], [25, -5], [29, 6], [23, 15], [0, 19], [-23, 15], [-29, 6]], 0.8), "red", 3.5, { inner: knit("M-22 -6L-16 18M-12 -6L-7 20M-2 -6L1 22M8 -6L9 20M18 -6L18 18") }));
    const ice = "M-42 -53H42V-47C36 -47 36 -38 32 -38C28 -38 29 -47 24 -47C20 -47 21 -43 18 -43C15 -43 16 -47 10 -47H-6C-12 -47 -10 -36 -15 -36C-20 -36 -19 -47 -24 -47C-29 -47 -28 -41 -32 -41C-36 -41 -36 -47 -42 -47Z";
    // The fish takes a list of seven radii, one per corner, where other outlines pass a single
    // number.
    f.end("end", [0, 0], f.metal(blob(sym([[0, -80], [22, -78], [35, -68], [38, -48], [38, -20], [33, -2], [18, 6], [0, 7]]), 0.9), "fridge", 6, { inner: fill(box(-30, -49, 60, 52, 17), "#FFF") + seam("M-50 -52H50", "#10508E", "#FFF", 2.4) + fill(ice, "#D4F6FF") + line(ice, "#8FDDF6", 1.4) })
      + f.puff(box(4, -67, 22, 7, 3.5), "chrome", 1.8) + f.puff(poly([[-25, -62], [-17, -68], [-9, -64], [-4, -68], [-4, -57], [-9, -61], [-17, -57]], [1, 5, 3, 1, 1, 3, 5]), "orange", 1.6) + fill(ell(-19, -63.5, 1.4), "#26264C") + cheeks(21, -21) + shine(-22, -74, 6, 2.4, -28, 0.9));
    f.end("eyes", [0, -38], f.eyes(13.5, -37, 0.56, { kind: "bead" }));
    beak(f, [0, -25], 0.95, ["orange", "red"]);
    return f;
  },
});
