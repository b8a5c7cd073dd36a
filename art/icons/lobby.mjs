// Pictures of the lobby's buttons. They stand free; the button gives them their plate.
import { HUES, at, ball, coin, coinLean, ell, figurePicture, flat, halo, heart, hero, line, list, lit, octopus, plusBadge, poly, rect, row, shell, shine, smooth, solid, spark, star, turn } from "./src/bits.mjs";
import { icons } from "./src/icons.mjs";

// ---------- calendars ----------
const calendar = (hue, sign) => solid(rect(-42, -36, 84, 80, 14), "paper", 5) + solid("M-42 -12L-42 -24C-42 -32 -36 -38 -28 -38L28 -38C36 -38 42 -32 42 -24L42 -12Z", hue, 4) +
  [-20, 20].map((x) => solid(rect(x - 5.5, -49, 11, 25, 5.5), "steel", 2.2)).join("") + shine(-33, -30, 5, 2.4, -20, 0.9) + sign;
/**
 * Four days to a row, two rows: i = 5 gives column 1 and row 1, so x = -14.6 and y = 14. It is
 * plain markup built once, not a function.
 */
const days = flat(row(8, (i) => rect(-31 + (i % 4) * 16.4, -3 + Math.floor(i / 4) * 17, 12, 12, 3.5)), "#B4CCE6");

// ---------- presents ----------
const bow = (y, hue) => at(0, y, 1, 0, () => [-1, 1].map((s) => at(0, 0, [s, 1], 0, () => solid(smooth([[1, 1], [10, -13], [25, -18], [33, -10], [28, 1], [14, 4]]), hue, 3) + flat(ell(20, -7, 6, 3.6), "#2E0820", 0.22))).join("") + solid(rect(-7.500, -8, 15, 14, 6), hue, 2.4));
/**
 * Box, lid and bow are painted in that order, each over the join below it: the lid reaches down to
 * 2, the box starts at -4. The tape is drawn separately on box and lid, a little wider on the lid.
 * The sign is finished markup and comes last, in front of everything.
 */
const gift = (hue, tape, sign = "") => solid(rect(-37, -4, 74, 50, 9), hue, 5, flat(rect(-8.500, -20, 17, 80, 0), lit(tape))) + solid(rect(-43, -20, 86, 22, 8), hue, 4, flat(rect(-9.500, -30, 19, 60, 0), lit(tape))) + bow(-20, tape) + shine(-33, -13, 5, 2.6, 0, 0.85) + sign;
/** A box from which a tentacle looks out. */
const surprise = (figure, hue, tape, s, y = -2) => () => at(0, 2, 1, 0, () => halo(0, -20, 46, "#FFF3A0", 1)) + figurePicture(`tentacles/${figure}`, 0, y, s) + solid(rect(-36, 4, 72, 44, 9), hue, 5, flat(rect(-8.500, -20, 17, 90, 0), lit(tape))) + solid(rect(-42, -3, 84, 14, 6), hue, 3, flat(rect(-9.500, -30, 19, 60, 0), lit(tape))) +
  [-1, 1].map((s) => at(s * 43, -1, 1, s * 38, () => solid(rect(-4, -26, 8, 27, 4), hue, 2))).join("") + solid(star(11), "gold", 2.2).replace("<g ", '<g transform="translate(0 25)" ');

// ---------- machines and things ----------
const WHEEL = ["coral", "gold", "sky", "rose", "violet", "green", "orange", "glass"];
/**
 * Each sector is a kite, not a wedge with a round end. With straight sides from corner to corner,
 * r = 40 would reach only about 37 in the middle and leave gaps inside a disc of 38.5; the extra
 * point at 1.32 r, here 52.8, pushes the edge beyond it. The first sector is centred on angle 0,
 * from -22.5 to 22.5. The step is fixed at 45, so hues must hold eight names to close the circle.
 */
const sectors = (r, hues = WHEEL) => hues.map((hue, i) => { const a = i * 45 - 22.5, [x, y] = turn(r, a), [u, v] = turn(r, a + 45), [p, q] = turn(r * 1.32, a + 22.5); return flat(poly([[0, 0], [x, y], [p, q], [u, v]], 0), HUES[hue][1]); }).join("");
/**
 * The spokes use the same offset of 22.5 as the sectors and so cover their borders. The wheel's
 * middle is at y = 3, hence the + 3 on every point that turn returns. The star is moved by writing
 * a transform into the first group tag of its markup; if solid stopped giving a tag that starts
 * this way, replace would change nothing and the star would stay at 0,0.
 */
