/*
 * Moves the flying house and runs its two weapons, once per call. The first call sets it up; later
 * ones fly it from one random point to another on alternate sides of the octopus. The laser is a
 * small state machine of cooldown, warning and beam, kept in timers on the house, and while it
 * runs both movement and the grenade clock stand still.
 */
import type { PlayerComponent } from "@/game/player/components/PlayerComponent";
import { randomNum } from "@/vq/scripts/helpers/numbers";
import { Vec2 } from "@/vq/scripts/Vec2";
import { MonsterComponent } from "../components/MonsterComponent";
import { MonsterState } from "../components/MonsterState";
import type { WhiteHouseBossComponent } from "../components/WhiteHouseBossComponent";
import { approach } from "../motion";
import type { MonsterControlSystem } from "../systems/MonsterControlSystem";

const GRENADE = 10009;

/** The flying house: to and fro over the octopus, with a laser, and grenades once the eagle man is gone. */
export function flyHouse(
  system: MonsterControlSystem,
  house: WhiteHouseBossComponent,
  target: PlayerComponent,
  dt: number,
): void {
  const monster = house.entity.getComponent(MonsterComponent);
  const { pos } = monster;
  if (!house.isInit) {
    house.isInit = true;
    monster.state = MonsterState.idle;
    pos.y = house.flyHeight;
    setNewTarget(house, pos.x, target.pos.x);
    house.setCollider(monster);
  } else if (!monster.electricShock && !house.laserAtking) {
    // Skipped during a shock or a laser attack, yet the laser check further down still runs in
    // both cases.
    approach(pos, { x: house.targetPosX, y: house.flyHeight }, monster.moveSpeed * dt);
    // A value of 1 in isMoveLeft means flying towards larger x, so the comparison follows the
    // direction and an overshoot also counts as arrival.
    const arrived = house.isMoveLeft === 1 ? pos.x >= house.targetPosX : pos.x <= house.targetPosX;
    if (arrived) setNewTarget(house, pos.x, target.pos.x);
  }
  checkWhiteHouseAtk(system, house, monster, target, dt);
  const eagleMan = system.ecs.entities.getComponetByID(house.bindMonster, MonsterComponent);
  // Must come after the laser check, which may have just started or ended an attack. A bound
  // monster that is missing or has no hp left lets the grenades begin.
  if (house.laserAtking || (eagleMan && eagleMan.hp > 0)) return;
  house.antitankTime -= dt;
  if (house.antitankTime > 0) return;
  house.antitankTime = house.antitankTotalTime;
  monster.state = MonsterState.bouncing;
  system.propSys.addProp(GRENADE, new Vec2(pos.x, pos.y + 100));
}

/** A point beyond the octopus. */
function setNewTarget(house: WhiteHouseBossComponent, x: number, octopusX: number): void {
  // With the house at 500 and the octopus at 300, side is -1 and the new target lies 100 to 400 to
  // the left, between -100 and 200.
  const side = x > octopusX ? -1 : 1;
  house.targetPosX = octopusX + side * randomNum(100, 400);
  house.isMoveLeft = side === 1 ? 1 : 2;
}

function checkWhiteHouseAtk(
  system: MonsterControlSystem,
  house: WhiteHouseBossComponent,
  monster: MonsterComponent,
  target: PlayerComponent,
  dt: number,
): void {
  if (!house.laserAtking) {
    if (house.ligthAtkTime > 0) house.ligthAtkTime -= dt;
    // The cooldown must have run out and the octopus be less than 20 away sideways. Until then
    // nothing below runs.
    if (house.ligthAtkTime > 0 || Math.abs(monster.pos.x - target.pos.x) >= 20) return;
    house.laserAtking = true;
    house.isAtkPlayer = false;
    house.readyAtkTime = house.readyAtkTotalTime;
    house.laserAtkTime = house.laserAtkTotalTime;
  }
  if (house.readyAtkTime > 0) {
    monster.state = MonsterState.shoot_pre;
    house.readyAtkTime -= dt;
    return;
  }
  monster.state = MonsterState.shoot_go;
  // Once a hit is recorded hitWith is no longer called, so one beam hits at most once.
  house.isAtkPlayer ||= system.hitWith(monster, house.lasetCollide!);
  house.laserAtkTime -= dt;
  if (house.laserAtkTime > 0) return;
  monster.state = MonsterState.idle;
  house.ligthAtkTime = house.lightAtkTotalTime;
  house.laserAtking = false;
}
