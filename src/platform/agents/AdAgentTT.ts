/*
 * Joins the game to a mini-game host whose functions came with different versions, so many calls
 * are checked by version or by presence, and older hosts get a fallback answer. Host answers are
 * turned into small numbers or booleans for the game, as with followers and the shortcut. An
 * installed shortcut is noted in vq.adMgr.isAddShortcut, which stops beganTouchEvent from
 * listening for touches. Payments run in a row: session check, login where that fails, then the
 * order.
 */
import type { SceneNode } from "@/engine";
import { vq } from "@/vq/scripts/vq";
import type { Done, Report } from "../AdAgentBase";
import type { HostAd, HostTouchEvent } from "../hostAds";
import { REWARDED_VIDEO_ERROR } from "../platformTypes";
import { hostIds } from "../settings";
import { makeInterstitial, showFreshInterstitial } from "./freshInterstitial";
import { HostBanner } from "./HostBanner";
import { HostVideo } from "./HostVideo";
import { passOn, quietly, told, UNSUPPORTED } from "./hostCalls";
import { clearButton } from "./hostRect";
import { MiniGameAgent } from "./MiniGameAgent";
import { tellShortcut, touchShortcut } from "./touchShortcut";

const ids = hostIds.tt;
const INTERSTITIALS = "1.71.0";
/** What the follow operations answer on a host that is too old, and on one that fails. */
const TOO_OLD = 1001;
const FAILED = 2;

/**
 * Takes the caller first and the error later, so that the result can stand as a fail callback.
 * Only UNSUPPORTED itself gives 1001; any other error gives 2.
 */
const failure = (done: Report) => (error: unknown) => done(error === UNSUPPORTED ? TOO_OLD : FAILED);

interface ShortcutState {
  status?: { exist?: boolean; needUpdate?: boolean };
}

/**
 * An outdated icon counts as missing: exist true with needUpdate true gives false. So does an
 * answer without a status.
 */
const isInstalled = ({ status }: ShortcutState = {}) => Boolean(status?.exist && !status.needUpdate);

export class AdAgentTT extends MiniGameAgent {
  static {
    passOn(AdAgentTT, {
      reportAnalytics: { since: "1.8.0" },
      track: {},
      shareAppMessageFromUrl: {},
      setKeepScreenOn: { since: "1.0.0" },
      vibrateShort: {},
      setClipboardData: {},
      navigateToMiniProgram: { since: "2.2.0" },
      onMemoryWarning: { since: "1.28.0" },
      exitMiniProgram: { since: "1.12.0", pass: () => [{}] },
      previewImage: { since: "1.10.0" },
      navigateToVideoView: { since: "1.40.0", pass: (videoId, done) => [{ videoId, ...told(done) }] },
      checkFollowAwemeState: {
        since: "1.68.0",
        pass: (done) => [
          {
            // A missing hasFollowed counts as not following.
            success: ({ hasFollowed }: { hasFollowed?: boolean }) => done(hasFollowed ? 0 : 1),
            fail: failure(done),
          },
        ],
      },
      openAwemeUserProfile: {
        since: "1.84.0",
        pass: (done) => [{ success: () => done(0), fail: failure(done) }],
      },
    });
  }

  protected readonly ids = ids;
  protected override readonly updatesSince = "1.9.0";
  protected readonly video = new HostVideo(this, {
    ad: { adUnitId: ids.video },
    since: "1.3.0",
    event: { show: "true" },
    tooOld: [REWARDED_VIDEO_ERROR.VIDEO_LOAD_FAIL, "版本不支持"],
    busy: "11001",
    missing: "11002",
    broken: "11003",
  });
  protected override readonly banner = new HostBanner(this, {
    adUnitId: ids.banner,
    since: "1.3.0",
    width: ({ bNeedStyle }) => (bNeedStyle ? 208 : 168),
    place: ({ bNeedStyle, left, top, width: room }, { width, height }) =>
      bNeedStyle ? { left: left + (width - room) / 2, top: top + height / 3 } : undefined,
  });
  private serviceButton: HostAd | undefined;

  // ---- banner: the game itself shows none here

  override createBannerAd(): void {}

  // ---- interstitial

  override createInterstitialAd(adUnitId: string): HostAd | undefined {
    return this.isValid(INTERSTITIALS) ? makeInterstitial(this, { adUnitId }) : undefined;
  }

  override showInterstitialAd(_scene: string): Promise<0> {
    // Rejects with -1 before trying, so callers can handle an old host as they handle a failed
    // showing.
    if (!this.offers("createInterstitialAd", INTERSTITIALS)) return Promise.reject(-1);
    return showFreshInterstitial(this, { adUnitId: ids.interstitial });
  }

  // ---- shortcut

  override createShortCut(): void {
    if (!this.offers("addShortcut")) vq.ui.UImodel.showToast("不支添加桌面图标");
    else tellShortcut(this.ask("addShortcut"));
  }

  /** 0 not there or outdated, 3 there, 2 unknown. */
  override checkShortCut(done?: Report): void {
    this.ask("checkShortcut").then(
      (state) => done?.(isInstalled(state) ? 3 : 0),
      () => done?.(2),
    );
  }

