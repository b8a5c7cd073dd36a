/*
 * Compares the generated picture and figure manifests with what the game will ask for.
 * `askedByTables` builds paths from the JSON tables, `askedByCode` collects whole names from the
 * sources, and each name must be a key of the manifest. The other tests check skeleton names, the
 * layout of the picture pages, and the parents and pictures of figure parts. Faults are gathered
 * in lists that are compared with an empty one, so a failure names every culprit at once.
 */
import { readdirSync, readFileSync } from "node:fs";
import { describe, expect, it } from "vitest";
import { ACTIVE_SKILLS } from "@/game/services/gameData";

type Place = [group: string, page: number, x: number, y: number, w: number, h: number, ...rest: number[]];
type Part = { name: string; slot?: string; parent?: string; picture?: string };
/**
 * A value of type `never` fits wherever another type is wanted, so columns can go into strings and
 * comparisons without casts. The price is that the compiler doesn't notice a wrong use of a
 * column.
 */
type Row = Record<string, never>;

/**
 * The path is resolved from this module's own place, two folders up, so the working directory
 * doesn't matter.
 */
const read = (path: string) => JSON.parse(readFileSync(new URL(`../../${path}`, import.meta.url), "utf8"));
const table = (name: string): Row[] => read(`assets/res/json/${name}.json`);
const manifest = read("generated/pictures.json") as {
  groups: Record<string, { pages: { width: number; height: number }[] }>;
  pictures: Record<string, Place>;
};
const figures = read("generated/figures.json") as Record<string, { parts: Part[] }>;

const PET = 7;
const FRAGMENTS = [10, 11];
const STRIPS = ["fars", "nears"] as const;

/** Paths that are built from the tables' columns. */
function askedByTables() {
  const asked: string[] = [];
  for (const { resType, res, dropParticle } of table("monster")) {
    if (dropParticle) asked.push(`gameRes/particle/${dropParticle}`);
    // The column decides what a monster is drawn with: 1 means a single picture, anything above 2
    // means three body pictures, and 2 means a skeleton, which has a test of its own below.
    if (resType === 1) asked.push(`gameRes/texture/monster/${res}`);
    if (resType > 2) for (const n of [1, 2, 3]) asked.push(`gameRes/texture/monster/${res}/body${n}`);
  }
  for (const { id, type, res } of table("prop")) {
    asked.push(`res/texture/shopProp/award_${res}`);
    if (type === PET) asked.push(`res/texture/pet/${id}`);
    // A fragment needs two pictures more than the award that every prop has: one in the `debris`
    // folder and one with the `debris_` prefix.
    if (FRAGMENTS.includes(type))
      asked.push(`res/texture/shopProp/debris/${res}`, `res/texture/shopProp/debris_${res}`);
  }
  for (const { id, type } of table("skinSkill"))
    if (ACTIVE_SKILLS.some((active) => active === type)) asked.push(`res/texture/gameUI/skillImg/${id}`);
  for (const { res } of table("gameProp")) asked.push(`gameRes/texture/prop/${res}`);
  for (const { res } of table("GamePower")) asked.push(`res/texture/shopProp/${res}`);
  for (const { icon } of table("ChargeShopsConfig")) asked.push(`res/texture/store/${icon}`);
  for (const { clips } of table("frameEffect"))
    for (const { urls } of clips as { urls: string[] }[]) asked.push(...urls.map((url) => `res/${url}`));
  // A row may lack either strip, and then it asks for nothing there.
  for (const row of table("bgConfig"))
    for (const strip of STRIPS)
      for (const { name } of (row[strip] ?? []) as { name: string }[])
        asked.push(`gameRes/texture/scene/${row["skin"]}/${name}`);
  for (const { customs } of table("customs"))
    for (const { url, cityName } of customs as { url: string; cityName: string }[])
      asked.push(`res/texture/homeUI/${url}`, `languages/texture/Chinese/${cityName}`);
  return asked;
}

/** Whole names of pictures that stand in the code. */
function askedByCode() {
  const root = new URL("../../src/", import.meta.url);
  const files = (readdirSync(root, { recursive: true }) as string[]).filter((file) => file.endsWith(".ts"));
  // Takes only names that fill a whole double-quoted string. One that ends in `/` or `_`, such as
  // "res/texture/shopProp/debris_", is the start of a name put together at run time and is left
  // out, as are template strings.
  const name = /"((?:res|gameRes|languages)\/(?:texture|particle|kit|screen)\/[^"]*[^"/_])"/g;
  return files.flatMap((file) =>
    [...readFileSync(new URL(file, root), "utf8").matchAll(name)].map((match) => match[1]!),
  );
}

describe("pictures", () => {
  it.each([
    ["tables", askedByTables],
    ["code", askedByCode],
  ])("has every picture that the %s ask for", (_, asked) => {
    // The set makes a picture that is asked for many times show up only once among the missing.
    expect([...new Set(asked())].filter((key) => !manifest.pictures[key])).toEqual([]);
  });

  it("has every skeleton that the tables ask for", () => {
    const asked = [
      ...table("monster").flatMap(({ resType, res }) => (resType === 2 ? [`monster/${res}/${res}`] : [])),
      ...table("claws").map(({ res }) => `claw/${res}/${res}`),
      ...table("pet").map(({ res }) => `pet/${res}/${res}`),
      ...table("effect").flatMap(({ type, url }) => (type === "sp" ? [(url as string).slice(9)] : [])),
    ];
    expect(asked.filter((path) => !figures[`skeleton/${path}`])).toEqual([]);
  });

  it("lays no picture over another or over the edge of its page", () => {
    const pages = new Map<string, Map<string, Place>>();
    for (const place of Object.values(manifest.pictures)) {
      const [group, page, x, y] = place;
      const key = `${group}-${page}`;
      if (!pages.has(key)) pages.set(key, new Map());
      // Keyed by the corner, so several names that share one place on a page count as one picture
      // and don't overlap themselves.
      pages.get(key)!.set(`${x} ${y}`, place);
    }
    const faults: string[] = [];
    for (const [key, places] of pages) {
      // Sorted by left edge, so the inner loop can stop at the first picture that starts at or
      // beyond the right edge of the current one. For one at x = 0 with a width of 10, a neighbour
      // at 9 is compared, and one at 10 ends the search.
      const list = [...places.values()].sort((a, b) => a[2] - b[2]);
      for (const [i, [group, page, x, y, w, h]] of list.entries()) {
        const { width, height } = manifest.groups[group]!.pages[page]!;
        if (x + w > width || y + h > height) faults.push(`${key}: ${x} ${y} leaves the page`);
        for (let j = i + 1; j < list.length && list[j]![2] < x + w; j++) {
          const [, , , top, , high] = list[j]!;
          // Both comparisons are strict, so pictures that only touch are no fault.
          if (top < y + h && y < top + high) faults.push(`${key}: ${x} ${y} overlaps`);
        }
      }
    }
    expect(faults).toEqual([]);
  });

  it("hangs every part of a figure on one that is there", () => {
    const faults = Object.entries(figures).flatMap(([key, { parts }]) => {
      // A parent may be given by a part's name or by its slot. Parts without a slot add undefined
      // to the set, which does no harm because an empty parent is never looked up.
      const names = new Set(parts.flatMap(({ name, slot }) => [name, slot]));
      return parts
        .filter(
          ({ parent, picture }) => (parent && !names.has(parent)) || (picture && !manifest.pictures[picture]),
        )
        .map((part) => `${key}/${part.name}`);
    });
    expect(faults).toEqual([]);
  });
});
