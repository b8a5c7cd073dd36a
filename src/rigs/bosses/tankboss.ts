/*
 * Animates a tank whose arm swings a mallet. The attack is cut into three parts meant to run one
 * after the other: a long wind-up, a blow of 0.2 s and a slow recovery. RAISED and DOWN hold the
 * poses at the joins, so that neighbouring parts are keyed from the same numbers.
 */
import { go, loop, type Motion, stay, sway } from "../kit/motion";
import { place, rig } from "../kit/rig";
import { scatter, shake } from "../moves";
import { doom, glare, struck } from "./common";

// The hammer's animations run beside the hull's; only they move the arm.
const RAISED = { arm: 12, mallet: 24 };
/**
 * The blow overshoots to -134 at 0.13 s and settles at -128, where the recovery starts. There the
 * arm is heaved to -120 twice, at 1.4 s and 1.8 s, drops back each time, and comes free after 2 s.
 */
const DOWN = { arm: -128, mallet: 72 };

/**
 * The jaw's keys end at 2.4 s, so a loop using this motor should last that long.
 */
const motor: Motion = [
  sway("y", "hull", 2.2, { times: 11 }),
  sway("angle", "pipe-*", 3, { times: 9, lag: 0.3 }),
  sway("scaleY", "pipe-*", 0.05, { times: 5, lag: 0.4 }),
  go("y", "jaw", [0, 0, 0.9, 0, 1.1, 12, 1.3, -2, 1.45, 10, 1.65, 0, 2.4, 0]),
  glare(0.6, 1.9),
];

// Some joins are plain numbers: the jaw passes from the wind-up to the blow at 16, and the turret
// from the blow to the recovery at 8. Change both sides together. The wheels make two whole turns
// a loop and so close without a jump.
rig(place("monster/", "tankboss"), () => ({
  animations: {
    idle: {
      ...loop(2.4, motor, sway("angle", "arm", 2.5), sway("angle", "mallet", 3, { from: 0.8 })),
      free: false,
    },
    move: loop(2.4, motor, { channel: "angle", joints: "wheel-*", curve: () => (at) => 720 * at }),
    // Three seconds of winding up, trembling with joy.
    attack_loop: {
      ...loop(
        3.2,
        go("angle", "arm", [0, 0, 0.25, -6, 0.8, RAISED.arm, 3.2, RAISED.arm + 4]),
        go("angle", "mallet", [0, 0, 0.25, -8, 0.9, RAISED.mallet, 3.2, RAISED.mallet + 6]),
        sway("angle", "mallet", 2, { times: 34 }),
        shake("turret", 1.2, 40),
        go("y", "lid-*", [0, 0, 0.5, -6, 3.2, -6]),
        go("y", "jaw", [0, 0, 0.5, 14, 3.2, 16]),
      ),
      free: false,
    },
    attack_go: stay(
      0.2,
      go("angle", "arm", [0, RAISED.arm, 0.13, DOWN.arm - 6, 0.2, DOWN.arm]),
      go("angle", "mallet", [0, RAISED.mallet, 0.04, 30, 0.15, DOWN.mallet, 0.2, DOWN.mallet]),
      go("y", "jaw", [0, 16, 0.2, -4]),
      go("y", "turret", [0, 0, 0.12, -6, 0.2, 8]),
    ),
    // Stuck in the road for a while, then heaved back.
    attack_go2: {
      ...loop(
        3.2,
        go("angle", "arm", [
          ...[
            0,
            DOWN.arm,
            0.1,
            DOWN.arm + 7,
            0.25,
            DOWN.arm,
            1.2,
            DOWN.arm,
            1.4,
            DOWN.arm + 8,
            1.6,
            DOWN.arm,
          ],
          ...[1.8, DOWN.arm + 8, 2, DOWN.arm, 2.7, 8, 3, 0, 3.2, 0],
        ]),
        go("angle", "mallet", [0, DOWN.mallet, 2, DOWN.mallet, 2.35, 40, 2.75, -12, 3, 0, 3.2, 0]),
        go("y", "turret", [0, 8, 0.2, -4, 0.4, 0, 1.4, 5, 1.6, 0, 1.8, 5, 2.2, 0, 3.2, 0]),
        go("y", "lid-*", [0, -6, 0.6, 0, 1.3, 8, 2, 8, 2.4, 0, 3.2, 0]),
      ),
      free: false,
    },
    hit: struck,
    hit4: doom(scatter("wheel-* pipe-* mallet jaw", { from: 1.6, seconds: 0.8, reach: 1, fall: 90 })),
  },
}));
