/*
 * Breaks in two steps as the octopus distance shrinks, the second only after the first; at -1
 * neither branch matches any more.
 */
import { register } from "@/engine";
import { StreetThing } from "./StreetThing";

/** The fence before the last boss: breaks as an octopus passes. */
export class IronFence extends StreetThing {
  static {
    register(IronFence, "IronFence");
  }
  /** 0 intact, 1 broken, -1 done */
  private isCollision = 0;

  init(): void {
    this.isCollision = 0;
    this.begin("fence/fence", () => this.sp.setAnimation(0, "prefect", false));
  }

  protected override onOctopus(distance: number): void {
    const { width } = this.node;
    // At width 400 it breaks between 80 and 100 and turns bad below 40; in between nothing
    // changes.
    if (this.isCollision === 0 && distance > width / 5 && distance < width / 4) {
      this.sp.setAnimation(0, "break", false);
      this.isCollision = 1;
    } else if (this.isCollision === 1 && distance < width / 10) {
      this.sp.setAnimation(0, "bad", false);
      this.isCollision = -1;
    }
  }
}
