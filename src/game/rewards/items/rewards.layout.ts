import { definePrefab, Layout, node, type Part, part, type SceneNode } from "@/engine";
import { adButton } from "@/platform/nativeAds/adCard";
import {
  dialogScreen,
  dim,
  paragraph,
  picture,
  type Rarity,
  ribbon,
  roundButton,
  screen,
  scrollList,
  text,
  textButton,
} from "@/ui";
import { ScrollSort } from "@/vq/scripts/ScrollSort";
import { fireworks, headline } from "./celebration";
import { GetRewardView } from "./GetRewardView";
import { ReceiveLifeReward } from "./ReceiveLifeReward";
import { RewardItem } from "./RewardItem";
import { RewardView } from "./RewardView";
import { type RewardSlot, rewardSlots } from "./rewardSlots";

const row = (name: string, y: number, spacingX: number, children: SceneNode[] = []) =>
  node(name, { y, size: [10, 100] }, [part(Layout, { type: "row", spacingX, resize: true })], children);

/** The dark stripe on which rewards lie. */
const band = () => picture("band", "res/screen/reward/band", { scaleX: 1.5 });

const edges: Record<Rarity, "blue" | "purple" | "yellow"> = {
  common: "blue",
  rare: "blue",
  epic: "purple",
  legend: "yellow",
};

const slot = ({ name, rarity, icon, title }: RewardSlot) =>
  node(
    name,
    { size: [212, 240] },
    [],
    [
      picture("bg", `card-${rarity}`, { size: [212, 246] }),
      picture("glow", "glow", { y: 12, size: [210, 210], opacity: 200 }),
      picture("icon", icon && `res/texture/${icon}`, { y: 8, box: [130, 130] }),
      text("num", "", { y: -80, size: [180, 52], font: 42, edge: edges[rarity] }),
      ...(title
        ? [
            ribbon("name", title, {
              y: 116,
              width: 262,
              hue: rarity === "legend" ? "gold" : "blue",
              font: 24,
              scale: 0.92,
            }),
          ]
        : []),
    ],
  );

definePrefab("res/prefab/view/getReward", () =>
  screen(
    "getReward",
    part(GetRewardView, { aniType: "scale" }),
    [
      node(
        "bgFrame",
        { y: 60, size: [1100, 380] },
        [],
        [
          band(),
          row("slots", -4, 42, rewardSlots.map(slot)),
          headline("恭喜获得奖励", { y: 192 }),
          node("ad", { y: -200, active: false }),
          roundButton("btn_close", "close", { x: 480, y: 190 }),
        ],
      ),
      row("btnLayout", -250, 40, [
        adButton("btn_ad"),
        textButton("btn_again", "再领一次", { hue: "purple", width: 260, icon: "video-badge" }),
        textButton("btn_confirm", "确定", { width: 260 }),
        textButton("btn_confirm2", "确定", { width: 260 }),
      ]),
      text("lbl_tip", "点击空白处也可以关闭", { y: -220, size: [700, 40], font: 26, edge: "blue" }),
    ],
    [dim("mask", 0.78), fireworks(60)],
  ),
);

/** The cell of reward lists: what it is and how many. */
const rewardCell = (name: string, side: number) =>
  node(
    name,
    { size: [side, side * 1.2] },
    [part(RewardItem)],
    [
      picture("bg", "card-common", { size: [side + 8, side * 1.2 + 10] }),
      picture("icon", "", { y: side * 0.14, box: [side * 0.7, side * 0.7] }),
      text("num", "", { y: -side * 0.4, size: [side - 18, side * 0.26], font: side * 0.19, edge: "blue" }),
    ],
  );

definePrefab("res/prefab/component/rewardItem", () => rewardCell("rewardItem", 144));
definePrefab("res/prefab/component/shopGiftReward", () => rewardCell("shopGiftReward", 80));
definePrefab("res/prefab/component/giftRewardItem", () => rewardCell("giftRewardItem", 138));

const cells: Part = part(ScrollSort, { itemWidth: 144, itemHeight: 173 });

definePrefab("res/prefab/view/rewardView", () =>
  screen(
    "rewardView",
    part(RewardView, { aniType: "scale" }),
    [
      node(
        "bgFrame",
        { y: 60, size: [1100, 380] },
        [],
        [
          band(),
          row("row", -10, 14),
          scrollList("list", { y: -8, size: [1130, 276], type: "grid", spacing: 14, parts: [cells] }),
          headline("恭喜获得奖励", { y: 192 }),
        ],
      ),
      text("lbl_tip", "触手在角色界面的“背包”页签领取", { y: -134, size: [900, 36], font: 26, edge: "blue" }),
      row("btnLayout", -236, 50, [
        textButton("btn_equip", "立刻装备", { hue: "blue", kind: "l", width: 290, font: 38 }),
        textButton("btn_confirm", "确定", { kind: "l", width: 290, font: 38 }),
      ]),
    ],
    [dim("mask", 0.78), fireworks(60)],
  ),
);

definePrefab("res/prefab/view/receiveLifeReward", () =>
  dialogScreen(
    "receiveLifeReward",
    part(ReceiveLifeReward, { aniType: "scale" }),
    { size: [760, 500], title: "首次购买奖励" },
    [
      picture("rays", "rays", { y: 56, scale: 0.5 }),
      picture("heart", "heart-full", { y: 66, scale: 2.8 }),
      text("lbl_infinite", "∞", { x: 64, y: 26, font: 72, edge: "red" }),
      paragraph("lbl_des", "购买任何奖励，游戏将不清档(无限生命)", { y: -64, size: [640, 80], font: 30 }),
      textButton("btn_confirm", "领取", { y: -158, width: 240 }),
      roundButton("btn_info", "info", { x: 316, y: -180, scale: 0.7 }),
    ],
  ),
);
