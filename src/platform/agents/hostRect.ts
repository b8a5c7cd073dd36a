import { engine, type SceneNode } from "@/engine";

export interface HostStyle {
  left: number;
  top: number;
  width: number;
  height: number;
}

/** Where a node lies in the host's window, in its pixels from the upper left corner. */
export function hostRect(node: SceneNode): HostStyle {
  const { x, y, width, height } = node.worldBounds();
  const { screen } = engine;
  const { x: left, y: top } = screen.toWindow(x, y + height);
  const end = screen.toWindow(x + width, y);
  return { left, top, width: end.x - left, height: end.y - top };
}

/** A button of the host's own that nobody sees, over one of the game's. */
export function clearButton(node: SceneNode) {
  return {
    type: "text",
    text: "",
    style: {
      ...hostRect(node),
      lineHeight: 0,
      backgroundColor: "",
      color: "#ffffff",
      textAlign: "center",
      fontSize: 16,
      borderRadius: 4,
    },
  };
}
