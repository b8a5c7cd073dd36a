/*
 * Stays in place and counts down its life. The debuff is handed to ai.ram as a callback, and the
 * step in which it melts no longer rams.
 */
import { IceMonsterComponent } from "../components/IceMonsterComponent";
import type { Behaviour } from "./Behaviour";

/** Melts after a while; slows whom it touches. */
export const onIceMonster: Behaviour = (ai, monster, dt, target) => {
  const ice = monster.getCompoent(IceMonsterComponent)!;
  ice.liveTime -= dt;
  if (ice.liveTime <= 0) return ai.monsterSystem.onDie(monster.entityID, 0, monster.entityID);
  const { debuffId, debuffTime } = ice;
  ai.ram(monster, () => ai.monsterSystem.debuffToPlayer(target, debuffId, debuffTime));
};
