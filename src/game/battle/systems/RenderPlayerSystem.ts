/*
 * Mirrors the state of octopuses and their pets into pooled views, and passes the local player's
 * state on to HUD, camera and map. Events create and remove views and report single happenings
 * such as hits; update copies what changes continuously. Octopus views are kept by player id and
 * pet views by entity id, so an event has to carry the matching kind of id. Many handlers first
 * look for a view or test for the local player, which keeps the partner's events off the player's
 * own screen.
 */
import type { Point } from "@/engine";
import type { Battle } from "@/game/battle/Battle";
import { ECSEvents, ECSSystem } from "@/game/battle/ecs";
import { isLocalPlayer, localPlayer } from "@/game/battle/localPlayer";
import type { Hurt } from "@/game/battle/objects";
import type { MapSegment, StagePart } from "@/game/battle/records";
import { ClawComponent } from "@/game/player/components/ClawComponent";
import type { PetSkillComponent } from "@/game/player/components/PetSkillComponent";
import { PlayerComponent } from "@/game/player/components/PlayerComponent";
import { ShieldComponent } from "@/game/player/components/ShieldComponent";
import { Pets } from "@/game/player/views/Pets";
import { Player } from "@/game/player/views/Player";
import { GameManager } from "@/game/services/GameManager";
import { GameMode } from "@/game/services/gameData";
import { vq } from "@/vq/scripts/vq";

/** How fast the sea passes, pixels a second. */
const SEA_SPEED = 500;

const LIGHT_SHAKE = 2;

/** Shows octopuses and pets, and feeds HUD, camera and map from the player's own octopus. */
export class RenderPlayerSystem extends ECSSystem {
  static readonly NAME = "RenderPlayerSystem";

  /** By player id. */
  readonly players = new Map<string, Player>();
  /** By entity id. */
  readonly petss = new Map<string, Pets>();
  private readonly playerPool = GameManager.resManager.rolePools.getPool("player")!;
  private readonly petsPool = GameManager.resManager.mapPools.getPool("pets")!;

  constructor(private readonly battleView: Battle) {
    super(RenderPlayerSystem.NAME);
    const { uiControl } = battleView;
    this.on(ECSEvents.RENDER_CREATE_PLAYER, this.createPlayer);
    this.on(ECSEvents.RENDER_CLAW_STATE, this.onClawState);
    this.on(ECSEvents.GAME_START, this.onGameStart);
    this.on(ECSEvents.RENDER_HIT_PLAYER, this.onHit);
    this.on(ECSEvents.RENDER_HP_PLAYER, this.onHp);
    // A revival needs no handler of its own, since its new hit points reach the HUD in the same
    // way.
    this.on(ECSEvents.RENDER_REVIVE_PLAYER, this.onHp);
    this.on(ECSEvents.RENDER_DIE_PLAYER, this.onDie);
    this.on(ECSEvents.RENDER_DIE_AIPLAYER, this.onDie);
    // The HUD handles this event itself; uiControl is passed along because a method handed over
    // alone carries no this.
    this.on(ECSEvents.RENDER_ADD_COIN, uiControl.addCoin, uiControl);
    this.on(ECSEvents.RENDER_ADD_HP, this.onAddHp);
    this.on(ECSEvents.RENDER_ADD_SHIELD, uiControl.brokenShield, uiControl);
    this.on(ECSEvents.GAME_CLEAR, this.clear);
    this.on(ECSEvents.INIT_PART, this.onInitPart);
    this.on(ECSEvents.RENDER_CALL_BOSS, uiControl.boosFrom, uiControl);
    const { usePetSkill, petSkillEnd, petCDEnd } = vq.event.events;
    // tellPets runs once here for each event name and returns the handler that is registered.
    this.on(ECSEvents.PLAYER_SKILL, this.tellPets(usePetSkill));
    this.on(ECSEvents.PLAYER_SKILLEND, this.tellPets(petSkillEnd));
    this.on(ECSEvents.PET_CDEND, this.tellPets(petCDEnd));
    this.on(ECSEvents.PLAYER_SKILSOUND, (id: string, sound: number) =>
      this.players.get(id)?.skillSound(sound),
    );
    this.on(ECSEvents.NEARBUILD, this.onNearBuild);
    this.on(ECSEvents.SHOW_TEMPORARYPETSUCCESS, this.onLentPet);
    this.on(ECSEvents.RENDER_HELMET_PLAYER, (id: string, hp: number) => {
      if (isLocalPlayer(id)) uiControl.updateArmor(hp);
    });
  }

