/*
 * Asks for confirmation before a boss stage; the callback given on opening runs only if the player
 * confirms.
 */
import { Label, register } from "@/engine";
import { UIView } from "@/vq/scripts/UIView";
import { vq } from "@/vq/scripts/vq";

declare module "@/vq/scripts/ViewConfig" {
  interface ViewData {
    bossLevelTip: [start?: () => void];
  }
}

/** Before a boss stage: go on, or change the equipment first. */
export class BossLevelTip extends UIView<"bossLevelTip"> {
  static {
    register(BossLevelTip, "BossLevelTip");
  }

  protected override onInit(): void {
    const buttons = this.view.get("bgFrame/btn");
    this.onClick(buttons.get("btn_confirm"), () => {
      const [start] = this._data;
      // The callback may be left out; confirming then just closes the dialog.
      start?.();
      this.CloseView();
    });
    this.onClick(buttons.get("btn_toShop"), () => {
      // The dialog closes in the callback handed to openUI, not at the click itself.
      vq.ui.openUI(vq.ui.views.assemble, () => this.CloseView());
    });
  }

  protected override onShow(): void {
    const tip = this.view.get("bgFrame/lbl_tip").need(Label);
    tip.string = "前方为boss关卡，\n建议装备调整完成后进入,\n确认进入吗？";
  }
}
