/*
 * Draws the home screen once, at module load, and exports it as one SVG string. The scene is
 * appended to s first, from the sky forward to the foam, and the controls follow, so they lie on
 * top of it. The wheel, the hero and the hero's shadow share the centre CX, CY and have to move
 * together. Names, amounts and timers are sample values written in place.
 */
import * as L from "./src/lib.mjs";
import { hero } from "./src/hero.mjs";
import { sky, cloud, sea, skyline, wheel, foam } from "./src/world.mjs";
const { g, at, rect, circle, ell, txt, emoji, lg, rg, button, roundBtn, HUES, INK } = L;
L.begin();
const W = 1334, H = 750, CX = 690, CY = 404;
let s = sky(W, H, CX, CY - 20, 560);
s += g("clouds", cloud(330, 250, 1.25) + cloud(1010, 205, 1.1) + cloud(215, 480, 0.9, 0.85) + cloud(1090, 440, 0.95, 0.9) + cloud(470, 150, 0.55, 0.8));
s += skyline(W, 574, 77, "#F3D3C4", "skyline-far", 210, "#FFE6C4") + skyline(W, 574, 11, "#D9A9B8", "skyline", 150) + sea(W, H, 570);
s += wheel(CX, CY, 172, { turn: 0, ks: 1.34 });
// Comes between wheel and hero, so the shadow falls on the wheel and under the octopus; the offset
// 4,10 lets it show at the lower right.
s += g("hero-shadow", circle(4, 10, 146, rg("hs", [[0.3, "#0B3C6F", 0.5], [1, "#0B3C6F", 0]], [0.5, 0.5, 0.5])), at(CX, CY));
s += hero(CX, CY, 200);
s += foam(W, H, 598);
// Laid out round the ribbon's middle, so the arrows sit evenly at -178 and 178; the whole group is
// then moved to 720,668.
s += g("city-picker", L.ribbon(0, 0, 216, "纽约 · 第3关", { id: "city-ribbon", h: 52, size: 28, name: "blue", tail: 22 }) + roundBtn(-178, 30, 28, "yellow", { id: "city-prev", icon: "back" }) + roundBtn(178, 30, 28, "yellow", { id: "city-next", icon: "next" }), at(CX + 30, 668));

// ---- top bar
const avatar = g("profile", rect(30, 12, 230, 54, 27, lg("pill-edge", [[0, "#0E2A4A"], [1, "#4D8FC6"]])) + rect(32, 14, 226, 50, 25, lg("pill", [[0, "#12325A"], [1, "#1D4C7F"]])) +
  txt(92, 28, "浪花船长", 21, { anchor: "start" }) + L.bar(90, 43, 150, 14, 0.64, "yellow", { id: "profile-xp" }) +
  circle(40, 42, 41, "#9C5200") + circle(40, 39, 41, lg("av", [[0, "#FFF0A0"], [0.5, "#FFC533"], [1, "#E08A00"]])) + circle(40, 39, 34, lg("av2", [[0, "#BFEFFF"], [1, "#3FA9E0"]])) + g("", hero(40, 40, 0, { headOnly: 30, id: "avatar" })) +
  g("profile-level", rect(-18, -12, 36, 25, 12, HUES.blue[4]) + rect(-17, -12, 34, 22, 11, HUES.blue[1]) + txt(0, -1, "12", 18, { stroke: HUES.blue[4], sw: 3 }), at(66, 70)), at(14, 12));
// The avatar's drawing gives the stops for pill-edge and pill. The mode switch further down names
// both with empty lists, so the avatar has to be built first.
s += avatar;
s += g("currency", [["stamina", "18/20"], ["gold", "12,680"], ["shells", "346"], ["shards", "75"]].map(([k, v], i) => L.pill(476 + i * 190, 20, k, v, { w: 172, id: `pill-${k}` })).join(""));
s += roundBtn(1286, 42, 29, "blue", { id: "btn-settings", icon: "gear" });

