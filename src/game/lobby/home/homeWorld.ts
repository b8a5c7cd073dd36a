/*
 * Builds the scenery of the home screen in layers: sky, globe, octopus and sea. Each function
 * returns new nodes whose movement comes from the parts attached to them, so nothing here runs per
 * frame. Within a list the later nodes lie over the earlier ones.
 */
import { node, type Part, part, Skeleton } from "@/engine";
import { OctopusAni, OctopusPart } from "@/game/collections/preview/OctopusAni";
import { OctopusHeadSp } from "@/game/collections/preview/OctopusHeadSp";
import { driftingEgg } from "@/game/events/egg/driftingEgg";
import { bobbing, picture } from "@/ui";
import { AniType, NodeAni } from "@/vq/scripts/NodeAni";
import { HomeOctopus } from "./HomeOctopus";
import { WorldWheel } from "./WorldWheel";

const art = "res/screen/home/";

/**
 * The small cloud is also the faintest, 0.55 with an opacity of 210, which makes it look farther
 * away.
 */
const cloud = (x: number, y: number, scale: number, opacity: number) =>
  picture("cloud", `${art}cloud`, {
    x,
    y,
    scale,
    opacity,
    parts: [part(NodeAni, { curAniType: AniType.CloudFlutter })],
  });

export const sky = () => [
  picture("backdrop", `${art}backdrop`),
  cloud(-480, 150, 1, 255),
  cloud(-150, 290, 0.55, 210),
  cloud(330, 190, 0.9, 245),
  cloud(620, 40, 0.7, 220),
  cloud(820, 270, 1.1, 235),
];

/**
 * The bobbing is on the parent and moves ball and cities together. `WorldWheel` is on the cities
 * alone, so the ball does not turn with them.
 */
export const globe = () =>
  node(
    "globe",
    { x: 16, y: -26 },
    [bobbing(12, 2.4)],
    [picture("ball", `${art}globe`), picture("cities", `${art}wheel`, { parts: [part(WorldWheel)] })],
  );

/**
 * Each limb has an `OctopusAni` of its own, told by `octopusPart` which one it is; further parts
 * follow after it.
 */
const limb = (name: string, octopusPart: OctopusPart, parts: Part[] = []) =>
  node(name, {}, [part(OctopusAni, { octopusPart }), ...parts]);

/**
 * The order is the depth: tentacles at the back, then the shadow, then the head that casts it.
 */
export const octopus = () =>
  node(
    "octopus",
    { x: 16, y: -30, scale: 0.98, size: [230, 230] },
    [part(HomeOctopus)],
    [
      limb("Tentacle2", OctopusPart.Tentacle2),
      limb("Tentacle", OctopusPart.Tentacle),
      picture("HeadShadow", `${art}hero-shadow`, { y: -8, scale: 0.9 }),
      limb("Head", OctopusPart.Head, [part(Skeleton), part(OctopusHeadSp)]),
    ],
  );

/** Two strips of sea that rise by turns and hide the foot of the globe; sometimes an egg drifts between them. */
export const waves = () => [
  picture("wave2", `${art}front-wave`, { scaleX: -1, y: -338, color: 0xd2f0ff, parts: [bobbing(-9, 2.1)] }),
  driftingEgg(-263, -185, picture("wave", `${art}front-wave`, { y: -352, parts: [bobbing(8, 1.7)] })),
];
