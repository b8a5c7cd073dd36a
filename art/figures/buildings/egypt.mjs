// Egypt: the archers' tower and the cannon tower. Both look and shoot to the left.
import { across, at, ball, box, dim, down, emoji, line, lit, n, oval, part, shape, slant, soft } from "./src/figure.mjs";
import { plinth, pole, under } from "./src/walls.mjs";
import { crack, houses } from "./src/wreck.mjs";

/**
 * The light and dark tones of the stone are mostly worked out from SAND with lit and dim, so
 * changing it recolours walls, mouldings and merlons together.
 */
const SAND = "#FFBE62", BLUE = "#2F8FE0", GOLD = "#FFC533", VIOLET = "#6E52D6", TRIM = "#FFE9B8";
/** The foes' eye with its heavy lid. */
const eye = (x, y, s = 1) => at(x, y, oval(0, 0, 15, 15, "#1A0F45") + oval(0, 0, 12, 12, glowing) + oval(0, 0, 4.5, 4.5, "#B3162E") + oval(-4, -5, 3, 2.4, "#FFFFFF"), s);
/**
 * Points to a gradient by id, so the finished SVG must hold one with exactly this id. eye reads
 * the constant when it is called, not when it is defined, so it may stand below eye.
 */
const glowing = "url(#glow_FFF7B0_FFD23C_F0781E)";
/**
 * Drawn around the centre of an eye and 38 wide over the eye's 30, so it overhangs on both sides.
 * Callers pass at a scale and then a turn, the reverse of the argument order in the boss figures.
 */
const lid = (c = VIOLET) => soft("M-19 -2C-19 -22 17 -24 19 -6L19 0C8 4 -8 6 -19 5z", c, 4);

/** A leaning wall of big blocks, from half width a at the foot to b at height h. */
function tower(a, b, h, c = SAND) {
  // The number of courses is rounded so that they fill the height exactly: 326 gives 8 courses of
  // 40.75, and 196 gives 5 of 39.2. half(y) is the half width at height y on the straight slope,
  // for example 122 at height 163 between 138 and 106.
  const rows = Math.round(h / 40), half = (y) => a + ((b - a) * y) / h;
  let joints = "";
  // y is the top of the course and the upright joints run down from it. Odd courses shift theirs
  // by half of 56, which makes the bond. Joints within 14 of the edge are skipped: in the first
  // course of tower(138, 106, 326) the half width is 134, so 84 is drawn and 140 is not. The last
  // course gets no line on top because the wall ends there.
  for (let r = 1; r <= rows; r++) { const y = (r * h) / rows, w = half(y); if (r < rows) joints += `M${n(-w)} ${n(-y)}H${n(w)}`; for (let k = -2; k <= 2; k++) { const x = (k + (r % 2 ? 0.5 : 0)) * 56; if (Math.abs(x) < w - 14) joints += `M${n(x)} ${n(-y)}v${n(h / rows)}`; } }
  // The middle of the foot is (0, 0) and up is negative, so heights are negated when written into
  // the path.
  return soft(`M${-a} 0L${-b} ${-h}H${b}L${a} 0z`, c, 12, { inside: line(joints, dim(c, 0.26), 3, 'opacity=".75"') });
}
/** The hollow moulding under a roof, with painted leaves; its upper edge is at y. */
function flare(y, w, h) {
  // The leaf count is rounded and the pitch worked out from it, so the row fills the width without
  // a remainder: 262 gives 12 leaves of about 21.8.
  const count = Math.round(w / 22), s = w / count;
  let leaves = "";
  // The lower corners are pulled towards the middle by the factor 0.9, so the leaves lean inwards
  // with the moulding, which narrows to 0.44 of the width on both sides. The three colours repeat
  // in turn.
  for (let i = 0; i < count; i++) leaves += shape(`M${n(-w / 2 + (i + 0.14) * s)} ${y + 3}h${n(s * 0.72)}L${n((-w / 2 + (i + 0.7) * s) * 0.9)} ${y + h}h${n(-s * 0.4)}z`, ["#F0516E", "#FFF3D0", BLUE][i % 3]);
  // The two gold bars are joined last so that they cover the ends of the leaves: the upper bar
  // reaches down to y + 5 while the leaves start at y + 3, and the lower one starts 3 above their
  // feet.
  return shape(`M${-w / 2} ${y}Q${-w * 0.45} ${y + h * 0.5} ${-w * 0.44} ${y + h}H${n(w * 0.44)}Q${w * 0.45} ${y + h * 0.5} ${w / 2} ${y}z`, across(lit(SAND, 0.5), SAND, dim(SAND, 0.36))) + leaves + box(-w / 2 - 6, y - 10, w + 12, 15, 7, down("#FFF6D8", GOLD, "#D98A10")) + box(-w * 0.45, y + h - 3, w * 0.9, 11, 5.5, down("#FFF6D8", GOLD, "#D98A10"));
}
/**
 * One wing is drawn for the right side and mirrored by a scale of -1, so a change to it shows on
 * both sides. The red disc of radius 16 comes afterwards and hides the inner ends of the wings,
 * which start at x 10.
 */
