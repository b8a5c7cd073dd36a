/** The clocks of one scorpion skill, in seconds. */
export class ScorpionSkill {
  /** 0 waiting for its cool-down or turn, 1 started */
  status = 0;
  readyTime = 0;
  startAniTime = 0;
  aniTime = 0;
  atkTime = 0;
  cd: number;

  constructor(
    readonly startAniTotalTime: number,
    readonly aniTotalTime: number,
    readonly atkTotalTime: number,
    readonly readyTotalTime: number,
    readonly totalCD: number,
  ) {
    this.cd = totalCD;
  }
}
