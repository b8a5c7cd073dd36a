import { byId, faults, table, tables } from "./read.mjs";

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

/**
 * A table has rows with ids of their own, and a column holds one kind of value: a number written as text would only be
 * noticed in the battle. Answers what is wrong.
 */
export default function tableFaults() {
  const { found, check } = faults();
  for (const name of tables) {
    const rows = table(name);
    check(rows.length > 0, name, "is empty");
    check(byId(rows).size === rows.length, name, "uses an id twice");
    const columns = {};
    for (const row of rows)
      for (const [path, kind] of values(row, name)) ((columns[path] ??= {})[kind] ??= new Set()).add(row.id);
    for (const [path, kinds] of Object.entries(columns)) {
      const [[rare, ids], ...usual] = Object.entries(kinds).sort(([, a], [, b]) => a.size - b.size);
      check(
        !usual.length,
        path,
        "is a",
        rare,
        "in row",
        [...ids].join(),
        "but a",
        usual[0]?.[0],
        "elsewhere",
      );
    }
  }
  return found;
}
