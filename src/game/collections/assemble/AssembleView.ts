/*
 * Ties the workshop's parts together: it finds the nodes of the prefab, routes touches to
 * ClawPlacing and bus events to redraws, and decides what happens on arrival and on leaving.
 * ClawPlacing handles the dragging and reports back through two callbacks, one for a changed ring
 * and one for a touched cell that holds no tentacle. Changes to the octopus end in initShow, which
 * redraws it from the stored data. Opening runs through onShow and then onAniEnd; leaving runs
 * from checkCloseAd, with or without an ad, to closeView, and onClose gives the pooled tentacles
 * back.
 */
import { Button, Label, type NodeTouchEvent, register, type SceneNode, tween } from "@/engine";
import { isAdDue, showAdBetween } from "@/game/lobby/betweenScreens";
import { keepOffMenu } from "@/game/lobby/buttons/keepOffMenu";
import { GameManager } from "@/game/services/GameManager";
import { COSTUME_STAGE, PROPTYPE } from "@/game/services/gameData";
import type { ShopCell } from "@/game/services/records/UserWelfare";
import { stageTag } from "@/game/services/stageTag";
import { VorrelAuthorizeButton } from "@/platform/VorrelAuthorizeButton";
import { Native_Index } from "@/vq/scripts/nativeAds";
import { type NativeAdPlacement, UIView } from "@/vq/scripts/UIView";
import { vq } from "@/vq/scripts/vq";
import { ShopPage } from "../managers/ShopManager";
import { OctopusHeadSp } from "../preview/OctopusHeadSp";
import { paintPrice } from "../shop/paintPrice";
import { Shop } from "../shop/Shop";
import { ClawPlacing } from "./ClawPlacing";
import { ClawRing } from "./ClawRing";
import { isCanAdd, plainClawPrice } from "./clawTrade";
import { GoldAni } from "./GoldAni";
import { buyArmor, getArmorSkill } from "./helmets";
import { PetYard } from "./PetYard";
import { selectPet } from "./selectPet";
import { TempClawComp } from "./TempClawComp";
import { type ClawOffer, currentOffer, offersFor } from "./tempClaws";

const MUSIC = 7;
/** Where the loan's card waits, in the place of a fourth cell, and where when that is taken. */
const CARD_PLACE = { x: 432, y: -66 };
const CARD_ASIDE = { x: -78, y: 273 };
const CELLS_BESIDE_CARD = 3;

/**
 * Adds this view's opening arguments to the shared type. The one argument is optional, and so is
 * its callback, hence the two question marks where onAniEnd calls it.
 */
declare module "@/vq/scripts/ViewConfig" {
  interface ViewData {
    assemble: [arrival?: { showIns?: () => void }];
  }
}

/** The workshop: the octopus with its tentacles, the weapon shop, and the way into the next stage. */
export class AssembleView extends UIView<"assemble"> {
  static {
    register(AssembleView, "AssembleView");
  }
  override nativeExports: NativeAdPlacement[] = [
    {
      x: 0,
      y: 0,
      type: Native_Index.Native_Shop,
      prefabPath: "prefab/ad/shopNative",
      nodePath: ["view", "shop", "shopContent"],
      needSafe: false,
      delay: 100,
    },
  ];
  /** Something changed that the rankings count. */
  needUploadRank = false;
  /**
   * Lets the return button work once per showing. Without it a second click during the ad would
   * track and close again; onShow clears it.
   */
  private hasLeft = false;
  private room!: SceneNode;
  private ring!: ClawRing;
  private shop!: Shop;
  private placing!: ClawPlacing;
  private btn_AddTentacle!: SceneNode;
  private btn_getTempClaw!: SceneNode;
  private btn_return!: SceneNode;
  private btn_addColorSign!: SceneNode;

