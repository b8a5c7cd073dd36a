import { register, type SceneNode, Sprite } from "@/engine";
import type { ExplosionEffect } from "@/game/battle/effects/ExplosionEffect";
import { GameManager } from "@/game/services/GameManager";
import { ChainComponent } from "../components/ChainComponent";
import type { MonsterComponent } from "../components/MonsterComponent";
import { Monster, shiver } from "./Monster";

const ELECTRICITY = 10009;
const SLOWING = 1;
const ARMOUR = 2;

/** A centipede: one picture for each segment. */
export class CentipedeBoss extends Monster {
  static {
    register(CentipedeBoss, "CentipedeBoss");
  }
  /** Their segments all look like heads once one has broken. */
  protected readonly smallType: number = 20;
  private chain: ChainComponent | null = null;
  private parts: SceneNode[] = [];
  private sparks: { index: number; effect: ExplosionEffect }[] = [];

  protected override get drawable(): Sprite {
    return this.body.need(Sprite);
  }

  protected chainOf(comp: MonsterComponent): ChainComponent | null {
    return comp.getCompoent(ChainComponent);
  }

  protected override onInit(): void {
    this.chain = this.chainOf(this.comp!);
    const pattern = this.chain?.nodeConf ?? [];
    this.parts = [];
    // From the tail on, so that the head lies on top.
    for (let i = pattern.length - 1; i >= 0; i--) {
      const part = this.pool.get();
      this.body.addChild(part);
      this.parts[i] = part;
      const isJoint = pattern[i] !== ARMOUR && this.conf.type !== this.smallType;
      this.dress(part, i === 0 ? 1 : isJoint ? 2 : 3);
    }
  }

  private get pool() {
    return GameManager.resManager.mapPools.getPool("centipedeBody")!;
  }

  private dress(part: SceneNode, picture: number): void {
    this.LoadImage(part, `texture/monster/${this.conf.res}/body${picture}`, null, null, "gameRes");
  }

  /** After a break every picture goes to the segment now at its place. */
  updateNode(): void {
    this.chain?.nodes.forEach((node, i) => {
      const part = this.parts[i];
      if (!part) return;
      const isHead = this.conf.type === this.smallType || !node.link;
      this.dress(part, node.type === ARMOUR ? 3 : isHead ? 1 : 2);
    });
  }

  /** Only the segments turn. */
  protected override turn(): void {}

  override update(dt = 0): void {
    super.update(dt);
    const { comp, chain, body, node } = this;
    if (!comp || !chain) return;
    const isSlowed = this.buff?.type === SLOWING;
    for (let i = 0; i < this.parts.length; i++) {
      const part = this.parts[i]!;
      const segment = chain.nodes[i];
      part.active = segment !== undefined;
      if (!segment) continue;
      // Segments count their angle clockwise.
      part.angle = -segment.angle;
      part.setPosition(segment.pos.x - node.x, segment.pos.y - node.y);
      part.color = body.color;
      const sprite = part.need(Sprite);
      sprite.hidden = comp.isHide;
      sprite.frozen = isSlowed;
    }
    for (const { index, effect } of this.sparks) {
      const segment = chain.nodes[index];
      if (segment) effect.node.setPosition(segment.pos.x, segment.pos.y);
    }
  }

  protected override electricShock(): void {
    if (this.sparks.length || !this.chain) return;
    this.chain.nodes.forEach(({ pos }, index) => {
      if (index % 4) return;
      const effect = this.effectControl.addExplosionEffect(ELECTRICITY, pos, false, false);
      this.sparks.push({ index, effect });
    });
    shiver(this.body, 0, 0);
  }

  protected override clearElectricShock(): void {
    if (!this.sparks.length) return;
    for (const { effect } of this.sparks) effect.recycle();
    this.sparks = [];
    this.body.stopActions();
    this.body.setPosition(0, 0);
  }

  protected override clearRes(): void {
    for (const part of this.parts) {
      const sprite = part.need(Sprite);
      sprite.picture = "";
      sprite.hidden = sprite.frozen = false;
      part.active = true;
      this.pool.put(part);
    }
    this.parts = [];
    this.chain = null;
    this.ClearDynamicCache();
  }
}
