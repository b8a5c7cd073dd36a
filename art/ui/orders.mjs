// The order list, and the same without orders.
import * as L from "./src/lib.mjs";
import { beams } from "./src/props.mjs";
import { conveyor, courierCap, figureIn, parcel, porthole, raft, sand } from "./src/props-social.mjs";
import { behind } from "./src/room.mjs";
import { tentacle } from "./src/tentacle.mjs";
const { g, at, rect, path, txt, lg, button, INK } = L;
const W = 1334, H = 750, X = 44, Y = 92, PW = 938, PH = 526, RW = 882, RH = 98;
// name, price, number, status: 0 unpaid, 1 paid, 2 claimed, 3 expired, 4 refunded
const ORDERS = [["800贝壳", "0.99", "20210706183042", 1, "pink"], ["体力礼包", "1.99", "20210706101517", 1, "green"], ["2064贝壳", "4.99", "20210704210933", 2, "pink"], ["暴龙礼包", "9.99", "20210701080126", 4, "sky"], ["400贝壳", "0.99", "20210630", 3, "pink"]];
/**
 * The empty slot belongs to status 1: a paid order shows a button in place of a plate. The gap
 * must stay, because the status itself is the index, so 2 has to find the third entry.
 */
const STATUS = [["未支付", "#B8690A", "#FFE9B8"], , ["已领取", "#2B8A42", "#D3F2CF"], ["已过期", "#6B8298", "#DCE6F0"], ["已退款", "#6B8298", "#DCE6F0"]];
/**
 * Draws one order as a ticket, with the part to tear off behind cut. Just status 1 gets the warm
 * colours, the raised edge and the button; the others are greyed and carry a plate with their
 * state.
 */
