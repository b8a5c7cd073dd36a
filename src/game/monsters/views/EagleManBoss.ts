import { register } from "@/engine";
import { EagleManComponent } from "../components/EagleManComponent";
import type { MonsterComponent } from "../components/MonsterComponent";
import { MonsterState } from "../components/MonsterState";
import { MonsterSp } from "./MonsterSp";

const SMOKE = 10005;
const WALK = 4;
/** Track of each animation that plays once. */
const TRACKS: Partial<Record<MonsterState, number>> = {
  [MonsterState.still]: 1,
  [MonsterState.in]: 1,
  [MonsterState.shoot]: 2,
  [MonsterState.shoot2]: 3,
  [MonsterState.walk]: WALK,
  [MonsterState.zhong]: 5,
};

/** The eagle man, with or without his hands. */
export class EagleManBoss extends MonsterSp {
  static {
    register(EagleManBoss, "EagleManBoss");
  }

  /** Which hands he shows: 1 both, 2 no left one, 3 no right one, 4 none. */
  private hands = 1;

  protected override onInit(): void {
    super.onInit();
    this.hands = 1;
  }

  /** He walks, though his row lets him appear as flyers do. */
  protected override get castsShadow(): boolean {
    return true;
  }

  /** His entrance pauses the battle and is there to be seen. */
  protected override onPause(): void {
    if (this.comp?.state !== MonsterState.in) super.onPause();
  }

  protected override updateState(comp: MonsterComponent): void {
    const eagle = comp.getCompoent(EagleManComponent);
    if (eagle && !this.isLoad) this.showHands(eagle);
    super.updateState(comp);
  }

  /** A lost hand is gone at once, whatever he is doing. */
  private showHands({ leftHandIsBroke, rightHandIsBroke }: EagleManComponent): void {
    const hands = 1 + (leftHandIsBroke ? 1 : 0) + (rightHandIsBroke ? 2 : 0);
    if (hands === this.hands) return;
    this.hands = hands;
    this.sp.setAnimation(1, this.withHands("idle"));
  }

  private withHands(name: string): string {
    return name + (this.hands > 1 ? this.hands : "");
  }

  protected override onState(state: MonsterState): void {
    if (state === MonsterState.idle) this.sp.setAnimation(1, this.withHands("idle"));
    if (state === MonsterState.in) this.enter();
    const track = TRACKS[state];
    if (track) this.sp.setAnimation(track, track === WALK ? this.withHands("walk") : state, false);
  }

  private enter(): void {
    this.setAnimation(0, "pour", false, 2);
    const { x, y, height } = this.node;
    this.effectControl.addExplosionEffect(SMOKE, { x: x - 20, y: y - height / 2 + 100 });
  }

  /** The body shows its own damage. */
  override updateHp(hp: number, maxHp: number): void {
    super.updateHp(hp, maxHp);
    const eagle = this.comp?.getCompoent(EagleManComponent);
    if (eagle) this.showBody(eagle);
  }

  private showBody({ bodyTotalHp, bodyHp, separationHp }: EagleManComponent): void {
    this.setSkin(bodyTotalHp - bodyHp >= separationHp ? "hit1" : "perfect");
  }
}
