/** Settings of this device; never uploaded. */
export class LocalData {
  inGameTime = 0;
  /** Volume of effects, 0 to 1. */
  sound = 1;
  /** Volume of music, 0 to 1. */
  bgm = 0.5;
  /** When this launch began, in milliseconds as text. */
  lastLoginTime = "";
  /** Orders, mails and payments that were asked for and not granted yet. */
  openClaims: string[] = [];
}
