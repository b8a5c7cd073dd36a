// The name of the game: golden letters, the octopus is the "a" and holds the whole word.
import * as L from "./src/lib.mjs";
import { hero } from "./src/hero.mjs";
import { plane } from "./src/props.mjs";
import { tentacle } from "./src/tentacle.mjs";
const { g, at, circle, R: n } = L;

// Centre lines of the letters: baseline 0, x-height 124, ascender 186; `w` is how far the next letter stands off.
const LETTERS = [
  ["K", "M0 -182V0M96 -176L10 -84M38 -106L104 0", 150, -4, -6, "M-7 -176V-70M84 -176L52 -142"],
  ["e", "M6 -62H108C108 -100 88 -126 57 -126C24 -126 2 -98 2 -62C2 -24 26 0 60 0C80 0 96 -8 106 -22", 152, 3, 2, "M14 -98Q28 -126 58 -131"],
  ["l", "M0 -184V-30Q0 0 28 0", 72, -3, -4, "M-7 -178V-80"],
  ["v", "M0 -124L50 0L100 -124", 166, 3, 0, "M-5 -118L10 -78M92 -120L84 -100"],
  ["a", "", 206, 0, 0, ""],
  ["s", "M98 -104C88 -120 72 -126 54 -126C26 -126 8 -112 8 -92C8 -68 32 -66 54 -62C80 -57 102 -52 102 -31C102 -9 78 1 54 1C32 1 14 -6 4 -20", 156, -3, 2, "M12 -106Q28 -130 56 -131"],
  ["k", "M0 -184V0M88 -116L12 -46M38 -64L92 0", 0, 4, -6, "M-7 -178V-80M78 -114L56 -94"],
];
/**
 * Sum of the advances in the table, 994, with 92 for the last letter, whose own advance is 0
 * because nothing follows it. Change it together with the table, or the word is no longer centred.
 */
const WIDTH = 150 + 152 + 72 + 166 + 206 + 156 + 92;

/** The logo around its middle, about 1080 x 420 at scale 1. */
function logo(cx, cy, s = 1) {
  // Measured in the letter's own coordinates, not its bounding box, so a low letter and a tall one
  // have the same colour at the same height.
  const face = `<linearGradient id="lg-face" gradientUnits="userSpaceOnUse" x1="0" y1="-206" x2="0" y2="24"><stop offset="0" stop-color="#FFF6B8"/><stop offset=".4" stop-color="#FFD23F"/><stop offset="1" stop-color="#FF9416"/></linearGradient>`;
  const shine = `<linearGradient id="lg-in" gradientUnits="userSpaceOnUse" x1="0" y1="-206" x2="0" y2="24"><stop offset="0" stop-color="#FFFDE8"/><stop offset=".5" stop-color="#FFE268"/><stop offset="1" stop-color="#FFB02E"/></linearGradient>`;
  L.def("lg-face", face); L.def("lg-in", shine);
  // Draws a centre line as a thick rounded stroke. Mind the order of the last two arguments: down
  // first, then across.
  const stroke = (d, c, w, dy = 0, dx = 0) => `<path d="${d}" fill="none" stroke="${c}" stroke-width="${w}" stroke-linecap="round" stroke-linejoin="round"${dy || dx ? ` transform="translate(${dx} ${dy})"` : ""}/>`;
  let x = -WIDTH / 2, back = "", front = "", mid;
  for (const [name, d, w, turn, lift, light] of LETTERS) {
    const place = `translate(${n(x)} ${n(lift)}) rotate(${turn} 50 0)`;
    // This entry has no path. It only records where the head goes, x 43 + 58 = 101, and its
    // advance keeps the gap open. Without it mid stays unset and the unpacking below throws.
    if (name === "a") mid = [x + 58, -62];
    else {
      // Outlines are gathered apart from the faces, since a letter's wide border would otherwise
      // cover its left neighbour.
      back += `<g transform="${place}">${stroke(d, "#0C2747", 84, 7)}${stroke(d, "#0C2747", 74)}${stroke(d, "#1F6FB4", 62, 0)}</g>`;
      // Layers from bottom to top: two darker copies, 8 and 4 lower, for thickness, then the face,
      // a lighter core and the highlight. The suffix keeps the two K ids from differing only in
      // case.
      front += g(`letter-${name}${name === "k" ? "-2" : ""}`, stroke(d, "#B85C00", 42, 8) + stroke(d, "#D97A06", 42, 4) + stroke(d, "url(#lg-face)", 42) + stroke(d, "url(#lg-in)", 25, -3, -1) + stroke(light, "#FFFFFF", 8, 0), place, `data-pivot="50 0"`);
    }
    x += w;
  }
  const [hx, hy] = mid;
  // Points are offsets from the head's centre, so the arms follow it. The first one is also the
  // pivot. Options come last and can override the defaults.
  const arm = (id, points, o) => tentacle(id, points.map(([a, b]) => [hx + a, hy + b]), { edge: 22, extra: `data-pivot="${n(hx + points[0][0])} ${n(hy + points[0][1])}"`, ...o });
  const left = arm("tentacle-left", [[-20, 50], [-62, 112], [-170, 134], [-320, 118], [-450, 132], [-556, 126], [-604, 76], [-578, 34], [-540, 44], [-540, 74], [-560, 76]], { root: 29, tip: 7, side: -1 });
  // the stem of the letter: up over the shoulder, down beside the head and away below the rest of the word
  const stem = arm("tentacle-stem", [[20, -40], [66, -82], [104, -58], [106, 10], [122, 84], [200, 124], [300, 116], [388, 124], [440, 82], [420, 40], [384, 48], [384, 76], [402, 78]], { root: 25, tip: 7, side: 1 });
  const up = arm("tentacle-up", [[-30, -40], [-66, -96], [-40, -150], [22, -160], [56, -196], [30, -232], [-8, -216], [-2, -190]], { root: 23, tip: 7, side: 1 });
  // The raised arm goes behind the letters, the other two in front, and the head last to cover the
  // roots. The extra 64 moves the baseline down, as most of the drawing rises above it.
  return g("logo", g("outline", back) + plane(hx + 30, hy - 276, 1.25, "plane", -9) + up + g("letters", front) + left + stem + g("letter-a", circle(hx, hy + 4, 88, "#0C2747") + hero(hx, hy, 0, { headOnly: 80, id: "logo-head" }), "", `data-pivot="${n(hx)} ${n(hy)}"`), at(cx, cy + 64 * s, s));
}

// Has to run before logo(), which registers its gradients while drawing.
L.begin();
export default { logo: L.doc(1180, 540, logo(590, 330)) };
