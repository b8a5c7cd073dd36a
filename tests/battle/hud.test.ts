/*
 * Puts a battle into a chosen situation by hand and checks what its display makes of it, from
 * advice and portraits to fading and pauses. A new game begins before each test, and enter then
 * opens a stage and sets the battle and monsters that the tests work with. The hud and picture
 * helpers read that shared battle, so they work only once it has been set. Time passes only
 * through run, step and until, which lets the tests place their changes between two steps.
 */
import { beforeEach, describe, expect, it, vi } from "vitest";
import { Sprite } from "@/engine";
import type { BattleView } from "@/game/battle/BattleView";
import { ECSEvents } from "@/game/battle/ecs";
import { localPlayer } from "@/game/battle/localPlayer";
import { EagleManComponent } from "@/game/monsters/components/EagleManComponent";
import { MonsterComponent } from "@/game/monsters/components/MonsterComponent";
import { MonsterSystem } from "@/game/monsters/systems/MonsterSystem";
import { type HeadlessGame, startGame } from "@/testing/headless";
import { openBattle } from "@/testing/openBattle";
import { savedGame } from "@/testing/savedGame";

let game: HeadlessGame;
let battle: BattleView;
let monsters: MonsterSystem;

beforeEach(async () => {
  game = await startGame({ screens: false, storage: savedGame() });
});

/** Opens a stage, waits for the octopus and takes everybody else off the street. */
async function enter(stage: number): Promise<void> {
  await openBattle(game, stage);
  battle = game.vq.ui.uiList[game.vq.ui.views.battle] as BattleView;
  monsters = battle.ecs.systems.get(MonsterSystem);
  await game.until(() => localPlayer(battle.ecs)?.isInit);
  // Loops over a copy, so that destroying monsters can't disturb the walk through the components.
  for (const monster of [...battle.ecs.components.all(MonsterComponent)]) monsters.destroy(monster);
}

const hud = (path: string) => battle.uiControl.node.get(path);
/**
 * Keeps the last part of the picture's path, so that "a/b/guide_go" would give "guide_go".
 */
const picture = (path: string) => hud(path).need(Sprite).picture.split("/").at(-1);

describe("the advice on land", () => {
  const advice = () => (hud("arrowSign").active ? picture("arrowSign/img") : "none");

  it.each([
    { stage: 10105, before: "nothing", id: 0, shown: "guide_go" },
    { stage: 10105, before: "a house", id: 1008, shown: "guide_attack" },
    { stage: 20104, before: "an arrow tower", id: 1061, shown: "guide_attack" },
    { stage: 20104, before: "a cannon tower", id: 1062, shown: "guide_attack" },
    { stage: 10105, before: "a plane", id: 1011, shown: "none" },
    { stage: 10105, before: "a carrier that passes by", id: 1012, shown: "guide_go" },
    { stage: 10506, before: "a boss", id: 1055, shown: "none" },
  ])("before $before in $stage is: $shown", async ({ stage, id, shown }) => {
    await enter(stage);
    const { x } = localPlayer(battle.ecs)!.pos;
    // An id of 0 stands for an empty street and creates nothing. The last argument makes a boss of
    // 1055 alone.
    if (id) monsters.createMonster(id, { x: x + 500, y: 0 }, false, id === 1055);
    await game.step();
    // Nobody moves or comes along from here on.
    battle.isGamePause = true;
    await game.run(6);
    expect(advice()).toBe(shown);
  });
});

it("lifts the sea's surface with a window that grows", async () => {
  await enter(10101);
  const { screen } = game.engine;
  // Takes the highest child of the far node for the surface, since the others lie below it.
  const surface = () => Math.max(...battle.mapControl.farNode.children.map(({ y }) => y));
  const before = surface();
  screen.resize(1334, 1000);
  expect(surface()).toBe(before + 250);
});

it("marks blows under everybody's feet, and no longer once the stage is decided", async () => {
  await enter(10506);
  const groundEffect = battle.mapControl.node.get("groundEffect");
  // The unusual x of 777 tells these marks from anything else that may lie on the ground.
  const marks = () => groundEffect.children.filter((node) => node.x === 777).length;
  for (const seconds of [0.5, 5])
    battle.triggerEcsEvent(ECSEvents.RENDER_TAG_MAP, { x: 777, y: -200 }, seconds);
  // One mark lasts 0.5 seconds and the other 5, so after one second only the longer one is left.
  expect(marks()).toBe(2);
  await game.run(1);
  expect(marks()).toBe(1);
  // The blow waits for the player, and so does its mark.
  game.vq.event.trigger(game.vq.event.events.Game_Pause);
  // Six seconds are more than the 4 that the mark has left, so it would vanish here if its time
  // ran on during the pause.
  await game.run(6);
  expect(marks()).toBe(1);
  game.vq.event.trigger(game.vq.event.events.Game_Resume);
  battle.triggerEcsEvent(ECSEvents.Game_Result);
  expect(marks()).toBe(0);
});

