// Redeem codes: a gift machine with a keypad.
import * as L from "./src/lib.mjs";
import { beams } from "./src/props.mjs";
import { box, figureIn, ground, icon, line, oval, shine, solid, sparkle } from "./src/props-social.mjs";
import { behind } from "./src/room.mjs";
const { g, at, rect, circle, ell, path, txt, lg, rg, button, HUES } = L;
// Has to run before the first drawing helper below, since the whole screen is assembled at module
// level.
L.begin();
/**
 * Left edge and width of the display and keypad column, which spans 660 to 1210 and so ends 38
 * inside the machine's right edge at 1248.
 */
const KX = 660, KW = 550;
/**
 * CX, CY and R describe the glass chamber. Its rings, clip, lamps, contents and the chute are all
 * placed from them, so the chamber moves as a unit horizontally; the chute's height is fixed
 * separately.
 */
const W = 1334, H = 750, X = 268, Y = 92, MW = 980, MH = 574, CX = 460, CY = 314, R = 134;
let s = behind(W, H) + beams(CX, CY, 760, 20, "#E8F8FF", 0.34);

// ---- the machine
const lamp = (x, y, on) => (on ? circle(x, y, 18, rg("halo", [[0, "#FFF8D0", 0.95], [0.4, "#FFE27A", 0.5], [1, "#FFC533", 0]], [0.5, 0.5, 0.5])) : "") + circle(x, y, 7.5, on ? rg("lamp-on", [[0, "#FFFFFF"], [0.6, "#FFF3A8"], [1, "#FFD14A"]]) : "#C97A3C");
// Painted back to front. The feet start at y 640 and the body, drawn over them, ends at 666,
// hiding their top 26 pixels. The fourth bolt sits at KX - 34 on the bottom row instead of in the
// top right corner, where the close button goes.
s += g("machine", ground(X + MW / 2, 700, 560, 26, 0.6) + [X + 90, X + MW - 90].map((x) => solid(box(x - 56, 640, 112, 62, 16), "night", { depth: 5 })).join("") +
  solid(box(X, Y, MW, MH, 54), "coral", { depth: 11 }) + rect(X + 22, Y + 22, MW - 44, MH - 80, 38, "#97262C", 'opacity=".2"') + rect(X + 24, Y + 26, MW - 48, MH - 85, 36, lg("rc-face", [[0, "#FF9A78"], [0.5, "#FF8062"], [1, "#F2614E"]])) + line(`M${X + 70} ${Y + 13}H${X + 210}`, "#fff", 8, 0.5) +
  [[X + 46, Y + 48], [X + 46, Y + MH - 82], [X + MW - 46, Y + MH - 82], [KX - 34, Y + MH - 82]].map(([x, y]) => circle(x, y + 2, 8, "#97262C", 'opacity=".6"') + circle(x, y, 8, lg("rc-bolt", [[0, "#FFF3B0"], [1, "#E88A08"]])) + line(`M${x - 4} ${y - 2}L${x + 4} ${y + 2}`, "#9C5200", 2.5)).join("") + solid(box(X + 18, Y + MH - 48, MW - 36, 22, 11), "gold", { depth: 3 }) +
  // the glass chamber
  circle(CX, CY + 6, R + 30, "#97262C", 'opacity=".6"') + solid(oval(CX, CY, R + 27), "gold", { depth: 7 }) + circle(CX, CY, R + 4, "#0C2747") + circle(CX, CY, R, rg("rc-glass", [[0, "#E4FBFF"], [0.45, "#8FD9F7"], [1, "#2E86C6"]], [0.5, 0.62, 0.7])));
/**
 * The clip uses the bare glass radius R, so the contents cannot spill onto the dark rim or the
 * gold ring around it.
 */
const clip = L.def("chamber", `<clipPath id="chamber"><circle cx="${CX}" cy="${CY}" r="${R}"/></clipPath>`);
// The claw's cable starts 10 above the top of the glass and is trimmed by the clip, so it seems to
// come in from outside. A thin pale line, shifted by 3, over the thick dark one makes it look
// round.
s += `<g id="chamber-inside" clip-path="${clip}">` + beams(CX, CY + 40, 230, 16, "#FFFBE0", 0.9) + ell(CX, CY + R - 14, 120, 22, "#1B6FAE", 'opacity=".45"') +
  g("gift", icon("welfare", CX, CY + 54, 130)) + g("claw", line(`M${CX} ${CY - R - 10}V${CY - 92}`, "#56649A", 20) + line(`M${CX - 3} ${CY - R - 10}V${CY - 92}`, "#C9D6F2", 8) + figureIn("tentacles/lobster", "plain", CX, CY - 114, 0.9, 180, "", ["root"])) + "</g>";
