import { vq } from "@/vq/scripts/vq";
import type { AdAgentBase, Done } from "../AdAgentBase";
import type { AgentOperation } from "../hostOperations";
import type { HostAgent } from "./HostAgent";

type ArgumentsOf<Name extends AgentOperation> = Parameters<AdAgentBase[Name]>;

interface HostCall<Args extends unknown[]> {
  /** The host's first version with it. */
  since?: string;
  /** The host's function, where its name differs. */
  call?: string;
  /** What the host gets; the operation's own arguments by default. */
  pass?(this: HostAgent, ...args: Args): unknown[];
}

type HostCalls = { [Name in AgentOperation]?: HostCall<ArgumentsOf<Name>> };

/** Milliseconds after which the player no longer waits for a host that says nothing. */
export const LONGEST_SILENCE = 15_000;

/** Failures of a host that lacks a function, told as hosts tell theirs. */
export const UNSUPPORTED = { errMsg: "unsupported" };

/** Options by which a host reports the end of a call. */
export const told = (done?: Done) => ({ success: () => done?.(true), fail: () => done?.(false) });

/** For calls whose failure changes nothing for the player. */
export async function quietly(act: () => unknown): Promise<void> {
  try {
    await act();
  } catch (error) {
    vq.log(error);
  }
}

/** Some hosts answer a question twice. */
function once<Args extends unknown[]>(listener: (...args: Args) => void): (...args: Args) => void {
  let isHeard = false;
  return (...args) => {
    if (isHeard) return;
    isHeard = true;
    listener(...args);
  };
}

/** How operations are usually passed on. */
const usual: HostCalls = {
  shareAppMessageFromUrl: {
    call: "shareAppMessage",
    pass: (title, imageUrl, query) => [{ title, imageUrl, query }],
  },
  setKeepScreenOn: { pass: (keepScreenOn) => [{ keepScreenOn }] },
  setClipboardData: { pass: (data, done) => [{ data, ...told(done) }] },
  navigateToMiniProgram: {
    pass: (appId, path, extraData = {}, envVersion = "release", done) => [
      { appId, path, extraData, envVersion, ...told(done) },
    ],
  },
  previewImage: { pass: (urls) => [{ current: urls[0], urls }] },
  track: { call: "aldSendEvent" },
  showFriendRank: { call: "postMessage", pass: () => [{ messageType: 2 }] },
  sendRankInfo: { call: "postMessage", pass: (maxScore) => [{ messageType: 1, maxScore }] },
};

/**
 * Gives an agent the operations that only hand something to the host. They answer whether the host was asked.
 * A host that is too old for one fails it as it fails others, so that whoever asked gets an answer.
 */
export function passOn(agent: abstract new () => HostAgent, calls: HostCalls): void {
  for (const [name, own] of Object.entries(calls)) {
    const { since, call = name, pass }: HostCall<unknown[]> = { ...usual[name as AgentOperation], ...own };
    const fail = ([options]: unknown[], error: unknown) =>
      (options as { fail?(error: unknown): void } | undefined)?.fail?.(error);
    Object.defineProperty(agent.prototype, name, {
      writable: true,
      value(this: HostAgent, ...args: unknown[]): boolean {
        const answered = (arg: unknown) => (typeof arg === "function" ? once(arg as () => void) : arg);
        const passed = pass?.apply(this, args.map(answered)) ?? args;
        if (this.isValid(since) && this.handler?.[call]) {
          try {
            this.handler[call](...passed);
            return true;
          } catch (error) {
            vq.log(error);
            fail(passed, error);
            return false;
          }
        }
        fail(passed, UNSUPPORTED);
        return false;
      },
    });
  }
}
