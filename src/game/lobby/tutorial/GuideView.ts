/*
 * Plays one tutorial step at a time: it points at a button, speaks, sends commands and waits for
 * the condition that ends the step. onShow takes the step and the runner's callback; initStep
 * clears the old state and blocks input for the delay, and startStep then sets up message, target
 * and finish. The ways to end a step meet in onNext, which calls the runner. Touch and event
 * listeners compare conf with the step they were made for, so a late one cannot end another step.
 * Called and fallen enemies are counted across steps.
 */
import {
  Button,
  engine,
  isValid,
  Label,
  type NodeTouchEvent,
  register,
  type SceneNode,
  Skeleton,
  tween,
} from "@/engine";
import { GameManager } from "@/game/services/GameManager";
import type { GuideStep } from "@/game/services/rows/lobbyRows";
import { UIView } from "@/vq/scripts/UIView";
import { vq } from "@/vq/scripts/vq";
import { areaOf } from "./areaOf";
import { clearOf } from "./clearOf";
import { monsterCalls, SUBMARINE } from "./monsterCalls";
import { Shade } from "./Shade";

/** A finish condition that means a touch released on the target. */
const TOUCHED = "1";
/**
 * Another nonzero mask still shows the focus and answers wrong touches, but is not dark.
 */
const DIMMED = 1;
/** All the enemies that the first battle brings. */
const ALL_CALLED = 6;

declare module "@/vq/scripts/ViewConfig" {
  interface ViewData {
    guide: [step: GuideStep, next: () => void];
  }
}

/** Shows one step of a tutorial over the current screen and tells the runner when it is done. */
export class GuideView extends UIView<"guide"> {
  static {
    register(GuideView, "GuideView");
  }
  conf!: GuideStep;
  next: () => void = () => {};
  /**
   * Not reset between steps, as a later step may wait for enemies that are already gone.
   */
  killCount = 0;
  private callCount = 0;
  /** The playback of the running voice; -1 for none. */
  private voice = -1;
  private target: SceneNode | null = null;
  private tutor!: SceneNode;
  private focus!: SceneNode;
  private hint!: SceneNode;
  private hand!: SceneNode;
  private btn!: SceneNode;
  private eventBlock!: SceneNode;

  protected override onInit(): void {
    const { view } = this;
    this.tutor = view.get("tutor");
    this.focus = view.get("focus");
    this.hint = view.get("focus/c");
    this.hand = view.get("hand");
    this.btn = view.get("btn");
    this.eventBlock = view.get("eventBlock");
    // This pulse runs on the inner node, so that showHand can scale the outer one independently.
    tween(this.hand.get("hand")).to(0.5, { scale: 1.2 }).to(0.5, { scale: 1 }).forever().start();
    this.tutor.get("bird").need(Skeleton).setAnimation(0, "talk");
    vq.ui.UImodel.keepReadable(this.tutor.get("bubble"));
    this.btn.on("touch-end", this.onClickBtn, this);
    this.focus.get("mask").on("touch-end", this.errTips, this);
    // A frame later, when the target has its new place.
    engine.screen.events.on("resize", () => this.scheduleOnce(this.placeTutor), this);
    this.onEvent();
  }

  private onEvent(): void {
    const { event } = vq;
    for (const name of Object.keys(monsterCalls)) event.add(name, this, () => this.callMonsters(name));
    event.add(event.events.Die_Monster, this, () => {
      this.killCount++;
      if (this.killCount === ALL_CALLED) event.trigger("callMonster3_finish");
    });
    event.add("Gudie_SaveFinish", this, () => GameManager.guideManager.saveFinish());
  }

  /** Enemies come from outside the picture. */
  private callMonsters(name: string): void {
    const { width, height } = engine.screen;
    for (const { x, y } of monsterCalls[name]) {
      this.callCount++;
      // x is added to half the width, while y is a factor: at a height of 720, y = 1 gives 510,
      // which is 150 past the edge at 360.
      const place = { x: width / 2 + x, y: y * (height / 2 + 150) };
      vq.event.trigger(vq.event.events.Call_Monster, SUBMARINE, place);
    }
  }

  protected override onShow(): void {
    [this.conf, this.next] = this._data;
    this.initStep();
  }

  initStep(): void {
    for (const part of [this.tutor, this.focus, this.hint, this.hand, this.btn]) part.active = false;
    this.target = null;
    // Keeps touches from the screen below until the step has begun.
    this.eventBlock.active = true;
    this.stopVoice();
    this.scheduleOnce(() => {
      this.eventBlock.active = false;
      this.startStep();
    }, this.conf.delayTime);
  }

  startStep(): void {
    const { conf } = this;
    const { msg, btnId, mask, finishCmd, sendCmd, autoFinish } = conf;
    this.speak();
    if (msg) this.readyMsg(msg);
    if (autoFinish) this.scheduleOnce(() => this.autoFinish(), autoFinish);
    for (const command of sendCmd?.split(",") ?? []) vq.event.trigger(command);
    // A command may have ended the battle, and the step with it.
    if (!this.isValid || this.conf !== conf) return;
    if (btnId) this.setBtn(btnId);
    else this.eventBlock.active = Boolean(mask);
    // Comes after setBtn, since the bird has to keep clear of the target found there.
    if (msg) this.placeTutor();
    if (finishCmd && finishCmd !== TOUCHED) this.awaitFinish(finishCmd);
    else if (!finishCmd) this.btn.active = true;
    // A touch cannot come on a target that is missing or hidden, and a step with no message,
    // button or condition has nothing to wait for. Both go on at once instead of holding the
    // player.
    const isBeyondReach = finishCmd === TOUCHED && !this.target?.activeInHierarchy;
    if (isBeyondReach || (!finishCmd && !msg && !btnId)) this.onNext();
  }

