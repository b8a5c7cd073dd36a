import { format } from "@/vq/scripts/helpers/format";
import { LanguageManager } from "@/vq/scripts/LanguageManager";
import { vq } from "@/vq/scripts/vq";

/** A price in money as the player's store counts it. */
export const moneyText = (price: number): string =>
  format(LanguageManager.instance.getText(vq.adMgr.isGOOGLE ? "$%s" : "%s元"), price);
