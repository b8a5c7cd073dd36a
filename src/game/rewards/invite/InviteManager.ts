import { GameManager } from "@/game/services/GameManager";
import type { InviteRow } from "@/game/services/rows/lobbyRows";
import { INVITE_TYPE } from "@/platform/platformTypes";
import { vq } from "@/vq/scripts/vq";

/** Somebody who has followed an invitation. */
export interface Guest {
  avatarUrl?: string;
}

/** Rewards for invited players, and who has come. */
export class InviteManager {
  inviteUsersList: Guest[] = [];

  get inviteCfg(): InviteRow[] {
    return [...(GameManager.dataManager.getConf("invite")?.values() ?? [])];
  }

  getInviteUserList(done: () => void): void {
    const card = GameManager.userManager.getShareInfo(INVITE_TYPE.INVITE_GIFT);
    if (!card) return;
    vq.vorrelSDK.getShareInfo(card.shareID, (err, msg, data) => {
      if (err !== 0) {
        vq.log("getShareInfo Fail:", err, msg);
        return;
      }
      vq.log("邀请有礼卡片信息: ", data);
      this.inviteUsersList = (data as { users?: Guest[] }).users ?? [];
      done();
      vq.event.trigger(vq.event.events.REFRESHEN_INVITE_PLAYER);
    });
  }
}
