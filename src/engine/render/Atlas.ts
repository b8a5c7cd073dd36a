import type { Texture } from "pixi.js";
import { pictures } from "../assets/pictures";
import type { Pages } from "./Pages";
import type { PictureBounds } from "./pictureQuads";

/** Where a picture lies on its page (shares of it) and what part of the whole picture that is. */
export interface Frame extends PictureBounds {
  texture: Texture;
  u0: number;
  v0: number;
  u1: number;
  v1: number;
}

/** Finds pictures on their pages. */
export class Atlas {
  private frames = new Map<string, Frame>();
  private unknown = new Set<string>();

  constructor(readonly pages: Pages) {}

  /** Nothing while the picture's group is on its way. */
  get(key: string): Frame | null {
    const known = this.frames.get(key);
    if (known && !known.texture.destroyed) return known;
    const entry = pictures.manifest.pictures[key];
    if (!entry) {
      if (!this.unknown.has(key)) console.warn(`No picture "${key}"`);
      this.unknown.add(key);
      return null;
    }
    const [group, page, x, y, w, h, trimX, trimY, width, height] = entry;
    const texture = this.pages.get(group, page);
    if (!texture) return null;
    const {
      width: pageWidth,
      height: pageHeight,
      density = 2,
    } = pictures.manifest.groups[group]!.pages[page]!;
    const frame = {
      texture,
      width,
      height,
      trimX,
      trimY,
      trimWidth: w / density,
      trimHeight: h / density,
      u0: x / pageWidth,
      v0: y / pageHeight,
      u1: (x + w) / pageWidth,
      v1: (y + h) / pageHeight,
    };
    this.frames.set(key, frame);
    return frame;
  }
}
