import { ECSEvents, ECSSystem } from "@/game/battle/ecs";
import type { Hurt } from "@/game/battle/objects";
import type { MapSegment, StagePart } from "@/game/battle/records";
import { MonsterComponent } from "@/game/monsters/components/MonsterComponent";
import { GameMode } from "@/game/services/gameData";
import type { PlayerComponent } from "../components/PlayerComponent";
import { ShieldComponent } from "../components/ShieldComponent";
import type { SkinSkillComponent } from "../components/SkinSkillComponent";

/** Rolling directions. */
export const LEFT = 1;
export const RIGHT = 2;

/** Seconds without further hits after one. */
const IMMUNITY = 1.2;
/** Its middle stays this far within the edges at which the picture stops, so that it is seen whole. */
const IN_VIEW = 130;

/** How an octopus rolls and takes hits, whoever steers it. */
export abstract class OctopusSystem extends ECSSystem {
  /** Where the open part of the stage ends. */
  loadLenght = 0;
  gameMode: GameMode = GameMode.SEA;

  onInitPart(_part: StagePart, segment: MapSegment, startX: number): void {
    this.loadLenght = segment.length + startX;
  }

  onGameStart(mode: GameMode): void {
    this.gameMode = mode;
  }

  rotate(player: PlayerComponent, degrees: number): void {
    player.angle += degrees;
    if (player.angle < 0) player.angle += 360;
    else if (player.angle >= 360) player.angle = 0;
  }

  move(player: PlayerComponent, pixels: number): void {
    player.pos.x += pixels;
  }

  /** Is something in the way? 0 nothing, 1 it stands to the right, 2 to the left */
  isBlock(player: PlayerComponent): number {
    for (const monster of this.ecs.components.all(MonsterComponent)) {
      for (const obstacle of monster.obstacles) {
        if (obstacle.isCollide(player.collide)) return player.pos.x > obstacle.targetObj.pos.x ? 2 : 1;
      }
    }
    return 0;
  }

  /** It has rolled back as far as it may. */
  protected isAtStart(player: PlayerComponent): boolean {
    return player.pos.x <= player.getBoundary() + IN_VIEW;
  }

  /** The rest of the stage is still closed. */
  protected isAtEnd(player: PlayerComponent): boolean {
    return player.pos.x >= this.loadLenght - IN_VIEW;
  }

  /** The head always turns; the travel on land can be refused. Answers the degrees rolled. */
  protected roll(player: PlayerComponent, direction: number, dt: number): number {
    const degrees = player.rotateSpeed * dt;
    this.rotate(player, direction === LEFT ? degrees : -degrees);
    if (this.gameMode === GameMode.LAND) {
      if (direction === LEFT) {
        if (!this.isAtStart(player) && this.isBlock(player) !== 2) this.move(player, -player.moveSpeed * dt);
      } else if (!this.isAtEnd(player) && this.isBlock(player) !== 1) {
        this.move(player, player.moveSpeed * dt);
      }
    }
    return degrees;
  }

  protected feedClaws(player: PlayerComponent, degrees: number, direction: number): void {
    for (const claw of player.claws.values()) {
      claw.bodyAngle = player.angle;
      claw.bodypos.x = player.pos.x;
      claw.bodypos.y = player.pos.y;
      claw.accumulation += degrees;
      claw.isRun = direction;
    }
  }

  /** A hit goes to the shield, then to the helmet, then to the hit points. */
  protected takeHit(player: PlayerComponent, hurt: Hurt): void {
    const { playerID } = player;
    if (player.hp > 1) this.trigger(ECSEvents.PLAYER_ONHIT, playerID);
    player.invincibleTimer = IMMUNITY;
    const shield = this.shieldOf(playerID);
    if (shield && shield.shieldCount > 0) {
      const charges = shield.shieldCount;
      if (!shield.isLimitTime) this.trigger(ECSEvents.RENDER_ADD_SHIELD, player.pos);
      shield.shieldCount -= hurt.value;
      this.showArmour(player);
      this.passOn(player, hurt, charges, shield.shieldCount);
    } else if (player.helmetHp > 0) {
      const points = player.helmetHp;
      player.helmetHp -= hurt.value;
      this.trigger(ECSEvents.RENDER_ADD_SHIELD, player.pos);
      this.showArmour(player);
      if (player.helmetHp <= 0) player.helmetID = 0;
      this.onHelmetHit(player, hurt.value);
      this.passOn(player, hurt, points, player.helmetHp);
    } else if (player.hp > 0) {
      this.buckleBlood(player, hurt);
    }
    this.trigger(
      ECSEvents.RENDER_HIT_PLAYER,
      playerID,
      hurt,
      player.helmetID,
      player.helmetHp,
      shield?.shieldCount ?? 0,
    );
  }

  /** What an armour that is used up did not stop reaches the hit points. */
  private passOn(player: PlayerComponent, hurt: Hurt, stopped: number, left: number): void {
    if (left <= 0) {
      hurt.value -= stopped;
      this.buckleBlood(player, hurt);
    } else {
      this.showHp(player);
    }
  }

  protected shieldOf(playerID: string): ShieldComponent | null {
    return (
      this.ecs.components.all(ShieldComponent).findLast((shield) => shield.playerID === playerID) ?? null
    );
  }

  protected showHp(player: PlayerComponent): void {
    this.trigger(ECSEvents.RENDER_HP_PLAYER, player.playerID, player.hp, player.playerInfo.hp);
  }

  /** The helmet, and what a shield for the whole battle still holds. */
  protected showArmour({ playerID, helmetHp, skills }: PlayerComponent): void {
    const isPermanent = (skill: SkinSkillComponent): skill is ShieldComponent =>
      skill instanceof ShieldComponent && !skill.isLimitTime;
    const charges = skills.findLast(isPermanent)?.shieldCount ?? 0;
    this.trigger(ECSEvents.RENDER_HELMET_PLAYER, playerID, Math.max(0, helmetHp) + Math.max(0, charges));
  }

  /** The helmet has taken a hit. */
  protected onHelmetHit(_player: PlayerComponent, _damage: number): void {}

  buckleBlood(player: PlayerComponent, hurt: Hurt): void {
    player.hp -= hurt.value;
    this.showHp(player);
    if (player.hp > 0) return;
    player.hp = 0;
    this.onDead(player, hurt);
  }

  protected abstract onDead(player: PlayerComponent, hurt: Hurt): void;
}
