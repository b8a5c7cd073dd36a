/*
 * Runs the costume screen, where skins are chosen, made, worn and raised in level. Taps in the
 * grid and changes elsewhere arrive as events; they set curSelectData or leave it, and
 * refreshPropInfo then redraws everything from that one row. The buttons act on the same row and
 * report back through events, which the cells of the grid and the mirror hear too. On leaving, an
 * ad may come first; then closeView reports the rank if something changed and opens the screen to
 * return to.
 */
import { Label, register, type SceneNode, tween } from "@/engine";
import { isAdDue, showAdBetween } from "@/game/lobby/betweenScreens";
import { BtnGift } from "@/game/lobby/buttons/BtnGift";
import { keepOffMenu } from "@/game/lobby/buttons/keepOffMenu";
import { GameManager } from "@/game/services/GameManager";
import { COSTUME_STAGE, PROPTYPE, SkinNeed } from "@/game/services/gameData";
import type { PropRow } from "@/game/services/rows/shopRows";
import { UIView } from "@/vq/scripts/UIView";
import { vq } from "@/vq/scripts/vq";
import { arrangements } from "./arrangements";
import { ModelCulturn } from "./ModelCulturn";
import { ModelShop } from "./ModelShop";
import { SkinInfo } from "./SkinInfo";
import { type SkinButton, skinPanel } from "./skinPanel";
import { upgradeSkin } from "./upgradeSkin";
import { watchForSkin } from "./watchForSkin";

/** What is told about a chosen skin. */
const DETAILS = ["skinSkill", "skinInfo", "btnBox"];
/**
 * Means that no head skin is worn; setHeadAni of the mirror shows the plain octopus for it.
 */
const PLAIN_HEAD = -1;
/** The grid's page of head skins. */
const HEADS = 0;
/** The kind of skins that the first page shows. */
const HEAD_SKINS = 1;
/** Which need leads to which event's screen. */
const EVENT_SCREENS = {
  [SkinNeed.SUPER_MODE]: "superModel",
  [SkinNeed.DRAGON_BOAT]: "dragonBoat",
  [SkinNeed.PHARAOH]: "pharaoh",
} as const;

declare module "@/vq/scripts/ViewConfig" {
  interface ViewData {
    /**
     * Without a page name the way back leads home.
     */
    modelClothes: [from?: { pageName: string }];
  }
}

/** The costumes: look at skins, earn them, wear them and raise their levels. */
export class ModelClothesView extends UIView<"modelClothes"> {
  static {
    register(ModelClothesView, "ModelClothesView");
  }
  /**
   * Null while nothing is chosen; the buttons then do nothing.
   */
  curSelectData: PropRow | null = null;
  /**
   * Set by wearing, taking off and raising a level, and read once in closeView, so many changes
   * cause a single rank update.
   */
  needUploadRank = false;
  /**
   * The arrangement shown last, kept so that the details fade in on a change of arrangement and
   * not at each refresh.
   */
  private arrangement: keyof typeof arrangements = "browse";
  /** The screen to return to. */
  private pageName = "";
  /**
   * True once leaving has begun. It stops the skin buttons and a second tap on the return button
   * while an ad is still on.
   */
  private hasLeft = false;
  private shop!: ModelShop;
  private culturn!: ModelCulturn;
  private info!: SkinInfo;
  private buttons!: SceneNode;

  protected override onInit(): void {
    const { view } = this;
    this.shop = view.get("modelShop").need(ModelShop);
    this.culturn = view.get("modelCulturn").need(ModelCulturn);
    this.info = view.get("skinInfo").need(SkinInfo);
    this.buttons = view.get("btnBox");
    // The Record type demands an action for each SkinButton, so a new button name without one does
    // not compile.
    const actions: Record<SkinButton, (row: PropRow) => void> = {
      btn_compound: this.clickCompount,
      btn_wear: (row) => this.wear(row, true),
      btn_unfix: (row) => this.wear(row, false),
      btn_seeVideo: this.clickSeeVideo,
      btn_superModel: this.openSuperModel,
      btn_openGet: () => vq.ui.openUI(vq.ui.views.getHeadSkin),
      btn_upSkin: this.upSkinLevel,
    };
    for (const [name, action] of Object.entries(actions)) {
      this.onClick(this.buttons.get(name), () => {
        // The methods are stored unbound, so call has to give them this screen as their this.
        if (this.curSelectData && !this.hasLeft) action.call(this, this.curSelectData);
      });
    }
    this.onClick(view.get("btn_return"), this.checkCloseAd, this, false);
    this.listen();
  }

  /**
   * The first two events carry a skin id and choose that skin. Changes of gold, shells or
   * universal shards keep the choice and just redraw it, since they may alter what can be paid.
   */
  private listen(): void {
    const { event } = vq;
    const { events } = event;
    for (const name of [events.modelClothShopInfo, events.RefreshSkinPropInfo])
      event.add(name, this, (id: number) => this.select(GameManager.propManager.getPropCfgById(id)));
    event.add(events.SwitchModelShopSign, this, () => this.select(null));
    for (const name of [events.UPDATE_GOLD, events.UPDATE_SHELL, events.UPDATE_POWERFULLDEBRIS])
      event.add(name, this, this.refreshPropInfo);
  }

