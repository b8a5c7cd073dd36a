/*
 * Shows the gold that spent stamina has put by and pays it out, either plainly or multiplied after
 * a video. Both buttons pass canExchange and end in exchangeTimes, where emptyBank does the
 * booking and answers how much was really paid. updateInfo reads the saved gold and the remaining
 * quota anew on each call, so the view keeps no copy of them and has to be redrawn after a
 * payment.
 */
import { Button, Label, ProgressBar, register, type SceneNode, Skeleton } from "@/engine";
import { showMoney } from "@/game/rewards/items/rewards";
import { videoSuffix } from "@/game/rewards/videoSuffix";
import { GameManager } from "@/game/services/GameManager";
import { PROPTYPE } from "@/game/services/gameData";
import { onItsDay } from "@/game/services/sameDay";
import { tellFull } from "@/game/services/tellFull";
import { cheer, comeIn } from "@/ui";
import { joined } from "@/vq/scripts/helpers/texts";
import { LanguageManager } from "@/vq/scripts/LanguageManager";
import { ScrollNum } from "@/vq/scripts/ScrollNum";
import { UIView } from "@/vq/scripts/UIView";
import { vq } from "@/vq/scripts/vq";
import { wsconf } from "@/vq/scripts/wsconf";
import { emptyBank, goldQuota, savedGold } from "./bank";

/**
 * The caption of btn_fiveTimes in the layout names this number too, so the two must change
 * together.
 */
const VIDEO_TIMES = 5;
/** Below this share the pig looks empty. */
const LITTLE = 0.1;
/** The coins are seen before the pop-up covers them. */
const LEAP = 0.7;

/** Spent stamina comes back as gold. */
export class PiggyRank extends UIView {
  static {
    register(PiggyRank, "PiggyRank");
  }
  private pig!: Skeleton;
  private buttons!: SceneNode;

  protected override onInit(): void {
    const { view } = this;
    this.pig = view.get("pig/figure").need(Skeleton);
    this.buttons = view.get("btnNode");
    this.onClick(this.buttons.get("btn_exchange"), this.exchangeCall);
    this.onClick(this.buttons.get("btn_fiveTimes"), this.videoExchange);
    this.onClick(view.get("btn_close"), () => this.CloseView());
    this.onClick(view.get("pig"), this.hop);
    vq.event.add(vq.event.events.CHANGE_SIGN_STATE, this, this.updateInfo);
  }

  protected override onShow(): void {
    this.updateInfo();
    for (const [i, name] of ["title", "bubble", "bank", "btnNode"].entries())
      comeIn(this.view.get(name), i, { x: 80 });
  }

  updateInfo(): void {
    const { view, buttons } = this;
    const gold = savedGold();
    const quota = goldQuota();
    const { exchangeGold, maxExchangeGold } = wsconf();
    const word = (text: string) => LanguageManager.instance.getText(text);
    const write = (path: string, text: string) => {
      view.get(path).need(Label).string = text;
    };
    write("bubble/tips", word("每消耗1点体力，发放") + exchangeGold + word("金币到存钱罐"));
    write("bank/lbl_remainder", word("今日剩余领取额度:") + [quota, maxExchangeGold].join("/"));
    // The unit is joined to a digit that is cut off again, so whatever joined puts between a
    // number and a word stays in front of it.
    view
      .get("bank/sum/lbl_curGold")
      .need(ScrollNum)
      .setScrollNum(gold, "", joined("0", word("金币")).slice(1));
    // Gold of 30 with a quota of 120 fills a quarter of the bar, and gold beyond the quota stops
    // at 1. A spent quota counts as full, which also avoids dividing by zero.
    const share = quota ? Math.min(gold / quota, 1) : 1;
    view.get("bank/goldProgress").need(ProgressBar).progress = share;
    buttons.active = quota > 0;
    view.get("lbl_tips").active = !quota;
    for (const button of buttons.children) button.need(Button).interactable = gold > 0;
    // A share of 0.05 is "empty", 0.1 is already "some" and 1 is "full". The quota is asked first,
    // because without one the share is 1 as well.
    this.showPig(quota ? (share < LITTLE ? "empty" : share < 1 ? "some" : "full") : "asleep");
  }

  private showPig(skin: "empty" | "some" | "full" | "asleep"): void {
    this.pig.setSkin(skin);
    this.pig.setAnimation(0, { empty: "idle", some: "idle", full: "full", asleep: "sleep" }[skin]);
  }

  private hop(): void {
    const { pig } = this;
    const going = pig.currentAnimation();
    // A second tap during the hop would queue "hop" after itself, and the pig would lose the
    // animation it has to return to.
    if (going === "hop") return;
    pig.setAnimation(0, "hop", false);
    pig.addAnimation(0, going);
  }

  // ---- taking it out

  /** Without gold in the bank, or room for it in the purse, the player is told so. */
  private canExchange(): boolean {
    const isEmpty = !savedGold();
    if (isEmpty) vq.ui.UImodel.showToast("暂无可兑换的金币");
    return !isEmpty && !tellFull(PROPTYPE.GOLD);
  }

  exchangeCall(): void {
    if (this.canExchange()) this.exchangeTimes();
  }

  videoExchange(): void {
    if (!this.canExchange()) return;
    const promised = savedGold();
    const done = onItsDay(() => {
      // Who emptied the bank before a late video has had the gold once.
      const isTaken = savedGold() < promised;
      // With 40 promised and the bank untouched, 5 × 40 = 200 is asked for. If the 40 were taken
      // meanwhile, 4 × 40 = 160 follow, which again makes 200 together. Gold that grew to 60
      // during the video counts in full. The quota may still cut the sum.
      this.exchangeTimes(isTaken ? VIDEO_TIMES - 1 : VIDEO_TIMES, Math.max(savedGold(), promised));
    });
    vq.adMgr.playRewardVideo("exchange", videoSuffix(), done);
  }

  exchangeTimes(multiplier = 1, gold = savedGold()): void {
    const goldCount = emptyBank(multiplier, gold);
    if (!goldCount) return;
    vq.ui.UImodel.showToast("兑换成功");
    const celebrate = () => showMoney({ goldCount });
    // A video can end while the view is already closing, so the pop-up then comes at once instead
    // of waiting for this view's timer.
    if (this.isLeaving) {
      celebrate();
      return;
    }
    // This must come before the hop: showPig sets the pig's animation and would cut the hop short,
    // and the hop returns to whatever is set here.
    this.updateInfo();
    this.hop();
    cheer(this.view.get("pig/coins"));
    GameManager.AudioMgr.playCoins();
    this.scheduleOnce(celebrate, LEAP);
  }
}
