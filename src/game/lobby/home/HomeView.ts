/*
 * Runs the hub screen: it collects the buttons by name, wires presses and events, and keeps
 * buttons and red dots up to date. Initialisation also asks for the synchronised user data; that
 * answer or a timer, whichever comes first, marks the settings as ready. From then on
 * applySettings chooses the gifts and ends in showButtons, the common refresh driven by the button
 * table. Many events lead to that same refresh, so a button's state is decided by its table entry
 * and not by what triggered the update.
 */
import { type Align, engine, register, type SceneNode } from "@/engine";
import { TaskIdx } from "@/game/events/tasks/SuperModelManager";
import { Follower } from "@/game/rewards/follow/Follower";
import { GameManager } from "@/game/services/GameManager";
import { SelectGameMode } from "@/game/services/gameData";
import { UPLOAD_INDEX } from "@/game/services/records/UPLOAD_INDEX";
import { VorrelAuthorizeButton } from "@/platform/VorrelAuthorizeButton";
import { UIView } from "@/vq/scripts/UIView";
import { vq } from "@/vq/scripts/vq";
import { wsconf } from "@/vq/scripts/wsconf";
import { sideDot } from "../buttons/lobbyButtons";
import { mapPicture } from "../select/SelectLevelView";
import { HostGifts } from "./HostGifts";
import { allHomeButtons, hasDrawerNews } from "./homeButtons";
import { chooseHomeGift, showGifts } from "./homeGifts";
import { hideHostButtons, openHostGames, showHostButtons } from "./hostButtons";
import { showCostumeNews } from "./showCostumeNews";
import { TouchEnd } from "./TouchEnd";
import { notchBeyondMargin, WelfarePanel } from "./WelfarePanel";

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
  private readonly follower = new Follower(() => {
    const { superModelManager } = GameManager;
    if (superModelManager.isInActivites()) superModelManager.changeSchedule(TaskIdx.FLLOW, 1);
  });
  private readonly buttons = new Map<string, SceneNode>();
  private welfare!: WelfarePanel;

  protected override onInit(): void {
    this.view.walk((node) => {
      // btn_role, serviceBtn and userInfo match, leftBtnNode does not. If a name occurs twice, the
      // first node found is kept.
      if (/^btn_|Btn$|^userInfo$/.test(node.name) && !this.buttons.has(node.name))
        this.buttons.set(node.name, node);
    });
    this.welfare = this.view.need(WelfarePanel);
    // Has to be set before the first showButtons, which ends by asking the panel to show its news.
    this.welfare.hasNews = hasDrawerNews;
    this.bindButtons();
    this.bindEvents();
    vq.channelKit.addHomeButtons?.(this.view.get("channelNode"));
    engine.screen.events.on("resize", this.makeRoomForNotch, this);
    this.makeRoomForNotch();
    if (vq.adMgr.isWX && wsconf().showCollectGift) GameManager.variableManager.isFirstOpenHome = false;
    // If the answer comes within the wait, the timer below finds the flag set and does nothing. If
    // it comes later, the settings are applied a second time, now with the synchronised data. The
    // view may be gone by then, hence the check.
    GameManager.userManager.synUserData(UPLOAD_INDEX.UPLOAD_INDEX_USERLEVEL, () => {
      if (this.isValid) this.onSynchronised();
    });
    this.scheduleOnce(() => {
      if (!this.sysFinishFlag) this.onSynchronised();
    }, PATIENCE);
  }

  /**
   * Throws instead of returning nothing, so a table entry without a node in the layout shows up at
   * the first binding or refresh.
   */
  private button(name: string): SceneNode {
    const node = this.buttons.get(name);
    if (!node) throw new Error(`The home screen has no button ${name}`);
    return node;
  }

  private bindButtons(): void {
    const { views } = vq.ui;
    for (const [name, { opens, needsHost, isSilent }] of allHomeButtons) {
      // Entries that open no view get no press here; several buttons are bound by hand below.
      if (!opens) continue;
      const open = () => vq.ui.openUI(views[opens]);
      if (needsHost)
        this.authorised(name).init(() => {
          // These buttons do not go through press, which asks for the click sound for the others,
          // so it is played here.
          GameManager.AudioMgr.addClickEffect();
          open();
        }, views.home);
      else this.press(name, open, !isSilent);
    }
    this.press("btn_startGame", this.clickStart);
    this.press("btn_role", () => vq.ui.openUI(views.assemble));
    this.press("userInfo", () => vq.ui.openUI(views.userInfo));
    this.press("btn_superPet", this.openSuperPet);
    this.press("btn_moreGame", this.openMoreGames, false);
    this.press("serviceBtn", () => {
      vq.adMgr.openCustomerServiceConversation();
      vq.adMgr.dotSendEvent("click_", { customer: "1" });
    });
    this.press("feedbackBtn", () => vq.adMgr.dotSendEvent("click_", { feedback: "1" }));

    this.authorised("btn_followDouyin").init(() => this.follower.follow(), views.home);
    this.authorised("btn_addColorSign").init(() => this.addColorSign(), views.home, null, false, true);
    this.button("btn_addShortcut")
      .addComponent(TouchEnd)
      .init(() => {}, views.home);
  }

  private press(name: string, action: () => void, sound = true): void {
    this.onClick(this.button(name), action, this, sound);
  }

  private authorised(name: string): VorrelAuthorizeButton {
    return this.button(name).addComponent(VorrelAuthorizeButton);
  }

  private bindEvents(): void {
    const { event } = vq;
    const { events } = event;
    // The never parameters let listeners of different signatures stand in one list. The compiler
    // therefore does not check that an event's arguments fit its listener.
    const listeners: [string, (...args: never[]) => void][] = [
      [events.Game_InGame, this.onBattle],
      [events.UPDATE_VIEW, this.onTopView],
      [events.UPDATE_USER_INFO, this.showAvatar],
      [events.COLLECTION_GIFT, () => this.gifts.checkCollection()],
      [events.UpdateSkinTip, this.showSkinTip],
      [events.ADD_SHORTCUT_RESULT, this.onShortcut],
      [events.onEnterForeground, () => this.follower.onReturn()],
      [events.GET_WS_DATA_SUCCESS, this.applySettings],
      [events.CHANGE_GIFT_STATE, this.applySettings],
      ...[
        events.CHANGE_SIGN_STATE,
        events.REFRESHEN_INVITE_PLAYER,
        events.DragonBoatClaw,
        events.CapsuleToysRoll,
        events.LOAD_DRAGONBOAT_SUCCESS,
        events.LOAD_CAPSTULE_SUCCESS,
        events.PIGGY_RANK_REDPOINT,
        events.buyPet,
        events.UPDATE_LIMIT_SIGNIN,
        events.UPDATE_PHARAOH,
      ].map((name): [string, () => void] => [name, this.showButtons]),
    ];
    for (const [name, listener] of listeners) event.add(name, this, listener);
    engine.events.on("vqChangeLanguage", this.showButtons, this);
  }

  /**
   * Both emitters belong to the engine and not to this view, so the listeners registered there
   * with this view as target are taken off by hand.
   */
  protected override onClose(): void {
    engine.events.offTarget(this);
    engine.screen.events.offTarget(this);
  }

  /** Everything keeps its margins, counted from where a camera ends. */
  private makeRoomForNotch(): void {
    const align = this.view.need<Align>("Align");
    // The same margin on both sides keeps the content centred, whichever end the camera is at.
    align.left = align.right = notchBeyondMargin();
    align.update();
  }

  // ---- each showing

  protected override onShow(): void {
    const { AudioMgr, shopManager, skinManager, userManager } = GameManager;
    const { adMgr } = vq;
    userManager.checkDay();
    this.LoadImage(this.button("btn_startGame").get("lbl_showMode"), "texture/homeUI/lbl_startGame");
    skinManager.checkSkinsWearStatus();
    AudioMgr.stopBGM();
    adMgr.dotSendEvent("showView_", { InToHome: "1" });
    if (userManager.isNewDayUser) adMgr.dotSendEvent("showView_", { NewInToHome: "1" });
    adMgr.vorrelTrack("showHomeView");
    this.showAvatar();
    this.showButtons();
    // An empty list means that the shop has not been filled yet; a filled one is kept.
    if (!userManager.UserWelfare.weaponShop.length) shopManager.initShop();
    const info = this.button("userInfo").need<Align>("Align");
    info.left = adMgr.isKS ? 120 : 60;
    info.update();
    this.welfare.reset();
    // Before the settings are ready this is left to onSynchronised, which sets the flag and then
    // takes the same step. Later showings have to do it here.
    if (this.sysFinishFlag) this.synFinish();
  }

  private showAvatar(): void {
    this.LoadRemoteImg(this.button("userInfo").get("bg_head/img_head"), vq.vorrelSDK.userInfo.avatarUrl);
  }

  // ---- buttons under switches

  private onSynchronised(): void {
    this.sysFinishFlag = true;
    this.gifts.checkCollection();
    this.synFinish();
  }

  synFinish(): void {
    this.applySettings();
    // The player is on the way there.
    this.LoadImage(null, mapPicture(GameManager.userManager.UserLevel.curSectionData[0]));
    // The list arrives later, so the buttons are refreshed once more then, provided the view still
    // exists.
    if (vq.adMgr.isWX && wsconf().showInvite)
      GameManager.inviteManager.getInviteUserList(() => this.isValid && this.showButtons());
  }

  private applySettings(): void {
    // Both gift steps come before the refresh, so that its checks run after the gifts have been
    // chosen.
    showGifts(this.view.get("giftNode"));
    chooseHomeGift();
    this.showButtons();
  }

  /** Brings every button and red dot up to date. */
  private showButtons(): void {
    for (const [name, { isShown, hasNews, refresh, look }] of allHomeButtons) {
      const button = this.button(name);
      // The layout creates buttons with an isShown rule inactive, and this line is what brings
      // them out. Without such a rule a button keeps the state it has.
      if (isShown) button.active = isShown();
      // Hidden buttons stop here, so their news and refresh functions are not called. Their dots
      // are brought up to date by the first refresh that shows them again.
      if (!button.active) continue;
      if (hasNews) sideDot(button, look).active = hasNews();
      refresh?.(button, this);
    }
    this.welfare.showNews();
  }

  // ---- presses

  private clickStart(): void {
    const { STAGEMODE, COOPERATION } = SelectGameMode;
    const mode = GameManager.customManager.curSelectMode;
    // Both playable modes lead to the same assembly screen; any other mode only gets a toast.
    if (mode === STAGEMODE || mode === COOPERATION) vq.ui.openUI(vq.ui.views.assemble);
    else vq.ui.UImodel.showToast("该模式未开放");
  }

  private openSuperPet(): void {
    vq.ui.open(vq.ui.views.superPet, { petId: wsconf().homePetId });
    vq.adMgr.dotSendEvent("showView_", { superPetByHome: "1" });
  }

  private openMoreGames(): void {
    openHostGames();
    this.showButtons();
  }

  private addColorSign(): void {
    vq.adMgr.addRecentColorSign((isAdded: boolean) => {
      if (!isAdded || !this.isValid) return;
      GameManager.variableManager.isAddColorSign = true;
      this.button("btn_addColorSign").active = false;
    });
  }

  private onShortcut(result: number): void {
    // The result is handled before the refresh, so the buttons already reflect whether the
    // shortcut was added.
    this.gifts.onShortcut(result);
    this.showButtons();
  }

  // ---- other screens

  private onTopView(top: string): void {
    // The event carries the name of the view now on top. When it is another one, only the host's
    // own buttons are taken away. When it is this one, they return after 0.8 seconds, provided no
    // other view has become the current one during the wait.
    if (top !== this.name) {
      hideHostButtons();
      return;
    }
    this.showButtons();
    GameManager.AudioMgr.stopBGM();
    // Once the columns have put the buttons into their places.
    this.scheduleOnce(() => vq.ui.getCurView() === this && showHostButtons((name) => this.button(name)), 0.8);
  }

  /** Says once that costumes exist, to players who passed their stage before they did. */
  private showSkinTip(): void {
    const { userManager, UnLockMgr } = GameManager;
    // The user data holds a mark for this tip, so the event may come repeatedly; without the mark
    // nothing happens.
    if (!userManager.UserData.isShowSkinTip || vq.adMgr.isGOOGLE) return;
    userManager.onShowSkinTip();
    if (UnLockMgr.hasPassedSkinStage() && !UnLockMgr.isLockSkin()) showCostumeNews();
  }

  private onBattle(): void {
    GameManager.AudioMgr.addClickEffect();
    GameManager.AudioMgr.stopBGM();
    vq.adMgr.hideServiceButton();
    this.CloseView();
  }
}
