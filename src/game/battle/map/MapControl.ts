import { engine, type Point, register, type SceneNode, Sprite } from "@/engine";
import type { Battle } from "@/game/battle/Battle";
import { spareHeight } from "@/game/battle/camera/spareHeight";
import { ECSEvents } from "@/game/battle/ecs";
import { EffectControl } from "@/game/battle/effects/EffectControl";
import type { StageConf } from "@/game/battle/records";
import { IronFence } from "@/game/monsters/views/IronFence";
import { Passerby } from "@/game/monsters/views/Passerby";
import { PasserbyStatus } from "@/game/monsters/views/PasserbyStatus";
import { GameManager } from "@/game/services/GameManager";
import { GameMode } from "@/game/services/gameData";
import { Component } from "@/vq/scripts/Component";
import { vq } from "@/vq/scripts/vq";
import { carriers } from "./carriers";
import { PartControl } from "./PartControl";
import { ScorllBG } from "./ScorllBG";

/** Strips from this height on belong to the upper edge of the screen. */
const CEILING = 250;

/** The scrolling world of a battle: its layers, its scenery, and who walks through it. */
export class MapControl extends Component {
  static {
    register(MapControl, "MapControl");
  }
  partControl!: PartControl;
  effectControl!: EffectControl;
  farNode!: SceneNode;
  navrNode!: SceneNode;
  sky!: SceneNode;
  clouds!: SceneNode;
  players!: SceneNode;
  monsters!: SceneNode;
  monsters2!: SceneNode;
  bullets!: SceneNode;
  bullets2!: SceneNode;
  collideDraw!: SceneNode;
  battleView!: Battle;

  private readonly fars: ScorllBG[] = [];
  /** Pixels that the street has passed. */
  private way = 0;
  /** The strips of the background, and how high each belongs on the usual screen. */
  private readonly strips = new Map<SceneNode, number>();
  private readonly passerbys = new Set<SceneNode>();
  private ironFence: SceneNode | null = null;
  /** Furthest x dealt with so far. */
  private playerProgress = 0;
  /** Segments asked for since the start; coin plane and chest carrier come at one of them. */
  private partIndex = 0;
  private randPartCreate = 0;
  private randBoxCreate = 0;
  /** The octopus has arrived. */
  private gameInit = false;

  protected override onAwake(): void {
    const { node } = this;
    this.partControl = node.get("parts").need(PartControl);
    this.effectControl = node.get("effectControl").need(EffectControl);
    this.farNode = node.get("fars");
    this.navrNode = node.get("navrs");
    this.sky = node.get("sky");
    this.clouds = node.get("clouds");
    this.players = node.get("players");
    this.monsters = node.get("monsters");
    this.monsters2 = node.get("monsters2");
    this.bullets = node.get("bullets");
    this.bullets2 = node.get("bullets2");
    this.collideDraw = node.get("collideDraw");
    const { events } = vq.event;
    vq.event.add(events.createJumpBuild, this, this.createPassby);
    vq.event.add(events.CreateIronFence, this, this.createIronFence);
    vq.event.add(events.playerInit, this, () => {
      this.gameInit = true;
    });
    engine.screen.events.on("resize", this.fitScreen, this);
  }

  protected override onClose(): void {
    engine.screen.events.offTarget(this);
  }

  initMap(stage: StageConf, battleView: Battle): void {
    this.battleView = battleView;
    this.playerProgress = 0;
    this.way = 0;
    this.gameInit = false;
    this.partIndex = 0;
    this.randPartCreate = vq.randomNum(2, 3);
    this.randBoxCreate = vq.randomNum(2, 3);
    this.partControl.initLevel(stage);
    this.buildBackground(stage.skin);
  }

  private buildBackground(skin: string): void {
    const row = GameManager.dataManager.getConf("bgConfig").get(skin)!;
    const show = (node: SceneNode, name: string, done?: () => void) =>
      this.LoadImage(node, `texture/scene/${row.skin}/${name}`, done, null, "gameRes");
    show(this.sky, "sky", () => this.fitScreen());
    const pool = GameManager.resManager.mapPools.getPool("bg")!;
    const addLayers = (layers: typeof row.fars, parent: SceneNode) => {
      for (const { name, y, distance } of layers) {
        const node = pool.get();
        node.x = 0;
        parent.addChild(node);
        this.strips.set(node, y);
        show(node, name, () => {
          // The player may have left before the scenery came.
          if (node.parent !== parent) return;
          const layer = node.need(ScorllBG);
          layer.init(distance);
          layer.scrollTo(this.way);
          this.fars.push(layer);
        });
      }
    };
    addLayers(row.fars, this.farNode);
    addLayers(row.nears, this.navrNode);
    this.clouds.children.forEach((cloud, i) => {
      show(cloud, `cloud${i + 1}`);
    });
    this.fitScreen();
  }

