import { ExtensionType, extensions, type InstructionSet, type Renderer, type RenderPipe } from "pixi.js";
import type { QuadView } from "./QuadView";

/** Brings the quads of views into the batch. */
class QuadPipe implements RenderPipe<QuadView> {
  static extension = { type: [ExtensionType.WebGLPipes], name: "quads" } as const;

  constructor(private renderer: Renderer) {}

  addRenderable(view: QuadView, instructions: InstructionSet): void {
    const { batch } = this.renderer.renderPipes;
    for (let i = 0; i < view.used; i++) batch.addToBatch(view.runs[i]!, instructions);
  }

  updateRenderable(view: QuadView): void {
    for (let i = 0; i < view.used; i++) {
      const run = view.runs[i]!;
      run._batcher.updateElement(run);
    }
  }

  /** A changed order of pages sets the whole group anew, so there is nothing to check here. */
  validateRenderable(): boolean {
    return false;
  }

  destroy(): void {}
}

extensions.add(QuadPipe);