const winged = (x, y, s = 1) => at(x, y, [-1, 1].map((k) => `<g transform="scale(${k} 1)">${shape("M10 -10Q50 -26 84 -8Q76 8 58 6Q54 16 38 12Q26 18 10 10z", slant("#7FE0E8", BLUE, "#2456B0")) + line("M14 0Q48 -10 76 -5M16 6Q34 4 54 4", GOLD, 4)}</g>`).join("") + oval(0, 0, 16, 16, ball("#FFB0A0", "#F0436A", "#B3164A")) + oval(0, 0, 16, 16, "none", `stroke="${GOLD}" stroke-width="5"`), s);
/**
 * y is the foot and h the height of the shaft; the flower rises 16 above that, so a height of 104
 * makes a column of 120. The rings sit at a quarter, half and three quarters of h, here 26, 52 and
 * 78.
 */
const lotus = (x, y, h, w = 18) => box(x - w / 2, y - h, w, h, 4, across("#8FE8E0", "#2FB0B8", "#1F6E92")) + [0.25, 0.5, 0.75].map((k) => box(x - w / 2, y - h * k, w, 7, 0, GOLD)).join("") + shape(`M${x - w / 2} ${y - h + 8}Q${x - w} ${y - h - 8} ${x - w * 0.9} ${y - h - 16}H${n(x + w * 0.9)}Q${x + w} ${y - h - 8} ${x + w / 2} ${y - h + 8}z`, down("#FF9FC0", "#F0516E")) + box(x - w, y - 9, w * 2, 10, 4, down("#FFF6D8", SAND));
/** A portal with a dark passage. */
const portal = (w, h) => shape(`M${-w / 2 - 16} 0L${-w / 2 - 10} ${-h - 16}H${w / 2 + 10}L${w / 2 + 16} 0z`, across("#FFF3D0", TRIM, dim(SAND, 0.2))) + shape(`M${-w / 2} 0V${-h}H${w / 2}V0z`, down("#2E2768", "#5A3A86")) + box(-w / 2 - 18, -h - 28, w + 36, 16, 8, down("#FFF6D8", GOLD, "#D98A10"));
/**
 * y is the lower edge of the opening, not its middle. The frame adds 6 at the sides and top and 4
 * below, so the default takes up 38 by 50.
 */
const peephole = (x, y, w = 26, h = 40) => box(x - w / 2 - 6, y - h - 6, w + 12, h + 10, 8, down("#FFF6D8", GOLD, "#D98A10")) + box(x - w / 2, y - h, w, h, 5, down("#2E2768", "#5A3A86"));