  /** A tall screen shows more above the ground; what hangs from above hangs higher there. */
  private fitScreen(): void {
    const { sky, clouds } = this;
    const { width, height } = engine.screen;
    const spare = spareHeight();
    sky.y = clouds.y = spare / 2;
    // Its picture may still be on the way.
    if (sky.width) sky.scale = Math.max(1, width / sky.width, height / sky.height);
    for (const [strip, y] of this.strips) strip.y = y > CEILING ? y + spare : y;
  }

  /** Lets the background pass as the street does, the slower the further away. */
  scroll(pixels: number): void {
    this.way += pixels;
    for (const layer of this.fars) layer.scrollTo(this.way);
  }

  /** Each frame: lets the scenery come and go ahead of the octopus, and moves the progress bar. */
  setPlayerProgress(x: number): void {
    const { partControl, battleView } = this;
    const halfScreen = engine.screen.width / 2;
    if (x > this.playerProgress) {
      const part = partControl.getCurPart(x);
      const crosses = (line: number) => x >= line && this.playerProgress < line;
      if (crosses(part.startX + halfScreen)) partControl.recycleLastPart();
      if (crosses(part.startX + part.length - halfScreen)) this.nextPart();
      this.playerProgress = x;
    }
    const { mode, parts } = battleView.levelConf;
    if (mode === GameMode.SEA) battleView.uiControl.updateSeaPro(parts.length);
    // The way begins where the octopus has rolled in.
    else battleView.uiControl.updatePro(x - halfScreen, partControl.maxLenght - halfScreen);
  }

  private nextPart(): void {
    this.partControl.nextPart();
    this.partIndex++;
    const { id, mode } = this.battleView.levelConf;
    const call = (monster: number, isAd: boolean, boxId: number) =>
      this.battleView.triggerEcsEvent(ECSEvents.CALL_MONSTER, monster, undefined, false, false, isAd, boxId);
    if (this.partIndex === this.randPartCreate - 1) carriers.callCoinPlane(id, mode, call);
    if (this.partIndex === this.randBoxCreate - 1) carriers.callChests(id, mode, call);
  }

  // ---- people and the fence

  createPerson(position: Point, status = PasserbyStatus.Stand): void {
    const node = GameManager.resManager.mapPools.getPool("passerby")!.get();
    node.setPosition(position.x, position.y);
    // Those on the far pavement stand behind houses and bosses; those who jump out fall in front.
    this.node.get(status === PasserbyStatus.Stand ? "pavement" : "passerby").addChild(node);
    node.need(Passerby).init(status);
    this.passerbys.add(node);
  }

  /** People jump out of a damaged house. */
  private createPassby(positions: Point[]): void {
    if (!this.gameInit) return;
    for (const position of positions.slice(0, vq.randomNum(0, positions.length - 1))) {
      this.scheduleOnce(() => this.createPerson(position, PasserbyStatus.Jump), 0.1 * vq.randomNum(0, 5));
    }
  }

  private createIronFence(position: Point): void {
    const node = GameManager.resManager.mapPools.getPool("ironFence")!.get();
    node.setPosition(position.x, position.y);
    // Behind the octopus, which must not be fenced in.
    this.monsters2.addChild(node);
    node.need(IronFence).init();
    this.ironFence = node;
  }

  /** At the end of the battle. */
  recycle(): void {
    const { mapPools } = GameManager.resManager;
    this.unscheduleAllCallbacks();
    for (const node of this.passerbys) {
      node.need(Passerby).onRecycle();
      mapPools.getPool("passerby")!.put(node);
    }
    this.passerbys.clear();
    if (this.ironFence) {
      this.ironFence.need(IronFence).onRecycle();
      mapPools.getPool("ironFence")!.put(this.ironFence);
      this.ironFence = null;
    }
    for (const node of [...this.farNode.children, ...this.navrNode.children]) {
      node.need(Sprite).picture = "";
      mapPools.getPool("bg")!.put(node);
    }
    this.fars.length = 0;
    this.strips.clear();
  }
}
