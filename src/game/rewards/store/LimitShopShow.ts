/*
 * Fills the shelf's "content" node with a LimitShopItem card for each offer, using the nodes of a
 * shared pool, and hands each card its offer.
 */
import { register } from "@/engine";
import type { ListedOffer } from "@/game/collections/managers/ShopManager";
import { GameManager } from "@/game/services/GameManager";
import { Component } from "@/vq/scripts/Component";
import { fillList } from "@/vq/scripts/fillList";
import { LimitShopItem } from "./LimitShopItem";

/** A shelf with up to three limited offers. */
export class LimitShopShow extends Component {
  static {
    register(LimitShopShow, "LimitShopShow");
  }

  init(offers: ListedOffer[]): void {
    // The pool must exist under this name before init runs.
    const pool = GameManager.resManager.uiPool.getPool("limitShopItem")!;
    fillList(this.node.get("content"), pool, offers, (node, offer) => node.need(LimitShopItem).init(offer));
  }
}
