/**
 * Fills the places "%s" of a text from left to right; "%2$s" takes the second value, for languages with another
 * order. Values that are left over follow the text.
 */
export function format(text: string, ...values: unknown[]): string {
  const used = new Set<number>();
  let next = 0;
  const filled = text.replace(/%(?:(\d)\$)?s/g, (place, number?: string) => {
    const index = number ? Number(number) - 1 : next++;
    if (index >= values.length) return place;
    used.add(index);
    return String(values[index]);
  });
  return [filled, ...values.filter((_, i) => !used.has(i))].join(" ");
}
