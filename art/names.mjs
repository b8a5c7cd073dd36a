// Under which paths the game asks for pictures, and what each of them shows.
// A group is loaded and released as one. A picture that several groups name lives in the first of them.
//
// What a picture can be:
//   "icons/gold"                     a picture of art/ as it is
//   { figure: "pets/eelbuddy" }      a figure of art/figures/ as it stands; `look` chooses another look
//   { portrait: "pets/eelbuddy" }    the same, fitted into 128 x 128; `frame` puts it into one of the frames of art/icons/
//   { text: "开始", size, hue }      letters, see texts.mjs
//   { same: "res/kit/btn-green-m-normal" }   whatever that name shows
// Beside them may stand `density` (pixels for one design pixel, otherwise 2) and `tile` (it lies edge to edge with others).
import { CHAINS, STILL_MONSTERS } from "./figures.mjs";
import { texts } from "./texts.mjs";

/**
 * Builds an object with one entry for each name, its value made from that name alone. A name
 * listed twice ends up as one entry, and an empty list gives an empty object.
 */
const same = (names, make) => Object.fromEntries(names.map((name) => [name, make(name)]));
/**
 * Both ends are included and the numbers come out as strings: range(1, 12) gives "1" to "12". If
 * to is smaller than from, the result is empty.
 */
const range = (from, to) => Array.from({ length: to - from + 1 }, (_, i) => String(from + i));
/**
 * For pictures the game asks for under the name they have in art/icons/. Where the two names
 * differ, the entry is written out, as in gold: "icons/img_gold".
 */
const icons = (...names) => same(names, (name) => `icons/${name}`);

/**
 * The values are only the first part of the figure's name; "buddy" is added where they are used.
 * So 10000001 leads to pets/urchinbuddy, asked for as 10000001, big_10000001 and pet10000001.
 */
const PETS = { 10000001: "urchin", 10000002: "puffer", 10000003: "eel", 10000004: "starfish", 10000005: "nautilus" };
/**
 * Numbers of the level selection, each with the name of a portrait in figures/bosses/portraits/.
 * Two numbers may share one, as 1067 and 1074 do. The mixed spelling has to match the drawings.
 */
const BOSSES = {
  1003: "tankboss",
  1005: "spawnerminiboss",
  1020: "centipedeBoss",
  1021: "hopperboss",
  1032: "shooterminiboss",
  1036: "crabboss",
  1040: "mimeboss",
  1042: "robooctoboss",
  1051: "pillbugboss",
  1055: "jiqiren",
  1056: "baigong",
  1067: "sandwormBoss",
  1070: "daxiezi",
  1071: "daxiezi_2",
  1072: "daxiezi_3",
  1074: "sandwormBoss",
};
/**
 * Shown in the shop with award_ in front, so heart becomes award_heart and leads to icons/heart.
 */
const ITEMS = ["heart", "hp", "life", "power", "shopGrid", "skill_addSpeed", "wanneng_fragment"];
/**
 * These get the same award_ prefix as ITEMS.
 */
const BOXES = ["box_wood", "box_iron", "box_crystal"];

/**
 * An alias for a piece of the kit: kit("well") shows whatever res/kit/well shows, so a change to
 * the piece carries over.
 */
const kit = (piece) => ({ same: `res/kit/${piece}` });

/** Packs by their number. */
const GIFTS = Object.fromEntries(
  Object.entries({
    2003: "icons/gift_2003",
    1001: "icons/gift_1001",
    1002: { portrait: "heads/steelmecha" },
    1003: "icons/gift_1003",
    1004: { portrait: "pets/starfishbuddy" },
    1005: { portrait: "pets/nautilusbuddy" },
    1006: "icons/icon3",
    1007: "icons/icon4",
    1008: "icons/icon5",
    1009: "icons/power",
    1010: { portrait: "heads/fullmoon" },
    1011: { portrait: "tentacle-skins/mechatrex", without: "root" },
    1012: { portrait: "tentacle-skins/mechadragon", without: "root" },
    1013: "icons/wanneng_fragment",
    1014: "icons/wanneng_fragment",
    1015: "icons/wanneng_fragment",
  }).map(([id, picture]) => [`icon_${id}`, picture]),
);

/**
 * Every one of these names shows the same drawing, in each of the four folders that use the list.
 */
const LOGOS = ["logo", "logo_oppo", "logo_quorvane", "logo_quorvaneNew", "logo_quorvaneQQ"];
/**
 * One object shared by all logo entries. Changing a field on one of them would change them all.
 */
const LOGO = { file: "ui/logo", density: 1.5 };
/**
 * Backdrops are made at one pixel for each design pixel instead of the usual two, and count as
 * tiles that meet others at their edges.
 */
