/*
 * Runs the default export of each neighbouring check module as a test that passes when the
 * returned list of faults is empty.
 */
import { expect, test } from "vitest";

const checks = import.meta.glob<() => string[]>(["./*.mjs", "!./read.mjs"], {
  eager: true,
  import: "default",
});

test.each(Object.entries(checks))("%s finds nothing wrong", (_file, check) => {
  expect(check()).toEqual([]);
});
