import { register } from "@/engine";
import { EffectLayer } from "@/game/battle/effects/EffectLayer";
import { GameManager } from "@/game/services/GameManager";
import { vq } from "@/vq/scripts/vq";
import { MonsterSp } from "./MonsterSp";

const GLASS = 14;
const CRATER = 10005;
const SMOKE = 10005;
/** Houses that look different each time. */
const VARIED = [1008, 1038, 1039, 1048];
/** Skeletons of each city's houses, and the number of their first look in the table. */
const CITIES: Readonly<Record<string, [res: string, first: number]>> = {
  new_york: ["building", 0],
  sydney: ["sidney_building", 3],
  tokyo: ["tokyo_building", 3],
  paris: ["paris_building", 3],
};

/** A building: crumbles step by step, people jump out, in the end it collapses. */
export class BuildMonser extends MonsterSp {
  static {
    register(BuildMonser, "BuildMonser");
  }
  protected override dieTime = 1.5;
  /** Row of table `build` for the look, -1 for none. */
  private buildResId = -1;
  /** Groups of people that have jumped out. */
  private pressbyTime = 0;

  protected override onInit(): void {
    this.pressbyTime = 0;
    super.onInit();
    const { height } = this.conf.collide;
    this.body.y = -height / 2;
    this.node.height = height / 2;
  }

  protected override setRes(): string {
    const city = CITIES[this.battleView.levelConf.skin];
    this.buildResId = -1;
    if (!city || !VARIED.includes(this.conf.id)) return this.conf.res;
    const look = vq.randomNum(1, 3);
    this.buildResId = city[1] + look;
    return city[0] + look;
  }

  protected override onHit(bulletID: number): void {
    super.onHit(bulletID);
    GameManager.AudioMgr.playEffect(GLASS);
    vq.event.trigger(vq.event.events.hitBuild);
  }

  /** Shows the share of what the stage gave the building, which may be far from its row's. */
  override updateHp(hp: number, maxHp: number): void {
    super.updateHp(hp, this.comp?.monsterMaxHp ?? maxHp);
  }

  protected override setSkin(skin: string): void {
    super.setSkin(skin);
    if (this.isLoad) return;
    if (skin === "hit1") this.letPeopleJump(1, "hit1Pos");
    if (skin === "hit2") this.letPeopleJump(2, "hit2Pos");
  }

  private letPeopleJump(groups: number, windows: "hit1Pos" | "hit2Pos"): void {
    if (this.buildResId < 0 || this.pressbyTime >= groups) return;
    this.pressbyTime++;
    const look = GameManager.dataManager.getConf("build").get(this.buildResId);
    if (look?.monsterId !== this.conf.id) return;
    const { x, y, height } = this.node;
    const places = look[windows].map(([dx, dy]) => ({ x: x + dx, y: y + dy - height }));
    vq.event.trigger(vq.event.events.createJumpBuild, places);
  }

  override onDie(done: () => void): void {
    super.onDie(done);
    this.setAnimation(0, "pour", false, 2);
    const foot = { x: this.node.x - 20, y: this.node.y - this.node.height - 20 };
    this.effectControl.addFrameEffect(CRATER, foot, true, EffectLayer.GROUND, 2);
    this.effectControl.addExplosionEffect(SMOKE, foot, true, true, undefined, EffectLayer.WRECK);
  }
}
