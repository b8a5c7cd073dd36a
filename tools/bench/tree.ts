/*
 * Times the scene tree in script alone, with nothing drawn. One engine gets a large, partly moving
 * tree, whose steps are timed first; layouts are then built and destroyed in that same scene. Each
 * round ends by taking the recorded changes, since no renderer is there to do it.
 */
import { createEngine, node, part, Sprite, tween } from "@/engine";
import { nowhere } from "@/testing/nowhere";

const middle = (times: number[]) => times.sort((a, b) => a - b)[times.length >> 1]!;

function time(count: number, run: () => void): number {
  const times: number[] = [];
  for (let i = 0; i < count; i++) {
    const start = performance.now();
    run();
    times.push(performance.now() - start);
  }
  return middle(times);
}

/** Milliseconds of a step with many nodes of which some move, and of building a layout of 100 nodes. */
export async function measureTree(): Promise<{ step: number; build: number }> {
  const { changes } = await import("@/engine/core/changes");
  const engine = createEngine(nowhere(() => 0));
  const sprite = (i: number) => node(`n${i}`, { x: i }, [part(Sprite)]);
  const groups = Array.from({ length: 20 }, (_, i) =>
    node(
      `g${i}`,
      {},
      [],
      Array.from({ length: 99 }, (_, j) => sprite(j)),
    ),
  );
  engine.scene.addChild(node("all", {}, [], groups));
  // 15 sprites in each of 20 groups make 300 moving ones, among 20 × 99 sprites and their 20
  // groups, 2000 nodes in all.
  for (const group of groups)
    for (const one of group.children.slice(0, 15)) tween(one).by(1, { x: 10, angle: 5 }).forever().start();
  const step = time(1000, () => {
    engine.step(1 / 60);
    changes.take();
  });
  const build = time(500, () => {
    const layout = node(
      "layout",
      {},
      [],
      Array.from({ length: 99 }, (_, i) => sprite(i)),
    );
    engine.scene.addChild(layout);
    // Destroying the layout within the round keeps the scene the same size for the next.
    layout.destroy();
    changes.take();
  });
  return { step, build };
}
