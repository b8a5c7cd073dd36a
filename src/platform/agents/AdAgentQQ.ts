/*
 * Joins the game to a mini-game host: simple calls are passed on by the static block, the rest get
 * their own handling here. The interstitial and the app box are made ahead and held by the agent,
 * while blocks and grids are made at first use and kept by index, so that later requests only
 * reset them. Whether the shortcut exists and whether the player has subscribed is read from
 * vq.adMgr and vq.common. Work with the account service goes through withAccount, which obtains an
 * account where there is none.
 */
import { engine, type Point } from "@/engine";
import { vq } from "@/vq/scripts/vq";
import type { Done } from "../AdAgentBase";
import type { HostAd, HostTouchEvent } from "../hostAds";
import { mayGoOn } from "../hostScopes";
import { leaveGame } from "../leaveGame";
import { hostIds } from "../settings";
import { makeInterstitial } from "./freshInterstitial";
import { HostBanner } from "./HostBanner";
import { HostVideo } from "./HostVideo";
import { passOn, quietly } from "./hostCalls";
import { type HostLaunch, MiniGameAgent } from "./MiniGameAgent";
import { PlacedAd } from "./PlacedAd";
import { tellShortcut, touchShortcut } from "./touchShortcut";

const ids = hostIds.qq;
const INTERSTITIALS = "1.12.0";
const APP_BOX = "1.7.1";
const BLOCKS = "1.15.0";
/** The blocks of a grid, by its index. */
const GRID_SIZES = [3, 1];
const GRID_WIDTH = 65;
/** Touches that follow faster belong to the same press. */
const TOUCH_PAUSE = 2000;
const COLOR_SIGN = "scope.recentColorSign";

export class AdAgentQQ extends MiniGameAgent {
  static {
    passOn(AdAgentQQ, {
      shareAppMessageFromUrl: {},
      setKeepScreenOn: {},
      vibrateShort: {},
      setClipboardData: {},
      navigateToMiniProgram: {},
      previewImage: {},
      showFriendRank: {},
      sendRankInfo: {},
      openPublicProfile: { pass: () => [{ publicId: ids.publicProfile }] },
      openCustomerServiceConversation: { pass: () => [{ success: () => {} }] },
    });
  }

  protected readonly ids = ids;
  protected readonly video = new HostVideo(this, { ad: { adUnitId: ids.video }, since: "0.1.26" });
  protected override readonly banner = new HostBanner(this, {
    adUnitId: ids.banner,
    width: bannerWidth,
    place: ({ bNeedStyle, left, top }) => {
      const width = bannerWidth();
      const { frameWidth, frameHeight, corner } = engine.screen;
      // With bNeedStyle, left is the point the banner is centred on, not its edge. Without it, a
      // frame of 720 by 1280 at corner 0, 0 gives width 300, left 360 - 150 + 50 = 260 and top
      // 1170.
      const middle = bNeedStyle ? left : corner.x + frameWidth / 2;
      return {
        left: middle - width / 2 + (width === 300 ? 50 : 0),
        top: bNeedStyle ? top : corner.y + frameHeight - 110,
      };
    },
  });
  private readonly blocks: PlacedAd[] = [];
  private readonly grids: PlacedAd[] = [];
  private nextGrid = 0;

  protected override onShow({ scene }: HostLaunch): void {
    // A scene that is missing or 0 leaves the earlier one in place.
    if (scene) vq.adMgr.enterScene = String(scene);
  }

  override exitGame(): void {
    if (!this.offers("exitMiniProgram")) return;
    this.handler?.exitMiniProgram({ success: () => {} });
    leaveGame();
  }

  // ---- banner

  override hideBanner(): void {
    this.banner.hide();
    // Without a setting, or with 0, the limit is 2: at a count of 1 the banner is only hidden, at
    // 2 it is also destroyed.
    if (this.bannerAd.showCount >= (vq.common.DynamicData.bannerUpdateCount || 2)) this.banner.destroy();
  }

  override onUpdateTick(): void {
    this.banner.tick();
  }

