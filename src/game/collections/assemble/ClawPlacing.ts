import type { NodeTouchEvent, Point, SceneNode } from "@/engine";
import { Claw } from "@/game/player/views/Claw";
import { GameManager } from "@/game/services/GameManager";
import { PLAIN_CLAW, PROPTYPE } from "@/game/services/gameData";
import type { ShopCell } from "@/game/services/records/UserWelfare";
import { vq } from "@/vq/scripts/vq";
import type { Shop } from "../shop/Shop";
import type { ClawRing } from "./ClawRing";
import { buyPlainClaw, isCanAdd, replaceClaw } from "./clawTrade";
import { shifted } from "./ringAngles";

/** What a touch on the ring does now. */
export enum AssembleSelectState {
  NONE,
  ADDNEW,
  TRENCHSWITCH,
}

/** A finger that has moved less has only tapped. */
const TAP = 20;
const INSTALLED = 22;

export interface PlacingStage {
  ring: ClawRing;
  shop: Shop;
  /** Follows the finger. */
  preview: SceneNode;
  /** The ring has another tentacle. */
  changed: () => void;
  /** A cell was touched that is no tentacle. */
  touchedItem: (cell: ShopCell, index: number) => void;
}

/** Buying and replacing tentacles, by dragging them onto the ring or by two taps. */
export class ClawPlacing {
  curSelectStatus = AssembleSelectState.NONE;
  /** The picked cell on the shop's page. */
  curSelectIndex = -1;
  private start: Point = { x: 0, y: 0 };
  private startIndex = -1;
  private isMoved = false;
  private isOnRing = false;

  constructor(private readonly stage: PlacingStage) {}

  /** Its lesson teaches by taps; drags rest meanwhile. */
  private get isGuide(): boolean {
    return GameManager.guideManager.guidName === "guideAssemble";
  }

  reset(): void {
    this.curSelectStatus = AssembleSelectState.NONE;
    this.curSelectIndex = -1;
    this.stage.preview.active = false;
    this.stage.ring.hidePlaces();
  }

  private begin(touch: NodeTouchEvent, status: AssembleSelectState): void {
    this.curSelectStatus = status;
    this.start = { x: touch.x, y: touch.y };
    this.isMoved = this.isOnRing = false;
  }

  /** The preview follows; over the ring it turns to where it would stand. */
  private drag(touch: NodeTouchEvent, turn: (angle: number) => number): void {
    const { ring, preview } = this.stage;
    if (Math.hypot(touch.x - this.start.x, touch.y - this.start.y) > TAP) this.isMoved = true;
    this.isOnRing = ring.isOver(touch);
    const angle = this.isOnRing ? ring.angleOf(touch) : null;
    preview.angle = angle === null ? 0 : turn(angle);
    ring.aim(angle, this.curSelectStatus === AssembleSelectState.TRENCHSWITCH);
    this.showPreview(touch);
  }

  private showPreview(touch: NodeTouchEvent): void {
    const { preview } = this.stage;
    const { x, y } = touch.in(preview.parent!);
    preview.setPosition(x, y);
    preview.active = true;
  }

  private release(): void {
    this.stage.preview.active = false;
    if (this.isMoved) this.stage.ring.hidePlaces();
  }

  private ready(clawId: number): void {
    GameManager.AudioMgr.playTick();
    const row = GameManager.shopManager.clawConf.get(clawId);
    if (row) this.stage.preview.need(Claw).Init(row, 0);
  }

  // A new tentacle, from the add button

  addStart(touch: NodeTouchEvent): void {
    if (!isCanAdd()) return;
    this.begin(touch, AssembleSelectState.ADDNEW);
    vq.event.trigger(vq.event.events.clickShopItem, -1);
    this.ready(PLAIN_CLAW);
    this.showPreview(touch);
    this.stage.ring.checkAllPos();
  }

  addMove(touch: NodeTouchEvent): void {
    if (!isCanAdd() || this.isGuide) return;
    this.drag(touch, (angle) => shifted(angle) % 360);
  }

  addEnd(touch: NodeTouchEvent): void {
    if (!isCanAdd()) return;
    if (this.isOnRing) this.addTrench(shifted(this.stage.ring.angleOf(touch)));
    this.release();
  }

  private addTrench(angle: number): void {
    if (!buyPlainClaw(this.stage.ring.angles, angle)) return;
    // The tutor says so himself, where the message would appear.
    if (!this.isGuide) vq.ui.UImodel.showToast("购买成功");
    this.installed();
  }

  // Another tentacle, from a cell

  selectStart(touch: NodeTouchEvent): void {
    const { shop, ring } = this.stage;
    const index = shop.indexAt(touch);
    const cell = this.cellAt(index);
    this.startIndex = index;
    this.curSelectIndex = -1;
    this.begin(touch, AssembleSelectState.NONE);
    ring.hidePlaces();
    if (cell?.type !== PROPTYPE.CLAWS || !cell.buyCount || (this.isGuide && index !== 0)) return;
    this.curSelectIndex = index;
    this.curSelectStatus = AssembleSelectState.TRENCHSWITCH;
    this.ready(cell.id);
    ring.checkSelectStatus();
  }

  selectMove(touch: NodeTouchEvent): void {
    if (!this.isGuide && this.curSelectIndex >= 0) this.drag(touch, (angle) => angle);
  }

  selectEnd(touch: NodeTouchEvent): void {
    if (this.isGuide) return;
    const { ring, shop } = this.stage;
    if (this.curSelectIndex >= 0) {
      if (this.isOnRing) this.installClaw(ring.checkPosIsSelect(ring.angleOf(touch)));
      this.release();
      return;
    }
    const index = shop.indexAt(touch);
    const cell = this.cellAt(index);
    // A finger that has wandered here from elsewhere buys nothing.
    if (cell?.buyCount && index === this.startIndex) this.stage.touchedItem(cell, index);
  }

  private cellAt(index: number): ShopCell | undefined {
    return GameManager.shopManager.getCurPageInfo()[index];
  }

  private installClaw(target: number): void {
    if (!replaceClaw(target, this.cellAt(this.curSelectIndex))) {
      // Whoever can't pay must not be kept in the lesson.
      if (this.isGuide) vq.event.trigger("Install_success");
      return;
    }
    vq.ui.UImodel.showToast("安装成功");
    this.installed();
    vq.event.trigger("Install_success");
    vq.event.trigger(vq.event.events.RefreshShopPage);
  }

  private installed(): void {
    this.curSelectStatus = AssembleSelectState.NONE;
    GameManager.AudioMgr.playEffect(INSTALLED, false);
    this.stage.changed();
    this.stage.ring.hidePlaces();
    this.stage.ring.celebrate();
  }

  // Taps on the ring

  clickTrench(touch: NodeTouchEvent): void {
    const { ring } = this.stage;
    const angle = ring.angleOf(touch);
    if (this.curSelectStatus === AssembleSelectState.ADDNEW) {
      if (ring.checkPosIsInstall(angle)) this.addTrench(shifted(angle));
    } else if (this.curSelectStatus === AssembleSelectState.TRENCHSWITCH) {
      this.installClaw(ring.nearest(angle));
    }
  }

  /** A touch beside the ring gives it up. The shop is used to go on. */
  cancelPitchOn(touch: NodeTouchEvent): void {
    const { ring, shop } = this.stage;
    if (this.isGuide || ring.isOver(touch) || shop.node.holds(touch.in(shop.node))) return;
    ring.hidePlaces();
    this.curSelectStatus = AssembleSelectState.NONE;
    vq.event.trigger(vq.event.events.clickShopItem, -1);
  }
}
