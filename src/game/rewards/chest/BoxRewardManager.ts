import type { Table } from "@/game/services/DataManager";
import { GameManager } from "@/game/services/GameManager";
import { UPLOAD_INDEX } from "@/game/services/records/UPLOAD_INDEX";
import type { BossRewardRow } from "@/game/services/rows/battleRows";
import type { ChestRewardGroup } from "@/game/services/rows/shapes";
import type { PropRow } from "@/game/services/rows/shopRows";
import { stageTag } from "@/game/services/stageTag";
import { vq } from "@/vq/scripts/vq";
import { grantRewardList } from "../items/grantRewardList";
import { type RewardEntry, showMoney } from "../items/rewards";

/** What the chests of one visit to the chest room hold. */
export class BoxRewardManager {
  /** The boss stage whose chest room is open. */
  levelId = -1;
  /** It is the stage's first clear. */
  isFirstOpen = false;
  private openings = 0;
  private watched = false;
  private drawn: number[] = [];

  get boxRewardCfg(): Table<"BossRewardsConfig"> {
    return GameManager.dataManager.getConf("BossRewardsConfig");
  }

  get freeTimes(): number {
    return this.openings;
  }

  set freeTimes(times: number) {
    this.openings = Math.max(0, times);
    const { UserData } = GameManager.userManager;
    // The next start opens what a closed page has left.
    if (UserData.unpaidStage)
      Object.assign(UserData.unpaidStage, { chests: this.openings, drawn: this.drawn });
  }

  get videoState(): boolean {
    return this.watched;
  }

  set videoState(watched: boolean) {
    this.watched = watched;
    if (watched) this.payBonus();
  }

  /** The first or the later clears of a boss stage. */
  getCfg(levelId: number): BossRewardRow["type"][number] | null {
    const again = GameManager.userManager.UserData.boxRewardLevel.includes(levelId);
    return this.boxRewardCfg?.get(levelId)?.type[again ? 1 : 0] ?? null;
  }

  /** Takes up a visit that broke off. */
  goOn(levelId: number, openings: number, drawn: number[]): void {
    this.levelId = levelId;
    this.drawn = drawn;
    this.freeTimes = openings;
  }

  /** Grants what is in the next chest, and answers it. */
  openChest(): { item: PropRow; count: number } | null {
    const group = this.randReward();
    const item = group && GameManager.propManager.getPropCfgById(group.id);
    if (!item) return null;
    const count = vq.randomNum(group.min, group.max);
    this.freeTimes--;
    grantRewardList([{ type: item.type, id: item.id, count }], { reason: "resultBox" });
    // What came out may lie in another record than the count of chests.
    GameManager.userManager.saveUserInfo(UPLOAD_INDEX.UPLOAD_INDEX_USERINFO);
    return { item, count };
  }

  /** Opens what nobody will open by hand any more, and answers what was in it. */
  openRest(): RewardEntry[] {
    const rewards: RewardEntry[] = [];
    while (this.openings > 0) {
      const found = this.openChest();
      if (!found) break;
      rewards.push({ type: found.item.type, id: found.item.id, count: found.count });
    }
    this.cleanOpenlist();
    return rewards;
  }

  randReward(): ChestRewardGroup | undefined {
    const groups = this.getCfg(this.levelId)?.groups ?? [];
    const weights = groups.map((group, index) => (this.getOpenIndex(index) < group.num ? group.weight : 0));
    const index = vq.randomByWeight(weights);
    this.pushOpenIndex(index, 1);
    return groups[index];
  }

  pushOpenIndex(index: number, count: number): void {
    this.drawn[index] = this.getOpenIndex(index) + count;
  }

  getOpenIndex(index: number): number {
    return this.drawn[index] ?? 0;
  }

  cleanOpenlist(): void {
    this.drawn = [];
    this.freeTimes = 0;
    this.watched = false;
    this.isFirstOpen = false;
  }

  getRewardGold(): number {
    if (!this.isHasGetRewardGoldTimes()) return 0;
    const gold: Record<number, number[] | undefined> = GameManager.ws.wsconf.bossReward;
    return gold[this.levelId]?.[0] ?? 0;
  }

  isHasGetRewardGoldTimes(): boolean {
    return GameManager.userManager.UserDaily.bossBoxGoldTimes < GameManager.ws.wsconf.bossBoxGoldTimes;
  }

  private payBonus(): void {
    const { userManager } = GameManager;
    const update = () => vq.event.trigger(vq.event.events.UPDATE_BOX_TIMES_ACTION);
    if (!this.isHasGetRewardGoldTimes()) {
      update();
      return;
    }
    const goldCount = this.getRewardGold();
    userManager.fixGold(goldCount, "other", stageTag("boxReward"));
    userManager.addBoxRewardGoldTime();
    showMoney({ goldCount, confirm: update });
  }
}
