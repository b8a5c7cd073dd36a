import { register, type SceneNode, tween } from "@/engine";
import { Component } from "@/vq/scripts/Component";

/** Seconds between two letters. */
const BEAT = 0.07;

/**
 * Wakes the game's name. It stands whole from the start, as in the picture before it: quick machines are
 * done loading before letters could come flying.
 */
export class Logo extends Component {
  static {
    register(Logo, "Logo");
  }

  protected override onAwake(): void {
    const parts = this.node.children;
    parts
      .filter(({ name }) => name.startsWith("letter"))
      .sort((a, b) => a.x - b.x)
      .forEach((letter, i) => {
        hop(letter, i * BEAT);
      });
    hover(this.node.get("plane"), 8, 1.1);
  }
}

/** The letters jump one after the other; then they live on quietly. */
function hop(letter: SceneNode, wait: number): void {
  const { y } = letter;
  tween(letter)
    .delay(wait)
    .to(0.14, { y: y + 34 }, "quadOut")
    .to(0.3, { y }, "backOut")
    .delay(0.6)
    .call(() => (letter.name === "letter-a" ? nod(letter) : hover(letter, 5, 1.3)))
    .start();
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
