/**
 * Builds the prefab path of each screen and carries the screen's name along in the type of that
 * path. A name goes through the helper below, which puts the folder in front, so "login" becomes
 * "prefab/view/login" both as value and as type. The same name selects the screen's line in
 * ViewData through DataOf, and a name without a line there falls back to an array of anything. The
 * folder must end in a slash, since nothing else separates it from the name and UIView cuts its
 * event names after the last slash.
 */
const viewPath = "prefab/view/";

/**
 * What screens are opened with, by the names of their prefabs. Each screen adds its own line beside its class;
 * one without a line accepts anything.
 */
// biome-ignore lint/suspicious/noEmptyInterface: the screens fill it
export interface ViewData {}

/**
 * The default for Name covers code that handles paths without knowing which screen they belong to;
 * such a path is any string that starts with the folder.
 */
export type ViewPath<Name extends string = string> = `${typeof viewPath}${Name}`;

/** The data that the screen of a name is opened with. */
// biome-ignore lint/suspicious/noExplicitAny: nothing is known of the others
export type DataOf<Name extends string> = Name extends keyof ViewData ? ViewData[Name] : any[];

/**
 * Name is inferred as the literal that is passed in, and the declared return type keeps it. With a
 * plain string as the return type, every path would look alike to the compiler and the name could
 * no longer be read from it.
 */
const view = <Name extends string>(name: Name): ViewPath<Name> => `${viewPath}${name}`;

/** The prefab of every screen, by the key under which code opens it. */
export class ViewConfig {
  /**
   * The bare folder, not a screen, so code that walks over the values of this object has to leave
   * it out.
   */
  readonly viewPath = viewPath;
  readonly login = view("login");
  readonly battle = view("battle");
  readonly home = view("home");
  readonly option = view("option");
  readonly assemble = view("assemble");
  readonly gameResult = view("gameResult");
  readonly gameEnd = view("gameEnd");
  readonly selectLevel = view("selectLevel");
  readonly guide = view("guide");
  readonly loading = view("loading");
  readonly userInfo = view("userInfo");
  readonly freeCoin = view("freeCoin");
  readonly freeShell = view("freeShell");
  readonly freePower = view("freePower");
  readonly freePowerfulDebris = view("freePowerfulDebris");
  readonly waitTime = view("waitTime");
  readonly GMView = view("GMView");
  readonly upgradePet = view("upgradePet");
  readonly tipView = view("tipView");
  readonly getReward = view("getReward");
  readonly notice = view("notice");
  readonly noticeTips = view("noticeTips");
  readonly signInView = view("signInView");
  readonly getPet = view("getPet");
  /**
   * Key and prefab differ here: the path ends in "inviteView", and this is also the name to use in
   * ViewData. A UIView opened under this path triggers "inviteView_Init" and "inviteView_Close".
   */
  readonly invite = view("inviteView");
  readonly collectGift = view("collectionGift");
  readonly checkUpdate = view("checkUpdate");
  readonly unLockClaw = view("unLockClaw");
  readonly commonTipView = view("commonTipView");
  readonly useTipView = view("useTipView");
  /**
   * Here the key has the longer name, while the prefab is "boxReward".
   */
  readonly boxRewardView = view("boxReward");
  readonly modelClothes = view("modelClothes");
  readonly boxRewardTip = view("boxRewardTip");
  readonly superModel = view("superModel");
  readonly dragonBoat = view("dragonBoat");
  readonly getLotteryTimes = view("getLotteryTimes");
  readonly paintEggshell = view("paintEggshell");
  readonly videoTips = view("videoTips");
  readonly capsuleToys = view("capsuleToys");
  readonly capsuleToysTimes = view("capsuleToysTimes");
  readonly superStart = view("superStart");
  readonly offline = view("offline");
  readonly rankView = view("rankView");
  readonly piggyBank = view("piggyBank");
  readonly superPet = view("superPet");
  readonly subdomain = view("subdomain");
  readonly giftView = view("giftView");
  readonly storeView = view("storeView");
  readonly orderForm = view("orderForm");
  readonly rewardView = view("rewardView");
  readonly redeemCode = view("redeemCode");
  readonly onlineReward = view("onlineReward");
  readonly receiveReward = view("receiveReward");
  readonly PvpView = view("PvpView");
  readonly mulPve = view("mulPve");
  readonly matching = view("matching");
  readonly getHeadSkin = view("getHeadSkin");
  readonly limitSignIn = view("limitSignIn");
  readonly readEmail = view("readEmail");
  readonly emailView = view("emailView");
  readonly pharaoh = view("pharaoh");
  readonly mulSelectLevel = view("mulSelectLevel");
  readonly selectPower = view("selectPower");
  readonly permission = view("permission");
  readonly userAgreement = view("userAgreement");
  readonly privacyPolicy = view("privacyPolicy");
  readonly selectLanguage = view("selectLanguage");
  readonly TempLifeTip = view("TempLifeTip");
  readonly resetLevelTip = view("resetLevelTip");
  readonly bossLevelTip = view("bossLevelTip");
  readonly removeAdView = view("removeAdView");
  readonly disconnectView = view("disconnectView");
  readonly againGetSkinTip = view("againGetSkinTip");
  readonly openGameBox = view("openGameBox");
  readonly tempClawView = view("tempClawView");
  readonly rotaryView = view("rotaryView");
  readonly receiveLifeReward = view("receiveLifeReward");
}
