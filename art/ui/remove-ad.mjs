// No more advertisements: alone, or with shells on top.
import * as L from "./src/lib.mjs";
import { behind } from "./src/room.mjs";
import { beams, shells } from "./src/props.mjs";
import { halo, put, spark } from "./src/props-offers.mjs";
import { tentacle } from "./src/tentacle.mjs";
const { g, at, rect, ell, txt, button, lg, HUES } = L;
L.begin();
/**
 * Two cards of width cw fit in the dialog with margins of 36: they start at 36 and 534, leaving a
 * gap of 28. Changing cw or PW changes that gap.
 */
const W = 1334, H = 750, X = 147, Y = 108, PW = 1040, PH = 580, cw = 470, ch = 464;
/**
 * Draws one offer card in its own coordinates, with x as its place inside the dialog. The three
 * colours are backdrop top, backdrop bottom and floor shade. Clip and gradient names include the
 * id or hue, so the two cards keep separate definitions in one document.
 */
const offer = (id, x, hue, [li, mid, lo], name, price, btn, show) => { const c = HUES[hue], clip = L.def(`ra-${id}`, `<clipPath id="ra-${id}"><rect x="10" y="10" width="${cw - 20}" height="${ch - 28}" rx="26"/></clipPath>`);
  // Only the backdrop, beams, halo and floor are clipped. The artwork in show is added after them
  // and may reach past the inner panel; ribbon and button follow, so they lie over it. The
  // button's bottom meets the card's at ch.
  return g(id, L.shadow(0, 0, cw, ch, 36, 0.08) + rect(0, 0, cw, ch, 36, c[4]) + rect(2, 1.5, cw - 4, ch - 9, 34, lg(`ra-f-${hue}`, [[0, c[0]], [0.4, c[1]], [1, c[2]]])) + rect(5, 4.5, cw - 10, ch - 16, 31, "none", `stroke="${lg("rim", [])}" stroke-width="3"`) +
    `<g clip-path="${clip}">${rect(10, 10, cw - 20, ch - 28, 26, lg(`ra-b-${id}`, [[0, li], [1, mid]]))}${beams(cw / 2, 220, 420, 16, "#FFFFFF", 0.5)}${halo(cw / 2, 200, 210, "#FFFFFF", 0.7)}${ell(cw / 2, 350, 250, 44, lo, 'opacity=".4"')}</g>` +
    show + L.ribbon(cw / 2, -22, 284, name, { id: "lbl_tip", h: 62, size: 38, name: hue === "yellow" ? "coral" : "blue", tail: 34 }) + button(cw / 2 - 140, ch - 92, 280, 92, btn, { id: "btn_buy", r: 36, label: price, size: 48 }), at(x, 74)); };
/**
 * One scale s drives both the shadow and the picture, so they stay in proportion: at 0.98 the
 * shadow's half-width is 137.2.
 */
const tv = (x, y, s) => ell(x, y + 1, 140 * s, 18 * s, "#0B2A4A", 'opacity=".28"') + put("props/adtv", x, y, s, { id: "img_ad" });
let body = offer("normalAd", 36, "blue", ["#E2F6FF", "#8FD3F5", "#1F8FD6"], "去广告", "3元", "yellow", tv(cw / 2, 346, 0.98));
// the richer offer: the octopus rests on the silenced set, shells all round
const C = cw / 2, top = 168;
const arm = (id, pts, side) => tentacle(id, pts, { root: 15, tip: 6, side });
/**
 * The arms come first and the head last, so the head covers the places where they start. All
 * points hang on C and top, so changing top moves the octopus as a whole, but not the set it rests
 * on.
 */
const rest = g("octopus", arm("arm-1", [[C - 22, top - 18], [C - 62, top + 2], [C - 96, top - 8], [C - 122, top + 18], [C - 104, top + 36]], -1) + arm("arm-2", [[C + 22, top - 18], [C + 66, top + 2], [C + 100, top - 10], [C + 128, top + 16], [C + 110, top + 38]], 1) + arm("arm-3", [[C - 12, top - 8], [C - 32, top + 16], [C - 40, top + 40], [C - 22, top + 50]], 1) + arm("arm-4", [[C + 14, top - 8], [C + 38, top + 14], [C + 46, top + 42], [C + 28, top + 52]], -1) + put("heads/octohead", C, top - 40, 0.66, { look: "blink" }));
// The order within the artwork matters: set, octopus, then shells and count tag in front. The
// +1000 is a fixed label, and the number of shells drawn is not derived from it.
body += offer("upgradeAd", PW - 36 - cw, "yellow", ["#FFFBE0", "#FFD768", "#E08A00"], "去广告礼包", "5元", "green", tv(C, 350, 0.84) + rest +
  g("reward", g("heaps", shells(C - 150, 316, 4, 0.95) + shells(C + 152, 330, 2, 0.84) + g("", L.shell(0, 0, 48), at(C + 92, 346, 0.9, -14))) + g("lbl_count", rect(-78, -26, 156, 54, 26, HUES.coral[4]) + rect(-77, -27, 154, 51, 25, lg("ra-c", [[0, HUES.coral[0]], [0.45, HUES.coral[1]], [1, HUES.coral[2]]])) + L.shell(-54, -2, 44) + txt(22, -1, "+1000", 31, { stroke: HUES.coral[4], sw: 5.5 }), at(cw - 92, 268, 1, 4))) + spark(70, 116, 18) + spark(cw - 66, 132, 14) + spark(60, 226, 11));
/**
 * The cards are passed as the dialog's body, so their positions count from its corner. The close
 * button below is added outside and needs X and Y in its own position.
 */
let s = behind(W, H) + L.dialog(X, Y, PW, PH, undefined, { id: "bgFrame", close: false, body: g("adList", body) });
s += L.roundBtn(X + PW - 10, Y + 8, 31, "red", { id: "btn_close", icon: "close" });
export default { "remove-ad": L.doc(W, H, s) };
