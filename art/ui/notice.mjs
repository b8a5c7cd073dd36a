// The announcement board, and the same before any page has come.
import * as L from "./src/lib.mjs";
import { beams } from "./src/props.mjs";
import { built, figureIn, icon, megaphone, porthole, sand, snore, sparkle, tabs } from "./src/props-social.mjs";
import { behind } from "./src/room.mjs";
import { tentacle } from "./src/tentacle.mjs";
import { sea, sky, skyline } from "./src/world.mjs";
const { g, at, rect, txt, lg, button, INK } = L;
const W = 1334, H = 750, X = 60, Y = 152, PW = 1214, PH = 556;

// An example of the large picture that a page brings along.
const poster = (w, h) => { const clip = L.def("poster", `<clipPath id="poster"><rect width="${w}" height="${h}" rx="24"/></clipPath>`);
  // The white frame reaches 5 beyond the picture on every side, so a 548 wide poster takes up 558.
  // Sky, beams, sea and figure are cut to the rounded corners by the clip; the sparkles come after
  // that group has closed and may cross the edge.
  return L.shadow(0, 0, w, h, 26, 0.1) + rect(-5, -4, w + 10, h + 12, 29, "#8FB4D6") + rect(-5, -5, w + 10, h + 10, 29, "#fff") + `<g clip-path="${clip}">` + sky(w, h, w / 2, 190, 300, { rays: false }) + beams(w / 2, 190, 420, 18, "#FFFFFF", 0.7) + skyline(w, 318, 23, "#D9A9B8", "po-sky", 130) + sea(w, h, 314, "po-sea") +
    built(w / 2, 188, 0.76, ["mechatrex", "mechalobster", "mechafrog", "mechadragon", "mechalobster", "mechabee", "mechafrog"].map((c) => `tentacle-skins/${c}`), { head: "steelmecha" }) + "</g>" + sparkle(60, 66, 18) + sparkle(w - 74, 110, 13) + sparkle(w - 50, 52, 20); };

/**
 * Both boards share the backdrop, tabs, dialog and close button; empty decides what fills the
 * dialog. L.begin comes before any drawing and L.doc takes the finished string, so one screen is
 * complete before the next one starts.
 */
function screen(empty) {
  L.begin();
  let s = behind(W, H) + icon("notice", 64, 48, 84, 0, "title-icon") + txt(122, 48, "公告", 50, { stroke: INK, sw: 7, drop: true, anchor: "start" });
  s += g("toggles", tabs(X + 34, Y, 274, [["toggle1", "最新公告", "notice"], ["toggle2", "历史公告", "signIn"], ["toggle3", "新内容", "welfare"], ["toggle4", "常见问题", "service"]], 0, 14));
  s += L.dialog(X, Y, PW, PH, undefined, { id: "notice-view", close: false });
  if (empty) {
    // The options are spread last, so a caller can override root and tip as well as set the side.
    const arm = (p, o) => tentacle("", p, { root: 21, tip: 9, ...o });
    // Painted back to front: the first arm lies behind the megaphone, the next three over it, and
    // the sleeping head comes last, over them all.
    const nap = sand(0, 132, 300, 46) + L.ell(20, 128, 210, 20, "#B57A42", 'opacity=".35"') + g("napper", arm([[-100, 62], [-160, 70], [-206, 108], [-250, 112], [-262, 86], [-242, 78]], { side: 1 }) + megaphone(96, 58, 2.5, 7, { loud: false, hue: "sky" }) +
      arm([[-96, 92], [-146, 116], [-178, 146], [-150, 160], [-136, 146]], { side: -1 }) + arm([[-20, 20], [34, -6], [92, 0], [124, 40], [116, 74], [96, 72]], { side: -1 }) + arm([[-30, 100], [14, 126], [62, 138], [92, 126], [82, 110]], { side: 1 }) + figureIn("heads/octohead", "blink", -62, 46, 1.2, -10, "sleeper"));
    s += g("no-notice", porthole(0, 0, 372, 190, snore(18, -82, 1.05), { sea: 0.56, inner: nap }) + txt(0, 234, "还没有公告", 38, { fill: "#2F5F8C", id: "lbl" }), at(W / 2, 400));
  } else {
    s += g("big-icon", poster(548, 452) + button(124, 388, 300, 88, "green", { id: "btnForward", label: "立即前往", size: 44, r: 34 }), at(X + 36, Y + 34));
    // The right column starts at 684 and is 556 wide, so it ends at 1240, 34 short of the dialog's
    // edge at 1274.
    const rx = X + 624, rw = PW - 624 - 34;
    const rich = [[["机甲触手今天下水！穿上整套机甲，", INK]], [["每只触手都会", INK], ["多打一次", "#E0453F"], ["。", INK]], [["活动时间：", INK], ["7月6日 至 7月12日", "#1F7FC2"]]];
    s += g("title", rect(0, 0, rw, 58, 20, lg("nt-title", [[0, "#FFE9A8"], [1, "#FFD36B"]])) + txt(rw / 2, 29, "钢铁机甲上线啦", 34, { fill: "#8A4A08" }), at(rx, Y + 30));
    // A line is a list of [text, colour] pairs that become tspans of one text, so a piece starts
    // where the one before it ends. The baselines lie at 290, 332 and 374.
    s += g("content", rich.map((line, i) => `<text x="${rx + 4}" y="${Y + 138 + i * 42}" font-family="ZCOOL KuaiLe" font-size="27">${line.map(([t, c]) => `<tspan fill="${c}">${t}</tspan>`).join("")}</text>`).join(""));
    const pics = [["mechatrex", "暴龙炮", "epic"], ["mechadragon", "龙焰喷口", "legend"], ["mechabee", "蜂针连射", "rare"]];
    // The 2 counts the gaps between three cells: (556 - 16 - 158) / 2 = 191, which ends the last
    // cell 8 before the column does. A fourth picture needs another divisor.
    s += g("icon-list", pics.map(([name, label, rar], i) => g(`icon-${i + 1}`, L.cell(0, 0, 158, rar, { inner: figureIn(`tentacle-skins/${name}`, "plain", 79, 132, 0.72, 0, "", ["root"]) }) + txt(79, 182, label, 25, { fill: INK, id: "desc" }), at(rx + 8 + i * ((rw - 16 - 158) / 2), Y + 272))).join(""));
  }
  s += L.roundBtn(1278, 47, 32, "red", { id: "btn-close", icon: "close" });
  return L.doc(W, H, s);
}

export default { notice: screen(false), "notice-empty": screen(true) };
