/*
 * Holds the life cycle of monsters, from waves to removal. Each update advances either the stage
 * waves or the cooperation waves, both of which end in createMonster, and then removes dying
 * monsters whose remaining time has run out. A hit goes through onHit to onDie, which first
 * reports the kill so that carried monsters can drop out, and then calls destroy, at once or
 * later. Segmented monsters hand their hits and grabs to their own systems. Waves need both
 * onInitPart, which supplies the part, and onPlayerInit, which lets them run.
 */
import { engine, type Point } from "@/engine";
import { ECSEvents, ECSSystem } from "@/game/battle/ecs";
import { localPlayer } from "@/game/battle/localPlayer";
import { type Collide, Hurt } from "@/game/battle/objects";
import type { MapSegment, MultiWave, StageConf, StagePart, WaveMonster } from "@/game/battle/records";
import type { PlayerComponent } from "@/game/player/components/PlayerComponent";
import { GameManager } from "@/game/services/GameManager";
import { type GameMode, SelectGameMode } from "@/game/services/gameData";
import type { MonsterRow, MultiWaveRow } from "@/game/services/rows/battleRows";
import { MonsterType } from "@/game/services/rows/MonsterType";
import { getAngle } from "@/vq/scripts/helpers/geometry";
import { randomNum } from "@/vq/scripts/helpers/numbers";
import { Vec2 } from "@/vq/scripts/Vec2";
import { vq } from "@/vq/scripts/vq";
import { BlastComponent } from "../components/BlastComponent";
import { ChainComponent } from "../components/ChainComponent";
import type { ChainNode } from "../components/ChainNode";
import { CoffinComponent } from "../components/CoffinComponent";
import { CoffinPlaneComponent } from "../components/CoffinPlaneComponent";
import { EagleManComponent } from "../components/EagleManComponent";
import { MonsterComponent } from "../components/MonsterComponent";
import { MonsterState } from "../components/MonsterState";
import { MummyComponent } from "../components/MummyComponent";
import { SandwormComponent } from "../components/SandwormComponent";
import { countKill } from "../countKill";
import { isBuilding } from "../isBuilding";
import { KINDS } from "../kinds";
import { getStartPos } from "../startPositions";
import type { ChainControlSystem } from "./ChainControlSystem";
import type { EagleManSystem } from "./EagleManSystem";

const EAGLE_MAN = 1055;
const SWARM = 1017;
/** Walkers stand this much lower than the octopus. */
const BELOW_OCTOPUS = 30;

/** Creates every monster and ends its life: waves, bosses, hits, deaths, grabs. */
export class MonsterSystem extends ECSSystem {
  static readonly NAME = "MonsterSystem";
  hatchTime = 5;
  hatchTimer = 0;
  multiWaveScore = 0;
  /** Waves run only after the octopus is ready. */
  ishatch = false;
  monsterConf = GameManager.dataManager.getConf("monster");
  /** False while monsters are paused. */
  active = true;
  /** Buildings that have received the stage's hit points. */
  curBuildLevel = 0;
  boxMonsterDir = 0;
  curMultiWave: MultiWaveRow | null = null;
  gameMode!: GameMode;
  target: PlayerComponent | null = null;
  part: StagePart | null = null;
  startX = 0;
  curWave = 0;
  isShowBoos = false;
  /** The systems of segmented monsters and of the eagle man enter themselves. */
  chainSys!: ChainControlSystem;
  sandSys!: ChainControlSystem;
  eagleManSys!: EagleManSystem;
  private stageId = 0;

  constructor() {
    super(MonsterSystem.NAME);
    this.on(ECSEvents.GAME_START, this.onGameStart);
    this.on(ECSEvents.INIT_PART, this.onInitPart);
    this.on(ECSEvents.PLAYER_INIT, this.onPlayerInit);
    // The event's arguments go straight into createMonster, so triggers must follow its parameter
    // order: id first, then position.
    this.on(ECSEvents.CALL_MONSTER, this.createMonster);
    this.on(ECSEvents.ATK_MONSTER, this.onHit);
    this.on(ECSEvents.KILL_MONSTER, this.onKillMonster);
    this.on(ECSEvents.ELECTRICMONSTER, this.electricShockMonster);
    this.on(ECSEvents.Pause_MONSTER, this.pauseMonster);
    this.on(ECSEvents.Resume_MONSTER, this.resumeMonster);
  }