const backdrop = (name) => ({ file: `ui/backdrops/${name}`, density: 1, tile: true });

/** @param {(folder: string) => string[]} list names of the drawings in a folder of art/ */
export function names(list) {
  // Most lists below come from the folders themselves, so a new figure gets its names without a
  // change here.
  const figures = (folder) => list(`figures/${folder}`);
  // Helmets are drawn in the heads folder but handled apart: they get the unlock_helmet frame, not
  // the trial cards and fragments of the other heads.
  const helmets = ["conch", "coral", "horseshoe", "scallop", "coconut"];
  // Takes out the helmets, which have their own entries, and two figures that are not to appear
  // among the rewards.
  const heads = figures("heads").filter((name) => !["tutor", "octohead", ...helmets].includes(name));
  // Everything that gets a trial card and fragments. Tentacles, helmets and pets get award_unlock_
  // pictures instead.
  const dressed = [...heads, ...figures("tentacle-skins")];
  // The first folder in this order that has the name wins, so a name used in two of them always
  // resolves to the earlier one. A name found in none gives undefined.
  const folderOf = (name) =>
    ["heads", "tentacles", "tentacle-skins", "pets"].find((folder) => figures(folder).includes(name));
  // Tentacles show their heads, not the common red root.
  const portrait = (name, frame) => {
    // An unknown name stops the run at the next line, where startsWith is called on undefined. A
    // helmet in the list above therefore needs its drawing in figures/heads.
    const folder = folderOf(name);
    // The test covers both tentacles and tentacle-skins, as both begin with the same word. The
    // plain "tentacle" keeps its root, and heads and pets leave the field undefined.
    const without = folder.startsWith("tentacle") && name !== "tentacle" ? "root" : undefined;
    return { portrait: `${folder}/${name}`, frame, without };
  };
  // The prefix goes into the name the game asks for, not into the path of the drawing:
  // framed("debris_", ["mechatrex"], "fragment") gives debris_mechatrex, showing that portrait in
  // the fragment frame. Without a third argument there is no frame.
  const framed = (prefix, wanted, frame) =>
    Object.fromEntries(wanted.map((name) => [prefix + name, portrait(name, frame)]));
  // Asked for in three ways: with award_ in both shopProp and ClawImg, and with award_unlock_ in
  // the unlock_claw frame.
  const tentacles = figures("tentacles");
  const pets = figures("pets");
  // Sorts the drawings of a scene by name. The sky has density 1 and tiles; names ending in _tile
  // and road_transition tile as well; all others get "strip". monument_tile matches the pattern
  // and also has its own density, 1.5. For other names the spread of false adds nothing, so they
  // keep the default of 2.
  const scene = (skin) =>
    Object.fromEntries(
      list(`scenery/${skin}`).map((name) => [
        name,
        name === "sky"
          ? { file: `scenery/${skin}/sky`, density: 1, tile: true }
          : { ...(name === "monument_tile" && { density: 1.5 }), file: `scenery/${skin}/${name}`, tile: /_tile$|^(road_transition)$/.test(name) || "strip" },
      ]),
    );

  // Three levels: group, then folder, then name, and the game's path is folder and name joined. A
  // folder may appear in several groups, as shopProp does in items and shards. Where an entry is
  // written after a spread it wins over the listed one, which is how left and right of checkUpdate
  // show left3 and right3. In effects the first value of each FRAMES row is taken off as the
  // density, and the rest become names such as fly_cutter/tankboss_hatchet_01.
  const groups = {
    ui: {
      "res/texture/commonUI": { ...icons("img_video", "img_share", "heart"), gold: "icons/img_gold" },
      "res/texture/assembleUI": {
        ...icons("icon_shell", "img_gold", "img_video"),
        icon_video: "icons/img_video",
      },
      "res/texture/gameResultUI": {
        ...icons("icon_shell", "img_video"),
        gold: "icons/img_gold",
        btn_green: { same: "res/kit/btn-green-l-normal" },
        wait_revive: { portrait: "heads/octohead", look: "dead", side: 260 },
      },
      "res/texture/getUI": icons("debrisImg", "goldImg", "powerImg", "shellImg", "zongzi", "capsuleCoin"),
      "res/texture/sign": { gold: "icons/goldImg", power: "icons/powerImg", shell: "icons/shellImg" },
      "res/texture/homeUI": icons("game_Icon"),
      "res/texture/gameUI": {
        head: { portrait: "heads/octohead" },
        ...icons("guide_go", "guide_attack", "start_recorder", "recording", "recorderSucc"),
      },
    },
    items: {
      "res/texture/shopProp": {
        ...Object.fromEntries(
          [...ITEMS, ...BOXES, "icon_shell", "img_gold"].map((name) => [`award_${name}`, `icons/${name}`]),
        ),
        ...icons("skill_addSpeed", "wanneng_fragment"),
        ...framed("award_", [...tentacles, ...helmets, ...pets, ...dressed]),
      },
      "res/texture/ClawImg": framed("award_", tentacles),
      "res/texture/modelClothes": {
        ...icons("wanneng_fragment"),
        quailty_b: "icons/grade_b",
        quailty_s: "icons/grade_s",
      },
      "res/texture/pet": Object.fromEntries(
        Object.entries(PETS).flatMap(([id, name]) => [
          [id, { figure: `pets/${name}buddy` }],
          [`big_${id}`, { figure: `pets/${name}buddy` }],
        ]),
      ),
      "res/texture/homeUI": Object.fromEntries(
        Object.entries(PETS).map(([id, name]) => [`pet${id}`, { figure: `pets/${name}buddy` }]),
      ),
    },
    shards: {
      "res/texture/shopProp": {
        ...framed("award_trial_", dressed, "trial_card"),
        ...framed("award_unlock_", tentacles, "unlock_claw"),
        ...framed("award_unlock_", helmets, "unlock_helmet"),
        ...framed("award_unlock_", pets, "unlock_pet"),
        ...framed("debris_", dressed, "fragment"),
      },
      "res/texture/shopProp/debris": framed("", dressed, "fragment"),
    },
    login: {
      "res/texture/loading": same(LOGOS, () => LOGO),
      "languages/texture/Chinese": same(LOGOS, () => LOGO),
      "languages/texture/English": same(LOGOS, () => LOGO),
      "languages/texture/Portuguese": same(LOGOS, () => LOGO),
      "res/texture": { logo_oppo: LOGO },
      "res/screen/login": { backdrop: backdrop("login"), "front-wave": backdrop("login-wave") },
    },
    home: {
      "res/screen/home": {
        backdrop: backdrop("home"),
        "front-wave": backdrop("home-wave"),
        cloud: { file: "ui/backdrops/cloud" },
      },
    },
    assemble: { "res/screen/assemble": { backdrop: backdrop("workshop") } },
    costume: { "res/screen/costume": { backdrop: backdrop("dressing-room") } },
    "chest-room": { "res/screen/chest-room": { backdrop: backdrop("hall") } },
    result: { "res/screen/result": { backdrop: backdrop("result") } },
    "prize-wheel": { "res/screen/prize-wheel": { table: { file: "ui/backdrops/prize-disc", density: 1.5 } } },
    room: { "res/screen/room": { backdrop: backdrop("room") } },
    tips: { "res/texture/loadinGame": same(["img0", "img1", "img2"], (name) => `ui/tips/${name}`) },
    plates: {
      "res/texture/sign": {
        item_bg0: { same: "res/screen/sign-in/card" },
        item_bg2: { same: "res/screen/sign-in/today" },
      },
      "res/texture/limitSignIn": { item_bg: kit("card-rare"), item_bg1: kit("card-legend") },
      "res/texture/rank": { bj: kit("slot-common"), item_bg: kit("well"), my_bg: kit("card-legend") },
      "res/texture/gift": {
        bg1: kit("card-rare"),
        bg2: kit("card-legend"),
        zhognqiuBg: { same: "res/screen/gift-festival/stage" },
        ...GIFTS,
      },
      "res/texture/checkUpdate": {
        ...same(list("ui/update"), (name) => `ui/update/${name}`),
        left: "ui/update/left3",
        right: "ui/update/right3",
      },
    },
    skills: { "res/texture/gameUI/skillImg": icons(...list("icons").filter((name) => /^\d+$/.test(name))) },
    lobby: {
      "res/texture/icon": same(
        list("icons").filter((name) => !/^\d+$|^icon\d|^(unlock_|fragment|trial_card|wheel)/.test(name)),
        (name) => `icons/${name}`,
      ),
      "res/texture/homeUI": { btn_model_Alone: "icons/model_Alone", btn_model_Multi: "icons/model_Multi" },
      "res/texture/rank": icons("index1", "index2", "index3"),
      "res/texture/invite": {
        ...icons("add", "inviteHead"),
        btn_gray: { same: "res/kit/btn-grey-m-normal" },
        btn_green: { same: "res/kit/btn-green-m-normal" },
        btn_yellow: { same: "res/kit/btn-yellow-m-normal" },
      },
    },
    cities: {
      "res/texture/homeUI": same(
        list("maps").filter((name) => name.startsWith("scene")),
        (name) => `maps/${name}`,
      ),
    },
    chests: {
      "res/texture/boxReward": icons("box_open", "chest", "chest_full", "chest_glow"),
    },
    store: { "res/texture/store": icons(...range(1, 12).map((number) => `icon${number}`)) },
    rotary: { "res/texture/rotary": icons("wheel", "wheel_pointer", "light", "got") },
    bosses: {
      "res/texture/selectLevel/boss": Object.fromEntries(
        Object.entries(BOSSES).map(([id, name]) => [id, `figures/bosses/portraits/${name}`]),
      ),
    },
    effects: {
      "res/texture/effect": Object.fromEntries(
        Object.entries(FRAMES).flatMap(([folder, [density, ...files]]) =>
          files.map((file) => [`${folder}/${file}`, { file: `effects/frames/${file}`, density }]),
        ),
      ),
      "res/particle": same(list("effects/particles"), (name) => `effects/particles/${name}`),
      "gameRes/particle": same(list("effects/particles"), (name) => `effects/particles/${name}`),
    },
    bullets: {
      "gameRes/texture/bullet": same(
        figures("bullets").filter((name) => name !== "firefly_bullet"),
        (name) => ({ figure: `bullets/${name}` }),
      ),
      "gameRes/texture/prop": {
        ...same(figures("projectiles"), (name) => ({ figure: `projectiles/${name}` })),
        jet_ice: { figure: "projectiles/jet", look: "ice" },
        jet_venom: { figure: "projectiles/jet", look: "venom" },
      },
    },
    "monsters-common": {
      "gameRes/texture/monster": same(STILL_MONSTERS, (name) => ({ figure: `monsters/${name}` })),
      "res/texture/showSkill": { monster1: { figure: "monsters/sub" } },
    },
  };
  // Runs after groups is built, because chained monsters are added to monsters-common, which
  // already holds the still ones. The ??= creates a group only if it is missing; a plain
  // assignment would throw those entries away.
  for (const name of CHAINS) {
    // A boss gets a group of its own and can be loaded alone; any other chain goes into
    // monsters-common. Either way the game finds three parts, body1 to body3, under the monster's
    // name.
    const folder = figures("bosses").includes(name) ? "bosses" : "monsters";
    groups[folder === "bosses" ? `boss-${name}` : "monsters-common"] ??= {};
    groups[folder === "bosses" ? `boss-${name}` : "monsters-common"][`gameRes/texture/monster/${name}`] = same(
      ["body1", "body2", "body3"],
      (part) => ({ figure: `${folder}/${name}`, part }),
    );
  }
  // One group for each skin, so a level can load its own scenery and leave the other skins out.
  for (const skin of SKINS) groups[`scene-${skin}`] = { [`gameRes/texture/scene/${skin}`]: scene(skin) };
  // slice(8) removes "levelMap", so levelMap1_1 ends up in map-1_1 and levelMap2 in map-2. The
  // filter looks only at "level", but the cut relies on the full eight letters. levelMap2 has
  // density 1, the others 1.25.
  for (const map of list("maps").filter((name) => name.startsWith("level")))
    groups[`map-${map.slice(8)}`] = { "res/texture/selectLevel": { [map]: { file: `maps/${map}`, density: map === "levelMap2" ? 1 : 1.25 } } };
  // The spread joins whole groups, not their contents: a group in texts with the same name as one
  // above would replace it entirely.
  return { ...groups, ...texts };
}

