/*
 * Loads a card's prefab, hangs it under a node of a screen and shifts a neighbouring list to fit.
 * show() waits out the placement's delay, gets the prefab through showAd(), finds the target node,
 * places or reuses the card there, then announces it by event. The card and prefab it leaves in
 * the two fields are what hide() destroys and releases.
 */
import { type Asset, engine, isValid, type SceneNode } from "@/engine";
import { Native_Index } from "@/vq/scripts/nativeAds";
import type { NativeAdPlacement } from "@/vq/scripts/UIView";
import { vq } from "@/vq/scripts/vq";

/** Native advertisements that the game draws itself, as cards inside its screens. The latest one is remembered. */
export class NativeCards {
  adRes: Asset<"prefab"> | undefined;
  adNode: SceneNode | undefined;

  needShowAd(type: number): boolean {
    return vq.adMgr.isNativeAD && (type !== Native_Index.Native_Index_Interstitial || vq.adMgr.isHW);
  }

  async showAd(path: string, type: number, force = false): Promise<Asset<"prefab"> | undefined> {
    if (!this.needShowAd(type) && !force) return undefined;
    vq.adMgr.showNativeAdTime = engine.now();
    // A failed load resolves to undefined instead of rejecting, so show() needs only one test for
    // it.
    return new Promise((resolve) =>
      engine.assets.load("res", path, "prefab", (_error, asset) => resolve(asset ?? undefined)),
    );
  }

  /** Puts a card into a screen; without advertisement data it stays invisible. */
  show(placement: NativeAdPlacement, parent: SceneNode): void {
    engine.clock.after(placement.delay ?? 0, async () => {
      const prefab = await this.showAd(placement.prefabPath, placement.type);
      // The delay and the load take time, in which the screen may have been destroyed.
      if (!prefab || !isValid(parent)) return;
      this.adRes = prefab;
      prefab.addRef();
      const path = placement.nodePath ?? [];
      // One missing name turns the rest of the walk into null; without a nodePath the parent
      // itself is the target.
      const target = path.reduce<SceneNode | null>((node, name) => node?.child(name) ?? null, parent);
      if (!target) return;
      // place() gives its card this name, so a second show in the same target finds the first card
      // again.
      this.adNode = target.child("adNode") ?? place(prefab, placement, target);
      this.adNode.active = true;
      vq.event.trigger(vq.event.events.ShowNativeAd, placement.type);
      makeRoom(placement, target);
    });
  }

  hide(): void {
    this.adRes?.decRef();
    this.adRes = undefined;
    if (isValid(this.adNode)) this.adNode.destroy();
    this.adNode = undefined;
  }
}

function place(prefab: Asset<"prefab">, { x, y, needSafe }: NativeAdPlacement, target: SceneNode): SceneNode {
  const card = prefab.data();
  card.name = "adNode";
  card.x = x + (needSafe ? vq.adMgr.safeRect.x : 0);
  card.y = y;
  card.zIndex = 1000;
  target.addChild(card);
  return card;
}

/** A list beside the card may have to give way. */
function makeRoom({ listPath, listY, listHeight, viewHeight }: NativeAdPlacement, target: SceneNode): void {
  const list = listPath ? target.child(listPath) : null;
  const view = list?.child("view");
  if (!list || !view) return;
  list.y = listY ?? list.y;
  list.height = listHeight ?? list.height;
  view.height = viewHeight ?? view.height;
}
