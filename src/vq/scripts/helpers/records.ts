type Fields = Record<string, unknown>;

const isRecord = (value: unknown): value is Fields => typeof value === "object" && value !== null;

/**
 * Lays the source's fields over the target, in place. Stored data passes here: anything that is not a record
 * changes nothing, and no source can reach the target's prototype.
 */
export function addObj<T extends object>(target: T, source: unknown): T {
  if (!isRecord(source) || Array.isArray(source) !== Array.isArray(target)) return target;
  for (const [key, value] of Object.entries(source)) {
    if (key !== "__proto__") (target as Fields)[key] = value;
  }
  return target;
}

const isAlike = (value: unknown, own: unknown) =>
  own === undefined ||
  (value !== null && typeof value === typeof own && Array.isArray(value) === Array.isArray(own));

/**
 * Is a value from outside of the kind that the record holds by itself? Lists are judged by their entries. Where
 * the record has nothing yet, anything will do.
 */
export function isSameKind(value: unknown, own: unknown): boolean {
  if (!isAlike(value, own)) return false;
  return !Array.isArray(value) || !Array.isArray(own) || value.every((entry) => isAlike(entry, own[0]));
}

/** Operators also write 1 for true, numbers as text and texts of digits as numbers. A list's first entry stands for all of them. */
function asKind(value: unknown, own: unknown): unknown {
  if (Array.isArray(value)) return Array.isArray(own) ? value.map((entry) => asKind(entry, own[0])) : value;
  if (isRecord(value)) return isRecord(own) ? fittingFields(value, own) : value;
  if (typeof own === "string" && typeof value === "number") return String(value);
  if (value === "" || value === null) return value;
  const number = Number(value);
  if (Number.isNaN(number)) return value;
  if (typeof own === "number") return number;
  return typeof own === "boolean" ? number !== 0 : value;
}

/** The source's fields without those whose value is of another kind than the record's own, in whatever depth. */
export function fittingFields(source: object, record: object): Fields {
  const own = record as Fields;
  const fields = Object.entries(source).map(([f, v]) => [f, asKind(v, own[f])] as const);
  return Object.fromEntries(fields.filter(([f, v]) => isSameKind(v, own[f])));
}

export function objClone<T extends object>(record: T): T {
  return { ...record };
}

/** Copies records and lists all the way down; other values are taken as they are. */
export function copy<T>(value: T): T {
  if (Array.isArray(value)) return value.map(copy) as T;
  if (!isRecord(value)) return value;
  return Object.fromEntries(Object.entries(value).map(([key, field]) => [key, copy(field)])) as T;
}

export function isValid(value: unknown): boolean {
  return value !== null && value !== undefined;
}