  /** The octopus of the person who plays. */
  private get player(): Player | undefined {
    // Undefined before the view is created and again after clear, so callers have to allow for
    // that.
    return this.players.get(GameManager.userManager.UserData.playerID);
  }

  private createPlayer(player: PlayerComponent): void {
    // A second event for the same player would otherwise replace the view in the map and leave its
    // first node on the map layer.
    if (this.players.has(player.playerID)) return;
    const node = this.playerPool.get();
    this.battleView.mapControl.players.addChild(node);
    const view = node.need(Player);
    view.Init(player);
    this.players.set(player.playerID, view);
    // Pets that the component already has get their views now; one lent later comes through
    // onLentPet.
    for (const pet of player.pets.values()) this.createPets(pet);
  }

  private createPets(pet: PetSkillComponent): void {
    const node = this.petsPool.get();
    this.battleView.mapControl.monsters.addChild(node);
    const view = node.need(Pets);
    view.Init(pet);
    this.petss.set(pet.entityID, view);
  }

  private onGameStart(): void {
    // The camera follows the node itself, so the view must have been created before GAME_START;
    // otherwise the target stays unchanged.
    if (this.player) this.battleView.cameraControl.setTarget(this.player.node);
  }

  private onInitPart(part: StagePart, segment: MapSegment, startX: number, index: number): void {
    const { cameraControl, uiControl } = this.battleView;
    // The camera is given the far end of the part: a segment of length 1200 that starts at 3000
    // gives 4200.
    cameraControl.setLoadLenght(startX + segment.length);
    uiControl.curPartIndex = index;
    // A boss goes before tips: a part with both shows the boss alone.
    if (part.boosId) {
      uiControl.boosFrom(part.boosId);
      uiControl.showBoosHp(part.boosId);
    } else if (part.isTips) {
      uiControl.monsterTips();
    }
  }

  private onHit(playerID: string, hurt: Hurt, helmetID: number, helmetHp: number, shields: number): void {
    const view = this.players.get(playerID);
    // A hit on the partner leaves view, HUD and camera untouched.
    if (!view || !isLocalPlayer(playerID)) return;
    view.onHit(hurt, helmetID, helmetHp, shields);
    this.battleView.uiControl.onHit();
    this.battleView.cameraControl.VibrationScreen(LIGHT_SHAKE);
  }

  private onHp(playerID: string, hp: number): void {
    if (isLocalPlayer(playerID)) this.battleView.uiControl.updateHp(hp);
  }

  private onAddHp(position: Point, count: number): void {
    this.battleView.uiControl.addHp(position, count);
    // The HUD gets the place and the amount, while the octopus view is merely told that it
    // happened.
    this.player?.addHp();
  }

  /** The partner and its pets leave at once; the player's own octopus stays where it fell. */
  private onDie(player: PlayerComponent): void {
    const view = this.players.get(player.playerID);
    // The local player's view stays in the map, so update goes on placing it until clear takes it
    // away.
    if (!view || isLocalPlayer(player.playerID)) return;
    // Pets are kept by their own entity id, so the owner's have to be found by the player id in
    // their component.
    for (const [id, pet] of this.petss)
      if (pet.petComp.playerID === player.playerID) this.recyclePet(id, pet);
    this.recyclePlayer(player.playerID, view);
  }

  private recyclePlayer(id: string, view: Player): void {
    this.players.delete(id);
    view.onRecycle();
    this.playerPool.put(view.node);
  }

