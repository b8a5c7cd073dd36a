import { engine } from "@/engine";
import type { BoxRewardOpenData, GameResultData } from "@/game/battle/records";
import type { GameControlSystem } from "@/game/battle/systems/GameControlSystem";
import { GameManager } from "@/game/services/GameManager";
import { UPLOAD_INDEX } from "@/game/services/records/UPLOAD_INDEX";
import { vq } from "@/vq/scripts/vq";
import { countSharedStage, countWonStage } from "./eventTasks";
import { recordBest } from "./recordBest";
import { stageResult } from "./stageResult";
import { owe } from "./unpaidStage";

/** Milliseconds to enjoy the fall of a city's bosses, by the stage's number in its chapter. */
const BOSS_WAITS: Record<number, number> = { 3: 2500, 6: 3500 };
const isCityStage = (id: number) => id > 10100 && id < 10600;

/** Ends a stage: banner, result, and the hand-over to the chest room or the result screen. */
export class StageEnd {
  constructor(
    private readonly control: GameControlSystem,
    private readonly won: boolean,
  ) {}

  begin(): void {
    const { adMgr, ttRecorder, event, ui } = vq;
    adMgr.destroyoxPortalAd();
    if (ttRecorder.isCanRecord && ttRecorder.isRecording) ttRecorder.stopRecorder();
    event.trigger(event.events.Game_Pause);
    event.trigger(event.events.Game_End, this.won);
    owe(this.result(), this.control.countCoin);
    openAhead(this.hasChests ? ui.views.boxRewardView : ui.views.gameResult);
    ui.open(ui.views.gameEnd, this.won ? 1 : 0, () => this.finish());
  }

  private get hasChests(): boolean {
    return this.won && Boolean(GameManager.boxRewardManager.getCfg(this.control.levelConf.id));
  }

  /** After the banner. The player may have left for home meanwhile. */
  private finish(): void {
    const { control, won } = this;
    if (!control.isLoaded) return;
    const { userManager } = GameManager;
    const user = userManager.UserData;
    const stage = control.levelConf;
    vq.adMgr.trackApp(won ? "levelfinish" : "levelfail", {
      totalplayer: `${stage.id}_powerleft_${user.power}`,
    });
    userManager.fixGold(control.countCoin);
    control.ecs.stop();
    const result = this.result();
    owe(result);
    control.result = result;
    if (won) {
      // Whoever rams the octopus as the last foe wins it the stage, and may take its last heart with it.
      user.hp = Math.max(1, Math.min(control.curHp, userManager.curMaxHP));
      recordBest(result.curCustomLevel, result.curLittleLevel, control.startTime);
      countWonStage(stage.id, result.curCustomLevel, result.curLittleLevel);
    } else {
      user.hp = user.maxHp = userManager.curMaxHP;
    }
    this.report(won ? "passlevel" : "faillevel");
    countSharedStage();
    userManager.saveUserInfo(UPLOAD_INDEX.UPLOAD_INDEX_USERINFO);
    engine.clock.after(showWaitTime(stage.id, won), () => this.handOver(result));
  }

  private result(): GameResultData {
    const { control, won } = this;
    const { customManager, PowerMgr } = GameManager;
    return stageResult({
      won,
      stage: control.levelConf,
      kills: control.killMonsterCount,
      scoreOf: (id) => control.monsterConf.get(id)?.score ?? 0,
      coins: control.countCoin,
      goldPro: PowerMgr.totalGoldPro,
      shellPro: PowerMgr.totalShellPro,
      reviveCount: control.curReviveCount,
      chapter: customManager.curCustomLevel,
      index: customManager.curLittleLevel,
    });
  }

  private report(event: string): void {
    const parameters = { [this.control.levelConf.id]: "1" };
    vq.adMgr.dotSendEvent(event, parameters);
    if (GameManager.userManager.isNewDayUser) vq.adMgr.dotSendEvent(`new${event}`, parameters);
  }

  private handOver(result: GameResultData): void {
    const { control } = this;
    if (!control.isLoaded) return;
    const { event, ui } = vq;
    const showResult = () => {
      event.trigger(event.events.Game_GameOver, result);
      control.curReviveCount++;
    };
    if (this.hasChests) {
      event.trigger(event.events.Game_Pause);
      const data: BoxRewardOpenData = { levelId: result.curLevel, reward: result, close: showResult };
      ui.open(ui.views.boxRewardView, data);
    } else {
      showResult();
    }
    GameManager.skinManager.reduceSkinTry();
    this.useUpTempClaw();
  }

  private useUpTempClaw(): void {
    const { userManager } = GameManager;
    const user = userManager.UserData;
    const [id, battlesLeft = 0] = user.tempClaw;
    if (!id || battlesLeft <= 0) return;
    user.tempClaw = battlesLeft > 1 ? [id, battlesLeft - 1] : [];
    userManager.saveUserInfo(UPLOAD_INDEX.UPLOAD_INDEX_USERINFO);
  }
}

/** Milliseconds that a screen loaded ahead is kept for; by then it has opened. */
const KEPT = 10_000;

/** Loads the screen that comes next, so that it comes without a pause. */
function openAhead(view: string): void {
  vq.assetManager.Load(view, "prefab", (_error, prefab) => {
    if (prefab) engine.clock.after(KEPT, () => vq.assetManager.DecCache(prefab));
  });
}

/** Milliseconds between the banner and what follows. */
function showWaitTime(stageId: number, won: boolean): number {
  return won && isCityStage(stageId) ? (BOSS_WAITS[stageId % 100] ?? 0) : 0;
}
