/*
 * Shoots a counted stream of bullets, one per interval, for either of two components that share
 * the same counting methods. `start` resets the count, `run` sends bullets until `isSpent`, and
 * the frame after the last one ends the skill.
 */
import type { ComponentType } from "@/game/battle/ecs";
import { GameMode } from "@/game/services/gameData";
import type { PlayerComponent } from "../components/PlayerComponent";
import type { TrackDecBulletComponent } from "../components/TrackDecBulletComponent";
import type { TrackShellsComponent } from "../components/TrackShellsComponent";
import type { SkinSkillSystem } from "../systems/SkinSkillSystem";
import { SkinSkill } from "./SkinSkill";

type Stream = TrackDecBulletComponent | TrackShellsComponent;

/** A stream of homing bullets that leave in all directions in turn. */
export class HomingSkill extends SkinSkill<Stream> {
  constructor(
    system: SkinSkillSystem,
    readonly kind: ComponentType<Stream>,
    private readonly bullet: number,
  ) {
    super(system);
  }

  override start(skill: Stream): void {
    skill.restart();
  }

  protected run(skill: Stream, { playerID, pos }: PlayerComponent, dt: number): void {
    if (skill.isSpent) {
      skill.isUserSkill = false;
      return;
    }
    skill.atkDirTime -= dt;
    if (skill.atkDirTime > 0) return;
    skill.atkDirTime = skill.totalAtkDirTime;
    // `sendOne` counts from 1, so with a `dir` of 8 the angles are 45, 90 and so on, and the
    // eighth is 360, which becomes 0.
    const angle = this.getAngle((360 / skill.dir) * skill.sendOne());
    this.system.shoot(this.bullet, angle, playerID, skill.atk, pos);
  }

  /** On land nothing is shot into the ground. */
  private getAngle(angle: number): number {
    const turn = angle % 360;
    // Turns the half between 90 and 270 round: 135 becomes 315 and 225 becomes 405, the same
    // direction as 45. Exactly 90 and 270 stay.
    return this.system.gameMode === GameMode.LAND && turn > 90 && turn < 270 ? turn + 180 : turn;
  }
}
