import { ImageSource, Texture } from "pixi.js";
import { BLANK, WIDE_ADVANCE, wide } from "../draw/textMeasure";

const SIDE = 1024;
const GAP = 2;
/** With so many pages most letters are old ones, and everything begins anew. */
const MOST_PAGES = 10;
/** If the pages are full again within these milliseconds, the texts on the screen need more of them. */
const SOON = 3000;
/** Letters are measured at this size. */
const MEASURE = 100;

const LATIN = '"Baloo 2"';
const WIDE = '"ZCOOL KuaiLe"';

/** A drawn letter. Its box is in design pixels, from the pen's place on the base line, y down. */
export interface Glyph {
  texture: Texture;
  x: number;
  y: number;
  width: number;
  height: number;
  u0: number;
  v0: number;
  u1: number;
  v1: number;
}

export interface GlyphStyle {
  fontSize: number;
  bold: boolean;
  /** Width of the line around the letter; 0 draws the letter itself. */
  outline: number;
  blur: number;
}

interface Page {
  context: CanvasRenderingContext2D;
  texture: Texture;
  x: number;
  y: number;
  rowHeight: number;
  /** What has been drawn since the last picture. */
  fresh: Box | null;
}

interface Box {
  left: number;
  top: number;
  right: number;
  bottom: number;
}

/** Brings new pixels to a place on a texture. */
export type UploadPart = (texture: Texture, pixels: ImageData, x: number, y: number) => void;

/**
 * White letters on shared texture pages, drawn when they are first needed in just the size in which they are seen.
 * Text of all colours so needs no textures of its own and goes into the same batch as the pictures.
 */
export class Glyphs {
  private pages: Page[] = [];
  private styles = new Map<string, Map<string, Glyph | null>>();
  private advances = new Map<string, number>();
  private missing = new Set<string>();
  private present = new Set<string>();
  private meter = document.createElement("canvas").getContext("2d")!;
  /** Window pixels in a design pixel. */
  private density = 1;
  private most = MOST_PAGES;
  private isFull = false;
  private clearedAt = Number.NEGATIVE_INFINITY;

  /** @param changed called when texts must be drawn again */
  constructor(
    private changed: () => void,
    private upload: UploadPart,
  ) {}

  setDensity(density: number): void {
    if (Math.abs(density - this.density) < 0.01) return;
    this.density = density;
    this.clear();
  }

  /** To be called before texts are drawn: forgets old letters when there are too many. */
  tidy(): void {
    if (!this.isFull) return;
    this.isFull = false;
    const now = performance.now();
    if (now - this.clearedAt < SOON) this.most *= 2;
    else this.clear();
    this.clearedAt = now;
  }

  private clear(): void {
    for (const page of this.pages) page.texture.destroy(true);
    this.pages = [];
    this.styles.clear();
    this.changed();
  }

  /** The letters of a style, to be asked one by one with `get`. */
  style(style: GlyphStyle): Map<string, Glyph | null> {
    const key = `${style.fontSize.toFixed(1)} ${style.bold} ${style.outline} ${style.blur}`;
    let glyphs = this.styles.get(key);
    if (!glyphs) this.styles.set(key, (glyphs = new Map()));
    return glyphs;
  }

  /** A letter's picture; none for blanks and for letters whose font is still on its way. */
  get(glyphs: Map<string, Glyph | null>, letter: string, style: GlyphStyle): Glyph | null {
    const known = glyphs.get(letter);
    if (known !== undefined) return known;
    if (!letter.trim()) return null;
    if (!this.hasFont(letter)) return null;
    const glyph = this.draw(letter, style);
    glyphs.set(letter, glyph);
    return glyph;
  }

  advance(letter: string, fontSize: number, bold: boolean): number {
    if (wide.test(letter)) return WIDE_ADVANCE * fontSize;
    if (letter === " ") return BLANK * fontSize;
    const key = bold ? `b${letter}` : letter;
    let width = this.advances.get(key);
    if (width === undefined) {
      this.meter.font = font(letter, MEASURE, bold);
      width = this.meter.measureText(letter).width / MEASURE;
      this.advances.set(key, width);
    }
    return width * fontSize;
  }

