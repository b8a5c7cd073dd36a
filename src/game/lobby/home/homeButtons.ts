/*
 * Describes the small buttons of the home screen as data: one table sorts them into columns, and
 * each entry says how its button looks, which screen it opens, and when it or its red dot is
 * shown. The conditions are functions, so they read the host, the online settings and the player's
 * state at the moment they are called, not when the module loads. Some of them come from
 * `homeDots`, `homeSwitches` and `lottery`. Two exports are derived from the table: a flat list of
 * names with their entries, and the test for news in the drawer.
 */
import { part, type SceneNode } from "@/engine";
import { GameManager } from "@/game/services/GameManager";
import { picture } from "@/ui";
import type { Component } from "@/vq/scripts/Component";
import type { ViewConfig } from "@/vq/scripts/ViewConfig";
import { vq } from "@/vq/scripts/vq";
import { wsconf } from "@/vq/scripts/wsconf";
import { BtnFirstCharge } from "../buttons/BtnFirstCharge";
import { liveDot, type SideButtonOptions } from "../buttons/lobbyButtons";
import { RedPointType } from "../buttons/RedPointManager";
import { homeDots } from "./homeDots";
import { lottery } from "./homeLotteries";
import { canAddShortcut, canFollow, isPetTaken } from "./homeSwitches";

export interface HomeButton {
  label: string;
  /** Its picture; otherwise it is named as the button is. */
  icon?: string;
  look?: SideButtonOptions;
  /**
   * A function, so that nodes are made on each call and no two buttons share one.
   */
  children?: () => SceneNode[];
  /** The screen behind it. What other buttons do is told by `HomeView`. */
  opens?: keyof ViewConfig;
  /** The host is asked first whether the player is known. */
  needsHost?: boolean;
  isSilent?: boolean;
  /** Without it the button is always there, or a component of its own decides. */
  isShown?: () => boolean;
  /** Is there something to be taken behind it? */
  hasNews?: () => boolean;
  /** What else changes on it. */
  refresh?: (button: SceneNode, home: Component) => void;
}

/**
 * Takes a button out of sight while its entry, and so its name in `allHomeButtons`, stays.
 */
const isHidden = () => false;

