// What lies behind the screens, wide and high enough for every window: 1800 x 1000 around the 1334 x 750 of the mock-ups.
import * as L from "./src/lib.mjs";
import { beams, inside } from "./src/props.mjs";
import { behind } from "./src/room.mjs";
import { cloud, foam, sea, sky, skyline } from "./src/world.mjs";
import { each, within } from "../src/pictures.mjs";
const { g, at, rect, circle, path, lg, rg } = L;

/**
 * DX and DY are the margins that centre the mock-up: (1800 - 1334) / 2 = 233 and (1000 - 750) / 2
 * = 125. Coordinates taken from a mock-up need them added; bare ones are already in backdrop
 * space, such as 875, which is the mock-up's lower edge, 750 + 125.
 */
const W = 1800, H = 1000, DX = 233, DY = 125;
const clouds = (list) => g("clouds", list.map(([x, y, s, o]) => cloud(x + DX, y + DY, s, o)).join(""));
/**
 * The floor starts at 771 and is as tall as the whole picture, so its lower part falls outside and
 * is cut off. The joints between the boards lean 140 to the left on their way down.
 */
const floor = () => rect(0, 646 + DY, W, H, 0, lg("floor", [[0, "#F0B27C"], [0.1, "#D98F5C"], [0.4, "#A9623F"]])) + rect(0, 640 + DY, W, 10, 0, "#FFD9A8") +
  Array.from({ length: 11 }, (_, i) => path(`M${i * 190 + 60} ${650 + DY}L${i * 190 - 80} ${H}`, "none", 'stroke="#8E4F33" stroke-width="3" opacity=".35"')).join("");
/**
 * The panels start at -20 and follow every 120 up to 1780, so both edges are covered. They run the
 * full height, which is why the floor has to come after them.
 */
const room = (name, colours, panel) => rect(0, 0, W, H, 0, lg(name, colours)) + Array.from({ length: 16 }, (_, i) => panel(i * 120 - 20)).join("") + floor();

/** One of the waves at the quay. */
const swell = (x, y, height, edge) =>
  path(`M${x} ${y}q56 -${height} 112 0${"t112 0".repeat(17)}V1010H${x}Z`, lg("sea", [[0, "#1F7DB8"], [1, "#125A93"]]), `stroke="#7CCBEC" stroke-width="5" stroke-opacity="${edge}"`);
/**
 * Rows of x, y and width. Their y lies between 946 and 972, below the line of the nearer swell at
 * 934, so the glints stay on the water.
 */
const GLINTS = [[60, 958, 70], [250, 968, 110], [420, 946, 60], [640, 962, 90], [860, 950, 60], [1010, 970, 120], [1230, 954, 70], [1420, 966, 100], [1600, 948, 60], [1700, 972, 80]];

/**
 * The values are functions, so that nothing is drawn until `drawing` has called L.begin for that
 * one picture.
 */
