import { GameManager } from "@/game/services/GameManager";

/** Asset name of the worn skin of a tentacle, or "" for the plain one. */
export function wornClawSkin(clawID: number): string {
  const { propManager, skinManager } = GameManager;
  let res = "";
  for (const item of propManager.propConf.values()) {
    if (item.clawId === clawID && skinManager.getIsWearClawSkin(item.id)) res = item.res ?? "";
  }
  return res;
}
