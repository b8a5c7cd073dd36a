import { ChainComponent } from "./ChainComponent";

/** A sand worm: a chain that weaves. */
export class SandwormComponent extends ChainComponent {
  /** Phase of the wave in degrees, shared by all heads. */
  n = 0;
}
