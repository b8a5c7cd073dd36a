/*
 * Measures the script time of a heavy battle in the game's own page, reached through globals.
 * measureBattle prepares the player and the pools, lets enter time the battle's first frames,
 * steps 1200 frames on and then samples 300 with counters around the world's update and WebGL's
 * drawElements. The sprite count found there is given to bare, whose result stands beside the
 * others for comparison.
 */
import type { BattleView } from "@/game/battle/BattleView";
import type { GameManager as Manager } from "@/game/services/GameManager";
import type { HeadlessGame } from "@/testing/headless";
import { loadPools } from "@/testing/loadPools";
import type { vq as Framework } from "@/vq/scripts/vq";
import { bare } from "./scenes";

const BUSY = 10406;
/** Frames of a battle's beginning. */
const BEGINNING = 180;
const CLAWS = [1001, 1002, 1003, 1004, 1005, 1006, 1007, 1008];

interface Console {
  vq: typeof Framework;
  GameManager: typeof Manager;
  kelvask: { hold(): void; step(count?: number): Promise<void>; advance(dt: number): void };
}

/**
 * Sorts the given list in place. For an even count it takes the upper of the two middle values,
 * such as index 150 of 300.
 */
const middle = (times: number[]) => times.sort((a, b) => a - b)[times.length >> 1]!;

/** Goes through the loading screen into a stage, and answers the longest frame of the battle's beginning. */
async function enter(stageId: number): Promise<number> {
  const { vq, GameManager, kelvask } = globalThis as unknown as Console;
  const { customManager } = GameManager;
  const { max, min } = customManager.multiSwitchByLevel(stageId);
  customManager.curCustomLevel = max;
  customManager.curLittleLevel = min - 1;
  const { views } = vq.ui;
  vq.ui.openUI(views.loading, undefined, undefined, stageId);
  let longest = 0;
  // Loading frames move the game on but don't count. The check comes after the step, so the frame
  // in which the battle first shows is measured too.
  for (let left = BEGINNING; left > 0; ) {
    await new Promise(requestAnimationFrame);
    const start = performance.now();
    kelvask.advance(1 / 60);
    if (!vq.ui.isShowing(views.battle)) continue;
    longest = Math.max(longest, performance.now() - start);
    left--;
  }
  return longest;
}

/** Draws the busiest stage in the game's own page; script times of a frame in milliseconds. */
export async function measureBattle(): Promise<
  Record<"longest" | "frame" | "world" | "bare" | "sprites" | "draws", number>
> {
  const { vq, GameManager, kelvask } = globalThis as unknown as Console;
  kelvask.hold();
  const until = async (isTrue: () => unknown) => {
    // Gives up after 3000 steps, and the error then quotes the condition's source.
    for (let left = 3000; !isTrue(); left--) {
      if (!left) throw new Error(`Still not so: ${isTrue}`);
      await kelvask.step();
    }
  };
  await until(() => vq.isStart);
  if (!GameManager.userManager) {
    let ready = false;
    vq.loadBundle("res", () =>
      vq.loadBundle("otherRes", async () => {
        GameManager.init();
        await GameManager.dataManager.loadConf();
        ready = true;
      }),
    );
    // loadBundle isn't awaited here, so the flag tells when both bundles and the tables are there.
    await until(() => ready);
  }
  const { UserData } = GameManager.userManager;
  for (const guide of Object.keys(UserData.guides))
    (UserData.guides as Record<string, boolean>)[guide] = true;
  UserData.clawsID = CLAWS;
  // The battle must last for 180 + 1200 + 300 frames, 28 seconds of play, so a defeat must not end
  // it.
  GameManager.gmManager.isOpenInvincible = true;
  for (const path of Object.keys(vq.ui.uiList)) vq.ui.closeUI(path);
  await loadPools({ GameManager, until } as unknown as HeadlessGame);
  const longest = await enter(BUSY);
  await kelvask.step(1200);

  const { ecs } = vq.ui.uiList[vq.ui.views.battle] as BattleView;
  const world: number[] = [];
  // Bound because the wrapper calls it without its object.
  const update = ecs.update.bind(ecs);
  ecs.update = (dt) => {
    const start = performance.now();
    update(dt);
    world.push(performance.now() - start);
  };
  const { drawElements } = WebGL2RenderingContext.prototype;
  let draws = 0;
  let corners = 0;
  WebGL2RenderingContext.prototype.drawElements = function (mode, count, type, offset) {
    draws++;
    corners += count;
    drawElements.call(this, mode, count, type, offset);
  };
  const frames: number[] = [];
  for (let i = 0; i < 300; i++) {
    await new Promise(requestAnimationFrame);
    const start = performance.now();
    kelvask.advance(1 / 60);
    frames.push(performance.now() - start);
  }
  // Put back before bare draws, so that its calls don't pass through the counter.
  WebGL2RenderingContext.prototype.drawElements = drawElements;
  // A sprite is two triangles, six indices: 540000 of them in 300 frames would be 300 sprites a
  // frame.
  const sprites = Math.round(corners / 6 / frames.length);
  return {
    longest,
    frame: middle(frames),
    world: middle(world),
    bare: await bare(sprites, sprites),
    sprites,
    draws: Math.round(draws / frames.length),
  };
}
