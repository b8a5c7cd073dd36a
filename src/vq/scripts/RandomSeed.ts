/** Random numbers that depend on nothing but the seed. */
export class RandomSeed {
  times = 0;

  constructor(private seed: number) {}

  random(): number {
    this.seed = (9301 * this.seed + 49297) % 233280;
    this.times++;
    return this.seed / 233280;
  }

  resetSeed(seed: number): void {
    this.seed = seed;
    this.times = 0;
  }
}
