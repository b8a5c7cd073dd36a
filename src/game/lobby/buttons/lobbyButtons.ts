import { Button, type NodeFields, node, type Part, part, type SceneNode } from "@/engine";
import { paragraph, picture, redDot, text } from "@/ui";
import { RedPoint } from "./RedPoint";
import type { RedPointType } from "./RedPointManager";

export interface SideButtonOptions extends NodeFields {
  plate?: "blue" | "green" | "purple" | "gold";
  parts?: Part[];
  /** The name of the red dot, and the node that holds it: the button or its "Background". */
  dot?: string;
  dotIn?: "button" | "Background";
}

/** Neighbours stand 108 apart, and each letter has an edge. */
const LABEL_WIDTH = 102;

/** A small round button with its name below, in two lines if it is long, for the sides of the lobby's screens. */
export function sideButton(
  name: string,
  icon: string,
  label: string,
  options: SideButtonOptions = {},
  children: SceneNode[] = [],
): SceneNode {
  const { plate = "blue", parts = [], dot = "red_point", dotIn = "Background", ...fields } = options;
  const sign = redDot(dot, { x: 32, y: 38, active: false });
  return node(
    name,
    { size: [96, 104], ...fields },
    [part(Button), ...parts],
    [
      node(
        "Background",
        { y: 6 },
        [],
        [
          picture("plate", `plate-${plate}`),
          picture("icon", icon, { y: 6, box: [62, 62] }),
          paragraph("txt", label, {
            y: -32,
            size: [LABEL_WIDTH, 40],
            font: 24,
            lineHeight: 24,
            edge: "navy",
            valign: "bottom",
          }),
          dotIn === "Background" && sign,
        ].filter((child) => child !== false),
      ),
      ...(dotIn === "button" ? [sign] : []),
      ...children,
    ],
  );
}

/** The red dot of a button that was made with these options. */
export const sideDot = (
  button: SceneNode,
  { dot = "red_point", dotIn = "Background" }: SideButtonOptions = {},
): SceneNode => button.get(dotIn === "button" ? dot : `${dotIn}/${dot}`);

/** A red dot that knows by itself when to show. */
export const liveDot = (redPointType: RedPointType, x: number, y: number): SceneNode =>
  node("red", { x, y }, [part(RedPoint, { redPointType })], [redDot("img_redPoint")]);

/** A large square button with its name below, for the foot of the home screen. */
export function squareButton(
  name: string,
  icon: string,
  label: string,
  hue: "blue" | "green" | "yellow" | "purple" | "coral",
  options: Pick<SideButtonOptions, "x" | "y" | "parts"> = {},
  children: SceneNode[] = [],
): SceneNode {
  const { parts = [], ...fields } = options;
  return node(
    name,
    { size: [124, 113], ...fields },
    [part(Button), ...parts],
    [
      node(
        "Background",
        {},
        [],
        [
          picture("plate", `square-${hue}`),
          picture("icon", icon, { y: 15, box: [70, 70] }),
          text("txt", label, { y: -28, size: [98, 34], font: 25, edge: hue }),
          redDot("red_point", { x: 48, y: 46, active: false }),
        ],
      ),
      ...children,
    ],
  );
}
