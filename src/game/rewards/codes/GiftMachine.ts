import { register, tween } from "@/engine";
import { GameManager } from "@/game/services/GameManager";
import { Component } from "@/vq/scripts/Component";

/** From one lamp to the next. */
const LAMP = 20;

/** The machine behind the keypad: lamps, and a claw that holds a gift. */
export class GiftMachine extends Component {
  static {
    register(GiftMachine, "GiftMachine");
  }
  /** A gift is on its way. */
  isBusy = false;

  protected override onStart(): void {
    const lamps = this.node.get("lamps");
    tween(lamps)
      .delay(0.6)
      .call(() => this.blink())
      .forever()
      .start();
  }

  /** Every second lamp is lit; now the others are. */
  blink(): void {
    const lamps = this.node.get("lamps");
    lamps.angle = lamps.angle ? 0 : LAMP;
  }

  /** The claw lets go, and the gift comes out below. */
  drop(done: () => void): void {
    this.isBusy = true;
    const claw = this.node.get("chamber/claw");
    const gift = this.node.get("chamber/gift");
    const prize = this.node.get("chute/prize");
    tween(claw).to(0.12, { scaleX: 1.3 }, "backOut").start();
    tween(gift)
      .delay(0.08)
      .by(0.32, { y: -190 }, "quadIn")
      .call(() => GameManager.AudioMgr.playCoins())
      .start();
    tween(prize)
      .delay(0.45)
      .to(0.3, { y: -4 }, "bounceOut")
      .delay(0.15)
      .call(() => {
        this.isBusy = false;
        done();
      })
      .start();
  }
}
