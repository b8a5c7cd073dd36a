import { FreshComponent } from "./FreshComponent";

/** Crosses the screen and is gone. */
export class EscapeComponent extends FreshComponent {}
