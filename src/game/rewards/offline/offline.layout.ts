/*
 * Registers the offline reward screen as a prefab, whose factory builds the node tree when it is
 * called. OfflineView sits on the screen itself, while moving pieces carry parts of their own:
 * rays turn, the sleeper rocks, coins fall from a Particles part and the amount has a ScrollNum.
 * Nothing here fills in the reward; the amount starts at "x0" and the video button without a
 * label.
 */
import { definePrefab, node, type ParticleData, Particles, part, Skeleton } from "@/engine";
import { OctopusHeadSp } from "@/game/collections/preview/OctopusHeadSp";
import { CREAM, coins, picture, ribbon, rocking, room, screen, text, textButton, turning } from "@/ui";
import { ScrollNum } from "@/vq/scripts/ScrollNum";
import { videoButton } from "../videoButton";
import { OfflineView } from "./OfflineView";

const art = "res/screen/offline/";

/** Coins drop from the sky while the amount counts up. */
const rain: ParticleData = {
  ...{ picture: "res/texture/commonUI/gold", rate: 14, duration: 1.6, life: [0.9, 1], speed: [60, 120] },
  ...{ direction: [175, 185], gravity: { x: 0, y: -900 }, scale: [0.3, 0.42], endScale: 0.32 },
  ...{ spin: [-200, 200], opacity: [255, 200], area: [290, 10] },
};

/** It rocks about the lower edge of its moon. */
const dreamer = () =>
  node(
    "dreamer",
    { y: -65 },
    [rocking],
    [
      picture("arms", `${art}arms`, { x: -2, y: 160 }),
      picture("sleeper", `${art}sleeper`, { x: -6, y: 167 }),
      node("octopusHead", { x: -7, y: 167, active: false }, [part(Skeleton), part(OctopusHeadSp)]),
      picture("cap", `${art}cap`, { x: 20, y: 242 }),
      picture("moon", `${art}moon`, { y: 97 }),
      node(
        "snore",
        {},
        [],
        [1, 1.35, 1.75].map((size, i) =>
          text("z", "Z", { x: 138 + 36 * i, y: 234 + 32 * i, angle: -10, font: 36 * size, edge: "purple" }),
        ),
      ),
    ],
  );

// Positions are centres. The plain button spans -351 to -53 and the video button -24 to 352, so 29
// units stay free between them; a change to one width needs a new x as well. In the dreamer,
// "octopusHead" starts inactive at the same place as "sleeper". The three Z climb to the right at
// x 138, 174 and 210, with fonts of 36, 48.6 and 63.
definePrefab("res/prefab/view/offline", () =>
  screen(
    "offline",
    part(OfflineView, { aniType: "fadeIn" }),
    [
      picture("rays", "rays", {
        y: 75,
        scale: 2.1,
        opacity: 90,
        parts: [turning],
      }),
      picture("glow", "glow", { y: 75, scale: 2.5, opacity: 190 }),
      node("rain", { y: 420 }, [part(Particles, { data: rain })]),
      dreamer(),
      node(
        "goldNode",
        {},
        [],
        [
          picture("heap", `${art}gold`, { x: 1, y: -145 }),
          picture("count", `${art}count`, { y: -182 }),
          text("lbl_goldCount", "x0", {
            ...{ y: -179, size: [226, 60], font: 50, edge: "purple", color: CREAM },
            parts: [part(ScrollNum)],
          }),
        ],
      ),
      coins("coins", { y: -140 }),
      ribbon("title", "离线奖励", { y: 311, width: 456, font: 48 }),
      node(
        "btnNode",
        { y: -302 },
        [],
        [
          textButton("btn_single", "单倍领取", { x: -202, y: -2, hue: "blue", kind: "l", width: 298 }),
          videoButton("btn_double", "", { x: 164, width: 376 }),
        ],
      ),
    ],
    [room([picture("night", `${art}night`, { size: [1800, 1012] })])],
  ),
);
