import { register, type SceneNode, Skeleton } from "@/engine";
import { vq } from "@/vq/scripts/vq";
import type { MonsterComponent } from "../components/MonsterComponent";
import { MonsterState } from "../components/MonsterState";
import { isBuilding } from "../isBuilding";
import { tenths } from "../tenths";
import { footprint } from "./footprint";
import { Monster } from "./Monster";

/** Height of the body over the monster's place, by type. */
const OFFSETS: Readonly<Record<number, number>> = {
  7: 50,
  11: -180,
  12: -80,
  15: -200,
  21: -200,
  22: -50,
  23: -50,
};
/** Turns by its way of flying, not by `direction`. */
const FLYING_SHARK = 13;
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
  private shadow!: SceneNode;
  /** Height of the ground under the shadow. */
  private ground = 0;

  protected override onAwake(): void {
    super.onAwake();
    this.sp = this.body.need(Skeleton);
    this.shadow = this.node.get("shadow");
    vq.event.add(vq.event.events.Game_Pause, this, this.onPause);
    vq.event.add(vq.event.events.Game_Resume, this, this.onResume);
  }

  protected override onClose(): void {
    vq.event.removeAll(this);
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
    this.updateState(this.comp);
    this.castShadow();
  }

  /** Under those that stand on the street; buildings bring their own. */
  private castShadow(): void {
    if (!this.conf.isLand || isBuilding(this.conf)) return;
    const feet = footprint(this.sp);
    const { x, y, scaleX, scaleY } = this.body;
    const width = feet.width * Math.abs(scaleX) * 1.35;
    this.shadow.setSize(width, Math.min(60, width * 0.2));
    this.shadow.x = x + feet.x * scaleX;
    this.ground = this.node.y + y + feet.y * scaleY;
    this.shadow.active = true;
  }

  override update(dt = 0): void {
    super.update(dt);
    if (!this.comp) return;
    // Whoever jumps leaves it on the ground.
    this.shadow.y = this.ground - this.node.y;
    this.sp.paused = this.isPaused || this.comp.electricShock;
    this.updateState(this.comp);
  }

  protected updateState({ state, direction }: MonsterComponent): void {
    if (this.state !== state || !this.sp.currentAnimation()) {
      if (state === MonsterState.idle) this.idle();
      else this.setAnimation(0, state, LOOPS.includes(state), state === MonsterState.jumpEnd ? 3 : 1);
    }
    if (this.conf.type !== FLYING_SHARK) {
      this.body.scaleX = direction === 1 ? -this.defaultScaleX : this.defaultScaleX;
    }
    this.state = state;
  }

  protected setAnimation(track: number, name: string, loop = true, speed = 1): void {
    if (!this.sp.hasAnimation(name) || this.sp.currentAnimation(track) === name) return;
    this.sp.setAnimation(track, name, loop);
    this.sp.timeScale = speed;
  }

  /** After a hit it goes on with what it was doing. */
  protected onFinish(name: string): void {
    if (name !== "hit") return;
    const { state } = this;
    if (state && state !== MonsterState.idle && LOOPS.includes(state)) this.setAnimation(0, state);
    else this.idle();
  }

  protected idle(): void {
    this.setAnimation(0, "idle");
  }

  protected override onHit(_bulletID: number): void {
    this.setAnimation(0, "hit", false);
  }

  override onDie(done: () => void): void {
    this.sp.paused = false;
    this.shadow.active = false;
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
    this.shadow.active = false;
    this.sp.onPass = null;
    this.sp.data = "";
    this.ClearDynamicCache();
    this.destroy();
  }
}
