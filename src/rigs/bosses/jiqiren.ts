/*
 * Builds the animations of one boss rig and registers them with rig. The idle and walk recipes are
 * each made once per entry of BROKEN, so the same movement exists for every state of the hands.
 * The other animations are single recipes whose numbers are pairs of a time in seconds and a
 * value. The sleeping pose ties two of them together, because the entrance begins in the pose that
 * the still animation holds. Whatever moves the hips carries the sense of weight: they dip at each
 * footfall, at the hammer blow and in the final collapse.
 */
import { go, look, loop, type Motion, once, type Recipe, stay, sway } from "../kit/motion";
import { place, rig } from "../kit/rig";
import { scatter, shake } from "../moves";
import { doom, glare, struck } from "./common";

/** Which hands are gone; the number in an animation's name tells it. */
const BROKEN: Record<string, Motion> = {
  "": [],
  2: look("left-broken"),
  3: look("right-broken"),
  4: [look("left-broken"), look("right-broken")],
};
/**
 * Turns one recipe into a set of named animations. With "walk" it calls step four times and gives
 * walk, walk2, walk3 and walk4, where walk4 receives both broken looks and plain walk receives
 * none. A new entry in BROKEN therefore adds a variant to idle and walk at once.
 */
const each = (name: string, recipe: (broken: Motion) => Recipe) =>
  Object.fromEntries(Object.entries(BROKEN).map(([number, broken]) => [name + number, recipe(broken)]));

/**
 * The counts in times are whole, so each sway is back where it began when the loop starts again.
 * The differing from values keep the head, the arms and the fist out of step with one another. The
 * jaw sways by 3 about 3, which keeps it between 0 and 6, on one side of its rest.
 */
const breath: Motion = [
  sway("scaleY", "chest", 0.014, { times: 2 }),
  sway("y", "chest", 3, { times: 2 }),
  sway("angle", "head", 2.5, { times: 1 }),
  sway("angle", "jaw", 3, { times: 2, about: 3 }),
  sway("angle", "arm-left", 2.5, { times: 1, from: 0.2 }),
  sway("angle", "cannon", 2, { times: 2 }),
  sway("angle", "arm-right", 3, { times: 1, from: 0.6 }),
  sway("angle", "fist", 4, { times: 1, from: 0.8 }),
];

/** Asleep on its feet, the chin on the chest. */
const ASLEEP = { head: 24, left: 34, right: 4 };
/**
 * Equal values at both ends hold the pose for the whole length; only the chest moves. ASLEEP
 * stores plain sizes and the minus sign is added here, so head 24 is keyed as -24. The entrance
 * writes its first keys out as numbers (head -24 and 16, left arm -34, eyes 0.12), so a change
 * here has to be repeated there or the boss jumps on waking.
 */
const asleep = (seconds: number): Motion => [
  go("angle", "head", [0, -ASLEEP.head, seconds, -ASLEEP.head]),
  go("y", "head", [0, 16, seconds, 16]),
  go("angle", "arm-left", [0, -ASLEEP.left, seconds, -ASLEEP.left]),
  go("scaleY", "eye eye-far", [0, 0.12, seconds, 0.12]),
  sway("scaleY", "chest", 0.02, { times: 1, about: 0.98 }),
];

/**
 * One call covers two footfalls. The far leg is highest at 0.4 s and down by about 0.8 s, the near
 * one is highest at 1.25 s and down by about 1.6 s. The hips rise to -12 with each lift and sink
 * to 5 at 0.8 s and 1.62 s, so their keys must move along with those of the legs, or the weight
 * lands before or after the foot.
 */
const step = (broken: Motion): Recipe =>
  once(
    1.7,
    broken,
    // The far leg first, then the near one is drawn after; each lands with its whole weight.
    go("angle", "thigh-far", [0, 0, 0.4, -26, 0.75, -4, 0.85, 0, 1.7, 0]),
    go("angle", "shin-far", [0, 0, 0.4, 32, 0.8, 0, 1.7, 0]),
    go("angle", "thigh", [0, 0, 0.85, 0, 1.25, -22, 1.6, 0, 1.7, 0]),
    go("angle", "shin", [0, 0, 0.85, 0, 1.25, 30, 1.62, 0, 1.7, 0]),
    go("y", "hips", [0, 0, 0.4, -12, 0.8, 5, 0.95, 0, 1.25, -12, 1.62, 5, 1.7, 0]),
    go("angle", "hips", [0, 0, 0.4, 2.5, 0.85, 0, 1.25, -2.5, 1.7, 0]),
    go("angle", "arm-right", [0, 0, 0.45, 9, 0.9, 0, 1.3, -9, 1.7, 0]),
    go("angle", "head", [0, 0, 0.8, 5, 1, 0, 1.62, 5, 1.7, 2]),
  );

