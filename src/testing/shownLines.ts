import { Label, RichText, type SceneNode } from "@/engine";
import { labelSpans } from "@/engine/draw/labelSpans";
import type { Box } from "./boxes";

/** A line of text on the screen, in design pixels. */
export interface ShownLine {
  text: string;
  fontSize: number;
  box: Box;
}

/** All lines of text below a node that can be seen, with the edges of their letters. */
export function shownLines(root: SceneNode): ShownLine[] {
  const lines: ShownLine[] = [];
  root.walk((node) => {
    if (node.activeInHierarchy) lines.push(...linesOf(node));
  });
  return lines;
}

/** The lines of a node's own text; none if it has no text. */
export function linesOf(node: SceneNode): ShownLine[] {
  const label = node.getComponent(Label) ?? node.getComponent(RichText);
  if (!label?.enabled) return [];
  const place = node.worldBounds();
  const [, , c, d] = node.worldMatrix();
  const scale = Math.hypot(c, d);
  const edge = (label.outline?.width ?? 0) / 2;
  const spans = label instanceof Label ? labelSpans(label) : label.spans;
  return spans
    .filter(({ text }) => text.trim())
    .map(({ text, x, y, width, fontSize }) => {
      const high = 0.7 * fontSize + 2 * edge;
      const box = {
        x: place.x + (x - edge) * scale,
        y: place.y + place.height - (y + edge) * scale,
        width: (width + 2 * edge) * scale,
        height: high * scale,
      };
      return { text, fontSize: fontSize * scale, box };
    });
}
