import { register } from "@/engine";
import { RobooctobossComponent } from "../components/RobooctobossComponent";
import { MonsterSp } from "./MonsterSp";

export class Robooctoboss extends MonsterSp {
  static {
    register(Robooctoboss, "Robooctoboss");
  }
  private formState = 1;
  /** Remembered for its end, when there is no record left. */
  private form = 1;

  protected override onInit(): void {
    super.onInit();
    this.formState = this.form = 1;
  }

  /** The whole node turns: the arms are drawn where they strike. */
  protected override turn(angle: number): void {
    this.node.angle = angle;
  }

  override update(dt = 0): void {
    super.update(dt);
    const boss = this.comp?.getCompoent(RobooctobossComponent);
    if (boss) this.form = boss.form;
    if (!boss || this.isLoad || boss.formState === this.formState) return;
    const isGrown = this.formState === 2;
    this.formState = boss.formState;
    if (boss.formState === 1) this.setAnimation(0, "idleshou", false);
    else if (boss.formState === 2) this.setAnimation(0, "idleshen", false);
    else if (isGrown) this.idle();
  }

  protected override idle(): void {
    this.setAnimation(0, this.form === 1 ? "idle1" : "idle2");
  }

  /** With its drills it takes a blow and falls in another way. */
  protected override setAnimation(track: number, name: string, loop = true, speed = 1): void {
    const own = `${name}_${this.form}`;
    super.setAnimation(track, this.sp.hasAnimation(own) ? own : name, loop, speed);
  }

  protected override onFinish(name: string): void {
    super.onFinish(name === "hit_2" ? "hit" : name);
  }
}
