/*
 * Registers the two prefabs of the egg's reward screen: the card, which the view takes from a
 * pool, and the screen around it. Their node names are the contract with PaintEggshellView and
 * PaintedEggshellItem, which look up each part by its path, so a renamed node must be renamed
 * there too.
 */
import { definePrefab, node, part } from "@/engine";
import { dressedOctopus } from "@/game/collections/preview/dressedOctopus";
import {
  bobbing,
  cover,
  picture,
  ribbon,
  rocking,
  room,
  roundButton,
  Swing,
  screen,
  text,
  textButton,
  turning,
  WHITE,
} from "@/ui";
import { PaintEggshellView } from "./PaintEggshellView";
import { PaintedEggshellItem } from "./PaintedEggshellItem";

// Picture and count stay empty until the card's init fills them. At 330 wide and with centres at
// -187 and 187, two cards keep a gap of 44 between them.
definePrefab("res/prefab/component/paintedEggshellItem", () =>
  node(
    "paintedEggshellItem",
    { size: [330, 376] },
    [part(PaintedEggshellItem)],
    [
      picture("halo", "glow", { size: [520, 520], opacity: 190 }),
      picture("bg", "card-legend", { size: [338, 386] }),
      picture("glow", "glow", { y: 70, size: [250, 250] }),
      picture("icon", "", { y: 70, box: [190, 176] }),
      text("lbl_count", "", { y: -44, size: [280, 58], font: 44, edge: "yellow" }),
      textButton("btn_get", "领取", {
        y: -122,
        kind: "l",
        width: 284,
        icon: "video-badge",
        iconSize: 54,
      }),
    ],
  ),
);

// The lid's place here is where its flight ends, since the view reads it before the animation. The
// rewards node is empty until the view fills it, and the flash stays invisible until the view sets
// it to full opacity and fades it out.
definePrefab("res/prefab/view/paintEggshell", () =>
  screen(
    "paintEggshell",
    part(PaintEggshellView, { aniType: "fadeIn" }),
    [
      picture("light", "res/screen/reward/light", {
        y: -209,
        parts: [turning],
      }),
      picture("confetti", "res/screen/reward/confetti", {
        parts: [bobbing(14, 1.4)],
      }),
      node("hero", { x: -499, y: -228, scale: 0.74 }, [rocking], [dressedOctopus("octopus", { fewest: 8 })]),
      picture("helper", "res/screen/video-corner/tutor", {
        x: 495,
        y: -236,
        scale: 1.24,
        parts: [part(Swing, { seconds: 0.9, from: { scaleY: 1.22 }, to: { scaleY: 1.26 } })],
      }),
      node(
        "egg",
        { y: -229, scale: 1.28 },
        [],
        [
          picture("shell", "res/screen/egg-open/egg", { y: -32.5 }),
          picture("lid", "res/screen/egg-open/lid", { x: -135.5, y: -23 }),
        ],
      ),
      node("rewards", { y: 33 }),
      ribbon("title", "发现新彩蛋", { y: 293, width: 580, font: 50, scale: 1.1 }),
      roundButton("btn_close", "close", { x: 615, y: 325 }),
      cover("flash", WHITE, { opacity: 0 }),
    ],
    [room()],
  ),
);
