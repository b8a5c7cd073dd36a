/*
 * Dresses the octopus in the mirror in the chosen skin and names a chosen head skin below it. Head
 * and claw are kept apart: choosing one leaves the other on, so both can be tried together. For a
 * claw, one of the octopus's own tentacles is hidden and the preview claw takes over its pose;
 * showClaw undoes this before it does anything else. Events bring the choices, while
 * ModelClothesView calls setHeadAni and celebrate directly.
 */
import { Label, register, type SceneNode, Skeleton, tween } from "@/engine";
import { GameManager } from "@/game/services/GameManager";
import { PLAIN_CLAW, PROPTYPE } from "@/game/services/gameData";
import type { PropRow } from "@/game/services/rows/shopRows";
import { cheer } from "@/ui";
import { Component } from "@/vq/scripts/Component";
import { vq } from "@/vq/scripts/vq";
import { OctopusClaws } from "../preview/OctopusClaws";
import { PreviewClaw } from "../preview/PreviewClaw";
import { gradeOf, gradePicture } from "./grades";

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
  private title!: SceneNode;
  /** The real tentacle whose place the claw takes. */
  private replaced: SceneNode | undefined;
  /**
   * Remembered so that the same claw can be fitted again when RefreshWearSkin tells that the worn
   * claws have changed.
   */
  private clawSkin: PropRow | null = null;

  protected override onAwake(): void {
    this.head = this.node.get("octopusPart/octopusHead");
    this.claw = this.node.get("octopusTrench/claw");
    this.arms = this.node.get("octopusArms");
    this.title = this.node.get("title");
    const { event } = vq;
    event.add(event.events.modelClothShopInfo, this, this.refreshClaw);
    event.add(event.events.unWearClaw, this, this.refreshClaw);
    event.add(event.events.RefreshWearSkin, this, () => {
      this.showClaw(this.clawSkin);
    });
    event.add(event.events.SwitchModelShopSign, this, () => this.showTitle(null));
  }

  protected override onStart(): void {
    this.setHeadAni(GameManager.skinManager.getCurWearHeadSkin());
    this.showClaw(null);
    this.showTitle(null);
  }

  setHeadAni(skinId: number): void {
    const { propManager, skinManager, userManager } = GameManager;
    // The plain octopus stands in for -1, for an id without a row and for a row without res.
    const name = (skinId !== PLAIN && propManager.getPropCfgById(skinId)?.res) || "octohead";
    const { helmetID, helmetHp } = userManager.UserData;
    this.LoadSpine(this.head, `skeleton/${name}/${name}`, () => {
      const skeleton = this.head.need(Skeleton);
      // Asked inside the callback, because getStatus is handed the skeleton, which has to be
      // loaded by then.
      skeleton.setAnimation(0, skinManager.getStatus(name, "idle", skeleton, helmetID, helmetHp));
    });
  }

  refreshClaw(id: number): void {
    const row = GameManager.propManager.getPropCfgById(id);
    const isHead = row?.type === PROPTYPE.HEAD_SKIN;
    // Just head skins get a title, so choosing a claw clears it.
    this.showTitle(isHead ? row : null);
    if (isHead) this.setHeadAni(id);
    else this.showClaw(row?.type === PROPTYPE.CLAW_SKIN ? row : null);
  }

  private showTitle(row: PropRow | null): void {
    const { title } = this;
    title.active = row !== null;
    if (!row) return;
    title.get("txt").need(Label).string = row.name;
    const grade = gradeOf(row.id);
    title.get("grade").active = grade > 0;
    title.get("txt").x = grade ? 14 : 0;
    if (grade) this.LoadImage(title.get("grade"), gradePicture(grade));
  }

  /** Something new is put on. */
  celebrate(): void {
    GameManager.AudioMgr.playEffect(FITS, false);
    cheer(this.node.get("stars"));
    // Ends an earlier jump, so the head grows from 0.7 again when two skins are put on in quick
    // succession.
    this.head.stopActions();
    this.head.scale = 0.7;
    tween(this.head).to(0.4, { scale: 1 }, "backOut").start();
  }

  /** The tentacle that the skin is made for makes room for it, or else the uppermost one. */
  private showClaw(skin: PropRow | null): void {
    // The body hidden last time comes back first; otherwise a second choice would leave two
    // tentacles missing.
    if (this.replaced) this.replaced.active = true;
    this.replaced = undefined;
    this.clawSkin = skin;
    this.claw.active = skin !== null;
    const arms = this.arms.need(OctopusClaws);
    const { clawsID } = GameManager.userManager.UserData;
    // The place of the worn claw that this skin belongs to, or -1. With worn claws 5, 7, 9 a skin
    // for claw 7 gives 1. A skin without a clawId goes to the plain claw.
    const slot = clawsID.indexOf(skin?.clawId ?? PLAIN_CLAW);
    // A skin for claw 8, which is not worn, makes the list 8, 7, 9, so the first arm is of the
    // right kind before it is replaced. The worn list itself stays unchanged, as slice copies it.
    arms.show(skin?.clawId && slot < 0 ? [skin.clawId, ...clawsID.slice(1)] : null);
    if (!skin) return;
    this.claw.need(PreviewClaw).Init(skin.id);
    // A slot of -1 becomes 0, the arm that was just exchanged above.
    const own = arms.clawAt(Math.max(0, slot));
    if (!own) return;
    const body = own.get("body");
    // The arm stays and holds it.
    body.active = false;
    this.replaced = body;
    // Angle and scale come from the arm, height and mirroring from its body, so the claw sits
    // exactly where the hidden body was.
    Object.assign(this.claw, { angle: own.angle, scale: own.scale });
    Object.assign(this.claw.get("body"), { y: body.y, scaleX: body.scaleX });
  }
}
