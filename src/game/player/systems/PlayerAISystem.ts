/*
 * Steers the partner by a wandering target: pick a place near the leader, roll there, stand a few
 * seconds, pick again. Straying too far, or being stuck on land, cuts this short. Hits on the
 * partner are handled here as well, while its run-in and its timers are left to
 * PlayerControlSystem.
 */
import { ECSEvents } from "@/game/battle/ecs";
import { localPlayer } from "@/game/battle/localPlayer";
import type { Hurt } from "@/game/battle/objects";
import { GameMode } from "@/game/services/gameData";
import { vq } from "@/vq/scripts/vq";
import { PlayerComponent } from "../components/PlayerComponent";
import { LEFT, OctopusSystem, RIGHT } from "./OctopusSystem";

/** How far from the leader the partner may wander. */
const LEASH = 650;
/** This near to its target it has arrived. */
const ARRIVED = 10;

/** Steers the computer partner: it wanders about near the player's octopus. */
export class PlayerAISystem extends OctopusSystem {
  static readonly NAME = "PlayerAISystem";

  constructor() {
    super(PlayerAISystem.NAME);
    this.on(ECSEvents.INIT_PART, this.onInitPart);
    this.on(ECSEvents.GAME_START, this.onGameStart);
    this.on(ECSEvents.ATK_PLAYER, this.onHit);
  }

  override update(dt: number): void {
    for (const player of this.ecs.components.all(PlayerComponent))
      if (player.isAI && player.isInit) this.moveAI(dt, player);
  }

  moveAI(dt: number, partner: PlayerComponent): void {
    const leader = localPlayer(this.ecs);
    if (!leader) return;
    if (partner.AIStandTime > 0) {
      partner.AIStandTime -= dt;
      if (partner.AIStandTime <= 0) partner.isCanSetNewPos = true;
    }
    // Comes before the checks that raise the flag, so straying or being stuck takes effect on the
    // next frame.
    if (partner.isCanSetNewPos) this.pickTarget(partner, leader.pos.x);
    if (Math.abs(leader.pos.x - partner.pos.x) > LEASH) partner.isCanSetNewPos = true;
    if (this.gameMode === GameMode.LAND && this.isStuck(partner)) partner.isCanSetNewPos = true;
    const target = partner.AIMoveTargetPos.x;
    let rolled = 0;
    let direction = 0;
    if (Math.abs(target - partner.pos.x) <= ARRIVED) {
      // Drawn only when no wait is running, or the pause would start afresh each frame and not
      // end.
      if (partner.AIStandTime <= 0) partner.AIStandTime = vq.randomNum(3, 8);
    } else {
      direction = target > partner.pos.x ? RIGHT : LEFT;
      rolled = this.roll(partner, direction, dt);
    }
    // Called while standing too, with 0 degrees and no direction, so that the tentacles learn that
    // the roll has stopped.
    this.feedClaws(partner, rolled, direction);
  }

  /** 150 to 600 pixels to one side of the leader. */
  private pickTarget(partner: PlayerComponent, leaderX: number): void {
    partner.isCanSetNewPos = false;
    const x = vq.randomNum(leaderX - 450, leaderX + 450);
    // With the leader at 1000, a draw of 1200 becomes 1350 and one of 900 becomes 750, so the
    // target is not right on top of the leader.
    partner.AIMoveTargetPos.x = x > leaderX ? x + 150 : x - 150;
  }

  private isStuck(partner: PlayerComponent): boolean {
    return this.isAtEnd(partner) || this.isAtStart(partner) || this.isBlock(partner) !== 0;
  }

  onHit(entityID: string, hurt: Hurt): void {
    const player = this.ecs.entities.getComponetByID(entityID, PlayerComponent);
    // PlayerControlSystem hears the same event, but answers for the player's own octopus.
    if (player?.isAI && player.invincibleTimer <= 0) this.takeHit(player, hurt);
  }

  override buckleBlood(player: PlayerComponent, hurt: Hurt): void {
    vq.cclog("ai剩余血量： ", player.hp - hurt.value);
    super.buckleBlood(player, hurt);
  }

  protected override onDead(player: PlayerComponent): void {
    // Leads to the removal of the partner: PlayerControlSystem deletes its entities and ClawSystem
    // its tongues.
    this.trigger(ECSEvents.PLAYER_DEAD, player);
  }
}
