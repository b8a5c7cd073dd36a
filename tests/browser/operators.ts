import { GameManager } from "@/game/services/GameManager";
import { FakeAccounts } from "@/testing/fakeAccount";

// This part of a test runs in the page: there the operators have written to a player.

const gold = (count: number) => [{ type: 2, id: 2, count }];

function picture(): string {
  const canvas = document.createElement("canvas");
  canvas.width = 640;
  canvas.height = 320;
  canvas.getContext("2d")!.fillRect(0, 0, 640, 320);
  return canvas.toDataURL();
}

/** An account with a mail, a code and an announcement that leads to the store. */
export async function operate(): Promise<void> {
  const service = new FakeAccounts();
  service.sendMail("Anna", { title: "Supplies", rewards: gold(200) });
  Object.assign(service.parameters, {
    wsconf_1112: { showEmail: true },
    redeemCode_1112: { reward: [{ id: 1, str: "42", triggerType: 1, tirggerTimes: 1, reward: gold(70) }] },
    notice_1112: {
      1: { title: "News", content: "A <b>new</b> arm", bigIcon: { icon: picture(), sceneName: "storeView" } },
    },
  });
  await service.enter("Anna");
  GameManager.confMgr.Init();
}
