import { register, Sprite } from "@/engine";
import { vq } from "@/vq/scripts/vq";
import { Monster } from "./Monster";

const COFFIN_PLANE = 1064;
/** Middle of the pictures that don't lie on the monster's place. */
const HEIGHTS: Readonly<Record<string, number>> = { coffinPlane: 54, noCoffinPlane: 127 };
const BOB = { height: 3, times: 1.1 };

/** A monster drawn by a single picture. */
export class MonsterImg extends Monster {
  static {
    register(MonsterImg, "MonsterImg");
  }
  private sprite!: Sprite;
  private time = 0;

  protected override onAwake(): void {
    super.onAwake();
    this.sprite = this.body.need(Sprite);
    vq.event.add(vq.event.events.RefreshMonsterImg, this, this.refreshImg);
  }

  protected override get drawable(): Sprite {
    return this.sprite;
  }

  protected override onInit(): void {
    this.time = this.aside.x;
    this.show(this.conf.res);
  }

  private show(res: string): void {
    this.defaultX = this.body.x = this.aside.x;
    this.defaultY = this.body.y = (HEIGHTS[res] ?? 0) + this.aside.y;
    this.LoadImage(this.body, `texture/monster/${res}`, null, null, "gameRes");
  }

  /** A still picture floats a little, each at its own time. */
  override update(dt = 0): void {
    super.update(dt);
    if (!this.comp || this.comp.electricShock) return;
    this.time += dt;
    this.body.y = this.defaultY + BOB.height * Math.sin(2 * Math.PI * BOB.times * this.time);
  }

  /** The plane after it dropped its coffin. */
  private refreshImg(entityID: string): void {
    if (this.comp?.entityID === entityID && this.conf.id === COFFIN_PLANE) this.show("noCoffinPlane");
  }

  protected override clearRes(): void {
    this.sprite.picture = "";
    this.ClearDynamicCache();
  }
}
