// What is cut out of the screens' drawings in art/ui/, under res/screen/<screen>/<piece>.
// `ids` are the drawing's groups (the piece's own name when absent), `without` drops ids or whole kinds of elements.

const letters = ["K", "e", "l", "v", "s", "k-2", "a"].map((letter) => `letter-${letter}`);
const whole = (...names) => Object.fromEntries(names.map((name) => [name, {}]));
/** Soft or very wide pieces need fewer pixels. */
const soft = { density: 1 };
const wide = { density: 1.5 };

/** A piece that turns: its middle is the point it turns about. */
const round = (x, y, radius) => ({ box: [x - radius, y - radius, 2 * radius, 2 * radius] });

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
  assemble: { file: "ui/assemble", pieces: whole("porthole", "slot-ring") },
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
  reward: { file: "ui/reward", pieces: { light: { ...soft, ...round(667, 366, 765) }, band: soft, confetti: soft } },
  store: { file: "ui/store", pieces: { sign: { ids: ["shop-sign"], without: ["text"] } } },
};
