/*
 * Fills one card of the offer and grants its power when chosen. SelectPower calls show first,
 * since select reads the power and the free flag stored there. A free power is taken at once,
 * another in the callback of a reward video, and both ways end in take.
 */
import { Label, register } from "@/engine";
import { videoSuffix } from "@/game/rewards/videoSuffix";
import { Component } from "@/vq/scripts/Component";
import { vq } from "@/vq/scripts/vq";
import { applyPower, POWERNAME, POWERTYPE, type Power } from "./powers";

/** The stage whose first house gives a power for nothing. */
const GENEROUS_STAGE = 10104;

export interface OfferData {
  levelId: number;
  /** Houses that fell before this one. */
  brokenCount: number;
}

/** One card of the power-up offer. */
export class PowerGame extends Component {
  static {
    register(PowerGame, "PowerGame");
  }
  private power!: Power;
  private isFree = false;

  protected override onAwake(): void {
    this.onClick(this.node.get("btn_select"), this.select);
  }

  show(power: Power, { levelId, brokenCount }: OfferData): void {
    this.power = power;
    this.isFree = levelId === GENEROUS_STAGE && brokenCount === 0;
    this.node.get("lbl_name").need(Label).string = POWERNAME[power.type];
    // A value of 20 reads "+20%" when it is a percentage and "+20" otherwise.
    this.node.get("lbl_value").need(Label).string = `+${power.value}${power.isPercent ? "%" : ""}`;
    this.node.get("btn_select/icon").active = !this.isFree;
    this.LoadImage(this.node.get("icon"), `texture/shopProp/${power.res}`);
  }

  private select(): void {
    if (this.isFree) {
      this.take();
      return;
    }
    const { adMgr } = vq;
    const kind = POWERTYPE[this.power.type];
    adMgr.dotSendEvent("selectPower_", { [`${kind}_${this.power.value}`]: "1" });
    adMgr.playRewardVideo("powerGame", videoSuffix(), () => {
      adMgr.dotSendEvent("selectPowerSuccess_", { [kind + this.power.value]: "1" });
      this.take();
    });
  }

  private take(): void {
    // Applied before the event, because SelectPower resumes the battle and closes as soon as it
    // hears it.
    applyPower(this.power);
    vq.event.trigger(vq.event.events.SelectPower);
  }
}
