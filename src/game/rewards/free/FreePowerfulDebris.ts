/*
 * Runs the claim flow of FreeView on freeOffers.debris and adds no steps of its own.
 */
import { register } from "@/engine";
import { FreeView } from "./FreeView";
import { freeOffers } from "./freeOffers";

/** Free universal shards. */
export class FreePowerfulDebris extends FreeView {
  static {
    register(FreePowerfulDebris, "FreePowerfulDebris");
  }
  protected readonly offer = freeOffers.debris;
}
