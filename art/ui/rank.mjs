// The rankings: two boards, the player's own row below. `rank-empty` shows a board without entries.
import * as L from "./src/lib.mjs";
import { beams } from "./src/props.mjs";
import { built, crown, cup, figureIn, icon, podium, porthole, sand, sparkle, tabs } from "./src/props-social.mjs";
import { behind } from "./src/room.mjs";
import { tentacle } from "./src/tentacle.mjs";
const { g, at, rect, circle, txt, lg, HUES, INK } = L;
/**
 * Screen and dialog geometry in pixels: the dialog starts at X, Y and measures PW by PH, and a
 * list row measures RW by RH. The literal 757 used further down is the dialog's centre, X + PW / 2
 * = 287 + 470, so it has to change together with X or PW.
 */
const W = 1334, H = 750, X = 287, Y = 152, PW = 940, PH = 512, RW = 884, RH = 104;

/**
 * Two tints for places 1 to 3, light one first. Later places index past the end, and the optional
 * chaining in row turns that into undefined, meaning no tint.
 */
const PLACE = ["#FFE9A8 #FFC95C", "#F2F7FD #C3D4E8", "#FFE0C8 #F2B48A"];
/**
 * Returns one ranking row as a group moved to x, y. With mine set it draws the player's own plate,
 * 36 wider than a list row, and ignores the place tints; otherwise it draws a plain well. An empty
 * face falls back to the octopus head.
 */
function row(x, y, place, name, score, claws, head, face, mine) {
  const c = mine ? HUES.yellow : null, top = PLACE[place - 1]?.split(" ");
  // The coloured wash covers the left 330 pixels and fades from 0.95 to transparent, so name and
  // score stay on the plain well. Its gradient name carries the place because the tinted rows
  // share one document and differ in colour.
  const plate = mine
    ? L.shadow(0, 0, RW + 36, 98, 30, 0.1) + rect(0, 0, RW + 36, 98, 30, c[3]) + rect(3, 2, RW + 30, 88, 27, lg("own", [[0, "#FFF6C8"], [0.5, "#FFDD72"], [1, "#FFC233"]])) + rect(5, 4, RW + 26, 84, 26, "none", 'stroke="#fff" stroke-width="3" opacity=".7"')
    : L.well(0, 0, RW, RH, 24) + (top ? rect(1, 2, 330, RH - 3, 23, lg(`pl-${place}`, [[0, top[1], 0.95], [1, top[0], 0]], [0, 0, 1, 0])) : "");
  // The own plate sticks out 18 on each side, so its contents move right by the same 18 and stay
  // in the columns of the list above. cy is half the plate height: 98 / 2 or 104 / 2.
  const dx = mine ? 18 : 0, cy = mine ? 49 : 52;
  // Only places 1 to 3 have a medal icon; the others get a disc with the number written on it. The
  // score is anchored at its end, so longer values grow to the left, towards the name.
  return g(mine ? "my-rank" : `rank-item-${place}`, plate + g("info-node",
    g("tag", place < 4 ? icon(`index${place}`, 0, -2, 84) : circle(0, 3, 29, mine ? "#9C5200" : "#7A93AC") + circle(0, 0, 29, mine ? lg("own-n", [[0, "#FFB38A"], [0.5, "#FF7A59"], [1, "#E85040"]]) : lg("rar-common", [[0, "#E6EFF7"], [0.5, "#A9BED2"], [1, "#92A9C0"]])) + txt(0, 1, place, 30, { stroke: mine ? HUES.coral[4] : "#4C6078", sw: 5 }), at(54 + dx, cy)) +
    built(160 + dx, cy, mine ? 0.2 : 0.222, claws, { head, id: "octopus-node" }) +
    g("img-head", circle(0, 2.500, 31, mine ? "#9C5200" : "#5B86AE") + circle(0, 0, 31, "#fff") + circle(0, 0, 27, lg("av2", [[0, "#BFEFFF"], [1, "#3FA9E0"]])) + (face ? figureIn(`pets/${face}buddy`, "plain", 0, 0, 0.36) : figureIn("heads/octohead", "plain", 0, 0, 0.31)), at(260 + dx, cy)) +
    txt(308 + dx, cy, name, 31, { fill: mine ? "#7A3E06" : INK, anchor: "start", id: "lbl-nickName" }) + txt(RW - 30 + dx, cy, score, 30, { fill: mine ? "#A83A0C" : "#1F6FB0", anchor: "end", id: "lbl-fight" })), at(x, y));
}

/**
 * Builds one complete screen as a string, and the order of appending is the order of painting.
 * L.begin comes before any drawing helper and L.doc comes last. The empty flag drops the title
 * beams, swaps the list for the notice and makes the champion blink.
 */