  onGameStart(gameMode: GameMode): void {
    this.gameMode = gameMode;
    // Reset when a game starts, not per map part: later parts go on counting where the earlier
    // ones stopped.
    this.curBuildLevel = 0;
  }

  onPlayerInit(): void {
    // Starts the clock at 5, so a first wave with a time of 5 or less hatches as soon as waves
    // run.
    this.hatchTimer = this.hatchTime;
    this.ishatch = true;
  }

  pauseMonster(): void {
    this.active = false;
  }

  resumeMonster(): void {
    this.active = true;
  }

  /** Brings the fixed monsters of a map part and begins its waves. */
  onInitPart(part: StagePart, segment: MapSegment, startX: number, _index: number, stage: StageConf): void {
    this.target = localPlayer(this.ecs);
    this.part = part;
    this.startX = startX;
    this.stageId = stage.id;
    this.multiWaveScore = 0;
    this.curWave = 0;
    this.curMultiWave = null;
    this.isShowBoos = false;
    for (const { id, pos } of segment.monster) {
      // Only the first monster with the boss's id becomes the boss. It also sets isShowBoos, so
      // showBoos will not bring a second one.
      const isBoss = !this.isShowBoos && part.boosId !== 0 && id === part.boosId;
      if (isBoss) {
        this.isShowBoos = true;
        if (id === EAGLE_MAN) vq.event.trigger(vq.event.events.CreateIronFence, new Vec2(startX + 250, -180));
      }
      const monster = this.createMonster(id, new Vec2(pos.x + startX, pos.y), false, isBoss);
      if (monster?.conf.isLand) monster.pos.y += monster.conf.collide.height / 2;
    }
  }

  override update(dt: number): void {
    if (!this.active) return;
    if (this.ishatch && this.part) {
      if (GameManager.customManager.curSelectMode === SelectGameMode.COOPERATION) {
        this.cooperationMonsterLogic(dt, this.part);
      } else {
        this.stageMonsterLogic(dt, this.part);
      }
    }
    this.ecs.components.each(MonsterComponent, (monster) => {
      if (!monster.isNeedDestory || monster.isFinishDestory) return;
      // Reached by monsters that onDie left standing, such as a mummy with liveTime 1, which is
      // removed about a second later.
      monster.liveTime -= dt;
      if (monster.liveTime > 0) return;
      monster.isFinishDestory = true;
      this.destroy(monster);
    });
  }

  private stageMonsterLogic(dt: number, part: StagePart): void {
    const waves = part.wave;
    if (!waves?.length) {
      this.showBoos();
      return;
    }
    const wave = waves[this.curWave]!;
    // With a wave time of 12 and an empty field, the clock jumps to 10 below, leaving 2 seconds to
    // wait.
    this.hatchTimer += dt;
    if (this.hatchTimer >= wave.time) {
      this.hatchTimer = 0;
      this.hatchWave(wave.monsters);
      // After the last wave the boss comes, and that wave keeps repeating, as showBoos acts once.
      // Without a boss the index steps back, so three waves run 0, 1, 2, 1, 2 and so on; a single
      // wave repeats.
      if (this.curWave < waves.length - 1) this.curWave++;
      else if (part.boosId) this.showBoos();
      else if (waves.length > 1) this.curWave--;
    } else if (wave.time > 2 && this.hatchTimer < wave.time - 2 && !this.isHasMonster()) {
      // Nobody waits long before an empty field.
      this.hatchTimer = wave.time - 2;
    }
  }

