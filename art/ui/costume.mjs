/*
 * Draws the dressing-room screen once, when the module loads, and exports it as one SVG string.
 * Everything is appended to s from back to front, so the order of the += lines decides what covers
 * what: the room, the mirror with the octopus in it, the top bar, the grid of heads, then the
 * skills and buttons. The texts, counts and states are sample values written in place. The chosen
 * head is named separately in the mirror, on its ribbon and in the grid, so another choice means
 * changing all of these together.
 */
import * as L from "./src/lib.mjs";
import { hero } from "./src/hero.mjs";
import { cloud } from "./src/world.mjs";
import { figure } from "./src/props.mjs";
const { g, at, rect, circle, ell, path, txt, lg, rg, button, roundBtn, glyph, HUES, INK } = L;
L.begin();
const W = 1334, H = 750, CX = 222, CY = 356;
// ---- a dressing room with a big round mirror
let s = g("dressing-room", rect(0, 0, W, H, 0, lg("dr", [[0, "#7A5BC8"], [0.6, "#A98AE6"], [1, "#7A5BC8"]])) + Array.from({ length: 12 }, (_, i) => rect(i * 120 - 20, 0, 60, 650, 0, "#FFFFFF", 'opacity=".06"')).join("") +
  rect(0, 646, W, 110, 0, lg("floor", [[0, "#F0B27C"], [0.2, "#D98F5C"], [1, "#A9623F"]])) + rect(0, 640, W, 10, 0, "#FFD9A8") + [60, 250, 440, 630, 820, 1010, 1200].map((x) => path(`M${x + 60} 650L${x} 750`, "none", 'stroke="#8E4F33" stroke-width="3" opacity=".35"')).join(""));
// Sixteen bulbs stand π/8 apart on radius 209, about the middle of the golden rim between 203 and
// 216. Since y grows downwards, bulb 4 (a quarter turn) is the lowest one, at 222,565.
s += g("mirror", circle(CX, CY + 8, 218, "#2A1560", 'opacity=".4"') + circle(CX, CY, 216, lg("ph", [[0, "#FFE9A8"], [0.5, "#FFC533"], [1, "#D07A00"]])) + circle(CX, CY, 203, "#B96A00") + circle(CX, CY + 2, 201, lg("mr", [[0, "#7FD8FA"], [0.62, "#FFE9C6"], [1, "#FFCFA8"]])) + cloud(CX - 90, CY - 70, 0.6, 0.9) + cloud(CX + 96, CY - 104, 0.5, 0.9) +
  Array.from({ length: 16 }, (_, i) => { const a = i * Math.PI / 8, x = CX + 209 * Math.cos(a), y = CY + 209 * Math.sin(a); return circle(x, y, 15, rg("halo", [[0, "#FFF8D0", 0.95], [0.4, "#FFE27A", 0.5], [1, "#FFC533", 0]], [0.5, 0.5, 0.5])) + circle(x, y, 6, "#FFFBE0"); }).join("") + ell(CX, CY + 170, 110, 14, "#9A5A4A", 'opacity=".25"'));
// the plain octopus gives the tentacles, the chosen head lies over its own; two arms wear the lobster look
s += g("octopus-part", hero(CX, CY, 168, { off: 22.5 }) + g("octopus-head", figure("heads/wukong", 0, 0, 0.92), at(CX, CY)));
// The name and the grade S are written by hand here and must agree with the wukong entries in
// heads and grade below.
s += g("worn-name", L.ribbon(CX, 590, 220, "悟空", { h: 58, size: 36, name: "yellow", tail: 24 }) + g("grade", circle(0, 3, 27, "#861620") + circle(0, 0, 27, lg("gr", [[0, "#FFA08C"], [0.5, "#F04B4B"], [1, "#C42C38"]])) + txt(0, 0, "S", 36, { stroke: "#861620", sw: 6 }), at(CX - 116, 616, 1, -10)));

// ---- top
s += roundBtn(48, 46, 32, "blue", { id: "btn-return", icon: "back" }) + txt(98, 46, "装扮间", 42, { stroke: INK, sw: 6, anchor: "start", drop: true });
// Each pill is 176 wide on a step of 194, which leaves gaps of 18; the third ends at 1316, again
// 18 from the right edge.
s += g("currency", [["gold", "12,680"], ["shells", "346"], ["shards", "75"]].map(([k, v], i) => L.pill(752 + i * 194, 24, k, v, { w: 176, id: `pill-${k}` })).join(""));

