import { engine, type SceneNode } from "@/engine";
import { NativeBanner } from "@/platform/nativeAds/NativeBanner";
import { vq } from "@/vq/scripts/vq";

/** Shows a button with one of the host's advertisements; without any it stays hidden. */
export function fillAdButton(button: SceneNode): boolean {
  const loaded = vq.common.nativeAdData.adData.flatMap((ad, slot) => (ad ? [slot] : []));
  button.active = false;
  if (!loaded.length) return false;
  button.need(NativeBanner).adIndex = loaded[Math.floor(engine.random() * loaded.length)];
  button.active = true;
  return true;
}