// In the idle entry free: false stands after the spread, so it wins over whatever loop put there.
// At double speed the 14.4 s entrance takes 7.2 s, and each of its keyed tracks ends at rest, 0
// for turns and shifts and 1 for scales. In the hammer blow the arm goes from -204 at 1.9 s to -62
// at 2.25 s, then holds 80 from 3.6 s to 6 s; fist, gavel and chest hold over the same stretch and
// must be retimed with it.
rig(place("monster/", "jiqiren"), () => ({
  animations: {
    ...each("idle", (broken) => ({ ...loop(3, broken, breath, glare(0.8, 2.2)), free: false })),
    ...each("walk", step),
    still: stay(3, asleep(3)),
    // The entrance runs at double speed: it wakes, tears itself loose, shows both weapons and roars.
    in: stay(
      14.4,
      go(
        "scaleY",
        "eye eye-far",
        [0, 0.12, 1.6, 0.12, 1.8, 1.2, 2, 0.12, 2.6, 0.12, 2.8, 1.25, 3.4, 1, 14.4, 1],
      ),
      go(
        "angle",
        "head",
        [0, -24, 1.6, -24, 3, -20, 4, 8, 4.6, 0, 9.6, 0, 10.2, -10, 10.8, 20, 13, 18, 13.8, 0, 14.4, 0],
      ),
      go("y", "head", [0, 16, 3, 16, 4, -8, 4.6, 0, 14.4, 0]),
      go("angle", "jaw", [0, 0, 10.4, 0, 10.9, -26, 13, -22, 13.6, 0, 14.4, 0]),
      go(
        "angle",
        "arm-left",
        [
          0, -34, 4.4, -34, 5, -46, 5.8, 22, 6.4, 12, 7.6, 12, 8.4, 0, 10.4, 0, 11, 30, 13, 26, 13.8, 0, 14.4,
          0,
        ],
      ),
      go("x", "cannon", [0, 0, 6.6, 0, 6.8, 20, 7.2, 0, 14.4, 0]),
      go(
        "angle",
        "arm-right",
        [
          0, 4, 7, 4, 7.6, 20, 8.4, -112, 9, -104, 9.6, -18, 9.9, 4, 10.4, 0, 11, -70, 13, -64, 13.8, 0, 14.4,
          0,
        ],
      ),
      go("angle", "fist", [0, 0, 7.6, 10, 8.4, -40, 9.6, 0, 14.4, 0]),
      go(
        "scale",
        "chest",
        [0, 0.97, 3.4, 0.97, 4.2, 1.03, 10.2, 0.97, 10.9, 1.07, 13, 1.05, 13.8, 1, 14.4, 1],
      ),
      go("x", "hips", [0, 0, 2.8, 0, 2.9, 5, 3, -5, 3.1, 5, 3.2, -5, 3.3, 5, 3.4, 0, 14.4, 0]),
      sway("x", "head", 2, { times: 90 }),
    ),
    // Smoke and noise around it; it trembles on the spot.
    pour: once(1.5, shake("all", 4, 24)),
    shoot: once(
      0.45,
      go("x", "cannon", [0, 0, 0.06, 34, 0.16, 28, 0.45, 0]),
      go("scaleX", "cannon", [0, 1.1, 0.06, 0.78, 0.2, 1.06, 0.45, 1]),
      go("angle", "arm-left", [0, 0, 0.08, 9, 0.45, 0]),
    ),
    // Both lots of rockets leave the pack.
    shoot2: once(
      1.5,
      go("y", "pack", [0, 0, 0.12, 26, 0.3, -6, 0.5, 0, 0.9, 0, 1.02, 26, 1.2, -6, 1.5, 0]),
      go("scaleY", "pack", [0, 1, 0.12, 0.76, 0.3, 1.08, 0.5, 1, 0.9, 1, 1.02, 0.76, 1.2, 1.08, 1.5, 1]),
      go("angle", "chest", [0, 0, 0.14, -4, 0.5, 0, 1.04, -4, 1.5, 0]),
    ),
    // Two seconds of wind-up, a blow beside the body and a sweep along the road until 3.6 s, where the hammer rests.
    zhong: once(
      6.6,
      go(
        "angle",
        "arm-right",
        [
          0, 0, 0.3, -11, 0.7, -116, 1.2, -196, 1.9, -204, 2.05, -150, 2.25, -62, 2.5, -15, 3, 20, 3.6, 80, 6,
          80, 6.6, 0,
        ],
      ),
      go(
        "angle",
        "fist",
        [
          0, 0, 0.3, 6, 0.7, 59, 1.2, 64, 1.9, 73, 2.05, 80, 2.25, 94, 2.5, 51, 3, 37, 3.6, -22, 6, -22, 6.6,
          0,
        ],
      ),
      go("scale", "gavel", [0, 1, 1.2, 1.4, 1.9, 1.6, 6, 1.6, 6.25, 1, 6.6, 1]),
      go("angle", "chest", [0, 0, 0.3, 3, 1.2, 7, 1.9, 9, 2.25, -4, 2.5, -7, 3.6, -13, 6, -13, 6.6, 0]),
      go("angle", "head", [0, 0, 1.2, 6, 1.9, 9, 2.5, -10, 6, -6, 6.6, 0]),
      go("y", "hips", [0, 0, 1.9, -4, 2.5, 12, 2.8, 8, 6, 8, 6.6, 0]),
    ),
    hit: struck,
    hit4: doom(
      go("y", "hips", [0, 0, 1.3, 10, 1.7, 90, 2.4, 100]),
      scatter("arm-left arm-right pack gavel", {
        from: 1.3,
        seconds: 1.1,
        reach: 0.5,
        fall: 160,
        middle: [0, -320],
      }),
    ),
  },
  skins: { perfect: [], hit1: ["hit1"], hit2: ["hit2"] },
}));
