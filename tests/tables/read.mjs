import { readJson } from "../../tools/tables/table.mjs";

/** A file below `assets/`, without its ending. */
export const read = (path) => readJson(new URL(`../../assets/${path}.json`, import.meta.url));

export const table = (name) => read(`res/json/${name}`);

export const byId = (rows) => new Map(rows.map((row) => [row.id, row]));

/** Gathers everything that is wrong, so that one run tells it all. */
export function faults() {
  const found = [];
  return { found, check: (ok, ...words) => ok || found.push(words.join(" ")) };
}
