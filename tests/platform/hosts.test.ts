/*
 * Plays one scenario on each listed host: a start from a saved game to the home screen, rewarded
 * videos, and a battle in which a dead player comes back. A row names the host and, where needed,
 * its own `end`, which sends the notices that finish a video; rows without one get a single
 * `close` that carries `isEnded`. The videos run twice over, first through `showRewardedVideo`,
 * which answers with a code, then through `playRewardVideo`, which calls one of two callbacks. The
 * fake host belongs to the test, so `end` can speak for it at the right moment.
 */
import { expect, test, vi } from "vitest";
import type { BattleView } from "@/game/battle/BattleView";
import { localPlayer } from "@/game/battle/localPlayer";
import { AdAgentGoogle } from "@/platform/agents/AdAgentGoogle";
import type { HostName } from "@/platform/agents/hostNames";
import { MEDIATION_TYPE } from "@/platform/platformTypes";
import { hostIds } from "@/platform/settings";
import { type FakeHost, fakeHost } from "@/testing/fakeHost";
import { startGame } from "@/testing/headless";
import { openBattle } from "@/testing/openBattle";
import { savedGame } from "@/testing/savedGame";

interface Host {
  host: HostName;
  /** How it tells that a video is over, watched to its end or not. */
  end?(host: FakeHost, isEnded: boolean): void;
}

const video = (host: FakeHost) => host.made("createRewardedVideoAd");
/**
 * A message is the event and the id of the video, joined by a comma.
 */
const google = (event: string) =>
  AdAgentGoogle.listenJavaEvent(`${event},${hostIds.google[MEDIATION_TYPE.MAX].video}`);

const hosts: Host[] = [
  { host: "wx" },
  { host: "qq" },
  { host: "tt" },
  {
    host: "kwai",
    end(host, isEnded) {
      // The reward goes out before the close; a close on its own means the video was left early.
      if (isEnded) video(host).fire("reward");
      video(host).fire("close");
    },
  },
  {
    host: "google",
    end(_host, isEnded) {
      if (isEnded) google("rewardAdSuccess");
      google("hiddenAd");
    },
  },
  { host: "oppo" },
  { host: "vivo" },
  { host: "huawei" },
];

test.each(hosts)(
  "the game runs on $host: home, a revived octopus, a rewarded video",
  async ({ host, end = (object, isEnded) => video(object).fire("close", { isEnded }) }) => {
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
    expect(hostObject.calls.length).toBeGreaterThan(1);

    // The third row shows that a video left early doesn't spoil the next.
    for (const [isEnded, code] of [
      [true, 0],
      [false, 1001],
      [true, 0],
    ] as const) {
      const answer = vi.fn();
      vq.adMgr.showRewardedVideo("getCoin", answer);
      await game.step();
      expect(answer).not.toHaveBeenCalled();
      end(hostObject, isEnded);
      // The repeated notice must change nothing: the list of codes below has room for one answer.
      end(hostObject, isEnded);
      expect(answer.mock.calls.map(([result]) => result)).toEqual([code]);
    }

    // What the game's own buttons ask for.
    for (const isEnded of [true, false]) {
      const [earned, closed] = [vi.fn(), vi.fn()];
      vq.adMgr.playRewardVideo("getCoin", "", earned, closed);
      await game.step();
      end(hostObject, isEnded);
      expect([earned, closed].map(({ mock }) => mock.calls.length)).toEqual(isEnded ? [1, 0] : [0, 1]);
    }

    await openBattle(game, 10101);
    const { ecs } = vq.ui.getCurView() as BattleView;
    await game.until(() => localPlayer(ecs));
    localPlayer(ecs)!.hp = 0;
    vq.event.trigger(vq.event.events.Game_Revive);
    await game.until(() => localPlayer(ecs)!.hp > 0);
  },
);
