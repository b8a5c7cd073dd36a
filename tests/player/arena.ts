/*
 * Builds a battle world for tests of the player without loading a game. `arena` starts the engine,
 * fills the shared `GameManager` with the few managers the systems read, adds the systems and a
 * recorder, and then creates the players, the game and an empty part by events. The returned
 * object drives this world: `step` moves time, `monster` and `roll` act on it, and `log` and
 * `heard` tell what happened. As `GameManager` is shared, a later arena replaces the managers of
 * an earlier one.
 */
import type { BattleView } from "@/game/battle/BattleView";
import { createECS, ECSEvents, type ECSImpl } from "@/game/battle/ecs";
import type { PlayerInfo } from "@/game/battle/records";
import type { MonsterComponent } from "@/game/monsters/components/MonsterComponent";
import { MonsterSystem } from "@/game/monsters/systems/MonsterSystem";
import { ObstacleSystem } from "@/game/monsters/systems/ObstacleSystem";
import { PropSystem } from "@/game/monsters/systems/PropSystem";
import { ClawComponent } from "@/game/player/components/ClawComponent";
import type { PlayerComponent } from "@/game/player/components/PlayerComponent";
import { BuffSystem } from "@/game/player/systems/BuffSystem";
import { BulletSystem } from "@/game/player/systems/BulletSystem";
import { ClawSystem } from "@/game/player/systems/ClawSystem";
import { PetSkillSystem } from "@/game/player/systems/PetSkillSystem";
import { PlayerAISystem } from "@/game/player/systems/PlayerAISystem";
import { PlayerControlSystem } from "@/game/player/systems/PlayerControlSystem";
import { SkinSkillSystem } from "@/game/player/systems/SkinSkillSystem";
import { GameManager } from "@/game/services/GameManager";
import { GameMode, SelectGameMode } from "@/game/services/gameData";
import { Recorder } from "../battle/Recorder";
import { getConf } from "../battle/tables";
import { startEngine } from "../vq/startFramework";

const STEP = 1 / 60;

/** Answers every call with itself, for views that nobody looks at. */
// biome-ignore lint/suspicious/noExplicitAny: stands for any view
const blind: any = new Proxy(() => {}, {
  // Turned into a number it is 0, so sums with it don't fail.
  get: (_, key) => (key === Symbol.toPrimitive ? () => 0 : blind),
  apply: () => blind,
  // Drops the value but reports success; false would throw in strict mode.
  set: () => true,
});

export interface ArenaOptions {
  claws?: number[];
  mode?: GameMode;
  pets?: number[];
  /** Skill groups of the worn head skin, at level `skinLevel`. */
  skills?: number[][];
  skinLevel?: number;
  /**
   * Claws of a second octopus, steered by the game; left out, there is none.
   */
  partner?: number[];
  /**
   * Overrides the player's own record. The partner's is copied from it, so fields not set again
   * there, such as `helmetID`, change for both.
   */
  info?: Partial<PlayerInfo>;
  /** The first battle is still being taught. */
  tutorial?: boolean;
  /** Run the octopus in before the test begins. */
  ready?: boolean;
}

export interface Arena {
  ecs: ECSImpl;
  player: PlayerComponent;
  claws: readonly ClawComponent[];
  log: Recorder["log"];
  /** Arguments of each event of that name. */
  heard(event: string): unknown[][];
  step(seconds?: number): void;
  monster(id: number, x: number, y: number): MonsterComponent;
  roll(direction: number): void;
}

