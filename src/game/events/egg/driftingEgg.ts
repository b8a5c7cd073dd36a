/*
 * Builds the node tree of the floating egg that PaintedEggShell drives. The egg itself comes
 * first, then the wave handed in by the caller, then the rings. Egg and rings start inactive, and
 * the component turns them on once it finds an open event with rewards. The node names are the
 * paths by which it looks them up.
 */
import { Button, Graphics, node, part, type SceneNode } from "@/engine";
import { picture, Swing } from "@/ui";
import { PaintedEggShell } from "./PaintedEggShell";

/**
 * The wide ring is built with opacity 0 and shows just while a tap animates it.
 */
const ring = (name: string, radius: number, opacity: number): SceneNode =>
  node(name, { opacity }, [
    (at) => {
      at.addComponent(Graphics).circle(0, 0, radius, { color: 0xffffff, width: 4 });
    },
  ]);

/** A painted egg behind a wave, with its rings on the water before it. */
export const driftingEgg = (x: number, y: number, wave: SceneNode): SceneNode =>
  node(
    "egg",
    {},
    [part(PaintedEggShell)],
    [
      node(
        "paintedEggshell",
        { x, size: [110, 130], active: false },
        [
          part(Button),
          part(Swing, { seconds: 1.5, from: { y: y - 3, angle: 11 }, to: { y: y + 3, angle: 15 } }),
        ],
        [
          node(
            "shell",
            {},
            [],
            [
              picture("whole", "res/screen/egg/egg", { scale: 0.46 }),
              picture("cracked", "res/screen/egg-cracked/egg", { scale: 0.46, active: false }),
            ],
          ),
        ],
      ),
      wave,
      // Seen from the side, rings on the water are flat.
      node(
        "rings",
        { x: x + 2, y: y - 47, scaleY: 0.15, active: false },
        [],
        [ring("near", 50, 190), ring("wide", 50, 0)],
      ),
    ],
  );
