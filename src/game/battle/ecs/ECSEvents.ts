/** The events of the battle world with what they carry, in order. Values are the names heard by handlers. */
export const ECSEvents = {
  /** list of PlayerInfo (co-operation: partner first) */
  CREATE_PLAYER: "CREATE_PLAYER",
  /** stage row (table level or MultiLevel) */
  GAME_INIT: "GAME_INIT",
  /** game mode of the stage (0 land, 1 sea); first PlayerInfo of the stage controller's list (no handler reads it) */
  GAME_START: "GAME_START",
  GAME_CLEAR: "GAME_CLEAR",
  /** input record PlayerCol */
  PLAYER_COL: "PLAYER_COL",
  /** monster entity id; kill kind (0 killed, 1 escaped); origin of the ending: the killer's player id from most raisers, an octopus's entity id from the chain and worm rammings, "" when none */
  KILL_MONSTER: "KILL_MONSTER",
  /** monster entity id; Hurt; position of the hit; the monster collider that was hit, or nothing; bullet id (bullets only) */
  ATK_MONSTER: "ATK_MONSTER",
  /** octopus entity id; Hurt */
  ATK_PLAYER: "ATK_PLAYER",
  /** octopus component */
  ELE_SHOCK_PLAYER: "ELE_SHOCK_PLAYER",
  /** player id; id of the pet skill to use */
  PLAYER_SET_SKILL: "USER_SKILL",
  /** player id; head-skill record of the input */
  PLAYER_SET_SKINSKILL: "PLAYER_SET_SKINSKILL",
  /** octopus component; buff id; duration */
  DEBUFFTO_PLAYER: "DEBUFFTO_PLAYER",
  /** hit points to add; player id */
  ADD_HP: "ADD_HP",
  /** player id */
  UPDATE_HELMET: "UPDATE_HELMET",
  /** player id; speed bonus */
  ADD_SPEED: "ADD_SPEED",
  /** player id; pet entity id */
  PLAYER_SKILL: "PLAYER_SKILL",
  /** player id; sound id */
  PLAYER_SKILSOUND: "PLAYER_SKILSOUND",
  /** player id; pet entity id */
  PLAYER_SKILLEND: "PLAYER_SKILLEND",
  /** never raised */
  PET_PUFFER: "PET_PUFFER",
  PLAYERUSESKILL: "PLAYERUSESKILL",
  /** player id; pet entity id */
  PET_CDEND: "PET_CDEND",
  PLAYER_INIT: "PLAYER_INIT",
  /** bullet id; direction angle; Hurt; start position; target id (text: "" from tentacles, absent from skills and pets); id of the firing tentacle's row (absent from skills and pets) */
  SHOOT_BULLET: "SHOOT_BULLET",
  /** buff id; target monster entity id */
  CREATE_BUFF: "CREATE_BUFF",
  /** buff entity id */
  DEY_BUFF: "DEY_BUFF",
  /** furthest x reached by the octopus */
  UPDATE_PROGRESS: "UPDATE_PROGRESS",
  /** stage part record; map segment record (table sceneData); start x of the segment; part index; stage row */
  INIT_PART: "INIT_PART",
  /** never raised */
  STATE_ENTER: "STATE_ENTER",
  /** never raised */
  STATE_OUT: "STATE_OUT",
  /** never raised */
  SKILL_READY: "SKILL_READY",
  /** monster id; position, or nothing (the monster's own start rule decides); hidden flag; boss flag; advertised flag; game-box id (0 when none) */
  CALL_MONSTER: "CALL_MONSTER",
  Pause_MONSTER: "Pause_MONSTER",
  Resume_MONSTER: "Resume_MONSTER",
  /** octopus component of the computer partner */
  PLAYER_DEAD: "PLAYER_DEAD",
  Game_Result: "Game_Result",
  GAME_REVIVE: "GAME_REVIVE",
  CALL_PET: "CALL_PET",
  /** never raised */
  CALL_PET_SUCCESS: "CALL_PET_SUCCESS",
  /** pet id */
  SHOW_TEMPORAYRPET: "SHOW_TEMPORAYRPET",
  /** pet id; player id */
  SHOW_TEMPORARYPETSUCCESS: "SHOW_TEMPORARYPETSUCCESS",
  /** monster component; paralysis time */
  ELECTRICMONSTER: "ELECTRICMONSTER",
  /** player id */
  PLAYER_ONHIT: "PLAYER_ONHIT",
  /** enemy projectile component */
  DELETE_PROP: "DELETE_PROP",
  /** player id; 1 when near a building, 0 when not */
  NEARBUILD: "NEARBUILD",
  /** octopus component */
  RENDER_CREATE_PLAYER: "RENDER_CREATE_PLAYER",
  /** monster component */
  RENDER_MONSTER_IMG: "RENDER_MONSTER_IMG",
  /** monster component; monster id */
  RENDER_CREATE_MONSTER: "RENDER_CREATE_MONSTER",
  /** monster entity id */
  RENDER_DIE_MONSTER: "RENDER_DIE_MONSTER",
  /** monster entity id; Hurt; position of the hit; collider; bullet id (0 when absent) */
  RENDER_HIT_MONSTER: "RENDER_HIT_MONSTER",
  /** monster entity id; hit points; maximum hit points */
  RENDER_HP_MONSTER: "RENDER_HP_MONSTER",
  /** player id; Hurt; helmet id; helmet hit points; remaining shield count */
  RENDER_HIT_PLAYER: "RENDER_HIT_PLAYER",
  /** player id; hit points; hit points of its PlayerInfo */
  RENDER_HP_PLAYER: "RENDER_HP_PLAYER",
  /** player id; helmet hit points to show */
  RENDER_HELMET_PLAYER: "RENDER_HELMET_PLAYER",
  /** octopus component of the local player; the fatal Hurt */
  RENDER_DIE_PLAYER: "RENDER_DIE_PLAYER",
  /** octopus component of the computer partner */
  RENDER_DIE_AIPLAYER: "RENDER_DIE_AIPLAYER",
  /** player id; hit points; hit points */
  RENDER_REVIVE_PLAYER: "RENDER_REVIVE_PLAYER",
  /** tentacle entity id */
  RENDER_CLAW_ATK: "RENDER_CLAW_ATK",
  /** tentacle entity id */
  RENDER_CLAW_STATE: "RENDER_CLAW_STATE",
  /** never raised */
  RENDER_BULLET_STATE: "RENDER_CLAW_STATE",
  /** bullet entity id; bullet id; id of the firing tentacle's row */
  RENDER_CREATE_BULLET: "RENDER_CREATE_BULLET",
  /** bullet entity id */
  RENDER_DEY_BULLET: "RENDER_DEY_BULLET",
  /** buff entity id */
  RENDER_DEY_BUFF: "RENDER_DEY_BUFF",
  /** buff entity id */
  RENDER_UPDATE_BUFF: "RENDER_UPDATE_BUFF",
  /** buff entity id */
  RENDER_CREATE_BUFF: "RENDER_ADD_BUFF",
  /** position; coins collected in the stage so far; number of coins to fly (10 from a boss, else 5) */
  RENDER_ADD_COIN: "RENDER_ADD_COIN",
  /** position; hit points */
  RENDER_ADD_HP: "RENDER_ADD_HP",
  /** position */
  RENDER_ADD_SHIELD: "RENDER_ADD_SHIELD",
  /** enemy projectile component */
  RENDER_CREARTE_PROP: "RENDER_CREARTE_PROP",
  /** enemy projectile component */
  RENDER_DEL_PROP: "RENDER_DEL_PROP",
  /** position; seconds; frame-effect id (10001 when absent) */
  RENDER_TAG_MAP: "RENDER_TAG_MAP",
  /** position; seconds */
  RENDER_DES_ROAD: "RENDER_DES_ROAD",
  /** chain or worm monster component; position */
  RENDER_CEN_PART: "RENDER_CEN_PART",
  /** tongue component */
  RENDER_CREATE_TONGUE: "RENDER_CREATE_TONGUE",
  /** tongue entity id */
  RENDER_DEY_TONGUE: "RENDER_DEY_TONGUE",
  /** skill-effect entity id; skill id */
  RENDER_CREATE_SKILL: "RENDER_CREATE_SKILL",
  /** skill-effect entity id */
  RENDER_DEY_SKILL: "RENDER_DEY_SKILL",
  /** effect id; position; two switches of the explosion effect */
  RENDER_PROP_EFFECT: "RENDER_PROP_EFFECT",
  /** monster component */
  ELE_SHOCKMONSTER: "ELE_SHOCKMONSTER",
  /** never raised */
  PVP_CREATE_PLAYER: "PVP_CREATE_PLAYER",
} as const;
