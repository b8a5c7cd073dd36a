// Cuts a figure file into its parts: every group at the top is one picture and one joint.
import { attribute, definitions, numbers, parse, source } from "./svg.mjs";

/** @returns what the skeletons need to know of the figure, and the drawings of its parts by name */
export function cutFigure(text) {
  const drawing = parse(text);
  const drawings = new Map();
  const parts = drawing.root.children
    .filter((element) => element.tag === "g")
    .map((group) => {
      const name = attribute(group, "id");
      const body = source(drawing, group);
      if (/<(path|rect|circle|ellipse|polygon|line|use|image|text)\b/.test(body))
        drawings.set(name, `<defs>${definitions(drawing, body)}</defs>${body}`);
      return {
        name,
        slot: attribute(group, "data-slot"),
        parent: attribute(group, "data-parent"),
        pivot: attribute(group, "data-pivot") ? numbers(attribute(group, "data-pivot")) : [0, 0],
        look: attribute(group, "data-look"),
        without: attribute(group, "data-without"),
      };
    });
  return { size: numbers(attribute(drawing.root, "viewBox")).slice(2), parts, drawings };
}

/**
 * The figure as it stands, as one drawing.
 * @param {{ look?: string, part?: string, without?: string }} [choice] another look, only one part, all but one part
 */
export function wholeFigure(text, { look, part, without } = {}) {
  const looks = look ? [look] : [];
  const drawing = parse(text);
  const groups = drawing.root.children.filter((element) => element.tag === "g");
  const slot = (group) => attribute(group, "data-slot") ?? attribute(group, "id");
  const shown = (group) => looks.includes(attribute(group, "data-look"));
  const replaced = new Set(groups.filter(shown).map(slot));
  const hidden = (group) => {
    const id = attribute(group, "id");
    if ((part && part !== id) || without === id) return true;
    const own = attribute(group, "data-look");
    const absent = attribute(group, "data-without")?.split(/\s+/) ?? [];
    return own
      ? !looks.includes(own)
      : replaced.has(slot(group)) || absent.some((one) => looks.includes(one));
  };
  const body = groups
    .filter((group) => !hidden(group))
    .map((group) => source(drawing, group))
    .join("");
  return `<defs>${definitions(drawing, body)}</defs>${body}`;
}
