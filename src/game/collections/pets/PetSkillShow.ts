/*
 * Plays a looping demonstration of a pet's skill, in one of two forms chosen by the pet's row.
 * With skillRes it is a ready animation next to a star that is drawn by a tween; otherwise pooled
 * figures for pet, monsters and effects are set up by build and moved by update in fixed steps.
 * Each cycle ends with another build. petId and row are the shared state: cleanPet resets both,
 * which stops the stepping and makes clips that are still loading go unused.
 */
import { type Point, register, type SceneNode, Skeleton, tween } from "@/engine";
import { GameManager } from "@/game/services/GameManager";
import type { PetShowSkillRow } from "@/game/services/rows/heroRows";
import { hues, WHITE } from "@/ui";
import { Animation } from "@/vq/scripts/Animation";
import { Clip } from "@/vq/scripts/Clip";
import { Component } from "@/vq/scripts/Component";
import { fillList } from "@/vq/scripts/fillList";
import { distance, getAngle } from "@/vq/scripts/helpers/geometry";

/**
 * The type of one effect's clip list, taken out of the row type with its optional layers removed.
 */
type Clips = NonNullable<NonNullable<PetShowSkillRow["effects"]>[number]["clips"]>;
type Show<T> = (figure: SceneNode, entry: T, body: SceneNode) => void;

/** Seconds until all begins anew. */
const CYCLE = 2;
/** The whirlpool rises by a fixed way in each step, so steps last alike on every screen. */
const STEP = 1 / 60;
/**
 * Units for each step, so 600 a second. The speeds below are for a second and are multiplied by
 * STEP.
 */
const RISE = 10;
const WHIRL = 1000;
/**
 * A monster nearer than this to the first effect is caught by it.
 */
const REACH = 120;
const SPEED = 80;
const SPIN = 300;
const BLINK = 0.2;
/** In which the monsters come and go. */
const FADE = 0.2;

const PET_PLACE: [number, number] = [0, -150];
const TARGET: [number, number] = [0, 150];
/**
 * These are names of child nodes and also the endings of the pool names, such as showSkill_pet.
 */
const layers = ["pet", "monster", "effect"] as const;

/** The star that the starfish draws stands for so long before it bursts. */
const STAR = { hidden: 1.55, growing: 1.6, standing: 0.2, bursting: 0.25 };

/** A small scene that shows over and over what a pet can do. */
export class PetSkillShow extends Component {
  static {
    register(PetSkillShow, "PetSkillShow");
  }
  petId = 0;
  private row: PetShowSkillRow | undefined;
  private time = 0;
  /**
   * Frame time not yet used up by whole steps; it carries over to the next frame.
   */
  private unstepped = 0;
  private blinkTime = 0;

  init(petId: number): void {
    if (!petId) return;
    this.petId = petId;
    this.row = GameManager.dataManager.getConf("petShowSkill").get(petId);
    if (!this.row) return;
    const { skillRes } = this.row;
    // The two forms exclude each other: the layers are shown without skillRes, the star with it.
    for (const name of [...layers, "stand", "bubbles"]) this.node.get(name).active = !skillRes;
    this.node.get("star").active = Boolean(skillRes);
    if (skillRes) this.playSkeleton(skillRes);
    else {
      this.build();
      this.showPet();
    }
  }

  /** Ends the scene; its figures go back to where they came from. */
  cleanPet(): void {
    // A changed petId is how playClips notices that its pet is gone.
    this.petId = 0;
    this.row = undefined;
    for (const name of layers) this.fill(name, [], () => {});
  }

  /** The pools outlive the pop-up. */
  protected override onDisable(): void {
    this.cleanPet();
  }

  private fill<T>(layer: (typeof layers)[number], entries: readonly T[], show: Show<T>): void {
    const list = this.node.get(layer);
    for (const figure of list.children) {
      // Figures are pooled and used again, so old tweens and clips must end first, or they would
      // go on in the next scene.
      figure.get("body").stopActions();
      figure.get("body").getComponent(Animation)?.removeAllClip();
    }
    const pool = GameManager.resManager.uiPool.getPool(`showSkill_${layer}`)!;
    fillList(list, pool, entries, (figure, entry) => show(figure, entry, figure.get("body")));
  }

  // ---- a pet whose skill is one animation

  private playSkeleton({ res, spName, scale }: NonNullable<PetShowSkillRow["skillRes"]>): void {
    const sp = this.node.get("sp");
    sp.scale = scale;
    // The animation is started from the callback, when the skeleton has been loaded.
    this.LoadSpine(sp, res, () => sp.need(Skeleton).setAnimation(0, spName));
    const hexagram = this.node.get("star/hexagram");
    const { hidden, growing, standing, bursting } = STAR;
    // Answers a function, because the tween has to tint later and not while it is being built.
    const tint = (color: number) => () => {
      for (const foe of this.node.get("star/foes").children) foe.color = color;
    };
    hexagram.stopActions();
    hexagram.opacity = 0;
    // One round lasts 0.25 + 1.55 + 1.6 + 0.2 = 3.6 seconds. The burst stands first so that it
    // follows the star of the round before; in the first round it is unseen, as opacity is 0. The
    // foes turn red as the burst begins and white again after it.
    tween(hexagram)
      .to(bursting, { scale: 1.25, opacity: 0 })
      .call(tint(WHITE))
      .set({ scale: 1 })
      .delay(hidden)
      .to(growing, { opacity: 255 })
      .delay(standing)
      .call(tint(hues.red.face))
      .forever()
      .start();
  }

  // ---- a pet that acts among monsters

