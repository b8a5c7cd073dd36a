/*
 * Shows the contents of a pack as a pet, a head, a claw or a plain picture, and lets it leap up.
 * `show` first clears what the previous pack left, then picks one of the four by the first reward
 * and the pack's `skel`. Repeating animations run on this node while the leap runs on its parent,
 * so neither stops the other.
 */
import { register, Skeleton, tween } from "@/engine";
import { itemPicture } from "@/game/rewards/items/itemLook";
import { GameManager } from "@/game/services/GameManager";
import { PROPTYPE } from "@/game/services/gameData";
import type { GiftRow } from "@/game/services/rows/shopRows";
import { Component } from "@/vq/scripts/Component";

/**
 * The same skill is shown for every pet.
 */
const SKILL = "skeleton/skillShow/skill_haixing/skill_haixing";
/** Seconds between a tentacle's blows, and for which a pet rests and then shows its skill. */
const BLOW = 2;
const TURN = 4;

/** What jumps out of a gift pack's box. */
export class GiftPreview extends Component {
  static {
    register(GiftPreview, "GiftPreview");
  }

  show(pack: GiftRow): void {
    const { node } = this;
    const [first] = pack.rewards ?? [];
    // Stays undefined when the first reward is no pet or its row is missing; the pack then falls
    // through to the picture or its own skeleton.
    const pet = first?.type === PROPTYPE.PET ? GameManager.petManager.getPetCfg(first.id)?.res : undefined;
    const isHead = first?.type === PROPTYPE.HEAD_SKIN;
    for (const child of node.children) child.active = false;
    // Ends the endless tween of the previous pack. Without this an earlier pet's round would go on
    // switching `pet` and `skill` on over the new figure.
    node.stopActions();
    if (pet) this.showPet(`skeleton/pet/${pet}/${pet}`);
    else if (!pack.skel) this.showPicture(pack);
    else if (isHead) this.play("head", `skeleton/${pack.skel}/${pack.skel}`);
    else this.showClaw(`skeleton/claw/${pack.skel}/${pack.skel}`);
    this.jump();
  }

  private play(name: string, path: string, animation = "idle"): Skeleton {
    const figure = this.node.get(name);
    figure.active = true;
    const skeleton = figure.need(Skeleton);
    // The animation starts from the load's callback, while the component is returned at once for
    // the caller to keep.
    this.LoadSpine(figure, path, () => skeleton.setAnimation(0, animation));
    return skeleton;
  }

  private showClaw(path: string): void {
    const claw = this.play("claw", path);
    const strike = () => {
      // The blow plays once, and the queued idle takes over when it ends.
      claw.setAnimation(0, "attack", false);
      claw.addAnimation(0, "idle");
    };
    tween(this.node).forever(tween(this.node).delay(BLOW).call(strike)).start();
  }

  private showPet(path: string): void {
    const pet = this.play("pet", path).node;
    const skill = this.play("skill", SKILL, "haixing").node;
    const turn = (isSkill: boolean) => () => {
      skill.active = isSkill;
      pet.active = !isSkill;
    };
    // One round lasts two turns, 8 seconds: 4 for the pet, then 4 for the skill.
    const round = tween(this.node).call(turn(false)).delay(TURN).call(turn(true)).delay(TURN);
    tween(this.node).forever(round).start();
  }

  /** Each level of a family is a size larger. */
  private showPicture({ id, groups = [id], rewards = [] }: GiftRow): void {
    const picture = this.node.get("picture");
    picture.active = true;
    // For groups [7, 8, 9], pack 9 has index 2 and gets 0.85 + 0.3 = 1.15. A pack without groups
    // counts as its own sole member, index 0, and gets 0.85.
    picture.scale = 0.85 + 0.15 * groups.indexOf(id);
    this.LoadImage(picture, `texture/gift/icon_${id}`, null, () => {
      if (rewards[0]) this.LoadImage(picture, itemPicture(rewards[0]));
    });
  }

  private jump(): void {
    const { parent } = this.node;
    if (!parent) return;
    GameManager.AudioMgr.playCoins();
    // A leap still under way is dropped, and `set` puts the parent back at the bottom, so each
    // pack starts from the same place.
    parent.stopActions();
    tween(parent).set({ y: -170, scale: 0.4 }).to(0.4, { y: 0, scale: 1 }, "backOut").start();
  }
}
