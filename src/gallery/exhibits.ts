/*
 * Turns the library's keys and the table of frame effects into exhibits, grouped by kind. Listing
 * them builds nothing; a node is made only when show is called. Skeletons, pictures, prefabs and
 * effects are measured and then scaled by fitted, while sprays and sounds take no notice of the
 * room. Prefabs first lose the components that need a running game.
 */
import frameEffects from "@assets/res/json/frameEffect.json";
import {
  type Component,
  Drawable,
  engine,
  Layout,
  library,
  Mask,
  Particles,
  ProgressBar,
  pictures,
  SceneNode,
  ScrollView,
  Skeleton,
  Sprite,
} from "@/engine";
import { Animation } from "@/vq/scripts/Animation";
import { Clip } from "@/vq/scripts/Clip";

/** One thing that can be looked at. */
export interface Exhibit {
  key: string;
  /** Builds it with its middle at the node's origin; `room` is the length of the square that it should fit. */
  show(room: number): SceneNode;
}

/**
 * The longer side decides: 400 by 200 in a room of 140 gets the scale 0.35, while 50 by 20 stops
 * at `most`. The 1 keeps a node without size from dividing by zero.
 */
const fitted = (node: SceneNode, width: number, height: number, room: number, most = 1) => {
  node.scale = Math.min(most, room / Math.max(width, height, 1));
  return node;
};

const skeleton = (key: string): Exhibit => ({
  key,
  show(room) {
    const node = new SceneNode("skeleton");
    const body = new SceneNode("body");
    node.addChild(body);
    const rig = body.addComponent(Skeleton);
    rig.data = key;
    // Measured at rest, so that it fits and stands in the middle.
    const [left, top, right, bottom] = extent(rig);
    // The rig's y runs down and the node's runs up, so only x changes its sign. With x from -40 to
    // 60 and y from -200 to 0 the body goes to -10, -100.
    body.setPosition(-(left + right) / 2, (top + bottom) / 2);
    return fitted(node, right - left, bottom - top, room * 0.8, room > 300 ? 1.6 : 1);
  },
});

/**
 * Gathers two opposite corners of each picture over eight poses, so that one scale serves the
 * whole stretch of movement. Each pose is read before the step, and the rig is left 0.8 further
 * on.
 */
function extent(rig: Skeleton): [left: number, top: number, right: number, bottom: number] {
  const xs: number[] = [];
  const ys: number[] = [];
  for (let i = 0; i < 8; i++) {
    for (const { picture, a, b, c, d, tx, ty } of rig.pose()) {
      const { width, height } = pictures.size(picture);
      xs.push(tx, tx + a * width + c * height);
      ys.push(ty, ty + b * width + d * height);
    }
    rig.update(0.1);
  }
  // Without pictures Math.min would give Infinity; a unit square keeps place and scale finite.
  return xs.length ? [Math.min(...xs), Math.min(...ys), Math.max(...xs), Math.max(...ys)] : [0, 0, 1, 1];
}

const picture = (key: string): Exhibit => ({
  key,
  show(room) {
    const node = new SceneNode("picture");
    node.addComponent(Sprite).picture = key;
    return fitted(node, node.width, node.height, room);
  },
});

/** What belongs to the engine draws or lays out; the rest of a screen needs a running game. */
const STILL = [Drawable, Mask, Layout, ProgressBar, ScrollView];
const isStill = (component: Component) => STILL.some((type) => component instanceof type);

const isScreen = (key: string) => key.includes("/view/");

const prefab = (key: string): Exhibit => ({
  key,
  show(room) {
    // The first call yields the factory, the second builds the tree. The factory must be there at
    // once: a promise would make the second call throw.
    const root = (library.find("prefab", key)!() as () => SceneNode)();
    const strip = (node: SceneNode) => {
      for (const component of [...node.components]) if (!isStill(component)) component.destroy();
      node.children.forEach(strip);
    };
    strip(root);
    root.setPosition(0, 0);
    const holder = new SceneNode("prefab");
    holder.addChild(root);
    const { width, height } = engine.screen;
    if (isScreen(key)) {
      // Backdrops reach far beyond the screen.
      holder.setSize(width, height);
      holder.addComponent(Mask);
      return fitted(holder, width, height, room);
    }
    // A side of zero counts as 400, so a root without size gets 0.35 in a room of 140.
    return fitted(holder, root.width || 400, root.height || 400, room);
  },
});

const effect = ({ id, name, clips }: (typeof frameEffects)[number]): Exhibit => ({
  key: `${id} ${name}`,
  show(room) {
    const node = new SceneNode("effect");
    const body = new SceneNode("body");
    node.addChild(body);
    body.addComponent(Sprite);
    const animation = body.addComponent(Animation);
    const { urls, speed } = clips[0]!;
    const spriteFrames = urls.map((url) => `res/${url}`);
    animation.initAnis([new Clip({ aniName: "default", spriteFrames })]);
    animation.play("default", speed);
    const { width, height } = pictures.size(spriteFrames[0] ?? "");
    return fitted(node, width, height, room * 0.8);
  },
});

const sound = (key: string): Exhibit => ({
  key,
  show: () => new SceneNode("sound"),
});

const spray = (key: string): Exhibit => ({
  key,
  show() {
    const node = (library.find("prefab", key)!() as () => SceneNode)();
    const body = node.get("body");
    body.removeFromParent();
    const particles = body.need(Particles);
    // Bursts come again and again.
    particles.schedule(() => particles.restart(), 1.2);
    return body;
  },
});

/** Everything there is, by kind. */
export function exhibits(): Record<string, Exhibit[]> {
  // Sorted by key here; the later sort that puts screens first is stable, so both groups keep this
  // order.
  const keys = (kind: Parameters<typeof library.keys>[0]) => library.keys(kind).sort();
  const isSpray = (key: string) => key.includes("/effect/particle_");
  return {
    skeletons: keys("skeleton").map(skeleton),
    prefabs: keys("prefab")
      .filter((key) => !isSpray(key))
      // Screens first: many pieces are empty until their owners fill them.
      .sort((a, b) => Number(isScreen(b)) - Number(isScreen(a)))
      .map(prefab),
    effects: [...keys("prefab").filter(isSpray).map(spray), ...frameEffects.map(effect)],
    pictures: keys("picture")
      .filter((key) => !key.startsWith("rig/"))
      .map(picture),
    sounds: keys("sound").map(sound),
  };
}