const wheel = () => solid(ell(0, 3, 47), "gold", 4.4) + solid(ell(0, 3, 38.5), "white", 2, at(0, 3, 1, 0, () => sectors(40)) + line(row(8, (i) => { const [x, y] = turn(41, i * 45 + 22.5); return `M0 3L${x} ${y + 3}`; }), "#FFF", 2.6)) + flat(row(16, (i) => { const [x, y] = turn(42.600, i * 22.5); return ell(x, y + 3, 2.3); }), "#FFFBE0") +
  solid(ell(0, 3, 13), "red", 3) + solid(star(8), "gold", 1.6).replace("<g ", '<g transform="translate(0 3)" ') + solid(poly([[-11, -52], [11, -52], [0, -27]], 4), "red", 2.6) + shine(-33, -18, 3, 7, 40, 0.9);
/**
 * Four points make one tooth: two on the outer radius, two in the gap at 0.76 r. The fractions are
 * parts of one tooth's angle: with 8 teeth, 45 degrees each, the top runs from -7.65 to 7.65, the
 * gap from 13.05 to 31.95, and the next tooth starts at 37.35. Everything else is a share of r, so
 * the gear keeps its proportions at another size.
 */
const gear = (hue, r = 46, teeth = 8) => solid(poly(list(teeth * 4, (i) => turn(i % 4 < 2 ? r : r * 0.76, ((Math.floor(i / 4) + [-0.17, 0.17, 0.29, 0.71][i % 4]) * 360) / teeth)), r * 0.09), hue, r / 9) + solid(ell(0, 0, r * 0.52), hue, r / 12) + flat(ell(0, 0, r * 0.28), "#2B3468") + shine(-r * 0.44, -r * 0.46, r * 0.14, r * 0.07, -40, 0.9);
/**
 * The flap is painted over the creases and ends at y = 10; the seal is ready markup and comes last
 * so that it lies on the flap's tip.
 */
const envelope = (seal) => solid(rect(-46, -31, 92, 66, 11), "paper", 5, line("M-52 40L-10 2M52 40L10 2", "#9DBCE0", 3.4)) + solid(poly([[-46, -31, 8], [46, -31, 8], [6, 10, 8], [-6, 10, 8]], 8), "sky", 4) + seal;
/**
 * Three layers make the letter stick out: the back with its raised flap, the sheet, then the front
 * with a notch. The front hides the sheet's lower end; at y = 4 the notch is still about 57 wide,
 * so the last written line, from -22 to 4, stays visible.
 */
const letterOpen = () => solid(poly([[-46, -8, 6], [0, -46, 10], [46, -8, 6], [46, 40, 11], [-46, 40, 11]], 10), "sky", 5) + solid(rect(-34, -32, 68, 60, 7), "paper", 4, line("M-22 -18L22 -18M-22 -7L22 -7M-22 4L4 4", "#A9C4E4", 4)) + solid(poly([[-46, -6, 4], [-4, 18, 8], [4, 18, 8], [46, -6, 4], [46, 40, 11], [-46, 40, 11]], 10), "paper", 5, line("M-52 46L-12 16M52 46L12 16", "#A9C4E4", 3));
/**
 * The handle comes first and is partly covered by the horn. The dark ellipse inside the gold one
 * makes the mouth look hollow. The sound lines stand outside the tilted part, so their coordinates
 * are those of the icon and do not follow a change of the tilt.
 */
const megaphone = () => at(-2, 2, 1, -14, () => line("M-12 14C-12 30 -4 34 4 30", "#8E1238", 8) + solid(smooth([[-16, -18, 0], [10, -22], [36, -40], [42, -4], [38, 32], [10, 16], [-16, 14]], true, 0.1), "coral", 5) + solid(rect(-38, -18, 25, 32, 11), "paper", 4) + solid(ell(39, -4, 9, 36), "gold", 4) + flat(ell(40, -4, 5, 29), "#A8223A", 0.55) + shine(2, -13, 10, 2.6, -14, 0.85)) + line("M53 -32L60 -38M58 -14L67 -15M55 4L62 8", "#FFC533", 5);
/**
 * Handles and stem are painted before the cup, which hides their ends: the stem starts at 8 while
 * the cup reaches down to 15. The foot then covers the stem's lower end in the same way.
 */
