/*
 * Moves two walkers along two closed triangles and lays a fire line behind each finished side.
 * `cast` fixes the corners and borrows a node for the second walker; `step` moves both, and when
 * both are through, gives the node back and finishes. The first walker is the pet itself, since
 * its own `pos` is moved.
 */
import type { Point, SceneNode } from "@/engine";
import { EffectLayer } from "@/game/battle/effects/EffectLayer";
import { localPlayer } from "@/game/battle/localPlayer";
import { GameManager } from "@/game/services/GameManager";
import { GameMode } from "@/game/services/gameData";
import type { PetRow } from "@/game/services/rows/heroRows";
import { Vec2 } from "@/vq/scripts/Vec2";
import { PetState } from "../components/PetSkillComponent";
import { StarfishComponent } from "../components/StarfishComponent";
import { ShowPets } from "../views/ShowPets";
import { PetSkill } from "./PetSkill";

/** Half the width of the hexagram, and half the height of its corners at the sides. */
const WIDE = 360;
const HIGH = 180;
const TALL = (WIDE * Math.sqrt(3)) / 2;
/**
 * Three corners and the first one again, which closes the triangle.
 */
const CORNERS = 4;
const ARRIVED = 10;
const CORNER_FLASH = 10010;
const WALKER_POOL = "ShowPets";

/** Two walkers draw a burning hexagram around the octopus. */
export class StarfishSkill extends PetSkill<StarfishComponent> {
  readonly kind = StarfishComponent;

  cast(pet: StarfishComponent, row: PetRow, at: (list?: number[]) => number): void {
    pet.continueTime = at(row.continueTime);
    // Read once, so the figure stays where it was cast even if the octopus moves on.
    const centre = localPlayer(this.system.ecs)?.pos ?? pet.pos;
    const raised = this.system.gameMode === GameMode.LAND ? HIGH : 0;
    const corner = (x: number, y: number) => new Vec2(centre.x + x, centre.y + raised + y);
    const first = corner(-WIDE, -HIGH);
    const second = corner(WIDE, HIGH);
    pet.targetPos = [
      [first, corner(WIDE, -HIGH), corner(0, TALL), first],
      [second, corner(-WIDE, HIGH), corner(0, -TALL), second],
    ];
    pet.curPosIndex = [0, 0];
    // Needs its own copy, or both walkers would move the same point.
    pet.secPos = pet.pos.clone();
    pet.secPet = this.getCreatePet(pet);
  }

  private getCreatePet(pet: StarfishComponent): SceneNode | null {
    const node = GameManager.resManager.uiPool.getPool(WALKER_POOL)?.get();
    // Without a node the second walker is not drawn, but its path and fire go on.
    if (!node) return null;
    this.system.battle.mapControl.monsters.addChild(node);
    node.setPosition(pet.pos.x, pet.pos.y);
    node.need(ShowPets).Init(pet.conf.id);
    return node;
  }

  step(pet: StarfishComponent): void {
    if (pet.state !== PetState.SKILL) return;
    this.walk(pet, 0, pet.pos);
    this.walk(pet, 1, pet.secPos);
    pet.secPet?.setPosition(pet.secPos.x, pet.secPos.y);
    if (pet.curPosIndex.some((index) => index < CORNERS)) return;
    this.dismiss(pet);
    this.finish(pet);
  }

  private walk(pet: StarfishComponent, path: 0 | 1, walker: Point): void {
    const index = pet.curPosIndex[path];
    if (index >= CORNERS) return;
    const goal = pet.targetPos[path][index];
    const dx = goal.x - walker.x;
    const dy = goal.y - walker.y;
    if (Math.hypot(dx, dy) > ARRIVED) {
      // Covers a fifth of the remaining way at a `moveTime` of 5: from 720 away it moves 144, then
      // 115.2. The steps keep shrinking, which is why coming within `ARRIVED` counts as being
      // there.
      walker.x += dx / pet.moveTime;
      walker.y += dy / pet.moveTime;
      return;
    }
    // The way to the first corner leaves no fire, as no side lies behind it.
    if (index > 0) {
      // Sides laid earlier get more extra time: 0.6, 0.4 and 0.2 seconds for indexes 1, 2 and 3.
      const lifetime = pet.continueTime + 0.2 * (CORNERS - index);
      this.system.createFireLine(pet.targetPos[path][index - 1], goal, this.hurt(pet), lifetime);
      const { effectControl } = this.system.battle.mapControl;
      effectControl.addFrameEffect(CORNER_FLASH, goal, true, EffectLayer.MAIN, 2);
    }
    pet.curPosIndex[path]++;
  }

  /** The second walker is lent by the lobby and goes back, also when the battle is left before its end. */
  override dismiss(pet: StarfishComponent): void {
    if (pet.secPet) GameManager.resManager.uiPool.getPool(WALKER_POOL)?.put(pet.secPet);
    // Cleared so that a second call cannot put the same node back twice.
    pet.secPet = null;
  }
}
