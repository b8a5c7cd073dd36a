/*
 * Compares the library of skeletons with what the game will ask of it. The list of wanted keys,
 * animations and skins is put together from the game's JSON tables and from names written down
 * here; the bare import of the rigs runs their module before the library is read. One test looks
 * for gaps in that list, while the others walk through the library's own keys and examine poses
 * and loops.
 */
import claws from "@assets/res/json/claws.json";
import effects from "@assets/res/json/effect.json";
import monsters from "@assets/res/json/monster.json";
import pets from "@assets/res/json/pet.json";
import shows from "@assets/res/json/petShowSkill.json";
import props from "@assets/res/json/prop.json";
import { describe, expect, it } from "vitest";
import { library, SceneNode, Skeleton } from "@/engine";
import "@/rigs";

const HEAD_SKIN = 8;
const CLAW_SKIN = 9;
const HELMET = 6;
const rows = props as { id: number; type: number; res?: string }[];
/**
 * The resource names of all props of one type, without the trial versions. A row of that type has
 * to have a res: the exclamation mark checks nothing at run time, and startsWith would throw.
 */
const named = (type: number) =>
  rows.filter((row) => row.type === type && !row.res!.startsWith("trial_")).map((row) => row.res!);

const claw = ["idle", "attack", "left", "right"];
/**
 * A skeleton lies in a folder of its own name: "claw/" and "dragon" give "claw/dragon/dragon".
 */
const nested = (folder: string, name: string) => `${folder}${name}/${name}`;

/** The animations that the game's views play besides those that every monster has. */
const MONSTERS: Record<string, string> = {
  tankboss: "move attack_loop attack_go attack_go2",
  hopperboss: "jumpgo jumpend open",
  minihopper: "jumpgo jumpend",
  spawnerminiboss: "open",
  shooterminiboss: "open",
  crabboss: "walk_right shoot_pre shoot_go bouncing wating launching",
  robooctoboss: "idle1 idle2 idleshou idleshen",
  mimeboss: "move pound hit2 hit3 hit4 hit5 shoot2 shoot3",
  pillbugboss: "attack close shell",
  jiqiren: "still in idle2 idle3 idle4 shoot shoot2 walk walk2 walk3 walk4 zhong pour",
  baigong: "bouncing shoot_pre shoot_go",
  munaiyi: "walk dead",
  drone: "attack",
  minipillbug: "open",
};
/**
 * Three names for each number; for 1 they are attack_1, attack_1_loop and attack_1_go.
 */
const SCORPION = [1, 2, 3].flatMap((n) => [`attack_${n}`, `attack_${n}_loop`, `attack_${n}_go`]);
const DAMAGED =
  "heavyplane megaplane gigaplane heavysub megasub gigasub tankboss crabboss hopperboss jiqiren";
/**
 * Four prefixes with three numbers each make twelve names, from building1 to paris_building3.
 */
const BUILDINGS = ["", "sidney_", "tokyo_", "paris_"].flatMap((city) =>
  [1, 2, 3].map((n) => `${city}building${n}`),
);

/**
 * Each entry asks for a key, its animations and, where given, its skins. A key may occur more than
 * once, and then its demands add up, as for the dragon's attack2. An empty list of animations asks
 * just for the rig to exist. A monster's demands are combined from the tables above: tankboss
 * needs idle, hit and hit4, its four own names, and the skins hit1 and hit2 besides perfect,
 * because DAMAGED lists it. A new helmet in the props also calls for two more animations of the
 * octohead.
 */
