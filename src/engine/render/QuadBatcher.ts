import {
  type BatchableMeshElement,
  Batcher,
  type BatcherOptions,
  BatchGeometry,
  colorBitGl,
  compileHighShaderGlProgram,
  ExtensionType,
  extensions,
  generateTextureBatchBitGl,
  getBatchSamplersUniformGroup,
  roundPixelsBitGl,
  Shader,
  UniformGroup,
} from "pixi.js";
import type { QuadRun } from "./QuadRun";

/** Looks of a quad, as bits beside its texture's number; the lowest bit belongs to the shared shader parts. */
export const Look = { grey: 2, hidden: 4, frozen: 8, struck: 16 } as const;

/** Cards offer 32 and more, but the shader compares with each of them: few pages make it quick to build and to run. */
const MOST_PAGES = 16;

/** Seconds, for looks that move. */
export const lookTime = new UniformGroup({ uLookTime: { value: 0, type: "f32" } });

const lookBit = {
  name: "look",
  vertex: {
    header: "out float vLook;",
    main: "vLook = aTextureIdAndRound.x;",
  },
  fragment: {
    // PixiJS links programs of the older language twice.
    header: "#version 300 es\n in float vLook; uniform float uLookTime;",
    end: `
      if (vLook > 0.5) {
        float grey = dot(finalColor.rgb, vec3(0.3, 0.59, 0.11));
        if (vLook > 15.5) {
          finalColor.rgb = mix(finalColor.rgb, vec3(1.0, 0.32, 0.25) * finalColor.a, 0.42);
        } else if (vLook > 7.5) {
          vec3 ice = mix(vec3(0.0, 0.3, 0.75), vec3(0.95, 1.0, 1.0), grey / max(finalColor.a, 0.01)) * finalColor.a;
          finalColor.rgb = mix(finalColor.rgb, ice, 0.72);
        } else if (vLook > 3.5) {
          float band = sin((gl_FragCoord.x + gl_FragCoord.y) * 0.03 - uLookTime * 3.0);
          finalColor = mix(finalColor, vec4(0.75, 0.95, 1.0, 1.0) * finalColor.a, 0.5) * (0.13 + 0.12 * smoothstep(0.6, 1.0, band));
        } else {
          finalColor.rgb = vec3(grey * 0.92);
        }
      }`,
  },
};

let shader: Shader | null = null;

function quadShader(maxTextures: number): Shader {
  shader ??= new Shader({
    glProgram: compileHighShaderGlProgram({
      name: "quads",
      bits: [colorBitGl, generateTextureBatchBitGl(maxTextures), roundPixelsBitGl, lookBit],
    }),
    resources: { batchSamplers: getBatchSamplersUniformGroup(maxTextures), looks: lookTime },
  });
  return shader;
}

/** x * y / 255 for two channels of colours */
const times = (x: number, y: number) => ((x & 255) * (y & 255) * 257 + 32768) >> 16;

/** Writes runs of quads into the vertex buffer: position, place on the page, colour, page number and look. */
class QuadBatcher extends Batcher {
  static extension = { type: [ExtensionType.Batcher], name: "quads" } as const;
  name = "quads";
  vertexSize = 6;
  geometry = new BatchGeometry();
  shader: Shader;

  constructor(options: BatcherOptions) {
    const maxTextures = Math.min(options.maxTextures!, MOST_PAGES);
    super({ ...options, maxTextures });
    this.shader = quadShader(maxTextures);
  }

  override packAttributes(
    element: BatchableMeshElement,
    floats: Float32Array,
    ints: Uint32Array,
    start: number,
    page: number,
  ): void {
    const { view, corners, colors, count, room } = element as unknown as QuadRun;
    const { a, b, c, d, tx, ty } = view.groupTransform;
    const alpha = view.groupAlpha;
    const tint = view.tintColor;
    const pageAndLook = (page << 16) | view.look;
    let at = start;
    let from = 0;
    for (let quad = 0; quad < count; quad++) {
      let color = colors[quad]!;
      if (tint !== 0xffffff) {
        color =
          (color & 0xff000000) |
          (times(color >> 16, tint) << 16) |
          (times(color >> 8, tint >> 8) << 8) |
          times(color, tint >> 16);
      }
      if (alpha < 1) color = (color & 0xffffff) | (((color >>> 24) * alpha) << 24);
      for (let corner = 0; corner < 4; corner++) {
        const x = corners[from]!;
        const y = corners[from + 1]!;
        floats[at] = a * x + c * y + tx;
        floats[at + 1] = b * x + d * y + ty;
        floats[at + 2] = corners[from + 2]!;
        floats[at + 3] = corners[from + 3]!;
        ints[at + 4] = color;
        ints[at + 5] = pageAndLook;
        at += 6;
        from += 4;
      }
    }
    // Room that is not needed now holds quads without an area.
    floats.fill(0, at, start + room * 24);
  }

  /** Everything comes as runs. */
  override packQuadAttributes(): void {}

  override packIndex(
    element: BatchableMeshElement,
    indices: Uint16Array | Uint32Array,
    start: number,
    first: number,
  ): void {
    const { room } = element as unknown as QuadRun;
    let at = start;
    for (let quad = 0; quad < room; quad++) {
      const corner = first + quad * 4;
      indices[at++] = corner;
      indices[at++] = corner + 1;
      indices[at++] = corner + 2;
      indices[at++] = corner;
      indices[at++] = corner + 2;
      indices[at++] = corner + 3;
    }
  }
}

extensions.add(QuadBatcher);
