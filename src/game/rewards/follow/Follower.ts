import { engine, type SceneNode } from "@/engine";
import { showMoney } from "@/game/rewards/items/rewards";
import { GameManager } from "@/game/services/GameManager";
import { stageTag } from "@/game/services/stageTag";
import { VorrelAuthorizeButton } from "@/platform/VorrelAuthorizeButton";
import { vq } from "@/vq/scripts/vq";
import { wsconf } from "@/vq/scripts/wsconf";

const GOLD = 888;
/** The host's answer when it has opened the account's page. */
const OPENED = 0;

/** Sends the player to the game's account on the host. Who stays there for a while has followed it. */
export class Follower {
  private fllowState = -1;
  /** When the player went there; 0 while nobody is away. */
  private beganTime = 0;

  constructor(private readonly followed: () => void) {}

  private track(moment: "click" | "success"): void {
    vq.adMgr.dotSendEvent(`ad_${vq.adMgr.isKS ? "ks" : "douyin"}_${moment}`);
  }

  /** Leads there from a row's button, once the host knows the player. Rows are used again for other tasks. */
  startFrom(button: SceneNode, screen: string, isOffered: () => boolean): void {
    if (button.getComponent(VorrelAuthorizeButton)) return;
    button.addComponent(VorrelAuthorizeButton).init(() => this.follow(), screen, isOffered);
  }

  follow(): void {
    this.track("click");
    this.beganTime = engine.clock.elapsed;
    vq.adMgr.openAwemeUserProfile((state: number) => {
      this.fllowState = state;
    });
  }

  /** The game is in front again. */
  onReturn(): void {
    if (!this.beganTime) return;
    const isLong = engine.clock.elapsed - this.beganTime > wsconf().fllowTime * 1000;
    const hasFollowed = this.fllowState === OPENED && isLong;
    this.fllowState = -1;
    this.beganTime = 0;
    if (hasFollowed) {
      this.track("success");
      this.pay();
      this.followed();
    } else {
      vq.ui.UImodel.showToast("关注失败");
      if (!vq.vorrelSDK.isLogin) vq.vorrelSDK.login(() => {});
    }
  }

  /** Once for each player, wherever the way began. */
  private pay(): void {
    const { userManager } = GameManager;
    if (userManager.followDouyinAward) {
      vq.ui.UImodel.showToast("关注成功，奖励已领取");
      return;
    }
    userManager.followDouyinAward = 1;
    vq.ui.UImodel.showToast("领取成功");
    vq.adMgr.vorrelTrack("followDouyinSucc");
    userManager.fixGold(GOLD, "other", stageTag("douyin"));
    showMoney({ goldCount: GOLD });
  }
}
