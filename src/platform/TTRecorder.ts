/*
 * Drives the host's screen recorder and keeps the state of one film: running flag, time, path and
 * marked moments. startRecorder() and stopRecorder() give orders to the recorder, and the flag
 * turns when the host answers through onRecorderStart(), onRecorderStop() or onRecorderError().
 * The last two end in tellStopped(), which calls whoever asked for the stop. A film that is long
 * enough gets a path, cut on TT, and shareRecord() can then publish it.
 */
import { engine, perGame } from "@/engine";
import { vq } from "@/vq/scripts/vq";
import { quietly } from "./agents/hostCalls";
import type { HostObject } from "./hostAds";
import { askHost, hostObject } from "./hostObject";
import { shareClip, videoQuery } from "./shareClip";

type Callback = (() => void) | undefined;

/** Seconds. */
const HOST_LIMIT = 300;
const CLIP = [15, 0];
/** Milliseconds. */
const LONGEST = 298000;
const SHORTEST = 5000;
const SHARED_BY_ITSELF = 30000;
const SHARE_SPACING = 1000;

/** Films the screen on hosts that can, and publishes the end of the film. Elsewhere only the flag moves. */
export class TTRecorder {
  static getInstance = perGame(() => new TTRecorder());

  isRecording = false;
  /** When the running film began; afterwards its length. Milliseconds. */
  recordingTime = 0;
  /** The clip's file, or the host's name for it. */
  videoPath: string | undefined;
  private madeRecorder: HostObject | undefined;
  private isSharing = false;
  private stopped: Callback;
  private autoShare: Callback;
  private restarts = false;
  private autoShareTimer = -1;
  private limitTimer = -1;
  /**
   * Indexes by which the host knows the marked moments; cut() hands them over in place of CLIP.
   */
  private highlights: number[] = [];
  private highlight = 0;

  get isCanRecord(): boolean {
    return vq.adMgr.isTT || vq.adMgr.isKS;
  }

  private get host(): HostObject | undefined {
    return this.isCanRecord ? hostObject(vq.adMgr.isTT ? "tt" : "kwaigame") : undefined;
  }

  /** The host's recorder, made when it is first needed. */
  private get recorder(): HostObject | undefined {
    const call = vq.adMgr.isTT ? "getGameRecorderManager" : "createMediaRecorder";
    if (this.madeRecorder || !this.host?.[call]) return this.madeRecorder;
    // The recorder is kept only after all three listeners are attached. If anything here throws,
    // nothing is kept and the next access tries again.
    try {
      const recorder: HostObject = this.host[call]();
      recorder.onStart(() => this.onRecorderStart());
      recorder.onStop((film: HostObject) => this.onRecorderStop(film));
      recorder.onError((error: unknown) => this.onRecorderError(error));
      this.madeRecorder = recorder;
    } catch (error) {
      vq.log("当前版本不支持录屏", error);
    }
    return this.madeRecorder;
  }

  // ---- filming

  /** `share` publishes the film by itself, where the host allows that; `restart` begins another at the limit. */
  startRecorder(share?: () => void, restart = false): void {
    const { recorder } = this;
    if (!recorder) {
      // With no recorder only the flag tells of filming; stopRecorder() takes it back and calls
      // its listener at once.
      this.isRecording = true;
      return;
    }
    if (this.isRecording) {
      vq.log("录屏中");
      return;
    }
    this.autoShare = share;
    this.restarts = restart;
    vq.event.trigger(vq.event.events.RECORDER_START);
    this.forgetFilm();
    this.order("start", ...(vq.adMgr.isTT ? [{ duration: HOST_LIMIT, isMarkOpen: false }] : []));
  }

  /** A recorder that refuses has no film, as one that fails later. */
  private order(call: "start" | "stop", ...options: object[]): void {
    try {
      this.recorder![call](...options);
    } catch (error) {
      // A throw takes the same path as a failure told later, so the listener of stopRecorder() is
      // still called.
      this.onRecorderError(error);
    }
  }

  private onRecorderStart(): void {
    if (this.isRecording) return;
    this.isRecording = true;
    this.highlights = [];
    this.highlight = 0;
    // Holds the moment of the start until onRecorderStop() subtracts it: a start at 12000 and a
    // stop at 52000 leave 40000.
    this.recordingTime = engine.clock.elapsed;
    // This is 298 seconds, two short of the limit ordered from a TT host, so the game ends the
    // film itself and can show its toast and restart.
    this.limitTimer = engine.clock.after(LONGEST, () => this.reachLimit());
    if (vq.adMgr.isKS && this.autoShare) {
      this.autoShareTimer = engine.clock.after(SHARED_BY_ITSELF, () => {
        // Read before stopRecorder(), whose clearTimers() wipes the field.
        const share = this.autoShare;
        // By now recordingTime is the length, or 0 for a forgotten film, which isn't shared.
        this.stopRecorder(() => this.recordingTime >= SHORTEST && share?.());
      });
    }
  }

  private reachLimit(): void {
    vq.ui.UImodel.showToast("录屏完成");
    // The new film starts without arguments, so it neither shares itself nor restarts at its own
    // limit.
    this.stopRecorder(this.restarts ? () => this.startRecorder() : undefined);
  }

  stopRecorder(done?: () => void): void {
    this.clearTimers();
    if (this.recorder && this.isRecording) {
      vq.event.trigger(vq.event.events.END_RECORDER);
      // Set before the order, because a recorder that throws leads to tellStopped() within that
      // call.
      this.stopped = done;
      this.order("stop");
      return;
    }
    this.isRecording = false;
    done?.();
  }