const BACKDROPS = {
  // The sea comes last and begins at 695, a little above the 699 given to both skylines, so no gap
  // opens between town and water.
  home: () => sky(W, H, 690 + DX, 384 + DY, 560 + DY) +
    skyline(W, 574 + DY, 77, "#F3D3C4", "skyline-far", 210, "#FFE6C4") + skyline(W, 574 + DY, 11, "#D9A9B8", "skyline", 150) + sea(W, H, 570 + DY),
  login: () => {
    // The coast is drawn once and repeated by the two `<use>` elements, 1320 to either side, to
    // fill the margins beyond the mock-up. They find it by the name "coast", and they carry its
    // own shift along with theirs.
    const coast = inside("ui/login-coast", "coast");
    // Clouds may have negative mock-up coordinates, because the margins bring them into view:
    // -140, 130 becomes 93, 255. The glow comes last, so it lies over the town and the water too.
    return sky(W, H, 667 + DX, 330 + DY, 520 + DY) + clouds([[170, 190, 1.3], [1180, 210, 1.35], [330, 92, 0.7, 0.9], [1010, 84, 0.6, 0.9], [-140, 130, 1, 0.9], [1460, 100, 1.1, 0.9], [640, -60, 0.9, 0.7]]) +
      skyline(W, 556 + DY, 77, "#E6C3CC", "skyline", 130, "#FFE0C4") + g("coast", coast, at(DX, DY)) + [-1320, 1320].map((x) => `<use href="#coast" x="${x}"/>`).join("") + sea(W, H, 540 + DY) + foam(W, H, 572 + DY, "back-wave", 7, 180, 90) +
      g("glow", circle(667 + DX, 300 + DY, 420, rg("lgglow", [[0, "#FFFBE8", 0.75], [0.6, "#FFF3C4", 0.25], [1, "#FFF3C4", 0]], [0.5, 0.5, 0.5])));
  },
  workshop: () => room("wall", [[0, "#2F7FB9"], [0.5, "#4FA6D6"], [0.8, "#2F7FB9"]], (x) => rect(x, 0, 3, H, 0, "#0B3C6F", 'opacity=".1"')),
  "dressing-room": () => room("dr", [[0, "#7A5BC8"], [0.5, "#A98AE6"], [0.8, "#7A5BC8"]], (x) => rect(x, 0, 60, H, 0, "#FFFFFF", 'opacity=".06"')),
  // Wall and floor meet at 645, and the light strip, 8 high from 641, covers that seam.
  hall: () => rect(0, 0, W, H, 0, lg("h-wall", [[0, "#1C3F86"], [0.5, "#2E6FB8"], [0.7, "#3E93CC"]])) + beams(667 + DX, 330 + DY, 1150, 18, "#BFEFFF", 0.3) +
    rect(0, 520 + DY, W, H, 0, lg("h-floor", [[0, "#17477E"], [0.4, "#0D2A55"]])) + rect(0, 516 + DY, W, 8, 0, "#6FC4EE", 'opacity=".6"'),
  room: () => behind(W, H),
  // The ruins are set at 881, 6 below the top of the quay, which is drawn after them and hides
  // their feet. Their fading depends on the exact text that `skyline` puts out: replace changes
  // only the first match and, if that text changes, silently does nothing.
  result: () => rect(0, 0, W, H, 0, lg("rs", [[0, "#0B3C6F"], [0.6, "#1C7FB8"], [1, "#2FA0D4"]])) + skyline(W, 750 + DY + 6, 23, "#0E4A7F", "ruins", 110, "#1667A3").replace('opacity=".55"', 'opacity=".22"') +
    rect(0, 875, W, 30, 0, "#0E4A7F") + rect(0, 875, W, 6, 0, "#3C8FC6") + swell(-60, 906, 13, 0.55) + swell(-110, 934, 15, 0.35) +
    g("glints", GLINTS.map(([x, y, w]) => rect(x, y, w, 5, 2.5, "#7CCBEC")).join(""), "", 'opacity=".25"'),
};

/**
 * Takes a function instead of a finished body, because the body has to be made after L.begin and
 * before L.doc.
 */
const drawing = (width, height, draw) => {
  L.begin();
  const body = draw();
  return L.doc(width, height, body);
};
/** A wave that hides the foot of whatever stands in the water. */
const wave = (top) => drawing(W, H - top - DY + 30, () => g("", foam(W, H, top + DY, "front-wave", 9, 150, 40), at(0, -(top + DY - 30))));

// The empty disc of the prize wheel: sector 0 on top, the others follow clockwise.
const SECTORS = [["#FFF3C8", "#FFD45C"], ["#C9F3FF", "#5CC0F2"], ["#E9D3FF", "#B07CF2"], ["#DDFBC8", "#74D36C"]];
/**
 * The middle is 4 larger than the radius, which leaves room for the half of the white outline that
 * sticks out. The picture is 572 square.
 */
const R = 282, MIDDLE = 286;
/**
 * Point on the rim for an angle in degrees, clockwise from the top: 0 gives 0, -282, and 22.5
 * gives about 108, -261. The minus before the cosine is there because y grows downwards.
 */
const edge = (a) => `${L.R(R * Math.sin((a * Math.PI) / 180))} ${L.R(-R * Math.cos((a * Math.PI) / 180))}`;
/**
 * Eight sectors share four pairs of colours. Since 8 is a multiple of 4, sector 7 also differs
 * from its neighbour 0; another number of sectors could put two equal ones side by side.
 */
const disc = () => Array.from({ length: 8 }, (_, i) => { const [light, low] = SECTORS[i % 4];
  // Each sector is drawn at the top, from -22.5 to 22.5 degrees, and then turned into place:
  // sector 2 turns by 90 and points to the right.
  return g("", path(`M0 0L${edge(-22.5)}A${R} ${R} 0 0 1 ${edge(22.5)}Z`, rg(`sector${i % 4}`, [[0, light], [1, low]], [0.5, 0.9, 1]), 'stroke="#fff" stroke-width="4" stroke-linejoin="round"'), `rotate(${i * 45})`); }).join("");

/**
 * The waves are cut-outs with 30 of room above the water line for the crests. For home, 598 + 125
 * = 723 is moved up to 30, and the picture is 1000 - 598 - 125 + 30 = 307 high; whoever places it
 * must allow for those 30.
 */
export default within("backdrops", {
  ...each(BACKDROPS, (draw) => drawing(W, H, draw)),
  "home-wave": wave(598), "login-wave": wave(618),
  // for skies in which clouds drift
  cloud: drawing(220, 118, () => cloud(110, 106, 1.25)),
  "prize-disc": drawing(2 * MIDDLE, 2 * MIDDLE, () => g("", disc(), at(MIDDLE, MIDDLE))),
});
