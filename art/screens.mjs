// What is cut out of the screens' drawings in art/ui/, under res/screen/<screen>/<piece>.
// `ids` are the drawing's groups (the piece's own name when absent), `without` drops ids or whole kinds of elements.

const letters = ["K", "e", "l", "v", "s", "k-2", "a"].map((letter) => `letter-${letter}`);
/**
 * Gives each name an empty entry of its own, which means a piece cut from the group of the same
 * name with nothing left out: whole("stand", "ring") becomes { stand: {}, ring: {} }. The result
 * is meant to be spread into `pieces`, where a later key of the same name replaces the entry
 * completely instead of adding to it.
 */
const whole = (...names) => Object.fromEntries(names.map((name) => [name, {}]));
/** Soft or very wide pieces need fewer pixels. */
const soft = { density: 1 };
/**
 * Sits between soft and an entry without a density of its own. Used bare, as in `outline: wide`,
 * several pieces hold this very object, so code that reads the table must not write into an entry.
 * To combine it with ids or a box it has to be spread, as in `{ ids: ["stage"], ...wide }`. For
 * the festival gift it is used bare on purpose of the spread order: `more` comes last, so its
 * stage replaces the template's stage, and `without: ["stage-beams"]` goes along with the density.
 */
const wide = { density: 1.5 };

/** A piece that turns: its middle is the point it turns about. */
const round = (x, y, radius) => ({ box: [x - radius, y - radius, 2 * radius, 2 * radius] });

/**
 * Keys are screens, and `group` names the screen that several entries belong to, as mail-empty and
 * mail-read do with mail. What one piece leaves out is often a piece of its own, so both lists
 * change together: the sleeper is cut without the cap, and the cap follows separately. The wheel
 * and the globe are boxed around the same point, 690, 404, so they turn about one centre; radius
 * 345 gives the box [345, 59, 690, 690]. The reward's light reaches outside its drawing, from -98,
 * -399. A renamed group in a drawing must be renamed here too.
 */
