/*
 * Gives the parabola a flight of 2 seconds, so a width of 600 yields a vxSpeed of 300.
 */
import { ParabolaComponent } from "./ParabolaComponent";

export class ShellComponent extends ParabolaComponent {
  override vTime = 2;
}
