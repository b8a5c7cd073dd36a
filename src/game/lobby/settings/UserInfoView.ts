import { Label, register, type SceneNode, Slider, Toggle } from "@/engine";
import { GameManager } from "@/game/services/GameManager";
import { VorrelAuthorizeButton } from "@/platform/VorrelAuthorizeButton";
import { LanguageManager } from "@/vq/scripts/LanguageManager";
import { LanguageType } from "@/vq/scripts/LanguageType";
import { UIView } from "@/vq/scripts/UIView";
import { vq } from "@/vq/scripts/vq";
import { wsconf } from "@/vq/scripts/wsconf";

/** In the order of the toggles. */
const LANGUAGES = [LanguageType.chinese, LanguageType.portuguese, LanguageType.english];
const STEP = 0.1;
const BAR = 330;

const VOLUMES = [
  { kind: "bgm", volume: "volumeBGM" },
  { kind: "sound", volume: "volume" },
] as const;
type Volume = (typeof VOLUMES)[number];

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
    for (const volume of VOLUMES) this.bindVolume(volume);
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
    this.onClick(
      this.frame.get(name),
      () => {
        GameManager.AudioMgr.addClickEffect();
        action.call(this);
      },
      this,
      false,
    );
  }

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
    this.updateUserInfo();
    for (const volume of VOLUMES) this.showVolume(volume);
    this.setText("version/lbl_version", vq.sys.VERSIONS);
    this.toggles.forEach((toggle, i) => {
      toggle.isChecked = LANGUAGES[i] === vq.localInfo.language;
    });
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
    info.get("lbl_guest").active = !userInfo.nickName;
    info.get("lbl_id").active = OpenID !== "";
    for (const name of ["lbl_nick", "lbl_nickName", "lbl_guest"]) info.get(name).y = OpenID ? 24 : 0;
    this.LoadRemoteImg(this.frame.get("infoLayout/infoBg/img_playerHead"), userInfo.avatarUrl);
  }

  // ---- volumes

  private slider({ kind }: Volume): Slider {
    return this.frame.get(`infoLayout/settingBg/${kind}Node/${kind}Slider`).need(Slider);
  }

  private bindVolume(volume: Volume): void {
    const { kind } = volume;
    const row = this.frame.get(`infoLayout/settingBg/${kind}Node`);
    this.onClick(row.get(`btn_${kind}Reduce`), () => this.step(volume, -STEP));
    this.onClick(row.get(`btn_${kind}Add`), () => this.step(volume, STEP));
    this.slider(volume).node.on("slide", () => this.adjust(volume), this);
  }

  private step(volume: Volume, change: number): void {
    const slider = this.slider(volume);
    // Tenths that are added up would miss the ends by a hair.
    slider.progress = Math.round((slider.progress + change) * 100) / 100;
    this.adjust(volume);
  }

  private adjust(volume: Volume): void {
    GameManager.AudioMgr[volume.volume] = this.slider(volume).progress;
    this.showVolume(volume);
  }

  private showVolume(volume: Volume): void {
    const value = GameManager.AudioMgr[volume.volume];
    const slider = this.slider(volume);
    slider.progress = value;
    slider.node.get(`${volume.kind}Progress`).width = BAR * value;
  }

  // ---- account and language

  private updateInfo(isAllowed: boolean): void {
    if (!isAllowed) return;
    vq.event.trigger(vq.event.events.UPDATE_USER_INFO);
    vq.ui.UImodel.showToast("更新成功");
  }

  longTouch(): void {
    vq.adMgr.setClipboardData(vq.vorrelSDK.OpenID, () => vq.ui.UImodel.showToast("复制成功"));
  }

  toggleCall(toggle: Toggle): void {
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
