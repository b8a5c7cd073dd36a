// Tokyo: the tower of little shops, the capsule house, the noodle house.
import { across, at, ball, box, dim, down, emoji, line, lit, n, oval, part, shape, slant } from "./src/figure.mjs";
import { block, cornice, display, door, plinth, pole, tiles, under } from "./src/walls.mjs";
import { crack, houses } from "./src/wreck.mjs";

/** An upright sign of light, `h` high, with a picture on each field. */
const neon = (c, h, things, w = 40) => box(-w / 2 - 4, -4, w + 8, h + 8, 12, across(lit(c, 0.7), lit(c, 0.3), c)) + box(-w / 2, 0, w, h, 9, down("#3A2F86", "#2A2468")) + things.map((t, i) => at(0, (h / things.length) * (i + 1) - (h / things.length - w + 6) / 2 - 1, emoji(t, w - 8))).join("") + shape(`M${-w / 2 + 3} ${h * 0.5}V9q0 -6 6 -6h8z`, "#FFFFFF55");

function shopTower() {
  // `floors` runs from the bottom up, 80 apart, and is paired with `shops` by index: the
  // microphone shop is the lowest, at -104, and the cats are at the top, at -344. Both lists need
  // the same length, since a floor without a shop would fail when its entry is unpacked.
  const wall = "#5A66E8", trim = "#E6E4FF", pink = "#FF5FA2", floors = [-104, -184, -264, -344];
  // Each floor is a shop of its own: cat café, gym, aquarium, singing bar.
  const shops = [["#FF5FA2", "#4A2F9E", "#8A4FD0", ["studio-microphone", "mirror-ball", "musical-notes"]], ["#35C9F0", "#1F86D9", "#7FE3F5", ["tropical-fish", "blowfish", "turtle"]], ["#FFC12E", "#FF9F4A", "#FFE08A", ["flexed-biceps", "boxing-glove", "gorilla"]], ["#5FD86F", "#FFB3D4", "#FFE3EE", ["cat", "black-cat", "yarn"]]];
  // Three pictures fit each window, at x = -100, -39 and 22. The sign strip ends at y + 17 and the
  // frame of the floor below begins at y + 22, so a pitch under 75 would make them collide.
  const row = floors.map((y, i) => { const [sign, a, b, things] = shops[i]; return box(-136, y - 58, 194, 62, 10, down("#FFFFFF", trim, dim(trim, 0.2))) + box(-130, y - 52, 182, 50, 6, down(a, b)) + things.map((t, k) => at(-100 + k * 61, y - 2, emoji(t, 44, 2))).join("") + shape(`M-124 ${y - 6}l28 -44h16l-28 44zM-68 ${y - 6}l28 -44h7l-28 44z`, "#FFFFFF55") +
    box(-148, y + 2, 212, 15, 7.5, down(lit(sign, 0.6), sign, dim(sign, 0.24))) + line(`M-136 ${y + 9.5}H52`, "#FFFFFF", 4, 'stroke-dasharray=".1 14"'); }).join("");
  // Placed by its top left corner, unlike the windows and doors, which are placed by their lower
  // edge.
  const unit = (x, y) => box(x, y, 34, 24, 5, across("#FFFFFF", "#C5CBEA")) + oval(x + 13, y + 12, 8, 8, "#8E9AC8") + oval(x + 13, y + 12, 3, 3, "#FFFFFF");
  // The upper storeys are painted first and the street shop over them. The neon signs are left out
  // of this string because they change separately with the damage; they are in `moving`, in the
  // same column as the units.
  const front = block(-144, 58, 144, -424, wall) + row + floors.map((y) => unit(100, y - 40)).join("") + under(-144, 144, -412, 16) + cornice(-150, 150, -436, "#D9D4FF", 22) +
    box(-144, -90, 288, 90, 0, across("#FFFFFF", "#F2F4FF", "#C9CEF0")) + box(-150, -96, 300, 24, 8, down("#6FE0B0", "#2DB586")) + box(-150, -88, 300, 5, 0, "#FFFFFF") + box(-150, -80, 300, 4, 0, "#FF8F5A") +
    display(-84, -12, 92, 46, "#DCE4F8", ["rice-ball", "bento-box", "cup-with-straw"], 30) + box(-24, -64, 62, 64, 6, down("#DDF7FF", "#8FD3F4"), 'stroke="#FFFFFF" stroke-width="6"') + line("M7 -62V-2", "#FFFFFF", 4) +
    box(52, -70, 40, 70, 7, across("#FF8FA0", "#F0486A", "#C22B58")) + box(57, -64, 30, 32, 4, "#E9F8FF") + [0, 1, 2].map((i) => box(60 + i * 9, -58, 6, 10, 2, ["#FFC533", "#4CC35B", "#3F8DF0"][i]) + box(60 + i * 9, -44, 6, 10, 2, ["#3F8DF0", "#FF8FB8", "#FFC533"][i])).join("") + box(62, -22, 20, 10, 3, "#8E1E4A") + at(118, 0, emoji("slot-machine", 54, 3)) + plinth(-144, 144, "#D9D4FF", 8);
  // Parts with the same slot are looks of one sign, and an empty string makes it vanish. The large
  // sign tilts by 14 in hit1, lies almost flat at 82 in hit2 and is gone in the rubble; the small
  // one is gone from hit1 on. Each drawn sign has its pivot at the point where it is placed, so
  // change both together. Both signs have fields 52 high (156 / 3 and 104 / 2), and their cases
  // end 4 apart. The fallen sushi has no legs, as it then lies at ground level.
  return {
    wall, trim, front, h: 436, top: -545, bits: [wall, trim, pink, dim(wall, 0.14)], outline: "M-144 0V-414H-150V-436H150V-414H144V0z",
    inside: [[-92, 80, [-144, 0, "#FFB3C8", ["television", 56]], [0, 144, "#FFD58A", ["steaming-bowl", 58], ["cat", 50]]], [-172, 80, [-144, 10, "#9BE0E8", ["robot", 60], ["joystick", 46]], [10, 144, "#C9B0F5", ["video-game", 52], ["person-in-bed", 60]]], [-252, 80, [-144, -10, "#FFC09A", ["ogre", 58], ["studio-microphone", 50]], [-10, 144, "#A9E5B4", ["mirror-ball", 56], ["guitar", 54]]], [-332, 92, [-144, 20, "#9CCBFA", ["kimono", 58], ["japanese-dolls", 60]], [20, 144, "#FFB3C8", ["bathtub", 66]]]],
    hit1: { wall: [[-160, -470], [6, -470], [20, -390], [52, -346], [80, -276], [160, -250]], holes: [[-78, -208, 54, 42]], rooms: [[-160, -470], [40, -470], [66, -410], [110, -380], [160, -366]], over: crack(-50, -420) + crack(40, -180, 0.9) },
    hit2: { wall: [[-160, -330], [-124, -310], [-104, -230], [-40, -190], [6, -110], [70, -104], [96, -160], [160, -190]], rooms: [[-160, -390], [-90, -376], [-40, -396], [0, -350], [60, -330], [90, -280], [160, -262]], over: crack(-128, -200) + crack(112, -160, 0.8) },
    stub: [[-160, -230], [-126, -210], [-104, -120], [-40, -56], [60, -50], [96, -100], [116, -150], [160, -170]],
    pile: [272, 118, [["robot", 62, -104, 66, 14], ["steaming-bowl", -70, -94, 66, -16]]],
    roof: { at: [-40, -434], svg: line("M-26 4V-20M26 4V-20", "#4A57B8", 7) + emoji("sushi", 110, 6), fallen: emoji("sushi", 100, 8), hit2: [86, 0, -8], rubble: [-4, -122, 8] },
    moving: [part("sign", at(118, -404, neon(pink, 156, ["steaming-bowl", "fish-cake-with-swirl", "shrimp"], 44)), { pivot: [118, -404], slot: "sign" }), part("sign-2", at(118, -236, neon("#35D0E8", 104, ["joystick", "studio-microphone"], 44)), { pivot: [118, -236], slot: "sign-2" }),
      part("sign-hit1", at(112, -246, neon(pink, 156, ["steaming-bowl", "fish-cake-with-swirl", "shrimp"], 44), 1, 14), { pivot: [112, -246], slot: "sign", look: "hit1" }), part("sign-2-hit1", "", { slot: "sign-2", look: "hit1" }),
      part("sign-hit2", at(34, -12, neon(pink, 156, ["steaming-bowl", "fish-cake-with-swirl", "shrimp"], 44), 1, 82), { pivot: [34, -12], slot: "sign", look: "hit2" }), part("sign-2-hit2", "", { slot: "sign-2", look: "hit2" }), part("sign-rubble", "", { slot: "sign", look: "rubble" }), part("sign-2-rubble", "", { slot: "sign-2", look: "rubble" })],
    throws: [["robot", 56], ["steaming-bowl", 54], ["sushi", 52], ["ogre", 54]], fires: [[24, -112, 62], [-110, -216, 46]], smokes: { hit1: [[112, -370, 0.9]], hit2: [[112, -272, 1.1], [-60, -386, 0.9]] },
  };
}

