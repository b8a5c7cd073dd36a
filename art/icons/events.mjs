// Tokens of the timed events.
import { HUES, at, down, ell, flat, line, rect, shine, solid } from "./src/bits.mjs";
import { icons } from "./src/icons.mjs";
import { dumpling } from "./src/tokens.mjs";

/** A violet coin with a capsule on it. */
const coin = () => solid(ell(0, 0, 48), "gold", 5) + flat(ell(0, 0, 38), down("cc-rim", [[0, "#B85E00"], [1, "#FFE27A"]])) + solid(ell(0, 1, 35.5), "violet", 3) +
  at(0, 1, 1, -24, () => flat(ell(0, 2.5, 23), "#2C1A7A", 0.5) + solid(ell(0, 0, 23), "white", 3, flat(rect(-30, -30, 60, 30, 0), HUES.coral[1]) + flat(rect(-30, -2.5, 60, 5, 0), "#6E5FB8", 0.5))) + shine(-9, -9, 6, 3.4, -34, 0.95) + line("M-42 -14C-38 -28 -28 -38 -14 -42", "#FFF", 5, 0.9);

/**
 * Both entries hand over the drawing function itself, not its result. The coin is this file's own:
 * bits.mjs exports another one under the same name, and importing that here would clash with the
 * local constant.
 */
export default icons({
  zongzi: ["token of the dragon boat lottery", dumpling],
  capsuleCoin: ["coin of the capsule machine", coin],
});