const trophy = () => line("M-26 -32C-52 -36 -48 -4 -20 -4M26 -32C52 -36 48 -4 20 -4", "#D98200", 9) + line("M-26.500 -33C-50 -36 -47 -6 -20 -5M26.500 -33C50 -36 47 -6 20 -5", "#FFD95C", 4) + solid(rect(-7, 8, 14, 26, 3), "gold", 3) + solid("M-31 -43L31 -43C33 -12 22 14 0 15C-22 14 -33 -12 -31 -43Z", "gold", 5) + solid(rect(-34, -48, 68, 10, 5), "gold", 2.4) + solid(star(13), "white", 2.4).replace("<g ", '<g transform="translate(0 -17)" ') + solid(poly([[-24, 30], [24, 30], [28, 47], [-28, 47]], 5), "violet", 3.4) + shine(-22, -22, 3, 9, 8, 0.85);
/**
 * The coin is painted first, so the back of the pig hides its lower half and it seems to drop in;
 * the dark slot is drawn over the body just there. Legs and tail also come before the body, to
 * hide where they join.
 */
const piggy = () => coin(0, -36, 0.86) + [-19, 17].map((x) => solid(rect(x - 7, 24, 15, 20, 5), "pink", 2.6)).join("") + line("M-43 0C-54 -2 -52 -14 -45 -11", "#E85590", 4.6) + solid(smooth([[-44, 2], [-36, -20], [-10, -28], [18, -26], [38, -10], [42, 8], [32, 26], [4, 34], [-26, 30], [-41, 18]]), "pink", 6) + solid(smooth([[8, -22], [12, -40], [24, -34], [27, -20]]), "pink", 2.6) + line("M-13 -23.500L9 -24.500", "#A82866", 5) +
  solid(ell(41, 7, 9, 12), "rose", 2.6) + flat(ell(39, 5, 2, 3.4) + ell(44.600, 5, 2, 3.4), "#A82866") + flat(ell(21, -5, 5.6, 6.4), "#20204E") + flat(ell(19.400, -7.600, 2.2), "#FFF") + flat(ell(14, 9, 6, 3.6), "#F0508A", 0.5) + shine(-25, -14, 9, 4, -32, 0.85);
/**
 * The white disc of 24 under the red one of 21 sets the sign off from the screen. The bar ends at
 * 9.6, 9.6, which is about 13.6 from the middle, just where the white centre meets the red ring.
 */
const noAds = () => solid(rect(-42, -34, 84, 62, 13), "violet", 5) + solid(rect(-34, -27, 68, 46, 7), "glass", 3) + solid(poly([[-9, -17], [15, -4], [-9, 9]], 4), "white", 2.4) + solid(rect(-20, 30, 40, 9, 4.5), "violet", 2) + at(26, 22, 1, 0, () => flat(ell(0, 0.6, 24), "#FFF") + solid(ell(0, 0, 21), "red", 3) + flat(ell(0, 0, 13.6), "#FFF") + line("M-9.600 -9.600L9.600 9.600", "#E03A41", 7));
/**
 * The dashes of the tear line are added by rewriting the first path tag that line returns; without
 * such a tag the line would stay unbroken. Each asterisk is three strokes of half length 9, 60
 * degrees apart: 7.8 and 4.5 are 9 times the cosine and sine of 30.
 */
const ticket = () => at(0, 0, 1, -12, () => solid("M-48 -20C-48 -26 -45 -29 -39 -29L39 -29C45 -29 48 -26 48 -20L48 -9C40 -9 37 -4 37 0C37 4 40 9 48 9L48 20C48 26 45 29 39 29L-39 29C-45 29 -48 26 -48 20L-48 9C-40 9 -37 4 -37 0C-37 -4 -40 -9 -48 -9Z", "gold", 4.6, line("M18 -24L18 24", "#B85E00", 3.4, 0.6).replace("<path", '<path stroke-dasharray="1 8"')) + line("M-27 -9L-27 9M-34.800 -4.500L-19.200 4.500M-34.800 4.500L-19.200 -4.500M-3 -9L-3 9M-10.800 -4.500L4.800 4.500M-10.800 4.500L4.800 -4.500", "#8A4A0A", 4.4) + at(29.5, 0, 0.36, 0, () => heart(0, 0, 1)));
/**
 * The middle ball sits higher, at -38, as the middle point of the crown does; each ball is 2 above
 * its tip. The band covers the crown's lower edge at 20, and the cushion comes last.
 */