it("an effect whose pictures come late doesn't show them on the next one", async () => {
  await enter(10101);
  const late: (() => void)[] = [];
  type Answer = (...args: unknown[]) => void;
  const load = game.vq.assetManager.Load.bind(game.vq.assetManager) as Answer;
  // Lets the loading go ahead but keeps back its answers, so the test decides when and in which
  // order they arrive.
  const hold = (urls: string[], kind: string, done: Answer) =>
    load(urls, kind, (...answer: unknown[]) => late.push(() => done(...answer)));
  const slow = vi.spyOn(game.vq.assetManager, "Load").mockImplementation(hold as never);
  const effect = battle.mapControl.effectControl.addFrameEffect(10001, { x: 0, y: 0 }, false);
  // Gives the same effect a second set of pictures while those of the first are still on their
  // way, as happens when an effect is used again.
  effect.InitEffect(10003, false);
  slow.mockRestore();
  await game.until(() => late.length === 2);
  // In reverse order the answer to the older request comes last. It must not replace the pictures
  // of the newer one.
  for (const come of late.reverse()) come();
  expect(effect.bodyAni.getComponent(Sprite)!.picture).toContain("tankboss_hatchet_02");
});

it("shows the flying house's face when it comes, and beside the bar once the eagle man has fallen", async () => {
  await enter(10506);
  const { x } = localPlayer(battle.ecs)!.pos;
  const boss = monsters.createMonster(1055, { x: x + 600, y: -238 }, false, true)!;
  Object.assign(boss.getCompoent(EagleManComponent)!, { isInit: true, initTime: 0 });
  battle.uiControl.showBoosHp(1055);
  await game.run(0.1);
  expect(picture("bossHpProgress/portrait")).toBe("1055");
  // The blow is meant to be more than the eagle man can take. His fall changes the portrait from
  // 1055 to 1056 in both places, and the bar stays for the house.
  monsters.onHit(boss.entityID, { value: 99999, orgin: "player" } as never, boss.pos, null);
  await game.run(0.1);
  expect([picture("err2/txt2/portrait"), picture("bossHpProgress/portrait")]).toEqual(["1056", "1056"]);
  expect(hud("bossHpProgress").active).toBe(true);
});

it("thins out while a foe is behind it", async () => {
  await enter(10102);
  const { x, y } = hud("leftNode");
  battle.isGamePause = true;
  // The node's place is on the screen and the foe's is in the world, so the camera's x is added to
  // put the foe right behind it.
  const foe = monsters.createMonster(1016, { x: battle.cameraControl.x + x, y })!;
  await game.run(1);
  expect(hud("leftNode").opacity).toBeLessThan(150);
  // Only the covered part fades, not the whole display.
  expect(hud("progress").opacity).toBe(255);
  foe.pos.y = -300;
  await game.run(1.5);
  expect(hud("leftNode").opacity).toBe(255);
});

it("goes on when the network is back, but not behind the player's pause", async () => {
  await enter(10101);
  const { event, ui } = game.vq;
  // This pause comes from the event alone, with no option dialog open, and so the returning
  // network may end it. The pause button below opens that dialog, and then the same event must
  // leave the battle paused.
  event.trigger(event.events.Game_Pause);
  event.trigger(event.events.ON_LINE);
  expect(battle.isGamePause).toBe(false);
  await game.touch("battle/view/uiControl/btn_pause");
  await game.until(() => ui.isShowing(ui.views.option));
  event.trigger(event.events.ON_LINE);
  expect(battle.isGamePause).toBe(true);
});

it("shows the lesson about houses to its end, though the network comes back meanwhile", async () => {
  // Marks the lesson as not yet seen, so that the stage gives it and pauses the battle for it.
  game.GameManager.userManager.UserData.guides.guideLand = false;
  await openBattle(game, 10104);
  battle = game.vq.ui.uiList[game.vq.ui.views.battle] as BattleView;
  await game.until(() => battle.isGamePause);
  game.vq.event.trigger(game.vq.event.events.ON_LINE);
  expect(battle.isGamePause).toBe(true);
  await game.until(() => !battle.isGamePause);
});

it("stays still behind the reconnect dialog, also when a boss has entered meanwhile", async () => {
  await enter(10506);
  const { event, ui } = game.vq;
  const { x } = localPlayer(battle.ecs)!.pos;
  monsters.createMonster(1055, { x: x + 300, y: -238 }, false, true);
  event.trigger(event.events.OFF_LINE);
  // Leaves time for the dialog to appear and for the boss to enter. Neither may set the battle
  // going again.
  await game.run(9);
  expect([ui.isShowing(ui.views.disconnectView), battle.isGamePause]).toEqual([true, true]);
  event.trigger(event.events.ON_LINE);
  expect([ui.isShowing(ui.views.disconnectView), battle.isGamePause]).toEqual([false, false]);
});
