const STIFFNESS = 130;
const DAMPING = 11;
/** Degrees of lag for each degree a second of rolling. */
const LAG = 0.09;
const MOST = 20;
/** Degrees a second at which it bounces fully. */
const BRISK = 140;
const BOUNCE = 8;
const DRIFT = 5;

/** Gives a rolling octopus weight: tentacles trail behind, it bounces over its feet, and drifts in the sea. */
export class Bearing {
  /** How far the tentacles hang back, in degrees. */
  sway = 0;
  /** How far the body is above its place, in pixels. */
  lift = 0;
  private swaySpeed = 0;
  private turnSpeed = 0;
  private time = 0;
  private last: number | null = null;

  reset(): void {
    this.sway = this.lift = this.swaySpeed = this.turnSpeed = this.time = 0;
    this.last = null;
  }

  /** `turn` is the head's angle now, `feet` the number of tentacles it walks on; none in the sea. */
  step(turn: number, feet: number, dt: number): void {
    if (dt <= 0) return;
    this.time += dt;
    const moved = this.last === null ? 0 : ((turn - this.last + 540) % 360) - 180;
    this.last = turn;
    const speed = moved / dt;
    this.turnSpeed += (speed - this.turnSpeed) * Math.min(1, 8 * dt);
    const goal = Math.max(-MOST, Math.min(MOST, -LAG * speed));
    this.swaySpeed += ((goal - this.sway) * STIFFNESS - this.swaySpeed * DAMPING) * dt;
    this.sway += this.swaySpeed * dt;
    if (feet) {
      const briskness = Math.min(1, Math.abs(this.turnSpeed) / BRISK);
      this.lift = BOUNCE * briskness * Math.abs(Math.sin((feet * turn * Math.PI) / 360));
    } else {
      this.lift = DRIFT * Math.sin(this.time * 1.7);
    }
  }
}
