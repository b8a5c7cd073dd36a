import { expect, test } from "vitest";
import { savedGame } from "@/testing/savedGame";
import { startLobby } from "./startLobby";

const view = "modelClothes/view";

test("opens", async () => {
  const game = await startLobby(savedGame({ UserData: { coin: 1000 } }));
  await game.show(game.vq.ui.views.modelClothes, { pageName: game.vq.ui.views.home });
  const rows = game.node(`${view}/modelShop/modelShopScrollView/view/content`).children;
  expect(rows.map((row) => row.get("content").children.length)).toEqual([3, 3, 3]);
});
