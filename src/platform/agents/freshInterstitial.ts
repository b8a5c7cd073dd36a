import { vq } from "@/vq/scripts/vq";
import type { AdAgentBase } from "../AdAgentBase";
import type { HostAd } from "../hostAds";
import { quietly } from "./hostCalls";

/** Some hosts want a new interstitial for each showing. One that fails to load gets a second chance. */
export function showFreshInterstitial(agent: AdAgentBase, id: Record<string, string>): Promise<0> {
  agent.interstitialAD?.destroy();
  return new Promise((resolve, reject) => {
    const ad: HostAd = agent.handler?.createInterstitialAd(id);
    let hasFailed = false;
    agent.interstitialAD = ad;
    ad.onLoad(() => Promise.resolve(ad.show()).then(() => resolve(0), reject));
    ad.onError((error: unknown) => {
      vq.log(error);
      if (hasFailed) reject(error);
      else Promise.resolve(ad.load()).catch(reject);
      hasFailed = true;
    });
    ad.onClose(() => {
      ad.destroy();
      if (agent.interstitialAD === ad) agent.interstitialAD = undefined;
    });
  });
}

/** One that is made ahead, for callers that show it themselves. */
export function makeInterstitial(agent: AdAgentBase, id: Record<string, string>): HostAd | undefined {
  try {
    const ad: HostAd | undefined = agent.handler?.createInterstitialAd?.(id);
    ad?.onError((error: unknown) => vq.log(error));
    quietly(() => ad?.load?.());
    return ad;
  } catch (error) {
    vq.log(error);
    return undefined;
  }
}
