import { definePrefab, node, part, type SceneNode } from "@/engine";
import { dim, fill, picture, text, textButton } from "@/ui";
import { AniType, NodeAni } from "@/vq/scripts/NodeAni";
import { ScrollNum } from "@/vq/scripts/ScrollNum";
import { GameResultView } from "./GameResultView";
import { HeartInfo } from "./HeartInfo";

/** What was won, beside its picture. */
const prize = (
  name: string,
  labelName: string,
  icon: string,
  x: number,
  card: string,
  edge: "yellow" | "coral",
) =>
  node(
    name,
    { x },
    [],
    [
      picture("bg", card, { size: [280, 108] }),
      picture("icon", icon, { x: -86, size: [82, 82] }),
      text(labelName, "+0", { x: 44, size: [160, 60], font: 46, edge, parts: [part(ScrollNum)] }),
    ],
  );

/** Half a heart, hanging from its upper end. */
const half = (name: string, picture_: string) =>
  node(name, { anchor: [0.5, 0] }, [], [picture("img", picture_)]);

const hearts = () =>
  node(
    "heartInfo",
    { x: 0, y: 22 },
    [part(HeartInfo)],
    [
      text("label", "剩余生命", { x: -190, size: [170, 40], font: 28, align: "right" }),
      node("heartShow", { x: 70, size: [300, 60] }, []),
      text("lbl_infinite", "∞", { x: 0, font: 56, edge: "red" }),
      node(
        "heart",
        { active: false, size: [60, 56] },
        [],
        [half("heart_left", "heart-full"), half("heart_right", "heart-full")],
      ),
    ],
  );

const getButton = (): SceneNode =>
  node(
    "btn_get",
    { size: [300, 92], y: -30 },
    [],
    [
      textButton("background", "", { hue: "green", kind: "l", width: 300 }),
      text("txt", "领取", { y: 6, size: [240, 60], font: 40, edge: "green" }),
      picture("getLife", "heart-full", { x: 130, y: 36, scale: 0.8 }),
      picture("hand", "hand", { x: 60, y: -50 }),
    ],
  );

const doubleButton = (): SceneNode =>
  textButton("btn_doubleGet", "", { hue: "yellow", kind: "l", width: 420 }, [
    picture("video", "video-badge", { x: -168, y: 8 }),
    text("lbl_mul", "视频2倍领取", { x: 22, y: 10, size: [320, 50], font: 36, edge: "yellow" }),
    node(
      "mulCount",
      { x: 150, y: 56 },
      [],
      [
        picture("bg", "sale-badge", { size: [190, 54], sprite: { type: "simple" } }),
        text("lbl_extra", "额外", { x: -46, size: [70, 36], font: 22, edge: "red" }),
        text("lbl_mulCount", "0", { x: 36, size: [90, 40], font: 28, edge: "red" }),
      ],
    ),
    picture("doublueGetLife", "heart-full", { x: 190, y: 40, scale: 0.8 }),
  ]);

definePrefab("res/prefab/view/gameResult", () =>
  node(
    "gameResult",
    {},
    [part(GameResultView, { aniType: 2 }), fill()],
    [
      dim("mask", 0.75),
      node(
        "view",
        {},
        [fill()],
        [
          node(
            "commonView",
            {},
            [],
            [
              picture("rays", "rays", {
                x: -390,
                y: 10,
                scale: 1.9,
                parts: [part(NodeAni, { curAniType: AniType.AutoRotation })],
              }),
              picture("panel", "dialog", { x: 250, y: 20, size: [700, 480] }),
              node(
                "iconLayout",
                {},
                [],
                [
                  picture("success_head", "", { x: -390, y: 0 }),
                  picture("ribbon", "ribbon", { x: 250, y: 255, size: [560, 92], scale: 1.1 }),
                  text("lab_ttile", "成功", { x: 250, y: 268, size: [340, 64], font: 50, edge: "coral" }),
                ],
              ),
              node("life", { x: 250 }, [], [hearts()]),
            ],
          ),
          node(
            "resultView",
            { x: 250, y: -55 },
            [],
            [
              node(
                "moneyShow",
                { y: 205 },
                [],
                [
                  prize(
                    "goldShow",
                    "lbl_goldCount",
                    "res/texture/commonUI/gold",
                    -152,
                    "card-legend",
                    "yellow",
                  ),
                  prize(
                    "shellShow",
                    "lbl_shellCount",
                    "res/texture/gameResultUI/icon_shell",
                    152,
                    "card-epic",
                    "coral",
                  ),
                ],
              ),
              getButton(),
              doubleButton(),
            ],
          ),
          node("ad"),
          node("BannerLayout"),
        ],
      ),
    ],
  ),
);
