// Pieces beyond the kit that several screens share. Each is drawn round its own 0,0.
import { hero } from "./src/hero.mjs";
import * as L from "./src/lib.mjs";
import { star } from "./src/props.mjs";
const { g, at, rect, circle, ell, path, lg, rg, glyph, HUES, RARITY, mix } = L;
L.begin();
L.markParts();
const parts = [];
const add = (id, body) => parts.push([id, body]);

// round plates under the lobby's icons
const PLATES = { blue: ["#C6F1FF", "#4DB9EE"], green: ["#D6FBC2", "#66CF6B"], purple: ["#F3D9FF", "#B57BF2"], gold: ["#FFE9A8", "#FFB545"] };
for (const [name, [light, low]] of Object.entries(PLATES))
  add(`plate-${name}`, ell(0, 34, 36, 9, "#0B3C6F", 'opacity=".22"') + circle(0, 2, 41, "#1567A6") + circle(0, -1, 41, lg("ev", [[0, "#FFFFFF"], [1, "#BFE3F8"]])) + circle(0, -1, 35, lg(`ev-${name}`, [[0, light], [1, low]])));
// round buttons that the kit lacks
for (const icon of ["music", "minus"]) parts.push(["", L.roundBtn(0, 0, 42, "blue", { id: `round-${icon}`, icon })]);
// square buttons for places
for (const name of ["blue", "green", "yellow", "purple", "coral"]) parts.push(["", L.button(0, 0, 112, 104, name, { id: `square-${name}`, r: 28 })]);
// the ring around a portrait
add("portrait-frame", circle(0, 3, 41, "#9C5200") + circle(0, 0, 41, lg("av", [[0, "#FFF0A0"], [0.5, "#FFC533"], [1, "#E08A00"]])) + circle(0, 0, 34, lg("av2", [[0, "#BFEFFF"], [1, "#3FA9E0"]])));
// the sixteen places around the octopus
const empty = (icon, size, colour, a) => circle(0, 0, 29, "#0C2747", 'opacity=".75"') + circle(0, 0, 25, "none", `stroke="#8CE0FF" stroke-width="3" stroke-dasharray="7 6.100" stroke-linecap="round" opacity="${a}"`) + glyph(icon, 0, 0, size, "#0C2747", colour);
add("slot-empty", empty("plus", 34, "#8FF08A", 0.9));
add("slot-locked", empty("lock", 30, "#7FA3C4", 0.35));
for (const [name, c] of Object.entries(RARITY))
  add(`slot-${name}`, circle(0, 3, 37, c[2]) + circle(0, 0, 37, lg(`rar-${name}`, [[0, c[0]], [0.5, c[1]], [1, mix(c[1], c[2], 0.35)]])) + circle(0, 0, 30.5, rg(`rarf-${name}`, [[0, c[3]], [1, c[4]]], [0.5, 0.4, 0.65])));
add("slot-selected", circle(0, 0, 41, "none", 'stroke="#fff" stroke-width="5"'));
// stages on a map, and the stones between them
for (const [name, hue] of [["won", "yellow"], ["now", "green"], ["locked", "grey"]]) {
  const c = HUES[hue];
  add(`stage-${name}`, ell(4, 22, 56, 17, "#0B2A4A", 'opacity=".28"') + (name === "now" ? ell(0, 6, 76, 46, "none", 'stroke="#fff" stroke-width="4" opacity=".75"') : "") +
    ell(0, 13, 54, 34, c[4]) + rect(-54, 0, 108, 13, 0, c[4]) + ell(0, 10, 54, 34, c[3]) + rect(-54, 0, 108, 10, 0, c[3]) + ell(0, 0, 54, 34, lg(`nd-rim-${name}`, [[0, "#FFFFFF"], [1, c[0]]])) + ell(0, 0.5, 46, 28, lg(`nd-${name}`, [[0, c[0]], [0.5, c[1]], [1, c[2]]])) + ell(-14, -14, 18, 5, "#fff", 'opacity=".65" transform="rotate(-14 -14 -14)"'));
}
const stone = (edge, light, low, id) => ell(0, 5, 14, 9, edge) + ell(0, 0, 14, 9, lg(id, [[0, light], [1, low]])) + ell(-4, -3, 5, 2.2, "#fff", 'opacity=".9"');
add("stone-on", stone("#B86A00", "#FFFBE0", "#FFC533", "st-on"));
add("stone-off", stone("#5C748F", "#F1F6FB", "#A9BCD0", "st-off"));
add("boss-frame", path("M-11 -8L0 10L11 -8Z", "#B5262F", 'stroke="#B5262F" stroke-width="6" stroke-linejoin="round"') + circle(0, -46, 46, "#861620") + circle(0, -49, 46, lg("bs", [[0, "#FFA08C"], [0.4, "#F04B4B"], [1, "#C42C38"]])));
add("star-on", star(0, 0, 30, true));
add("star-off", star(0, 0, 30, false));
// the whole octopus, for maps and small scenes
parts.push(["", g("octopus", hero(0, 0, 110).replace('id="octopus"', 'id="octopus-body"'), at(0, 0))]);
// a disc that darkens what is not ready yet
add("shade-disc", circle(0, 0, 48, "#0C2747", 'opacity=".62"'));
// arrows of the prize wheel, dots of pages
add("page-on", circle(0, 0, 8, "#fff") + circle(0, 0, 6, "#FFC533"));
add("page-off", circle(0, 0, 6, "#fff", 'opacity=".5"'));
// a plain white spot to tint, and a soft shadow for what stands on the ground
add("white", rect(0, 0, 16, 16, 0, "#fff"));
add("ground-shadow", ell(0, 0, 80, 16, rg("gs", [[0, "#0B2A4A", 0.5], [0.6, "#0B2A4A", 0.3], [1, "#0B2A4A", 0]], [0.5, 0.5, 0.5])));
// coloured tiles behind what is for sale
for (const [name, c] of Object.entries(RARITY)) parts.push(["", g(`tile-${name}`, rect(0, 0, 120, 100, 20, rg(`tile-${name}`, [[0, c[3]], [1, c[4]]], [0.5, 0.45, 0.75])), at(0, 0), 'data-box="0 0 120 100" data-slice="24 24 24 24"')]);
// the strength of a tentacle
add("damage", L.emoji("collision", 0, 0, 40));

const body = parts.map(([id, drawing], i) => { const place = at(80 + (i % 8) * 170, 100 + Math.floor(i / 8) * 150); return id ? g(id, drawing, place) : drawing.replace(/translate\(0 0\)/, place); }).join("");
export default { extras: L.doc(1440, 720, rect(0, 0, 1440, 720, 0, "#7FB8DC") + g("parts", body)) };
