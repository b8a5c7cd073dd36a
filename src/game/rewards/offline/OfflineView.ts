/*
 * Pays the gold for an absence, either once or, after a video, several times over. Each showing
 * reads the amount and the multiple from the configuration and starts with nothing taken. Both
 * buttons end in `complete`, which pays only the difference to what `taken` already records, so
 * the two ways together never exceed the higher multiple. After a payment the octopus wakes, and
 * the view closes when that is over.
 */
import { engine, Label, register, type SceneNode, tween } from "@/engine";
import { showMoney } from "@/game/rewards/items/rewards";
import { videoSuffix } from "@/game/rewards/videoSuffix";
import { GameManager } from "@/game/services/GameManager";
import { PROPTYPE } from "@/game/services/gameData";
import { onItsDay } from "@/game/services/sameDay";
import { stageTag } from "@/game/services/stageTag";
import { tellFull } from "@/game/services/tellFull";
import { cheer } from "@/ui";
import { ScrollNum } from "@/vq/scripts/ScrollNum";
import { type BannerInfo, UIView } from "@/vq/scripts/UIView";
import { vq } from "@/vq/scripts/vq";
import { wsconf } from "@/vq/scripts/wsconf";

/** What the video button says, by the multiple. */
const CLAIMS = [
  "一倍领取",
  "双倍领取",
  "三倍领取",
  "四倍领取",
  "五倍领取",
  "六倍领取",
  "七倍领取",
  "八倍领取",
  "九倍领取",
  "十倍领取",
];
/** Until the octopus is wide awake. */
const WAKING = 0.8;

/** Gold for a player who was away; he leaves only with it. */
export class OfflineView extends UIView {
  static {
    register(OfflineView, "OfflineView");
  }
  protected override readonly clear = { left: -360, right: 360, bottom: -356, top: 360 };
  override bannerInfo: BannerInfo = { showBannar: true, needReset: true };
  private gold = 0;
  private times = 1;
  /** Multiples of the gold that are paid. */
  private taken = 0;

  protected override onInit(): void {
    const buttons = this.view.get("btnNode");
    this.onClick(buttons.get("btn_single"), this.singleCall);
    this.onClick(buttons.get("btn_double"), this.doubleCall);
  }

  protected override onShow(): void {
    const { view } = this;
    this.gold = wsconf().offlineReward;
    this.times = wsconf().offlineRewardTimes;
    this.taken = 0;
    view.get("goldNode/lbl_goldCount").need(ScrollNum).setScrollNum(this.gold, "x");
    // A multiple of 3 finds the third caption; one outside 1 to 10 finds none and gets the general
    // wording.
    view.get("btnNode/btn_double/txt").need(Label).string = CLAIMS[this.times - 1] ?? "多倍领取";
    // The same absence is not paid again.
    const now = engine.now();
    GameManager.userManager.lastOnlineTime = now;
    vq.common.lastOnlineTime = now;
    this.snore(view.get("dreamer/snore").children);
  }

  /** Letters rise, grow and fade, one after the other. */
  private snore(letters: SceneNode[]): void {
    for (const [i, letter] of letters.entries()) {
      const { y, scale } = letter;
      // Hides the letter until its turn, as the third one waits 0.7 seconds. `y` and `scale` were
      // read before, and `set` returns to them at the start of each round of 2.4 seconds.
      letter.opacity = 0;
      const breath = tween(letter)
        .set({ y: y - 14, scale: scale * 0.6, opacity: 0 })
        .to(0.5, { y, scale, opacity: 255 }, "sineOut")
        .delay(0.7)
        .to(0.6, { y: y + 16, opacity: 0 }, "sineIn")
        .delay(0.6);
      tween(letter)
        .delay(0.35 * i)
        .forever(breath)
        .start();
    }
  }

  // ---- claiming

  singleCall(): void {
    this.complete(1);
  }

  doubleCall(): void {
    // Asked before the video, so that nobody watches one when the gold is already paid or there is
    // no room for it.
    if (this.taken || tellFull(PROPTYPE.GOLD)) return;
    const done = onItsDay(() => this.complete(this.times));
    vq.adMgr.playRewardVideo("offline", videoSuffix(), done);
  }

  private complete(multiplier: number): void {
    // A video that came late pays what the plain claim has left.
    const goldCount = this.gold * (multiplier - this.taken);
    // With 100 gold and a multiple of 3, the plain claim pays 100 and a late video 100 * (3 - 1) =
    // 200, so 300 in all. The other way round gives 100 * (1 - 3), which ends here.
    if (goldCount <= 0) return;
    const { userManager, AudioMgr } = GameManager;
    // Counts the absence once, however many payments it brings, and so has to come before `taken`
    // is set.
    if (!this.taken) userManager.offlineTimes++;
    this.taken = multiplier;
    userManager.fixGold(goldCount, "other", stageTag("offine"));
    const celebrate = () => {
      vq.ui.UImodel.showToast("领取成功");
      showMoney({ goldCount, confirm: () => AudioMgr.resumeBGM() });
    };
    // A late video may pay while the view is already leaving; the reward is then shown at once,
    // without the waking.
    if (this.isLeaving) {
      celebrate();
      return;
    }
    this.wake();
    this.scheduleOnce(() => {
      celebrate();
      this.closeView();
    }, WAKING);
  }

  /** The octopus starts up, and its cap flies off. */
  private wake(): void {
    this.view.get("btnNode").active = false;
    const dreamer = this.view.get("dreamer");
    const [sleeper, head, cap] = ["sleeper", "octopusHead", "cap"].map((name) => dreamer.get(name));
    dreamer.get("snore").active = sleeper.active = false;
    head.active = true;
    // Up and down by the same 46, so the head ends where it began.
    tween(head).by(0.14, { y: 46 }, "quadOut").by(0.2, { y: -46 }, "bounceOut").start();
    // Its 0.6 and 0.2 seconds add up to `WAKING`: the cap has faded just as the view closes.
    tween(cap).by(0.6, { x: 190, y: 260, angle: -200 }, "quadOut").to(0.2, { opacity: 0 }).start();
    cheer(this.view.get("coins"));
    GameManager.AudioMgr.playCoins();
  }

  private closeView(): void {
    // A plain claim and a late video can each schedule a closing; the tip is not triggered again
    // once the view is leaving.
    if (this.isLeaving) return;
    vq.event.trigger(vq.event.events.UpdateSkinTip);
    this.CloseView();
  }
}
