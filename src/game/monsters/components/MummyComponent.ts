import { FreshComponent } from "./FreshComponent";

/** Drops to the road and walks at the octopus. */
export class MummyComponent extends FreshComponent {}
