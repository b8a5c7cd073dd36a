/*
 * Registers a prefab for each projectile name in three groups: plain ones, ones whose picture
 * spins, and rockets with a smoke trail. Each has a Prop on its root.
 */
import { definePrefab, node, Particles, part, Sprite } from "@/engine";
import { Prop, PropAni } from "./Prop";

const PLAIN = "fireBall pinball grenade arrow shell scorpionFire scorpionIce scorpionVenom jet".split(" ");
const SPINNING = ["boomerang", "flycut"];
const ROCKETS = ["rockettank", "redRockettank", "blueRockettank"];

const SMOKE = {
  picture: "res/particle/smoke",
  rate: 30,
  duration: -1,
  life: [0.4, 0.8],
  speed: [20, 60],
  direction: [150, 210],
  gravity: { x: 0, y: 0 },
  scale: [0.3, 0.5],
  endScale: 1.4,
  spin: [-60, 60],
  opacity: [170, 0],
  free: true,
} satisfies Particles["data"];

/**
 * The name "body" matters: Prop looks the child up by it to spin it or to swap its picture.
 */
const picture = (name: string) =>
  node("body", {}, [part(Sprite, { picture: `gameRes/texture/prop/${name}` })]);

for (const name of PLAIN) {
  definePrefab(`gameRes/prefab/prop/${name}`, () => node(name, {}, [part(Prop)], [picture(name)]));
}
for (const name of SPINNING) {
  definePrefab(`gameRes/prefab/prop/${name}`, () =>
    node(name, {}, [part(Prop, { aniType: PropAni.rotate })], [picture(name)]),
  );
}
for (const name of ROCKETS) {
  definePrefab(`gameRes/prefab/prop/${name}`, () => {
    // Prop.Init finds the trail by this child name and restarts it, so both must agree.
    const trail = node("particle_texture", { y: -45 }, [part(Particles, { data: SMOKE })]);
    return node(name, {}, [part(Prop)], [trail, picture(name)]);
  });
}
