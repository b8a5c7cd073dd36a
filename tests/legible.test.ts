/*
 * Opens the game's screens in every language, collects the texts whose letters come out too small,
 * and expects that list to be empty. allScreens and allThings say what to open and with which
 * data, start prepares a logged-in player for whom the events are on, and pages leads through the
 * tabs and pages of one screen. The test reads the screens first with a modest save, then again
 * with everything owned, and ends with a battle. Reading covers labels as well as words that are
 * part of a picture.
 */
import { expect, test, vi } from "vitest";
import { Button, pictures, type SceneNode, Sprite, ToggleGroup } from "@/engine";
import { textMeasure } from "@/engine/draw/textMeasure";
import { addEverything } from "@/game/developer/addItem";
import { unlockMaps } from "@/game/developer/jumpToStage";
import type { GuideName } from "@/game/services/GuideManager";
import type { GuideStep } from "@/game/services/rows/lobbyRows";
import events from "@/testing/events.json";
import { FakeAccounts } from "@/testing/fakeAccount";
import type { HeadlessGame } from "@/testing/headless";
import { openBattle } from "@/testing/openBattle";
import { realLetters } from "@/testing/realLetters";
import { readParameters } from "@/testing/remoteParameters";
import { savedGame } from "@/testing/savedGame";
import { openedWith } from "@/testing/screens";
import { linesOf } from "@/testing/shownLines";
import { startLobby } from "@/testing/startLobby";
import { LanguageManager } from "@/vq/scripts/LanguageManager";
import type { ViewConfig } from "@/vq/scripts/ViewConfig";
import { texts } from "../art/texts.mjs";

/** Height of the smallest letters where the whole screen is 750 high; a phone has half as many pixels. */
const LEAST = 18;
/** What is smaller has yet to spring up. */
const FOLDED = 6;
/** Screens for developers, screens that aren't open yet, and those that only stand within others. */
const LEFT_OUT = ["GMView", "PvpView", "mulPve", "login", "loading", "battle", "gameEnd", "guide"];

/**
 * Each name is also that of a table of steps, which allThings looks up without a check, so a name
 * that has no table would break the test.
 */
const LESSONS: GuideName[] = [
  "guidePlay",
  "guideStartGame",
  "guideAssemble",
  "guideLand",
  "guideOpenSkin",
  "guideOpenSkinBox",
  "guideUseSkin",
  "guideStealth",
  "guideTrunk",
];

/** A screen and what it is opened with. */
type Look = [path: string, ...data: unknown[]];

/**
 * viewPath is the common beginning of the paths and no screen itself, so it is taken out first.
 * What remains of a path after it is the key under which openedWith keeps the data.
 */
function allScreens({ viewPath, ...views }: ViewConfig): Look[] {
  const paths = Object.entries(views).flatMap(([key, path]) => (LEFT_OUT.includes(key) ? [] : [path]));
  return paths.map((path) => [path, ...(openedWith[path.slice(viewPath.length)] ?? [])]);
}

/** Screens once for each pack, tentacle, pet, reward or lesson that they can show. */
function allThings({ vq, GameManager }: HeadlessGame): Look[] {
  const { views } = vq.ui;
  const { giftMgr, shopManager, propManager, petManager, dataManager } = GameManager;
  // Makes one look per row of a table. Without a function of its own the row's id is handed over
  // as it is.
  const each = (path: string, rows: Map<number, unknown>, data: (id: number) => unknown = (id) => id) =>
    [...rows.keys()].map((id): Look => [path, data(id)]);
  const rewards = propManager.getAllPropData().map(({ id, type }) => ({ id, type, count: 20 }));
  const boxes = rewards.filter(({ id }) => propManager.getBoxIndex(id) >= 0);
  const steps = LESSONS.flatMap((name): GuideStep[] => [...dataManager.getConf(name)!.values()]);
  // Spread after the step, so these values win: the lesson shows its message but has no button to
  // point at, no command to send and no delay.
  const still = { btnId: null, sendCmd: null, finishCmd: null, delayTime: 0 };
  // Rewards are shown five at a time: of 12 rewards, the indexes 0, 5 and 10 start a screen and
  // the last one holds two. Steps without a message have nothing to read and are passed over.
  return [
    ...each(views.giftView, giftMgr.giftConf),
    ...each(views.unLockClaw, shopManager.clawConf),
    ...each(views.superPet, petManager.petConf, (petId) => ({ petId })),
    ...boxes.map(({ id }): Look => [views.openGameBox, id]),
    ...rewards.flatMap((_, i): Look[] => (i % 5 ? [] : [[views.rewardView, rewards.slice(i, i + 5)]])),
    ...steps.flatMap((step): Look[] => (step.msg ? [[views.guide, { ...step, ...still }, () => {}]] : [])),
  ];
}

/** Words that are a picture. */
function drawnWords(node: SceneNode): { text: string; fontSize: number }[] {
  // The key of the picture gives language and name; a node without a sprite, or with any other
  // picture, ends with no name and so with no words.
  const key = node.getComponent(Sprite)?.picture ?? "";
  const [, language, name] = /^languages\/texture\/(\w+)\/(\w+)$/.exec(key) ?? [];
  const words = name && texts[`words-${language}`]![`languages/texture/${language}`]![name];
  if (!words) return [];
  // c and d are the matrix's second axis, whose length is the vertical scale. A picture 100 high
  // on a node of height 50 at scale 1 halves its letters, so 40 counts as 20.
  const [, , c, d] = node.worldMatrix();
  const scale = (Math.hypot(c, d) * node.height) / pictures.size(key).height;
  return [{ text: words.text, fontSize: words.size * scale }];
}

