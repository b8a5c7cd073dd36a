/*
 * Builds the props that stand beside the lottery panels and plays their answer to a draw.
 * `capsuleStage` goes with `turnKnob`, `boatStage` with `surge`; each animation finds its parts by
 * node name, so the names must stay in step. Idle movement comes from `Swing` parts and runs apart
 * from the tweens of a draw.
 */
import { type NodeFields, node, part, type SceneNode, type TweenGoal, tween } from "@/engine";
import { picture, Swing, stick } from "@/ui";

const machine = "res/screen/capsule-machine/";
const boat = "res/screen/dragon-boat/";
/**
 * Height at which a capsule rests in the tray, shared by the one that lies there and the one that
 * falls.
 */
const TRAY = -238;

const swing = (seconds: number, from: TweenGoal, to: TweenGoal, pause = 0) =>
  part(Swing, { seconds, from, to, pause });

/**
 * The lip follows both capsules in the list, so they lie behind the tray's edge. `fresh` stays
 * invisible until `turnKnob` shows it.
 */
export const capsuleStage = (fields: NodeFields): SceneNode =>
  node(
    "stage",
    fields,
    [],
    [
      picture("globe", `${machine}globe`, { y: 60 }),
      picture("body", `${machine}body`, { y: -172 }),
      picture("capsule", `${machine}capsule`, {
        parts: [swing(0.2, { y: TRAY, angle: 0 }, { y: TRAY + 9, angle: 7 }, 2.4)],
      }),
      picture("fresh", `${machine}capsule`, { opacity: 0 }),
      picture("lip", `${machine}lip`, { y: -265 }),
      picture("knob", `${machine}knob`, { y: -146 }),
      picture("octopus", `${machine}octopus`, {
        y: 141,
        parts: [swing(1.3, { scaleX: 1, scaleY: 1 }, { scaleX: 0.985, scaleY: 1.025 })],
      }),
    ],
  );

/** The knob turns, the capsules tumble, and one falls into the tray. */
export function turnKnob(stage: SceneNode): void {
  const [knob, globe, fresh] = ["knob", "globe", "fresh"].map((name) => stage.get(name));
  // A second draw may come while the first still plays; without this the old tweens would pull at
  // the same nodes.
  for (const one of [knob, globe, fresh]) one!.stopActions();
  // Starts from 0 again, because the last turn left the knob at -360 and a tween to the same angle
  // would not move.
  tween(knob!).set({ angle: 0 }).to(0.55, { angle: -360 }, "backOut").start();
  const shake = tween(globe!).to(0.05, { x: 4, angle: 2 }).to(0.05, { x: -4, angle: -2 });
  // Five shakes of 0.1 seconds and 0.05 to come to rest make 0.55, just as long as the knob turns.
  tween(globe!).repeat(5, shake).to(0.05, { x: 0, angle: 0 }).start();
  // Appears at 0.45 seconds, before the knob stops, lands at 0.85, lies there until 2.45 and is
  // gone at 2.75.
  tween(fresh!)
    .set({ y: TRAY + 46, opacity: 0, scale: 0.7 })
    .delay(0.45)
    .set({ opacity: 255 })
    .to(0.4, { y: TRAY, scale: 1 }, "bounceOut")
    .delay(1.6)
    .to(0.3, { opacity: 0 })
    .start();
}

/**
 * Boat, dragon and paddles hang under `crew`, so they tilt and surge as one; the wave stays
 * outside and keeps its place.
 */
export const boatStage = (fields: NodeFields): SceneNode =>
  node(
    "stage",
    fields,
    [],
    [
      node(
        "crew",
        {},
        [swing(1.5, { angle: -2 }, { angle: 2 })],
        [
          picture("boat", `${boat}boat`, { x: -30.5, y: 51.5 }),
          picture("dragon", `${boat}dragon`, {
            x: 166.5,
            y: 138.5,
            parts: [swing(1.1, { angle: -2 }, { angle: 3 })],
          }),
          picture("paddles", `${boat}paddles`, {
            x: -76,
            y: -64,
            parts: [swing(0.8, { angle: -5 }, { angle: 5 })],
          }),
        ],
      ),
      picture("wave", `${boat}wave`, { y: -119, parts: [swing(1.3, { x: -14 }, { x: 10 })] }),
    ],
  );

/** One strong stroke of all paddles. */
export function surge(stage: SceneNode): void {
  const crew = stage.get("crew");
  // Moves x alone, while the idle swing of `crew` turns its angle, so the two don't disturb each
  // other. The stroke takes 1.35 seconds in all.
  tween(crew).to(0.25, { x: 20 }, "sineOut").delay(0.2).to(0.9, { x: 0 }, "sineInOut").start();
}

/** Dumplings and a lantern on strings from the window's upper edge: their place beside the middle, and their middle below it. */
export const hangings = (x: number, drop: number, scale: number): SceneNode =>
  node(
    "hangings",
    { x, scale },
    [stick({ top: 0 })],
    [
      [-126.5, 184.5],
      [0, 136.5],
      [125.5, 222.5],
    ].map(([left, up], i) =>
      node(
        "string",
        { x: left },
        [swing(1.4 + 0.3 * i, { angle: -2.5 }, { angle: 2.5 })],
        [picture("img", `res/screen/hangings/string-${i + 1}`, { y: up! - drop })],
      ),
    ),
  );
