import { type Align, engine, register, type SceneNode } from "@/engine";
import { GameManager } from "@/game/services/GameManager";
import { SelectGameMode } from "@/game/services/gameData";
import { UPLOAD_INDEX } from "@/game/services/records/UPLOAD_INDEX";
import { VorrelAuthorizeButton } from "@/platform/VorrelAuthorizeButton";
import { UIView } from "@/vq/scripts/UIView";
import type { ViewConfig } from "@/vq/scripts/ViewConfig";
import { vq } from "@/vq/scripts/vq";
import { wsconf } from "@/vq/scripts/wsconf";
import { HostGifts } from "./HostGifts";
import { homeDots } from "./homeDots";
import { chooseHomeGift, showGifts } from "./homeGifts";
import { lotteries, showLottery } from "./homeLotteries";
import { canAddShortcut, homeOffers, homeSwitches } from "./homeSwitches";
import { showCostumeNews } from "./showCostumeNews";
import { TouchEnd } from "./TouchEnd";
import { WelfarePanel } from "./WelfarePanel";

/** Buttons that open a screen without any more. */
const SCREENS: Record<string, keyof ViewConfig> = {
  btn_role: "assemble",
  userInfo: "userInfo",
  btn_signIn: "signInView",
  btn_rotary: "rotaryView",
  btn_notice: "notice",
  btn_email: "emailView",
  btn_collectGift: "collectGift",
  btn_invite: "invite",
  btn_piggyRank: "piggyBank",
  btn_removeAd: "removeAdView",
  btn_redeemCode: "redeemCode",
  btn_superModel: "superModel",
  btn_dragonboat: "dragonBoat",
  btn_capsuleToys: "capsuleToys",
  btn_limitSignIn: "limitSignIn",
  btn_pharaoh: "pharaoh",
  btn_headSkin: "getHeadSkin",
};

/** How long the settings may take to arrive before the built-in ones count. */
const PATIENCE = 3;

/** The hub between battles. */
export class HomeView extends UIView {
  static {
    register(HomeView, "HomeView");
  }
  /** The settings have been applied to the buttons. */
  sysFinishFlag = false;
  private readonly gifts = new HostGifts();
  private readonly buttons = new Map<string, SceneNode>();
  private welfare!: WelfarePanel;

  protected override onInit(): void {
    this.view.walk((node) => {
      if (/^btn_|Btn$|^userInfo$/.test(node.name) && !this.buttons.has(node.name))
        this.buttons.set(node.name, node);
    });
    this.welfare = this.view.need(WelfarePanel);
    this.welfare.hasNews = homeDots.welfare;
    this.bindButtons();
    this.bindEvents();
    if (vq.isFringeScreen()) this.scheduleOnce(() => this.makeRoomForNotch(), 0.1);
    if (vq.adMgr.isWX && wsconf().showCollectGift) GameManager.variableManager.isFirstOpenHome = false;
    GameManager.userManager.synUserData(UPLOAD_INDEX.UPLOAD_INDEX_USERLEVEL, () => this.onSynchronised());
    this.scheduleOnce(() => {
      if (!this.sysFinishFlag) this.onSynchronised();
    }, PATIENCE);
  }

  private button(name: string): SceneNode {
    const node = this.buttons.get(name);
    if (!node) throw new Error(`The home screen has no button ${name}`);
    return node;
  }

  private bindButtons(): void {
    for (const [name, view] of Object.entries(SCREENS)) {
      this.press(name, () => vq.ui.openUI(vq.ui.views[view]), name !== "btn_rotary");
    }
    this.press("btn_startGame", this.clickStart);
    this.press("btn_superPet", this.openSuperPet);
    this.press("btn_moreGame", this.openMoreGames, false);
    this.press("serviceBtn", () => {
      vq.adMgr.openCustomerServiceConversation();
      vq.adMgr.dotSendEvent("click_", { customer: "1" });
    });
    this.press("feedbackBtn", () => vq.adMgr.dotSendEvent("click_", { feedback: "1" }));

    const { home } = vq.ui.views;
    this.authorised("btn_followDouyin").init(() => this.gifts.follow(), home);
    this.authorised("btn_rank").init(() => {
      GameManager.AudioMgr.addClickEffect();
      vq.ui.openUI(vq.ui.views.rankView);
    }, home);
    this.authorised("btn_addColorSign").init(() => this.addColorSign(), home, null, false, true);
    this.button("btn_addShortcut")
      .addComponent(TouchEnd)
      .init(() => {}, home);
  }

