/*
 * Lays one picture on its node, either as a single stretched quad or, when sliced, tiled or
 * filled, as the quads that `pictureQuads` works out. Both ways take the empty edge that was
 * trimmed off into account.
 */
import { pictures } from "../assets/pictures";
import type { Sprite } from "../draw/Sprite";
import type { Atlas } from "./Atlas";
import { quad } from "./drawText";
import { pictureQuads } from "./pictureQuads";
import type { QuadView } from "./QuadView";

const WHITE = 0xffffffff;

/** Answers false while the picture has not arrived. */
export function drawSprite(view: QuadView, sprite: Sprite, atlas: Atlas): boolean {
  if (!sprite.picture) return true;
  const frame = atlas.get(sprite.picture);
  // A picture that `pictures` doesn't know counts as done, as there is nothing to wait for.
  if (!frame) return !pictures.has(sprite.picture);
  const { node, type } = sprite;
  const { width: toWidth, height: toHeight } = node;
  const left = -node.anchorX * toWidth;
  // The anchor counts from the bottom, but y points down here: anchorY 0 puts the top at
  // -toHeight, anchorY 1 at 0.
  const top = -(1 - node.anchorY) * toHeight;
  const { texture, width, height, trimX, trimY, trimWidth, trimHeight, u0, v0, u1, v1 } = frame;
  const slices = type === "auto" || type === "sliced" ? pictures.slices(sprite.picture) : undefined;
  if (!slices && type !== "tiled" && type !== "filled") {
    const scaleX = toWidth / width;
    const scaleY = toHeight / height;
    // For a picture 100 wide with trimX 10 and trimWidth 80 on a node 200 wide, the quad reaches
    // from left + 20 to left + 180.
    const x = left + trimX * scaleX;
    const y = top + trimY * scaleY;
    const { corners, at } = view.quad(texture, WHITE);
    quad(corners, at, x, y, x + trimWidth * scaleX, y + trimHeight * scaleY, u0, v0, u1, v1);
    return true;
  }
  const { fillKind, fillStart, fillRange } = sprite;
  const shape = { width, height, trimX, trimY, trimWidth, trimHeight, toWidth, toHeight };
  const scaleU = (u1 - u0) / trimWidth;
  const scaleV = (v1 - v0) / trimHeight;
  pictureQuads({ ...shape, slices, type, fillKind, fillStart, fillRange }, (points) => {
    const { corners, at } = view.quad(texture, WHITE);
    for (let i = 0; i < 16; i += 4) {
      corners[at + i] = left + points[i]!;
      corners[at + i + 1] = top + points[i + 1]!;
      corners[at + i + 2] = u0 + (points[i + 2]! - trimX) * scaleU;
      corners[at + i + 3] = v0 + (points[i + 3]! - trimY) * scaleV;
    }
  });
  return true;
}
