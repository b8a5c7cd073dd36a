/*
 * Lays out the developers' screen: section tabs at the left, a scrolling column of buttons and
 * switches beside them, then cards with input fields and a list of ids. Tabs, buttons and switches
 * are generated from the tables in panelActions, whose keys become node names and whose labels
 * become texts. An entry added to one of those tables thus appears without a change here.
 */
import { Button, definePrefab, EditBox, Layout, node, part, type SceneNode } from "@/engine";
import {
  dim,
  panel,
  paragraph,
  picture,
  roundButton,
  screen,
  scrollList,
  sheet,
  tab,
  text,
  textButton,
  toggle,
} from "@/ui";
import { ScrollSort } from "@/vq/scripts/ScrollSort";
import { GMView } from "./GMView";
import { GmPropInfo } from "./GmPropInfo";
import { panelButtons, panelToggles, sections } from "./panelActions";

/**
 * Shared by the buttons, the switch rows and the scroll list around them, so that they stay flush.
 */
const WIDE = 230;
/**
 * Given both to the row itself and to ScrollSort as its item size; the two must agree for the rows
 * to stand right.
 */
const ROW: [width: number, height: number] = [330, 92];
const CARD = 366;

/**
 * The height of 10 is just a start: with resize on, Layout fits the node to its children.
 */
const column = (name: string, width: number, children: SceneNode[], spacingY = 10) =>
  node(name, { size: [width, 10] }, [part(Layout, { type: "column", resize: true, spacingY })], children);

/**
 * One column for a group, one button for an entry. The group dataBtns is painted red to stand out
 * from the blue ones.
 */
const buttons = () =>
  Object.entries(panelButtons).map(([name, group]) =>
    column(
      name,
      WIDE,
      Object.entries(group).map(([button, { label }]) =>
        textButton(button, label, { kind: "s", width: WIDE, hue: name === "dataBtns" ? "red" : "blue" }),
      ),
    ),
  );

/**
 * The switch bears the table's key itself, and the row around it the key with "Row" added, so a
 * search by key finds the switch and not its row.
 */
const toggles = () =>
  Object.entries(panelToggles).map(([name, group]) =>
    column(
      name,
      WIDE,
      Object.entries(group).map(([switcher, { label }]) =>
        node(
          `${switcher}Row`,
          { size: [WIDE, 56] },
          [],
          [
            text("txt", label, { x: -38, size: [140, 40], font: 24, align: "left" }),
            toggle(switcher, "switch", { x: 74, scale: 0.8 }),
          ],
        ),
      ),
    ),
  );

/** A field to type into, with the button that takes it. */
const entry = (
  name: string,
  hint: string,
  button: string,
  label: string,
  look: { maxLength?: number; y?: number } = {},
) => {
  const { maxLength = 20, y = 0 } = look;
  // Typed text and hint share one box, so both start at the same spot. Its 186 leaves 14 free at
  // either side of the 214 wide well.
  const inner = { size: [186, 40] as [number, number], align: "left" as const };
  // Returns two siblings without a parent. The well reaches from -165 to 49 and the button from 52
  // to 168, which fits a card whose half width is 183.
  return [
    picture(name, "well", { x: -58, y, size: [214, 56], parts: [part(EditBox, { maxLength })] }, [
      text("text", "", { ...inner, font: 25 }),
      paragraph("placeholder", hint, { ...inner, font: 18, lineHeight: 19, color: 0x7d97b1 }),
    ]),
    textButton(button, label, { x: 110, y: y - 2, kind: "s", width: 116 }),
  ];
};

/**
 * Children are placed from the card's middle, while the title keeps 30 below the upper edge: at y
 * = 38 in a card 136 high, at 60 in one of 180.
 */
const card = (name: string, title: string, height: number, children: SceneNode[]) =>
  sheet(name, "light", { size: [CARD, height] }, [
    text("title", title, { y: height / 2 - 30, size: [CARD - 40, 34], font: 25 }),
    ...children,
  ]);

