import { definePrefab, node, part } from "@/engine";
import { NativeBanner } from "./NativeBanner";

const CARDS = [
  "signInNativeBanner",
  "shopNative",
  "freePowerNativeBanner",
  "freeDebrisNativeBanner",
  "freeShellNativeBanner",
  "freeGoldNativeBanner",
  "gameResultNativeBanner",
  "resultItemNativeBanner",
  "gameBtnNativeAd",
  "addHpNativeBanner",
  "petUpgradeAd",
  "selectLevelNative",
  "GetRewardNativeBanner",
];

// No host delivers advertisements here, so a card is a point: it must not cover any control.
for (const name of CARDS)
  definePrefab(`res/prefab/ad/${name}`, () =>
    node(name, { size: [1, 1] }, [part(NativeBanner, { eventName: name })]),
  );
