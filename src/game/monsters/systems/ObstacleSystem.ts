/*
 * Builds the obstacle collider of monsters that carry an ObstacleComponent, on the first update
 * that finds it unset. The rest is a debug view: while the switch in GameManager is on, the canvas
 * is wiped and redrawn on every update, and turning it off wipes the canvas once more.
 */
import { Graphics } from "@/engine";
import type { Battle } from "@/game/battle/Battle";
import { ECSSystem } from "@/game/battle/ecs";
import { Collide } from "@/game/battle/objects";
import { BulletComponent } from "@/game/player/components/BulletComponent";
import { ClawComponent } from "@/game/player/components/ClawComponent";
import { GameManager } from "@/game/services/GameManager";
import { MonsterComponent } from "../components/MonsterComponent";
import { ObstacleComponent } from "../components/ObstacleComponent";

const RED = 0xff0000;
const GREEN = 0x00ff00;
const YELLOW = 0xffff00;

/** Gives blocking monsters their obstacle; on the developer's wish outlines every collider. */
export class ObstacleSystem extends ECSSystem {
  static readonly NAME = "ObstacleSystem";
  private isDrawn = false;

  constructor(private readonly battleView: Battle) {
    super(ObstacleSystem.NAME);
  }

  override update(): void {
    for (const obstacle of this.ecs.components.all(ObstacleComponent)) {
      // A filled obsCollide marks the work as done; without this check every update would add
      // another obstacle.
      if (obstacle.obsCollide) continue;
      const monster = obstacle.entity.getComponent(MonsterComponent);
      obstacle.obsCollide = new Collide(monster, obstacle.collideConf);
      monster.addObstacle(obstacle.obsCollide);
    }
    // isDrawn lets the last outlines be wiped once after the switch goes off, instead of on every
    // update.
    if (GameManager.gmManager.isShowObstable) this.drawAll();
    else if (this.isDrawn) this.clear();
  }

  private get canvas(): Graphics {
    return this.battleView.mapControl.collideDraw.need(Graphics);
  }

  private clear(): void {
    this.canvas.clear();
    this.isDrawn = false;
  }

  private drawAll(): void {
    // Old outlines go first; otherwise moving colliders would leave trails on the canvas.
    this.clear();
    // Must follow clear, which resets the flag.
    this.isDrawn = true;
    const { components } = this.ecs;
    this.draw(
      components.all(BulletComponent).map(({ collide }) => collide),
      GREEN,
    );
    this.draw(
      components.all(ClawComponent).map(({ collide }) => collide),
      GREEN,
    );
    for (const { collides, obstacles } of components.all(MonsterComponent)) {
      this.draw(collides, RED);
      this.draw(obstacles, YELLOW);
    }
  }

  private draw(collides: readonly Collide[], color: number): void {
    for (const { collide } of collides) this.canvas.polygon(collide.getVertexs, { color, width: 2 });
  }
}
