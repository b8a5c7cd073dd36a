import { type Drawable, type Point, register, type SceneNode, tween } from "@/engine";
import type { Battle } from "@/game/battle/Battle";
import { EffectControl } from "@/game/battle/effects/EffectControl";
import { EffectLayer } from "@/game/battle/effects/EffectLayer";
import type { ExplosionEffect } from "@/game/battle/effects/ExplosionEffect";
import { GameManager } from "@/game/services/GameManager";
import type { BuffRow, MonsterRow } from "@/game/services/rows/battleRows";
import { MonsterType } from "@/game/services/rows/MonsterType";
import { Component } from "@/vq/scripts/Component";
import { vq } from "@/vq/scripts/vq";
import type { MonsterComponent } from "../components/MonsterComponent";
import { isBuilding } from "../isBuilding";
import { KINDS } from "../kinds";
import { tenths } from "../tenths";

/** Seconds that a hit monster rests from its flash, which lasts half as long. */
const FLASH = 0.2;
const WHITE = 0xffffff;
/** Pale, so that the drawing under the ice stays legible. */
const CYAN = 0xb4f2ff;
/** Pixels that a small monster is drawn beside its place. */
const ASIDE = 18;
/** Drawn from the front: they lean to where they go, by so many degrees at most, and stay upright. */
const FRONTAL = ["hongfu", "bianfu", "electricpole"];
const LEAN = 18;
/** Its multiples never fall together. */
const GOLDEN = 0.618;
const SLOWING = 1;
const DEBRIS = 20001;
const STARS = 20003;
const ELECTRICITY = 10009;
/** Landmarks whose end shakes the screen as a boss's does. */
const LANDMARKS = [1010, 1028];
const HEAVY_DEATHS = [1004, 1007];
const DEATH_SOUND = { heavy: 12, other: 20 };
/** The octopus's own knocks are louder. */
const BLOW = { sound: 23, loudness: 0.45 };
/** Blasts on a great wreck ring softer than its end. */
const BLAST_LOUDNESS = 0.6;
/** Seconds until the last blast of a boss hides its wreck. */
const HIDDEN = 0.35;
const FREEZING_SOUND = 21;
/** Carriers announce what they bring, by the type of their drop. */
const ARRIVAL_SOUNDS: Readonly<Record<number, number>> = { 1: 18, 2: 19, 4: 18 };

/** The look of a monster: follows its record and never changes it. */
export abstract class Monster extends Component {
  static {
    register(Monster, "Monster");
  }
  battleView!: Battle;
  conf!: MonsterRow;
  /** Let go of when the monster dies. */
  comp: MonsterComponent | null = null;
  body!: SceneNode;
  protected effectControl!: EffectControl;
  private static shown = 0;
  /** Those that come together are drawn a little apart, so that a crowd doesn't look like one. */
  protected readonly aside = { x: 0, y: 0 };
  /** 0 healthy, 1 hit, 2 badly hit */
  protected hpState = 0;
  protected defaultX = 0;
  protected defaultY = 0;
  protected defaultScaleX = 1;
  protected defaultScaleY = 1;
  /** Seconds that a dead monster stays to be seen. */
  protected dieTime = 0;
  /** Effects of an electric shock. */
  private electricity: ExplosionEffect[] = [];
  private effect: ExplosionEffect | null = null;
  private isFlashing = false;

  protected override onAwake(): void {
    this.body = this.node.get("body");
  }

  Init(conf: MonsterRow, comp: MonsterComponent): void {
    const { body, node } = this;
    this.effectControl = node.parent!.parent!.get("effectControl").need(EffectControl);
    this.conf = conf;
    this.comp = comp;
    node.stopActions();
    node.scale = 1;
    body.stopActions();
    body.setPosition(0, 0);
    body.scale = 1;
    body.color = WHITE;
    body.opacity = 255;
    body.angle = node.angle = 0;
    node.setPosition(comp.pos.x, comp.pos.y);
    node.zIndex = drawingOrder(conf.id);
    this.hpState = 0;
    this.isFlashing = false;
    this.stepAside();
    this.onInit();
    this.defaultX = body.x;
    this.defaultY = body.y;
    body.scale *= conf.scale ?? 1;
    this.defaultScaleX = body.scaleX;
    this.defaultScaleY = body.scaleY;
    if (conf.type === MonsterType.CARRIER && comp.direction === 1) body.scaleX = -this.defaultScaleX;
    if (conf.takeEffect) this.loadEffect(conf.takeEffect);
    const arrival = conf.type === MonsterType.CARRIER && ARRIVAL_SOUNDS[conf.drop?.type ?? 0];
    if (arrival) GameManager.AudioMgr.playEffect(arrival);
    this.update();
  }