// ---------- the archers' tower ----------
/** The great crossbow on its swivel; (0, 0) is the pivot, the arrow points left. */
function crossbow(loaded = true) {
  // The same path is stroked twice, 17 wide in dark and 12 in light, which leaves a dark rim of
  // 2.5 on either side.
  const bow = "M14 -78C6 -52 -40 -46 -40 -6C-40 34 6 40 14 66";
  // Later pieces cover earlier ones: string, bow, stock, arrow, eye, lid. Without an arrow the
  // middle piece is an empty string, and the wrecked looks use it that way. The string stays drawn
  // back to x 66 in both cases, just behind the arrow's shaft, which ends at 64.
  return line("M14 -78L66 -6L14 66", "#FFF3E0", 4) + line(bow, "#A8502E", 17) + line(bow, "#F0A050", 12) + line("M8 -70C-4 -48 -43 -42 -43 -6", "#FFE0A8", 4) + [-79, 67].map((y) => oval(15, y, 9, 9, ball("#FFF3C4", GOLD, "#E08A00"))).join("") +
    soft("M-30 10C-30 -2 -18 -6 -4 -6H62C82 -6 86 12 80 24C74 38 54 38 34 38H-8C-24 38 -30 28 -30 10z", VIOLET, 6) + [48, 64].map((x) => oval(x, 18, 3.4, 3.4, "#E9E3FF")).join("") +
    (loaded ? box(-86, -17, 150, 9, 4.5, down("#FFE0B0", "#C9804A")) + shape("M-116 -12L-80 -29L-88 -12L-80 5z", slant("#FFFFFF", "#C3CCF0", "#6E7CC0")) + shape("M44 -12L62 -28H80L68 -12L80 4H62z", "#F0436A") : "") + eye(2, 15, 1.15) + at(2, 5, lid("#8B6BF0"), 1.1, -14);
}
/** A painted band with a golden wave. */
const waves = (x0, x1, y) => { let d = `M${x0 + 6} ${y + 14}`; for (let x = x0 + 6; x < x1 - 16; x += 18) d += "l9 -8l9 8"; return box(x0, y, x1 - x0, 22, 0, across("#7FC8FF", BLUE, "#2463B8")) + line(d, "#FFE08A", 3.4) + line(`M${x0} ${y}H${x1}M${x0} ${y + 22}H${x1}`, GOLD, 4); };
/**
 * Built once while the module loads and shared by both towers as their piece, so winged has to be
 * defined above this line.
 */
