import { engine } from "@/engine";

const SPACING = 3000;
const AFTER_FAILURE = 10000;
/** So often the pause doubles at most: a service in trouble mustn't be besieged by all games. */
const DOUBLINGS = 6;
/** After that time another device may have sent a newer record. */
const LIFETIME = 60000;

/** A save record on its way to the cloud, with the player to whom it belongs. */
export interface Upload {
  userId: number;
  key: string;
  data: object;
}

type Send = (upload: Upload, done: (hasArrived: boolean) => void) => void;

const isSameRecord = (a: Upload, b: Upload) => a.userId === b.userId && a.key === b.key;

/**
 * Brings save records to the cloud: the latest of each, one after the other, so that a late one never replaces
 * a newer one. When it is in doubt what has arrived, "UPLOAD_ERR" asks for a look at the cloud.
 */
export class CloudQueue {
  private waiting: Upload[] = [];
  private onTheWay: Upload[] = [];
  private addedAt = 0;
  private isInDoubt = false;
  private failures = 0;
  private timer = 0;

  constructor(private readonly send: Send) {}

  /** A record that still waits is replaced and keeps its place. */
  add(upload: Upload): void {
    const index = this.waiting.findIndex((one) => isSameRecord(one, upload));
    this.waiting[index < 0 ? this.waiting.length : index] = upload;
    this.addedAt = engine.clock.elapsed;
    this.wait();
  }

  /** Sends all at once: the game may be closed. */
  flush(): void {
    // Nobody knows which of two arrives last.
    if (this.waiting.some((upload) => this.onTheWay.some((one) => isSameRecord(one, upload))))
      this.isInDoubt = true;
    this.dispatch(this.waiting.length);
  }

  private wait(): void {
    if (this.timer || this.onTheWay.length || !(this.waiting.length || this.isInDoubt)) return;
    this.timer = engine.clock.after(this.isInDoubt ? AFTER_FAILURE * 2 ** this.failures : SPACING, () => {
      this.timer = 0;
      if (this.isInDoubt) this.giveUp();
      else this.dispatch(1);
    });
  }

  private dispatch(count: number): void {
    if (this.waiting.length && engine.clock.elapsed - this.addedAt > LIFETIME) {
      this.giveUp();
      return;
    }
    for (const upload of this.waiting.splice(0, count)) {
      this.onTheWay.push(upload);
      this.send(upload, (hasArrived) => {
        this.onTheWay = this.onTheWay.filter((one) => one !== upload);
        if (hasArrived) this.failures = 0;
        else this.isInDoubt = true;
        this.wait();
      });
    }
  }

  private giveUp(): void {
    this.waiting = [];
    if (this.isInDoubt) this.failures = Math.min(this.failures + 1, DOUBLINGS);
    this.isInDoubt = false;
    engine.events.emit("UPLOAD_ERR");
  }
}
