import { engine, register, Skeleton } from "@/engine";
import type { EffectControl } from "@/game/battle/effects/EffectControl";
import type { ParticleEffect } from "@/game/battle/effects/ParticleEffect";
import { GameManager } from "@/game/services/GameManager";
import { ClawAtkType } from "@/game/services/rows/ClawAtkType";
import type { ClawRow } from "@/game/services/rows/heroRows";
import { Component } from "@/vq/scripts/Component";
import type { ClawComponent } from "../components/ClawComponent";
import { ClawState } from "../components/ClawState";
import { clawRig } from "./rigs";

/** The node turns about the middle of the head; the tentacle grows from its rim. */
export const RIM = 50;
const WHITE = 0xffffff;
const SPRAY = 20005;
/** From the middle of a trunk's reach to its end. */
const TRUNK_END = 82;
/** Shares a second at which a tentacle stiffens for an attack and slackens afterwards. */
const TENSING = 9;

/** Sounds of an attack by tentacle id; of several, any. */
const SOUNDS: Partial<Record<number, number[]>> = {
  1002: [5],
  1003: [5],
  1004: [3, 2],
  1005: [6],
  1006: [1],
  1007: [4],
};

const SLACK = new Set([ClawState.IDLE, ClawState.LEFT, ClawState.RIGHT]);

/** Draws one tentacle. In the lobby there is no record and it only idles. */
export class Claw extends Component {
  static {
    register(Claw, "Claw");
  }
  comp: ClawComponent | null = null;
  conf: ClawRow | null = null;
  effectControl: EffectControl | null = null;
  particleEffect: ParticleEffect | null = null;
  /** 0 slack to 1 stiff. */
  private tension = 0;

  get skeleton(): Skeleton {
    return this.node.get("body").need(Skeleton);
  }

  Init(
    conf: ClawRow,
    angle: number,
    comp: ClawComponent | null = null,
    effectControl: EffectControl | null = null,
  ): void {
    this.conf = conf;
    this.comp = comp;
    this.effectControl = effectControl;
    this.node.angle = angle;
    this.tension = 0;
    const { skeleton } = this;
    skeleton.onPass = (animation) => this.onPass(animation);
    this.LoadSpine(skeleton.node, clawRig(conf), () => this.onState(ClawState.IDLE));
  }

  onState(state = ClawState.IDLE): void {
    this.skeleton.timeScale = 1;
    if (state === ClawState.ATTACK) {
      this.showAttack();
      return;
    }
    this.endSpray();
    if (state === ClawState.SPIT || state === ClawState.OPEN) this.play(state, false);
    else if (state === ClawState.DEFENSE) this.showGuard();
    else this.play(state, true);
  }

  private showAttack(): void {
    const type = this.conf?.atkType;
    if (type === ClawAtkType.TRUNK || type === ClawAtkType.LIGHT || type === ClawAtkType.SAW) {
      this.play(ClawState.ATTACK, true);
      if (type === ClawAtkType.TRUNK) this.startSpray();
    } else {
      this.attack();
      if (type === ClawAtkType.FIRE) this.skeleton.timeScale = 0.75;
    }
  }

  /** One attack from its start, with its sound. */
  attack(): void {
    this.skeleton.setAnimation(0, ClawState.ATTACK, false);
    const sounds = SOUNDS[this.conf?.id ?? 0];
    if (sounds) GameManager.AudioMgr.playEffect(sounds[Math.floor(engine.random() * sounds.length)], false);
  }

  /** The shield is held towards the front. */
  private showGuard(): void {
    const angle = (this.comp?.angle ?? 0) % 360;
    if (angle > 0 && angle < 120) this.play(ClawState.RIGHT, true);
    else if (angle > 240) this.play(ClawState.LEFT, true);
  }

  /** What plays already goes on. */
  private play(animation: string, loop: boolean): void {
    if (this.skeleton.currentAnimation() !== animation) this.skeleton.setAnimation(0, animation, loop);
  }

  private onPass(animation: string): void {
    if (animation !== ClawState.ATTACK && animation !== ClawState.SPIT) return;
    // The mouth stays open while the tongue is out.
    if (this.comp?.tongue) return;
    const type = this.conf?.atkType;
    const goesOn = type === ClawAtkType.LIGHT || type === ClawAtkType.TRUNK || type === ClawAtkType.FIRE;
    this.onState(this.comp && goesOn ? this.comp.state : ClawState.IDLE);
  }

  set tint(color: number) {
    this.skeleton.node.color = color;
  }

  /** Hangs back by so many degrees, but not while it attacks: it points where its blows and shots go. */
  hang(sway: number, dt: number): void {
    const isSlack = !this.comp || SLACK.has(this.comp.state);
    const goal = isSlack ? 0 : 1;
    this.tension += (goal - this.tension) * Math.min(1, TENSING * dt);
    this.skeleton.node.angle = sway * (1 - this.tension);
  }

  private startSpray(): void {
    if (!this.comp || !this.effectControl || this.particleEffect) return;
    this.particleEffect = this.effectControl.addParticEffect(SPRAY, this.comp.pos, false, "particle/bubble");
    this.particleEffect.body.node.x = TRUNK_END;
  }

  private endSpray(): void {
    this.particleEffect?.recycle();
    this.particleEffect = null;
  }

  override update(): void {
    if (!this.particleEffect || !this.comp) return;
    const { node } = this.particleEffect;
    const { x, y } = this.comp.pos;
    node.setPosition(x, y);
    node.angle = this.comp.angle + 90;
  }

  onRecycle(): void {
    this.endSpray();
    this.comp = null;
    this.effectControl = null;
    this.node.scale = 1;
    const { skeleton } = this;
    skeleton.node.stopActions();
    skeleton.node.active = true;
    skeleton.node.setPosition(0, RIM);
    skeleton.node.scale = 1;
    skeleton.node.angle = 0;
    skeleton.node.color = WHITE;
    skeleton.onPass = null;
    skeleton.data = "";
    this.ClearDynamicCache();
  }
}
