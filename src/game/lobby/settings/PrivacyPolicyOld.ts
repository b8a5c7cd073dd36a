import { register } from "@/engine";
import { vq } from "@/vq/scripts/vq";
import { LegalText } from "./LegalText";

/** Two hosts ask for a policy of their own; the others have none to show. */
export class PrivacyPolicyOld extends LegalText {
  static {
    register(PrivacyPolicyOld, "PrivacyPolicyOld");
  }

  protected get range(): [number, number] {
    if (vq.adMgr.isOppo) return [6, 16];
    return vq.adMgr.isQQ ? [17, 43] : [0, 0];
  }
}
