import type { PosedPicture } from "./PosedPicture";
import { CHANNELS, Channel, type SkeletonAnimation, type SkeletonData } from "./SkeletonData";
import type { Track } from "./Track";

/** Seconds in which a change of animation melts into the pose before it. */
const FADE = 0.12;
/** Puts the looks of an animation before those of the skin. */
const MOMENT = 100;
const RADIANS = Math.PI / 180;
/** Shares of green and blue that full heat takes away. */
const HEAT = 0.62;

const isFactor = (channel: number) =>
  channel === Channel.scaleX || channel === Channel.scaleY || channel === Channel.alpha;

/** Works out where the pictures of one skeleton lie. Nothing is allocated after the start. */
export class Poser {
  private readonly values: Float64Array;
  private readonly rest: Float64Array;
  /** The pose that is left, while the new one fades in. */
  private readonly left: Float64Array;
  private fade = 1;
  private drawn = false;
  private readonly matrices: Float64Array;
  private readonly glow: Float64Array;
  /** The part that fills each joint, and how strongly it asks for the place. */
  private readonly fill: Int32Array;
  private readonly rank: Int32Array;
  /** The looks that are on, and those of them that an animation put on. */
  private looks = -1;
  private moment = -1;
  private readonly pictures: PosedPicture[];
  private readonly shown: PosedPicture[] = [];

  constructor(private readonly data: SkeletonData) {
    const joints = data.parents.length;
    this.values = new Float64Array(joints * CHANNELS);
    this.rest = this.values.map((_, i) => (isFactor(i % CHANNELS) ? 1 : 0));
    this.left = new Float64Array(joints * CHANNELS);
    this.matrices = new Float64Array(joints * 6);
    this.glow = new Float64Array(joints * 2);
    this.fill = new Int32Array(joints);
    this.rank = new Int32Array(joints);
    this.pictures = data.parts.map(({ picture }, part) => ({
      part,
      picture,
      a: 1,
      b: 0,
      c: 0,
      d: 1,
      tx: 0,
      ty: 0,
      alpha: 1,
      tint: 0xffffff,
    }));
  }

  /** Exchanges the picture of that file name; false when the rig has none. Null brings its own back, an empty key shows none. */
  exchange(name: string, key: string | null): boolean {
    const parts = this.data.parts.filter(({ picture }) => picture.endsWith(`/${name}`));
    for (const part of parts) this.pictures[this.data.parts.indexOf(part)]!.picture = key ?? part.picture;
    return parts.length > 0;
  }

  get fading(): boolean {
    return this.fade < 1;
  }

  step(dt: number): void {
    if (this.fade < 1) this.fade = Math.min(1, this.fade + dt / FADE);
  }

  /** The animations have changed: from the pose last drawn a short way leads to the new one. */
  change(soft: boolean): void {
    if (this.drawn) this.left.set(this.values);
    this.fade = this.drawn && soft ? 0 : 1;
  }

  /**
   * @param drift where free animations begin, 0 to 1
   * @param turned how far the node is turned on the screen, in degrees counter-clockwise
   */
  pose(tracks: Track[], skin: number, drift: number, turned: number): readonly PosedPicture[] {
    let looks = skin;
    let moment = 0;
    const { values } = this;
    values.set(this.rest);
    for (const track of tracks) {
      const animation = track.holds ? track.animation : null;
      if (!animation) continue;
      let at = Math.min(track.time / animation.duration, 1);
      if (animation.free && track.loop) at = (at + drift) % 1;
      moment |= this.play(animation, at);
      if (animation.last) break;
    }
    looks |= moment;
    if (this.fade < 1) {
      const share = this.fade * this.fade * (3 - 2 * this.fade);
      for (let i = 0; i < values.length; i++)
        values[i] = this.left[i]! + (values[i]! - this.left[i]!) * share;
    }
    this.drawn = true;
    if (looks !== this.looks || moment !== this.moment) this.choose(looks, moment);
    this.place(turned);
    return this.draw(looks);
  }

  /** Overrides what the animation keys; answers the looks that it puts on. */
  private play(animation: SkeletonAnimation, at: number): number {
    const { channels, curves } = animation;
    for (let i = 0; i < channels.length; i++) this.values[channels[i]!] = curves[i]!(at);
    let looks = 0;
    for (const look of animation.looks) if (at >= look.from && at <= look.to) looks |= look.mask;
    return looks;
  }

