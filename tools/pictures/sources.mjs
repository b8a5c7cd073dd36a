// Turns what names.mjs says of a picture into something to draw.
import fs from "node:fs";
import path from "node:path";
import { wholeFigure } from "./figures.mjs";
import { attribute, numbers, parse } from "./svg.mjs";

const DENSITY = 2;
const SIDE = 128;
const EDGE = 4;

export function reader(art) {
  const read = (file) => fs.readFileSync(path.join(art, `${file}.svg`), "utf8");
  const inside = (text) => text.slice(text.indexOf(">", text.indexOf("<svg")) + 1, text.lastIndexOf("</svg>"));

  /** A whole file; its width says how large its drawing is shown. */
  function file({ file, density = DENSITY, tile }) {
    const text = read(file);
    const root = parse(text).root;
    const box = numbers(attribute(root, "viewBox"));
    const scale = Number(attribute(root, "width") ?? box[2]) / box[2];
    return { body: inside(text), box, scale, density, whole: Boolean(tile), bleed: tile ? 2 : 0 };
  }

  function figure({ figure, look, part, density = DENSITY }) {
    const text = read(`figures/${figure}`);
    return { body: wholeFigure(text, look ? [look] : [], part), density, bleed: 0 };
  }

  /** Fitted by what is really painted, since figures keep room for their other looks. */
  function portrait({ portrait, frame }) {
    const body = wholeFigure(read(`figures/${portrait}`));
    if (!frame)
      return {
        body,
        fit: { room: [EDGE, EDGE, SIDE - 2 * EDGE, SIDE - 2 * EDGE], before: "", after: "" },
        box: [0, 0, SIDE, SIDE],
        density: DENSITY,
        bleed: 0,
      };
    const { body: drawing, ...rest } = file({ file: `icons/${frame}` });
    const [tag, room] = drawing.match(/<g id="picture"[^>]*data-box="([^"]*)"[^>]*>/);
    const at = drawing.indexOf(tag) + tag.length;
    return { ...rest, body, fit: { room: numbers(room), before: drawing.slice(0, at), after: drawing.slice(at) } };
  }

  return (wish) => {
    if (typeof wish === "string") return file({ file: wish });
    if (wish.file) return file(wish);
    if (wish.figure) return figure(wish);
    if (wish.portrait) return portrait(wish);
    if (wish.body) return { density: DENSITY, bleed: 0, ...wish };
    throw new Error("nobody knows how to draw this");
  };
}