  private press(name: string, action: () => void, sound = true): void {
    this.onClick(
      this.button(name),
      () => {
        if (sound) GameManager.AudioMgr.addClickEffect();
        action.call(this);
      },
      this,
      false,
    );
  }

  private authorised(name: string): VorrelAuthorizeButton {
    return this.button(name).addComponent(VorrelAuthorizeButton);
  }

  private bindEvents(): void {
    const { event } = vq;
    const { events } = event;
    const listeners: [string, (...args: never[]) => void][] = [
      [events.Game_InGame, this.onBattle],
      [events.UPDATE_VIEW, this.onTopView],
      [events.UPDATE_USER_INFO, this.showAvatar],
      [events.CHANGE_SIGN_STATE, this.showSignInDot],
      [events.REFRESHEN_INVITE_PLAYER, this.showInviteDot],
      [events.COLLECTION_GIFT, () => this.gifts.checkCollection()],
      [events.UpdateSkinTip, this.showSkinTip],
      [events.ADD_SHORTCUT_RESULT, this.onShortcut],
      [events.onEnterForeground, () => this.gifts.onReturn()],
      [events.DragonBoatClaw, this.showLotteries],
      [events.CapsuleToysRoll, this.showLotteries],
      [events.LOAD_DRAGONBOAT_SUCCESS, this.showLotteries],
      [events.LOAD_CAPSTULE_SUCCESS, this.showLotteries],
      [events.PIGGY_RANK_REDPOINT, this.showPiggyDot],
      [events.buyPet, this.showOffers],
      [events.GET_WS_DATA_SUCCESS, this.checkBtnActive],
      [events.UPDATE_LIMIT_SIGNIN, this.showLimitSignIn],
    ];
    for (const [name, listener] of listeners) event.add(name, this, listener);
    engine.events.on("vqChangeLanguage", this.showLotteries, this);
  }

  protected override onClose(): void {
    engine.events.offTarget(this);
  }

  private makeRoomForNotch(): void {
    const column = this.view.get("leftBtnNode").need<Align>("Align");
    column.left = 80;
    column.update();
    const handle = this.button("btn_welfare");
    handle.width = 180;
    handle.get("welfareBg").width = 180;
    handle.need<Align>("Align").update();
  }

  // ---- each showing

  protected override onShow(): void {
    const { AudioMgr, shopManager, skinManager, userManager } = GameManager;
    const { adMgr } = vq;
    userManager.checkDay();
    this.LoadImage(this.button("btn_startGame").get("lbl_showMode"), "texture/homeUI/lbl_startGame");
    this.button("btn_notice").active = !adMgr.isGOOGLE;
    skinManager.checkSkinsWearStatus();
    AudioMgr.stopBGM();
    adMgr.dotSendEvent("showView_", { InToHome: "1" });
    if (userManager.isNewDayUser) adMgr.dotSendEvent("showView_", { NewInToHome: "1" });
    adMgr.vorrelTrack("showHomeView");
    this.showAvatar();
    this.showHostButtons();
    this.showOffers();
    if (!userManager.UserWelfare.weaponShop.length) shopManager.initShop();
    const info = this.button("userInfo").need<Align>("Align");
    info.left = adMgr.isKS ? 120 : 60;
    info.update();
    this.welfare.reset();
    if (this.sysFinishFlag) this.synFinish();
  }

  protected override onAniEnd(): void {
    this.showLotteries();
  }

  private showAvatar(): void {
    this.LoadRemoteImg(this.button("userInfo").get("bg_head/img_head"), vq.vorrelSDK.userInfo.avatarUrl);
  }

  private showHostButtons(): void {
    const { isWX, isTT, isOppo, isQQ } = vq.adMgr;
    this.button("serviceBtn").active = isWX || isTT;
    this.button("feedbackBtn").active = isWX;
    this.button("btn_gameLoop").active = isWX;
    this.button("btn_addColorSign").active = false;
    const more = this.button("btn_moreGame");
    more.active = isOppo || (isQQ && vq.common.DynamicData.isShowAppBox);
    more.get("redPoint").active = isQQ && !GameManager.variableManager.isTouchMoreGame;
  }

  // ---- buttons under switches

  private onSynchronised(): void {
    this.sysFinishFlag = true;
    this.gifts.checkCollection();
    this.synFinish();
  }

