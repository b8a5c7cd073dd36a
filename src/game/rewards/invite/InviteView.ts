/*
 * Lists the invitation places and keeps them in step with the guests. On showing, it first draws
 * what InviteManager already holds, then asks for news; every good answer leads back to
 * createUsersList. The same method listens to REFRESHEN_INVITE_PLAYER, which InviteItem triggers
 * after a claim.
 */
import { Label, register } from "@/engine";
import { closeBeside } from "@/game/lobby/dialogs/closeBeside";
import { sideAds } from "@/game/lobby/dialogs/sideAds";
import { GameManager } from "@/game/services/GameManager";
import { VorrelAuthorizeButton } from "@/platform/VorrelAuthorizeButton";
import { fillList } from "@/vq/scripts/fillList";
import { UIView } from "@/vq/scripts/UIView";
import { vq } from "@/vq/scripts/vq";
import { InviteItem } from "./InviteItem";
import type { Guest } from "./InviteManager";
import { shareCard } from "./shareCard";

/** Places lie along a tentacle: half of them on the way out, the others on the way back. */
const HALF = 5;
const STEP = { x: 196, y: 228 };

/** Friends who came by invitation, and what they bring. */
export class InviteView extends UIView {
  static {
    register(InviteView, "InviteView");
  }
  protected override readonly clear = { left: -575, right: 645, bottom: -350, top: 330 };
  override exports = sideAds(488);

  protected override onInit(): void {
    const { view } = this;
    this.onClick(view.get("panel/btn_close"), () => this.CloseView());
    closeBeside(this, () => this.CloseView(), "back");
    view
      .get("btn_invite")
      .addComponent(VorrelAuthorizeButton)
      .init(() => {
        GameManager.AudioMgr.addClickEffect();
        shareCard(this);
      }, vq.ui.views.invite);
    vq.event.add(vq.event.events.REFRESHEN_INVITE_PLAYER, this, this.createUsersList);
  }

  protected override onShow(): void {
    this.createUsersList();
    vq.adMgr.dotSendEvent("showView_", { inviteView: "1" });
    // The answer may come after the view is gone, hence the check of isValid.
    GameManager.inviteManager.getInviteUserList(() => this.isValid && this.createUsersList());
  }

  private createUsersList(): void {
    const { inviteCfg, inviteUsersList: guests } = GameManager.inviteManager;
    this.view.get("joined/invite_num").need(Label).string = guests.length;
    const pool = GameManager.resManager.uiPool.getPool("inviteItem")!;
    fillList(this.view.get("List/content"), pool, inviteCfg, (cell, cfg, i) => {
      // The second row runs backwards: places 4 and 5 share column 4, and place 9 ends in column
      // 0. An eleventh row would get column -1.
      const column = i < HALF ? i : 2 * HALF - 1 - i;
      cell.setPosition(column * STEP.x, i < HALF ? 0 : -STEP.y);
      const item = cell.need(InviteItem);
      item.initAutorize();
      item.refresh(cfg, friendAt(guests, cfg.num, inviteCfg[i - 1]?.num), i);
    });
  }
}

/** Whose face a place shows: the one who completed it, or the last one on the way there. */
function friendAt(guests: Guest[], num: number, before: number | undefined): Guest | undefined {
  // The first place has no row before it and takes the first guest, if there is one.
  if (before === undefined) return guests[0];
  if (num <= guests.length) return guests[num - 1];
  // With rows of 1, 3 and 5 and 4 guests, the third place shows guests[3], the latest. With 3
  // guests, guests[3] is undefined and the place stays without a face.
  return guests[before < guests.length ? guests.length - 1 : before];
}
