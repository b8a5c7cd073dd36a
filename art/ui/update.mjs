// How a new version is fetched on each host: leave the game, then open it again. Two pictures for each, and their numbers.
import * as L from "./src/lib.mjs";
import { hand } from "./src/figures.mjs";
import { box, figureIn, icon, solid, sparkle } from "./src/props-social.mjs";
import { each, within } from "../src/pictures.mjs";
const { g, at, rect, circle, path, txt, lg, HUES, INK } = L;

const W = 290, H = 310;
const SKY = [[0, "#6CCBF4"], [0.6, "#CDEFFB"], [1, "#FFE9C2"]];
/**
 * Takes the middle of the spot, not a corner as rect does, so a ring can be given the same x and y
 * as the button it marks.
 */
const ring = (x, y, w, h, r) => rect(x - w / 2, y - h / 2, w, h, r, "none", 'stroke="#FFC533" stroke-width="6"');
/**
 * The gradient is named after its first colour without the hash: SKY gives up-6CCBF4, dusk gives
 * up-3E5FA8. Different stops that begin with the same colour would share a name.
 */
const phone = (screen, stops = SKY) => solid(box(-88, -130, 176, 260, 28), "night", { depth: 5 }) + rect(-78, -120, 156, 240, 20, lg(`up-${stops[0][1].slice(1)}`, stops)) + screen;
const bars = (x, y, w, c = "#9CC0E2") => rect(x, y, w, 9, 4.5, c) + rect(x, y + 17, w * 0.62, 8, 4, "#C9DDF2");
const game = (x, y, s) => icon("game_Icon", x, y, s);
const octopus = (y, s) => figureIn("heads/octohead", "plain", 0, y, s);
const finger = (x, y) => hand(x, y, 0.62, -28, "finger");

/** The host's own buttons over the game; the right one leaves it. */
const capsule = (leave) => rect(-2, -110, 72, 30, 15, "#fff") + [7, 15, 23].map((x, i) => circle(x, -95, i === 1 ? 4.4 : 3.2, INK)).join("") + path("M35 -104V-86", "none", 'stroke="#C9DDF2" stroke-width="2.500"') + leave + ring(52, -95, 42, 42, 20);
const target = circle(52, -95, 7, "none", `stroke="${INK}" stroke-width="3"`) + circle(52, -95, 2.4, INK);
const cross = path("M46 -101L58 -89M58 -101L46 -89", "none", `stroke="${INK}" stroke-width="4" stroke-linecap="round"`);

/** Running games side by side, as the phone shows them. */
const dusk = [[0, "#3E5FA8"], [1, "#7FA9DE"]];
/**
 * Only the white card is placed by x and y; what is inside must bring its own position. So shown
 * draws both around 0, 0 and moves them together, while neighbours works out the place of its bars
 * itself.
 */
const running = (x, y, w, h, inside) => rect(x - w / 2, y - h / 2, w, h, 14, "#fff") + inside;
const shown = (y, s = 1) => g("", running(0, 0, 92, 130, rect(-40, -59, 80, 118, 10, lg("up-card", SKY)) + octopus(0, 0.42)), at(0, y, s));
/**
 * These cards reach from 54 to 130 on either side of the middle, past the screen's edge at 78, so
 * they have to be drawn inside clip.
 */
const neighbours = [-1, 1].map((side) => running(side * 92, 16, 76, 112, bars(side * 92 - 28, -20, 50))).join("");
/**
 * The rectangle repeats the one of the screen in phone; the two must change together.
 */
const clip = (body) => `<clipPath id="up-screen"><rect x="-78" y="-120" width="156" height="240" rx="20"/></clipPath><g clip-path="url(#up-screen)">${body}</g>`;
const up = path("M0 -66V-104M-18 -88L0 -106L18 -88", "none", 'stroke="#FFC533" stroke-width="11" stroke-linecap="round" stroke-linejoin="round"');

/** Icons of other programs, pale so that the game's own stands out. */
const pale = ["#F7B9A8", "#B9E3A8", "#A8D4F7", "#F7DFA0", "#D3BDF2", "#A9E6DA", "#F3B6CF"];
/**
 * Cells are counted in rows of three, so taken 4 is the middle of the second row, at x 0 and 50
 * below top. The taken cell shows the game whatever its own value; a 0 elsewhere leaves a gap.
 */
