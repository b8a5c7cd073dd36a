/*
 * Lets an egg float on a screen while its event is open, counts quick taps on it and opens the
 * reward screen once there are enough. Each tap restarts a countdown that runs in update; when it
 * runs out, the count and the cracks are reset. The configuration is read anew at each use, so a
 * change by the operators takes effect without a restart of the component.
 */
import { register, type SceneNode, tween } from "@/engine";
import { GameManager } from "@/game/services/GameManager";
import { Component } from "@/vq/scripts/Component";
import { vq } from "@/vq/scripts/vq";
import { eggTracks, PaintedEggType } from "./EggTrack";

/** Seconds between two taps, before the egg is whole again. */
const PATIENCE = 3;
const CRACK = 14;

/** An egg that drifts about on a screen and breaks under quick taps. */
export class PaintedEggShell extends Component {
  static {
    register(PaintedEggShell, "PaintedEggShell");
  }
  paintedType = PaintedEggType.home;
  private clickCount = 0;
  private clickCountTime = 0;
  private egg!: SceneNode;

  protected override onAwake(): void {
    this.egg = this.node.get("paintedEggshell");
    this.onClick(this.egg, this.clickEgg, this, false);
    vq.event.add(vq.event.events.LOAD_PATINEDEGG_SUCCESS, this, this.showEgg);
    this.showEgg();
  }

  /** What the egg holds while the event is open. Without its rewards there is nothing to be found. */
  private get conf() {
    if (vq.common.ActivitySwitchData.openPaintedEggshell !== 1) return undefined;
    return GameManager.activityMgr.getPaintedEggshellConfByPos(this.paintedType);
  }

  /**
   * Runs once at the start and again when the egg's configuration has arrived, since that may be
   * later than this component. The rings are hidden together with the egg.
   */
  private showEgg(): void {
    this.node.get("rings").active = this.egg.active = Boolean(this.conf);
  }

  /**
   * A countdown at 0 or below means that no taps are pending, so the egg is healed just once, in
   * the frame that crosses zero.
   */
  override update(seconds: number): void {
    if (this.clickCountTime <= 0) return;
    this.clickCountTime -= seconds;
    if (this.clickCountTime <= 0) this.heal();
  }

  private heal(): void {
    this.clickCount = 0;
    this.showCracks(false);
  }

  private showCracks(isCracked: boolean): void {
    this.egg.get("shell/whole").active = !isCracked;
    this.egg.get("shell/cracked").active = isCracked;
  }

  private clickEgg(): void {
    const { conf } = this;
    if (!conf) return;
    const { UImodel } = vq.ui;
    const tracks = eggTracks(this.paintedType);
    if (tracks.every(({ isEmpty }) => isEmpty)) UImodel.showToast("彩蛋已全部领取，请等待下次更新");
    if (tracks.every(({ isOver }) => isOver)) {
      UImodel.showToast("今日领取已达上限,请明天再来");
      return;
    }
    this.clickCount++;
    this.clickCountTime = PATIENCE;
    const { clickCount: needed = 1 } = conf;
    // With 4 taps needed the shares are 0.25, 0.5, 0.75 and 1, so cracks show from the second tap
    // and the fourth opens the egg. The lower bound of 1 keeps the division sound for 0 or a
    // negative number.
    this.knock(this.clickCount / Math.max(1, needed));
    // A negative number means that the egg can be tapped but never opens; 0 opens it at the first
    // tap, like 1.
    if (needed < 0 || this.clickCount < needed) return;
    this.clickCountTime = 0;
    this.heal();
    vq.ui.open(vq.ui.views.paintEggshell, { pos: this.paintedType });
  }

  /** The egg ducks and the water stirs; from the middle on it shows cracks. */
  private knock(share: number): void {
    GameManager.AudioMgr.playQuietly(CRACK, 0.3 + 0.7 * Math.max(0, Math.min(1, share)));
    this.showCracks(share >= 0.5);
    const shell = this.egg.get("shell");
    // A quick tap may come while the last bounce still runs; two tweens at once would pull at the
    // same scale and angle.
    shell.stopActions();
    tween(shell)
      .to(0.06, { scaleX: 1.06, scaleY: 0.9, angle: share * 8 })
      .to(0.3, { scaleX: 1, scaleY: 1, angle: 0 }, "backOut")
      .start();
    const ring = this.node.get("rings/wide");
    ring.stopActions();
    tween(ring).set({ scale: 0.8, opacity: 220 }).to(0.7, { scale: 1.9, opacity: 0 }, "sineOut").start();
  }
}