  /** A part in a look takes the place of the plain one; looks of the moment come before those of the skin. */
  private choose(looks: number, moment: number): void {
    this.looks = looks;
    this.moment = moment;
    this.rank.fill(-1);
    this.fill.fill(-1);
    const { parts } = this.data;
    for (let i = 0; i < parts.length; i++) {
      const part = parts[i]!;
      if ((part.needs & looks) !== part.needs || part.without & looks) continue;
      const rank = part.needs & moment ? part.rank + MOMENT : part.rank;
      if (rank <= this.rank[part.joint]!) continue;
      this.rank[part.joint] = rank;
      this.fill[part.joint] = i;
    }
  }

  private place(turned: number): void {
    const { parents, parts, scale, upright, springs } = this.data;
    const { values, matrices, glow } = this;
    for (let joint = 0; joint < parents.length; joint++) {
      const v = joint * CHANNELS;
      const part = parts[this.fill[joint]!] ?? parts[this.data.home[joint]!];
      const pivotX = part?.pivotX ?? 0;
      const pivotY = part?.pivotY ?? 0;
      const turn = (values[v + Channel.angle]! + (upright[joint] ? turned : 0)) * RADIANS;
      const cos = Math.cos(turn);
      const sin = Math.sin(turn);
      const scaleX = values[v + Channel.scaleX]!;
      const scaleY = values[v + Channel.scaleY]!;
      const a = cos * scaleX;
      const b = sin * scaleX;
      const c = -sin * scaleY;
      const d = cos * scaleY;
      const tx = pivotX + values[v + Channel.x]! - (a * pivotX + c * pivotY);
      const ty = pivotY + values[v + Channel.y]! - (b * pivotX + d * pivotY);
      const m = joint * 6;
      const parent = parents[joint]!;
      const alpha = Math.max(0, values[v + Channel.alpha]!);
      const heat = values[v + Channel.heat]!;
      if (parent < 0) {
        matrices[m] = a * scale;
        matrices[m + 1] = b * scale;
        matrices[m + 2] = c * scale;
        matrices[m + 3] = d * scale;
        matrices[m + 4] = tx * scale;
        matrices[m + 5] = ty * scale;
        glow[joint * 2] = alpha;
        glow[joint * 2 + 1] = heat;
        continue;
      }
      const p = parent * 6;
      let pa = matrices[p]!;
      let pb = matrices[p + 1]!;
      let pc = matrices[p + 2]!;
      let pd = matrices[p + 3]!;
      let px = matrices[p + 4]!;
      let py = matrices[p + 5]!;
      if (springs[parent]) {
        // The joint keeps its place on the stretched spring, but is not stretched with it.
        const wide = 1 - 1 / (values[parent * CHANNELS + Channel.scaleX] || 1);
        const long = 1 - 1 / (values[parent * CHANNELS + Channel.scaleY] || 1);
        px += pa * wide * pivotX + pc * long * pivotY;
        py += pb * wide * pivotX + pd * long * pivotY;
        pa -= pa * wide;
        pb -= pb * wide;
        pc -= pc * long;
        pd -= pd * long;
      }
      matrices[m] = pa * a + pc * b;
      matrices[m + 1] = pb * a + pd * b;
      matrices[m + 2] = pa * c + pc * d;
      matrices[m + 3] = pb * c + pd * d;
      matrices[m + 4] = pa * tx + pc * ty + px;
      matrices[m + 5] = pb * tx + pd * ty + py;
      glow[joint * 2] = glow[parent * 2]! * alpha;
      glow[joint * 2 + 1] = glow[parent * 2 + 1]! + heat;
    }
  }

  private draw(looks: number): readonly PosedPicture[] {
    const { parts } = this.data;
    const { matrices, glow, shown } = this;
    let count = 0;
    for (let i = 0; i < parts.length; i++) {
      const part = parts[i]!;
      const chosen = parts[this.fill[part.joint]!];
      if (!part.picture || !chosen || part.needs !== chosen.needs || part.without & looks) continue;
      const alpha = glow[part.joint * 2]!;
      if (alpha <= 0.004) continue;
      const m = part.joint * 6;
      const one = this.pictures[i]!;
      if (!one.picture) continue;
      one.a = matrices[m]!;
      one.b = matrices[m + 1]!;
      one.c = matrices[m + 2]!;
      one.d = matrices[m + 3]!;
      one.tx = one.a * part.x + one.c * part.y + matrices[m + 4]!;
      one.ty = one.b * part.x + one.d * part.y + matrices[m + 5]!;
      one.alpha = Math.min(1, alpha);
      const cool = Math.round(255 * (1 - HEAT * Math.min(1, Math.max(0, glow[part.joint * 2 + 1]!))));
      one.tint = 0xff0000 | (cool << 8) | cool;
      shown[count++] = one;
    }
    shown.length = count;
    return shown;
  }
}
