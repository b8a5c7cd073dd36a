/*
 * Fills a store cell from one row of the charge table and sells its gold or shells. `init` draws
 * the row and works out the bonus, and buyCall chooses the way to pay by buyType. Each way takes a
 * closure from `delivery` and runs it only once the payment has succeeded. That closure grants the
 * goods and counts the purchase, so a new way to pay should go through it as well.
 */
import { Button, Label, register, Sprite } from "@/engine";
import { charge, PayBy } from "@/game/services/charge";
import { fixCurrency } from "@/game/services/fixCurrency";
import { GameManager } from "@/game/services/GameManager";
import { PROPTYPE } from "@/game/services/gameData";
import type { ChargeShopRow } from "@/game/services/rows/shopRows";
import { onItsDay } from "@/game/services/sameDay";
import { stageTag } from "@/game/services/stageTag";
import { tellFull } from "@/game/services/tellFull";
import { type ButtonHue, kit, paintButton } from "@/ui";
import { Component } from "@/vq/scripts/Component";
import { joined } from "@/vq/scripts/helpers/texts";
import { LanguageManager } from "@/vq/scripts/LanguageManager";
import { vq } from "@/vq/scripts/vq";
import { wsconf } from "@/vq/scripts/wsconf";
import { showMoney } from "../items/rewards";
import { videoSuffix } from "../videoSuffix";
import { bonusOf } from "./bonusOf";
import { MONEY, SHELLS, VIDEO } from "./buyTypes";

/**
 * The empty icon for money makes showResuIcon hide the sign. The tag becomes part of the reason
 * given when the goods are granted.
 */
const faces: Record<number, { hue: ButtonHue; icon: string; tag: string }> = {
  [VIDEO]: { hue: "purple", icon: "res/texture/gameResultUI/img_video", tag: "ad" },
  [MONEY]: { hue: "green", icon: "", tag: "pay" },
  [SHELLS]: { hue: "yellow", icon: "res/texture/gameResultUI/icon_shell", tag: "shell" },
};

/** Seconds in which a second tap is taken for the first. */
const ONE_TAP = 0.6;

const BESIDE_FLAG = -58;
/** By how much the goods grow from one row to the next that shares their picture. */
const GROWTH = 0.08;

/**
 * Ranks the row among those of its type with the same picture, in the order of getStoreConf: the
 * first gets 1, the second 1.08, the third 1.16.
 */
function growth({ id, type, icon }: ChargeShopRow): number {
  const alike = GameManager.storeMgr.getStoreConf(type).filter((row) => row.icon === icon);
  return 1 + GROWTH * alike.findIndex((row) => row.id === id);
}

/** Gold or shells for a video, for money or for shells. */
export class StoreItem extends Component {
  static {
    register(StoreItem, "StoreItem");
  }
  storeData!: ChargeShopRow;
  /** What the next purchase for money brings on top. */
  extraCount = 0;
  private isPressed = false;

  protected override onAwake(): void {
    this.onClick(this.node.get("buyBtn"), this.buyCall);
  }

  private get isGold(): boolean {
    return this.storeData.type === 1;
  }

  /** "coin" or "shell", as in the names of events. */
  private get goods(): string {
    return this.isGold ? "coin" : "shell";
  }

  /** Without the bonus. */
  private get amount(): number {
    const { buyType, type, reward } = this.storeData;
    // For a video the count comes from the configuration and not from the row: type 1 reads entry
    // 0, type 2 entry 1.
    return buyType === VIDEO ? wsconf().propCount[type - 1]! : reward.count;
  }