/** Chooses what the list beside it shows. */
const listToggle = (name: string, label: string, isChecked = false) => [
  toggle(name, "check", { x: -138, y: -52, scale: 0.8, isChecked }),
  text(`${name}Label`, label, { x: 30, y: -52, size: [270, 36], font: 22, align: "left" }),
];

/**
 * Anchored at its upper edge, so the column grows downwards from y = 248 as cards are added. Of
 * the two list switches the first starts checked, so one list is chosen when the screen opens.
 */
const functions = () =>
  node(
    "funcScrollView",
    { x: -190, y: 248, size: [CARD, 10], anchor: [0.5, 1] },
    [part(Layout, { type: "column", resize: true, spacingY: 10 })],
    [
      card("selectLevel", "跳关", 136, [
        node(
          "levelInput",
          { y: -20 },
          [],
          entry("levelEditBox", "关卡跳转 例如:1-1", "btn_jumpLevel", "跳关"),
        ),
      ]),
      card("addProp", "添加删除道具", 180, [
        node(
          "skinInput",
          { y: 6 },
          [],
          entry("skinIdEditBox", "道具Id(空格)数量 例如:1 1000", "btn_addProp", "修改"),
        ),
        ...listToggle("toggle_checkSkinId", "查看道具Id", true),
      ]),
      card("initData", "初始化数据", 180, [
        node(
          "initDataInput",
          { y: 6 },
          [],
          entry("initDataEditBox", "对应Id", "btn_addInitData", "初始化", { maxLength: 40 }),
        ),
        ...listToggle("toggle_checkinitData", "查看对应Id"),
      ]),
    ],
  );

/**
 * Stands hidden in the panel beside the tools, not inside the scroll list. The label is 48
 * narrower than the row, 282 of 330, which leaves a margin for the frame.
 */
const row = () =>
  picture(
    "gmPropInfo",
    "card-common",
    { size: ROW, active: false, parts: [part(Button), part(GmPropInfo)] },
    [paragraph("lbl_propId", "", { y: 3, size: [ROW[0] - 48, 62], font: 21, align: "left" })],
  );

// Tabs follow the order of the sections table, and !i checks just the first. The two yellow
// buttons and the close button are children of the screen, not of the panel, so moving bgFrame
// wouldn't take them along.
definePrefab("res/prefab/view/GMView", () =>
  screen(
    "GMView",
    part(GMView, { aniType: "scale" }),
    [
      panel("bgFrame", { size: [1230, 640], title: "开发者工具", closed: true }, [
        node(
          "btnNode",
          {},
          [],
          [
            node(
              "toggleScrollView",
              { x: -490, y: 250, size: [190, 10], anchor: [0.5, 1] },
              [part(Layout, { type: "column", resize: true, spacingY: 14 })],
              Object.entries(sections).map(([name, { label }], i) =>
                tab(name, label, { width: 190, isChecked: !i }),
              ),
            ),
            scrollList("btnsScrollView", { x: -278, y: -10, size: [WIDE, 530], spacing: 10 }, [
              column("clickBtn", WIDE, buttons()),
              column("toggleBtn", WIDE, toggles()),
            ]),
          ],
        ),
        node(
          "tools",
          { x: 210 },
          [],
          [
            functions(),
            scrollList("propIDScrollView", {
              ...{ x: 194, y: -16, size: [350, 532], spacing: 8, padding: 4 },
              parts: [part(ScrollSort, { itemWidth: ROW[0], itemHeight: ROW[1] })],
            }),
          ],
        ),
        row(),
      ]),
      textButton("btn_unlockLevel", "解锁所有关卡", { x: -190, y: -205, width: 340, hue: "yellow" }),
      textButton("btn_addGold", "添加所有道具", { x: 194, y: -205, width: 340, hue: "yellow" }),
      roundButton("btn_close", "close", { x: 597, y: 308 }),
    ],
    [dim()],
  ),
);
