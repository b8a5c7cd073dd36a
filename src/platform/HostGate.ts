import { vq } from "@/vq/scripts/vq";
import type { AdAgentBase } from "./AdAgentBase";
import {
  type AgentOperation,
  type HostOperation,
  type HostOperationName,
  hostOperations,
  type OrFalse,
} from "./hostOperations";
import { PLATFORMS_TYPE } from "./platformTypes";

type Operations = typeof hostOperations;
type AgentsOwn<Name extends HostOperationName> = AdAgentBase[Extract<
  Operations[Name] extends { as: infer As } ? As : Name,
  AgentOperation
>];
/** Each forwarded operation takes what the agent's takes, and answers nothing or false where it isn't offered. */
type Forwarded = {
  [Name in HostOperationName]: AgentsOwn<Name> extends (...args: infer Args) => infer Answer
    ? (...args: Args) => Answer | (Operations[Name] extends OrFalse ? false : undefined)
    : never;
};

/** The forwarded operations are made from their table, so that each is written once. */
const Forwards = class {} as new () => Forwarded;
for (const [name, { hosts, as, otherwise }] of Object.entries<HostOperation>(hostOperations)) {
  const call = as ?? (name as AgentOperation);
  Object.defineProperty(Forwards.prototype, name, {
    writable: true,
    value(this: HostGate, ...args: unknown[]): unknown {
      const agent = this.agentOn(hosts);
      if (!agent) return otherwise;
      try {
        return (agent[call] as (...args: unknown[]) => unknown)(...args);
      } catch (error) {
        // The screen that asked goes on without its host.
        vq.log(name, error);
        return otherwise;
      }
    },
  });
}

/** Knows the host, and passes on to its agent what that host offers. */
export class HostGate extends Forwards {
  curAdAgent: AdAgentBase | undefined;
  platformType = PLATFORMS_TYPE.PLATFORMS_TYPE_PC;

  /** The agent, when the host is one of these. */
  agentOn(hosts: PLATFORMS_TYPE[]): AdAgentBase | undefined {
    return hosts.includes(this.platformType) ? this.curAdAgent : undefined;
  }

  private is(...types: PLATFORMS_TYPE[]): boolean {
    return types.includes(this.platformType);
  }

  get isWX(): boolean {
    return this.is(PLATFORMS_TYPE.PLATFORMS_TYPE_WX);
  }

  get isTT(): boolean {
    return this.is(PLATFORMS_TYPE.PLATFORMS_TYPE_TT);
  }

  get isHW(): boolean {
    return this.is(PLATFORMS_TYPE.PLATFORMS_TYPE_HW);
  }

  get isOppo(): boolean {
    return this.is(PLATFORMS_TYPE.PLATFORMS_TYPE_OPPO);
  }

  get isVivo(): boolean {
    return this.is(PLATFORMS_TYPE.PLATFORMS_TYPE_VIVO);
  }

  get isQQ(): boolean {
    return this.is(PLATFORMS_TYPE.PLATFORMS_TYPE_QQ);
  }

  get isKS(): boolean {
    return this.is(PLATFORMS_TYPE.PLATFORMS_TYPE_KWAI);
  }

  get isGOOGLE(): boolean {
    return this.is(PLATFORMS_TYPE.PLATFORMS_TYPE_GOOGLE);
  }

  /** The game runs inside an app of its own. */
  get isNativeApp(): boolean {
    return this.is(PLATFORMS_TYPE.PLATFORMS_TYPE_APP, PLATFORMS_TYPE.PLATFORMS_TYPE_GOOGLE);
  }

  get isIOS(): boolean {
    return false;
  }

  /** The game draws native advertisements itself here. */
  get isNativeAD(): boolean {
    return this.isVivo || this.isOppo || this.isHW || this.is(PLATFORMS_TYPE.PLATFORMS_TYPE_PC);
  }

  get isTX(): boolean {
    return this.isQQ || this.isWX || this.is(PLATFORMS_TYPE.PLATFORMS_TYPE_PC);
  }

  get isKwai(): boolean {
    return this.isKS || this.is(PLATFORMS_TYPE.PLATFORMS_TYPE_PC);
  }

  get isCanUserAld(): boolean {
    return this.isQQ || this.isTT || this.isWX;
  }

  get isShortcut(): boolean {
    return this.isVivo || this.isTT || this.isKS || this.isHW || this.isQQ || this.isOppo;
  }

  isValid(version?: string): boolean | undefined {
    return this.curAdAgent?.isValid(version);
  }

  isInit(): boolean | undefined {
    return this.curAdAgent?.isInit();
  }
}
