import { node, type Part, part, type SceneNode, Skeleton } from "@/engine";
import { OctopusHeadSp } from "@/game/collections/preview/OctopusHeadSp";
import { bobbing, paragraph, picture, ribbon, scrollList, stick, text, words } from "@/ui";
import { LevelRewardShow } from "./LevelRewardShow";
import { OctopusFigure } from "./OctopusFigure";

type Look = "won" | "now" | "locked";
const edges = { won: "yellow", now: "green", locked: "grey" } as const;

const look = (name: Look, label: string) => {
  const edge = edges[name];
  const isNumber = label.length <= 2;
  return picture(
    name,
    `stage-${name}`,
    {},
    [
      isNumber
        ? text("number", label, { y: 5, size: [92, 50], font: 42, edge })
        : paragraph("number", label, { y: 5, size: [92, 44], font: 22, lineHeight: 22, edge }),
      name === "locked" && isNumber && picture("lock", "round-lock", { x: 42, y: 24, scale: 0.42 }),
    ].filter((child) => child !== false),
  );
};

/** The three looks of a stage on the map; one of them shows. */
export const stageLooks = (label: string) =>
  node("looks", {}, [], [look("won", label), look("now", label), look("locked", label)]);

/** Stepping stones between two stages. */
export function path(name: string, from: [number, number], to: [number, number]): SceneNode {
  const way = [to[0] - from[0], to[1] - from[1]];
  const steps = Math.max(2, Math.round((Math.hypot(way[0], way[1]) - 104) / 25));
  const stones = (look: "on" | "off") =>
    node(
      look,
      {},
      [],
      Array.from({ length: steps }, (_, i) => {
        const share = 0.27 + (0.46 * i) / (steps - 1);
        // A slight arc, so that the way looks walked and not ruled.
        const arc = Math.sin((Math.PI * i) / (steps - 1)) * 6;
        return picture("stone", `stone-${look}`, {
          x: from[0] + way[0] * share,
          y: from[1] + way[1] * share + arc,
        });
      }),
    );
  return node(name, {}, [], [stones("on"), stones("off")]);
}

const BODY = 44;
const breathe = () => bobbing(7, 0.6);

/** The octopus that walks over the map. */
export const octopusFigure = (hasLoan: boolean) =>
  node(
    "octopusNode",
    {},
    [part(OctopusFigure, { hasLoan })],
    [
      picture("shadow", "ground-shadow", { y: -46, scale: 0.66 }),
      node("octopusHand", { y: BODY }, [breathe()]),
      node("octopusHead", { y: BODY, scale: 0.52 }, [part(Skeleton), part(OctopusHeadSp), breathe()]),
    ],
  );

/** What the chosen stage brings, in the lower left corner. */
export const rewardStrip = (plain: number[]) =>
  node(
    "rewardNode",
    { size: [440, 140] },
    [stick({ bottom: -1 }), part(LevelRewardShow, { plain })],
    [
      picture("bg", "panel-navy", { size: [440, 113], y: -4 }),
      scrollList("list", { size: [420, 80], type: "row", spacing: 4, padding: 12, y: -12 }),
      ribbon("ribbon", "", { hue: "gold", width: 270, y: 52, scale: 0.84 }),
      words("title", "", { y: 58, scale: 0.86 }),
    ],
  );

/** The city's number and name on a ribbon, and below it how far the player has come. */
export const cityHeader = (name: string, parts: Part[], below: SceneNode[]) =>
  node(
    name,
    { size: [366, 92] },
    [stick({ left: 126, top: 8 }), ...parts],
    [
      ribbon("ribbon", "", { width: 366 }),
      picture("disc", "stone-on", { x: -116, y: 12, size: [68, 58] }),
      text("lbl_cityLevel", "1", { x: -116, y: 17, size: [46, 44], font: 36, edge: "yellow" }),
      words("lbl_cityName", "", { x: 22, y: 13, box: [170, 52] }),
      ...below,
    ],
  );
