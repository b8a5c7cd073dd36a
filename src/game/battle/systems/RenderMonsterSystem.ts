/*
 * Creates, updates and recycles the views of monsters, buildings and bosses in answer to battle
 * events; there is no update per frame here. The map of views by entity id is the shared state: a
 * view enters it in create and leaves it in recycle, when its node returns to its pool. A dying
 * monster stays in the map until its view reports that it is done. The boss bar is worked out from
 * the bosses whose views still hold their monster.
 */
import { engine, type Point } from "@/engine";
import type { Battle } from "@/game/battle/Battle";
import { ECSEvents, ECSSystem } from "@/game/battle/ecs";
import { BossWreck } from "@/game/battle/effects/BossWreck";
import type { Collide, Hurt } from "@/game/battle/objects";
import type { MonsterComponent } from "@/game/monsters/components/MonsterComponent";
import { isBuilding } from "@/game/monsters/isBuilding";
import { Monster } from "@/game/monsters/views/Monster";
import { BuffComponent } from "@/game/player/components/BuffComponent";
import { GameManager } from "@/game/services/GameManager";
import { vq } from "@/vq/scripts/vq";
import { skeletonView } from "./skeletonViews";

const EXPLOSION = 10001;

/** Node pools by the row's `resType`. */
const pools: Record<number, string> = { 1: "monsterImg", 3: "centipedeMonster", 4: "sandwormMonster" };

/** Shows monsters, buildings and bosses, and the boss bar. */
export class RenderMonsterSystem extends ECSSystem {
  static readonly NAME = "RenderMonsterSystem";

  /** By entity id. */
  readonly monsters = new Map<string, Monster>();

  constructor(private readonly battleView: Battle) {
    super(RenderMonsterSystem.NAME);
    this.on(ECSEvents.RENDER_MONSTER_IMG, this.refreshPicture);
    this.on(ECSEvents.RENDER_CREATE_MONSTER, this.create);
    this.on(ECSEvents.RENDER_DIE_MONSTER, this.die);
    this.on(ECSEvents.KILL_MONSTER, this.fallAtEnd);
    this.on(ECSEvents.RENDER_HIT_MONSTER, this.hit);
    this.on(ECSEvents.RENDER_HP_MONSTER, this.updateHp);
    this.on(ECSEvents.RENDER_CALL_BOSS, this.showBossHp);
    this.on(ECSEvents.RENDER_CREATE_BUFF, (id: string) => this.buff(id, "addBuff"));
    this.on(ECSEvents.RENDER_DEY_BUFF, (id: string) => this.buff(id, "unBuff"));
    this.on(ECSEvents.RENDER_CEN_PART, this.breakPart);
    this.on(ECSEvents.GAME_CLEAR, this.clear);
  }

  private refreshPicture({ entityID }: MonsterComponent): void {
    if (this.monsters.has(entityID)) vq.event.trigger(vq.event.events.RefreshMonsterImg, entityID);
  }

  private create(monster: MonsterComponent): void {
    const { conf, entityID, isBoos } = monster;
    // A repeated event must not replace the view: the first one would drop out of the map and its
    // node would never be recycled.
    if (this.monsters.has(entityID)) return;
    const { mapControl } = this.battleView;
    const node = this.pool(conf.resType).get();
    // A resType without a row in pools, such as 2, takes a node from monsterSp and is given the
    // view component for its type. That has to happen before Monster is asked of the node below.
    if (!pools[conf.resType]) node.addComponent(skeletonView(conf.type));
    const isLarge = isBuilding(conf) || isBoos;
    (isLarge ? mapControl.monsters2 : mapControl.monsters).addChild(node);
    const view = node.need(Monster);
    view.battleView = this.battleView;
    view.Init(conf, monster);
    this.monsters.set(entityID, view);
  }

  private pool(resType: number) {
    return GameManager.resManager.mapPools.getPool(pools[resType] ?? "monsterSp")!;
  }

