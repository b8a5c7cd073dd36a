import { definePrefab, node, type Point, type SceneNode } from "@/engine";
import { adButton, adCard } from "./adCard";

/** Where each card stands, from the point that its screen gives it. */
const cards: Record<string, Point> = {
  freePowerNativeBanner: { x: -170, y: -8 },
  freeDebrisNativeBanner: { x: -170, y: -8 },
  freeShellNativeBanner: { x: -170, y: -8 },
  freeGoldNativeBanner: { x: -170, y: -8 },
  gameResultNativeBanner: { x: 0, y: 0 },
  resultItemNativeBanner: { x: 0, y: 0 },
  petUpgradeAd: { x: 0, y: 0 },
  selectLevelNative: { x: -283, y: -126 },
};

/** These screens have a button of their own for the advertisement, and no room for more. */
const buttons = ["signInNativeBanner", "shopNative", "addHpNativeBanner", "GetRewardNativeBanner"];

const define = (name: string, inner: () => SceneNode[]) =>
  definePrefab(`res/prefab/ad/${name}`, () => node(name, {}, [], inner()));

for (const [name, place] of Object.entries(cards)) define(name, () => [adCard(name, place)]);
for (const name of buttons) define(name, () => []);
define("gameBtnNativeAd", () => [adButton("card", { active: true, eventName: "gameBtnNativeAd" })]);