  protected override onShow(): void {
    const { shopManager, skinManager, customManager, ws } = GameManager;
    this.pageName = this._data[0]?.pageName ?? vq.ui.views.home;
    this.needUploadRank = this.hasLeft = false;
    // Has to be set before select, because refreshPropInfo reads the page to pick the arrangement.
    shopManager.clothesSelectPage = HEADS;
    skinManager.checkSkinsWearStatus();
    this.select(null);
    vq.adMgr.dotSendEvent("showView_", { skinView: "1" });
    vq.adMgr.trackApp("EnterCostume", { id: `${customManager.curLevelId}_` });
    this.teach();
    keepOffMenu(this.view.get("btn_return"), { counters: this.view.get("topNode") });
    const { skinShowGiftId } = ws.wsconf;
    const gift = this.view.get("btn_gift");
    gift.active = GameManager.giftMgr.isForSale(skinShowGiftId);
    if (gift.active) gift.need(BtnGift).setGiftId(skinShowGiftId);
  }

  /**
   * Starts the lesson on wearing a skin if the lesson on the skin box is finished, this one is
   * not, and the player has got past COSTUME_STAGE.
   */
  private teach(): void {
    const { guideManager, userManager, skinManager, customManager, variableManager, ws } = GameManager;
    const [chapter, stage] = userManager.UserLevel.curSectionData;
    if (guideManager.isFinish("guideUseSkin") || !guideManager.isFinish("guideOpenSkinBox")) return;
    if (chapter < 1 || stage <= COSTUME_STAGE) return;
    // Who left in mid-lesson may wear the skin already, or have used it up; the lesson could not end.
    const [first] = skinManager.getSkinConf(HEAD_SKINS)?.content ?? [];
    if (!first || !isWaiting(first.propId)) {
      guideManager.saveFinish("guideUseSkin");
      return;
    }
    guideManager.runGuid("guideUseSkin");
    // With curLittleLevel at 3 this reads levels[2].
    const before = customManager.getCustomConfByLevel()?.levels[customManager.curLittleLevel - 1];
    if (ws.wsconf.afterShowGift.some(({ level }) => level === before))
      variableManager.isShowDragonClaw = true;
  }

  // The chosen skin

  private select(row: PropRow | null): void {
    this.curSelectData = row;
    this.refreshPropInfo();
  }

  /**
   * Redraws the whole screen from curSelectData and keeps nothing from the row before, so it may
   * be called after any change of skins or money.
   */
  refreshPropInfo(): void {
    const row = this.curSelectData;
    const panel = skinPanel(row);
    // The page in the grid decides here, not the type of the row.
    const isHead = row !== null && GameManager.shopManager.clothesSelectPage === HEADS;
    this.arrange(isHead ? "skills" : row ? "claw" : "browse");
    this.view.get("skinSkill/skinSkillBgFrame").active = isHead;
    this.shop.changeContentSize(isHead ? 350 : 550, isHead ? 2 : 3, row?.id);
    this.info.show(row, panel);
    const { buttons } = this;
    // The child names in btnBox double as the names in panel.buttons; a button that is not in the
    // set is hidden.
    for (const button of buttons.children) button.active = panel.buttons.has(button.name as SkinButton);
    for (const name of ["btn_compound", "btn_upSkin"]) buttons.get(`${name}/redPoint`).active = panel.isReady;
    for (const name of ["btn_wear", "btn_unfix"]) {
      const trial = buttons.get(`${name}/trial`);
      trial.active = panel.trial !== "";
      trial.get("txt").need(Label).string = panel.trial;
    }
    const folder = "texture/modelClothes/";
    this.LoadImage(buttons.get("btn_wear/caption"), folder + panel.wearCaption);
    this.LoadImage(buttons.get("btn_superModel/caption"), folder + panel.goCaption);
  }

  /** Mirror and grid glide aside; what appears anew shines up where they have been. */
  private arrange(name: keyof typeof arrangements): void {
    // These two glide; the rest of the arrangement is put in place at once.
    const { modelCulturn, modelShop, ...appearing } = arrangements[name];
    for (const [path, place] of Object.entries({ modelCulturn, modelShop })) {
      const node = this.view.get(path);
      // Ends a glide that is still running, or two tweens would pull the node to different places.
      node.stopActions();
      tween(node).to(0.25, place, "quadOut").start();
    }
    for (const [path, place] of Object.entries(appearing)) Object.assign(this.view.get(path), place);
    // Compared before the field is updated below; the other way round nothing would ever fade in.
    if (name !== this.arrangement) for (const path of DETAILS) fadeIn(this.view.get(path));
    this.arrangement = name;
  }

  // Earning and raising