const grid = (rows, top, taken) => rows.flatMap((row, r) => row.map((on, c) => [on, -48 + c * 48, top + r * 50, r * 3 + c])).map(([on, x, y, i]) => (i === taken ? game(x, y, 44) + ring(x, y, 54, 54, 17) : on ? rect(x - 18, y - 18, 36, 36, 11, pale[i % 7]) : "")).join("");
/**
 * It spans x 14 to 68, so its middle is 41: right2 puts its ring there, and right4 moves the
 * button by -41 to centre it.
 */
const open = (y) => rect(14, y - 15, 54, 30, 15, lg("up-open", [[0, HUES.green[0]], [1, HUES.green[2]]])) + path(`M36 ${y - 8}L49 ${y}L36 ${y + 8}Z`, "#fff", 'stroke="#fff" stroke-width="3" stroke-linejoin="round"');

/**
 * Pictures with the same number belong together: left leaves the game, right opens it again. They
 * are functions so that drawing can run each one between L.begin and L.doc.
 */
const STEPS = {
  left1: () => phone(octopus(24, 0.72) + capsule(target)) + finger(72, -74),
  right1: () => phone(clip(rect(-78, -120, 156, 116, 0, "#fff") + rect(-60, -104, 62, 9, 4.5, "#9CC0E2") + grid([[1, 1, 1]], -50, 0)) + [22, 62, 100].map((y) => circle(-50, y, 15, "#fff", 'opacity=".8"') + bars(-26, y - 12, 84, "#fff")).join("")) + finger(-36, -30),
  left2: () => phone(octopus(24, 0.72) + capsule(cross)) + finger(72, -74),
  // The game's row has a bar of 30 instead of 70; it ends at 10, just short of the button that
  // starts at 14.
  right2: () => phone([-78, -22, 34, 90].map((y, i) => rect(-68, y - 23, 136, 46, 14, "#fff") + (i === 1 ? game(-44, y, 38) : rect(-60, y - 16, 32, 32, 10, pale[i])) + bars(-20, y - 12, i === 1 ? 30 : 70)).join("") + open(-22) + ring(41, -22, 64, 40, 20)) + finger(52, -6),
  // The faint card, 40 lower and drawn first, shows where the solid one was pushed up from.
  left3: () => phone(clip(neighbours + g("", shown(52, 0.94), undefined, 'opacity=".3"') + shown(12)) + up, dusk) + finger(18, 62),
  right3: () => phone(grid([[1, 1, 1], [1, 1, 1], [1, 1, 0]], -74, 4) + rect(-68, 76, 136, 36, 16, "#fff", 'opacity=".55"')) + finger(14, -4),
  left4: () => phone(clip(neighbours + shown(-26)) + circle(0, 76, 18, "#fff") + path("M-7 69L7 83M7 69L-7 83", "none", `stroke="${INK}" stroke-width="5" stroke-linecap="round"`) + ring(0, 76, 50, 50, 25), dusk) + finger(16, 86),
  right4: () => phone(rect(-68, -108, 136, 30, 15, "#fff") + circle(-52, -94, 6, "none", `stroke="${INK}" stroke-width="3"`) + path("M-48 -89L-43 -84", "none", `stroke="${INK}" stroke-width="3" stroke-linecap="round"`) + rect(-68, -66, 136, 164, 20, "#fff") + game(0, -14, 78) + sparkle(-50, -42, 9) + sparkle(50, -30, 7) + rect(-36, 26, 72, 9, 4.5, "#9CC0E2") + g("", open(0), at(-41, 64)) + ring(0, 64, 66, 42, 21)) + finger(14, 76),
};

const drawing = (w, h, draw) => {
  L.begin();
  // Shapes are laid out around 0, 0, so the origin goes to the middle of the picture: 145, 155 for
  // a step.
  const body = g("", draw(), at(w / 2, h / 2));
  return L.doc(w, h, body);
};
const number = (value) => drawing(56, 58, () => circle(0, 2, 25, HUES.yellow[3]) + circle(0, 0, 25, lg("up-n", [[0, "#FFF0A0"], [0.5, "#FFC533"], [1, "#FFAE1C"]])) + txt(0, 1, value, 32, { stroke: HUES.yellow[4], sw: 5 }));

export default within("update", { ...each(STEPS, (draw) => drawing(W, H, draw)), 1: number(1), 2: number(2) });
