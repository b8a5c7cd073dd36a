/*
 * Checks how pets are earned, bought, kept and shown, by touching the pet screen of a headless
 * lobby or by calling the reward functions directly. Videos are replaced with callbacks the test
 * holds, so it controls when one pays. petIsOwn gives -1 for a pet that isn't owned and 0 for the
 * owned ones here, so it can't be read as a boolean. The global vq and GameManager belong to the
 * lobby started last, which is why each test starts its own before using them.
 */
import { expect, test } from "vitest";
import { Label } from "@/engine";
import { PetProperty } from "@/game/collections/pets/PetProperty";
import { PetSkillShow } from "@/game/collections/pets/PetSkillShow";
import { PropertyType } from "@/game/collections/pets/petProperties";
import { deliver } from "@/game/rewards/gifts/buyPack";
import { grantRewardList } from "@/game/rewards/items/grantRewardList";
import { GameManager } from "@/game/services/GameManager";
import { PROPTYPE } from "@/game/services/gameData";
import { savedGame } from "@/testing/savedGame";
import { startLobby } from "@/testing/startLobby";
import { WHITE } from "@/ui";
import { vq } from "@/vq/scripts/vq";

/** Costs gold. */
const PUFFER = 10000002;
const STARFISH = 10000004;
const NAUTILUS = 10000005;
const GET = "superPet/view/bgFrame/btnLayout/btn_get";

test("three videos bring shells each and then the pet, over a restart and a closed pop-up", async () => {
  let game = await startLobby(savedGame({ UserData: { shell: 0 } }));
  const { superPet, getReward, getPet } = vq.ui.views;
  const count = () => game.node(`${GET}/row/lbl_curGetCount`).need(Label).string;
  await game.show(superPet, { petId: STARFISH });
  expect(count()).toBe("(0/3)");
  await game.touch(GET);
  await game.run(0.1);
  expect([count(), game.GameManager.userManager.UserData.shell]).toEqual(["(1/3)", 500]);
  // Leaves time for the save to reach the storage; the copy below would otherwise lack the first
  // video's count.
  await game.run(4);

  // A second game on a copy of the storage stands for the restart.
  game = await startLobby(game.storage.copy());
  const { userManager, petManager } = game.GameManager;
  const pending: (() => void)[] = [];
  // From here on a video pays only when the test takes its callback from the list and calls it.
  vq.channelKit.showRewardedVideo = (_place, paid) => pending.push(paid);
  await game.show(superPet, { petId: STARFISH });
  expect(count()).toBe("(1/3)");
  await game.touch(GET);
  // The pop-up may be gone when the video ends.
  await game.touch("superPet/view/bgFrame/btn_close");
  await game.run(1);
  // The screen that asked for the video is closed by now, yet its 500 shells and its count must
  // still arrive.
  pending.pop()!();
  await game.run(1);
  expect([userManager.UserData.shell, petManager.petIsOwn(STARFISH)]).toEqual([1000, -1]);
  // Closed here so that the getReward seen at the end can only come from the third video.
  vq.ui.closeUI(getReward);

  await game.show(superPet, { petId: STARFISH });
  await game.touch(GET);
  pending.pop()!();
  await game.run(1);
  // The third video gives both: another 500 shells and the pet.
  expect([userManager.UserData.shell, petManager.petIsOwn(STARFISH)]).toEqual([1500, 0]);
  expect([superPet, getReward, getPet].map((view) => vq.ui.isShowing(view))).toEqual([false, true, true]);
});

test("a pet watched for already comes without a video, out of a shell that opens first", async () => {
  // Three videos are counted already, so the pet is due. Asking for one more would fail the test
  // at the line below.
  const game = await startLobby(savedGame({ UserLevel: { petVideoTime: [{ [NAUTILUS]: 3 }] } }));
  vq.channelKit.showRewardedVideo = () => expect.unreachable();
  const { views } = vq.ui;
  await game.show(views.superPet, { petId: NAUTILUS });
  await game.touch(GET);
  await game.run(0.8);
  const claim = game.node("getPet/view/contentNode/btn_rec");
  // The pet is owned while its shell is still opening, so closing the game during the animation
  // can't lose it. The button to take it appears only afterwards.
  expect([claim.active, game.GameManager.petManager.petIsOwn(NAUTILUS)]).toEqual([false, 0]);
  await game.run(2);
  expect(game.node("getPet/view/contentNode/lab_petName/txt").need(Label).string).toBe("鹦鹉螺");
  await game.touch("getPet/view/contentNode/btn_rec");
  await game.run(1);
  expect([vq.ui.isShowing(views.getPet), vq.ui.isShowing(views.superPet)]).toEqual([false, true]);
});

