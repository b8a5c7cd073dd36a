import { type Easing, engine, type SceneNode, tween } from "@/engine";

/** How a screen comes and goes. `scaleX` unrolls its height and `scaleY` its width. */
export const ViewAnimation = { none: 0, fadeIn: 1, scale: 2, scaleX: 3, scaleY: 4, top: 5 } as const;
export type ViewAnimation = (typeof ViewAnimation)[keyof typeof ViewAnimation];

type Place = { opacity?: number; scaleX?: number; scaleY?: number; x?: number; y?: number };

interface Move {
  from: Place;
  to: Place;
  seconds: number;
  easing?: Easing;
  /** Seconds to wait at the end. */
  rest?: number;
}

const whole = { scaleX: 1, scaleY: 1 };
const folded = { seconds: 0.1, rest: 0.1 };

const opening: Record<ViewAnimation, (() => Move) | null> = {
  0: null,
  1: () => ({ from: { opacity: 0 }, to: { opacity: 255 }, seconds: 0.2 }),
  2: () => ({ from: { scaleX: 0.85, scaleY: 0.85 }, to: whole, seconds: 0.25 }),
  3: () => ({ from: { scaleX: 1, scaleY: 0 }, to: whole, seconds: 0.25 }),
  4: () => ({ from: { scaleX: 0, scaleY: 1 }, to: whole, seconds: 0.25 }),
  5: () => ({ from: { y: engine.screen.height }, to: { x: 0, y: 0 }, seconds: 0.5, easing: "bounceIn" }),
};

const closing: Record<ViewAnimation, (() => Move) | null> = {
  0: null,
  1: () => ({ from: { opacity: 255 }, to: { opacity: 0 }, seconds: 0.2 }),
  2: () => ({ from: whole, to: { scaleX: 0, scaleY: 0 }, ...folded }),
  3: () => ({ from: whole, to: { scaleX: 1, scaleY: 0 }, ...folded }),
  4: () => ({ from: whole, to: { scaleX: 0, scaleY: 1 }, ...folded }),
  5: () => ({ from: { y: 0 }, to: { x: 0, y: engine.screen.height }, seconds: 0.5, easing: "backInOut" }),
};

function play(view: SceneNode, move: Move | undefined, done: () => void): void {
  if (!move) {
    done();
    return;
  }
  view.stopActions();
  Object.assign(view, move.from);
  tween(view)
    .to(move.seconds, move.to, move.easing)
    .delay(move.rest ?? 0)
    .call(done)
    .start();
}

/** Brings a screen's content in; calls back at the end, within the call when there is nothing to play. */
export function openingAnimation(view: SceneNode, kind: ViewAnimation, done: () => void): void {
  play(view, opening[kind]?.(), done);
}

export function closingAnimation(view: SceneNode, kind: ViewAnimation, done: () => void): void {
  play(view, closing[kind]?.(), done);
}
