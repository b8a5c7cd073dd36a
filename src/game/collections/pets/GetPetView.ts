/*
 * Shows a new pet hatching: the shell's opening animation starts when the view has come in, the
 * burst effects follow on a timer, and the pet appears when that animation is through. onShow
 * hides whatever a previous showing left visible. A touch on the button or the sheet closes the
 * view and then runs the callback that came with the reward.
 */
import { Label, register, type SceneNode, Skeleton, tween } from "@/engine";
import type { RewardData } from "@/game/rewards/items/rewards";
import { GameManager } from "@/game/services/GameManager";
import { cheer, popIn } from "@/ui";
import { type BannerInfo, UIView } from "@/vq/scripts/UIView";

/**
 * Ties the view's name to its arguments, so _data[0] is typed as the reward.
 */
declare module "@/vq/scripts/ViewConfig" {
  interface ViewData {
    getPet: [reward: RewardData];
  }
}

/** When the shell bursts, in its animation. */
const BURST = 0.8;
/**
 * POP is the time in seconds for the pet to reach full size, BOB the distance it then sinks and
 * rises.
 */
const POP = 0.35;
const BOB = 15;
const SHELL_FALLS = 22;

/** A new pet comes out of a shell. */
export class GetPetView extends UIView<"getPet"> {
  static {
    register(GetPetView, "GetPetView");
  }
  protected override readonly clear = { left: -320, right: 320, bottom: -365, top: 372 };
  override bannerInfo: BannerInfo = { showBannar: true, needReset: true };
  private content!: SceneNode;
  /**
   * Lets one touch through for each showing; onShow clears it.
   */
  private isConfirmed = false;

  protected override onInit(): void {
    this.content = this.view.get("contentNode");
    this.onClick(this.content.get("btn_rec"), this.confirm);
    this.node.get("back").on("touch-end", this.confirm, this);
  }

  protected override onShow(): void {
    this.isConfirmed = false;
    for (const name of ["lab_petName", "petSp", "btn_rec"]) this.content.get(name).active = false;
    this.node.get("fireworks").active = this.view.get("title").active = false;
  }

  protected override onAniEnd(): void {
    const shell = this.content.get("getPetSp").need(Skeleton);
    shell.setAnimation(0, "open", false);
    shell.onPass = (name) => {
      // "show" starts from this same handler, so other names are ignored; otherwise its own pass
      // could call showPet again.
      if (name !== "open") return;
      shell.setAnimation(0, "show");
      this.showPet();
    };
    GameManager.AudioMgr.playEffect(SHELL_FALLS, false);
    // The glow is brightest after BURST seconds, just when burst is scheduled, and fades during
    // the next 0.3 seconds.
    tween(this.content.get("dawn")).to(BURST, { opacity: 255 }).to(0.3, { opacity: 0 }).start();
    this.scheduleOnce(this.burst, BURST);
  }

  private burst(): void {
    GameManager.AudioMgr.playCoins();
    cheer(this.view.get("stars"));
    this.node.get("fireworks").active = this.view.get("title").active = true;
    tween(this.node.get("veil")).to(0.1, { opacity: 0 }).start();
    const flash = this.view.get("flash");
    tween(flash).to(0.05, { opacity: 255 }).to(0.2, { opacity: 0 }).start();
  }

  private showPet(): void {
    const row = GameManager.petManager.petConf.get(this._data[0]?.petId ?? 0);
    // Without a row for the pet, name and picture are left out, but the button below still appears
    // and the view can be closed.
    if (row) {
      this.content.get("lab_petName/txt").need(Label).string = row.name;
      this.showPicture(row.id);
    }
    for (const [i, name] of ["lab_petName", "btn_rec"].entries()) {
      const node = this.content.get(name);
      node.active = true;
      popIn(node, 0.1 * (i + 1));
    }
  }

  private showPicture(petId: number): void {
    const pet = this.content.get("petSp");
    // The scale set in the layout is kept before it goes to 0, as the tween has to grow back to
    // it.
    const { scale } = pet;
    pet.active = true;
    pet.scale = 0;
    this.LoadImage(pet, `texture/pet/${petId}`);
    // 15 down and 15 up cancel out, so the pet does not drift however long the loop runs. It
    // begins after the pop.
    const bob = tween(pet).by(0.8, { y: -BOB }, "sineInOut").by(0.8, { y: BOB }, "sineInOut");
    tween(pet).to(POP, { scale }, "backOut").forever(bob).start();
  }

  /** The button and the sheet behind it, whichever is touched first. */
  private confirm(): void {
    if (this.isConfirmed) return;
    this.isConfirmed = true;
    // Taken before closing and called after it, so the callback does not depend on the view's data
    // then.
    const then = this._data[0]?.confirm;
    this.CloseView();
    then?.();
  }
}
