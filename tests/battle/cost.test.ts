/*
 * Measures the processor time of a battle's steps in milliseconds and the heap that remains after
 * battles in megabytes. The first test puts a timer around the world's update, and the second
 * plays, leaves and collects garbage in turn.
 */
import { setFlagsFromString } from "node:v8";
import { runInNewContext } from "node:vm";
import { expect, it } from "vitest";
import { changes } from "@/engine/core/changes";
import type { BattleView } from "@/game/battle/BattleView";
import { type HeadlessGame, startGame } from "@/testing/headless";
import { openBattle } from "@/testing/openBattle";
import { playStage } from "@/testing/playStage";
import { savedGame } from "@/testing/savedGame";

setFlagsFromString("--expose-gc");
/**
 * The flag affects contexts made after it is set, so gc is fetched from a new one.
 */
const collectGarbage = runInNewContext("gc") as () => void;

async function leave({ vq, run }: HeadlessGame): Promise<void> {
  await run(1);
  vq.event.trigger(vq.event.events.Game_BackHome);
  // Object.keys makes a list of its own, so closing a view can't disturb the loop.
  for (const path of Object.keys(vq.ui.uiList)) vq.ui.closeUI(path);
  await run(0.1);
  // Nobody draws here, and so nobody asks what has changed.
  changes.take();
}

it("steps a crowded battle in far less than a frame", async () => {
  const game = await startGame({
    screens: false,
    storage: savedGame({ UserData: { clawsID: [...Array(8)].map((_, i) => 1001 + i) } }),
  });
  game.GameManager.gmManager.isOpenInvincible = true;
  await openBattle(game, 10406);
  const { ecs } = game.vq.ui.uiList[game.vq.ui.views.battle] as BattleView;
  const update = ecs.update.bind(ecs);
  const times: number[] = [];
  ecs.update = (dt) => {
    // The processor's time, since other work on the machine must not count.
    const start = process.cpuUsage();
    update(dt);
    const { user, system } = process.cpuUsage(start);
    // cpuUsage counts in microseconds.
    times.push((user + system) / 1000);
  };
  await game.run(120);
  // The first 600 steps are left out as warming up. Without the comparator, sort would order the
  // numbers as text.
  const sorted = times.slice(600).sort((a, b) => a - b);
  const share = (part: number) => sorted[Math.floor(sorted.length * part)];
  expect(share(0.5)).toBeLessThan(1);
  expect(share(0.99)).toBeLessThan(3);
});

it("needs no more memory after ten battles in a row", async () => {
  const game = await startGame({ screens: false, storage: savedGame() });
  const sizes: number[] = [];
  for (let battle = 0; battle < 15; battle++) {
    await playStage(game, [10101, 10104, 10102][battle % 3], 90);
    await leave(game);
    collectGarbage();
    sizes.push(process.memoryUsage().heapUsed / 1e6);
  }
  // Compares the fifth battle with the fifteenth, so that whatever is loaded once and kept doesn't
  // count as growth.
  expect(sizes.at(-1)! - sizes[4]).toBeLessThan(2);
});
