/*
 * Registers the ticket prefab for one order and the view that lists the tickets in front of a
 * moving parcel belt. OrderForm fills the list and switches the empty notice, OrderFormItem fills
 * the tickets, and Conveyor moves the parcels independently of both.
 */
import { definePrefab, node, part } from "@/engine";
import { bobbing, panel, picture, room, SOFT_INK, screen, scrollList, text, textButton } from "@/ui";
import { ScrollSort } from "@/vq/scripts/ScrollSort";
import { Conveyor } from "./Conveyor";
import { OrderForm } from "./OrderForm";
import { OrderFormItem } from "./OrderFormItem";

const art = "res/screen/orders/";
/**
 * Shared by the ticket and the list's ScrollSort, so the spacing of the rows follows the ticket's
 * real size.
 */
const ROW: [width: number, height: number] = [882, 98];

// The claim button and the status plate with its text overlap at x 277; OrderFormItem shows one or
// the other.
definePrefab("res/prefab/component/orderFormItem", () =>
  node(
    "orderFormItem",
    { size: ROW },
    [part(OrderFormItem)],
    [
      picture("ticket", `${art}ticket-old`),
      picture("parcel", `${art}parcel-new`, { x: -381, y: 3 }),
      text("lbl_name", "", { x: -165, y: 15, size: [300, 40], font: 32, align: "left" }),
      text("lbl_orderNum", "", {
        x: -165,
        y: -23,
        size: [300, 26],
        font: 19,
        color: 0xa8691a,
        align: "left",
      }),
      text("lbl_price", "", { x: 34, size: [96, 40], font: 31, align: "right" }),
      textButton("btn_receive", "领取", { x: 277, y: -2, width: 212, font: 35 }),
      picture("plate", "well", { x: 277, size: [200, 50] }),
      text("lbl_status", "", { x: 277, size: [176, 36], font: 26 }),
    ],
  ),
);

/** The belt behind the list, with parcels on their way to the courier. */
const belt = () => [
  picture("belt", `${art}belt`, { x: -147, y: -327 }),
  picture("belt2", `${art}belt`, { x: -1187, y: -327 }),
  node(
    "parcels",
    { y: -268 },
    [part(Conveyor, { from: -1000, to: 400 })],
    [0, 1, 2, 3, 0, 2].map((kind, i) => picture(`parcel${i}`, `${art}ride-${kind}`, { x: -1000 + 233 * i })),
  ),
  picture("rollers", `${art}rollers`, { x: -138, y: -327 }),
  picture("dock", `${art}dock`, { x: 515, y: -355 }),
  picture("courier", `${art}courier`, {
    ...{ x: 482, y: -69 },
    parts: [bobbing(6, 0.9)],
  }),
];

// The six parcels start 233 apart, from -1000 to 165, on a round of 1400. As 6 × 233 = 1398, the
// gap stays nearly even when one passes 400 and returns to the left. Another number of parcels
// needs another spacing, or a hole or a crowd will travel along the belt.
definePrefab("res/prefab/view/orderForm", () =>
  screen(
    "orderForm",
    part(OrderForm, { aniType: "fadeIn" }),
    [
      ...belt(),
      panel("bgFrame", { x: -154, y: 13, size: [954, 542], title: "订单" }, [
        scrollList("orderList", {
          ...{ y: -14, size: [900, 452], spacing: 12, padding: 8 },
          parts: [part(ScrollSort, { itemWidth: ROW[0], itemHeight: ROW[1] })],
        }),
        node(
          "empty",
          {},
          [],
          [
            picture("view", "res/screen/orders-empty/view", { y: 24 }),
            text("txt", "还没有订单", { y: -190, size: [700, 50], font: 38, color: SOFT_INK }),
          ],
        ),
      ]),
    ],
    [room()],
  ),
);
