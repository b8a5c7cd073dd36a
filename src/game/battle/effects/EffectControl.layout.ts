/*
 * Defines the prefabs from which the battle's effects are made, one per effect name. Most roots
 * carry the component that runs the effect, while a child named body holds the skeleton, picture
 * or particles it drives. The components look these children up by name on waking, so a node
 * renamed here must be renamed there too.
 */
import { definePrefab, node, Particles, part, Skeleton, Sprite } from "@/engine";
import { picture, progressBar } from "@/ui";
import { Animation } from "@/vq/scripts/Animation";
import { ExplosionEffect } from "./ExplosionEffect";
import { FrameEffect } from "./FrameEffect";
import { LimitShieldEffect } from "./LimitShieldEffect";
import { ParticleEffect } from "./ParticleEffect";
import { particles } from "./particles";

const folder = "res/prefab/effect/";

definePrefab(`${folder}explosion`, () =>
  node("explosion", {}, [part(ExplosionEffect)], [node("body", {}, [part(Skeleton)])]),
);

definePrefab(`${folder}frameEffect`, () =>
  node("frameEffect", {}, [part(FrameEffect)], [node("body", {}, [part(Sprite), part(Animation)])]),
);

// The key in particles names both the prefab and its root node, so a new entry there gets its
// prefab without a change here.
for (const [name, data] of Object.entries(particles)) {
  definePrefab(folder + name, () =>
    node(name, {}, [part(ParticleEffect)], [node("body", {}, [part(Particles, { data })])]),
  );
}

/**
 * Sets the pair evenly about the middle: shield 1 stands at (1 - 1.5) * 34 = -17, shield 2 at 17.
 */
const shield = (n: number) => picture(`shield${n}`, "shield", { x: (n - 1.5) * 34, size: [32, 35] });

definePrefab(`${folder}limitShieldEffect`, () =>
  node(
    "limitShieldEffect",
    {},
    [part(LimitShieldEffect)],
    [
      node("allShield", { y: 22 }, [], [shield(1), shield(2)]),
      progressBar("timeProgressBar", { size: [110, 14], hue: "blue", progress: 1 }),
    ],
  ),
);

/** Pictures that fly over the HUD. */
const thrown = { coin: "res/texture/commonUI/gold", hp: "res/texture/commonUI/heart", singleImg: "" };

for (const [name, picture] of Object.entries(thrown)) {
  definePrefab(folder + name, () => node(name, { size: [44, 44] }, [part(Sprite, { picture })]));
}

definePrefab(`${folder}shieldBroken`, () =>
  node("shieldBroken", {}, [], [node("body", { size: [90, 90] }, [part(Sprite)])]),
);