const fragment = at(0, 0, soft("M-36 26L-34 -2L-38 -24L-10 -32L8 -28L34 -32L38 -6L32 8L36 28L10 32L0 28L-14 34z", SAND, 6) + winged(0, 0, 0.36));
function archers() {
  // Ten stripes of 26 cover x -130 to 130 at the lower edge and are squeezed by 0.72 at the top,
  // to about 94 on either side. The arc's radius of 13 is half a stripe, so each scallop is a half
  // circle.
  const stripes = Array.from({ length: 10 }, (_, i) => { const x = -130 + i * 26; return shape(`M${n(x * 0.72)} -510H${n((x + 26) * 0.72)}L${x + 26} -480v10a13 13 0 0 1 -26 0v-10z`, i % 2 ? down("#FFFFFF", "#FFE9C8") : down("#7FC8FF", BLUE, "#2463B8")); }).join("");
  const roof = [-112, 112].map((x) => pole(x, -360, 122, "#E8A05A", 9)).join("") + stripes + box(-100, -518, 200, 13, 6.5, down("#FFF6D8", GOLD, "#D98A10")) + oval(0, -526, 11, 11, ball("#FFB0A0", "#F0436A", "#B3164A"));
  // The wide gap between -70 and 80 is on purpose: the crossbow stands there, with its pivot at x
  // -6.
  const merlons = [-116, -70, 80, 118].map((x) => box(x - 17, -382, 34, 34, 8, across(lit(SAND, 0.6), SAND, dim(SAND, 0.3))) + box(x - 17, -382, 34, 8, 4, "#FFF3D0")).join("");
  // The archers' gallery hangs on the left side; arrows look out of it.
  const gallery = at(-80, -262, shape("M-44 0Q-34 30 -6 44Q30 34 44 0z", across("#E8A05A", "#B96A4A")) + [-22, 2, 26].map((x) => box(x - 10, -52, 20, 46, 10, down("#2E2768", "#5A3A86"), `stroke="${GOLD}" stroke-width="5"`)).join("") + [-14, -32].map((y) => line(`M-18 ${y}H-62`, "#C9804A", 4.6) + shape(`M-76 ${y}l18 -8l-3 8l3 8z`, slant("#FFFFFF", "#B9C4EC", "#6E7CC0"))).join("") + box(-46, -8, 92, 13, 6, down("#FFD59A", "#C9804A")));
  // Painting order matters here: portal before cat, peephole before hamster, and the gallery last
  // because it hangs out over the wall's left edge. The wave band's half width of 119 is the
  // wall's at height 196, 138 - 32 * 196 / 326, so a new slope needs new numbers here.
  const front = tower(138, 106, 326) + plinth(-136, 136, TRIM, 12) + winged(0, -144, 0.86) + portal(52, 88) + at(0, -2, emoji("cat", 56, 2)) + [-88, 88].map((x) => lotus(x, 0, 104)).join("") + peephole(44, -214) + at(44, -216, emoji("hamster", 26)) + waves(-119, 119, -196) + under(-106, 106, -318, 20) + flare(-350, 262, 34) + merlons + gallery;
  // The floors in inside stack up: a row starts with its foot and height, and the next foot is the
  // one before minus that height, so -6 - 116 = -122 and -122 - 96 = -218. Roof and stand get
  // empty drawings for hit2 and rubble, which makes them vanish there, while the bow gets new
  // places with an empty stock.
  return {
    wall: SAND, trim: TRIM, bits: [SAND, TRIM, BLUE, dim(SAND, 0.14)], front, h: 435, top: -550, outline: "M-138 0L-106 -318H-116L-136 -346V-384H136V-346L116 -318H106L138 0zM-150 -320H-40V-216H-100z",
    shell: "M-132 0L-102 -322H102L132 0z", inside: [[-6, 116, [-136, 0, "#FFC09A", ["camel", 74]], [0, 136, "#9CCBFA", ["bathtub", 70]]], [-122, 96, [-126, 10, "#A9E5B4", ["roll-of-paper", 60]], [10, 126, "#FFB3C8", ["crocodile", 76]]], [-218, 106, [-116, 0, "#C9B0F5", ["coffin", 62]], [0, 116, "#9BE0E8", ["amphora", 50], ["cat", 50]]]],
    hit1: { wall: [[-160, -420], [48, -420], [60, -356], [72, -310], [92, -270], [160, -250]], holes: [[58, -160, 46, 42]], over: crack(-20, -330) + crack(-90, -190, 0.9) },
    hit2: { wall: [[-160, -214], [-104, -226], [-80, -196], [-30, -236], [10, -260], [50, -220], [76, -150], [160, -130]], rooms: [[-160, -330], [-60, -340], [-10, -316], [50, -330], [80, -260], [160, -230]], holes: [[-72, -54, 44, 38]], over: crack(-10, -220) + crack(100, -110, 0.8) },
    stub: [[-170, -150], [-110, -130], [-80, -56], [60, -50], [96, -96], [116, -130], [170, -140]], pile: [276, 112, [["crocodile", 66, -98, 74, 12], ["roll-of-paper", -74, -92, 56, -16]]],
    behind: [part("roof", roof, { pivot: [0, -360], slot: "roof" }), part("roof-hit2", "", { slot: "roof", look: "hit2" }), part("roof-rubble", "", { slot: "roof", look: "rubble" }),
      part("stand", box(8, -390, 20, 40, 6, across("#C9D6F2", "#8797C4", "#56649A")), { pivot: [-10, -352], slot: "stand" }), part("stand-hit2", "", { slot: "stand", look: "hit2" }), part("stand-rubble", "", { slot: "stand", look: "rubble" }),
      part("bow", at(-6, -404, crossbow()), { pivot: [-6, -388], slot: "bow" })],
    moving: [part("bow-hit2", at(10, -300, crossbow(false), 1, -34), { pivot: [10, -300], slot: "bow", look: "hit2" }), part("bow-rubble", at(6, -136, crossbow(false), 1, 26), { pivot: [6, -136], slot: "bow", look: "rubble" })],
    piece: fragment, throws: [["amphora", 54], ["roll-of-paper", 50], ["crocodile", 60], ["coffin", 56]], fires: [[76, -146, 54], [-84, -206, 44]], smokes: { hit1: [[108, -300, 0.9]], hit2: [[96, -270, 1.1]] },
  };
}

// ---------- the cannon tower ----------
/** A barrel that points left from its pivot (0, 0). */
const barrel = (len, r) => box(-len + 10, -r, len, r * 2, r * 0.4, down("#E6ECFA", "#A9B6DE", "#56649A")) + box(-len * 0.56, -r - 3, 15, r * 2 + 6, 6, down("#FFF0A8", GOLD, "#D97A10")) + box(-len, -r - 6, r * 1.7, r * 2 + 12, r * 0.5, down("#FF9F8A", "#F04B4B", "#B3203E")) + oval(-len + 3, 0, r * 0.4, r * 0.9, "#3A1030") + box(-len + r * 0.6, -r - 1, r * 0.8, 5, 2.5, "#FFFFFF88");

