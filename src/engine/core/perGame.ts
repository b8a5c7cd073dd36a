const created: (() => void)[] = [];

/**
 * A thing that each game makes once, at first use: `static getInstance = perGame(() => new DebugManager())`.
 * Ending the game forgets it, so that the next one in the same process begins anew.
 */
export function perGame<T>(create: () => T): () => T {
  let made: { value: T } | null = null;
  created.push(() => {
    made = null;
  });
  return () => (made ??= { value: create() }).value;
}

export function forgetGame(): void {
  for (const forget of created) forget();
}
