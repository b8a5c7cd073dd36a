import { type Camera, engine, type Point, register, type SceneNode, type Tween, tween } from "@/engine";
import { spareHeight } from "@/game/battle/camera/spareHeight";
import type { MapControl } from "@/game/battle/map/MapControl";
import { GameMode } from "@/game/services/gameData";
import { Component } from "@/vq/scripts/Component";
import { vq } from "@/vq/scripts/vq";

/** Share of the way to the octopus that the camera goes each frame. */
const FOLLOW = 0.1;

/** Pixels and seconds of one swing of the shaking screen. */
const strong = { reach: 15, swing: 0.08 };
const light = { reach: 5, swing: 0.05 };
const SWINGS = 9;

/** Moves the camera of the battle map: x follows the octopus or a guide, y only shakes. */
export class CameraControl extends Component {
  static {
    register(CameraControl, "CameraControl");
  }
  /** A guide moves the camera; it must not follow until this is cleared. */
  colCamera = false;
  private camera!: Camera;
  private mapControl!: MapControl;
  private target: SceneNode | null = null;
  private boundary = 0;
  /** Where the octopus stays at sea, however the window changes. */
  private seaX = 0;
  private loadLenght = 0;
  private lastX = 0;
  private shake: Tween | null = null;
  private shakeY = 0;

  protected override onAwake(): void {
    vq.event.add(vq.event.events.VibrationScreen, this, this.VibrationScreen);
  }

  Init(map: MapControl): void {
    this.mapControl = map;
    this.camera = map.node.need<Camera>("Camera");
    this.boundary = 0;
    this.colCamera = false;
  }

  /** The middle of the picture on the map. */
  get x(): number {
    return this.camera.x;
  }

  /** Where a point of the map is seen, from the middle of the screen. */
  toScreen(position: Point): Point {
    return this.camera.toScreen(position);
  }

  setTarget(node: SceneNode): void {
    this.target = node;
    this.camera.x = this.lastX = this.seaX = engine.screen.width / 2;
  }

  /** Left limit, as far as the octopus may roll back. */
  setBoundary(x: number): void {
    this.boundary = x;
  }

  /** Right end of the open part. */
  setLoadLenght(x: number): void {
    this.loadLenght = x;
  }

  /** Glides there in a second and stays, until `colCamera` is cleared. */
  guideCamera(position: Point, done?: () => void): void {
    this.colCamera = true;
    const from = this.camera.x;
    tween(this.node)
      .each(1, (share) => {
        this.camera.x = from + (position.x - from) * share;
      })
      .call(() => done?.())
      .start();
  }

  VibrationScreen(strength = 1): void {
    const { reach, swing } = strength === 2 ? light : strong;
    this.shake?.stop();
    this.shake = tween(this.node)
      .each(SWINGS * swing, (share) => {
        this.shakeY = share < 1 ? reach * zigzag(share * SWINGS) : 0;
      })
      .start();
  }

  /** After the octopus has moved and guides have panned. */
  override lateUpdate(): void {
    if (this.target && !this.colCamera) this.camera.x += (this.goal(this.target.x) - this.camera.x) * FOLLOW;
    const { x } = this.camera;
    this.camera.y = spareHeight() / 2 + this.shakeY;
    if (!this.mapControl || x === 0) return;
    // The map grows by as much as it is shifted, so that nothing shows beyond its edges.
    this.mapControl.node.scale = 1 + (2 * Math.abs(this.shakeY)) / engine.screen.height;
    const { farNode, navrNode, clouds, sky } = this.mapControl;
    for (const layer of [farNode, navrNode, clouds, sky]) layer.x = x;
    this.mapControl.scroll(x - this.lastX);
    this.lastX = x;
  }

  private goal(x: number): number {
    const half = engine.screen.width / 2;
    if (this.mapControl.battleView.levelConf.mode === GameMode.SEA) return Math.max(x, this.seaX);
    const least = this.boundary + half;
    return x < least ? least : Math.min(x, Math.max(this.loadLenght - half, least));
  }
}

/** 0, 1, 0, -1, 0 … with a full turn every 2. */
const zigzag = (x: number) => (2 / Math.PI) * Math.asin(Math.sin(Math.PI * x));
