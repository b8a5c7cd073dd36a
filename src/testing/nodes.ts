import { Button, type Point, type SceneNode } from "@/engine";

/** The first node of that name below another, wherever it hangs. */
export function nodeNamed(root: SceneNode, name: string): SceneNode {
  const found: SceneNode[] = [];
  root.walk((node) => node.name === name && found.push(node));
  if (!found[0]) throw new Error(`There is no "${name}" below "${root.path}"`);
  return found[0];
}

/** Where a player would touch it. */
export function middleOf(node: SceneNode): Point {
  if (!node.activeInHierarchy) throw new Error(`"${node.path}" is not shown`);
  const { x, y, width, height } = node.worldBounds();
  return { x: x + width / 2, y: y + height / 2 };
}

/** Does it look like something to press? */
export const isButton = (node: SceneNode): boolean =>
  node.getComponent(Button)?.interactable ?? (node.name.startsWith("btn_") && node.listensTo("touch-end"));
