import { register } from "@/engine";
import { GiftOffer } from "./GiftOffer";

/** The gift pack with a pet. */
export class BtnPet extends GiftOffer {
  static {
    register(BtnPet, "BtnPet");
  }
  protected readonly giftId = 109;
  protected readonly button = "btn_getPet";
}
