/*
 * Gives three scorpions the same animations: an idle and three attacks with the claws, the sting
 * and the stamping feet. Each attack is cut into a gathering piece, a loop to wait in and a
 * strike, named with nothing, _loop and _go at the end. The pose that ends one piece has to be the
 * one the next begins with or sways about, and CROUCH and COIL hold some of these poses. The hit
 * and the death come from common.
 */
import { go, loop, type Motion, once, stay, sway } from "../kit/motion";
import { place, rig } from "../kit/rig";
import { breathe, scatter } from "../moves";
import { doom, glare, struck } from "./common";

const TAIL = "tail-1 tail-2 tail-3 tail-4 tail-5";
const LEGS = "leg-1 leg-2 leg-3 leg-4 leg-far-1 leg-far-2 leg-far-3 leg-far-4";

/**
 * Two quick snaps of the claws between 0.7 and 1.3 s, then rest. It is 0 at both ends, so the loop
 * closes without a jerk.
 */
const clack = [0, 0, 0.7, 0, 0.8, 16, 0.9, -8, 1, 16, 1.1, -8, 1.3, 0, 2.4, 0];
/**
 * The eyes shut at 0.5 and 1.7 s and are open again 0.22 s later, the second time at 1.92 s, well
 * inside the 2.4 s of the loop.
 */
const alive: Motion = [
  breathe("body", 0.014, 2),
  sway("angle", TAIL, 3.4, { lag: 0.1 }),
  sway("angle", "sting", 8, { times: 2 }),
  sway("angle", "arm arm-far", 4, { times: 1, lag: 0.3 }),
  sway("angle", "claw claw-far", 6, { times: 2, lag: 0.3 }),
  go("angle", "thumb thumb-far", clack),
  sway("angle", LEGS, 2, { times: 2, lag: 0.13 }),
  sway("angle", "nipper nipper-far", 12, { times: 4, lag: 0.5 }),
  sway("angle", "head", 2, { times: 2 }),
  glare(0.5, 1.7),
];

// Each attack comes in three pieces that the game plays one after the other: it gathers, waits, and strikes.
const CROUCH = { x: 40, tail: 5, claw: 30 };
/**
 * Ramps from rest into the crouch within the given seconds. The shift and the arms take their
 * goals from CROUCH, as do the two pieces that follow. The thumbs' 22 and the body's 0.92 stand
 * there as plain numbers: attack_1_go starts the thumbs at 22 and attack_1_loop the body at 0.92,
 * so these have to be changed together.
 */
const crouch = (seconds: number) => [
  go("x", "all", [0, 0, seconds, CROUCH.x]),
  go("angle", "arm arm-far", [0, 0, seconds, CROUCH.claw], { lag: 0.02 }),
  go("angle", "thumb thumb-far", [0, 0, seconds, 22]),
  go("scaleY", "body", [0, 1, seconds, 0.92]),
];
/**
 * The bend of each tail joint before the sting strikes: attack_2 ends at it, its loop sways about
 * it and attack_2_go sets out from it.
 */
const COIL = 9;

/** The monster table shrinks the scorpions by this; the figures have their final size already. */
const SHRINKING = 0.6;

