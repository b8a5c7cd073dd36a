/*
 * Names the events of the battle world and ties each name to the arguments it carries. `event`
 * builds the entries of the table, and `PayloadOf` reads the arguments back, so that
 * `ECSSystem.on` and `ECSSystem.trigger` check handler and caller against the same list. At run
 * time only the string is left: `EventsImpl` looks it up in each loaded system and passes the
 * arguments by position. A changed order in a list therefore has to be followed by both sides. The
 * string, not the key, decides who is reached: PLAYER_SET_SKILL, for one, travels as "USER_SKILL".
 */
import type { Point } from "@/engine";
import type { MonsterComponent } from "@/game/monsters/components/MonsterComponent";
import type { PropComponent } from "@/game/monsters/components/PropComponent";
import type { PlayerComponent } from "@/game/player/components/PlayerComponent";
import type { TongueComponent } from "@/game/player/components/TongueComponent";
import type { GameMode } from "@/game/services/gameData";
import type { Collide, Hurt } from "../objects";
import type { HeadSkillData, MapSegment, PlayerCol, PlayerInfo, StageConf, StagePart } from "../records";

/**
 * Exists for the type checker alone: `declare` creates no value, so reading `payload` in running
 * code would fail, and no event string really has such a property. Being unique and not exported,
 * the key keeps ordinary strings from passing as an `ECSEvent`. `PayloadOf` relies on that. For
 * `ECSEvents.ADD_HP` it finds the brand and gives [points: number, playerID: string]; for the bare
 * literal "ADD_HP" it finds none and gives any[]. Both reach the same handlers, but only the first
 * has its arguments checked.
 */
declare const payload: unique symbol;

/** The name of an event of the battle world, which knows what the event carries. */
type ECSEvent<Args extends unknown[]> = string & { readonly [payload]: Args };

/** What handlers of an event get. A name of one's own carries anything. */
// biome-ignore lint/suspicious/noExplicitAny: nothing is known of such a name
export type PayloadOf<Event extends string> = Event extends ECSEvent<infer Args> ? Args : any[];

/**
 * Returns the name unchanged; the cast only adds the brand, so nothing verifies that the list fits
 * what handlers expect. `Args` cannot be inferred from the name: leave it out and the event
 * carries nothing, as with GAME_CLEAR. Optional members stay optional for the caller, so
 * CALL_MONSTER may be raised with an id alone. Since arguments go by position, a SHOOT_BULLET with
 * a `clawID` but no target must pass undefined for the target. It has to stand above the table,
 * which calls it while the module loads.
 */
const event = <Args extends unknown[] = []>(name: string) => name as ECSEvent<Args>;

