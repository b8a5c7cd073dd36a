/*
 * Lays out the redeem screen: the gift machine on the left, the display and keypad on the right,
 * the confirm button below them. Node names are the link to the code, since GiftMachine and
 * RedeemCode find their nodes by path, so renaming one here means changing the lookup there.
 */
import { BlockInput, definePrefab, Mask, node, part, type SceneNode, tween } from "@/engine";
import { bobbing, picture, ribbon, room, roundButton, screen, text, textButton, tutorBird } from "@/ui";
import { GiftMachine } from "./GiftMachine";
import { RedeemCode } from "./RedeemCode";

const art = "res/screen/redeem-code/";

/**
 * The masks hide the gift's way. The chamber is a circle of radius 134, and the gift's centre
 * falls by 190 from -54 to -244, below its edge. The chute reaches only 33 above its middle, so
 * the prize waits with its centre at 80, outside it, and drops to -4.
 */
const machine = () =>
  picture("machine", `${art}machine`, { x: 91, y: -34, parts: [part(BlockInput), part(GiftMachine)] }, [
    node(
      "chamber",
      { x: -298, y: 95, size: [268, 268] },
      [part(Mask, { radius: 134 })],
      [
        picture("rays", `${art}rays`),
        picture("gift", `${art}gift`, { y: -54 }),
        picture("claw", `${art}claw`, { x: -1, y: 45, parts: [bobbing(5, 0.9)] }),
      ],
    ),
    picture("lamps", `${art}chamber-lamps`, { x: -298, y: 95 }),
    picture("shine", `${art}chamber-shine`, { x: -374, y: 143 }),
    picture("flap", `${art}chute`, { x: -298, y: -139 }),
    node(
      "chute",
      { x: -298, y: -141, size: [188, 66] },
      [part(Mask, { radius: 14 })],
      [picture("prize", `${art}gift`, { y: 80, scale: 0.5 })],
    ),
  ]);

/**
 * One round takes 0.9 seconds: 0.5 visible, then 0.4 hidden.
 */
const blink = (caret: SceneNode) => {
  tween(caret).delay(0.5).set({ opacity: 0 }).delay(0.4).set({ opacity: 255 }).forever().start();
};

/**
 * The display node itself stays at x 0 and its children carry the offsets, because the shake moves
 * the node around 0 and returns it there. lbl_str is anchored on the left so that write can put
 * the caret after it.
 */
const display = () =>
  node(
    "display",
    {},
    [],
    [
      picture("screen", `${art}display`, { x: 268, y: 176 }),
      text("lbl_tips", "请输入兑换码", {
        ...{ x: 270, y: 178, size: [480, 50], font: 34, color: 0x6fa3cf, align: "left" },
      }),
      text("lbl_str", "", { x: 22, y: 178, anchor: [0, 0.5], font: 46, color: 0xffe680 }),
      picture("caret", "white", { y: 178, size: [5, 44], color: 0x8ce0ff, parts: [blink] }),
    ],
  );

/** Ten digits, one key that deletes a digit and one for all of them. */
const keys = [1, 2, 3, 4, 5, 6, 7, 8, 9, 11, 0, 10];

/**
 * The place is the index in keys, filled row by row in three columns. Digit 5 has place 4, so
 * column 1 and row 1, which gives x 268 and y -2.
 */
const key = (number: number, place: number) => {
  const at = { x: 82 + 186 * (place % 3), y: 77 - 79 * Math.floor(place / 3), width: 178 };
  // The numbers 10 and 11 are not digits. RedeemCode ties btn10 to deleting the last digit and
  // btn11 to clearing the whole code.
  if (number === 10)
    return textButton("btn10", "", { ...at, hue: "yellow" }, [picture("sign", `${art}erase`, { y: 6 })]);
  if (number === 11) return textButton("btn11", "清空", { ...at, hue: "grey" });
  return textButton(`btn${number}`, String(number), { ...at, hue: "blue", font: 46 });
};

definePrefab("res/prefab/view/redeemCode", () =>
  screen(
    "redeemCode",
    part(RedeemCode, { aniType: "fadeIn" }),
    [
      machine(),
      display(),
      node("btnLayout", {}, [], keys.map(key)),
      textButton("btn_confirm", "兑换", { x: 272, y: -273, kind: "l", width: 370, font: 52 }),
      ribbon("title", "兑换码", { x: 91, y: 286, hue: "gold", width: 350, font: 34, scale: 1.25 }),
      roundButton("btn_close", "close", { x: 569, y: 271 }),
      tutorBird("bird", { x: -561, y: -325, scale: 1.2 }),
      picture("ticket", `${art}ticket`, { x: -453, y: -171, parts: [bobbing(5, 0.9)] }),
    ],
    [room()],
  ),
);
