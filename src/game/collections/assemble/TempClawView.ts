/*
 * Shows the loan offer of a stage and writes the loan into the user data once the reward video
 * calls back. The stage number passed on opening picks the offer, which is then kept for both
 * buttons. Giving up closes the view at once, while accepting closes it only from the video's
 * callback.
 */
import { Label, register } from "@/engine";
import { GameManager } from "@/game/services/GameManager";
import { UPLOAD_INDEX } from "@/game/services/records/UPLOAD_INDEX";
import { UIView } from "@/vq/scripts/UIView";
import { vq } from "@/vq/scripts/vq";
import { clawDamage, describe } from "../shop/clawDamage";
import { type ClawOffer, offersFor } from "./tempClaws";

declare module "@/vq/scripts/ViewConfig" {
  interface ViewData {
    tempClawView: [stageId: number, isFirst: boolean];
  }
}

/** Lends a strong tentacle for some games, for a video. */
export class TempClawView extends UIView<"tempClawView"> {
  static {
    register(TempClawView, "TempClawView");
  }
  private offer: ClawOffer | undefined;
  /** Opened after a won stage, and not from the card. */
  private isFirst = false;

  protected override onInit(): void {
    const box = this.view.get("panel/btnBox");
    this.onClick(box.get("btn_videoGet"), this.getByVideo);
    this.onClick(box.get("btn_close"), this.giveUp);
  }

  protected override onShow(): void {
    const [stageId, isFirst] = this._data;
    [this.offer] = offersFor(stageId);
    this.isFirst = isFirst;
    // A missing offer is looked up as id 0. When no row comes back, the view closes before a label
    // is touched.
    const row = GameManager.shopManager.clawConf.get(this.offer?.clawId ?? 0);
    if (!row) {
      this.CloseView();
      return;
    }
    const panel = this.view.get("panel");
    const write = (name: string, text: string) => {
      panel.get(name).need(Label).string = text;
    };
    write("lbl_tip", "额外获取一个临时触手");
    write("lbl_damage", "伤害：");
    write("lbl_damageCount", clawDamage(row));
    write("lbl_des", describe(row.des));
    write("lbl_name", row.name);
    this.LoadImage(panel.get("img_claw"), GameManager.propManager.propImgPath(row.id));
  }

  private getByVideo(): void {
    const { customManager, userManager } = GameManager;
    // Held in a local so that the callback lends what was on offer when the button was pressed,
    // even if the field has changed by then.
    const { offer } = this;
    if (!offer) return;
    vq.adMgr.playRewardVideo("SuperSnake_", String(customManager.curLevelId), () => {
      // The pair is tentacle id and count, and currentOffer takes a filled first entry as a
      // running loan. It is stored before getTempClaw is triggered, so listeners already find it
      // in the user data.
      userManager.UserData.tempClaw = [offer.clawId, offer.count];
      userManager.saveUserInfo(UPLOAD_INDEX.UPLOAD_INDEX_USERINFO);
      vq.event.trigger(vq.event.events.getTempClaw);
      this.CloseView();
    });
  }

  private giveUp(): void {
    // TempClawComp listens for this event and takes over the level, so the offer given up here can
    // be opened again from its card.
    if (this.isFirst) vq.event.trigger(vq.event.events.playTempClawAni, this.offer?.level);
    this.CloseView();
  }
}
