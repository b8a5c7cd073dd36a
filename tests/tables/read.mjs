import fs from "node:fs";
import { readJson } from "../../tools/tables/table.mjs";

/** A file below `assets/`, without its ending. */
export const read = (path) => readJson(new URL(`../../assets/${path}.json`, import.meta.url));

export const table = (name) => read(`res/json/${name}`);

/** The names of all tables. */
export const tables = fs
  .readdirSync(new URL("../../assets/res/json/", import.meta.url))
  .map((file) => file.slice(0, -".json".length));

export const byId = (rows) => new Map(rows.map((row) => [row.id, row]));

/** Gathers everything that is wrong, so that one run tells it all. */
export function faults() {
  const found = [];
  return { found, check: (ok, ...words) => ok || found.push(words.join(" ")) };
}