/**
 * Five cities, each followed by its ocean version, and egypt without one: 11 skins, each a folder
 * in art/scenery/. SKINS and FRAMES stand below the function that reads them, which works as long
 * as names is called after this module has finished loading.
 */
const SKINS = ["new_york", "sydney", "tokyo", "paris", "dc"].flatMap((city) => [city, `${city}_ocean`]).concat("egypt");

/** Frame animations by folder: density, then the pictures. The game enlarges those of a higher density. */
const FRAMES = {
  fly_cutterTip: [4, "tankboss_bullseye_01", "tankboss_bullseye_02", "tankboss_bullseye_03"],
  fly_cutter: [4, "tankboss_hatchet_01", "tankboss_hatchet_02"],
  tankboss_crater: [4, "tankboss_crater"],
  building_crater: [4, "building_crater"],
  dangeTip: [4, "mechforce_bullseye_blue_1", "mechforce_bullseye_blue_2", "mechforce_bullseye_blue_3"],
  brokenShield: [2, "shield_full", "shield_crack"],
  nautilusbuddy: [2, "nautilusbuddy"],
  fireRadiation: [2, "dai", "dai2", "dai3", "dai4"],
  explode_white: [4, "bao1", "bao2", "bao3", "bao4"],
  skyDownMissile: [4, "skyDownMissile"],
};
