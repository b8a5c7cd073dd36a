/*
 * Maps each monster type to the way it is equipped, what runs it each frame and which other
 * monsters it may bring. The small factories plain, chain, obstacle, blocking and spawner build
 * the outfit functions; the KINDS table combines them with behaviours and optional hooks. The
 * table is built once when the module loads, while outfits run later for single monsters, so any
 * state that changes in play must be created inside the outfit. Since KINDS is a Record over
 * MonsterType, a new type does not compile until it has an entry.
 */
import type { Point } from "@/engine";
import type { ECSEntity } from "@/game/battle/ecs/ECSEntity";
import type { ComponentType } from "@/game/battle/ecs/types";
import type { WaveMonster } from "@/game/battle/records";
import { MonsterType } from "@/game/services/rows/MonsterType";
import { aiBlast } from "./behaviours/aiBlast";
import { aiEscape } from "./behaviours/aiEscape";
import { aiJianDuoBuildAtk } from "./behaviours/aiJianDuoBuildAtk";
import { aiShellBuildAtk } from "./behaviours/aiShellBuildAtk";
import { aiToHit, aiToHitSlow } from "./behaviours/aiToHit";
import type { Behaviour } from "./behaviours/Behaviour";
import { coffinDrop } from "./behaviours/coffinDrop";
import { coffinPlane } from "./behaviours/coffinPlane";
import { electricJellyFish } from "./behaviours/electricJellyFish";
import { laserPlane } from "./behaviours/laserPlane";
import { onBattery } from "./behaviours/onBattery";
import { onFireBallTank } from "./behaviours/onFireBallTank";
import { onIceMonster } from "./behaviours/onIceMonster";
import { onMissiletank } from "./behaviours/onMissiletank";
import { MUMMY_FLOOR, onMummy } from "./behaviours/onMummy";
import { onShooterplane } from "./behaviours/onShooterplane";
import { smallPillbug } from "./behaviours/smallPillbug";
import { circleAgain, spiralExer } from "./behaviours/spiralExer";
import { huntAgain, spiralExer2 } from "./behaviours/spiralExer2";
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

/**
 * Only the outfit is required; readers of the table must cope with the rest being absent. Some
 * calls are derived from waves and others are plain ids, such as 1022 for the hopper boss, and
 * those must be kept in step by hand.
 */
interface MonsterKind {
  /**
   * Has to add the components that this kind's behaviours and hooks work on, as the battery's
   * landing does with BatteryComponent.
   */
  outfit: Outfit;
  /** Run in turn, each frame. Bosses and chains have systems of their own. */
  behaviours?: readonly Behaviour[];
  /** Ids of the monsters that it may bring along. */
  calls?: readonly number[];
  /** Finds its way again after it was knocked back. */
  afterBlow?(monster: MonsterComponent, octopus: Point): void;
  /** The height at which it will stand, for those that come out of the air. */
  landing?(monster: MonsterComponent): number | undefined;
  /** Its picture turns with it whole; others stay upright. */
  turnsFreely?: true;
  /** As a boss, it takes no other monsters along when it goes. */
  leavesOthers?: true;
}

/**
 * One object handed to both the time bomb and the gas balloon, so it must be treated as read-only.
 */
const BLAST = { width: 300, height: 300, offx: 0, offy: 0 };
/**
 * The same spacing goes to all chains, whatever their length.
 */
const SEGMENT_SPACING = 40;
/** A joint and six plates of armour, so many times. */
const armoured = (times: number): number[] => Array<number[]>(times).fill([1, 2, 2, 2, 2, 2, 2]).flat();
/**
 * Four groups of seven make 28 nodes. The array is shared by the centipede and the large sand
 * worm, and by all monsters of those types, so a chain must not alter the nodes it is given.
 */
const LONG = armoured(4);
/**
 * Two groups, 14 nodes.
 */
const SHORT = armoured(2);
/**
 * A single group of 7: one joint, then six plates.
 */
const WORM = armoured(1);
/**
 * Five joints and no armour at all.
 */
const JOINTS = [1, 1, 1, 1, 1];

/**
 * For components that need no further set-up after being added.
 */
const plain =
  (type: ComponentType): Outfit =>
  (entity) =>
    entity.addComponent(type);

/**
 * The type bound lets SandwormComponent stand in for ChainComponent, provided it keeps the same
 * init.
 */
const chain =
  (type: ComponentType<ChainComponent>, nodes: number[]): Outfit =>
  (entity) =>
    entity.addComponent(type).init(nodes, SEGMENT_SPACING);

/**
 * Takes the collision data from the monster's own row, so monsters of one type can differ in size.
 */