  private cooperationMonsterLogic(dt: number, part: StagePart): void {
    const waves = part.waves;
    if (!waves?.length) {
      this.showBoos();
      return;
    }
    const entry = waves[this.curWave]!;
    // The draw is kept until its wave hatches; drawing on every update would keep changing the
    // time to wait for. If no row is found, the clock stands still and the next update draws
    // again.
    this.curMultiWave ??= this.chooseMultiWave(entry);
    if (!this.curMultiWave) return;
    this.hatchTimer += dt;
    if (this.hatchTimer < this.curMultiWave.time) return;
    this.hatchTimer = 0;
    const { monsterLists, score } = this.curMultiWave;
    this.curMultiWave = null;
    this.hatchWave(monsterLists);
    this.multiWaveScore += score;
    // Waves are drawn from one entry until their scores reach MonScore: with 10 needed and 4 per
    // wave, the third wave brings 12 and moves on. The surplus of 2 is dropped.
    if (this.multiWaveScore < entry.MonScore) return;
    this.multiWaveScore = 0;
    if (this.curWave < waves.length - 1) this.curWave++;
    else this.showBoos();
  }

  private chooseMultiWave({ wave }: MultiWave): MultiWaveRow | null {
    if (!wave.length) return null;
    const id = wave[randomNum(0, wave.length - 1)]!;
    return GameManager.customManager.multiWavesConf.get(id) ?? null;
  }

  /** Is an ordinary monster alive? */
  isHasMonster(): boolean {
    return this.ecs.components
      .all(MonsterComponent)
      .some((monster) => !monster.isDie && !isBuilding(monster.conf));
  }

  showBoos(): void {
    const id = this.part?.boosId;
    if (this.isShowBoos || !id) return;
    this.isShowBoos = true;
    const boss = this.createMonster(id, null, false, true);
    // createMonster has already lowered a land boss by 30, as no position was given, so with a
    // height of 200 it ends up 70 above its start position.
    if (boss?.conf.isLand && !boss.conf.noFixPos) boss.pos.y += boss.conf.collide.height / 2;
  }

  /** Creates a monster, at its row's own start position when none is given. */
  createMonster(
    id: number,
    position: Point | null = null,
    isHide = false,
    isBoss = false,
    isAd = false,
    gameBoxId = 0,
  ): MonsterComponent | null {
    const row = this.monsterConf.get(id);
    if (!row) return null;
    const dir = GameManager.ws.wsconf.boxMonsterDir;
    // Has to be settled before getStartPos is called below, which reads it; a carrier takes its
    // direction from the same value. A setting of 3 draws between 1 and 2 anew for each monster.
    this.boxMonsterDir = dir === 3 ? randomNum(1, 2) : dir;
    const entity = this.ecs.entities.add();
    const monster = entity.addComponent(MonsterComponent);
    monster.init(position ?? this.getStartPos(row), row, this.spawnHp(row));
    KINDS[row.type].outfit(entity, monster);
    if (row.type === MonsterType.CARRIER) monster.direction = this.boxMonsterDir;
    monster.isBoos = isBoss;
    monster.isHide = isHide;
    monster.isAd = isAd;
    monster.gameBoxId = gameBoxId;
    this.trigger(ECSEvents.RENDER_CREATE_MONSTER, monster, id);
    this.trigger(ECSEvents.RENDER_HP_MONSTER, entity.id, monster.hp, monster.maxHp);
    // Applies to the row's own start position; one given by the caller is not lowered.
    if (row.isLand && !position) monster.pos.y -= BELOW_OCTOPUS;
    return monster;
  }

  /** The first buildings of a battle are as strong as the stage says. */
  private spawnHp(row: MonsterRow): number {
    // With stage values 500 and 800, the first building gets 500, the second 800 and the third its
    // row's own hp. A missing or zero value falls back too and does not advance the counter.
    const own = isBuilding(row) && GameManager.ws.wsconf.levelBuildHp[this.stageId]?.[this.curBuildLevel];
    if (!own) return row.hp;
    this.curBuildLevel++;
    return own;
  }

  private getStartPos(row: MonsterRow): Vec2 {
    const octopus = this.target?.pos ?? { x: 0, y: 0 };
    return getStartPos(row.startPosType, row.type, octopus, this.gameMode, this.boxMonsterDir);
  }

