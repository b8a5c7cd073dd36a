import { register } from "@/engine";
import { NativeBanner } from "./NativeBanner";

/** The same as a button on the screen of a new tentacle. */
export class NativeAdView extends NativeBanner {
  static {
    register(NativeAdView, "NativeAdView");
  }
}
