/** One octopus at the start of a battle. */
export interface PlayerInfo {
  name: string;
  playerID: string;
  hp: number;
  maxHp: number;
  /** Tentacle ids by slot. */
  clawsID: number[];
  /** 0 for none. */
  helmetID: number;
  helmetHp: number;
  /** Pet ids by slot, 0 for an empty one. */
  curEquipPet: number[];
  /** Item id of the worn head skin, -1 for none. */
  curWearHeadSkin: number;
  isP1: boolean;
  isAI: boolean;
}
