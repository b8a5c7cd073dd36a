import { GameManager } from "@/game/services/GameManager";
import type { WsConf } from "@/vq/scripts/wsconf";

export type ClawOffer = WsConf["tempClaws"][number];

/** The tentacles that are lent after a stage. */
export const offersFor = (stageId: number | undefined): ClawOffer[] =>
  GameManager.ws.wsconf.tempClaws.filter(({ level, open }) => open && level === stageId);

/** What can still be had on this stage: the offer of the one before it, while no loan runs. */
export function currentOffer(): ClawOffer | undefined {
  const { customManager, userManager } = GameManager;
  if (userManager.UserData.tempClaw[0]) return undefined;
  return offersFor(customManager.getCustomConfByLevel()?.levels[customManager.curLittleLevel - 1]).at(-1);
}
