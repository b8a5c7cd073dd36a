// Reads what a command was told. A mistake ends it with one line instead of a stack trace.
import { parseArgs } from "node:util";

export function stop(why) {
  console.error(why);
  process.exit(1);
}

/** The options by name, each of its default's kind, and the other words as `words`, where `hasWords` lets them be. */
export function readCommand(defaults, { hasWords = false } = {}) {
  const kinds = Object.entries(defaults).map(([name, value]) => [
    name,
    { type: typeof value === "boolean" ? "boolean" : "string" },
  ]);
  const { values, positionals: words } = parse(Object.fromEntries(kinds), hasWords);
  for (const [name, text] of Object.entries(values)) {
    if (typeof defaults[name] !== "number") continue;
    values[name] = Number(text);
    if (!(text && values[name] >= 0)) stop(`--${name} takes a number, not "${text}"`);
  }
  return { ...defaults, ...values, words };
}

function parse(options, allowPositionals) {
  try {
    return parseArgs({ allowPositionals, options });
  } catch (error) {
    return stop(error.message);
  }
}

/** Ends the command when it names something that there isn't. Numbers may be named as text. */
export function checkKnown(what, named, known) {
  const names = known.map(String);
  const strange = named.find((one) => !names.includes(String(one)));
  if (strange !== undefined) stop(`There is no ${what} ${strange}, only ${known.join(", ")}`);
}
