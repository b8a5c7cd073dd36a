/*
 * Lets the tank act only while the octopus is within a screen's width; beyond that its clocks
 * stand still. Within that range it backs off when the octopus comes close, and the hammer, the
 * cutters and the planes each run on a clock of their own, so they can overlap. The hammer is a
 * separate collision shape that is also an obstacle, and its state machine moves it between the
 * tank and the road. Health decides how many cutters fly and whether planes are called.
 */
import { engine } from "@/engine";
import { ECSEvents } from "@/game/battle/ecs";
import { Collide } from "@/game/battle/objects";
import type { PlayerComponent } from "@/game/player/components/PlayerComponent";
import { Vec2 } from "@/vq/scripts/Vec2";
import { HammerState } from "../components/HammerState";
import { MissilePropComponent } from "../components/MissilePropComponent";
import { MonsterComponent } from "../components/MonsterComponent";
import { MonsterState } from "../components/MonsterState";
import { TankComponent } from "../components/TankComponent";
import { MonsterControlSystem } from "./MonsterControlSystem";

const FLY_CUTTER = 10004;
const RETREAT_DISTANCE = 400;
const HAMMER = { width: 200, height: 200 };

/** The tank: backs away, smashes the road, throws cutters and calls planes. */
export class TankControlSystem extends MonsterControlSystem {
  static override readonly NAME = "TankControlSystem";

  protected override onUpdate(dt: number, target: PlayerComponent): void {
    this.ecs.components.each(TankComponent, (tank) => this.step(tank, target, dt));
  }

  private step(tank: TankComponent, target: PlayerComponent, dt: number): void {
    const monster = tank.entity.getComponent(MonsterComponent);
    if (!tank.hammerCollide) {
      // The position is cloned because the hammer moves apart from the tank. For the same reason
      // the retreat has to shift both by the same step.
      tank.hammerCollide = new Collide({ pos: monster.pos.clone(), angle: 0 }, HAMMER);
      monster.addObstacle(tank.hammerCollide);
    }
    const gap = Math.abs(target.pos.x - monster.pos.x);
    if (gap > engine.screen.width) return;
    // The tank gives way towards larger x, and only up to the end of the road; there it stands its
    // ground.
    const retreats = gap < RETREAT_DISTANCE && monster.pos.x < this.loadLenght;
    monster.state = retreats ? MonsterState.move : MonsterState.idle;
    if (retreats) {
      const step = monster.moveSpeed * dt;
      monster.pos.x += step;
      tank.hammerCollide.targetObj.pos.x += step;
    }
    this.swingHammer(tank, tank.hammerCollide, monster, target, dt);
    this.throwCutters(tank, monster, target, dt);
    this.callPlanes(tank, monster, dt);
  }

  private swingHammer(
    tank: TankComponent,
    hammer: Collide,
    monster: MonsterComponent,
    target: PlayerComponent,
    dt: number,
  ): void {
    const { readyTime, castTime, atkTime, atkingTime } = tank.hammerConf;
    const { pos } = hammer.targetObj;
    tank.hammerTimer += dt;
    const enter = (state: HammerState) => {
      tank.hammerState = state;
      tank.hammerTimer = 0;
    };
    switch (tank.hammerState) {
      case HammerState.ready:
        // Set again in each ready frame, so the hammer follows the tank; in the later states only
        // the retreat moves it.
        pos.x = monster.pos.x - 20;
        pos.y = monster.pos.y + 200;
        if (tank.hammerTimer >= readyTime) enter(HammerState.casting);
        break;
      case HammerState.casting:
        if (tank.hammerTimer >= castTime) enter(HammerState.atk);
        break;
      case HammerState.atk:
        if (tank.hammerTimer < atkTime) break;
        enter(HammerState.atking);
        // The blow falls 330 to the left of the tank, at the height the octopus has now: a tank at
        // x 1000 strikes at 670. The hit is tested in this one frame, after the move, so touching
        // the hammer later does not hurt through this check.
        pos.x = monster.pos.x - 330;
        pos.y = target.pos.y;
        this.trigger(ECSEvents.RENDER_DES_ROAD, new Vec2(pos.x, pos.y - 50), 2);
        if (hammer.isCollide(target.collide)) this.monsterSystem.hitPlayer(monster, target);
        break;
      case HammerState.atking:
        if (tank.hammerTimer >= atkingTime) enter(HammerState.ready);
    }
  }

  private throwCutters(
    tank: TankComponent,
    monster: MonsterComponent,
    target: PlayerComponent,
    dt: number,
  ): void {
    tank.cutReadyTime += dt;
    if (tank.cutReadyTime < tank.flyCutterConf.readyTime) return;
    tank.cutReadyTime = 0;
    const count = monster.hpRatio < 5 ? 3 : 1;
    for (let i = 0; i < count; i++) {
      const start = new Vec2(monster.pos.x, monster.pos.y + 100);
      const cutter = this.propSys.addProp(FLY_CUTTER, start).entity.getComponent(MissilePropComponent);
      cutter.hurt = this.monsterSystem.getHurt(monster);
      // Extra cutters are aimed behind one another: with the octopus at x 1000 the three goals are
      // 1000, 700 and 400. With hpRatio at 5 or more only the first is thrown.
      cutter.target = new Vec2(target.pos.x - 300 * i, target.pos.y);
    }
  }

  private callPlanes(tank: TankComponent, monster: MonsterComponent, dt: number): void {
    const { readyTime, wave } = tank.callMonsterConf;
    if (!tank.callReady) {
      tank.callReadyTime += dt;
      if (tank.callReadyTime < readyTime) return;
      tank.callReadyTime = 0;
      tank.callReady = true;
    }
    // callReady stays set while health is still too high, so the first wave comes as soon as
    // hpRatio drops below 3. Later waves wait for the full readyTime.
    if (monster.hpRatio >= 3) return;
    tank.callReady = false;
    this.monsterSystem.hatchWave(wave);
  }
}
