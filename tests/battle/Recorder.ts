import { ECSEvents, ECSSystem } from "@/game/battle/ecs";

/** Writes down every event of a battle world. */
export class Recorder extends ECSSystem {
  static readonly NAME = "Recorder";
  readonly log: [event: string, args: unknown[]][] = [];

  constructor() {
    super(Recorder.NAME);
    for (const event of Object.values(ECSEvents)) {
      this.on(event, (...args: unknown[]) => void this.log.push([event, args]));
    }
  }

  /** Arguments of each event of that name so far. */
  heard(event: string): unknown[][] {
    return this.log.filter(([name]) => name === event).map(([, args]) => args);
  }
}
