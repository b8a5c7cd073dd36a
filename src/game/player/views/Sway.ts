const STIFFNESS = 130;
const DAMPING = 11;
/** Degrees of lag for each degree a second of rolling. */
const LAG = 0.09;
const MOST = 20;

/** Lets the tentacles trail behind a rolling head and swing on when it stops. */
export class Sway {
  /** Degrees. */
  angle = 0;
  private speed = 0;
  private last: number | null = null;

  reset(): void {
    this.angle = this.speed = 0;
    this.last = null;
  }

  /** `turn` is the head's angle now. */
  step(turn: number, dt: number): void {
    if (dt <= 0) return;
    const moved = this.last === null ? 0 : ((turn - this.last + 540) % 360) - 180;
    this.last = turn;
    const goal = Math.max(-MOST, Math.min(MOST, -LAG * (moved / dt)));
    this.speed += ((goal - this.angle) * STIFFNESS - this.speed * DAMPING) * dt;
    this.angle += this.speed * dt;
  }
}
