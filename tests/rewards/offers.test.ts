/*
 * Tests three offers that a video improves: the piggy bank, gold for time away, and the super
 * start. `start` builds a game from a save and collects the end of each video in `videos`, so a
 * test decides when, and after what else, a video ends. Plain claim and video share one amount:
 * taken together they pay as much as the video alone. `reload` carries the saved state into a new
 * game to show that a payment can't be had twice.
 */
import { beforeEach, describe, expect, test, vi } from "vitest";
import { Button, Label } from "@/engine";
import type { HeadlessGame } from "@/testing/headless";
import { savedGame } from "@/testing/savedGame";
import { startLobby } from "@/testing/startLobby";

const NOON = Date.parse("2026-03-02T12:00:00");
const MINUTE = 60_000;
let game: HeadlessGame;
/** Videos that run; each ends when it is called. */
let videos: (() => void)[];

/**
 * Each start empties the list, so `videos[0]` is the first video since the last start. Helpers
 * read `game` when they are called and therefore follow a reload.
 */
async function start(storage: Record<string, string>): Promise<void> {
  videos = [];
  const video = (_placement: string, earned: () => void) => videos.push(earned);
  game = await startLobby(storage, { video, now: NOON });
}

const coins = () => game.GameManager.userManager.UserData.coin;
const text = (path: string) => game.node(path).need(Label).string;
const isOpen = (view: "piggyBank" | "offline" | "superStart" | "getReward") =>
  game.vq.ui.isShowing(game.vq.ui.views[view]);

/** The page is closed and opened again. */
async function reload(): Promise<void> {
  // Hiding the page comes before the copy, so that what is saved on leaving is part of it.
  game.engine.events.emit("hide");
  await start(game.storage.copy());
}

describe("the piggy bank", () => {
  const plain = "piggyBank/view/btnNode/btn_exchange";
  const fiveTimes = "piggyBank/view/btnNode/btn_fiveTimes";

  // In these tests 30 used power is worth 300 gold, and exchangeGold is what today's quota of 2500
  // has already given.
  async function open(usePower: number, exchangeGold = 0): Promise<void> {
    await start(savedGame({ UserDaily: { lastDate: NOON, usePower, exchangeGold } }));
    game.vq.ui.openUI(game.vq.ui.views.piggyBank);
    await game.run(1.2);
  }

  test("pays once, and says what is left for today", async () => {
    await open(30);
    expect(text("piggyBank/view/bank/sum/lbl_curGold")).toBe("300金币");
    expect(text("piggyBank/view/bank/lbl_remainder")).toBe("今日剩余领取额度:2500/2500");
    const before = coins();
    await game.touch(plain);
    // The second touch finds the bank empty. It must not pay another 300.
    await game.touch(plain);
    expect(coins() - before).toBe(300);
    await game.run(1);
    expect(isOpen("getReward")).toBe(true);
    expect(text("piggyBank/view/bank/lbl_remainder")).toBe("今日剩余领取额度:2200/2500");
    expect(game.node(plain).need(Button).interactable).toBe(false);
  });

  test("pays five times as much for a video, up to the day's quota, and once", async () => {
    await open(100, 2000);
    const before = coins();
    await game.touch(fiveTimes);
    await game.touch(fiveTimes);
    for (const end of videos) end();
    // The 2000 already taken leave 500 of the quota, and this cap decides, not five times the
    // bank's content. Every video that was started is ended, so a second one would show in the
    // sum.
    expect(coins() - before).toBe(500);
    expect(game.node("piggyBank/view/btnNode").active).toBe(false);
    expect(game.node("piggyBank/view/lbl_tips").active).toBe(true);
    await reload();
    expect([coins() - before, game.GameManager.userManager.usePower]).toEqual([500, 0]);
  });

  test("pays no more for a late video, if it was emptied before, than for one in time", async () => {
    await open(30);
    const before = coins();
    await game.touch(fiveTimes);
    await game.touch(plain);
    videos[0]();
    // The plain claim has paid 300, so the late video adds 1200: together five times 300.
    expect(coins() - before).toBe(1500);
  });

  test("keeps its promise when midnight comes during the video", async () => {
    await open(30);
    const before = coins();
    await game.touch(fiveTimes);
    // Thirteen hours after noon it is 1:00 on the next day. The used power is reset by then, so
    // the 1500 must come from what the bank held when the video began.
    game.sleep(13 * 60 * MINUTE);
    await game.run(3.2);
    expect(game.GameManager.userManager.usePower).toBe(0);
    videos[0]();
    expect(coins() - before).toBe(1500);
  });
});