  /**
   * The order matters: ClawPlacing needs the ring and the shop, and listenToTouches hands out
   * methods of placing, so it has to exist by then.
   */
  protected override onInit(): void {
    const { view } = this;
    this.room = view.get("culturn_room");
    this.ring = this.room.need(ClawRing);
    this.shop = view.get("shop").need(Shop);
    this.btn_AddTentacle = this.room.get("btn_AddTentacle");
    this.btn_getTempClaw = view.get("btn_getTempClaw");
    this.btn_return = view.get("btn_return");
    this.btn_addColorSign = view.get("btn_addColorSign");
    view.get("btn_systemMsg").active = false;
    this.placing = new ClawPlacing({
      ring: this.ring,
      shop: this.shop,
      preview: view.get("addSelect"),
      // ClawPlacing calls this before it hides the places and cheers, so both already work on the
      // redrawn ring.
      changed: () => {
        this.needUploadRank = true;
        this.initShow();
      },
      touchedItem: (cell, index) => this.touchItem(cell, index),
    });
    this.listenToTouches();
    this.listenToBus();
    this.btn_addColorSign
      .need(VorrelAuthorizeButton)
      .init(() => this.addColorSign(), vq.ui.views.assemble, null, false, true);
  }

  /**
   * The cells share one listener on their container, and ClawPlacing works out from the touch
   * which cell is meant. A cancelled touch takes the same path as a lifted finger, so a drag that
   * is cut short still puts its preview away.
   */
  private listenToTouches(): void {
    const { placing } = this;
    const cells = this.shop.node.get("shopContent");
    const add = this.btn_AddTentacle;
    cells.on("touch-start", placing.selectStart, placing);
    cells.on("touch-move", placing.selectMove, placing);
    add.on("touch-start", placing.addStart, placing);
    add.on("touch-move", placing.addMove, placing);
    for (const end of ["touch-end", "touch-cancel"]) {
      cells.on(end, placing.selectEnd, placing);
      add.on(end, (touch: NodeTouchEvent) => {
        placing.addEnd(touch);
        // It would count as a touch beside the ring.
        if (isCanAdd()) touch.stopPropagation();
      });
    }
    this.room.get("trenchBg").on("touch-end", placing.clickTrench, placing);
    // Touches that began in the shop or on the ring can arrive here as well; cancelPitchOn checks
    // for both and leaves the pick alone.
    this.view.on("touch-end", placing.cancelPitchOn, placing);
    this.btn_return.on("click", this.checkCloseAd, this);
  }

  private listenToBus(): void {
    const { event } = vq;
    const { events } = event;
    const { ring } = this;
    // A new page can have another number of cells, and the card's place depends on that number, so
    // it is placed again.
    event.add(events.RefreshShopPage, this, () => {
      ring.hidePlaces();
      this.showTempClaw();
    });
    // Gold changes no tentacle, so only the add button is repainted.
    event.add(events.UPDATE_GOLD, this, this.updateTentaclePrice);
    event.add(events.refreshTentacle, this, this.initShow);
    // Put off to a later tick, so that the redraw does not run inside the event itself.
    event.add(events.RefreshWearSkin, this, () => this.scheduleOnce(() => this.initShow(), 0));
    event.add(events.refreshEquipPet, this, () => {
      this.needUploadRank = true;
    });
    event.add(events.UNLOCK_CLAW, this, this.clawAction);
    event.add(events.playTempClawAni, this, (stageId: number) => {
      const offer = offersFor(stageId).at(-1);
      if (offer) this.showCard(offer);
    });
    // The borrowed tentacle now belongs on the ring, which has to be drawn with it.
    event.add(events.getTempClaw, this, () => {
      this.btn_getTempClaw.active = false;
      this.initShow();
    });
    event.add(events.addGoldAni, this, (gold: number, multiplier: number) => {
      this.view.get("goldAni").need(GoldAni).addGoldAni(gold, multiplier);
    });
    event.add(events.showClawGift, this, this.checkAfterShowGift);
    event.add(events.UPDATE_VIEW, this, this.placeGameClub);
  }

  /**
   * The last visit may have left a pick or a preview behind, so placing is reset before anything
   * is drawn.
   */
  protected override onShow(): void {
    GameManager.skinManager.checkSkinsWearStatus();
    this.hasLeft = false;
    this.placing.reset();
    this.showTempClaw();
    this.initShow();
    this.placeForHost();
    this.btn_addColorSign.active = this.isColorSignOffered;
    vq.ui.closeUI(vq.ui.views.storeView);
  }

