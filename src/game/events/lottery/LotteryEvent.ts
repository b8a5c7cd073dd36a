import { type EventWindow, isWithin } from "@/game/events/eventWindow";
import { grantRewardList } from "@/game/rewards/items/grantRewardList";
import type { RewardEntry } from "@/game/rewards/items/rewards";
import { GameManager } from "@/game/services/GameManager";
import type { PROPTYPE } from "@/game/services/gameData";
import { UPLOAD_INDEX } from "@/game/services/records/UPLOAD_INDEX";
import { isBeyond } from "@/game/services/records/UserLevel";
import { randomNum } from "@/vq/scripts/helpers/numbers";
import type { LotterySumReward } from "@/vq/scripts/remoteRecords";
import { vq } from "@/vq/scripts/vq";
import { DrawPool, GiftStatus } from "./DrawPool";
import { LotteryTasks } from "./LotteryTasks";
import type { Lottery } from "./lotteries";

/** A lottery for a few days: tasks earn tokens, tokens buy draws. */
export class LotteryEvent {
  readonly pool: DrawPool;
  readonly tasks: LotteryTasks;
  private hasSettings = false;

  constructor(readonly lottery: Lottery) {
    this.pool = new DrawPool(lottery);
    this.tasks = new LotteryTasks(this);
    if (!lottery.season) return;
    const { event } = vq;
    event.add(event.events.UPLOAD_DATA_FINIFH, this, this.checkSeason);
    event.add(event.events.GET_WS_DATA_SUCCESS, this, () => {
      this.hasSettings = true;
      this.checkSeason();
    });
  }

  get window(): EventWindow {
    return this.lottery.conf().activityTime ?? this.lottery.window;
  }

  isInActivites(): boolean {
    return isWithin(this.window);
  }

  /** Is it open to this player, now? */
  get activitySwitch(): boolean {
    const { lockedUntil, switch: name } = this.lottery;
    const { userManager, guideManager } = GameManager;
    return (
      vq.common.ActivitySwitchData[name] === 1 &&
      (!lockedUntil || isBeyond(userManager.UserLevel.passMaxSection, lockedUntil)) &&
      guideManager.isFinish("guideOpenSkinBox") &&
      this.isInActivites()
    );
  }

  get tokens(): number {
    return GameManager.userManager.UserData[this.lottery.tokens];
  }

  fixTokens(amount: number): void {
    if (!amount) return;
    const { userManager } = GameManager;
    userManager.UserData[this.lottery.tokens] += amount;
    userManager.saveUserInfo(UPLOAD_INDEX.UPLOAD_INDEX_USERINFO);
    vq.event.trigger(vq.event.events.UPDATE_ZONGZI);
  }

  /** Can the player draw a prize, or claim a gift, right now? */
  get hasNews(): boolean {
    const { pool } = this;
    const { drawCount, sumrewards } = this.lottery.conf();
    const canDraw = this.tokens >= drawCount && pool.resideData().totalRewards.length > 0;
    return canDraw || sumrewards.some((gift) => pool.getStauts(gift) === GiftStatus.Ready);
  }

  /** Draws a prize for tokens. It is the player's at once; the screen only shows the way to it. */
  draw(): { place: number; prize: RewardEntry } | null {
    const { drawCount, rewards } = this.lottery.conf();
    const place = this.pool.MathResult();
    const reward = rewards[place];
    if (!reward) return null;
    const { min = 1, max = min } = reward;
    const prize = asPrize(reward, randomNum(min, max));
    this.pool.addGrandCount(reward.id);
    this.fixTokens(-drawCount);
    grantRewardList([prize], { reason: this.lottery.reasons.draw });
    vq.event.trigger(vq.event.events[this.lottery.events.drawn]);
    return { place, prize };
  }

  /** Pays a gift for many draws. */
  claim({ id, group }: LotterySumReward): RewardEntry {
    const prize = asPrize(group, group.count);
    grantRewardList([prize], { reason: this.lottery.reasons.gift });
    this.pool.getGrandStatus(id);
    return prize;
  }

  /** A season can be told from the last once the operators' number and the whole save are there, in any order. */
  private checkSeason(): void {
    const { UserWelfare, dataSyncStatus } = GameManager.userManager;
    if (!this.hasSettings || !dataSyncStatus) return;
    const season = this.lottery.season!();
    // A lower one is the built-in number: the operators have left theirs out.
    if (season <= UserWelfare.capsuleTopsStage) return;
    const isFirst = !UserWelfare.capsuleTopsStage;
    UserWelfare.capsuleTopsStage = season;
    // Whoever played before the first log-in did so in this season.
    if (isFirst) {
      GameManager.userManager.saveUserInfo(UPLOAD_INDEX.UPLOAD_INDEX_USERWELFARE);
      return;
    }
    this.pool.clear();
    this.tasks.clear();
    this.fixTokens(-this.tokens);
  }
}

/** The catalogue knows the kind of an item best: operators write some shells as tentacles. */
function asPrize({ type, id }: { type: PROPTYPE; id: number }, count: number): RewardEntry {
  return { type: GameManager.propManager.getPropCfgById(id)?.type ?? type, id, count };
}