describe("gold for a player who was away", () => {
  const plain = "offline/view/btnNode/btn_single";
  const double = "offline/view/btnNode/btn_double";

  /** What happens when the save has been synchronised. */
  async function synchronise(): Promise<void> {
    const { userManager, ws } = game.GameManager;
    ws.wsconf.showOffline = true;
    // Moved to now before the event, as if the player had just been seen. The offer still has to
    // rest on the time that was loaded with the save.
    userManager.lastOnlineTime = game.engine.now();
    game.vq.event.trigger(game.vq.event.events.UPLOAD_DATA_FINIFH);
    await game.run(1.2);
  }

  async function comeBack(minutes: number, offlineTimes = 0): Promise<void> {
    const UserWelfare = { lastOnlineTime: NOON - minutes * MINUTE };
    await start(savedGame({ UserWelfare, UserDaily: { lastDate: NOON, offlineTimes } }));
    await synchronise();
  }

  // 29 minutes are too short and 45 are enough, but two gifts on the same day use up the offer.
  test.each([
    [29, 0, false],
    [45, 0, true],
    [45, 2, false],
  ])("after %i minutes and %i gifts today: %s", async (minutes, times, opens) => {
    await comeBack(minutes, times);
    expect(isOpen("offline")).toBe(opens);
  });

  test("the plain claim closes the offer, and a late video pays what is left of it", async () => {
    await comeBack(45);
    const before = coins();
    await game.touch(double);
    // The position is noted beforehand because the first touch may close the view; the second then
    // lands where the button was.
    const { x, y } = game.node(plain).worldPosition;
    await game.touch({ x, y });
    await game.touch({ x, y });
    videos[0]();
    // A video alone brings 1000, five times the plain 200. Here the claim pays 200 and the late
    // video the other 800, and both count as a single gift for the day.
    expect(coins() - before).toBe(1000);
    await game.run(2);
    expect([isOpen("offline"), isOpen("getReward")]).toEqual([false, true]);
    expect(game.GameManager.userManager.offlineTimes).toBe(1);
  });

  test("a video brings five times as much, which a reload leaves as it is", async () => {
    await comeBack(45);
    expect(text(`${double}/txt`)).toBe("五倍领取");
    const before = coins();
    await game.touch(double);
    videos[0]();
    await reload();
    // The same event that made the offer is sent again after the reload. It must not open a second
    // time for an absence that has been paid.
    await synchronise();
    expect([coins() - before, isOpen("offline")]).toEqual([1000, false]);
  });
});

describe("the super start", () => {
  const STAGE = 10102;
  const COBRA = 1008;
  const buttons = "superStart/view/bgFrame/btn";
  const goOn = vi.fn();
  const claws = () => game.GameManager.userManager.UserData.clawsID;

  async function open(clawsID: number[]): Promise<void> {
    await start(savedGame({ UserData: { clawsID } }));
    const { customManager } = game.GameManager;
    // Replaced so that the offer is open for the stage whatever the player's progress; the
    // configuration is still the game's own.
    customManager.isCanUserSuperStart = (stage) => ({
      conf: customManager.superStartConf.get(stage) ?? null,
      isUseSuper: true,
    });
    game.vq.ui.openUI(game.vq.ui.views.superStart, undefined, null, STAGE, goOn);
    await game.run(1.5);
  }

  // Vitest runs a function returned from beforeEach as cleanup, and mockClear returns the mock,
  // which is callable. `void` keeps it from being called.
  beforeEach(() => void goOn.mockClear());

  test("a video changes the weakest tentacle for good, once, and leads into the stage", async () => {
    await open([1001, 1001]);
    expect(text("superStart/view/bgFrame/new/bg_militaryCap/lbl_militaryCap")).toBe("+400");
    await game.touch(`${buttons}/btn_superStart`);
    videos[0]();
    // One of two equal tentacles is exchanged, the first, and the other stays.
    expect(claws()).toEqual([COBRA, 1001]);
    await game.run(2);
    expect([goOn.mock.calls.length, isOpen("superStart")]).toEqual([1, false]);
    await reload();
    expect(claws()).toEqual([COBRA, 1001]);
    // The stage is noted in the save, together with the new tentacle.
    expect(game.GameManager.userManager.UserWelfare.superStartGet).toEqual([STAGE]);
  });

  // Declining and closing have the same effect: the way into the stage is called once and no
  // tentacle changes.
  test.each([`${buttons}/btn_directStart`, "superStart/view/btn_close"])(
    "%s goes on as the player is",
    async (button) => {
      await open([1001, 1001]);
      await game.touch(button);
      await game.run(1);
      expect([goOn.mock.calls.length, claws()]).toEqual([1, [1001, 1001]]);
    },
  );

  test("nothing is offered to a player whose tentacles are all as good", async () => {
    await open([COBRA, COBRA]);
    expect(game.node(`${buttons}/btn_superStart`).active).toBe(false);
    expect(game.node("superStart/view/bgFrame/new").active).toBe(false);
  });
});
