/*
 * Builds nodes that throw out stars or coins, both from particle data kept here. They start with
 * `emitting: false`, so a screen places them early and calls `cheer` at the right moment.
 */
import { type NodeFields, node, type ParticleData, Particles, part, type SceneNode } from "@/engine";

/**
 * `coinBurst` spreads this, so a change to `rate`, `duration`, `spin` or `area` reaches the coins
 * too.
 */
const burst: ParticleData = {
  picture: "res/particle/star",
  rate: 0,
  burst: 18,
  duration: 0.1,
  life: [0.6, 1],
  speed: [260, 520],
  direction: [-180, 180],
  gravity: { x: 0, y: -500 },
  scale: [0.7, 1.3],
  endScale: 0.4,
  spin: [-360, 360],
  opacity: [255, 0],
  area: [20, 20],
};

/**
 * The spread must stay first, since later fields win: `burst` becomes 22 instead of 18.
 */
const coinBurst: ParticleData = {
  ...burst,
  picture: "res/texture/commonUI/gold",
  burst: 22,
  life: [0.8, 1.2],
  speed: [420, 760],
  direction: [-50, 50],
  gravity: { x: 0, y: -1300 },
  scale: [0.28, 0.42],
  endScale: 0.32,
  opacity: [255, 120],
};

/** Something to celebrate: stars fly out of the node whenever `cheer` is called on it. */
export const stars = (name: string, fields: NodeFields = {}): SceneNode =>
  node(name, fields, [part(Particles, { data: burst, emitting: false })]);

/** The same with coins. */
export const coins = (name: string, fields: NodeFields = {}): SceneNode =>
  node(name, fields, [part(Particles, { data: coinBurst, emitting: false })]);

/**
 * Pass the node that `stars` or `coins` returned, since the particles are asked of `from` itself.
 */
export const cheer = (from: SceneNode): void => from.need(Particles).restart();
