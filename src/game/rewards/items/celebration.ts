import { type NodeFields, node, type SceneNode } from "@/engine";
import { bobbing, picture, ribbon, turning } from "@/ui";

/** Light and paper that greet a reward; they stand still while the pop-up opens. */
export const fireworks = (y = 0): SceneNode =>
  node(
    "fireworks",
    { y },
    [],
    [
      picture("light", "res/screen/reward/light", {
        parts: [turning],
      }),
      picture("confetti", "res/screen/reward/confetti", {
        parts: [bobbing(14, 1.4)],
      }),
    ],
  );

const star = (x: number, y: number, scale: number) => picture("star", "star-on", { x, y, scale });

/** The headline with its stars. */
export const headline = (title: string, fields: NodeFields = {}): SceneNode => {
  const banner = ribbon("title", title, { width: 560, font: 46, ...fields });
  for (const [x, y, scale] of [
    [-160, 48, 0.8],
    [160, 48, 0.8],
    [0, 62, 1.1],
  ])
    banner.addChild(star(x, y, scale));
  return banner;
};
