import { type NodeFields, part, type SceneNode } from "@/engine";
import { picture, roundButton, SOFT_INK, sheet, text, WHITE } from "@/ui";
import { NativeBanner } from "./NativeBanner";

/** What it is must be seen on every one. */
const sign = (x: number, y: number): SceneNode =>
  sheet("sign", "plate", { x, y, size: [64, 26] }, [
    text("txt", "广告", { size: [54, 22], font: 16, color: WHITE }),
  ]);

/** An advertisement as a card: whose it is, what it says, and a way to close it. */
export const adCard = (name: string): SceneNode =>
  picture("adNode", "panel-light", { size: [440, 108], parts: [part(NativeBanner, { eventName: name })] }, [
    picture("icon", "", { x: -166, size: [80, 80] }),
    text("title", "", { x: 14, y: 20, size: [250, 34], font: 26, align: "left" }),
    text("desc", "", { x: 14, y: -14, size: [250, 28], font: 20, align: "left", color: SOFT_INK }),
    sign(176, -32),
    roundButton("btn_close", "close", { x: 206, y: 42, scale: 0.55 }),
  ]);

/** The same among the buttons of a screen, which shows it when there is an advertisement. */
export const adButton = (
  name: string,
  { size: [width, height] = [216, 80], ...fields }: Partial<NodeFields> = {},
  banner: Partial<NativeBanner> = { isAdBtn: true },
): SceneNode =>
  picture(
    name,
    "btn-blue-m-normal",
    { ...fields, size: [width, height], active: false, parts: [part(NativeBanner, banner)] },
    [
      picture("icon", "", { x: 38 - width / 2, y: 6, size: [44, 44] }),
      text("title", "", { x: 24, y: 14, size: [width - 84, 30], font: 24, edge: "blue" }),
      text("sign", "广告", { x: 24, y: -11, size: [width - 84, 20], font: 15, edge: "blue" }),
    ],
  );
