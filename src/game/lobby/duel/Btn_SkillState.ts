/*
 * Switches a skill button between ready and resting; while it rests, a number and a shrinking
 * shade show the time left. The caller passes the elapsed time, as nothing is counted here.
 */
import { Label, register, Sprite } from "@/engine";
import { Component } from "@/vq/scripts/Component";

/** A skill button that shows how long its skill still rests. */
export class Btn_SkillState extends Component {
  static {
    register(Btn_SkillState, "Btn_SkillState");
  }

  protected override onStart(): void {
    this.updateState(true);
  }

  updateState(isReady: boolean, coolDown = 0, elapsed = 0): void {
    const time = this.node.get("coolDownTime");
    const shade = this.node.get("skillPro");
    time.active = shade.active = !isReady;
    // With a coolDown of 8 and 2.5 elapsed the number is 6 and the shade covers 5.5 / 8. A resting
    // skill needs a coolDown above 0, since it is the divisor.
    time.need(Label).string = String(isReady ? 0 : coolDown - Math.floor(elapsed));
    if (!isReady) shade.need(Sprite).fillRange = (coolDown - elapsed) / coolDown;
  }
}
