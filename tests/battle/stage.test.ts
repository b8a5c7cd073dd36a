/*
 * Follows a battle's stage from its parts and drops to its end, its payment and the way out, and
 * then checks the movement of octopus and camera. A new game starts before each test, and open
 * sets the battle and the control system that the tests steer and read. Much is done by calling
 * systems or triggering events directly, which makes situations that are rare in play, such as
 * winning and dying in one step, easy to repeat. Coins are first counted by the control system and
 * reach the user's data only after the stage is decided.
 */
import { beforeEach, describe, expect, it, vi } from "vitest";
import type { BattleView } from "@/game/battle/BattleView";
import { ECSEvents } from "@/game/battle/ecs";
import { localPlayer } from "@/game/battle/localPlayer";
import { Hurt } from "@/game/battle/objects";
import type { GameResultData } from "@/game/battle/records";
import { GameControlSystem } from "@/game/battle/systems/GameControlSystem";
import { MonsterSystem } from "@/game/monsters/systems/MonsterSystem";
import { type HeadlessGame, startGame } from "@/testing/headless";
import { openBattle } from "@/testing/openBattle";
import { savedGame } from "@/testing/savedGame";

let game: HeadlessGame;
let battle: BattleView;
let control: GameControlSystem;

async function open(stageId: number): Promise<void> {
  await openBattle(game, stageId);
  // Tests that start a game of their own or open a second stage need this again, or both variables
  // would still belong to the earlier battle.
  battle = game.vq.ui.uiList[game.vq.ui.views.battle] as BattleView;
  control = battle.ecs.systems.get(GameControlSystem);
}

/** Brings monsters of one kind and kills them. */
function kill(id: number, count: number): void {
  const monsters = battle.ecs.systems.get(MonsterSystem);
  for (let i = 0; i < count; i++) {
    const monster = monsters.createMonster(id, { x: 300, y: 0 })!;
    // The 0 stands for a death by killing. The test about escapes passes 1 instead.
    monsters.onDie(monster.entityID, 0, "player");
  }
}

const user = () => game.GameManager.userManager.UserData;

beforeEach(async () => {
  game = await startGame({ screens: false, storage: savedGame() });
});

