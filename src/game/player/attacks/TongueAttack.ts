import { ECSEvents } from "@/game/battle/ecs";
import type { ClawComponent } from "../components/ClawComponent";
import { ClawState } from "../components/ClawState";
import { TongueComponent } from "../components/TongueComponent";
import { ClawAttack } from "./ClawAttack";

/** Degrees to roll from one slam to the next. */
const SLAM_EVERY = 10;
const SLAM_PUSH = 20;
/** The tongue leaves the mouth a little to the side. */
const SIDE = 15;
/** Share of the way to the tentacle's direction that the tongue turns in a frame. */
const EASE = 0.05;

/** Catches one thing with its tongue and slams it into others while the octopus rolls. */
export class TongueAttack extends ClawAttack {
  protected override toAtk(claw: ClawComponent): void {
    if (!claw.tongue) this.shootTongue(claw);
    else if (claw.tongue.target && claw.accumulation >= SLAM_EVERY) {
      claw.accumulation = 0;
      if (this.system.actions.spitAtk(claw.tongue.target, SLAM_PUSH)) this.destroyTongue(claw.tongue);
    }
  }

  private shootTongue(claw: ClawComponent): void {
    const tongue = this.system.ecs.entities.add().addComponent(TongueComponent);
    tongue.init(claw);
    claw.tongue = tongue;
    this.system.trigger(ECSEvents.RENDER_CREATE_TONGUE, tongue);
  }

  override update(dt: number): void {
    this.system.ecs.components.each(TongueComponent, (tongue) => this.updateTonge(tongue, dt));
  }

  private updateTonge(tongue: TongueComponent, dt: number): void {
    const { target, pos, bind } = tongue;
    if (target ? target.isGone(this.system.ecs) : tongue.curLenght >= tongue.maxLength) {
      this.destroyTongue(tongue);
      return;
    }
    if (target) {
      target.moveTo(pos.x, pos.y);
      target.thing.angle = tongue.angle + tongue.targetAngle;
    } else {
      tongue.curLenght += tongue.speed * dt;
      this.arrested(tongue);
    }
    this.placeTip(tongue, bind);
    tongue.angle = easeAngle(tongue.angle, bind.angle);
  }

  private placeTip(tongue: TongueComponent, claw: ClawComponent): void {
    const side = (claw.angle * Math.PI) / 180;
    const along = (tongue.angle * Math.PI) / 180;
    const { x, y } = claw.pos;
    tongue.pos.x = x + SIDE * Math.cos(side) - tongue.curLenght * Math.sin(along);
    tongue.pos.y = y + SIDE * Math.sin(side) + tongue.curLenght * Math.cos(along);
  }

  private arrested(tongue: TongueComponent): void {
    const [held] = this.system.actions.onArrested(tongue.collide, false);
    if (!held) return;
    const { thing } = held;
    tongue.target = held;
    tongue.targetAngle = thing.angle;
    thing.bindClaw = tongue.bind;
  }

  /** What it holds goes with it. */
  destroyTongue(tongue: TongueComponent): void {
    const { entityID, bind, target } = tongue;
    if (!this.system.ecs.entities.has(entityID)) return;
    bind.tongue = null;
    this.system.updateState(bind, ClawState.IDLE);
    this.system.ecs.entities.delete(entityID);
    this.system.trigger(ECSEvents.RENDER_DEY_TONGUE, entityID);
    if (target) this.system.actions.destroyArrested(target);
  }
}

/** A little of the way from one angle to another, the short way round; in [0, 360). */
function easeAngle(from: number, to: number): number {
  let u = from % 360;
  let c = to % 360;
  if (Math.abs(c - u) > 180) {
    if (c > u) c -= 360;
    else u -= 360;
  }
  return (u + (c - u) * EASE + 360) % 360;
}
