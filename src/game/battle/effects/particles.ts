import type { ParticleData } from "@/engine";

const burst = (picture: string, count: number): ParticleData => ({
  picture: `res/particle/${picture}`,
  rate: 0,
  burst: count,
  duration: 0.1,
  life: [0.5, 0.9],
  speed: [180, 420],
  direction: [-180, 180],
  gravity: { x: 0, y: -900 },
  scale: [0.5, 1],
  endScale: 0.4,
  spin: [-360, 360],
  opacity: [255, 0],
  area: [20, 20],
  free: true,
});

/** The streams and bursts of the battle, by the name of their pool. */
export const particles: Record<string, ParticleData> = {
  /** Splinters fly up and fall. */
  particle_broken: { ...burst("broken", 12), direction: [-75, 75] },
  particle_smoke: {
    ...burst("smoke", 8),
    life: [0.6, 1],
    speed: [30, 90],
    gravity: { x: 0, y: 60 },
    scale: [0.5, 0.8],
    endScale: 1.4,
    spin: [-40, 40],
    opacity: [200, 0],
  },
  particle_star: { ...burst("star", 9), gravity: { x: 0, y: -300 } },
  /** What a flying thing leaves behind. */
  particle_tail: {
    ...burst("tail", 0),
    burst: undefined,
    rate: 28,
    duration: -1,
    life: [0.25, 0.45],
    speed: [0, 20],
    gravity: { x: 0, y: 0 },
    endScale: 0.1,
    opacity: [190, 0],
    area: [4, 4],
  },
  /** A jet of water to the right: its holder turns it by 90 degrees more than the trunk. */
  particle_spray: {
    ...burst("spray", 0),
    burst: undefined,
    rate: 95,
    duration: -1,
    life: [0.3, 0.5],
    speed: [480, 620],
    scale: [0.7, 1.2],
    direction: [-99, -81],
    gravity: { x: 0, y: 0 },
    endScale: 1.5,
    area: [6, 2],
  },
};
