/*
 * Draws one battle pet from its PetSkillComponent. Init binds the component and starts loading the
 * rig; after that update copies position, facing and eased size each frame, while battle events
 * switch the looping animation. Init has to come before the first update, which reads the
 * component without a check.
 */
import { register, Skeleton } from "@/engine";
import { Component } from "@/vq/scripts/Component";
import { vq } from "@/vq/scripts/vq";
import type { PetSkillComponent } from "../components/PetSkillComponent";
import { petRig } from "./rigs";

const LEFT = 1;
/** The second pet flies above the first, so that neither hides the other. */
const STOREY = 64;
/** Share a second at which it swells and shrinks. */
const SWELLING = 18;

/** Draws a pet in battle. */
export class Pets extends Component {
  static {
    register(Pets, "Pets");
  }
  petComp!: PetSkillComponent;
  private body!: Skeleton;
  private size = 1;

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
    this.size = pet.scale;
    // Just the pet stored under key 1 of its owner is raised. Without an owner the comparison
    // fails and the body stays at 0.
    this.body.node.y = pet.bind?.pets.get(1) === pet ? STOREY : 0;
    this.LoadSpine(this.body.node, petRig(pet.conf), () => this.play("idle"));
    this.follow();
  }

  private onSkill(animation: string, entityID: string): void {
    // The event goes to each listening pet, so the id picks out the one that is meant.
    if (entityID === this.petComp?.entityID) this.play(animation);
  }

  private play(animation: string): void {
    if (this.body.currentAnimation() !== animation) this.body.setAnimation(0, animation, true);
  }

  override update(dt: number): void {
    // Closes a share of the gap each frame: at dt = 1/60 the share is 0.3, so a size of 1 heading
    // for 2 becomes 1.3. The cap at 1 keeps a long frame from overshooting.
    if (this.petComp.isInit) this.size += (this.petComp.scale - this.size) * Math.min(1, SWELLING * dt);
    this.follow();
  }

  private follow(): void {
    const { isInit, pos, direction } = this.petComp;
    // It appears once it has its place beside the octopus.
    this.node.opacity = isInit ? 255 : 0;
    if (!isInit) return;
    this.node.setPosition(pos.x, pos.y);
    // A negative scaleX mirrors the pet to the left; the size itself stays positive.
    this.node.scaleX = direction === LEFT ? -this.size : this.size;
    this.node.scaleY = this.size;
  }

  onRecycle(): void {
    this.body.data = "";
    this.ClearDynamicCache();
  }
}
