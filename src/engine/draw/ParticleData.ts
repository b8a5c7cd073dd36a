/** A burst or stream of small pictures. Pairs are the least and the most; lengths in design pixels, times in seconds. */
export interface ParticleData {
  picture: string;
  /** New ones a second; with `burst` all come at once. */
  rate: number;
  burst?: number;
  /** How long new ones come; -1 for ever. */
  duration: number;
  life: [number, number];
  speed: [number, number];
  /** Degrees counter-clockwise from straight up. */
  direction: [number, number];
  gravity: { x: number; y: number };
  /** Scale at the start of a life, and at its end. */
  scale: [number, number];
  endScale: number;
  spin: [number, number];
  /** 0 to 255, at the start and at the end of a life. */
  opacity: [from: number, to: number];
  color?: number;
  /** Half width and height of the area they come from. */
  area?: [number, number];
  /** Those already flying stay where they are when the node moves. */
  free?: boolean;
}