// Eighteen lamps, 20 degrees apart, on radius R + 15 = 149, which lies on the gold ring. Sine for
// x and minus cosine for y put lamp 0 at the top, 460, 165, and run clockwise. Odd lamps are lit;
// the count must stay even, or two equal neighbours would meet where the circle closes.
s += g("chamber-lamps", Array.from({ length: 18 }, (_, i) => { const a = (i * Math.PI) / 9; return lamp(CX + (R + 15) * Math.sin(a), CY - (R + 15) * Math.cos(a), i % 2); }).join("")) +
  g("chamber-shine", path(`M${CX - 108} ${CY - 24}A112 112 0 0 1 ${CX - 40} ${CY - 102}`, "none", 'stroke="#fff" stroke-width="13" stroke-linecap="round" opacity=".75"') + ell(CX - 113, CY + 4, 6.5, 9, "#fff", 'opacity=".75"')) + sparkle(CX + 82, CY + 4, 14) + sparkle(CX - 88, CY + 64, 10);
// the chute
s += g("chute", solid(box(CX - 112, 502, 224, 92, 26), "night", { depth: 5 }) + rect(CX - 94, 518, 188, 62, 16, "#0A1838") + solid(box(CX - 94, 516, 188, 38, 12), "glass", { depth: 3, paint: lg("rc-flap", [[0, "#BFEFFF", 0.85], [1, "#3FA9E0", 0.75]]) }) + shine(CX - 66, 527, 14, 4, 0));

// ---- display and keys
const KY = 262, kw = 178, kh = 72, px = (KW - kw) / 2, py = 79;
// The caret's x is a fixed offset and is not measured from the text, so a sample code of another
// length or size needs the caret moved by hand.
s += g("display", rect(KX - 10, 150, KW + 20, 100, 28, "#97262C", 'opacity=".55"') + rect(KX - 8, 148, KW + 16, 96, 26, lg("rc-dis", [[0, "#B5262F"], [1, "#FFB38A"]])) + rect(KX - 1, 155, KW + 2, 82, 20, "#0C2747") + rect(KX + 3, 159, KW - 6, 74, 17, lg("rc-dis2", [[0, "#0E2F57"], [1, "#174A80"]])) +
  txt(KX + 28, 197, "20210706", 46, { fill: "#FFE680", anchor: "start", id: "lbl_str" }) + rect(KX + 262, 174, 5, 44, 2.500, "#8CE0FF", 'id="caret"') + path(`M${KX + 10} 166H${KX + KW - 120}L${KX + KW - 160} 186H${KX + 10}Z`, "#fff", 'opacity=".07"'));
/**
 * The symbol is drawn around its own origin and then moved to the middle of a key, 4 above centre.
 * It is handed to the button as extra content in place of a label.
 */
const erase = g("erase", path("M-26 0L-10 -17H24Q29 -17 29 -12V12Q29 17 24 17H-10Z", "#fff", 'stroke="#fff" stroke-width="5" stroke-linejoin="round"') + path("M2 -7L16 7M16 -7L2 7", "none", `stroke="${HUES.yellow[3]}" stroke-width="6" stroke-linecap="round"`), at(kw / 2, kh / 2 - 4));
// The position i sets the cell and the value k sets the id, colour and content. 11 clears and 10
// erases, on either side of 0 in the last row: i = 9 gives k = 11 at x 660, y 499. With px = 186
// the third column ends exactly at KX + KW.
s += g("btnLayout", [1, 2, 3, 4, 5, 6, 7, 8, 9, 11, 0, 10].map((k, i) => button(KX + (i % 3) * px, KY + Math.floor(i / 3) * py, kw, kh, k === 10 ? "yellow" : k === 11 ? "grey" : "blue", { id: `btn${k}`, r: 26, ...(k < 10 ? { label: String(k), size: 46 } : k === 11 ? { label: "清空", size: 32 } : { extra: erase }) })).join(""));
s += button(KX + 94, 594, 370, 108, "green", { id: "btn_confirm", label: "兑换", size: 54, r: 42 });
// Title and close button are appended after the machine because both overlap its top edge.
s += L.ribbon(X + MW / 2, 46, 340, "兑换码", { id: "title", name: "yellow" }) + L.roundBtn(X + MW - 12, Y + 12, 31, "red", { id: "btn-close", icon: "close" });
// ---- the penguin brings a ticket
s += g("helper", ground(112, 700, 74, 12, 0.6) + figureIn("heads/tutor", "happy", 106, 700, 1.2) + icon("redeemCode", 214, 546, 88, -10, "ticket"));
/**
 * L.doc is called once s holds every part, the helper included, as nothing appended afterwards
 * would reach the result.
 */
export default { "redeem-code": L.doc(W, H, s) };
