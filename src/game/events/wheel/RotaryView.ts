import { Button, Graphics, Label, register, type SceneNode, tween } from "@/engine";
import { itemLook } from "@/game/rewards/items/itemLook";
import { videoSuffix } from "@/game/rewards/videoSuffix";
import { GameManager } from "@/game/services/GameManager";
import { onItsDay } from "@/game/services/sameDay";
import { stageTag } from "@/game/services/stageTag";
import { cheer, popIn } from "@/ui";
import { UIView } from "@/vq/scripts/UIView";
import { vq } from "@/vq/scripts/vq";
import { wsconf } from "@/vq/scripts/wsconf";
import { drawPrize, type Prize, spinsLeft, todaysPrizes, videoSpins } from "./prizes";
import { moveWheel, startMotion, type WheelMotion } from "./WheelMotion";

/** The prize is looked at before the pop-up covers it. */
const PAUSE = 0.6;
/** Two lamps stand this far apart; every other one is lit. */
const LAMP = 15;
/** How far a passing pin bends the pointer. */
const BEND = 16;

/** The daily prize wheel. */
export class RotaryView extends UIView {
  static {
    register(RotaryView, "RotaryView");
  }
  rotaryData: WheelMotion = { ...startMotion(0, 0), isRunning: false };
  private wheel!: SceneNode;
  private sectors!: SceneNode;
  private pointer!: SceneNode;
  private draw!: SceneNode;
  private touchNode!: SceneNode;
  private lamps!: SceneNode;
  private lampSteps = 0;
  /** At which the wheel is about to stop. */
  private prize!: Prize;

  protected override onInit(): void {
    const wheel = this.view.get("rotaryNode");
    this.wheel = wheel.get("Table");
    this.sectors = this.wheel.get("Rewards");
    this.pointer = wheel.get("pointer");
    this.lamps = wheel.get("lamps");
    this.draw = wheel.get("BtnDraw");
    this.touchNode = this.view.get("touchNode");
    this.onClick(this.draw, this.onBtnDraw);
    this.onClick(this.view.get("BtnClose"), () => this.CloseView());
    vq.event.add(vq.event.events.CHANGE_SIGN_STATE, this, () => {
      // A new day's prizes must not come between a spin and its own.
      if (!this.rotaryData.isRunning) this.show();
    });
    this.touchNode.on("touch-end", () => vq.ui.UImodel.showToast("抽奖中"));
  }

  protected override onShow(): void {
    this.touchNode.active = false;
    this.show();
    for (const [i, cell] of this.sectors.children.entries()) popIn(cell, 0.25 + 0.05 * i);
  }

  // ---- drawing

  private get angle(): number {
    return Math.floor(360 / todaysPrizes().length);
  }

  private show(): void {
    const prizes = todaysPrizes();
    for (const [i, cell] of this.sectors.children.entries()) {
      cell.active = i < prizes.length;
      cell.angle = -i * this.angle;
      if (cell.active) this.showSector(cell, prizes[i]!);
    }
    this.levelFlags();
    this.showSpins();
  }

  /** Check marks stay upright, wherever the wheel stands. */
  private levelFlags(): void {
    for (const cell of this.sectors.children) cell.get("flag").angle = -this.wheel.angle - cell.angle;
  }

  private showSector(cell: SceneNode, prize: Prize): void {
    const { icon, label } = itemLook(prize);
    this.LoadImage(cell.get("Icon"), icon);
    cell.get("LblDesc").need(Label).string = /\d/.test(label) ? `x${prize.count}` : label;
    cell.get("chance").need(Label).string = prize.isWon ? "" : `${(prize.chance * 100).toFixed(1)}%`;
    cell.get("flag").active = prize.isWon;
    const veil = cell.get("veil").need(Graphics).clear();
    if (prize.isWon) veil.polygon(wedge(this.angle), { color: 0x2c5f94, alpha: 0.6 });
  }

