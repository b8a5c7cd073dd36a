/** A sound as the player fetches it. */
export interface SoundFile {
  url: string;
  /** Seconds of one pass. */
  duration: number;
  /** Where a loop begins in the file. What lies around it repeats the loop, so no decoder's delay is heard. */
  start?: number;
}
