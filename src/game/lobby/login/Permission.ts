/*
 * Shows the privacy text with two links and carries the player's answer on. Agreeing stores the
 * consent, announces the login and closes the view. Refusing asks once more, and from there leads
 * either into the same agreeing path or out of the game.
 */
import { RichText, register } from "@/engine";
import { GameManager } from "@/game/services/GameManager";
import { leaveGame } from "@/platform/leaveGame";
import { LanguageManager } from "@/vq/scripts/LanguageManager";
import { UIView } from "@/vq/scripts/UIView";
import { vq } from "@/vq/scripts/vq";

type Document = "privacyPolicy" | "userAgreement";

function consentText(): string {
  const word = (key: string) => LanguageManager.instance.getText(key);
  // The name in the click tag is what the "link" event hands over, and it serves as the key into
  // vq.ui.views.
  const link = (to: Document, label: string) =>
    `<color=#00ff00><on click="${to}"><u>${word(label)}</u></on></color>`;
  const documents = `${link("privacyPolicy", "隐私协议")}, ${link("userAgreement", "用户协议")}`;
  return [
    word("尊敬的玩家，我们非常重视您的个人信息保护，在进入游戏前，请你阅读我们的") + documents,
    word("如您拒绝，将无法进入游戏。 点击同意即表示您已阅读完毕并同意上述政策和协议中的全部内容。"),
  ].join("<br/>");
}

/** Asks for consent to the privacy terms, on hosts that want it before the game begins. */
export class Permission extends UIView {
  static {
    register(Permission, "Permission");
  }

  protected override onInit(): void {
    this.onClick(this.view.get("btnLayout/btn_refust"), this.refustCall);
    this.onClick(this.view.get("btnLayout/btn_agree"), this.agreeCall);
    const text = this.view.get("RichText");
    text.on("link", (name: Document) => vq.ui.openUI(vq.ui.views[name]), this);
    text.need(RichText).string = consentText();
    this.view.get("toggle_btn").active = vq.adMgr.isOppo;
  }

  agreeCall(): void {
    // Stored before the event, so that a listener already finds the consent given.
    GameManager.userManager.permission = true;
    vq.event.trigger(vq.event.events.LOGIN_SUCCESS);
    this.closeView();
  }

  refustCall(): void {
    // Confirming means agreeing here, although the question is about leaving: succeed goes on into
    // the game, fail quits it.
    vq.ui.UImodel.showModal({
      content: "不同意将无法进行游戏，是否确认？",
      confirmText: "同意协议",
      cancelText: "退出游戏",
      succeed: () => this.agreeCall(),
      fail: () => {
        vq.adMgr.exitGame();
        leaveGame();
      },
    });
  }

  closeView(): void {
    this.CloseView();
  }
}
