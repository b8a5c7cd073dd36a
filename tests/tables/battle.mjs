/*
 * Checks the battle tables against each other and returns the list that check fills. It follows
 * the ids from table to table, compares the stage lists, and looks for monsters that nothing
 * brings. Then come the levels of pets and skills and the layout of the streets. Last, finishTime
 * runs the waves of each part on a simple clock to see whether its targets can all be reached.
 */
import { KINDS } from "@/game/monsters/kinds";
import { byId, faults, table } from "./read.mjs";

/** The tables of the battle fit together. Answers what is wrong. */
export default function battleFaults() {
  const { found, check } = faults();
  const [levels, coopLevels, scenes, monsters] = ["level", "MultiLevel", "sceneData", "monster"].map((name) =>
    byId(table(name)),
  );

  // ---- what rows point at exists: [table, rule that gives ids, table pointed at]
  const LINKS = [
    ["level", (row) => [row.skin], "bgConfig"],
    ["MultiLevel", (row) => [row.skin], "bgConfig"],
    ["level", (row) => [row.sceneId], "sceneData"],
    ["MultiLevel", (row) => [row.sceneId], "sceneData"],
    [
      "level",
      (row) =>
        row.parts.flatMap((part) =>
          [
            part.boosId || [],
            part.target.map((t) => t.type),
            part.wave.flatMap((wave) => wave.monsters.map((m) => m.id)),
          ].flat(),
        ),
      "monster",
    ],
    [
      "MultiLevel",
      (row) => row.parts.flatMap((part) => [part.boosId || [], part.target.map((t) => t.type)].flat()),
      "monster",
    ],
    [
      "MultiLevel",
      (row) => row.parts.flatMap((part) => part.waves.flatMap((entry) => entry.wave)),
      "MultiWavesConfig",
    ],
    ["MultiWavesConfig", (row) => row.monsterLists.map((m) => m.id), "monster"],
    ["sceneData", (row) => row.partConf.flatMap((part) => part.monster.map((m) => m.id)), "monster"],
    ["monster", (row) => [row.dieEffect.id, row.boomEffect?.id ?? [], row.takeEffect ?? []].flat(), "effect"],
    ["build", (row) => [row.monsterId], "monster"],
    ["claws", (row) => [row.bulletID ?? []].flat(), "bullet"],
    ["bullet", (row) => [row.buffID ?? []].flat(), "buff"],
    ["skill", (row) => [row.effectRes], "frameEffect"],
    ["gameProp", (row) => [row.tipId || []].flat(), "frameEffect"],
    ["gameProp", (row) => [row.dieEffect || []].flat(), "effect"],
  ];
  // A rule with "|| []" also drops an id of 0, while "?? []" drops just null and undefined, so a 0
  // would be looked up there. The Set reports a missing id once for each row.
  for (const [from, ids, to] of LINKS) {
    const known = byId(table(to));
    for (const row of table(from))
      for (const id of new Set(ids(row)))
        check(known.has(id), from, row.id, "names", id, "which", to, "lacks");
  }
  const [city, coop] = table("customs").map((mode) => mode.customs.flatMap((chapter) => chapter.levels));
  // String joins the ids with commas, so the order has to agree too: the lesson 101 first, then
  // the stages as customs lists them.
  check(String([101, ...city]) === String([...levels.keys()]), "customs and level list different stages");
  check(String(coop) === String([...coopLevels.keys()]), "customs and MultiLevel list different stages");

  // ---- every monster comes somewhere: to a stage, or with another one
  const CARRIERS = [1002, 1012, 1075, 1076]; // of gold and chests; the map sends them
  const SPARE = [1049, 1057]; // rows that no stage uses
  // Filled by the two loops below, which both have to run before the monsters are compared with
  // it.
  const coming = new Set([...CARRIERS, ...SPARE]);
  for (const [from, ids, to] of LINKS)
    if (to === "monster") for (const id of table(from).flatMap(ids)) coming.add(id);
  for (const { id, type } of monsters.values()) {
    check(KINDS[type], "monster", id, "is of type", type, "which KINDS lacks");
    // A follower counts as soon as some row has a type that calls it, even if that row itself
    // comes to no stage.
    for (const follower of KINDS[type]?.calls ?? []) coming.add(follower);
  }
  for (const id of monsters.keys()) check(coming.has(id), "monster", id, "comes to no stage");

  // ---- levels of pets and skills
  for (const pet of table("pet")) {
    // A list that starts with a number is taken as one value per level, so a new list of numbers
    // in this table has to follow that rule as well.
    for (const [key, list] of Object.entries(pet))
      if (typeof list[0] === "number")
        check(list.length === pet.maxLevel, "pet", pet.id, key, "needs a value for each level");
    // Level 1 has no price: a pet with 10 levels needs 9.
    check(pet.consumes.length === pet.maxLevel - 1, "pet", pet.id, "needs a price for each level from 2 on");
  }
  for (const { id, property } of table("skinSkill"))
    check([6, 10].includes(property.length), "skinSkill", id, "has", property.length, "levels");

  // ---- streets: tiles fill their segment, everything stands inside it, nothing hides behind a house
  for (const { id, partConf } of scenes.values())
    partConf.forEach(({ length, roads, builds, monster }, i) => {
      const where = `sceneData ${id}, segment ${i}:`;
      // A segment may have no tiles at all; otherwise the sum must be exact, such as 400 + 600 for
      // a length of 1000.
      if (roads.length)
        check(roads.reduce((sum, road) => sum + road.length, 0) === length, where, "the tiles don't fill it");
      for (const { pos } of [...builds, ...monster])
        check(pos.x > 0 && pos.x < length, where, "something stands outside, at", pos.x);
      check(monster.length <= 1, where, "more than one building");
      for (const house of monster)
        for (const { type, pos } of builds)
          check(
            Math.abs(pos.x - house.pos.x) > monsters.get(house.id).collide.width / 2,
            where,
            type,
            "stands behind the house",
          );
      const xs = builds.map(({ pos }) => pos.x).sort((a, b) => a - b);
      // After sorting, only neighbours need comparing: 100 and 140 pass, 100 and 139 don't. The
      // first one has no neighbour before it.
      for (const [k, x] of xs.entries())
        check(!k || x - xs[k - 1] >= 40, where, "two decorations stand at", x);
    });

  // ---- every part can be finished, whatever the player does: runs the wave rule with monsters that leave by themselves,
  // from the last wave on, since what came earlier may have been lost
  const STAY = 40; // seconds; the slowest, a centipede, needs as long to reach the octopus
  const PATIENCE = 600;
  const CALLS = { 1055: 1056 }; // a boss who brings another one

  // Answers the first moment at which enough monsters of each target have left, or Infinity if
  // that doesn't happen within PATIENCE.
  function finishTime(part, segment) {
    // leaving is a queue of [time, id]. It stays sorted because each monster stays equally long
    // and now never goes back; a stay that differs by monster would break the loop that takes from
    // the front.
    const left = new Map(),
      leaving = [];
    const enter = (id, now, count = 1) => {
      for (let i = 0; i < count; i++) leaving.push([now + STAY, id]);
      // The companion comes once for each call of enter, whatever the count. A circle in CALLS
      // would never end.
      if (CALLS[id]) enter(CALLS[id], now);
    };
    for (const { id } of segment.monster) enter(id, 0);
    // A boss who already stands in the segment must not enter a second time.
    let bossCame = segment.monster.some(({ id }) => id === part.boosId),
      timer = 0,
      current = Math.max(0, (part.wave?.length ?? 0) - 1);
    const callBoss = (now) => {
      if (part.boosId && !bossCame) enter(part.boosId, now);
      bossCame = true;
    };
    for (let now = 0; now < PATIENCE; now += 0.5) {
      const waves = part.wave ?? [];
      // Without waves the boss comes at once; bossCame keeps the later rounds from calling him
      // again.
      if (!waves.length) callBoss(now);
      else if ((timer += 0.5) >= waves[current].time) {
        // The timer has counted 0.5 already at now = 0, so a wave with time 10 enters at 9.5 and
        // leaves at 49.5.
        timer = 0;
        for (const { id, count } of waves[current].monsters) enter(id, now, count);
        // At the last wave a part with a boss calls him and repeats that wave. Without a boss the
        // index steps back one, so of three waves the indexes 2, 1, 2, 1 follow each other; with a
        // single wave it stays at 0.
        if (current < waves.length - 1) current++;
        else if (part.boosId) callBoss(now);
        else if (current) current--;
      }
      // With an empty queue the comparison is with undefined, which is false and ends the loop.
      while (leaving[0]?.[0] <= now) {
        const [, id] = leaving.shift();
        left.set(id, (left.get(id) ?? 0) + 1);
      }
      // A type that has not left yet gives undefined, which fails the comparison like a count that
      // is too low.
      if (part.target.every(({ type, count }) => left.get(type) >= count)) return now;
    }
    return Infinity;
  }

  for (const level of [...levels.values(), ...coopLevels.values()]) {
    const segments = scenes.get(level.sceneId).partConf;
    check(
      segments.length === level.parts.length,
      "stage",
      level.id,
      "has",
      level.parts.length,
      "parts but",
      segments.length,
      "segments",
    );
    if (level.id === 101) continue; // the tutorial ends it
    level.parts.forEach((part, i) => {
      check(
        finishTime(part, segments[i]) < PATIENCE,
        "stage",
        level.id,
        "part",
        i,
        "never brings all of its targets",
      );
    });
  }

  return found;
}
