// The pieces of the workshop, cut by id: the window, the arm, the places on the rim, the light under a tentacle.
import * as L from "./src/lib.mjs";
import { cloud } from "./src/world.mjs";
import { arm, place, RING, sectorLight } from "./src/ring.mjs";
const { g, at, circle, lg, path } = L;

/**
 * Drawn around the middle of the glass, with the foot below it. The sky's stops at 0.6 and 0.601
 * lie so close that the colour changes at a sharp line, the horizon.
 */
const porthole = () => g("porthole", path("M-150 222H150L176 300Q178 312 166 312H-166Q-178 312 -176 300Z", "#6E3526", 'opacity=".35" transform="translate(0 8)"') + path("M-150 222H150L176 296Q178 308 166 308H-166Q-178 308 -176 296Z", lg("foot", [[0, "#2489C6"], [1, "#0E4A7B"]])) + path("M-172 292H172", "none", 'stroke="#8CE0FF" stroke-width="4" stroke-linecap="round" opacity=".6"') +
  circle(0, 6, RING.rim + 2, "#0B3C6F", 'opacity=".35"') + circle(0, 0, RING.rim, lg("ph", [[0, "#FFE9A8"], [0.5, "#FFC533"], [1, "#D07A00"]])) + circle(0, 0, RING.glass + 3, "#B96A00") + circle(0, 1, RING.glass, lg("ph-sky", [[0, "#63C6F0"], [0.6, "#FFE7BC"], [0.601, "#86D3EC"], [1, "#3A97C8"]])) + cloud(-110, -90, 0.75, 0.9) + cloud(118, -112, 0.65, 0.9) +
  circle(0, 0, RING.rim - 4, "none", `stroke="${lg("ph-rim", [[0, "#fff", 0.9], [0.3, "#fff", 0], [1, "#fff", 0.25]])}" stroke-width="4"`));

// Has to come before the pieces are drawn, and L.doc after them, as in a single picture.
L.begin();
const places = ["free", "add", "full", "swap", "aim", "loan"], lights = ["swap", "aim", "loan"];
/**
 * The kind is both what is drawn and the end of the id, as in place-free. Places stand 70 apart
 * from 740, so a seventh would be centred on the sheet's right edge at 1160; a fourth light, at
 * 1180, would lie outside it.
 */
const parts = g("window", porthole(), at(300, 300)) + g("arm", arm(), at(650, 20)) +
  places.map((kind, i) => g(`place-${kind}`, place(kind), at(740 + i * 70, 50))).join("") + lights.map((kind, i) => g(`light-${kind}`, sectorLight(kind), at(760 + i * 140, 380))).join("");
export default { "workshop-pieces": L.doc(1160, 640, L.rect(0, 0, 1160, 640, 0, "#3A7FA8") + parts) };
