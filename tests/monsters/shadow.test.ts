/*
 * Opens a real battle in a headless game and compares the shadow node of a monster's view with its
 * body and its height. Monsters are made through MonsterSystem, and `viewOf` finds the node that
 * shows each of them. Frames have to run between a change to a monster and the look at its view.
 */
import { expect, it } from "vitest";
import type { SceneNode } from "@/engine";
import type { BattleView } from "@/game/battle/BattleView";
import { localPlayer } from "@/game/battle/localPlayer";
import type { MonsterComponent } from "@/game/monsters/components/MonsterComponent";
import { MonsterSystem } from "@/game/monsters/systems/MonsterSystem";
import { MonsterSp } from "@/game/monsters/views/MonsterSp";
import { startGame } from "@/testing/headless";
import { openBattle } from "@/testing/openBattle";
import { savedGame } from "@/testing/savedGame";

it("shadows turn with their figures, stay on the ground, and don't betray who hides", async () => {
  const game = await startGame({ screens: false, storage: savedGame() });
  await openBattle(game, 10105);
  const { ecs, mapControl } = game.vq.ui.uiList[game.vq.ui.views.battle] as BattleView;
  const monsters = ecs.systems.get(MonsterSystem);
  await game.until(() => localPlayer(ecs)?.isInit);
  const { x } = localPlayer(ecs)!.pos;
  const come = (id: number, isHide = false, y = -200) =>
    monsters.createMonster(id, { x: x + 500, y }, isHide)!;
  // A view is matched by entity id, and it can be found as soon as the monster is made, as the
  // mummy below shows.
  const viewOf = ({ entityID }: MonsterComponent): SceneNode =>
    mapControl.monsters.children.find((node) => node.getComponent(MonsterSp)?.comp?.entityID === entityID)!;

  const hopper = come(1022);
  const tanks = [true, false].map((isHide) => come(1027, isHide));
  await game.run(0.1);
  expect(tanks.map((tank) => viewOf(tank).get("shadow").opacity > 0)).toEqual([false, true]);

  const view = viewOf(hopper);
  const shadow = view.get("shadow");
  // How far the shadow lies to the side of the body. A turn must flip its sign and keep its size.
  const lean = () => shadow.x - view.get("body").x;
  const facingLeft = lean();
  hopper.direction = 2;
  await game.step();
  expect(facingLeft).toBeGreaterThan(5);
  expect(lean()).toBeCloseTo(-facingLeft);

  const mummy = viewOf(come(1066, false, 200));
  await game.run(0.1);
  expect(mummy.y).toBeGreaterThan(100);
  expect(mummy.get("shadow").y + mummy.y).toBeLessThan(-150);

  // The shadow's y is relative to its view, so the sum is its height on the map. When the hopper
  // leaps 50 up, the shadow has to sink 50 within the view for the sum to stay the same.
  const ground = shadow.y + view.y;
  await game.until(() => view.y > -150);
  expect(shadow.y + view.y).toBeCloseTo(ground);
});
