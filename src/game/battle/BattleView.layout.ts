/*
 * Builds the node tree of the battle prefab: a view that holds the map, the camera control, the
 * fireworks and the HUD. Node names double as lookup keys. BattleView fetches "map" and
 * "cameraControl" by name when it is initialised, so renaming either breaks its start. The Camera
 * part sits on the map node, where CameraControl.Init looks for it, while CameraControl itself has
 * a node of its own beside the map.
 */
import { Camera, definePrefab, Graphics, node, part, Sprite } from "@/engine";
import { fill, stars } from "@/ui";
import { BattleView } from "./BattleView";
import { CameraControl } from "./camera/CameraControl";
import { BossWreck } from "./effects/BossWreck";
import { EffectControl } from "./effects/EffectControl";
import { Fireworks } from "./effects/Fireworks";
import { hud } from "./hud/hud";
import { MapControl } from "./map/MapControl";
import { PartControl } from "./map/PartControl";

/** Wider than any screen: strips of scenery repeat at least over this width. */
const HORIZON = 2400;

/** Each burst has a second to burn out. */
const fireworks = () =>
  node(
    "fireworks",
    {},
    [part(Fireworks)],
    [1, 2, 3, 4].map((n) => stars(`burst${n}`, { scale: 1.3 })),
  );

/**
 * The number goes into the node's name: cloud(2, 63, 279) gives img_cloud2 at x 63, y 279.
 */
const cloud = (n: number, x: number, y: number) => node(`img_cloud${n}`, { x, y }, [part(Sprite)]);

/** From back to front. */
const map = () =>
  node(
    "map",
    {},
    [part(Camera), part(MapControl)],
    [
      node("sky", {}, [part(Sprite)]),
      node("clouds", {}, [], [cloud(1, -477, 247), cloud(2, 63, 279), cloud(3, 453, 225)]),
      node("fars", { size: [HORIZON, 750] }),
      node("navrs", { size: [HORIZON, 750] }),
      node("parts", {}, [part(PartControl)]),
      node("groundEffect"),
      node("pavement"),
      node("monsters2"),
      node("wreckEffect"),
      node("passerby"),
      node("players"),
      node("bullets2"),
      node("monsters"),
      node("bullets"),
      node("effectControl", {}, [part(EffectControl), part(BossWreck)], [node("effectRoot")]),
      node("flyEffect"),
      node("collideDraw", {}, [part(Graphics)]),
    ],
  );

// The map comes first among the children of the view, so the fireworks and the HUD lie in front of
// it.
definePrefab("res/prefab/view/battle", () =>
  node(
    "battle",
    {},
    [part(BattleView, { aniType: "fadeIn" }), fill()],
    [
      node(
        "view",
        {},
        [fill()],
        [map(), node("cameraControl", {}, [part(CameraControl)]), fireworks(), hud()],
      ),
    ],
  ),
);