  /** What stands on the ground only steps to the side. */
  private stepAside(): void {
    const { conf, comp } = this;
    const reach = comp?.isBoos || isBuilding(conf) ? 0 : ASIDE;
    const turn = 2 * Math.PI * GOLDEN * Monster.shown++;
    this.aside.x = reach * Math.cos(turn);
    this.aside.y = conf.isLand ? 0 : reach * Math.sin(turn);
  }

  /** Loads the look. */
  protected abstract onInit(): void;

  /** What shows the body: a picture or a skeleton. */
  protected abstract get drawable(): Drawable;

  override update(_dt = 0): void {
    const { comp, node } = this;
    if (!comp) return;
    if (this.conf.isRotate) this.turn(comp.angle);
    this.drawable.hidden = comp.isHide;
    node.setPosition(comp.pos.x, comp.pos.y);
    if (comp.electricShock) this.electricShock();
    else this.clearElectricShock();
    this.effect?.node.setPosition(node.x, node.y);
  }

  /** Figures face right; those that fly left are flipped so that they never hang upside down. */
  protected turn(angle: number): void {
    if (FRONTAL.includes(this.conf.res)) {
      this.body.angle = LEAN * Math.sin((angle * Math.PI) / 180);
      return;
    }
    this.body.angle = angle + 90;
    if (KINDS[this.conf.type].turnsFreely) return;
    // Whoever a tentacle holds or has spat out may count more than a full turn.
    this.body.scaleY = angle % 360 > 180 ? this.defaultScaleY : -this.defaultScaleY;
  }

  /** Where electricity plays. */
  protected sparkPlaces(): Point[] {
    return [this.middle];
  }

  private electricShock(): void {
    const places = this.sparkPlaces();
    if (this.electricity.length) {
      this.electricity.forEach(({ node }, i) => {
        const place = places[i];
        if (place) node.setPosition(place.x, place.y);
      });
      return;
    }
    this.electricity = places.map((place) =>
      this.effectControl.addExplosionEffect(ELECTRICITY, place, false, false),
    );
    this.calm();
    shiver(this.body, this.defaultX, this.defaultY);
  }

  private clearElectricShock(): void {
    if (!this.electricity.length) return;
    for (const effect of this.electricity) effect.recycle();
    this.electricity = [];
    this.calm();
  }

  /** Ends what the body is doing. */
  private calm(): void {
    const { body } = this;
    body.stopActions();
    this.isFlashing = false;
    this.drawable.struck = false;
    body.setPosition(this.defaultX, this.defaultY);
  }

  /** Flashes; pieces fly off a building. */
  hit(position: Point, bulletID = 0): void {
    const place = { x: position.x, y: position.y };
    this.flash();
    if (isBuilding(this.conf)) {
      tween(this.body)
        .delay(FLASH)
        .call(() => this.throwDebris(place))
        .start();
    }
    if (this.comp && this.comp.hp > 0 && !isBuilding(this.conf)) this.recoil(place);
    this.onHit(bulletID);
  }

  /** Under a hail of blows its own colours show in between. */
  private flash(): void {
    if (this.isFlashing || isBuilding(this.conf)) return;
    this.isFlashing = true;
    this.drawable.struck = true;
    tween(this.body)
      .delay(FLASH / 2)
      .call(() => {
        this.drawable.struck = false;
      })
      .delay(FLASH)
      .call(() => {
        this.isFlashing = false;
      })
      .start();
  }

  /** Whoever survives a blow is squashed by it and springs back. */
  private recoil(place: Point): void {
    this.effectControl.addParticEffect(STARS, place);
    GameManager.AudioMgr.playQuietly(BLOW.sound, BLOW.loudness);
    this.squash();
  }

  protected squash(): void {
    this.node.stopActions();
    tween(this.node)
      .to(0.05, { scaleX: 1.18, scaleY: 0.82 })
      .to(0.3, { scaleX: 1, scaleY: 1 }, "backOut")
      .start();
  }

  protected onHit(_bulletID: number): void {}

  protected throwDebris(place: Point): void {
    const { dropParticle } = this.conf;
    if (dropParticle) this.effectControl.addParticEffect(DEBRIS, place, true, `particle/${dropParticle}`);
  }