describe("the course of a stage", () => {
  it("opens part after part as their targets are met, in any order of kills", async () => {
    await open(10101);
    const starts: number[] = [];
    // The third argument of the event is where the new part starts, and the second start is twice
    // the first: 1977 and 3954.
    const spy = { handler: (...args: unknown[]) => starts.push(args[2] as number), target: null };
    control.events.set(ECSEvents.INIT_PART, spy);
    // Three of 1016 finish the first part. The next two parts also need one of 1013, which comes
    // first in one and last in the other, and order makes no difference.
    kill(1016, 3);
    expect(starts).toEqual([1977]);
    kill(1013, 1);
    kill(1016, 2);
    expect(starts).toEqual([1977, 3954]);
    kill(1016, 3);
    expect(control.gameIsOver).toBe(false);
    kill(1013, 1);
    expect(control.gameIsOver).toBe(true);
  });

  it("pays a won stage, and the coins of the map before", async () => {
    await open(10101);
    // Eight kills are entered by hand, since the prize depends on them.
    control.killMonsterCount.set(1016, 8);
    control.countCoin = 15;
    const gold = user().coin;
    battle.triggerEcsEvent(ECSEvents.Game_Result);
    // The end is carried out only after a delay of some seconds, so the result isn't there right
    // after the event.
    await game.run(3.2);
    expect(control.result).toMatchObject({ status: 1, goldCount: 289, shellCount: 5 });
    // Only the 15 coins of the map are paid here. The 289 of the result are left to the result
    // screen.
    expect(user().coin).toBe(gold + 15);
  });

  it("ends once, and leaves a heart, though the last target and the octopus fall in the same step", async () => {
    await open(10101);
    const results: GameResultData[] = [];
    game.vq.event.add(game.vq.event.events.Game_GameOver, results, (result) => results.push(result));
    control.countCoin = 15;
    const gold = user().coin;
    battle.triggerEcsEvent(ECSEvents.Game_Result);
    // Takes the last heart and then reports the death, both after the victory but before another
    // step. The first decision stands, and one heart is given back.
    battle.triggerEcsEvent(ECSEvents.RENDER_HP_PLAYER, user().playerID, 0, 3);
    battle.triggerEcsEvent(ECSEvents.RENDER_DIE_PLAYER, localPlayer(battle.ecs)!, new Hurt("", 1));
    await game.run(5);
    expect(results.map((result) => result.status)).toEqual([1]);
    expect(user().hp).toBe(1);
    expect(user().coin).toBe(gold + 15);
  });

  it("stops dropping coins at the stage's limit, but not those of bosses", async () => {
    await open(10101);
    // A plain object with the fields needed for a drop is enough, so no monster has to be made.
    const source = { drop: { type: 1, count: 5, r: 100 }, pos: { x: 0, y: 0 }, isBoos: false };
    // Eight drops of 5 would make 40, but the count stops at 30. The boss's 50 come on top all the
    // same and make 80.
    for (let i = 0; i < 8; i++) control.monsterDorp(source, 5);
    expect(control.countCoin).toBe(30);
    control.monsterDorp({ ...source, isBoos: true }, 50);
    expect(control.countCoin).toBe(80);
  });

  it("pays a coin carrier's offer by its answer, and goes on when the video is closed early", async () => {
    let watches = false;
    game = await startGame({
      screens: false,
      storage: savedGame(),
      // Looks at the variable when a video is asked for, so changing it later decides how the
      // following videos end.
      video: (_placement, earned, closed) => (watches ? earned() : closed?.()),
    });
    await open(10105);
    const { ui } = game.vq;
    const monsters = battle.ecs.systems.get(MonsterSystem);
    const answer = async (choice: "confirmFunc" | "cancelFunc", killer = user().playerID) => {
      // Answers dialogs at once instead of opening them: the countdown by its last argument, the
      // offer by the chosen function in its data.
      const dialogs = vi.spyOn(ui, "openUI").mockImplementation((path, _opened, _unused, data, then) => {
        const reply = path === ui.views.waitTime ? then : (data as Record<typeof choice, () => void>)[choice];
        (reply as () => void)();
      });
      // Starts from zero, so that the number returned belongs to this answer alone.
      control.countCoin = 0;
      const monster = monsters.createMonster(1012, { x: 300, y: 0 }, false, false, true)!;
      monsters.onDie(monster.entityID, 0, killer);
      // The offer comes within this step, so the replaced openUI must stay in place until it is
      // over.
      await game.step();
      dialogs.mockRestore();
      expect(battle.isGamePause).toBe(false);
      return control.countCoin;
    };
    // A video closed early pays nothing, a refusal at least 88 and a video watched to its end at
    // least 888. A kill by another player brings this one nothing.
    expect(await answer("confirmFunc")).toBe(0);
    expect(await answer("cancelFunc")).toBeGreaterThanOrEqual(88);
    watches = true;
    expect(await answer("confirmFunc")).toBeGreaterThanOrEqual(888);
    expect(await answer("confirmFunc", "player2ID")).toBe(0);
  });

  it("offers no coins once the stage is over, and pays late ones at once", async () => {
    await open(10101);
    const monster = battle.ecs.systems
      .get(MonsterSystem)
      .createMonster(1012, { x: 300, y: 0 }, false, false, true)!;
    const gold = user().coin;
    battle.ecs.systems.get(MonsterSystem).onDie(monster.entityID, 0, user().playerID);
    // The stage is decided before the offer could open. The dialog then stays away, and its coins
    // are paid without a question.
    battle.triggerEcsEvent(ECSEvents.Game_Result);
    await game.run(3.2);
    expect(game.vq.ui.isShowing(game.vq.ui.views.useTipView)).toBe(false);
    const paid = user().coin;
    expect(paid).toBeGreaterThan(gold);
    // After the end nobody collects the count any more, so a late drop goes straight to the user's
    // coins.
    control.monsterDorp({ drop: { type: 1, count: 5, r: 100 }, pos: { x: 0, y: 0 }, isBoos: false }, 7);
    expect(user().coin).toBe(paid + 7);
  });

  it("pays an offer whose video ends after the stage without a countdown over the result", async () => {
    const videos: (() => void)[] = [];
    game = await startGame({
      screens: false,
      storage: savedGame(),
      // Holds back the reward, so that the video can end after the stage has.
      video: (_placement, earned) => videos.push(earned),
    });
    await open(10101);
    const { ui } = game.vq;
    const monsters = battle.ecs.systems.get(MonsterSystem);
    const monster = monsters.createMonster(1012, { x: 300, y: 0 }, false, false, true)!;
    monsters.onDie(monster.entityID, 0, user().playerID);
    await game.until(() => ui.isShowing(ui.views.useTipView));
    await game.run(0.5);
    // The player agrees while the stage still runs, but the reward arrives when the result screen
    // is already open. It must be paid without the countdown that otherwise leads back into the
    // battle.
    await game.touch("useTipView/view/panel/btnBox/btn_confirm");
    battle.triggerEcsEvent(ECSEvents.Game_Result);
    await game.until(() => ui.isShowing(ui.views.gameResult));
    const gold = user().coin;
    videos[0]();
    await game.run(1);
    expect(ui.isShowing(ui.views.waitTime)).toBe(false);
    expect(user().coin).toBeGreaterThanOrEqual(gold + 888);
  });

  it("counts what escapes and drops nothing for it", async () => {
    await open(10101);
    const monsters = battle.ecs.systems.get(MonsterSystem);
    // Thirty carriers make it likely that a drop left to chance would show up.
    for (let i = 0; i < 30; i++) {
      const monster = monsters.createMonster(1012, { x: 300, y: 0 })!;
      monsters.onDie(monster.entityID, 1, "");
    }
    expect(control.killMonsterCount.get(1012)).toBe(30);
    expect(control.countCoin).toBe(0);
  });
});

