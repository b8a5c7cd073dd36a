/*
 * One button per mode, with the choice kept in customManager.curSelectMode. A tap on an open mode
 * stores it and triggers SelectGameMode; each button hears that in mark and compares the mode with
 * its own, so the old one shrinks as the new one grows. A locked mode changes nothing and only
 * explains itself.
 */
import { register } from "@/engine";
import { GameManager } from "@/game/services/GameManager";
import { SelectGameMode } from "@/game/services/gameData";
import { Component } from "@/vq/scripts/Component";
import { vq } from "@/vq/scripts/vq";
import { showNotice } from "../dialogs/showNotice";

const { STAGEMODE, COOPERATION, ENDLESSMODE } = SelectGameMode;
/**
 * Cooperation and endless share a button picture and differ in the title.
 */
const PICTURES: Record<SelectGameMode, { button: string; title: string }> = {
  [STAGEMODE]: { button: "btn_model_Alone", title: "lbl_stageMode" },
  [COOPERATION]: { button: "btn_model_Multi", title: "lbl_cooperation" },
  [ENDLESSMODE]: { button: "btn_model_Multi", title: "lbl_endless" },
};

/** Chooses one of the game's modes. */
export class Btn_ModeSelect extends Component {
  static {
    register(Btn_ModeSelect, "Btn_ModeSelect");
  }
  modeSelect = STAGEMODE;

  /** True while the mode is LOCKED, whatever the name says. */
  get isUnLock(): boolean {
    // Only cooperation depends on progress: the stage mode is never locked, the endless mode
    // always.
    if (this.modeSelect === COOPERATION) return GameManager.UnLockMgr.isLockCooperation();
    return this.modeSelect === ENDLESSMODE;
  }

  protected override onAwake(): void {
    const { event } = vq;
    event.add(event.events.SelectGameMode, this, this.mark);
    event.add(event.events.UPLOAD_DATA_FINIFH, this, this.show);
    // Progress may have lifted the lock meanwhile, so it is read again when the home screen is on
    // top.
    event.add(event.events.UPDATE_VIEW, this, (top: string) => {
      if (top === "home<HomeView>") this.show();
    });
    // The node itself shows the choice by its scale; the press moves what lies in it.
    this.onClick(this.node.get("Background"), this.choose, this, false);
  }

  protected override onStart(): void {
    this.show();
    // No event tells a new button of a choice made earlier, so it reads the stored one.
    this.mark(GameManager.customManager.curSelectMode);
  }

  private show(): void {
    const { button, title } = PICTURES[this.modeSelect];
    const background = this.node.get("Background");
    background.get("model_lockBg").active = this.isUnLock;
    this.LoadImage(background.get("icon"), `texture/homeUI/${button}`);
    this.LoadImage(background.get("modeName"), `texture/homeUI/${title}`);
  }

  private mark(mode: SelectGameMode): void {
    const isChosen = mode === this.modeSelect;
    this.node.scale = isChosen ? 1.05 : 1;
    this.node.get("Background/icon_choose").active = isChosen;
  }

  private choose(): void {
    const { event, ui } = vq;
    if (!this.isUnLock) {
      // Stored before the event, so that listeners who read curSelectMode find the new mode.
      GameManager.customManager.curSelectMode = this.modeSelect;
      event.trigger(event.events.SelectGameMode, this.modeSelect);
    } else if (this.modeSelect === COOPERATION) {
      showNotice("需要通过2-6关之后才能解锁", { isShowClose: false, isShowConfirm: true });
    } else ui.UImodel.showToast("功能暂未开放");
  }
}