  /** Creates the monsters of a wave; answers them in order. */
  hatchWave(wave: readonly WaveMonster[]): MonsterComponent[] {
    const created: (MonsterComponent | null)[] = [];
    for (const { id, count = 0, isHide } of wave) {
      const row = this.monsterConf.get(id);
      if (!row) continue;
      // Taken once per group, so all its members share one centre line.
      const heading = id === SWARM && this.target ? getAngle(this.getStartPos(row), this.target.pos) : 0;
      for (let k = 0; k < count; k++) {
        // Spreads the group in steps of 5 degrees: k from 0 to 4 gives -10, -5, 0, 5 and 10 around
        // the heading.
        const place = id === SWARM ? this.getPosByIndex(heading + 5 * (k - 2)) : null;
        created.push(this.createMonster(id, place, isHide));
      }
    }
    return created.filter((monster) => monster !== null);
  }

  /** A point one screen width from the octopus, for monsters that come as a fan. */
  getPosByIndex(heading: number): Vec2 {
    const { x, y } = this.target?.pos ?? { x: 0, y: 0 };
    const turn = (heading * Math.PI) / 180;
    const { width } = engine.screen;
    // Goes back from the octopus against the heading, so moving along the heading leads to it. For
    // an octopus at (300, 200), a width of 1000 and heading 0 this gives (300, -800).
    return new Vec2(Math.floor(x - width * Math.sin(turn)), Math.floor(y - width * Math.cos(turn)));
  }

  onHit(id: string, hurt: Hurt, position: Point, collide: Collide | null, bulletId = 0): void {
    const monster = this.find(id);
    if (!monster || monster.isDie || monster.isArrested || monster.isInvincible) return;
    const segmented = this.segmentsOf(monster);
    if (segmented) {
      segmented.onHit(monster, hurt, position, collide);
      return;
    }
    const eagleMan = monster.getCompoent(EagleManComponent);
    if (eagleMan) {
      this.eagleManSys.onHit(monster, hurt, position, collide);
      // While its start is still running, the eagle man's own system has dealt with the hit, and
      // no hit points are taken here.
      if (!eagleMan.isInit && eagleMan.initTime > 0) return;
    }
    monster.hp = Math.max(0, monster.hp - hurt.value);
    this.trigger(ECSEvents.RENDER_HIT_MONSTER, id, hurt, position, collide, bulletId);
    this.trigger(ECSEvents.RENDER_HP_MONSTER, id, monster.hp, monster.maxHp);
    if (monster.hp <= 0) this.onDie(id, 0, hurt.orgin);
  }

  /** Reports the end of a monster and removes it, unless it still has something to do. */
  onDie(id: string, killType = 0, orgin = ""): void {
    const monster = this.find(id);
    if (!monster || monster.isDie) return;
    // Reported while the entity still exists, because onKillMonster looks it up and reads its
    // components to drop what it carries.
    this.trigger(ECSEvents.KILL_MONSTER, id, killType, orgin);
    // A listener may have removed the monster meanwhile, or its id may lead to another record;
    // then nothing is left to do.
    if (this.find(id) !== monster) return;
    monster.isDie = true;
    // These are marked dead but neither removed nor counted here. The same goes for a segmented
    // body with a held joint, just below.
    if (monster.getCompoent(BlastComponent) || monster.isArrested) return;
    const chain = monster.getCompoent(ChainComponent) ?? monster.getCompoent(SandwormComponent);
    if (chain?.nodes.some((node) => node.isArrested)) return;
    monster.isNeedDestory = true;
    if (!monster.getCompoent(MummyComponent)) this.destroy(monster);
    countKill();
  }

