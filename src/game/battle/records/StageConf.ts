import type { LevelRow, MultiLevelRow, SceneDataRow } from "@/game/services/rows/battleRows";

type CityPart = LevelRow["parts"][number];
type SharedPart = MultiLevelRow["parts"][number];

export type PartTarget = CityPart["target"][number];
export type Wave = CityPart["wave"][number];
export type WaveMonster = Omit<Wave["monsters"][number], "count"> & { count?: number };
export type MultiWave = SharedPart["waves"][number];

/** City parts have timed waves, those of co-operation waves by score. */
export type StagePart = Omit<CityPart, "wave"> & Partial<Pick<CityPart, "wave"> & Pick<SharedPart, "waves">>;

/** A row of the table `level` or `MultiLevel`. */
export type StageConf = Omit<LevelRow, "parts" | "failShell"> & { parts: StagePart[]; failShell?: number };

/** The scenery of one stage part; positions count from its start. */
export type MapSegment = SceneDataRow["partConf"][number];
