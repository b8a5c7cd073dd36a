import { vq } from "@/vq/scripts/vq";

/** What was gathered in the stage being played: broken buildings and bonuses in percent. */
export class PowerManager {
  private buildings = 0;
  private goldBonus = 0;
  private shellBonus = 0;

  constructor() {
    const { events } = vq.event;
    vq.event.add(events.Game_Start, this, this.reset);
    vq.event.add(events.brokenBuildCount, this, () => {
      this.buildings++;
    });
  }

  private reset(): void {
    this.buildings = 0;
    this.goldBonus = 0;
    this.shellBonus = 0;
  }

  get curLevelBuildCount(): number {
    return this.buildings;
  }

  get totalGoldPro(): number {
    return this.goldBonus;
  }

  get totalShellPro(): number {
    return this.shellBonus;
  }

  addGoldPro(percent: number): void {
    this.goldBonus += percent;
  }

  addShellPro(percent: number): void {
    this.shellBonus += percent;
  }
}
