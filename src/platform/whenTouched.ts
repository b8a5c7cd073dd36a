import { engine } from "@/engine";

/**
 * Calls back when the player touches the game after so many milliseconds. Without a touch, something of the host's
 * may still cover the game, as a video or a store, and no clock tells whether it does.
 */
export function whenTouched(ms: number, act: () => void): void {
  engine.clock.after(ms, () => engine.input.fingers.once("down", () => engine.clock.later(act)));
}
