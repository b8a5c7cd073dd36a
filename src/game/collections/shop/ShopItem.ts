/*
 * Draws one cell from a ShopCell, which cellFace turns into texts, pictures and a price. Shop
 * hands the cell over through init; later events either redraw it whole or repaint just the price.
 * Selection runs over a shared event, so the cells needn't know one another.
 */
import { Label, register, type SceneNode, Sprite } from "@/engine";
import { GameManager } from "@/game/services/GameManager";
import type { ShopCell } from "@/game/services/records/UserWelfare";
import { kit } from "@/ui";
import { Component } from "@/vq/scripts/Component";
import { vq } from "@/vq/scripts/vq";
import { ShopPage } from "../managers/ShopManager";
import { type CellFace, cellFace } from "./cellFace";
import { paintPrice } from "./paintPrice";

/** One cell of the weapon shop or the bag. */
export class ShopItem extends Component {
  static {
    register(ShopItem, "ShopItem");
  }
  /**
   * Null until the first init; refresh and repaintPrice do nothing before that.
   */
  private cell: ShopCell | null = null;
  private head!: SceneNode;
  private info!: SceneNode;
  private selected!: SceneNode;

  protected override onAwake(): void {
    this.head = this.node.get("head");
    this.info = this.node.get("info");
    this.selected = this.node.get("select");
    const { event } = vq;
    event.add(event.events.UPDATE_HEART, this, this.refresh);
    event.add(event.events.buyPet, this, this.refresh);
    // Gold and shells change only what can be paid, so the pictures needn't be loaded again.
    event.add(event.events.UPDATE_GOLD, this, this.repaintPrice);
    event.add(event.events.UPDATE_SHELL, this, this.repaintPrice);
    event.add(event.events.clickShopItem, this, this.select);
    // Sends its own index to the listening cells, this one included: the one that matches shows
    // its frame and the others drop theirs.
    this.node.on("touch-start", () => event.trigger(event.events.clickShopItem, this.node.siblingIndex));
  }

  private refresh(): void {
    if (this.cell) this.init(this.cell);
  }

  private select(index: number): void {
    this.selected.active = index === this.node.siblingIndex;
  }

  init(cell: ShopCell): void {
    this.cell = cell;
    const { isBag } = this;
    const face = cellFace(cell, isBag);
    // No sibling has index -1, so this clears the frame when a cell gets new contents.
    this.select(-1);
    if (!face) return;
    const { head, info } = this;
    write(info.get("lbl_name"), face.name);
    write(info.get("lbl_desInfo"), face.des);
    write(info.get("hurt/lbl_hit"), face.damage);
    info.get("hurt").active = face.damage !== undefined;
    info.get("lbl_Lv").active = false;
    this.showPrice(face);
    head.get("lbl_isOwn").active = Boolean(face.isOwned);
    // A buyCount of -1 marks no limit. So 2 and -1 leave the cell open, while 0 locks it.
    head.get("lock").active = cell.buyCount !== -1 && cell.buyCount <= 0;
    this.LoadImage(head.get("img"), face.image);
    this.repaintPrice();
  }

  private get isBag(): boolean {
    return GameManager.shopManager.curPage === ShopPage.Bag;
  }

  /** What can be paid changes with the purse. */
  private repaintPrice(): void {
    // The face is worked out afresh, because isPayable was computed from the purse as it stood
    // then. A face that leaves isPayable out counts as payable.
    const face = this.cell && cellFace(this.cell, this.isBag);
    if (face) paintPrice(this.head.get("lbl_money"), face.isPayable !== false, this.hueOf(face));
  }

  private hueOf({ currency }: CellFace): "yellow" | "blue" {
    return !this.isBag && currency ? "yellow" : "blue";
  }

  private showPrice(face: CellFace): void {
    const { head } = this;
    const { amount, currency } = face;
    const bar = head.get("bar");
    // A pet that is owned has no bar in the bag: no amount, no currency, and isOwned is false
    // there.
    bar.active = amount !== undefined || Boolean(currency || face.isOwned);
    bar.need(Sprite).picture = kit(`btn-${this.hueOf(face)}-s-normal`);
    write(head.get("lbl_money"), amount);
    const sign = head.get("buyType");
    sign.active = Boolean(currency);
    // A sign without a number, such as that for a video, moves to the middle.
    sign.x = amount === undefined ? 0 : -88;
    if (currency) this.LoadImage(sign, currency);
  }
}

/** A label without a text is hidden. */
function write(node: SceneNode, text?: string): void {
  // Only undefined hides the label; an empty string leaves it on.
  node.active = text !== undefined;
  if (text !== undefined) node.need(Label).string = text;
}
