/*
 * Fills the update window with pictures for the current host and closes it on a touch of the
 * backdrop or the button.
 */
import { register } from "@/engine";
import { GameManager } from "@/game/services/GameManager";
import { UIView } from "@/vq/scripts/UIView";
import { vq } from "@/vq/scripts/vq";

/** Tells of a newer version and, in two pictures for each host, how to get it. */
export class CheckUpdate extends UIView {
  static {
    register(CheckUpdate, "CheckUpdate");
  }

  protected override onInit(): void {
    // Looked up from the root, because `bg` lies beside `view`, not inside it.
    this.node.get("bg").on("touch-end", this.closeView, this);
    this.onClick(this.view.get("btn_close"), this.closeView);
  }

  protected override onShow(): void {
    // The platform type ends the file name, so each host needs both a left and a right picture.
    for (const side of ["left", "right"])
      this.LoadImage(this.view.get(`icon_${side}`), `texture/checkUpdate/${side}${vq.adMgr.platformType}`);
  }

  closeView(): void {
    // State 0 leads on to the sign-in screen, so leaving this window by any way goes through here.
    if (GameManager.userManager.todayStatusState === 0) vq.ui.openUI(vq.ui.views.signInView);
    this.CloseView();
  }

  onUpdate(): void {
    vq.adMgr.startUpdate();
    this.closeView();
  }
}
