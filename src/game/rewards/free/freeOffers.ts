/*
 * Gathers the differences between the free gold, shell, power and debris screens in one table, so
 * that the same screen code can serve all four. Each entry reads its limits from the configuration
 * and its progress from the player's daily record, and changes the player only through `grant`.
 * The readers are functions, so a caller gets the values of that moment and should ask again after
 * a grant.
 */
import type { Point } from "@/engine";
import { GameManager } from "@/game/services/GameManager";
import { PROPTYPE } from "@/game/services/gameData";
import { stageTag } from "@/game/services/stageTag";
import { wsconf } from "@/vq/scripts/wsconf";
import type { RewardData } from "../items/rewards";

/** How the four screens with free currency differ. */
export interface FreeOffer {
  /** Part of the names that analytics and advertising know. */
  name: "Gold" | "Shell" | "Power" | "Debris";
  type: PROPTYPE;
  placement: string;
  /** Videos a day, seconds between two, and what each brings. */
  limits: () => { maxCount: number; waitTime: number; awards: number[] };
  /** Videos granted today and the moment of the last. */
  today: () => { count: number; last: number };
  grant: (amount: number) => void;
  /**
   * Limited to four fields of RewardData, so a misspelt name fails to compile.
   */
  shownAs: keyof Pick<RewardData, "goldCount" | "shellCount" | "powerCount" | "debrisCount">;
  /** Where the buttons stand: usually, on one host, and beside the advertisement of others. */
  buttons: Record<"usual" | "wechat" | "aside", Point>;
  /** Where the host's own advertisement stands. */
  ad: Point;
}

/**
 * A function, not a stored value: every reader below looks the record up through userManager
 * again, and nothing is touched while this module loads.
 */
const daily = () => GameManager.userManager.UserDaily;

/**
 * `satisfies` checks each entry against FreeOffer and types `amount`, yet keeps the exact keys, so
 * `freeOffers.gold` is known to exist.
 */
export const freeOffers = {
  gold: {
    name: "Gold",
    type: PROPTYPE.GOLD,
    placement: "getCoin",
    // Copies the currency's settings and adds its own award list under the common name `awards`;
    // the copy is shallow, so the list itself is shared with the configuration.
    limits: () => ({ ...wsconf().freeGold, awards: wsconf().freeGold.goldAward }),
    today: () => ({ count: daily().adGoldTimes, last: daily().lastGoldAdTime }),
    grant: (amount) => {
      // Gold and shells are booked with a reason and a stage tag; power and debris take the amount
      // alone.
      GameManager.userManager.fixGold(amount, "freecoin", stageTag("freeCoin"));
      GameManager.userManager.addGoldTime();
    },
    shownAs: "goldCount",
    buttons: { usual: { x: 0, y: -156 }, wechat: { x: 188, y: -156 }, aside: { x: 260, y: -30 } },
    ad: { x: 0, y: -160 },
  },
  shell: {
    name: "Shell",
    type: PROPTYPE.SHELL,
    placement: "getShell",
    limits: () => ({ ...wsconf().freeShell, awards: wsconf().freeShell.shellAward }),
    today: () => ({ count: daily().adShellTimes, last: daily().lastShellAdTime }),
    grant: (amount) => {
      GameManager.userManager.fixShell(amount, "level", stageTag("freeShell"));
      GameManager.userManager.addShellTime();
    },
    shownAs: "shellCount",
    buttons: { usual: { x: 0, y: -164 }, wechat: { x: 188, y: -164 }, aside: { x: 260, y: -30 } },
    ad: { x: 1, y: -166 },
  },
  power: {
    name: "Power",
    type: PROPTYPE.POWER,
    placement: "getPower",
    limits: () => ({ ...wsconf().freePower, awards: wsconf().freePower.powerAward }),
    today: () => ({ count: daily().adPowerTime, last: daily().lastPowerAdTime }),
    grant: (amount) => {
      // Amount first, then the day's bookkeeping: both belong to one grant, so callers need no
      // second step.
      GameManager.userManager.fixPower(amount);
      GameManager.userManager.addPowerTime();
    },
    shownAs: "powerCount",
    buttons: { usual: { x: 0, y: -164 }, wechat: { x: 0, y: -156 }, aside: { x: 290, y: -30 } },
    ad: { x: 2, y: -166 },
  },
  debris: {
    name: "Debris",
    type: PROPTYPE.WANNENG_FRAGMENT,
    placement: "getDebris",
    limits: () => ({ ...wsconf().freeDebris, awards: wsconf().freeDebris.debrisAward }),
    today: () => ({ count: daily().adDebrisTimes, last: daily().lastDebrisAdTime }),
    grant: (amount) => {
      GameManager.userManager.fixDebris(amount);
      GameManager.userManager.addDebrisTime();
    },
    shownAs: "debrisCount",
    buttons: { usual: { x: 0, y: -164 }, wechat: { x: 0, y: -164 }, aside: { x: 260, y: -30 } },
    ad: { x: 1, y: -166 },
  },
} satisfies Record<string, FreeOffer>;
