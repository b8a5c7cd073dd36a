import { perGame } from "@/engine";

/** Shared by all worlds of a game: an id is never given twice. */
const counters = perGame(() => ({ entity: 0, component: 0 }));

export const nextEntityID = (): string => String(++counters().entity);
export const nextComponentID = (): string => String(++counters().component);
