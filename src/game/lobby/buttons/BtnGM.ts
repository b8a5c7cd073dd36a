import { register } from "@/engine";
import { GameManager } from "@/game/services/GameManager";
import { Component } from "@/vq/scripts/Component";
import { vq } from "@/vq/scripts/vq";
import { wsconf } from "@/vq/scripts/wsconf";

/** Leads administrators to the developer panel; nobody else sees it. */
export class BtnGM extends Component {
  static {
    register(BtnGM, "BtnGM");
  }
  /** Ask for the administrator's right. */
  isCheck = true;
  /** Fetch the lists of administrators again at each showing. */
  isRefreshOpen = false;

  private get isAllowed(): boolean {
    return wsconf().isShowGM && (!this.isCheck || GameManager.gmManager.isAdministrator);
  }

  protected override onAwake(): void {
    this.node.get("btn_GM").active = false;
    this.onClick(this.node.get("btn_GM"), this.open, this, false);
  }

  protected override onStart(): void {
    this.show();
    if (this.isRefreshOpen && !vq.common.gmStatus)
      GameManager.gmManager.fetchRights(() => this.isValid && this.show());
  }

  private show(): void {
    this.node.get("btn_GM").active = this.isAllowed;
  }

  private open(): void {
    if (this.isAllowed) vq.ui.openUI(vq.ui.views.GMView);
  }
}
