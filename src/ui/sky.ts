import { Graphics, mixColors, type NodeFields, node, type SceneNode } from "@/engine";

const skies = {
  /** Morning over the sea. */
  morning: [0x2187c0, 0x45aedd, 0xd8f0f4, 0x6cc8f3, 0x3bb0ee],
  /** Calm blue behind dialogs and shops. */
  night: [0x2a6fae, 0x1f5c98, 0x164a80, 0x103a68],
};
const BANDS = 160;
const [width, height] = [4000, 1600];

/** A sky that covers every screen, without any picture; colours run from below upwards. */
export function sky(name: string, look: keyof typeof skies, fields: NodeFields = {}): SceneNode {
  const colors = skies[look];
  return node(name, fields, [
    (paper) => {
      const graphics = paper.addComponent(Graphics);
      for (let i = 0; i < BANDS; i++) {
        const place = (i / (BANDS - 1)) * (colors.length - 1);
        const lower = Math.min(colors.length - 2, Math.floor(place));
        const color = mixColors(colors[lower]!, colors[lower + 1]!, place - lower);
        const y = -height / 2 + (i * height) / BANDS;
        graphics.rect(-width / 2, y, width, height / BANDS + 1, { color });
      }
    },
  ]);
}
