/*
 * Ties the names of configuration tables to the types of their rows, for the type checker only:
 * nothing here exists at run time. Code that is generic over `TableName` can answer with
 * `TableRows[T]`, so that `monster` yields a `MonsterRow` without a cast. The spelling of a key is
 * part of the type, odd or not, and code that uses the name has to change with it.
 */
import type {
  BackgroundRow,
  BossRewardRow,
  BuffRow,
  BuildRow,
  BulletRow,
  EffectRow,
  FrameEffectRow,
  GamePowerRow,
  GamePropRow,
  LevelRow,
  MonsterRow,
  MultiLevelRow,
  MultiWaveRow,
  SceneDataRow,
  SkillRow,
} from "./battleRows";
import type {
  ArmorRow,
  ClawRow,
  CraftGuideRow,
  HeadSkinRow,
  PetRow,
  PetShowSkillRow,
  SkinSkillRow,
} from "./heroRows";
import type {
  AudioRow,
  CustomsRow,
  EventTaskRow,
  GashaponRewardRow,
  GashaponSumRewardRow,
  GashaponTaskRow,
  GuideStep,
  GuideTargetRow,
  InviteRow,
  PharaohTaskRow,
  SignRow,
  SuperStartRow,
  TipTextRow,
} from "./lobbyRows";
import type {
  ChargeShopRow,
  ClothesShopRow,
  DropRow,
  GiftRow,
  LimitShopRow,
  PropRow,
  SkinStoreRow,
  WeaponShopRow,
} from "./shopRows";

/** The row of each configuration table. */
export interface TableRows {
  armor: ArmorRow;
  audio: AudioRow;
  /**
   * Its `id` is text: `skin` of a level names a row here, not one of the table `skin`.
   */
  bgConfig: BackgroundRow;
  BossRewardsConfig: BossRewardRow;
  btns: GuideTargetRow;
  buff: BuffRow;
  build: BuildRow;
  bullet: BulletRow;
  ChargeShopsConfig: ChargeShopRow;
  claws: ClawRow;
  CradtGuidesConfig: CraftGuideRow;
  customs: CustomsRow;
  drop: DropRow;
  effect: EffectRow;
  frameEffect: FrameEffectRow;
  GamePower: GamePowerRow;
  gameProp: GamePropRow;
  GashaponRewardsConfig: GashaponRewardRow;
  GashaponSumRewardsConfig: GashaponSumRewardRow;
  GashaponTasksConfig: GashaponTaskRow;
  giftsConfig: GiftRow;
  /**
   * The tutorial tables share one row type, so code that walks through steps can treat them alike.
   */
  guideAssemble: GuideStep;
  guideLand: GuideStep;
  guideOpenSkin: GuideStep;
  guideOpenSkinBox: GuideStep;
  guidePlay: GuideStep;
  guideStartGame: GuideStep;
  guideStealth: GuideStep;
  guideTrunk: GuideStep;
  guideUseSkin: GuideStep;
  invite: InviteRow;
  level: LevelRow;
  limitShop: LimitShopRow;
  modelClothesShop: ClothesShopRow;
  monster: MonsterRow;
  MultiLevel: MultiLevelRow;
  /**
   * A `MultiLevel` part refers to these rows by number, while a `level` row holds its waves
   * itself.
   */
  MultiWavesConfig: MultiWaveRow;
  pet: PetRow;
  petShowSkill: PetShowSkillRow;
  pharaohConfig: PharaohTaskRow;
  prop: PropRow;
  sceneData: SceneDataRow;
  shopConf: WeaponShopRow;
  sign: SignRow;
  skill: SkillRow;
  skin: HeadSkinRow;
  skinSkill: SkinSkillRow;
  skinStore: SkinStoreRow;
  superModesConfig: EventTaskRow;
  superStart: SuperStartRow;
  TipssConfig: TipTextRow;
}

/**
 * Follows the interface: a table added there is accepted here at once.
 */
export type TableName = keyof TableRows;
