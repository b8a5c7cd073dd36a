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

  private askFollowState(answer: (state: FollowState) => void): void {
    this.handler?.checkFollowState({ ...account, callback: answer });
  }

  /** 0 the player follows, 1 doesn't. */
  override checkFollowAwemeState(done: Report): void {
    if (!this.offers("checkFollowState")) done(MISSING);
    else
      this.askFollowState(({ errorCode, hasFollow }) => {
        if (errorCode === TOO_OLD) done(MISSING);
        else done(hasFollow ? 0 : 1);
      });
  }

  override openAwemeUserProfile(done: Report): void {
    if (!this.offers("openUserProfile") || !this.offers("checkFollowState")) {
      done(MISSING);
      return;
    }
    this.askFollowState(({ errorCode }) => {
      if (errorCode === TOO_OLD) {
        done(FAILED);
        return;
      }
      const callback = ({ errorCode: code }: FollowState) => done(code === SUCCESS ? 0 : FAILED);
      try {
        this.handler?.openUserProfile({ ...account, callback });
      } catch (error) {
        vq.log(error);
        done(FAILED);
      }
    });
  }

  // ---- shortcut

  override createShortCut(): void {
    const { handler } = this;
    if (!handler || !this.offers("saveAPKShortcut")) {
      tellShortcut(false);
      return;
    }
    handler.saveAPKShortcut(({ code }: HostObject) => tellShortcut(code === SUCCESS));
    // Some versions of the host add it only while the player is away from the game.
    let hasLooked = false;
    const lookAgain = () => {
      handler.offShow?.(lookAgain);
      if (!hasLooked && !vq.adMgr.bCheckShortCut) this.checkShortCut();
      hasLooked = true;
    };
    handler.onShow?.(lookAgain);
  }

  /** The answer also goes to the home screen: 3 there, 2 not or unknown. */
  override checkShortCut(done?: Report): void {
    const answer = (result: number) => {
      vq.event.trigger(vq.event.events.ADD_SHORTCUT_RESULT, result);
      done?.(result);
    };
    if (!this.offers("getAPKShortcutInstallStatus")) done?.(2);
    else
      this.handler?.getAPKShortcutInstallStatus(({ code, installed }: HostObject) =>
        answer(code === SUCCESS && installed ? 3 : 2),
      );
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
