import { LanguageManager } from "@/vq/scripts/LanguageManager";

/** A text in the player's language, for a host's own dialogs: those know nothing of the game's table. */
export const hostText = (chinese: string): string => LanguageManager.instance.getText(chinese);
