import type { GameResultData } from "@/game/battle/records";
import { GameManager } from "@/game/services/GameManager";
import { vq } from "@/vq/scripts/vq";
import { livesLeft } from "./HeartInfo";

interface ResultScreen {
  result: GameResultData;
  /** Draws the result again. */
  redraw(): void;
  /** To the store, after a run that began anew. */
  leaveForStore(): void;
}

const isOut = () => livesLeft() <= 0 && GameManager.storeMgr.CleanLife();

/** May the player still get a life for a price? */
function canGetLife(): boolean {
  const { TempLifeCount } = GameManager.ws.wsconf;
  const { UserData, UserDaily } = GameManager.userManager;
  const bought = Math.max(0, UserDaily.tempLeftCount);
  return !UserData.isBuyTempLife && (TempLifeCount === -1 || TempLifeCount > bought);
}

/** Without lives the run begins anew, unless the player gets another one. */
export class LifeOffer {
  constructor(private readonly screen: ResultScreen) {}

  check(): void {
    if (!isOut()) return;
    if (canGetLife() && GameManager.ws.wsconf.tempLifeCondition.length > 0) {
      const answer = (gotLife: boolean) => (gotLife ? this.showLives() : this.warn());
      vq.ui.open(vq.ui.views.TempLifeTip, this.screen.result.curLevel, answer);
    } else {
      this.warn();
    }
  }

  private showLives(): void {
    vq.event.trigger(vq.event.events.FixLifeTime);
  }

  private warn(): void {
    const accept = () => {
      // A life may have come late, behind the warning.
      if (!isOut()) return;
      this.beginAnew();
      vq.adMgr.showInterstitialAd("gameOver", () => this.screen.leaveForStore());
    };
    vq.ui.open(vq.ui.views.resetLevelTip, canGetLife(), this.screen.result.curLevel, accept, () =>
      this.showLives(),
    );
  }

  private beginAnew(): void {
    const { result } = this.screen;
    result.goldCount = result.shellCount = 0;
    GameManager.userManager.clearSectionData(1);
    vq.ui.tryUpdateExports(4);
    this.screen.redraw();
    this.showLives();
  }
}
