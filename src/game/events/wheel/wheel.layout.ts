/*
 * Lays out the prize wheel's page: the wheel at the left, the count of spins at the right and a
 * touch blocker over both. RotaryView finds the nodes by name, fills in icons, labels and counts,
 * and turns the table, lamps and pointer. Sectors are all built upright at the top; the view then
 * turns each to its place.
 */
import { BlockInput, Button, definePrefab, Graphics, Layout, node, part, type SceneNode } from "@/engine";
import { VideoIcon } from "@/platform/views/VideoIcon";
import {
  fill,
  type Hue,
  paragraph,
  picture,
  ribbon,
  room,
  roundButton,
  screen,
  sheet,
  stars,
  stick,
  text,
  turning,
  tutorBird,
} from "@/ui";
import { RotaryView } from "./RotaryView";

const art = "res/screen/prize-wheel/";
/**
 * RotaryView hides cells beyond the day's prizes but adds none, so this must not be less than
 * their number. Six prizes would take 60 degrees each and leave two cells hidden.
 */
const SECTORS = 8;
/**
 * Repeats after four sectors, so with eight no neighbours share a colour, not even the last and
 * the first.
 */
const edges: Hue[] = ["yellow", "blue", "purple", "green"];

/** Turned about the wheel's middle; its prize lies towards the rim. */
const sector = (_: unknown, index: number): SceneNode =>
  node(
    `RewardItem${index}`,
    {},
    [],
    [
      picture("Icon", "", { y: 212, box: [96, 90] }),
      text("LblDesc", "", { y: 150, size: [112, 34], font: 27, edge: edges[index % edges.length] }),
      text("chance", "", { y: 119, size: [80, 24], font: 18, edge: edges[index % edges.length] }),
      node("veil", {}, [part(Graphics)]),
      picture("flag", "badge-check", { y: 212, scale: 1.3, active: false }),
    ],
  );

/**
 * Only "Table" turns with the spin; stand, ring, pointer and button are its siblings and so stay
 * in place.
 */
const wheel = () =>
  node(
    "rotaryNode",
    { x: -147, y: -13 },
    [],
    [
      picture("stand", `${art}stand`, { y: -270 }),
      picture("ring", `${art}ring`, { y: -2 }),
      node(
        "Table",
        {},
        [],
        [picture("disc", `${art}table`), node("Rewards", {}, [], Array.from({ length: SECTORS }, sector))],
      ),
      picture("lamps", `${art}lamps`),
      node("pointer", { y: 312 }, [], [picture("img", `${art}pointer`, { y: -14 })]),
      node(
        "BtnDraw",
        { size: [164, 164] },
        [part(Button)],
        [
          picture("plate", `${art}button`, { y: -2 }),
          text("txt", "抽奖", { y: 12, size: [124, 60], font: 48, edge: "coral" }),
          node(
            "lblLayout",
            { y: -38, size: [10, 34] },
            [part(Layout, { type: "row", spacingX: 6, resize: true })],
            [
              picture("video", "video-badge", { size: [32, 32], parts: [part(VideoIcon)] }),
              text("times", "", { size: [48, 32], font: 25, edge: "coral" }),
            ],
          ),
        ],
      ),
      stars("stars", { y: 200 }),
    ],
  );

/**
 * After two draws with three spins left, five pips show: two checked, the third marked as next,
 * two plain.
 */
const pip = (_: unknown, index: number): SceneNode =>
  picture(`pip${index}`, "page-off", { size: [26, 26] }, [
    picture("next", "page-on", { size: [28, 28] }),
    picture("done", "badge-check", { scale: 0.34 }),
  ]);

const side = () =>
  node(
    "side",
    { x: 383 },
    [],
    [
      ribbon("title", "幸运转盘", { y: 230, width: 420, font: 50 }),
      sheet("today", "navy", { y: 20, size: [400, 246] }, [
        text("txt", "今天还能转", { y: 78, size: [360, 40], font: 28, color: 0xbfe6ff }),
        text("num", "", { y: 10, size: [160, 96], font: 84, edge: "yellow", color: 0xffe680 }),
        sheet("well", "well-dark", { y: -70, size: [340, 52] }),
        node(
          "pips",
          { y: -70, size: [10, 26] },
          [part(Layout, { type: "row", spacingX: 12, resize: true })],
          Array.from({ length: SECTORS }, pip),
        ),
      ]),
      tutorBird("bird", { x: -110, y: -315, scale: 1.08 }),
      picture("bubble", "speech-bubble", { x: 105, y: -203, scaleX: 0.74, scaleY: 0.76 }),
      paragraph("lbl_talk", "每格一天只中一次", { x: 112, y: -203, size: [190, 66], font: 23 }),
    ],
  );

// The touch node comes last, so while a spin has it active it keeps touches from the draw and
// close buttons alike. The beams share the wheel's x and y to turn about its middle; move them
// together.
definePrefab("res/prefab/view/rotaryView", () =>
  screen(
    "rotaryView",
    part(RotaryView, { aniType: "fadeIn" }),
    [
      wheel(),
      side(),
      roundButton("BtnClose", "close", { parts: [stick({ right: 20, top: 18 })] }),
      node("touchNode", { size: [1334, 750], active: false }, [fill(), part(BlockInput)]),
    ],
    [
      room(),
      picture("beams", "rays", {
        x: -147,
        y: -13,
        scale: 3,
        opacity: 60,
        parts: [turning],
      }),
    ],
  ),
);
