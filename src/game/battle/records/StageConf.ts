export interface PartTarget {
  /** Monster id. */
  type: number;
  count: number;
}

export interface WaveMonster {
  id: number;
  count?: number;
  isHide?: boolean;
}

export interface Wave {
  /** Seconds to wait before it. */
  time: number;
  monsters: WaveMonster[];
}

export interface MultiWave {
  /** Score that ends the entry. */
  MonScore: number;
  /** Rows of `MultiWavesConfig` to choose from. */
  wave: number[];
}

export interface StagePart {
  /** Monster id, 0 for none. */
  boosId: number;
  isTips: boolean;
  target: PartTarget[];
  /** City stages. */
  wave?: Wave[];
  /** Co-operation stages. */
  waves?: MultiWave[];
}

/** A row of the table `level` or `MultiLevel`. */
export interface StageConf {
  id: number;
  name: string;
  /** 0 land, 1 sea. */
  mode: number;
  /** Row of `bgConfig`. */
  skin: string;
  /** Row of `sceneData`. */
  sceneId: number;
  maxCoin: number;
  maxHp?: number;
  passCoin: number;
  failCoin: number;
  passShell: number;
  failShell?: number;
  levelMaxCoin: number;
  power?: number;
  parts: StagePart[];
}