  synFinish(): void {
    this.showSignInDot();
    this.showPiggyDot();
    this.checkBtnActive();
    if (vq.adMgr.isWX && wsconf().showInvite) {
      this.showInviteDot();
      GameManager.inviteManager.getInviteUserList(() => this.isValid && this.showInviteDot());
    }
    this.welfare.showNews();
  }

  checkBtnActive(): void {
    if (wsconf().isShowGift) showGifts(this.view.get("giftNode"));
    chooseHomeGift();
    for (const [name, isShown] of Object.entries(homeSwitches)) this.button(name).active = isShown();
    this.showOffers();
  }

  private showOffers(): void {
    for (const [name, isShown] of Object.entries(homeOffers)) this.button(name).active = isShown();
    const { homePetId } = wsconf();
    if (GameManager.petManager.petConf?.get(homePetId))
      this.LoadImage(this.button("btn_superPet").get("superPetImg"), `texture/homeUI/pet${homePetId}`);
    this.showLimitSignIn();
  }

  private showLimitSignIn(): void {
    const button = this.button("btn_limitSignIn");
    button.active = GameManager.limitSignInMgr.activityAwitch;
    button.get("Background/red_point").active = button.active && homeDots.limitSignIn();
  }

  private showLotteries(): void {
    for (const lottery of lotteries) showLottery(this.button(lottery.button), lottery);
  }

  // ---- red dots

  private setDot(button: string, isShown: boolean): void {
    this.button(button).get("Background/red_point").active = isShown;
  }

  private showSignInDot(): void {
    this.setDot("btn_signIn", homeDots.signIn());
    this.welfare.showNews();
  }

  private showInviteDot(): void {
    this.setDot("btn_invite", homeDots.invite());
    this.welfare.showNews();
  }

  private showPiggyDot(): void {
    this.setDot("btn_piggyRank", homeDots.piggyBank());
  }

  // ---- presses

  private clickStart(): void {
    const { STAGEMODE, COOPERATION } = SelectGameMode;
    const mode = GameManager.customManager.curSelectMode;
    if (mode === STAGEMODE || mode === COOPERATION) vq.ui.openUI(vq.ui.views.assemble);
    else vq.ui.UImodel.showToast("该模式未开放");
  }

  private openSuperPet(): void {
    vq.ui.openUI(vq.ui.views.superPet, undefined, null, { petId: wsconf().homePetId });
    vq.adMgr.dotSendEvent("showView_", { superPetByHome: "1" });
  }

  private openMoreGames(): void {
    const { adMgr } = vq;
    adMgr.vorrelTrack("homeMoreGame");
    if (adMgr.isOppo) {
      adMgr.preLoadGamePortalVideoAd();
      adMgr.showPortalVideoAd();
    } else if (adMgr.isQQ) {
      adMgr.showAppBoxAd();
      GameManager.variableManager.isTouchMoreGame = true;
      this.button("btn_moreGame").get("redPoint").active = false;
    }
  }

  private addColorSign(): void {
    vq.adMgr.addRecentColorSign((isAdded: boolean) => {
      if (!isAdded || !this.isValid) return;
      GameManager.variableManager.isAddColorSign = true;
      this.button("btn_addColorSign").active = false;
    });
  }

  private onShortcut(result: number): void {
    this.gifts.onShortcut(result);
    this.button("btn_addShortcut").active = canAddShortcut();
  }

  // ---- other screens

  private onTopView(top: string): void {
    const { adMgr } = vq;
    if (top !== this.name) {
      adMgr.hideFeedback();
      adMgr.hideGameClub();
      adMgr.hideOtherGameClub();
      adMgr.hideServiceButton();
      return;
    }
    this.showOffers();
    this.showLotteries();
    GameManager.AudioMgr.stopBGM();
    adMgr.showFeedback(this.button("feedbackBtn"));
    adMgr.showGameClub(this.button("btn_gameLoop"));
    adMgr.showOtherGameClub(this.button("btn_recWelfare"));
    adMgr.createServiceButton(() => {}, {}, this.button("serviceBtn"));
  }

  /** Says once that costumes exist, to players who have not reached them. */
  private showSkinTip(): void {
    const { userManager, UnLockMgr } = GameManager;
    if (!userManager.UserData.isShowSkinTip || vq.adMgr.isGOOGLE) return;
    userManager.onShowSkinTip();
    if (!UnLockMgr.isLockSkin()) showCostumeNews();
  }

  private onBattle(): void {
    GameManager.AudioMgr.addClickEffect();
    GameManager.AudioMgr.stopBGM();
    vq.adMgr.hideServiceButton();
    this.CloseView();
  }
}
