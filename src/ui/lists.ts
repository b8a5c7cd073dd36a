import { Layout, Mask, type NodeFields, node, type Part, part, type SceneNode, ScrollView } from "@/engine";

export interface ListOptions extends NodeFields {
  size: [number, number];
  /** `free`: something else puts the items in their places. */
  type?: "row" | "column" | "grid" | "free";
  spacing?: number;
  padding?: number;
  /** A grid's rows stand in the middle. */
  centred?: boolean;
  elastic?: boolean;
  parts?: Part[];
}

/** A list that scrolls: "view" is the window and "view/content" holds the items, which it puts in order. */
export function scrollList(name: string, options: ListOptions, items: SceneNode[] = []): SceneNode {
  const {
    type = "column",
    spacing = 10,
    padding = 0,
    centred = false,
    elastic = true,
    parts = [],
    ...fields
  } = options;
  const [width, height] = fields.size;
  const isRow = type === "row";
  const layout: Partial<Layout> = {
    type: type === "free" ? "none" : type,
    spacingX: spacing,
    spacingY: spacing,
    paddingLeft: padding,
    paddingRight: padding,
    paddingTop: padding,
    paddingBottom: padding,
    resize: true,
    centred,
  };
  const content = node(
    "content",
    {
      size: [width, height],
      anchor: isRow ? [0, 0.5] : [0.5, 1],
      x: isRow ? -width / 2 : 0,
      y: isRow ? 0 : height / 2,
    },
    [part(Layout, layout)],
    items,
  );
  return node(
    name,
    fields,
    [part(ScrollView, { horizontal: isRow, vertical: !isRow, elastic }), ...parts],
    [node("view", { size: fields.size }, [part(Mask)], [content])],
  );
}
