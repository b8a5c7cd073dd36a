// The shell that a new pet comes out of.
import * as L from "../../ui/src/lib.mjs";
import { beams, star } from "../../ui/src/props.mjs";
import { bubble, pearl, shell } from "../../ui/src/props-pets.mjs";

L.begin();
/**
 * The pivot travels as text in data-pivot, so whoever moves the part can read it there.
 */
const part = (name, [x, y], body, more = "") => `<g id="${name}" data-pivot="${x} ${y}"${more}>${body}</g>\n`;
/**
 * The shell is built once and used in pieces, so that the pearls fit between its light and its
 * bowl.
 */
const s = shell();
const sparks = [[-262, -150, 1], [258, -188, 1.1], [-206, -300, 0.75], [206, -314, 0.7], [-300, -20, 0.7], [304, -44, 0.75]];
/**
 * The order is the stacking, from the rays at the back to the bubbles in front.
 */
const figure = [
  part("rays", [0, -130], beams(0, -130, 400, 16, "#FFF3B8", 0.7)),
  part("fan", s.fan.pivot, s.fan.body),
  part("light", s.light.pivot, s.light.body),
  ...[[-132, -14, 17], [128, -12, 20], [-84, 2, 13], [84, 4, 12]].map(([x, y, r], i) => part(`pearl-${i + 1}`, [x, y], pearl(x, y, r))),
  part("bowl", s.bowl.pivot, s.bowl.body),
  part("lid", s.lid.pivot, s.lid.body, ' data-slot="lid" data-look="closed"'),
  ...sparks.map(([x, y, k], i) => part(`spark-${i + 1}`, [x, y], star(x, y, 20 * k))),
  ...[[-170, -60, 12], [176, -90, 15], [-120, -180, 9], [140, -210, 11]].map(([x, y, r], i) => part(`bubble-${i + 1}`, [x, y], bubble(x, y, r))),
].join("");
/**
 * Moves the frame so that 0,0 lies inside it: x runs from -420 to 420, y from -540 to 160.
 */
const [x, y, w, h] = [-420, -540, 840, 700];
/**
 * The style hides the closed lid until another rule shows it. If the text has no closing defs tag,
 * the replacement silently adds nothing.
 */
export default { getPetSp: L.doc(w, h, figure).replace(/viewBox="[^"]*"/, `viewBox="${x} ${y} ${w} ${h}"`).replace("</defs>", "</defs>\n<style>[data-look]{display:none}</style>") };
