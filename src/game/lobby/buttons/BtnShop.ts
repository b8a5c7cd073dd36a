/*
 * Keeps two things up to date separately: whether the button shows, after gift and configuration
 * events, and its dot, after a store video. A tap reports the button's place, opens the store and
 * closes the free coin and shell views. btnType decides what is reported and whether the store is
 * asked for its limited offers.
 */
import { register } from "@/engine";
import { GameManager } from "@/game/services/GameManager";
import { Component } from "@/vq/scripts/Component";
import { vq } from "@/vq/scripts/vq";

/** Where a store button stands. */
export enum StoreButtonKind {
  HOME = 0,
  GOLD = 1,
  SHELL = 2,
  ASSEMBLE = 3,
  POWER = 4,
}

/**
 * HOME has no entry, so openStore sends nothing for it.
 */
const CLICK_EVENTS: Partial<Record<StoreButtonKind, string>> = {
  [StoreButtonKind.GOLD]: "click_freecoinShop",
  [StoreButtonKind.SHELL]: "click_freeshellShop",
  [StoreButtonKind.POWER]: "click_freepowerShop",
  [StoreButtonKind.ASSEMBLE]: "click_assembleShop",
};

/** Leads to the store; its dot tells of videos that still pay today. */
export class BtnShop extends Component {
  static {
    register(BtnShop, "BtnShop");
  }
  btnType = StoreButtonKind.HOME;

  protected override onAwake(): void {
    const { event } = vq;
    const { events } = event;
    event.add(events.CHANGE_GIFT_STATE, this, this.show);
    event.add(events.GET_WS_DATA_SUCCESS, this, this.show);
    event.add(events.STORE_VIDEO_SUCCESS, this, this.showDot);
    this.onClick(this.node.get("btn_shop"), this.openStore);
  }

  protected override onStart(): void {
    this.show();
    this.showDot();
  }

  /** The node itself stays awake, or it would not hear that the store has opened. */
  private show(): void {
    this.node.get("btn_shop").active = GameManager.storeMgr.isShowStore();
  }

  private showDot(): void {
    this.node.get("btn_shop/Background/red_point").active = GameManager.storeMgr.hasVideoTimes();
  }

  private openStore(): void {
    const { ui, event, adMgr } = vq;
    const name = CLICK_EVENTS[this.btnType];
    if (name) adMgr.dotSendEvent(name);
    vq.ui.openUI(ui.views.storeView, () => {
      // This waits for the callback, since the store's view has to exist before it can hear the
      // event.
      if (this.btnType === StoreButtonKind.ASSEMBLE) event.trigger(event.events.OPENLIMITSHOP, true);
    });
    for (const view of [ui.views.freeCoin, ui.views.freeShell]) ui.closeUI(view);
  }
}
