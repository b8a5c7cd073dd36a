/*
 * Plays the short tween with which a screen's content appears or leaves, then calls back. A name
 * or number picks a recipe from one of two tables; one shared player puts the starting values on
 * the view at once and tweens to the final ones. A kind without a recipe calls back immediately.
 */
import { type Easing, engine, type SceneNode, tween } from "@/engine";

/**
 * The order is the numbering: 2 means names[2], "scale", so moving an entry changes what the
 * numbers play.
 */
const names = ["none", "fadeIn", "scale", "scaleX", "scaleY", "top"] as const;
type Name = (typeof names)[number];

/** How a screen comes and goes, by name or number. `scaleX` unrolls its height and `scaleY` its width. */
export type ViewAnimation = Name | 0 | 1 | 2 | 3 | 4 | 5;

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
/**
 * The callback comes 0.2 seconds after the start: 0.1 of folding, then 0.1 of rest.
 */
const folded = { seconds: 0.1, rest: 0.1 };

const opening: Record<Name, (() => Move) | null> = {
  none: null,
  fadeIn: () => ({ from: { opacity: 0 }, to: { opacity: 255 }, seconds: 0.2 }),
  scale: () => ({ from: { scaleX: 0.85, scaleY: 0.85 }, to: whole, seconds: 0.25 }),
  scaleX: () => ({ from: { scaleX: 1, scaleY: 0 }, to: whole, seconds: 0.25 }),
  scaleY: () => ({ from: { scaleX: 0, scaleY: 1 }, to: whole, seconds: 0.25 }),
  // Recipes are functions so that the height is read at each play, not once at loading.
  top: () => ({ from: { y: engine.screen.height }, to: { x: 0, y: 0 }, seconds: 0.5, easing: "bounceIn" }),
};

const closing: Record<Name, (() => Move) | null> = {
  none: null,
  fadeIn: () => ({ from: { opacity: 255 }, to: { opacity: 0 }, seconds: 0.2 }),
  scale: () => ({ from: whole, to: { scaleX: 0, scaleY: 0 }, ...folded }),
  scaleX: () => ({ from: whole, to: { scaleX: 1, scaleY: 0 }, ...folded }),
  scaleY: () => ({ from: whole, to: { scaleX: 0, scaleY: 1 }, ...folded }),
  top: () => ({ from: { y: 0 }, to: { x: 0, y: engine.screen.height }, seconds: 0.5, easing: "backInOut" }),
};

const nameOf = (kind: ViewAnimation): Name => (typeof kind === "number" ? names[kind] : kind);

function play(view: SceneNode, move: Move | undefined, done: () => void): void {
  if (!move) {
    done();
    return;
  }
  view.stopActions();
  // Only fields named in `from` are reset: after closing with "scale" the view stays at scale 0,
  // and a later "fadeIn" would not unfold it.
  Object.assign(view, move.from);
  tween(view)
    .to(move.seconds, move.to, move.easing)
    .delay(move.rest ?? 0)
    .call(done)
    .start();
}

/** Brings a screen's content in; calls back at the end, within the call when there is nothing to play. */
export function openingAnimation(view: SceneNode, kind: ViewAnimation, done: () => void): void {
  play(view, opening[nameOf(kind)]?.(), done);
}

export function closingAnimation(view: SceneNode, kind: ViewAnimation, done: () => void): void {
  play(view, closing[nameOf(kind)]?.(), done);
}
