import { GameManager } from "@/game/services/GameManager";
import type { InviteRow } from "@/game/services/rows/lobbyRows";
import { INVITE_TYPE } from "@/platform/platformTypes";
import { recordsOf } from "@/platform/recordsOf";
import { vq } from "@/vq/scripts/vq";

/** Somebody who has followed an invitation. */
export interface Guest {
  userId?: number | string;
  avatarUrl?: string;
}

/** Rewards for invited players, and who has come. */
export class InviteManager {
  /** By invitation, as last reported. */
  private readonly guests = new Map<string, Guest[]>();

  get inviteUsersList(): Guest[] {
    // Only those of this save's invitations: another player may have logged in.
    const cards = GameManager.userManager.getShareInfos(INVITE_TYPE.INVITE_GIFT);
    const all = cards.flatMap(({ shareID }) => this.guests.get(shareID) ?? []);
    // Who follows two invitations is still one friend.
    return all.filter(({ userId }, i) => !userId || all.findIndex((one) => one.userId === userId) === i);
  }

  get inviteCfg(): InviteRow[] {
    return [...GameManager.dataManager.getConf("invite").values()];
  }

  getInviteUserList(done: () => void): void {
    for (const { shareID } of GameManager.userManager.getShareInfos(INVITE_TYPE.INVITE_GIFT))
      vq.vorrelSDK.getShareInfo(shareID, (err, msg, data) => {
        if (err !== 0) {
          vq.log("getShareInfo Fail:", err, msg);
          return;
        }
        vq.log("邀请有礼卡片信息: ", data);
        this.guests.set(shareID, recordsOf<Guest>((data as { users?: Guest[] } | null)?.users));
        done();
        vq.event.trigger(vq.event.events.REFRESHEN_INVITE_PLAYER);
      });
  }
}
