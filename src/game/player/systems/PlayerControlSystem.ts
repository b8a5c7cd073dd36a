/*
 * Builds each octopus with its tentacles, pets and skin skills as entities of their own, then
 * drives it every frame. An octopus first runs in to the middle of the screen and obeys the
 * controls only afterwards. Control records arrive by event and are stored or passed on as skill
 * requests, while rolling itself waits for the frame. Hits, healing, slowing, helmets and revival
 * change the PlayerComponent, and events tell the views. The partner is built, run in and timed
 * here too, but PlayerAISystem chooses its way.
 */
import { engine } from "@/engine";
import { ECSEvents } from "@/game/battle/ecs";
import { isLocalPlayer, localPlayer } from "@/game/battle/localPlayer";
import type { Hurt } from "@/game/battle/objects";
import type { PlayerCol, PlayerInfo } from "@/game/battle/records";
import { MonsterComponent } from "@/game/monsters/components/MonsterComponent";
import { isBuilding } from "@/game/monsters/isBuilding";
import { GameManager } from "@/game/services/GameManager";
import { GameMode } from "@/game/services/gameData";
import { vq } from "@/vq/scripts/vq";
import { getClawAngleList } from "../clawAngles";
import { ClawComponent } from "../components/ClawComponent";
import type { PetSkillComponent } from "../components/PetSkillComponent";
import { PlayerComponent } from "../components/PlayerComponent";
import type { SkinSkillComponent } from "../components/SkinSkillComponent";
import { LEFT, OctopusSystem, RIGHT } from "./OctopusSystem";
import { PetSkillSystem } from "./PetSkillSystem";
import { skinSkillKinds } from "./skinSkillKinds";

/** Height of the head's centre on land. */
const GROUND = -150;
/** How near a building must stand to count. */
const BUILDING_NEAR = 600;
const SLOWING = 1001;
const STUN_TIME = 3;
/** Seconds from the last heart picked up to its healing. */
const HEAL_DELAY = 2;

/** Builds the octopuses and moves the player's own. */
export class PlayerControlSystem extends OctopusSystem {
  static readonly NAME = "PlayerControlSystem";
  /**
   * By playerID, the partner included. Whoever is taken out of it is no longer steered.
   */
  readonly players = new Map<string, PlayerComponent>();
  readonly clawsConf = GameManager.dataManager.getConf("claws");
  readonly petsConf = GameManager.dataManager.getConf("pet");
  readonly skinConf = GameManager.dataManager.getConf("skin");
  /**
   * What was last reported, so that NEARBUILD is sent only on a change.
   */
  isNearBuild = false;

  constructor() {
    super(PlayerControlSystem.NAME);
    this.on(ECSEvents.CREATE_PLAYER, this.createPlayer);
    this.on(ECSEvents.PLAYER_COL, this.onCol);
    this.on(ECSEvents.GAME_START, this.onGameStart);
    this.on(ECSEvents.INIT_PART, this.onInitPart);
    this.on(ECSEvents.ATK_PLAYER, this.onHit);
    this.on(ECSEvents.ELE_SHOCK_PLAYER, this.electricShock);
    this.on(ECSEvents.DEBUFFTO_PLAYER, this.debuffToPlayer);
    this.on(ECSEvents.RENDER_ADD_HP, this.addHp);
    this.on(ECSEvents.ADD_HP, this.addHpByPlayerID);
    this.on(ECSEvents.GAME_REVIVE, this.revivePlayer);
    this.on(ECSEvents.SHOW_TEMPORAYRPET, this.lendPet);
    this.on(ECSEvents.PLAYER_DEAD, this.playerDead);
    this.on(ECSEvents.UPDATE_HELMET, this.updateHelmet);
    this.on(ECSEvents.ADD_SPEED, this.addSpeed);
  }