  /**
   * These steps wait for the opening animation. The lesson comes first, and music plays only once
   * it has been finished. The skin tip's id is set to 0 before the dialog opens, so the same tip
   * does not come up on the next visit.
   */
  protected override onAniEnd(): void {
    this.teach();
    if (this.isTaught) GameManager.AudioMgr.playBGM(MUSIC);
    this._data[0]?.showIns?.();
    const { variableManager } = GameManager;
    const skinId = variableManager.againSkinTipId;
    if (skinId) {
      variableManager.againSkinTipId = 0;
      vq.ui.open(vq.ui.views.againGetSkinTip, skinId);
    }
    this.checkAfterShowGift();
  }

  private get isTaught(): boolean {
    return GameManager.guideManager.isFinish("guideAssemble");
  }

  /**
   * Starts one lesson at most. The costume lesson has to wait until the workshop's own is
   * finished, the box lesson is done and the player is past COSTUME_STAGE.
   */
  private teach(): void {
    const { guideManager, userManager } = GameManager;
    const [chapter, stage] = userManager.UserLevel.curSectionData;
    if (!this.isTaught) guideManager.runGuid("guideAssemble");
    else if (
      !guideManager.isFinish("guideOpenSkin") &&
      guideManager.isFinish("guideOpenSkinBox") &&
      chapter >= 1 &&
      stage > COSTUME_STAGE
    ) {
      guideManager.runGuid("guideOpenSkin");
    }
  }

  private checkAfterShowGift(): void {
    GameManager.variableManager.isShowDragonClaw = false;
  }

  // The octopus

  initShow(): void {
    // Drawing also renews ring.angles, which the next purchase is placed by, so this has to follow
    // each change of the tentacles.
    this.ring.draw();
    this.setHeadAni();
    this.updateTentaclePrice();
    this.view.get("armorCount/lbl_armor").need(Label).string = String(getArmorSkill());
  }

  private setHeadAni(): void {
    this.room.get("octopusPart/octopusHead").need(OctopusHeadSp).setHead();
  }

  /**
   * An undefined price means that no further tentacle can be bought, and the full notice replaces
   * the price. With a price of 50 and 30 coins, paintPrice gets false; without a price the 0 keeps
   * the hidden label from being painted as too dear.
   */
  private updateTentaclePrice(): void {
    const price = plainClawPrice();
    const button = this.btn_AddTentacle;
    const money = button.get("lbl_money");
    button.need(Button).interactable = isCanAdd();
    const isFull = price === undefined;
    for (const name of ["lbl_money", "img_goldIcon", "lbl_name", "plus"]) button.get(name).active = !isFull;
    button.get("isFullTip").active = isFull;
    money.need(Label).string = String(price ?? "");
    paintPrice(money, (price ?? 0) <= GameManager.userManager.UserData.coin);
  }

  /**
   * Tentacle cells do not get here, since ClawPlacing keeps them for dragging. Other kinds without
   * a branch are ignored.
   */
  private touchItem(cell: ShopCell, index: number): void {
    if (cell.type === PROPTYPE.HELMET) {
      buyArmor(cell, () => {
        this.initShow();
        vq.event.trigger(vq.event.events.RefreshShopPage);
      });
    } else if (cell.type === PROPTYPE.PET) {
      // The animation starts from the touched cell before the page is refreshed, while index still
      // fits what is shown.
      selectPet(cell.id, () => {
        const yard = this.room.get("petPoolNode").need(PetYard);
        yard.selectPetAni(this.view.get("curPets"), cell.id, this.shop.nodeAt(index));
        // The one that gave way may lie in the bag now.
        vq.event.trigger(vq.event.events.RefreshShopPage);
      });
    } else if (cell.type === PROPTYPE.GAMEBOX) {
      vq.ui.open(vq.ui.views.openGameBox, cell.id);
    }
  }

