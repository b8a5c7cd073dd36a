/*
 * Keeps the view in step with the form of the boss component: update compares the component's
 * formState with the one last shown and reacts once to a difference. Skin and idle animation
 * depend on form instead, a separate field.
 */
import { register } from "@/engine";
import { RobooctobossComponent } from "../components/RobooctobossComponent";
import { MonsterSp } from "./MonsterSp";

export class Robooctoboss extends MonsterSp {
  static {
    register(Robooctoboss, "Robooctoboss");
  }
  private formState = 1;

  protected override onInit(): void {
    super.onInit();
    this.formState = 1;
  }

  /** The whole node turns: the arms are drawn where they strike. */
  protected override turn(angle: number): void {
    this.node.angle = angle;
  }

  private get boss(): RobooctobossComponent | null | undefined {
    return this.comp?.getCompoent(RobooctobossComponent);
  }

  override update(dt = 0): void {
    super.update(dt);
    const { boss } = this;
    // While loading, the shown state isn't updated, so a change stays pending until a later frame.
    if (!boss || this.isLoad || boss.formState === this.formState) return;
    // Must be read before the next line overwrites it. Going from 2 to, say, 3 then refreshes skin
    // and idle; from 1 to 3 doesn't.
    const isGrown = this.formState === 2;
    this.formState = boss.formState;
    if (boss.formState === 1) {
      this.setAnimation(0, "idleshou", false);
    } else if (boss.formState === 2) {
      this.setAnimation(0, "idleshen", false);
    } else if (isGrown) {
      this.setSkin(this.skin);
      this.idle();
    }
  }

  /** Grown, it has drills in every state of damage. */
  protected override setSkin(skin: string): void {
    super.setSkin(this.boss?.form === 2 ? `${skin}_drills` : skin);
  }

  protected override idle(): void {
    this.setAnimation(0, this.boss?.form === 2 ? "idle2" : "idle1");
  }
}