  private showPet(): void {
    const { petScale = 1, petPos = PET_PLACE } = this.row?.pet ?? {};
    this.fill("pet", [this.petId], (figure, id, body) => {
      figure.setPosition(...petPos);
      figure.scale = petScale;
      // A pooled body may still have the place and scale of its last use.
      body.setPosition(0, 0);
      body.scale = 1;
      this.LoadImage(body, `texture/pet/${id}`);
      const breath = tween(body).to(2, { scaleX: 1.1, scaleY: 1 }).to(2, { scaleX: 1, scaleY: 1.1 });
      // The first 0.8 seconds lead to the shape in which breath ends, so the endless loop starts
      // without a jump.
      tween(body).to(0.8, { scaleX: 1, scaleY: 1.1 }).forever(breath).start();
    });
  }

  /**
   * Runs at the start and again after each cycle. The pet is not touched, so its breathing goes on
   * unbroken.
   */
  private build(): void {
    const { monsters = [], effects = [] } = this.row!;
    this.time = this.blinkTime = 0;
    this.fill("monster", monsters, (figure, { path, monsterScale, startPos }, body) => {
      // Without a place of its own the first monster starts on the left and any other on the
      // right.
      figure.setPosition(...(startPos ?? [figure.siblingIndex ? 100 : -100, 200]));
      figure.scale = monsterScale;
      // The cycle may have ended while the monster was red.
      body.color = WHITE;
      this.LoadImage(body, path);
      // With speed 0 approach moves nothing and just gives the angle for looking at the pet.
      figure.angle = approach(figure, this.petPlace, 0);
    });
    this.fill("effect", effects, (figure, effect, body) => {
      figure.setPosition(...(effect.startPos ?? PET_PLACE));
      figure.angle = effect.angle ?? 0;
      if (effect.type === 2) this.playClips(body, effect.clips ?? []);
      else for (const look of figure.children) this.LoadImage(look, effect.path);
    });
  }

  private playClips(body: SceneNode, clips: Clips): void {
    // Remembered for comparison after loading, when another pet may be on show or none.
    const { petId } = this;
    const loaded = clips.map(
      ({ urls, aniName, wrapMode }) =>
        new Promise<Clip>((done) =>
          this.LoadAsset(urls, "picture", (pictures) =>
            done(new Clip({ aniName, wrapMode, spriteFrames: pictures.map(({ key }) => key) })),
          ),
        ),
    );
    // Promise.all keeps the order of clips, so the first clip's name and speed belong to the first
    // one loaded.
    Promise.all(loaded).then((ready) => {
      if (!ready.length || !this.isValid || this.petId !== petId) return;
      const animation = body.need(Animation);
      animation.initAnis(ready);
      animation.play(clips[0].aniName, clips[0].speed);
    });
  }

  private get petPlace() {
    const [x, y] = this.row?.pet?.petPos ?? PET_PLACE;
    return { x, y };
  }

  override update(dt: number): void {
    if (!this.row?.effects) return;
    // Two steps or so for a frame of 1/30 second, one every other frame at 1/120, so the speed
    // does not depend on the frame rate.
    for (this.unstepped += dt; this.unstepped >= STEP; this.unstepped -= STEP) this.step();
    // At 0.1 seconds this is 0.5, in the middle of the cycle 1, and at 1.9 seconds 0.5 again.
    const shown = Math.min(1, this.time / FADE, (CYCLE - this.time) / FADE);
    this.node.get("monster").opacity = this.node.get("effect").opacity = 255 * Math.max(0, shown);
  }

  private step(): void {
    this.time += STEP;
    if (this.time >= CYCLE) {
      this.build();
      return;
    }
    const whirls = this.node.get("effect").children;
    for (const [i, whirl] of whirls.entries()) {
      // Figure i belongs to effect i, as fill was given the effects in this order. Only the height
      // of the goal is used.
      const [, goal] = this.row!.effects![i]!.targetPos ?? TARGET;
      // From -150 to 150 takes 30 steps, half a second; after that it swings by one step around
      // the goal.
      whirl.y += whirl.y > goal ? -RISE : RISE;
      whirl.angle += WHIRL * STEP;
      // The paler one behind turns the other way.
      whirl.get("shade").angle = -1.4 * whirl.angle;
    }
    for (const monster of this.node.get("monster").children) this.moveMonster(monster, whirls[0]);
  }

  private moveMonster(monster: SceneNode, whirl: SceneNode | undefined): void {
    if (!whirl || distance(monster, whirl) >= REACH) {
      // Out of reach, or without any effect, the monster walks towards the pet and looks at it.
      monster.angle = approach(monster, this.petPlace, SPEED);
      return;
    }
    // It is drawn in, but the answered angle is dropped because the monster spins by 5 degrees a
    // step instead.
    approach(monster, whirl, SPEED);
    monster.angle += SPIN * STEP;
    this.blinkTime += STEP;
    // With one monster caught, the colour changes after about 12 steps. The timer is shared by all
    // monsters.
    if (this.blinkTime < BLINK) return;
    this.blinkTime = 0;
    const body = monster.get("body");
    body.color = body.color === WHITE ? hues.red.face : WHITE;
  }
}

/** Takes one step towards a point; answers the angle at which a figure looks there. */
function approach(figure: SceneNode, goal: Point, speed: number): number {
  // Angle 0 leads straight up and 90 to the left, hence the minus for x. At speed 80 a step is
  // about 1.33 units.
  const angle = getAngle(figure, goal);
  const radians = (angle * Math.PI) / 180;
  figure.x -= Math.sin(radians) * speed * STEP;
  figure.y += Math.cos(radians) * speed * STEP;
  return angle + 90;
}
