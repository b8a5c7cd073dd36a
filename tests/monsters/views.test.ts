/*
 * Runs real battles in a headless game and checks what the monsters' views show: the animation
 * that plays, the place of an explosion, and the release of a view after a boss's death. `start`
 * opens a stage, waits until the local player is ready and returns helpers bound to that battle.
 * `come` and `hit` change the monsters' side, while `playing` reads the skeleton on the view's
 * side, so a frame or more has to run before a new state can be seen.
 */
import { expect, it, vi } from "vitest";
import { Skeleton } from "@/engine";
import type { BattleView } from "@/game/battle/BattleView";
import { ECSEvents } from "@/game/battle/ecs";
import { localPlayer } from "@/game/battle/localPlayer";
import { Hurt } from "@/game/battle/objects";
import { GameControlSystem } from "@/game/battle/systems/GameControlSystem";
import { RenderMonsterSystem } from "@/game/battle/systems/RenderMonsterSystem";
import { ChainComponent } from "@/game/monsters/components/ChainComponent";
import type { MonsterComponent } from "@/game/monsters/components/MonsterComponent";
import { MonsterState } from "@/game/monsters/components/MonsterState";
import { MonsterSystem } from "@/game/monsters/systems/MonsterSystem";
import { Monster } from "@/game/monsters/views/Monster";
import { startGame } from "@/testing/headless";
import { openBattle } from "@/testing/openBattle";
import { savedGame } from "@/testing/savedGame";
import { distance } from "@/vq/scripts/helpers/geometry";

const HOPPER = 1022;
const PILL_BUG = 1052;
const CENTIPEDE = 1029;
const CENTIPEDE_BOSS = 1020;

async function start(stage = 10105) {
  const game = await startGame({ screens: false, storage: savedGame() });
  await openBattle(game, stage);
  const { ecs, mapControl } = game.vq.ui.uiList[game.vq.ui.views.battle] as BattleView;
  const monsters = ecs.systems.get(MonsterSystem);
  await game.until(() => localPlayer(ecs)?.isInit);
  const { x } = localPlayer(ecs)!.pos;
  const come = (id: number) => monsters.createMonster(id, { x: x + 500, y: -200 })!;
  const hit = (monster: MonsterComponent, value: number) =>
    ecs.events.trigger(
      ECSEvents.ATK_MONSTER,
      monster.entityID,
      new Hurt("", value),
      monster.pos,
      monster.collides[0],
    );
  const playing = ({ entityID }: MonsterComponent) => {
    const views = mapControl.monsters.getComponentsInChildren(Monster);
    // A view can be without a component, as the boss's is after his fall, hence the `?.`.
    const view = views.find(({ comp }) => comp?.entityID === entityID)!;
    return view.body.need(Skeleton).currentAnimation();
  };
  return { game, ecs, monsters, mapControl, come, hit, playing };
}

it("a blow shows on those who stand, and cuts no leap short", async () => {
  const { game, come, hit, playing } = await start();
  const hopper = come(HOPPER);
  await game.until(() => hopper.state === MonsterState.jump);
  // The state changes in the monster first. This frame lets its view start the leap before the
  // blow lands, so the check can tell whether the blow breaks it off.
  await game.step();
  hit(hopper, 1);
  expect(playing(hopper)).toBe("jumpgo");
  await game.until(() => hopper.state === MonsterState.idle);
  await game.step();
  hit(hopper, 1);
  expect(playing(hopper)).toBe("hit");
});

it("a pill bug unrolls, then crawls", async () => {
  const { game, come, playing } = await start();
  const bug = come(PILL_BUG);
  await game.run(0.3);
  expect(playing(bug)).toBe("open");
  await game.run(1);
  expect(playing(bug)).toBe("idle");
});

it("a centipede bursts where it is, not where it came in", async () => {
  const { game, mapControl, come, hit } = await start();
  const centipede = come(CENTIPEDE);
  await game.run(0.3);
  const { nodes } = centipede.getCompoent(ChainComponent)!;
  // Copies the place of the chain's last node before the blows, so that later changes to the node
  // can't move the point that explosions are measured from.
  const last = { ...nodes.at(-1)!.pos };
  const explode = vi.spyOn(mapControl.effectControl, "addExplosionEffect");
  // No frame runs between these blows, so the game's clock stands still until the centipede is
  // destroyed.
  while (!centipede.isDestroy) hit(centipede, 2);
  expect(explode.mock.calls.every(([, place]) => distance(place, last) < 250)).toBe(true);
});

it("a boss falls at the end of its stage, though a tentacle holds the last of it", async () => {
  const { game, ecs, monsters } = await start(10203);
  const control = ecs.systems.get(GameControlSystem);
  // Moves the stage on to its last part, so that the boss's death ends the game and doesn't lead
  // to another part.
  control.parIndex = control.levelConf.parts.length - 1;
  const boss = monsters.createMonster(CENTIPEDE_BOSS, { x: 500, y: 0 }, false, true)!;
  await game.run(0.1);
  const view = ecs.systems.get(RenderMonsterSystem).monsters.get(boss.entityID)!;
  // Here the boss loses his hit points to tentacles and not to blows. Each round has to take some,
  // or the loop wouldn't end.
  while (boss.hp > 0) monsters.arrested(boss, boss.collides[0]!)!.isArrested = true;
  await game.run(0.1);
  // Both must hold together: the game is over, and the boss's view has let go of its component
  // although he was held when he died.
  expect([control.gameIsOver, view.comp]).toEqual([true, null]);
});