  /** To be called once a frame: brings new letters to the textures and fetches missing fonts. */
  finish(): void {
    for (const page of this.pages) {
      if (!page.fresh) continue;
      // A whole page for each new digit of a countdown would cost most of a frame.
      const { left, top, right, bottom } = page.fresh;
      const pixels = page.context.getImageData(left, top, right - left, bottom - top);
      this.upload(page.texture, pixels, left, top);
      page.fresh = null;
    }
    if (this.missing.size) {
      const letters = [...this.missing].join("");
      this.missing.clear();
      const done = () => {
        for (const letter of letters) this.present.add(letter);
        this.changed();
      };
      // A font that can't be had is replaced by the browser's own.
      document.fonts.load(`${MEASURE}px ${WIDE}`, letters).then(done, done);
    }
  }

  private hasFont(letter: string): boolean {
    if (!wide.test(letter) || this.present.has(letter)) return true;
    if (document.fonts.check(`${MEASURE}px ${WIDE}`, letter)) {
      this.present.add(letter);
      return true;
    }
    this.missing.add(letter);
    return false;
  }

  private draw(letter: string, style: GlyphStyle): Glyph {
    const size = style.fontSize * this.density;
    const line = style.outline * this.density;
    const blur = style.blur * this.density;
    const { meter } = this;
    meter.font = font(letter, size, style.bold);
    const box = meter.measureText(letter);
    const edge = Math.ceil(line + blur * 2 + 1 + (style.bold ? size * 0.03 : 0));
    const left = Math.ceil(box.actualBoundingBoxLeft) + edge;
    const top = Math.ceil(box.actualBoundingBoxAscent) + edge;
    const width = left + Math.ceil(box.actualBoundingBoxRight) + edge;
    const height = top + Math.ceil(box.actualBoundingBoxDescent) + edge;
    const page = this.place(width, height);
    const { context } = page;
    context.font = meter.font;
    context.fillStyle = context.strokeStyle = context.shadowColor = "#fff";
    context.lineJoin = "round";
    context.shadowBlur = blur * 2;
    const x = page.x + left;
    const y = page.y + top;
    // The Chinese font has one weight only.
    const thicken = style.bold && wide.test(letter) ? size * 0.035 : 0;
    context.lineWidth = line * 2 + thicken;
    if (context.lineWidth > 0 && line + thicken > 0) context.strokeText(letter, x, y);
    context.fillText(letter, x, y);
    const { fresh } = page;
    page.fresh = {
      left: Math.min(page.x, fresh?.left ?? SIDE),
      top: Math.min(page.y, fresh?.top ?? SIDE),
      right: Math.min(SIDE, Math.max(page.x + width, fresh?.right ?? 0)),
      bottom: Math.min(SIDE, Math.max(page.y + height, fresh?.bottom ?? 0)),
    };
    const glyph = {
      texture: page.texture,
      x: -left / this.density,
      y: -top / this.density,
      width: width / this.density,
      height: height / this.density,
      u0: page.x / SIDE,
      v0: page.y / SIDE,
      u1: (page.x + width) / SIDE,
      v1: (page.y + height) / SIDE,
    };
    page.x += width + GAP;
    return glyph;
  }

  /** A page with room for a box at its `x`, `y`. */
  private place(width: number, height: number): Page {
    let page = this.pages.at(-1);
    if (page && page.x + width > SIDE) {
      page.x = 0;
      page.y += page.rowHeight + GAP;
      page.rowHeight = 0;
    }
    if (!page || page.y + height > SIDE) {
      this.isFull = this.pages.length >= this.most;
      this.pages.push((page = newPage()));
    }
    page.rowHeight = Math.max(page.rowHeight, height);
    return page;
  }
}

function newPage(): Page {
  const canvas = document.createElement("canvas");
  canvas.width = canvas.height = SIDE;
  const context = canvas.getContext("2d", { willReadFrequently: true })!;
  const source = new ImageSource({ resource: canvas, autoGarbageCollect: false });
  return { context, texture: new Texture({ source }), x: 0, y: 0, rowHeight: 0, fresh: null };
}

function font(letter: string, size: number, bold: boolean): string {
  return wide.test(letter)
    ? `400 ${size}px ${WIDE}, sans-serif`
    : `${bold ? 800 : 600} ${size}px ${LATIN}, ${WIDE}, sans-serif`;
}
