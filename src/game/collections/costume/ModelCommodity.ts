/*
 * Draws one skin of the costume grid and turns touches on it into events. Init has to fill entry
 * and row first, since the event handlers and touches read them. A touch on the cell announces the
 * skin to all listeners, among them the other cells, which move the highlight. The status strip
 * can also start a video for a skin that is earned by watching.
 */
import { Label, register, Sprite } from "@/engine";
import { GameManager } from "@/game/services/GameManager";
import { SkinNeed } from "@/game/services/gameData";
import type { ClothesShopRow, PropRow } from "@/game/services/rows/shopRows";
import { kit } from "@/ui";
import { Component } from "@/vq/scripts/Component";
import { vq } from "@/vq/scripts/vq";
import { gradeOf, gradePicture } from "./grades";
import { skinStatus } from "./skinStatus";
import { videosFor } from "./skinVideos";
import { watchForSkin } from "./watchForSkin";

type Entry = ClothesShopRow["content"][number];

/**
 * Indexed by grade minus one: grade 2 gives "rare", and grades 4 to 6 share "legend".
 */
const CARDS = ["common", "rare", "epic", "legend", "legend", "legend"];
/** A text makes room for the picture before it. */
const ASIDE = 19;
const STATUS_WIDTH = 144;

/** One skin in the grid of the costume screen. */
export class ModelCommodity extends Component {
  static {
    register(ModelCommodity, "ModelCommodity");
  }
  private entry!: Entry;
  private row!: PropRow;

  protected override onAwake(): void {
    const { event } = vq;
    const { events } = event;
    event.add(events.modelClothShopInfo, this, this.highlight);
    event.add(events.RefreshWearSkin, this, this.switchStatus);
    event.add(events.RefreshBuySkin, this, (id: number) => {
      // Making a skin changes the status of that skin alone, so the other cells skip the work.
      if (id === this.row.id) this.switchStatus();
    });
    this.onClick(this.node, this.clickProp);
    this.onClick(this.node.get("statusNode"), this.foreverGet, this, false);
  }

  Init(entry: Entry, selectedId = -1): void {
    const { propManager } = GameManager;
    const row = propManager.getPropCfgById(entry.propId);
    // An entry without a row leaves the cell as it was, so entry and row continue to belong
    // together.
    if (!row) return;
    this.entry = entry;
    this.row = row;
    const { node } = this;
    this.LoadImage(node.get("propImg"), propManager.propImgPath(row.id));
    node.get("propName").need(Label).string = row.name;
    this.switchStatus();
    this.highlight(selectedId);
    const quality = gradeOf(row.id);
    const grade = node.get("img_quality");
    grade.active = quality > 0;
    if (quality) this.LoadImage(grade, gradePicture(quality));
    // Grade 0 has no badge, but the Math.max gives it the common card, as grade 1 has.
    node.get("bg").need(Sprite).picture = kit(`card-${CARDS[Math.max(0, quality - 1)]}`);
  }

  private highlight(id: number): void {
    this.node.get("select").active = id === this.entry.propId;
  }

  switchStatus(): void {
    const { node, row } = this;
    const { text, hue, icon, isOnTrial = false } = skinStatus(row.id);
    const status = node.get("statusNode");
    status.get("bar").need(Sprite).picture = kit(hue === "none" ? "bar-trough" : `bar-fill-${hue}`);
    const label = status.get("getStatus");
    label.need(Label).string = text;
    label.x = icon || isOnTrial ? ASIDE : 0;
    // How events give a skin takes two lines.
    const isLong = hue === "none";
    // With a picture the text is 144 - 2 * 19 = 106 wide around 19, without one 144 wide around 0;
    // either way it ends at 72. Texts on two lines take a fixed 134.
    label.width = isLong ? 134 : STATUS_WIDTH - 2 * label.x;
    status.y = isLong ? -52 : -56;
    status.get("bar").height = isLong ? 42 : 30;
    label.height = isLong ? 38 : 27;
    const picture = status.get("icon");
    picture.active = icon !== undefined;
    if (icon) this.LoadImage(picture, icon);
    status.get("tiyanFlag").active = isOnTrial;
    node.get("redPoint").active = GameManager.craftGuideMgr.isPropFullDebris(row);
  }

  private clickProp(): void {
    const { event } = vq;
    // Sent only while the lesson on wearing a skin is unfinished.
    if (!GameManager.guideManager.isFinish("guideUseSkin")) event.trigger("selectSkin");
    // Also reaches this cell, which lights its own frame through highlight, and the costume screen
    // and the mirror, which show the skin.
    event.trigger(event.events.modelClothShopInfo, this.entry.propId);
  }

  /** The touch goes on to the cell, which chooses the skin as well. */
  private foreverGet(): void {
    const { id } = this.row;
    const { isOwn, isWear, times } = GameManager.skinManager.getSkin(id);
    // Goes on only for a skin that is earned by videos and is neither owned, worn nor on trial.
    if (!videosFor(id) || isOwn || isWear || times > 0) return;
    // A featured skin has its own screen for watching; others start the video right here.
    const needs = GameManager.craftGuideMgr.CradGuideConf.get(id)?.needs ?? [];
    if (needs.some(({ type }) => type === SkinNeed.FEATURED)) vq.ui.openUI(vq.ui.views.getHeadSkin);
    else watchForSkin(id, () => vq.event.trigger(vq.event.events.RefreshSkinPropInfo, id));
  }
}
