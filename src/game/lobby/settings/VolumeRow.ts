/*
 * Keeps a slider, its filled bar and the game's volume in step. Buttons and slider all go through
 * set, which stores the value in AudioMgr; show then reads it back from there, so the row keeps no
 * volume of its own.
 */
import { register, Slider } from "@/engine";
import { GameManager } from "@/game/services/GameManager";
import { Component } from "@/vq/scripts/Component";

export type Volume = "bgm" | "sound";

const VOLUMES = { bgm: "volumeBGM", sound: "volume" } as const;
const STEP = 0.1;
export const BAR = 330;

/** One of the player's two volumes: a slider and the buttons for small steps. */
export class VolumeRow extends Component {
  static {
    register(VolumeRow, "VolumeRow");
  }
  /**
   * Also a part of the child names, so it has to be set before onAwake looks them up.
   */
  kind: Volume = "bgm";

  private get slider(): Slider {
    return this.node.get(`${this.kind}Slider`).need(Slider);
  }

  private get volume(): number {
    return GameManager.AudioMgr[VOLUMES[this.kind]];
  }

  protected override onAwake(): void {
    const { kind, node, slider } = this;
    this.onClick(node.get(`btn_${kind}Reduce`), () => this.set(slider.progress - STEP));
    this.onClick(node.get(`btn_${kind}Add`), () => this.set(slider.progress + STEP));
    slider.node.on("slide", () => this.set(slider.progress), this);
  }

  protected override onStart(): void {
    this.show();
  }

  /**
   * From 0.95 a step up gives 1.05, which is held at 1.
   */
  private set(value: number): void {
    // Tenths that are added up would miss the ends by a hair.
    GameManager.AudioMgr[VOLUMES[this.kind]] = Math.min(1, Math.max(0, Math.round(value * 100) / 100));
    this.show();
  }

  private show(): void {
    const { slider, volume } = this;
    slider.progress = volume;
    // Half the volume gives a width of 165 out of 330.
    slider.node.get(`${this.kind}Progress`).width = BAR * volume;
  }
}
