import { vq } from "@/vq/scripts/vq";
import type { Report, VideoAnswer } from "../AdAgentBase";
import type { HostAd, HostObject, HostTouchEvent } from "../hostAds";
import { hostIds } from "../settings";
import { HostAgent } from "./HostAgent";
import { HostVideo, NOT_MADE } from "./HostVideo";
import { passOn, quietly } from "./hostCalls";
import { tellShortcut, touchShortcut } from "./touchShortcut";

const ids = hostIds.kwai;
/** The game's own account, which players may follow. */
const account = { accountType: "CPServiceAccount" };
const SUCCESS = 1;
/** The host's code for what its version does not have yet. */
const TOO_OLD = -10005;
/** What the follow operations answer on a host that lacks the call, and on one that fails. */
const MISSING = 1001;
const FAILED = 2;

interface FollowState {
  errorCode: number;
  hasFollow?: boolean;
}

/** This host tells of a reward apart from the end of the video. */
class KwaiVideo extends HostVideo {
  protected override listen(ad: HostAd): void {
    ad.onReward(() => this.end(true));
    ad.onClose(() => this.end(false));
  }

  override async preload(): Promise<void> {
    if (!this.state.view) this.create();
  }

  override async show(done?: VideoAnswer): Promise<void> {
    const answer = this.expect(done);
    try {
      const isOffered = this.agent.handler?.isSupport?.("RewardVideo") !== false;
      const ad = isOffered && (this.state.view ?? this.create());
      if (ad) await this.present(ad, answer);
      else this.fail(NOT_MADE);
    } catch (error) {
      this.fail(JSON.stringify(error));
    }
  }
}

export class AdAgentKwai extends HostAgent {
  static {
    passOn(AdAgentKwai, {
      shareAppMessageFromUrl: {
        call: "shareToMsg",
        pass: (desc, imageUrl, extension) => [
          { title: "Kelvask", desc, imageUrl, extension, response: (answer: unknown) => vq.log(answer) },
        ],
      },
      vibrateShort: {},
      exitMiniProgram: { call: "willClose" },
    });
  }

  protected readonly ids = ids;
  protected readonly video = new KwaiVideo(this, { ad: { adUnitId: ids.video } });

  override init(): void {
    super.init();
    quietly(() => this.handler?.readyGo());
    quietly(() => this.handler?.init({ appId: ids.appId }));
  }

  /** Its functions come and go by themselves, not by versions. */
  override isValid(): boolean {
    return Boolean(this.handler);
  }

  // ---- followers

  /** This host answers by a callback of its own. */
  private askAccount(call: string): Promise<FollowState> {
    return new Promise((callback) => this.handler![call]({ ...account, callback }));
  }

  /** 0 the player follows, 1 doesn't. */
  override checkFollowAwemeState(done: Report): void {
    const look = async () => {
      const { errorCode, hasFollow } = await this.askAccount("checkFollowState");
      if (errorCode === TOO_OLD) return MISSING;
      return hasFollow ? 0 : 1;
    };
    if (!this.offers("checkFollowState")) done(MISSING);
    else look().then(done, () => done(FAILED));
  }

  override openAwemeUserProfile(done: Report): void {
    const open = async () => {
      if ((await this.askAccount("checkFollowState")).errorCode === TOO_OLD) return FAILED;
      return (await this.askAccount("openUserProfile")).errorCode === SUCCESS ? 0 : FAILED;
    };
    if (!this.offers("openUserProfile") || !this.offers("checkFollowState")) done(MISSING);
    else open().then(done, () => done(FAILED));
  }

  // ---- shortcut

  override createShortCut(): void {
    const { handler } = this;
    tellShortcut(this.saveShortcut());
    if (!handler || !this.offers("saveAPKShortcut")) return;
    // Some versions of the host add it only while the player is away from the game.
    let hasLooked = false;
    const lookAgain = () => {
      handler.offShow?.(lookAgain);
      if (!hasLooked && !vq.adMgr.bCheckShortCut) this.checkShortCut();
      hasLooked = true;
    };
    handler.onShow?.(lookAgain);
  }

  private async saveShortcut(): Promise<void> {
    const { code } = await new Promise<HostObject>((tell) => this.handler!.saveAPKShortcut(tell));
    if (code !== SUCCESS) throw code;
  }

  /** The answer also goes to the home screen: 3 there, 2 not or unknown. */
  override async checkShortCut(done?: Report): Promise<void> {
    if (!this.offers("getAPKShortcutInstallStatus")) {
      done?.(2);
      return;
    }
    let result = 2;
    try {
      const { code, installed } = await new Promise<HostObject>((tell) =>
        this.handler!.getAPKShortcutInstallStatus(tell),
      );
      if (code === SUCCESS && installed) result = 3;
    } catch (error) {
      vq.log(error);
    }
    vq.event.trigger(vq.event.events.ADD_SHORTCUT_RESULT, result);
    done?.(result);
  }

  override beganTouchEvent(): void {
    if (this.offers("saveAPKShortcut") && !vq.adMgr.isAddShortcut)
      this.handler?.onTouchEnd?.(this.onTouchEnd);
  }

  override offTouchEvent(): void {
    if (this.offers("saveAPKShortcut")) this.handler?.offTouchEnd?.(this.onTouchEnd);
  }

  override onTouchEnd = (event: HostTouchEvent): void => touchShortcut(event);
}
