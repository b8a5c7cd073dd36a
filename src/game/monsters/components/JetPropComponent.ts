import { FreshComponent } from "./FreshComponent";

/** A spray that stands for a moment. */
export class JetPropComponent extends FreshComponent {
  saveTime = 1;
  isLoadEffect = false;
  effectId = 0;
}
