/*
 * Keeps the particles of a node as positions relative to it, with y up. Each `step` takes up a
 * restart, shifts and ages the living, and only then adds new ones, so a newborn is first drawn at
 * age 0. `draw` moves nothing: it turns what is flying into quads, with y down.
 */
import type { ParticleData } from "../draw/ParticleData";
import type { Particles } from "../draw/Particles";
import type { Atlas } from "./Atlas";
import { opaque } from "./drawText";
import type { QuadView } from "./QuadView";

interface Particle {
  x: number;
  y: number;
  speedX: number;
  speedY: number;
  age: number;
  life: number;
  scale: number;
  angle: number;
  spin: number;
}

/**
 * After a gap of 2 s the particles move on by 0.1 s only, and at a rate of 50 that makes 5 new
 * ones instead of 100.
 */
const LONGEST_STEP = 0.1;
const between = ([from, to]: [number, number]) => from + (to - from) * Math.random();

/** Moves the particles of one node and draws them. Only for the eye, so chance and time are the drawing's own. */
export class ParticleFlight {
  private flying: Particle[] = [];
  private spare: Particle[] = [];
  private restarts = -1;
  private time = 0;
  private due = 0;
  private lastX = 0;
  private lastY = 0;

  constructor(readonly component: Particles) {}

  step(dt: number): void {
    const { data, restarts, emitting, node } = this.component;
    if (!data) return;
    if (restarts !== this.restarts) {
      this.restarts = restarts;
      this.time = 0;
      this.due = data.burst ?? 0;
      this.lastX = node.x;
      this.lastY = node.y;
    }
    const step = Math.min(dt, LONGEST_STEP);
    // Positions are relative, so the node's own movement is taken off again; that of its parents
    // is not seen here.
    if (data.free) this.stayBehind(node.x - this.lastX, node.y - this.lastY);
    this.lastX = node.x;
    this.lastY = node.y;
    this.move(data, step);
    // The test of `due` lets a burst out even with a duration of 0.
    if (emitting && (data.duration < 0 || this.time < data.duration || this.due >= 1)) {
      // The fraction is carried over: 0.48 a step gives 0.48, 0.96, 1.44, so one is born in the
      // third step and 0.44 stays.
      if (!data.burst) this.due += data.rate * step;
      for (; this.due >= 1; this.due--) this.flying.push(this.born(data));
    }
    this.time += step;
  }

  private stayBehind(x: number, y: number): void {
    if (!x && !y) return;
    for (const one of this.flying) {
      one.x -= x;
      one.y -= y;
    }
  }

  private move(data: ParticleData, dt: number): void {
    const { flying } = this;
    // Survivors close the gaps in place: with A, B, C and B ended, C goes to slot 1 and the length
    // becomes 2.
    let kept = 0;
    for (const one of flying) {
      one.age += dt;
      if (one.age >= one.life) {
        this.spare.push(one);
        continue;
      }
      one.speedX += data.gravity.x * dt;
      one.speedY += data.gravity.y * dt;
      one.x += one.speedX * dt;
      one.y += one.speedY * dt;
      one.angle += one.spin * dt;
      flying[kept++] = one;
    }
    flying.length = kept;
  }

  private born(data: ParticleData): Particle {
    const direction = (between(data.direction) * Math.PI) / 180;
    const speed = between(data.speed);
    const [halfWidth, halfHeight] = data.area ?? [0, 0];
    // A spare one still has its old values, so each field must be set below.
    const one = this.spare.pop() ?? ({} as Particle);
    one.x = between([-halfWidth, halfWidth]);
    one.y = between([-halfHeight, halfHeight]);
    // 0 degrees flies up, 90 to the left.
    one.speedX = -Math.sin(direction) * speed;
    one.speedY = Math.cos(direction) * speed;
    one.age = 0;
    one.life = between(data.life);
    one.scale = between(data.scale);
    one.angle = data.spin[0] || data.spin[1] ? Math.random() * 360 : 0;
    one.spin = between(data.spin);
    return one;
  }

  draw(view: QuadView, atlas: Atlas): void {
    const { data, picture } = this.component;
    const frame = data && picture ? atlas.get(picture) : null;
    if (!data || !frame) return;
    const paint = opaque(data.color ?? 0xffffff) & 0xffffff;
    const left = frame.trimX - frame.width / 2;
    const top = frame.trimY - frame.height / 2;
    for (const one of this.flying) {
      const share = one.age / one.life;
      const alpha = data.opacity[0] + (data.opacity[1] - data.opacity[0]) * share;
      const scale = one.scale + (data.endScale - one.scale) * share;
      const turn = (-one.angle * Math.PI) / 180;
      const cos = Math.cos(turn) * scale;
      const sin = Math.sin(turn) * scale;
      const { corners, at } = view.quad(frame.texture, (paint | (alpha << 24)) >>> 0);
      // The corners go round from the top left by way of the top right; `packIndex` builds its two
      // triangles, 0 1 2 and 0 2 3, on that order.
      for (let i = 0; i < 4; i++) {
        const right = i === 1 || i === 2;
        const low = i > 1;
        const x = left + (right ? frame.trimWidth : 0);
        const y = top + (low ? frame.trimHeight : 0);
        corners[at + i * 4] = one.x + cos * x - sin * y;
        corners[at + i * 4 + 1] = -one.y + sin * x + cos * y;
        corners[at + i * 4 + 2] = right ? frame.u1 : frame.u0;
        corners[at + i * 4 + 3] = low ? frame.v1 : frame.v0;
      }
    }
  }
}
