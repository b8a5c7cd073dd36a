/*
 * Runs a small state machine behind one button: ready, recording, recorded. Presses and
 * startByItself only ask the recorder to start or stop, while the state follows from the
 * RECORDER_START and END_RECORDER events, so the picture shows what the recorder really reported.
 * Sharing leads back to ready.
 */
import { engine, register } from "@/engine";
import { GameManager } from "@/game/services/GameManager";
import { Component } from "@/vq/scripts/Component";
import { joined } from "@/vq/scripts/helpers/texts";
import { LanguageManager } from "@/vq/scripts/LanguageManager";
import { vq } from "@/vq/scripts/vq";

enum RecorderState {
  READY = 0,
  RECORDING = 1,
  RECORDED = 2,
}

const pictures = {
  [RecorderState.READY]: "start_recorder",
  [RecorderState.RECORDING]: "recording",
  [RecorderState.RECORDED]: "recorderSucc",
};

/** Milliseconds. */
const SHORTEST_FILM = 5000;

/** Films the battle on hosts that can, and shares the film. */
export class RecorderButton extends Component {
  static {
    register(RecorderButton, "RecorderButton");
  }
  private state = RecorderState.READY;

  protected override onAwake(): void {
    this.node.on("touch-end", this.press, this);
    this.setState(RecorderState.READY);
    // Hidden where the host can't record, and until the player has finished the play guide.
    this.node.active = vq.ttRecorder.isCanRecord && GameManager.guideManager.isFinish("guidePlay");
    const { events } = vq.event;
    vq.event.add(events.RECORDER_START, this, () => this.setState(RecorderState.RECORDING));
    vq.event.add(events.END_RECORDER, this, () => this.setState(RecorderState.RECORDED));
  }

  private setState(state: RecorderState): void {
    this.state = state;
    this.LoadImage(this.node.get("lab"), `texture/gameUI/${pictures[state]}`);
  }

  /** Films the great moments by itself, and goes on with another film when one is full. */
  startByItself(): void {
    const { ttRecorder } = vq;
    // A finished film waits to be shared, so an automatic start must not take its place.
    if (ttRecorder.isCanRecord && !ttRecorder.isRecording && this.state !== RecorderState.RECORDED)
      this.start(true);
  }

  private start(restarts: boolean): void {
    vq.ttRecorder.startRecorder(undefined, restarts);
    this.scheduleOnce(() => vq.ttRecorder.shotGameScreen(), 2);
  }

  private press(): void {
    const { ttRecorder, ui } = vq;
    // The finished film comes first, then the start, and only a running film can reach the length
    // check. Pressed after 3200 ms, it shows the message and goes on filming; from 5000 ms on, it
    // stops.
    if (this.state === RecorderState.RECORDED) this.share();
    else if (!ttRecorder.isRecording) this.start(false);
    else if (engine.clock.elapsed - ttRecorder.recordingTime < SHORTEST_FILM)
      ui.UImodel.showToast("录屏时长不能少于5秒");
    else ttRecorder.stopRecorder();
  }

  private share(): void {
    // Success and failure both end in ready, so a film gets one try at sharing.
    const done = (message: string) => {
      vq.ui.UImodel.showToast(message);
      this.setState(RecorderState.READY);
    };
    vq.ttRecorder.shareRecord(
      () => done(payShare()),
      () => done("分享录屏失败"),
      null,
      true,
    );
    // The host failed to film, so there is nothing to share.
    if (!vq.ttRecorder.recordingTime) this.setState(RecorderState.READY);
  }
}

/** Pays the first shares of a day; answers what the player is told. */
function payShare(): string {
  const { userManager, customManager, ws } = GameManager;
  const { shareTimes, shareGoldCount } = ws.wsconf;
  // With shareTimes at 3, the shares that find a count of 0, 1 or 2 are paid; the next finds 3 and
  // gets the plain message.
  if (userManager.UserDaily.shareCount >= shareTimes) return "分享录屏成功";
  userManager.UserDaily.shareCount++;
  userManager.fixGold(shareGoldCount, "other", `${customManager.curLevelId}_recorderShare`);
  const text = (key: string) => LanguageManager.instance.getText(key);
  return text("分享录屏成功,获得") + joined(String(shareGoldCount), text("金币"));
}
