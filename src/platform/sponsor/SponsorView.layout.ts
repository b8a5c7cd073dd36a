import { definePrefab, Graphics, node, part, type SceneNode, Skeleton } from "@/engine";
import { mixColors } from "@/engine/actions/mixColors";
import { dim, fill, picture, progressBar, ribbon, roundButton, sheet, stick, text } from "@/ui";
import { SponsorView } from "./SponsorView";

/** Evening sky, from the zenith to the sun. */
const SKY = [0x1f3566, 0x5d4a9c, 0xd97192, 0xffa874, 0xffd59a];
const RINGS = 48;

function paintSky(sky: SceneNode): void {
  const graphics = sky.addComponent(Graphics);
  for (let ring = 0; ring < RINGS; ring++) {
    const place = (ring / RINGS) * (SKY.length - 1);
    const color = mixColors(SKY[Math.floor(place)], SKY[Math.ceil(place)], place % 1);
    graphics.circle(0, -80, 1250 * (1 - ring / RINGS), { color });
  }
}

const corner = (
  name: string,
  size: [number, number],
  margins: Parameters<typeof stick>[0],
  inner: SceneNode,
) => node(name, { size }, [stick(margins)], [sheet("bg", "plate", { size }), inner]);

definePrefab("res/prefab/ad/sponsor", () =>
  node(
    "sponsor",
    { size: [1334, 750] },
    [fill(), part(SponsorView)],
    [
      dim("mask", 1),
      node("sky", {}, [paintSky]),
      node(
        "stage",
        { y: 20 },
        [],
        [
          picture("rays", "rays", { scale: 2.4, opacity: 150 }),
          picture("glow", "glow", { scale: 3 }),
          node("star", { y: 20 }, [part(Skeleton)]),
          ribbon("name", "", { y: -235, hue: "gold", width: 460 }),
        ],
      ),
      progressBar("progress", { y: -335, size: [620, 24], hue: "yellow" }),
      corner(
        "mark",
        [110, 50],
        { left: 28, bottom: 28 },
        text("txt", "广告", { size: [90, 40], font: 26, edge: "blue" }),
      ),
      corner("time", [90, 66], { right: 140, top: 28 }, text("lbl_time", "", { font: 38, edge: "yellow" })),
      roundButton("btn_close", "close", { parts: [stick({ right: 32, top: 24 })] }),
    ],
  ),
);
