import type { ECSImpl } from "@/game/battle/ecs";
import type { Collide } from "@/game/battle/objects";
import { MonsterComponent } from "@/game/monsters/components/MonsterComponent";
import { mayTouch } from "../mayTouch";

/**
 * Every monster box that overlaps one box, found before anything is done about them: a hit can kill, and
 * the record of a dead monster may serve the next one. Kept and refilled, so that looking costs no memory.
 */
export class Touches {
  private readonly monsters: MonsterComponent[] = [];
  private readonly ids: string[] = [];
  private readonly boxes: Collide[] = [];
  private count = 0;

  constructor(private readonly ecs: () => ECSImpl) {}

  /**
   * Visits the overlaps, newest monsters first unless told otherwise; monsters that are gone by then are
   * left out. The visitor answers true to stop.
   */
  visit(
    box: Collide,
    wanted: (monster: MonsterComponent) => boolean,
    visitor: (monster: MonsterComponent, box: Collide) => boolean | undefined,
    oldestFirst = false,
  ): void {
    const { entities } = this.ecs();
    this.find(box, wanted, oldestFirst);
    for (let i = 0; i < this.count; i++) {
      if (entities.has(this.ids[i]) && visitor(this.monsters[i], this.boxes[i])) return;
    }
  }

  /** Is there any such overlap? */
  some(box: Collide, wanted: (monster: MonsterComponent) => boolean): boolean {
    this.find(box, wanted, false);
    return this.count > 0;
  }

  private find(box: Collide, wanted: (monster: MonsterComponent) => boolean, oldestFirst: boolean): void {
    const all = this.ecs().components.all(MonsterComponent);
    const { x, y } = box.targetObj.pos;
    const radius = (box.width + box.height) / 2;
    this.count = 0;
    for (let i = 0; i < all.length; i++) {
      const monster = all[oldestFirst ? i : all.length - 1 - i];
      if (!wanted(monster)) continue;
      for (const collide of monster.collides) {
        if (!mayTouch(x + box.offx, y + box.offy, radius, collide) || !collide.isCollide(box)) continue;
        this.monsters[this.count] = monster;
        this.ids[this.count] = monster.entityID;
        this.boxes[this.count++] = collide;
      }
    }
  }
}
