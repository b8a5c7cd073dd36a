/*
 * Draws the battle octopus from its PlayerComponent and from the calls made on it. Init takes the
 * component, loads the head and hangs a pooled claw in each slot; every frame update passes the
 * node's angle through Bearing and applies the resulting sway and lift to claws and body. Hits,
 * shocks and shields are passing states laid over this, and onRecycle ends them and returns the
 * claws to the pool. The effect control is found in onStart, which must have run before a shock or
 * shield is shown.
 */
import { register, type SceneNode, Skeleton, tween } from "@/engine";
import { EffectControl } from "@/game/battle/effects/EffectControl";
import type { ExplosionEffect } from "@/game/battle/effects/ExplosionEffect";
import type { LimitShieldEffect } from "@/game/battle/effects/LimitShieldEffect";
import type { Hurt } from "@/game/battle/objects";
import type { Table } from "@/game/services/DataManager";
import { GameManager } from "@/game/services/GameManager";
import { Component } from "@/vq/scripts/Component";
import type { NodePool } from "@/vq/scripts/NodePool";
import { vq } from "@/vq/scripts/vq";
import { getClawAngleList } from "../clawAngles";
import type { PlayerComponent } from "../components/PlayerComponent";
import { Bearing } from "./Bearing";
import { Claw } from "./Claw";
import { headName, headRig, PLAIN_HEAD } from "./rigs";

const WHITE = 0xffffff;
/** The computer partner, as in the matching dialog. */
export const PARTNER = 0xb9a0ff;
/** Seconds that it flashes when it is hit. */
const FLASH = 0.2;
const ELECTRICITY = 10009;
const HIT_SOUND = 23;
/** The shield's indicator floats above the head. */
const ABOVE = 100;
/** The ground under the feet. */
const BELOW = 112;
/** More tentacles than this are drawn narrower. */
const ROOMY = 13;

/** After a victory it hops, and its tentacles wave: pixels, radians a second, degrees. */
const HOP = { height: 55, pace: 5.5, wave: 16 };

/** Bands of the head's angle that the tutorial waits for. */
const BANDS = [
  {
    event: "player_angle1",
    ranges: [
      [50, 60],
      [210, 240],
    ],
  },
  {
    event: "player_angle2",
    ranges: [
      [295, 310],
      [115, 125],
    ],
  },
];

/** Draws an octopus: its head, its tentacles and what happens to it. */
export class Player extends Component {
  static {
    register(Player, "Player");
  }
  comp!: PlayerComponent;
  clawsID: number[] = [];
  /** By slot. */
  readonly claws = new Map<number, Claw>();
  clawsConf!: Table<"claws">;
  clawPool!: NodePool;
  helmetID = 0;
  helmetHp = 0;
  isElectricShock = false;
  electricity: ExplosionEffect | null = null;
  shieldProgress: LimitShieldEffect | null = null;
  effectControl!: EffectControl;
  private body!: SceneNode;
  private head!: Skeleton;
  private shadow!: SceneNode;
  private headName = PLAIN_HEAD;
  private readonly bearing = new Bearing();
  /** Seconds since it began to cheer; null while there is nothing to cheer about. */
  private cheering: number | null = null;
  /** Angles of the tentacles. */
  private feet: number[] = [];

  protected override onAwake(): void {
    this.clawsConf = GameManager.dataManager.getConf("claws");
    this.clawPool = GameManager.resManager.rolePools.getPool("claw")!;
    this.body = this.node.get("body");
    this.shadow = this.node.get("shadow");
    this.head = this.body.get("octohead").need(Skeleton);
    // Once the hit animation has run through, idle() chooses what the head does next.
    this.head.onPass = () => this.idle();
    vq.event.add(vq.event.events.REFRESH_HELMET, this, this.refreshHelmet);
    vq.event.add(vq.event.events.Game_End, this, (isWon?: boolean) => {
      // Only an octopus with hp left cheers. Setting 0 starts the clock that update advances; null
      // would leave it still.
      if (isWon && this.comp?.hp > 0) this.cheering = 0;
    });
  }

  protected override onStart(): void {
    // Climbs two levels and looks for `effectControl` there, so the octopus must already hang at
    // that depth when it starts.
    this.effectControl = this.node.parent!.parent!.get("effectControl").need(EffectControl);
  }

