/*
 * Hits the computer-led partner in a battle for two and compares the colours of its head and
 * tentacles with PARTNER, then recycles it and expects the tentacles to be untinted.
 */
import { expect, it } from "vitest";
import type { BattleView } from "@/game/battle/BattleView";
import { Hurt } from "@/game/battle/objects";
import type { Claw } from "@/game/player/views/Claw";
import { PARTNER, Player } from "@/game/player/views/Player";
import { startGame } from "@/testing/headless";
import { openBattle } from "@/testing/openBattle";
import { savedGame } from "@/testing/savedGame";

it("the partner keeps its colour when it is hit, and gives back its tentacles without", async () => {
  const game = await startGame({ screens: false, storage: savedGame() });
  await openBattle(game, 20101);
  const { mapControl } = game.vq.ui.uiList[game.vq.ui.views.battle] as BattleView;
  const partner = mapControl.players.children.map((node) => node.need(Player)).find(({ comp }) => comp.isAI)!;
  partner.onHit(new Hurt("", 1), 0, 0, 0);
  await game.run(0.5);
  // The views are copied into a list of their own, so their colours can still be read after
  // onRecycle(), whatever that does to the map of claws.
  const claws: Claw[] = [...partner.claws.values()];
  const colors = () => claws.map(({ skeleton }) => skeleton.node.color);
  expect([partner.node.get("body/octohead").color, ...colors()]).toEqual([
    PARTNER,
    ...claws.map(() => PARTNER),
  ]);
  partner.onRecycle();
  expect(colors()).toEqual(claws.map(() => 0xffffff));
});
