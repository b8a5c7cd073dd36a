/*
 * Fills a card with the name, damage and description of a tentacle, makes it hop, and on a click
 * opens the view that offers the loan. The stage number is the shared state: initShow sets it
 * directly, the event replaces it only for a stage that has offers, and the click looks the offer
 * up from it.
 */
import { Label, register, tween } from "@/engine";
import { GameManager } from "@/game/services/GameManager";
import { Component } from "@/vq/scripts/Component";
import { vq } from "@/vq/scripts/vq";
import { clawDamage, describe } from "../shop/clawDamage";
import { offersFor } from "./tempClaws";

/** The card of a tentacle that can be had on loan. */
export class TempClawComp extends Component {
  static {
    register(TempClawComp, "TempClawComp");
  }
  private stageId = 0;

  protected override onAwake(): void {
    vq.event.add(vq.event.events.playTempClawAni, this, (stageId: number) => {
      if (offersFor(stageId).length) this.stageId = stageId;
    });
    this.node.on("click", this.open, this);
  }

  initShow(clawId: number, stageId: number): void {
    this.stageId = stageId;
    const row = GameManager.shopManager.clawConf.get(clawId);
    if (!row) return;
    const info = this.node.get("info");
    info.get("propInfoNode/lbl_Lv").active = false;
    info.get("propInfoNode/lbl_name").need(Label).string = row.name;
    info.get("hurt/lbl_hit").need(Label).string = clawDamage(row);
    info.get("des/lbl_desInfo").need(Label).string = describe(row.des);
    this.beckon();
    this.LoadImage(this.node.get("headBg/img"), `texture/shopProp/award_${row.res}`);
  }

  /** Hops now and then, from wherever it was placed. */
  private beckon(): void {
    const { node } = this;
    // The hop's targets are built from this one reading, so its rounds do not drift: from 100 it
    // rises to 116, returns to 100, rises to 106 and ends at 100 again.
    const { y } = node;
    const hop = tween(node)
      .delay(4)
      .to(0.14, { y: y + 16 }, "quadOut")
      .to(0.14, { y }, "quadIn")
      .to(0.1, { y: y + 6 }, "quadOut")
      .to(0.1, { y }, "quadIn");
    node.stopActions();
    tween(node).forever(hop).start();
  }

  private open(): void {
    const [offer] = offersFor(this.stageId);
    if (!offer) return;
    GameManager.AudioMgr.addClickEffect();
    // The false says that this is not the first showing, so giving up there does not trigger
    // playTempClawAni again.
    vq.ui.open(vq.ui.views.tempClawView, offer.level, false);
  }
}
