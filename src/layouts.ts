// Screens and figures add themselves to the library when they are imported.
const files = import.meta.glob(["./**/*.layout.ts", "./rigs/index.ts"]);

/** Imports them all. A broken one is told of and does not keep the others away. */
export async function openLayouts(): Promise<void> {
  const opened = await Promise.allSettled(Object.values(files).map((open) => open()));
  for (const one of opened) if (one.status === "rejected") console.error(one.reason);
}
