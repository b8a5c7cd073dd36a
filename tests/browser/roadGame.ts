import type { Engine } from "@/engine";
import type { GameLoop } from "@/engine/platform/GameLoop";
import type { Renderer } from "@/engine/render/Renderer";
import type { BattleView } from "@/game/battle/BattleView";
import { GameControlSystem } from "@/game/battle/systems/GameControlSystem";
import { middleOf } from "@/testing/nodes";
import { ScriptedPlayer } from "@/testing/player";
import type { ViewConfig } from "@/vq/scripts/ViewConfig";
import { vq } from "@/vq/scripts/vq";

// This part of the test runs in the page: it turns the clockwork and looks where a finger is wanted.

export type Screen = Exclude<keyof ViewConfig, "viewPath">;
/** In pixels of the window, which is as large as the scene. */
export type Place = { x: number; y: number };

declare const engine: Engine;
declare const kelvask: Pick<GameLoop, "hold" | "step"> & { renderer: Pick<Renderer, "render"> };

const FRAME = 1000 / 60;
const LEFT = 65;

// Without a graphics card pictures are dear; only those that are kept are drawn.
const { renderer } = kelvask;
const draw = renderer.render.bind(renderer);
renderer.render = () => {};
kelvask.hold();
let now = Date.now();
Date.now = () => now;

async function step(): Promise<void> {
  now += FRAME;
  await kelvask.step();
}

export async function run(seconds: number): Promise<void> {
  for (let left = seconds * 60; left > 0; left--) await step();
}

export const paint = () => draw(0);

export const isShowing = (screen: Screen) => vq.ui?.isShowing(vq.ui.views[screen]) ?? false;

const onWindow = ({ x, y }: Place) => ({ x: x + window.innerWidth / 2, y: window.innerHeight / 2 - y });

/** Waits for the tutor's hand, or for a screen; fails when neither comes. */
export async function waitForHand(screen: Screen, seconds = 40): Promise<Place | null> {
  for (let left = seconds * 60; left > 0; left--) {
    if (isShowing(screen)) return null;
    const hand = engine.scene.find("Canvas/Root/UIRoot/guide/view/hand");
    if (hand?.activeInHierarchy) return onWindow(hand.worldPosition);
    await step();
  }
  throw new Error(`Neither a hand nor "${screen}" after ${seconds} s; open: ${Object.keys(vq.ui.uiList)}`);
}

export async function waitFor(screen: Screen, isThere = true, seconds = 40): Promise<void> {
  for (let left = seconds * 60; isShowing(screen) !== isThere; left--) {
    if (left <= 0) throw new Error(`"${screen}" is not ${isThere ? "there" : "gone"} after ${seconds} s`);
    await step();
  }
}

/** The middle of a node of the open screens. */
export function placeOf(path: string): Place {
  return onWindow(middleOf(engine.scene.get(`Canvas/Root/UIRoot/${path}`)));
}

let player: ScriptedPlayer | null = null;
let wanted: Place | null = null;

/** Fights on until the finger should press elsewhere (null: nowhere), or the stage is decided ("over"). */
export async function fight(): Promise<Place | null | "over"> {
  const battle = vq.ui.uiList[vq.ui.views.battle] as BattleView;
  const input = {
    keyDown: (key: number) => {
      wanted = { x: window.innerWidth * (key === LEFT ? 0.2 : 0.8), y: window.innerHeight * 0.7 };
    },
    keyUp: () => {
      wanted = null;
    },
    // For the buttons of pets.
    touchStart: (id: number, x: number, y: number) => engine.input.touchStart(id, x, y),
    touchEnd: (id: number, x: number, y: number) => engine.input.touchEnd(id, x, y),
  };
  player ??= new ScriptedPlayer(
    { input, scene: engine.scene } as unknown as Engine,
    battle.ecs,
    battle.levelConf.mode,
  );
  const control = battle.ecs.systems.get(GameControlSystem);
  const before = wanted;
  while (wanted === before) {
    if (control.gameIsOver) {
      player = wanted = null;
      return "over";
    }
    player.act();
    await step();
  }
  return wanted;
}
