const STEP = 1 / 60;
const TOLERANCE = 0.002;
const LONGEST = 0.1;

/**
 * Turns the screen's frames into steps: at most 60 a second, since many rules count steps.
 * A slow frame is one step of its real length; after the page was hidden the next step is an ordinary one.
 */
export class FrameCap {
  private last = -1;
  /** Time since the last step. */
  private waited = 0;
  /** Time that the screen is ahead of 60 steps a second, so that no frame is lost to rounding. */
  private ahead = 0;

  /** The seconds of the step that this frame brings, or 0 if it comes too early. */
  frame(seconds: number): number {
    if (this.last < 0) {
      this.last = seconds;
      return STEP;
    }
    const passed = Math.max(0, seconds - this.last);
    this.last = seconds;
    this.waited += passed;
    this.ahead += passed;
    if (this.ahead < STEP - TOLERANCE) return 0;
    // A screen of about 60 frames keeps them all; a faster one pays back what it got early.
    const debt = passed < STEP * 0.9 ? -TOLERANCE : 0;
    this.ahead = Math.min(Math.max(this.ahead - STEP, debt), STEP / 2);
    const dt = Math.min(this.waited, LONGEST);
    this.waited = 0;
    return dt;
  }

  /** To be called when the page was hidden. */
  reset(): void {
    this.last = -1;
    this.waited = 0;
    this.ahead = 0;
  }
}
