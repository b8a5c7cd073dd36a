import { library } from "../assets/library";
import { register } from "../core/classes";
import { Drawable } from "../draw/Drawable";
import type { PosedPicture } from "./PosedPicture";
import { Poser } from "./Poser";
import type { SkeletonData } from "./SkeletonData";
import { Track } from "./Track";

const NOTHING: readonly PosedPicture[] = [];
/** Spreads the starting points of free animations evenly, however many figures there are. */
const GOLDEN = 0.618034;
let born = 0;

/**
 * A figure made of joints. Animations play on numbered tracks side by side; a higher track overrides only what
 * it keys. Time and the ends of passes run without any drawing; a pose is worked out when it is asked for.
 */
export class Skeleton extends Drawable {
  static {
    register(Skeleton, "Skeleton");
  }
  /** Called at the end of every pass, of looping animations too. */
  onPass: ((animation: string, track: number) => void) | null = null;
  timeScale = 1;
  paused = false;

  private key = "";
  private rig: SkeletonData | null = null;
  private poser: Poser | null = null;
  private tracks: Track[] = [];
  private skin = 0;
  private readonly drift = (born++ * GOLDEN) % 1;
  private readonly changed = (soft: boolean) => {
    this.poser?.change(soft);
    this.redraw();
  };

  /** The key of the rig, `bundle/path`; empty for none. Assigning it begins anew, with the rig's own animation. */
  get data() {
    return this.key;
  }
  set data(key: string) {
    this.key = key;
    this.rig = null;
    this.poser = null;
    this.tracks = [];
    this.skin = 0;
    this.redraw();
    const source = key ? library.find("skeleton", key)?.() : undefined;
    if (source instanceof Promise) source.then((rig) => key === this.key && !this.rig && this.use(rig));
    else if (source) this.use(source);
  }

  get skins(): string[] {
    return this.rig?.skins ?? [];
  }
  get animations(): string[] {
    return Object.keys(this.rig?.animations ?? {});
  }

  hasAnimation(name: string): boolean {
    return Object.hasOwn(this.rig?.animations ?? {}, name);
  }

  hasSkin(name: string): boolean {
    return this.skins.includes(name);
  }

  /** A name that the rig does not know is left alone. */
  setSkin(name: string): void {
    if (!this.rig || !this.hasSkin(name)) return;
    this.skin = this.rig.skinLooks[name] ?? 0;
    this.redraw();
  }

  /** Shows another picture in place of the rig's own of that name, on this figure only; null ends it. */
  exchangePicture(name: string, key: string | null): boolean {
    if (!this.rig) return false;
    this.poser ??= new Poser(this.rig);
    const isFound = this.poser.exchange(name, key);
    if (isFound) this.redraw();
    return isFound;
  }

  /** Plays from the start, even what is playing already. */
  setAnimation(track: number, name: string, loop = true): void {
    if (this.hasAnimation(name)) this.track(track).play(name, this.rig!.animations[name]!, loop);
  }

  /** Plays it when the present pass of the track ends. */
  addAnimation(track: number, name: string, loop = true): void {
    if (this.hasAnimation(name)) this.track(track).add(name, this.rig!.animations[name]!, loop);
  }

  clearTrack(track: number): void {
    this.tracks[track]?.clear();
  }

  clearTracks(): void {
    for (const track of this.tracks) track.clear();
  }

  /** What the track plays or has played last; empty after it was cleared. */
  currentAnimation(track = 0): string {
    return this.tracks[track]?.name ?? "";
  }

  /** Does the track repeat what it plays? */
  isLooping(track = 0): boolean {
    return this.tracks[track]?.loop ?? false;
  }

  override update(dt: number): void {
    if (this.paused || !this.rig) return;
    const { tracks } = this;
    let moves = this.poser?.fading ?? false;
    this.poser?.step(dt);
    for (let i = 0; i < tracks.length; i++) {
      const track = tracks[i]!;
      if (!track.running) continue;
      moves = true;
      track.step(dt * this.timeScale, (name) => this.onPass?.(name, i));
      if (this.tracks !== tracks) return;
    }
    if (moves) this.redraw();
  }

  /** The pictures from back to front. The list and what it holds are used again for the next pose. */
  pose(): readonly PosedPicture[] {
    if (!this.rig) return NOTHING;
    this.poser ??= new Poser(this.rig);
    let turned = 0;
    if (this.rig.upright.length)
      for (let node = this.node.parent; node; node = node.parent) turned += node.angle;
    return this.poser.pose(this.tracks, this.skin, this.drift, turned + this.node.angle);
  }

  /** The figure as it was drawn, whatever it plays. */
  restingPose(): readonly PosedPicture[] {
    return this.rig ? new Poser(this.rig).pose([], this.skin, 0, 0) : NOTHING;
  }

  private use(rig: SkeletonData): void {
    this.rig = rig;
    this.skin = rig.skinLooks[rig.skins[0] ?? ""] ?? 0;
    if (rig.start) this.setAnimation(0, rig.start);
    this.redraw();
  }

  private track(index: number): Track {
    // Tracks are stepped and posed in order, so none may be missing in between.
    while (this.tracks.length <= index) this.tracks.push(new Track(this.changed));
    return this.tracks[index]!;
  }
}
