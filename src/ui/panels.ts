import {
  Align,
  BlockInput,
  Graphics,
  type NodeFields,
  node,
  type Part,
  part,
  type SceneNode,
} from "@/engine";
import { roundButton } from "./buttons";
import { picture } from "./picture";
import { text } from "./text";

type Margin = "left" | "right" | "top" | "bottom" | "horizontalCenter" | "verticalCenter";

/** Sticks a node to the edges of its parent; give only the margins that matter. */
export const stick = (margins: Partial<Pick<Align, Margin>>): Part => part<Align>(Align, margins);

/** Makes a node as large as its parent. */
export const fill = (): Part => part(Align, { left: 0, right: 0, top: 0, bottom: 0 });

/** Larger than any screen, so that it also covers while its dialog grows or moves. */
const WHOLE: [width: number, height: number] = [4000, 2400];

/** One colour over everything: a flash, a veil. */
export function cover(
  name: string,
  color: number,
  fields: NodeFields = {},
  alpha = 1,
  parts: Part[] = [],
): SceneNode {
  const [width, height] = WHOLE;
  const draw: Part = (sheet) => {
    sheet.addComponent(Graphics).rect(-width / 2, -height / 2, width, height, { color, alpha });
  };
  return node(name, fields, [draw, ...parts]);
}

/** The dark sheet behind a dialog; it keeps touches from what lies below. */
export function dim(name = "mask", strength = 0.62, parts: Part[] = []): SceneNode {
  return cover(name, 0x071a30, { size: WHOLE }, strength, [part(BlockInput), ...parts]);
}

export type RibbonHue = "coral" | "purple" | "green" | "blue" | "gold";
const ribbons = {
  coral: { key: "ribbon", edge: "coral", height: 92, font: 42, tails: 196 },
  purple: { key: "ribbon-purple", edge: "purple", height: 92, font: 42, tails: 196 },
  green: { key: "ribbon-green", edge: "green", height: 92, font: 42, tails: 196 },
  blue: { key: "ribbon-blue", edge: "blue", height: 70, font: 30, tails: 164 },
  gold: { key: "ribbon-gold", edge: "yellow", height: 70, font: 30, tails: 164 },
} as const;

/** A title on a ribbon, in the node "txt". */
export function ribbon(
  name: string,
  title: string,
  { hue = "coral", width, font, ...fields }: RibbonOptions = {},
): SceneNode {
  const look = ribbons[hue];
  const wide = width ?? look.tails + title.length * look.font + 40;
  const size: [number, number] = [wide - look.tails + 76, look.height * 0.62];
  return picture(name, look.key, { ...fields, size: [wide, look.height] }, [
    text("txt", title, { y: look.height * 0.13, size, font: font ?? look.font, edge: look.edge }),
  ]);
}

export interface RibbonOptions extends Omit<NodeFields, "size"> {
  hue?: RibbonHue;
  width?: number;
  font?: number;
}

export interface PanelOptions extends NodeFields {
  size: [number, number];
  title?: string;
  /** Names under which the screen looks for the parts. */
  titleName?: string;
  closeName?: string;
  hue?: RibbonHue;
  ribbonWidth?: number;
  /** Without a close button. */
  closed?: boolean;
}

/** The frame of a dialog, with its title on a ribbon ("title") and a close button ("btn_close"). */
export function panel(name: string, options: PanelOptions, children: SceneNode[] = []): SceneNode {
  const {
    title,
    titleName = "title",
    closeName = "btn_close",
    hue,
    ribbonWidth,
    closed,
    ...fields
  } = options;
  const [width, height] = fields.size;
  const wide = ribbonWidth ?? Math.min(width * 0.62, 430) + 96;
  return picture(name, "dialog", { ...fields, parts: [part(BlockInput)] }, [
    ...children,
    ...(title === undefined ? [] : [ribbon(titleName, title, { y: height / 2 - 8, width: wide, hue })]),
    ...(closed ? [] : [roundButton(closeName, "close", { x: width / 2 - 18, y: height / 2 - 12 })]),
  ]);
}

/** A plain light or dark sheet, or a hollow in one. */
export function sheet(
  name: string,
  look: "light" | "navy" | "well" | "well-dark" | "plate",
  fields: NodeFields & { size: [number, number] },
  children: SceneNode[] = [],
): SceneNode {
  const isPanel = look === "light" || look === "navy";
  return picture(name, isPanel ? `panel-${look}` : look, fields, children);
}