const crown = () => solid(poly([[-26, 20], [-36, -22], [-16, -6], [0, -36], [16, -6], [36, -22], [26, 20]], 4), "gold", 4) + [-36, 0, 36].map((x, i) => ball(x, i === 1 ? -38 : -24, 6, "pink", 1.6)).join("") + solid(rect(-28, 15, 56, 13, 6), "gold", 2.6) + ball(0, 4, 7, "red", 1.8) + ball(-17, 7, 4.6, "glass", 1.2) + ball(17, 7, 4.6, "glass", 1.2) + solid(smooth([[-34, 34], [-18, 29], [0, 32], [18, 29], [34, 34], [28, 46], [0, 43], [-28, 46]], true, 0.12), "red", 2.6);
/**
 * The order does the work: the hull hides the lower part of the passenger and the upper parts of
 * the oars, and the waves, painted last, hide the bottom of the hull and the oars' ends, so the
 * boat seems to float.
 */
const dragonBoat = () => figurePicture("heads/zongzi", 0, -14, 0.36) + line("M-30 -12L-40 42M26 -8L36 44", "#8A4E24", 5) + solid(smooth([[-53, -4], [-44, 10], [-24, 14], [0, 15], [24, 12], [38, 0], [39, -20], [47, -33], [60, -32], [66, -22], [58, -18], [53, -17], [53, 4], [42, 28], [18, 36], [-16, 36], [-40, 26]], true, 0.14), "green", 4.6, line("M-50 12C-30 25 20 27 50 8", "#FFD23C", 5)) + flat(ell(54, -26, 3), "#FFF") + flat(ell(54.600, -26, 1.6), "#20204E") + line("M45 -32L40 -42M51 -33L50 -43", "#FFC533", 4.4) +
  solid(smooth([[-60, 34], [-44, 29], [-28, 35], [-10, 30], [8, 35], [26, 29], [44, 35], [60, 31], [56, 46], [-56, 46]], true, 0.14), "sky", 3.4);
/**
 * The coloured half is a rectangle that ends at y = 0, and the seam, from -2 to 2, covers its
 * edge. Both are 80 wide against the ball's 52, so they reach across it.
 */
const capsule = (hue) => solid(ell(0, 0, 26), "white", 4, flat(rect(-40, -40, 80, 40, 0), lit(hue)) + flat(rect(-40, -2, 80, 4, 0), "#7C6CC0", 0.5)) + shine(-10, -13, 6, 3.6, -34, 0.9);
/**
 * In each row x is used twice, as place and as lean, so a capsule at -18 tilts by -18 and the
 * outer ones lean away from the middle. The gold band is painted after the globe and hides its
 * lower end.
 */
const capsules = () => solid(poly([[-33, 4], [33, 4], [38, 48], [-38, 48]], 8), "red", 5) + solid(ell(0, -14, 38, 36), "glass", 4, [[-18, 4, "coral"], [1, 8, "gold"], [19, 4, "violet"], [-9, -9, "green"], [11, -10, "pink"]].map(([x, y, hue]) => at(x, y, 0.42, x, () => capsule(hue))).join("")) + solid(rect(-40, 10, 80, 11, 5.5), "gold", 2.6) + solid(rect(-26, -55, 52, 13, 6), "gold", 2.8) + solid(ell(-13, 35, 8), "white", 2) + line("M-13 30L-13 40", "#8797C4", 3.4) + flat(rect(3, 27, 21, 16, 6), "#5A1250", 0.7) + shine(-20, -29, 5, 10, 34, 0.6);
/**
 * The hanger comes first, so the shirt covers its arms and leaves the hook in view. The yellow
 * stripe runs from -28 to 28, the full width of the shirt near the hem.
 */
