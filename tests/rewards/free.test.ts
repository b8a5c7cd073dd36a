/*
 * Opens the screens that give shards, gold and stamina, and the one that opens a box, and checks
 * prices, limits and waiting times. A fake video pays out the moment it is asked for and notes its
 * placement, so the tests need not wait for it and can count the videos. Each test gets a new
 * game, changes the live user data to the balance it needs, and reads the same object again after
 * the taps.
 */
import { beforeEach, expect, test } from "vitest";
import { Button, Label } from "@/engine";
import type { HeadlessGame } from "@/testing/headless";
import { savedGame } from "@/testing/savedGame";
import { startLobby } from "@/testing/startLobby";

let game: HeadlessGame;
let videos: string[];

beforeEach(async () => {
  videos = [];
  const video = (placement: string, earned: () => void) => {
    videos.push(placement);
    earned();
  };
  game = await startLobby(savedGame(), { video });
});

async function open(view: string, ...data: unknown[]): Promise<void> {
  game.vq.ui.openUI(`prefab/view/${view}`, null, null, ...data);
  await game.run(1);
}

const claim = (view: string) => game.node(`${view}/view/bgFrame/btn/btn_get`);
const label = (view: string) => claim(view).get("lbl_times").need(Label).string;

/** Takes the reward and the pop-up that shows it, and waits for the next chance. */
async function take(view: string): Promise<void> {
  await game.touch(`${view}/view/bgFrame/btn/btn_get`);
  await game.run(1);
  // The pop-up covers the screen, so it must be tapped away before the next claim. It is missing
  // when nothing was paid, as on the fourth try for shards.
  if (game.vq.ui.isShowing(game.vq.ui.views.getReward)) await game.touch({ x: 0, y: -330 });
  await game.run(3);
}

test("shards grow with each video until the day's last one", async () => {
  const user = game.GameManager.userManager.UserData;
  const counts = [user.debris];
  await open("freePowerfulDebris");
  for (let i = 0; i < 4; i++) {
    await take("freePowerfulDebris");
    counts.push(user.debris);
  }
  // Measured from the starting amount: the three videos give 8, 10 and 12 shards, and the fourth
  // try adds nothing and plays no video.
  expect(counts.map((count) => count - counts[0])).toEqual([0, 8, 18, 30, 30]);
  expect(videos).toHaveLength(3);
  expect(label("freePowerfulDebris")).toBe("明天再来");
});

test("after gold the next video has to wait", async () => {
  const user = game.GameManager.userManager.UserData;
  const { coin } = user;
  await open("freeCoin");
  expect(label("freeCoin")).toBe("0/999");
  await game.touch("freeCoin/view/bgFrame/btn/btn_get");
  // Only a moment passes here, so that the countdown is caught while it still shows its first
  // value.
  await game.run(0.1);
  expect(label("freeCoin")).toBe("00:00:02");
  expect(claim("freeCoin").need(Button).interactable).toBe(false);
  await game.run(1);
  await game.touch({ x: 0, y: -330 });
  // Long enough for the countdown to run out, after which the label shows the number of videos
  // again.
  await game.run(4);
  expect(label("freeCoin")).toBe("1/999");
  expect(game.node("freeCoin/view/bgFrame/tip/lbl_count")).toMatchObject({ opacity: 255 });
  expect(user.coin).toBe(coin + 2000);
});

test("stamina costs shells, and without them leads to free ones", async () => {
  const user = game.GameManager.userManager.UserData;
  Object.assign(user, { shell: 99, power: 5 });
  await open("freePower");
  await game.touch("freePower/view/bgFrame/btn/btn_buy");
  // The price is 50 shells for 10 stamina: 99 becomes 49 and 5 becomes 15. The next purchase is
  // one shell short, changes nothing and opens the screen for free shells.
  expect([user.shell, user.power]).toEqual([49, 15]);
  await game.touch("freePower/view/bgFrame/btn/btn_buy");
  await game.run(1);
  expect([user.shell, user.power]).toEqual([49, 15]);
  expect(game.vq.ui.isShowing(game.vq.ui.views.freeShell)).toBe(true);
});

test("a box is paid and opened once", async () => {
  const user = game.GameManager.userManager.UserData;
  const CRYSTAL = 50000003;
  Object.assign(user, { shell: 100, coin: 0, debris: 0, bagData: [[CRYSTAL, 17, 2]] });
  await open("openGameBox", CRYSTAL);
  // Taken before the first tap, because opening the box closes this screen and the second tap must
  // still hit the same place.
  const { x, y } = game.node("openGameBox/view/panel/btn_open").worldPosition;
  await game.touch({ x, y });
  await game.touch({ x, y });
  await game.run(1);
  // Of two boxes one is left, so the second tap has neither used up a box nor added to the 2000
  // coins and 15 shards.
  expect(user).toMatchObject({ shell: 0, coin: 2000, debris: 15, bagData: [[CRYSTAL, 17, 1]] });
  expect(game.vq.ui.isShowing(game.vq.ui.views.rewardView)).toBe(true);
  expect(game.vq.ui.isShowing(game.vq.ui.views.openGameBox)).toBe(false);
});