/** Monsters, octopuses, bullets, buffs and effects are told by their entity's id. */
export const ECSEvents = {
  /** In co-operation the partner comes first. */
  CREATE_PLAYER: event<[infos: PlayerInfo[]]>("CREATE_PLAYER"),
  GAME_INIT: event<[stage: StageConf]>("GAME_INIT"),
  GAME_START: event<[mode: GameMode, first?: PlayerInfo]>("GAME_START"),
  GAME_CLEAR: event("GAME_CLEAR"),
  PLAYER_COL: event<[input: PlayerCol]>("PLAYER_COL"),
  /** `kind`: 0 killed, 1 escaped. `origin`: whose player ended it, the ramming octopus's entity, or "". */
  KILL_MONSTER: event<[monster: string, kind: number, origin: string]>("KILL_MONSTER"),
  ATK_MONSTER:
    event<[monster: string, hurt: Hurt, at: Point, collider: Collide | null, bulletID?: number]>(
      "ATK_MONSTER",
    ),
  ATK_PLAYER: event<[octopus: string, hurt: Hurt]>("ATK_PLAYER"),
  ELE_SHOCK_PLAYER: event<[octopus: PlayerComponent]>("ELE_SHOCK_PLAYER"),
  PLAYER_SET_SKILL: event<[playerID: string, petSkill: number]>("USER_SKILL"),
  PLAYER_SET_SKINSKILL: event<[playerID: string, skills: HeadSkillData]>("PLAYER_SET_SKINSKILL"),
  DEBUFFTO_PLAYER: event<[octopus: PlayerComponent, buffID: number, seconds: number]>("DEBUFFTO_PLAYER"),
  ADD_HP: event<[points: number, playerID: string]>("ADD_HP"),
  UPDATE_HELMET: event<[playerID: string]>("UPDATE_HELMET"),
  ADD_SPEED: event<[playerID: string, bonus: number]>("ADD_SPEED"),
  PLAYER_SKILL: event<[playerID: string, pet: string]>("PLAYER_SKILL"),
  PLAYER_SKILSOUND: event<[playerID: string, sound: number]>("PLAYER_SKILSOUND"),
  PLAYER_SKILLEND: event<[playerID: string, pet: string]>("PLAYER_SKILLEND"),
  /** Never raised. */
  PET_PUFFER: event("PET_PUFFER"),
  PLAYERUSESKILL: event("PLAYERUSESKILL"),
  PET_CDEND: event<[playerID: string, pet: string]>("PET_CDEND"),
  PLAYER_INIT: event("PLAYER_INIT"),
  /** `clawID`: the row of the tentacle that fires. */
  SHOOT_BULLET:
    event<[bulletID: number, angle: number, hurt: Hurt, from: Point, target?: string, clawID?: number]>(
      "SHOOT_BULLET",
    ),
  CREATE_BUFF: event<[buffID: number, monster: string]>("CREATE_BUFF"),
  DEY_BUFF: event<[buff: string]>("DEY_BUFF"),
  /** The furthest that the octopus has come. */
  UPDATE_PROGRESS: event<[x: number]>("UPDATE_PROGRESS"),
  INIT_PART:
    event<[part: StagePart, segment: MapSegment, startX: number, index: number, stage: StageConf]>(
      "INIT_PART",
    ),
  /** Never raised. */
  STATE_ENTER: event("STATE_ENTER"),
  /** Never raised. */
  STATE_OUT: event("STATE_OUT"),
  /** Never raised. */
  SKILL_READY: event("SKILL_READY"),
  /** Without a place the monster's own rule decides. */
  CALL_MONSTER:
    event<[id: number, at?: Point, isHidden?: boolean, isBoss?: boolean, isAd?: boolean, boxID?: number]>(
      "CALL_MONSTER",
    ),
  Pause_MONSTER: event("Pause_MONSTER"),
  Resume_MONSTER: event("Resume_MONSTER"),
  PLAYER_DEAD: event<[partner: PlayerComponent]>("PLAYER_DEAD"),
  Game_Result: event("Game_Result"),
  GAME_REVIVE: event("GAME_REVIVE"),
  CALL_PET: event("CALL_PET"),
  /** Never raised. */
  CALL_PET_SUCCESS: event("CALL_PET_SUCCESS"),
  SHOW_TEMPORAYRPET: event<[petID: number]>("SHOW_TEMPORAYRPET"),
  SHOW_TEMPORARYPETSUCCESS: event<[petID: number, playerID: string]>("SHOW_TEMPORARYPETSUCCESS"),
  ELECTRICMONSTER: event<[monster: MonsterComponent, seconds: number]>("ELECTRICMONSTER"),
  PLAYER_ONHIT: event<[playerID: string]>("PLAYER_ONHIT"),
  DELETE_PROP: event<[prop: PropComponent]>("DELETE_PROP"),
  NEARBUILD: event<[playerID: string, isNear: number]>("NEARBUILD"),
  RENDER_CREATE_PLAYER: event<[octopus: PlayerComponent]>("RENDER_CREATE_PLAYER"),
  RENDER_MONSTER_IMG: event<[monster: MonsterComponent]>("RENDER_MONSTER_IMG"),
  RENDER_CREATE_MONSTER: event<[monster: MonsterComponent, id: number]>("RENDER_CREATE_MONSTER"),
  /** A boss has called another one. */
  RENDER_CALL_BOSS: event<[id: number]>("RENDER_CALL_BOSS"),
  RENDER_DIE_MONSTER: event<[monster: string]>("RENDER_DIE_MONSTER"),
  RENDER_HIT_MONSTER:
    event<[monster: string, hurt: Hurt, at: Point, collider: Collide | null, bulletID?: number]>(
      "RENDER_HIT_MONSTER",
    ),
  RENDER_HP_MONSTER: event<[monster: string, hp: number, maxHp: number]>("RENDER_HP_MONSTER"),
  RENDER_HIT_PLAYER:
    event<[playerID: string, hurt: Hurt, helmetID: number, helmetHp: number, shields: number]>(
      "RENDER_HIT_PLAYER",
    ),
  RENDER_HP_PLAYER: event<[playerID: string, hp: number, maxHp: number]>("RENDER_HP_PLAYER"),
  RENDER_HELMET_PLAYER: event<[playerID: string, hp: number]>("RENDER_HELMET_PLAYER"),
  RENDER_DIE_PLAYER: event<[octopus: PlayerComponent, hurt: Hurt]>("RENDER_DIE_PLAYER"),
  RENDER_DIE_AIPLAYER: event<[partner: PlayerComponent]>("RENDER_DIE_AIPLAYER"),
  RENDER_REVIVE_PLAYER: event<[playerID: string, hp: number, maxHp: number]>("RENDER_REVIVE_PLAYER"),
  RENDER_CLAW_ATK: event<[claw: string]>("RENDER_CLAW_ATK"),
  RENDER_CLAW_STATE: event<[claw: string]>("RENDER_CLAW_STATE"),
  /** Never raised. */
  RENDER_BULLET_STATE: event("RENDER_CLAW_STATE"),
  RENDER_CREATE_BULLET: event<[bullet: string, id: number, clawID?: number]>("RENDER_CREATE_BULLET"),
  RENDER_DEY_BULLET: event<[bullet: string]>("RENDER_DEY_BULLET"),
  RENDER_DEY_BUFF: event<[buff: string]>("RENDER_DEY_BUFF"),
  RENDER_UPDATE_BUFF: event<[buff: string]>("RENDER_UPDATE_BUFF"),
  RENDER_CREATE_BUFF: event<[buff: string]>("RENDER_ADD_BUFF"),
  /** `total`: collected in the stage so far. */
  RENDER_ADD_COIN: event<[at: Point, total: number, coins: number]>("RENDER_ADD_COIN"),
  RENDER_ADD_HP: event<[at: Point, points: number]>("RENDER_ADD_HP"),
  RENDER_ADD_SHIELD: event<[at: Point]>("RENDER_ADD_SHIELD"),
  RENDER_CREARTE_PROP: event<[prop: PropComponent]>("RENDER_CREARTE_PROP"),
  RENDER_DEL_PROP: event<[prop: PropComponent]>("RENDER_DEL_PROP"),
  RENDER_TAG_MAP: event<[at: Point, seconds: number, effectID?: number]>("RENDER_TAG_MAP"),
  RENDER_DES_ROAD: event<[at: Point, seconds: number]>("RENDER_DES_ROAD"),
  /** A chain or a worm loses a part. */
  RENDER_CEN_PART: event<[monster: MonsterComponent, at: Point]>("RENDER_CEN_PART"),
  RENDER_CREATE_TONGUE: event<[tongue: TongueComponent]>("RENDER_CREATE_TONGUE"),
  RENDER_DEY_TONGUE: event<[tongue: string]>("RENDER_DEY_TONGUE"),
  RENDER_CREATE_SKILL: event<[effect: string, skillID: number]>("RENDER_CREATE_SKILL"),
  RENDER_DEY_SKILL: event<[effect: string]>("RENDER_DEY_SKILL"),
  RENDER_PROP_EFFECT:
    event<[id: number, at: Point, isShaking: boolean, isLarge: boolean]>("RENDER_PROP_EFFECT"),
  ELE_SHOCKMONSTER: event<[monster: MonsterComponent]>("ELE_SHOCKMONSTER"),
  /** Never raised. */
  PVP_CREATE_PLAYER: event("PVP_CREATE_PLAYER"),
};
