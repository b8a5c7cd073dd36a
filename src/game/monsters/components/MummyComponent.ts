import { FreshComponent } from "./FreshComponent";

/** Drops to the road and walks at the octopus. */
export class MummyComponent extends FreshComponent {
  /** Towers and coffins may let it out right beside an octopus: it wakes first, and there is time to get away. */
  wakingTime = 1;
}
