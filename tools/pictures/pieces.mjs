// Cuts the interface kit and the screens into pieces.
import { attribute, definitions, numbers, parse, sourceWithout } from "./svg.mjs";

const isSample = (element) => attribute(element, "data-sample") !== undefined;

function piece(drawing, body, rest) {
  return { body: `<defs>${definitions(drawing, body)}</defs>${body}`, ...rest };
}

/** Every piece of the kit by its id, drawn round its own 0,0 and without example contents. */
export function* cutKit(text) {
  const drawing = parse(text);
  const seen = new Set();
  const visit = function* (element) {
    const id = attribute(element, "id");
    if (id && !seen.has(id)) {
      seen.add(id);
      const nested = (inner) => isSample(inner) || /-(fill|knob)$/.test(attribute(inner, "id") ?? "");
      const body = sourceWithout(drawing, element, nested).replace(/translate\([^)]*\)/, "");
      const box = attribute(element, "data-box");
      const slice = attribute(element, "data-slice");
      yield [id, piece(drawing, body, box && { box: numbers(box), whole: true, slice: numbers(slice) })];
    }
    for (const child of element.children)
      if (/-(fill|knob)$/.test(attribute(child, "id") ?? "")) yield* visit(child);
  };
  for (const element of drawing.ids.get("parts").children) yield* visit(element);
}

/**
 * Pieces of a screen where they stand on it.
 * @param {Record<string, { ids?: string[], without?: string[], box?: number[], density?: number }>} pieces
 */
export function* cutScreen(text, pieces) {
  const drawing = parse(text);
  for (const [name, { ids = [name], without = [], ...rest }] of Object.entries(pieces)) {
    const drop = (element) =>
      isSample(element) || without.includes(attribute(element, "id")) || without.includes(element.tag);
    const body = ids
      .map((id) => {
        const element = drawing.ids.get(id);
        if (!element) throw new Error(`no "${id}" for ${name}`);
        let own = sourceWithout(drawing, element, drop);
        for (let one = element.parent; one.tag === "g"; one = one.parent) own = `${one.open}${own}</g>`;
        return own;
      })
      .join("");
    yield [name, piece(drawing, body, rest)];
  }
}
