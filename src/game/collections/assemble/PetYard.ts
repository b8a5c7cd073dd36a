/*
 * Keeps one pooled node for each equipped pet and brings the set in line with the user's level
 * record at the start and whenever one of two events fires. The pets array remembers which node
 * stands in which slot, so a refresh reuses nodes, takes missing ones from the pool and gives back
 * those whose slot has emptied. A newly chosen pet flies in on a separate node handed in by the
 * caller, and its landing runs the same refresh.
 */
import { engine, register, type SceneNode, Skeleton, tween } from "@/engine";
import { GameManager } from "@/game/services/GameManager";
import { Component } from "@/vq/scripts/Component";
import { vq } from "@/vq/scripts/vq";
import { AssPet } from "../preview/AssPet";

const FLIGHT = 1.2;

/** The equipped pets, walking below the octopus. */
export class PetYard extends Component {
  static {
    register(PetYard, "PetYard");
  }
  /** By slot of the equipped pets. */
  private readonly pets: (SceneNode | undefined)[] = [];

  protected override onAwake(): void {
    const { events } = vq.event;
    for (const name of [events.showEquipPet, events.UPLOAD_DATA_FINIFH])
      vq.event.add(name, this, this.showEquipPet);
  }

  protected override onStart(): void {
    this.showEquipPet();
  }

  showEquipPet(): void {
    const pool = GameManager.resManager.uiPool.getPool("pets")!;
    const { curEquipPet } = GameManager.userManager.UserLevel;
    // Runs to the longer of the two lists: with two nodes standing and one pet equipped, slot 1 is
    // still visited and its node goes back to the pool.
    for (let slot = 0; slot < Math.max(curEquipPet.length, this.pets.length); slot++) {
      const petId = curEquipPet[slot];
      let pet = this.pets[slot];
      if (petId) {
        if (!pet) {
          pet = this.pets[slot] = pool.get();
          pet.setPosition(0, 0);
          this.node.addChild(pet);
        }
        pet.active = true;
        pet.need(AssPet).init(petId);
      } else if (pet) {
        pet.stopActions();
        pool.put(pet);
        this.pets[slot] = undefined;
      }
    }
  }

  /** A newly equipped pet comes flying from its cell. */
  selectPetAni(flyer: SceneNode, petId: number, from: SceneNode): void {
    const row = GameManager.petManager.petConf.get(petId);
    const space = flyer.parent;
    if (!row || !space) return;
    // It would otherwise be there before it has come.
    const [walker] = this.pets;
    if (walker) walker.active = false;
    const body = flyer.get("body").need(Skeleton);
    // Both ends are converted to the space of the flyer's parent, because setPosition and the
    // tween work in local coordinates.
    const start = space.toLocal(from.worldPosition);
    const goal = space.toLocal(this.node.worldPosition);
    // Drops a flight still under way on this node, its landing callback included, so that two
    // tweens do not pull at one position.
    flyer.stopActions();
    flyer.setPosition(start.x, start.y);
    flyer.scaleX = start.x > goal.x ? -1 : 1;
    this.LoadSpine(body.node, `skeleton/pet/${row.res}/${row.res}`, () => body.setAnimation(0, "idle"));
    tween(flyer)
      .to(FLIGHT, goal, "sineInOut")
      .call(() => {
        flyer.setPosition(2 * engine.screen.width, 0);
        body.data = "";
        this.showEquipPet();
      })
      .start();
  }
}
