/*
 * Fills a shelf with one pooled card per item.
 */
import { register } from "@/engine";
import { GameManager } from "@/game/services/GameManager";
import type { SkinStoreRow } from "@/game/services/rows/shopRows";
import { Component } from "@/vq/scripts/Component";
import { fillList } from "@/vq/scripts/fillList";
import { SkinShopItem } from "./SkinShopItem";

/** A shelf of the store with up to three skins. */
export class SkinShopShow extends Component {
  static {
    register(SkinShopShow, "SkinShopShow");
  }

  /**
   * The list is not cut here: the shelf's width holds three cards, so the caller must pass no
   * more. Calling it again refills the same content node.
   */
  init(items: SkinStoreRow["shopData"]): void {
    const pool = GameManager.resManager.uiPool.getPool("skinShopItem")!;
    fillList(this.node.get("content"), pool, items, (node, item) => node.need(SkinShopItem).init(item));
  }
}
