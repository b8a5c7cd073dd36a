export const WrapMode = {
  Default: 0,
  Normal: 1,
  Loop: 2,
  PingPong: 3,
  Reverse: 4,
  LoopReverse: 5,
  PingPongReverse: 6,
} as const;
export type WrapMode = (typeof WrapMode)[keyof typeof WrapMode];

/** Pictures that follow each other. One pass takes a second, however many there are. */
export class Clip {
  aniName = "";
  /** Keys of pictures. */
  spriteFrames: string[] = [];
  wrapMode: WrapMode = WrapMode.Loop;

  constructor(fields?: Partial<Clip>) {
    Object.assign(this, fields);
  }

  /** The picture at a time, in seconds from the start. */
  frameAt(time: number): string {
    const { wrapMode, spriteFrames } = this;
    const pass = Math.floor(time);
    const isReversed = wrapMode >= WrapMode.Reverse;
    const turnsBack = wrapMode === WrapMode.PingPong || wrapMode === WrapMode.PingPongReverse;
    const isBack = isReversed !== (turnsBack && pass % 2 === 1);
    const share = this.isOver(time) ? 1 : time - pass;
    const index = Math.min(spriteFrames.length - 1, Math.floor(share * spriteFrames.length));
    return spriteFrames[isBack ? spriteFrames.length - 1 - index : index] ?? "";
  }

  isOver(time: number): boolean {
    const endless: WrapMode[] = [
      WrapMode.Loop,
      WrapMode.LoopReverse,
      WrapMode.PingPong,
      WrapMode.PingPongReverse,
    ];
    return time >= 1 && !endless.includes(this.wrapMode);
  }
}
