/*
 * Runs the random player for 250 turns on six pairs of save and host; play throws when something
 * goes wrong, so the test needs no expect.
 */
import { test } from "vitest";
import type { HostName } from "@/platform/agents/hostNames";
import { savedGame } from "@/testing/savedGame";
import { RandomPlayer } from "./randomPlayer";

const saves = {
  newcomer: {},
  broke: savedGame({ UserData: { coin: 0, power: 0, LifeCount: 0 } }),
  rich: savedGame({
    UserData: { coin: 900000, shell: 9000, debris: 500, clawsID: Array<number>(16).fill(1001) },
    UserLevel: { curSectionData: [5, 2], passMaxSection: [5, 2] },
  }),
};

type Save = keyof typeof saves;

// Other hosts ask for the player's consent first, and are left when he refuses.
test.each<[Save, HostName | undefined]>([
  ["newcomer", "vivo"],
  ["newcomer", "huawei"],
  ["broke", "wx"],
  ["broke", "kwai"],
  ["rich", "tt"],
  ["rich", undefined],
])("a random player who is %s always finds a way on and keeps the money, on host %s", async (save, host) => {
  // The seed is the same for each pair, so a failure can be repeated by running that pair alone.
  await new RandomPlayer(9, host).play(250, saves[save]);
});