const row = (y, [name, price, number, status, tape], i) => {
  const now = status === 1, cut = RW - 330;
  // The outline runs clockwise, drawn in by m from the edges. At cut, 882 - 330 = 552, an arc of
  // radius 12 dips into the ticket from above and another from below, like the notches of a tear
  // line. Their sweep flag is 0 so that they bend inwards.
  const shape = (m) => `M${24 + m} ${m}H${cut - 12}A12 12 0 0 0 ${cut + 12} ${m}H${RW - 24 - m}Q${RW - m} ${m} ${RW - m} ${24 + m}V${RH - 24 - m}Q${RW - m} ${RH - m} ${RW - 24 - m} ${RH - m}H${cut + 12}A12 12 0 0 0 ${cut - 12} ${RH - m}H${24 + m}Q${m} ${RH - m} ${m} ${RH - 24 - m}V${24 + m}Q${m} ${m} ${24 + m} ${m}Z`;
  // Wraps the drawing in a named group for rows 0 and 2 and returns it bare for the others, so an
  // id such as ticket-new occurs once. The names go by position: moving an order in the list
  // changes which look carries them.
  const part = (name, drawing) => (i === 0 || i === 2 ? g(`${name}-${i ? "old" : "new"}`, drawing) : drawing);
  // Dashes 1 long with round caps on a 4 wide stroke come out as dots; they run from y 22 to 80,
  // clear of the notches.
  return g(`order-${i}`, part("ticket", (now ? path(shape(0), "#0B2A4A", 'opacity=".12" transform="translate(0 6)"') + path(shape(0), "#E08A00", 'transform="translate(0 3)"') : "") + path(shape(0), now ? lg("od-now", [[0, "#FFFDF2"], [1, "#FFECB8"]]) : "#DFEBF7") + path(`M${cut} 22V${RH - 18}`, "none", `stroke="${now ? "#E9B75C" : "#B5CDE4"}" stroke-width="4" stroke-dasharray="1 11" stroke-linecap="round"`)) +
    part("parcel", parcel(60, 82, 0.86, { tape, open: status === 2 })) + txt(126, 34, name, 32, { fill: now ? INK : "#5E7F9F", anchor: "start", id: "lbl_name" }) + txt(126, 71, number, 19, { fill: now ? "#A8691A" : "#7E9BB8", anchor: "start", body: 1, id: "lbl_orderNum" }) +
    txt(cut - 32, 49, price, 31, { fill: now ? "#1F6FB0" : "#7E9BB8", anchor: "end", id: "lbl_price" }) +
    (now ? button(cut + 60, 16, 212, 70, "green", { id: "btn_receive", label: "领取", size: 35 }) : rect(cut + 72, 28, 188, 44, 22, STATUS[status][2]) + txt(cut + 166, 50, STATUS[status][0], 26, { fill: STATUS[status][1], id: "lbl_status" })), at(X + 28, y));
};
function screen(empty) {
  L.begin();
  let s = behind(W, H) + beams(1160, 400, 430, 18, "#E8F8FF", 0.38);
  s += L.dialog(X, Y, PW, PH, "订单", { id: "order-form", rw: 320 });
  if (empty) {
    const box = parcel(0, 128, 1.9, { open: true, tape: "pink", inner: figureIn("pets/nautilusbuddy", "plain", 0, -78, 0.86) });
    s += g("no-order", porthole(0, 0, 330, 170, "", { sea: 0.6, inner: sand(0, 132, 260, 36) + box }) + txt(0, 212, "还没有订单", 38, { fill: "#2F5F8C", id: "lbl" }), at(X + PW / 2, 334));
  } else {
    // The window shows y 140 to 590. Rows lie 110 apart from 148, so the fourth ends at 576 and
    // the fifth starts at 588 and goes on below the edge.
    const clip = L.def("orders", `<clipPath id="orders"><rect x="${X + 16}" y="${Y + 48}" width="${PW - 32}" height="${PH - 76}" rx="20"/></clipPath>`);
    s += `<g id="orderList" clip-path="${clip}">` + ORDERS.map((o, i) => row(Y + 56 + i * (RH + 12), o, i)).join("") + "</g>";
  }
  // the courier at the end of the belt
  const arm = (p, o) => tentacle("", p, { root: 22, tip: 9, ...o });
  s += conveyor(0, 676, 1040);
  // The filter runs before the map. Without orders just the second parcel is left on the belt, and
  // as the index is counted anew it is called ride-0.
  s += g("belt-parcels", [[70, 0.9, "sky"], [238, 0.76, "pink"], [420, 0.94, "green"], [596, 0.74, "gold"], [770, 0.9, "sky"]].filter((_, i) => !empty || i === 1).map(([x, k, tape], i) => g(`ride-${i}`, parcel(x, 677, k, { tape }))).join(""));
  s += raft(1182, 722, 330, "dock");
  // The two parcels come first, so the arms wrap over them; the head then covers the upper ends of
  // the arms, and the cap shares its position and scale.
  s += g("courier", parcel(1058, 252, 1.02, { tape: "pink" }) + parcel(1268, 236, 0.9, { tape: "gold" }) + arm([[1120, 430], [1052, 420], [1010, 350], [1030, 276], [1064, 268], [1092, 272]], { side: 1 }) + arm([[1212, 430], [1278, 410], [1310, 340], [1296, 264], [1268, 250], [1240, 258]], { side: -1 }) +
    arm([[1120, 490], [1060, 540], [1040, 620], [1010, 690], [980, 676]], { side: -1 }) + arm([[1210, 490], [1270, 540], [1286, 620], [1312, 700], [1290, 716]], { side: 1 }) + arm([[1140, 510], [1112, 590], [1118, 660], [1090, 714], [1070, 700]], { side: -1 }) + arm([[1190, 510], [1220, 590], [1210, 660], [1236, 716], [1258, 704]], { side: 1 }) +
    figureIn("heads/octohead", "plain", 1165, 438, 1.2) + courierCap(1165, 438, 1.2));
  return L.doc(W, H, s);
}

export default { orders: screen(false), "orders-empty": screen(true) };
