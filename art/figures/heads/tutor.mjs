// The tutor: a young penguin in a captain's cap. 0,0 lies between the feet.
import { Figure, figures, HUES, ell, blob, twin, ribbon, flat, line, shine, at } from "./src/lib.mjs";
import { pupil, cheeks } from "./src/face.mjs";

// This adds a colour to the imported HUES object, so it has to run before the first `solid` call
// that asks for "down".
HUES.down = ["#D8E8FA", "#8FACD2", "#5E7DAC", "#2E4A7A"];
const fig = new Figure("tutor", "Tutor penguin");
/**
 * `s` is -1 or 1 and mirrors the x values only, so both feet share one outline.
 */
const foot = (s) => fig.solid(blob([s * 4, -6], [s * 8, -12], [s * 20, -12], [s * 32, -5], [s * 27, 1], [s * 17, 0], [s * 7, 1]), "orange", { depth: 2 });
fig.part("foot-left", { pivot: [-16, -10], parent: "body" }, foot(-1));
fig.part("foot-right", { pivot: [16, -10], parent: "body" }, foot(1));
// Drawn before the body, which then covers the shoulder end of the wing.
fig.part("wing-left", { pivot: [-36, -62], parent: "body" }, fig.solid(blob([-34, -70], [-52, -60], [-68, -34], [-66, -20], [-52, -24], [-34, -42]), "down", { depth: 3 }));
fig.part("body", { pivot: [0, -8] }, fig.solid(twin([0, -86], [-30, -80], [-49, -48], [-44, -16], [0, -5]), "down", { depth: 5, on: flat(twin([0, -80], [-24, -70], [-36, -40], [-28, -12], [0, -4]), "#FFF") + flat(ell(6, -14, 30, 14), "#C9DDF2", 0.5) }));
/**
 * This wing is raised, reaching up to y -116, while the left one hangs down to -20. The run of
 * points from (84, -116) to (92, -78) forms the feather tips.
 */
const wing = blob([32, -70], [52, -78], [72, -98], [84, -116], [94, -114], [95, -104], [102, -100], [99, -91], [101, -83], [92, -78], [76, -58], [54, -42], [36, -46]);
fig.part("wing-right", { pivot: [38, -58], parent: "body" }, fig.solid(wing, "down", { depth: 3.4, on: line("M92 -100L80 -86M96 -88L83 -76", "#3F5E90", 2.6, 0.5) }));
// The tail of the scarf comes before the scarf itself, so the knot at (18, -66) hides its upper
// edge.
fig.part("scarf-end", { pivot: [18, -64], parent: "body" }, fig.solid(blob([10, -66, 1], [27, -68, 1], [33, -36, 1], [23, -42, 1], [14, -34, 1]), "coral", { depth: 2.4 }), line("M18 -58L22 -47", "#FFD0B4", 2.4, 0.6));
const face = twin([0, -119], [-15, -130], [-37, -120], [-40, -98], [-26, -77], [0, -71]);
fig.part("head", { pivot: [0, -74], parent: "body" }, fig.solid(ell(0, -106, 49, 41), "down", { depth: 5.5, on: flat(face, "#FFF") + at(0, -92, cheeks(fig, 0, 30, 10)) }));
// The scarf hangs on the body but is drawn after the head, because the head reaches down to y -65
// and would otherwise cover it.
fig.part("scarf", { pivot: [0, -68], parent: "body" }, fig.solid(ribbon([-41, -78, 6], [-24, -68, 8], [0, -65, 8.6], [24, -68, 8], [41, -78, 6]), "coral", { depth: 3 }), fig.solid(ell(18, -66, 8.6, 8), "coral", { depth: 2.4 }));
for (const [side, x] of [["left", -18], ["right", 18]]) {
  // The three eye states share this pivot and slot; the spreads below add only a look.
  const o = { pivot: [x, -105], parent: "head", slot: `eye-${side}` };
  fig.part(`eye-${side}`, o, at(x, -105, pupil(fig, 10.5, 13)));
  // The control points lie below the ends, so the closed eye curves down. The happy eye has them
  // above and arches up.
  fig.part(`eye-${side}-blink`, { ...o, look: "blink" }, line(`M${x - 9} -105C${x - 5} -99 ${x + 5} -99 ${x + 9} -105`, "#1E2350", 4.4));
  fig.part(`eye-${side}-happy`, { ...o, look: "happy" }, line(`M${x - 9} -101C${x - 5} -112 ${x + 5} -112 ${x + 9} -101`, "#1E2350", 4.8));
}
// Drawn before the upper beak, which overlaps its top edge and leaves only the lower part showing.
fig.part("beak-low", { pivot: [0, -90], parent: "head" }, fig.solid(blob([-10, -92, 1], [10, -92, 1], [5, -81], [-5, -81]), "red", { depth: 1.8 }));
fig.part("beak", { pivot: [0, -93], parent: "head" }, fig.solid(blob([-15, -91], [-7, -99], [0, -101], [7, -99], [15, -91], [6, -88], [0, -85], [-6, -88]), "orange", { depth: 2.2 }));
const crown = twin([0, -177], [-30, -174], [-54, -160], [-48, -142], [0, -136]);
const band = blob([-43, -149, 1], [0, -157], [43, -149, 1], [45, -135, 1], [0, -143], [-45, -135, 1]);
/**
 * The upper edge repeats the band's lower edge one unit higher, -136 against -135 at the sides, so
 * the two overlap without a gap.
 */
const peak = blob([-45, -136, 1], [0, -144], [45, -136, 1], [34, -127], [0, -130], [-34, -127]);
const anchor = line("M0 -156L0 -146M-5 -150C-4 -145 4 -145 5 -150M-3 -153.5L3 -153.5", "#9C5200", 2.2);
// Later pieces cover earlier ones: crown, band, peak, badge, then the anchor, which is centred on
// the badge.
fig.part("cap", { pivot: [0, -138], parent: "head" }, fig.solid(crown, "white", { depth: 4.4, shade: 0.5 }), fig.solid(band, "sky", { depth: 2.4 }), fig.solid(peak, "night", { depth: 2.4 }), fig.solid(ell(0, -151, 11), "gold", { depth: 2.4 }), anchor, shine(-34, -163, 8, 4, -30, 0.9));
export default figures([-80, -190, 195, 200], fig);