/** A battle world with the octopus's and the monsters' basic systems, and nothing drawn. */
export function arena(options: ArenaOptions = {}): Arena {
  const { mode = GameMode.SEA, pets = [0, 0], skills, skinLevel = 1, partner, ready = true } = options;
  const run = startEngine();
  const groups = (skills ?? []).map((skillIds) => ({ lv: skinLevel, skillIds }));
  const skin = 10002;
  Object.assign(GameManager, {
    dataManager: { getConf },
    userManager: {
      UserData: { playerID: "player", helmetID: 0, helmetHp: 0 },
      UserLevel: { curEquipPet: pets },
      curMaxHP: 3,
    },
    activityMgr: { openLotteries: [] },
    gmManager: { isOpenInvincible: false },
    customManager: { curSelectMode: SelectGameMode.STAGEMODE },
    guideManager: { isFinish: () => !options.tutorial },
    variableManager: { temporaryPet: null },
    ws: { wsconf: { levelBuildHp: {}, boxMonsterDir: 2 } },
    skinManager: {
      getHeadSkinIdArr: () => groups,
      // Gives one entry for each skill, with a single id in `skillIds`: `[[1, 2], [3]]` at level 1
      // becomes three entries, each with `lv` 1.
      getHeadSkinSkillIdsById: () =>
        groups.flatMap(({ lv, skillIds }) => skillIds.map((id) => ({ lv, skillIds: id }))),
      getHeadSkinDataConf: (id: number) => getConf("skinSkill").get(id),
    },
    resManager: { uiPool: blind },
  });

  const ecs = createECS();
  const battle = { mapControl: blind } as BattleView;
  for (const system of [
    new PlayerControlSystem(),
    new PlayerAISystem(),
    new ClawSystem(),
    new MonsterSystem(),
    new PropSystem(),
    new BulletSystem(),
    new BuffSystem(),
    new ObstacleSystem(battle),
    new PetSkillSystem(battle),
    new SkinSkillSystem(battle),
  ]) {
    ecs.systems.add(system);
  }
  const recorder = ecs.systems.add(new Recorder());

  const info: PlayerInfo = {
    name: "",
    playerID: "player",
    hp: 3,
    maxHp: 3,
    clawsID: options.claws ?? [],
    helmetID: 0,
    helmetHp: 0,
    curEquipPet: pets,
    curWearHeadSkin: skills ? skin : -1,
    isP1: true,
    isAI: false,
    ...options.info,
  };
  const other: PlayerInfo = {
    ...info,
    playerID: "player2ID",
    hp: 5,
    maxHp: 5,
    clawsID: partner ?? [],
    curEquipPet: [1001],
    curWearHeadSkin: -1,
    isP1: false,
    isAI: true,
  };
  const part = { boosId: 0, isTips: false, target: [], wave: [] };
  // No roads, builds or monsters, so a test places its own with `monster`.
  const segment = { length: 4000, roads: [], builds: [], monster: [] };
  // The partner goes first in the list, so the local player can't be taken by its position. The
  // players must exist before the two events that follow.
  ecs.events.trigger(ECSEvents.CREATE_PLAYER, partner ? [other, info] : [info]);
  ecs.events.trigger(ECSEvents.GAME_START, mode, info);
  ecs.events.trigger(ECSEvents.INIT_PART, part, segment, 0, 0, { id: 101 });

  const step = (seconds = STEP) => {
    // Rounds to whole frames and runs at least one: 4 seconds are 240 frames, and 0.001 is still
    // 1.
    for (let i = Math.max(1, Math.round(seconds / STEP)); i > 0; i--) {
      ecs.update(STEP);
      // The engine's own clock moves along with the world, frame by frame.
      run.tick();
    }
  };
  const player = ecs.systems.get(PlayerControlSystem).getPlayer()!;
  if (ready) {
    step(4);
    // Empties the list in place, since this same array is handed out as `log`. Events of the
    // run-in are thus not seen by the test.
    recorder.log.length = 0;
  }
  return {
    ecs,
    player,
    claws: ecs.components.all(ClawComponent),
    log: recorder.log,
    heard: (event) => recorder.heard(event),
    step,
    monster: (id, x, y) => ecs.systems.get(MonsterSystem).createMonster(id, { x, y })!,
    // Goes through the control event with no skill in use, so it tells the octopus just a
    // direction.
    roll: (rotateState) =>
      ecs.events.trigger(ECSEvents.PLAYER_COL, {
        playerID: "player",
        rotateState,
        useSkillId: 0,
        headSkillData: { lv: 0, skillIds: [] },
      }),
  };
}