function screen(empty) {
  L.begin();
  let s = behind(W, H) + (empty ? "" : beams(160, 420, 420, 18, "#FFE9A8", 0.5));
  s += icon("rank", 62, 48, 78, 0, "title-icon") + txt(112, 48, "排行榜", 50, { stroke: INK, sw: 7, drop: true, anchor: "start" });
  s += g("ToggleContainer", tabs(X + 44, Y, 280, [["toggle-power", "战力榜", "power"], ["toggle-stage", "关卡榜", "gameClub"]], 0));
  // Each entry is place, name, score, claws, head, face, in the order of row's parameters. The
  // last three travel through the rest spread, which leaves mine undefined for these rows.
  const list = [[1, "浪花船长", "战力:12860", ["dragon", "kingcobra", "trex", "turtle", "frog", "lobster", "bee", "crab"], "wukong", "starfish"], [2, "章鱼小丸子", "战力:11420", ["trex", "frog", "kingcobra", "lobster", "dragon", "crab", "turtle"], "mecha", "puffer"], [3, "深海一号", "战力:9975", ["lobster", "snake", "turtle", "bee", "crab", "frog"], "octohead", ""], [4, "珊瑚糖", "战力:9310", ["frog", "turtle", "snake", "bee", "lobster"], "doggie", "nautilus"], [5, "泡泡", "战力:9012", ["frog", "crab", "snake", "bee"], "octohead", "urchin"]];
  // The window runs from y 170 to 632. Rows are 113 apart starting at 178, so the fifth begins at
  // 630 and shows just a 2 pixel sliver, as in a list that can scroll.
  const clip = L.def("rank-list", `<clipPath id="rank-list"><rect x="${X + 18}" y="${Y + 18}" width="${PW - 36}" height="${PH - 50}" rx="24"/></clipPath>`);
  s += L.dialog(X, Y, PW, PH, undefined, { id: "rank-view", close: false });
  if (empty) {
    const pet = (name, x, y, k, look = "plain") => figureIn(`pets/${name}buddy`, look, x, y, k);
    // Everything in this group is placed around its own origin, which lands at 757, 384; the two
    // pets therefore sit at equal offsets of 246 left and right.
    s += g("notRank", porthole(0, -28, 340, 180, "", { sea: 0.72, inner: beams(0, -56, 340, 16, "#FFFBE0", 0.8) + sand(0, 132, 300, 34) }) + podium(0, 104, 1) + crown(0, -78, 1.15, -8) + sparkle(-74, -122, 15) + sparkle(78, -90, 11) + sparkle(54, -140, 8) +
      pet("starfish", -246, 62, 0.96) + pet("urchin", 246, 70, 0.84) + txt(0, 196, "暂无排行榜数据", 38, { fill: "#2F5F8C", id: "lbl" }), at(757, 384));
  } else {
    s += `<g id="rankList" clip-path="${clip}">` + list.map(([p, who, score, ...r], i) => row(X + 28, Y + 26 + i * (RH + 9), p, who, score, ...r)).join("") + "</g>";
    // Painted after the list and outside its clip: it covers the last 11 pixels of the fourth row,
    // which ends at 621, and overhangs the dialog's bottom edge at 664. Starting at x 297 with 18
    // of inner shift, its contents begin at 315, the same as X + 28.
    s += row(757 - RW / 2 - 18, 610, 42, "我的小章鱼", "战力:5480", ["frog", "lobster", "bee", "snake", "crab"], "octohead", "", true);
  }
  // the champion's corner
  const drape = (p, o) => tentacle("", p, { root: 17, tip: 7, ...o });
  // Two arms go to the cup as inner and two as front. Within front the head is appended last, so
  // it covers the points near y -262 where the front arms start. Left and right arms take opposite
  // side values.
  s += g("champion", cup(146, 708, 1.04, {
    inner: drape([[-30, -262], [-92, -300], [-118, -356], [-96, -392], [-76, -374]], { side: 1 }) + drape([[30, -262], [90, -292], [124, -338], [112, -376], [92, -366]], { side: -1 }),
    front: drape([[-24, -262], [-62, -244], [-80, -206], [-74, -160], [-56, -146], [-48, -160]], { side: 1 }) + drape([[24, -262], [64, -244], [82, -212], [78, -176], [62, -164], [54, -176]], { side: -1 }) + figureIn("heads/octohead", empty ? "blink" : "plain", 0, -292, 1),
  }));
  s += L.roundBtn(1278, 47, 32, "red", { id: "btn-close", icon: "close" });
  return L.doc(W, H, s);
}

/**
 * Both screens are drawn once, when the module loads, and each call starts over with its own
 * L.begin.
 */
export default { rank: screen(false), "rank-empty": screen(true) };
