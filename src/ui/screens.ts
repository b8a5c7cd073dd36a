import { BlockInput, node, type Part, part, type SceneNode } from "@/engine";
import { dim, fill, type PanelOptions, panel } from "./panels";
import { picture } from "./picture";

const whole: { size: [number, number] } = { size: [1334, 750] };

/** A screen as large as the window; `behind` stands still while "view" comes and goes. */
export function screen(name: string, view: Part, children: SceneNode[], behind: SceneNode[] = []): SceneNode {
  return node(name, whole, [fill(), view], [...behind, node("view", whole, [fill()], children)]);
}

/** A screen with one panel over a dark sheet; `children` lie in the panel, `around` beside it. */
export function dialogScreen(
  name: string,
  view: Part,
  options: PanelOptions,
  children: SceneNode[],
  around: SceneNode[] = [],
): SceneNode {
  return screen(name, view, [panel("panel", options, children), ...around], [dim()]);
}

/**
 * The room behind screens that fill the window; it keeps touches from what lies below. Where the screen has rays
 * of its own, the room has none.
 */
export const room = (children: SceneNode[] = [], hasRays = true): SceneNode =>
  node(
    "back",
    { size: [4000, 2400] },
    [part(BlockInput)],
    [picture("picture", `res/screen/${hasRays ? "room" : "result"}/backdrop`), ...children],
  );
