// What is cut out of the screens' drawings in art/ui/, under res/screen/<screen>/<piece>.
// `ids` are the drawing's groups (the piece's own name when absent), `without` drops ids or whole kinds of elements.

const letters = ["K", "e", "l", "v", "s", "k-2", "a"].map((letter) => `letter-${letter}`);
const whole = (...names) => Object.fromEntries(names.map((name) => [name, {}]));

export const SCREENS = {
  login: {
    file: "ui/logo",
    pieces: whole("outline", "plane", "tentacle-up", "tentacle-left", "tentacle-stem", ...letters),
  },
  home: {
    file: "ui/home",
    pieces: {
      wheel: { ids: ["wheel-cities"] },
      globe: { ids: ["city-wheel"], without: ["wheel-cities"] },
      "hero-shadow": {},
    },
  },
  assemble: { file: "ui/assemble", pieces: whole("porthole", "slot-ring") },
  costume: { file: "ui/costume", pieces: whole("mirror") },
  "chest-room": { file: "ui/chest-room", pieces: { table: { ids: ["stage"] }, lamps: { ids: ["lamp-ring"] } } },
  result: { file: "ui/result", pieces: whole("podium", "crown", "confetti") },
  "prize-wheel": {
    file: "ui/prize-wheel",
    pieces: {
      ...whole("stand", "ring", "lamps", "pointer"),
      table: { without: ["text", "image", "flag"] },
      button: { ids: ["btn-draw"], without: ["text", "lbl-layout"] },
    },
  },
  reward: { file: "ui/reward", pieces: whole("light", "band", "confetti") },
  store: { file: "ui/store", pieces: { sign: { ids: ["shop-sign"], without: ["text"] } } },
};
