/*
 * Builds the screen that GuideView steers: a full-size tap area, the focus on the target, the bird
 * with its bubble, the pointing hand and an input block. GuideView finds them by name and switches
 * them on and off for each step.
 */
import { BlockInput, definePrefab, Graphics, node, part } from "@/engine";
import { fill, paragraph, picture, pulsing, ribbon, screen, tutorBird } from "@/ui";
import { GuideView } from "./GuideView";
import { Shade } from "./Shade";

/** The bird with his speech bubble. */
const tutor = () =>
  node(
    "tutor",
    {},
    [],
    [
      picture("bubble", "speech-bubble", { x: 110, y: 6, scaleX: 1.44, scaleY: 1.1 }),
      tutorBird("bird", { x: -212, y: -84, scale: 1.05 }),
      ribbon("title", "操作教程", { hue: "blue", x: 130, y: 84, width: 320, scale: 0.8 }),
      paragraph("msg", "", { x: 128, y: 2, size: [400, 106], font: 32, lineHeight: 42 }),
    ],
  );

/**
 * The mask moves along with the focus, so it is far bigger than the screen to cover it wherever
 * the target lies.
 */
const focus = () =>
  node(
    "focus",
    {},
    [],
    [
      node("mask", { size: [8000, 8000] }, [part(Graphics), part(Shade)]),
      node("ring", {}, [], [picture("img", "tap-ring", { parts: [pulsing] })]),
      picture("c", "tap-ring", { size: [300, 300] }),
    ],
  );

definePrefab("res/prefab/view/guide", () =>
  screen("guide", part(GuideView), [
    node("btn", {}, [fill()]),
    focus(),
    tutor(),
    // Its finger tip lies on the node's own place.
    node("hand", {}, [], [picture("hand", "hand", { anchor: [0.2, 0.88] })]),
    node("eventBlock", {}, [fill(), part(BlockInput)]),
  ]),
);
