/** The kind of an item, in tables, rewards and the bag. */
export enum PROPTYPE {
  NONE = 0,
  SHELL = 1,
  GOLD = 2,
  /** Stamina. */
  POWER = 3,
  /** One more heart. */
  BLOOD = 4,
  /** A tentacle. */
  CLAWS = 5,
  HELMET = 6,
  PET = 7,
  HEAD_SKIN = 8,
  CLAW_SKIN = 9,
  HEAD_SKIN_FRAGMENT = 10,
  CLAW_SKIN_FRAGMENT = 11,
  /** Universal fragments, good for any skin. */
  WANNENG_FRAGMENT = 12,
  /** The dragon-boat event's token. */
  ZONGZI = 13,
  /** One more cell in the weapon shop. */
  SHOPGRID = 14,
  LIFE = 15,
  UNLOCK_PROP = 16,
  /** A chest found in battle. */
  GAMEBOX = 17,
}

/** The tentacle that everybody begins with. */
export const PLAIN_CLAW = 1001;
/** So many tentacles can a player own. */
export const MOST_CLAWS = 16;

/** The stage of the first city after which costumes are open; from 0. */
export const COSTUME_STAGE = 2;

/** The terrain of a level. */
export enum GameMode {
  LAND = 0,
  SEA = 1,
}

export enum SelectGameMode {
  STAGEMODE = 1,
  COOPERATION = 2,
  ENDLESSMODE = 3,
}

/** The kind of a head skin's skill. */
export enum SkinSkillType {
  Shield = 1,
  ScopeRepel = 2,
  Lasing = 3,
  TrackDecBullet = 4,
  DirBullet = 5,
  MeleeAtkRate = 6,
  TrackShells = 7,
  RangeAtkSpeed = 8,
  MoveSpeed = 9,
  ActiveShiled = 10,
  ShotBlast = 11,
  SkyDownMissile = 12,
}

/** Those that have a button, in the order of their turns in battle. */
export const ACTIVE_SKILLS = [
  SkinSkillType.ActiveShiled,
  SkinSkillType.ScopeRepel,
  SkinSkillType.Lasing,
  SkinSkillType.TrackDecBullet,
  SkinSkillType.DirBullet,
  SkinSkillType.TrackShells,
  SkinSkillType.SkyDownMissile,
] as const;

export type ActiveSkill = (typeof ACTIVE_SKILLS)[number];

/** How a costume is won. */
export enum SkinNeed {
  VIDEOS = 1,
  /** Fragments, gold or shells. */
  COST = 2,
  SUPER_MODE = 3,
  DRAGON_BOAT = 4,
  PACK = 5,
  /** Videos too, on a screen of its own. */
  FEATURED = 6,
  PHARAOH = 7,
}

/** The kind of a pet's skill. */
export enum PetType {
  URCHIN = 1,
  PUFFER = 2,
  EEL = 3,
  STARFISH = 4,
  NAUTILUS = 5,
}

/** The kind of a daily task of the lottery events. */
export enum LotteryType {
  SIGN = 1,
  PASS_LEVEL = 2,
  KILL_MONSTER = 3,
  LOOK_VIDEO = 4,
  FOLLOW = 5,
}

export enum CollideGroup {
  bullet = "bullet",
  monster = "monster",
  player = "player",
  claw = "claw",
  obstacle = "obstacle",
}
