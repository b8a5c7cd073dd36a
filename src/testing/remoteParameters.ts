import { engine } from "@/engine";
import type { platformServices } from "@/platform/platformServices";
import { dateFormat } from "@/vq/scripts/helpers/dates";
import { savedGame } from "./savedGame";

const NO_ACCOUNT = 1;

/** Midnight, that many days from a date. */
function dayAhead(date: Date, days: number): string {
  const day = new Date(date);
  day.setDate(day.getDate() + days);
  return dateFormat(day, "yyyy/MM/dd,00:00:00");
}

/** Reads parameters from a text where "+6 days" stands for a date that many days ahead. */
export const readParameters = (text: string, today = new Date()): Record<string, unknown> =>
  JSON.parse(text.replace(/"\+(\d+) days"/g, (_, days) => `"${dayAhead(today, Number(days))}"`));

/** Events don't open for beginners: a device without a save gets one that has come far enough. */
function skipTheBeginning(): void {
  const { storage } = engine;
  if (storage.getItem("999DATA_KEY_USER")) return;
  const save = savedGame({ UserLevel: { curSectionData: [3, 0], passMaxSection: [3, 0] } });
  for (const [key, text] of Object.entries(save)) storage.setItem(key, text);
}

/**
 * Remote parameters from a file, where their keys stand without a version. Nobody is logged in.
 */
export async function playWith(
  file: string,
  platform: typeof platformServices,
): Promise<typeof platformServices> {
  const text = await (await fetch(file)).text();
  let parameters: Record<string, unknown>;
  try {
    parameters = readParameters(text);
  } catch (error) {
    throw new Error(`No remote parameters in "${file}": ${error}`);
  }
  return {
    ...platform,
    vorrelSDK() {
      skipTheBeginning();
      const account = platform.vorrelSDK();
      account.init = (_app, done) => {
        done?.(NO_ACCOUNT, "", null);
        return false;
      };
      account.getOnlineParam = (_app, key, done) => {
        const value = parameters[key.replace(/_\d*$/, "")];
        done?.(0, "", value ? { value: JSON.stringify(value) } : null);
        return true;
      };
      return account;
    },
  };
}