  private showSpins(): void {
    const { freeRotaryCount, totalDraw } = GameManager.userManager.UserDaily;
    const videos = videoSpins();
    const isFree = freeRotaryCount > 0;
    this.draw.get("lblLayout").active = !isFree;
    this.draw.get("lblLayout/times").need(Label).string = `${videos}/${wsconf().maxLotteryTime}`;
    this.draw.need(Button).interactable = isFree || videos > 0;
    const today = this.view.get("side/today");
    today.get("num").need(Label).string = String(spinsLeft());
    for (const [i, pip] of today.get("pips").children.entries()) {
      pip.active = i < totalDraw + spinsLeft();
      pip.get("done").active = i < totalDraw;
      pip.get("next").active = i === totalDraw;
    }
  }

  // ---- spinning

  private onBtnDraw(): void {
    if (this.rotaryData.isRunning) return;
    const { adMgr, ui } = vq;
    if (GameManager.userManager.UserDaily.freeRotaryCount > 0) this.spin(true);
    else if (!videoSpins()) ui.UImodel.showToast("抽奖次数已用完");
    else {
      const done = onItsDay(() => {
        adMgr.trackApp("ads_click", { type: "ads_done" });
        // Midnight may have laid out others than those that the player spins for.
        if (!this.isLeaving) this.show();
        this.spin(false);
      });
      adMgr.trackApp("ads_click", { type: "wheel" });
      adMgr.playRewardVideo("wheel", videoSuffix(), done);
    }
  }

  /** The prize is the player's from here on, whatever becomes of the page or the screen. */
  private spin(isFree: boolean): void {
    const { sector, prize } = drawPrize(isFree);
    vq.adMgr.trackApp("Game wheel", {
      click: stageTag(`${GameManager.userManager.UserDaily.loocVideoCount}_${itemLook(prize).label}`),
    });
    // A video may end late: behind the screen, or while the wheel turns for the next one.
    if (this.isLeaving || this.touchNode.active) {
      present(prize);
      return;
    }
    this.prize = prize;
    this.touchNode.active = true;
    this.showSpins();
    this.rotaryData = startMotion(this.rotaryData.turn, 360 - sector * this.angle);
  }

  override update(seconds: number): void {
    const before = this.rotaryData;
    this.lampSteps += seconds * (before.isRunning ? 9 : 1.6);
    this.lamps.angle = LAMP * Math.floor(this.lampSteps);
    if (!before.isRunning) return;
    const motion = moveWheel(before, seconds);
    this.rotaryData = motion;
    this.wheel.angle = -motion.turn;
    this.levelFlags();
    // The pins stand on the borders of the sectors.
    const pin = ({ turn }: WheelMotion) => Math.floor(turn / this.angle + 0.5);
    if (pin(motion) !== pin(before)) this.click();
    if (!motion.isRunning) this.stopRotary();
  }

  private click(): void {
    GameManager.AudioMgr.playTick();
    this.pointer.stopActions();
    this.pointer.angle = BEND;
    tween(this.pointer).to(0.14, { angle: 0 }, "backOut").start();
  }

  private stopRotary(): void {
    GameManager.AudioMgr.playCoins();
    cheer(this.view.get("rotaryNode/stars"));
    this.scheduleOnce(() => {
      this.show();
      this.touchNode.active = false;
      present(this.prize);
    }, PAUSE);
  }
}

const present = ({ id, type, count }: Prize) => vq.ui.open(vq.ui.views.rewardView, { id, type, count });

const RADIUS = 283;

/** The outline of one sector around the top. */
function wedge(angle: number): { x: number; y: number }[] {
  const rim = Array.from({ length: 13 }, (_, i) => {
    const at = ((i / 12 - 0.5) * angle * Math.PI) / 180;
    return { x: RADIUS * Math.sin(at), y: RADIUS * Math.cos(at) };
  });
  return [{ x: 0, y: 0 }, ...rim];
}
