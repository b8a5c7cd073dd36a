import { DOMAdapter, getMaxFragmentPrecision } from "pixi.js";

/**
 * PixiJS would open a second WebGL context just to ask how precisely shaders count, which takes up to a third
 * of a second. WebGL 2 always has the high precision, so this answers in the place of that context.
 */
export function skipTestContext(): void {
  const adapter = DOMAdapter.get();
  const context = { isContextLost: () => true, getShaderPrecisionFormat: () => ({ precision: 23 }) };
  const createCanvas = () => ({ getContext: () => context }) as unknown as HTMLCanvasElement;
  DOMAdapter.set({ ...adapter, createCanvas });
  getMaxFragmentPrecision();
  DOMAdapter.set(adapter);
}
