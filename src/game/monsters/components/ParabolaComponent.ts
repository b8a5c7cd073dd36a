import { Vec2 } from "@/vq/scripts/Vec2";
import { FreshComponent } from "./FreshComponent";

/** Flight along y = valueA * x^2 + valueB * x + valueC. */
export class ParabolaComponent extends FreshComponent {
  height = 500;
  /** Seconds of the flight. */
  vTime = 1;
  valueA = 0;
  valueB = 0;
  valueC = 0;
  dir = 1;
  vxSpeed = 0;
  target = new Vec2(0, 0);

  init(start: Vec2, target: Vec2, height = this.height): void {
    this.height = height;
    this.target.x = target.x;
    this.target.y = target.y;
    const width = Math.abs(target.x - start.x);
    this.dir = start.x > target.x ? -1 : 1;
    this.vxSpeed = width / this.vTime;
    // The curve through start, target and a third point half the width to the right of the start.
    const slope = (target.y - start.y) / (target.x - start.x);
    const middle = -height / (width / 2);
    this.valueA = (slope - middle) / (target.x - start.x - width / 2);
    this.valueB = middle - this.valueA * (2 * start.x + width / 2);
    this.valueC = start.y - (this.valueA * start.x + this.valueB) * start.x;
  }

  heightAt(x: number): number {
    return (this.valueA * x + this.valueB) * x + this.valueC;
  }
}
