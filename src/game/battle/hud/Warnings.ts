/*
 * Runs three notices of the battle HUD: a pulsing ribbon for waves, a strip sliding in for bosses
 * and a red light for hits. The constructor finds the nodes by name, hides them and starts the
 * endless blinking; after that the show methods only switch nodes on, and timed callbacks switch
 * them off.
 */
import { type SceneNode, tween } from "@/engine";
import type { BaseUI } from "@/vq/scripts/BaseUI";

/** Announces waves and bosses, and flashes when the octopus is hit. */
export class Warnings {
  private readonly wave: SceneNode;
  private readonly boss: SceneNode;
  private readonly hurt: SceneNode;
  /**
   * One lasting function object, since unschedule must get the same one that scheduleOnce got.
   */
  private readonly hideHurt = () => {
    this.hurt.active = false;
  };

  constructor(private readonly hud: BaseUI) {
    this.wave = hud.node.get("err1");
    this.boss = hud.node.get("err2");
    this.hurt = hud.node.get("hitEffect");
    for (const node of [this.wave, this.boss, this.hurt]) node.active = false;
    for (const node of [this.boss, this.hurt]) blink(node.get("hit"));
  }

  showWave(): void {
    const { wave } = this;
    // Cuts off an unfinished run, whose closing call would hide the new announcement early.
    wave.stopActions();
    wave.active = true;
    const pulse = tween(wave).to(0.5, { scale: 1.2 }).to(0.5, { scale: 1 });
    tween(wave)
      .repeat(2, pulse)
      .delay(2)
      .call(() => (wave.active = false))
      .start();
  }

  /** The strip slides in with the boss's portrait. */
  showBoss(bossId: number): void {
    const { boss } = this;
    const strip = boss.get("txt2");
    boss.active = true;
    this.hud.LoadImage(strip.get("portrait"), `texture/selectLevel/boss/${bossId}`);
    strip.stopActions();
    strip.x = 1600;
    tween(strip)
      .to(1, { x: 0 }, "cubicOut")
      .delay(2)
      .call(() => (boss.active = false))
      .start();
  }

  showHit(): void {
    this.hurt.active = true;
    // Restarts the half second: hits at 0 and 0.3 s hide the light at 0.8 s.
    this.hud.unschedule(this.hideHurt);
    this.hud.scheduleOnce(this.hideHurt, 0.5);
  }
}

function blink(node: SceneNode): void {
  tween(node).to(0.6, { opacity: 255 }).to(0.5, { opacity: 0 }).forever().start();
}
