import { engine } from "@/engine";
import { grantRewardList } from "@/game/rewards/items/grantRewardList";
import type { RewardEntry } from "@/game/rewards/items/rewards";
import { GameManager } from "@/game/services/GameManager";
import { UPLOAD_INDEX } from "@/game/services/records/UPLOAD_INDEX";
import { vq } from "@/vq/scripts/vq";
import { wsconf } from "@/vq/scripts/wsconf";

/** What lies on one sector today. */
export interface Prize extends RewardEntry {
  isWon: boolean;
  /** Its share of the next spin, from 0 to 1. */
  chance: number;
}

const today = () => GameManager.userManager.UserDaily;
const save = () => GameManager.userManager.saveUserInfo(UPLOAD_INDEX.UPLOAD_INDEX_DAILY);

/** The next column of prizes comes with the next day; after the last one the first. */
function wrapColumn(): void {
  if (today().rotaryAwardIndex < (vq.common.rotaryData.rewards[0]?.rewardId.length ?? 0)) return;
  today().rotaryAwardIndex = 0;
  save();
}

/** The sectors, clockwise from the top. Each can be won once a day. */
export function todaysPrizes(): Prize[] {
  wrapColumn();
  const { rotaryAwardIndex, rotaryIndex } = today();
  const { rewards } = vq.common.rotaryData;
  const weights = rewards.map(({ rewardWeight }, i) => (rotaryIndex.includes(i) ? 0 : rewardWeight));
  const total = weights.reduce((sum, weight) => sum + weight, 0);
  return rewards.map(({ rewardId, rewardCount }, i) => {
    const id = rewardId[rotaryAwardIndex]!;
    const type = GameManager.propManager.getPropCfgById(id)!.type;
    const chance = total ? weights[i]! / total : Number(i === 0);
    return { type, id, count: rewardCount[rotaryAwardIndex]!, isWon: rotaryIndex.includes(i), chance };
  });
}

export const videoSpins = (): number => Math.max(0, wsconf().maxLotteryTime - today().loocVideoCount);

/** Spins that are left today. */
export const spinsLeft = (): number => today().freeRotaryCount + videoSpins();

/** Draws a sector, grants its prize and remembers both; the wheel then only shows it. */
export function drawPrize(isFree: boolean): { sector: number; prize: Prize } {
  const daily = today();
  const prizes = todaysPrizes();
  let left = engine.random();
  const found = prizes.findIndex(({ chance }) => {
    left -= chance;
    return left < 0;
  });
  const sector = Math.max(0, found);
  const prize = prizes[sector]!;
  if (isFree) daily.freeRotaryCount--;
  else daily.loocVideoCount++;
  daily.totalDraw++;
  daily.rotaryIndex.push(sector);
  save();
  const { id, type, count } = prize;
  grantRewardList([{ id, type, count }], { reason: "wheel" });
  vq.event.trigger(vq.event.events.REFRESH_REDPOINT);
  return { sector, prize };
}
