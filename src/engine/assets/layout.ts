import type { Component } from "../core/Component";
import type { ComponentClass } from "../core/classes";
import { SceneNode } from "../core/SceneNode";

type Fields = Partial<
  Pick<
    SceneNode,
    "x" | "y" | "scale" | "scaleX" | "scaleY" | "angle" | "opacity" | "color" | "zIndex" | "active"
  >
>;

export interface NodeFields extends Fields {
  /** Width and height; they then stay whatever picture is shown. */
  size?: [width: number, height: number];
  /** 0 to 1, the middle by default. */
  anchor?: [x: number, y: number];
}

/** A component to be added to the node being built. */
export type Part = (node: SceneNode) => void;

/** A component with its fields, as `part(Sprite, { picture: "res/kit/panel-light" })`. */
export function part<C extends Component>(type: ComponentClass<C>, fields?: Partial<C>): Part {
  return (node) => {
    Object.assign(node.addComponent(type), fields);
  };
}

type Children = (SceneNode | null | false | undefined)[];
/** How each node was built, so that more of them can be made. */
const recipes = new WeakMap<SceneNode, { fields: NodeFields; parts: Part[]; children: Children }>();

/** Another node like this one of a layout, as the layout describes it. */
export function copyNode(original: SceneNode): SceneNode {
  const recipe = recipes.get(original);
  if (!recipe) throw new Error(`"${original.path}" is not from a layout and can't be copied`);
  const { fields, parts, children } = recipe;
  return node(
    original.name,
    fields,
    parts,
    children.map((child) => child && copyNode(child)),
  );
}

/** Builds one node of a layout. Missing children (false, null) are left out. */
export function node(
  name: string,
  fields: NodeFields = {},
  parts: Part[] = [],
  children: Children = [],
): SceneNode {
  const { size, anchor, ...own } = fields;
  const built = new SceneNode(name);
  if (size) {
    built.setSize(size[0], size[1]);
    built.fixedSize = true;
  }
  if (anchor) [built.anchorX, built.anchorY] = anchor;
  Object.assign(built, own);
  for (const add of parts) add(built);
  for (const child of children) if (child) built.addChild(child);
  recipes.set(built, { fields, parts, children });
  return built;
}
