import type { platformServices } from "@/platform/platformServices";

const NO_ACCOUNT = 1;

/** Remote parameters from a file, where their keys stand without a version. Nobody is logged in. */
export async function playWith(
  file: string,
  platform: typeof platformServices,
): Promise<typeof platformServices> {
  const parameters: Record<string, unknown> = await (await fetch(file)).json();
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
