import fs from "node:fs";
import { faults, table } from "./read.mjs";

const kindOf = (value) => (Array.isArray(value) ? "list" : typeof value);

/** Each value with the path to its column. */
function* values(value, path) {
  if (value === null) return;
  yield [path, kindOf(value)];
  if (typeof value !== "object") return;
  const isList = Array.isArray(value);
  for (const [field, inner] of Object.entries(value))
    yield* values(inner, isList ? `${path}[]` : `${path}.${field}`);
}

/** A column holds one kind of value: a number written as text would only be noticed in the battle. Answers what is wrong. */
export default function kindFaults() {
  const { found, check } = faults();
  for (const file of fs.readdirSync(new URL("../../assets/res/json/", import.meta.url))) {
    const name = file.slice(0, -".json".length);
    const columns = {};
    for (const row of table(name))
      for (const [path, kind] of values(row, name)) ((columns[path] ??= {})[kind] ??= new Set()).add(row.id);
    for (const [path, kinds] of Object.entries(columns)) {
      const [[rare, rows], ...usual] = Object.entries(kinds).sort(([, a], [, b]) => a.size - b.size);
      check(
        !usual.length,
        path,
        "is a",
        rare,
        "in row",
        [...rows].join(),
        "but a",
        usual[0]?.[0],
        "elsewhere",
      );
    }
  }
  return found;
}