// ---- grid: two columns while the skills are shown, three without
const GX = 462, GY = 148, GW = 400, GH = 560;
/**
 * Each row is picture file, shown name and state. The state is either the keyword worn or own, a
 * shard count with a slash, or free text that is shown as it stands.
 */
const heads = [["doggie", "狗子", "worn"], ["steelmecha", "钢铁机甲", "限时获得"], ["wukong", "悟空", "own"], ["mecha", "机甲战士", "40/150"], ["bigeye", "大眼怪", "活动获得"], ["zongzi", "咸蛋粽子", "活动获得"]];
/**
 * Keyed by the picture file in heads. An empty grade gives the common colours and no badge.
 */
const grade = { doggie: "B", steelmecha: "S", wukong: "S", mecha: "S", bigeye: "", zongzi: "B" };
/**
 * Two columns on steps of 180 and 168: cell 3 lands at x 25 + 180 = 205, y 40 + 168 = 208. The
 * frame marks the selected head, which is a separate thing from the worn one; here they are
 * different cells.
 */
const cells = heads.map(([f, name, st], i) => { const x = 25 + (i % 2) * 180, y = 40 + Math.floor(i / 2) * 168, w = 170, h = 158, on = f === "wukong", rar = grade[f] === "S" ? "legend" : grade[f] ? "rare" : "common", c = L.RARITY[rar];
  // The keywords are tested before the slash, and grey catches the rest. The second item is a key
  // into HUES, so 40/150 becomes a purple strip, which also gets a shard icon and text moved 12 to
  // the right.
  const status = st === "worn" ? ["穿戴中", "green"] : st === "own" ? ["已获得", "blue"] : /\//.test(st) ? [st, "purple"] : [st, "grey"];
  return g(`model-commodity-${i + 1}`, (on ? rect(-6, -6, w + 12, h + 12, 28, "#fff") + rect(-4, -4, w + 8, h + 8, 26, "#4CC35B") : "") + L.shadow(0, 0, w, h, 23, 0.05) + rect(0, 0, w, h, 23, c[2]) + rect(1, 0.5, w - 2, h - 6, 22, lg(`rar-${rar}`, [[0, c[0]], [0.5, c[1]], [1, L.mix(c[1], c[2], 0.35)]])) + rect(7, 8, w - 14, h - 20, 17, rg(`rarf-${rar}`, [[0, c[3]], [1, c[4]]], [0.5, 0.4, 0.65])) +
    figure(`heads/${f}`, w / 2, 58, 0.43) + txt(w / 2, 101, name, 22, { fill: INK, stroke: c[3], sw: 4 }) + rect(10, h - 42, w - 20, 29, 14.5, HUES[status[1]][3]) + rect(10, h - 43, w - 20, 28, 14, HUES[status[1]][1]) + (/\//.test(st) ? L.shard(38, h - 29, 27) : "") + txt(w / 2 + (/\//.test(st) ? 12 : 0), h - 29, status[0], 20, { stroke: HUES[status[1]][4], sw: 4 }) +
    (grade[f] ? g("quality", circle(0, 2, 15, "#0B2A4A", 'opacity=".3"') + circle(0, 0, 15, grade[f] === "S" ? "#F04B4B" : "#35ABEC") + txt(0, 0, grade[f], 21, { stroke: grade[f] === "S" ? "#861620" : "#0E4A7B", sw: 4 }), at(26, 28)) : ""), `translate(${x} ${y})`); }).join("");
/**
 * An unselected tab starts 9 lower but is 9 shorter, so both kinds end at 66. Placed at GY - 56,
 * that is 10 below the top of the panel.
 */
const tab = (x, w, on, label, id, red) => { const y = on ? 0 : 9, h = 66 - y, c = on ? HUES.yellow : HUES.blue; return g(id, path(`M0 ${h + y}V${y + 22}Q0 ${y} 22 ${y}H${w - 22}Q${w} ${y} ${w} ${y + 22}V${h + y}Z`, on ? c[3] : "#0E3F6B") + path(`M3 ${h + y}V${y + 22}Q3 ${y + 3} 22 ${y + 3}H${w - 22}Q${w - 3} ${y + 3} ${w - 3} ${y + 22}V${h + y}Z`, on ? lg("tb1", [[0, "#FFF0A0"], [0.5, "#FFC533"], [1, "#FFB52A"]]) : lg("tb0", [[0, "#4FA0DA"], [1, "#22629C"]])) + txt(w / 2, y + 31, label, on ? 34 : 30, on ? { stroke: c[4], sw: 6 } : { fill: "#D9EEFC", stroke: "#0E3F6B", sw: 5 }) + (red ? L.dot(w - 12, 16, 11) : ""), at(x, GY - 56)); };
// The tabs are drawn before the panel so that it covers their square lower ends; in the other
// order the 10 units of overlap would show.
s += g("model-cloth-toggle", tab(GX + 34, 162, true, "头部", "toggle-head") + tab(GX + 206, 162, false, "触手", "toggle-claw", true)) + L.dialog(GX, GY, GW, GH, undefined, { id: "model-shop", close: false, body: cells });

// ---- skills of the chosen head, and what the next level costs
const SX = 884, SW = 424;
const skill = (y, em, name, text, next, lock) => g("", rect(0, 0, SW - 52, 116, 20, "#A9C8E4") + rect(1.5, 1, SW - 55, 110, 19, lg("card", [[0, "#fff"], [1, "#E6F1FB"]])) + L.cell(12, 16, 82, lock ? "common" : "epic", { em, es: 0.72 }) + txt(108, 30, name, 27, { fill: INK, anchor: "start" }) + txt(108, 61, text, 18, { fill: "#4C6D90", anchor: "start", body: 1 }) + txt(108, 87, next, 18, { fill: "#2B9440", anchor: "start", body: 1 }), at(26, y));
/**
 * Raw text markup lets two colours share one centred line. Whether there is enough is told by ok
 * and is not worked out from have and need, so the three must be kept in step, as with 12, 18 and
 * false.
 */
const cost = (i, kind, have, need, ok) => g(`cost-${kind}`, L.well(0, 0, 118, 44, 16) + L.ICON[kind](16, 21, 32) + `<text x="76" y="27" text-anchor="middle" font-family="Noto Sans CJK SC" font-weight="700" font-size="16" fill="${INK}"><tspan fill="${ok ? "#2B9440" : "#E0453F"}">${have}</tspan>/${need}</text>`, at(26 + i * 127, 382));
s += L.dialog(SX, GY, SW, 446, undefined, { id: "skin-skill", close: false, body: txt(34, 46, "技能", 32, { fill: INK, anchor: "start" }) + g("level", rect(-58, -18, 116, 36, 18, HUES.blue[3]) + rect(-57, -18, 114, 33, 16.5, HUES.blue[1]) + txt(0, -1, "等级 2", 23, { stroke: HUES.blue[4], sw: 5 }), at(SW - 88, 46)) +
  skill(76, "shield", "护身咒", "挡住一次攻击", "冷却时间更短（下一级）") + skill(204, "monkey", "猴子猴孙 (3级解锁)", "叫来小猴一起打", "升到 3 级就能用", true) + txt(34, 350, "升到 3 级需要", 21, { fill: "#4C6D90", anchor: "start" }) + cost(0, "gold", "12680", "1690", true) + cost(1, "shells", 346, 100, true) + cost(2, "shards", 12, 18, false) });
// The two buttons and their gap match the panel above: 196 + 16 + 212 = 424 = SW.
s += g("btn-box", button(SX, 614, 196, 96, "green", { id: "btn-wear", label: "穿戴", size: 46, r: 36 }) + button(SX + 212, 614, 212, 96, "yellow", { id: "btn-up-skin", label: "升级", size: 46, r: 36 }) + L.dot(SX + 412, 620, 12));
s += g("compose-tick", rect(0, 2, 30, 30, 9, "#6F93B8") + rect(1.5, 1.5, 27, 27, 8, "#fff") + glyph("check", 15, 14, 34, "#1B6B31", "#4CC35B") + txt(38, 16, "用万能碎片补足", 19, { anchor: "start", fill: INK }), at(SX + 226, GY + 335));
// whole numbers are fine enough for figures this small
const svg = L.doc(W, H, s).replace(/ d="[^"]*"/g, (d) => d.replace(/\d{2,}\.\d+/g, (v) => Math.round(v)));
export default { costume: svg };
