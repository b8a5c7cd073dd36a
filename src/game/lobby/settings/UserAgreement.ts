/*
 * Shows the rows with ids 1 to 5 through LegalText.
 */
import { register } from "@/engine";
import { LegalText } from "./LegalText";

export class UserAgreement extends LegalText {
  static {
    register(UserAgreement, "UserAgreement");
  }
  protected readonly range: [number, number] = [1, 5];
}
