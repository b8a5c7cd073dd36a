import { type NodeFields, part, type SceneNode } from "@/engine";
import { picture, roundButton, SOFT_INK, sheet, text, WHITE } from "@/ui";
import { NativeBanner } from "./NativeBanner";

/** An advertisement as a card: whose it is, what it says, and a way to close it. */
export const adCard = (eventName: string, fields: NodeFields = {}): SceneNode =>
  picture(
    "card",
    "panel-light",
    { ...fields, size: [440, 108], parts: [part(NativeBanner, { eventName })] },
    [
      picture("icon", "", { x: -160, y: 4, size: [76, 76] }),
      text("title", "", { x: 24, y: 22, size: [260, 34], font: 26, align: "left" }),
      text("desc", "", { x: 4, y: -14, size: [220, 28], font: 20, align: "left", color: SOFT_INK }),
      // What it is must be seen on every one.
      sheet("sign", "plate", { x: 164, y: -26, size: [84, 32] }, [
        text("txt", "广告", { size: [76, 26], font: 19, color: WHITE }),
      ]),
      roundButton("btn_close", "close", { x: 206, y: 42, scale: 0.55 }),
    ],
  );

interface AdButtonFields extends Omit<NodeFields, "size"> {
  eventName?: string;
}

/** The same as a button beside those of a screen. The screen shows it when there is an advertisement. */
export const adButton = (name: string, { eventName = "", ...fields }: AdButtonFields = {}): SceneNode =>
  picture(
    name,
    "btn-blue-m-normal",
    { active: false, ...fields, size: [200, 79], parts: [part(NativeBanner, { isAdBtn: true, eventName })] },
    [
      picture("icon", "", { x: -63, y: 6, size: [46, 46] }),
      text("title", "", { x: 22, y: 18, size: [106, 28], font: 23, edge: "blue" }),
      text("sign", "广告", { x: 22, y: -9, size: [106, 28], font: 23, edge: "blue" }),
      roundButton("btn_close", "close", { x: 92, y: 32, scale: 0.45 }),
    ],
  );