  Init(comp: PlayerComponent): void {
    this.comp = comp;
    // The node may have been used before, so shock, bearing and cheering are cleared before
    // anything new is set up.
    this.calm();
    this.bearing.reset();
    this.cheering = null;
    this.clawsID = comp.playerInfo.clawsID;
    this.updateHelmet();
    this.head.timeScale = 1;
    this.head.node.color = comp.isAI ? PARTNER : WHITE;
    // One angle for each slot. The same list serves as the feet in update, so claws and feet stay
    // in step.
    const angles = getClawAngleList(this.clawsID.length);
    this.feet = angles;
    this.clawsID.forEach((id, slot) => {
      this.createClaw(id, slot, angles[slot]);
    });
  }

  private createClaw(id: number, slot: number, angle: number): void {
    const row = this.clawsConf.get(id);
    // An id without a row leaves its slot empty. A slot that is already taken keeps its claw, so
    // the same slot is never filled twice.
    if (!row || this.claws.has(slot)) return;
    const node = this.clawPool.get();
    const claw = node.need(Claw);
    this.claws.set(slot, claw);
    node.zIndex = 0;
    node.scaleX = this.clawsID.length > ROOMY ? 0.85 : 1;
    this.body.addChild(node);
    // Claws lie at 0 and the head at the current number of children, so it stays in front of each
    // claw as it is added.
    this.head.node.zIndex = this.body.children.length;
    claw.Init(row, angle, this.comp.claws.get(slot), this.effectControl);
    // Copies the head's colour, which is why Init tints the head before it creates the claws.
    claw.tint = this.head.node.color;
  }

  /** Loads the head with its helmet. */
  private updateHelmet(): void {
    const { helmetID, helmetHp } = this.comp.playerInfo;
    this.helmetID = helmetID;
    this.helmetHp = helmetHp;
    this.headName = headName(this.comp.curWearSkinId);
    this.LoadSpine(this.head.node, headRig(this.headName), () => this.idle());
  }

  private refreshHelmet(playerID: string): void {
    if (playerID !== this.comp?.playerID) return;
    const { helmetID, helmetHp } = GameManager.userManager.UserData;
    // updateHelmet reads from playerInfo, so the stored helmet has to be copied there first.
    Object.assign(this.comp.playerInfo, { helmetID, helmetHp });
    this.updateHelmet();
  }

  private getStatus(animation: string): string {
    const { skinManager } = GameManager;
    return skinManager.getStatus(this.headName, animation, this.head, this.helmetID, this.helmetHp);
  }

  /** A beaten octopus stays dizzy until it is revived. */
  private idle(): void {
    const isBeaten = this.comp.hp <= 0;
    const animation = this.getStatus(isBeaten ? "dead" : "idle");
    this.head.timeScale = 1;
    // A hit plays the "dead" animation too, but only once. A beaten octopus therefore sets it
    // again even if the name already matches, to make it loop; otherwise a matching loop is left
    // running.
    if (isBeaten || this.head.currentAnimation() !== animation) this.head.setAnimation(0, animation, true);
  }

  rotate(angle: number): void {
    this.node.angle = angle;
    for (const { event, ranges } of BANDS) {
      // The limits themselves do not count: 50 triggers nothing, 51 triggers player_angle1. The
      // angle is compared as given, without wrapping, and the event goes out on each call that
      // falls inside a band.
      if (ranges.some(([from, to]) => angle > from && angle < to)) vq.event.trigger(event);
    }
  }

  override update(dt: number): void {
    // In the sea it floats in the middle of the screen, on land it stands lower.
    const isOnLand = this.comp.pos.y < 0;
    // Off land the list is empty, so Bearing is given no tentacles to stand on.
    this.bearing.step(this.node.angle, isOnLand ? this.feet : [], dt);
    let { sway, lift } = this.bearing;
    if (this.cheering !== null) {
      this.cheering += dt;
      // The absolute sine gives hops of up to 55 pixels, each lasting pi / 5.5, about 0.57
      // seconds. The wave runs at twice the pace, so the tentacles swing once to both sides during
      // each hop. Both are added to what Bearing yields.
      lift += HOP.height * Math.abs(Math.sin(HOP.pace * this.cheering));
      sway += HOP.wave * Math.sin(2 * HOP.pace * this.cheering);
    }
    for (const claw of this.claws.values()) claw.hang(sway, dt);
    // During a shock the endless tween moves the body's x, and placing the body here would
    // overwrite the shaking.
    if (!this.isElectricShock) placeUpright(this.body, lift, this.node.angle);
    this.shadow.active = isOnLand;
    // Cancels the turn of the root, so the shadow stays level while the octopus rolls.
    this.shadow.angle = -this.node.angle;
    placeUpright(this.shadow, -BELOW, this.node.angle);
  }