/**
 * The list of cells is worked out once and feeds both the drawing and the outline, so those two
 * stay in step. The rooms, the damage lines and the roof position are written by hand and have to
 * be adapted when the columns change.
 */
function capsules() {
  // Capsules are 92 wide in columns 98 apart, which leaves gaps of 6.
  const colours = ["#FF6AA6", "#2FCBB0", "#FFC12E", "#5C8CFF"], trim = "#FFFFFF", W = 92, H = 78;
  // Columns of capsules: [x, lift, how many].
  const cols = [[-98, 8, 4], [0, 24, 4], [98, 0, 4]], cells = [];
  // y is a capsule's lower edge, and each row is 81 higher. The last value, i + 3r, numbers the
  // capsules 0 to 11 without repeats, which holds only for three columns. The colour index moves
  // on by 3 of 4 per row, so capsules directly above each other differ: the left column runs 0, 3,
  // 2, 1.
  cols.forEach(([x, lift, count], i) => { for (let r = 0; r < count; r++) cells.push([x, -96 - lift - r * (H + 3), colours[(i + r * 3 + (i === 1 ? 1 : 0)) % 4], i + r * 3]); });
  // The keys are those capsule numbers: 4 is the middle column's second row, 2 the right column's
  // lowest, 9 the top left and 11 the top right.
  const who = { 4: "robot", 2: "cat-face", 9: "panda", 11: "front-facing-baby-chick" };
  // Numbers 1, 6 and 11 get a warm, lit window. A capsule without an entry in `who` shows a glint
  // on the glass instead. The "66" is appended as an alpha value, so `dim` has to return a plain
  // six-digit hex colour.
  const capsule = ([x, y, c, k]) => box(x - W / 2, y - H, W, H, 16, across(lit(c, 0.5), c, dim(c, 0.26))) + box(x - W / 2 + 4, y - H + 3, W - 8, 9, 4.5, "#FFFFFF8C") + box(x - W / 2 + 4, y - 15, W - 8, 12, 6, dim(c, 0.4) + "66") +
    oval(x, y - H / 2, 28, 28, slant("#FFFFFF", "#F2F4FF", "#C3C9EE")) + oval(x, y - H / 2, 21, 21, k % 5 === 1 ? ball("#FFFBE0", "#FFE08A", "#FFB84A") : ball("#E6FAFF", "#86D0F3", "#3F8FD9")) + (who[k] ? at(x, y - H / 2 + 17, emoji(who[k], 34)) : shape(`M${x - 15} ${n(y - H / 2 + 4)}A15 15 0 0 1 ${x + 2} ${n(y - H / 2 - 15)}`, "#FFFFFFAA"));
  // One closed path per capsule, then the base and two strips. The strips, from -52 to -46 and 46
  // to 52, fill exactly the gaps between columns. All the pieces run in the same direction, so
  // where they overlap the nonzero fill rule keeps them solid.
  const outline = cells.map(([x, y]) => `M${x - W / 2} ${y}V${y - H}h${W}V${y}z`).join("") + "M-144 0V-100H144V0zM-52 -90V-420H-46V-90zM46 -90V-420H52V-90z";
  // The dark frame goes in first and shows through the gaps between capsules. The base comes last
  // and covers the lower edge of the right column, which has no lift and ends at -96.
  const front = box(-136, -408, 272, 320, 10, across("#8E9AD0", "#5D68AC", "#3F4888")) + cells.map(capsule).join("") +
    box(-144, -92, 288, 92, 14, across("#FFFFFF", "#EEF1FF", "#B5BEE8")) + box(-150, -102, 300, 18, 9, down("#FFFFFF", "#D8DDF6", "#A9B2DE")) + display(-88, -14, 88, 48, "#C9D2F2", ["bubble-tea", "dango"], 38) + door(0, 0, 54, 68, "#6C7CE0", "#FFFFFF", true) + display(88, -14, 88, 48, "#C9D2F2", ["moon-cake", "custard"], 36) + plinth(-144, 144, "#C9D2F2", 10);
  // The room walls at ±49 lie midway between the columns. Each floor's height reaches exactly to
  // the next floor: -92 - 90 = -182, then -262 and -342.
  const rooms = [[-92, 90, [-144, -49, "#FFD58A", ["person-in-bed", 72]], [-49, 49, "#9CCBFA", ["robot", 66]], [49, 144, "#FFB3C8", ["toilet", 56]]], [-182, 80, [-144, -49, "#A9E5B4", ["panda", 62]], [-49, 49, "#FFC09A", ["steaming-bowl", 62]], [49, 144, "#C9B0F5", ["person-in-bed", 72]]], [-262, 80, [-144, -49, "#FFB3C8", ["bathtub", 68]], [-49, 49, "#C9B0F5", ["person-in-bed", 72]], [49, 144, "#9BE0E8", ["television", 56]]], [-342, 78, [-144, -49, "#9CCBFA", ["video-game", 54]], [-49, 49, "#FFD58A", ["cat", 60]], [49, 144, "#FFC09A", ["mirror-ball", 54]]]];
  // Drawn from the foot of its pole, so a roof position gives the spot where the pole stands.
  const dish = pole(0, 4, 34, "#7A86C4", 8) + at(0, -34, shape("M-34 -24Q-30 20 30 22Q10 -10 -34 -24z", slant("#FFFFFF", "#D3DAF4", "#8E9AD0")) + line("M-4 -2L20 -30", "#7A86C4", 5) + oval(22, -32, 8, 8, ball("#FFB0A0", "#F04B4B", "#B3263E")));
  // The dish stands on the left column, whose top is -96 - 8 - 3 * 81 - 78 = -425, so a new lift
  // or row count there moves it too. In hit2 it rests near the broken edge of the rooms, about
  // -263 at x = 104. The thrown capsule passes number 1 to get a lit window with nobody in it.
  return {
    wall: "#FF86B6", trim, front, h: 440, top: -520, bits: colours, outline, inside: rooms,
    hit1: { wall: [[-160, -470], [52, -470], [54, -330], [80, -262], [160, -252]], holes: [[-98, -222, 44, 38]], rooms: [[-160, -470], [50, -470], [60, -390], [104, -400], [160, -372]], over: crack(-20, -420) + crack(80, -170, 0.9) },
    hit2: { wall: [[-160, -300], [-110, -290], [-56, -262], [-46, -180], [0, -120], [60, -112], [94, -190], [160, -200]], rooms: [[-160, -372], [-96, -384], [-46, -352], [10, -330], [50, -270], [160, -256]], over: crack(-110, -270) + crack(100, -170, 0.9) },
    stub: [[-160, -196], [-126, -180], [-104, -110], [-40, -50], [60, -46], [96, -84], [116, -130], [160, -150]],
    pile: [272, 112, [["panda", 60, -100, 64, 12], ["person-in-bed", -68, -92, 74, -14]]],
    roof: { at: [-98, -424], svg: dish, hit2: [104, -262, 34], rubble: [0, -108, 18] },
    throws: [[`<g>${at(0, 40, capsule([0, 0, "#6FD9C0", 1]), 0.8)}</g>`], ["person-in-bed", 64], ["robot", 54], ["bubble-tea", 48]], fires: [[16, -116, 62], [-118, -296, 44]], smokes: { hit1: [[110, -384, 0.9]], hit2: [[20, -336, 1.1]] },
  };
}

