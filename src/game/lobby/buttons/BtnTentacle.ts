import { register } from "@/engine";
import { GiftOffer } from "./GiftOffer";

/** The gift pack with a tentacle. */
export class BtnTentacle extends GiftOffer {
  static {
    register(BtnTentacle, "BtnTentacle");
  }
  protected readonly giftId = 108;
  protected readonly button = "btn_gift";
}
