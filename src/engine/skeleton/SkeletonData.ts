/** A rig, ready to be played: see `Skeleton`. */
export interface SkeletonData {
  /** Keys of all pictures it can show. */
  pictures: string[];
  skins: string[];
  /** Length of one pass of each animation, in seconds. */
  animations: Record<string, { duration: number }>;
  /** The animation that runs when nothing else is asked for. */
  start?: string;
}
