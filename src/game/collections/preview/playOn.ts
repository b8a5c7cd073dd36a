import type { Skeleton } from "@/engine";

/** Changes the animation; one that plays already goes on. */
export function playOn(skeleton: Skeleton, track: number, name: string, loop: boolean, speed: number): void {
  if (skeleton.currentAnimation(track) === name) return;
  skeleton.setAnimation(track, name, loop);
  skeleton.timeScale = speed;
}
