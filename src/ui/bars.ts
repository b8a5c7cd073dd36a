import { type NodeFields, node, type Part, ProgressBar, part, type SceneNode, Toggle } from "@/engine";
import { touchArea } from "./buttons";
import type { Hue } from "./hues";
import { IconBesideText } from "./IconBesideText";
import { picture } from "./picture";
import { text } from "./text";

export type Currency = "gold" | "shells" | "stamina" | "shards";

/** How much the player has: icon, number (node "num") and, under a plus, the button "btn_add". */
export function currencyBar(
  name: string,
  kind: Currency,
  { parts = [], ...fields }: NodeFields & { parts?: Part[] } = {},
  numberName = "num",
  addName = "btn_add",
): SceneNode {
  return node(name, { size: [194, 54], ...fields }, parts, [
    picture("bg", `pill-${kind}`),
    text(numberName, "0", { x: 4, y: 1, size: [88, 36], font: 25, edge: "blue" }),
    touchArea(addName, [64, 64], { x: 74 }),
  ]);
}

export interface BarOptions extends NodeFields {
  size: [number, number];
  hue?: Exclude<Hue, "coral" | "grey">;
  progress?: number;
  /** A text over the bar, in the node "txt". */
  label?: string;
}

/** A trough with a fill, to be set through its `ProgressBar`. */
export function progressBar(name: string, options: BarOptions): SceneNode {
  const { hue = "green", progress = 0, label, ...fields } = options;
  const [width, height] = fields.size;
  // The pieces are drawn 30 high.
  const scale = height / 30;
  const length = width / scale;
  return node(
    name,
    fields,
    [part(ProgressBar, { progress, bar: "in/bar" })],
    [
      node(
        "in",
        { scale },
        [],
        [
          picture("trough", "bar-trough", { size: [length, 30] }),
          picture("bar", `bar-fill-${hue}`, { size: [length - 8, 22] }),
        ],
      ),
      ...(label === undefined
        ? []
        : [
            text("txt", label, {
              y: 1,
              size: [width - 20, height],
              font: Math.max(17, height * 0.68),
              edge: "blue",
            }),
          ]),
    ],
  );
}

/** On or off; the node "checkmark" shows only while it is on. */
export function toggle(
  name: string,
  look: "switch" | "check",
  fields: NodeFields & { isChecked?: boolean } = {},
  children: SceneNode[] = [],
): SceneNode {
  const { isChecked = false, ...rest } = fields;
  const kind = look === "switch" ? "toggle" : "check";
  return picture(name, `${kind}-off`, { ...rest, parts: [part(Toggle, { isChecked })] }, [
    picture("checkmark", `${kind}-on`),
    ...children,
  ]);
}

/** One of several pages: dark, and golden while it is chosen ("checkmark"). The text stands in "txt". */
export function tab(
  name: string,
  string: string,
  fields: NodeFields & { width?: number; icon?: string; isChecked?: boolean } = {},
  children: SceneNode[] = [],
): SceneNode {
  const { width = 170, icon, isChecked = false, ...rest } = fields;
  const size: [number, number] = [width, 62];
  const beside = icon ? [part(IconBesideText, { room: width - 24 })] : [];
  return picture(name, "tab-wide-off", { ...rest, size, parts: [part(Toggle, { isChecked }), ...beside] }, [
    picture("checkmark", "tab-wide-on", { size: [width, 72], y: 5 }),
    ...(icon ? [picture("icon", icon, { y: -3, box: [44, 44] })] : []),
    text("txt", string, { y: -4, size: [width - 28, 44], font: 28, edge: "blue" }),
    ...children,
  ]);
}