  createPlayer(infos: PlayerInfo[]): void {
    for (const info of infos) {
      const player = this.ecs.entities.add().addComponent(PlayerComponent);
      player.init(info);
      // Angles are dealt out by the number of ids, so an unknown id leaves a gap and doesn't shift
      // the other tentacles.
      const angles = getClawAngleList(info.clawsID.length);
      info.clawsID.forEach((id, slot) => {
        const claw = this.createClaw(id, info.playerID, player.entityID, angles[slot], slot);
        if (claw) player.claws.set(slot, claw);
      });
      info.curEquipPet.forEach((id, slot) => {
        // Looked up first, so that an id without a row is skipped without createPet's log message.
        const pet = this.petsConf.has(id) && this.createPet(id, player);
        if (pet) player.pets.set(slot, pet);
      });
      // Must come before showArmour, which looks for a lasting shield among the player's skills.
      this.createSkills(player);
      this.players.set(info.playerID, player);
      this.trigger(ECSEvents.RENDER_CREATE_PLAYER, player);
      this.showHp(player);
      this.showArmour(player);
    }
  }

  createClaw(
    id: number,
    playerID: string,
    bodyID: string,
    angle: number,
    slot: number,
  ): ClawComponent | null {
    const row = this.clawsConf.get(id);
    if (!row) return null;
    const claw = this.ecs.entities.add().addComponent(ClawComponent);
    claw.init(playerID, bodyID, row, angle, slot);
    return claw;
  }

  createPet(id: number, owner: PlayerComponent): PetSkillComponent | null {
    const row = this.petsConf.get(id);
    // The component kind decides which skill of PetSkillSystem will step this pet, so that system
    // has to be registered by now.
    const kind = row && this.ecs.systems.get(PetSkillSystem).recordOf(row);
    if (!kind) {
      vq.log("宠物未配置", id);
      return null;
    }
    const pet = this.ecs.entities.add().addComponent(kind);
    pet.init(owner.playerID);
    pet.bind = owner;
    pet.conf = row;
    return pet;
  }

  private createSkills(player: PlayerComponent): void {
    const skin = player.playerInfo.curWearHeadSkin;
    // A skin without a row brings no skills.
    if (!this.skinConf.has(skin)) return;
    const { skinManager } = GameManager;
    const groups = skinManager.getHeadSkinIdArr(skin);
    for (const entry of skinManager.getHeadSkinSkillIdsById(skin)) {
      const skill = this.addHeadSkinSkill(entry, player);
      if (!skill) continue;
      player.skills.push(skill);
      // The place of a group is the number of its button. A skill listed in groups 0 and 1 answers
      // to both; one in no group is still in player.skills, but has no button. Where a group lists
      // several skills of this skin, the last one keeps the button.
      groups.forEach((group, button) => {
        if (group.skillIds.includes(entry.skillIds)) player.headSkins.set(button, skill);
      });
    }
  }

  addHeadSkinSkill(
    entry: { lv: number; skillIds: number },
    owner: PlayerComponent,
  ): SkinSkillComponent | null {
    const row = GameManager.skinManager.getHeadSkinDataConf(entry.skillIds);
    const kind = row && skinSkillKinds[row.type];
    // A skill without a row, or of a type without a component, is left out by the caller.
    if (!kind) return null;
    const skill = this.ecs.entities.add().addComponent(kind);
    skill.onInit(owner.playerID, row, entry.lv);
    return skill;
  }

  getPlayer(): PlayerComponent | null {
    return localPlayer(this.ecs);
  }

  override onGameStart(mode: GameMode): void {
    super.onGameStart(mode);
    if (mode !== GameMode.LAND) return;
    // Reaches only the octopuses that exist already, so they have to be created before GAME_START.
    for (const player of this.players.values()) player.pos.y = GROUND;
  }

  override update(dt: number): void {
    for (const player of this.players.values()) this.steer(player, dt);
  }

  /**
   * Exactly one of three things happens: it runs in, sits out a shock, or obeys. Feeding the
   * tentacles, the immunity after a hit and healing go on in all three.
   */
  private steer(player: PlayerComponent, dt: number): void {
    let rolled = 0;
    let direction = 0;
    if (!player.isInit) {
      this.runIn(player, dt);
    } else if (player.electricShock) {
      player.electricShockTimer -= dt;
      if (player.electricShockTimer <= 0) player.electricShock = false;
    } else {
      // Holds the last direction that onCol stored, so it keeps rolling until another record
      // changes it.
      const request = player.input.get(1);
      if (request === LEFT || request === RIGHT) {
        direction = request;
        rolled = this.roll(player, direction, dt);
      }
      this.advance(player, dt);
    }
    // After the roll, so that the tentacles get this frame's angle and position.
    this.feedClaws(player, rolled, direction);
    player.invincibleTimer = player.invincibleTimer > 0 ? player.invincibleTimer - dt : 0;
    this.heal(player, dt);
  }