const tshirt = () => line("M-3 -34C-4 -44 10 -46 7 -37C5 -32 0 -34 0 -26", "#56649A", 5) + line("M0 -26L-28 -13M0 -26L28 -13", "#8797C4", 6) + solid(smooth([[-15, -23], [-30, -18], [-52, 4], [-38, 18], [-27, 10], [-28, 46], [0, 48], [28, 46], [27, 10], [38, 18], [52, 4], [30, -18], [15, -23], [0, -12]], true, 0.09), "blue", 5, line("M-28 36L28 36", "#FFD75E", 6)) + at(0, 11, 0.52, 0, () => hero(0, 0, 1)) + shine(-31, -8, 6, 2.6, -40, 0.85);
/**
 * Five flaps of 19.2 fill the awning exactly, from -48 to 48; the even ones are coral, so both
 * ends match. The roof is painted after them and covers their straight upper edge at -12, as it
 * reaches down to -9.
 */
const shop = () => solid(rect(-38, -8, 76, 54, 6), "cream", 4.6) + solid(rect(-29, 8, 27, 23, 5), "glass", 2.4) + solid(rect(6, 6, 24, 40, 5), "blue", 3) + flat(ell(11.500, 27, 2.2), "#FFE680") + solid(rect(-44, 42, 88, 8, 4), "violet", 2) + at(0, 0, 1, 0, () => row(5, (i) => { const x = -48 + i * 19.2; return solid(`M${x} -12L${x + 19.2} -12L${x + 19.2} 2C${x + 19.2} 13 ${x} 13 ${x} 2Z`, i % 2 ? "white" : "coral", 2.4); }) + solid(poly([[-40, -38], [40, -38], [49, -9], [-49, -9]], 5), "coral", 4, flat([-29, 9.6].map((x) => poly([[x * 0.82, -40], [x * 0.82 + 16, -40], [x + 19, -8], [x, -8]], 0)).join(""), "#FFF", 0.95))) + shell(0, -42, 0.5);
/**
 * Both hands are one stroke that bends at 0, 3, the middle of the face, and the small ball covers
 * the bend. Feet and bells are mirrored by s, which also turns the bells to opposite sides.
 */
const clock = () => [-1, 1].map((s) => line(`M${s * 22} 36L${s * 30} 46`, "#A8223A", 8) + at(s * 25, -34, 1, s * 38, () => solid("M-15 4C-15 -14 15 -14 15 4Z", "gold", 2.6))).join("") + solid(rect(-4, -47, 8, 12, 3), "steel", 1.6) + solid(ell(0, 3, 40), "red", 5) + flat(ell(0, 3, 29.600), "#FFF") + flat(row(4, (i) => { const [x, y] = turn(23, i * 90); return ell(x, y + 3, 2.4); }), "#A9BED2") + line("M0 -13L0 3L11 10", "#17304D", 6) + ball(0, 3, 4, "gold", 1) + shine(-25, -17, 8, 3.4, -42, 0.85);
/**
 * The crescent is a single closed path, out along the round side and back along the hollow one, so
 * nothing has to be cut away and the coin can hang in the free space on the right.
 */
const moon = () => solid("M10 -46C-20 -48 -44 -26 -44 4C-44 34 -20 50 6 47C28 44 42 30 46 12C34 22 14 22 2 8C-10 -8 -6 -34 10 -46Z", "gold", 6) + coinLean(28, -16, 0.86) + spark(44, -42, 9) + spark(10, -2, 7) + shine(-30, -6, 4, 12, 14, 0.8);
/**
 * The four squares fill two columns and two rows: i = 3 gives x = 2 and y = -12. The badge is
 * added outside the tilted part and so stays upright.
 */
const phone = () => at(-3, 0, 1, -8, () => solid(rect(-28, -47, 56, 94, 13), "violet", 4.6) + solid(rect(-22, -37, 44, 72, 6), "sky", 3) + flat(row(4, (i) => rect(-16 + (i % 2) * 18, -30 + Math.floor(i / 2) * 18, 13, 13, 4)), "#FFF", 0.75) + at(0, 18, 0.42, 8, () => hero(0, 0, 1))) + plusBadge(25, 27, 17);
/**
 * The cross is drawn twice, first dark and wider, 1 lower, as a shadow. The four buttons lie 10
 * from their common middle at 24, -3; move that middle and all four rows must change.
 */
