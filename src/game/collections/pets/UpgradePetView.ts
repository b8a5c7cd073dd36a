/*
 * Shows the open pets as pages of pictures, next to a list of what the pet on the current page can
 * do. Showing the view fills the pages and goes to page 0; after that a "page" event refills the
 * name and the list. A page finds its pet by position alone, so pages and details must both come
 * from the same filtered `pets` list. Leaving leads to the view named in the opening data, or to
 * "assemble" if none was given.
 */
import { Align, Label, register, type SceneNode, tween } from "@/engine";
import { GameManager } from "@/game/services/GameManager";
import { CUSTOM_INDEX } from "@/platform/platformTypes";
import { fillList } from "@/vq/scripts/fillList";
import { Native_Index } from "@/vq/scripts/nativeAds";
import { Pageview } from "@/vq/scripts/Pageview";
import { type BannerInfo, UIView } from "@/vq/scripts/UIView";
import { vq } from "@/vq/scripts/vq";
import { PetProperty } from "./PetProperty";
import { petValues } from "./petProperties";

declare module "@/vq/scripts/ViewConfig" {
  interface ViewData {
    upgradePet: [returnTo?: "assemble" | "home"];
  }
}

/** Seconds in which the return button does nothing yet. */
const GUARD = 1;

/** All pets on pages, with what they can do. */
export class UpgradePetView extends UIView<"upgradePet"> {
  static {
    register(UpgradePetView, "UpgradePetView");
  }
  protected override readonly clear = { left: -620, right: 605, bottom: -310, top: 300 };
  override bannerInfo: BannerInfo = { showBannar: true, needReset: true };
  override exports = [{ x: 606, y: 280, type: CUSTOM_INDEX.CUSTOM_THREE_V, index: 4 }];
  override nativeExports = [
    {
      ...{ x: -80, y: 70, delay: 100 },
      type: Native_Index.Native_PetsUpgrade,
      prefabPath: "prefab/ad/petUpgradeAd",
    },
  ];
  /**
   * Runs down in `update` and goes on below zero; `goBack` only cares whether it is still above.
   */
  private guard = GUARD;
  private pages!: Pageview;

  protected override onInit(): void {
    const { view } = this;
    this.pages = view.get("pages").need(Pageview);
    view.get("pages").on("page", this.showPet, this);
    this.onClick(view.get("btn_last"), () => this.pages.turnTo(this.pages.page - 1));
    this.onClick(view.get("btn_next"), () => this.pages.turnTo(this.pages.page + 1));
    this.onClick(view.get("btn_return"), this.goBack, this, false);
    view.get("btn_return").need(Align).left = vq.adMgr.isKS ? 150 : 24;
  }

  /**
   * Rebuilt on every read, in the order of the config map. The index of a row here is its page
   * number.
   */
  private get pets() {
    return [...GameManager.petManager.petConf.values()].filter((row) => row.isOpen === 1);
  }

  protected override onShow(): void {
    this.guard = GUARD;
    const pool = GameManager.resManager.uiPool.getPool("petShow")!;
    fillList(this.pages.content, pool, this.pets, (page, { id }) => {
      const body = page.get("body");
      this.LoadImage(body, `texture/pet/big_${id}`);
      breathe(body);
    });
    // The details are filled by a direct call, so the first pet does not depend on `turnTo`
    // reporting a change of page.
    this.pages.turnTo(0, 0);
    this.showPet();
  }

  private showPet(): void {
    // The page must lie within `pets`, so at least one pet has to be open.
    const row = this.pets[this.pages.page]!;
    this.view.get("petName/txt").need(Label).string = row.name;
    const pool = GameManager.resManager.uiPool.getPool("petProperty")!;
    fillList(this.view.get("sheet/properties"), pool, petValues(row), (node, { values, kind }) =>
      node.need(PetProperty).Init(0, values, kind),
    );
  }

  override update(seconds: number): void {
    this.guard -= seconds;
  }

  private goBack(): void {
    if (this.guard > 0 || this.isLeaving) return;
    GameManager.AudioMgr.addClickEffect();
    vq.event.trigger(vq.event.events.RefreshShopPage);
    const { ui } = vq;
    const target = ui.views[this._data[0] ?? "assemble"];
    // If the target is already showing, closing is enough. Otherwise it is opened first and this
    // view closes in the callback.
    if (ui.isShowing(target)) this.CloseView();
    else ui.openUI(target, () => this.CloseView());
  }
}

function breathe(body: SceneNode): void {
  // Bodies come from a pool and may still carry an older tween and its scale. The 0.4 second
  // lead-in ends at 1 by 1.1, the same pose in which each 3 second round ends, so the loop starts
  // without a jump.
  body.stopActions();
  body.scale = 1;
  const breath = tween(body).to(1.5, { scaleX: 1.05, scaleY: 1 }).to(1.5, { scaleX: 1, scaleY: 1.1 });
  tween(body).to(0.4, { scaleX: 1, scaleY: 1.1 }).forever(breath).start();
}
