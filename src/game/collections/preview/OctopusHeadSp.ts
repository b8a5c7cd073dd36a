import { register, Skeleton } from "@/engine";
import { GameManager } from "@/game/services/GameManager";
import { Component } from "@/vq/scripts/Component";
import { vq } from "@/vq/scripts/vq";

export enum HeadMood {
  IDLE,
  FAIL,
  DEAD,
}

const STATUS = ["idle", "fail", "dead"];

/** The octopus's head as it is dressed now, or in one skin that is being offered. */
export class OctopusHeadSp extends Component {
  static {
    register(OctopusHeadSp, "OctopusHeadSp");
  }
  curAniDefaultType = HeadMood.IDLE;
  /** 0 for the one that is worn. */
  skin = 0;

  get statusName(): string {
    return STATUS[this.curAniDefaultType];
  }

  protected override onAwake(): void {
    // Another device's save brings its tentacles and its head.
    vq.event.add(vq.event.events.refreshTentacle, this, () => this.setHead());
  }

  protected override onStart(): void {
    this.setHead();
  }

  setMood(mood: HeadMood): void {
    this.curAniDefaultType = mood;
    this.setHead();
  }

  setHead(done?: () => void): void {
    const name = this.getHeadName();
    const path =
      this.curAniDefaultType === HeadMood.FAIL ? "skeleton/failOctopus/octohead" : `skeleton/${name}/${name}`;
    this.LoadSpine(this.node, path, () => {
      this.node.need(Skeleton).setAnimation(0, this.getStatus(this.statusName));
      done?.();
    });
  }

  getHeadName(): string {
    const skin = this.skin || GameManager.skinManager.getCurWearHeadSkin();
    return GameManager.propManager.getPropCfgById(skin)?.res ?? "octohead";
  }

  /** A helmet changes the animation. */
  getStatus(name: string): string {
    const { helmetID, helmetHp } = GameManager.userManager.UserData;
    if (this.curAniDefaultType === HeadMood.FAIL || this.skin || !helmetID) return name;
    const skeleton = this.node.need(Skeleton);
    return GameManager.skinManager.getStatus(this.getHeadName(), name, skeleton, helmetID, helmetHp);
  }
}
