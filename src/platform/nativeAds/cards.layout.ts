import { definePrefab } from "@/engine";
import { adCard } from "./adCard";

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

for (const name of CARDS) definePrefab(`res/prefab/ad/${name}`, () => adCard(name));
