/** Two whole numbers as they are typed, with one of the marks between them; none of them is 0. */
export function twoNumbers(text: string, ...marks: string[]): [number, number] | null {
  for (const mark of marks) {
    const [first, second] = text.trim().split(mark).map(Number);
    if (first && second && Number.isInteger(first) && Number.isInteger(second)) return [first, second];
  }
  return null;
}
