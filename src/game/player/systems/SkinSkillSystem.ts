/*
 * Starts and advances active head-skin skills, applies passive ones to the local player, and moves
 * the beams and missiles as entities of their own. A skill event marks matching records as in use
 * and hands them to the handler of their type; `update` then steps the records through the same
 * handler. `createLasing` and `createSkyDownM` spawn the entities, which `update` later burns
 * with, moves or ends. All of this waits for INIT_PART, because `update` does nothing until the
 * player is known.
 */
import { engine, type Point } from "@/engine";
import type { Battle } from "@/game/battle/Battle";
import { ECSEvents } from "@/game/battle/ecs";
import type { EffectControl } from "@/game/battle/effects/EffectControl";
import { localPlayer } from "@/game/battle/localPlayer";
import { Hurt } from "@/game/battle/objects";
import type { HeadSkillData } from "@/game/battle/records";
import { towards } from "@/game/monsters/motion";
import { GameManager } from "@/game/services/GameManager";
import { ACTIVE_SKILLS, type ActiveSkill, type GameMode, SkinSkillType } from "@/game/services/gameData";
import { ClawAtkType } from "@/game/services/rows/ClawAtkType";
import { distance, getAngle } from "@/vq/scripts/helpers/geometry";
import { vq } from "@/vq/scripts/vq";
import { ClawComponent } from "../components/ClawComponent";
import { LasingAtkComponent } from "../components/LasingAtkComponent";
import { MeleeAtkRateComponent } from "../components/MeleeAtkRateComponent";
import type { PlayerComponent } from "../components/PlayerComponent";
import { RangeAtkSpeedComponent } from "../components/RangeAtkSpeedComponent";
import { ShotBlastComponent } from "../components/ShotBlastComponent";
import { SkinAddSpeedComponent } from "../components/SkinAddSpeedComponent";
import { SkyDownComponent } from "../components/SkyDownComponent";
import { TrackDecBulletComponent } from "../components/TrackDecBulletComponent";
import { TrackShellsComponent } from "../components/TrackShellsComponent";
import { HomingSkill } from "../skinSkills/HomingSkill";
import { LaserSkill } from "../skinSkills/LaserSkill";
import { MissileSkill } from "../skinSkills/MissileSkill";
import { RepelSkill } from "../skinSkills/RepelSkill";
import { RingSkill } from "../skinSkills/RingSkill";
import { ShieldSkill } from "../skinSkills/ShieldSkill";
import type { SkinSkill } from "../skinSkills/SkinSkill";
import { SkillSystem } from "./SkillSystem";

const LASER = 10003;
const MISSILE = 10004;
const DART = 1008;
const SHELL = 1010;

/** Rows of table `effect`. */
const EXPLOSION = 10001;
const HIT_BLAST = 10015;
const MUZZLE_FLASH = 10016;

/**
 * Attack types quickened by the ranged bonus; tentacles whose type is in neither this list nor the
 * next get no attack speed from skins.
 */
const SHOOTERS = [ClawAtkType.SHOOT];
const STRIKERS = [ClawAtkType.STRIKE, ClawAtkType.SNAP, ClawAtkType.PIERCE];

/** Where missiles come from, where they land and where they vanish. */
const SKY = 500;
const GROUND = -180;
const OUT_OF_SIGHT = 1300;
/** A landing missile strikes everything this near to the octopus. */
const BLAST_RANGE = 1000;

/** Runs the skills of the worn head skin. */
export class SkinSkillSystem extends SkillSystem {
  static readonly NAME = "SkinSkillSystem";
  player: PlayerComponent | null = null;
  readonly skinSkillConf = GameManager.dataManager.getConf("skinSkill");
  /**
   * One handler serves all records of its type, so whatever belongs to a single use has to be kept
   * on the record, not in the handler.
   */
  private readonly skills: Record<ActiveSkill, SkinSkill> = {
    [SkinSkillType.ActiveShiled]: new ShieldSkill(this) as SkinSkill,
    [SkinSkillType.ScopeRepel]: new RepelSkill(this) as SkinSkill,
    [SkinSkillType.Lasing]: new LaserSkill(this) as SkinSkill,
    [SkinSkillType.TrackDecBullet]: new HomingSkill(this, TrackDecBulletComponent, DART) as SkinSkill,
    [SkinSkillType.DirBullet]: new RingSkill(this) as SkinSkill,
    [SkinSkillType.TrackShells]: new HomingSkill(this, TrackShellsComponent, SHELL) as SkinSkill,
    [SkinSkillType.SkyDownMissile]: new MissileSkill(this) as SkinSkill,
  };

