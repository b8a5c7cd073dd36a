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

  override update(dt = 0): void {
    super.update(dt);
    const boss = this.comp?.getCompoent(RobooctobossComponent);
    if (!boss || this.isLoad || boss.formState === this.formState) return;
    this.formState = boss.formState;
    if (boss.formState === 1) this.setAnimation(0, "idleshou", false);
    else if (boss.formState === 2) this.setAnimation(0, "idleshen", false);
    else this.idle();
  }

  protected override idle(): void {
    const form = this.comp?.getCompoent(RobooctobossComponent)?.form ?? 1;
    this.setAnimation(0, form === 1 ? "idle1" : "idle2");
  }
}
