/*
 * Shows the player's octopus beside one with a better tentacle and lets him start the stage either
 * way. onShow keeps the stage and the callback, then draws both sides from the current save. The
 * offer is worked out by swap both for the display and again after the video, so what is granted
 * fits the save at that moment. The ways out end in goAway, which hands the callback to CloseView.
 */
import { Label, register, type SceneNode, tween } from "@/engine";
import { OctopusClaws } from "@/game/collections/preview/OctopusClaws";
import type { ClawReplacement, SuperStartOffer } from "@/game/services/CustomManager";
import { GameManager } from "@/game/services/GameManager";
import { UPLOAD_INDEX } from "@/game/services/records/UPLOAD_INDEX";
import { cheer } from "@/ui";
import { UIView } from "@/vq/scripts/UIView";
import { vq } from "@/vq/scripts/vq";
import { wsconf } from "@/vq/scripts/wsconf";

declare module "@/vq/scripts/ViewConfig" {
  interface ViewData {
    superStart: [stageId: number, goOn: () => void, offer?: SuperStartOffer];
  }
}

const BIG = 1.2;
/** Seconds in which the old octopus rolls into the new one. */
const MERGE = 0.55;

/** Before a stage: on as you are, or with a stronger tentacle for a video. */
export class SuperStartView extends UIView<"superStart"> {
  static {
    register(SuperStartView, "SuperStartView");
  }
  private stageId = 0;
  private goOn: () => void = () => {};
  /**
   * Both are filled in onInit, so nothing may touch them before it has run.
   */
  private frame!: SceneNode;
  private buttons!: SceneNode;

  protected override onInit(): void {
    this.frame = this.view.get("bgFrame");
    this.buttons = this.frame.get("btn");
    this.onClick(this.buttons.get("btn_directStart"), this.directStart);
    this.onClick(this.buttons.get("btn_superStart"), this.superStart);
    this.onClick(this.view.get("btn_close"), this.goAway);
  }

  protected override onShow(): void {
    // Closing empties the data.
    const [stageId, goOn] = this._data;
    // The keys have to be spelled exactly like the private fields; the compiler does not notice a
    // wrong one here.
    Object.assign(this, { stageId, goOn });
    if (GameManager.userManager.isNewDayUser)
      vq.adMgr.dotSendEvent("showView_", { [`superStart${stageId}`]: "" });
    // The remote parameters can hide this button. The closing button then still leads into the
    // stage without a video.
    this.buttons.get("btn_directStart").active = wsconf().isOpenSuperDirBtn;
    this.frame.get("now/curOctopus/curOctopusClaws").need(OctopusClaws).show(this.claws);
    this.showOffer(this.swap());
    this.comeIn();
  }

  /**
   * A copy, so that whoever gets the list cannot change the saved one by accident.
   */
  private get claws(): number[] {
    return [...GameManager.userManager.UserData.clawsID];
  }

  /** What the offered tentacle would change; nothing when all that the player has are as good. */
  private swap(): ClawReplacement | null {
    // Null comes back in three cases: the stage has no offered id, or it is 0; no replacement is
    // found; or the replacement is marked as not possible.
    const { customManager } = GameManager;
    const offered = customManager.isCanUserSuperStart(this.stageId).conf?.unLockId;
    const swap = offered ? customManager.findRepClaw(offered, this.claws) : null;
    return swap?.isCanRep ? swap : null;
  }

