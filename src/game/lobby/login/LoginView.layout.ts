/*
 * Lays out the loading screen: the game's name in loose pieces, the progress bar with its
 * airplane, the notices and two host buttons. `LoginView` finds the nodes by name and moves or
 * shows them, while `Logo` sits on the node that holds the pieces. Parts that depend on the host
 * get their tables from here.
 */
import { definePrefab, node, part } from "@/engine";
import { FixByPlatform } from "@/platform/layoutFixes/FixByPlatform";
import { LoadImgByPlatform } from "@/platform/layoutFixes/LoadImgByPlatform";
import { PLATFORMS_TYPE } from "@/platform/platformTypes";
import { bobbing, coast, namePlace, picture, progressBar, roundButton, screen, stick, text } from "@/ui";
import { LoginView } from "./LoginView";
import { Logo } from "./Logo";

/** From the back; the middles lie around that of the whole name. */
const pieces: [string, x: number, y: number][] = [
  ["outline", -4, -35],
  ["plane", 128, 214],
  ["tentacle-up", 93, 73],
  ["letter-K", -451, -34],
  ["letter-e", -289, -68],
  ["letter-l", -185, -34],
  ["letter-v", -67, -65],
  ["letter-s", 301, -67],
  ["letter-k-2", 453, -30],
  ["tentacle-left", -206, -150],
  ["tentacle-stem", 329, -80],
  ["letter-a", 101, -66],
];

/**
 * A sparse list with the platform's number as index. Only two hosts have a logo of their own; for
 * the others the entry is undefined.
 */
const platFormName: string[] = [];
platFormName[PLATFORMS_TYPE.PLATFORMS_TYPE_OPPO] = "logo_oppo";
platFormName[PLATFORMS_TYPE.PLATFORMS_TYPE_QQ] = "logo_quorvaneQQ";

/**
 * `host` starts without an image and gets its part the table above. The pieces share one parent,
 * `name`, so their places are relative to it.
 */
const logo = () =>
  node(
    "logo",
    namePlace,
    [],
    [
      picture("host", "", { parts: [part(LoadImgByPlatform, { platFormName })] }),
      node(
        "name",
        {},
        [part(Logo)],
        pieces.map(([name, x, y]) => picture(name, `res/screen/login/${name}`, { x, y })),
      ),
    ],
  );

/** The sea never lies still. */
const swell = () => bobbing(10, 1.6);

/**
 * Starts inactive; `LoginView` switches it on in `onInit` for the hosts that support it. Otherwise
 * it could show up on a host where it does nothing.
 */
const hostButton = (name: string, kind: "sound" | "settings", label: string, top: number) =>
  roundButton(name, kind, { active: false, parts: [stick({ right: 24, top })] }, [
    text("txt", label, { y: -50, size: [110, 32], font: 24, edge: "blue" }),
  ]);

/** Only these hosts have a version of their own to tell. */
const onQuickGames = part(FixByPlatform, {
  isFixShow: true,
  fixes: {
    Default_Show: false,
    WECHAT_Show: false,
    BYTEDANCE_Show: false,
    KWAI_Show: false,
    QQ_Show: false,
    OPPO_Show: true,
    VIVO_Show: true,
  },
});

// The bar is 700 wide around the middle, from -350 to 350. `LoginView.setVal` uses the same 700
// and the airplane's start at -410, so a change of either number here must be made there too. The
// airplane is anchored at its left end, which stays 60 left of the bar's end.
definePrefab("res/prefab/view/login", () =>
  screen(
    "login",
    part(LoginView),
    [
      logo(),
      progressBar("progressBar", { y: -272, size: [700, 34], hue: "yellow" }),
      text("progressVal", "00%", { y: -271, font: 26, edge: "blue" }),
      // Its nose is where the bar ends.
      picture("img_airplane", "res/screen/login/plane", { x: -410, y: -262, anchor: [0, 0.5], scale: 0.66 }),
      text("lbl_loading", "正在出海", { y: -318, font: 28, edge: "blue" }),
      text("lbl_health", "适度游戏益脑，沉迷游戏伤身。合理安排时间，享受健康生活。", {
        y: -353,
        size: [1000, 28],
        font: 19,
        edge: "blue",
      }),
      text("sdkVersionLabel", "", {
        font: 18,
        edge: "blue",
        align: "left",
        size: [260, 28],
        parts: [stick({ left: 24, top: 18 }), onQuickGames],
      }),
      hostButton("serviceBtn", "sound", "客服", 24),
      hostButton("repairBtn", "settings", "修复", 140),
    ],
    coast([swell()]),
  ),
);
