/*
 * Defines the tree in which everything on the screen hangs: background, two empty layers for
 * content, and the model layer with loading sign, input block, dialog and toasts. Scripted play
 * finds its nodes by paths through "Root" and "UIRoot", so these names must stay.
 */
import { BlockInput, definePrefab, node, type Part, part, type SceneNode } from "@/engine";
import { LoadUI } from "@/vq/scripts/LoadUI";
import { ModalUI } from "@/vq/scripts/ModalUI";
import { ToastUI } from "@/vq/scripts/ToastUI";
import { UImodel } from "@/vq/scripts/UImodel";
import { VqRoot } from "@/vq/scripts/VqRoot";
import { coast, dim, fill, gameName, paragraph, picture, ribbon, text, textButton } from "./index";

/** A node as large as the screen. */
const layer = (name: string, parts: Part[] = [], children: SceneNode[] = [], active = true) =>
  node(name, { size: [1334, 750], active }, [fill(), ...parts], children);

/**
 * Starts hidden. The message stands beside "view", not in it, but within the panel's area: the
 * panel reaches from 81 down to -109, the text from -46 to -86.
 */
const loading = () =>
  layer(
    "loadUI",
    [part(BlockInput), part(LoadUI)],
    [
      node(
        "view",
        {},
        [],
        [picture("bg", "panel-navy", { size: [300, 190], y: -14 }), picture("load", "spinner", { y: 14 })],
      ),
      text("msg", "", { y: -66, size: [260, 40], font: 26, edge: "blue" }),
    ],
    false,
  );

/**
 * Starts hidden and without texts. Four lines of 42 make 168 and just fit the paragraph's 170; it
 * ends at -49, and the buttons begin at -82.5. Neither button gets an x here.
 */
const dialog = () =>
  layer(
    "modal",
    [part(ModalUI)],
    [
      dim(),
      node(
        "view",
        {},
        [],
        [
          picture("bg", "dialog", { size: [640, 392] }),
          ribbon("ribbon", "", { y: 180, width: 420 }),
          text("title", "", { y: 192, size: [240, 56], font: 40, edge: "coral" }),
          paragraph("inner", "", { y: 36, size: [540, 170], font: 30, lineHeight: 42 }),
          node(
            "btnBox",
            { y: -122 },
            [],
            [textButton("fail", "", { hue: "grey", width: 210 }), textButton("succeed", "", { width: 210 })],
          ),
        ],
      ),
    ],
    false,
  );

/**
 * Stays active, unlike the dialog, yet shows nothing at first: the list is empty and the item
 * hidden. At -310 a toast 64 high ends at -342, above the screen's lower edge at -375.
 */
const toasts = () =>
  node(
    "toast",
    { y: -310 },
    [part(ToastUI)],
    [
      node("list"),
      node(
        "item",
        { active: false },
        [],
        [picture("bg", "toast", { size: [500, 64] }), text("msg", "", { font: 28, edge: "blue" })],
      ),
    ],
  );

definePrefab("vq/prefab/Root", () =>
  layer(
    "Root",
    [part(VqRoot)],
    [
      layer("bg", [], [...coast(), gameName()]),
      layer("UIRoot"),
      layer("TopRoot"),
      layer(
        "UImodel",
        [part(UImodel)],
        [loading(), layer("blockEvent", [part(BlockInput)], [], false), dialog(), toasts()],
      ),
    ],
  ),
);
