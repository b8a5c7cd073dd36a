/*
 * Builds the row of a leaderboard, the screen with the boards and the bare screen for the friends'
 * ranking. The row is a prefab of its own, because RankView takes such nodes from a pool and puts
 * them into both "rankList" and "myRank". RankItem and RankView find their nodes by name and path,
 * so these names are a contract with them. Pictures and texts left empty here get their content
 * from RankItem.
 */
import {
  definePrefab,
  Graphics,
  Mask,
  node,
  type Part,
  part,
  type SceneNode,
  Skeleton,
  ToggleGroup,
} from "@/engine";
import { OctopusFigure } from "@/game/lobby/select/OctopusFigure";
import {
  bobbing,
  dim,
  panel,
  paragraph,
  picture,
  room,
  roundButton,
  SOFT_INK,
  Swing,
  screen,
  scrollList,
  stars,
  stick,
  tab,
  text,
  WHITE,
} from "@/ui";
import { ScrollSort } from "@/vq/scripts/ScrollSort";
import { RankItem } from "./RankItem";
import { RankView } from "./RankView";
import { SubdomainView } from "./SubdomainView";

/**
 * RankItem repeats these numbers in the look of the other players' rows, and ScrollSort below is
 * told them as the size of an item, so all of them must agree.
 */
const ROW: [width: number, height: number] = [884, 104];

/** An octopus with any tentacles, as small as the row. */
const octopus = () =>
  node(
    "octopusNode",
    { x: -282, scale: 0.56 },
    [part(OctopusFigure)],
    [
      node("octopusHand"),
      node("octopusHead", { scale: 0.46 }, [part(Skeleton, { data: "res/skeleton/octohead/octohead" })]),
    ],
  );

/** A light that fades to the right; its node gives it the medal's colour. */
const shine: Part = (paper) => {
  const graphics = paper.addComponent(Graphics);
  // The 30 bands of 11 make 330, from the box's left edge at -440 to -110. Their alpha falls from
  // 0.85 in the first to about 0.03 in the last.
  const [bands, width] = [30, 11];
  for (let i = 0; i < bands; i++)
    graphics.rect(-440 + i * width, -50, width, 100, { color: WHITE, alpha: 0.85 * (1 - i / bands) });
};

/**
 * A radius of 26 on a window of 52 makes a circle, and the picture's box of 62 reaches beyond it,
 * so no edge of the picture shows. The ring stands outside the window, where the mask does not cut
 * it, and RankItem hides it for a player without a picture address.
 */
const face = () =>
  node(
    "face",
    { x: -182 },
    [],
    [
      picture("ring", "slot-rare", { size: [72, 74] }),
      node(
        "window",
        { size: [52, 52], y: 1 },
        [part(Mask, { radius: 26 })],
        [picture("img_head", "", { box: [62, 62] })],
      ),
    ],
  );

// The tag, lbl_index and notIn share one spot: a medal shows the tag alone, a lower place the tag
// with its number, and a place off the list only notIn. lbl_notInfo lies outside infoNode because
// it is shown just when infoNode is hidden. The name grows to the right from -134, while score and
// time end at 412.
definePrefab("res/prefab/component/rankItem", () =>
  node(
    "rankItem",
    { size: ROW },
    [part(RankItem)],
    [
      picture("bg", "res/texture/rank/item_bg", { size: ROW }),
      node("shineBox", { size: [880, 100] }, [part(Mask, { radius: 22 })], [node("shine", {}, [shine])]),
      node(
        "infoNode",
        {},
        [],
        [
          picture("tag", "", { x: -388 }),
          text("lbl_index", "", { x: -388, y: 1, size: [50, 36], font: 28, edge: "grey" }),
          text("notIn", "未上榜", { x: -388, size: [92, 60], font: 24, wrap: true, color: 0x8a5a1c }),
          octopus(),
          face(),
          paragraph("lbl_nickName", "", {
            x: -134,
            anchor: [0, 0.5],
            size: [300, 76],
            font: 31,
            align: "left",
          }),
          text("lbl_fight", "", { x: 412, anchor: [1, 0.5], size: [322, 40], font: 28, align: "right" }),
          text("lbl_time", "", {
            x: 412,
            y: -16,
            anchor: [1, 0.5],
            size: [322, 32],
            font: 22,
            align: "right",
          }),
        ],
      ),
      text("lbl_notInfo", "暂无排行榜数据", { size: [600, 44], font: 28, color: SOFT_INK }),
    ],
  ),
);

