/*
 * Two requests for one asset overlap: the first holder lets go while the second still waits. The
 * second must get a valid asset, and once that is given back too, the engine must have dropped it.
 */
import { expect, test } from "vitest";
import { startLobby } from "@/testing/startLobby";

test("an asset that its last holder gives back still reaches the next one who asked for it", async () => {
  const { engine, vq, run } = await startLobby();
  const path = "skeleton/octohead/octohead";
  const held = await new Promise<Parameters<typeof vq.assetManager.DecCache>[0]>((resolve) => {
    vq.assetManager.Load(path, "skeleton", (_, asset) => resolve(asset!));
    void run(0.1);
  });
  let isWhole = false;
  vq.assetManager.Load(path, "skeleton", (_, asset) => {
    isWhole = asset!.isValid;
    vq.assetManager.DecCache(asset!);
  });
  // No frame has run since the second Load.
  vq.assetManager.DecCache(held);
  engine.assets.endFrame();
  await run(0.1);
  expect(isWhole).toBe(true);
  expect(engine.assets.get("res", path, "skeleton"), "nobody holds it now").toBeNull();
});
