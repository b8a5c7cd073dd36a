// The piggy bank: spent stamina has become gold.
import * as L from "./src/lib.mjs";
import { behind } from "./src/room.mjs";
import { beams } from "./src/props.mjs";
import { halo, put, spark, videoButton } from "./src/props-offers.mjs";
const { g, at, ell, path, txt, button, lg, INK } = L;
/**
 * PX and PY are the middle of the stand's upper face; plate, pig and light are placed from them.
 */
const W = 1334, H = 750, PX = 346, PY = 590;
L.begin();
/**
 * The pivot repeats the centre of the beams, so they can turn in place; if one moves, the other
 * must follow.
 */
let s = behind(W, H) + g("light", beams(PX, 380, 620, 18, "#FFE9C8", 0.34) + halo(PX, 390, 360, "#FFD9E6", 0.6), "", `data-pivot="${PX} 380"`);
// ---- the stand, and the pig on it
s += g("stand", ell(PX, PY + 62, 300, 40, "#081C3E", 'opacity=".45"') + path(`M${PX - 282} ${PY}V${PY + 36}A282 50 0 0 0 ${PX + 282} ${PY + 36}V${PY}Z`, lg("pb-s", [[0, "#E5544F"], [1, "#97262C"]])) + path(`M${PX - 282} ${PY + 22}V${PY + 32}A282 50 0 0 0 ${PX + 282} ${PY + 32}V${PY + 22}A282 50 0 0 1 ${PX - 282} ${PY + 22}Z`, "#FFC533") + ell(PX, PY, 282, 50, lg("pb-t", [[0, "#FFF0A0"], [0.5, "#FFC533"], [1, "#E8920E"]])) + ell(PX, PY + 1, 262, 42, lg("pb-t2", [[0, "#FF9A73"], [1, "#F4614A"]])) + ell(PX - 40, PY - 10, 180, 20, "#fff", 'opacity=".16"'));
// Drawn after the stand, so the pig and its shadow lie on the plate. The pivot is at its feet,
// where it can rock without sliding.
s += g("pig", ell(PX - 22, PY + 4, 200, 20, "#7A1233", 'opacity=".35"') + put("props/piggybank", PX + 6, PY + 4, 1.14), "", `data-pivot="${PX} ${PY}"`);
s += spark(96, 214, 18) + spark(590, 168, 15) + spark(72, 420, 12);
// ---- what it says, what it holds, what may still be taken today
const X = 664, w = 610;
s += L.ribbon(X + w / 2, 40, 340, "存钱罐", { id: "title", h: 80, size: 52, name: "coral", tail: 44 });
s += L.bubble(X + 10, 142, w - 20, 82, "bubble") + txt(X + w / 2, 180, "每消耗1点体力，发放10金币到存钱罐", 27, { fill: INK, id: "tips" });
// The panel is moved as a whole to X, so positions inside count from its corner. The bar's 0.41 is
// typed and not worked out from the amounts in the texts.
s += g("bank", L.panelNavy(0, 0, w, 262, { r: 34 }) + txt(w / 2 + 36, 76, "900金币", 70, { stroke: "#9C5200", sw: 11, fill: "#FFE680", drop: true, id: "lbl_curGold" }) + L.coin(w / 2 - 36 - 135, 74, 84) +
  L.bar(34, 138, w - 68, 42, 0.41, "yellow", { id: "goldProgress" }) + txt(w / 2, 216, "今日剩余领取额度:2200/2500", 26, { fill: "#BFE6FF", id: "lbl_remainder" }), at(X, 248));
// The buttons run from 664 to 916 and from 936 to 1274, and so fill the width w with a gap of 20.
s += g("btnNode", button(X, 556, 252, 104, "blue", { id: "btn_exchange", r: 38, label: "直接领取", size: 42 }) + videoButton(X + 272, 546, w - 272, 118, "yellow", "五倍领取", { id: "btn_fiveTimes", size: 50 }));
s += L.roundBtn(1282, 50, 32, "red", { id: "btn_close", icon: "close" });
export default { "piggy-bank": L.doc(W, H, s) };