  /**
   * A field and not a method, so that it keeps its this when handed to scheduleOnce.
   */
  private readonly placeTutor = (): void => {
    Object.assign(this.tutor, clearOf(this.target));
  };

  private awaitFinish(event: string): void {
    const { conf } = this;
    if (this.hasHappened(event)) {
      this.onNext();
      return;
    }
    // The listener can outlive its step, as when autoFinish ends it first; hence the comparison.
    vq.event.addOnce(event, this, () => {
      if (this.conf === conf) this.onNext();
    });
  }

  /** Enemies that fell before a step began to wait for it will not fall again. */
  private hasHappened(event: string): boolean {
    if (event === "callMonster3_finish") return this.killCount >= ALL_CALLED;
    // Three called and three fallen means that none is left to die, so a wait for the event could
    // last forever.
    return event === vq.event.events.Die_Monster && this.killCount >= this.callCount;
  }

  private speak(): void {
    const { audio } = this.conf;
    if (!audio || vq.adMgr.isGOOGLE) return;
    GameManager.AudioMgr.playEffect(audio, false, (playback) => {
      // It may start late.
      if (this.isValid && this.conf.audio === audio) this.voice = playback;
      else GameManager.AudioMgr.stopEffect(playback);
    });
  }

  private stopVoice(): void {
    if (this.voice !== -1) GameManager.AudioMgr.stopEffect(this.voice);
    this.voice = -1;
  }

  readyMsg(msg: string): void {
    this.tutor.get("msg").need(Label).string = msg;
    this.tutor.active = true;
    this.tutor.stopActions();
    this.tutor.scale = 0.6;
    tween(this.tutor).to(0.25, { scale: 1 }, "backOut").start();
  }

  private findTarget(id: number): SceneNode | null {
    const row = GameManager.dataManager.getConf("btns").get(id);
    if (!row) vq.log("按钮未配置", this.conf);
    return row ? engine.scene.find(row.url) : null;
  }

  /**
   * When nothing is found, the target stays null, which startStep takes as out of reach for a step
   * that waits for a touch.
   */
  setBtn(id: number): void {
    const target = this.findTarget(id);
    if (!target) return;
    const { conf } = this;
    this.target = target;
    // Done before the focus shows, so that it does not appear at its last place.
    this.follow();
    if (conf.hand) this.showHand();
    if (conf.mask) {
      this.focus.active = true;
      this.focus.get("mask").need(Shade).isDark = conf.mask === DIMMED;
      this.btn.active = false;
    }
    if (conf.finishCmd !== TOUCHED) return;
    const touched = () => {
      if (isValid(this.node) && this.conf === conf) this.onNext();
    };
    target.once("touch-end", touched, this);
  }

  private showHand(): void {
    const { hand } = this;
    hand.active = true;
    hand.stopActions();
    hand.scale = 2;
    hand.opacity = 0;
    tween(hand).to(0.2, { scale: 1 }).set({ opacity: 255 }).start();
  }

  /** The target may still be on its way to its place. */
  override lateUpdate(): void {
    if (this.target) this.follow();
  }

  private follow(): void {
    // A target destroyed during the step leaves focus and hand where they were.
    if (!isValid(this.target)) return;
    const { x, y, width, height, angle } = areaOf(this.target!, this.view);
    this.focus.setPosition(x, y);
    this.focus.setSize(width, height);
    this.focus.angle = angle;
    this.hand.setPosition(x, y);
    // At the end of wide buttons, beside the text or price in their middle, and never on a neighbour.
    const aside = Math.max(0, (width - height) / 2);
    // A button of 200 by 80 gives 60, a square one 0.
    this.hand.get("hand").x = this.focus.get("ring").x = aside;
    // Nothing points at what has yet to fade in.
    this.hand.get("hand").opacity = this.focus.get("ring").opacity = opacityOf(this.target!);
    // The smaller side sets the size: 152 gives 190 / 95 = 2, while 80 would give about 1.05 and
    // is raised to 1.1.
    this.focus.get("ring").scale = Math.max(1.1, (Math.min(width, height) * 1.25) / 95);
  }

  autoFinish(): void {
    const { btnId, finishCmd } = this.conf;
    // Clicks the button in the player's place, so that its action is not left out when the step
    // ends by itself.
    if (btnId && finishCmd === TOUCHED) this.findTarget(btnId)?.getComponent(Button)?.click();
    this.onNext();
  }

  /** Draws the eye from where the player has touched to where he should. */
  errTips(touch: NodeTouchEvent): void {
    const { hint } = this;
    // Taken in the focus's own coordinates, where 0, 0 is its place on the target; the tween below
    // runs there.
    const { x, y } = touch.in(this.focus);
    hint.active = true;
    hint.stopActions();
    hint.setPosition(x, y);
    hint.scale = 1;
    tween(hint).to(0.5, { scale: 0, x: 0, y: 0 }).start();
  }

  onClickBtn(): void {
    if (!this.conf.finishCmd && !this.conf.mask) this.onNext();
  }

  onNext(): void {
    // Has to come before next, which may start another step: a timer left from this one could end
    // it early, and clearing later would take the new step's timers too.
    this.unscheduleAllCallbacks();
    this.next();
  }

  protected override onClose(): void {
    engine.screen.events.offTarget(this);
    this.stopVoice();
  }
}

/** With that of all that it is in. */
const opacityOf = ({ opacity, parent }: SceneNode): number =>
  parent ? (opacity * opacityOf(parent)) / 255 : opacity;
