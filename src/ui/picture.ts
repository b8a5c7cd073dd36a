import { type NodeFields, node, type Part, part, type SceneNode, Sprite } from "@/engine";

export interface PictureOptions extends NodeFields {
  /** As large as fits in here, whatever picture is shown; `size` would stretch it. */
  box?: [width: number, height: number];
  sprite?: Partial<Sprite>;
  parts?: Part[];
}

/** A picture by its key; names without a bundle are pieces of the interface kit. Needs a `size` only to stretch. */
export function picture(
  name: string,
  key: string,
  { sprite, box, parts = [], ...fields }: PictureOptions = {},
  children: SceneNode[] = [],
): SceneNode {
  return node(
    name,
    fields,
    [part(Sprite, { ...(box && { box }), picture: kit(key), ...sprite }), ...parts],
    children,
  );
}

/** The whole key of a piece of the interface kit. */
export function kit(key: string): string {
  return !key || key.includes("/") ? key : `res/kit/${key}`;
}
