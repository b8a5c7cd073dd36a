/*
 * Runs the screen where tokens are drawn against prizes and gifts for many draws are claimed. A
 * click on the draw button lets the lottery event pick, pay for and grant the prize at once, then
 * a light runs over the cells until it lands on the place already chosen. From the draw until the
 * pop-up, the prize field is set, and it blocks another draw and the ways out. Events from the
 * lottery refresh the tokens and the gifts.
 */
import { Label, register, type SceneNode, tween } from "@/engine";
import { closeAtEnd } from "@/game/events/closeAtEnd";
import { getActDate } from "@/game/events/eventWindow";
import type { RewardEntry } from "@/game/rewards/items/rewards";
import { GameManager } from "@/game/services/GameManager";
import { LotteryType } from "@/game/services/gameData";
import { cheer, comeIn, popIn } from "@/ui";
import { fillList } from "@/vq/scripts/fillList";
import { format } from "@/vq/scripts/helpers/format";
import { LanguageManager } from "@/vq/scripts/LanguageManager";
import { UIView } from "@/vq/scripts/UIView";
import { vq } from "@/vq/scripts/vq";
import type { LotteryEvent } from "./LotteryEvent";
import { LotteryGift } from "./LotteryGift";
import type { Lottery } from "./lotteries";
import { PrizeLight } from "./PrizeLight";
import { showPrize } from "./showPrize";

/** The prize is looked at before the pop-up covers it. */
const PAUSE = 0.6;

/** Where tokens are drawn against prizes. */
export class LotteryView extends UIView {
  static {
    register(LotteryView, "LotteryView");
  }
  /**
   * Must have its final value before onInit, which reads it once to pick the lottery.
   */
  manager: Lottery["manager"] = "capsuleToysMgr";
  /** What happens beside the prizes when a draw begins. */
  animate: (stage: SceneNode) => void = () => {};
  private event!: LotteryEvent;
  private frame!: SceneNode;
  private selectLight!: SceneNode;
  private readonly light = new PrizeLight();
  /** Won, but not shown yet. */
  private prize: RewardEntry | null = null;

  protected override onInit(): void {
    this.event = GameManager.activityMgr[this.manager];
    this.frame = this.view.get("bgFrame");
    this.selectLight = this.frame.get("lights/selectLight");
    this.onClick(this.frame.get("btn_getReward"), this.clickStartRoll);
    // Leaving waits until a running draw has shown its prize.
    this.onClick(this.view.get("btn_close"), () => this.unlessDrawing(() => this.CloseView()));
    this.onClick(this.view.get("showZongziCount/btn_addZongzi"), () =>
      this.unlessDrawing(() => this.openTasks(true)),
    );
    const { event } = vq;
    const { drawn, claimed } = this.event.lottery.events;
    // These fire inside event.draw(), so the tokens and gifts change while the light is still
    // running.
    event.add(event.events.UPDATE_ZONGZI, this, this.showTokens);
    event.add(event.events[drawn], this, this.showGifts);
    event.add(event.events[claimed], this, this.showGifts);
    // Tokens can be spent here to the last.
    closeAtEnd(this, () => this.event.activitySwitch || this.event.hasNews || this.prize !== null);
  }

  protected override onShow(): void {
    const { tasks, activitySwitch, window, lottery } = this.event;
    // The player may have signed in before the event began.
    const hasSigned = GameManager.userManager.todayStatusState !== 0;
    // An unpaid sign-in task is completed here, which pays its tokens. The status check keeps
    // later openings from doing it again.
    if (hasSigned && activitySwitch && !tasks.getTaskDataByType(LotteryType.SIGN).status)
      tasks.changeSchedule(LotteryType.SIGN, 1);
    this.frame.get("activityTime").need(Label).string = getActDate(window);
    this.frame.get("btn_getReward/lbl_consume").need(Label).string = `x${lottery.conf().drawCount}`;
    this.selectLight.active = false;
    this.showPrizes();
    this.showTokens();
    this.showGifts();
    // Comes after showGifts, which creates the rows that are moved here.
    for (const [i, row] of this.gifts.children.entries()) comeIn(row, i, { x: 120 });
  }

