// Currencies and the items of the catalogue.
import { figureIn } from "../figures/street/src/show.mjs";
import { at, badge, bolt, coin, down, ell, flat, heart, hero, line, octopus, padlock, plusBadge, rect, shell, shine, smooth, solid, turn } from "./src/bits.mjs";
import { icons } from "./src/icons.mjs";
import { jigsaw, universal } from "./src/tokens.mjs";

/**
 * Draws currencies and catalogue items as SVG markup and exports them in a table of descriptions
 * and drawing functions. Some entries are finished pictures, put together from shared pieces and
 * figures of the street. The others are frames: they leave an empty group, clipped to a window,
 * with the box for a figure in its data-box attribute. In these the parts painted after the group,
 * such as outline, shine and sign, lie over the figure once it is there.
 */
const life = () => {
  // Drawn for the right side; s = -1 mirrors it. Both wings are painted before the hero, who then
  // covers their roots.
  const wing = (s) => at(0, 0, [s, 1], 0, () => solid(smooth([[24, 8], [32, -16], [48, -31], [62, -31], [58, -18], [65, -12], [57, -1], [60, 7], [48, 13], [46, 21], [32, 22]], true, 0.15), "paper", 3.4, line("M58 -14C50 -13 42 -8 36 -2M56 1C49 2 42 5 37 8", "#9DBCE0", 2.4, 0.8)));
  return wing(-1) + wing(1) + hero(0, 4, 1.3) + line(ell(0, -44, 20, 6.4), "#D07600", 7) + line(ell(0, -44.6, 20, 6.4), "#FFD23C", 5) + line("M-17 -47C-13 -50 -7 -51 -1 -51", "#FFF", 2, 0.9) + plusBadge(33, 32, 14);
};

/**
 * The light window starts 3 lower than the dark one, which leaves a strip of shade along its top.
 * Each corner mark is one stroke from arm to corner to arm, so the joint has no gap; a grows by 90
 * per corner, and the same two turns of 13 serve all four.
 */
const grid = () => solid(rect(-44, -44, 88, 88, 19), "blue", 5) + flat(rect(-34, -34, 68, 66, 12), "#0E4A7B", 0.5) + flat(rect(-34, -31, 68, 65, 12), "#D4F1FF") + shine(-27, -38.4, 9, 2.4, 0, 0.95) +
  line([[-24, -24, 0], [24, -24, 90], [24, 27, 180], [-24, 27, 270]].map(([x, y, a]) => { const [u, v] = turn(13, a + 90), [p, q] = turn(13, a + 180); return `M${x + u} ${y + v}L${x} ${y}L${x + p} ${y + q}`; }).join(""), "#5FB4E6", 5.4) + plusBadge(0, 1.5, 19);

/**
 * The figure is fetched when the icon is drawn, not when the table is built; name must exist under
 * heads.
 */
const helmet = (name) => () => hero(0, 0, 2.5) + figureIn(`heads/${name}`).art;

// ---------- frames: the group "picture" waits for a figure ----------
const hole = (d, x, y, w, h) => `<clipPath id="hole"><path d="${d}"/></clipPath><g id="picture" data-box="${x} ${y} ${w} ${h}" clip-path="url(#hole)"></g>`;
/**
 * One path serves as fill, clip and outline, so the figure is cut exactly along the jigsaw edge
 * and the outlines painted afterwards cover the cut. The clip has a fixed id, so a drawing can
 * hold one window at most.
 */
const fragment = () => {
  const d = jigsaw(40, [1, 1, 0, -1]);
  return flat(d, down("fragment", [[0, "#FFFFFF"], [1, "#BFE4FF"]])) + hole(d, -34, -36, 74, 72) + flat("M-40 -40L-8 -40L-40 8Z", "#FFF", 0.3) + at(0, 2, 1, 0, () => line(d, "#5A22B8", 6.4)) + line(d, "#9A5CF0", 6) + at(-0.6, -0.8, 1, 0, () => line(d, "#DDB8FF", 2.2));
};
/** A card with a picture window; the sign sits on its lower right corner. */
const card = (hue, window, sign) => () => solid(rect(-48, -52, 94, 102, 18), hue, 5) + flat(rect(-39, -43, 76, 82, 12), "#17304D", 0.3) + flat(rect(-39, -40.600, 76, 81, 12), down(`w${hue}`, [[0, "#FFFFFF"], [1, window]])) +
  hole(rect(-39, -41, 76, 81, 12), -35, -37, 68, 70) + shine(-29, -47.4, 9, 2, 0, 0.95) + sign();
/**
 * Signs are functions because card calls them last, on top of the window; 35, 37 is near the
 * card's corner at 46, 50.
 */
const clock = () => badge(35, 37, 20, "orange", () => flat(ell(0, 0, 11.6), "#FFF") + line("M0 -6.800L0 0L5 2.800", "#B3451A", 3.4));
const open = () => at(36, 37, 0.98, 10, () => padlock(0, 0, 1, { open: true }));

/**
 * helmet and card run while this table is built and return the drawing functions, so the signs
 * must be defined above it.
 */
export default icons({
  img_gold: ["gold", () => coin(0, 0, 1)],
  icon_shell: ["shells", () => shell(0, 0, 1)],
  power: ["stamina", () => bolt(0, 0, 1, 4)],
  wanneng_fragment: ["universal shard", () => universal()],
  heart: ["one more heart", () => heart(0, 0, 1.6) + plusBadge(30, 26, 15)],
  hp: ["a heart that flies to the player", () => heart(0, 0, 1.6)],
  life: ["one more life", life],
  shopGrid: ["one more cell in the weapon shop", grid],
  skill_addSpeed: ["faster rolling for this run", () => line("M-92 -36L-58 -36M-106 0L-76 0M-92 36L-60 36", "#35ABEC", 12) + octopus(24)],
  coconut: ["coconut helmet", helmet("coconut")],
  coral: ["coral helmet", helmet("coral")],
  horseshoe: ["horseshoe crab helmet", helmet("horseshoe")],
  scallop: ["scallop helmet", helmet("scallop")],
  conch: ["conch helmet", helmet("conch")],
  fragment: ["frame of a skin's shard", fragment],
  trial_card: ["frame of a trial card", card("gold", "#FFE9A8", clock)],
  unlock_claw: ["frame of a card that unlocks a tentacle", card("coral", "#FFD9C4", open)],
  unlock_helmet: ["frame of a card that unlocks a helmet", card("teal", "#C0F2E4", open)],
  unlock_pet: ["frame of a card that unlocks a pet", card("violet", "#DCD0FF", open)],
});
