import { vq } from "@/vq/scripts/vq";
import type { CardProvider } from "../AdAgentBase";
import { HostAgent } from "./HostAgent";
import { hostText } from "./hostText";

export interface HostLaunch {
  query?: Record<string, string>;
  scene?: number | string;
}

/** Mini games live inside a chat or video app, which tells how it opened them and downloads new versions. */
export abstract class MiniGameAgent extends HostAgent {
  /** The host's first versions that tell of launches and of updates. */
  protected readonly launchesSince: string | undefined = undefined;
  protected readonly updatesSince: string | undefined = undefined;
  /** How the host's own share menu is opened. */
  protected readonly shareMenu: object = { withShareTicket: true };

  override init(): void {
    super.init();
    const { handler } = this;
    if (handler && this.offers("getLaunchOptionsSync", this.launchesSince)) {
      const launch: HostLaunch = handler.getLaunchOptionsSync();
      this.readQuery(launch);
      this.onLaunch(launch);
      handler.onShow?.((shown: HostLaunch = {}) => {
        this.readQuery(shown);
        this.onShow(shown);
      });
    }
    this.checkUpdate();
  }

  protected onLaunch(_launch: HostLaunch): void {}
  protected onShow(_shown: HostLaunch): void {}

  private readQuery(launch?: HostLaunch): void {
    const query = launch?.query ?? {};
    this.launchQuery = Object.fromEntries(Object.entries(query).map(([key, value]) => [key, decode(value)]));
  }

  override checkVersion(version: string): boolean {
    const own = this.handler?.getSystemInfoSync?.().SDKVersion;
    return Boolean(own) && this.compareVersion(own, version) >= 0;
  }

  /** Once the host has downloaded a new version, the player may change to it. */
  override checkUpdate(): boolean {
    const { handler } = this;
    if (!handler || !this.offers("getUpdateManager", this.updatesSince)) return false;
    try {
      const updates = handler.getUpdateManager();
      updates.onUpdateReady(() =>
        handler.showModal({
          title: hostText("系统提示"),
          content: hostText("新版本已经准备好了，是否打开新版本？"),
          success: ({ confirm }: { confirm?: boolean }) => confirm && updates.applyUpdate(),
        }),
      );
    } catch (error) {
      vq.log(error);
    }
    return true;
  }

  override startUpdate(): boolean {
    if (!this.offers("getUpdateManager", this.updatesSince)) return false;
    try {
      this.handler?.getUpdateManager()?.applyUpdate();
    } catch (error) {
      vq.log(error);
    }
    return true;
  }

  override onShareAppMessage(provider: CardProvider): boolean {
    if (!this.offers("onShareAppMessage")) return false;
    try {
      this.handler?.showShareMenu?.(this.shareMenu);
      this.handler?.onShareAppMessage(provider);
    } catch (error) {
      vq.log(error);
    }
    return true;
  }

  override shareFailTips(answer: (again: boolean) => void): void {
    const dialog = { content: hostText("分享失败, 请分享到不同的群"), confirmText: hostText("去分享") };
    this.ask("showModal", dialog).then(
      (choice) => answer(Boolean(choice?.confirm)),
      () => answer(false),
    );
  }
}

/** Whoever makes a link decides what it holds. */
function decode(value: string): string {
  try {
    return decodeURIComponent(value);
  } catch {
    return value;
  }
}
