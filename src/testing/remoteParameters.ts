import type { platformServices } from "@/platform/platformServices";
import { dateFormat } from "@/vq/scripts/helpers/dates";

const NO_ACCOUNT = 1;

/** Midnight, that many days from today. */
function dayAhead(days: number): string {
  const day = new Date();
  day.setDate(day.getDate() + days);
  return dateFormat(day, "yyyy/MM/dd,00:00:00");
}

/**
 * Remote parameters from a file, where their keys stand without a version, and "+6 days" for a date that many
 * days ahead. Nobody is logged in.
 */
export async function playWith(
  file: string,
  platform: typeof platformServices,
): Promise<typeof platformServices> {
  const text = await (await fetch(file)).text();
  const parameters: Record<string, unknown> = JSON.parse(
    text.replace(/"\+(\d+) days"/g, (_, days) => `"${dayAhead(Number(days))}"`),
  );
  return {
    ...platform,
    vorrelSDK() {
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
