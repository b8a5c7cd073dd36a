import fs from "node:fs";

const tables = new Map<string, Map<number, never>>();

/** A shipped table by row id, for worlds that run without the game around them. */
export function getConf(name: string): Map<number, never> {
  if (!tables.has(name)) {
    const rows: { id: number }[] = JSON.parse(fs.readFileSync(`assets/res/json/${name}.json`, "utf8"));
    tables.set(name, new Map(rows.map((row) => [row.id, row as never])));
  }
  return tables.get(name)!;
}