// The scale undoes the table's: 0.6 times 1 / 0.6 is 1. In attack_1_go the whole figure darts from
// 40 to -330 within 0.16 s and is back at 0 after 0.8 s. The stamping has no shared constants:
// attack_3 ends with the body at -34 and 11 degrees, the arms at 44 and the legs at -9, and both
// later pieces repeat these numbers. In hit4 the legs give way from 1.2 s, before the parts fly
// off at 1.4 s.
for (const name of ["daxiezi", "daxiezi_2", "daxiezi_3"])
  rig(place("monster/", name), () => ({
    scale: 1 / SHRINKING,
    animations: {
      idle: { ...loop(2.4, alive), free: false },
      // Both claws
      attack_1: stay(0.3, crouch(0.3)),
      attack_1_loop: stay(
        0.8,
        sway("x", "all", 4, { times: 8, about: CROUCH.x }),
        sway("angle", "arm arm-far", 3, { times: 5, about: CROUCH.claw, lag: 0.3 }),
        sway("angle", "thumb thumb-far", 10, { times: 4, about: 16 }),
        go("scaleY", "body", [0, 0.92, 0.8, 0.9]),
      ),
      attack_1_go: once(
        0.8,
        go("x", "all", [0, CROUCH.x, 0.16, -330, 0.24, -300, 0.4, -300, 0.8, 0]),
        go("angle", "all", [0, 0, 0.1, -5, 0.22, 3, 0.8, 0]),
        go("angle", "arm arm-far", [0, CROUCH.claw, 0.16, -18, 0.4, -14, 0.8, 0], { lag: 0.03 }),
        go("angle", "thumb thumb-far", [0, 22, 0.14, 26, 0.2, -18, 0.45, -18, 0.8, 0]),
        go("scaleX", "claw claw-far", [0, 1, 0.16, 1.3, 0.4, 1.1, 0.8, 1]),
        go("angle", TAIL, [0, 0, 0.16, 7, 0.4, -4, 0.8, 0], { lag: 0.02 }),
      ),
      // The sting
      attack_2: stay(0.3, go("angle", TAIL, [0, 0, 0.3, COIL]), go("scale", "sting", [0, 1, 0.3, 1.15])),
      attack_2_loop: stay(
        0.6,
        sway("angle", TAIL, 1.2, { times: 5, about: COIL, lag: 0.2 }),
        go("scale", "sting", [0, 1.15, 0.3, 1.4, 0.6, 1.3]),
        sway("heat", "sting", 0.3, { times: 4, about: 0.3 }),
      ),
      attack_2_go: once(
        0.86,
        go("angle", TAIL, [0, COIL, 0.12, -13, 0.24, -8, 0.5, -10, 0.86, 0], { lag: 0.012 }),
        go("scale", "sting", [0, 1.3, 0.1, 0.8, 0.25, 1.15, 0.86, 1]),
        go("y", "body", [0, 0, 0.12, 10, 0.3, -3, 0.86, 0]),
      ),
      // Stamping on the ground
      attack_3: stay(
        1.3,
        go("y", "body", [0, 0, 0.4, 14, 1.3, -34]),
        go("angle", "body", [0, 0, 0.4, -3, 1.3, 11]),
        go("angle", "arm arm-far", [0, 0, 1.3, 44], { lag: 0.1 }),
        go("angle", LEGS, [0, 0, 1.3, -9]),
      ),
      attack_3_loop: stay(
        2,
        sway("y", "body", 3, { times: 12, about: -34 }),
        sway("angle", "body", 1, { times: 7, about: 11 }),
        sway("angle", "arm arm-far", 6, { times: 6, about: 44, lag: 0.4 }),
        sway("angle", "thumb thumb-far", 14, { times: 8, lag: 0.4 }),
        sway("angle", LEGS, 2, { times: 9, about: -9, lag: 0.3 }),
      ),
      attack_3_go: once(
        0.76,
        go("y", "body", [0, -34, 0.12, 22, 0.26, -6, 0.4, 0, 0.76, 0]),
        go("angle", "body", [0, 11, 0.12, -5, 0.3, 2, 0.76, 0]),
        go("angle", "arm arm-far", [0, 44, 0.12, -26, 0.4, -18, 0.76, 0], { lag: 0.02 }),
        go("angle", LEGS, [0, -9, 0.12, 10, 0.4, 0, 0.76, 0]),
        go("angle", TAIL, [0, 0, 0.14, 8, 0.36, -5, 0.76, 0], { lag: 0.02 }),
      ),
      hit: struck,
      hit4: doom(
        go("scaleY", LEGS, [0, 1, 1.2, 1, 1.5, 0.4, 2.4, 0.3]),
        scatter("arm arm-far sting nipper nipper-far plate-*", {
          from: 1.4,
          seconds: 1,
          reach: 0.6,
          fall: 110,
          middle: [0, -70],
        }),
      ),
    },
  }));