/**
 * The head, the collar and the wall below are one front string. The guns are separate parts in the
 * behind list, so that the front can cover their rear ends.
 */
function cannons() {
  // The king's head in profile; his mouth is the middle gun port, the snake on his brow the upper one.
  const cloth = soft("M-50 -436C-24 -466 52 -466 86 -432C122 -396 122 -310 138 -246C112 -228 70 -228 36 -238C50 -290 44 -380 20 -420z", BLUE, 10, { inside: line("M18 -470Q74 -350 52 -220M52 -470Q108 -350 82 -220M88 -450Q128 -340 112 -220", GOLD, 12) });
  const collar = soft("M-92 -228C-80 -266 -40 -276 10 -276C64 -276 104 -262 116 -228z", "#2FB0B8", 7, { inside: line("M-84 -226C-70 -254 -36 -262 10 -262C60 -262 94 -250 106 -226", GOLD, 8) + line("M-66 -222C-50 -240 -30 -246 10 -246C54 -246 74 -240 88 -222", "#F0516E", 8) });
  const face = soft("M-56 -440C-20 -456 22 -448 38 -424C56 -380 56 -312 42 -280C26 -254 -26 -250 -50 -262C-68 -270 -72 -288 -72 -304L-74 -346C-84 -344 -98 -346 -100 -354C-100 -364 -78 -376 -72 -394z", "#FFC740", 9, { shade: "#DE6A1E" });
  // Joined to the king after cloth and face so that it hides the seam between them on the brow.
  const band = soft("M-72 -404C-66 -452 -20 -462 46 -444L52 -418C10 -430 -40 -424 -72 -404z", GOLD, 6, { shade: "#D97A10" });
  const beard = soft("M-66 -268L-32 -258L-42 -208Q-54 -196 -62 -212z", BLUE, 5) + line("M-64 -252L-37 -245M-63 -234L-40 -228", GOLD, 5);
  // The lips are centred at y -338 and -316, and the middle gun sits at -327, exactly between
  // them. Its pivot is at x -62 and it is 76 long, so it sticks out to -138, past the lips. Move
  // lips and gun together.
  const lips = [-316, -338].map((y) => oval(-70, y, 20, 13, ball("#FFB3BE", "#F0506C", "#B3204E"))).join("");
  // Cloth and collar lie under the face, and the headband, eye and lid go on last. The extra two
  // digits in the cheek's colour are its opacity.
  const king = cloth + collar + face + beard + lips + soft("M18 -372C34 -384 48 -368 44 -350C42 -334 28 -330 22 -340z", "#FFB43A", 4, { shade: "#DE6A1E" }) + line("M-12 -374Q4 -368 20 -374M-36 -352Q-30 -344 -32 -336", "#2A2468", 6) + oval(-10, -338, 12, 8, "#FF6F6F66") + band + eye(-36, -378, 1.4) + at(-34, -392, lid("#8B6BF0"), 1.4, -18);
  // The portal is off centre at x 34 to leave room for the gun port, and the columns at -30 and 98
  // stand 64 to either side of it. The port spans y -180 to -114, so its middle is -147, the
  // height of gun-low.
  const front = tower(140, 112, 196) + plinth(-138, 138, TRIM, 12) + waves(-117, 117, -176) + under(-112, 112, -190, 18) + at(34, 0, portal(50, 78)) + at(34, -2, emoji("cat", 52, 2)) + [-30, 98].map((x) => lotus(x, 0, 92, 16)).join("") +
    box(-138, -180, 40, 66, 13, across("#FFF0A8", GOLD, "#D97A10")) + [-170, -124].map((y) => oval(-116, y, 4, 4, "#B85E00")).join("") + flare(-222, 262, 30) + king;
  // Kept out of the king's drawing because it is a part with its own slot, which gets empty
  // drawings for hit2 and rubble.
  const cobra = soft("M-44 -412C-20 -420 -10 -436 -18 -462C-24 -482 -66 -484 -76 -458C-84 -440 -80 -420 -68 -408z", "#2FC08A", 6) + line("M-30 -430H-54M-26 -444H-50", "#FFE08A", 4) + eye(-54, -456, 0.62);
  // Rows hold id, pivot x, pivot y and drawing. The intact guns are mapped from this table, but
  // the wrecked ones take their barrels by index, such as guns[2][3] for gun-low, so keep the
  // order.
  const guns = [["gun-top", -50, -430, barrel(100, 12)], ["gun-mouth", -62, -327, barrel(76, 15)], ["gun-low", -92, -147, barrel(178, 18)]];
  // Outline and shell hold two paths, one for the block and one for the head on top. In hit2 the
  // middle and lower guns keep their pivots and are just turned, while the top gun lies on the
  // ground at (128, -12). In rubble the middle gun and the cobra have empty drawings.
  return {
    wall: SAND, trim: TRIM, bits: [SAND, BLUE, GOLD, TRIM], front, h: 435, top: -500, side: 150, outline: ["M-140 0L-114 -192H-124L-136 -232H136L124 -192H114L140 0z", "M-74 -404C-66 -452 -24 -466 20 -466C60 -466 90 -440 104 -400C122 -340 124 -280 140 -222H-92L-72 -260V-340L-102 -352z"],
    shell: ["M-132 0L-108 -230H108L132 0z", "M-62 -220V-420Q0 -456 70 -430Q112 -360 126 -220z"], inside: [[-6, 100, [-136, 0, "#9CCBFA", ["bathtub", 66]], [0, 136, "#FFC09A", ["camel", 74]]], [-106, 124, [-126, 0, "#FFB3C8", ["crocodile", 72]], [0, 126, "#A9E5B4", ["bomb", 50], ["bomb", 50]]], [-228, 108, [-90, 20, "#C9B0F5", ["snake", 56]], [20, 126, "#9BE0E8", ["coffin", 56]]], [-334, 120, [-90, 126, "#FFD58A", ["brain", 66], ["mouse", 54]]]],
    hit1: { wall: [[-160, -500], [24, -500], [34, -430], [66, -390], [84, -330], [160, -310]], holes: [[64, -140, 44, 38]], over: crack(0, -330) + crack(-40, -150, 0.9) },
    hit2: { wall: [[-160, -400], [-70, -414], [-30, -420], [-4, -370], [14, -300], [30, -230], [70, -170], [160, -150]], rooms: [[-160, -470], [0, -450], [36, -400], [74, -340], [100, -270], [160, -230]], holes: [[-70, -78, 38, 34]], over: crack(-50, -300) + crack(100, -130, 0.8) },
    stub: [[-170, -130], [-110, -116], [-80, -56], [60, -50], [96, -96], [116, -120], [170, -130]], pile: [276, 104, [["crocodile", 70, -92, 74, 12], ["bomb", -84, -88, 52, -16]]],
    behind: [...guns.map(([id, x, y, svg]) => part(id, at(x, y, svg), { pivot: [x, y], slot: id })), part("gun-mouth-hit2", at(-62, -327, guns[1][3], 1, -24), { pivot: [-62, -327], slot: "gun-mouth", look: "hit2" }), part("gun-low-hit2", at(-92, -147, guns[2][3], 1, -22), { pivot: [-92, -147], slot: "gun-low", look: "hit2" })],
    moving: [part("cobra", cobra, { pivot: [-44, -412], slot: "cobra" }),
      part("cobra-hit2", "", { slot: "cobra", look: "hit2" }), part("cobra-rubble", "", { slot: "cobra", look: "rubble" }),
      part("gun-top-hit2", at(128, -12, guns[0][3], 1, 6), { pivot: [128, -12], slot: "gun-top", look: "hit2" }),
      part("gun-top-rubble", at(30, -110, guns[0][3], 1, 30), { pivot: [30, -110], slot: "gun-top", look: "rubble" }), part("gun-mouth-rubble", "", { slot: "gun-mouth", look: "rubble" }), part("gun-low-rubble", at(60, -60, guns[2][3], 1, 14), { pivot: [60, -60], slot: "gun-low", look: "rubble" })],
    piece: fragment, throws: [["bomb", 50], ["brain", 50], ["coffin", 56], ["crocodile", 60]], fires: [[70, -160, 56]], smokes: { hit1: [[100, -320, 0.9]], hit2: [[84, -260, 1.1]] },
  };
}

/**
 * The functions are handed over uncalled, so their bodies run when houses calls them, after the
 * constants above have their values.
 */
export default houses({ jianlou: archers, paotai: cannons });
