import fs from "node:fs";
import path from "node:path";

/** Calls whose texts are for developers, accounts and analytics; nobody sees them in the game. */
const silent =
  /(^|\.)(log|info|warn|error|debug|table|Error|fixGold|fixShell|fixPower|fixDebris|dotSendEvent|trackApp|trackEvent|vorrelTrack|adjustEventApp)$/;

const token =
  /\/\/[^\n]*|\/\*[\s\S]*?\*\/|"(?:\\.|[^"\\\n])*"|'(?:\\.|[^'\\\n])*'|`(?:\\.|\$\{(?:[^{}`]|`[^`]*`|\{[^{}]*\})*\}|[^`\\])*`|(?<=[=(,:&|?!]\s*)\/(?![/*])(?:\\.|\[(?:\\.|[^\]\\\n])*\]|[^/\\\n[])+\/[a-z]*|[\w$.?!]+|[()]/g;

const gap = /\$\{(?:[^{}]|\{[^{}]*\})*\}/g;

/** Stands for what code puts into a text at run time. */
export const GAP = "…";

export const isChinese = (text: string) => /\p{Script=Han}/u.test(text);

/** The Chinese texts of a source file, apart from comments and from what goes to silent calls. */
export function* textsIn(source: string): Generator<string> {
  const calls: string[] = [];
  let word = "";
  for (const [piece] of source.matchAll(token)) {
    if (piece === "(") calls.push(word);
    else if (piece === ")") calls.pop();
    else if (/^["'`]/.test(piece) && isChinese(piece) && !calls.some((call) => silent.test(call))) {
      const text = piece
        .slice(1, -1)
        .replace(/\\n/g, "\n")
        .replace(/\\(["'`])/g, "$1");
      // Texts inside a gap are texts of their own.
      const gaps = piece[0] === "`" ? (text.match(gap) ?? []) : [];
      const whole = gaps.length ? text.replace(gap, GAP) : text;
      if (isChinese(whole)) yield whole;
      for (const inner of gaps) yield* textsIn(inner.slice(2, -1));
    }
    word = /^[\w$.?!]+$/.test(piece) ? piece.replace(/[?!]/g, "") : "";
  }
}

/** All texts of the game's code and layouts, each with the files that have it. */
export function textsInCode(folder: string): Map<string, string[]> {
  const found = new Map<string, string[]>();
  for (const file of fs.readdirSync(folder, { recursive: true, encoding: "utf8" })) {
    if (!file.endsWith(".ts")) continue;
    for (const text of textsIn(fs.readFileSync(path.join(folder, file), "utf8")))
      found.set(text, [...new Set([...(found.get(text) ?? []), file])]);
  }
  return found;
}