describe("leaving", () => {
  it("makes a pending end harmless, and the next battle begins clean", async () => {
    await open(10101);
    const gold = user().coin;
    control.countCoin = 15;
    control.gameOver(1);
    // One second is too short for the delayed end, so the player leaves while it is still pending.
    await game.run(1);
    game.vq.event.trigger(game.vq.event.events.Game_BackHome);
    game.vq.ui.closeUI(game.vq.ui.views.battle);
    expect(battle.ecs.entities.entitiesByID.size).toBe(0);
    // Together with the second before, this is longer than the 3.2 seconds after which other tests
    // find the coins paid. The 15 coins must be lost with the battle left behind.
    await game.run(4);
    expect(user().coin).toBe(gold);
    await open(10102);
    await game.run(5);
    // Had the old end reached the new battle, the octopus might not have run in or the battle
    // might stand still.
    expect(localPlayer(battle.ecs)?.isInit).toBe(true);
    expect(battle.isGamePause).toBe(false);
  });

  it("stands still, without a pause button, once the stage is over", async () => {
    await open(10101);
    control.gameOver(1);
    // Resuming is asked for on purpose: a stage that is over must not start moving again.
    game.vq.event.trigger(game.vq.event.events.Game_Resume);
    expect(battle.isGamePause).toBe(true);
    expect(battle.uiControl.node.get("btn_pause").active).toBe(false);
  });

  it("costs a life after a lost stage only, one of those lent when there is no other", async () => {
    // At 0 a loss takes the player's own count to -1 and leaves both lent lives alone. Only at -1
    // is one of them used, from 2 to 1. A win changes neither number.
    const cases = [
      { status: 0, LifeCount: 0, tempLife: 2, after: [-1, 2] },
      { status: 0, LifeCount: -1, tempLife: 2, after: [-1, 1] },
      { status: 1, LifeCount: 2, tempLife: 0, after: [2, 0] },
    ];
    await open(10101);
    for (const { status, LifeCount, tempLife, after } of cases) {
      Object.assign(user(), { LifeCount, tempLife });
      const result: Partial<GameResultData> = {
        status,
        goldCount: 1,
        shellCount: 0,
        rewards: [],
        curLevel: 10101,
      };
      game.vq.event.trigger(game.vq.event.events.Game_GameOver, result);
      await game.run(1);
      expect([user().LifeCount, user().tempLife]).toEqual(after);
      // The next case opens the same screen again, so this one has to go first.
      game.vq.ui.closeUI(game.vq.ui.views.gameResult);
    }
  });
});

describe("the way", () => {
  it("runs in and then rolls as told", async () => {
    await open(10105);
    // Waits for the run-in to end at x 667. The key pressed afterwards moves the octopus 200
    // further in one second.
    await game.run(4.1);
    const player = localPlayer(battle.ecs)!;
    expect([player.pos.x, player.pos.y, player.angle]).toEqual([667, -150, 0]);
    game.engine.input.keyDown(68);
    await game.run(1);
    expect([Math.round(player.pos.x), Math.round(player.angle)]).toEqual([867, 220]);
  });

  it("keeps the hedge where it grows, however the picture moves", async () => {
    await open(10105);
    await game.run(5);
    const [hedge] = battle.mapControl.navrNode.children;
    // The hedge's x is relative to the picture, so adding the camera's gives its place in the
    // world. That sum must stay the same while both parts change.
    const place = () => hedge.x + battle.cameraControl.x;
    const before = place();
    game.engine.input.keyDown(68);
    await game.run(0.5);
    await game.step(0.05);
    // The picture still glides on to the octopus.
    game.vq.event.trigger(game.vq.event.events.Game_Pause);
    await game.run(0.5);
    expect(place()).toBeCloseTo(before);
  });

  it("pans to the end though the screen shakes, and calls back", async () => {
    await open(10105);
    await game.run(1);
    let arrived = false;
    battle.cameraControl.guideCamera({ x: 900, y: 0 }, () => {
      arrived = true;
    });
    await game.run(0.3);
    // The shaking begins in the middle of the pan, when both want to move the camera. The pan must
    // still arrive and call back.
    game.vq.event.trigger(game.vq.event.events.VibrationScreen, 1);
    await game.run(1.2);
    expect(arrived).toBe(true);
    // A point that the camera has reached lies at 0, 0 on the screen.
    const { x, y } = battle.cameraControl.toScreen({ x: 900, y: 0 });
    expect(x).toBeCloseTo(0);
    expect(y).toBeCloseTo(0);
  });
});
