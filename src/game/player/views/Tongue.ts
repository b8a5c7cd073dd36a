/*
 * Draws the tongue of a TongueComponent. init keeps the component, places the node and loads the
 * picture; update then repeats follow, which copies position and angle and uncovers the stem.
 */
import { register, type SceneNode, Sprite } from "@/engine";
import { Component } from "@/vq/scripts/Component";
import type { TongueComponent } from "../components/TongueComponent";
import { wornClawSkin } from "./wornClawSkin";

const PICTURE = "texture/bullet/frogtongue";

/** Draws a frog's tongue. The node stands at the tip; as much of the stem shows as is out. */
export class Tongue extends Component {
  static {
    register(Tongue, "Tongue");
  }
  tongue: TongueComponent | null = null;
  body!: SceneNode;

  protected override onAwake(): void {
    this.body = this.node.get("body");
  }

  init(tongue: TongueComponent): void {
    this.tongue = tongue;
    this.follow(tongue);
    const skin = wornClawSkin(tongue.bind.conf.id);
    const path = skin ? `${PICTURE}_${skin}` : PICTURE;
    const load = (failed?: () => void) => this.LoadImage(this.body, path, null, failed, "gameRes");
    // A failed load is tried once more; the second try has no failure handler, so it ends there.
    load(() => load());
  }

  override update(): void {
    if (this.tongue) this.follow(this.tongue);
  }

  private follow({ pos, angle, curLenght }: TongueComponent): void {
    this.node.setPosition(pos.x, pos.y);
    this.node.angle = angle;
    // Without a height there is nothing to divide by. With a height of 400 and 100 out, the range
    // is -0.25, a quarter filled downwards from the top; the cap stops at the whole stem.
    if (this.body.height) this.body.need(Sprite).fillRange = -Math.min(1, curLenght / this.body.height);
  }

  onRecycle(): void {}
}
