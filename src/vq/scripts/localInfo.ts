import { engine } from "@/engine";

const KEY = "vq_localInfo";

/** The framework's own settings on this device. */
export interface LocalInfo {
  /** A `LanguageType`. */
  language: string;
}

/** The stored settings over the defaults. Text that cannot be read counts as none. */
export function readLocalInfo(defaults: LocalInfo): LocalInfo {
  const stored = parse(engine.storage.getItem(KEY));
  if (!stored) return defaults;
  const fields = Object.entries(defaults).map(([name, value]) => [name, stored[name] ?? value]);
  return Object.fromEntries(fields) as LocalInfo;
}

export function writeLocalInfo(info: LocalInfo): void {
  engine.storage.setItem(KEY, JSON.stringify(info));
}

function parse(text: string | null): Record<string, unknown> | null {
  try {
    const value: unknown = JSON.parse(text || "null");
    return typeof value === "object" ? (value as Record<string, unknown> | null) : null;
  } catch {
    return null;
  }
}
