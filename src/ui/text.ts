import { Label, type NodeFields, node, type Part, part, type SceneNode } from "@/engine";
import { type Hue, hues, INK, WHITE } from "./hues";

export interface TextOptions extends NodeFields {
  /** Height of the letters. */
  font?: number;
  /** White with a dark edge of this family; without it plain ink. */
  edge?: Hue;
  align?: Label["align"];
  valign?: Label["valign"];
  /** With a size: `shrink` (the default), `clamp` or `grow`. */
  overflow?: Label["overflow"];
  wrap?: boolean;
  lineHeight?: number;
  parts?: Part[];
}

/** A text. Give it a `size` wherever a translation might not fit. */
export function text(name: string, string: string, options: TextOptions = {}): SceneNode {
  const { font = 22, edge, align = "center", valign = "middle", parts = [], ...rest } = options;
  const { overflow = rest.size ? "shrink" : "none", wrap = false, lineHeight = 0, ...fields } = rest;
  const deep = edge && hues[edge].deep;
  const style: Partial<Label> = { fontSize: font, lineHeight, align, valign, overflow, wrap };
  if (deep !== undefined) {
    style.outline = { color: deep, width: Math.max(2.5, font * 0.1) };
    if (font >= 28) style.shadow = { color: deep, x: 0, y: -font * 0.07, blur: 0 };
  }
  const color = fields.color ?? (edge ? WHITE : INK);
  return node(name, { ...fields, color }, [part(Label, { ...style, string }), ...parts]);
}

/** A text of several lines that breaks at its width. */
export function paragraph(name: string, string: string, options: TextOptions): SceneNode {
  return text(name, string, { wrap: true, overflow: "shrink", ...options });
}

/** Gives the edge of a text another family's colour. */
export function paintEdge(node: SceneNode, hue: Hue): void {
  const label = node.need(Label);
  const color = hues[hue].deep;
  label.outline = { ...label.outline!, color };
  if (label.shadow) label.shadow = { ...label.shadow, color };
}