  /** A tentacle that was unlocked flies into its cell. */
  private clawAction(clawId: number): void {
    // If the tentacle has no cell on the current page, findIndex gives -1 and nothing flies.
    const { shopManager, resManager } = GameManager;
    const index = shopManager.getCurPageInfo().findIndex(({ id }) => id === clawId);
    const row = shopManager.clawConf.get(clawId);
    const pool = resManager.effectPool.getPool("singleImg");
    if (index < 0 || !row || !pool) return;
    // Pooled nodes keep their last state: an earlier flight ended at scale 0.25 in some cell.
    // Place, scale and angle are therefore set before the tween, and the node goes back to the
    // pool on landing.
    const flyer = pool.get();
    this.view.addChild(flyer);
    flyer.setPosition(0, 0);
    flyer.scale = 1;
    flyer.angle = 90;
    this.LoadImage(flyer, `texture/ClawImg/award_${row.res}`);
    // The cell lies deeper in the tree than the flyer, so its world position is converted to the
    // view's coordinates.
    const goal = this.view.toLocal(this.shop.nodeAt(index).get("head").worldPosition);
    tween(flyer)
      .to(0.8, { ...goal, scale: 0.25, angle: 0 })
      .call(() => pool.put(flyer))
      .start();
  }

  // The tentacle on loan

  private showTempClaw(): void {
    // Switched off first, so the card stays away when there is no offer or the bag is open.
    this.btn_getTempClaw.active = false;
    const offer = currentOffer();
    if (offer && GameManager.shopManager.curPage !== ShopPage.Bag) this.showCard(offer);
  }

  /**
   * With three cells the fourth place is free and the card goes to 432, -66; with four it moves
   * aside to -78, 273.
   */
  private showCard({ clawId, level }: ClawOffer): void {
    const card = this.btn_getTempClaw;
    const isFree = GameManager.shopManager.getCurPageInfo().length <= CELLS_BESIDE_CARD;
    Object.assign(card, isFree ? CARD_PLACE : CARD_ASIDE);
    card.active = true;
    card.need(TempClawComp).initShow(clawId, level);
  }

  // Hosts

  private placeForHost(): void {
    // An absolute height, so showing the screen again does not shift the shop further.
    if (vq.adMgr.isQQ) this.shop.node.y = 70;
    keepOffMenu(this.btn_return, { counters: this.view.get("topNode") });
  }

  /**
   * The host is asked last, and only if it is QQ, the lesson is finished and the sign has not been
   * added yet.
   */
  private get isColorSignOffered(): boolean {
    const { variableManager, ws } = GameManager;
    const isWanted = this.isTaught && !variableManager.isAddColorSign && ws.wsconf.showColorSign;
    return vq.adMgr.isQQ && isWanted && vq.adMgr.showColorSign();
  }

  /**
   * A refusal leaves the button for another try; success is remembered, so onShow does not offer
   * it again.
   */
  private addColorSign(): void {
    vq.adMgr.addRecentColorSign((isAdded: boolean) => {
      if (!isAdded) return;
      this.btn_addColorSign.active = false;
      GameManager.variableManager.isAddColorSign = true;
    });
  }

  /**
   * Receives the name of the view on top. The button is shown only while that is this view and the
   * lesson is over.
   */
  private placeGameClub(top: string): void {
    if (top !== this.name || !this.isTaught) {
      vq.adMgr.hideOtherGameClub();
      return;
    }
    const button = this.view.get("btn_recWelfare");
    this.scheduleOnce(() => vq.adMgr.showOtherGameClub(button), 0.5);
  }

  // Leaving

  private checkCloseAd(): void {
    if (this.hasLeft) return;
    this.hasLeft = true;
    const { customManager, ws } = GameManager;
    vq.adMgr.trackApp("homepage", { levelId: customManager.curLevelId });
    if (isAdDue(ws.wsconf.toHomeAdTime)) showAdBetween("shop", stageTag("shop"), () => this.closeView());
    else this.closeView();
  }

  /**
   * Home is opened before this view closes, and only if it is not showing already. The rankings
   * are updated only if something they count has changed.
   */
  private closeView(): void {
    const { AudioMgr } = GameManager;
    const { ui, event } = vq;
    if (this.needUploadRank) event.trigger(event.events.UPDATE_RANK);
    AudioMgr.addClickEffect();
    AudioMgr.stopBGM();
    if (!ui.isShowing(ui.views.home)) ui.openUI(ui.views.home);
    this.CloseView();
  }

  /**
   * This empties the ring's list of arms, so the next draw counts as an opening and the tentacles
   * shoot out one after another again.
   */
  protected override onClose(): void {
    this.ring.release();
  }
}
