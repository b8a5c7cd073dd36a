import { vq } from "@/vq/scripts/vq";

/**
 * Takes one entry out of the list, by weight. It is walked from its end; of two neighbours the one listed later
 * wins the number that both touch, so the shares are only nearly proportional.
 */
export function weightedPick<T extends { weight: number }>(
  list: T[],
  fits: (entry: T) => boolean = () => true,
): T | undefined {
  const total = list.reduce((sum, entry) => sum + entry.weight, 0);
  const drawn = vq.randomNum(0, Math.max(0, total - 1));
  let start = 0;
  for (let index = list.length - 1; index >= 0; index--) {
    const entry = list[index];
    if (drawn >= start && drawn <= start + entry.weight && fits(entry)) return list.splice(index, 1)[0];
    start += entry.weight;
  }
  return undefined;
}