/** All small buttons of the home screen by their columns, in their order. */
export const homeButtons = {
  left: {
    btn_signIn: { label: "签到", look: { plate: "gold" }, opens: "signInView", hasNews: homeDots.signIn },
    btn_limitSignIn: {
      label: "限时签到",
      opens: "limitSignIn",
      isShown: () => GameManager.limitSignInMgr.activityAwitch,
      hasNews: homeDots.limitSignIn,
    },
    btn_rotary: {
      label: "转盘",
      look: { plate: "purple" },
      // The dot is a child node of its own here, which is why the entry has no `hasNews`.
      children: () => [liveDot(RedPointType.Rotary, 32, 44)],
      opens: "rotaryView",
      isSilent: true,
    },
    btn_firstCharge: {
      label: "免费生命",
      look: { plate: "green", dot: "redPoint", dotIn: "button", parts: [part(BtnFirstCharge)] },
    },
    btn_invite: {
      label: "邀请",
      opens: "invite",
      // The host is tested first; on any other host the online settings are not even read.
      isShown: () => (vq.adMgr.isWX || vq.adMgr.isQQ) && wsconf().showInvite,
      hasNews: homeDots.invite,
    },
    btn_rank: { label: "排行", opens: "rankView", needsHost: true, isShown: () => wsconf().isShowRank },
    btn_systemMsg: {
      label: "订阅",
      // Gone once the player has subscribed, since `isSubscribe` is read anew on each call.
      isShown: () => vq.adMgr.isQQ && !vq.common.isSubscribe && wsconf().showSubscribe,
    },
    btn_removeAd: {
      label: "去广告",
      opens: "removeAdView",
      // All three must hold: the setting is on, the shop can sell, and the player has not yet
      // bought the removal.
      isShown: () =>
        wsconf().isOpenNoAdBtn &&
        GameManager.shopManager.canBuy &&
        !GameManager.userManager.UserData.isBuyRemoveAd,
    },
  },
  right: {
    btn_addShortcut: { label: "加到桌面", icon: "add", isShown: canAddShortcut },
    btn_followDouyin: { label: "关注", icon: "follow", isShown: canFollow },
    btn_dragonboat: lottery({
      manager: "dragonBoatMgr",
      label: "龙舟",
      opens: "dragonBoat",
      dot: "dragonRedPoint",
      time: "dragonActivityTime",
    }),
    btn_capsuleToys: lottery({
      manager: "capsuleToysMgr",
      label: "扭蛋",
      opens: "capsuleToys",
      dot: "capsuleToysRedPoint",
      time: "capsuleToysActTime",
    }),
    btn_superModel: {
      label: "超模",
      opens: "superModel",
      isShown: () => GameManager.superModelManager.isInActivites(),
    },
    btn_addColorSign: { label: "最近常用", icon: "add", isShown: isHidden },
    btn_piggyRank: {
      label: "存钱罐",
      opens: "piggyBank",
      isShown: () => wsconf().isShowPiggyRank,
      hasNews: homeDots.piggyBank,
    },
  },
  /** Behind the gift packs on offer. */
  gifts: {
    btn_superPet: {
      label: "宠物",
      // Made without an image; `refresh` finds the node by this name and loads the pet's picture
      // into it.
      children: () => [picture("superPetImg", "", { y: 12, box: [62, 62] })],
      // `isPetTaken` answers false for a pet without a video count, so such a pet keeps its button
      // as long as the setting is on.
      isShown: () => wsconf().isShowHomePetBtn && !isPetTaken(wsconf().homePetId),
      // Loads the picture only for a pet that `petConf` knows: id 3 would load
      // `texture/homeUI/pet3`. For an unknown id the picture is left as it was.
      refresh(button, home) {
        const { homePetId } = wsconf();
        if (GameManager.petManager.petConf.get(homePetId))
          home.LoadImage(button.get("superPetImg"), `texture/homeUI/pet${homePetId}`);
      },
    },
    btn_headSkin: {
      label: "时装",
      opens: "getHeadSkin",
      isShown: () => GameManager.skinManager.showSuperClothes(),
    },
    btn_pharaoh: {
      label: "法老",
      opens: "pharaoh",
      isShown: () => GameManager.pharaohManager.isInActivites(),
    },
  },
  /** In the drawer at the left edge. */
  welfare: {
    btn_notice: { label: "公告", opens: "notice", isShown: () => !vq.adMgr.isGOOGLE },
    btn_email: {
      label: "邮件",
      look: { plate: "green" },
      opens: "emailView",
      isShown: () => wsconf().showEmail,
    },
    btn_collectGift: {
      label: "收藏有礼",
      look: { plate: "gold" },
      opens: "collectGift",
      isShown: () => vq.adMgr.isWX && wsconf().showCollectGift,
      // Tells of news on every host; `hasDrawerNews` therefore asks `isShown` as well.
      hasNews: () => !GameManager.userManager.FollowAward,
    },
  },
  host: {
    serviceBtn: { label: "客服", icon: "service", isShown: () => vq.adMgr.isWX || vq.adMgr.isTT },
    feedbackBtn: { label: "反馈", icon: "feedback", isShown: () => vq.adMgr.isWX },
    btn_gameLoop: { label: "游戏圈", icon: "gameClub", isShown: () => vq.adMgr.isWX },
    btn_moreGame: {
      label: "更多游戏",
      look: { dot: "redPoint", dotIn: "button" },
      isSilent: true,
      // Oppo needs no setting, QQ needs `isShowAppBox`.
      isShown: () => vq.adMgr.isOppo || (vq.adMgr.isQQ && vq.common.DynamicData.isShowAppBox),
      // `openHostGames` sets `isTouchMoreGame` on QQ, which ends the news. On Oppo there is none
      // at any time.
      hasNews: () => vq.adMgr.isQQ && !GameManager.variableManager.isTouchMoreGame,
    },
    btn_redeemCode: { label: "兑换码", opens: "redeemCode", isShown: isHidden },
  },
} satisfies Record<string, Record<string, HomeButton>>;

/**
 * `satisfies` checks the table yet keeps its literal keys, so this is the union of the column
 * names, and a new column joins it by itself.
 */
export type HomeColumn = keyof typeof homeButtons;

/**
 * Pairs of name and entry, column after column in the table's order. The names become one list
 * here, so they should be unique across columns, not just within one.
 */
export const allHomeButtons: [string, HomeButton][] = Object.values(homeButtons).flatMap((column) =>
  Object.entries<HomeButton>(column),
);

/**
 * A hidden button does not count. An entry takes part only if it has both `isShown` and `hasNews`:
 * the notice and the mail have no `hasNews`, so for now the answer rests on `btn_collectGift`.
 */
export const hasDrawerNews = (): boolean =>
  Object.values<HomeButton>(homeButtons.welfare).some(({ isShown, hasNews }) => isShown?.() && hasNews?.());