  /** What falls out of a monster at its end. */
  onKillMonster(id: string): void {
    const monster = this.find(id);
    if (!monster) return;
    const plane = monster.getCompoent(CoffinPlaneComponent);
    if (plane?.isTakeCoffin) {
      // Cleared before the call, since a kill can be reported twice for one monster, once when it
      // is grabbed and once when it dies. The coffin below does the same.
      plane.isTakeCoffin = false;
      const place = new Vec2(monster.pos.x + plane.callOffPos.x, monster.pos.y + plane.callOffPos.y);
      this.trigger(ECSEvents.CALL_MONSTER, plane.callMonsterId, place);
    }
    const coffin = monster.getCompoent(CoffinComponent);
    if (coffin?.isTakeMummy) {
      coffin.isTakeMummy = false;
      this.trigger(ECSEvents.CALL_MONSTER, coffin.callMonsterId, monster.pos.clone());
    }
    if (monster.getCompoent(MummyComponent)) {
      monster.liveTime = 1;
      monster.state = MonsterState.dead;
      // It would stand there rigid instead of falling.
      monster.electricShock = false;
    }
  }

  destroy(monster: MonsterComponent): void {
    // A second call does nothing, so several paths may end the same monster.
    if (monster.isDestroy) return;
    monster.isDestroy = true;
    const { isBoos, conf, entity, entityID } = monster;
    // Copied first, because ending a buff may change the map while it is being walked.
    for (const buff of [...monster.buffs.values()]) this.trigger(ECSEvents.DEY_BUFF, buff.entityID);
    this.trigger(ECSEvents.RENDER_DIE_MONSTER, entityID);
    this.ecs.entities.delete(entity);
    // Clearing goes one level deep: what cleanSceneMonster destroys is never a boss. The values
    // used here were read out before the entity was deleted, as its record may serve another
    // monster.
    if (isBoos && !KINDS[conf.type].leavesOthers) this.cleanSceneMonster();
  }

  /** Removes every ordinary monster without a report. */
  cleanSceneMonster(): void {
    // Works on a copy, since destroy deletes entities during the loop. No kill is reported, so
    // nothing drops out and nothing is counted.
    for (const monster of [...this.ecs.components.all(MonsterComponent)].reverse()) {
      if (!isBuilding(monster.conf) && !monster.isBoos) this.destroy(monster);
    }
  }

  /** What a grabbing tentacle gets hold of: the monster, a joint of its body, or nothing. */
  arrested(monster: MonsterComponent, collide: Collide): MonsterComponent | ChainNode | null {
    if (monster.isDie || monster.isArrested) return null;
    const segmented = this.segmentsOf(monster);
    if (segmented) return segmented.arrested(monster, collide);
    // A grab is reported as a kill, so a carried coffin or mummy drops out now.
    this.trigger(ECSEvents.KILL_MONSTER, monster.entityID, 0, "");
    return monster;
  }

  private segmentsOf(monster: MonsterComponent): ChainControlSystem | null {
    if (monster.getCompoent(ChainComponent)) return this.chainSys;
    return monster.getCompoent(SandwormComponent) ? this.sandSys : null;
  }

  private find(id: string): MonsterComponent | null {
    return this.ecs.entities.getComponetByID(id, MonsterComponent);
  }

  /**
   * The default applies only when the argument is left out; an explicit null hurts nobody.
   */
  hitPlayer(monster: MonsterComponent, octopus: PlayerComponent | null = this.target): void {
    if (octopus) this.hurtPlayer(octopus, this.getHurt(monster));
  }

  hurtPlayer(octopus: PlayerComponent, hurt: Hurt): void {
    this.trigger(ECSEvents.ATK_PLAYER, octopus.entityID, hurt);
  }

  getHurt(monster: MonsterComponent): Hurt {
    return new Hurt(monster.entityID, monster.atk);
  }

  electricShockPlayer(octopus: PlayerComponent): void {
    this.trigger(ECSEvents.ELE_SHOCK_PLAYER, octopus);
  }

  debuffToPlayer(octopus: PlayerComponent, buffId: number, seconds: number): void {
    this.trigger(ECSEvents.DEBUFFTO_PLAYER, octopus, buffId, seconds);
  }

  electricShockMonster(monster: MonsterComponent, seconds: number): void {
    monster.electricShock = true;
    // A new shock replaces the time left instead of adding to it: 5 seconds given with 2 left make
    // 5. MonsterAISystem counts it down.
    monster.electricShockTimer = seconds;
    this.trigger(ECSEvents.ELE_SHOCKMONSTER, monster);
  }
}
