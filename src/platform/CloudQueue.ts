import { engine } from "@/engine";

const SPACING = 3000;
const AFTER_FAILURE = 15000;
/** After that time another device may have sent a newer record. */
const LIFETIME = 60000;

/** A save record on its way to the cloud, with the player to whom it belongs. */
export interface Upload {
  userId: number;
  key: string;
  data: object;
}

interface Waiting extends Upload {
  since: number;
}

type Send = (upload: Upload, done: (hasArrived: boolean) => void) => void;

const isSameRecord = (a: Upload, b: Upload) => a.userId === b.userId && a.key === b.key;

/**
 * Brings save records to the cloud: the latest of each, one after the other, so that a late one never replaces
 * a newer one. What didn't arrive is sent again for a while; then "UPLOAD_ERR" tells that it was given up.
 */
export class CloudQueue {
  private waiting: Waiting[] = [];
  private onTheWay: Waiting[] = [];
  private timer = 0;

  constructor(private readonly send: Send) {}

  /** A record that still waits is replaced and keeps its place. */
  add(upload: Upload): void {
    const index = this.waiting.findIndex((one) => isSameRecord(one, upload));
    this.waiting[index < 0 ? this.waiting.length : index] = {
      ...upload,
      since: engine.clock.elapsed,
    };
    this.wait(SPACING);
  }

  /** Sends all at once: the game may be closed. */
  flush(): void {
    const isFollowing = (upload: Upload) => this.onTheWay.some((one) => isSameRecord(one, upload));
    // Nobody knows which of two arrives last; if the game goes on, the newer one is sent once more.
    const doubtful = this.waiting.filter(isFollowing);
    const all = this.waiting;
    this.waiting = doubtful;
    for (const upload of all) this.dispatch(upload);
  }

  private wait(ms: number): void {
    if (this.timer || this.onTheWay.length || !this.waiting.length) return;
    this.timer = engine.clock.after(ms, () => {
      this.timer = 0;
      const next = !this.onTheWay.length && this.waiting.shift();
      if (next) this.dispatch(next);
    });
  }

  private dispatch(upload: Waiting): void {
    const { since, ...content } = upload;
    if (engine.clock.elapsed - since > LIFETIME) {
      engine.events.emit("UPLOAD_ERR");
      this.wait(SPACING);
      return;
    }
    this.onTheWay.push(upload);
    this.send(content, (hasArrived) => {
      this.onTheWay = this.onTheWay.filter((one) => one !== upload);
      const isOutdated = this.waiting.some((one) => isSameRecord(one, upload));
      if (!hasArrived && !isOutdated) this.waiting.push(upload);
      this.wait(hasArrived ? SPACING : AFTER_FAILURE);
    });
  }
}
