/*
 * Shows the player's name, picture and id together with the settings, and decides on each showing
 * which parts the platform and wsconf allow. onInit wires the buttons once; onShow switches parts
 * on or off, places the buttons that are left and fills in texts and toggles. An allowed update of
 * the account goes out as UPDATE_USER_INFO, which this view hears too and answers by drawing the
 * profile again.
 */
import { Label, register, type SceneNode, Toggle } from "@/engine";
import { GameManager } from "@/game/services/GameManager";
import { VorrelAuthorizeButton } from "@/platform/VorrelAuthorizeButton";
import { LanguageManager } from "@/vq/scripts/LanguageManager";
import { LanguageType } from "@/vq/scripts/LanguageType";
import { UIView } from "@/vq/scripts/UIView";
import { vq } from "@/vq/scripts/vq";
import { wsconf } from "@/vq/scripts/wsconf";

/** In the order of the toggles. */
const LANGUAGES = [LanguageType.chinese, LanguageType.portuguese, LanguageType.english];
/**
 * Measured between the centres of neighbouring buttons, which are 230 wide in the layout, so 30
 * stays free.
 */
const BUTTON_DISTANCE = 260;
const BUTTONS_Y = -138;

/** The player's profile and the game's settings. */
export class UserInfoView extends UIView {
  static {
    register(UserInfoView, "UserInfoView");
  }
  private frame!: SceneNode;
  private account!: VorrelAuthorizeButton;

  protected override onInit(): void {
    const { views } = vq.ui;
    this.frame = this.view.get("bgFrame");
    vq.event.add(vq.event.events.UPDATE_USER_INFO, this, this.updateUserInfo);
    const update = this.frame.get("infoLayout/settingBg/btn_updateInfo");
    this.account = update.addComponent(VorrelAuthorizeButton);
    this.account.init((isAllowed) => this.updateInfo(isAllowed), this.viewName);
    for (const toggle of this.toggles) this.onClick(toggle.node, () => this.toggleCall(toggle));
    this.press("btn_redeemCode", () => vq.ui.openUI(views.redeemCode));
    this.press("btn_orderForm", () => vq.ui.openUI(views.orderForm));
    this.press("btn_private", () => vq.ui.openUI(views.privacyPolicy));
    this.press("btn_superModel", () => {
      vq.ui.openUI(views.superModel);
      this.CloseView();
    });
    this.press("btn_close", this.closeView);
  }

  private press(name: string, action: () => void): void {
    this.onClick(this.frame.get(name), action);
  }

  /**
   * Comes in child order, which LANGUAGES must match; a child without a Toggle drops out through
   * the empty array.
   */
  private get toggles(): Toggle[] {
    return this.frame
      .get("infoLayout/btn_toggle")
      .children.flatMap((node) => node.getComponent(Toggle) ?? []);
  }

  protected override onShow(): void {
    const { isGOOGLE, isIOS, isQQ, isTT } = vq.adMgr;
    const { showRedeemCode, isShowStore, showPermiss, isShowAndroidId } = wsconf();
    const { superModelManager, pharaohManager, userManager } = GameManager;
    vq.adMgr.dotSendEvent("showView_", { userInfo: "1" });
    const now = userManager.getServerTime();
    // Every path is written on each showing, so nothing is left over from the last one.
    const shown: Record<string, boolean> = {
      "infoLayout/infoBg": !isGOOGLE,
      "infoLayout/settingBg/btn_updateInfo": !isGOOGLE,
      "infoLayout/btn_toggle": isGOOGLE,
      version: !isGOOGLE,
      lbl_userId: isShowAndroidId,
      btn_redeemCode: showRedeemCode,
      btn_orderForm: isShowStore && !isIOS && !isGOOGLE,
      btn_private: isQQ && showPermiss,
      btn_superModel: superModelManager.isInActivites() && isTT,
      superModelFlag: superModelManager.titleEndTime > now,
      pharaohlFlag: pharaohManager.titleEndTime > now,
    };
    for (const [path, isShown] of Object.entries(shown)) this.frame.get(path).active = isShown;
    // Has to follow the loop above, since centre counts only active buttons.
    this.centre(isGOOGLE);
    this.updateUserInfo();
    this.setText("version/lbl_version", vq.sys.VERSIONS);
    this.toggles.forEach((toggle, i) => {
      toggle.isChecked = LANGUAGES[i] === vq.localInfo.language;
    });
  }

  /** The buttons share the middle, and all stands lower where no version follows. */
  private centre(isShort: boolean): void {
    const drop = isShort ? 26 : 0;
    this.frame.get("infoLayout").y = -drop;
    const buttons = [this.frame.get("btn_redeemCode"), this.frame.get("btn_orderForm")];
    const shown = buttons.filter(({ active }) => active);
    // Two buttons land at -130 and 130, a single one at 0; with no version line their y is -164
    // instead of -138.
    for (const [i, button] of shown.entries())
      button.setPosition((i - (shown.length - 1) / 2) * BUTTON_DISTANCE, BUTTONS_Y - drop);
  }

  private setText(path: string, text: string): void {
    this.frame.get(path).need(Label).string = text;
  }

  updateUserInfo(): void {
    const { OpenID, userInfo } = vq.vorrelSDK;
    this.setText("infoLayout/infoBg/lbl_nickName", userInfo.nickName);
    this.setText("infoLayout/infoBg/lbl_idValue", OpenID);
    this.setText("lbl_userId", OpenID);
    const info = this.frame.get("infoLayout/infoBg");
    // The guest label stands on the same spot as the nickname, so it may show only while that is
    // empty.
    info.get("lbl_guest").active = !userInfo.nickName;
    info.get("lbl_id").active = OpenID !== "";
    // Without an id the name moves to the middle of the box.
    for (const name of ["lbl_nick", "lbl_nickName", "lbl_guest"]) info.get(name).y = OpenID ? 24 : 0;
    this.LoadRemoteImg(this.frame.get("infoLayout/infoBg/img_playerHead"), userInfo.avatarUrl);
  }

  // ---- account and language

  private updateInfo(isAllowed: boolean): void {
    if (!isAllowed) return;
    // Reaches updateUserInfo through the listener from onInit.
    vq.event.trigger(vq.event.events.UPDATE_USER_INFO);
    vq.ui.UImodel.showToast("更新成功");
  }

  /**
   * Called by name from the TouchClick in the layout, so a new name here has to be written there
   * as well.
   */
  longTouch(): void {
    vq.adMgr.setClipboardData(vq.vorrelSDK.OpenID, (isCopied) => {
      if (isCopied) vq.ui.UImodel.showToast("复制成功");
    });
  }

  toggleCall(toggle: Toggle): void {
    // Goes by the toggle's place: the second one gives LANGUAGES[1], Portuguese. Unlike in
    // SelectLanguage, the choice is saved at once.
    const language = LANGUAGES[this.toggles.indexOf(toggle)];
    vq.localInfo.language = language;
    vq.saveLocalInfo();
    LanguageManager.instance.setLanguage(language);
  }

  closeView(): void {
    this.account.closeView();
    this.CloseView();
  }
}
