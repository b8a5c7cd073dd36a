// Before a stage: as you are, or with a stronger tentacle for a video.
import * as L from "./src/lib.mjs";
import { behind } from "./src/room.mjs";
import { beams } from "./src/props.mjs";
import { halo, put, spark, videoButton } from "./src/props-offers.mjs";
const { g, at, rect, circle, path, txt, emoji, button, lg, rg, HUES } = L;
L.begin();
/**
 * These are the centres of the two portholes. Their rims end at 494 and 636, so the arrow at 566
 * stands almost exactly midway.
 */
const W = 1334, H = 750, AX = 300, AY = 356, BX = 888, BY = 322;
/** The octopus with its tentacles in their order; the offered one is larger. */
const octopus = (id, cx, cy, s, list, offered = -1) => g(id, g(`${id}Claws`, list.map((name, i) => g(`claw-${i}`, i === offered ? halo(0, -120, 120, "#FFF6C4", 1) + put(`tentacles/${name}`, 0, 0, 1.14) : put(`tentacles/${name}`, 0, 0, 1), `rotate(${(i * 360) / list.length}) translate(0 -50)`)).join("")) + put("heads/octohead", 0, 0, 1, { id: `${id}Head` }), at(cx, cy, s));
/**
 * more is inserted after the glass and before the rivets, so extra light covers the pane but not
 * the rivets. The twelve rivets lie at r + 13.5, the middle of the rim between r + 5 and r + 22.
 * The id also prefixes both gradients, so each port needs an id of its own.
 */
const port = (id, cx, cy, r, [rimHi, rimMid, rimLo], [top, low], more = "") => g(id, circle(cx, cy + 9, r + 24, "#081C3E", 'opacity=".4"') + circle(cx, cy, r + 22, lg(`${id}-r`, [[0, rimHi], [0.5, rimMid], [1, rimLo]])) + circle(cx, cy, r + 5, rimLo) + circle(cx, cy + 2, r, rg(`${id}-s`, [[0, top], [1, low]], [0.5, 0.45, 0.62])) + more + Array.from({ length: 12 }, (_, i) => { const a = (i * Math.PI) / 6 + 0.26; return circle(cx + (r + 13.5) * Math.cos(a), cy + (r + 13.5) * Math.sin(a), 4.6, rimHi); }).join(""));
/**
 * The beams' centre is repeated in data-pivot, so the two must change together.
 */
let s = behind(W, H) + g("light", beams(BX, BY, 760, 20, "#FFE9A8", 0.5) + halo(BX, BY, 430, "#FFE27A", 0.8), "", `data-pivot="${BX} ${BY}"`);
s += port("port-now", AX, AY, 172, ["#E2EEFA", "#96A9BC", "#4C6078"], ["#A9D3EC", "#4F86B4"]);
// The clip circle copies the glass drawn by port(): radius 230, centred 2 below BY. Without it the
// beams, 300 long, would run across the rim. A change of the port's radius must be made here as
// well.
s += port("port-new", BX, BY, 230, ["#FFF0A0", "#FFC533", "#C06F00"], ["#FFFBE0", "#FFB938"], `<g clip-path="${L.def("ss-c", `<clipPath id="ss-c"><circle cx="${BX}" cy="${BY + 2}" r="230"/></clipPath>`)}">${beams(BX, BY, 300, 16, "#FFFFFF", 0.75)}</g>`);
// Five tentacles are turned 72 degrees apart, and each is moved 50 outward along its own
// direction. No offered index is given, and the default of -1 matches none of them, so all keep
// the same size.
s += octopus("curOctopus", AX, AY + 8, 0.76, ["tentacle", "snake", "penguin", "crab", "chicken"]);
// Index 0 marks the cobra as the offered tentacle: it points straight up, gains a halo and is
// drawn at 1.14. The other four repeat the first octopus, so only the exchange stands out.
s += octopus("octopus", BX, BY + 24, 1.1, ["cobra", "snake", "penguin", "crab", "chicken"], 0);
// the arrow between them
s += g("arrow", path("M-52 -22H4V-44Q4 -54 13 -48L62 -8Q70 0 62 8L13 48Q4 54 4 44V22H-52Q-62 22 -62 12V-12Q-62 -22 -52 -22Z", HUES.green[4], 'transform="translate(0 7)"') + path("M-52 -22H4V-44Q4 -54 13 -48L62 -8Q70 0 62 8L13 48Q4 54 4 44V22H-52Q-62 22 -62 12V-12Q-62 -22 -52 -22Z", lg("btn-green-normal", [[0, HUES.green[0]], [0.42, HUES.green[1]], [1, HUES.green[2]]]), 'stroke="#fff" stroke-width="5" stroke-linejoin="round"') + rect(-50, -16, 58, 9, 4.5, "#fff", 'opacity=".5"'), at(566, AY - 10, 1.02));
s += spark(BX - 214, 96, 20) + spark(BX + 236, 150, 16) + spark(BX + 262, 420, 13) + spark(BX - 262, 470, 12);
// how much stronger
s += g("bg_militaryCap", rect(-110, -32, 220, 68, 33, HUES.red[4]) + rect(-109, -33, 218, 64, 32, lg("mc", [[0, HUES.red[0]], [0.45, HUES.red[1]], [1, HUES.red[2]]])) + emoji("crossed-swords", -66, -2, 56) + txt(30, -1, "+400", 42, { stroke: HUES.red[4], sw: 7, id: "lbl_militaryCap" }), at(BX + 216, 128, 1, 6));
// Each button is centred under its porthole, from 150 to 450 and from 668 to 1108.
s += g("btn", button(AX - 150, 598, 300, 104, "blue", { id: "btn_directStart", r: 38, label: "直接开始", size: 46 }) + videoButton(BX - 220, 588, 440, 122, "green", "超级开始", { id: "btn_superStart", size: 58 }));
s += L.roundBtn(1282, 50, 32, "red", { id: "btn_close", icon: "close" });
export default { "super-start": L.doc(W, H, s) };
