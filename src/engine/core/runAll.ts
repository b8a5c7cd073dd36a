/**
 * Calls each in turn. One that fails doesn't keep the others from theirs; its error comes out at the end.
 */
export function runAll<T>(list: Iterable<T>, call: (one: T) => void): void {
  const errors: unknown[] = [];
  for (const one of list) {
    try {
      call(one);
    } catch (error) {
      errors.push(error);
    }
  }
  if (errors.length > 1) throw new AggregateError(errors, errors.map(String).join("\n"));
  if (errors.length) throw errors[0];
}