  constructor(battle: Battle) {
    super(SkinSkillSystem.NAME, battle);
    this.on(ECSEvents.PLAYER_SET_SKINSKILL, this.setSkill);
    this.on(ECSEvents.INIT_PART, this.onInitPart);
    this.on(ECSEvents.PLAYER_INIT, this.onPlayerInit);
    this.on(ECSEvents.GAME_START, this.onGameStart);
    this.on(ECSEvents.PLAYER_ONHIT, this.checkShotBlast);
  }

  get effects(): EffectControl {
    return this.battle.mapControl.effectControl;
  }

  /**
   * Caches the player that `update`, `onPlayerInit` and `checkShotBlast` rely on; while it is
   * null, all three return at once.
   */
  onInitPart(): void {
    this.player = localPlayer(this.ecs);
  }

  onGameStart(mode: GameMode): void {
    this.gameMode = mode;
  }

  /**
   * Ids with no row or with a passive type are passed over, so a group may mix both sorts. A
   * record already in use or still cooling down is left alone, so repeating the event does not
   * restart it.
   */
  setSkill(playerID: string, group: HeadSkillData): void {
    for (const id of group.skillIds) {
      const row = this.skinSkillConf.get(id);
      const type = ACTIVE_SKILLS.find((active) => active === row?.type);
      if (!type) continue;
      const skill = this.skills[type];
      for (const one of this.ecs.components.all(skill.kind)) {
        if (one.conf.id !== id || one.playerID !== playerID || one.isUserSkill || one.coolDown > 0) continue;
        one.isUserSkill = true;
        // Set before `start`, so the handler receives a record that is already marked and charged.
        // Without a total the cooldown is 0, and only `isUserSkill` holds back a second start.
        one.coolDown = one.totalCoolDown ?? 0;
        skill.start(one);
      }
    }
  }

  override update(dt: number): void {
    const { player } = this;
    if (!player) return;
    const { components } = this.ecs;
    for (const type of ACTIVE_SKILLS) {
      const skill = this.skills[type];
      // Idle records are stepped as well as those in use, and this class never lowers `coolDown`
      // itself; both matters are left to the handler.
      components.each(skill.kind, (one) => skill.step(one, player, dt));
    }
    // Passing `false` means that beams do not spare carriers.
    components.each(LasingAtkComponent, (beam) => this.runLine(beam, dt, false));
    components.each(SkyDownComponent, (missile) => this.checkSkyDown(missile, player, dt));
  }

  // ---- passive skills

  onPlayerInit(): void {
    const { player } = this;
    // The bonuses are worked out from a finished player, so an event that comes too early is
    // dropped and a later one has to apply them.
    if (!player?.isInit) return;
    const { components } = this.ecs;
    const own = ({ playerID }: { playerID: string }) => playerID === player.playerID;
    for (const skill of components.all(RangeAtkSpeedComponent)) {
      if (own(skill)) this.quicken(SHOOTERS, skill.atkSpeed_distance);
    }
    for (const skill of components.all(MeleeAtkRateComponent)) {
      if (own(skill)) this.quicken(STRIKERS, skill.atkSpeed_combat);
    }
    for (const skill of components.all(SkinAddSpeedComponent)) {
      if (own(skill)) player.setMoveSpeed(skill.addMoveSpeed);
    }
  }

