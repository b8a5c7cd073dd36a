import { vq } from "@/vq/scripts/vq";
import { quietly } from "./agents/hostCalls";
import type { HostObject } from "./hostAds";
import { askHost, hostObject } from "./hostObject";

/** The host that has the mini-game interface, under whichever name. */
export const miniHost = (): HostObject | undefined => hostObject("wx", "qq", "tt");

/** Has the player granted this to the game? Nothing when the host doesn't say. */
export async function isGranted(scope: string): Promise<boolean | undefined> {
  try {
    const { authSetting } = await askHost(miniHost()!, "getSetting");
    return Boolean(authSetting?.[scope]);
  } catch (reason) {
    vq.error("qq openSetting fail", reason);
    return undefined;
  }
}

/** Where a permission is missing, this tap asks for it and the next one goes on. */
export async function mayGoOn(scope: string): Promise<boolean> {
  const answer = await isGranted(scope);
  if (answer === false) {
    const host = miniHost()!;
    quietly(() => askHost(host, "authorize", { scope }).catch(() => askHost(host, "openSetting")));
  }
  return answer === true;
}
