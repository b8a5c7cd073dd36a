/*
 * Writes text as one quad per letter, and holds the helpers for upright quads that other drawings
 * share. `drawText` runs the same pass up to three times over all spans, and since quads are drawn
 * in the order they are added, later passes cover earlier ones. The view needs an owner, whose
 * size and anchor place the text.
 */
import { Texture } from "pixi.js";
import type { TextStyle } from "../draw/Label";
import type { TextSpan } from "../draw/TextSpan";
import type { Glyphs } from "./Glyphs";
import type { QuadView } from "./QuadView";

/** 0xRRGGBB to the batch's order, with full opacity. */
export const opaque = (color: number) =>
  (0xff000000 | ((color & 255) << 16) | (color & 0xff00) | ((color >> 16) & 255)) >>> 0;

/** Puts letters on a view: first all shadows, then all outlines, then the letters themselves. */
export function drawText(
  view: QuadView,
  glyphs: Glyphs,
  spans: TextSpan[],
  { outline, shadow }: Pick<TextStyle, "outline" | "shadow">,
): void {
  const { owner } = view;
  const left = -owner!.anchorX * owner!.width;
  const top = -(1 - owner!.anchorY) * owner!.height;
  const pass = (color: number | null, line: number, dx = 0, dy = 0, blur = 0) => {
    for (const span of spans) {
      const style = { fontSize: span.fontSize, bold: span.bold, outline: line, blur };
      const known = glyphs.style(style);
      // `??` lets black (0) through; only a missing colour falls back to the span's and then the
      // owner's.
      const paint = opaque(color ?? span.color ?? owner!.color);
      let pen = left + span.x + dx;
      const base = top + span.y + dy;
      if (span.underline) {
        const thick = span.fontSize * 0.06 + line * 2;
        box(view, pen - line, base + span.fontSize * 0.12 - line, span.width + line * 2, thick, paint);
      }
      for (const letter of span.text) {
        const glyph = glyphs.get(known, letter, style);
        if (glyph) {
          const { corners, at } = view.quad(glyph.texture, paint);
          const x = pen + glyph.x;
          const y = base + glyph.y;
          quad(corners, at, x, y, x + glyph.width, y + glyph.height, glyph.u0, glyph.v0, glyph.u1, glyph.v1);
        }
        // The pen moves on even without a glyph, so the letters after it keep their places.
        pen += glyphs.advance(letter, span.fontSize, span.bold);
      }
    }
  };
  const line = outline?.width ?? 0;
  // The shadow takes the outline's width too, so it matches the outlined letters; its y points up
  // and is turned round.
  if (shadow) pass(shadow.color, line, shadow.x, -shadow.y, shadow.blur);
  if (outline && line) pass(outline.color, line);
  pass(null, 0);
}

/** Fills an upright rectangle. */
export function box(
  view: QuadView,
  x: number,
  y: number,
  width: number,
  height: number,
  color: number,
): void {
  const { corners, at } = view.quad(Texture.WHITE, color);
  quad(corners, at, x, y, x + width, y + height, 0, 0, 1, 1);
}

/** Writes an upright quad. */
export function quad(
  corners: Float32Array,
  at: number,
  x0: number,
  y0: number,
  x1: number,
  y1: number,
  u0: number,
  v0: number,
  u1: number,
  v1: number,
): void {
  // Corners go round from the upper left by way of the upper right, the order `drawSkeleton` uses
  // as well.
  corners[at] = x0;
  corners[at + 1] = y0;
  corners[at + 2] = u0;
  corners[at + 3] = v0;
  corners[at + 4] = x1;
  corners[at + 5] = y0;
  corners[at + 6] = u1;
  corners[at + 7] = v0;
  corners[at + 8] = x1;
  corners[at + 9] = y1;
  corners[at + 10] = u1;
  corners[at + 11] = v1;
  corners[at + 12] = x0;
  corners[at + 13] = y1;
  corners[at + 14] = u0;
  corners[at + 15] = v1;
}
