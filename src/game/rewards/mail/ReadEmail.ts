/*
 * Shows one mail as a letter that rises from its envelope, and lets the player claim what it holds
 * or delete it. `onShow` takes the mail from the view data and fills the nodes through
 * `updateMail`, which runs again after a claim so that marks and buttons follow `isWaiting`. The
 * close button and a finished delete both leave through `goAway`, which lowers the letter before
 * the view closes.
 */
import { Button, engine, Label, Layout, register, type SceneNode, ScrollView, tween } from "@/engine";
import { GameManager } from "@/game/services/GameManager";
import { isClaiming } from "@/game/services/openClaims";
import { leap } from "@/ui";
import { decode } from "@/vq/scripts/Base64";
import { fillList } from "@/vq/scripts/fillList";
import { UIView } from "@/vq/scripts/UIView";
import { vq } from "@/vq/scripts/vq";
import { ItemCell } from "../items/ItemCell";
import { hasClaws } from "../items/rewards";
import { claimMail, deleteMails, isWaiting, type MailRecord, mailEvents, rewardsOf } from "./mails";
import { INSIDE, LETTER, SINK } from "./readPlaces";

/**
 * Adds this view's data to the shared `ViewData`: a tuple of one object, which `onShow` reads as
 * `_data[0]`.
 */
declare module "@/vq/scripts/ViewConfig" {
  interface ViewData {
    readEmail: [mail: { emailData: MailRecord; index: number }];
  }
}

/** Wider rows of rewards are made smaller. */
const POCKET = 840;

/** One mail: a letter that rises out of its envelope, with what came along in the pocket. */
export class ReadEmail extends UIView<"readEmail"> {
  static {
    register(ReadEmail, "ReadEmail");
  }
  private mail!: MailRecord;
  private letter!: SceneNode;
  private row!: SceneNode;
  private isClosing = false;

  protected override onInit(): void {
    const { view } = this;
    this.letter = view.get("inside/letter");
    this.row = view.get("pocket/rewards");
    this.onClick(view.get("btn_close"), this.goAway);
    this.onClick(view.get("btn_get"), this.claim);
    this.onClick(view.get("btn_delete"), this.askToDelete);
  }

  protected override onShow(): void {
    this.mail = this._data[0].emailData;
    // A value left over from an earlier closing would make `goAway` return at once, and the view
    // could not be left.
    this.isClosing = false;
    this.mail.status = 1;
    // Begins low so that `toViewAni` has a way to raise it.
    this.letter.y = LETTER.low;
    this.updateMail();
    this.letter.get("content").need(ScrollView).scrollToTop();
  }

  protected override toViewAni(next: () => void): void {
    tween(this.letter).to(0.3, { y: LETTER.high }, "backOut").call(next).start();
  }

  private updateMail(): void {
    const { mail, letter, view, row } = this;
    const write = (name: string, text: string) => {
      letter.get(name).need(Label).string = text;
    };
    write("lbl_title", mail.title);
    write("lbl_sender", decode(mail.senderName));
    write("content/view/content/txt", mail.content);
    const rewards = rewardsOf(mail);
    const pool = GameManager.resManager.uiPool.getPool("emailRewardItem")!;
    fillList(row, pool, rewards, (cell, reward) => {
      cell.need(ItemCell).init(reward);
      cell.get("isGet").active = !isWaiting(mail);
    });
    row.need(Layout).update();
    // A row 1200 wide shrinks to 840 / 1200 = 0.7, and one of 600 stays at 1. The layout is
    // updated first because its width is read here; the inner maximum keeps an empty row from
    // dividing by zero.
    row.scale = Math.min(1, POCKET / Math.max(1, row.width));
    view.get("btn_get").active = isWaiting(mail);
    view.get("btn_delete").active = !isWaiting(mail);
    this.sink(rewards.length ? 0 : SINK);
  }

  /** Without anything in it the envelope makes room for the letter. */
  private sink(depth: number): void {
    const { view, letter } = this;
    // Envelope and pocket go down by `depth`, the opening grows by as much, and the text needs
    // that much less padding to scroll clear. A depth of 0 puts all of them back.
    view.get("envelope").y = view.get("pocket").y = -depth;
    view.get("inside").height = INSIDE + depth;
    const { content } = letter.get("content").need(ScrollView);
    content.need(Layout).paddingBottom = LETTER.hidden - depth;
    content.need(Layout).update();
  }

  /** The service may take its time. */
  override update(): void {
    this.view.get("btn_get").need(Button).interactable = !isClaiming(this.mail);
  }

  private claim(): void {
    claimMail(this.mail, this, (granted) => {
      this.updateMail();
      // Waits until the cells have leaped; when nothing was granted to show, the redraw above is
      // all that happens.
      const show = () => vq.ui.open(vq.ui.views.rewardView, granted, hasClaws(granted));
      if (!granted.length) return;
      GameManager.AudioMgr.playCoins();
      leap(this.row.children, show);
    });
  }

  private askToDelete(): void {
    vq.ui.UImodel.showModal({
      content: "您确定删除邮件吗？",
      confirmText: "确定删除",
      succeed: () =>
        deleteMails([this.mail], this, () => {
          // Told before leaving, so the list can drop its row while the letter is still sinking.
          engine.events.emit(mailEvents.deleted, this.mail.id);
          this.goAway();
        }),
    });
  }

  private goAway(): void {
    // A second tap within the 0.18 seconds would otherwise close the view twice.
    if (this.isClosing) return;
    this.isClosing = true;
    // Ends a rise that is still under way, which would pull `y` against the sinking.
    this.letter.stopActions();
    tween(this.letter)
      .to(0.18, { y: LETTER.low }, "quadIn")
      .call(() => this.CloseView())
      .start();
  }
}
