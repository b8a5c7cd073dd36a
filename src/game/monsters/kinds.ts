import type { ECSEntity } from "@/game/battle/ecs/ECSEntity";
import type { ComponentType } from "@/game/battle/ecs/types";
import type { WaveMonster } from "@/game/battle/records";
import { BatteryComponent } from "./components/BatteryComponent";
import { BlastComponent } from "./components/BlastComponent";
import type { CallEntry } from "./components/CallEntry";
import { ChainComponent } from "./components/ChainComponent";
import { CoffinComponent } from "./components/CoffinComponent";
import { CoffinPlaneComponent } from "./components/CoffinPlaneComponent";
import { CrabbossComponent } from "./components/CrabbossComponent";
import { EagleManComponent } from "./components/EagleManComponent";
import { ElectricityComponent } from "./components/ElectricityComponent";
import { EscapeComponent } from "./components/EscapeComponent";
import { FireBallTankComponent } from "./components/FireBallTankComponent";
import { HopperBossComponent } from "./components/HopperBossComponent";
import { IceMonsterComponent } from "./components/IceMonsterComponent";
import { JianDuoBuildComponent } from "./components/JianDuoBuildComponent";
import { LaserPlaneComponent } from "./components/LaserPlaneComponent";
import { MimebossComponent } from "./components/MimebossComponent";
import { MiniHopperComponent } from "./components/MiniHopperComponent";
import { MissiletankComponent } from "./components/MissiletankComponent";
import type { MonsterComponent } from "./components/MonsterComponent";
import { MummyComponent } from "./components/MummyComponent";
import { ObstacleComponent } from "./components/ObstacleComponent";
import { PillbugBossComponent } from "./components/PillbugBossComponent";
import { RobooctobossComponent } from "./components/RobooctobossComponent";
import { SandwormComponent } from "./components/SandwormComponent";
import { ScorpionFireComponent } from "./components/ScorpionFireComponent";
import { ScorpionICEComponent } from "./components/ScorpionICEComponent";
import { ScorpionVenomComponent } from "./components/ScorpionVenomComponent";
import { ShellBuildComponent } from "./components/ShellBuildComponent";
import { ShooterplaneComponent } from "./components/ShooterplaneComponent";
import { SmallPillBugComponent } from "./components/SmallPillBugComponent";
import { SpawnerminibossComponent } from "./components/SpawnerminibossComponent";
import { SpiralComponent } from "./components/SpiralComponent";
import { SpiralExer2Component } from "./components/SpiralExer2Component";
import { TankComponent } from "./components/TankComponent";
import { ToHitComponent } from "./components/ToHitComponent";
import { ToHitSlowComponent } from "./components/ToHitSlowComponent";
import { WhiteHouseBossComponent } from "./components/WhiteHouseBossComponent";

/** Gives a new monster the records of its behaviour. */
type Outfit = (entity: ECSEntity, monster: MonsterComponent) => void;

const BLAST = { width: 300, height: 300, offx: 0, offy: 0 };
const SEGMENT_SPACING = 40;
/** A joint and six plates of armour, so many times. */
const armoured = (times: number): number[] => Array<number[]>(times).fill([1, 2, 2, 2, 2, 2, 2]).flat();
const LONG = armoured(4);
const SHORT = armoured(2);
const WORM = armoured(1);
const JOINTS = [1, 1, 1, 1, 1];

const plain =
  (type: ComponentType): Outfit =>
  (entity) =>
    entity.addComponent(type);

const chain =
  (type: ComponentType<ChainComponent>, nodes: number[]): Outfit =>
  (entity) =>
    entity.addComponent(type).init(nodes, SEGMENT_SPACING);

const obstacle: Outfit = (entity, monster) =>
  entity.addComponent(ObstacleComponent).init(monster.conf.collide);

const blocking =
  (type: ComponentType): Outfit =>
  (entity, monster) => {
    obstacle(entity, monster);
    entity.addComponent(type);
  };

const call = (cd: number, hp: number, posType: number, wave: WaveMonster): CallEntry => ({
  cd,
  timer: 0,
  hp,
  posType,
  wave: [wave],
});

/** By the `type` of the monster's row. */
export const KINDS: Readonly<Record<number, Outfit>> = {
  0: obstacle,
  1: plain(ToHitComponent),
  2: plain(ToHitSlowComponent),
  3: plain(EscapeComponent),
  4: (entity) => entity.addComponent(BlastComponent).init(2, BLAST),
  5: (entity) => entity.addComponent(BlastComponent).init(0, BLAST),
  6: (entity) => entity.addComponent(SpawnerminibossComponent).init([call(4, 10, 2, { id: 1006, count: 1 })]),
  7: blocking(TankComponent),
  8: (entity) => entity.addComponent(SpiralComponent).init(600),
  10: chain(ChainComponent, LONG),
  11: blocking(HopperBossComponent),
  12: plain(MiniHopperComponent),
  13: plain(SpiralExer2Component),
  14: (entity, monster) => entity.addComponent(MissiletankComponent).init(monster.conf.id === 1045 ? 3 : 1),
  15: plain(CrabbossComponent),
  18: plain(FireBallTankComponent),
  19: (entity) =>
    entity
      .addComponent(SpawnerminibossComponent)
      .init([
        call(4, 10, 2, { id: 1017, count: 2 }),
        call(5, 7, 1, { id: 1018, count: 2 }),
        call(6, 3, 1, { id: 1029, count: 1 }),
      ]),
  20: chain(ChainComponent, JOINTS),
  21: plain(MimebossComponent),
  22: plain(BatteryComponent),
  23: plain(RobooctobossComponent),
  24: plain(ShooterplaneComponent),
  25: plain(ElectricityComponent),
  26: (entity) =>
    entity
      .addComponent(PillbugBossComponent)
      .init([
        call(3, 10, 2, { id: 1052, count: 1 }),
        call(3, 7, 2, { id: 1050, count: 1 }),
        call(15, 3, 1, { id: 1029, count: 1 }),
      ]),
  27: blocking(EagleManComponent),
  28: plain(WhiteHouseBossComponent),
  29: (entity, monster) => entity.addComponent(LaserPlaneComponent).setCollider(monster),
  30: chain(ChainComponent, SHORT),
  31: plain(SmallPillBugComponent),
  32: blocking(JianDuoBuildComponent),
  33: blocking(ShellBuildComponent),
  34: (entity) => {
    entity.addComponent(EscapeComponent);
    entity.addComponent(CoffinPlaneComponent);
  },
  35: plain(CoffinComponent),
  36: plain(MummyComponent),
  37: chain(SandwormComponent, LONG),
  38: chain(SandwormComponent, WORM),
  39: blocking(ScorpionFireComponent),
  40: blocking(ScorpionICEComponent),
  41: blocking(ScorpionVenomComponent),
  42: plain(IceMonsterComponent),
};
