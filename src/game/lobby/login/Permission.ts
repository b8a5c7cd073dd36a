import { endEngine, engine, register } from "@/engine";
import { GameManager } from "@/game/services/GameManager";
import { UIView } from "@/vq/scripts/UIView";
import { vq } from "@/vq/scripts/vq";

/** Asks for consent to the privacy terms, on hosts that want it before the game begins. */
export class Permission extends UIView {
  static {
    register(Permission, "Permission");
  }

  protected override onInit(): void {
    this.onClick(this.view.get("btnLayout/btn_refust"), this.refustCall);
    this.onClick(this.view.get("btnLayout/btn_agree"), this.agreeCall);
    const { privacyPolicy, userAgreement } = vq.ui.views;
    this.view.get("RichText").on("touch-end", () => vq.ui.openUI(privacyPolicy), this);
    this.view.get("RichText2").on("touch-end", () => vq.ui.openUI(userAgreement), this);
    this.view.get("toggle_btn").active = vq.adMgr.isOppo;
  }

  agreeCall(): void {
    GameManager.userManager.permission = true;
    vq.event.trigger(vq.event.events.LOGIN_SUCCESS);
    this.closeView();
  }

  refustCall(): void {
    vq.ui.UImodel.showModal({
      content: "不同意将无法进行游戏，是否确认？",
      confirmText: "同意协议",
      cancelText: "退出游戏",
      succeed: () => this.agreeCall(),
      fail: () => {
        vq.adMgr.exitGame();
        engine.clock.later(endEngine);
      },
    });
  }

  closeView(): void {
    this.CloseView();
  }
}