const pad = () => solid(smooth([[-36, -22], [-16, -26], [0, -23], [16, -26], [36, -22], [50, 8], [49, 30], [36, 33], [20, 17], [0, 15], [-20, 17], [-36, 33], [-49, 30], [-50, 8]]), "violet", 6) + line("M-24 -13L-24 7M-34 -3L-14 -3", "#2E1C7A", 9, 0.5) + line("M-24 -14L-24 6M-34 -4L-14 -4", "#FFF", 7) + [[24, -13, "red"], [34, -3, "gold"], [14, -3, "green"], [24, 7, "sky"]].map(([x, y, hue]) => ball(x, y, 5.2, hue, 1.4)).join("") + shine(-33, -16, 6, 2.4, -30, 0.8);
/**
 * The band is painted before the ear pieces and the wire before the microphone, so their ends are
 * hidden. For s = 1 the ear piece spans x = 26 to 48, for s = -1 the mirror image of that.
 */
const headset = () => line("M-36 10C-40 -50 40 -50 36 10", "#3560AE", 11) + line("M-36.500 8C-40 -50 39 -50 35 8", "#A6E6FF", 4) + line("M36 20C36 40 22 44 8 42", "#56649A", 5) + [-1, 1].map((s) => solid(rect(s * 37 - 11, -6, 22, 38, 10), "blue", 3.6)).join("") + solid(rect(-8, 35, 20, 13, 6.5), "coral", 2.4) + shine(-40, 4, 2.4, 7, 0, 0.8);
/**
 * The tail is part of the outline, at the lower left, which leaves the lower right free for the
 * pencil of the feedback icon. The sign is markup, not a function.
 */
const bubbleOf = (hue, sign) => solid("M-30 -40L30 -40C42 -40 49 -33 49 -22L49 6C49 17 42 24 30 24L4 24L-16 44C-20 47 -23 45 -22 40L-20 24L-30 24C-42 24 -49 17 -49 6L-49 -22C-49 -33 -42 -40 -30 -40Z", hue, 5) + shine(-33, -31, 9, 3, -14, 0.85) + sign;
/**
 * The parts overlap along the length so that no gap shows: the rubber ends at -30 over a shaft
 * that starts at -34, and the wood starts at 11 while the shaft ends at 12. The dark point is 5.2
 * wide where it begins, just within the wood's 5.6 there.
 */
const pencil = (x, y, s, lean) => at(x, y, s, lean, () => solid(rect(-8, -34, 16, 46, 2), "gold", 2.6, flat(rect(-3, -40, 6, 60, 0), "#FFF0A0", 0.6)) + solid(rect(-8, -42, 16, 12, 4), "pink", 2) + solid(poly([[-8, 11], [8, 11], [0, 28]], 2), "cream", 1.8) + flat("M-2.600 22L2.600 22L0 28Z", "#17304D"));
/**
 * The clapper is painted first, so the bell, which ends at 34, hides its upper part and a piece of
 * it hangs out below.
 */
const bell = () => ball(0, 38, 9, "orange", 2) + solid(smooth([[0, -42], [22, -30], [28, 2], [40, 24], [36, 32], [0, 34], [-36, 32], [-40, 24], [-28, 2], [-22, -30]], true, 0.15), "gold", 6) + line("M-38 24C-20 31 20 31 38 24", "#B85E00", 4, 0.4) + ball(0, -44, 6, "gold", 1.6) + shine(-16, -20, 4, 10, 18, 0.9);
/**
 * Two tools, turned by 42 and -42, form a cross; the screwdriver comes second and lies on top.
 * Each is drawn upright around 0,0, so only the angle has to change to spread them.
 */
const wrench = () => at(0, 0, 1, 42, () => solid(smooth([[-8, -14], [-20, -26], [-19, -44], [-9, -52], [-9, -36], [0, -30], [9, -36], [9, -52], [19, -44], [20, -26], [8, -14], [8, 38], [0, 47], [-8, 38]], true, 0.11), "steel", 4)) + at(0, 0, 1, -42, () => solid(rect(-3.5, -46, 7, 54, 2), "steel", 2) + solid(rect(-9, 2, 18, 46, 8), "red", 3.4));
/**
 * The cloth is painted after the pole and starts at x = -23, within the pole's dark stroke, so no
 * gap shows between them. The star's -16 is the middle of the cloth's height, from -42 to 10.
 */
