/*
 * Carries the leap state of JumpComponent unchanged under a component type of its own.
 */
import { JumpComponent } from "./JumpComponent";

export class MiniHopperComponent extends JumpComponent {}
