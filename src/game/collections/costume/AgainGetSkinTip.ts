/*
 * Shows one skin's picture and skills and gives the skin to the player once a reward video has
 * been watched. The screen is opened with a skin id, which onShow keeps in skinId; picture and
 * text come from that skin's row, and the video button reads the same id later. Side ads and the
 * banner stay away until the lesson "guideUseSkin" is finished.
 */
import { Label, register } from "@/engine";
import { sideAds } from "@/game/lobby/dialogs/sideAds";
import { videoSuffix } from "@/game/rewards/videoSuffix";
import { GameManager } from "@/game/services/GameManager";
import { UIView } from "@/vq/scripts/UIView";
import { vq } from "@/vq/scripts/vq";
import { skillTexts } from "./skillTexts";

const ON_TOP = 3;

declare module "@/vq/scripts/ViewConfig" {
  interface ViewData {
    againGetSkinTip: [skinId: number];
  }
}

/** Offers a skin for good when its trial is over. */
export class AgainGetSkinTip extends UIView<"againGetSkinTip"> {
  static {
    register(AgainGetSkinTip, "AgainGetSkinTip");
  }
  protected override readonly clear = { left: -400, right: 410, bottom: -250, top: 290 };
  private skinId = 0;

  protected override onInit(): void {
    const buttons = this.view.get("panel/btnBox");
    this.onClick(buttons.get("btn_video"), this.watch);
    this.onClick(buttons.get("btn_close"), () => this.CloseView());
  }

  protected override onShow(): void {
    [this.skinId] = this._data;
    this.view.zIndex = ON_TOP;
    const hasAds = GameManager.guideManager.isFinish("guideUseSkin");
    this.exports = hasAds ? sideAds(488) : [];
    this.bannerInfo = hasAds ? { showBannar: true, needReset: true } : undefined;
    const { propManager } = GameManager;
    const row = propManager.getPropCfgById(this.skinId);
    // A skin without a row leaves picture and text as they are, and watch then just closes the
    // screen.
    if (!row) return;
    const panel = this.view.get("panel");
    this.LoadImage(panel.get("icon"), propManager.propImgPath(row.id));
    const skills = skillTexts(row);
    panel.get("lblLayout").active = skills !== "";
    panel.get("lblLayout/lbl_des").need(Label).string = skills;
  }

  private watch(): void {
    // Taken before the video starts, so the reward goes to the skin that was shown at the tap.
    const { skinId } = this;
    if (!GameManager.propManager.getPropCfgById(skinId)) {
      this.CloseView();
      return;
    }
    vq.adMgr.playRewardVideo("FirstBoxVideo", videoSuffix(), () => {
      GameManager.skinManager.setSkin(skinId, 0, 0, true);
      vq.ui.UImodel.showToast("恭喜获得奖励");
      this.CloseView();
    });
  }
}
