import { register, tween } from "@/engine";
import { Component } from "@/vq/scripts/Component";

/** Where a letter begins to sink. */
const SKY = { x: -470, y: 470 };
const SLOT = { x: -569, y: -96 };

/** The letter box on its raft: while unread mail is there its flag is up and letters come down from the sky. */
export class MailBox extends Component {
  static {
    register(MailBox, "MailBox");
  }
  private isFull = false;

  set hasMail(value: boolean) {
    const { node } = this;
    node.get("letters").active = node.get("airmail").active = value;
    if (value === this.isFull) return;
    this.isFull = value;
    const flag = node.get("flag");
    flag.stopActions();
    tween(flag)
      .to(0.35, { angle: value ? 0 : -90 }, "backOut")
      .start();
    if (value) this.drop();
  }

  /** One letter after the other, swinging under its parachute. */
  private drop(): void {
    const letter = this.node.get("airmail");
    letter.stopActions();
    const sink = tween(letter)
      .set({ ...SKY, angle: 9, scale: 1, opacity: 255 })
      .parallel(
        tween(letter).to(5.2, SLOT),
        tween(letter).to(1.3, { angle: -9 }, "sineInOut").to(1.3, { angle: 9 }, "sineInOut").repeat(2),
        tween(letter).delay(4.5).to(0.7, { scale: 0.4, opacity: 0 }),
      )
      .delay(1.6);
    tween(letter).forever(sink).start();
  }
}
