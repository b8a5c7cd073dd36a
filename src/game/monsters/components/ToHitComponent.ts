import { FreshComponent } from "./FreshComponent";

/** Flies at the octopus. */
export class ToHitComponent extends FreshComponent {}
