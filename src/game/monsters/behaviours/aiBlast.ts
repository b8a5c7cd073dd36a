/*
 * Runs in two phases split by isDie. Alive, the monster follows the octopus and dies on touching
 * one; dead, its timer climbs to blast.time, then one circle hurts monsters and octopus alike and
 * the body is destroyed.
 */
import { Collide, Hurt } from "@/game/battle/objects";
import { BlastComponent } from "../components/BlastComponent";
import { MonsterComponent } from "../components/MonsterComponent";
import type { Behaviour } from "./Behaviour";

const BLAST_DAMAGE = 10;

/** Chases the octopus; once dead, its fuse burns down and it takes everything around with it. */
export const aiBlast: Behaviour = (ai, monster, dt, target) => {
  const blast = monster.getCompoent(BlastComponent)!;
  if (!monster.isDie) {
    const octopus = ai.isCollideByMonster(monster);
    if (octopus) {
      // A full fuse makes the dead phase blast on its first step, without the usual wait.
      blast.timer = blast.time;
      ai.monsterSystem.onDie(monster.entityID, 0, octopus.playerID);
    }
    if (monster.conf.isLand) monster.pos.y = target.pos.y - 30;
    ai.move(monster, { x: target.pos.x, y: monster.conf.isLand ? monster.pos.y : target.pos.y }, dt);
    return;
  }
  blast.timer += dt;
  if (blast.timer < blast.time) return;
  const area = new Collide(monster, blast.range);
  ai.ecs.components.each(MonsterComponent, (other) => {
    if (other === monster) return;
    const { entityID } = other;
    // The filter builds a new list first, so hits that change other.collides can't disturb this
    // loop.
    for (const collide of other.collides.filter((body) => area.isCollide(body))) {
      ai.monsterSystem.onHit(entityID, new Hurt(monster.entityID, BLAST_DAMAGE), collide.pos, collide);
    }
  });
  ai.hitWith(monster, area);
  // Without this the timer would stay past blast.time and the blast would repeat.
  ai.monsterSystem.destroy(monster);
};
