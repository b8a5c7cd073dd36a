/*
 * Shows one extra prize rolled from a bonus group and hands it over after a reward video. onShow
 * rolls the count and looks up the item once, and both showItem and watch read those fields, so
 * the amount on the screen is the amount granted. The two refusing buttons and a finished video
 * all leave through closeView. That either just closes the dialog or, after the first clear of the
 * first boss stage, settles the stage and leads on to the assemble screen.
 */
import { Label, register, type SceneNode } from "@/engine";
import type { GameResultData } from "@/game/battle/records";
import { payStage } from "@/game/battle/stage/unpaidStage";
import { skillTexts } from "@/game/collections/costume/skillTexts";
import { sideAds } from "@/game/lobby/dialogs/sideAds";
import { GameManager } from "@/game/services/GameManager";
import { PROPTYPE } from "@/game/services/gameData";
import type { ChestRewardGroup } from "@/game/services/rows/shapes";
import type { PropRow } from "@/game/services/rows/shopRows";
import { stageTag } from "@/game/services/stageTag";
import { tellFull } from "@/game/services/tellFull";
import { UIView } from "@/vq/scripts/UIView";
import { vq } from "@/vq/scripts/vq";
import { grantRewardList } from "../items/grantRewardList";
import { itemPicture } from "../items/itemLook";
import { videoSuffix } from "../videoSuffix";
import { FIRST_BOSS } from "./firstBoss";

/** The costume of the first boss, whose road is followed closely. */
const DOG = 10002;
/** Beside the description of its skills the picture stands to the left. */
const ASIDE = -170;

/**
 * The caller hands over the group to roll from, then the battle result, which leaveBattle needs to
 * pay the stage.
 */
declare module "@/vq/scripts/ViewConfig" {
  interface ViewData {
    boxRewardTip: [group: ChestRewardGroup, result: GameResultData];
  }
}

/** Offers one more thing for a video, once for each boss stage. */
export class BoxRewardTip extends UIView<"boxRewardTip"> {
  static {
    register(BoxRewardTip, "BoxRewardTip");
  }
  protected override readonly clear = { left: -400, right: 410, bottom: -250, top: 290 };
  recCount = 0;
  /**
   * Set by the first closeView. From then on the closing buttons do nothing and watch starts no
   * video.
   */
  isClose = false;
  private item: PropRow | null = null;
  private result!: GameResultData;
  private panel!: SceneNode;

  protected override onInit(): void {
    this.panel = this.view.get("panel");
    this.onClick(this.panel.get("btnLayout/btn_close"), this.closeView, this, false);
    this.onClick(this.panel.get("btn_refuse"), this.closeView, this, false);
    this.onClick(this.panel.get("btnLayout/btn_video"), this.watch);
  }

  protected override onShow(): void {
    const { adMgr } = vq;
    const [group, result] = this._data;
    this.result = result;
    // If this object is shown again, a flag left true would make closeView return at once and the
    // dialog could not be left.
    this.isClose = false;
    adMgr.dotSendEvent("showView_", { FirstboxRewardWin: "1" });
    adMgr.vorrelTrack("showRewardBoxTip");
    this.arrange();
    const hasAds = GameManager.guideManager.isFinish("guideUseSkin");
    this.exports = hasAds ? sideAds(488) : [];
    this.bannerInfo = hasAds ? { showBannar: true, needReset: true } : undefined;
    // Must come before showItem, which prints this number.
    this.recCount = vq.randomNum(group.min, group.max);
    this.item = GameManager.propManager.getPropCfgById(group.id);
    // An id without a row leaves item null: nothing is drawn for it, and watch returns before any
    // video.
    if (this.item) this.showItem(this.item);
  }

