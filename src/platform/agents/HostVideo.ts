import { engine } from "@/engine";
import { vq } from "@/vq/scripts/vq";
import type { AdAgentBase, VideoAnswer } from "../AdAgentBase";
import type { HostAd, HostObject, RewardADViewItem } from "../hostAds";
import { REWARDED_VIDEO_ERROR } from "../platformTypes";
import { whenTouched } from "../whenTouched";
import { LONGEST_SILENCE, quietly } from "./hostCalls";

const { VIDEO_SUCCESS, VIDEO_LOAD_FAIL, VIDEO_UNFINISH, VIDEO_LOADING } = REWARDED_VIDEO_ERROR;

const LOAD_FAILED = "加载视频失败。";
export const NOT_MADE = "RewardedVideo创建失败";

/** `errCode` of a video that could not be made, and of one that the host is too old for. */
const FAILED = 3;
const TOO_OLD = 5;

export interface VideoRules {
  /** What the host is asked with: above all the advertisement's id, under the host's name for it. */
  ad: HostObject;
  /** The host's first version with such videos. */
  since?: string;
  /** `errCode` after the host's error notice. */
  errorCode?: number;
  /** The parameter of its analytics events. */
  event?: Record<string, string>;
  tooOld?: [code: number, message: string];
  busy?: string;
  missing?: string;
  broken?: string;
}

/** The rewarded video of a host. Each request gets exactly one answer, whatever the host reports afterwards. */
export class HostVideo {
  constructor(
    protected readonly agent: AdAgentBase,
    protected readonly rules: VideoRules,
  ) {}

  protected get state(): RewardADViewItem {
    return this.agent.rewardVideoAd;
  }

  create(): HostAd | undefined {
    const { agent, rules, state } = this;
    if (!agent.isValid(rules.since)) {
      state.errCode = TOO_OLD;
      return undefined;
    }
    try {
      const ad: HostAd = agent.handler!.createRewardedVideoAd(rules.ad);
      state.view = ad;
      state.errCode = 0;
      state.isLoaded = false;
      this.report("requestVideoAd");
      this.listen(ad);
      return ad;
    } catch (error) {
      vq.log(error);
      // One without its notices would never answer.
      state.view = undefined;
      state.errCode = FAILED;
      return undefined;
    }
  }

  protected listen(ad: HostAd): void {
    const { state } = this;
    ad.onLoad(() => {
      this.report("pullVideoAd");
      state.errCode = 0;
      state.isLoaded = true;
    });
    ad.onError((error: unknown) => {
      vq.log(error);
      state.errCode = this.rules.errorCode ?? 1;
      state.isLoaded = false;
      this.fail();
    });
    ad.onClose((result?: { isEnded?: boolean }) => {
      state.errCode = 0;
      this.end(Boolean(result?.isEnded));
      this.closed();
    });
  }

  /** After the answer to a video that was closed. */
  protected closed(): void {}

  preload(): Promise<void> {
    return quietly(() => (this.state.view ? this.state.view.load() : this.create()));
  }

  async show(done?: VideoAnswer): Promise<void> {
    const { agent, rules, state } = this;
    if (!agent.isValid(rules.since)) {
      done?.(...(rules.tooOld ?? [VIDEO_LOADING, NOT_MADE]));
      return;
    }
    if (state.isLoading) {
      done?.(VIDEO_LOADING, rules.busy ?? NOT_MADE);
      return;
    }
    const answer = this.expect(done);
    state.isLoading = true;
    try {
      if (!state.view) this.create();
      else if (!state.isLoaded && !(await this.load(state.view, answer))) return;
    } catch (error) {
      vq.log(error);
      answer(VIDEO_LOAD_FAIL, LOAD_FAILED);
      return;
    }
    // This showing uses up what was loaded.
    state.isLoaded = false;
    if (!state.view) answer(VIDEO_LOAD_FAIL, rules.missing ?? NOT_MADE);
    else if (state.errCode) answer(VIDEO_LOAD_FAIL, rules.broken ?? "创建或加载失败");
    else await this.play(state.view, answer);
  }

  /** Answers whether the player still waits: the host may have told of a failure meanwhile, or nothing at all. */
  protected async load(ad: HostAd, answer: VideoAnswer): Promise<boolean> {
    const giveUp = this.limit(answer);
    try {
      await ad.load();
    } finally {
      engine.clock.cancel(giveUp);
    }
    // The notice of an earlier failure is out of date.
    this.state.errCode = 0;
    return this.agent.videoCallback === answer;
  }

  /** The timer after which a video that hasn't loaded is given up. */
  protected limit(answer: VideoAnswer): number {
    return engine.clock.after(LONGEST_SILENCE, () => answer(VIDEO_LOAD_FAIL, LOAD_FAILED));
  }

  /** The outcome of a video that is on screen comes with its close notice. */
  protected async play(ad: HostAd, answer: VideoAnswer): Promise<void> {
    try {
      await this.present(ad, answer);
      this.state.isLoading = false;
      this.report("exposureVideoAd");
    } catch (error) {
      answer(VIDEO_LOAD_FAIL, messageOf(error));
    }
  }

  protected async present(ad: HostAd, answer: VideoAnswer): Promise<void> {
    this.limitSilence(answer);
    await ad.show();
  }

  /** Some hosts tell neither of the beginning nor of the end. A video that comes after all is paid. */
  limitSilence(answer: VideoAnswer): void {
    whenTouched(LONGEST_SILENCE, () => answer(VIDEO_LOADING, NOT_MADE));
  }

  /** Makes a request the one that the host's notices answer. One that still waited has lost its video. */
  expect(done?: VideoAnswer): VideoAnswer {
    const { agent } = this;
    this.end(false);
    let hasGoneOn = false;
    const answer: VideoAnswer = (code, message) => {
      if (agent.videoCallback !== answer) return;
      this.state.isLoading = false;
      // After a long silence, or the notice that the video is closed, its reward may still come.
      if (code === VIDEO_SUCCESS || code === VIDEO_LOAD_FAIL) agent.videoCallback = undefined;
      if (!hasGoneOn || code === VIDEO_SUCCESS) done?.(code, message);
      hasGoneOn = true;
    };
    agent.videoCallback = answer;
    return answer;
  }

  /** The video is over, whether it was watched to its end or not. */
  end(isEarned: boolean): void {
    if (isEarned) this.agent.videoCallback?.(VIDEO_SUCCESS, "视频播放完成。");
    else this.agent.videoCallback?.(VIDEO_UNFINISH, "视频未播放完成。");
  }

  fail(message = LOAD_FAILED): void {
    this.agent.videoCallback?.(VIDEO_LOAD_FAIL, message);
  }

  protected report(event: string): void {
    vq.adMgr.vorrelTrack(event);
    if (this.rules.event) vq.adMgr.dotSendEvent(event, { ...this.rules.event });
  }
}

/** A host's own words for what went wrong. */
export function messageOf(error: unknown): string {
  return (error as { errMsg?: string } | undefined)?.errMsg ?? String(error);
}
