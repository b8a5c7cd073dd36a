/*
 * Warns before a run begins anew and can send the player to TempLifeTip for another life instead.
 * The data given on opening is kept, so that a refusal there can open this warning again with the
 * same callbacks.
 */
import { register } from "@/engine";
import { UIView } from "@/vq/scripts/UIView";
import { vq } from "@/vq/scripts/vq";

type ResetData = [isCanRevive: boolean, curLevel: number, cancelFunc: () => void, confirmFunc: () => void];

declare module "@/vq/scripts/ViewConfig" {
  interface ViewData {
    resetLevelTip: ResetData;
  }
}

/** Warns that the run will begin anew, and offers a life once more. */
export class ResetLevelTip extends UIView<"resetLevelTip"> {
  static {
    register(ResetLevelTip, "ResetLevelTip");
  }
  private data!: ResetData;

  protected override onInit(): void {
    const buttons = this.view.get("bgFrame/btn");
    this.onClick(buttons.get("btn_confirm"), () => {
      const [, , accept] = this.data;
      accept();
      this.CloseView();
    });
    this.onClick(buttons.get("btn_revive"), this.revive);
  }

  protected override onShow(): void {
    this.data = this._data;
    const buttons = this.view.get("bgFrame/btn");
    const [canRevive] = this.data;
    buttons.get("btn_revive").active = canRevive;
    // Left alone, the confirm button moves to x 0.
    if (!canRevive) buttons.get("btn_confirm").x = 0;
  }

  /** Declining the offer leads back to this warning. */
  private revive(): void {
    const { ui } = vq;
    const { data } = this;
    // The same callback that confirming runs also runs when a life was gained.
    const [, curLevel, , gotLife] = data;
    const answer = (revived: boolean) => (revived ? gotLife() : ui.open(ui.views.resetLevelTip, ...data));
    ui.open(ui.views.TempLifeTip, curLevel, answer);
    this.CloseView();
  }
}
