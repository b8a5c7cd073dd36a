import type { BallisticComponent } from "../components/BallisticComponent";

const SLOWING = 120;

/** The way up: slower and slower until it turns. */
export function rise(body: BallisticComponent, dt: number): void {
  body.potential -= SLOWING * dt;
  if (body.potential > 0) return;
  body.potential = 0;
  body.addGSpeed = 0;
  body.isDown = true;
}

export function fall(body: BallisticComponent, dt: number): void {
  body.addGSpeed += body.consumeP * dt;
}

/** Change of height in this frame. */
export const climb = (body: BallisticComponent, dt: number): number =>
  dt * (body.potential - body.addGSpeed) * body.gravity;
