/** The records of a list that a service has sent. What is no record is left out; so is a list that is none. */
export function recordsOf<T extends object>(list: unknown): T[] {
  if (!list || typeof list !== "object") return [];
  return Object.values(list).filter((entry): entry is T => entry !== null && typeof entry === "object");
}
