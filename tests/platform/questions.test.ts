/*
 * Puts questions to the advertisement manager on seven hosts, each behaving in four rough ways,
 * which makes 28 cases. `roughHost` hands the chosen way out in place of the host's functions, and
 * the game's callbacks collect the names of the questions answered. A game that waits for a
 * missing, broken or repeated answer would show up as a name too few or too many.
 */
import { expect, test } from "vitest";
import type { HostName } from "@/platform/agents/hostNames";
import { type FakeHost, fakeHost } from "@/testing/fakeHost";
import { startGame } from "@/testing/headless";
import { vq } from "@/vq/scripts/vq";

type Done = () => void;
interface Question {
  success?: Done;
  fail?: Done;
  callback?: Done;
}

const questions = {
  shareFailTips: (done: Done) => vq.adMgr.shareFailTips(done),
  setClipboardData: (done: Done) => vq.adMgr.setClipboardData("text", done),
  navigateToMiniProgram: (done: Done) => vq.adMgr.navigateToMiniProgram("game", "", {}, "release", done),
  checkShortCut: (done: Done) => vq.adMgr.checkShortCut(done),
  checkFollowAwemeState: (done: Done) => vq.adMgr.checkFollowAwemeState(done),
  openAwemeUserProfile: (done: Done) => vq.adMgr.openAwemeUserProfile(done),
  requestSubscribeSystemMessage: (done: Done) => vq.adMgr.requestSubscribeSystemMessage(done),
};
type Name = keyof typeof questions;

const miniGame: Name[] = ["shareFailTips", "setClipboardData", "navigateToMiniProgram"];
const quickGame: Name[] = ["setClipboardData", "navigateToMiniProgram", "checkShortCut"];
const follow: Name[] = ["checkShortCut", "checkFollowAwemeState", "openAwemeUserProfile"];
const asked: [HostName, Name[]][] = [
  ["wx", miniGame],
  ["qq", [...miniGame, "requestSubscribeSystemMessage"]],
  ["tt", [...miniGame, ...follow]],
  ["kwai", follow],
  ["oppo", quickGame],
  ["vivo", quickGame],
  ["huawei", quickGame],
];

/** What a host does with a question: its options, or just a listener. */
const ways: Record<string, ((question: Question | Done) => void) | undefined> = {
  "lacks its functions": undefined,
  breaks: () => {
    throw new Error("broken host");
  },
  "refuses twice, without a word": (question) => twice(question, "fail"),
  "answers twice, without a word": (question) => twice(question, "success"),
};

function twice(question: Question | Done, outcome: "success" | "fail"): void {
  // A bare listener is called whatever the outcome. With options, `callback` stands in for an
  // outcome that isn't given: "fail" on `{ success, callback }` calls `callback`.
  const answer = typeof question === "function" ? question : (question[outcome] ?? question.callback);
  answer?.();
  answer?.();
}

/** Only what is asked is rough: notices and advertisements have tests of their own. */
const roughHost = (way: (typeof ways)[string]): FakeHost =>
  new Proxy(fakeHost(), {
    // Names that begin like these reach the fake host, so `getSystemInfoSync` works while another
    // `get` name receives `way`. `then` is among them because a `way` under that name would make a
    // promise take the host for another promise.
    get: (host, name: string) =>
      /^(on|off|create|get(System|Launch|Update)|uma|then)/.test(name) ? host[name] : way,
  });

test.each(asked.flatMap(([host, names]) => Object.keys(ways).map((way) => ({ host, names, way }))))(
  "$host answers each question once though it $way",
  async ({ host, names, way }) => {
    const game = await startGame({ host, hostObject: roughHost(ways[way]), screens: false });
    const answers: string[] = [];
    for (const name of names) questions[name](() => answers.push(name));
    await game.step();
    // Sorting leaves the order of the answers open, but a name told twice still makes the list too
    // long.
    expect(answers.sort()).toEqual([...names].sort());
  },
);
