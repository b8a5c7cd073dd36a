import { Camera, definePrefab, Graphics, node, part, Sprite } from "@/engine";
import { fill } from "@/ui";
import { BattleView } from "./BattleView";
import { CameraControl } from "./camera/CameraControl";
import { EffectControl } from "./effects/EffectControl";
import { hud } from "./hud/hud";
import { MapControl } from "./map/MapControl";
import { PartControl } from "./map/PartControl";

/** Wider than any screen: strips of scenery repeat at least over this width. */
const HORIZON = 2400;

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
      node("monsters2"),
      node("passerby"),
      node("players"),
      node("bullets2"),
      node("monsters"),
      node("bullets"),
      node("effectControl", {}, [part(EffectControl)], [node("effectRoot")]),
      node("flyEffect"),
      node("collideDraw", {}, [part(Graphics)]),
    ],
  );

definePrefab("res/prefab/view/battle", () =>
  node(
    "battle",
    {},
    [part(BattleView, { aniType: 1 }), fill()],
    [node("view", {}, [fill()], [map(), node("cameraControl", {}, [part(CameraControl)]), hud()])],
  ),
);
