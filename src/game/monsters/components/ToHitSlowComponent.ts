import { FreshComponent } from "./FreshComponent";

/** Flies at the octopus and slows down when near. */
export class ToHitSlowComponent extends FreshComponent {}
