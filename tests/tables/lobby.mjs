/*
 * Checks the tables behind lobby, shops, costumes, tutorials, rewards and events against each
 * other, and returns the list that check fills. The prop table is the centre: tentacles, pets,
 * helmets, costumes, cards and rewards are looked up there and compared with their own tables. The
 * lookups built first are shared by the later sections, so those sections can't simply be moved
 * before them. Many checks go through same, for which the order of a list counts as much as its
 * content.
 */
import { PLAIN_CLAW, PROPTYPE } from "@/game/services/gameData";
import { byId, faults, read, table, tables } from "./read.mjs";

/** The tables of lobby, shops and events fit together. Answers what is wrong. */
export default function lobbyFaults() {
  const { found, check } = faults();
  // Compares JSON text. Keys of a Map have to be spread into a list first, since an iterator would
  // turn into an empty object.
  const same = (a, b) => JSON.stringify(a) === JSON.stringify(b);
  // Both ends are included: range(1, 7) gives seven numbers.
  const range = (from, to) => Array.from({ length: to - from + 1 }, (_, i) => from + i);
  // Gives the runs of digits as texts, so values have to be turned into text before they are
  // looked for. A missing text gives an empty list.
  const numbers = (text = "") => text.match(/\d+/g) ?? [];
  const sum = (list, of) => list.reduce((total, entry) => total + of(entry), 0);

  const { SHELL, GOLD, POWER, CLAWS, HELMET, PET, HEAD_SKIN, CLAW_SKIN } = PROPTYPE;
  const { HEAD_SKIN_FRAGMENT, CLAW_SKIN_FRAGMENT, UNLOCK_PROP, GAMEBOX } = PROPTYPE;

  // ---- the catalogue
  const props = table("prop"),
    prop = byId(props),
    claws = byId(table("claws")),
    pets = byId(table("pet"));
  // Stages of the first mode in the order of customs; shop stock and boss chests are measured
  // against this list.
  const stages = table("customs")[0].customs.flatMap((chapter) => chapter.levels);
  // Keeps the order of prop, so the comparisons below also demand that tentacles, pets and helmets
  // stand in the same order in their own tables.
  const ofType = (...types) => props.filter((row) => types.includes(row.type));
  const place = (id) => props.findIndex((row) => row.id === id);
  // The use field tells a costume from a trial card of the same type.
  const skins = ofType(HEAD_SKIN, CLAW_SKIN).filter((row) => row.use),
    trials = ofType(HEAD_SKIN, CLAW_SKIN).filter((row) => !row.use);
  const fragments = ofType(HEAD_SKIN_FRAGMENT, CLAW_SKIN_FRAGMENT);

  for (const row of props)
    check(row.name && row.type && row.res, "prop", row.id, "lacks a name, type or picture");
  check(
    same(
      ofType(CLAWS).map((row) => row.id),
      [...claws.keys()],
    ),
    "prop and claws list the tentacles differently",
  );
  check(
    same(
      ofType(PET).map((row) => row.id),
      [...pets.keys()],
    ),
    "prop and pet list the pets differently",
  );
  for (const row of ofType(CLAWS, PET)) {
    const own = claws.get(row.id) ?? pets.get(row.id);
    check(
      own?.name === row.name && own.res === row.res,
      "prop",
      row.id,
      "has another name or picture than its own table",
    );
  }
  for (const row of skins)
    check(
      (row.type === CLAW_SKIN) === claws.has(row.clawId),
      "tentacle costume",
      row.id,
      "dresses no tentacle",
    );
  for (const row of [...trials, ...fragments]) {
    const skin = prop.get(row.skinId),
      fragment = fragments.includes(row);
    // A fragment's type number is 2 above that of its costume, while a trial card has the
    // costume's own type. Renumbering PROPTYPE would break this.
    check(
      skin?.use === 1 && skin.type === row.type - (fragment ? 2 : 0),
      "prop",
      row.id,
      "belongs to no costume of its kind",
    );
    check(
      fragment ? row.res === skin.res : row.res === `trial_${skin.res}`,
      "prop",
      row.id,
      "shows another costume",
    );
    check(fragment || (row.count > 0 && row.clawId === skin.clawId), "trial card", row.id, "is incomplete");
  }
  for (const card of trials)
    for (const piece of fragments)
      check(
        card.skinId !== piece.skinId || place(card.id) < place(piece.id),
        "trial card",
        card.id,
        "must stand before fragment",
        piece.id,
      );
  for (const row of ofType(UNLOCK_PROP)) {
    // Name, description and picture are built from the unlocked item, so renaming that item means
    // changing its unlocking row as well.
    const item = prop.get(row.unLock);
    check(
      item &&
        row.name === `解锁${item.name}` &&
        row.des === `永久解锁${item.name}` &&
        row.res === `unlock_${item.res}`,
      "prop",
      row.id,
      "does not speak of what it unlocks",
    );
  }

  const armor = table("armor"),
    drops = byId(table("drop"));
  check(
    same(
      armor.map((row) => row.id),
      ofType(HELMET).map((row) => row.id),
    ),
    "armor and prop list the helmets differently",
  );
  for (const row of armor)
    check(
      prop.get(row.id).name === row.name && prop.get(row.id).des === `抵挡${row.defense}点伤害`,
      "helmet",
      row.id,
      "says something else in prop",
    );
  for (const row of ofType(GAMEBOX))
    check(
      drops.get(row.dropId)?.rewards.every((entry) => prop.has(entry.propId)),
      "box",
      row.id,
      "holds nothing known",
    );

  // ---- the weapon shop's stock
  const stock = table("shopConf")[0].shopData,
    offers = table("limitShop")[0].shopData;
  // Holds the items that limitShop can unlock, not the unlocking props themselves. Together with
  // everOpen it tells at the end what can be bought at all.
  const unlockable = new Set(offers.map((offer) => prop.get(offer.propId).unLock)),
    everOpen = new Set();
  // Tentacles, helmets and pets without the plain tentacle, sorted by number. Each stage must list
  // all of them in this order, even those it does not offer yet, so a new item needs an entry in
  // each stage.
  const goods = [...claws.keys(), ...armor.map((row) => row.id), ...pets.keys()]
    .filter((id) => id !== PLAIN_CLAW)
    .sort((a, b) => a - b);
  check(
    same(
      stock.flatMap((chapter) => chapter.data.map((stage) => stage.id)),
      stages,
    ),
    "shopConf does not follow the stages",
  );
  // Declared outside both loops, so the number of offered goods may not fall from one map to the
  // next either.
  let openBefore = 0;
  for (const { mapId, data } of stock)
    for (const { id, level, firstShow, shopList } of data) {
      // Map 2, level 3 must have the id 10203.
      check(id === 10000 + mapId * 100 + level, "shopConf", id, "stands in the wrong place");
      check(
        same(
          shopList.map((entry) => entry.propId),
          goods,
        ),
        "shopConf",
        id,
        "must list all goods in their order",
      );
      check(
        shopList.every(({ weight }) => Number.isInteger(weight) && weight >= 1 && weight <= 12),
        "shopConf",
        id,
        "has a weight outside 1 to 12",
      );
      // Entries without isRand are listed but not on offer.
      const open = shopList.filter((entry) => entry.isRand);
      for (const entry of open) everOpen.add(entry.propId);
      check(open.length >= openBefore, "shopConf", id, "offers less than the stage before");
      openBefore = open.length;
      check(
        !firstShow || open.some((entry) => entry.propId === firstShow),
        "shopConf",
        id,
        "features what it does not offer",
      );
      // These two must not be on offer in any stage, so they never get into everOpen and count as
      // buyable only through limitShop. From stage 10202 on their weight is fixed at 12.
      for (const entry of shopList.filter((one) => one.propId === 1023 || one.propId === 1024)) {
        check(!entry.isRand, "tentacle", entry.propId, "is sold only after its unlocking");
        check(id < 10202 || entry.weight === 12, "tentacle", entry.propId, "must weigh 12 at", id);
      }
    }
  check(
    same(
      stock[0].data[0].shopList.filter((entry) => entry.isRand).map((entry) => [entry.propId, entry.weight]),
      [
        [1003, 1],
        [1004, 1],
        [1005, 1],
      ],
    ),
    "the first shop must offer 1003, 1004 and 1005, weight 1 each: the tutorial needs them",
  );
  // Needs the whole stock to have been read, since an item may open in the last stage only.
  for (const id of goods) check(everOpen.has(id) || unlockable.has(id), "nobody can ever buy", id);

  for (const offer of offers)
    check(
      prop.get(offer.propId)?.unLock && stages.includes(offer.unLockLv),
      "limitShop offer",
      offer.propId,
      "leads nowhere",
    );

  // ---- costumes
  const skills = byId(table("skinSkill")),
    recipes = byId(table("CradtGuidesConfig")),
    costumes = table("modelClothesShop").map((row) => row.content.map((entry) => entry.propId));
  // Both lists are sorted copies, so a costume that is missing, unknown or listed twice makes them
  // differ, while its place on the screen is free.
  const listed = costumes.flat(),
    sorted = (list) => [...list].sort((a, b) => a - b),
    allSkins = sorted(skins.map((row) => row.id));
  check(same(sorted(listed), allSkins), "the costume screen must show every costume once");
  check(same(sorted(recipes.keys()), allSkins), "every costume needs one way to get it");
  for (const { id, name, needs } of recipes.values()) {
    check(prop.get(id)?.name === name, "costume", id, "has two names");
    // Type 2 marks a recipe from fragments; its first need must belong to this costume and its
    // second must be shells.
    if (needs[0].type === 2)
      check(
        prop.get(needs[0].id)?.skinId === id && needs[1].id === SHELL,
        "costume",
        id,
        "is made from its own fragments first, then shells",
      );
  }
  const skinStore = table("skinStore")[0].shopData;
  check(
    skinStore.every((offer) => prop.get(offer.id)?.use === 1),
    "skinStore sells something that is no costume",
  );

  // Fields of a skill whose values the text need not mention.
  const unspoken = ["isLimitTime", "slowEffect"];
  for (const { id, skillList, comsume } of table("skin")) {
    check(prop.get(id)?.type === HEAD_SKIN, "skin", id, "is no head costume");
    for (const { unlock, skillName, skills: steps } of skillList) {
      // comsume has one entry for each step up, so nine entries mean ten levels. A skill that
      // unlocks at level 3 then needs texts for the levels 3 to 10, in order.
      check(
        same(
          steps.map((step) => step.lv),
          range(unlock, comsume.length + 1),
        ),
        id,
        skillName,
        "needs one text for every level",
      );
      for (const [i, { des, lv, skillIds }] of steps.entries()) {
        // "A 10 (B 15)" gives now = "A 10 " and next = "B 15". later is the part of the following
        // level's text before its bracket, and is empty at the last level.
        const [now, next] = des.split(/[()]/),
          [later = ""] = (steps[i + 1]?.des ?? "").split("(");
        // indexOf finds the first occurrence, so the bracketed words must not occur earlier: in
        // "5(5)" the 5 is found at 0 instead of 2.
        check(
          next === undefined || des.indexOf(next) === now.length + 1,
          id,
          skillName,
          lv,
          "highlights the wrong words",
        );
        // If the bracket promises 15, the next level's text must have 15 before its own bracket. A
        // text without brackets promises nothing and passes.
        check(
          numbers(next).every((number) => numbers(later).includes(number)),
          id,
          skillName,
          lv,
          "promises what the next level does not give",
        );
        // Row lv - 1 holds the values of this level, and each must stand before the bracket. An
        // unknown skill or level becomes a value "?", which is not a number in the text and so is
        // reported.
        for (const skill of skillIds)
          for (const [field, value] of Object.entries(
            skills.get(skill)?.property[lv - 1] ?? { missing: "?" },
          ))
            check(
              unspoken.includes(field) || numbers(now).includes(String(value)),
              id,
              skillName,
              lv,
              "hides",
              field,
              value,
            );
      }
    }
  }
  const shownSkills = byId(table("petShowSkill"));
  for (const id of shownSkills.keys()) check(pets.has(id), "petShowSkill", id, "is no pet");
  for (const { id, unlock } of pets.values())
    check(!unlock.videoAd || shownSkills.has(id), "petShowSkill lacks", id, "whose offer shows its skill");

  // ---- tutorials
  const targets = byId(table("btns")),
    sounds = byId(table("audio"));
  for (const name of tables.filter((key) => key.startsWith("guide")))
    for (const step of table(name)) {
      // Only null means that there is no target; a step that lacks the field altogether is a
      // fault.
      check(step.btnId === null || targets.has(step.btnId), name, step.id, "points at nothing");
      check(step.audio === null || sounds.has(step.audio), name, step.id, "has no voice");
    }

  // ---- rewards
  const rewards = (where, list) => {
    // propId falls back to id, and count to 1. A reward with neither id passes if some prop has
    // its type; otherwise the prop must exist and be of just that type.
    for (const { type, id, propId = id, count = 1 } of list)
      check(
        count > 0 &&
          (propId === undefined ? props.some((row) => row.type === type) : prop.get(propId)?.type === type),
        where,
        "rewards an unknown item",
        type,
        propId,
      );
  };
  const store = table("ChargeShopsConfig");
  for (const row of store) {
    rewards(`store row ${row.id}`, [row.reward]);
    // Rows of type 1 sell gold, the others shells.
    check(
      row.reward.type === (row.type === 1 ? GOLD : SHELL),
      "store row",
      row.id,
      "stands on the wrong page",
    );
    check(
      !row.extraRewards || row.extraRewards[0] === row.reward.count,
      "store row",
      row.id,
      "does not double the first purchase",
    );
  }
  const packs = byId(table("giftsConfig"));
  for (const pack of packs.values()) {
    rewards(`pack ${pack.id}`, pack.rewards ?? []);
    // A pack with groups needs each of them to exist, and one button text for each.
    check(
      !pack.groups ||
        (pack.groups.every((id) => packs.has(id)) && pack.groups.length === pack.groupBtns.length),
      "pack",
      pack.id,
      "belongs to a broken family",
    );
  }
  const names = [...store, ...packs.values()].map((row) => row.name);
  check(
    new Set(names).size === names.length,
    "a paid order finds its goods by name: names in store and packs must differ",
  );
  for (const row of table("invite")) rewards(`invite ${row.id}`, row.reward);
  for (const row of table("sign")) {
    check(
      same(
        row.sign.map((day) => day.day),
        range(1, 7),
      ),
      "sign",
      row.id,
      "needs seven days",
    );
    for (const day of row.sign) rewards(`sign-in day ${day.day}`, day.reward);
  }
  for (const row of table("superStart"))
    check(stages.includes(row.id) && claws.has(row.unLockId), "superStart", row.id, "is unknown");

  const chests = table("BossRewardsConfig");
  // The last two digits are the place within the city: 10103 and 10106 qualify, 10104 does not.
  // The rows must follow the order of the stages.
  check(
    same(
      chests.map((row) => row.id),
      stages.filter((id) => (id % 100) % 3 === 0),
    ),
    "every third and sixth stage has its chests",
  );
  for (const { id, type } of chests) {
    check(
      type.length === 2 && type[0].adgroups && !type[1].adgroups,
      "chests of",
      id,
      "need a first variant with a bonus and one without",
    );
    for (const { freetimes, adtimes, groups, adgroups } of type) {
      // Free picks and picks for a video together must not outnumber the chests; the bonus in
      // adgroups is not counted among them.
      check(sum(groups, (group) => group.num) >= freetimes + adtimes, "chests of", id, "run out");
      for (const group of [...groups, ...(adgroups ? [adgroups] : [])]) {
        check(group.min <= group.max, "chests of", id, "count backwards at", group.id);
        // A POWER group is looked up as GOLD, so its id must be that of a gold item in prop.
        rewards(`chests of ${id}`, [group.type === POWER ? { id: group.id, type: GOLD } : group]);
      }
    }
  }

  // ---- events
  for (const name of ["DragonBoatConf", "CapsuleToysConf"]) {
    const { rewards: ring, sumrewards, tasks } = read(`records/${name}`);
    // Needs eight places on the ring, four rewards for the total and the task types 1 to 5 in
    // order.
    check(
      ring.length === 8 &&
        sumrewards.length === 4 &&
        same(
          tasks.map((task) => task.type),
          range(1, 5),
        ),
      name,
      "is incomplete",
    );
    check(
      [...ring, ...sumrewards.map((row) => row.group)].every((entry) => prop.has(entry.id)),
      name,
      "rewards an unknown item",
    );
  }
  for (const sector of read("records/RotaryConf").rewards) {
    // Ids and counts are two lists side by side, so both need four entries.
    check(
      sector.rewardId.length === 4 &&
        sector.rewardCount.length === 4 &&
        sector.rewardId.every((id) => prop.has(id)),
      "wheel sector",
      sector.id,
      "is incomplete",
    );
  }

  // ---- legal texts: paragraphs 1 to 5, 6 to 16 and 17 to 43 are three documents
  const paragraphs = table("TipssConfig");
  // Also fails when a paragraph has no line break in it, though the message speaks only of number
  // and order.
  check(
    same(
      paragraphs.map((row) => row.id),
      range(1, 43),
    ) && paragraphs.every((row) => row.desc.includes("\n")),
    "TipssConfig needs 43 paragraphs in order",
  );

  return found;
}
