import { FireRadiationComponent } from "./FireRadiationComponent";

/** A laser beam: a line that strikes more often. */
export class LasingAtkComponent extends FireRadiationComponent {
  override readonly totalAtkTime = 0.3;
}
