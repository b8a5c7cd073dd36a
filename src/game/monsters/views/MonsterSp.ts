import { register, Skeleton } from "@/engine";
import { MonsterType } from "@/game/services/rows/MonsterType";
import { vq } from "@/vq/scripts/vq";
import type { MonsterComponent } from "../components/MonsterComponent";
import { MonsterState } from "../components/MonsterState";
import { isBuilding } from "../isBuilding";
import { KINDS } from "../kinds";
import { tenths } from "../tenths";
import { GroundShadow } from "./GroundShadow";
import { Monster } from "./Monster";

/** Height of the body over the monster's place. */
const OFFSETS: Readonly<Partial<Record<MonsterType, number>>> = {
  [MonsterType.TANK_BOSS]: 50,
  [MonsterType.HOPPER_BOSS]: -180,
  [MonsterType.MINI_HOPPER]: -80,
  [MonsterType.CRAB_BOSS]: -200,
  [MonsterType.MIME_BOSS]: -200,
  [MonsterType.BATTERY]: -50,
  [MonsterType.ROBOT_OCTOPUS]: -50,
};
const LOOPS = [MonsterState.idle, MonsterState.move, MonsterState.walk];

/** A monster drawn by a skeleton, which plays the animation named by its state. */
export class MonsterSp extends Monster {
  static {
    register(MonsterSp, "MonsterSp");
  }
  protected sp!: Skeleton;
  /** The state shown last. */
  protected state: MonsterState | null = null;
  /** The damage shown last. */
  protected skin = "";
  protected isLoad = false;
  private isPaused = false;
  private shadow!: GroundShadow;

  protected override onAwake(): void {
    super.onAwake();
    this.sp = this.body.need(Skeleton);
    this.shadow = new GroundShadow(this.node.get("shadow"), this.sp);
    vq.event.add(vq.event.events.Game_Pause, this, this.onPause);
    vq.event.add(vq.event.events.Game_Resume, this, this.onResume);
  }

  protected onPause(): void {
    this.isPaused = true;
  }

  protected onResume(): void {
    this.isPaused = false;
  }

  protected override get drawable(): Skeleton {
    return this.sp;
  }

  protected override onInit(): void {
    this.state = null;
    this.skin = "";
    this.isLoad = true;
    this.isPaused = false;
    this.sp.data = "";
    this.sp.timeScale = 1;
    this.sp.paused = false;
    this.body.setPosition(this.aside.x, (OFFSETS[this.conf.type] ?? 0) + this.aside.y);
    const res = this.setRes();
    this.LoadSpine(this.body, `skeleton/monster/${res}/${res}`, () => this.onLoaded(), "gameRes");
  }

  /** The name of the skeleton. */
  protected setRes(): string {
    return this.conf.res;
  }

  private onLoaded(): void {
    this.isLoad = false;
    this.sp.onPass = (name) => this.onFinish(name);
    if (!this.comp) return;
    this.updateHp(this.comp.hp, this.comp.monsterMaxHp);
    this.state = null;
    this.updateState(this.comp);
    if (this.castsShadow) this.shadow.cast(this.comp.pos);
  }

  /** On the street; buildings bring their own. */
  protected get castsShadow(): boolean {
    return Boolean(this.conf.isLand) && !isBuilding(this.conf);
  }

  override update(dt = 0): void {
    super.update(dt);
    if (!this.comp) return;
    this.sp.paused = this.isPaused || this.comp.electricShock;
    this.updateState(this.comp);
    const landing = KINDS[this.conf.type].landing?.(this.comp);
    if (landing !== undefined) this.shadow.land(landing);
    this.shadow.follow(this.node, this.comp.isHide);
  }

  protected updateState({ state, direction }: MonsterComponent): void {
    const isNew = this.state !== state;
    if (isNew || !this.sp.currentAnimation()) {
      if (state === MonsterState.idle) this.idle();
      else this.setAnimation(0, state, LOOPS.includes(state), state === MonsterState.jumpEnd ? 3 : 1);
    }
    // The flying shark turns by its way of flying.
    if (this.conf.type !== MonsterType.FLYING_SHARK) {
      this.body.scaleX = direction === 1 ? -this.defaultScaleX : this.defaultScaleX;
    }
    this.state = state;
    if (isNew && !this.isLoad) this.onState(state);
  }

  /** A new state may show on further tracks. */
  protected onState(_state: MonsterState): void {}

  protected setAnimation(track: number, name: string, loop = true, speed = 1): void {
    if (!this.sp.hasAnimation(name) || this.sp.currentAnimation(track) === name) return;
    this.sp.setAnimation(track, name, loop);
    this.sp.timeScale = speed;
  }

  /** After a hit it goes on with what it was doing; whoever has opened for good comes to life. */
  protected onFinish(name: string): void {
    if (name !== "hit" && name !== MonsterState.open) return;
    const { state } = this;
    if (state === MonsterState.move || state === MonsterState.walk) this.setAnimation(0, state);
    else this.idle();
  }

  protected idle(): void {
    this.setAnimation(0, "idle");
  }

  /** A leap, an attack or whatever else plays only once is seen to its end. */
  protected override onHit(_bulletID: number): void {
    if (this.sp.isLooping()) this.setAnimation(0, "hit", false);
  }

  override onDie(done: () => void): void {
    this.sp.paused = false;
    this.shadow.end();
    super.onDie(done);
    if (this.sp.data) this.setAnimation(0, "hit4", false, 1.5);
  }

  override updateHp(hp: number, maxHp: number): void {
    const left = tenths(hp, maxHp);
    this.setSkin(left < 3 ? "hit2" : left < 8 ? "hit1" : "perfect");
    super.updateHp(hp, maxHp);
  }

  protected setSkin(skin: string): void {
    if (skin === this.skin || this.isLoad) return;
    this.skin = skin;
    this.sp.setSkin(skin);
  }

  /** The next monster on this node gets a view of its own kind. */
  protected override clearRes(): void {
    this.shadow.end();
    this.sp.onPass = null;
    this.sp.data = "";
    this.ClearDynamicCache();
    this.destroy();
  }
}