  private showOffer(swap: ClawReplacement | null): void {
    const { frame, buttons } = this;
    // Without a swap the new window, the arrow and the video button vanish together, and just the
    // present octopus and the plain start remain.
    for (const node of [frame.get("new"), frame.get("arrow"), buttons.get("btn_superStart")])
      node.active = Boolean(swap);
    if (!swap) return;
    const { clawIndex, newClaws, oldClawId } = swap;
    const claws = frame.get("new/octopus/octopusClaws").need(OctopusClaws);
    claws.show(newClaws);
    // A tentacle without a row counts as 0. If the old one costs 300 and the new one 500, the
    // label reads "+200".
    const price = (id: number) => GameManager.shopManager.clawConf.get(id)?.price ?? 0;
    const gain = price(newClaws[clawIndex]!) - price(oldClawId);
    frame.get("new/bg_militaryCap/lbl_militaryCap").need(Label).string = `+${gain}`;
    const body = claws.clawAt(clawIndex)?.get("body");
    if (!body) return;
    // Every second tentacle is mirrored.
    const { scaleX } = body;
    // The pulse multiplies the present scaleX instead of setting it: a mirrored body goes from -1
    // to -1.2 and back. A plain 1.2 would turn it over.
    tween(body)
      .to(0.5, { scaleX: scaleX * BIG, scaleY: BIG }, "sineInOut")
      .to(0.5, { scaleX, scaleY: 1 }, "sineInOut")
      .forever()
      .start();
  }

  /** First what the player has, then the arrow, then what he could have, and how much better that is. */
  private comeIn(): void {
    // The parts start 0.16 seconds apart, so the last begins at 0.48 and is full size at 0.78. Old
    // actions are stopped first, because a view shown again would otherwise have two tweens
    // pulling at one node. The arrow goes on swinging 10 to the right and back once it has grown.
    ["now", "arrow", "new", "new/bg_militaryCap"].forEach((path, i) => {
      const node = this.frame.get(path);
      node.stopActions();
      node.scale = 0;
      const growth = tween(node)
        .delay(0.16 * i)
        .to(0.3, { scale: 1 }, "backOut");
      if (path === "arrow") {
        const { x } = node;
        growth.forever(
          tween(node)
            .to(0.45, { x: x + 10 }, "sineInOut")
            .to(0.45, { x }, "sineInOut"),
        );
      }
      growth.start();
    });
  }

  // ---- every way out leads into the stage

  private directStart(): void {
    vq.adMgr.dotSendEvent("click_", { [`normalStart${this.stageId}`]: "" });
    this.goAway();
  }

  private superStart(): void {
    // The offer is taken in the callback, so pressing the button alone grants nothing.
    vq.adMgr.playRewardVideo("superStart", `_${this.stageId}`, () => this.takeOffer());
  }

  private takeOffer(): void {
    const swap = this.swap();
    // Noting the stage and exchanging the tentacles belong together, and both records are saved
    // before any animation, so leaving early costs the player nothing.
    if (swap) {
      const { userManager } = GameManager;
      userManager.UserWelfare.superStartGet.push(this.stageId);
      userManager.UserData.clawsID = swap.newClaws;
      userManager.saveUserInfo(UPLOAD_INDEX.UPLOAD_INDEX_USERINFO);
      userManager.saveUserInfo(UPLOAD_INDEX.UPLOAD_INDEX_USERWELFARE);
    }
    // The video's callback may come when the view is already closing; then the reward stays and
    // the animation is left out.
    if (!this.isLeaving) this.merge();
  }

  /** The old octopus rolls along the arrow and becomes the new one. */
  private merge(): void {
    const { frame } = this;
    const old = frame.get("now/curOctopus");
    // The two octopuses have different parents, so the target is converted into the space of the
    // old one's parent. With both windows at full size, (221, 49) seen from (-367, 13) becomes
    // (588, 36).
    const { x, y } = old.parent!.toLocal(frame.get("new/octopus").worldPosition);
    // Hiding the buttons keeps a second press from starting another video during the roll.
    frame.get("arrow").active = this.buttons.active = false;
    GameManager.AudioMgr.playCoins();
    tween(old)
      .to(MERGE, { x, y, angle: old.angle - 360 }, "quadIn")
      .call(() => {
        old.active = false;
        cheer(frame.get("new/stars"));
      })
      .start();
    // Leaves after 0.55 + 0.5 = 1.05 seconds, so the stars have half a second to be seen.
    this.scheduleOnce(this.goAway, MERGE + 0.5);
  }

  private goAway(): void {
    this.CloseView(this.goOn);
  }
}