  // ---- interstitial

  override createInterstitialAd(adUnitId: string): HostAd | undefined {
    const ad = this.isValid(INTERSTITIALS) ? makeInterstitial(this, { adUnitId }) : undefined;
    ad?.onClose(() => {
      vq.audio.stopAllEffect();
      vq.adMgr.setInterstitialAdTimer();
    });
    return ad;
  }

  override preloadInterstitialAD(): void {
    this.interstitialAD ??= this.createInterstitialAd(ids.interstitial);
  }

  override async showInterstitialAd(_scene: string): Promise<0> {
    this.preloadInterstitialAD();
    const ad = this.interstitialAD;
    if (!ad) throw new Error("No interstitial here");
    try {
      await ad.show();
      return 0;
    } catch (error) {
      // The caller hears of the first failure at once, while one load and a second try run behind
      // it. The interstitial can therefore still appear after the promise was rejected.
      quietly(async () => {
        await ad.load();
        await ad.show();
      });
      throw error;
    }
  }

  override destroyInterstitialAd(): void {
    this.interstitialAD?.destroy();
    // Emptied so that the next preload makes a new one; it keeps whatever is here.
    this.interstitialAD = undefined;
  }

  // ---- app box: a list of other games

  override createAppBoxAd(adUnitId: string): HostAd | undefined {
    if (!this.offers("createAppBox", APP_BOX)) return undefined;
    try {
      const box: HostAd = this.handler?.createAppBox({ adUnitId });
      box.onClose(() => {
        vq.adMgr.isShowAppBox = false;
        // Must be empty before preloadAppBoxAD, which destroys the box it finds here.
        this.appBoxAd = undefined;
        vq.adMgr.hideFullScreen();
        this.preloadAppBoxAD();
      });
      quietly(() => box.load?.());
      return box;
    } catch (error) {
      vq.log(error);
      return undefined;
    }
  }

  override preloadAppBoxAD(): void {
    quietly(() => this.appBoxAd?.destroy());
    this.appBoxAd = this.createAppBoxAd(ids.appBox);
  }

  override async showAppBoxAd(): Promise<0> {
    if (!this.appBoxAd) this.preloadAppBoxAD();
    const { adMgr, ui } = vq;
    try {
      // Thrown inside the try, so a missing box ends like one that fails to show: flag reset,
      // toast, rejection.
      if (!this.appBoxAd) throw { errMsg: "AppBoxAd创建失败" };
      // Both stay in force after a successful show, until the box's onClose takes them back.
      adMgr.showFullScreen();
      adMgr.isShowAppBox = true;
      await this.appBoxAd.show();
      return 0;
    } catch (error) {
      adMgr.isShowAppBox = false;
      adMgr.hideFullScreen();
      ui.UImodel.showToast("广告正在准备中");
      throw error;
    }
  }

  // ---- blocks and grids: the first kind at an index stays there

  override showBlockAd(
    _view: string,
    size = 1,
    orientation = "landscape",
    at: Point = { x: 0, y: 0 },
    index = 0,
  ): void {
    if (!this.offers("createBlockAd", BLOCKS)) return;
    // The size and orientation of the first call are caught in make. Index 0 opened with size 1
    // still has size 1 when it is asked for with 3.
    this.blocks[index] ??= new PlacedAd({
      make: (style) => this.handler?.createBlockAd({ adUnitId: ids.block, style, size, orientation }),
      isKept: true,
    });
    this.blocks[index].reset(at);
  }

  override hideBlockAd(): void {
    // Indexes that were skipped are holes: after a first block at 2, the loop meets undefined
    // twice.
    for (const ad of this.blocks) ad?.hide();
  }

