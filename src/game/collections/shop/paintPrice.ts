import { Label, type SceneNode } from "@/engine";
import { type Hue, hues, WHITE } from "@/ui";

const MISSING = 0xd5202c;

/** A price on a button is white; one that the player can't pay is red. */
export function paintPrice(price: SceneNode, isPayable: boolean, hue: Hue = "yellow"): void {
  price.color = isPayable ? WHITE : MISSING;
  price.need(Label).outline = isPayable ? { color: hues[hue].deep, width: 2.5 } : { color: WHITE, width: 3 };
}
