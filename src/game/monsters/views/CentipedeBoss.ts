import { type Point, register, type SceneNode, Sprite } from "@/engine";
import { GameManager } from "@/game/services/GameManager";
import { MonsterType } from "@/game/services/rows/MonsterType";
import { ChainComponent } from "../components/ChainComponent";
import type { MonsterComponent } from "../components/MonsterComponent";
import { Monster } from "./Monster";

const ARMOUR = 2;
/** Segments from one spark to the next. */
const SPARK_DISTANCE = 4;

/** A centipede: one picture for each segment. */
export class CentipedeBoss extends Monster {
  static {
    register(CentipedeBoss, "CentipedeBoss");
  }
  /** Their segments all look like heads once one has broken. */
  protected readonly smallType: MonsterType = MonsterType.SMALL_CENTIPEDE;
  private chain: ChainComponent | null = null;
  private parts: SceneNode[] = [];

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
    const { frozen, struck } = this.drawable;
    for (let i = 0; i < this.parts.length; i++) {
      const part = this.parts[i]!;
      const segment = chain.nodes[i];
      part.active = segment !== undefined;
      if (!segment) continue;
      // Segments count their angle clockwise, tentacles that of their prey as their own.
      part.angle = segment.isArrested ? segment.angle : -segment.angle;
      part.setPosition(segment.pos.x - node.x, segment.pos.y - node.y);
      part.color = body.color;
      const sprite = part.need(Sprite);
      sprite.hidden = comp.isHide;
      sprite.frozen = frozen;
      sprite.struck = struck;
    }
  }

  protected override sparkPlaces(): Point[] {
    const nodes = this.chain?.nodes ?? [];
    return nodes.filter((_, i) => i % SPARK_DISTANCE === 0).map(({ pos }) => pos);
  }

  override get middle(): Point {
    return this.chain?.nodes[0]?.pos ?? super.middle;
  }

  /** The segments lie far from the node, which stays where the monster began. */
  protected override squash(): void {}

  protected override clearRes(): void {
    for (const part of this.parts) {
      const sprite = part.need(Sprite);
      sprite.picture = "";
      sprite.hidden = sprite.frozen = sprite.struck = false;
      part.active = true;
      this.pool.put(part);
    }
    this.parts = [];
    this.chain = null;
    this.ClearDynamicCache();
  }
}
