import { register } from "@/engine";
import { Component } from "@/vq/scripts/Component";

type Listener = (authorised: boolean) => void;

/** Holds a button's action back until the host has let the player in. Without a host it goes on at once. */
export class VorrelAuthorizeButton extends Component {
  static {
    register(VorrelAuthorizeButton, "VorrelAuthorizeButton");
  }

  sceneName = "";
  forceAuth = false;
  isColorSign = false;
  isSubscribe = false;
  private clickListener: Listener | null = null;
  private checkEnabledFunc = () => true;

  override onAwake(): void {
    this.node.on("touch-end", this.onClickBtn, this);
  }

  init(
    listener: Listener,
    sceneName = "",
    isEnabled?: (() => boolean) | null,
    forceAuth = false,
    isColorSign = false,
  ): void {
    this.clickListener = listener;
    this.sceneName = sceneName;
    if (isEnabled) this.checkEnabledFunc = isEnabled;
    this.forceAuth = forceAuth;
    this.isColorSign = isColorSign;
  }

  private onClickBtn(): void {
    if (this.checkEnabledFunc()) this.clickCallback(true);
  }

  clickCallback(authorised: boolean): void {
    this.clickListener?.(authorised);
  }

  closeView(): void {}
}