const wanted: [key: string, animations: string[], skins?: string[]][] = [
  ...claws.map(({ res }) => [`res/skeleton/${nested("claw/", res)}`, claw] as [string, string[]]),
  ...named(CLAW_SKIN).map((res) => [`res/skeleton/${nested("claw/", res)}`, claw] as [string, string[]]),
  ["res/skeleton/claw/pelican/pelican", ["attack2", "attack3", "attack4"]],
  ["res/skeleton/claw/dragon/dragon", ["attack2"]],
  ["res/skeleton/claw/mechadragon/mechadragon", ["attack2"]],
  ...named(HEAD_SKIN).map(
    (res) => [`res/skeleton/${nested("", res)}`, ["idle", "dead"]] as [string, string[]],
  ),
  [
    "res/skeleton/octohead/octohead",
    ["idle", "dead", ...named(HELMET).flatMap((res) => [`idle_${res}`, `dead_${res}`])],
    ["perfect", "hit1", "hit2"],
  ],
  ["res/skeleton/failOctopus/octohead", ["fail"]],
  ...pets.map(
    ({ res }) => [`res/skeleton/${nested("pet/", res)}`, ["idle", "attack", "buff"]] as [string, string[]],
  ),
  ...effects
    .filter(({ type }) => type === "sp")
    .map(({ url, Animation }) => [`res/${url}`, [Animation!]] as [string, string[]]),
  ...shows.flatMap(({ skillRes }) =>
    skillRes ? [[`res/${skillRes.res}`, [skillRes.spName]] as [string, string[]]] : [],
  ),
  ...monsters
    .filter(({ resType }) => resType === 2)
    .map(({ res }): [string, string[], string[]] => [
      `gameRes/skeleton/${nested("monster/", res)}`,
      [
        ...["idle", "hit", "hit4"],
        ...(MONSTERS[res]?.split(" ") ?? []),
        ...(res.startsWith("daxiezi") ? SCORPION : []),
      ],
      DAMAGED.split(" ").includes(res) ? ["perfect", "hit1", "hit2"] : ["perfect"],
    ]),
  ...[...BUILDINGS, "statue", "sydney_collapse", "imperialpalace", "paris_eiffel", "jianlou", "paotai"].map(
    (res): [string, string[], string[]] => [
      `gameRes/skeleton/${nested("monster/", res)}`,
      ["idle", "hit", "hit4", "pour"],
      ["perfect", "hit1", "hit2"],
    ],
  ),
  ...[1, 2, 3].map((n) => [`gameRes/skeleton/land/car_${n}/car${n}`, ["idle", "hit"]] as [string, string[]]),
  ["gameRes/skeleton/land/car_fireFightTruck/car4", ["idle", "hit1", "hit2", "hit3"]],
  ...["", 2, 3, 4, 5, 6].map(
    (n) =>
      [`gameRes/skeleton/land/person${n || 1}/human${n}`, ["stand", "run", "jump"]] as [string, string[]],
  ),
  ["gameRes/skeleton/land/fence/fence", ["prefect", "break", "bad"]],
  ["gameRes/skeleton/bullet/firefly_bullet/firefly_bullet", []],
];

/** One tooth or sail further on, a saw and a mill look as before. */
const REPEATING = ["claw/sawshark/sawshark: attack", "paris_building2: idle"];

const open = (key: string) => {
  const rig = new SceneNode(key).addComponent(Skeleton);
  rig.data = key;
  return rig;
};

describe("rigs", () => {
  it("have every animation and skin that the game asks for", () => {
    const missing = wanted.flatMap(([key, animations, skins = []]) => {
      // A missing skeleton is reported by its key alone, since there is no rig to ask for details.
      if (!library.find("skeleton", key)) return [key];
      const rig = open(key);
      return [
        ...animations.filter((name) => !rig.hasAnimation(name)).map((name) => `${key}: ${name}`),
        ...skins.filter((name) => !rig.hasSkin(name)).map((name) => `${key}: skin ${name}`),
      ];
    });
    // Comparing whole lists makes a failure name all the gaps at once.
    expect(missing).toEqual([]);
  });

  it("show something sound in every animation", () => {
    const broken: string[] = [];
    for (const key of library.keys("skeleton")) {
      const rig = open(key);
      for (const name of rig.animations) {
        rig.setAnimation(0, name, false);
        let most = 0;
        // Twelve poses, a tenth of a second apart, cover the time from 0 to 1.1 seconds. Single
        // moments without a picture are allowed, so the largest count matters.
        for (let i = 0; i < 12; i++) {
          const pictures = rig.pose();
          most = Math.max(most, pictures.length);
          // One NaN or infinite value makes the whole sum not finite, so a single check covers all
          // five.
          if (pictures.some(({ a, d, tx, ty, alpha }) => !Number.isFinite(a + d + tx + ty + alpha)))
            most = -99;
          rig.update(0.1);
        }
        if (most <= 0) broken.push(`${key}: ${name}`);
      }
    }
    expect(broken).toEqual([]);
  });

  it("loop without a jerk", () => {
    const jerks: string[] = [];
    for (const key of library.keys("skeleton")) {
      const data = library.find("skeleton", key)!();
      // Data that has yet to be loaded comes as a promise and can't be examined here.
      if (data instanceof Promise) continue;
      for (const [name, { free, channels, curves }] of Object.entries(data.animations)) {
        if (!free) continue;
        // Whole turns end where they began.
        const isOff = (i: number) => {
          // Compares the end of a curve with its start, leaving out whole turns: from 0 to 720
          // gives 0, and from 0 to 359.995 gives 0.005 by way of the other side, which both pass.
          // From 0 to 10 is a jerk. The remainder is taken for every channel, not just for angles.
          const way = Math.abs(curves[i]!(1) - curves[i]!(0)) % 360;
          return Math.min(way, 360 - way) > 0.01;
        };
        if (channels.some((_, i) => isOff(i))) jerks.push(`${key}: ${name}`);
      }
    }
    expect(jerks.filter((one) => !REPEATING.some((end) => one.endsWith(end)))).toEqual([]);
  });
});