  init(row: ChargeShopRow, index: number): void {
    this.storeData = row;
    const { node, isGold } = this;
    const { buyType, price, type, id, isDouble, icon, extraRewards } = row;
    const { storeMgr } = GameManager;
    // In a video row `price` is the number of times it may be taken in a day. With a price of 3 it
    // is open after two videos and closed after the third; other rows are open at any time.
    const isOpen = buyType !== VIDEO || storeMgr.videoBuyTimes(type, id) < price;
    this.extraCount = bonusOf(row);

    node.get("lbl_count").need(Label).string = `x${this.amount}`;
    // The colour goes by place in the list: cells 0 and 1 are rare, 2 and 3 epic, the rest legend.
    node.get("tile").need(Sprite).picture = kit(`tile-${index < 2 ? "rare" : index < 4 ? "epic" : "legend"}`);
    this.LoadImage(node.get("img_icon"), `texture/store/${icon}`);
    const extra = node.get("lbl_extra");
    const text = (key: string) => LanguageManager.instance.getText(key);
    const bonus = joined(String(this.extraCount), text(isGold ? "金币" : "贝壳"));
    extra.need(Label).string = text("额外赠送") + bonus;
    const flag = node.get("doubleFlag");
    // buyTimes counts purchases for money only, so the flag goes away after the first of them.
    flag.active = isDouble === 0 && storeMgr.buyTimes(type, id) === 0;
    // The flag tells the first bonus, and the goods stand beside it; later ones are written below them.
    extra.active = Boolean(extraRewards?.length) && !flag.active;
    const goods = node.get("img_icon");
    goods.x = flag.active ? BESIDE_FLAG : 0;
    // The goods shrink to make room for the line below them. The second row of a picture with that
    // line gets 0.8 * 1.08 = 0.864.
    goods.scale = (extra.active ? 0.8 : 0.92) * growth(row);
    flag.get("lbl_double").need(Label).string = `+${this.amount}`;

    const face = node.get("buyBtn/Background");
    const { hue } = faces[buyType]!;
    paintButton(face, hue, { textName: "info/lbl_price" });
    this.showResuIcon(buyType, isOpen);
    const tag = buyType === MONEY ? `${vq.adMgr.isGOOGLE ? "$" : "￥"}${price}` : String(price);
    const label = face.get("info/lbl_price").need(Label);
    label.string = buyType !== VIDEO ? tag : isOpen ? "免费领取" : "明天再来";
    node.get("buyBtn").need(Button).interactable = isOpen;
  }

  /** The sign beside the price. */
  showResuIcon(buyType: number, isOpen = true): void {
    const sign = this.node.get("buyBtn/Background/info/img_video");
    const { icon } = faces[buyType]!;
    // The sign is also hidden once a video row is used up, when the label tells the player to come
    // back tomorrow.
    sign.active = Boolean(icon) && isOpen;
    sign.need(Sprite).picture = icon;
  }

  buyCall(): void {
    if (this.isPressed) return;
    this.isPressed = true;
    // The lock opens by time and not by the result of the payment, so it covers quick double taps
    // and nothing longer.
    this.scheduleOnce(() => {
      this.isPressed = false;
    }, ONE_TAP);
    const { buyType, reward } = this.storeData;
    // Asked before any way to pay begins, so a true answer costs the player nothing.
    if (tellFull(reward.type)) return;
    if (buyType === VIDEO) this.watch();
    else if (buyType === MONEY) this.payMoney();
    else this.payShells();
  }

  private watch(): void {
    const { goods, isGold } = this;
    const { adMgr } = vq;
    // Taken before the video starts, so the row on show at the tap is the one that is granted.
    const receive = this.delivery();
    const done = onItsDay(() => {
      adMgr.dotSendEvent(`get_${goods}Ad`);
      receive();
    });
    adMgr.dotSendEvent(`click_${goods}Ad`);
    adMgr.playRewardVideo(isGold ? "storeCoin" : "storeShell", videoSuffix(), done);
  }

  private payMoney(): void {
    const { goods, isGold, storeData, amount, extraCount } = this;
    const { id, price, name } = storeData;
    const receive = this.delivery();
    vq.adMgr.dotSendEvent(`click_${goods}${price}`);
    // The order name carries the full count: an amount of 60 with a bonus of 6 gives "&66" after
    // the row's name, then the currency.
    const order = `${name}&${amount + extraCount}${isGold ? "金币" : "贝壳"}`;
    const done = () => {
      receive();
      vq.adMgr.dotSendEvent(`get_${goods}${price}`);
    };
    GameManager.shopManager.pay({ id, price, name: order }, done);
  }

  private payShells(): void {
    const { id, price } = this.storeData;
    vq.adMgr.trackApp("buyCoin", { click: id });
    // Nothing is delivered unless the shells could be taken.
    if (!charge(PayBy.SHELLS, price, stageTag("buyCoin"), "buyCoin")) return;
    vq.adMgr.trackApp("buyCoin", { success: id });
    // The first call fixes the goods and the second grants them at once, since shells need no
    // waiting.
    this.delivery()();
  }

  /** Grants what the row shows now, even if it shows another one by the time that it is paid. */
  private delivery(): () => void {
    const { isGold, storeData, amount, extraCount } = this;
    const { type, id, buyType } = storeData;
    // Summed now, because extraCount changes when init runs again: 100 with a bonus of 20 stays
    // 120.
    const count = amount + extraCount;
    return () => {
      const reason = stageTag(`storeShell_${faces[buyType]!.tag}`);
      fixCurrency(isGold ? PROPTYPE.GOLD : PROPTYPE.SHELL, count, "other", reason);
      // For a video or money this also triggers the event on which StoreView redraws its list, so
      // the cell may be filled anew before the next line runs. A purchase for shells isn't
      // counted.
      GameManager.storeMgr.changeBuyState(type, id, buyType);
      showMoney({ [isGold ? "goldCount" : "shellCount"]: count });
    };
  }
}
