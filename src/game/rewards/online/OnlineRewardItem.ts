/*
 * Draws one step's cell as taken, open, next or later, and refreshes that state every second by
 * itself. A tap only sends the selection event; the cell's frame then follows that event like
 * those of its neighbours.
 */
import { Label, register, type SceneNode } from "@/engine";
import { ItemCell } from "@/game/rewards/items/ItemCell";
import { stamp } from "@/ui";
import { format } from "@/vq/scripts/helpers/format";
import { LanguageManager } from "@/vq/scripts/LanguageManager";
import type { OnlineRewardStep } from "@/vq/scripts/remoteRecords";
import { vq } from "@/vq/scripts/vq";
import { clock, isDone, isReached, playTime, steps } from "./playTime";

/** One step of the rewards for time played. */
export class OnlineRewardItem extends ItemCell {
  static {
    register(OnlineRewardItem, "OnlineRewardItem");
  }
  private step!: OnlineRewardStep;
  private index = 0;
  private sinceLabel = 0;

  protected override onAwake(): void {
    this.onClick(this.node, this.clickReward);
    vq.event.add(vq.event.events.curSelectOnlineRec, this, this.curSelectFrame);
  }

  override init(step: OnlineRewardStep, index = 0): void {
    super.init(step);
    this.step = step;
    this.index = index;
    // Set before showLabel, so that tick finds no change: a cell filled with a finished step shows
    // its mark without the stamp movement.
    this.node.get("isGet").active = isDone(index);
    this.showLabel();
  }

  /** There is no room for more names. */
  protected override labelOf(_step: OnlineRewardStep, label: string): string {
    return label;
  }

  override update(dt: number): void {
    this.sinceLabel += dt;
    if (this.sinceLabel >= 1) this.showLabel();
  }

  showLabel(): void {
    this.sinceLabel = 0;
    const { node, step, index } = this;
    // Taken needs both claims, so a step with only one of them used remains open and keeps its red
    // dot.
    const isTaken = isDone(index);
    const isOpen = !isTaken && isReached(step);
    // The first step has no predecessor and is not marked as next; it shows its minutes. With
    // steps at 5, 10 and 20 minutes and 400 seconds played, the first is open, the second counts
    // down from "03 : 20" and the third shows 20 minutes.
    const before = steps()[index - 1];
    const isNext = !isTaken && !isOpen && before !== undefined && isReached(before);
    this.tick(node.get("isGet"), isTaken);
    node.get("redPoint").active = isOpen;
    node.get("strip/open").active = isOpen;
    node.get("strip/next").active = isNext;
    node.get("lbl_time").need(Label).string = isTaken
      ? "已领取"
      : isOpen
        ? "可领取"
        : isNext
          ? clock(60 * step.min - playTime())
          : format(LanguageManager.instance.getText("%s分钟"), step.min);
  }

  /** The tick comes down on a step that has just been emptied. */
  private tick(mark: SceneNode, isTaken: boolean): void {
    // Runs every second, so without this exit the stamp would start over each time.
    if (mark.active === isTaken) return;
    mark.active = isTaken;
    if (!isTaken) return;
    stamp(mark.get("check"));
  }

  curSelectFrame(index: number): void {
    this.node.get("selectFrame").active = index === this.index;
  }

  clickReward(): void {
    vq.event.trigger(vq.event.events.curSelectOnlineRec, this.index);
  }
}
