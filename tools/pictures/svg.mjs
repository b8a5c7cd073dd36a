// A small reader for the SVG files of art/: enough to find elements and to cut them out with what they refer to.

const TAG = /<!--[\s\S]*?-->|<\?[\s\S]*?\?>|<(\/?)([\w:-]+)((?:"[^"]*"|'[^']*'|[^>"'])*?)(\/?)>/g;

/**
 * @typedef {{ tag: string, open: string, start: number, end: number, parent?: Element, children: Element[] }} Element
 * @typedef {{ text: string, root: Element, ids: Map<string, Element> }} Drawing
 */

/** @returns {Drawing} */
export function parse(text) {
  const top = { tag: "", open: "", start: 0, end: text.length, children: [] };
  const ids = new Map();
  let at = top;
  for (const match of text.matchAll(TAG)) {
    const [all, closing, tag, , empty] = match;
    if (!tag) continue;
    const end = match.index + all.length;
    if (closing) {
      at.end = end;
      at = at.parent;
      continue;
    }
    const element = { tag, open: all, start: match.index, end, parent: at, children: [] };
    at.children.push(element);
    const id = attribute(element, "id");
    if (id && !ids.has(id)) ids.set(id, element);
    if (!empty) at = element;
  }
  return { text, root: top.children[0], ids };
}

/** @param {Element} element */
export const attribute = (element, name) => element.open.match(new RegExp(`\\s${name}="([^"]*)"`))?.[1];

/** The numbers of an attribute such as `data-pivot="3 -12.5"`. */
export const numbers = (text) =>
  (text ?? "")
    .split(/[\s,]+/)
    .filter(Boolean)
    .map(Number);

/** @param {Drawing} drawing @param {Element} element */
export const source = (drawing, element) => drawing.text.slice(element.start, element.end);

/** The element's text without its descendants for which `drop` says so. */
export function sourceWithout(drawing, element, drop) {
  let text = "";
  let from = element.start;
  const visit = (one) => {
    if (!drop(one)) return one.children.forEach(visit);
    text += drawing.text.slice(from, one.start);
    from = one.end;
  };
  element.children.forEach(visit);
  return text + drawing.text.slice(from, element.end);
}

const REFERENCE = /(?:url\(#|href="#)([^")]+)/g;

/** The definitions that a piece of the drawing needs, so that a change elsewhere in the file leaves it alone. */
export function definitions(drawing, text) {
  const needed = new Map();
  const collect = (piece) => {
    for (const [, id] of piece.matchAll(REFERENCE)) {
      const element = drawing.ids.get(id);
      if (!element || needed.has(element)) continue;
      const body = source(drawing, element);
      needed.set(element, body);
      collect(body);
    }
  };
  collect(text);
  // A definition inside another needed one is already there.
  const inside = (element) => {
    for (let one = element.parent; one; one = one.parent) if (needed.has(one)) return true;
    return false;
  };
  return [...needed]
    .filter(([element]) => !inside(element))
    .map(([, body]) => body)
    .join("");
}

/** Ids of their own for a piece, so that two drawings can stand in one. */
export const renameIds = (text, mark) =>
  text
    .replace(/\bid="([^"]+)"/g, `id="${mark}$1"`)
    .replace(/url\(#([^)]+)\)/g, `url(#${mark}$1)`)
    .replace(/href="#([^"]+)"/g, `href="#${mark}$1"`);
