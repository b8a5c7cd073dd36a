/*
 * Each step picks the turning point, corrects the height, moves, and then advances the attack
 * cycle. That cycle waits for ligthAtkTime to run out and the octopus to be below, holds the
 * plane's sweep while laserAtking is set, and starts the wait again.
 */
import { engine } from "@/engine";
import { randomNum } from "@/vq/scripts/helpers/numbers";
import { LaserPlaneComponent } from "../components/LaserPlaneComponent";
import { MonsterState } from "../components/MonsterState";
import type { Behaviour } from "./Behaviour";

const HEIGHT = 200;
const CLIMB_SPEED = 50;
/** The beam burns in the last second of an attack. */
const BEAM_TIME = 1;

/** Sweeps to and fro over the octopus and burns it from above. */
export const laserPlane: Behaviour = (ai, monster, dt, target) => {
  const plane = monster.getCompoent(LaserPlaneComponent)!;
  const { x, y } = target.pos;
  const { pos } = monster;
  // It begins to turn at the octopus, not at the start of the street.
  plane.targetPosX ||= x - 100;
  // Here isMoveLeft 1 is the sweep to the right. With the octopus at 0 and the plane passing its
  // mark at 60, the next mark falls between -50 and -200 and the flag becomes 2.
  const passed = plane.isMoveLeft === 1 ? pos.x > plane.targetPosX : pos.x < plane.targetPosX;
  if (passed) {
    const side = pos.x > x ? -1 : 1;
    plane.targetPosX = x + side * randomNum(50, 200);
    plane.isMoveLeft = side === 1 ? 1 : 2;
  }
  const goal = y + HEIGHT;
  const isLevel = pos.y === goal;
  // The clamp lands exactly on goal, which the equality test above depends on.
  if (pos.y < goal) pos.y = Math.min(goal, pos.y + CLIMB_SPEED * dt);
  else pos.y = Math.max(goal, pos.y - CLIMB_SPEED * dt);
  if (!plane.laserAtking) {
    ai.move(monster, { x: plane.targetPosX, y: isLevel ? monster.startPos.y : pos.y }, dt);
  }
  if (pos.x > x + engine.screen.width / 2 + 200) return ai.monsterSystem.onDie(monster.entityID, 1);
  monster.angle = 90;
  if (!plane.laserAtking) {
    if (plane.ligthAtkTime > 0) plane.ligthAtkTime -= dt;
    if (plane.ligthAtkTime > 0 || Math.abs(pos.x - x) >= 20) return;
    plane.laserAtking = true;
    plane.isAtkPlayer = false;
    plane.laserAtkTime = plane.laserAtkTotalTime;
  }
  plane.laserAtkTime -= dt;
  if (monster.state !== MonsterState.shoot_go) monster.state = MonsterState.attack;
  // An attack of 3 seconds waits 2 and burns for 1. Once hitWith has answered true it isn't called
  // again, so one beam hits at most once.
  if (plane.laserAtkTime <= BEAM_TIME) plane.isAtkPlayer ||= ai.hitWith(monster, plane.lasetCollide!);
  if (plane.laserAtkTime <= 0) {
    plane.laserAtking = false;
    monster.state = MonsterState.idle;
    plane.ligthAtkTime = plane.lightAtkTotalTime;
  }
};
