import { aiBlast } from "./aiBlast";
import { aiEscape } from "./aiEscape";
import { aiJianDuoBuildAtk } from "./aiJianDuoBuildAtk";
import { aiShellBuildAtk } from "./aiShellBuildAtk";
import { aiToHit, aiToHitSlow } from "./aiToHit";
import type { Behaviour } from "./Behaviour";
import { coffinDrop } from "./coffinDrop";
import { coffinPlane } from "./coffinPlane";
import { electricJellyFish } from "./electricJellyFish";
import { laserPlane } from "./laserPlane";
import { onBattery } from "./onBattery";
import { onFireBallTank } from "./onFireBallTank";
import { onIceMonster } from "./onIceMonster";
import { onMissiletank } from "./onMissiletank";
import { onMummy } from "./onMummy";
import { onShooterplane } from "./onShooterplane";
import { smallPillbug } from "./smallPillbug";
import { spiralExer } from "./spiralExer";
import { spiralExer2 } from "./spiralExer2";

/** By the `type` of the monster's row. Bosses and chains have systems of their own. */
export const BEHAVIOURS: Readonly<Record<number, readonly Behaviour[]>> = {
  1: [aiToHit],
  2: [aiToHitSlow],
  3: [aiEscape],
  4: [aiBlast],
  5: [aiBlast],
  8: [spiralExer],
  13: [spiralExer2],
  14: [onMissiletank],
  18: [onFireBallTank],
  22: [onBattery],
  24: [onShooterplane],
  25: [electricJellyFish],
  29: [laserPlane],
  31: [smallPillbug],
  32: [aiJianDuoBuildAtk],
  33: [aiShellBuildAtk],
  34: [aiEscape, coffinPlane],
  35: [coffinDrop],
  36: [onMummy],
  42: [onIceMonster],
};
