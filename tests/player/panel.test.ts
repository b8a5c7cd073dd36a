/*
 * Works the battle screen as a user would, with keys, touches and button events, and checks what
 * reaches the octopus, its pets and their views. battle() starts a game, opens the battle and adds
 * helpers for touches and for the rotation states that were sent. Dialogs and videos are replaced
 * by callbacks that answer at once.
 */
import { expect, it, vi } from "vitest";
import { createECS } from "@/game/battle/ecs";
import { localPlayer } from "@/game/battle/localPlayer";
import type { PlayerCol } from "@/game/battle/records";
import { Claw } from "@/game/player/views/Claw";
import { Player } from "@/game/player/views/Player";
import { GameManager } from "@/game/services/GameManager";
import { type GameOptions, startGame } from "@/testing/headless";
import { openBattle } from "@/testing/openBattle";
import { savedGame } from "@/testing/savedGame";

const [A, D] = [65, 68];
const URCHIN = 10000001;
const PUFFER = 10000002;

async function battle(options: GameOptions = {}) {
  const game = await startGame({ screens: false, storage: savedGame(), ...options });
  await openBattle(game, 10105);
  const { vq, engine } = game;
  const sent: number[] = [];
  vq.event.add(vq.event.events.Player_Col, sent, (col: PlayerCol) => void sent.push(col.rotateState));
  // splice(0) hands out the list and empties it, so each expectation sees only what was sent since
  // the one before.
  const states = () => sent.splice(0);
  // A negative x counts as the left side, a positive one as the right.
  const finger = (phase: "Start" | "End", id: number, x = 0) => engine.input[`touch${phase}`](id, x, -100);
  return { ...game, states, finger, player: localPlayer(createECS(true))! };
}

it("rolls to the side of the last key or finger that is down", async () => {
  const { engine, states, finger, player, run, vq } = await battle();
  await run(1);
  const { keys } = engine.input;
  engine.input.keyDown(A);
  engine.input.keyDown(D);
  // Whoever changes sides quickly has both down for a moment.
  engine.input.keyUp(A);
  // 1 is left, 2 is right and 0 is standing still. Letting go of A sends nothing, because D was
  // pressed later and is still down.
  expect(states()).toEqual([1, 2]);
  engine.input.keyUp(D);
  expect(states()).toEqual([0]);
  finger("Start", 1, -200);
  finger("Start", 2, 200);
  finger("Start", 3, 100);
  // Finger 3 still holds the right side, so nothing is sent here. Once it lifts too, finger 1 on
  // the left decides again.
  finger("End", 2);
  expect(states()).toEqual([1, 2]);
  finger("End", 3);
  expect(states()).toEqual([1]);
  finger("End", 1);
  expect(states()).toEqual([0]);

  engine.input.keyDown(D);
  // The key goes down during the run onto the field, which ends at x = 667. Getting past 700 shows
  // that it counts once the run is over.
  await run(6);
  expect(player.pos.x).toBeGreaterThan(700);
  vq.ui.closeUI(vq.ui.views.battle);
  expect(keys.has("key-down")).toBe(false);
});

it("calls a pet that was wanted too early as soon as the octopus is there", async () => {
  const { run, node, player } = await battle({
    storage: savedGame({ UserLevel: { curEquipPet: [URCHIN, 0] } }),
  });
  await run(1);
  const pet = player.pets.get(0)!;
  // The wish comes too early: a second later the skill is still unused, and three seconds after
  // that it has been used without another press.
  node("battle/view/uiControl/btn_skill_1").emit("touch-end");
  await run(1);
  expect(pet.skillState).toBe(true);
  await run(3);
  expect(pet.skillState).toBe(false);
});

it("lets a lent pet fight after one video, and goes on when that is closed early", async () => {
  let watches = false;
  const game = await battle({
    // `watches` decides whether the video pays out or is closed early, so one battle covers both
    // outcomes.
    video: (_placement, earned, closed) => (watches ? earned() : closed?.()),
  });
  const { vq, run, node, player } = game;
  await run(4.5);
  GameManager.variableManager.temporaryPet = { id: PUFFER, level: 3 };
  // The lent pet takes the second slot, hence index 1 and btn_skill_2 below.
  GameManager.petManager.curGameEquipPet = [URCHIN, PUFFER];
  const { events } = vq.event;
  vq.event.trigger(events.ShowTemporaryPet, PUFFER);
  await run(0.2);
  const pet = player.pets.get(1)!;
  expect(node("battle/view/uiControl/btn_skill_2").activeInHierarchy).toBe(true);
  // Stands in for the dialogs: the waiting one calls its follow-up at once, any other is
  // confirmed.
  const dialogs = vi.spyOn(vq.ui, "openUI").mockImplementation((path, _opened, _unused, data, then) => {
    const answer = path === vq.ui.views.waitTime ? then : (data as { confirmFunc: () => void }).confirmFunc;
    (answer as () => void)();
  });
  const press = () => node("battle/view/uiControl/btn_skill_2").emit("touch-end");
  const paused: boolean[] = [];
  vq.event.add(events.Game_Pause, paused, () => paused.push(true));
  vq.event.add(events.Game_Resume, paused, () => paused.push(false));
  press();
  expect(paused).toEqual([true, false]);
  expect(pet.skillState).toBe(true);
  watches = true;
  press();
  await run(0.2);
  expect(pet.skillState).toBe(false);
  // The second press announces the pause twice, but a resume comes last, so the battle goes on.
  expect(paused).toEqual([true, false, true, true, false]);
  expect(dialogs).toHaveBeenCalledTimes(3);
});

it("shows every tentacle as its record does", async () => {
  const { scene, run, until, player } = await battle({
    storage: savedGame({ UserData: { clawsID: [1001, 1017, 99, 1022] } }),
  });
  await run(5);
  const [view] = scene.getComponentsInChildren(Player);
  // Id 99 is unknown and gets no view, yet its slot stays empty instead of closing up: 1022 keeps
  // slot 3 and so stands at 3 * 90 = 270 degrees.
  expect([...view.claws.keys()]).toEqual([0, 1, 3]);
  for (const [slot, claw] of view.claws) {
    expect(claw).toBeInstanceOf(Claw);
    expect(claw.node.angle).toBe(slot * 90);
  }
  expect(view.node.x).toBe(player.pos.x);
  // A drawn blow lasts longer than its record.
  const isDrawn = ([slot, claw]: [number, Claw]) =>
    claw.skeleton.currentAnimation() === player.claws.get(slot)!.state;
  await until(() => [...view.claws].every(isDrawn), 10);
});
