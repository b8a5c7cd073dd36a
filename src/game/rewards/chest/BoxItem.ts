/*
 * Runs one chest from closed to revealed prize. A touch starts a video, opens the chest or shows a
 * notice. Opening first obtains the prize from boxRewardManager and then plays a chain in which
 * each step starts the next: rattle, open chest, large prize, item settled in the chest. boxState
 * blocks further touches from the start of that chain, while isRevealed turns true only at its
 * end, so a refresh in between does not give the prize away.
 */
import { Label, register, tween } from "@/engine";
import { GameManager } from "@/game/services/GameManager";
import { PROPTYPE } from "@/game/services/gameData";
import type { PropRow } from "@/game/services/rows/shopRows";
import { cheer } from "@/ui";
import { Component } from "@/vq/scripts/Component";
import { vq } from "@/vq/scripts/vq";
import { itemLook, itemPicture } from "../items/itemLook";
import { watchForChests } from "./watchForChests";

const folder = "texture/boxReward/";
/** Seconds in which a chest rattles before it opens. */
const RATTLE = 0.4;
/** Seconds for which the prize is shown large. */
const SHOWN = 0.9;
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
  /** What was in it can be seen. */
  private isRevealed = false;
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
    node.get("icon").active = this.isRevealed;
    node.get("num").active = this.isRevealed && this.isCounted;
    node.get("video").active = this.offersVideo;
  }

  /**
   * Decides both whether refresh shows the video mark and what touch does, so the two follow the
   * same rule.
   */
  private get offersVideo(): boolean {
    const { freeTimes, videoState } = GameManager.boxRewardManager;
    const isHost = vq.adMgr.isQQ || vq.adMgr.isWX;
    return isHost && this.boxState === 0 && this.adTimes > 0 && freeTimes === 0 && !videoState;
  }

  private touch(): void {
    if (this.boxState === 1) return;
    // A video is on offer only when freeTimes is 0, so asking for it first cannot use one up in
    // place of a free opening.
    if (this.offersVideo) watchForChests(this.adTimes);
    else if (GameManager.boxRewardManager.freeTimes > 0) this.open();
    else vq.ui.UImodel.showToast("开启次数不足");
  }

  private open(): void {
    // The prize is fixed before anything moves. If there is none, the chest stays closed and can
    // be touched again.
    const found = GameManager.boxRewardManager.openChest();
    if (!found) return;
    this.boxState = 1;
    // The index counts from 0 and the event names from 1: the first chest sends ClickBoxItem1.
    vq.event.trigger(`ClickBoxItem${this.curIndex + 1}`);
    this.rattle(() => {
      this.showOpen();
      this.showLarge(found.item, found.count);
    });
  }

  private rattle(then: () => void): void {
    // Three shivers of two turns and two closing turns make eight steps of 0.05 seconds, so the
    // shaking ends together with the squash after 0.4.
    const shake = RATTLE / 8;
    const shiver = tween(this.node).to(shake, { angle: 5 }).to(shake, { angle: -5 });
    tween(this.node.get("chest")).to(RATTLE, { scaleX: 0.92, scaleY: 1.08 }, "sineIn").start();
    tween(this.node).repeat(3, shiver).to(shake, { angle: 3 }).to(shake, { angle: 0 }).call(then).start();
  }

  /** The prize with its name above all chests, before it settles in its own. */
  private showLarge(item: PropRow, count: number): void {
    const prize = this.node.get("prize");
    const chests = this.node.parent!;
    const { icon, label } = itemLook({ type: item.type, id: item.id, count });
    prize.get("name").need(Label).string = label;
    this.LoadImage(prize.get("icon"), icon);
    const { x, y } = this.node;
    // The large prize is drawn towards the middle: a chest at x = 200 shows it at 170, and 40
    // higher than itself.
    const place = { x: x * 0.85, y: y + 40 };
    chests.parent!.get("prizes").addChild(prize);
    Object.assign(prize, { x, y, scale: 0.2, opacity: 255, active: true });
    // Growing takes 0.25 seconds and waiting 0.65, which together make up SHOWN; shrinking back
    // adds another 0.2.
    tween(prize)
      .to(0.25, { ...place, scale: 1 }, "backOut")
      .delay(SHOWN - 0.25)
      .to(0.2, { x, y, scale: 0.2, opacity: 0 }, "sineIn")
      .call(() => {
        prize.active = false;
        // Returns to the chest, where showLarge looks it up by name.
        this.node.addChild(prize);
        this.showItem(item, count);
      })
      .start();
  }

  private showOpen(): void {
    const { node } = this;
    this.LoadImage(node.get("chest"), `${folder}box_open`);
    node.get("light").active = true;
    GameManager.AudioMgr.playCoins();
    cheer(node.get("stars"));
    const chest = node.get("chest");
    // Stops the squash from the rattle, which would otherwise work on the same scales as the
    // bounce.
    chest.stopActions();
    tween(chest).to(0.08, { scaleX: 1.14, scaleY: 0.9 }).to(0.3, { scaleX: 1, scaleY: 1 }, "backOut").start();
    vq.event.trigger(vq.event.events.OPEN_CHEST);
  }

  private showItem(item: PropRow, count: number): void {
    const { node } = this;
    // There are three cases: `use` 1 is kept for good, a positive `count` on the row makes a
    // trial, and anything else is a plain number of pieces.
    const isTrial = item.use !== 1 && (item.count ?? 0) > 0;
    this.isRevealed = true;
    this.isCounted = item.use !== 1;
    const icon = node.get("icon");
    icon.active = node.get("flag").active = true;
    icon.y = RISE.from;
    tween(icon).to(RISE.seconds, { y: RISE.to }).start();
    this.LoadImage(node.get("icon"), itemPicture(item));
    const label = node.get("num");
    label.active = this.isCounted;
    node.get("flag").width = isTrial ? 176 : 104;
    // Two finds of a trial with a count of 5 read "10"; two plain pieces read "x2".
    label.need(Label).string = isTrial ? String(count * item.count!) : `x${count}`;
    // For a pet the name replaces the number just written.
    if (item.type === PROPTYPE.PET) label.need(Label).string = item.name;
    const badge = node.get("badge");
    // Trials and things for good carry a badge, each with its own picture and place; plain pieces
    // have none.
    badge.active = isTrial || !this.isCounted;
    badge.x = isTrial ? -47 : 0;
    if (badge.active) this.LoadImage(badge, `${folder}${isTrial ? "tiyan" : "yongjiu"}`);
    node.get("uses").active = isTrial;
  }
}
