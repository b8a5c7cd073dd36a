/*
 * Gives the parabola a flight of 0.7 seconds, so a width of 350 yields a vxSpeed of 500.
 */
import { ParabolaComponent } from "./ParabolaComponent";

export class BowArrowComponent extends ParabolaComponent {
  override vTime = 0.7;
}