  private recyclePet(id: string, view: Pets): void {
    this.petss.delete(id);
    view.onRecycle();
    this.petsPool.put(view.node);
  }

  /**
   * Unlike onDie, this recycles the local player's view as well.
   */
  private clear(): void {
    for (const [id, view] of this.players) this.recyclePlayer(id, view);
    for (const [id, view] of this.petss) this.recyclePet(id, view);
  }

  /**
   * Builds a handler that sends the pet's id on under the given event name, provided the player
   * has a view here.
   */
  private tellPets(event: string) {
    return (playerID: string, petID: string) => {
      if (this.players.has(playerID)) vq.event.trigger(event, petID);
    };
  }

  private onNearBuild(playerID: string, near: number): void {
    if (this.players.has(playerID)) this.battleView.uiControl.isNearBuild = near === 1;
  }

  /**
   * The id is that of the claw entity. Its component names the player and the index under which
   * that player's view keeps the claw; if a link of this chain is absent, nothing happens.
   */
  private onClawState(entityID: string): void {
    const claw = this.ecs.entities.getComponetByID(entityID, ClawComponent);
    if (claw) this.players.get(claw.playerID)?.claws.get(claw.index)?.onState(claw.state);
  }

  private onLentPet(petID: number, playerID: string): void {
    if (!this.players.has(playerID)) return;
    // The event carries the pet's table id, whereas views are kept by entity id, so the component
    // is looked up among the local player's pets. Without a local player the list is empty.
    for (const pet of localPlayer(this.ecs)?.pets.values() ?? [])
      if (pet.conf.id === petID) this.createPets(pet);
  }

  /**
   * Places and turns the octopuses that have a view. Everything after the local player check
   * concerns the player's own screen.
   */
  override update(dt: number): void {
    for (const player of this.ecs.components.all(PlayerComponent)) {
      const view = this.players.get(player.playerID);
      if (!view) continue;
      view.rotate(player.angle);
      view.node.setPosition(player.pos.x, player.pos.y);
      // Both calls repeat every frame with the current state, so the shock ends on screen in the
      // first frame after the flag is gone.
      if (player.electricShock) view.electricShock();
      else view.clearElectricShock();
      if (!isLocalPlayer(player.playerID)) continue;
      this.feedScreen(player, view);
      const { mapControl, levelConf } = this.battleView;
      // The step grows with the frame time, so the speed does not depend on the frame rate: 0.02
      // seconds move the sea by 10 pixels. It stands still until the octopus is initialised.
      if (levelConf.mode === GameMode.SEA && player.isInit) mapControl.scroll(SEA_SPEED * dt);
    }
  }

  /**
   * Sends the current values again each frame, so the HUD needs no event for a running cooldown.
   */
  private feedScreen(player: PlayerComponent, view: Player): void {
    const { cameraControl, mapControl, uiControl } = this.battleView;
    cameraControl.setBoundary(player.getBoundary());
    mapControl.setPlayerProgress(player.maxLenght);
    for (const [slot, pet] of player.pets) {
      // Slot 0 drives the first skill button; any other slot goes to the second.
      if (slot === 0) uiControl.updateSkillState(pet.skillState, pet.coolDown, pet.skillTime);
      else uiControl.updateSkill2State(pet.skillState, pet.coolDown, pet.skillTime);
    }
    for (const [button, skill] of player.headSkins) {
      // Passive skills have no time to wait.
      const total = skill.totalCoolDown ?? 0;
      // The last value is the time already waited: with a total of 8 and 3 left, the button gets 5
      // and is not ready.
      uiControl.updateSkinSkillState(button, skill.coolDown <= 0, total, total - skill.coolDown);
      // The shield is stored under the entity id of the skill that made it.
      const shield = this.ecs.entities.getComponetByID(skill.entityID, ShieldComponent);
      // A shield without a time limit has no countdown to show.
      if (shield?.isLimitTime) {
        view.checkShield(shield.defenseTime, shield.totalDefenseTime, shield.shieldCount);
      }
    }
  }
}
