/*
 * Picks a car at random and plays its crushing by the octopus distance it is handed. An ordinary
 * car takes one hit, a fire truck three in fixed order, and the done state keeps a wreck from
 * being crushed again.
 */
import { register } from "@/engine";
import { GameManager } from "@/game/services/GameManager";
import { vq } from "@/vq/scripts/vq";
import { StreetThing } from "./StreetThing";

const FIRE_TRUCK = 4;
const DONE = -1;
const CRUNCH = 13;

/** A parked car, crushed by whoever rolls over it. */
export class Car extends StreetThing {
  static {
    register(Car, "Car");
  }
  private carId = 1;
  /** 0 untouched, then the steps of a fire truck, -1 done */
  private isCollision = 0;

  init(): void {
    this.isCollision = 0;
    this.carId = vq.randomNum(1, 4);
    const path = this.carId === FIRE_TRUCK ? "car_fireFightTruck/car4" : `car_${this.carId}/car${this.carId}`;
    this.begin(path, () => this.sp.setAnimation(0, "idle", false));
  }

  protected override onOctopus(distance: number): void {
    // Must come first: crushTruck uses the state as an index, and -1 has no band.
    if (this.isCollision === DONE) return;
    const { width } = this.node;
    if (this.carId === FIRE_TRUCK) this.crushTruck(distance, width);
    else if (distance < (this.carId === 2 ? 50 : width / 2)) {
      this.crush("hit");
      this.isCollision = DONE;
    }
  }

  /** From the front backwards, each part in its own band. */
  private crushTruck(distance: number, width: number): void {
    // At width 300 the bands are 100 to 150, 60 to 75, then below 30, bounds excluded; the -1 lets
    // distance 0 count.
    const [near, far] = [
      [width / 3, width / 2],
      [width / 5, width / 4],
      [-1, width / 10],
    ][this.isCollision]!;
    if (distance <= near! || distance >= far!) return;
    this.isCollision++;
    this.crush(`hit${this.isCollision}`);
    if (this.isCollision === 3) this.isCollision = DONE;
  }

  private crush(animation: string): void {
    this.sp.setAnimation(0, animation, false);
    GameManager.AudioMgr.playEffect(CRUNCH);
  }
}
