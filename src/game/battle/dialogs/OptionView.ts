import { register, type SceneNode, Slider } from "@/engine";
import { settleStage } from "@/game/battle/stage/unpaidStage";
import { sideAds } from "@/game/lobby/dialogs/sideAds";
import { GameManager } from "@/game/services/GameManager";
import { UIView } from "@/vq/scripts/UIView";
import { vq } from "@/vq/scripts/vq";

const STEP = 0.1;

type Volume = "volume" | "volumeBGM";

/** The pause menu: volumes, going on, leaving. */
export class OptionView extends UIView {
  static {
    register(OptionView, "OptionView");
  }

  override exports = sideAds(448);

  protected override onInit(): void {
    this.wire(this.view.get("sound"), "volume");
    this.wire(this.view.get("music"), "volumeBGM");
    this.onClick(this.view.get("btn_continue"), () => {
      vq.event.trigger(vq.event.events.Game_Resume);
      this.CloseView();
    });
    this.onClick(this.view.get("btn_exit"), this.goHome);
  }

  private wire(row: SceneNode, kind: Volume): void {
    const slider = row.get("slider").need(Slider);
    const set = (value: number) => {
      slider.progress = Math.min(1, Math.max(0, value));
      GameManager.AudioMgr[kind] = slider.progress;
    };
    slider.node.on("slide", () => set(slider.progress), this);
    this.onClick(row.get("btn_minus"), () => set(slider.progress - STEP));
    this.onClick(row.get("btn_plus"), () => set(slider.progress + STEP));
  }

  protected override onShow(): void {
    vq.adMgr.vorrelTrack("showOptionView");
    vq.adMgr.dotSendEvent("showView_", { optionView: "1" });
    this.view.get("sound/slider").need(Slider).progress = GameManager.AudioMgr.volume;
    this.view.get("music/slider").need(Slider).progress = GameManager.AudioMgr.volumeBGM;
  }

  private goHome(): void {
    const { event, ui } = vq;
    this.CloseView();
    GameManager.AudioMgr.stopBGM();
    GameManager.skinManager.checkSkinsWearStatus();
    ui.openUI(ui.views.home, () => {
      event.trigger(event.events.Game_BackHome);
      // The stage may have been decided a moment before.
      settleStage();
      ui.closeUI(ui.views.gameResult);
      ui.closeUI(ui.views.battle);
    });
  }
}
