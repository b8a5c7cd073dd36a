/*
 * Opens the costumes over the page in curPage and passes on news about them to the red dots. The
 * lock is checked at the tap; the button itself shows regardless.
 */
import { register } from "@/engine";
import { GameManager } from "@/game/services/GameManager";
import { Component } from "@/vq/scripts/Component";
import { vq } from "@/vq/scripts/vq";
import { showNotice } from "../dialogs/showNotice";

export enum ClothEntryPage {
  HOME = 1,
  SHOP = 2,
}

/** Leads to the costumes, once the player has come far enough. */
export class BtnModelCloth extends Component {
  static {
    register(BtnModelCloth, "BtnModelCloth");
  }
  /** The screen that is hidden while the costumes are open. */
  curPage = ClothEntryPage.HOME;
  isListenShopPage = false;
  /** Tell the tutorial of a tap. */
  isSendClickEvent = false;

  protected override onAwake(): void {
    const { event } = vq;
    const { events } = event;
    // RedPoint listens to REFRESH_REDPOINT alone, so these three events are turned into it.
    for (const name of [events.RefreshBuySkin, events.UPDATE_POWERFULLDEBRIS, events.GainSkinDebris])
      event.add(name, this, () => event.trigger(events.REFRESH_REDPOINT));
    // Read once on waking, so the flag has to be set before then.
    if (this.isListenShopPage) event.add(events.RefreshShopPage, this, this.show);
    this.onClick(this.node.get("btn_modelCloth"), this.open);
  }

  protected override onStart(): void {
    this.show();
    vq.event.trigger(vq.event.events.REFRESH_REDPOINT);
  }

  private show(): void {
    this.node.get("btn_modelCloth").active = true;
  }

  private open(): void {
    const { UnLockMgr, guideManager } = GameManager;
    const { ui } = vq;
    // Despite its name, isLockSkin answers true when the costumes are open to the player; false
    // brings the notice.
    if (!UnLockMgr.isLockSkin()) {
      showNotice("需要通过1-3关之后才能解锁");
      return;
    }
    const pageName = this.curPage === ClothEntryPage.HOME ? ui.views.home : ui.views.assemble;
    // The callback hides the page beneath, and the same name goes along to the costumes' view.
    ui.openUI(ui.views.modelClothes, () => ui.hideUI(pageName), null, { pageName });
    if (this.isSendClickEvent && !guideManager.isFinish("guideOpenSkin")) vq.event.trigger("openModelCloth");
  }
}