  /**
   * Starts the death of a view; the entry stays in the map until the view calls back. An id
   * without a view is ignored.
   */
  private die(entityID: string): void {
    const view = this.monsters.get(entityID);
    if (!view) return;
    vq.event.trigger(vq.event.events.Die_Monster);
    if (view.comp?.isBoos) {
      // One that was called came among the others; its wreck burns behind the octopus.
      this.battleView.mapControl.monsters2.addChild(view.node);
      // The dying boss still counts here, because its view has not let go of it yet. With two
      // bosses the first death sees 2 and goes on, the second sees 1 and ends the boss fight on
      // screen.
      if (this.bosses().length <= 1) this.bossFell(view);
    }
    view.onDie(() => {
      // The map may have been cleared, or the id given to another view, before the callback runs.
      // Without this comparison a node could go back to its pool twice.
      if (this.monsters.get(entityID) === view) this.recycle(entityID, view);
    });
  }

  /** A boss of which a tentacle holds a joint stays until that is eaten; after the end nobody eats. */
  private fallAtEnd(entityID: string): void {
    // Bosses alone are handled here; other monsters wait for their own death event.
    const view = this.monsters.get(entityID);
    if (!view?.comp?.isBoos) return;
    // The referee, who may end the stage over this death, hears of it last.
    engine.clock.after(0, () => {
      // By now the view may have let go of this monster or hold another, so the id is compared
      // again. While the stage goes on, nothing happens and the boss waits for its usual death
      // event.
      if (view.comp?.entityID === entityID && this.battleView.isStageOver) this.die(entityID);
    });
  }

  /**
   * Resets the progress display whenever the last boss falls, but shows the wreck and its coins
   * just when the stage is over.
   */
  private bossFell({ middle, conf }: Monster): void {
    const { uiControl, mapControl, cameraControl, isStageOver } = this.battleView;
    uiControl.resetPro();
    if (!isStageOver) return;
    const wreck = mapControl.effectControl.node.need(BossWreck);
    wreck.begin(middle, conf.collide, cameraControl.x, (from) => uiControl.rainCoins(from));
  }

  /** Those whose death has not been shown yet; a view lets go of its monster then. */
  private bosses(): MonsterComponent[] {
    return [...this.monsters.values()].flatMap(({ comp }) => (comp?.isBoos ? comp : []));
  }

  private recycle(entityID: string, view: Monster): void {
    this.monsters.delete(entityID);
    // Read before onRecycle, so that choosing the pool does not depend on what the view keeps
    // afterwards.
    const { resType } = view.conf;
    view.onRecycle();
    this.pool(resType).put(view.node);
  }

  private hit(entityID: string, _hurt: Hurt, position: Point, _collide: Collide | null, bulletID = 0): void {
    this.monsters.get(entityID)?.hit(position, bulletID);
  }

  private updateHp(entityID: string, hp: number, maxHp: number): void {
    const view = this.monsters.get(entityID);
    if (!view) return;
    view.updateHp(hp, maxHp);
    if (view.comp?.isBoos) this.showBossHp();
  }

  private showBossHp(): void {
    // Takes the first living boss in order of creation. With one at 300 and a later one at 500,
    // the bar stays with the first until it reaches 0 and then moves to the second. If none lives,
    // the bar is left as it was.
    const first = this.bosses().find((boss) => boss.hp > 0);
    if (first) this.battleView.uiControl.updateBossHp(first.hp, first.maxHp, first.conf.id);
  }

  /**
   * The id belongs to the buff, not to the monster: the buff's targetID leads to the view. The
   * component must therefore still exist when the removal event arrives, or unBuff is not called.
   */
  private buff(entityID: string, change: "addBuff" | "unBuff"): void {
    const buff = this.ecs.entities.getComponetByID(entityID, BuffComponent);
    if (buff) this.monsters.get(buff.targetID)?.[change](buff.conf);
  }

  /** A worm or chain has lost a piece of its body. */
  private breakPart(monster: MonsterComponent, position: Point): void {
    const view = this.monsters.get(monster.entityID);
    // Views without updateNode skip this step, while the explosion below is shown in either case.
    if (view && "updateNode" in view) (view as Monster & { updateNode(): void }).updateNode();
    this.battleView.mapControl.effectControl.addExplosionEffect(EXPLOSION, position);
  }

  private clear(): void {
    // Deleting the current entry while walking a Map is allowed, so no copy is needed.
    for (const [id, view] of this.monsters) this.recycle(id, view);
  }
}