test("the nautilus catches its monsters over and over, until its pop-up closes", async () => {
  const game = await startLobby();
  await game.show(vq.ui.views.superPet, { petId: NAUTILUS });
  const scene = game.node("superPet/view/bgFrame/tank/skillShow");
  const show = scene.need(PetSkillShow);
  // The node is kept in a variable, because the last check needs it after it has left the scene.
  const [whirl] = scene.get("effect").children;
  // The distance between the two monsters shows the phase: 200 at the start, under 60 when they
  // are caught.
  const apart = () => {
    const [left, right] = scene.get("monster").children;
    return right!.x - left!.x;
  };
  // Starts the show anew, so the times below count from a known beginning.
  show.init(NAUTILUS);
  expect([whirl!.y, apart()]).toEqual([-150, 200]);
  await game.run(0.6);
  // The whirl has risen from -150 by 0.6 seconds, and either of two heights is accepted.
  expect([150, 160]).toContain(Math.round(whirl!.y));
  await game.run(1.2);
  expect(apart()).toBeLessThan(60);
  await game.run(0.3);
  // At 2.1 seconds the monsters are apart again, so a new round has begun.
  expect(apart()).toBeGreaterThan(150);
  await game.touch("superPet/view/bgFrame/btn_close");
  await game.run(1);
  // A petId of 0 and a whirl without a parent show that closing ended the loop and cleared the
  // effect.
  expect([show.petId, whirl!.parent === null]).toEqual([0, true]);
});

test("a pet that was bought or given stays when another takes its place", async () => {
  const { giftMgr, userManager, petManager } = (await startLobby()).GameManager;
  userManager.switchPet(PUFFER);
  // Pack 1004 brings the starfish. Calling deliver directly skips the payment.
  deliver(giftMgr.giftConf.get(1004)!, "Gift");
  grantRewardList([{ type: PROPTYPE.PET, id: NAUTILUS, count: 1 }], { reason: "email" });
  // Switching back to the first pet must not take away the two that came in between.
  userManager.switchPet(PUFFER);
  expect([PUFFER, STARFISH, NAUTILUS].map((pet) => petManager.petIsOwn(pet))).toEqual([0, 0, 0]);
});

test("a gift pack brings the pet at once, where the table has one", async () => {
  const game = await startLobby();
  const { giftMgr, petManager, shopManager } = game.GameManager;
  vq.common.gmStatus = 2;
  shopManager.quickPay = true;
  const pay = "superPet/view/bgFrame/btnLayout/btn_pay";
  await game.show(vq.ui.views.superPet, { petId: NAUTILUS });
  // No pack in the table holds this pet yet, so there is nothing to pay for and the button is
  // hidden.
  expect(game.node(pay).active).toBe(false);
  vq.ui.closeUI(vq.ui.views.superPet);
  await game.run(0.5);
  const rewards = [{ type: PROPTYPE.PET, id: NAUTILUS, count: 1 }];
  // Added while the screen is closed: the button is decided when the screen opens, so it has to be
  // opened again.
  giftMgr.giftConf.set(111, { id: 111, name: "", type: 1, price: 6, count: 1, rewards });
  await game.show(vq.ui.views.superPet, { petId: NAUTILUS });
  await game.touch(pay);
  expect(petManager.petIsOwn(NAUTILUS)).toBe(0);
});

test("a value tells the next level's in green, and at the end that there is none", async () => {
  await startLobby();
  const row = GameManager.resManager.uiPool.getPool("petProperty")!.get();
  const next = row.get("lbl_next");
  // Levels index the list from 0. Level 0 goes from 2 to 2, no gain, so the text stays white.
  // Level 2 goes from 2 to 3 and turns green. Level 3 is the last entry and has no next value.
  const shown = [0, 2, 3].map((level) => {
    row.need(PetProperty).Init(level, [2, 2, 2, 3], PropertyType.ATK);
    return [next.need(Label).string, next.color === WHITE];
  });
  expect(shown).toEqual([
    ["2", true],
    ["3", false],
    ["已满级", false],
  ]);
});
