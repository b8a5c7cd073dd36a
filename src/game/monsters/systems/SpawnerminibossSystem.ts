/*
 * Brings each fish near the octopus, then lets it circle while the clocks of its calls run. A call
 * that comes due is either carried out at once or first opens the mouth, in which case the fish
 * stands still until the release and then circles on. Hits push it back through an event, and a
 * shock freezes movement and clocks alike.
 */
import { ECSEvents } from "@/game/battle/ecs";
import type { Hurt } from "@/game/battle/objects";
import type { PlayerComponent } from "@/game/player/components/PlayerComponent";
import { getAngle } from "@/vq/scripts/helpers/geometry";
import { callMonster, circle, comeNear, repel } from "../circling";
import { MonsterComponent } from "../components/MonsterComponent";
import { MonsterState } from "../components/MonsterState";
import { SpawnerminibossComponent } from "../components/SpawnerminibossComponent";
import { MonsterControlSystem } from "./MonsterControlSystem";

const NEAR = 350;
const CIRCLE = [160, 350] as const;
/** From the opening of the mouth to the release. */
const OPENING = 0.5;

/** Fish that circle the octopus and spit out small ones. */
export class SpawnerminibossSystem extends MonsterControlSystem {
  static override readonly NAME = "SpawnerminibossSystem";

  constructor() {
    super();
    this.on(ECSEvents.ATK_MONSTER, this.repel);
  }

  protected override onUpdate(dt: number, target: PlayerComponent): void {
    this.ecs.components.each(SpawnerminibossComponent, (boss) => this.step(boss, target, dt));
  }

  private step(boss: SpawnerminibossComponent, target: PlayerComponent, dt: number): void {
    const monster = boss.entity.getComponent(MonsterComponent);
    if (monster.electricShock) return;
    if (!boss.isInit) {
      boss.isInit = true;
      monster.angle = 270;
      boss.angle = getAngle(monster.pos, target.pos);
    }
    if (monster.state === MonsterState.open) {
      boss.callDelayTimer += dt;
      if (boss.callDelayTimer < OPENING) return;
      if (boss.call) callMonster(this.monsterSystem, monster, boss.call, target.pos);
      monster.state = MonsterState.idle;
      // The octopus may have moved during the opening, so the angle for circling is taken afresh.
      boss.angle = getAngle(monster.pos, target.pos);
    } else if (boss.isnear) {
      this.summon(boss, monster, target, dt);
      circle(boss, monster, target.pos, dt, CIRCLE);
    } else {
      comeNear(boss, monster, target.pos, dt, NEAR);
    }
  }

  private summon(
    boss: SpawnerminibossComponent,
    monster: MonsterComponent,
    target: PlayerComponent,
    dt: number,
  ): void {
    const { hpRatio } = monster;
    for (const call of boss.callConf) {
      // A call whose health limit has not been reached does not gather time either, so its full cd
      // still lies ahead when the limit is met.
      if (hpRatio > call.hp) continue;
      call.timer += dt;
      if (call.timer < call.cd) continue;
      call.timer = boss.callDelayTimer = 0;
      boss.call = call;
      if (call.posType === 2) monster.state = MonsterState.open;
      else callMonster(this.monsterSystem, monster, call, target.pos);
      // One call per frame: entries further down the list gain no time in this frame, and one that
      // is due waits for the next.
      return;
    }
  }

  private repel(id: string, hurt: Hurt): void {
    const boss = this.ecs.entities.getComponetByID(id, SpawnerminibossComponent);
    const monster = boss?.getCompoent(MonsterComponent);
    if (!boss || !monster || !this.target || hurt.value <= 0 || monster.isDie || boss.repelTimer > 0) return;
    // This is the imported function, not the method of the same name, which would need this in
    // front.
    repel(boss, monster, this.target.pos);
  }
}
