import { GameManager } from "@/game/services/GameManager";
import { claimOnce, forgetClaims, isOpenClaim, noteOpenClaim } from "@/game/services/openClaims";
import { recordsOf } from "@/platform/recordsOf";
import type { UIView } from "@/vq/scripts/UIView";
import { vq } from "@/vq/scripts/vq";
import { grantRewardList } from "../items/grantRewardList";
import { readRewards } from "../items/readRewards";
import type { RewardEntry } from "../items/rewards";

/** A mail as the account service keeps it. */
export interface MailRecord {
  id: number | string;
  title: string;
  content: string;
  /** In Base64. */
  senderName: string;
  createDate: string;
  /** 1 once it has been read. */
  status: number;
  /** The rewards as JSON, and the least client that may claim them, as yyyymmdd. */
  attachment: string;
  /** 1 once they have been claimed. */
  attachmentStatus: number;
}

/** The mails in an answer of the service, which may have written numbers as text. */
const readMails = (data: unknown): MailRecord[] =>
  recordsOf<MailRecord>(data).map((mail) => ({
    ...mail,
    status: Number(mail.status),
    attachmentStatus: Number(mail.attachmentStatus),
  }));

/** Events of the engine between the two screens of the mail. */
export const mailEvents = {
  /** The list has arrived. */
  update: "ON_UPDATE_EMAIL",
  /** The next mail's rewards may be claimed. */
  claimNext: "ON_GET_EMAIL_REWARD",
  /** A mail with that id is gone. */
  deleted: "DELETE_EMAIL",
};

function attachmentOf({ attachment }: MailRecord): { version: number; rewards: RewardEntry[] } {
  try {
    const { version, rewards } = JSON.parse(attachment) ?? {};
    return { version: Number(version) || 0, rewards: readRewards(rewards) };
  } catch {
    return { version: 0, rewards: [] };
  }
}

export const rewardsOf = (mail: MailRecord): RewardEntry[] => attachmentOf(mail).rewards;

const noteOf = ({ id }: MailRecord) => `mail ${id}`;

export const isWaiting = (mail: MailRecord): boolean =>
  (!mail.attachmentStatus || isOpenClaim(noteOf(mail))) && rewardsOf(mail).length > 0;

/** Fetches the player's mails. The save forgets which of them it holds once the service no longer has them. */
export function listMails(done: (mails: MailRecord[]) => void, fail?: () => void): void {
  const { claimed } = GameManager.userManager.UserWelfare;
  const noted = claimed.filter((id) => id.startsWith("mail "));
  vq.vorrelSDK.getMailList((error, _message, data) => {
    if (error || !Array.isArray(data)) {
      fail?.();
      return;
    }
    const mails = readMails(data);
    const listed = mails.map(noteOf);
    // A service in trouble may have forgotten them all for a moment.
    if (listed.length) forgetClaims(noted.filter((id) => !listed.includes(id)));
    done(mails);
  });
}

/** Fetches what came with a mail; `done` follows once it is granted, with what its screen has to show. */
export function claimMail(mail: MailRecord, screen: UIView, done: (granted: RewardEntry[]) => void): void {
  if (!isWaiting(mail)) return;
  const { version, rewards } = attachmentOf(mail);
  if (version > vq.sys.VERDATE) {
    vq.ui.UImodel.showToast("请更新游戏到最新版本后再领取");
    return;
  }
  const id = noteOf(mail);
  let granted: RewardEntry[] = [];
  claimOnce(mail, {
    id,
    ask: (receive, refuse) => {
      const fail = () => refuse("网络异常，领取失败");
      if (mail.attachmentStatus) {
        // Another device may have deleted it since, and with it the note that its things have been granted.
        listMails((mails) => {
          if (!mails.map(noteOf).includes(id)) noteOpenClaim(id, false);
          receive();
        }, fail);
        return;
      }
      vq.vorrelSDK.getMailRewards([mail.id], (error, _message, data) => {
        if (error) fail();
        else if (Object.keys(data ?? {}).length) receive();
        else refuse("状态异常，领取失败");
      });
    },
    grant: () => {
      granted = grantRewardList(rewards, { reason: "email" });
    },
    done: () => {
      Object.assign(mail, { status: 1, attachmentStatus: 1 });
      if (screen.isValid) done(granted);
      else vq.ui.UImodel.showToast("领取成功");
    },
  });
}

/** Deletes mails; `done` follows once they are gone, if their screen is still there. */
export function deleteMails(mails: MailRecord[], screen: UIView, done: () => void): void {
  vq.vorrelSDK.delMail(
    mails.map(({ id }) => id),
    (error) => {
      if (error) vq.ui.UImodel.showToast("删除失败，请稍后再试");
      else if (screen.isValid) done();
    },
  );
}
