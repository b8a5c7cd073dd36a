import { register, Sprite } from "@/engine";
import { vq } from "@/vq/scripts/vq";
import { Monster } from "./Monster";

const COFFIN_PLANE = 1064;

/** A monster drawn by a single picture. */
export class MonsterImg extends Monster {
  static {
    register(MonsterImg, "MonsterImg");
  }
  private sprite!: Sprite;

  protected override onAwake(): void {
    super.onAwake();
    this.sprite = this.body.need(Sprite);
    vq.event.add(vq.event.events.RefreshMonsterImg, this, this.refreshImg);
  }

  protected override get drawable(): Sprite {
    return this.sprite;
  }

  protected override onInit(): void {
    this.show(this.conf.res);
  }

  private show(res: string): void {
    this.LoadImage(this.body, `texture/monster/${res}`, null, null, "gameRes");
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
