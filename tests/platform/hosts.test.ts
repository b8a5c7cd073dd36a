import { expect, test, vi } from "vitest";
import type { BattleView } from "@/game/battle/BattleView";
import { localPlayer } from "@/game/battle/localPlayer";
import type { HostName } from "@/platform/agents/installAgent";
import { type FakeHost, fakeHost } from "@/testing/fakeHost";
import { startGame } from "@/testing/headless";
import { openBattle } from "@/testing/openBattle";
import { savedGame } from "@/testing/savedGame";

interface Host {
  host: HostName;
  /** How it tells that a video was watched to its end, and that it was closed before. */
  end?(ad: FakeHost): void;
  stop?(ad: FakeHost): void;
}

const hosts: Host[] = [{ host: "wx" }, { host: "qq" }, { host: "tt" }];

test.each(hosts)(
  "the game runs on $host: home, a revived octopus, a rewarded video",
  async (row) => {
    const { host, end = (ad) => ad.fire("close", { isEnded: true }), stop = (ad) => ad.fire("close") } = row;
    const hostObject = fakeHost();
    const game = await startGame({
      host,
      hostObject,
      storage: savedGame({ UserData: { permission: true } }),
    });
    const { vq } = game;
    await game.until(() => vq.ui.isShowing(vq.ui.views.home), 15);
    // The facade prepares advertisements some seconds after the start.
    await game.run(4);
    expect(hostObject.calls.length).toBeGreaterThan(3);

    const video = () => hostObject.made("createRewardedVideoAd");
    for (const [finish, code] of [
      [end, 0],
      [stop, 1001],
      [end, 0],
    ] as const) {
      const answer = vi.fn();
      vq.adMgr.showRewardedVideo("getCoin", answer);
      await game.step();
      expect(answer).not.toHaveBeenCalled();
      finish(video());
      finish(video());
      video().fire("error", {});
      expect(answer.mock.calls.map(([result]) => result)).toEqual([code]);
    }

    await openBattle(game, 10101);
    const { ecs } = vq.ui.getCurView() as BattleView;
    await game.until(() => localPlayer(ecs));
    localPlayer(ecs)!.hp = 0;
    vq.event.trigger(vq.event.events.Game_Revive);
    await game.until(() => localPlayer(ecs)!.hp > 0);
  },
  60_000,
);