  updateHp(hp: number, maxHp: number): void {
    const left = tenths(hp, maxHp);
    const state = left < 3 ? 2 : left < 8 ? 1 : 0;
    if (state === this.hpState) return;
    this.hpState = state;
    this.throwDebris(this.middle);
  }

  private loadEffect(id: number): void {
    this.effect = this.effectControl.addExplosionEffect(id, this.node, false, false);
    this.effect.node.scale = 0.4;
    this.effect.node.opacity = 230;
  }

  private cleanEffect(): void {
    this.effect?.recycle();
    this.effect = null;
  }

  addBuff(buff: BuffRow): void {
    if (isBuilding(this.conf) || buff.type !== SLOWING) return;
    this.body.color = CYAN;
    if (!this.drawable.frozen) GameManager.AudioMgr.playEffect(FREEZING_SOUND);
    this.drawable.frozen = true;
  }

  unBuff(buff: BuffRow): void {
    if (buff.type !== SLOWING) return;
    this.body.color = WHITE;
    this.drawable.frozen = false;
  }

  /** Explosions; `done` when the view may be taken away. */
  onDie(done: () => void): void {
    const { boomEffect, dieEffect, id } = this.conf;
    const isHeavy = HEAVY_DEATHS.includes(id);
    GameManager.AudioMgr.playEffect(isHeavy ? DEATH_SOUND.heavy : DEATH_SOUND.other);
    this.clearElectricShock();
    this.cleanEffect();
    const isBoss = Boolean(this.comp?.isBoos);
    const isGreat = isBoss || LANDMARKS.includes(id);
    const range = isGreat ? this.wreckSize() : undefined;
    const layer = isBoss || isBuilding(this.conf) ? EffectLayer.WRECK : EffectLayer.MAIN;
    const { middle } = this;
    const explode = () =>
      this.effectControl.addExplosionEffect(dieEffect.id, middle, true, true, range, layer);
    let delay = dieEffect.delay;
    if (boomEffect) {
      delay += boomEffect.delay;
      explode();
      this.schedule(
        () => {
          const { node } = explode();
          if (isGreat) this.burst(node);
        },
        0.5,
        boomEffect.count - 2,
      );
    }
    const explodeLast = () => {
      const explosion = explode();
      if (!isGreat) return;
      explosion.node.setPosition(middle.x, middle.y);
      explosion.node.scale = 2.5;
      explosion.body.timeScale = 0.3;
      GameManager.AudioMgr.playEffect(DEATH_SOUND.heavy);
      vq.event.trigger(vq.event.events.VibrationScreen, 1);
    };
    if (delay > 0) this.scheduleOnce(explodeLast, delay);
    else explodeLast();
    this.comp = null;
    const stay = delay + Math.max(this.dieTime, isBoss ? HIDDEN : 0);
    if (stay > 0) this.scheduleOnce(done, stay);
    else done();
  }

  /** The middle of what is to be seen. */
  get middle(): Point {
    const { offx = 0, offy = 0 } = this.conf.collide;
    return { x: this.node.x + offx, y: this.node.y + offy };
  }

  /** How far from its middle a great wreck blows up. */
  private wreckSize(): Point {
    const { width, height } = this.conf.collide;
    return { x: Math.max(50, width * 0.4), y: Math.max(50, height * 0.4) };
  }

  /** Pieces and stars fly from a blast on a wreck. */
  private burst({ x, y }: Point): void {
    GameManager.AudioMgr.playQuietly(DEATH_SOUND.other, BLAST_LOUDNESS);
    this.effectControl.addParticEffect(STARS, { x, y });
    this.throwDebris({ x, y });
  }

  onRecycle(): void {
    this.unscheduleAllCallbacks();
    this.clearElectricShock();
    this.cleanEffect();
    this.node.setPosition(-950, 0);
    this.drawable.hidden = this.drawable.frozen = this.drawable.struck = false;
    this.body.stopActions();
    this.comp = null;
    this.clearRes();
  }

  /** Gives the look back. */
  protected abstract clearRes(): void;
}

/** Shakes for as long as the node's actions run. */
function shiver(node: SceneNode, x: number, y: number): void {
  node.setPosition(x, y);
  tween(node)
    .to(0.05, { x: x + 5 })
    .to(0.05, { x: x - 5 })
    .to(0.05, { x })
    .forever()
    .start();
}

/** Monsters lie over each other in the order of their table. */
function drawingOrder(id: number): number {
  let row = 0;
  for (const known of GameManager.dataManager.getConf("monster").keys()) {
    if (known === id) break;
    row++;
  }
  return 10 * row;
}
