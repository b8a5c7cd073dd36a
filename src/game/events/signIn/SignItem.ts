/*
 * Draws one day's card: its reward, whether it is claimed, and whether it is today's. `SignInView`
 * calls `refresh` with the day and its place; the card keeps both, so that it can redraw itself
 * when the box for doubling is ticked. `isStamping` separates claims made on the open screen,
 * which get the stamp, from older ones, which simply show it.
 */
import { Label, register, type SceneNode, tween } from "@/engine";
import { itemLook } from "@/game/rewards/items/itemLook";
import { GameManager } from "@/game/services/GameManager";
import { PROPTYPE } from "@/game/services/gameData";
import { cheer, comeIn, stamp } from "@/ui";
import { Component } from "@/vq/scripts/Component";
import { ScrollNum } from "@/vq/scripts/ScrollNum";
import { vq } from "@/vq/scripts/vq";
import { CYCLE, type SignDay, type SignReward, SignState } from "./SignInManager";

/** Heaps that say more than a single coin. */
const HEAPS: Record<number, string> = {
  [PROPTYPE.GOLD]: "texture/sign/gold",
  [PROPTYPE.POWER]: "texture/sign/power",
  [PROPTYPE.SHELL]: "texture/sign/shell",
};

/** One day of the sign-in. */
export class SignItem extends Component {
  static {
    register(SignItem, "SignItem");
  }
  private day!: SignDay;
  private index = 0;

  protected override onAwake(): void {
    // Leaves `isRolling` at its default, so the amount rolls to its new value when the box
    // changes.
    vq.event.add(vq.event.events.UPDATE_SIGN_GOUXUAN, this, (isDoubled: boolean) =>
      this.refresh(this.day, this.index, isDoubled),
    );
  }

  private get isGrand(): boolean {
    return this.index === CYCLE - 1;
  }

  refresh(day: SignDay, index: number, isDoubled = false, isRolling = true): void {
    this.day = day;
    this.index = index;
    const { signInManager, userManager } = GameManager;
    const state = userManager.todayStatusState;
    const { dayIndex } = signInManager;
    const isToday = index === dayIndex && state !== SignState.Done;
    const { node } = this;
    // Example with two days claimed: `dayIndex` is 2, cards 0 and 1 are stamped and card 2 is lit.
    // After a plain claim `dayIndex` is still 2, and card 2 is both stamped and lit, as a video
    // may bring more. Once done it is 3: card 2 stays stamped and none is lit.
    const isClaimed = index < dayIndex || (index === dayIndex && state === SignState.Claimed);
    this.showClaimed(node.get("flagNode"), isClaimed);
    // The seventh card has a light of its own and keeps its background.
    node.get(this.isGrand ? "light" : "select_light").active = isToday;
    if (!this.isGrand) this.LoadImage(node.get("bg"), `texture/sign/item_bg${isToday ? 2 : 0}`);
    this.LoadImage(node.get("day"), `texture/sign/sign_${day.day}`);
    this.showReward(signInManager.choose(day), isDoubled ? 2 : 1, isRolling);
  }

  private showReward({ type, propId = 0, count }: SignReward, times: number, isRolling: boolean): void {
    const look = itemLook({ type, id: propId, count });
    this.LoadImage(this.node.get("icon"), HEAPS[type] ?? look.icon);
    const label = this.node.get("count");
    const isNamed = propId > 0;
    const roll = label.need(ScrollNum);
    // A pet or skin shows its name on the same node that otherwise rolls a number, so the roller
    // is switched off to leave the text alone.
    roll.enabled = !isNamed;
    if (isNamed) label.need(Label).string = look.label;
    else if (isRolling) roll.setScrollNum(count * times);
    else roll.setNum(count * times);
  }

  /** The stamp comes down on the card when the day has just been claimed. */
  private showClaimed(flag: SceneNode, isClaimed: boolean): void {
    // Has to be worked out before the flag is set below, since it compares with what the card
    // showed until now.
    const isNew = isClaimed && !flag.active && this.isStamping;
    flag.active = isClaimed;
    if (!isNew) return;
    stamp(flag.get("check"));
    flag.get("veil").opacity = 0;
    tween(flag.get("veil")).to(0.3, { opacity: 255 }).start();
    cheer(this.node.get("stars"));
  }

  /** Set once the screen has been drawn: what is claimed from then on is new. */
  isStamping = false;

  /** Comes in from below, after those before it. */
  slideIn(): void {
    // Needs a `refresh` first: until then the place is 0 and all cards would come in together.
    comeIn(this.node, this.index, { y: -90 });
  }
}