  private get gifts(): SceneNode {
    return this.view.get("grandTotal/grandTotalList/view/content");
  }

  /**
   * Cells and rewards are matched by index, the same index that a draw returns as its place, so
   * the order of the cells must follow the rewards. Cells beyond the last reward are hidden.
   */
  private showPrizes(): void {
    const { propManager } = GameManager;
    const { rewards } = this.event.lottery.conf();
    for (const [i, cell] of this.frame.get("rewardList").children.entries()) {
      const id = rewards[i]?.id;
      cell.active = id !== undefined;
      if (id === undefined) continue;
      this.LoadImage(cell.get("reward"), propManager.propImgPath(id));
      cell.get("lbl_introduce").need(Label).string = propManager.getPropCfgById(id)?.name ?? "";
      // Each cell starts 0.04 after the one before: the first at 0.1, the third at 0.18.
      popIn(cell, 0.1 + 0.04 * i);
    }
  }

  private showTokens(): void {
    this.view.get("showZongziCount/lbl_zongziCount").need(Label).string = `x${this.event.tokens}`;
  }

  private showGifts(): void {
    const { lottery, pool } = this.event;
    const count = format(LanguageManager.instance.getText("已累计%s次"), pool.DragonSumCount);
    this.view.get("grandTotal/lbl_gradnCount").need(Label).string = count;
    const cells = GameManager.resManager.uiPool.getPool(lottery.cells.gift)!;
    fillList(this.gifts, cells, lottery.conf().sumrewards, (cell, gift) =>
      cell.need(LotteryGift).init(this.event, gift),
    );
  }

  // ---- drawing

  private unlessDrawing(action: () => void): void {
    if (this.prize) vq.ui.UImodel.showToast("正在抽奖中，请稍后再试");
    else action();
  }

  /**
   * With isOpen the task view leads back here when closed. The plus button asks for that; running
   * out of tokens does not.
   */
  private openTasks(isOpen = false): void {
    vq.ui.open(vq.ui.views[this.event.lottery.screens.tasks], { isOpen });
    this.CloseView();
  }

  private clickStartRoll(): void {
    const { event } = this;
    const { UImodel } = vq.ui;
    if (this.prize) UImodel.showToast("转动中，请稍等");
    else if (event.tokens < event.lottery.conf().drawCount) {
      UImodel.showToast("抽奖次数不足");
      this.openTasks();
    } else {
      // The prize is already granted and the tokens spent when this returns. It returns null when
      // no prize is left, and then nothing has been spent.
      const drawn = event.draw();
      if (!drawn) {
        UImodel.showToast("抽奖次数已满");
        return;
      }
      // Set before the light starts, so that a second click finds the draw running.
      this.prize = drawn.prize;
      this.light.start(drawn.place);
      this.animate(this.view.get("stage"));
    }
  }

  /**
   * The light yields a step only when it moves to a cell, so in other frames there is no tick and
   * the highlight stays put.
   */
  override update(seconds: number): void {
    const step = this.light.move(seconds);
    if (!step) return;
    const cell = this.frame.get("rewardList").children[step.place]!;
    this.selectLight.active = true;
    this.selectLight.setPosition(cell.x, cell.y);
    GameManager.AudioMgr.playTick();
    if (step.isWon) this.land(cell);
  }

  private land(cell: SceneNode): void {
    GameManager.AudioMgr.playCoins();
    const stars = this.frame.get("lights/stars");
    stars.setPosition(cell.x, cell.y);
    cheer(stars);
    // Takes 0.16 + 0.3 = 0.46 seconds, so the bounce is over before the pop-up at 0.6.
    tween(cell).to(0.16, { scale: 1.15 }, "sineOut").to(0.3, { scale: 1 }, "backOut").start();
    this.scheduleOnce(() => {
      const { prize } = this;
      // Cleared only after the pause, so the buttons stay blocked and the end of the event can't
      // close the screen before the prize is shown.
      this.prize = null;
      if (prize) showPrize(prize);
    }, PAUSE);
  }
}
