import { afterEach, expect, test } from "vitest";
import { library, node, part, type SceneNode, Sprite } from "@/engine";
import { EffectControl } from "@/game/battle/effects/EffectControl";
import { DEPENDENT, openedWith } from "@/testing/screens";
import { startLobby } from "@/testing/startLobby";
import { UIView } from "@/vq/scripts/UIView";

const game = await startLobby();
const keys = library.keys("prefab").filter((key) => key !== "vq/prefab/Root");

afterEach(() => game.node("Canvas/Root/UIRoot").removeAllChildren());

/** The duel mode is not open. */
const CLOSED = ["mulPve"];

test("every screen that code can open is built", () => {
  const { views } = game.vq.ui;
  const paths = Object.values(views).filter((path) => path !== views.viewPath);
  const missing = paths
    .filter((path) => !keys.includes(`res/${path}`))
    .map((path) => path.slice(views.viewPath.length));
  expect(missing.filter((name) => !CLOSED.includes(name))).toEqual([]);
});

/** Pictures that no build has drawn, by the nodes that ask for them. */
function missingPictures(node: SceneNode): string[] {
  const key = node.getComponent(Sprite)?.picture;
  const own = key && !library.find("picture", key) ? [`${node.path}: ${key}`] : [];
  return [...own, ...node.children.flatMap(missingPictures)];
}

test.each(keys)("%s is built and its parts find their nodes", async (key) => {
  const root = (library.find("prefab", key)!() as () => SceneNode)();
  expect(root.name).toBe(key.slice(key.lastIndexOf("/") + 1));
  expect(missingPictures(root)).toEqual([]);
  const view = root.getComponent(UIView);
  if (DEPENDENT.includes(root.name)) return;
  if (view) {
    view.viewName = key.slice(key.indexOf("/") + 1);
    view._data = openedWith[root.name] ?? [];
  }
  const stage = game.node("Canvas/Root/UIRoot");
  // Figures of the battle look for its effects beside their layer.
  const effects = node("effectControl", {}, [part(EffectControl)], [node("effectRoot")]);
  const map = () =>
    node(
      "map",
      {},
      [],
      [
        node("groundEffect"),
        node("wreckEffect"),
        node("flyEffect"),
        effects,
        node("figures", {}, [], [root]),
      ],
    );
  stage.addChild(view ? root : map());
  // Pieces of the battle and of lists only live on once their owner has set them up.
  if (view) await game.run(0.1);
});
