import { Label, RichText, type SceneNode } from "@/engine";
import { labelSpans } from "@/engine/draw/labelSpans";
import type { Box } from "./boxes";

/** A line of text on the screen, in design pixels. */
export interface ShownLine {
  text: string;
  fontSize: number;
  box: Box;
  label: SceneNode;
}

/** All lines of text below a node that can be seen, with the edges of their letters. */
export function shownLines(root: SceneNode): ShownLine[] {
  const lines: ShownLine[] = [];
  root.walk((node) => {
    const label = node.getComponent(Label) ?? node.getComponent(RichText);
    if (!label?.enabled || !node.activeInHierarchy || !node.width || isFaint(node)) return;
    const place = node.worldBounds();
    const [, , c, d] = node.worldMatrix();
    const scale = Math.hypot(c, d);
    const edge = (label.outline?.width ?? 0) / 2;
    for (const { text, x, y, width, fontSize } of label instanceof Label ? labelSpans(label) : label.spans) {
      if (!text.trim()) continue;
      const high = 0.7 * fontSize + 2 * edge;
      const box = {
        x: place.x + (x - edge) * scale,
        y: place.y + place.height - (y + edge) * scale,
        width: (width + 2 * edge) * scale,
        height: high * scale,
      };
      lines.push({ text, fontSize: fontSize * scale, box, label: node });
    }
  });
  return lines;
}

/** Is it, or anything that it lies in, as good as invisible? */
const isFaint = (node: SceneNode): boolean =>
  node.opacity < 25 || (node.parent !== null && isFaint(node.parent));
