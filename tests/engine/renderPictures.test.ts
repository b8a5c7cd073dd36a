/*
 * Checks pictureQuads by geometry. Each case overrides a 100 by 50 picture drawn into a 200 by 50
 * node, and measure folds the emitted corners into one area and one bounding box. The results
 * therefore hold however many quads a fill is cut into.
 */
import { expect, test } from "vitest";
import { type PictureShape, pictureQuads } from "@/engine/render/pictureQuads";

const plain: PictureShape = {
  width: 100,
  height: 50,
  trimX: 0,
  trimY: 0,
  trimWidth: 100,
  trimHeight: 50,
  toWidth: 200,
  toHeight: 50,
  type: "simple",
  fillKind: "horizontal",
  fillStart: 0,
  fillRange: 1,
};

/** The area that the quads cover, and the box around them. */
function measure(shape: Partial<PictureShape>) {
  let area = 0;
  const xs: number[] = [];
  const ys: number[] = [];
  pictureQuads({ ...plain, ...shape }, (p) => {
    for (let i = 0; i < 16; i += 4) {
      const next = (i + 4) % 16;
      // Shoelace sum over four corners at a stride of four, x first and then y; at i = 12 next
      // wraps to 0. The area keeps its sign, so a quad wound the other way would be subtracted.
      area += (p[i]! * p[next + 1]! - p[next]! * p[i + 1]!) / 2;
      xs.push(p[i]!);
      ys.push(p[i + 1]!);
    }
  });
  return [area, Math.min(...xs), Math.min(...ys), Math.max(...xs), Math.max(...ys)].map(Math.round);
}

// Expected is area, left, top, right, bottom. With trimX 10 and trimWidth 80 the scale of 2 gives
// x from 20 to 180, so 160 * 50 = 8000.
test.each<[string, Partial<PictureShape>, number[]]>([
  ["stretched", {}, [10000, 0, 0, 200, 50]],
  ["without its empty edge", { trimX: 10, trimWidth: 80 }, [8000, 20, 0, 180, 50]],
  ["in nine slices", { type: "sliced", slices: [10, 20, 10, 20] }, [10000, 0, 0, 200, 50]],
  [
    "in slices larger than the node",
    { type: "sliced", slices: [0, 40, 0, 40], toWidth: 40 },
    [2000, 0, 0, 40, 50],
  ],
  ["repeated", { type: "tiled", toWidth: 250 }, [12500, 0, 0, 250, 50]],
  ["filled from the left", { type: "filled", fillRange: 0.25 }, [2500, 0, 0, 50, 50]],
  ["filled from below", { type: "filled", fillKind: "vertical", fillRange: 0.4 }, [4000, 0, 30, 200, 50]],
  ["a quarter of the cake", { type: "filled", fillKind: "radial", fillRange: 0.25 }, [2500, 100, 0, 200, 25]],
  [
    "a quarter the other way",
    { type: "filled", fillKind: "radial", fillRange: -0.25 },
    [2500, 0, 0, 100, 25],
  ],
  ["three quarters", { type: "filled", fillKind: "radial", fillRange: 0.75 }, [7500, 0, 0, 200, 50]],
])("a picture %s", (_, shape, expected) => {
  expect(measure(shape)).toEqual(expected);
});
