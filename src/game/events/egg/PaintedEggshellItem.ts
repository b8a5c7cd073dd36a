/*
 * Shows one reward of an egg track and hands it out, at once or after a video. The track decides
 * whether the reward can be had; this card turns the answer into the look of its button and asks
 * again at the tap and at the grant. The view calls init with the track and the reward, and the
 * rest of the card's methods rely on both.
 */
import { Button, Label, register, Sprite } from "@/engine";
import { showPrize } from "@/game/events/lottery/showPrize";
import { itemPicture } from "@/game/rewards/items/itemLook";
import { videoSuffix } from "@/game/rewards/videoSuffix";
import { GameManager } from "@/game/services/GameManager";
import { PROPTYPE } from "@/game/services/gameData";
import { onItsDay } from "@/game/services/sameDay";
import { tellFull } from "@/game/services/tellFull";
import { kit, paintButton } from "@/ui";
import { Component } from "@/vq/scripts/Component";
import type { PaintedEggReward } from "@/vq/scripts/remoteRecords";
import { vq } from "@/vq/scripts/vq";
import type { EggTrack } from "./EggTrack";

const FREE = 0;

/** One reward out of the egg, free or for a video. */
export class PaintedEggshellItem extends Component {
  static {
    register(PaintedEggshellItem, "PaintedEggshellItem");
  }
  private track!: EggTrack;
  private reward!: PaintedEggReward;

  /**
   * The type comes from the prop's configuration, as the reward's own type only tells the cards
   * apart. A prop without configuration counts as NONE.
   */
  private get kind(): PROPTYPE {
    return GameManager.propManager.getPropCfgById(this.reward.propId)?.type ?? PROPTYPE.NONE;
  }

  protected override onAwake(): void {
    this.onClick(this.node.get("btn_get"), this.claim);
    vq.event.add(vq.event.events.CHANGE_SIGN_STATE, this, this.showButton);
  }

  init(track: EggTrack, reward: PaintedEggReward): void {
    this.track = track;
    this.reward = reward;
    const { node } = this;
    const { propId: id, count, type, way } = reward;
    const isVideo = way !== FREE;
    if (isVideo) vq.adMgr.dotSendEvent("showView_", { [`paintedEgg${type}`]: "1" });
    this.LoadImage(node.get("icon"), itemPicture({ type: this.kind, id }));
    node.get("bg").need(Sprite).picture = kit(`card-${type === 1 ? "legend" : "rare"}`);
    node.get("lbl_count").need(Label).string = `x${count}`;
    this.showButton();
  }

  /**
   * Runs again whenever the sign-in state changes, as a refusal can depend on the day's count. A
   * card that is refused but not claimed, for example at the daily limit, turns grey yet keeps the
   * text for claiming.
   */
  private showButton(): void {
    const button = this.node.get("btn_get");
    const isOpen = !this.track.refusal(this.reward);
    const isVideo = this.reward.way !== FREE;
    button.need(Button).interactable = isOpen;
    button.get("icon").active = isVideo && isOpen;
    button.get("txt").need(Label).string = this.track.isClaimed(this.reward) ? "已领取" : "领取";
    paintButton(button, !isOpen ? "grey" : isVideo ? "purple" : "green", { kind: "l" });
  }

  /**
   * The check for a full store comes before the video, so that nobody watches one for a reward
   * that has no room.
   */
  private claim(): void {
    const refusal = this.track.refusal(this.reward);
    if (refusal) vq.ui.UImodel.showToast(refusal);
    else if (this.reward.way === FREE) this.grant();
    else if (!tellFull(this.kind))
      vq.adMgr.playRewardVideo(
        `paintedEgg${this.reward.type}`,
        videoSuffix(),
        onItsDay(() => this.grant()),
      );
  }

  /**
   * The track checks once more before it pays, so a reward that was claimed while the video ran is
   * not paid twice. The prize is shown even if the card is gone by then; just the button needs a
   * living node.
   */
  private grant(): void {
    const granted = this.track.claim(this.reward);
    if (!granted) return;
    showPrize(granted);
    if (this.isValid) this.showButton();
  }
}
