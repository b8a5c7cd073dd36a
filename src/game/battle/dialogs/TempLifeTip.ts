/*
 * Offers further lives at a price that depends on how many offers were taken today. onShow stores
 * the stage and the answer callback and fills the texts from the current tier. Confirming, or the
 * free video behind the cancel button, leads to addLives, which counts, saves, answers true and
 * closes; refuse answers false and closes. The tier is worked out anew from the daily counter at
 * each access, so its value changes as soon as that counter does.
 */
import { Label, register, type SceneNode } from "@/engine";
import { charge, PayBy } from "@/game/services/charge";
import { GameManager } from "@/game/services/GameManager";
import { UPLOAD_INDEX } from "@/game/services/records/UPLOAD_INDEX";
import { onItsDay } from "@/game/services/sameDay";
import { format } from "@/vq/scripts/helpers/format";
import { LanguageManager } from "@/vq/scripts/LanguageManager";
import { UIView } from "@/vq/scripts/UIView";
import { vq } from "@/vq/scripts/vq";

/**
 * Neither charged nor tied to a video: confirm goes straight on to addLives.
 */
const FREE = 0;

interface Tier {
  type: PayBy | typeof FREE;
  /** What it costs. */
  count: number;
  /** Lives. */
  value: number;
}

const folder = "texture/gameResultUI/";

/** What the offer says for each way to pay; without a button text the price stands there. */
const offers: Record<
  Tier["type"],
  { tip: string; values: (tier: Tier) => number[]; icon?: string; button?: string }
> = {
  [FREE]: { tip: "额外获得%s次生命", values: ({ value }) => [value], button: "免费领取" },
  [PayBy.SHELLS]: {
    tip: "是否消耗%s贝壳购买%s次生命",
    // The values fill the %s marks of the tip in order, the price before the lives.
    values: ({ count, value }) => [count, value],
    icon: "icon_shell",
  },
  [PayBy.GOLD]: {
    tip: "是否消耗%s金币购买%s次生命",
    values: ({ count, value }) => [count, value],
    icon: "gold",
  },
  [PayBy.VIDEO]: {
    tip: "是否观看视频获得%s次生命",
    values: ({ value }) => [value],
    icon: "img_video",
    button: "立即观看",
  },
};

declare module "@/vq/scripts/ViewConfig" {
  interface ViewData {
    TempLifeTip: [stageId: number, answer: (gotLife: boolean) => void];
  }
}

/** Offers another life after the last one is lost. */
export class TempLifeTip extends UIView<"TempLifeTip"> {
  static {
    register(TempLifeTip, "TempLifeTip");
  }
  private stageId = 0;
  private answer: (gotLife: boolean) => void = () => {};

  protected override onInit(): void {
    const { view } = this;
    this.onClick(view.get("btn_confirm"), this.confirm);
    this.onClick(view.get("btn_cancel"), this.cancel);
    this.onClick(view.get("btn_close"), this.refuse);
  }

  /** Today's price; the last one holds from then on. */
  private get tier(): Tier {
    const tiers: Tier[] = GameManager.ws.wsconf.tempLifeCondition;
    // With three tiers, a count of 0 picks the first and a count of 5 gives min(5, 2), the last.
    // The list needs at least one entry, or there is no tier to read.
    return tiers[Math.min(GameManager.userManager.UserDaily.tempLeftCount, tiers.length - 1)];
  }

  /** Once a day a video revives, unless a life was bought before. */
  private get canReviveFree(): boolean {
    const { tempLeftCount, isUseAdTempLeft } = GameManager.userManager.UserDaily;
    return tempLeftCount <= 0 && isUseAdTempLeft <= 0;
  }

  protected override onShow(): void {
    [this.stageId, this.answer] = this._data;
    const { tier, view } = this;
    const { tip, values, icon, button } = offers[tier.type];
    const text = LanguageManager.instance.getText(tip);
    view.get("lbl_tip").need(Label).string = format(text, ...values(tier));
    this.fillButton(view.get("btn_confirm"), button ?? String(tier.count), icon);
    const isFree = this.canReviveFree;
    // The cancel button doubles as the free revival; cancel repeats this check when it is clicked.
    this.fillButton(view.get("btn_cancel"), isFree ? "免费复活" : "取消", isFree ? "img_video" : undefined);
  }

  private fillButton(button: SceneNode, text: string, icon?: string): void {
    button.get("txt").need(Label).string = text;
    button.get("icon").active = Boolean(icon);
    if (icon) this.LoadImage(button.get("icon"), folder + icon);
  }

  private confirm(): void {
    const { tier, stageId } = this;
    if (tier.type === PayBy.SHELLS || tier.type === PayBy.GOLD) {
      // Read before the charge, so that the report tells what the player had when deciding and not
      // what is left.
      const { shell } = GameManager.userManager.UserData;
      // A charge that fails leaves the dialog open and unanswered, so the player can still choose
      // otherwise.
      if (!charge(tier.type, tier.count, `${stageId}_tempLife`, "temlife")) return;
      if (tier.type === PayBy.SHELLS) this.report("ReviveYes", "", shell);
    } else if (tier.type === PayBy.VIDEO) {
      const watched = onItsDay(() => {
        this.report("ReviveYes", "_Video");
        this.addLives("tempLeftCount");
      });
      this.watch("HpOverVideo", watched);
      // Lives come from the callback alone; without this return they would also be added before
      // the video is watched.
      return;
    }
    this.addLives("tempLeftCount");
  }

  private cancel(): void {
    // This raises isUseAdTempLeft and not tempLeftCount, so the free revival does not move the
    // price on to the next tier.
    if (this.canReviveFree) this.watch("freeRevive", () => this.addLives("isUseAdTempLeft"));
    else this.refuse();
  }

  private watch(placement: string, done: () => void): void {
    vq.adMgr.playRewardVideo(placement, vq.adMgr.isGOOGLE ? `_${this.stageId}` : "", done);
  }

  private addLives(counter: "tempLeftCount" | "isUseAdTempLeft"): void {
    const { userManager } = GameManager;
    // Must come before the counter is raised, which moves the tier on. If the first tier gives 1
    // life and the second 3, the other order would give 3 for the price of 1.
    userManager.UserData.tempLife += this.tier.value;
    userManager.UserDaily[counter]++;
    // The lives and the daily counter belong to different records, so both are saved before the
    // answer is given.
    userManager.saveUserInfo(UPLOAD_INDEX.UPLOAD_INDEX_USERINFO);
    userManager.saveUserInfo(UPLOAD_INDEX.UPLOAD_INDEX_DAILY);
    this.answer(true);
    this.CloseView();
  }

  private refuse(): void {
    const { type } = this.tier;
    this.answer(false);
    // Only shell and video offers are reported when refused; gold and free ones go without.
    if (type === PayBy.SHELLS) this.report("ReviveNo");
    if (type === PayBy.VIDEO) this.report("ReviveNo", "_Video");
    this.CloseView();
  }

  /** `shell` is what the player had when deciding. */
  private report(decision: string, ending = "", shell = GameManager.userManager.UserData.shell): void {
    // Refusing a video offer on stage 10104 with 50 shells reports "10104_50_Video".
    vq.adMgr.trackApp("HpOver", { [decision]: `${this.stageId}_${shell}${ending}` });
  }
}
