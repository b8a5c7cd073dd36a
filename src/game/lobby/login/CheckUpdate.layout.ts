/*
 * Lays out the window that tells of a new version: two numbered cards, an arrow between them and a
 * close button. `CheckUpdate` finds `bg`, `btn_close` and the two icons by name, so these names
 * must agree with it.
 */
import { definePrefab, node, part } from "@/engine";
import { dim, panel, picture, roundButton, sheet, text } from "@/ui";
import { CheckUpdate } from "./CheckUpdate";

const art = "res/texture/checkUpdate/";

/**
 * All pieces hang on the card's middle: for x = -184 the number stands at -324. Labels count from
 * 0, so step 1 gets `lab0`.
 */
const step = (number: 1 | 2, side: "left" | "right", label: string, x: number) => [
  sheet(`card${number}`, "well", { x, y: -8, size: [344, 400] }),
  picture(`icon_${side}`, `${art}${side}`, { x: x + 6, y: 24 }),
  picture(`number${number}`, `${art}${number}`, { x: x - 140, y: 158 }),
  text(`lab${number - 1}`, label, { x, y: -168, size: [320, 48], font: 27 }),
];

definePrefab("res/prefab/view/checkUpdate", () =>
  node(
    "checkUpdate",
    { size: [1334, 750] },
    [part(CheckUpdate, { aniType: "scale" })],
    [
      dim("bg"),
      node(
        "view",
        {},
        [],
        [
          panel("bgFrame", { size: [820, 520], title: "发现新版本", closed: true }),
          ...step(1, "left", "先退出游戏", -184),
          ...step(2, "right", "再打开，就是新版本", 184),
          picture("arrow", "res/screen/collection-gift/arrow", { y: 0 }),
          roundButton("btn_close", "close", { x: 392, y: 248 }),
        ],
      ),
    ],
  ),
);