export const SCREENS = {
  login: {
    file: "ui/logo",
    pieces: {
      ...whole("plane", "tentacle-up", "tentacle-left", "tentacle-stem", ...letters),
      outline: wide,
    },
  },
  home: {
    file: "ui/home",
    pieces: {
      wheel: { ids: ["wheel-cities"], ...round(690, 404, 345) },
      globe: { ids: ["city-wheel"], without: ["wheel-cities"], ...round(690, 404, 270) },
      "hero-shadow": soft,
    },
  },
  costume: { file: "ui/costume", pieces: whole("mirror") },
  "chest-room": { file: "ui/chest-room", pieces: { table: { ids: ["stage"], ...wide }, lamps: { ids: ["lamp-ring"], ...wide } } },
  result: { file: "ui/result", pieces: { ...whole("podium", "crown"), confetti: soft } },
  "prize-wheel": {
    file: "ui/prize-wheel",
    pieces: {
      ...whole("stand", "ring", "lamps", "pointer"),
      button: { ids: ["btn-draw"], without: ["text", "lbl-layout"] },
    },
  },
  "sign-in": {
    file: "ui/sign-in",
    pieces: { card: { ids: ["card4"] }, today: { ids: ["card3"] }, grand: { ids: ["card6"] }, light: soft, veil: { ids: ["veil0"] } },
  },
  reward: { file: "ui/reward", pieces: { light: { ...soft, ...round(667, 366, 765) }, band: soft, confetti: soft } },
  store: {
    file: "ui/store",
    pieces: {
      sign: { ids: ["shop-sign"], without: ["text"] },
      ...Object.fromEntries(["gift", "limit", "skin"].map((tab) => [tab, { ids: [`toggle-${tab}-shop`], without: ["text", "path", "rect", "circle", "ellipse"] }])),
    },
  },

  ...Object.fromEntries(
    Object.entries({ gift: {}, "gift-levels": {}, "gift-festival": { stage: wide, lantern: {} } }).map(([name, more]) => [
      name,
      { file: `ui/${name}`, pieces: { ...whole("box-back", "box-front", "scattered"), stage: { without: ["stage-beams"], ...soft }, ...more } },
    ]),
  ),
  "store-limit": {
    file: "ui/store-limit",
    pieces: { seller: { without: ["helper", "bubble"], ...wide }, shelf: {}, bubble: { without: ["text"] } },
  },
  "remove-ad": { file: "ui/remove-ad", pieces: { ...whole("octopus", "heaps"), tag: { ids: ["lbl_count"], without: ["text", "use"] } } },
  "store-shells": { file: "ui/store-shells", group: "store", pieces: { flag: { ids: ["first-flag"], without: ["text"] } } },
  "piggy-bank": { file: "ui/piggy-bank", pieces: { stand: wide, bubble: {} } },
  "super-start": {
    file: "ui/super-start",
    pieces: { "port-now": wide, "port-new": wide, arrow: {}, power: { ids: ["bg_militaryCap"], without: ["text"] } },
  },
  offline: {
    file: "ui/offline",
    pieces: {
      night: soft,
      gold: { ids: ["goldNode"], without: ["count"], ...wide },
      count: { without: ["text"] },
      arms: { ids: ["arm-1", "arm-2"] },
      sleeper: { ids: ["head"], without: ["cap"] },
      cap: {},
      moon: { ids: ["moon", "arm-3", "arm-4"] },
    },
  },
  "online-reward": {
    file: "ui/online-reward",
    pieces: { window: soft, ...whole("veil", "strip-now", "strip-next", "strip-later", "plate-blue", "plate-yellow") },
  },
  "online-badge": {
    file: "ui/online-badge",
    pieces: {
      plate: { ids: ["badge-counting"], without: ["text", "icon"] },
      "plate-ready": { ids: ["badge-ready"], without: ["text", "icon", "red_point"] },
    },
  },
  rank: { file: "ui/rank", pieces: whole("champion") },
  "rank-empty": { file: "ui/rank-empty", group: "rank", pieces: whole("view", "podium", "crown") },
  mail: { file: "ui/mail", pieces: { mailbox: { without: ["flag", "letters"] }, ...whole("flag", "letters", "raft", "airmail"), "row-new": { ids: ["mail-item-0"], without: ["mark-new", "text"], ...wide }, "row-read": { ids: ["mail-item-3"], without: ["mark-read", "text"], ...wide } } },
  "mail-empty": { file: "ui/mail-empty", group: "mail", pieces: { view: { without: ["bottle", "sleeper", "snore", "tide"] }, ...whole("bottle", "sleeper", "tide", "snore") } },
  "mail-read": { file: "ui/mail-read", group: "mail", pieces: { ...whole("envelope-back", "envelope-pocket", "stripes", "stamp", "postmark"), paper: { ids: ["letter"], without: ["text", "stripes", "stamp", "postmark", "content", "path"], box: [270, 28, 794, 498], whole: true, slice: [44, 44, 44, 44], ...wide } } },
  notice: { file: "ui/notice-empty", pieces: { view: { without: ["snore", "napper"] }, ...whole("napper", "snore") } },
  "notice-page": { file: "ui/notice", group: "notice", pieces: { title: { without: ["text"], box: [684, 182, 556, 58], whole: true, slice: [22, 22, 22, 22] } } },
  "notice-line": {
    file: "ui/notice-line",
    group: "notice",
    pieces: { ...whole("banner", "propeller"), "tow-plane": { without: ["propeller"] }, ropes: { ids: ["notice-tips"], without: ["banner", "tow-plane", "text"] } },
  },
  orders: { file: "ui/orders", pieces: { belt: { ids: ["conveyor"], without: ["rollers", "belt-teeth"] }, ...whole("rollers", "courier", "dock", "ticket-new", "ticket-old", "parcel-new", "parcel-old", "ride-0", "ride-1", "ride-2", "ride-3") } },
  "orders-empty": { file: "ui/orders-empty", group: "orders", pieces: whole("view") },
  invite: { file: "ui/invite", pieces: { ...whole("long-tentacle", "host", "place-claimed", "place-ready", "place-free", "place-glow", "number-claimed", "number-ready", "number-free"), reward: { without: ["text", "use"] } } },
  "collection-gift": {
    file: "ui/collection-gift",
    pieces: { ...whole("finger", "gift", "arrow"), ...Object.fromEntries([1, 2, 3].map((step) => [`step-${step}`, { without: ["text", "finger", "gift"], ...wide }])) },
  },
  "redeem-code": { file: "ui/redeem-code", pieces: { display: { without: ["text", "caret"] }, "chamber-lamps": round(460, 314, 170), ...whole("machine", "erase", "gift", "claw", "chamber-shine", "chute", "ticket"), rays: { ids: ["chamber-inside"], without: ["gift", "claw"], ...soft } } },
  "capsule-machine": {
    file: "ui/props/capsule-machine",
    pieces: { globe: {}, body: { ids: ["shadow", "body"] }, ...whole("capsule", "lip", "knob"), octopus: { ids: ["arms", "head"] } },
  },
  "dragon-boat": {
    file: "ui/props/dragon-boat",
    pieces: { boat: { ids: ["flag", "tail", "zongzi", "drum", "stick", "hero", "mane", "hull"] }, ...whole("dragon", "paddles", "wave") },
  },
  "limited-sign-in": {
    file: "ui/limited-sign-in",
    group: "video-corner",
    pieces: { film: { ids: ["progress"], without: [1, 2, 3, 4, 5].map((day) => `segment-${day}`) }, box: { ids: ["btn_box"], without: ["use", "text", "image"] } },
  },
  hangings: { file: "ui/props/hangings", pieces: whole("string-1", "string-2", "string-3") },
  "video-corner": { file: "ui/props/video-corner", pieces: { corner: { ids: ["shadow", "aerial", "tv"] }, ...whole("play", "popcorn", "tutor") } },
  pharaoh: { file: "ui/props/pharaoh-gate", pieces: { gate: { ids: ["sand", "hall", "frame", "steps"] }, fires: {} } },
  "event-lock": { file: "ui/pharaoh", group: "ui", pieces: { lock: {} } },
  "super-model": { file: "ui/props/star-stage", pieces: { ...whole("wall", "beam-left", "beam-right"), front: { ids: ["drapes", "valance", "lamps", "star"] }, podium: {} } },
  egg: { file: "ui/props/egg", pieces: whole("egg") },
  "egg-cracked": { file: "ui/props/egg_cracked", pieces: whole("glow", "egg") },
  "egg-open": { file: "ui/props/egg_open", pieces: { egg: { ids: ["shadow", "inside", "egg"] }, lid: {} } },
  "super-pet": { file: "ui/super-pet", pieces: { tank: { without: ["stand"] }, ...whole("stand", "tank-glass") } },
"super-pet-star": { file: "ui/super-pet-star", group: "super-pet", pieces: { hexagram: wide } },
  workshop: {
    file: "ui/workshop-pieces",
    pieces: { ...whole("window", "arm", "place-free", "place-add", "place-full", "place-swap", "place-aim", "place-loan"), "light-swap": soft, "light-aim": soft, "light-loan": soft },
  },
};