  override showCustomAd(_kind: number, index: number, at: Point): void {
    const size = GRID_SIZES[index];
    if (!size || !this.offers("createBlockAd", BLOCKS)) return;
    this.grids[index] ??= new PlacedAd({
      make: (style) => {
        // Ids go round by the order of making, not by index: with two ids, three creations take
        // the first, the second and the first.
        const adUnitId = ids.grids[this.nextGrid++ % ids.grids.length];
        return this.handler?.createBlockAd({
          adUnitId,
          adIntervals: 30,
          orientation: "vertical",
          size,
          style,
        });
      },
      width: GRID_WIDTH,
      moves: true,
    });
    this.grids[index].reset(at);
  }

  override hideCustomAd(): void {
    for (const ad of this.grids) ad?.hide();
  }

  // ---- shortcut

  override beganTouchEvent(): void {
    if (this.offers("saveAppToDesktop") && !vq.adMgr.isAddShortcut)
      this.handler?.onTouchEnd?.(this.onTouchEnd);
  }

  override offTouchEvent(): void {
    this.handler?.offTouchEnd?.(this.onTouchEnd);
  }

  /**
   * A field rather than a method, so that onTouchEnd and offTouchEnd of the host get the very same
   * function.
   */
  override onTouchEnd = (event: HostTouchEvent): void => {
    const now = engine.now();
    // Counted from the last touch that was let through: after one at 10000, those up to 12000 are
    // dropped and 12001 passes. Dropped touches don't prolong the pause.
    if (vq.adMgr.touchInterval && now - vq.adMgr.touchInterval <= TOUCH_PAUSE) return;
    vq.adMgr.touchInterval = now;
    touchShortcut(event);
  };

  override createShortCut(): void {
    tellShortcut(this.ask("saveAppToDesktop", {}, APP_BOX));
  }

  // ---- messages of the game in the host

  /** Goes on once the player has an account. */
  private withAccount(then: () => void): void {
    const { vorrelSDK, adMgr } = vq;
    if (vorrelSDK.UserID) then();
    else vorrelSDK.init(adMgr.curAppID, (err) => err === 0 && then());
  }

  override checkSubscribeMsg(): void {
    this.withAccount(() =>
      vq.vorrelSDK.checkSubscribe(ids.subscription, (_err, _msg, data) => {
        vq.common.isSubscribe = Boolean((data as { isSubscribe?: boolean } | undefined)?.isSubscribe);
      }),
    );
  }

  override async requestSubscribeSystemMessage(done?: Done): Promise<void> {
    const { common, ui, vorrelSDK } = vq;
    const end = (isSubscribed: boolean) => {
      ui.UImodel.showToast(isSubscribed ? "订阅成功" : "订阅失败");
      done?.(isSubscribed);
    };
    if (common.isSubscribe) {
      end(true);
      return;
    }
    let answer: string;
    try {
      const tmplIds = [ids.subscription];
      answer = (await this.ask("subscribeAppMsg", { tmplIds, subscribe: true }))[ids.subscription];
    } catch (error) {
      vq.log(error);
      end(false);
      return;
    }
    if (answer !== "accept") {
      // Whoever declines gets no failure toast; that is for a call that failed.
      done?.(false);
      return;
    }
    // Set first, so another request in this run is answered without the host. The account service
    // is told last, after the caller.
    common.isSubscribe = true;
    end(true);
    this.withAccount(() => vorrelSDK.subscribe(ids.subscription));
  }

  /** The player's own entry among the host's recent games. The first tap may only ask for the right to it. */
  override async addRecentColorSign(done?: Done): Promise<void> {
    if (!this.offers("addRecentColorSign", "1.20.0")) {
      done?.(false);
      return;
    }
    if (!(await mayGoOn(COLOR_SIGN))) return;
    const end = (isAdded: boolean) => {
      vq.ui.UImodel.showToast(isAdded ? "添加成功" : "添加失败");
      done?.(isAdded);
    };
    this.ask("addRecentColorSign", { query: `colorSign=${vq.vorrelSDK.UserID}` }).then(
      () => end(true),
      () => end(false),
    );
  }
}

/** Half of a narrow window would not hold the wide one. */
function bannerWidth(): number {
  // A frame of 800 still gets 400, one of 799 gets 300.
  return engine.screen.frameWidth / 2 < 400 ? 300 : 400;
}