  /** From the left edge to the middle of the screen, whatever the player asks. */
  private runIn(player: PlayerComponent, dt: number): void {
    // A quarter of this distance is covered per second. On a screen 1000 wide that is 125 pixels a
    // second, so 500 pixels take 4 seconds, in which the head makes two full turns on land.
    const middle = engine.screen.width / 2;
    if (this.gameMode === GameMode.LAND) this.rotate(player, -180 * dt);
    this.move(player, (middle / 4) * dt);
    // Sums of many small steps fall short by a trifle.
    if (player.pos.x < middle - 1e-6) return;
    // Set exactly, since the last step may have gone past it, and the angle is put straight for
    // the same reason.
    player.pos.x = middle;
    player.isInit = true;
    player.angle = 0;
    this.trigger(ECSEvents.PLAYER_INIT);
  }

  private advance(player: PlayerComponent, dt: number): void {
    // Only for the player's own octopus: the flag behind it exists once and would flip back and
    // forth between two.
    if (isLocalPlayer(player.playerID)) this.lookForBuilding(player);
    // The farthest point so far, so rolling back on land doesn't lower the progress.
    player.maxLenght = Math.max(player.maxLenght, player.pos.x);
    // The sea streams past, whether it rolls or not.
    if (this.gameMode === GameMode.SEA) player.maxLenght += player.moveSpeed * dt;
    this.trigger(ECSEvents.UPDATE_PROGRESS, player.maxLenght);
    if (player.cutSpeedTime > 0) {
      // Counted only while the octopus is free to move, so a shock doesn't use up the time of a
      // slowing.
      player.cutSpeedTime -= dt;
      if (player.cutSpeedTime <= 0) player.resetSpeed();
    }
  }

  /**
   * Only the horizontal distance counts. A building 599 pixels away is near, one at 600 is not.
   */
  private lookForBuilding(player: PlayerComponent): void {
    const isNear = this.ecs.components
      .all(MonsterComponent)
      .some(({ conf, pos }) => isBuilding(conf) && Math.abs(player.pos.x - pos.x) < BUILDING_NEAR);
    if (isNear === this.isNearBuild) return;
    this.isNearBuild = isNear;
    this.trigger(ECSEvents.NEARBUILD, player.playerID, isNear ? 1 : 0);
  }

  private heal(player: PlayerComponent, dt: number): void {
    if (player.w_hp <= 0) return;
    // Each further heart sets this count back to 0 and adds to the sum. With hearts at 0 and 1.5
    // seconds, both heal together at about 3.5.
    player.hp_timer += dt;
    if (player.hp_timer < HEAL_DELAY) return;
    const points = player.w_hp;
    // Emptied before the points are given, so that they are given once.
    player.w_hp = 0;
    this.giveHp(player, points);
  }

  private giveHp(player: PlayerComponent, points: number): void {
    player.hp_timer = 0;
    // Anything above the maximum is lost: 90 and 20 more with a maximum of 100 make 100. Any
    // direct healing also restarts the wait for hearts already picked up.
    player.hp = Math.min(player.hp + points, player.playerInfo.maxHp);
    this.showHp(player);
  }

  onCol(col: PlayerCol): void {
    const player = this.players.get(col.playerID);
    if (!player) return;
    // Stored even during the run-in, so a direction that is held takes effect as soon as it ends.
    player.input.set(1, col.rotateState);
    if (!player.isInit) return;
    if (col.useSkillId) {
      this.trigger(ECSEvents.PLAYER_SET_SKILL, player.playerID, col.useSkillId);
      // Cleared in the record itself, so that the same record handed in again doesn't cast twice.
      // During the run-in the request is left in it untouched.
      col.useSkillId = 0;
    }
    if (col.headSkillData?.skillIds.length) {
      this.trigger(ECSEvents.PLAYER_SET_SKINSKILL, player.playerID, col.headSkillData);
      col.headSkillData.lv = 0;
      col.headSkillData.skillIds = [];
    }
  }