/** A logged-in player while all events are open. */
async function start(): Promise<HeadlessGame> {
  const game = await startLobby(savedGame({ UserData: { coin: 88_888 } }));
  const service = new FakeAccounts();
  const parameters = readParameters(JSON.stringify(events), new Date(game.engine.now()));
  // Each parameter is stored twice, plain and with the version at its end, so it is found under
  // either name.
  for (const [key, value] of Object.entries(parameters))
    service.parameters[key] = service.parameters[`${key}_${game.vq.sys.VERSIONC}`] = value;
  service.sendMail("Anna", { title: "Supplies", rewards: [{ type: 2, id: 2, count: 200 }] });
  service.rank("Bert", 4, 900, { clawsID: "1001,1002,1003", fight: 900 });
  service.rank("Bert", 5, 14, { clawsID: "1001", curCustomLevel: 2, curLittleLevel: 4, passTime: 65_000 });
  // Mail and ranks are in place before the login. The game runs on while the login is awaited.
  await Promise.all([service.enter("Anna"), game.run(0.5)]);
  game.GameManager.confMgr.Init();
  await game.run(0.5);
  return game;
}

/** Turns every page of an open screen. */
function* pages({ vq, GameManager }: HeadlessGame, path: string): Generator<SceneNode> {
  const screen = vq.ui.uiList[path]?.node;
  // Some close at once when they have nothing to say.
  if (!screen) return;
  yield screen;
  const { assemble, modelClothes, selectLanguage } = vq.ui.views;
  // Its toggles stay untouched, because pressing them could undo the language that readAll has
  // set.
  if (path === selectLanguage) return;
  for (const { toggles } of screen.getComponentsInChildren(ToggleGroup)) {
    for (const toggle of toggles) {
      // The checked tab was already yielded with the screen itself, and a hidden one can't be
      // pressed by a player.
      if (toggle.isChecked || !toggle.node.activeInHierarchy) continue;
      toggle.click();
      yield screen;
    }
  }
  if (path === modelClothes) {
    for (const id of GameManager.craftGuideMgr.CradGuideConf.keys()) {
      vq.event.trigger(vq.event.events.modelClothShopInfo, id);
      yield screen;
    }
  }
  // Its last tab is the bag.
  const next = path === assemble && screen.get("view/shop/pageBtn/btn_next");
  // Starts at 1 because the first page has been seen: three pages need two clicks. On other
  // screens next is false and the loop doesn't run.
  for (let page = 1; next && page < GameManager.shopManager.curShopPageCount; page++) {
    next.need(Button).click();
    yield screen;
  }
}

test("no text is too small to read, on any screen, in any language", async () => {
  // Replaced before the game starts, so that every line is measured with the same letters.
  vi.spyOn(textMeasure, "line").mockImplementation(realLetters());
  const game = await start();
  const { ui } = game.vq;
  const { instance } = LanguageManager;
  // A set, because the same text turns up on several pages and in both rounds.
  const small = new Set<string>();
  const read = async (screen: SceneNode, steps = 4) => {
    for (let i = 0; i < steps; i++) await game.step(0.1);
    // What is hidden now shows in another state.
    screen.walk((node) => {
      const path = node.path.slice("/Canvas/Root/UIRoot/".length);
      for (const { text, fontSize } of [...linesOf(node), ...drawnWords(node)]) {
        // The 0.05 forgives rounding: 17.96 passes, 17.9 is listed.
        if (fontSize < FOLDED || fontSize > LEAST - 0.05) continue;
        small.add(`${instance.language}, ${fontSize.toFixed(1)}: "${text}" in ${path}`);
      }
    });
  };
  const readAll = async (looks: Look[]) => {
    for (const language of instance.languageList) {
      for (const [path, ...data] of looks) {
        // Set anew before each opening, so that a screen is built in the language under test
        // whatever the one before it did.
        instance.setLanguage(language);
        ui.openUI(path, null, null, ...data);
        for (let i = 0; i < 8; i++) await game.step(0.1);
        for (const page of pages(game, path)) await read(page);
        // Goes over a copy, since closing changes the list. It also closes whatever the screen has
        // opened on top of itself.
        for (const { viewName } of [...ui.viewList]) ui.closeUI(viewName);
      }
    }
  };
  await readAll([...allScreens(ui.views), ...allThings(game)]);
  // The second round shows the states that appear once things are owned and maps are open.
  addEverything();
  unlockMaps();
  await readAll(allScreens(ui.views));

  // The battle is left out of the list of screens and is read here, switching languages while it
  // runs.
  await openBattle(game, 10103);
  for (const language of instance.languageList) {
    instance.setLanguage(language);
    await read(game.node("battle"), 10);
  }
  // Compares the texts themselves, so that a failure names each one with its size and place.
  expect([...small]).toEqual([]);
});