  /**
   * Reaches only the tentacles that exist at the moment of the call; one added later keeps its own
   * speed until PLAYER_INIT comes again.
   */
  private quicken(types: ClawAtkType[], percent: number): void {
    for (const claw of this.ecs.components.all(ClawComponent)) {
      if (types.includes(claw.conf.atkType)) claw.setAtkSpeed(percent);
    }
  }

  /** Whoever hits the octopus makes every monster pay. */
  checkShotBlast(playerID: string): void {
    const { player } = this;
    if (!player) return;
    this.ecs.components.each(ShotBlastComponent, (skill) => {
      if (skill.playerID !== playerID) return;
      this.effects.addExplosionEffect(HIT_BLAST, player.pos);
      // There is no range here, unlike a landing missile. `eachMonster` walks a copy of the list,
      // so a blow that removes monsters does not upset the loop.
      this.eachMonster((monster) => {
        monster.isHide = false;
        // No box is given, so `strike` places the blow at the monster's middle.
        this.strike(monster, new Hurt(playerID, skill.atk));
      });
    });
  }

  // ---- laser beams and sky missiles

  createLasing(from: Point, to: Point, hurt: Hurt, lifetime: number): void {
    const beam = this.addEffect(LasingAtkComponent, LASER, hurt, lifetime);
    beam.angle = getAngle(from, to) + 90;
    // A beam is placed by its middle, half its length from where it starts: a box 600 wide is
    // centred 300 along the line to the target.
    const middle = towards(from, to, beam.collider.width / 2);
    beam.pos.x = middle.x;
    beam.pos.y = middle.y;
    // The offset is fixed, 24 to the right and 30 up, whatever way the beam points; only the
    // flash's rotation follows it.
    const mouth = { x: from.x + 24, y: from.y + 30 };
    this.effects.addExplosionEffect(MUZZLE_FLASH, mouth, true, false).node.angle = beam.angle;
  }

  createSkyDownM(position: Point, hurt: Hurt, rising: boolean): void {
    // The lifetime is 0 because height, not time, ends a missile: `checkSkyDown` does not read
    // `continueTime`.
    const missile = this.addEffect(SkyDownComponent, MISSILE, hurt, 0);
    const half = engine.screen.width / 2;
    missile.isUp = rising;
    missile.angle = rising ? 0 : 180;
    // A falling missile starts within half a screen to either side: with a screen 1280 wide and
    // `position.x` at 100, between -540 and 740.
    missile.pos.x = rising ? position.x : vq.randomNum(position.x - half, position.x + half);
    missile.pos.y = rising ? position.y : SKY;
    // Sent last, so that a listener finds the angle and position already filled in.
    this.trigger(ECSEvents.RENDER_CREATE_SKILL, missile.entityID, MISSILE);
  }

  /**
   * The limit is tested before the move, so a missile can overshoot by one step. Falling 600 a
   * second with `dt` 0.05, it goes from -170 to -200 and lands on the next update. A rising one
   * just vanishes and strikes nothing.
   */
  private checkSkyDown(missile: SkyDownComponent, player: PlayerComponent, dt: number): void {
    const { pos } = missile;
    if (missile.isUp) {
      if (pos.y < OUT_OF_SIGHT) pos.y += missile.upSpeed * dt;
      else this.endEffect(missile);
    } else if (pos.y > GROUND) pos.y -= missile.downSpeed * dt;
    else this.land(missile, player);
  }

  private land(missile: SkyDownComponent, player: PlayerComponent): void {
    this.eachMonster((monster) => {
      // Measured from the octopus, so the spot where the missile came down does not decide who is
      // struck; a monster at exactly 1000 still is.
      if (monster.isDie || monster.isArrested || distance(monster.middle, player.pos) > BLAST_RANGE) return;
      monster.isHide = false;
      // The first box marks the point of impact; a monster without boxes is struck at its middle.
      this.strike(monster, missile.hurt, monster.collides[0]);
    });
    this.effects.addExplosionEffect(EXPLOSION, missile.pos);
    // The entity goes only now, since the blows and the explosion still read its `hurt` and `pos`.
    this.endEffect(missile);
    vq.event.trigger(vq.event.events.VibrationScreen, 2);
  }
}
