import { register, Skeleton } from "@/engine";
import { Component } from "@/vq/scripts/Component";
import { vq } from "@/vq/scripts/vq";
import type { PetSkillComponent } from "../components/PetSkillComponent";
import { petRig } from "./rigs";

const LEFT = 1;
/** The second pet flies above the first, so that neither hides the other. */
const STOREY = 64;

/** Draws a pet in battle. */
export class Pets extends Component {
  static {
    register(Pets, "Pets");
  }
  petComp!: PetSkillComponent;
  private body!: Skeleton;

  protected override onAwake(): void {
    this.body = this.node.get("body").need(Skeleton);
    const { usePetSkill, petSkillEnd, petCDEnd, Game_End } = vq.event.events;
    vq.event.add(usePetSkill, this, this.onSkill, "attack");
    vq.event.add(petSkillEnd, this, this.onSkill, "buff");
    vq.event.add(petCDEnd, this, this.onSkill, "idle");
    vq.event.add(Game_End, this, () => this.play("idle"));
  }

  Init(pet: PetSkillComponent): void {
    this.petComp = pet;
    this.body.node.y = pet.bind?.pets.get(1) === pet ? STOREY : 0;
    this.LoadSpine(this.body.node, petRig(pet.conf), () => this.play("idle"));
    this.follow();
  }

  private onSkill(animation: string, entityID: string): void {
    if (entityID === this.petComp?.entityID) this.play(animation);
  }

  private play(animation: string): void {
    if (this.body.currentAnimation() !== animation) this.body.setAnimation(0, animation, true);
  }

  override update(): void {
    this.follow();
  }

  private follow(): void {
    const { isInit, pos, scale, direction } = this.petComp;
    // It appears once it has its place beside the octopus.
    this.node.opacity = isInit ? 255 : 0;
    if (!isInit) return;
    this.node.setPosition(pos.x, pos.y);
    this.node.scaleX = direction === LEFT ? -scale : scale;
    this.node.scaleY = scale;
  }

  onRecycle(): void {
    this.body.data = "";
    this.ClearDynamicCache();
  }
}
