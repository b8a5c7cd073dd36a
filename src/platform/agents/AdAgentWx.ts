/*
 * Serves the game on the WeChat mini game host. Rewarded video and banner are handed to HostVideo
 * and HostBanner, which keep their state on this agent, while interstitials, template
 * advertisements and the host's own buttons are handled here. Requests for these pass a version or
 * function test first, and what an older host gets instead differs by method: nothing, a toast or
 * a rejected promise. Template advertisements are kept by index and buttons by name, so hiding one
 * leaves it ready to be shown again.
 */
import type { Point, SceneNode } from "@/engine";
import { vq } from "@/vq/scripts/vq";
import type { CardProvider } from "../AdAgentBase";
import type { HostAd } from "../hostAds";
import { CUSTOM_INDEX } from "../platformTypes";
import { hostIds } from "../settings";
import { makeInterstitial } from "./freshInterstitial";
import { HostBanner } from "./HostBanner";
import { HostVideo } from "./HostVideo";
import { passOn, quietly } from "./hostCalls";
import { clearButton, hostRect } from "./hostRect";
import { type HostLaunch, MiniGameAgent } from "./MiniGameAgent";
import { PlacedAd } from "./PlacedAd";

const ids = hostIds.wx;
const INTERSTITIALS = "2.6.0";
const TEMPLATES = "2.11.1";
/** What template advertisements are expected to take of the window, by their layout. */
const TEMPLATE_WIDTHS = {
  [CUSTOM_INDEX.CUSTOM_SINGLE]: 72,
  [CUSTOM_INDEX.CUSTOM_THREE_H]: 216,
  [CUSTOM_INDEX.CUSTOM_THREE_V]: 72,
  [CUSTOM_INDEX.CUSTOM_MATRIX]: 360,
  [CUSTOM_INDEX.CUSTOM_FOUR_H]: 72,
};
/**
 * Compared exactly with what a tap reports, so any other wording counts as no jump.
 */
const JUMPED = "navigateToMiniProgram:ok";

type HostUser = { userInfo?: unknown };

export class AdAgentWx extends MiniGameAgent {
  static {
    passOn(AdAgentWx, {
      shareAppMessageFromUrl: {},
      setKeepScreenOn: { since: "1.4.0" },
      vibrateShort: { since: "1.2.0" },
      vibrateLong: { since: "1.2.0" },
      navigateToMiniProgram: { since: "2.2.0" },
      onMemoryWarning: { since: "2.0.2" },
      openCustomerServiceConversation: { since: "2.0.3", pass: () => [{}] },
      exitMiniProgram: { pass: () => [{}] },
      onShareTimeline: { since: "2.11.3" },
      previewImage: {},
      track: {},
      setClipboardData: {
        since: "1.1.0",
        // Builds the host's arguments itself because a successful copy has to hide the toast
        // before the game hears of it.
        pass(data, done) {
          const success = () => {
            // The host tells of it itself, in the middle of the game.
            quietly(() => this.handler?.hideToast?.());
            done?.(true);
          };
          return [{ data, success, fail: () => done?.(false) }];
        },
      },
    });
  }

  protected readonly ids = ids;
  protected override readonly launchesSince = "2.1.2";
  protected override readonly updatesSince = "1.9.90";
  protected override readonly shareMenu = {
    withShareTicket: true,
    menus: ["shareAppMessage", "shareTimeline"],
  };
  /**
   * With `event` set, each report also goes out through dotSendEvent. No `errorCode` is given, so
   * a host error is recorded as 1.
   */
  protected readonly video = new HostVideo(this, {
    ad: { adUnitId: ids.video },
    since: "2.0.4",
    event: { "": "1" },
  });
  protected override readonly banner = new HostBanner(this, {
    adUnitId: ids.banner,
    since: "2.0.4",
    width: ({ bNeedStyle }) => (bNeedStyle ? 320 : 300),
    // `left` is the node's middle, so half the width is taken off: a middle at 200 and a width of
    // 320 give 40. Undefined leaves the banner in the middle of the lower edge.
    place: ({ bNeedStyle, left, top }, { width }) =>
      bNeedStyle ? { left: left - width / 2, top } : undefined,
  });
  private readonly templates: PlacedAd[] = [];
  private readonly buttons = new Map<string, HostAd>();

