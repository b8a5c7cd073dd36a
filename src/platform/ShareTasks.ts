type Back = ((away: number) => void) | undefined;

/** Shares in progress. A host tells nothing of the outcome, so the time away from the game has to. */
export class ShareTasks {
  private pending: { left: number; back: Back }[] = [];

  /** Answers how to forget it, for a share that comes to nothing. */
  add(now: number, back: Back): () => void {
    const task = { left: now, back };
    this.pending.push(task);
    return () => {
      this.pending = this.pending.filter((one) => one !== task);
    };
  }

  clear(): void {
    this.pending = [];
  }

  leave(now: number): void {
    for (const task of this.pending) task.left = now;
  }

  comeBack(now: number): void {
    const done = this.pending;
    this.pending = [];
    for (const { left, back } of done) back?.(now - left);
  }
}
