// Single pictures that fly by the dozen: one clear shape each, 24 to 56 px.
import { ball, drop, ell, flat, glow, line, poly, row, shine, solid, star } from "./src/bits.mjs";
import { coin } from "../icons/src/bits.mjs";
import { figure } from "../figures/street/src/kit.mjs";
import { each, within } from "../src/pictures.mjs";

/**
 * Opacity rises from 0.25 in the middle to 0.95 at the rim, which makes the bubble look hollow.
 * hue only names the gradient, so bubbles of different colours need different names; the colours
 * come from the pair.
 */
const bubble = (hue, [deep, light]) => () => flat(ell(0, 0, 17), glow(`bubble-${hue}`, [[0, light, 0.25], [0.65, light, 0.4], [0.9, deep, 0.75], [1, deep, 0.95]])) + line("M10 9C7 12.500 3 14 -1 14", "#FFF", 2.4, 0.75) + shine(-7, -8, 5, 3.2, -38, 1);

/**
 * A row is a remark and a drawing function; the remark is skipped when drawing, and no box or size
 * is set here. drop makes such a function, so spray calls its result at once. The cog takes 24
 * corners, two at radius 20 and then two at 14.5, which gives six teeth. With the 3 degrees added
 * or taken away, corners 0 to 3 lie at -3, 18, 27 and 48, so a tooth and a gap take 21 degrees
 * each and a flank 9.
 */
export default within("particles", each({
  heavysub: ["plating of planes and submarines", () => solid(poly([[-19, -11], [4, -17], [19, -3], [10, 15], [-9, 12]], 4), "violet", 4) + row(2, (i) => flat(ell(-8 + i * 14, -4 + i * 5, 2.6), "#E9E3FF"))],
  treasure: ["gold of the money planes", () => coin(0, 0, 0.86)],
  building: ["bricks of houses", () => solid(poly([[-20, -9], [12, -13], [20, 6], [-12, 13]], 3.5), "coral", 4) + line("M-6 -11L2 9", "#A8223A", 2.2, 0.4)],
  statue: ["stone of monuments and great beasts", () => solid(poly([[-16, -13], [6, -17], [19, -1], [9, 16], [-13, 12], [-20, 0]], 3), "mint", 4.4)],
  spawnerminiboss: ["a cog of war machines", () => solid(poly(Array.from({ length: 24 }, (_, i) => { const r = i % 4 < 2 ? 20 : 14.5, a = ((i * 15 + (i % 2 ? 3 : -3)) * Math.PI) / 180; return [Math.sin(a) * r, -Math.cos(a) * r]; }), 2), "steel", 3.4) + flat(ell(0, 0, 5.6), "#232346")],
  tankboss_crater_particle1: ["earth and asphalt", () => solid(poly([[-17, -8], [-3, -16], [15, -10], [19, 6], [4, 15], [-14, 11]], 5), "smoke", 4.4) + flat(ell(6, 4, 3, 2) + ell(-6, 6, 2.4, 1.8), "#5A4A82", 0.5)],
  bubble: ["water and frost", bubble("water", ["#2E9FE6", "#C4F2FF"])],
  snake_bubble: ["venom", bubble("venom", ["#3E9E3C", "#DFFF8A"])],
  broken: ["splinter, when nothing else is named", () => solid(poly([[-16, -12], [10, -16], [17, 7], [-4, 17]], 4), "gold", 4)],
  smoke: ["smoke", () => ball(23, "puff", 7, 12)],
  star: ["star", () => solid(star(23), "gold", 3.4) + shine(-5, -8, 3.4, 2, -30, 0.9)],
  tail: ["light of a trail", () => flat(ell(0, 0, 22), glow("trail", [[0, "#FFF"], [0.3, "#FFF3A0", 0.95], [0.6, "#FFB52E", 0.6], [1, "#FF7A2E", 0]]))],
  spray: ["drop of a jet of water", () => drop(13, "glass")()],
}, ([, draw]) => figure(() => [draw()])));
