/*
 * Registers the prefab of the view before a stage: the present octopus on the left, the offered
 * one on the right, an arrow between them and a button below each. SuperStartView looks the nodes
 * up by path, such as "new/octopus/octopusClaws", so names and nesting have to change in both
 * places.
 */
import { definePrefab, node, part } from "@/engine";
import { dressedOctopus } from "@/game/collections/preview/dressedOctopus";
import { picture, room, roundButton, screen, stars, text, textButton, turning } from "@/ui";
import { videoButton } from "../videoButton";
import { SuperStartView } from "./SuperStartView";

const art = "res/screen/super-start/";
/** Middles of the two windows. */
const NOW = -367;
const NEW = 221;

/**
 * The claws get a name of their own here because the view asks for "curOctopus/curOctopusClaws".
 */
const present = () =>
  node(
    "now",
    { x: NOW, y: 13 },
    [],
    [
      picture("port", `${art}port-now`),
      dressedOctopus("curOctopus", { claws: "curOctopusClaws", y: 6, scale: 0.76 }),
    ],
  );

/**
 * The label of the gain stays empty until the view writes the number. The stars are what the view
 * cheers with after the merge.
 */
const offered = () =>
  node(
    "new",
    { x: NEW, y: 47 },
    [],
    [
      picture("rays", "rays", {
        y: 6,
        scale: 2.4,
        opacity: 130,
        parts: [turning],
      }),
      picture("glow", "glow", { y: 6, scale: 2.9 }),
      picture("port", `${art}port-new`),
      dressedOctopus("octopus", { y: 2, scale: 1.1 }),
      stars("stars"),
      picture("bg_militaryCap", `${art}power`, { x: 216, y: 198 }, [
        text("lbl_militaryCap", "", { x: 28, y: -2, angle: -6, size: [128, 52], font: 42, edge: "red" }),
      ]),
    ],
  );

// The buttons take their x from NOW and NEW, so they follow when a window moves. "btn_close"
// stands outside "bgFrame", as the view fetches it from the root.
definePrefab("res/prefab/view/superStart", () =>
  screen(
    "superStart",
    part(SuperStartView, { aniType: "fadeIn" }),
    [
      node(
        "bgFrame",
        {},
        [],
        [
          offered(),
          present(),
          picture("arrow", `${art}arrow`, { x: -101, y: 26 }),
          node(
            "btn",
            {},
            [],
            [
              textButton("btn_directStart", "直接开始", {
                ...{ x: NOW, y: -276, hue: "blue", kind: "l", width: 300, font: 44 },
              }),
              videoButton("btn_superStart", "超级开始", {
                x: NEW,
                y: -272,
                hue: "green",
                width: 420,
                font: 56,
              }),
            ],
          ),
        ],
      ),
      roundButton("btn_close", "close", { x: 615, y: 325 }),
    ],
    [room([], false)],
  ),
);
