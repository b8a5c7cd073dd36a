import type { Table } from "@/game/services/DataManager";
import { GameManager } from "@/game/services/GameManager";
import { PROPTYPE } from "@/game/services/gameData";
import type { SignRow } from "@/game/services/rows/lobbyRows";

export type SignDay = SignRow["sign"][number];
export type SignReward = SignDay["reward"][number];

/** What the daily sign-in pays. */
export class SignInManager {
  get signConf(): Table<"sign"> {
    return GameManager.dataManager.getConf("sign");
  }

  /** The current cycle; after the last one it repeats. */
  getCfg(): SignRow {
    const cycles = [...this.signConf.values()];
    return cycles[Math.min(GameManager.userManager.signCircle, cycles.length - 1)];
  }

  getTodayInfo(): SignReward {
    const { signCount, todayStatusState } = GameManager.userManager;
    const day = signCount - (todayStatusState === 1 ? 1 : 0);
    return this.choose(this.getCfg().sign[Math.min(Math.max(day, 0), 6)]);
  }

  /** Of several rewards the first that the player lacks, else the last. */
  choose({ reward }: SignDay): SignReward {
    return reward.find((option) => this.isMissing(option)) ?? reward[reward.length - 1];
  }

  private isMissing({ type, propId = 0 }: SignReward): boolean {
    const { petManager, userManager, skinManager } = GameManager;
    switch (type) {
      case PROPTYPE.PET:
        return petManager.petIsOwn(propId) === -1;
      case PROPTYPE.CLAWS:
        return !userManager.UserData.clawsID.includes(propId);
      case PROPTYPE.HEAD_SKIN:
        return !skinManager.getIsOwnHeadSkin(propId);
      case PROPTYPE.CLAW_SKIN:
        return !skinManager.getIsOwnClawSkin(propId);
      default:
        return false;
    }
  }
}
