/** The light's way around the ring, by the places of the prizes. */
const ORDER = [0, 1, 2, 3, 7, 6, 5, 4];
const ROUNDS = 3;
/** Seconds before the last steps, by how many are left; the light hesitates. */
const LAST = [1, 0.8, 0.5, 0.02];
const PAUSE = 0.1;

/** Runs three times around the prizes and on to the one that was won. */
export class PrizeLight {
  private curSelect = 0;
  private index = -1;
  private nextTime = 0;

  get isRunning(): boolean {
    return this.index >= 0;
  }

  start(place: number): void {
    this.curSelect = 0;
    this.index = ROUNDS * ORDER.length + Math.max(0, ORDER.indexOf(place));
  }

  /** Lets time pass. Answers the place that lights up now, if one does, and whether the light stays there. */
  move(seconds: number): { place: number; isWon: boolean } | null {
    if (!this.isRunning) return null;
    this.nextTime -= seconds;
    if (this.nextTime > 0) return null;
    const left = this.index - this.curSelect;
    this.nextTime = LAST[left] ?? PAUSE;
    const place = ORDER[this.curSelect % ORDER.length]!;
    this.curSelect++;
    if (!left) this.index = -1;
    return { place, isWon: !left };
  }
}
