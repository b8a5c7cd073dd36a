/*
 * Joins one host's agent to the platform's factories. The host's name picks an entry of editions,
 * whose agent class is imported before installAgent resolves; the returned adMgr factory then
 * creates the agent and puts it, with its platform type, on the Admanager instance.
 */
import type { PlatformFactories } from "@/vq/scripts/PlatformServices";
import type { AdAgentBase } from "../AdAgentBase";
import { Admanager } from "../Admanager";
import { HostKit } from "../HostKit";
import { PLATFORMS_TYPE } from "../platformTypes";
import type { HostName } from "./hostNames";

const {
  PLATFORMS_TYPE_WX: WX,
  PLATFORMS_TYPE_QQ: QQ,
  PLATFORMS_TYPE_TT: TT,
  PLATFORMS_TYPE_KWAI: KWAI,
  PLATFORMS_TYPE_GOOGLE: GOOGLE,
  PLATFORMS_TYPE_OPPO: OPPO,
  PLATFORMS_TYPE_VIVO: VIVO,
  PLATFORMS_TYPE_HW: HW,
} = PLATFORMS_TYPE;

interface Edition {
  type: PLATFORMS_TYPE;
  /** The host's global object. */
  object: string;
  /**
   * The import sits inside a function, so an agent's module is asked for when its host is chosen,
   * not when this table is built.
   */
  agent(): Promise<new () => AdAgentBase>;
}

/**
 * The object's name doesn't identify a host: oppo and vivo both use qg and differ by type and
 * agent.
 */
export const editions: Record<HostName, Edition> = {
  wx: { type: WX, object: "wx", agent: async () => (await import("./AdAgentWx")).AdAgentWx },
  qq: { type: QQ, object: "qq", agent: async () => (await import("./AdAgentQQ")).AdAgentQQ },
  tt: { type: TT, object: "tt", agent: async () => (await import("./AdAgentTT")).AdAgentTT },
  kwai: {
    type: KWAI,
    object: "kwaigame",
    agent: async () => (await import("./AdAgentKwai")).AdAgentKwai,
  },
  google: {
    type: GOOGLE,
    object: "nativeApp",
    agent: async () => (await import("./AdAgentGoogle")).AdAgentGoogle,
  },
  oppo: { type: OPPO, object: "qg", agent: async () => (await import("./AdAgentOppo")).AdAgentOppo },
  vivo: { type: VIVO, object: "qg", agent: async () => (await import("./AdAgentVivo")).AdAgentVivo },
  huawei: { type: HW, object: "hbs", agent: async () => (await import("./AdAgentHw")).AdAgentHw },
};

/** The platform layer with a host's agent and its advertising. The host's object must be there before the game starts. */
export async function installAgent<Factories extends PlatformFactories>(
  host: HostName,
  platform: Factories,
): Promise<Factories> {
  const { type, agent } = editions[host];
  // Awaited here so that adMgr below can create the agent synchronously; a failed import rejects
  // installAgent.
  const Agent = await agent();
  // The spread comes first, so the two factories below replace those of the same name, and the
  // platform passed in stays unchanged.
  return {
    ...platform,
    adMgr: () => {
      const facade = Admanager.getInstance();
      facade.curAdAgent = new Agent();
      facade.curAdAgent.platformType = type;
      facade.platformType = type;
      return facade;
    },
    channelKit: () => new HostKit(),
  };
}