const flag = (hue = "coral") => line("M-27 -42L-27 47", "#56649A", 9) + line("M-28 -42L-28 47", "#C9D6F2", 3.4) + ball(-27, -45, 7, "gold", 1.8) + solid(smooth([[-23, -38], [-4, -42], [16, -34], [42, -40], [34, -18], [42, 6], [16, 10], [-4, 2], [-23, 6]], true, 0.12), hue, 5) + solid(star(13), "gold", 2.6).replace("<g ", '<g transform="translate(7 -16)" ');
/**
 * Eyes and cheeks are mirrored by e, but the glint is shifted by -1.6 in both eyes, outside the
 * mirroring, so the light falls from the same side. The pupils are set at 9.6 against 10.4 for the
 * whites, which turns the look slightly inward.
 */
const friend = (x, y, s) => at(x, y, s, 0, () => solid(ell(0, 0, 30), "violet", 4.4) + [-1, 1].map((e) => flat(ell(e * 10.4, -4, 8.4, 9.8), "#FFF") + flat(ell(e * 9.6, -3, 5.8, 7), "#20204E") + flat(ell(e * 9.6 - 1.6, -6, 2.4, 2.6), "#FFF") + flat(ell(e * 19, 8, 5, 3.2), "#FF8FB8", 0.7)).join("") + line("M-7 11C-4 16 4 16 7 11", "#2C1A7A", 3.6));
/**
 * One closed path is stroked three times, narrower and lighter each time, with small shifts that
 * give the band thickness and light. All three must use the same d, or the layers would drift
 * apart along the loop.
 */
const endless = () => { const d = "M0 0C-10 -16 -20 -21 -30 -21C-43 -21 -50 -11 -50 0C-50 11 -43 21 -30 21C-20 21 -10 16 0 0C10 -16 20 -21 30 -21C43 -21 50 -11 50 0C50 11 43 21 30 21C20 21 10 16 0 0Z"; return at(0, 3, 1, 0, () => line(d, "#0E4488", 19)) + line(d, "#1F8FD6", 18) + at(-1, -1.6, 1, 0, () => line(d, "#5CCBF8", 11)) + at(-2, -4, 1, 0, () => line("M-48 -2C-47 -12 -40 -18 -30 -18", "#FFF", 4, 0.9)); };
/**
 * Returns a drawing function for one place. The edge has 24 points, 15 degrees apart, that switch
 * between 36.5 and 32, which gives 12 bumps. The disc is centred on y = 14, and the digit's
 * baseline at 27.5 puts it about in the middle. The digit stays text, so its look depends on the
 * font being there when the picture is rendered; the paint order keeps its thick outline behind
 * the fill.
 */
const medalOf = (hue, ribbon, number) => () => [-1, 1].map((s) => solid(poly([[s * 4, 6], [s * 26, 4], [s * 28, -46], [s * 8, -46]], 3), ribbon, 2.8, flat(poly([[s * 14, 10], [s * 20, 10], [s * 22, -50], [s * 15, -50]], 0), "#FFF", 0.7))).join("") + solid(poly(list(24, (i) => turn(i % 2 ? 32 : 36.5, i * 15)), 3), hue, 4).replace("<g ", '<g transform="translate(0 14)" ') + solid(ell(0, 14, 24), hue, 3) +
  `<text x="0" y="27.5" text-anchor="middle" font-family="ZCOOL KuaiLe" font-size="38" fill="#FFF" stroke="#7A4A12" stroke-opacity=".75" stroke-width="5" stroke-linejoin="round" paint-order="stroke">${number}</text>`;

/**
 * Entries are descriptions with functions to call later. surprise and medalOf are called here
 * because they return such functions; helpers that return markup, such as gift or calendar, need
 * an arrow around them. The packs pass 14 for the height of their figure in place of the default
 * of -2.
 */
