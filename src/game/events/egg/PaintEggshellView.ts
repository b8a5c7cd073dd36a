/*
 * Shows what an egg held as up to two cards and plays the hatching. The position handed over on
 * opening picks the egg's tracks, and each track offers its next reward to a card from the pool,
 * which from then on handles its own claim. The animation comes last, because it moves the cards
 * that the list has just received.
 */
import { register, tween } from "@/engine";
import { GameManager } from "@/game/services/GameManager";
import { fillList } from "@/vq/scripts/fillList";
import { UIView } from "@/vq/scripts/UIView";
import { vq } from "@/vq/scripts/vq";
import { eggTracks } from "./EggTrack";
import { PaintedEggshellItem } from "./PaintedEggshellItem";

declare module "@/vq/scripts/ViewConfig" {
  interface ViewData {
    paintEggshell: [egg: { pos: string }];
  }
}

/** Places of the two cards. */
const CARDS = [-187, 187];

/** What was in a painted egg: one reward of each track. */
export class PaintEggshellView extends UIView<"paintEggshell"> {
  static {
    register(PaintEggshellView, "PaintEggshellView");
  }

  protected override onInit(): void {
    this.onClick(this.view.get("btn_close"), () => this.CloseView());
  }

  protected override onShow(): void {
    vq.adMgr.dotSendEvent("showView_", { paintedEgg: "1" });
    const tracks = eggTracks(this._data[0].pos);
    const pool = GameManager.resManager.uiPool.getPool("paintedEggshellItem")!;
    // A track without any rewards has no next one and gets no card; a track that is claimed to the
    // end still shows its last.
    const offers = tracks.flatMap((track) => (track.next ? { track, reward: track.next } : []));
    fillList(this.view.get("rewards"), pool, offers, (cell, { track, reward }) =>
      cell.need(PaintedEggshellItem).init(track, reward),
    );
    this.hatch();
  }

  /** A flash, the lid flies off, and both cards rise out of the egg. */
  private hatch(): void {
    GameManager.AudioMgr.playCoins();
    tween(this.view.get("flash")).set({ opacity: 255 }).to(0.45, { opacity: 0 }, "sineOut").start();
    const egg = this.view.get("egg");
    const lid = egg.get("lid");
    // The lid's resting place is read before the tween moves it. With x at -135.5 it starts over
    // the middle, passes -67.75 at the top of its flight and drops back to -135.5.
    const { x, y } = lid;
    tween(lid)
      .set({ x: 0, y: 70, angle: -60 })
      .to(0.25, { x: x / 2, y: 190, angle: 0 }, "sineOut")
      .to(0.4, { x, y, angle: 0 }, "bounceOut")
      .start();
    this.view.get("rewards").children.forEach((card, i) => {
      tween(card)
        .set({ x: 0, y: -250, scale: 0, opacity: 255 })
        .delay(0.2 + 0.12 * i)
        .to(0.5, { x: CARDS[i]!, y: 0, scale: 1 }, "backOut")
        .start();
    });
  }
}