  private clearTimers(): void {
    engine.clock.cancel(this.limitTimer);
    engine.clock.cancel(this.autoShareTimer);
    this.autoShare = undefined;
  }

  private forgetFilm(): void {
    this.videoPath = undefined;
    this.recordingTime = 0;
  }

  private async onRecorderStop(film: HostObject): Promise<void> {
    // This also drops a stop that follows an error, as the flag is down by then.
    if (!this.isRecording) return;
    this.clearTimers();
    this.isRecording = false;
    this.recordingTime = engine.clock.elapsed - this.recordingTime;
    // A length of 4999 is forgotten, 5000 is kept. On TT the path is set only when the cutting is
    // over, and the listener is told after that.
    if (this.recordingTime < SHORTEST) this.forgetFilm();
    else this.videoPath = vq.adMgr.isTT ? await this.cut(film.videoPath) : film.videoID;
    this.tellStopped();
  }

  /** The end of the film, or its great moments when some were marked. */
  private async cut(path: string): Promise<string> {
    const timeRange = this.highlights.length ? this.highlights : CLIP;
    try {
      return (await askHost(this.recorder!, "clipVideo", { path, timeRange })).videoPath;
    } catch (reason) {
      vq.error("剪辑视频失败", reason);
      return path;
    }
  }

  private onRecorderError(error: unknown): void {
    vq.error("录屏错误: ", error);
    this.clearTimers();
    this.isRecording = false;
    this.forgetFilm();
    this.tellStopped();
  }

  /** Whoever stopped the film waits for this, whether there is a video or not. */
  private tellStopped(): void {
    const { stopped } = this;
    // Cleared first, because the listener may start a film at once, as the one from reachLimit()
    // does, and an error there would call it again.
    this.stopped = undefined;
    stopped?.();
  }

  pasueRecorder(done?: () => void): void {
    this.hold("pause", done);
  }

  resumeRecorder(done?: () => void): void {
    this.hold("resume", done);
  }

  private hold(call: "pause" | "resume", done: Callback): void {
    if (this.recorder && this.isRecording) {
      this.recorder[call]();
      return;
    }
    this.isRecording = false;
    done?.();
  }

  onEnterBackground(): void {
    if (this.isRecording) quietly(() => this.recorder?.pause?.());
  }

  onEnterForeground(): void {
    if (this.isRecording) quietly(() => this.recorder?.resume?.());
  }

  /** Marks a great moment, in seconds before and after now. Only a greater one replaces it. */
  recordClip(kind: number, start: number, end: number, done?: () => void): void {
    if (vq.adMgr.isKS) return;
    if (!this.recorder || !this.isRecording) {
      this.isRecording = false;
      done?.();
    } else if (kind > this.highlight) {
      // After a kind 2, another 2 or a 1 is ignored, while a 3 drops the earlier index. A kind
      // must be above 0 to count at all.
      this.highlights = [];
      this.highlight = kind;
      askHost(this.recorder, "recordClip", { timeRange: [start, end] }).then(
        ({ index }) => this.highlights.push(index),
        (reason) => vq.log(reason),
      );
    }
  }

  // ---- sharing

  shareRecord(success: () => void, failure: () => void, target: unknown, isFilm: boolean): void {
    if (!this.recorder) return;
    if (isFilm && !this.recordingTime) {
      vq.error("录屏太短时间");
      vq.ui.UImodel.showToast("录屏失败，录屏时长不能少于5S");
      return;
    }
    if (this.videoPath === undefined || this.isSharing) {
      vq.error(this.isSharing ? "分享中" : "没有录屏地址");
      return;
    }
    this.isSharing = true;
    // The bar falls after 1000 milliseconds, whether or not the host has answered.
    engine.clock.after(SHARE_SPACING, () => {
      this.isSharing = false;
    });
    const succeed = () => success.call(target);
    const fail = () => failure.call(target);
    if (vq.adMgr.isKS) this.publish(succeed).catch(fail);
    else if (isFilm) shareClip(this.host!, this.videoPath).then(succeed, fail);
    else {
      vq.error("没有录屏地址");
      fail();
    }
  }

  private async publish(succeed: () => void): Promise<void> {
    await new Promise<void>((done, refuse) =>
      this.recorder!.publishVideo({
        video: this.videoPath,
        callback: (error: unknown) => (error ? refuse(error) : done()),
      }),
    );
    // Reached only without an error. A refused publishing keeps the film for another try; a
    // successful one forgets it.
    succeed();
    this.forgetFilm();
    engine.clock.after(SHARE_SPACING, () => vq.event.trigger(vq.event.events.SHARE_SUCCESS));
  }

  /** Pictures of the battle. Nothing shows them yet, so none are taken. */
  shotGameScreen(): unknown[] {
    return [];
  }

  // ---- the host

  get isDouYin(): boolean {
    return vq.adMgr.isTT && this.host?.getSystemInfoSync?.().appName === "Douyin";
  }

  /** The video through which the game was opened; 0 for none. */
  getLaunchOptionsSync(): unknown {
    // Away from TT the answer is undefined, not 0.
    if (!vq.adMgr.isTT) return undefined;
    return this.host?.getLaunchOptionsSync().query?.[videoQuery(vq.adMgr.curAppID)] ?? 0;
  }
}
