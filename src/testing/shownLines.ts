import { Label, type SceneNode } from "@/engine";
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
    const label = node.getComponent(Label);
    if (!label || !node.activeInHierarchy || !node.width) return;
    const place = node.worldBounds();
    const scale = place.width / node.width;
    const edge = (label.outline?.width ?? 0) / 2;
    for (const { text, x, y, width, fontSize } of labelSpans(label)) {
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
