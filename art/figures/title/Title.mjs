// The banner at the end of a stage, in a look for each outcome.
import { hero } from "../../ui/src/hero.mjs";
import * as L from "../../ui/src/lib.mjs";

L.begin();
/**
 * The id joins name and look, such as ribbon-win and ribbon-fail, while the slot they share marks
 * them as versions of the same piece.
 */
const part = (name, look, pivot, body, slot = name) =>
  `<g id="${name}-${look}" data-slot="${slot}" data-look="${look}" data-pivot="${pivot.join(" ")}">${body}</g>\n`;

const around = (count, at) => Array.from({ length: count }, (_, i) => at((i * 2 * Math.PI) / count, i)).join("");
const point = (angle, radius) => `${L.R(Math.cos(angle) * radius)} ${L.R(Math.sin(angle) * radius)}`;
/**
 * The beams start every 0.449 radians and are 0.22 wide, so light and gap are nearly equal.
 */
const beams = around(14, (a) => `M0 0L${point(a, 330)}L${point(a + 0.22, 330)}Z`);
const light = L.rg("title-light", [[0, "#FFF6C8", 0.95], [0.45, "#FFE07A", 0.7], [1, "#FFE07A", 0]], [0.5, 0.5, 0.5]);

const star = (x, y, size) => {
  // Ten corners alternate between radius 30 and 15; the quarter turn back puts the first tip at
  // the top.
  const corners = around(10, (a, i) => `${i ? "L" : "M"}${point(a - Math.PI / 2, i % 2 ? 15 : 30)}`);
  return L.g("", [
    L.path(`${corners}Z`, "#B96A00", 'transform="translate(0 5)" stroke="#B96A00" stroke-width="15" stroke-linejoin="round"'),
    L.path(`${corners}Z`, L.lg("title-star", [[0, "#FFF0A0"], [0.5, "#FFC533"], [1, "#FF9F1C"]]), 'stroke="#FFCB45" stroke-width="11" stroke-linejoin="round"'),
    L.ell(-9, -12, 8, 5, "#fff", 'opacity=".85" transform="rotate(-35 -9 -12)"'),
  ].join(""), L.at(x, y, size));
};

const cloud = (x, y, size) => {
  const puffs = [[-58, 6, 34], [-22, -14, 44], [26, -10, 40], [60, 8, 30], [0, 14, 40]];
  // A layer paints its five circles in one colour, so the darker one, 7 lower, shows along the
  // bottom and not between the puffs.
  const layer = (dy, fill) => puffs.map(([cx, cy, r]) => L.circle(cx, cy + dy, r, fill)).join("");
  const gloss = L.ell(-30, -34, 26, 12, "#fff", 'opacity=".6"') + L.ell(28, -32, 18, 8, "#fff", 'opacity=".45"');
  return L.g("", layer(7, "#7390BB") + layer(0, "#B4C9E4") + gloss, L.at(x, y, size));
};
const drop = L.lg("title-drop", [[0, "#D6F3FF"], [1, "#4FB4EE"]]);
const rain = (x, y) => L.path(`M${x} ${y}q-11 20 0 25q11 -5 0 -25Z`, drop);

const ribbon = (hue) => L.ribbon(0, -78, 620, "", { h: 118, name: hue, tail: 74 });
const HEAD = [0, -150];

/**
 * The order is the paint order: rays behind the hero, the cloud over the tops of the drops,
 * ribbons and stars in front.
 */
const figure = [
  part("rays", "win", HEAD, `<g transform="translate(${HEAD.join(" ")})">${L.path(beams, light)}</g>`),
  ...["win", "fail"].map((look) => {
    const face = look === "win" ? "healthy" : "hit2";
    return (
      part("arms", look, HEAD, hero(...HEAD, 250, { face, off: 2 }), "arms") +
      part("head", look, HEAD, hero(...HEAD, 84.5, { face, headOnly: 84.5 }), "head")
    );
  }),
  part("rain", "fail", [0, -250], [-74, -34, 8, 50, 84].map((x, i) => rain(x, -256 + (i % 2) * 20)).join("")),
  part("cloud", "fail", [0, -300], cloud(0, -300, 1.3)),
  part("crown", "win", [8, -226], L.emoji("crown", 8, -252, 96)),
  part("ribbon", "win", [0, -18], ribbon("coral")),
  part("ribbon", "fail", [0, -18], ribbon("blue")),
  part("star-1", "win", [-236, -120], star(-236, -120, 1.2)),
  part("star-2", "win", [236, -120], star(236, -120, 1.2)),
  part("star-3", "win", [-140, -236], star(-140, -236, 0.8)),
  part("star-4", "win", [146, -240], star(146, -240, 0.8)),
].join("");

/**
 * The origin lies in the middle across and 100 above the lower edge.
 */
const [x, y, width, height] = [-420, -420, 840, 520];
/**
 * Both outcomes are in one picture, and the style hides fail until something overrides it. The
 * replacements need a viewBox and a closing defs tag in the text from L.doc; without a match they
 * change nothing and raise no error.
 */
const text = L.doc(width, height, figure)
  .replace(/viewBox="[^"]*"/, `viewBox="${x} ${y} ${width} ${height}"`)
  .replace("</defs>", "</defs>\n<style>[data-look=fail]{display:none}</style>");
export default { Title: text };
