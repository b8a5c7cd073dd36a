// Animals of the water. End pieces are drawn around their joint, pointing up (negative y).
import { Tentacle } from "./src/figure.mjs";
import { blob, box, ell, poly, sym } from "./src/shape.mjs";
import { fill, group, line, mirror, shine } from "./src/paint.mjs";
import { cheeks, dots, rows, teeth } from "./src/bits.mjs";
import { figures } from "./src/figures.mjs";

export default figures({
  turtle() {
    const f = new Tentacle("turtle", { joints: [0, 34, 48, 60], scale: 1.1 });
    f.root().neck("lime", { gem: "teal" });
    // The foot is drawn once, pointing up from 0 0. Its place and its turn, the third number, both
    // come from `at`.
    for (const [id, x, y, r] of [["foot-1", -34, -52, -52], ["foot-2", 34, -52, 52], ["foot-3", -34, -6, -125], ["foot-4", 34, -6, 125]]) f.end(id, [x, y], f.puff(ell(0, -9, 9.5, 15), "lime", 3.5), { at: [x, y, r] });
    // Eyes and smile are drawn into the face, not added as a part named eyes as in the other
    // figures here, so they move with it.
    f.end("face", [0, -66], f.puff(blob(sym([[0, -28], [14, -24], [19, -9], [13, 6], [0, 10]])), "lime", 4) + f.eyes(8, -13, 0.36) + line("M-5 -1C-2 2 2 2 5 -1", "#2F7A2A", 2.2), { at: [0, -67] });
    // The plate is a hexagon with corners to the left and right, stretched by 1.05 in height. With
    // radius 17 around 0 -45 it has corners at 17 -45 and near 8.5 -60.5. The seams of the shell
    // start just inside these corners and are painted first, so the plate hides their ends.
    const shell = (x, y, r) => poly([0, 60, 120, 180, 240, 300].map((a) => [x + r * Math.cos((a * Math.PI) / 180), y + r * 1.05 * Math.sin((a * Math.PI) / 180)]), 4);
    // The whole shell is moved down by 16, which brings its centre from -44 to -28, midway between
    // the feet at -52 and -6. Feet and face stand outside this group, so their numbers already
    // allow for the move.
    f.end("end", [0, 0], group(f.puff(ell(0, -44, 44, 45), "gold", 5) + fill(ell(1, -43, 37, 39), "#8A5A00", { opacity: 0.35 })
      + f.puff(ell(0, -45, 36, 37), "teal", 8, { shade: 0.8, light: 0.45, inner: line("M-14 -45H-40M14 -45H40M-8 -58L-22 -84M8 -58L22 -84M-8 -32L-22 -6M8 -32L22 -6", "#B8F5C0", 4, { opacity: 0.85 }) + fill(shell(0, -45, 17), "#46D3AC") + line(shell(0, -45, 17), "#B8F5C0", 4, { opacity: 0.9 }) }) + shine(-17, -67, 9, 4.5, -35, 0.75), "translate(0 16)"));
    return f;
  },

  snappingturtle() {
    const f = new Tentacle("snappingturtle", { joints: [0, 34, 48, 60], width: [27, 19], scale: 1 });
    f.root().neck("olive", { gem: "orange", studs: true });
    for (const [id, q] of [["foot-left", -1], ["foot-right", 1]]) f.end(id, [q * 34, -30], group(f.puff(blob([[-6, 8], [8, -11], [27, -20], [37, -9], [28, 8], [8, 16]]), "olive", 4) + teeth([[30, -20, 8, 11, 45], [37, -11, 8, 11, 78], [34, 1, 8, 11, 110]], "#FFF3D0"), `scale(${q} 1)`), { at: [q * 32, -26] });
    // The jaw hangs on the head, so it follows when the head turns and adds its own movement. The
    // head itself is added in the next call.
    f.end("jaw", [18, -64], fill(blob([[-2, -58], [-6, -90], [4, -112], [20, -104], [22, -70]]), "#8A1238") + f.puff(blob([[8, -66], [6, -84], [11, -96], [18, -82], [17, -66]]), "pink", 3)
      + f.puff(blob([[2, -50], [14, -68], [19, -88], [18, -106], [25, -122], [36, -112], [41, -90], [38, -68], [24, -48]]), "olive", 5, { inner: fill(blob([[10, -140], [50, -140], [44, -104], [28, -100], [12, -104]]), "#FFE9A8", { filter: f.blur(2.5) }) }), { turn: 10, parent: "head" });
    f.end("head", [0, -56], f.puff(blob([[-18, -44], [-32, -60], [-42, -82], [-40, -108], [-26, -128], [-4, -139], [14, -138], [21, -126], [10, -120], [4, -108], [6, -92], [14, -76], [27, -62], [22, -44]]), "olive", 7, { inner: fill(blob([[-30, -150], [30, -150], [28, -120], [6, -114], [-8, -122], [-22, -124]]), "#FFE9A8", { opacity: 0.95, filter: f.blur(3) }) + dots([[-26, -66, 4.5], [-12, -60, 3.4], [-35, -84, 3.4], [0, -70, 3]], "#5A6628", 0.7) }) + shine(-33, -104, 2.6, 7, 14, 0.5));
    f.end("eyes", [-14, -94], group(f.eye("fire"), "translate(-14 -94) rotate(10) scale(.56)") + group(f.puff(blob([[-19, 3], [-11, -9], [6, -9], [19, 5], [4, 1]]), "olive", 2.2, { paint: "#57622A" }), "translate(-15 -105) rotate(18)"), { parent: "head" });
    // The spike is scaled and turned around its own origin before it moves to x y, so x y is where
    // its foot sits whatever its size.
    const spike = (x, y, t, s = 1) => group(f.puff(poly([[-10, 6], [0, -15], [10, 6]], 2.5), "tan", 3), `translate(${x} ${y}) rotate(${t}) scale(${s})`);
    // Six spikes come before the shell, which covers their feet: the one at 45 -16 reaches about
    // 60, some 14 beyond the rim at 46. The other three come after it and stand on top.
    f.end("end", [0, 0], [[-45, -16, -88], [-41, -38, -58], [41, -38, 58], [45, -16, 88], [-36, 5, -122], [36, 5, 122]].map((s) => spike(...s)).join("")
      + f.puff(ell(0, -20, 46, 38), "brown", 6, { inner: line("M-14 -20H-50M14 -20H50M-9 -34L-24 -62M9 -34L24 -62M-9 -6L-24 22M9 -6L24 22", "#D9A066", 3.6, { opacity: 0.8 }) + fill(poly([[-17, -20], [-9, -35], [9, -35], [17, -20], [9, -5], [-9, -5]], 4), "#B87444") })
      + [[0, -16, 0, 1.1], [-28, -16, -20, 0.85], [28, -16, 20, 0.85]].map((s) => spike(...s)).join("") + shine(-22, -45, 9, 3.6, -32, 0.5));
    return f;
  },

  frog() {
    const f = new Tentacle("frog", { joints: [0, 34, 52, 68], width: [27, 19], scale: 1.18 });
    f.root().neck("green", { gem: "pink", studs: true, deco: fill("M4 20L2 -200H30L40 20Z", "#F4FBB0", { opacity: 0.55, filter: f.blur(2.5) }) + dots([[-13, -46, 3.6], [-4, -56, 3], [-12, -66, 3.4]], "#2F9A3C") });
    // The corners lie at -32, and the curve sags to -23.75 in the middle, since its control points
    // at -21 pull it only three quarters of the way.
    const lip = "M-31 -32C-16 -21 16 -21 31 -32";
    f.end("end", [0, 0], f.puff(blob([[-41, -30], [-38, -50], [-37, -72], [-20, -80], [-8, -66], [0, -62], [8, -66], [20, -80], [37, -72], [38, -50], [41, -30], [34, -9], [15, 6], [0, 9], [-15, 6], [-34, -9]]), "green", 7, { inner: fill(blob([[-50, -30], [-25, -30], [0, -24], [25, -30], [50, -30], [40, 20], [0, 26], [-40, 20]]), "#FBF3A0") }) + mirror((q) => fill(ell(q * 4, -45, 1.8), "#0E6440")) + cheeks(29, -21) + shine(-2, -58, 6, 2, 0, 0.4));
    f.end("mouth", [0, -28], line(lip, "#0E6440", 4), { slot: "mouth" });
    // This part shares the slot of the closed mouth but has a look of its own. The lip is raised
    // by editing the path text: -32 becomes -34 and -21 becomes -25, so its middle rises to
    // -27.25, on the upper edge of the dark mouth. If lip gets other heights, these patterns find
    // nothing and the line stays where it was, without an error.
    f.end("mouth-open", [0, -28], fill(blob([[-32, -34], [0, -27], [32, -34], [26, -10], [0, 0], [-26, -10]]), "#7A1233") + fill(ell(0, -8, 17, 7), "#FF6F8E") + line(lip.replace(/-32/g, "-34").replace(/-21/g, "-25"), "#0E6440", 3), { slot: "mouth", look: "open" });
    f.end("eyes", [0, -62], f.eyes(22, -62, 0.6));
    return f;
  },

  angler() {
    const f = new Tentacle("angler", { joints: [0, 34, 56, 76], scale: 0.96 });
    f.root().neck("violet", { gem: "glow", deco: dots([[-12, -46, 3.4], [-4, -56, 2.4], [-11, -66, 3], [-3, -76, 2.2]], "#7FE0F7", 0.9) });
    // Both cones of the light share this gradient, which starts at the lamp's centre, -118, and
    // has faded to nothing at -316, where the wide cone ends. Move the lamp and these numbers must
    // follow.
    const beam = f.vertical("beam", [[0, "#FFF6A0", 0.95], [0.5, "#FFF3A0", 0.6], [1, "#FFF0A0", 0]], -118, -316);
    f.end("light", [0, -118], fill("M-8 -118L-42 -316H42L8 -118Z", beam, { filter: f.blur(3) }) + fill("M-4 -118L-18 -300H18L4 -118Z", beam, { filter: f.blur(4) }), { slot: "light", look: "attack" });
    for (const [id, q] of [["fin-left", -1], ["fin-right", 1]]) f.end(id, [q * 34, -22], group(f.puff(poly([[-4, -10], [20, -24], [18, -12], [32, -8], [21, 2], [26, 14], [-4, 8]], 4), "pink", 3.5), `scale(${q} 1)`), { at: [q * 36, -22] });
    f.end("lure", [0, -62], line("M0 -56C-22 -82 -10 -104 0 -112", "#5238B8", 6) + line("M-2 -60C-20 -82 -11 -100 -2 -108", "#B9A6FF", 2, { opacity: 0.8 }));
    // The joint is the end of the lure's stalk at 0 -112, so the lamp swings from there and also
    // follows the lure. The halo comes first and stays behind the bulb.
    f.end("lamp", [0, -112], fill(ell(0, -118, 26), f.radial("halo", [[0, "#FFF8B0", 0.9], [0.5, "#FFEE7A", 0.45], [1, "#FFE680", 0]])) + f.puff(ell(0, -118, 11.5, 12.5), "sun", 3, { shade: 0.35 }) + shine(-3.5, -123, 3.4, 2.6, -30, 0.95), { parent: "lure" });
    // The upper teeth belong to the head. The two inner ones start 1.5 lower than the outer two,
    // because the mouth's upper edge sags towards the middle, but their tips end level at -9.
    f.end("end", [0, 0], f.puff(blob(sym([[0, -72], [26, -66], [43, -44], [45, -20], [32, 2], [14, 11], [0, 12]])), "violet", 8, { inner: dots([[-30, -50, 3], [30, -50, 3], [0, -62, 3.4], [-11, -65, 2], [11, -65, 2]], "#7FE0F7", 0.9) }) + fill(blob([[-35, -22], [0, -17], [35, -22], [27, 0], [0, 5], [-27, 0]]), "#4A0F3C") + [-22, -8, 8, 22].map((x, i) => fill(poly([[x - 5, -21 + (i % 3 ? 1.5 : 0)], [x, -9], [x + 5, -21 + (i % 3 ? 1.5 : 0)]], 1.2), "#FFF")).join(""));
    // The lower teeth stand at 0, 15 and 29 to either side, between the upper ones at 8 and 22, so
    // the two rows mesh when the jaw closes.
    f.end("jaw", [0, -4], f.puff(blob([[-39, -20], [-30, -11], [0, -5], [30, -11], [39, -20], [36, 0], [20, 13], [0, 17], [-20, 13], [-36, 0]]), "violet", 5) + teeth([[-29, -11, 8, 13, -8], [-15, -7, 9, 16], [0, -6, 8, 11], [15, -7, 9, 16], [29, -11, 8, 13, 8]]));
    f.end("eyes", [0, -40], f.eyes(19, -41, 0.58));
    return f;
  },

  sawshark() {
    const f = new Tentacle("sawshark", { joints: [0, 34, 56, 76], width: [26, 18], scale: 0.96 });
    f.root().neck("shark", { gem: "red", studs: true, deco: fill("M4 20L2 -200H30L40 20Z", "#FFF", { opacity: 0.8, filter: f.blur(2.5) }) });
    for (const [id, q] of [["fin-left", -1], ["fin-right", 1]]) f.end(id, [q * 26, 0], group(f.puff(blob([[0, -12], [18, -8], [40, 16], [24, 18], [2, 12]], 0.8), "shark", 4), `scale(${q} 1)`), { at: [q * 26, -8] });
    // The chain runs behind the bar: slide it by one tooth (14).
    const tooth = f.shared(f.puff(poly([[0, 8], [17, -3], [13, -10], [0, -7]], [1, 2, 2, 1]), "steel", 1.8));
    // Six teeth a side stand 14 apart, from -68 up to -138. That step must equal the slide of one
    // tooth, or the loop would jump. The teeth start 11 from the middle, behind a bar 16 to 18
    // wide on either side, and stick out to 28.
    f.end("chain", [0, -100], [0, 1, 2, 3, 4, 5].map((i) => mirror((q) => group(tooth, `translate(${q * 11} ${-68 - i * 14}) scale(${q} 1)`))).join(""));
    // The orange housing is painted last, over the foot of the bar.
    f.end("saw", [0, -56], f.puff(blob(sym([[0, -161], [10, -157], [16, -146], [17, -100], [18, -56], [0, -50]]), 0.8), "steel", 3.5, { inner: fill(box(-7, -144, 14, 90, 7), "#6C7DB0", { opacity: 0.5 }) }) + [-134, -114, -94].map((y) => fill(ell(0, y, 3.4), "#2B3468", { opacity: 0.65 }) + fill(ell(-0.6, y - 0.8, 2), "#E4ECFF")).join("") + shine(-11, -122, 1.8, 20, 1, 0.85)
      + f.puff(blob(sym([[0, -80], [18, -78], [23, -66], [20, -52], [0, -48]]), 0.9), "orange", 3.5));
    f.end("end", [0, 0], f.puff(blob(sym([[0, -74], [15, -70], [31, -53], [40, -32], [36, -12], [20, 6], [0, 12]])), "shark", 7, { inner: fill(blob(sym([[0, -26], [20, -25], [46, -20], [40, 24], [0, 30]])), "#FFF") }) + mirror((q) => fill(ell(q * 9, -60, 2.2, 3, q * 20), "#1B376E")) + shine(-18, -56, 3.4, 8, 36, 0.6));
    // Both rows of teeth are in this part and move together. The upper ones follow the curve of
    // the lip: their roots lie at -15.5 in the middle, -16.75 at 9 and -18 at 18, with the tips
    // level at -8.
    f.end("jaw", [0, -14], fill(blob([[-25, -20], [0, -15], [25, -20], [19, -2], [0, 4], [-19, -2]]), "#7A1233") + teeth([[-16, -1, 7, 8, -6], [-6, 1.5, 7, 8], [6, 1.5, 7, 8], [16, -1, 7, 8, 6]]) + [-18, -9, 0, 9, 18].map((x) => fill(poly([[x - 4.5, -18 + (1 - Math.abs(x) / 18) * 2.5], [x, -8], [x + 4.5, -18 + (1 - Math.abs(x) / 18) * 2.5]], 1), "#FFF")).join(""));
    f.end("eyes", [0, -36], f.eyes(21, -36, 0.52, { kind: "slit", turn: -12 }));
    f.end("brows", [0, -47], f.brows(21, -48, 20, "shark", { length: 13, width: 4.8, paint: "#234C86" }));
    return f;
  },

  narwhal() {
    const f = new Tentacle("narwhal", { joints: [0, 36, 60, 80], width: [27, 18], scale: 1.06 });
    f.root().neck("ice", { gem: "royal", studs: true, deco: fill("M2 20L1 -200H30L40 20Z", "#FFF", { opacity: 0.75, filter: f.blur(2.5) }) + dots([[-14, -50, 3.4], [-5, -62, 2.6], [-12, -72, 3]], "#1F62A8", 0.4) });
    for (const [id, q] of [["fin-left", -1], ["fin-right", 1]]) f.end(id, [q * 24, -6], group(f.puff(blob([[0, -6], [16, -8], [31, 2], [38, 17], [22, 17], [4, 9]]), "ice", 4), `scale(${q} 1)`), { at: [q * 24, -6] });
    // The stripes climb 12 while crossing the horn and follow one another every 13, so one ends
    // almost where the next begins and they read as a spiral. They are drawn wider than the horn,
    // 16 against 13 to either side, and start below 0 because its foot reaches down to 10.
    f.end("horn", [0, -66], f.puff(poly([[-13, 10], [0, -148], [13, 10]], [4, 1.5, 4]), "gold", 3.5, { inner: rows(-6, 156, 13, (y) => line(`M-16 ${-y}L16 ${-y - 12}`, "#D07F1E", 3.6, { opacity: 0.6 })) }) + shine(-3, -40, 1.4, 26, 2, 0.7), { at: [0, -66] });
    f.end("end", [0, 0], f.puff(blob(sym([[0, -72], [22, -67], [37, -46], [38, -22], [26, -2], [14, 9], [0, 12]])), "ice", 7, { inner: fill(blob(sym([[0, -26], [20, -24], [40, -30], [44, 10], [0, 24]])), "#FFF") + dots([[17, -58, 3.4], [25, -51, 2.2]], "#1F62A8", 0.45) }) + cheeks(27, -19) + line("M-9 -15C-4 -9 4 -9 9 -15", "#1F4E86", 3) + shine(-20, -56, 8, 3.6, -34, 0.85));
    f.end("eyes", [0, -36], f.eyes(18, -36, 0.54));
    f.end("brows", [0, -51], f.brows(19, -50, 14, "ice", { length: 11, width: 4.4, paint: "#2F7FC0" }));
    // The collar is 38 wide against the horn's 26 and lies across the place where the horn enters
    // the top of the head at -72.
    f.end("collar", [0, -64], f.puff(blob([[-17, -4], [17, -4], [19, 3], [0, 8], [-19, 3]], 0.8), "gold", 2.4), { at: [0, -68] });
    return f;
  },
});