const obstacle: Outfit = (entity, monster) =>
  entity.addComponent(ObstacleComponent).init(monster.conf.collide);

/**
 * For monsters that are obstacles as well as having a component of their own, such as the
 * scorpions and both towers.
 */
const blocking =
  (type: ComponentType): Outfit =>
  (entity, monster) => {
    obstacle(entity, monster);
    entity.addComponent(type);
  };

/** Calls in waves of its own. */
const spawner = (...entries: CallEntry[]): MonsterKind => ({
  // The copy is made inside the outfit, once per monster. Made outside, it would be shared by all
  // bosses of the type, and one boss's timers would run down for the others too.
  outfit: (entity) => entity.addComponent(SpawnerminibossComponent).init(fresh(entries)),
  calls: called(entries),
  turnsFreely: true,
});

/** Each monster has clocks of its own. */
const fresh = (entries: CallEntry[]) => entries.map((entry) => ({ ...entry }));

/**
 * Also used on the default waves of a throwaway tank, crab and mime component, created while the
 * table is built, so calls follows those defaults. Their constructors must therefore work without
 * an entity.
 */
const idsOf = (wave: readonly WaveMonster[]) => wave.map(({ id }) => id);

/**
 * Reads ids alone, so it can take the uncopied entries. For the furnace boss it gives 1017, 1018
 * and 1029. Repeated ids would be kept.
 */
const called = (entries: CallEntry[]) => entries.flatMap(({ wave }) => idsOf(wave));

/**
 * Builds an entry with a wave of one record: call(5, 7, 1, { id: 1018, count: 2 }) has cd 5, timer
 * 0, hp 7, posType 1 and a wave of just that record.
 */
const call = (cd: number, hp: number, posType: number, wave: WaveMonster): CallEntry => ({
  cd,
  timer: 0,
  hp,
  posType,
  wave: [wave],
});

/**
 * A template: the timers in it stay at 0 because each boss gets copies. The copies are shallow, so
 * the wave arrays remain shared and must not be changed through a boss.
 */
const PILL_BUG_CALLS = [
  call(3, 10, 2, { id: 1052, count: 1 }),
  call(3, 7, 2, { id: 1050, count: 1 }),
  call(15, 3, 1, { id: 1029, count: 1 }),
];

