/*
 * Looks up the Sprite once, on awaking; until then the field is null.
 */
import { register, Sprite } from "@/engine";
import { Component } from "./Component";

/** Keeps its node's sprite at hand. */
export class VqSprite extends Component {
  static {
    register(VqSprite, "VqSprite");
  }
  sprite: Sprite | null = null;

  protected override onAwake(): void {
    this.sprite = this.getComponent(Sprite);
  }
}
