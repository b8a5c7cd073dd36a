// Which figures become skeletons, under which path the game asks for them, and what is loaded together.

const CITIES = {
  new_york: ["building1", "building2", "building3", "statue"],
  sydney: ["sidney_building1", "sidney_building2", "sidney_building3", "sydney_collapse"],
  tokyo: ["tokyo_building1", "tokyo_building2", "tokyo_building3", "imperialpalace"],
  paris: ["paris_building1", "paris_building2", "paris_building3", "paris_eiffel"],
  dc: ["washington_building1"],
  egypt: ["jianlou", "paotai"],
};

/** Monsters that come together. All others share the group "monsters". */
const FAMILIES = {
  heavy: ["heavyplane", "heavysub", "megaplane", "megasub", "gigaplane", "gigasub"],
  sharks: ["shark", "flyingshark", "heavysharksub", "heavysharkplane"],
  army: ["tank", "missiletank", "gigatank", "nuclear_tanker", "electricpole", "shooterplane"],
  egypt: ["hongfu", "bianfu", "munaiyi"],
};

/** Single pictures of the game's monsters; they need no skeleton. */
export const STILL_MONSTERS = [
  "nuclearsub",
  "speedyplane",
  "plane",
  "speedysub",
  "ambulanceplane",
  "ambulancesub",
  "sub",
  "nuclearplane",
  "coffinPlane",
  "noCoffinPlane",
  "PharaohCoffin",
  "iceCube",
];
/** Chains, drawn link by link. */
export const CHAINS = ["centipedeBoss", "sandwormBoss", "whiteCentipede", "sandworm"];

const holder = (table, name) => Object.keys(table).find((key) => table[key].includes(name));
const nested = (folder) => (name) => `skeleton/${folder}${name}/${name}`;
const street = (name) => {
  const [, kind, number] = name.match(/^([a-z]+)(\d?)$/);
  if (kind === "person") return `skeleton/land/${name}/human${number === "1" ? "" : number}`;
  if (name === "car4") return "skeleton/land/car_fireFightTruck/car4";
  return kind === "car" ? `skeleton/land/car_${number}/${name}` : nested("land/")(name);
};

/** @type {{ folder: string, path: (name: string) => string, group: (name: string) => string, only?: string[], except?: string[] }[]} */
export const FIGURES = [
  { folder: "figures/heads", path: nested(""), group: () => "heads" },
  { folder: "figures/title", path: nested(""), group: () => "title" },
  { folder: "figures/tentacles", path: nested("claw/"), group: () => "tentacles" },
  { folder: "figures/tentacle-skins", path: nested("claw/"), group: () => "tentacle-skins" },
  { folder: "figures/pets", path: nested("pet/"), group: () => "pets" },
  {
    folder: "figures/monsters",
    path: nested("monster/"),
    group: (name) => `monsters-${holder(FAMILIES, name) ?? "common"}`,
    except: [...STILL_MONSTERS, ...CHAINS],
  },
  {
    folder: "figures/bosses",
    path: nested("monster/"),
    group: (name) => `boss-${name.replace(/_\d$/, "")}`,
    except: CHAINS,
  },
  {
    folder: "figures/buildings",
    path: nested("monster/"),
    group: (name) => `buildings-${holder(CITIES, name)}`,
  },
  { folder: "figures/street", path: street, group: () => "street" },
  { folder: "figures/bullets", path: nested("bullet/"), group: () => "bullets", only: ["firefly_bullet"] },
  {
    folder: "figures/props",
    path: nested("props/"),
    group: (name) => `prop-${name}`,
    only: ["piggybank", "adtv", "clock"],
  },
  { folder: "figures/reveal", path: nested(""), group: () => "reveal" },
  { folder: "effects/explode", path: nested("explode/"), group: () => "effects" },
];

/** Skeletons that the game asks for under a second name. */
export const SAME_FIGURE = {
  "skeleton/failOctopus/octohead": "skeleton/octohead/octohead",
  "skeleton/skillShow/skill_haixing/skill_haixing": "skeleton/pet/starfishbuddy/starfishbuddy",
};
