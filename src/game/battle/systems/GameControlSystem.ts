import { engine, type Point } from "@/engine";
import { ECSEvents, ECSSystem } from "@/game/battle/ecs";
import { isLocalPlayer } from "@/game/battle/localPlayer";
import type { GameResultData, MapSegment, PlayerInfo, StageConf, StagePart } from "@/game/battle/records";
import { offerCoins } from "@/game/battle/stage/coinOffer";
import { GameBoxes } from "@/game/battle/stage/GameBoxes";
import { lendPet } from "@/game/battle/stage/lendPet";
import { StageEnd } from "@/game/battle/stage/StageEnd";
import { MonsterComponent } from "@/game/monsters/components/MonsterComponent";
import { isBuilding } from "@/game/monsters/isBuilding";
import { GameManager } from "@/game/services/GameManager";
import type { MonsterRow } from "@/game/services/rows/battleRows";
import { MonsterType } from "@/game/services/rows/MonsterType";
import { vq } from "@/vq/scripts/vq";

/** What a monster carries. */
enum Drop {
  COINS = 1,
  HP = 2,
  BOX = 4,
}

/** How a monster left the battle. */
const ESCAPED = 1;

/** What decides a drop; kept apart from the monster, whose record may soon serve another one. */
interface DropSource {
  drop: MonsterRow["drop"];
  pos: Point;
  isBoos: boolean;
}

/** The referee: opens the parts of a stage, counts what leaves it, pays drops and decides the end. */
export class GameControlSystem extends ECSSystem {
  static readonly NAME = "GameControlSystem";

  readonly monsterConf = GameManager.dataManager.getConf("monster");
  levelConf!: StageConf;
  parIndex = 0;
  /** Right end of the segments opened so far. */
  loadLenght = 0;
  /** By monster id, within the open part. */
  readonly killMonster = new Map<number, number>();
  /** By monster id, in the whole stage. */
  readonly killMonsterCount = new Map<number, number>();
  countCoin = 0;
  countHp = 0;
  curHp = 0;
  useSkillCount = 0;
  gameIsOver = false;
  /** What the stage pays, once it is over. */
  result: GameResultData | null = null;
  /** Results handed over in this battle. */
  curReviveCount = 0;
  /** By the engine's clock. */
  startTime = 0;
  private segments: MapSegment[] = [];
  private readonly boxes = new GameBoxes();

  constructor(private readonly playerInfos: PlayerInfo[]) {
    super(GameControlSystem.NAME);
    this.on(ECSEvents.GAME_INIT, this.gameInit);
    this.on(ECSEvents.KILL_MONSTER, this.onKillMonster);
    this.on(ECSEvents.RENDER_DIE_PLAYER, () => this.gameOver(0));
    this.on(ECSEvents.RENDER_HP_PLAYER, this.updateHp);
    this.on(ECSEvents.PLAYERUSESKILL, this.playerUseSkill);
    this.on(ECSEvents.GAME_REVIVE, () => {
      this.gameIsOver = false;
    });
    this.on(ECSEvents.Game_Result, () => this.gameOver(1));
    this.on(ECSEvents.PLAYER_INIT, () => vq.event.trigger(vq.event.events.playerInit));
  }

  private gameInit(stage: StageConf): void {
    this.levelConf = stage;
    this.segments = GameManager.dataManager.getConf("sceneData").get(stage.sceneId)?.partConf ?? [];
    this.trigger(ECSEvents.CREATE_PLAYER, this.playerInfos);
    this.trigger(ECSEvents.GAME_START, stage.mode, this.playerInfos[0]);
    this.readyPart();
    this.startTime = engine.clock.elapsed;
  }

  private get curPartConf(): StagePart {
    return this.levelConf.parts[this.parIndex];
  }

  private readyPart(): void {
    const part = this.curPartConf;
    if (!part) return;
    const segment = this.segments[this.parIndex];
    const startX = this.loadLenght;
    this.loadLenght += segment.length;
    this.trigger(ECSEvents.INIT_PART, part, segment, startX, this.parIndex, this.levelConf);
  }

