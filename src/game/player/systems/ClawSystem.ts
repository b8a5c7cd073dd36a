/*
 * Steps each tentacle once a frame through the attack that its row's atkType selects, then handles
 * walking on land and the end of a guard. The attack objects are shared by all tentacles, so what
 * belongs to a single one is kept in its ClawComponent. After the tentacles, every attack gets one
 * update of its own. State changes go through updateState, which tells the views. GAME_START must
 * come before anything reads monsterSys.
 */
import { ECSEvents, ECSSystem } from "@/game/battle/ecs";
import { MonsterSystem } from "@/game/monsters/systems/MonsterSystem";
import { GameMode } from "@/game/services/gameData";
import { ClawAtkType } from "@/game/services/rows/ClawAtkType";
import { ClawActions } from "../attacks/ClawActions";
import type { ClawAttack } from "../attacks/ClawAttack";
import { FireAttack } from "../attacks/FireAttack";
import { GuardAttack } from "../attacks/GuardAttack";
import { LightAttack } from "../attacks/LightAttack";
import { PierceAttack } from "../attacks/PierceAttack";
import { SawAttack } from "../attacks/SawAttack";
import { ShellAttack } from "../attacks/ShellAttack";
import { ShooterAttack } from "../attacks/ShooterAttack";
import { StrikeAttack } from "../attacks/StrikeAttack";
import { SwallowAttack } from "../attacks/SwallowAttack";
import { TongueAttack } from "../attacks/TongueAttack";
import { TrunkAttack } from "../attacks/TrunkAttack";
import { ClawComponent, ClawPhase } from "../components/ClawComponent";
import { ClawState } from "../components/ClawState";
import { PlayerComponent } from "../components/PlayerComponent";
import { TongueComponent } from "../components/TongueComponent";

/** Runs every tentacle. They attack by themselves; rolling the octopus points them. */
export class ClawSystem extends ECSSystem {
  static readonly NAME = "ClawSystem";
  gameMode: GameMode = GameMode.SEA;
  monsterSys!: MonsterSystem;
  readonly actions = new ClawActions(this);
  /**
   * Kept apart from the table as well, because tongues are also destroyed from here. It must stand
   * above the table, since fields are set up in order and the table refers to it.
   */
  private readonly tongues = new TongueAttack(this);
  private readonly attacks: Record<ClawAtkType, ClawAttack> = {
    [ClawAtkType.STRIKE]: new StrikeAttack(this),
    [ClawAtkType.SHOOT]: new ShooterAttack(this),
    [ClawAtkType.SHELL]: new ShellAttack(this),
    [ClawAtkType.SNAP]: new GuardAttack(this),
    [ClawAtkType.TONGUE]: this.tongues,
    [ClawAtkType.LIGHT]: new LightAttack(this),
    [ClawAtkType.SAW]: new SawAttack(this),
    [ClawAtkType.SWALLOW]: new SwallowAttack(this),
    [ClawAtkType.TRUNK]: new TrunkAttack(this),
    [ClawAtkType.PIERCE]: new PierceAttack(this),
    [ClawAtkType.FIRE]: new FireAttack(this),
  };
  private readonly allAttacks = Object.values(this.attacks);
  private dt = 0;
  /**
   * One function for all frames, which is why the frame time is passed through a field and not
   * captured.
   */
  private readonly updateClaw = (claw: ClawComponent) => this.stepClaw(claw, this.dt);

  constructor() {
    super(ClawSystem.NAME);
    this.on(ECSEvents.GAME_START, this.onGameStart);
    this.on(ECSEvents.PLAYER_DEAD, this.recycleClawByPlayer);
  }

  onGameStart(mode: GameMode): void {
    this.gameMode = mode;
    this.monsterSys = this.ecs.systems.get(MonsterSystem);
  }

  override update(dt: number): void {
    this.dt = dt;
    this.ecs.components.each(ClawComponent, this.updateClaw);
    for (const attack of this.allAttacks) attack.update(dt);
  }

  private stepClaw(claw: ClawComponent, dt: number): void {
    const octopus = this.ecs.entities.getComponetByID(claw.bodyID, PlayerComponent);
    // A tentacle without a body, or whose octopus is still running in or is shocked, stands still
    // altogether, and its guard time doesn't run down either.
    if (!octopus?.isInit || octopus.electricShock) return;
    this.attacks[claw.conf.atkType].step(claw, dt);
    if (this.gameMode === GameMode.LAND) this.walk(claw);
    this.checkAttack(claw, dt);
  }

  /** On land the tentacles that point down are feet and do nothing but walk. */
  private walk(claw: ClawComponent): void {
    // Whole turns are dropped first: 570 becomes 210 and steps right, 150 steps left. At 250 it is
    // no foot, and if it was walking it goes back to eating or idling.
    const angle = claw.angle % 360;
    if (angle > 180 && angle < 240) this.updateState(claw, ClawState.RIGHT);
    else if (angle > 120 && angle <= 180) this.updateState(claw, ClawState.LEFT);
    else if (claw.state === ClawState.LEFT || claw.state === ClawState.RIGHT) {
      // Whoever still has something in devours returns to eating, not to idling.
      this.updateState(claw, claw.devours.length ? ClawState.EAT2 : ClawState.IDLE);
    }
  }

  /** A guard that is over goes on to snap. */
  private checkAttack(claw: ClawComponent, dt: number): void {
    if (claw.curAtkState !== ClawPhase.guarding) return;
    claw.defenseTime -= dt;
    if (claw.defenseTime > 0) return;
    // The box gets its snapping size before resetRect is called, while offy and height return to
    // the values of the row. Only then does the phase leave guarding, which also keeps this from
    // running again next frame.
    claw.collide.width = 80;
    claw.collide.height = 100;
    claw.collide.resetRect();
    claw.offy = claw.conf.collide.offy;
    claw.height = claw.conf.collide.height;
    claw.curAtkState = ClawPhase.ready;
    this.updateState(claw, ClawState.ATTACK);
  }

  updateState(claw: ClawComponent, state: ClawState): void {
    // Walking asks for the same state frame after frame; without this the views would be told each
    // time.
    if (claw.state === state) return;
    // A foot can't keep its tongue out, so it is destroyed before the walk begins.
    if (claw.tongue && (state === ClawState.LEFT || state === ClawState.RIGHT)) {
      this.tongues.destroyTongue(claw.tongue);
    }
    claw.state = state;
    this.trigger(ECSEvents.RENDER_CLAW_STATE, claw.entityID);
  }

  /** The partner died: its tentacles are gone already, its tongues follow. */
  recycleClawByPlayer(player: PlayerComponent): void {
    // Read from the player's own map, which still lists the tentacles after their entities are
    // deleted.
    const owned = new Set([...player.claws.values()].map((claw) => claw.entityID));
    // A copy is walked from its end, so that destroying a tongue can't shift those still to come.
    for (const tongue of [...this.ecs.components.all(TongueComponent)].reverse()) {
      if (owned.has(tongue.bind.entityID)) this.tongues.destroyTongue(tongue);
    }
  }
}
