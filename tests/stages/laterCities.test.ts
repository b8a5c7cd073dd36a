/*
 * Makes one test for each later stage of both level tables, played with one strong set of
 * equipment.
 */
import { expect, it } from "vitest";
import level from "../../assets/res/json/level.json";
import shared from "../../assets/res/json/MultiLevel.json";
import { winStage } from "./winStage";

const BEYOND_FIRST_CITY = 10200;
/**
 * The comparison is strict, so 101 and 10101 to 10106 drop out and 10201 would be kept.
 */
const stages = [...level, ...shared].map(({ id }) => id).filter((id) => id > BEYOND_FIRST_CITY);

/** Much of the best: something against every kind of foe. */
const strong = {
  clawsID: [1014, 1021, 1012, 1019, 1014, 1009, 1021, 1022, 1014, 1021, 1012, 1019, 1014, 1009, 1023, 1016],
  hp: 7,
  maxHp: 7,
  helmetID: 110001,
  helmetHp: 5,
};

it.each(stages)("lets strong players win stage %i", async (stage) => {
  expect(await winStage(stage, strong)).toBe(true);
});
