/** A body's box; the offset is from its node and does not turn with it. */
export interface CollideBox {
  width: number;
  height: number;
  offx: number;
  offy: number;
}

export interface Position {
  x: number;
  y: number;
}

/** An effect shown `count` times, `delay` apart. */
export interface EffectCall {
  id: number;
  count: number;
  delay: number;
}

/** What a chest or a draw may hold: at most `num` times, between `min` and `max` pieces. */
export interface ChestRewardGroup {
  type: number;
  id: number;
  min: number;
  max: number;
  num: number;
  weight: number;
}
