const STIFFNESS = 130;
const DAMPING = 11;
/** Degrees of lag for each degree a second of rolling. */
const LAG = 0.09;
const MOST = 20;
/** Degrees a second at which it bounces fully. */
const BRISK = 140;
const BOUNCE = 8;
const DRIFT = 5;
/** From the head's middle to its rim and to the ground. */
const RIM = 62;
const GROUND = 112;
/** Share of the gap that it sinks where no tentacle stands; more would part the tentacles from what they hit. */
const SINK = 0.55;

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

  /** `turn` is the head's angle now, `feet` the angles of the tentacles it walks on; none in the sea. */
  step(turn: number, feet: readonly number[], dt: number): void {
    if (dt <= 0) return;
    this.time += dt;
    const moved = this.last === null ? 0 : ((turn - this.last + 540) % 360) - 180;
    this.last = turn;
    const speed = moved / dt;
    this.turnSpeed += (speed - this.turnSpeed) * Math.min(1, 8 * dt);
    const goal = Math.max(-MOST, Math.min(MOST, -LAG * speed));
    this.swaySpeed += ((goal - this.sway) * STIFFNESS - this.swaySpeed * DAMPING) * dt;
    this.sway += this.swaySpeed * dt;
    if (feet.length) {
      const briskness = Math.min(1, Math.abs(this.turnSpeed) / BRISK);
      const reaches = feet.map((foot) => -GROUND * Math.cos(((turn + foot) * Math.PI) / 180));
      const height = Math.max(RIM, ...reaches);
      const bounce = BOUNCE * briskness * Math.abs(Math.sin((feet.length * turn * Math.PI) / 360));
      const goal = SINK * (height - GROUND) + bounce;
      this.lift += (goal - this.lift) * Math.min(1, 14 * dt);
    } else {
      this.lift = DRIFT * Math.sin(this.time * 1.7);
    }
  }
}
