import { GameManager } from "./GameManager";

/** When co-operation mode and the skins open up. */
export class UnLockManager {
  /** Co-operation is locked until the second city is won. */
  isLockCooperation(): boolean {
    return GameManager.userManager.UserLevel.passMaxSection[0] < 3;
  }

  /** True when skins are OPEN, whatever the name says. */
  isLockSkin(): boolean {
    return this.hasPassedSkinStage() && GameManager.guideManager.isFinish("guideOpenSkinBox");
  }

  /** The stage whose chest opens them. */
  hasPassedSkinStage(): boolean {
    const [chapter, stage] = GameManager.userManager.UserLevel.passMaxSection;
    return chapter > 1 || stage >= 3;
  }
}
