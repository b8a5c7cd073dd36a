// Tasks of the co-operation mode that unlock the pharaoh.
import { icon, lockedBtn, prop, screen, taskRow } from "./src/event-parts.mjs";
import { hero } from "./src/hero.mjs";
import * as L from "./src/lib.mjs";
import { beams, figure } from "./src/props.mjs";
import { behind } from "./src/room.mjs";
const { g, txt } = L;
L.begin();
/**
 * X and Y are the middle of the gate, from which hero, prize and ribbon are placed; the other four
 * give the dialog's box.
 */
const W = 1334, H = 750, X = 252, Y = 326, DX = 506, DY = 92, DW = 786, DH = 604;
let s = behind(W, H) + beams(X, Y, 620, 18, "#FFE9A8", 0.5) + prop("pharaoh-gate", X, Y, 0.92);
s += g("prize", hero(X, Y + 30, 119, { off: 22.5 }) + figure("heads/pharaoh", X, Y + 22, 0.86)) + L.ribbon(X, Y + 172, 170, "法老", { id: "prize-name", h: 50, size: 31, name: "yellow", tail: 22 });
s += lockedBtn("btn_unlock", X - 200, 610, 400, "解锁埃及法老");
/**
 * The share is typed beside the text and has to agree with it by hand: 6/10 goes with 0.6.
 */
const coin = (x, y, k) => icon("img_gold", x, y, k), rows = [["完成3局合作模式(3/3)", "model_Multi", 1, "x1000", "done", "已领取"], ["通关合作模式第3关(1/1)", "gameClub", 1, "x2000", "get", "领取"], ["完成10局合作模式(6/10)", "model_Multi", 0.6, "x3000", "go", "去完成"], ["通关合作模式第6关(0/1)", "gameClub", 0, "x5000", "go", "去完成"]];
// Rows are 108 high and 118 apart, which leaves gaps of 10. The last one ends at 104 + 3 * 118 +
// 108 = 566, inside the dialog's 604.
s += L.dialog(DX, DY, DW, DH, "埃及法老", { id: "frame", rw: 330, name: "yellow", body: txt(DW / 2, 74, "活动时间：8月9号-8月13号", 20, { body: 1, fill: "#4C6D90", id: "act_time" }) +
  g("taskList", rows.map(([text, pic, share, count, state, label], i) => taskRow(`task-${i + 1}`, 28, 104 + i * 118, DW - 56, 108, { pic: (x, y, k) => icon(pic, x, y, k), text, share, reward: coin, count, state, label, low: true })).join("")) });
export default { pharaoh: screen(s) };