// ---- event buttons
const event = (x, y, id, em, label, o = {}) => g(`event-${id}`, ell(0, 34, 36, 9, "#0B3C6F", 'opacity=".22"') + circle(0, 2, 41, "#1567A6") + circle(0, -1, 41, lg("ev", [[0, "#FFFFFF"], [1, "#BFE3F8"]])) + circle(0, -1, 35, lg(`ev-${o.c ?? "b"}`, o.c === "o" ? [[0, "#FFE9A8"], [1, "#FFB545"]] : o.c === "p" ? [[0, "#F3D9FF"], [1, "#B57BF2"]] : o.c === "g" ? [[0, "#D6FBC2"], [1, "#66CF6B"]] : [[0, "#C6F1FF"], [1, "#4DB4EA"]])) +
  emoji(em, 0, -7, 64) + txt(0, 38, label, 22, { stroke: INK, sw: 5, drop: true }) + (o.time ? rect(-36, 52, 72, 19, 9.5, "#0C2747", 'opacity=".8"') + txt(0, 62, o.time, 14, { body: 1, fill: "#FFE08A" }) : "") + (o.dot !== undefined ? L.dot(31, -32, 11, o.dot) : ""), at(x, y));
/**
 * Both columns share these rows. The first step is 116 instead of 110 because of the timer under
 * the gift: it ends at 150 + 71 = 221, and the next disc begins at 266 - 42 = 224.
 */
const EY = [150, 266, 376, 486];
// An empty dot text still draws a plain dot, as event tests for undefined; leave the option out to
// have none.
s += g("events-left", event(66, EY[0], "signin", "spiral-calendar", "签到", { dot: "" }) + event(66, EY[1], "tasks", "clipboard", "任务", { dot: "3", c: "g" }) + event(66, EY[2], "wheel", "ferris-wheel", "转盘", { c: "p" }) + event(66, EY[3], "mail", "love-letter", "邮件", { c: "o" }));
s += g("events-right", event(1268, EY[0], "gift", "wrapped-gift", "礼包", { dot: "", c: "o", time: "23:41:08" }) + event(1268, EY[1], "pass", "trophy", "通行证", { c: "p" }) + event(1268, EY[2], "rank", "sports-medal", "排行") + event(1268, EY[3], "album", "open-book", "图鉴", { c: "g", dot: "" }));

// ---- lower left: places
const place = (x, id, em, label, c, o = {}) => g(`place-${id}`, button(0, 0, 112, 104, c, { r: 28 }) + (id === "assemble" ? hero(56, 33, 0, { headOnly: 33, id: "icon-octopus" }) : emoji(em, 56, 36, 70)) + txt(56, 80, label, 23, { stroke: HUES[c][4], sw: 5, drop: true }) + (o.dot ? L.dot(102, 6, 12, o.dot) : ""), at(x, 628));
// Buttons of 112 on a step of 124 leave gaps of 12. Unlike event, place draws a dot only for a
// text that is not empty.
s += g("places", place(24, "assemble", "octopus", "组装", "blue", { dot: "1" }) + place(148, "pets", "hatching-chick", "宠物", "green") + place(272, "shop", "convenience-store", "商店", "yellow"));

// ---- lower right: mode and start
s += g("mode-switch", rect(0, 3, 296, 50, 25, "#0B2A4A", 'opacity=".3"') + rect(0, 0, 296, 50, 25, lg("pill-edge", [])) + rect(2, 2, 292, 46, 23, lg("pill", [])) + button(4, 3, 146, 45, "yellow", { r: 22, label: "闯关", size: 24 }) + txt(222, 25, "无尽", 24, { fill: "#BFE0F8" }) + "", at(1016, 556));
s += button(1010, 622, 306, 110, "green", { id: "btn-start", r: 42, label: "开始游戏", size: 54, extra: "" });
export default { home: L.doc(W, H, s) };
