import { engine, type NodeTouchEvent, register } from "@/engine";
import { getReady } from "@/game/battle/getReady";
import type { PlayerCol, PlayerInfo } from "@/game/battle/records";
import { videoSuffix } from "@/game/rewards/videoSuffix";
import { GameManager } from "@/game/services/GameManager";
import { Component } from "@/vq/scripts/Component";
import { joined } from "@/vq/scripts/helpers/texts";
import { LanguageManager } from "@/vq/scripts/LanguageManager";
import { vq } from "@/vq/scripts/vq";

enum RollDir {
  NONE = 0,
  LEFT = 1,
  RIGHT = 2,
}

const KEYS: Partial<Record<number, RollDir>> = { 65: RollDir.LEFT, 68: RollDir.RIGHT };

/** Turns touches and keys into the input record of the player's octopus. */
export class PlayerControl extends Component {
  static {
    register(PlayerControl, "PlayerControl");
  }
  playerInfo!: PlayerInfo;
  col!: PlayerCol;
  /** The side that each finger and key asks for, the latest at the end. */
  private readonly held = new Map<string, RollDir>();
  /** The octopus has run in. */
  isInit = false;
  /** The stage is over: nothing more is cast or offered. */
  private isOver = false;

  protected override onAwake(): void {
    const { events } = vq.event;
    vq.event.add("Player_EndTouch", this, this.onEndTouch);
    vq.event.add(events.playerInit, this, () => {
      this.isInit = true;
      // What was asked of the octopus on its way in.
      this.send();
    });
    vq.event.add(events.Game_End, this, () => {
      this.isOver = true;
    });
    const touch = this.node.get("touchNode");
    touch.on("touch-start", this.onRotate, this);
    touch.on("touch-end", this.onRotateEnd, this);
    touch.on("touch-cancel", this.onRotateEnd, this);
    engine.input.keys.on("key-down", this.onKeyDown, this);
    engine.input.keys.on("key-up", this.onKeyUp, this);
    this.node.get("btn_skill_1").on("touch-end", this.onSkill, this);
    this.node.get("btn_skill_2").on("touch-end", this.onSkill2, this);
    for (const button of [0, 1, 2]) {
      this.node.get(`btn_skinSkill_${button + 1}`).on("touch-end", () => this.onUseSkinSkill(button), this);
    }
  }

  protected override onClose(): void {
    engine.input.keys.offTarget(this);
  }

  Init(info: PlayerInfo): void {
    this.playerInfo = info;
    GameManager.variableManager.isUseTempAd = false;
    this.isInit = this.isOver = false;
    this.col = {
      playerID: info.playerID,
      rotateState: 0,
      useSkillId: 0,
      headSkillData: { lv: 0, skillIds: [] },
    };
  }

  private send(): void {
    vq.event.trigger(vq.event.events.Player_Col, this.col);
  }

  /** The latest finger or key that is still down has its way. */
  private roll(): void {
    const side = [...this.held.values()].at(-1) ?? RollDir.NONE;
    if (side === this.col.rotateState) return;
    this.col.rotateState = side;
    this.send();
  }

  /** The half of the screen where a touch begins decides; the finger may then wander. */
  onRotate(touch: NodeTouchEvent): void {
    this.held.set(`finger ${touch.id}`, touch.in(this.node).x > 0 ? RollDir.RIGHT : RollDir.LEFT);
    this.roll();
  }

  onRotateEnd(touch: NodeTouchEvent): void {
    this.held.delete(`finger ${touch.id}`);
    this.roll();
  }

  onKeyDown(code: number): void {
    const side = KEYS[code];
    if (!side) return;
    this.held.set(`key ${code}`, side);
    this.roll();
  }

  onKeyUp(code: number): void {
    this.held.delete(`key ${code}`);
    this.roll();
  }

  onEndTouch(): void {
    this.held.clear();
    this.roll();
  }

  onSkill(): void {
    this.usePet(GameManager.petManager.curGameEquipPet[0]);
  }

  onSkill2(): void {
    this.usePet(GameManager.petManager.curGameEquipPet[1]);
  }

  private usePet(petID: number): void {
    if (this.isOver) return;
    this.isUseTempPetSkill(petID, () => {
      if (!petID) return;
      this.col.useSkillId = petID;
      this.send();
      if (this.isInit) vq.adMgr.trackApp("UsePet", { petId: `${videoSuffix()}_${petID}` });
    });
  }

  /** The first use of a lent pet costs a video; after that it serves for the whole battle. */
  isUseTempPetSkill(petID: number, then: () => void): void {
    const { temporaryPet, isUseTempAd } = GameManager.variableManager;
    if (temporaryPet?.id !== petID || isUseTempAd) {
      then();
      return;
    }
    const { adMgr, event, ui, common } = vq;
    event.trigger(event.events.Game_Pause);
    const watch = () => this.watchForPet(petID, then);
    if (adMgr.isQQ || adMgr.isWX) watch();
    else {
      ui.open(ui.views.useTipView, {
        isShowConfirm: true,
        isShowCancel: common.DynamicData.isShowConfirm,
        isShowClose: true,
        isShowAd: true,
        isShowNative: true,
        confirnTip: "立即试用",
        cancelTip: "残忍拒绝",
        contents: [
          { type: 1, content: "是否立即试用" },
          { type: 2, content: `texture/pet/${petID}` },
          { type: 1, content: "技能？" },
          { type: 1, content: "本局内有效，不限次数" },
        ],
        confirmFunc: watch,
        cancelFunc: this.resume,
        closeFunc: this.resume,
      });
    }
    adMgr.dotSendEvent("showView_", { TryPetView: "1" });
  }

  private readonly resume = () => {
    vq.event.trigger(vq.event.events.Game_Resume);
  };

  private watchForPet(petID: number, then: () => void): void {
    const { adMgr, event, ui } = vq;
    const unlock = () => {
      GameManager.variableManager.isUseTempAd = true;
      event.trigger(event.events.RefreshPetBtn, petID);
      then();
    };
    const watched = () => {
      // It serves for one battle only.
      if (!this.isValid || this.isOver) return;
      getReady(unlock);
      if (adMgr.isQQ || adMgr.isWX) {
        const translate = (text: string) => LanguageManager.instance.getText(text);
        const name = GameManager.petManager.getPetCfg(petID)?.name ?? "";
        ui.UImodel.showToast(joined(translate("本局成功试用"), translate(name)));
      }
    };
    // A video that is closed early must not leave the battle standing still.
    adMgr.playRewardVideo("gameTemporaryPet", videoSuffix(), watched, this.resume);
  }

  onUseSkinSkill(button: number): void {
    const groups = GameManager.skinManager.getHeadSkinIdArr(this.playerInfo.curWearHeadSkin);
    if (!groups) return;
    this.col.headSkillData = groups[button];
    this.send();
  }
}
