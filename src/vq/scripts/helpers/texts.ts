/** "255,128,0,255" (red, green, blue, opacity) as the two values that a node takes. */
export function stringToColor(text: string): { color: number; opacity: number } {
  const [red = 0, green = 0, blue = 0, opacity = 255] = text.split(",").map(Number);
  return { color: (red << 16) | (green << 8) | blue, opacity };
}

/** Does the text end in a mail address? */
export function checkemail(text: string): boolean {
  return /[\w.-]@[\w-]+(\.[\w-]+)+$/.test(text);
}

/** Is version b newer than a? Parts that only b has do not count. */
export function contrastVersion(a: string, b: string): boolean {
  const other = b.split(".");
  for (const [i, part] of a.split(".").entries()) {
    const difference = Number.parseInt(other[i] ?? "0", 10) - Number.parseInt(part, 10);
    if (difference) return difference > 0;
  }
  return false;
}

/** The parameters as a query, closed by their signature. */
export function jointExSign(parameters: Record<string, unknown>, sign: string): string {
  const fields = Object.entries(parameters).filter(([name]) => name !== "sign");
  return `${fields.map(([name, value]) => `${name}=${value}&`).join("")}sign=${sign}`;
}

/** The text without marks that names may not have. */
export function removeTxt(text: string): string {
  return text.replace(/[`~%!@#^='?&*(),.！￥…—‘”“？（），。、]/g, "");
}

const wideLetter = /[\u2e80-\uffef]/;

/** Two pieces of a text together: with a blank, unless one of them is Chinese where they meet. */
export const joined = (before: string, after: string) =>
  !before || !after || wideLetter.test(before.at(-1)! + after[0]) ? before + after : `${before} ${after}`;
