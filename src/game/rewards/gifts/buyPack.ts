import { GameManager } from "@/game/services/GameManager";
import type { GiftRow } from "@/game/services/rows/shopRows";
import { tellFull } from "@/game/services/tellFull";
import { vq } from "@/vq/scripts/vq";
import { grantRewardList } from "../items/grantRewardList";

/** Packs whose items are put on elsewhere. */
const WITHOUT_EQUIP = [106, 107];

/** The type of packs that bring what they list, and nothing else. */
const THINGS = 1;
/** The type of packs that end the advertisements. */
export const NO_ADS = 6;

/** Where a pack is bought. */
interface Counter {
  /** The end of the events' names, before the pack's number. */
  event: string;
  /** Completes the tag of gold and shells. */
  reason: string;
}

export const storeCounter: Counter = { event: "shopgift", reason: "shopGift" };
export const giftCounter: Counter = { event: "gift", reason: "Gift" };
export const petCounter: Counter = { event: "gift", reason: "superPet_buy" };

/** To be asked before a pack is paid for or fetched: true, and said to the player, when nothing of it would fit in. */
export const tellFullFor = ({ type, rewards = [] }: GiftRow): boolean =>
  type === THINGS && tellFull(...rewards.map((reward) => reward.type));

/** Lets the player pay for a gift pack; grants and counts it before `done` is told. */
export function buyPack(pack: GiftRow, counter: Counter, done: () => void): void {
  const { id, price, name } = pack;
  if (tellFullFor(pack)) return;
  vq.adMgr.dotSendEvent(`click_${counter.event}${id}`);
  const paid = () => {
    vq.adMgr.dotSendEvent(`get_${counter.event}${id}`);
    deliver(pack, counter.reason);
    done();
  };
  if (price) GameManager.shopManager.pay({ id, price, name }, paid);
  else paid();
}

/** Grants what a paid pack brings, and counts it. */
export function deliver({ id, type, rewards = [] }: GiftRow, reason: string): void {
  const { skinManager, petManager, userManager } = GameManager;
  const grant = () => {
    const shown = grantRewardList(rewards, { reason });
    const { ui } = vq;
    if (shown.length) ui.open(ui.views.rewardView, shown, true, WITHOUT_EQUIP.includes(id));
  };
  const deliveries: Record<number, () => void> = {
    [THINGS]: grant,
    2: () => skinManager.unlockAllSlot(rewards[0]?.count ?? 0),
    3: () => petManager.receiveAllPet(),
    4: () => skinManager.receiveAllHeadSkin(),
    5: () => skinManager.receiveAllClawSkin(),
    [NO_ADS]: () => {
      userManager.fixBuyRemoveAd(true);
      grant();
    },
  };
  deliveries[type]?.();
  GameManager.giftMgr.buyGift(id);
}