  private onKillMonster(entityID: string, kind: number, killer = ""): void {
    const monster = this.ecs.entities.getComponetByID(entityID, MonsterComponent);
    if (!monster) return;
    // What follows may open a new part or clear the field, and with it this record.
    const { conf, isAd, isBoos, gameBoxId } = monster;
    const { drop } = conf;
    const source: DropSource = { drop, pos: monster.middle, isBoos };
    if (kind !== ESCAPED) {
      if (isAd && conf.type === MonsterType.CARRIER && drop.type === Drop.COINS) {
        if (isLocalPlayer(killer)) this.offerSoon(source);
      } else {
        this.monsterDorp(source, drop.count ?? 0);
      }
    }
    if (gameBoxId && conf.type === MonsterType.CARRIER && drop.type === Drop.BOX) {
      this.boxes.add(this.levelConf.id, source.pos, gameBoxId);
    }
    countOne(this.killMonster, conf.id);
    countOne(this.killMonsterCount, conf.id);
    this.isPassPart();
    if (!this.gameIsOver && isBuilding(conf)) this.buildingFell();
  }

  /** An offer only when it can be kept: not in a stage that the same frame has ended, nor in one without coins left. */
  private offerSoon(source: DropSource): void {
    engine.clock.after(0, () => {
      const drop = (amount: number) => this.monsterDorp(source, amount);
      if (!this.isLoaded) return;
      if (this.gameIsOver || this.countCoin >= this.levelConf.maxCoin) drop(source.drop.count ?? 0);
      else offerCoins(drop, () => this.isLoaded && !this.gameIsOver);
    });
  }

  private buildingFell(): void {
    const { event, ui } = vq;
    if (vq.randomNum(1, 99) < GameManager.ws.wsconf.brokeBuildAdPro) {
      event.trigger(event.events.Game_Pause);
      const brokenCount = GameManager.PowerMgr.curLevelBuildCount;
      ui.open(ui.views.selectPower, { levelId: this.levelConf.id, brokenCount });
    }
    event.trigger(event.events.brokenBuildCount);
  }

  /** Opens the next part, or ends the stage, once all targets of this one are met. */
  private isPassPart(): void {
    const targets = this.curPartConf.target;
    if (this.gameIsOver || targets.some(({ type, count }) => (this.killMonster.get(type) ?? 0) < count))
      return;
    this.killMonster.clear();
    if (this.parIndex === this.levelConf.parts.length - 1) {
      this.gameOver(1);
    } else {
      this.parIndex++;
      this.readyPart();
    }
  }

  monsterDorp({ drop, pos, isBoos }: DropSource, amount: number): void {
    if (drop.type === Drop.COINS && (this.result || !this.isLoaded)) {
      // The coins of the map have been paid, or the player has left: late ones go straight to the gold.
      GameManager.userManager.fixGold(amount);
      return;
    }
    const { maxCoin, maxHp = 0 } = this.levelConf;
    const isLucky = () => vq.randomNum(0, 100) <= (drop.r ?? 0);
    if (drop.type === Drop.COINS && (this.countCoin < maxCoin || isBoos) && isLucky()) {
      this.countCoin += amount;
      this.trigger(ECSEvents.RENDER_ADD_COIN, pos, this.countCoin, isBoos ? 10 : 5);
    } else if (drop.type === Drop.HP && this.countHp < maxHp && isLucky()) {
      this.countHp += amount;
      this.trigger(ECSEvents.RENDER_ADD_HP, pos, amount);
    }
  }

  private playerUseSkill(): void {
    this.useSkillCount++;
    lendPet(this.playerInfos[0], this.useSkillCount);
  }

  private updateHp(playerID: string, hp: number): void {
    if (isLocalPlayer(playerID)) this.curHp = hp;
  }

  /** 0 lost, 1 won. The first end of a stage counts; a second one in the same step changes nothing. */
  gameOver(outcome: number): void {
    if (this.gameIsOver) return;
    this.gameIsOver = true;
    new StageEnd(this, outcome === 1).begin();
  }
}

function countOne(counts: Map<number, number>, id: number): void {
  counts.set(id, (counts.get(id) ?? 0) + 1);
}