export default icons({
  signIn: ["daily sign-in", () => calendar("coral", at(0, 15, 2.5, 0, () => line("M-7.600 0.600L-2.400 6L8 -5.400", "#12703A", 6.2) + line("M-7.600 -0.400L-2.400 5L8 -6.400", "#4CC35B", 5.4)))],
  limitSignIn: ["sign-in of a festival", () => calendar("violet", days) + solid(star(21), "gold", 3.4).replace("<g ", '<g transform="translate(25 27)" ')],
  rotary: ["prize wheel", wheel],
  welfare: ["welfare panel", () => gift("pink", "gold")],
  collectGift: ["gift for collecting the game", () => gift("sky", "coral", at(28, 30, 0.62, 0, () => heart(0, 0, 1)))],
  notice: ["announcements", megaphone],
  email: ["mail", () => envelope(at(0, 6, 0.62, 0, () => heart(0, 0, 1)))],
  email_open: ["mail that has been read", letterOpen],
  invite: ["invite friends", () => friend(20, -10, 0.92) + at(-16, 8, 1.06, 0, () => hero(0, 0, 1)) + plusBadge(28, 31, 15)],
  rank: ["rankings", trophy],
  piggyRank: ["piggy bank", piggy],
  removeAd: ["no more advertisements", noAds],
  redeemCode: ["gift code", ticket],
  superModel: ["super-model festival", crown],
  dragonboat: ["dragon boat festival", dragonBoat],
  capsuleToys: ["capsule machine", capsules],
  pharaoh: ["pharaoh festival", () => figurePicture("heads/pharaoh", 0, 0, 1)],
  superPet: ["a pet to win", () => halo(0, 0, 74, "#FFF3A0", 1) + figurePicture("pets/starfishbuddy", 0, 0, 1.1) + spark(-52, -44, 15) + spark(54, -34, 11)],
  headSkin: ["a costume to win", () => halo(0, -8, 96, "#FFF3A0", 1) + figurePicture("heads/wukong", 0, 0, 0.9) + spark(-84, 44, 18) + spark(82, 54, 14)],
  modelCloth: ["costumes", tshirt],
  shop: ["store", shop],
  role: ["the octopus and its tentacles", () => octopus()],
  settings: ["settings", () => gear("silver")],
  onLine: ["gift for time played", () => clock() + coinLean(31, 32, 0.72)],
  offline: ["gift for time away", moon],
  firstCharge: ["a life that always comes back", () => solid("M0 -48C14 -39 28 -36 43 -36C45 8 33 34 0 51C-33 34 -45 8 -43 -36C-28 -36 -14 -39 0 -48Z", "gold", 5) + solid("M0 -37C11 -30 22 -27.500 34 -27.500C35 5 26 26 0 40C-26 26 -35 5 -34 -27.500C-22 -27.500 -11 -30 0 -37Z", "blue", 4) + heart(0, 2, 0.84) + spark(36, -40, 10)],
  GM: ["developers' tools", wrench],
  addShortcut: ["put the game on the home screen", phone],
  follow: ["follow the game", () => solid(smooth([[0, -47], [25, -40], [45, -17], [46, 12], [28, 38], [0, 47], [-28, 38], [-46, 12], [-45, -17], [-25, -40]]), "rose", 5) + at(0, 2, 1.02, 0, () => heart(0, 0, 1)) + plusBadge(32, 30, 15)],
  colorSign: ["mark the game as a favourite", () => solid(poly([[-27, -48], [27, -48], [27, 47, 4], [0, 27, 5], [-27, 47, 4]], 9), "violet", 5) + solid(star(18), "gold", 3).replace("<g ", '<g transform="translate(0 -13)" ')],
  moreGame: ["more games", pad],
  gameClub: ["players' club", flag],
  service: ["help by a person", headset],
  feedback: ["tell us", () => bubbleOf("sky", line("M-28 -16L10 -16M-28 -2L-6 -2", "#FFF", 6.4)) + pencil(27, 10, 1, 32)],
  systemMsg: ["tell me the news", bell],
  gift_1003: ["fire dragon pack", surprise("dragon", "violet", "gold", 0.52, 14)],
  gift_1001: ["T-rex pack", surprise("trex", "coral", "glass", 0.52, 14)],
  gift_2003: ["super snake pack", surprise("supersnake", "blue", "gold", 0.48, 14)],
  model_Alone: ["stages alone", () => flag("blue") + at(14, 22, 0.86, 0, () => hero(0, 0, 1))],
  model_Multi: ["stages with a partner", () => friend(22, -8, 0.92) + at(-16, 6, 1.06, 0, () => hero(0, 0, 1))],
  model_endless: ["endless road", endless],
  index1: ["first place", medalOf("gold", "red", 1)],
  index2: ["second place", medalOf("silver", "blue", 2)],
  index3: ["third place", medalOf("copper", "green", 3)],
});