  protected override onLaunch({ scene }: HostLaunch): void {
    // A missing or zero scene leaves the earlier value alone.
    if (scene) vq.adMgr.enterScene = String(scene);
    this.handler?.onHide?.((result: unknown) => vq.event.trigger(vq.event.events.GAME_HIDE, result));
  }

  protected override onShow(shown: HostLaunch): void {
    vq.event.trigger(vq.event.events.GAME_SHOW, shown);
  }

  override onShareAppMessage(provider: CardProvider): boolean {
    return this.isValid("1.1.0") && super.onShareAppMessage(provider);
  }

  // ---- banner

  override createBannerAd(): void {}

  /** After some showings the banner makes room for a fresh one, which loads unseen for the next time. */
  override hideBanner(): void {
    // The count belongs to the present banner and starts at 0 again with each new one. A
    // configured count of 0 or none means 3.
    const isUsed = this.bannerAd.showCount >= (vq.common.DynamicData.bannerUpdateCount || 3);
    // Must come before hiding: renewing makes a new banner only while one is still wanted. The
    // hide that follows withdraws the wish, so the new one stays unseen when it loads.
    if (isUsed && this.bannerAd.isShow) this.banner.renew();
    this.banner.hide();
  }

  override onUpdateTick(): void {
    this.banner.tick();
  }

  // ---- interstitial

  override createInterstitialAd(adUnitId: string): HostAd | undefined {
    return this.isValid(INTERSTITIALS) ? makeInterstitial(this, { adUnitId }) : undefined;
  }

  override preloadInterstitialAD(): void {
    if (this.interstitialAD) quietly(() => this.interstitialAD?.load?.());
    else this.interstitialAD = this.createInterstitialAd(ids.interstitial);
  }

  /**
   * Rejects with -1 on a host that is too old and with -2 if no advertisement could be made; a
   * failure to load or show reaches the caller as the host gave it.
   */
  override async showInterstitialAd(_scene: string): Promise<void> {
    if (!this.isValid(INTERSTITIALS)) throw -1;
    // Making one is synchronous, so the field can be read right after this.
    if (!this.interstitialAD) this.preloadInterstitialAD();
    const ad = this.interstitialAD;
    if (!ad) throw -2;
    // Awaited even after a preload, so nothing is shown whose loading has just failed.
    await ad.load();
    await ad.show();
  }

  // ---- template advertisements

  /** The first kind at an index stays there. */
  override showCustomAd(kind: CUSTOM_INDEX, index: number, at: Point): void {
    if (!this.offers("createCustomAd", TEMPLATES)) return;
    this.templates[index] ??= this.template(kind);
    this.templates[index].reset(at);
  }

  private template(kind: CUSTOM_INDEX): PlacedAd {
    const units = ids.templates[kind];
    // Counts on through the closure, so each making takes the next unit: with three units 0, 1, 2,
    // then 0 again. Each index has a count of its own.
    let next = 0;
    return new PlacedAd({
      make: (style) =>
        this.handler?.createCustomAd({ adUnitId: units[next++ % units.length], adIntervals: 30, style }),
      // They come out a little narrower than ordered.
      width: 0.9 * TEMPLATE_WIDTHS[kind],
      waits: true,
    });
  }

  override hideCustomAd(): void {
    // Indexes may have been filled with gaps, which the loop visits as undefined.
    for (const ad of this.templates) ad?.hide();
  }

  // ---- the host's own buttons, over those of the game