  /**
   * With boxType 1 the text link btn_refuse takes the place of btn_close. Both are bound to
   * closeView, so the choice changes only the looks.
   */
  private arrange(): void {
    const { panel } = this;
    const isLink = GameManager.ws.wsconf.boxType === 1;
    panel.get("btnLayout/btn_close").active = !isLink;
    panel.get("btn_refuse").active = isLink;
    // Without the link below them the buttons stand lower.
    if (!isLink) panel.get("btnLayout").y = -148;
    // Only the variant with the link on WX is moved further. The link rises from -204 in the
    // prefab to -130, the buttons from -126 to -56 and the sentence from -32 to 27, so their order
    // from top to bottom stays the same.
    if (!isLink || !vq.adMgr.isWX) return;
    panel.get("btn_refuse").y = -130;
    panel.get("btnLayout").y = -56;
    panel.get("lbl_content").y = 27;
  }

  private showItem(item: PropRow): void {
    const { panel } = this;
    // Either kind of skin gets its own sentence and no count. Only a head skin also gets a
    // description.
    const isSkin = item.type === PROPTYPE.HEAD_SKIN || item.type === PROPTYPE.CLAW_SKIN;
    if (item.id === DOG) vq.adMgr.dotSendEvent("boxReward", { DogView: "1" });
    panel.get("lbl_content").need(Label).string = isSkin ? "恭喜被新皮肤砸中" : "好运只有一次，请勿错过哦";
    const description = item.type === PROPTYPE.HEAD_SKIN ? skillTexts(item) : "";
    const des = panel.get("lbl_des");
    des.need(Label).string = description;
    des.active = description !== "";
    const prize = panel.get("prize");
    // lbl_des sits at x 130 in the prefab, so the prize makes room for it at -170, and returns to
    // the middle when there is no description.
    prize.x = des.active ? ASIDE : 0;
    this.LoadImage(prize.get("icon"), itemPicture(item));
    const count = prize.get("lbl_count");
    count.need(Label).string = `x${this.recCount}`;
    count.active = !isSkin;
  }

  private watch(): void {
    // Taken before the video starts, so the grant uses this item and count even if the fields
    // change while it plays.
    const { item, recCount: count } = this;
    if (!item || this.isClose || tellFull(item.type)) return;
    const report = (event: string) => {
      if (item.id === DOG) vq.adMgr.dotSendEvent(event, { FirstBoxDogVideo: "1" });
    };
    report("click_");
    vq.adMgr.playRewardVideo("FirstBoxVideo", videoSuffix(), () => {
      report("vedioSuccess_");
      grantRewardList([{ type: item.type, id: item.id, count }], {
        reason: "boxRewardTip_video",
      });
      vq.ui.UImodel.showToast("恭喜获得奖励");
      // The prize is already granted above, so a video that ends after a close still pays. Only
      // the hiding of the button and the closing are skipped.
      if (this.isClose) return;
      this.panel.get("btnLayout/btn_video").active = false;
      this.closeView();
    });
  }

  private closeView(): void {
    if (this.isClose) return;
    // Set before anything else, because leaveBattle closes the dialog only in a callback, and a
    // second tap until then would pay the stage twice.
    this.isClose = true;
    GameManager.AudioMgr.addClickEffect();
    if (GameManager.boxRewardManager.isFirstOpen && this.result.curLevel === FIRST_BOSS) this.leaveBattle();
    else this.CloseView();
  }

  /** No result screen follows, so the stage is paid here. */
  private leaveBattle(): void {
    const { customManager, skinManager, boxRewardManager, AudioMgr } = GameManager;
    const { event, ui } = vq;
    const tag = stageTag("boxRewardTip");
    customManager.curResult(this.result);
    event.trigger(event.events.Game_BackHome);
    payStage(this.result.goldCount, this.result.shellCount, "other", tag);
    AudioMgr.stopBGM();
    ui.openUI(ui.views.assemble, () => {
      skinManager.checkSkinsWearStatus();
      ui.closeUI(ui.views.battle);
      ui.closeUI(ui.views.boxRewardView);
      // The chest view is closed through ui here and not by its own close method, which otherwise
      // does this reset of openings, draws and the first-clear flag.
      boxRewardManager.cleanOpenlist();
      this.CloseView();
    });
  }
}
