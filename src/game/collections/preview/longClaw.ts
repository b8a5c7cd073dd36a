import { type SceneNode, Skeleton, tween } from "@/engine";
import { Claw } from "@/game/player/views/Claw";
import { clawRig } from "@/game/player/views/rigs";
import { GameManager } from "@/game/services/GameManager";
import { PLAIN_CLAW } from "@/game/services/gameData";
import type { ClawRow } from "@/game/services/rows/heroRows";
import { picture } from "@/ui";
import type { Component } from "@/vq/scripts/Component";
import { clawReach } from "./clawReach";

/** A plain tentacle leans so far that its curl, and not its back, meets its place. */
const LEAN = 5;

const pool = () => GameManager.resManager.rolePools.getPool("claw")!;

/** A tentacle on a long arm, so that many of them find room around one head. */
export function newLongClaw(holder: SceneNode): SceneNode {
  const node = pool().get();
  node.addChild(picture("arm", "res/screen/workshop/arm"), 0);
  holder.addChild(node);
  return node;
}

/** Battles take their tentacles from the same pool, without an arm. */
export function freeLongClaw(node: SceneNode): void {
  node.stopActions();
  node.get("arm").destroy();
  node.zIndex = 0;
  node.need(Claw).onRecycle();
  pool().put(node);
}

export function loadLongClaw(owner: Component, node: SceneNode, row: ClawRow): void {
  const body = node.get("body");
  owner.LoadSpine(body, clawRig(row), () => {
    const skeleton = body.need(Skeleton);
    skeleton.setAnimation(0, "idle");
    // The arm takes its place.
    skeleton.exchangePicture("root", "");
  });
}

/** Gives it the shape for its place among so many; answers how far it leans. */
export function shapeLongClaw(
  node: SceneNode,
  row: ClawRow,
  slot: number,
  count: number,
  seconds = 0,
): number {
  const { scale, width, root, arm } = clawReach(row, count);
  // Neighbours curl opposite ways.
  const flip = slot % 2 ? 1 : -1;
  glide(node.get("body"), { y: root, scaleX: flip * scale, scaleY: scale }, seconds);
  glide(node.get("arm"), { ...arm, scaleX: flip * arm.scaleX }, seconds);
  // The wide ones lie behind.
  node.zIndex = -Math.round(width);
  return row.id === PLAIN_CLAW ? LEAN * flip : 0;
}

function glide(node: SceneNode, goal: { y: number; scaleX: number; scaleY: number }, seconds: number): void {
  node.stopActions();
  if (seconds) tween(node).to(seconds, goal, "quadOut").start();
  else Object.assign(node, goal);
}