  private showButton(name: string, create: () => HostAd): void {
    // A button made earlier is reused and `create` is not called, so it keeps its first place and
    // callbacks until it is destroyed.
    const button = this.buttons.get(name) ?? create();
    this.buttons.set(name, button);
    quietly(() => button.show());
  }

  private destroyButton(name: string): void {
    this.buttons.get(name)?.destroy();
    // Forgetting it makes the next showing create a new one.
    this.buttons.delete(name);
  }

  override showFeedback(node: SceneNode): void {
    if (!this.offers("createFeedbackButton", "1.9.6")) {
      this.showToast("微信版本过低，请更新微信");
      return;
    }
    this.showButton("feedback", () => this.handler?.createFeedbackButton(clearButton(node)));
  }

  override hideFeedback(): void {
    this.buttons.get("feedback")?.hide();
  }

  /**
   * The tap area is a little larger than the node: one at left 10, top 20, sized 100 by 40, gets
   * left 9, top 18.5, width 102 and height 44. Each tap is counted, but `jumped` runs only if the
   * host reports the jump.
   */
  private clubButton(node: SceneNode, event: string, jumped?: () => void): HostAd {
    const { left, top, width, height } = hostRect(node);
    const button: HostAd = this.handler?.createGameClubButton({
      type: "text",
      text: "",
      style: { left: left - 1, top: top - 1.5, width: width + 2, height: height + 4 },
    });
    button.onTap((result?: { errMsg?: string }) => {
      vq.adMgr.dotSendEvent(event, { "": "1" });
      if (result?.errMsg === JUMPED) jumped?.();
    });
    return button;
  }

  override showGameClub(node: SceneNode): void {
    if (this.offers("createGameClubButton"))
      this.showButton("club", () => this.clubButton(node, "clickgamecircle1"));
  }

  override hideGameClub(): void {
    this.buttons.get("club")?.hide();
  }

  destroyGameClub(): void {
    this.destroyButton("club");
  }

  override showOtherGameClub(node: SceneNode): void {
    if (!this.offers("createGameClubButton")) return;
    // Without this the earlier button would be reused, at the place of the earlier node.
    this.destroyOtherGameClub();
    const { event } = vq;
    const jumped = () => event.trigger(event.events.TOUCH_GAME_CLUB);
    this.showButton("otherClub", () => this.clubButton(node, "clickgamecircle2", jumped));
  }

  override hideOtherGameClub(): void {
    this.buttons.get("otherClub")?.hide();
  }

  destroyOtherGameClub(): void {
    this.destroyButton("otherClub");
  }

  /** Tells who the player is, once they tap it or if they have agreed before. */
  override createUserInfoButton(
    node: SceneNode,
    known: (user: unknown) => void,
    refused: () => void,
  ): HostAd | undefined {
    const { handler } = this;
    if (!handler || !this.offers("createUserInfoButton", "1.9.6")) return undefined;
    const button: HostAd = handler.createUserInfoButton({ ...clearButton(node), withCredentials: false });
    button.onTap(({ userInfo }: HostUser = {}) => {
      // After a refusal the button stays, so the player can tap again.
      if (!userInfo) {
        refused();
        return;
      }
      known(userInfo);
      button.destroy();
    });
    // Runs beside the button: a player who agreed before is reported without a tap, and the button
    // goes. The caller may therefore hold a button that is already destroyed.
    handler.getSetting({
      success: ({ authSetting }: { authSetting: Record<string, boolean> }) => {
        if (!authSetting["scope.userInfo"]) return;
        this.getUserInfo(known);
        button.destroy();
      },
    });
    return button;
  }

  getUserInfo(known: (user: unknown) => void): void {
    this.handler?.getUserInfo({ success: ({ userInfo }: HostUser) => known(userInfo) });
  }

  showToast(title: string): void {
    if (this.isValid("1.9.6")) this.handler?.showToast({ title, icon: "none", duration: 2000 });
  }
}
