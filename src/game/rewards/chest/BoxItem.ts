import { Label, register, tween } from "@/engine";
import { GameManager } from "@/game/services/GameManager";
import { PROPTYPE } from "@/game/services/gameData";
import type { PropRow } from "@/game/services/rows/shopRows";
import { cheer } from "@/ui";
import { Component } from "@/vq/scripts/Component";
import { vq } from "@/vq/scripts/vq";
import { itemPicture } from "../items/itemLook";
import { watchForChests } from "./watchForChests";

const COINS = 18;
const folder = "texture/boxReward/";
/** The item comes up out of the chest. */
const RISE = { from: -6, to: 10, seconds: 0.2 };

/** One chest of the chest room. */
export class BoxItem extends Component {
  static {
    register(BoxItem, "BoxItem");
  }
  /** 0 closed, 1 open. */
  boxState = 0;
  curIndex = 0;
  /** Openings that the visit's video brings. */
  adTimes = 0;
  /** A thing for good is not counted. */
  private isCounted = true;

  protected override onAwake(): void {
    tween(this.node.get("light")).by(0.3, { angle: 30 }).forever().start();
    this.onClick(this.node, this.touch);
  }

  refresh(index: number, adTimes: number): void {
    this.curIndex = index;
    this.adTimes = adTimes;
    const { node } = this;
    const isOpen = this.boxState === 1;
    node.get("icon").active = isOpen;
    node.get("num").active = isOpen && this.isCounted;
    node.get("video").active = this.offersVideo;
  }

  private get offersVideo(): boolean {
    const { freeTimes, videoState } = GameManager.boxRewardManager;
    const isHost = vq.adMgr.isQQ || vq.adMgr.isWX;
    return isHost && this.boxState === 0 && this.adTimes > 0 && freeTimes === 0 && !videoState;
  }

  private touch(): void {
    if (this.boxState === 1) return;
    if (this.offersVideo) watchForChests(this.adTimes);
    else if (GameManager.boxRewardManager.freeTimes > 0) this.open();
    else vq.ui.UImodel.showToast("开启次数不足");
  }

  private open(): void {
    const found = GameManager.boxRewardManager.openChest();
    if (!found) return;
    this.boxState = 1;
    this.showOpen();
    this.showItem(found.item, found.count);
    vq.event.trigger(`ClickBoxItem${this.curIndex + 1}`);
  }

  private showOpen(): void {
    const { node } = this;
    this.LoadImage(node.get("chest"), `${folder}box_open`);
    node.get("light").active = node.get("flag").active = true;
    GameManager.AudioMgr.playEffect(COINS, false);
    cheer(node.get("stars"));
    const chest = node.get("chest");
    chest.stopActions();
    tween(chest).to(0.08, { scaleX: 1.14, scaleY: 0.9 }).to(0.3, { scaleX: 1, scaleY: 1 }, "backOut").start();
    const icon = node.get("icon");
    icon.active = true;
    icon.y = RISE.from;
    tween(icon)
      .to(RISE.seconds, { y: RISE.to })
      .call(() => vq.event.trigger(vq.event.events.OPEN_CHEST))
      .start();
  }

  private showItem(item: PropRow, count: number): void {
    const { node } = this;
    const isTrial = item.use !== 1 && (item.count ?? 0) > 0;
    this.isCounted = item.use !== 1;
    this.LoadImage(node.get("icon"), itemPicture(item));
    const label = node.get("num");
    label.active = this.isCounted;
    label.x = isTrial ? 8 : 0;
    label.need(Label).string = isTrial ? String(count * item.count!) : `x${count}`;
    if (item.type === PROPTYPE.PET) label.need(Label).string = item.name;
    const badge = node.get("badge");
    badge.active = isTrial || !this.isCounted;
    badge.x = isTrial ? -34 : 0;
    if (badge.active) this.LoadImage(badge, `${folder}${isTrial ? "tiyan" : "yongjiu"}`);
    node.get("uses").active = isTrial;
  }
}
