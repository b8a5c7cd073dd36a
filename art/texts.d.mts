/** Words that are pictures, by group, folder and name. */
export const texts: Record<string, Record<string, Record<string, { text: string; size: number }>>>;
