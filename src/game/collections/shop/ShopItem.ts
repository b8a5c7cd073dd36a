import { Label, register, type SceneNode, Sprite } from "@/engine";
import { GameManager } from "@/game/services/GameManager";
import type { ShopCell } from "@/game/services/records/UserWelfare";
import { hues, kit } from "@/ui";
import { Component } from "@/vq/scripts/Component";
import { vq } from "@/vq/scripts/vq";
import { ShopPage } from "../managers/ShopManager";
import { cellFace } from "./cellFace";

/** One cell of the weapon shop or the bag. */
export class ShopItem extends Component {
  static {
    register(ShopItem, "ShopItem");
  }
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
    event.add(event.events.clickShopItem, this, this.select);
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
    const isBag = GameManager.shopManager.curPage === ShopPage.Bag;
    const face = cellFace(cell, isBag);
    this.select(-1);
    if (!face) return;
    const { head, info } = this;
    write(info.get("lbl_name"), face.name);
    write(info.get("lbl_desInfo"), face.des);
    write(info.get("hurt/lbl_hit"), face.damage);
    info.get("hurt").active = face.damage !== undefined;
    // Without a damage there is room for more words.
    info.get("lbl_desInfo").y = face.damage === undefined ? 2 : -11;
    info.get("lbl_Lv").active = false;
    this.showPrice(face.amount, face.currency, isBag);
    head.get("lbl_isOwn").active = Boolean(face.isOwned);
    head.get("lock").active = cell.buyCount !== -1 && cell.buyCount <= 0;
    this.LoadImage(head.get("img"), face.image);
  }

  private showPrice(amount: string | undefined, currency: string | undefined, isBag: boolean): void {
    const { head } = this;
    const hue = !isBag && currency ? "yellow" : "blue";
    head.get("bar").need(Sprite).picture = kit(`btn-${hue}-s-normal`);
    const money = head.get("lbl_money");
    write(money, amount);
    const label = money.need(Label);
    label.outline = { color: hues[hue].deep, width: 2.5 };
    const sign = head.get("buyType");
    sign.active = Boolean(currency);
    sign.x = amount === undefined ? 0 : -88;
    if (currency) this.LoadImage(sign, currency);
  }
}

/** A label without a text is hidden. */
function write(node: SceneNode, text?: string): void {
  node.active = text !== undefined;
  if (text !== undefined) node.need(Label).string = text;
}
