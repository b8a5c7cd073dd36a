/**
 * Values double as the text table's column names and picture folder names.
 */
export const LanguageType = { chinese: "Chinese", english: "English", portuguese: "Portuguese" } as const;
export type LanguageType = (typeof LanguageType)[keyof typeof LanguageType];