  private clickCompount({ id }: PropRow): void {
    const { craftGuideMgr } = GameManager;
    const useUniversal = this.info.isUsePowerful;
    // 1 means that the skin can be made; other results name what is short, as tellShort reads
    // them.
    const result = craftGuideMgr.isCanCraftGuide(id, useUniversal);
    vq.adMgr.dotSendEvent("craftSkin", { start: id });
    if (result !== 1) {
      this.tellShort(result);
      return;
    }
    craftGuideMgr.CraftGuideProp(id, useUniversal);
    this.refreshPropInfo();
    vq.adMgr.dotSendEvent("craftSkin", { success: id });
    vq.event.trigger(vq.event.events.RefreshBuySkin, id);
  }

  private upSkinLevel({ id }: PropRow): void {
    const result = upgradeSkin(id, this.info.isUsePowerful);
    if (result !== 1) {
      this.tellShort(result);
      return;
    }
    this.needUploadRank = true;
    // This screen listens to the event itself and chooses the row again, so the new level shows
    // without a direct refresh.
    vq.event.trigger(vq.event.events.RefreshSkinPropInfo, id);
  }

  /**
   * -1 is too little gold, -2 too few shells; any other result counts as missing shards and offers
   * some free.
   */
  private tellShort(result: number): void {
    const { ErrMgr } = GameManager;
    if (result === -1) ErrMgr.noGoldTip();
    else if (result === -2) ErrMgr.noShellTip("skin");
    else {
      vq.ui.UImodel.showToast("碎片不足");
      vq.ui.openUI(vq.ui.views.freePowerfulDebris);
    }
  }

  private clickSeeVideo({ id }: PropRow): void {
    watchForSkin(id, () => {
      // The video may end after this screen is gone.
      if (this.isValid) this.refreshPropInfo();
    });
  }

  /** To the event that gives the skin; from there the way leads home. */
  private openSuperModel({ id }: PropRow): void {
    const { views } = vq.ui;
    // Set before closeView, which opens this page if it is not showing yet.
    this.pageName = views.home;
    const needs = GameManager.craftGuideMgr.CradGuideConf.get(id)?.needs ?? [];
    for (const { type } of needs) {
      const screen = EVENT_SCREENS[type as keyof typeof EVENT_SCREENS];
      if (screen) vq.ui.openUI(views[screen]);
    }
    // A need of kind PACK keeps this screen open. An empty list of needs passes the test, so the
    // screen closes then.
    if (needs.every(({ type }) => type !== SkinNeed.PACK)) this.closeView();
  }

  // Wearing

  private wear({ id, type }: PropRow, isOn: boolean): void {
    const { skinManager } = GameManager;
    const { event } = vq;
    const { events } = event;
    // Putting on needs a skin that is owned or on trial; taking off is not checked.
    if (isOn && !canWear(id)) return;
    if (type === PROPTYPE.HEAD_SKIN) {
      skinManager.wearHeadSkinById(id, isOn);
      this.culturn.setHeadAni(isOn ? id : PLAIN_HEAD);
    } else {
      skinManager.wearClawSkinById(id, isOn);
      // The mirror learns of claws through these events, while heads are set on it directly above.
      if (isOn) event.trigger(events.modelClothShopInfo, id);
      else event.trigger(events.unWearClaw, 0);
    }
    if (isOn) this.culturn.celebrate();
    this.refreshPropInfo();
    this.needUploadRank = true;
    // Sent after skinManager has changed, because the cells and the mirror read the new state when
    // they hear it.
    event.trigger(events.RefreshWearSkin);
  }

  // Leaving

  private checkCloseAd(): void {
    if (this.hasLeft) return;
    const { customManager, ws } = GameManager;
    if (isAdDue(ws.wsconf.toHomeAdTime)) {
      // Set before the ad starts, so a second tap during it cannot start another or close twice.
      this.hasLeft = true;
      showAdBetween("custome", `modelCloth_${customManager.curLevelId}`, () => this.closeView());
    } else this.closeView();
  }

  private closeView(): void {
    const { ui, event } = vq;
    this.hasLeft = true;
    // closeView is also reached from openSuperModel without an ad, so the rank is reported here,
    // where both ways meet.
    if (this.needUploadRank) event.trigger(event.events.UPDATE_RANK);
    GameManager.AudioMgr.addClickEffect();
    if (!ui.isShowing(this.pageName)) ui.openUI(this.pageName);
    this.CloseView();
    event.trigger("closeSkinView");
  }
}

function fadeIn(node: SceneNode): void {
  node.stopActions();
  node.opacity = 0;
  // Ends after 0.12 + 0.18 = 0.30 seconds, just behind the 0.25 of the glide, so the details
  // appear while mirror and grid clear the place.
  tween(node).delay(0.12).to(0.18, { opacity: 255 }).start();
}

/**
 * A skin that is not owned but has times = 2 may be worn; at 0 it may not.
 */
const canWear = (id: number): boolean => {
  const { isOwn, times } = GameManager.skinManager.getSkin(id);
  return isOwn || times > 0;
};

const isWaiting = (id: number): boolean => canWear(id) && !GameManager.skinManager.getSkin(id).isWear;
