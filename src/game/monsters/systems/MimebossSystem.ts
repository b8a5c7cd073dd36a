/*
 * Runs a boss whose face is an anchor apart from its body. The first update that finds no face
 * builds one; later updates go through step, which walks the body and then advances two face
 * attacks, the battery throw and the calling of waves. State numbers and timers live in
 * MimebossComponent, so they last between updates. The two attacks share the one face, so each
 * runs only while the other is in its waiting state.
 */
import { ECSEvents } from "@/game/battle/ecs";
import { Collide } from "@/game/battle/objects";
import type { PlayerComponent } from "@/game/player/components/PlayerComponent";
import { Vec2 } from "@/vq/scripts/Vec2";
import type { Anchor } from "../components/Anchor";
import { BatteryComponent } from "../components/BatteryComponent";
import { MimebossComponent } from "../components/MimebossComponent";
import { MonsterComponent } from "../components/MonsterComponent";
import { MonsterState } from "../components/MonsterState";
import { MonsterControlSystem } from "./MonsterControlSystem";

const BATTERY = 1041;
const WAITING = 1;

/** What a mime is made of. */
interface Mime {
  mime: MimebossComponent;
  monster: MonsterComponent;
  face: Anchor;
}

/** The mime: only its face can be hit, and it uses it to hit back. */
export class MimebossSystem extends MonsterControlSystem {
  static override readonly NAME = "MimebossSystem";

  protected override onUpdate(dt: number, target: PlayerComponent): void {
    this.ecs.components.each(MimebossComponent, (mime) => {
      const monster = mime.entity.getComponent(MonsterComponent);
      // A shock freezes the walking and all the timers here; the time of the shock itself runs
      // down in MonsterAISystem.
      if (monster.electricShock) return;
      if (mime.face) this.step({ mime, monster, face: mime.face }, target, dt);
      else this.build(mime, monster);
    });
  }

  private build(mime: MimebossComponent, monster: MonsterComponent): void {
    monster.pos.y += 100;
    monster.addObstacle(new Collide(monster, { width: 230, height: 400 }));
    // The clone gives the face a position of its own. Sharing the body's would drag the whole
    // monster along whenever an attack moves the face.
    mime.face = { pos: monster.pos.clone(), angle: 0 };
    monster.collides[0]!.targetObj = mime.face;
    monster.addObstacle(new Collide(mime.face, { width: 90, height: 90 }));
    rest(mime.face, monster);
  }

  private step(all: Mime, target: PlayerComponent, dt: number): void {
    const { mime, monster, face } = all;
    const walks =
      Math.abs(target.pos.x - monster.pos.x) < 400 &&
      monster.pos.x < this.loadLenght &&
      mime.skill1State === WAITING &&
      mime.skill2State === WAITING;
    monster.state = walks ? MonsterState.move : MonsterState.idle;
    if (walks) {
      monster.pos.x += monster.moveSpeed * dt;
      // The face does not hang on the body, so it takes the same step; otherwise it would be left
      // behind.
      face.pos.x += monster.moveSpeed * dt;
    }
    // If the slam leaves its waiting state here, the next line already sees it and holds the other
    // attack's timer. With both timers at 0 and hpRatio at 5, the slam starts after 4 seconds and
    // ends 8.2 seconds later, and the other attack starts about 1 second after that.
    if (mime.skill2State === WAITING && monster.hpRatio <= 5) this.slam(all, target, dt);
    if (mime.skill1State === WAITING && monster.hpRatio <= 7) this.layFaceDown(all, dt);
    this.throwBatteries(all, target, dt);
    if (monster.hpRatio > 9) return;
    mime.callTimer += dt;
    if (mime.callTimer < 8) return;
    mime.callTimer = 0;
    this.monsterSystem.hatchWave(mime.wave);
  }

  private slam({ mime, monster, face }: Mime, target: PlayerComponent, dt: number): void {
    mime.skill1Timer += dt;
    const enter = (state: number) => {
      mime.skill1State = state;
      mime.skill1Timer = 0;
    };
    if (mime.skill1State === WAITING) {
      if (mime.skill1Timer >= 4) enter(2);
    } else if (mime.skill1State === 2) {
      if (mime.skill1Timer >= 3) face.pos.x = monster.pos.x - 50;
      if (mime.skill1Timer < 6.2) return;
      enter(3);
      place(face, monster, -180, 50);
      // Called once, on the update that ends the wind-up, so one slam hurts at most once.
      this.skill1Collide(monster, target);
    } else if (mime.skill1Timer >= 2) {
      enter(WAITING);
      rest(face, monster);
    }
  }

  private skill1Collide(monster: MonsterComponent, target: PlayerComponent): void {
    // The place depends on the mime, the height on the octopus at this moment: a mime at x 1000
    // strikes at 600, with craters at 500, 600 and 700.
    const x = monster.pos.x - 400;
    const y = target.pos.y - 50;
    for (const offset of [-100, 0, 100]) this.crater(x + offset, y - 50);
    this.hitWith(monster, new Collide({ pos: new Vec2(x, y), angle: 0 }, { width: 600, height: 200 }));
  }

  private layFaceDown({ mime, monster, face }: Mime, dt: number): void {
    mime.skill2Timer += dt;
    // Besides answering, this changes the state and restarts the timer, so the states run 1, 5, 2,
    // 3, 4 and back to 1.
    const isOver = (seconds: number, next: number) => {
      if (mime.skill2Timer < seconds) return false;
      mime.skill2State = next;
      mime.skill2Timer = 0;
      return true;
    };
    switch (mime.skill2State) {
      case WAITING:
        isOver(5, 5);
        break;
      case 5:
        isOver(3, 2);
        break;
      case 2:
        if (!isOver(0.3, 3)) break;
        place(face, monster, -300, -120);
        this.crater(face.pos.x, face.pos.y - 50);
        break;
      case 3:
        this.hitWith(monster, new Collide(face, { width: 230, height: 400, offx: 75 }));
        if (isOver(4, 4)) rest(face, monster);
        break;
      default:
        isOver(0.3, WAITING);
    }
  }

  private throwBatteries({ mime, monster }: Mime, target: PlayerComponent, dt: number): void {
    mime.skill3Timer += dt;
    if (mime.skill3Timer < (mime.skill3State === WAITING ? 13 : 0.2)) return;
    mime.skill3Timer = 0;
    // Swaps 1 and 2: after 13 seconds of waiting the state becomes 2, and 0.2 seconds later it
    // returns to 1, which is when both batteries are thrown.
    mime.skill3State = 3 - mime.skill3State;
    if (mime.skill3State !== WAITING) return;
    this.shoot(monster, target, -20, 180, 350);
    this.shoot(monster, target, 10, 150, -350);
  }

  private shoot(
    monster: MonsterComponent,
    target: PlayerComponent,
    x: number,
    y: number,
    aside: number,
  ): void {
    const start = new Vec2(monster.pos.x + x, monster.pos.y + y);
    const battery = this.monsterSystem.createMonster(BATTERY, start)?.getCompoent(BatteryComponent);
    if (battery) battery.targetPos = new Vec2(target.pos.x + aside, target.pos.y);
  }

  private crater(x: number, y: number): void {
    this.trigger(ECSEvents.RENDER_DES_ROAD, new Vec2(x, y), 3);
  }
}

function place(face: Anchor, monster: MonsterComponent, x: number, y: number): void {
  face.pos.x = monster.pos.x + x;
  face.pos.y = monster.pos.y + y;
}

const rest = (face: Anchor, monster: MonsterComponent) => place(face, monster, -100, 120);
