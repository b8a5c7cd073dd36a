/*
 * Pins down how the battle's world of entities, components, systems and events behaves at its
 * edges. Two small systems write what reaches them into a shared log, and a component with two
 * counters shows what survives reuse. Each test builds its own world, so no state passes between
 * them.
 */
import { describe, expect, it } from "vitest";
import { createECS, ECSComponent, ECSSystem } from "@/game/battle/ecs";

class Thing extends ECSComponent {
  /**
   * The onload below leaves this field alone and clears only the other, so a reused record can be
   * told from a new one.
   */
  kept = 0;
  fresh = 0;
  override onload(): void {
    this.fresh = 0;
  }
}

class Loud extends ECSSystem {
  static readonly NAME: string = "Loud";
  constructor(
    readonly log: string[],
    name = Loud.NAME,
  ) {
    super(name);
    this.on("ping", this.ping);
  }
  ping(text: string): void {
    this.log.push(`${this.name} ${text}`);
    // Only "first" triggers again. Without this condition the inner event would trigger itself
    // without end.
    if (text === "first") this.trigger("ping", "inner");
  }
  override update(): void {
    this.log.push(`${this.name} steps`);
  }
}

class Louder extends Loud {
  static override readonly NAME = "Louder";
  constructor(log: string[]) {
    super(log, Louder.NAME);
    // The base constructor has already bound "ping" for this system. The expected "Louder inner"
    // shows that the earlier handler still answers.
    this.on("ping", () => log.push("never"));
  }
}

describe("battle world", () => {
  it("delivers an inner event to everybody before the outer one goes on, stopped systems included", () => {
    const ecs = createECS();
    const log: string[] = [];
    ecs.systems.add(new Loud(log));
    ecs.systems.add(new Louder(log));
    ecs.systems.get(Louder).stop();
    ecs.events.trigger("ping", "first");
    // "Louder inner" comes before Louder hears "first", and it comes although Louder was stopped.
    // Stopping keeps a system from update, not from events.
    expect(log.slice(0, 3)).toEqual(["Loud first", "Loud inner", "Louder inner"]);
    ecs.update(0.1);
    expect(log.at(-1)).toBe("Loud steps");
    ecs.systems.clear();
    const length = log.length;
    ecs.events.trigger("ping", "late");
    expect(log).toHaveLength(length);
  });

  it("never gives an id twice and hands records out again as they were", () => {
    const ecs = createECS();
    const first = ecs.entities.add();
    const thing = first.addComponent(Thing);
    thing.kept = thing.fresh = 7;
    const id = first.id;
    ecs.entities.delete(first);
    // The second delete of the same entity must pass quietly.
    ecs.entities.delete(first);
    const next = ecs.entities.add();
    const again = next.addComponent(Thing);
    // The very same object comes back, with kept still 7 while onload has set fresh to 0.
    expect(again).toBe(thing);
    expect([again.kept, again.fresh]).toEqual([7, 0]);
    expect(Number(next.id)).toBeGreaterThan(Number(id));
    expect(ecs.entities.getComponetByID(id, Thing)).toBeNull();
  });

  it("walks its lists while things are born and die", () => {
    const ecs = createECS();
    const things = [1, 2, 3, 4].map((kept) => {
      const thing = ecs.entities.add().addComponent(Thing);
      thing.kept = kept;
      return thing;
    });
    const seen: number[] = [];
    ecs.components.each(Thing, (thing) => {
      seen.push(thing.kept);
      // Only the visit to the first thing changes the world; the later visits just record.
      if (thing !== things[0]) return;
      ecs.entities.delete(things[0].entity);
      ecs.entities.delete(things[2].entity);
      // Takes up the record that has just been freed.
      ecs.entities.add().addComponent(Thing);
      // A walk inside a walk must not disturb the outer one, which still has 2 and 4 to visit. 3
      // was deleted before its turn, and the newborn isn't visited.
      ecs.components.each(Thing, () => {});
    });
    expect(seen).toEqual([1, 2, 4]);
  });

  it("says what is wrong and changes nothing", () => {
    const ecs = createECS();
    ecs.systems.add(new Loud([]));
    const faults: [() => unknown, string][] = [
      [() => ecs.systems.add(new Loud([])), "ECS: system 'Loud' already exists"],
      [() => ecs.systems.get(Louder), "ECS: system 'Louder' not found"],
      [() => ecs.systems.delete(new Louder([])), "ECS: not found system 'Louder"],
      [() => ecs.entities.delete("0"), "ECS: entity '0' not found"],
      [() => ecs.components.get(Thing), "ECS: component 'Thing' not found"],
      [() => ecs.entities.add().getComponent(Thing), "ECSEntity.getComponent(): component 'Thing' not found"],
      [() => new Loud([]).ecs, "ECSSystem.ecs is undefined"],
    ];
    // A string given to toThrow needs only to be contained in the message, so a part of it is
    // enough.
    for (const [act, message] of faults) expect(act).toThrow(message);
    expect(ecs.systems.loaded).toHaveLength(1);
  });
});