/**
 * The order counts: RankView reads a tab's position as 0 for power, 1 for stages and 2 for
 * friends, and it looks up toggle_friend by name to hide it.
 */
const tabs: [name: string, text: string, icon: string][] = [
  ["toggle_power", "战力榜", "power"],
  ["toggle_stage", "关卡榜", "gameClub"],
  ["toggle_friend", "好友榜", "invite"],
];

/**
 * Each caller gives its own time, so the crown, the starfish and the urchin do not move in step.
 */
const hopping = (name: string, key: string, x: number, y: number, upDownTime: number) =>
  picture(name, key, {
    ...{ x, y },
    parts: [bobbing(16, upDownTime)],
  });

/** A podium that waits for somebody. */
const empty = (): SceneNode =>
  node(
    "notRank",
    { x: 90, y: -9, active: false },
    [],
    [
      picture("view", "res/screen/rank-empty/view", { y: 28 }),
      picture("podium", "res/screen/rank-empty/podium", { y: -39 }),
      hopping("crown", "res/screen/rank-empty/crown", 0, 90, 1),
      hopping("starfish", "res/texture/pet/10000004", -246, -62, 0.34),
      hopping("urchin", "res/texture/pet/10000001", 246, -70, 0.42),
      text("lbl", "暂无排行榜数据", { y: -196, size: [800, 52], font: 38, color: 0x2f5f8c }),
    ],
  );

// The tabs stand at -196, 97 and 390, which leaves 13 between widths of 280. The empty podium, the
// list and subContextView share the frame, and RankView switches between them. "myRank" has no
// content of its own: showOwn puts one row at its middle, and the stars at the same point are set
// off if that row holds first place.
definePrefab("res/prefab/view/rankView", () =>
  screen(
    "rankView",
    part(RankView, { aniType: "fadeIn" }),
    [
      picture("champion", "res/screen/rank/champion", {
        ...{ x: -518, y: -351, anchor: [0.5, 0] },
        parts: [
          part(Swing, { seconds: 1.3, from: { scaleX: 1, scaleY: 1 }, to: { scaleX: 0.99, scaleY: 1.025 } }),
        ],
      }),
      node(
        "ToggleContainer",
        { y: 250 },
        [part(ToggleGroup)],
        tabs.map(([name, caption, icon], i) =>
          tab(name, caption, { x: -196 + 293 * i, width: 280, icon: `res/texture/icon/${icon}` }),
        ),
      ),
      panel("frame", { x: 90, y: -33, size: [940, 512], closed: true }),
      empty(),
      scrollList("rankList", {
        ...{ x: 90, y: -19, size: [904, 448], spacing: 8, padding: 6 },
        parts: [part(ScrollSort, { itemWidth: ROW[0], itemHeight: ROW[1] })],
      }),
      node("subContextView", { x: 90, y: -33, size: [904, 470] }),
      node("myRank", { x: 90, y: -304 }),
      stars("stars", { x: 90, y: -304 }),
      node(
        "title",
        {},
        [stick({ left: 62, top: 48 })],
        [
          picture("icon", "res/texture/icon/rank", { box: [78, 78] }),
          text("txt", "排行榜", {
            x: 52,
            anchor: [0, 0.5],
            size: [300, 64],
            font: 50,
            edge: "navy",
            align: "left",
          }),
        ],
      ),
      roundButton("btn_close", "close", { parts: [stick({ right: 20, top: 16 })] }),
    ],
    [room()],
  ),
);

// There is no node for the ranking itself, since the host draws it when SubdomainView asks for it
// on showing.
definePrefab("res/prefab/view/subdomain", () =>
  screen(
    "subdomain",
    part(SubdomainView),
    [roundButton("btn_close", "close", { parts: [stick({ right: 20, top: 16 })] })],
    [dim()],
  ),
);