  /** True only on hosts that answer at once; others raise the result later. */
  override allReadyAddIcon(): boolean {
    if (!this.offers("checkShortcut") || !this.offers("addShortcut")) return false;
    let isThere = false;
    this.handler?.checkShortcut({
      success: (state: ShortcutState) => {
        if (!isInstalled(state)) return;
        isThere = true;
        // Set before the event, so its listeners already see the shortcut as added.
        vq.adMgr.isAddShortcut = true;
        vq.event.trigger(vq.event.events.ADD_SHORTCUT_RESULT, 3);
        vq.adMgr.offTouchEvent();
      },
    });
    return isThere;
  }

  override beganTouchEvent(): void {
    if (this.offers("addShortcut") && !vq.adMgr.isAddShortcut) this.handler?.onTouchEnd?.(this.onTouchEnd);
  }

  override offTouchEvent(): void {
    this.handler?.offTouchEnd?.(this.onTouchEnd);
  }

  /**
   * One function for the agent's whole life, since offTouchEnd has to name the one that onTouchEnd
   * got.
   */
  override onTouchEnd = (event: HostTouchEvent): void => touchShortcut(event);

  // ---- customer service

  /** The host opens its service only from a button of its own. */
  override createConsumeServiceButton(tapped: () => void, failed: unknown, node: SceneNode): void {
    if (!this.offers("createContactButton")) return;
    // Keeps it to one button at a time; otherwise the old one would stay with no reference left to
    // hide it.
    this.serviceButton?.destroy();
    const { style, ...rest } = clearButton(node);
    // The blank color and border come after the spread and so win over those of clearButton.
    const button: HostAd = this.handler?.createContactButton({
      ...rest,
      style: { ...style, color: "", borderColor: "", borderWidth: 0 },
    });
    button.onTap(() => tapped?.());
    // The type of failed is open; what isn't a function leaves the error to the log.
    button.onError((error: unknown) => (typeof failed === "function" ? failed(error) : vq.log(error)));
    this.serviceButton = button;
  }

  override hideConsumeServiceButton(): void {
    this.serviceButton?.hide();
  }

  override openCustomerServiceConversation(): boolean {
    if (!this.isValid("2.0.3")) return false;
    quietly(() => this.serviceButton?.show());
    // Tells that the host is new enough, not that the service opened: without a button there is
    // nothing to show.
    return true;
  }

  // ---- followers and friends

  /** 0 the player follows, 1 doesn't, -1 unknown. */
  override async showEncourageCard(): Promise<number> {
    try {
      await this.ask("showEncourageCard", {}, "1.94.0");
      // Starts only once the request for the card has succeeded, and settles when the host reports
      // the card's state.
      const { followState } = await new Promise<{ followState: number }>((tell) =>
        this.handler?.onEncourageCardState(tell),
      );
      // Turns the host's numbers round: 1 becomes 0, 0 becomes 1, and a 2 finds no entry and
      // becomes -1.
      return [1, 0][followState] ?? -1;
    } catch (error) {
      vq.log(error);
      return -1;
    }
  }

  override createInvitePanel(options: object, done?: Done): void {
    // Here done is called only on a host without the panel.
    if (this.offers("createInvitePanel", "2.4.0")) this.handler?.createInvitePanel(options);
    else done?.(false);
  }

  override onInviteStateChange(listener: (state: unknown) => void): void {
    // On an old host the listener runs at once, before this method returns, so whatever it uses
    // must be ready by then.
    if (this.offers("onInviteStateChange", "2.4.0")) this.handler?.onInviteStateChange(listener);
    else listener({ state: "error" });
  }

  override offInviteStateChange(listener: (state: unknown) => void): void {
    if (this.offers("offInviteStateChange", "2.4.0")) this.handler?.offInviteStateChange();
    else listener({ state: "error" });
  }

  /** Has the account service remember a video of the player's that the host knows. */
  override videoPlayNum(videoId: string): void {
    if (!this.offers("request", "1.0.0")) return;
    this.handler?.request({
      url: `${ids.developerServer}/developer/api/get_video_info`,
      method: "POST",
      data: { alias_ids: [videoId] },
      // The body of the host's answer isn't read; its success alone lets the id go to the account
      // service.
      success: () => vq.vorrelSDK.createVideo({ videoId }, (...answer) => vq.log(answer)),
    });
  }

  // ---- payment

  override async requestMidasPayment(
    buyQuantity: number | string,
    paid?: (result: unknown) => void,
    failed?: (error?: unknown) => void,
    { customId, extraInfo }: Record<string, unknown> = {},
  ): Promise<void> {
    if (!this.offers("requestGamePayment")) {
      failed?.();
      return;
    }
    try {
      // A failed check isn't the end: a login takes its place, and only if that fails too does the
      // catch below report it.
      await this.ask("checkSession").catch(() => this.logIn());
      await this.ask("requestGamePayment", {
        mode: "game",
        env: 0,
        currencyType: "CNY",
        platform: "android",
        buyQuantity,
        zoneId: "1",
        customId,
        extraInfo,
      });
    } catch (error) {
      failed?.(error);
      return;
    }
    // Outside the try, so an error thrown by paid isn't reported as a failed payment.
    paid?.(0);
  }

  private async logIn(): Promise<void> {
    const answer = await this.ask("login", { force: false }).catch(() => undefined);
    // An answer without a code counts as no login. The bare undefined reaches failed as its error,
    // the same as when the host has no payment at all.
    if (!answer?.code) throw undefined;
  }
}
