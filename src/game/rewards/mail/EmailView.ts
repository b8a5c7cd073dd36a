/*
 * Lists the player's mails and handles reading, claiming and deleting them. A fetched list travels
 * through `mailEvents.update` to `onList`; `show` then replaces `mails` and drops the choice in
 * `current`, and `updateList` redraws rows and letter box from both. Claiming is a chain:
 * `claimAll` takes one mail, and the callback it hands to the reward pop-up emits `claimNext`,
 * which leads back to `claimAll`.
 */
import { Button, engine, Layout, register, ScrollView } from "@/engine";
import { GameManager } from "@/game/services/GameManager";
import { isClaiming } from "@/game/services/openClaims";
import { comeIn, comeLate } from "@/ui";
import { fillList } from "@/vq/scripts/fillList";
import { UIView } from "@/vq/scripts/UIView";
import { vq } from "@/vq/scripts/vq";
import { hasClaws } from "../items/rewards";
import { EmailItem, type MailTouchEvent, ON_TOUCH_EMAIL_ITEM } from "./EmailItem";
import { MailBox } from "./MailBox";
import { claimMail, deleteMails, isWaiting, listMails, type MailRecord, mailEvents } from "./mails";

/** Rows that are seen at once. */
const A_PAGE = 6;

/** The player's mail, as the account service keeps it. */
export class EmailView extends UIView {
  static {
    register(EmailView, "EmailView");
  }
  private mails: MailRecord[] = [];
  private current: MailRecord | null = null;

  protected override onInit(): void {
    const { view } = this;
    this.onClick(view.get("panel/btn_close"), () => this.CloseView());
    this.onClick(view.get("btn_getAll"), this.claimAll);
    this.onClick(view.get("btn_deleteAll"), this.askToDelete);
    view.on(ON_TOUCH_EMAIL_ITEM, this.onMail, this);
    engine.events.on(mailEvents.update, this.onList, this);
    engine.events.on(mailEvents.claimNext, this.claimAll, this);
    engine.events.on(mailEvents.deleted, this.onDeleted, this);
  }

  protected override onClose(): void {
    // The listeners on `engine.events` do not go away with the view's nodes; left on, they would
    // let a closed view answer `update` or `claimNext`.
    engine.events.offTarget(this);
  }

  protected override onShow(): void {
    // Until the service answers nothing is known, so the view begins empty with both buttons
    // hidden.
    this.show([]);
    comeLate(this.view.get("panel/empty"));
    // Sent as an event because `onClose` ends that subscription: an answer that comes after
    // closing no longer reaches `onList`.
    listMails((mails) => engine.events.emit(mailEvents.update, mails));
  }

  private onList(mails: MailRecord[]): void {
    this.show(mails);
    const { content } = this.view.get("panel/list").need(ScrollView);
    // Gives the new rows their places before `comeIn` sets the first six moving.
    content.need(Layout).update();
    for (const [i, row] of content.children.slice(0, A_PAGE).entries()) comeIn(row, i, { x: 160 });
  }

  private show(mails: MailRecord[]): void {
    this.mails = mails;
    this.current = null;
    const isEmpty = !mails.length;
    const { view } = this;
    view.get("panel/empty").active = isEmpty;
    view.get("btn_getAll").active = view.get("btn_deleteAll").active = !isEmpty;
    this.updateList();
  }

  private updateList(): void {
    const { mails } = this;
    const { content } = this.view.get("panel/list").need(ScrollView);
    // The chosen row is found by identity, so `current` must be an object out of `mails`, not a
    // copy.
    fillList(content, GameManager.resManager.uiPool.getPool("emailItem")!, mails, (row, mail, i) =>
      row.need(EmailItem).init(mail, i, mail === this.current),
    );
    this.view.get("post").need(MailBox).hasMail = mails.some(({ status }) => status !== 1);
  }

  /** The service may take its time. */
  override update(): void {
    this.view.get("btn_getAll").need(Button).interactable = !this.mails.some(isClaiming);
  }

  // ---- one mail

  private onMail(event: MailTouchEvent): void {
    event.stopPropagation();
    const { itemData: mail, index } = event;
    this.current = mail;
    const open = () => {
      this.updateList();
      vq.ui.open(vq.ui.views.readEmail, { emailData: mail, index });
    };
    if (mail.status === 1) {
      open();
      return;
    }
    // Moves the frame at once, while the mail opens only when the service has noted it as read;
    // after an error it stays unread.
    this.updateList();
    vq.vorrelSDK.readMail([mail.id], (error) => {
      if (error) {
        vq.ui.UImodel.showToast("操作失败，请重试");
        return;
      }
      mail.status = 1;
      // Another one may have been tapped meanwhile.
      if (this.isValid && this.current === mail) open();
    });
  }

  private onDeleted(id: MailRecord["id"]): void {
    this.show(this.mails.filter((mail) => mail.id !== id));
  }

  // ---- all of them

  /** Claims the first mail that still holds something; the next one follows when its rewards have been seen. */
  private claimAll(): void {
    if (!this.mails.length) return;
    // Searches from the start each round, so the chain counts on a claimed mail no longer being
    // `isWaiting`.
    const mail = this.mails.find(isWaiting);
    if (!mail) {
      this.updateList();
      vq.ui.UImodel.showToast("没有邮件附件可以领取");
      return;
    }
    claimMail(mail, this, (granted) => {
      const goOn = () => {
        if (!this.isValid) return;
        this.updateList();
        engine.events.emit(mailEvents.claimNext);
      };
      // Nothing to show means no pop-up that could call `goOn`, so the chain would stop here
      // without this.
      if (!granted.length) return goOn();
      const inBag = hasClaws(granted);
      vq.ui.open(vq.ui.views.rewardView, granted, inBag, inBag, goOn);
    });
  }

  private askToDelete(): void {
    if (!this.mails.length) return;
    vq.ui.UImodel.showModal({
      content: "您确定删除所有邮件吗？",
      confirmText: "确定删除",
      succeed: () => this.deleteAll(),
    });
  }

  private deleteAll(): void {
    // Mails that still hold something are spared: of five with two waiting, three are deleted.
    const done = this.mails.filter((mail) => !isWaiting(mail));
    if (!done.length) {
      this.updateList();
      vq.ui.UImodel.showToast("没有邮件附件可以删除");
      return;
    }
    // Filters `this.mails` as it is when the answer comes, not as it was when the question was
    // asked.
    deleteMails(done, this, () => this.show(this.mails.filter((mail) => !done.includes(mail))));
  }
}
