/*
 * Runs FreeView unchanged on freeOffers.shell, the source of its amounts and limits.
 */
import { register } from "@/engine";
import { FreeView } from "./FreeView";
import { freeOffers } from "./freeOffers";

/** Free shells. */
export class FreeShellView extends FreeView {
  static {
    register(FreeShellView, "FreeShellView");
  }
  protected readonly offer = freeOffers.shell;
}
