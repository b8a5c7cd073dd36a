import { register, Skeleton } from "@/engine";
import { Component } from "./Component";
import { vq } from "./vq";

/** Dresses single parts of its node's skeleton anew. Other figures of the same rig stay as they are. */
export class SetSpineSkin extends Component {
  static {
    register(SetSpineSkin, "SetSpineSkin");
  }
  spine!: Skeleton;

  protected override onAwake(): void {
    this.spine = this.node.need(Skeleton);
  }

  /** `picture` is a key; the part is named like its own picture's file. */
  setSkinPart(part: string, picture: string): void {
    if (!picture || !this.spine.exchangePicture(part, picture)) vq.log("没有这个附件", part);
  }

  resetPart(part: string): void {
    this.spine.exchangePicture(part, null);
  }
}
