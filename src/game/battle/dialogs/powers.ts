/*
 * Draws the powers offered to the player and puts a chosen one into effect. `drawPowers` picks
 * from a fixed pool, and `applyPower` turns the pick into battle events, yield bonuses or a helmet
 * for the current user.
 */
import { GameManager } from "@/game/services/GameManager";
import { vq } from "@/vq/scripts/vq";

/**
 * The order matters: `power` treats every kind from MOVESPEED on as a percentage.
 */
export enum POWERTYPE {
  NONE = 0,
  HP = 1,
  DEFENSE = 2,
  MOVESPEED = 3,
  GOLDYIELD = 4,
  SHELLYIELD = 5,
}

export const POWERNAME: Record<POWERTYPE, string> = {
  [POWERTYPE.NONE]: "无",
  [POWERTYPE.HP]: "血量",
  [POWERTYPE.DEFENSE]: "防御",
  [POWERTYPE.MOVESPEED]: "移动速度",
  [POWERTYPE.GOLDYIELD]: "关卡金币收益",
  [POWERTYPE.SHELLYIELD]: "关卡贝壳收益",
};

export interface Power {
  type: POWERTYPE;
  value: number;
  isPercent: boolean;
  /** Picture in "texture/shopProp/". */
  res: string;
}

const power = (type: POWERTYPE, value: number, res: string): Power => {
  // HP (1) and DEFENSE (2) are plain points; MOVESPEED (3) and above are percentages.
  return { type, value, isPercent: type >= POWERTYPE.MOVESPEED, res };
};

/** What the cards of an offer are drawn from; the ends of the list come half as often. */
const pool: Power[] = [
  power(POWERTYPE.HP, 1, "award_heart"),
  power(POWERTYPE.HP, 2, "award_heart"),
  power(POWERTYPE.DEFENSE, 2, "award_coral"),
  power(POWERTYPE.DEFENSE, 3, "award_horseshoe"),
  power(POWERTYPE.MOVESPEED, 5, "skill_addSpeed"),
  power(POWERTYPE.MOVESPEED, 10, "skill_addSpeed"),
  power(POWERTYPE.GOLDYIELD, 30, "award_img_gold"),
  power(POWERTYPE.GOLDYIELD, 50, "award_img_gold"),
  power(POWERTYPE.GOLDYIELD, 80, "award_img_gold"),
  power(POWERTYPE.SHELLYIELD, 20, "award_icon_shell"),
  power(POWERTYPE.SHELLYIELD, 30, "award_icon_shell"),
  power(POWERTYPE.SHELLYIELD, 50, "award_icon_shell"),
];

/** Powers of different kinds. */
export function drawPowers(count: number): Power[] {
  const drawn: Power[] = [];
  // `count` must not exceed the five kinds in the pool, or the loop never ends.
  while (drawn.length < count) {
    const next = pool[vq.randomNum(0, pool.length - 1)];
    // HP +1 and HP +2 count as the same kind, so the second is thrown away and drawn again.
    if (!drawn.some((known) => known.type === next.type)) drawn.push(next);
  }
  return drawn;
}

/**
 * Keyed by the DEFENSE values in the pool; a new value there needs an entry here.
 */
const helmets: Record<number, number> = { 2: 110002, 3: 110003 };

/** For the rest of the stage. */
export function applyPower({ type, value }: Power): void {
  const { event } = vq;
  const { userManager, PowerMgr } = GameManager;
  const user = userManager.UserData;
  // ADD_HP takes the value first, ADD_SPEED the player first.
  if (type === POWERTYPE.HP) event.trigger(event.events.ADD_HP, value, user.playerID);
  if (type === POWERTYPE.MOVESPEED) event.trigger(event.events.ADD_SPEED, user.playerID, value);
  if (type === POWERTYPE.GOLDYIELD) PowerMgr.addGoldPro(value);
  if (type === POWERTYPE.SHELLYIELD) PowerMgr.addShellPro(value);
  if (type === POWERTYPE.DEFENSE) {
    // Both fields are set before the event, so its listeners read the new helmet.
    user.helmetID = helmets[value];
    user.helmetHp = value;
    event.trigger(event.events.REFRESH_HELMET, user.playerID);
  }
}
