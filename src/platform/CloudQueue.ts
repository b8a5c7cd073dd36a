import { engine } from "@/engine";

const SPACING = 3000;

/** Save records on their way to the cloud: the latest of each key, one every three seconds. */
export class CloudQueue {
  private readonly waiting = new Map<string, object>();
  private timer = 0;

  constructor(private readonly send: (key: string, data: object) => void) {}

  /** A record that still waits is replaced and keeps its place. */
  add(key: string, data: object): void {
    this.waiting.set(key, data);
    if (!this.timer) this.wait();
  }

  /** Sends all at once: the game may be closed. */
  flush(): void {
    for (const next of this.waiting) this.send(...next);
    this.waiting.clear();
  }

  private wait(): void {
    this.timer = engine.clock.after(SPACING, () => this.onWriteDataFunc());
  }

  private onWriteDataFunc(): void {
    this.timer = 0;
    const [next] = this.waiting;
    if (!next) return;
    this.waiting.delete(next[0]);
    if (this.waiting.size) this.wait();
    this.send(...next);
  }
}
