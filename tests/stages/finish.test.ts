/*
 * Plays the lesson and the first six stages with modest equipment, and expects winStage to report
 * a win for each.
 */
import { expect, it } from "vitest";
import { winStage } from "./winStage";

const PLAIN = [1001, 1001];
/** What new players have bought by then, about. */
const FIRST_CITY = [
  { stage: 10101, clawsID: PLAIN },
  { stage: 10102, clawsID: [1003, 1005, 1001, 1001] },
  { stage: 10103, clawsID: [1003, 1005, 1003, 1005, 1001] },
  { stage: 10104, clawsID: [1003, 1005, 1004, 1003, 1006] },
  { stage: 10105, clawsID: [1003, 1005, 1004, 1003, 1006, 1004] },
  { stage: 10106, clawsID: [1002, 1003, 1004, 1003, 1006, 1004] },
];

it("lets a new player win the lesson", async () => {
  // Without a user winStage starts from an empty storage, so the lesson is fought with what the
  // game itself gives.
  expect(await winStage(101)).toBe(true);
});

it.each(FIRST_CITY)("lets new players win stage $stage", async ({ stage, clawsID }) => {
  expect(await winStage(stage, { clawsID })).toBe(true);
});
