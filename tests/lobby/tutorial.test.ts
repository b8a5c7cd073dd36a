/*
 * Plays the lessons in a headless game by letting followHand obey the guide until a given
 * condition holds. Before each test a player without a save is brought into the first battle, and
 * some tests then replace that game with one of their own. Progress is read from guideManager and
 * from the views that are showing, so a lesson that gets stuck shows up as a condition that is
 * never met.
 */
import { beforeEach, expect, test } from "vitest";
import type { BattleView } from "@/game/battle/BattleView";
import { ECSEvents } from "@/game/battle/ecs";
import { localPlayer } from "@/game/battle/localPlayer";
import { Hurt } from "@/game/battle/objects";
import { GameManager } from "@/game/services/GameManager";
import { type HeadlessGame, startGame } from "@/testing/headless";
import { savedGame } from "@/testing/savedGame";
import { vq } from "@/vq/scripts/vq";
import { followHand } from "./followHand";

let game: HeadlessGame;

const isTaught = () => GameManager.guideManager.isFinish("guidePlay");
const isShowing = (key: "battle" | "gameResult" | "assemble" | "login" | "home") =>
  vq.ui.isShowing(vq.ui.views[key]);
/**
 * Looks at the entry before guidIndex, so it holds once the index has moved past the step with
 * this id. At index 0 there is no such entry, and the optional access makes the answer false.
 */
const atStep = (id: number) => () =>
  GameManager.guideManager.curGuide[GameManager.guideManager.guidIndex - 1]?.id === id;

test.each([0, 60, 250, 5000])("the workshop's lesson taken up with %i gold ends", async (coin) => {
  game = await startGame({ storage: savedGame({ UserData: { coin } }) });
  await game.until(() => isShowing("home"), 60);
  // Marked as not done before the workshop opens, so that its lesson has a reason to begin.
  GameManager.userManager.UserData.guides.guideAssemble = false;
  vq.ui.openUI(vq.ui.views.assemble);
  await followHand(game, () => vq.ui.isShowing(vq.ui.views.selectLevel), 60);
});

/** A new player comes straight into the first battle. */
beforeEach(async () => {
  game = await startGame();
  await game.until(() => isShowing("battle"), 60);
});

test("the hand leads a new player through the first battle and the workshop into the first stage", async () => {
  expect(isShowing("home")).toBe(false);
  await game.until(() => !isShowing("login"));
  await followHand(game, isTaught, 90);
  await game.until(() => isShowing("assemble"));
  await game.until(() => !isShowing("battle") && !isShowing("gameResult"));
  expect(GameManager.userManager.UserData.coin).toBeGreaterThanOrEqual(350);
  await followHand(game, () => vq.ui.isShowing(vq.ui.views.selectLevel), 60);
  await followHand(game, () => isShowing("battle"), 60);
  expect(GameManager.guideManager.isFinish("guideStartGame")).toBe(true);
  expect(vq.ui.isShowing(vq.ui.views.guide)).toBe(false);
});

test("a lost first battle leads on as well", async () => {
  await followHand(game, atStep(8), 60);
  const battle = vq.ui.uiList[vq.ui.views.battle] as BattleView;
  // Reports the player's death directly, so the test doesn't depend on enemies winning in time.
  battle.triggerEcsEvent(ECSEvents.RENDER_DIE_PLAYER, localPlayer(battle.ecs)!, new Hurt("", 1));
  await followHand(game, isTaught, 30);
  await game.until(() => isShowing("assemble"));
});

test.each([
  { deaths: 1, before: 4, after: 5 },
  { deaths: 6, before: 13, after: 18 },
])(
  "enemies that fall before step $before waits for them don't stop the lesson",
  async ({ deaths, before, after }) => {
    const { guideManager } = GameManager;
    // Reads the entry at guidIndex itself, one further than atStep does, and so stops while this
    // step is still to come.
    await followHand(game, () => guideManager.curGuide[guideManager.guidIndex]?.id === before, 60);
    // The deaths are announced too early, for instance six of them ahead of step 13. The lesson
    // must still get to step 18 instead of waiting for kills that are already over.
    for (let i = 0; i < deaths; i++) vq.event.trigger(vq.event.events.Die_Monster);
    await followHand(game, atStep(after), 20);
  },
);

test("advertisements leave the way on free during the lessons", async () => {
  // Takes the place of the game from beforeEach, because the host has to be chosen at the start.
  game = await startGame({ host: "vivo" });
  await game.until(() => isShowing("battle"), 60);
  await followHand(game, () => isTaught() && isShowing("assemble"), 90);
});
