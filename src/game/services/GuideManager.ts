import { engine } from "@/engine";
import { vq } from "@/vq/scripts/vq";
import { GameManager } from "./GameManager";
import { UPLOAD_INDEX } from "./records/UPLOAD_INDEX";
import type { GuideStep } from "./rows/lobbyRows";
import type { TableName } from "./rows/TableRows";

export type GuideName = Extract<TableName, `guide${string}`>;

/** Codes of the attribution service; settings of a published build. */
const TUTORIAL_EVENT = { begin: "", start: "", finish: "" };

/** Runs the tutorials: one step after the other, each shown by the guide view. */
export class GuideManager {
  /** The running tutorial. */
  guidName: GuideName | undefined;
  curGuide: GuideStep[] = [];
  /** Steps started so far; -1 after the end. */
  guidIndex = 0;
  cb: (() => void) | undefined;
  startTime = 0;
  /** Whoever waits on the bus for a step's event. */
  private readonly waiting = {};

  constructor() {
    vq.event.add(vq.event.events.Game_End, this, this.onBattleEnd);
  }

  runGuid(name: GuideName, done?: () => void): void {
    const steps = GameManager.dataManager.getConf(name);
    if (!steps) return;
    this.clearStage();
    this.guidName = name;
    this.curGuide = [...steps.values()];
    this.guidIndex = 0;
    this.cb = done;
    this.next();
    if (name !== "guidePlay") return;
    vq.adMgr.trackApp("guideStart", { [`${name}Start`]: 1 });
    vq.adMgr.adjustEventApp(TUTORIAL_EVENT.begin);
  }

  isFinish(name: string): boolean {
    return Boolean(GameManager.userManager.UserData.guides[name]);
  }

  next(): void {
    const step = this.curGuide[this.guidIndex];
    if (!step) return;
    this.startTime = engine.now();
    this.guidIndex++;
    this.report("Start");
    const following = this.curGuide[this.guidIndex];
    if (following?.activeCmd) this.awaitStep(following.activeCmd);
    vq.ui.open(vq.ui.views.guide, step, () => this.onStepDone());
  }

  private awaitStep(event: string): void {
    vq.event.addOnce(event, this.waiting, () => this.next());
  }

  /** An overlay that was left over would keep all touches from the player. */
  private clearStage(): void {
    vq.event.removeAll(this.waiting);
    vq.ui.closeUI(vq.ui.views.guide);
  }

  /**
   * A battle may be lost in the middle of its lesson. What the lesson shows after the battle still follows;
   * without such a step it is given up.
   */
  private onBattleEnd(): void {
    if (!this.guidName || this.curGuide[this.guidIndex]?.activeCmd) return;
    this.clearStage();
    const place = this.curGuide.findIndex((step, i) => i >= this.guidIndex && step.activeCmd);
    const event = this.curGuide[place]?.activeCmd;
    this.guidIndex = place;
    if (event) this.awaitStep(event);
    else this.guidName = undefined;
  }

  private onStepDone(): void {
    this.report("finish");
    const following = this.curGuide[this.guidIndex];
    if (!following) {
      this.endGuide();
      return;
    }
    vq.ui.hideUI(vq.ui.views.guide);
    if (!following.activeCmd) this.next();
  }

  endGuide(): void {
    this.saveFinish(this.guidName);
    this.guidName = undefined;
    this.guidIndex = -1;
    vq.ui.closeUI(vq.ui.views.guide);
    engine.clock.after(100, () => {
      const done = this.cb;
      this.cb = undefined;
      done?.();
    });
  }

  saveFinish(name: string | undefined = this.guidName): void {
    if (!name) return;
    const { userManager } = GameManager;
    userManager.UserData.guides[name] = true;
    if (name === "guideStartGame" || this.guidName === "guideStartGame") {
      vq.adMgr.trackApp("guideFinish", { [`${name}finish`]: 2 });
      vq.adMgr.adjustEventApp(TUTORIAL_EVENT.finish);
    }
    vq.log("完成引导： ", name);
    vq.ui.isFinishGuide = this.isFinish("guideStartGame");
    userManager.saveUserInfo(UPLOAD_INDEX.UPLOAD_INDEX_USERINFO);
  }

  private report(moment: "Start" | "finish"): void {
    const name = this.guidName ?? "";
    const step = this.guidIndex;
    if (GameManager.userManager.isNewDayUser) {
      vq.adMgr.dotSendEvent(name, { [`${moment}${step}`]: "1" });
      vq.adMgr.trackApp(moment === "Start" ? "guideStart" : "guideFinish", { [`${name}_new`]: step });
      vq.adMgr.adjustEventApp(moment === "Start" ? TUTORIAL_EVENT.start : TUTORIAL_EVENT.finish);
    }
    vq.adMgr.dotSendEvent(name, { [`Old${moment}${step}`]: "1" });
  }
}