  electricShock(): void {
    // A repeated shock is ignored, so there is one effect to recycle and one tween to stop.
    if (this.isElectricShock) return;
    this.isElectricShock = true;
    this.electricity = this.effectControl.addExplosionEffect(ELECTRICITY, this.node, false, false);
    this.body.stopActions();
    // The shaking swings between absolute x values of 5 and -5, so it starts from the middle.
    this.body.setPosition(0, 0);
    tween(this.body).to(0.05, { x: 5 }).to(0.05, { x: -5 }).to(0.05, { x: 0 }).forever().start();
  }

  clearElectricShock(): void {
    if (this.isElectricShock) this.calm();
  }

  /**
   * Shared by Init, onRecycle and clearElectricShock. It also works when there was no shock, since
   * a missing effect is skipped.
   */
  private calm(): void {
    this.isElectricShock = false;
    this.body.stopActions();
    this.body.setPosition(0, 0);
    this.body.scale = 1;
    this.electricity?.recycle();
    this.electricity = null;
  }

  onHit(_hurt: Hurt, helmetID: number, helmetHp: number, shieldCount: number): void {
    // Both values must be stored before getStatus is called below, as it chooses the animation by
    // them.
    this.helmetID = helmetID;
    this.helmetHp = helmetHp;
    this.head.setAnimation(0, this.getStatus("dead"), false);
    // The whole "dead" animation rushes by at five times its speed as a flinch; idle() sets the
    // speed back to 1.
    this.head.timeScale = 5;
    vq.adMgr.vibrateLong();
    GameManager.AudioMgr.playEffect(HIT_SOUND, false);
    const { node } = this.head;
    // Drops the squash and the flash timer of an earlier hit. With hits 0.1 seconds apart, the
    // flash thus ends 0.2 seconds after the second, and the squash starts from full size.
    node.stopActions();
    node.scale = 1;
    this.head.struck = true;
    tween(node)
      .delay(FLASH)
      .call(() => {
        this.head.struck = false;
      })
      .start();
    tween(node)
      .to(0.06, { scaleX: 1.22, scaleY: 0.78 })
      .to(0.35, { scaleX: 1, scaleY: 1 }, "backOut")
      .start();
    // With shields left but no indicator yet, nothing is shown here; checkShield is what creates
    // it.
    if (shieldCount > 0) this.shieldProgress?.showShield(shieldCount);
    else this.endShield();
  }

  checkShield(timeLeft: number, totalTime: number, shieldCount: number): void {
    if (timeLeft <= 0 || shieldCount <= 0) {
      this.endShield();
      return;
    }
    const above = { x: this.node.x, y: this.node.y + ABOVE };
    // The first call only creates the indicator. Time, place and count are passed on from the next
    // call onwards.
    if (!this.shieldProgress) {
      this.shieldProgress = this.effectControl.addShieldEffect(above);
      return;
    }
    this.shieldProgress.upProgress(timeLeft, totalTime);
    this.shieldProgress.node.setPosition(above.x, above.y);
    this.shieldProgress.showShield(shieldCount);
  }

  private endShield(): void {
    this.shieldProgress?.recycle();
    this.shieldProgress = null;
  }

  /** A heart shows at the interface, not here. */
  addHp(): void {}

  skillSound(id: number): void {
    GameManager.AudioMgr.playEffect(id, false);
  }

  onRecycle(): void {
    this.unscheduleAllCallbacks();
    this.head.node.stopActions();
    this.head.node.scale = 1;
    this.head.struck = false;
    this.calm();
    this.endShield();
    // Each claw is reset before it goes back to the pool. The map must be emptied as well, because
    // createClaw skips the slots it still holds.
    for (const claw of this.claws.values()) {
      claw.onRecycle();
      this.clawPool.put(claw.node);
    }
    this.claws.clear();
  }
}

/** Puts a part of the turned octopus straight above its middle. */
function placeUpright(part: SceneNode, height: number, turn: number): void {
  // Turns the offset back against the parent's angle. For a height of 100 and a turn of 90 degrees
  // the result is (100, 0), and the parent's own turn carries that point to straight above. A
  // negative height, as for the shadow, puts the part below.
  const radians = (turn * Math.PI) / 180;
  part.setPosition(height * Math.sin(radians), height * Math.cos(radians));
}
