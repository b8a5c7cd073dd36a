import { register, type SceneNode, Skeleton, tween } from "@/engine";
import { GameManager } from "@/game/services/GameManager";
import { PROPTYPE } from "@/game/services/gameData";
import { cheer } from "@/ui";
import { Component } from "@/vq/scripts/Component";
import { vq } from "@/vq/scripts/vq";
import { OctopusClaws } from "../preview/OctopusClaws";
import { PreviewClaw } from "../preview/PreviewClaw";

const PLAIN = -1;
const FITS = 22;

/** The octopus in the mirror tries on what is chosen, owned or not. */
export class ModelCulturn extends Component {
  static {
    register(ModelCulturn, "ModelCulturn");
  }
  private head!: SceneNode;
  private claw!: SceneNode;
  private arms!: SceneNode;

  protected override onAwake(): void {
    this.head = this.node.get("octopusPart/octopusHead");
    this.claw = this.node.get("octopusTrench/claw");
    this.arms = this.node.get("octopusArms");
    const { event } = vq;
    event.add(event.events.modelClothShopInfo, this, this.refreshClaw);
    event.add(event.events.unWearClaw, this, this.refreshClaw);
    event.add(event.events.RefreshWearSkin, this, () => {
      this.arms.need(OctopusClaws).dress();
      this.showClaw(this.claw.active);
    });
  }

  protected override onStart(): void {
    this.setHeadAni(GameManager.skinManager.getCurWearHeadSkin());
    this.showClaw(false);
  }

  setHeadAni(skinId: number): void {
    const { propManager, skinManager, userManager } = GameManager;
    const name = (skinId !== PLAIN && propManager.getPropCfgById(skinId)?.res) || "octohead";
    const { helmetID, helmetHp } = userManager.UserData;
    this.LoadSpine(this.head, `skeleton/${name}/${name}`, () => {
      const skeleton = this.head.need(Skeleton);
      skeleton.setAnimation(0, skinManager.getStatus(name, "idle", skeleton, helmetID, helmetHp));
    });
  }

  refreshClaw(id: number): void {
    const type = GameManager.propManager.getPropCfgById(id)?.type;
    if (type === PROPTYPE.HEAD_SKIN) {
      this.setHeadAni(id);
      return;
    }
    const isClaw = type === PROPTYPE.CLAW_SKIN;
    this.showClaw(isClaw);
    if (isClaw) this.claw.need(PreviewClaw).Init(id);
  }

  /** Something new is put on. */
  celebrate(): void {
    GameManager.AudioMgr.playEffect(FITS, false);
    cheer(this.node.get("stars"));
    this.head.stopActions();
    this.head.scale = 0.7;
    tween(this.head).to(0.4, { scale: 1 }, "backOut").start();
  }

  /** It takes the place of the uppermost arm. */
  private showClaw(isShown: boolean): void {
    this.claw.active = isShown;
    const arm = this.arms.get("Tentacle").children[0];
    if (arm) arm.active = !isShown;
  }
}
