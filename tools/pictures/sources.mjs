// Turns what names.mjs says of a picture into something to draw.
import fs from "node:fs";
import path from "node:path";
import { wholeFigure } from "./figures.mjs";
import { attribute, numbers, parse, renameIds } from "./svg.mjs";

/**
 * Pixels for each design unit, before the drawing's scale; draw in worker.mjs multiplies the two.
 */
const DENSITY = 2;
const SIDE = 128;
const EDGE = 4;
const OUTLINES = {
  green: "#1B6B31",
  yellow: "#9C5200",
  blue: "#0E4A7B",
  coral: "#97262C",
  navy: "#17304D",
  grey: "#4C6078",
};

export function reader(svg) {
  const read = (file) => fs.readFileSync(path.join(svg, `${file}.svg`), "utf8");
  const inside = (text) =>
    text.slice(text.indexOf(">", text.indexOf("<svg")) + 1, text.lastIndexOf("</svg>"));

  /** A whole file; its width says how large its drawing is shown. */
  function file({ file, density = DENSITY, tile }) {
    const text = read(file);
    const root = parse(text).root;
    const box = numbers(attribute(root, "viewBox"));
    // A width of 64 over a viewBox 128 wide gives 0.5; without a width the scale is 1.
    const scale = Number(attribute(root, "width") ?? box[2]) / box[2];
    return { body: inside(text), box, scale, density, whole: Boolean(tile), bleed: tile ? 2 : 0 };
  }

  function figure({ figure, look, part, density = DENSITY }) {
    const text = read(`figures/${figure}`);
    return { body: wholeFigure(text, { look, part }), density, bleed: 0 };
  }

  /** Fitted by what is really painted, since figures keep room for their other looks. */
  function portrait({ portrait, frame, look, without, side = SIDE }) {
    // The mark keeps the figure's ids apart from those of the frame, as both end up in one SVG.
    const body = renameIds(wholeFigure(read(`figures/${portrait}`), { look, without }), "f-");
    if (!frame)
      return {
        body,
        fit: { room: [EDGE, EDGE, side - 2 * EDGE, side - 2 * EDGE], before: "", after: "" },
        box: [0, 0, side, side],
        density: DENSITY,
        bleed: 0,
      };
    // The frame's own box, scale and density hold here, so side has no effect.
    const { body: drawing, ...rest } = file({ file: `icons/${frame}` });
    const [tag, room] = drawing.match(/<g id="picture"[^>]*data-box="([^"]*)"[^>]*>/);
    // The figure goes in right after the opening tag, so whatever the group already holds is
    // painted over it.
    const at = drawing.indexOf(tag) + tag.length;
    return {
      ...rest,
      body,
      fit: { room: numbers(room), before: drawing.slice(0, at), after: drawing.slice(at) },
    };
  }

  /** White letters with a thick outline; Chinese in its own font, all else in the other. */
  function text({ text, size, hue }) {
    const runs = text
      .match(/[\u3000-\uffef]+|[^\u3000-\uffef]+/g)
      .map((run) =>
        run > "\u3000"
          ? `<tspan font-family="ZCOOL KuaiLe">${run}</tspan>`
          : `<tspan font-family="Baloo 2" font-weight="800">${run}</tspan>`,
      );
    const edge = OUTLINES[hue];
    // The stroke is centred on the letter's edge and the fill covers its inner half: at size 100
    // it is 17 wide and 8.5 show.
    const outline = `stroke="${edge}" stroke-width="${size * 0.17}" stroke-linejoin="round" paint-order="stroke"`;
    const line = (dy, fill) =>
      `<text xml:space="preserve" y="${dy}" font-size="${size}" fill="${fill}" ${outline}>${runs.join("")}</text>`;
    // The first line, wholly in the edge colour and 7 lower at size 100, shows below the white one
    // as a rim.
    return { body: line(size * 0.07, edge) + line(0, "#fff"), density: DENSITY, bleed: 0 };
  }

  return (wish) => {
    if (typeof wish === "string") return file({ file: wish });
    if (wish.file) return file(wish);
    if (wish.figure) return figure(wish);
    if (wish.portrait) return portrait(wish);
    if (wish.text) return text(wish);
    // An empty text is falsy and ends here too, so text finds at least one run to map.
    throw new Error("nobody knows how to draw this");
  };
}
