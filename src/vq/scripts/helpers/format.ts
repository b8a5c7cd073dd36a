/** Fills the places "%s" of a text from left to right; values that are left over follow the text. */
export function format(text: string, ...values: unknown[]): string {
  const left = [...values];
  const filled = text.replace(/%s/g, (place) => (left.length ? String(left.shift()) : place));
  return [filled, ...left].join(" ");
}
