/** Where a screen shows a native advertisement. */
export enum Native_Index {
  /**
   * Zero is falsy, so a check whether a placement was given has to compare with undefined.
   */
  Native_Game = 0,
  Native_FreeGold = 1,
  Native_FreePower = 2,
  Native_FreeShell = 3,
  Native_Shop = 4,
  Native_GameResult = 5,
  Native_GetReward = 6,
  /**
   * From here to Native_CommonTip the analytics name equals the member's own. NativeIndexName is
   * keyed by member name, so a number goes through the enum first: Native_Index[7] gives
   * "Native_SignIn".
   */
  Native_SignIn = 7,
  Native_Notice = 8,
  Native_SelectLevel = 9,
  Native_PetsUpgrade = 10,
  Native_FreeDebris = 11,
  Native_CommonTip = 12,
  Native_Index_Banner = 13,
  Native_Index_Interstitial = 14,
  /**
   * NativeIndexName has no entry for this one; its Partial type makes callers allow for undefined.
   */
  Native_AddHp = 15,
}

/** How analytics call each placement. */
export const NativeIndexName: Partial<Record<keyof typeof Native_Index, string>> = {
  Native_Game: "showGameNativeAd",
  Native_FreeGold: "showFreeGoldNativeAd",
  Native_FreePower: "showFreePowerNativeAd",
  Native_FreeShell: "showFreeShellNativeAd",
  Native_Shop: "showShopNative",
  Native_GameResult: "showGameResultNativeAd",
  // The trailing blank is part of the name that analytics know.
  Native_GetReward: "showRewardNative ",
  Native_SignIn: "Native_SignIn",
  Native_Notice: "Native_Notice",
  Native_SelectLevel: "Native_SelectLevel",
  Native_PetsUpgrade: "Native_PetsUpgrade",
  Native_FreeDebris: "Native_FreeDebris",
  Native_CommonTip: "Native_CommonTip",
  Native_Index_Banner: "showNativeBanner",
  Native_Index_Interstitial: "showInsertNative",
};
