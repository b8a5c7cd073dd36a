import { register } from "@/engine";
import { Component } from "@/vq/scripts/Component";
import { vq } from "@/vq/scripts/vq";
import { quietly } from "./agents/hostCalls";
import { hostRect } from "./agents/hostRect";
import { askPlayer, enterWith, namelessPlatforms } from "./askPlayer";
import type { HostAd } from "./hostAds";
import { isGranted, mayGoOn, miniHost } from "./hostScopes";

type Listener = (authorised: boolean) => void;

const COLOR_SIGN = "scope.recentColorSign";
const MESSAGES = "setting.appMsgSubscribed";
/** Seconds that the button must have stood still, and that a new cover waits after a tap. */
const SETTLED = 0.2;
const RENEWAL = 0.3;

/**
 * Holds a button's action back until the host has let the player in. Some hosts log players in only by a button
 * of their own; that one then lies unseen over the game's. Where nobody tells who plays, the action goes on at once.
 */
export class VorrelAuthorizeButton extends Component {
  static {
    register(VorrelAuthorizeButton, "VorrelAuthorizeButton");
  }

  sceneName = "";
  forceAuth = false;
  isColorSign = false;
  isSubscribe = false;
  private _clickListener: Listener | null = null;
  private checkEnabledFunc = () => true;
  /** The host's own button. */
  private button: HostAd | undefined;
  private place = "";

  init(
    listener: Listener,
    sceneName = "",
    isEnabled?: (() => boolean) | null,
    forceAuth = false,
    isColorSign = false,
    isSubscribe = false,
  ): void {
    this._clickListener = listener;
    this.sceneName = sceneName;
    if (isEnabled) this.checkEnabledFunc = isEnabled;
    this.forceAuth = forceAuth;
    this.isColorSign = isColorSign;
    this.isSubscribe = isSubscribe && vq.common.DynamicData.isOpenSubscribe;
  }

  protected override onAwake(): void {
    this.node.on("touch-end", this.onClickBtn, this);
    const { events } = vq.event;
    for (const event of [events.VORREL_LOGIN, events.UPDATE_VIEW])
      vq.event.add(event, this, this.checkWechat);
  }

  protected override onStart(): void {
    this.checkWechat();
  }

  protected override onDisable(): void {
    this.hideButton();
  }

  closeView(): void {
    this.hideButton();
  }

  clickCallback(authorised: boolean): void {
    if (this.isValid) this._clickListener?.(authorised);
  }

  private get isAuth(): boolean {
    return !this.forceAuth && vq.vorrelSDK.isAuthorized;
  }

  private get isOnTop(): boolean {
    return vq.ui.getCurView()?.viewName === this.sceneName;
  }

  /** What the action needs besides the log-in. */
  private get scope(): string | undefined {
    if (!vq.adMgr.isQQ) return undefined;
    return this.isColorSign ? COLOR_SIGN : this.isSubscribe ? MESSAGES : undefined;
  }

  // ---- taps

  private async onClickBtn(): Promise<void> {
    if (!this.checkEnabledFunc()) return;
    if (this.isAuth) this.goOn();
    else if (namelessPlatforms.includes(vq.adMgr.platformType)) this.clickCallback(true);
    else {
      const answer = await askPlayer();
      if (answer !== undefined) this.clickCallback(answer);
    }
  }

  private async goOn(): Promise<void> {
    if (!this.scope || (await mayGoOn(this.scope))) this.clickCallback(true);
  }

  // ---- the host's button

  /** Follows its node once that has come to rest. */
  override update(): void {
    if (!miniHost()?.createUserInfoButton) return;
    const place = Object.values(this.node.worldBounds()).join();
    if (place === this.place) return;
    this.place = place;
    this.unschedule(this.checkWechat);
    this.scheduleOnce(this.checkWechat, SETTLED);
  }

  private readonly checkWechat = async (): Promise<void> => {
    if (!vq.ui.getCurView() || !this.enabledInHierarchy) return;
    const { scope } = this;
    const isNeeded = this.isOnTop && (!this.isAuth || (scope && !(await isGranted(scope))));
    // The answer may come when another screen is on top.
    if (isNeeded && this.isOnTop && this.enabledInHierarchy) this.showButton();
    else this.hideButton();
  };

  private showButton(): void {
    this.hideButton();
    const host = miniHost();
    if (!host?.createUserInfoButton) return;
    quietly(() => {
      const button: HostAd = host.createUserInfoButton({
        withCredentials: true,
        type: "text",
        text: "",
        style: hostRect(this.node),
      });
      this.button = button;
      button.onTap((answer: { userInfo?: unknown } = {}) => this.onHostTap(answer.userInfo));
    });
  }

  private hideButton(): void {
    this.unschedule(this.checkWechat);
    const { button } = this;
    this.button = undefined;
    quietly(() => button?.destroy());
  }

  private async onHostTap(userInfo: unknown): Promise<void> {
    this.hideButton();
    this.scheduleOnce(this.checkWechat, RENEWAL);
    if (!userInfo) this.clickCallback(false);
    else if (this.isAuth) this.goOn();
    else this.clickCallback(await enterWith(userInfo));
  }
}
