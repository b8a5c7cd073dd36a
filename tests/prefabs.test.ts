import { afterEach, expect, test } from "vitest";
import { library, node, part, type SceneNode } from "@/engine";
import { EffectControl } from "@/game/battle/effects/EffectControl";
import { GameManager } from "@/game/services/GameManager";
import { startGame } from "@/testing/headless";
import { savedGame } from "@/testing/savedGame";
import { UIView } from "@/vq/scripts/UIView";

/** Screens that can't stand alone: their data come from the battle that opens them. */
const WITH_DATA = ["battle", "gameResult", "gameEnd", "guide", "loading"];

const game = await startGame({ screens: false, storage: savedGame() });
const { resManager, loadManager } = GameManager;
await Promise.all([
  resManager.rolePools.LoadPoolConf("res"),
  resManager.effectPool.LoadPoolConf("res"),
  resManager.uiPool.LoadPoolConf("res"),
  loadManager.loadBundle().then(() => resManager.mapPools.LoadPoolConf("gameRes")),
  game.run(1),
]);
const keys = library.keys("prefab").filter((key) => key !== "vq/prefab/Root");

afterEach(() => game.node("Canvas/Root/UIRoot").removeAllChildren());

test.each(keys)("%s is built and its parts find their nodes", async (key) => {
  const root = (library.find("prefab", key)!() as () => SceneNode)();
  expect(root.name).toBe(key.slice(key.lastIndexOf("/") + 1));
  const view = root.getComponent(UIView);
  if (WITH_DATA.includes(root.name)) return;
  if (view) view.viewName = key.slice(key.indexOf("/") + 1);
  const stage = game.node("Canvas/Root/UIRoot");
  // Figures of the battle look for its effects beside their layer.
  const effects = node("effectControl", {}, [part(EffectControl)], [node("effectRoot")]);
  const map = () =>
    node("map", {}, [], [node("groundEffect"), node("flyEffect"), effects, node("figures", {}, [], [root])]);
  stage.addChild(view ? root : map());
  // Pieces of the battle and of lists only live on once their owner has set them up.
  if (view) await game.run(0.1);
});
