import { register, type SceneNode, tween } from "@/engine";
import { Component } from "@/vq/scripts/Component";

/** Seconds between two letters. */
const BEAT = 0.07;

/** Lets the letters of the name drop in one after the other; then they live on quietly. */
export class Logo extends Component {
  static {
    register(Logo, "Logo");
  }

  protected override onAwake(): void {
    const parts = this.node.children;
    const letters = parts.filter(({ name }) => name.startsWith("letter"));
    letters
      .sort((a, b) => a.x - b.x)
      .forEach((letter, i) => {
        this.drop(letter, i);
      });
    for (const arm of parts.filter(({ name }) => name.startsWith("tentacle")))
      grow(arm, letters.length * BEAT);
    const plane = this.node.get("plane");
    const { x, y } = plane;
    plane.setPosition(x - 900, y + 60);
    tween(plane)
      .to(1.2, { x, y }, "cubicOut")
      .call(() => hover(plane, 8, 1.1))
      .start();
  }

  private drop(letter: SceneNode, place: number): void {
    const { y } = letter;
    const isHead = letter.name === "letter-a";
    letter.y = y + 420;
    letter.opacity = 0;
    tween(letter)
      .delay(place * BEAT)
      .set({ opacity: 255 })
      .to(0.45, { y }, "backOut")
      .delay(0.6)
      .call(() => (isHead ? nod(letter) : hover(letter, 5, 1.3)))
      .start();
  }
}

function grow(arm: SceneNode, wait: number): void {
  arm.scale = 0;
  tween(arm).delay(wait).to(0.4, { scale: 1 }, "backOut").start();
}

function hover(node: SceneNode, height: number, seconds: number): void {
  const { y } = node;
  tween(node)
    .to(seconds, { y: y + height }, "sineInOut")
    .to(seconds, { y }, "sineInOut")
    .forever()
    .start();
}

function nod(head: SceneNode): void {
  tween(head).to(0.9, { angle: 5 }, "sineInOut").to(0.9, { angle: -5 }, "sineInOut").forever().start();
}