/** What each type of monster is, does and brings. */
export const KINDS: Readonly<Record<MonsterType, MonsterKind>> = {
  [MonsterType.BUILDING]: { outfit: obstacle },
  [MonsterType.RAMMER]: { outfit: plain(ToHitComponent), behaviours: [aiToHit] },
  [MonsterType.CAREFUL_RAMMER]: { outfit: plain(ToHitSlowComponent), behaviours: [aiToHitSlow] },
  [MonsterType.CARRIER]: { outfit: plain(EscapeComponent), behaviours: [aiEscape] },
  [MonsterType.TIME_BOMB]: {
    // Differs from the gas balloon only in the first argument, 2 here and 0 there; both run
    // aiBlast.
    outfit: (entity) => entity.addComponent(BlastComponent).init(2, BLAST),
    behaviours: [aiBlast],
  },
  [MonsterType.GAS_BALLOON]: {
    outfit: (entity) => entity.addComponent(BlastComponent).init(0, BLAST),
    behaviours: [aiBlast],
  },
  [MonsterType.ANGLER_BOSS]: spawner(call(4, 10, 2, { id: 1006, count: 1 })),
  [MonsterType.TANK_BOSS]: {
    outfit: blocking(TankComponent),
    calls: idsOf(new TankComponent().callMonsterConf.wave),
  },
  [MonsterType.CIRCLER]: {
    outfit: (entity) => entity.addComponent(SpiralComponent).init(600),
    behaviours: [spiralExer],
    afterBlow: circleAgain,
  },
  [MonsterType.CENTIPEDE]: { outfit: chain(ChainComponent, LONG), leavesOthers: true },
  [MonsterType.HOPPER_BOSS]: { outfit: blocking(HopperBossComponent), calls: [1022] },
  [MonsterType.MINI_HOPPER]: { outfit: plain(MiniHopperComponent) },
  [MonsterType.FLYING_SHARK]: {
    outfit: plain(SpiralExer2Component),
    behaviours: [spiralExer2],
    afterBlow: huntAgain,
  },
  [MonsterType.MISSILE_TANK]: {
    // The row's id decides, since several rows can share this type: 1045 gets 3, and a row added
    // later gets 1 unless it is named here.
    outfit: (entity, monster) =>
      entity.addComponent(MissiletankComponent).init(monster.conf.id === 1045 ? 3 : 1),
    behaviours: [onMissiletank],
  },
  [MonsterType.CRAB_BOSS]: { outfit: plain(CrabbossComponent), calls: idsOf(new CrabbossComponent().wave) },
  [MonsterType.FIRE_BALL_TANK]: { outfit: plain(FireBallTankComponent), behaviours: [onFireBallTank] },
  [MonsterType.FURNACE_BOSS]: spawner(
    call(4, 10, 2, { id: 1017, count: 2 }),
    call(5, 7, 1, { id: 1018, count: 2 }),
    call(6, 3, 1, { id: 1029, count: 1 }),
  ),
  [MonsterType.SMALL_CENTIPEDE]: { outfit: chain(ChainComponent, JOINTS) },
  [MonsterType.MIME_BOSS]: {
    outfit: plain(MimebossComponent),
    calls: [1041, ...idsOf(new MimebossComponent().wave)],
  },
  [MonsterType.BATTERY]: {
    outfit: plain(BatteryComponent),
    behaviours: [onBattery],
    // Gives undefined when the component is missing or has no target yet, so a caller cannot count
    // on a number.
    landing: (monster) => monster.getCompoent(BatteryComponent)?.targetPos?.y,
  },
  [MonsterType.ROBOT_OCTOPUS]: { outfit: plain(RobooctobossComponent), calls: [1006], turnsFreely: true },
  [MonsterType.SHOOTER_PLANE]: { outfit: plain(ShooterplaneComponent), behaviours: [onShooterplane] },
  [MonsterType.JELLYFISH]: { outfit: plain(ElectricityComponent), behaviours: [electricJellyFish] },
  [MonsterType.PILL_BUG_BOSS]: {
    // Written out instead of using spawner because the component class differs; the copying rule
    // is the same.
    outfit: (entity) => entity.addComponent(PillbugBossComponent).init(fresh(PILL_BUG_CALLS)),
    calls: called(PILL_BUG_CALLS),
    turnsFreely: true,
  },
  [MonsterType.EAGLE_MAN]: { outfit: blocking(EagleManComponent), calls: [1056] },
  [MonsterType.FLYING_HOUSE]: { outfit: plain(WhiteHouseBossComponent) },
  [MonsterType.LASER_PLANE]: {
    // The collider is set from the monster, which is why plain, passing on nothing but the entity,
    // is not enough here.
    outfit: (entity, monster) => entity.addComponent(LaserPlaneComponent).setCollider(monster),
    behaviours: [laserPlane],
  },
  [MonsterType.SHORT_CENTIPEDE]: { outfit: chain(ChainComponent, SHORT) },
  [MonsterType.SMALL_PILL_BUG]: { outfit: plain(SmallPillBugComponent), behaviours: [smallPillbug] },
  [MonsterType.ARROW_TOWER]: {
    outfit: blocking(JianDuoBuildComponent),
    behaviours: [aiJianDuoBuildAtk],
    calls: [1066],
  },
  [MonsterType.CANNON_TOWER]: { outfit: blocking(ShellBuildComponent), behaviours: [aiShellBuildAtk] },
  [MonsterType.COFFIN_PLANE]: {
    // Two components, because two behaviours share this monster: aiEscape, as for the carrier, and
    // then coffinPlane, in that order each frame.
    outfit: (entity) => {
      entity.addComponent(EscapeComponent);
      entity.addComponent(CoffinPlaneComponent);
    },
    behaviours: [aiEscape, coffinPlane],
    calls: [1065],
  },
  [MonsterType.COFFIN]: { outfit: plain(CoffinComponent), behaviours: [coffinDrop], calls: [1066] },
  [MonsterType.MUMMY]: {
    outfit: plain(MummyComponent),
    behaviours: [onMummy],
    // The same height for every mummy, unlike the battery, whose height comes from its own target.
    landing: () => MUMMY_FLOOR,
  },
  [MonsterType.SAND_WORM]: { outfit: chain(SandwormComponent, LONG) },
  [MonsterType.SMALL_SAND_WORM]: { outfit: chain(SandwormComponent, WORM) },
  [MonsterType.FIRE_SCORPION]: { outfit: blocking(ScorpionFireComponent) },
  [MonsterType.ICE_SCORPION]: { outfit: blocking(ScorpionICEComponent), calls: [1073] },
  [MonsterType.VENOM_SCORPION]: { outfit: blocking(ScorpionVenomComponent) },
  [MonsterType.ICE_CUBE]: { outfit: plain(IceMonsterComponent), behaviours: [onIceMonster] },
};
