/*
 * Presses every button of several screens and lists those after which nothing visible has changed.
 * A press can lead anywhere, so each button gets a newly started game, and a textual picture of
 * the scene is compared before and after.
 */
import { expect, test } from "vitest";
import { Label, type SceneNode, Sprite } from "@/engine";
import type { HeadlessGame } from "@/testing/headless";
import { isButton } from "@/testing/nodes";
import { savedGame } from "@/testing/savedGame";
import { openedWith } from "@/testing/screens";
import { startLobby } from "@/testing/startLobby";

function nodesBelow(root: SceneNode): SceneNode[] {
  // An inactive node drops out together with all that is below it.
  return root.active ? [root, ...root.children.flatMap(nodesBelow)] : [];
}

/** All that a player could see change. */
function looks({ scene }: HeadlessGame): string {
  // Positions are not part of the picture, so a button that merely moves something counts as dead.
  const parts = nodesBelow(scene).map((node) => {
    const text = node.getComponent(Label)?.string ?? "";
    return `${node.name} ${Math.round(node.width)} ${text} ${node.getComponent(Sprite)?.picture ?? ""}`;
  });
  return parts.join("\n");
}

/**
 * The ends of paths listed here belong to buttons that may stay without effect.
 */
const screens = {
  home: ["btn_stage/Background"],
  assemble: ["toggle_weapon"],
  selectLevel: [],
  mulSelectLevel: ["map_level1"],
  option: [],
  gameResult: [],
};

/** A screen as it is at first, with nothing else around. */
async function open(view: keyof typeof screens): Promise<HeadlessGame> {
  const storage = savedGame({
    UserData: { coin: 1e6, shell: 1e4 },
    UserLevel: { curSectionData: [1, 5], passMaxSection: [1, 5] },
  });
  const game = await startLobby(storage);
  // Half volume leaves room in both directions, so louder and quieter both change something.
  game.GameManager.AudioMgr.volume = game.GameManager.AudioMgr.volumeBGM = 0.5;
  game.vq.ui.openUI(game.vq.ui.views[view], null, null, ...(openedWith[view] ?? []));
  await game.run(4);
  return game;
}

test.each(Object.entries(screens))("every button of %s does something", async (name, chosen) => {
  const view = name as keyof typeof screens;
  const dead: string[] = [];
  // The number of buttons is known only after the first opening, hence the start with 1; five
  // buttons mean five games.
  for (let i = 0, count = 1; i < count; i++) {
    const game = await open(view);
    const buttons = nodesBelow(game.node(view)).filter(isButton);
    count = buttons.length;
    const { path, worldPosition } = buttons[i]!;
    const before = looks(game);
    await game.touch(worldPosition);
    await game.run(0.6);
    if (looks(game) === before) dead.push(path);
  }
  // What is chosen already has nothing to do.
  expect(dead.filter((path) => !chosen.some((end) => path.endsWith(end)))).toEqual([]);
});
