import {
  Button,
  type EventRecord,
  type NodeFields,
  node,
  type Part,
  part,
  type SceneNode,
  Sprite,
} from "@/engine";
import type { Hue } from "./hues";
import { IconBesideText } from "./IconBesideText";
import { kit, picture } from "./picture";
import { paintEdge, text } from "./text";

interface ButtonOptions extends Omit<NodeFields, "size"> {
  /** Methods to be called; screens may also listen with `onClick`. */
  events?: EventRecord[];
  interactable?: boolean;
  parts?: Part[];
}

/** Takes the button's own options out of those for its node. */
function split<T extends ButtonOptions>({ events = [], interactable = true, parts = [], ...fields }: T) {
  return { parts: [part(Button, { events, interactable }), ...parts], fields };
}

const kinds = {
  l: { width: 216, height: 101, font: 42 },
  m: { width: 162, height: 79, font: 32 },
  s: { width: 116, height: 61, font: 24 },
} as const;

export type ButtonHue = Exclude<Hue, "coral" | "navy">;

export interface TextButtonOptions extends ButtonOptions {
  /** Green goes on, yellow buys, blue moves about, red closes, grey declines, purple plays a video. */
  hue?: ButtonHue;
  /** Three heights. */
  kind?: keyof typeof kinds;
  width?: number;
  font?: number;
  /** A picture before the text, in the node "icon". */
  icon?: string;
  iconSize?: number;
  /** The name of the text's node. */
  textName?: string;
}

/** A button with a text (node "txt") and, if wanted, a picture (node "icon") before it. */
export function textButton(
  name: string,
  string: string,
  options: TextButtonOptions = {},
  children: SceneNode[] = [],
): SceneNode {
  const { hue = "green", kind = "m", width, font, icon, iconSize, textName = "txt", ...rest } = options;
  const { fields, parts } = split(rest);
  const usual = kinds[kind];
  const wide = width ?? usual.width;
  // The face lies over a thick lower edge and a shadow, so its middle is above the picture's.
  const y = usual.height * 0.08;
  const side = iconSize ?? usual.height * 0.56;
  const room = wide - usual.height * 0.5;
  const taken = icon ? side + 8 : 0;
  return node(
    name,
    { ...fields, size: [wide, usual.height] },
    [
      part(Sprite, { picture: kit(`btn-${hue}-${kind}-normal`) }),
      ...(icon ? [part(IconBesideText, { textName, room })] : []),
      ...parts,
    ],
    [
      ...(icon ? [picture("icon", icon, { y, box: [side, side] })] : []),
      text(textName, string, {
        x: taken / 2,
        y,
        size: [room - taken, usual.height * 0.7],
        font: font ?? usual.font,
        edge: hue,
      }),
      ...children,
    ],
  );
}

/** Gives a button of `textButton` another colour. */
export function paintButton(
  button: SceneNode,
  hue: ButtonHue,
  { kind = "s", textName = "txt" }: Pick<TextButtonOptions, "kind" | "textName"> = {},
): void {
  button.need(Sprite).picture = kit(`btn-${hue}-${kind}-normal`);
  paintEdge(button.get(textName), hue);
}

export type RoundKind =
  | "back"
  | "home"
  | "settings"
  | "refresh"
  | "next"
  | "pause"
  | "sound"
  | "info"
  | "plus"
  | "check"
  | "menu"
  | "lock"
  | "play"
  | "roll"
  | "again"
  | "close";

/** A round button with a sign. */
export function roundButton(
  name: string,
  kind: RoundKind,
  options: ButtonOptions = {},
  children: SceneNode[] = [],
): SceneNode {
  const { fields, parts } = split(options);
  return picture(name, kind === "close" ? "close" : `round-${kind}`, { ...fields, parts }, children);
}

/** Any picture as a button. */
export function pictureButton(
  name: string,
  key: string,
  options: ButtonOptions & { size?: [number, number] } = {},
  children: SceneNode[] = [],
): SceneNode {
  const { fields, parts } = split(options);
  return picture(name, key, { ...fields, parts }, children);
}

/** An area that can be pressed and shows nothing itself. */
export function touchArea(name: string, size: [number, number], options: ButtonOptions = {}): SceneNode {
  const { fields, parts } = split(options);
  return node(name, { ...fields, size }, parts);
}
