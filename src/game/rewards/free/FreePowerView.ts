/*
 * Offers stamina for a video through FreeView and sells it for shells or gold on the terms in
 * getPowerByShell. isSold decides whether the buy button is there, isWithinLimit whether it can be
 * pressed, and bargain what it costs. showPowerGet draws all this, and clickBuy tests it again
 * before it charges. When the view was opened with true as its first datum, closing it without a
 * video reward leads to an advertisement.
 */
import { Button, Label, register } from "@/engine";
import { showAdBetween } from "@/game/lobby/betweenScreens";
import { canPay, PayBy } from "@/game/services/charge";
import { GameManager } from "@/game/services/GameManager";
import { PROPTYPE } from "@/game/services/gameData";
import { stageTag } from "@/game/services/stageTag";
import { tellFull } from "@/game/services/tellFull";
import { vq } from "@/vq/scripts/vq";
import { wsconf } from "@/vq/scripts/wsconf";
import { FreeView } from "./FreeView";
import { freeOffers } from "./freeOffers";

const NO_LIMIT = -1;

/** Free stamina, which can also be bought here. */
export class FreePowerView extends FreeView {
  static {
    register(FreePowerView, "FreePowerView");
  }
  protected readonly offer = freeOffers.power;
  /** False while a stage could not start for want of stamina and no video has brought any. */
  private isGetPower = true;

  protected override onInit(): void {
    super.onInit();
    this.onClick(this.buttons.get("btn_buy"), this.clickBuy);
  }

  private get isAtStageStart(): boolean {
    return this._data[0] === true;
  }

  protected override onShow(): void {
    this.isGetPower = !this.isAtStageStart;
    super.onShow();
    // Comes before showPowerGet, which reads buyPowerTimes for the limit and the price.
    GameManager.userManager.cleanPowerTimes();
    this.showPowerGet();
  }

  protected override gainProp(): void {
    super.gainProp();
    if (!this.isAtStageStart) return;
    this.isGetPower = true;
    GameManager.variableManager.noInterstitialAd = true;
  }

  // ---- buying

  private get isSold(): boolean {
    const { open, buyType, buyLimit } = wsconf().getPowerByShell;
    // clickBuy relies on the currency test here: whatever is not shells is charged as gold.
    return open === 1 && (buyType === PayBy.SHELLS || buyType === PayBy.GOLD) && buyLimit !== 0;
  }

  private get isWithinLimit(): boolean {
    const { buyLimit } = wsconf().getPowerByShell;
    // A limit of 3 allows a purchase while buyPowerTimes is 0, 1 or 2.
    return buyLimit === NO_LIMIT || buyLimit > GameManager.userManager.UserDaily.buyPowerTimes;
  }

  /** Lists go by the purchases since the screen was opened; their last entries hold on. */
  private get bargain(): { price: number; stamina: number } {
    const { payCount, getCount } = wsconf().getPowerByShell;
    const { buyPowerTimes } = GameManager.userManager.UserDaily;
    // With the list 10, 20, 30 and four purchases the entry is 30. An entry of 0 counts as absent
    // too and gives the last one.
    const entry = (list: number[]) => list[buyPowerTimes] || list[list.length - 1];
    return { price: entry(payCount), stamina: entry(getCount) };
  }

  showPowerGet(): void {
    const buy = this.buttons.get("btn_buy");
    buy.active = this.isSold;
    this.frame.get("limitTip").active = this.isSold && !this.isWithinLimit;
    if (!this.isSold) return;
    const { price, stamina } = this.bargain;
    buy.need(Button).interactable = this.isWithinLimit;
    this.LoadImage(
      buy.get("powerGetImg"),
      GameManager.propManager.propImgPath(wsconf().getPowerByShell.buyType),
    );
    buy.get("lbl_get").need(Label).string = String(price);
    buy.get("tipFrame/lbl_count").need(Label).string = `+${stamina}`;
  }

  clickBuy(): void {
    if (!this.isSold || !this.isWithinLimit || this.isLeaving || tellFull(PROPTYPE.POWER)) return;
    const { userManager } = GameManager;
    // Price and stamina are read once, before anything is paid, so that the charge and the gain
    // belong to the same entry. The terms of the next purchase are drawn only after this one is
    // recorded.
    const { price, stamina } = this.bargain;
    const { buyType } = wsconf().getPowerByShell;
    if (!canPay(buyType, price, "buyPower")) return;
    if (buyType === PayBy.SHELLS) userManager.fixShell(-price, "source", "buy stamina");
    else userManager.fixGold(-price);
    vq.ui.UImodel.showToast("购买成功");
    userManager.fixPower(stamina);
    userManager.buyPowerByShell();
    this.showPowerGet();
  }

  // ---- leaving

  override closeView(): void {
    // Tested before the base class closes the view. The isLeaving check keeps a second tap from
    // asking for another advertisement.
    if (!this.isLeaving && this.isAtStageStart && !this.isGetPower)
      showAdBetween("addPower", stageTag("addPower"), () => {});
    super.closeView();
  }
}
