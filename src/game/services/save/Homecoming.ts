import { engine } from "@/engine";

/** Keeps what would change the save under a battle until the player is home again. */
export class Homecoming {
  isAway = false;
  private waiting: (() => void)[] = [];

  leave(): void {
    this.isAway = true;
  }

  arrive(): void {
    this.isAway = false;
    // The battle is still being settled, and the next one may follow at once.
    engine.clock.later(() => {
      if (!this.isAway) for (const act of this.waiting.splice(0)) act();
    });
  }

  /** At home it is done at once. */
  whenHome(act: () => void): void {
    if (this.isAway) this.waiting.push(act);
    else act();
  }
}
