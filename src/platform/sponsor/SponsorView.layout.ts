/*
 * Builds the full-screen show that SponsorKit loads: a dusk sky, a stage for the costume, a
 * progress bar, two corner plates and a close button. SponsorView finds its parts by path, such as
 * stage/star, stage/name/txt and time/lbl_time, so a renamed or moved node has to be changed there
 * as well. The name and the seconds are empty here and get their text from the view.
 */
import { definePrefab, Graphics, node, part, type SceneNode, Skeleton } from "@/engine";
import { dim, fill, picture, progressBar, ribbon, roundButton, sheet, stick, text } from "@/ui";
import { SponsorView } from "./SponsorView";

/**
 * Reaches 2000 to either side and 1200 up and down, far beyond the 1334 by 750 design.
 */
const paintDusk = (sky: SceneNode) => {
  sky.addComponent(Graphics).rect(-2000, -1200, 4000, 2400, { color: 0xb4609a });
};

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
      node("sky", {}, [paintDusk]),
      picture("dusk", "glow", { y: -60, scale: 9, color: 0xffb070 }),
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