/**
 * Three storeys, narrowing from a half width of 138 to 118 and 86, each with its own roof. The
 * local helpers share the wood colour, so changing it recolours window frames, posts and rails
 * together.
 */
function noodleHouse() {
  const wall = "#F0516E", wood = "#8E4A5E", trim = "#FFEBC8", tile = "#2F9AA8";
  // x is the middle and y the lower edge. The bars stand at the quarters across and at about a
  // third and two thirds up, and they stop 3 short of the frame.
  const paper = (x, y, w, h, on) => box(x - w / 2, y - h, w, h, 4, on ? down("#FFF9DA", "#FFE08A") : down("#FFFFFF", "#F3E6F2"), `stroke="${wood}" stroke-width="6"`) + line([1, 2, 3].map((k) => `M${n(x - w / 2 + (k * w) / 4)} ${y - h + 3}v${h - 6}`).join("") + `M${x - w / 2 + 2} ${n(y - h * 0.66)}h${w - 4}M${x - w / 2 + 2} ${n(y - h * 0.33)}h${w - 4}`, "#B97A80", 2.6);
  const posts = (list, y, h) => list.map((x) => box(x - 6, y - h, 12, h, 3, across(lit(wood, 0.35), wood, dim(wood, 0.3)))).join("");
  // The uprights are fractions of the width, so the end ones stay just inside the rail: for w =
  // 184 they stand at ±84.6. The light line lies 1 above the top bar as its highlight.
  const rail = (y, w) => line(`M${-w / 2} ${y - 22}H${w / 2}M${-w / 2} ${y - 10}H${w / 2}` + [-0.46, -0.23, 0, 0.23, 0.46].map((k) => `M${n(k * w)} ${y}v-26`).join(""), wood, 5) + line(`M${-w / 2} ${y - 23}H${w / 2}`, "#E58A9A", 2);
  // Storeys are painted from the top down so that each lower roof covers the foot of the storey
  // above: the middle roof, placed at -210 and 54 high, reaches about -264, past the upper wall's
  // end at -250. In the other order the walls would stand in front of the roofs. The three cloths
  // follow the cook for the same reason, so they hang in front of his head.
  const front = block(-86, 86, 86, -366, wall, -250) + paper(-40, -286, 58, 52, 1) + paper(40, -286, 58, 52) + posts([-82, 0, 82], -256, 100) + rail(-262, 184) + under(-86, 86, -356, 20) + at(0, -352, tiles(228, 60, tile, 118)) +
    block(-118, 118, 118, -224, wall, -118) + paper(-72, -146, 70, 62) + paper(0, -146, 56, 62, 1) + paper(72, -146, 70, 62) + posts([-112, -36, 36, 112], -118, 110) + rail(-124, 248) + under(-118, 118, -214, 20) + at(0, -210, tiles(286, 54, tile, 190)) +
    block(-138, 138, 138, -92, trim) + posts([-132, -50, 50, 132], 0, 100) + paper(-92, -12, 66, 58, 1) + paper(92, -12, 66, 58, 1) + box(-42, -74, 84, 74, 0, down("#7A2F4E", "#B8536A")) + at(0, 0, emoji("cook", 56, 2)) + [-1, 0, 1].map((k) => shape(`M${k * 29 - 14} -78h28v32q-14 5 -28 0z`, down("#5C74E8", "#3A4CB8"))).join("") + oval(0, -61, 9, 9, "#FFFFFF") + line("M-4 -61q4 -6 4 0t4 0", "#FF6F91", 2.6) + plinth(-138, 138, "#C9B9C9", 12) + under(-138, 138, -82, 16) + at(0, -80, tiles(304, 42, tile, 236));
  // Each lantern is its own part, with the pivot at the top of its cord, y = -84, so it can swing
  // from there. Cord, lantern and pivot all use the same x.
  const lamps = [-112, -66, 66, 112].map((x, i) => part(`lantern-${i + 1}`, line(`M${x} -84v8`, "#5A3A5A", 3) + at(x, -38, emoji("red-paper-lantern", 40)), { pivot: [x, -84], slot: `lantern-${i + 1}` }));
  // Adds an empty look per lantern for the rubble, in the same slot, so nothing is left hanging
  // once the house is down. No look is given for hit1 or hit2.
  const gone = lamps.flatMap((p) => [part(`${p.id}-rubble`, "", { slot: p.slot, look: "rubble" })]);
  // The damage lines run to ±170 here, since the eaves in the outline reach ±166. The room entry
  // at -222 has no things in it: it only fills the strip behind the middle roof, between the two
  // furnished floors. In hit2 the bowl lies on the ground at x = 100.
  return {
    wall, trim, front, h: 430, top: -530, bits: [wall, tile, trim, wood], outline: "M-152 -96Q-110 -90 -100 -122H-118V-218Q-150 -220 -157 -228Q-116 -226 -97 -264H-86V-360Q-126 -360 -128 -370Q-84 -370 -62 -420H62Q84 -370 128 -370Q126 -360 86 -360V-264H97Q116 -226 157 -228Q150 -220 118 -218V-122H100Q110 -90 166 -96V-76H138V0H-138V-76H-166z",
    inside: [[-118, 108, [-118, 0, "#FFD58A", ["japanese-dolls", 74]], [0, 118, "#9CCBFA", ["bathtub", 76]]], [-222, 32, [-86, 86, "#B9707E"]], [-256, 100, [-86, 86, "#C9B0F5", ["person-in-bed", 72], ["goblin", 62]]]],
    hit1: { wall: [[-170, -450], [4, -450], [26, -384], [50, -330], [92, -280], [120, -226], [170, -210]], holes: [[-58, -172, 52, 42]], rooms: [[-170, -450], [40, -390], [74, -340], [170, -300]], over: crack(-40, -400) + crack(70, -200, 0.9) },
    hit2: { wall: [[-170, -244], [-110, -236], [-84, -180], [-30, -150], [20, -124], [70, -134], [96, -180], [116, -190], [170, -186]], rooms: [[-170, -330], [-60, -320], [-20, -340], [40, -310], [80, -270], [170, -230]], over: crack(-100, -170) + crack(90, -116, 0.8) },
    stub: [[-170, -140], [-126, -126], [-104, -80], [-40, -46], [60, -40], [96, -76], [116, -112], [170, -130]],
    pile: [272, 112, [["goblin", 62, -102, 62, 12], ["japanese-dolls", -70, -94, 66, -14]]],
    roof: { at: [0, -418], svg: emoji("steaming-bowl", 104, 4), hit2: [100, 0, 14], rubble: [0, -112, -10] },
    moving: [...lamps, ...gone], throws: [["steaming-bowl", 54], ["goblin", 54], ["red-paper-lantern", 48], ["cat", 54]], fires: [[22, -116, 62], [-90, -190, 46]], smokes: { hit1: [[96, -316, 0.9]], hit2: [[76, -280, 1.1], [-60, -330, 0.8]] },
  };
}

/**
 * As the functions themselves are passed, each call builds its own cells, parts and strings, and
 * no state is shared between calls.
 */
export default houses({ tokyo_building1: shopTower, tokyo_building2: capsules, tokyo_building3: noodleHouse });
