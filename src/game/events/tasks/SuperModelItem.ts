/*
 * Shows one task of the super mode and sends the player to where it can be done. `refresh` stores
 * the task and draws it; a press then opens another view, shares, or plays a video. Sharing and
 * videos report progress from their callbacks here, while the tasks that leave the view are
 * advanced elsewhere. Following has a path of its own through `Follower`.
 */
import { register } from "@/engine";
import { tellEnd } from "@/game/events/closeAtEnd";
import { showTask } from "@/game/events/taskRow";
import { Follower } from "@/game/rewards/follow/Follower";
import { videoSuffix } from "@/game/rewards/videoSuffix";
import { GameManager } from "@/game/services/GameManager";
import type { EventTaskRow } from "@/game/services/rows/lobbyRows";
import { Component } from "@/vq/scripts/Component";
import { joined } from "@/vq/scripts/helpers/texts";
import { LanguageManager } from "@/vq/scripts/LanguageManager";
import { vq } from "@/vq/scripts/vq";
import { TaskIdx } from "./SuperModelManager";

const icons: Record<TaskIdx, string> = {
  [TaskIdx.SIGN]: "signIn",
  [TaskIdx.KILL_BOSS]: "gameClub",
  [TaskIdx.FLLOW]: "follow",
  [TaskIdx.SHARE]: "img_share",
  [TaskIdx.RECORDER]: "img_share",
  [TaskIdx.LOOK_VIDEO]: "img_video",
};

const LAST_STAGE = 5;

/** One task of the super mode, with the way to where it is done. */
export class SuperModelItem extends Component {
  static {
    register(SuperModelItem, "SuperModelItem");
  }
  private curCfg!: EventTaskRow;
  private readonly follower = new Follower(() => {
    const { superModelManager } = GameManager;
    // Sets the progress to 1 instead of adding to it, so a repeated call changes nothing in the
    // count.
    if (superModelManager.isInActivites()) superModelManager.changeSchedule(TaskIdx.FLLOW, 1);
  });

  protected override onAwake(): void {
    this.onClick(this.node.get("btn_complete"), this.openCall);
    vq.event.add(vq.event.events.onEnterForeground, this, () => this.follower.onReturn());
  }

  private get reached(): number {
    return GameManager.superModelManager.getTaskDataByIndex(this.curCfg.type).schedule;
  }

  refresh(task: EventTaskRow): void {
    this.curCfg = task;
    const { type, name, des } = task;
    if (type === TaskIdx.FLLOW) {
      // Reads `curCfg` at the time of the call, not the task of this refresh, so the answer turns
      // false once the row shows another task.
      const isOffered = () => this.curCfg.type === TaskIdx.FLLOW;
      this.follower.startFrom(this.node.get("btn_complete"), vq.ui.views.superModel, isOffered);
    }
    const record = GameManager.superModelManager.getTaskDataByIndex(type);
    // `name` holds the progress needed. For a video task with a `name` of 3, a schedule of 2 reads
    // (2/3), and 3 or more reads (3/3) and ends the task.
    const isDone = record.schedule >= name;
    if (isDone && !record.status) record.status = 1;
    const goal = type === TaskIdx.KILL_BOSS ? 1 : name;
    const progress = isDone ? goal : Math.min(record.schedule, goal);
    showTask(this, {
      icon: `texture/icon/${icons[type as TaskIdx]}`,
      text: joined(LanguageManager.instance.getText(des), `(${progress}/${goal})`),
      progress: progress / goal,
      button: isDone
        ? { label: "已完成" }
        : { label: "去完成", hue: type === TaskIdx.LOOK_VIDEO ? "purple" : "blue" },
    });
  }

  private openCall(): void {
    const { adMgr, ui } = vq;
    const { superModelManager } = GameManager;
    const advance = (kind: TaskIdx) => {
      // Asks for the event a second time, because it may have ended while the player was sharing
      // or watching.
      if (!superModelManager.advance(kind)) tellEnd();
    };
    if (this.reached >= this.curCfg.name) return;
    if (!superModelManager.isInActivites()) {
      tellEnd();
      return;
    }
    // Following has no case, since `refresh` hands the button to the follower for that task.
    switch (this.curCfg.type) {
      case TaskIdx.SIGN:
        this.leaveFor(() => ui.openUI(ui.views.signInView));
        break;
      case TaskIdx.KILL_BOSS:
        this.leaveFor(() => openFirstChapter());
        break;
      // Merely opens the stage selection; the progress comes from the manager, which advances this
      // task on SHARE_SUCCESS.
      case TaskIdx.RECORDER:
        this.leaveFor(() => ui.openUI(ui.views.selectLevel));
        break;
      case TaskIdx.SHARE:
        adMgr.share(
          "superModel",
          (isShared: boolean) => {
            if (!isShared) return;
            ui.UImodel.showToast("分享成功");
            advance(TaskIdx.SHARE);
          },
          true,
        );
        break;
      case TaskIdx.LOOK_VIDEO:
        adMgr.playRewardVideo("superModel", videoSuffix(), () => advance(TaskIdx.LOOK_VIDEO));
        break;
    }
  }

  private leaveFor(open: () => void): void {
    open();
    vq.event.trigger(vq.event.events.CloseSuperModel);
  }
}

/** Its last stage, or the one that the player is up to. */
function openFirstChapter(): void {
  const { event, ui } = vq;
  const { customManager, userManager } = GameManager;
  const [chapter, stage] = userManager.UserLevel.curSectionData;
  customManager.curCustomLevel = 1;
  // A player in chapter 1 at stage 3 gets stage 3. Anyone in a later chapter has a stage number
  // that belongs to that chapter, so the last stage is used instead.
  ui.openUI(ui.views.selectLevel, () =>
    event.trigger(event.events.SelectLevel, chapter > 1 ? LAST_STAGE : stage),
  );
}
