/*
 * Builds a battle world of monster systems in which a test can place monsters, move time on and
 * read back events. `field` starts the engine, fills GameManager with a few plain services, adds
 * the systems, a recorder and one player entity, and then triggers GAME_START, INIT_PART and,
 * unless told otherwise, PLAYER_INIT. The functions it returns share that one world: `add`, `hit`
 * and `begin` act on it, `step` moves it on, and `heard` reads what the recorder kept. GameManager
 * is a shared object, so a later call of `field` replaces the services an earlier one put there.
 */
import { monsterSystems } from "@/game/battle/battleSystems";
import { createECS, ECSEvents, type ECSImpl } from "@/game/battle/ecs";
import type { MapSegment, StagePart } from "@/game/battle/records";
import { MonsterComponent } from "@/game/monsters/components/MonsterComponent";
import { MonsterSystem } from "@/game/monsters/systems/MonsterSystem";
import { ObstacleSystem } from "@/game/monsters/systems/ObstacleSystem";
import { ScorpionSystem } from "@/game/monsters/systems/ScorpionSystem";
import { PlayerComponent } from "@/game/player/components/PlayerComponent";
import { GameManager } from "@/game/services/GameManager";
import { GameMode, SelectGameMode } from "@/game/services/gameData";
import { WsConf } from "@/vq/scripts/wsconf";
import { Recorder } from "../battle/Recorder";
import { getConf } from "../battle/tables";
import { startEngine } from "../vq/startFramework";

const STEP = 1 / 60;

interface FieldOptions {
  mode?: GameMode;
  part?: Partial<StagePart>;
  /** Monsters that stand on the map. */
  placed?: MapSegment["monster"];
  stage?: number;
  selectMode?: SelectGameMode;
  /** False to leave the octopus on its way in. */
  ready?: boolean;
}

export interface Field {
  ecs: ECSImpl;
  octopus: PlayerComponent;
  monsters: MonsterSystem;
  add(id: number, x: number, y: number, isBoss?: boolean): MonsterComponent;
  hit(monster: MonsterComponent, value: number, collide?: number): void;
  begin(part: Partial<StagePart>, placed?: MapSegment["monster"], startX?: number): void;
  step(seconds?: number): void;
  /** Arguments of each event of that name so far. */
  heard(event: string): unknown[][];
  alive(id: number): MonsterComponent[];
}

/** The monsters' world with one octopus that stands still at (0, 0), and nothing drawn. */
export function field(options: FieldOptions = {}): Field {
  const run = startEngine();
  Object.assign(GameManager, {
    dataManager: { getConf },
    userManager: { UserData: { playerID: "player" } },
    gmManager: { isShowObstable: false },
    customManager: {
      curSelectMode: options.selectMode ?? SelectGameMode.STAGEMODE,
      multiWavesConf: getConf("MultiWavesConfig"),
    },
    activityMgr: { openLotteries: [] },
    ws: { wsconf: new WsConf() },
  });
  const ecs = createECS();
  const systems = [...monsterSystems(), new ObstacleSystem(null as never), new ScorpionSystem()];
  for (const system of systems) ecs.systems.add(system);
  const monsters = ecs.systems.get(MonsterSystem);
  const recorder = ecs.systems.add(new Recorder());
  const octopus = ecs.entities.add().addComponent(PlayerComponent);
  octopus.init({ playerID: "player", hp: 3 } as never);

  const begin: Field["begin"] = (part, placed = [], startX = 0) => {
    // The caller's part is spread last, so a key that is given as undefined still beats its
    // default: `wave: undefined` leaves the part without a wave list instead of with an empty one.
    const whole = { boosId: 0, isTips: false, target: [], wave: [], ...part };
    const segment = { length: 1977, roads: [], builds: [], monster: placed };
    ecs.events.trigger(ECSEvents.INIT_PART, whole, segment, startX, 0, { id: options.stage ?? 101 });
  };
  ecs.events.trigger(ECSEvents.GAME_START, options.mode ?? GameMode.SEA);
  begin(options.part ?? {}, options.placed);
  if (options.ready !== false) ecs.events.trigger(ECSEvents.PLAYER_INIT);

  // Goes by the component and not by hit points, so a monster that is dead but not yet removed
  // still counts.
  const alive = (id: number) => ecs.components.all(MonsterComponent).filter(({ conf }) => conf.id === id);
  return {
    ecs,
    octopus,
    monsters,
    begin,
    alive,
    add: (id, x, y, isBoss = false) => monsters.createMonster(id, { x, y }, false, isBoss)!,
    hit: (monster, value, collide = 0) =>
      ecs.events.trigger(
        ECSEvents.ATK_MONSTER,
        monster.entityID,
        { orgin: "player", value },
        monster.pos,
        monster.collides[collide],
      ),
    step: (seconds = STEP) => {
      // Time moves in whole frames of 1/60 s, and at least one: 1.6 s makes 96 frames, while 0
      // still makes one. Rounding keeps a floating-point quotient just off a whole number from
      // costing or adding a frame.
      for (let i = Math.max(1, Math.round(seconds / STEP)); i > 0; i--) {
        ecs.update(STEP);
        run.tick();
      }
    },
    heard: (event) => recorder.heard(event),
  };
}
