/*
 * Fills one row of the day's task list and sends the player to where the task is done. The view
 * calls refresh with the lottery event and a task, and the row reads that task's record to show
 * progress and button. A click opens another screen and closes the task list, or plays a video
 * with the list left open. Following the account is left to a Follower that shares the same
 * button.
 */
import { register } from "@/engine";
import { tellEnd } from "@/game/events/closeAtEnd";
import { showTask } from "@/game/events/taskRow";
import { Follower } from "@/game/rewards/follow/Follower";
import { videoSuffix } from "@/game/rewards/videoSuffix";
import { GameManager } from "@/game/services/GameManager";
import { LotteryType } from "@/game/services/gameData";
import { isBeyond } from "@/game/services/records/UserLevel";
import { Component } from "@/vq/scripts/Component";
import { format } from "@/vq/scripts/helpers/format";
import { joined } from "@/vq/scripts/helpers/texts";
import { LanguageManager } from "@/vq/scripts/LanguageManager";
import type { LotteryTask } from "@/vq/scripts/remoteRecords";
import { vq } from "@/vq/scripts/vq";
import type { LotteryEvent } from "./LotteryEvent";
import type { LotteryTaskRecord } from "./LotteryTasks";

interface Face {
  /**
   * File name under texture/icon/, without the folder.
   */
  icon: string;
  /** With the values for its places. */
  text: (goal: number, record: LotteryTaskRecord) => [key: string, ...values: number[]];
}

/** Those who follow the game's account are asked for different things. */
const faces: Partial<Record<LotteryType, Face>> = {
  [LotteryType.SIGN]: { icon: "signIn", text: () => ["每日签到"] },
  [LotteryType.PASS_LEVEL]: {
    icon: "model_Alone",
    // Stages count from zero and chapters from one, so [3, 1] reads as chapter 3, stage 2.
    text: (_, { needPassLevel: [chapter, stage] }) => ["成功完成第%s章第%s关", chapter, stage + 1],
  },
  [LotteryType.KILL_MONSTER]: { icon: "guide_attack", text: (goal) => ["击毁%s个敌人", goal] },
  [LotteryType.LOOK_VIDEO]: { icon: "img_video", text: () => ["观看视频"] },
};

/** One of the day's tasks, with the way to where it is done. */
export class LotteryTaskItem extends Component {
  static {
    register(LotteryTaskItem, "LotteryTaskItem");
  }
  private event!: LotteryEvent;
  private curCfg!: LotteryTask;
  /**
   * The event is looked up only when the callback runs, so the follower can be made before refresh
   * has set it.
   */
  private readonly follower = new Follower(() => this.event.tasks.changeSchedule(LotteryType.FOLLOW, 1));

  protected override onAwake(): void {
    this.onClick(this.node.get("btn_complete"), this.openCall);
    vq.event.add(vq.event.events.onEnterForeground, this, () => this.follower.onReturn());
  }

  /**
   * Looked up by type at each use, since a kept record could be outdated.
   */
  private get record(): LotteryTaskRecord {
    return this.event.tasks.getTaskDataByType(this.curCfg.type);
  }

  refresh(event: LotteryEvent, task: LotteryTask): void {
    this.event = event;
    this.curCfg = task;
    const { type, reward } = task;
    const { record } = this;
    if (type === LotteryType.FOLLOW) {
      // Reads the row's fields instead of the arguments, so the offer lapses once the row is
      // refreshed with another task or the event ends.
      const isOffered = () => this.curCfg.type === LotteryType.FOLLOW && this.event.activitySwitch;
      const screen = vq.ui.views[event.lottery.screens.tasks];
      this.follower.startFrom(this.node.get("btn_complete"), screen, isOffered);
    }
    const isDone = record.status !== 0;
    // A stage is won once, whatever the operators have written.
    const goal = type === LotteryType.PASS_LEVEL ? 1 : event.tasks.goal(task);
    // Caps the display: with a goal of 20, a schedule of 35 shows 20/20. A finished task shows its
    // full goal, as a stage task can be met by the player's best stage whatever its schedule says.
    const progress = isDone ? goal : Math.min(record.schedule, goal);
    const { follow, icon: token } = event.lottery;
    // A type without an entry in faces, such as FOLLOW, takes the icon and text of the lottery
    // itself.
    const { icon, text } = faces[type as LotteryType] ?? { icon: follow.icon, text: () => [follow.text] };
    const [key, ...values] = text(goal, record);
    const isVideo = type === LotteryType.LOOK_VIDEO;
    showTask(this, {
      icon: `texture/icon/${icon}`,
      text: joined(format(LanguageManager.instance.getText(key), ...values), `(${progress}/${goal})`),
      progress: progress / goal,
      reward: { icon: `texture/icon/${token}`, label: `+${reward}` },
      button: isDone
        ? { label: "已完成" }
        : { label: isVideo ? "观看" : "前往", hue: isVideo ? "purple" : "blue" },
    });
  }

  private openCall(): void {
    const { ui } = vq;
    // Nothing is paid after the event's end, so nothing is asked for.
    if (!this.event.activitySwitch) {
      this.leaveFor(tellEnd);
      return;
    }
    // FOLLOW has no case because refresh has handed this same button to the follower.
    switch (this.curCfg.type) {
      case LotteryType.SIGN:
        this.leaveFor(() => ui.openUI(ui.views.signInView));
        break;
      case LotteryType.PASS_LEVEL:
        this.leaveFor(() => this.openStage());
        break;
      case LotteryType.KILL_MONSTER:
        this.leaveFor(() => ui.openUI(ui.views.selectLevel));
        break;
      case LotteryType.LOOK_VIDEO:
        // beginVideo runs at the click, before the video, and notes the day and whether this view
        // completes the task: with a goal of 3 and a schedule of 2 it does.
        vq.adMgr.playRewardVideo("lotteryTask", videoSuffix(), this.event.tasks.beginVideo(this.curCfg));
        break;
    }
  }

  /**
   * The event makes the task view close itself; the row doesn't hold that view.
   */
  private leaveFor(open: () => void): void {
    open();
    vq.event.trigger(vq.event.events[this.event.lottery.events.closeTasks]);
  }

  /** The wanted stage, or the one that the player is up to. */
  private openStage(): void {
    const { customManager, userManager } = GameManager;
    const { needPassLevel } = this.record;
    const { curSectionData } = userManager.UserLevel;
    // If the wanted stage is [3, 2] and the player is at [2, 5], the latter is opened, as the
    // former can't be reached yet.
    const [chapter, stage] = isBeyond(needPassLevel, curSectionData) ? curSectionData : needPassLevel;
    customManager.curCustomLevel = chapter;
    vq.ui.openUI(vq.ui.views.selectLevel, () => vq.event.trigger(vq.event.events.SelectLevel, stage));
  }
}