  onHit(entityID: string, hurt: Hurt): void {
    const player = this.ecs.entities.getComponetByID(entityID, PlayerComponent);
    // The partner's hits are taken by PlayerAISystem, which listens to the same event.
    if (!player || player !== this.getPlayer()) return;
    if (GameManager.gmManager.isOpenInvincible || player.invincibleTimer > 0) return;
    this.takeHit(player, hurt);
  }

  protected override onHelmetHit(player: PlayerComponent, damage: number): void {
    const { UserData } = GameManager.userManager;
    // Keeps the user's data in step with the helmet worn in battle; updateHelmet copies the other
    // way. A helmet that is used up loses its id as well as its points.
    UserData.helmetHp -= damage;
    if (player.helmetHp <= 0) UserData.helmetHp = UserData.helmetID = 0;
  }

  protected override onDead(player: PlayerComponent, hurt: Hurt): void {
    // Its entities are kept, unlike the partner's, because revivePlayer needs the octopus again.
    this.trigger(ECSEvents.RENDER_DIE_PLAYER, player, hurt);
  }

  electricShock(player: PlayerComponent): void {
    player.electricShock = true;
    // A further shock starts the 3 seconds anew and doesn't add to them.
    player.electricShockTimer = STUN_TIME;
  }

  debuffToPlayer(player: PlayerComponent, buffID: number, seconds: number): void {
    if (buffID !== SLOWING) return;
    // Replaces what is left of an earlier slowing. The countdown in advance calls resetSpeed when
    // it is over.
    player.cutSpeedTime = seconds;
    player.cutMoveSpeed(player.originSpeed - 100, player.rotateSpeed / 2);
  }

  /** A heart was picked up: it heals every octopus a little later. */
  addHp(_pos: unknown, points: number): void {
    this.ecs.components.each(PlayerComponent, (player) => {
      player.w_hp += points;
      player.hp_timer = 0;
    });
  }

  addHpByPlayerID(points: number, playerID: string): void {
    for (const player of this.playersOf(playerID)) this.giveHp(player, points);
  }

  addSpeed(playerID: string, percent: number): void {
    for (const player of this.playersOf(playerID)) player.addMoveSpeed(percent);
  }

  updateHelmet(playerID: string): void {
    // The user's data must be up to date before UPDATE_HELMET is sent, because the values are read
    // from there.
    const { helmetID, helmetHp } = GameManager.userManager.UserData;
    for (const player of this.playersOf(playerID)) {
      player.helmetID = helmetID;
      player.helmetHp = helmetHp;
      this.showArmour(player);
    }
  }

  private playersOf(playerID: string): PlayerComponent[] {
    return this.ecs.components.all(PlayerComponent).filter((player) => player.playerID === playerID);
  }

  revivePlayer(): void {
    const player = this.getPlayer();
    if (!player) return;
    player.hp = GameManager.userManager.curMaxHP;
    this.trigger(ECSEvents.RENDER_REVIVE_PLAYER, player.playerID, player.hp, player.hp);
  }

  /** A pet for this battle only, in the first free place. */
  lendPet(id: number): void {
    const player = this.getPlayer();
    const pet = player && this.createPet(id, player);
    if (!pet) return;
    const equipped = GameManager.userManager.UserLevel.curEquipPet;
    // With [7, 0] equipped it goes to place 1, with nothing equipped to place 0.
    player.pets.set(equipped[0] && !equipped[1] ? 1 : 0, pet);
    this.trigger(ECSEvents.SHOW_TEMPORARYPETSUCCESS, id, player.playerID);
  }

  playerDead(player: PlayerComponent): void {
    // The player's own octopus is never removed here, and a second report of the same death finds
    // the entry gone and does nothing.
    if (this.players.get(player.playerID) !== player || player === this.getPlayer()) return;
    this.players.delete(player.playerID);
    // The parts are entities of their own and would outlive the octopus. The maps stay filled,
    // because ClawSystem still reads the tentacles from them to find the tongues.
    for (const part of [...player.claws.values(), ...player.pets.values(), ...player.skills]) {
      this.ecs.entities.delete(part.entity);
    }
    this.ecs.entities.delete(player.entity);
    // Hands over the component itself, as its entity can't be looked up any more.
    this.trigger(ECSEvents.RENDER_DIE_AIPLAYER, player);
  }
}
