/*
 * Keeps a shot clock, a count and three x offsets; init must follow onload, which puts count back
 * to 1.
 */
import { FreshComponent } from "./FreshComponent";

export class MissiletankComponent extends FreshComponent {
  shootTimer = 0;
  count = 1;
  posx = [0, -250, 250];

  init(count: number): void {
    this.count = count;
  }
}
