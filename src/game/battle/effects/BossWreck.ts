import { engine, type Point, register } from "@/engine";
import { GameManager } from "@/game/services/GameManager";
import { Component } from "@/vq/scripts/Component";
import { vq } from "@/vq/scripts/vq";
import { EffectControl } from "./EffectControl";

/** Seconds between two blasts, and how many there are until the battle is left. */
const PACE = 0.35;
const BLASTS = 17;
const BLAST = 10001;
const STARS = 20003;
const SOUND = { id: 20, loudness: 0.35 };
/** The blasts stay this far from the edges of the picture, as a share of its width. */
const MARGIN = 0.15;
const HEIGHTS: [number, number] = [-120, 200];

/** What is left of a stage's last boss: it goes on bursting, and coins fly out, until the result comes. */
export class BossWreck extends Component {
  static {
    register(BossWreck, "BossWreck");
  }
  private place: Point = { x: 0, y: 0 };
  private range: Point = { x: 0, y: 0 };
  private throwCoins!: (from: Point) => void;

  protected override onAwake(): void {
    const { events } = vq.event;
    for (const end of [events.Game_GameOver, events.Game_BackHome])
      vq.event.add(end, this, () => this.unschedule(this.burst));
  }

  /** `eye` is the middle of the picture on the map. */
  begin(
    place: Point,
    size: { width: number; height: number },
    eye: number,
    throwCoins: (from: Point) => void,
  ) {
    const most = engine.screen.width * (0.5 - MARGIN);
    this.place = {
      x: Math.min(eye + most, Math.max(eye - most, place.x)),
      y: Math.min(HEIGHTS[1], Math.max(HEIGHTS[0], place.y)),
    };
    this.range = { x: Math.max(80, size.width * 0.4), y: Math.max(80, size.height * 0.4) };
    this.throwCoins = throwCoins;
    this.unschedule(this.burst);
    this.schedule(this.burst, PACE, BLASTS - 1);
  }

  private readonly burst = (): void => {
    const effects = this.node.need(EffectControl);
    const { node } = effects.addExplosionEffect(BLAST, this.place, true, true, this.range);
    const { x, y } = node;
    effects.addParticEffect(STARS, { x, y });
    GameManager.AudioMgr.playQuietly(SOUND.id, SOUND.loudness);
    this.throwCoins({ x, y });
  };
}
