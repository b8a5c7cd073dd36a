/*
 * Presents the head skin named by the configuration and counts the videos watched for it. onShow
 * sets skinId, from which recipe and fill look up everything else, so it has to come first. A
 * video run by watch may bring an extra reward; afterwards the screen either closes, because the
 * skin is now owned, or is filled again with the new count.
 */
import { Label, register, type SceneNode, Skeleton, tween } from "@/engine";
import { GameManager } from "@/game/services/GameManager";
import { PROPTYPE } from "@/game/services/gameData";
import { UIView } from "@/vq/scripts/UIView";
import { vq } from "@/vq/scripts/vq";
import { grantVideoReward, showVideoRewards, type VideoReward } from "../pets/videoRewards";
import { showSkillCards } from "./skillCards";
import { skillTexts } from "./skillTexts";
import { videosFor } from "./skinVideos";
import { watchForSkin } from "./watchForSkin";

/** Seconds in which the explosion behind the skin shows, and then rests. */
const SHOW = 6;
/**
 * One turn of the loop in onInit takes 6 + 3 = 9 seconds.
 */
const REST = 3;

/** The featured head skin, won by watching; each video may bring something besides. */
export class GetHeadSkin extends UIView {
  static {
    register(GetHeadSkin, "GetHeadSkin");
  }
  private skinId = 0;
  private frame!: SceneNode;

  protected override onInit(): void {
    this.frame = this.view.get("bgFrame");
    this.onClick(this.frame.get("btn_close"), () => this.CloseView());
    this.onClick(this.frame.get("btnLayout/btn_get"), this.watch);
    const flash = this.frame.get("showSkillBg/headSkinAni");
    // Returns a function, since the tween calls it later; the animation starts from its beginning
    // at each showing.
    const show = (isShown: boolean) => () => {
      flash.active = isShown;
      if (isShown) flash.need(Skeleton).setAnimation(0, "explosion");
    };
    tween(this.frame.get("showSkillBg"))
      .forever(tween(this.frame).call(show(true)).delay(SHOW).call(show(false)).delay(REST))
      .start();
  }

  protected override onShow(): void {
    vq.adMgr.dotSendEvent("showView_", { getHeadSkin: "1" });
    this.skinId = GameManager.ws.wsconf.headSkinId;
    const res = GameManager.propManager.getPropCfgById(this.skinId)?.res;
    const head = this.frame.get("showSkillBg/headSkin");
    if (res)
      this.LoadSpine(head, `skeleton/${res}/${res}`, () => head.need(Skeleton).setAnimation(0, "idle"));
    this.fill();
  }

  private get recipe() {
    return GameManager.craftGuideMgr.CradGuideConf.get(this.skinId);
  }

  private fill(): void {
    const { frame, recipe } = this;
    const row = GameManager.propManager.getPropCfgById(this.skinId);
    if (!recipe || !row) return;
    const { adCount } = GameManager.skinManager.getSkin(this.skinId);
    const rewards = recipe.adReward ?? [];
    // With three extra rewards the goal is 3 videos; without rewards it is what videosFor tells,
    // but at least 1, so the count never reads "(0/0)".
    const needed = rewards.length || Math.max(1, videosFor(this.skinId));
    const write = (path: string, text: string) => {
      frame.get(path).need(Label).string = text;
    };
    write("skill_explain/headSkinName", recipe.name);
    // The rewards take the room of the cards.
    const hasCards = !rewards.length && !recipe.detailDes;
    frame.get("skill_explain/skills").active = hasCards;
    frame.get("skill_explain/lbl_explain").active = !hasCards;
    if (hasCards) showSkillCards(frame.get("skill_explain/skills"), this.skinId);
    // Written even while the label is hidden behind the cards.
    write("skill_explain/lbl_explain", recipe.detailDes ?? skillTexts(row));
    write("getCondition/conditionCount", String(needed));
    write("btnLayout/btn_get/lbl_curGetCount", `(${adCount}/${needed})`);
    showVideoRewards(frame.get("reward"), rewards, adCount);
  }

  private watch(): void {
    const { skinId } = this;
    if (GameManager.skinManager.getSkin(skinId).isOwn) return;
    const extras = this.recipe?.adReward ?? [];
    watchForSkin(skinId, (watched) => {
      const { isOwn } = GameManager.skinManager.getSkin(skinId);
      // watched counts from 1: after the second video this is extras[1]. Past the end of the list
      // it is undefined and nothing extra is given.
      const extra = extras[watched - 1];
      if (extra) this.showRewards(extra, isOwn ? skinId : 0);
      vq.event.trigger(vq.event.events.RefreshSkinPropInfo, skinId);
      // Rewards and the refresh event come before this check, so they also reach a player who left
      // during the video; what follows touches this screen.
      if (this.isLeaving) return;
      if (isOwn) this.CloseView();
      else this.fill();
    });
  }

  private showRewards(extra: VideoReward, wonSkin: number): void {
    const list = grantVideoReward(extra, "buyHeadSkin");
    // Added after the grant, so the won skin appears in the reward view without passing through
    // grantVideoReward.
    if (wonSkin) list.push({ id: wonSkin, type: PROPTYPE.HEAD_SKIN, count: 1 });
    vq.ui.open(vq.ui.views.rewardView, list, false);
  }
}
