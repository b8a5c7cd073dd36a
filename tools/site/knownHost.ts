import type { Plugin } from "vite";
import { hostNames } from "../../src/platform/agents/hostNames.ts";

/** An edition for a host that nobody knows fails here, not at the players'. */
export const knownHost = (): Plugin => ({
  name: "known-host",
  configResolved({ env: { VITE_HOST: host } }) {
    if (host && !hostNames.includes(host))
      throw new Error(`VITE_HOST is "${host}"; there are editions for ${hostNames.join(", ")}`);
  },
});
