/*
 * Describes how the monsters move and registers a skeleton for each under its game path. Shared
 * motion lists and recipe builders come first, and the rig calls combine them with motions of
 * their own. The recipe functions run when a skeleton is first asked for; buildAnimation then
 * flattens the nested lists into one curve for each channel of a joint. Joints that a figure lacks
 * are skipped, which lets one recipe serve many drawings. Where two motions meet on one channel
 * they add up, while scales and alpha multiply, so a sway can lie over keys.
 */
import { end, go, look, loop, type Motion, once, type Recipe, stay, sway } from "./kit/motion";
import { place, rig } from "./kit/rig";
import { blink, breathe, scatter, shake, squash } from "./moves";

/** Smoke and sparks of damaged ones. */
const damage: Motion = [
  sway("scale", "smoke", 0.12, { times: 2, about: 1.05 }),
  sway("angle", "smoke", 7, { times: 1 }),
  sway("y", "smoke", 4, { times: 2 }),
];

/**
 * A recoil of 0.34 s. The key lists end at their rest value, 0 or 1, so the figure is back in its
 * normal pose when the blow is over. The negative force makes squash stretch first: at about 0.06
 * s the width is 0.9 and the height 1.1. Without arguments, more is an empty list and adds
 * nothing.
 */
const struck = (...more: Motion[]): Recipe =>
  once(
    0.34,
    go("x", "all", [0, 0, 0.05, -11, 0.14, 5, 0.22, -2, 0.34, 0]),
    go("angle", "all", [0, 0, 0.06, -8, 0.16, 5, 0.34, 0]),
    squash("all", 0, -0.1, 0.34),
    go("scale", "eye eye-* face lens", [0, 1, 0.05, 1.22, 0.2, 1.15, 0.34, 1]),
    go("y", "brow brow-* lid lid-*", [0, 0, 0.05, -6, 0.2, -5, 0.34, 0]),
    go("angle", "jaw", [0, 0, 0.06, 14, 0.34, 0]),
    more,
  );

/**
 * Patterns must fit the whole joint name: head matches just that, while wing* also takes wing-far.
 * A joint that fits several patterns counts once. The order matters, because scatter picks drift
 * and turn by the index among the joints found: the first turns by 160 degrees, the second by
 * -230.
 */
const LOOSE =
  "wing* fin* tail* propeller* jaw gun tower arm* barrel* turret wheel* leg* head stock lamp drum";

/** Bursts: the parts fly, the rest swells and is gone. */
const burst = end(
  0.7,
  go("scale", "all", [0, 1, 0.1, 0.86, 0.22, 1.22, 0.7, 0.9]),
  go("heat", "all", [0, 0, 0.12, 1, 0.7, 1]),
  scatter(LOOSE, { from: 0.12, seconds: 0.58, reach: 1.6, fall: 60 }),
  go("alpha", "all", [0, 1, 0.4, 1, 0.7, 0]),
);

/**
 * Both recipes are shared by the rigs below, which is fine because building reads them without
 * changing them. The scatter in burst ends at 0.12 + 0.58 = 0.7 s, exactly its duration; change
 * these together. Rigs spread this last, so its hit and hit4 would replace entries of the same
 * name.
 */
const common = { hit: struck(), hit4: burst };

/** Swimmers and flyers, from a bee-sized fish to a flying fortress: the heavier, the slower. */
function cruise(weight: number, ...more: Motion[]): Recipe {
  // Runs from 1 for the lightest to 0 for the heaviest and widens the swings: the bobbing is 6 at
  // weight 0 and 3 at weight 1. The jaw goes by weight itself and opens wider on heavy ones.
  const light = 1 - weight;
  // Swings are counted per pass, so a longer pass slows them all: two bobs take 2 s at weight 0
  // and 3 s at weight 1. Keep the counts whole, or the loop jerks where it starts again.
  // Propellers and rotors swing about 0 instead of the usual 1 for scales, so they flatten and
  // flip over as if turning. The last blink ends at 1.76 s, within even the shortest pass.
  return loop(
    2 + weight,
    sway("y", "all", 3 + light * 3, { times: 2 }),
    sway("angle", "all", 1.5 + light * 2, { times: 2, from: 0.25 }),
    breathe("body", 0.015, 4),
    sway("scaleY", "propeller*", 0.95, { times: 26, about: 0 }),
    sway("scaleX", "rotor rotor-*", 0.9, { times: 22, about: 0 }),
    sway("angle", "tail stock", 7 + light * 5, { times: 4, lag: 0.18 }),
    sway("angle", "fin wing flipper dorsal", 7, { times: 2, lag: 0.2 }),
    sway("scaleY", "wing-far", 0.12, { times: 2 }),
    sway("scaleX", "flame", 0.22, { times: 14, about: 1.1 }),
    sway("scaleY", "flame", 0.12, { times: 11 }),
    sway("angle", "jaw", 4 + weight * 4, { times: 2, about: 4 + weight * 3 }),
    sway("angle", "gun periscope antenna chimneys chimney ear ear-far snorkel", 4, {
      times: 2,
      from: 0.3,
      lag: 0.1,
    }),
    sway("angle", "crate ropes siren basket", 4, { times: 2, lag: 0.1 }),
    sway("y", "coins snout", 1.2, { times: 4 }),
    blink(0.7, 1.6),
    damage,
    more,
  );
}

/**
 * Weights for cruise, from 0 to 1. The keys are also the names of folder and figure, so they must
 * match the drawings.
 */
const VESSELS: Record<string, number> = {
  ...{ treasure: 0.2, treasure_plane: 0.2, spawnersubspawn: 0, shooterplane: 0.3 },
  ...{ heavyplane: 0.5, heavysub: 0.5, megaplane: 0.7, megasub: 0.7, gigaplane: 1, gigasub: 1 },
  ...{ shark: 0.2, flyingshark: 0.2, heavysharksub: 0.5, heavysharkplane: 0.5 },
};
// The name shark, for example, is registered as gameRes/skeleton/monster/shark/shark. The fireball
// motions do nothing for figures without that joint.
for (const [name, weight] of Object.entries(VESSELS))
  rig(place("monster/", name), () => ({
    animations: {
      idle: cruise(
        weight,
        sway("scale", "fireball", 0.12, { times: 4 }),
        sway("angle", "fireball", 8, { times: 2 }),
      ),
      ...common,
    },
  }));

/** Bats: two beats, then a short glide. */
const beat = [0, 0, 0.12, -44, 0.3, 32, 0.42, -40, 0.6, 28, 0.95, 4, 1.2, 0];
// The mirror negates the angles of wing-back, so at 0.12 s one wing stands at -44 and the other at
// 44. The scale keys go without it, since a negated scale would flip the wing. The body turns in
// its rise and fall 0.04 s after each wing stroke does, at 0.16, 0.34, 0.46 and 0.64 s.
for (const name of ["hongfu", "bianfu"])
  rig(place("monster/", name), () => ({
    animations: {
      idle: loop(
        1.2,
        go("angle", "wing-front wing-back", beat, { mirror: true }),
        go("scaleX", "wing-*", [0, 1, 0.12, 0.86, 0.3, 1.06, 0.42, 0.88, 0.6, 1.05, 1.2, 1]),
        go("y", "all", [0, 0, 0.16, 6, 0.34, -8, 0.46, -3, 0.64, -13, 1.2, 0]),
        sway("angle", "ears feet", 7, { times: 2 }),
        sway("scaleY", "mouth", 0.2, { times: 2, about: 1.1 }),
        blink(0.8),
      ),
      ...common,
    },
  }));

/** Hangs on two rotors; the beam comes with its look. */
const hang: Motion = [
  sway("y", "all", 5, { times: 1 }),
  sway("scaleX", "rotor-*", 0.95, { times: 24, about: 0 }),
  sway("angle", "antenna", 9, { times: 2 }),
  damage,
];
/**
 * Without times the look stays on for the whole animation. The flicker counts per pass, so it runs
 * faster in the 0.8 s of shoot_go than in the 1.8 s of attack. Alpha swings between 0.76 and 1 and
 * never exceeds full strength.
 */
const beam: Motion = [
  look("attack"),
  sway("scaleX", "beam", 0.14, { times: 9 }),
  sway("alpha", "beam", 0.12, { times: 7, about: 0.88 }),
  shake("body", 1.4, 12),
];
// In attack the keys of the beam multiply with its flicker. The width stays at 0.16 or less up to
// 0.8 s, jumps to 1.35 at 0.86 s, settles at 1 and closes to 0 at the end, so the held last pose
// shows no beam. In shoot_go the same beam has no such keys and burns at full width throughout.
rig(place("monster/", "drone"), () => ({
  animations: {
    idle: loop(
      2.4,
      hang,
      sway("angle", "all", 3, { times: 1, from: 0.25 }),
      go("x", "lens", [0, 0, 0.6, 0, 0.75, 5, 1.3, 5, 1.45, -6, 2.1, -6, 2.4, 0]),
      go("y", "brow", [0, 0, 1.7, 0, 1.76, 12, 1.82, 12, 1.9, 0, 2.4, 0]),
    ),
    // For 0.8 s it only takes aim, then the beam burns.
    attack: stay(
      1.8,
      hang,
      go("y", "brow", [0, 0, 0.2, 4, 1.8, 4]),
      beam,
      go("scaleX", "beam", [0, 0.08, 0.74, 0.16, 0.8, 0.16, 0.86, 1.35, 1, 1, 1.7, 1, 1.8, 0]),
      go(
        "alpha",
        "beam",
        [0, 0, 0.1, 0.7, 0.2, 0.3, 0.35, 0.8, 0.45, 0.3, 0.6, 0.9, 0.8, 0.9, 0.86, 1, 1.8, 1],
      ),
    ),
    shoot_go: loop(0.8, hang, beam),
    ...common,
  },
}));

/** A jellyfish pushes itself up and sinks again; its arms follow. */
rig(place("monster/", "minijelly"), () => ({
  animations: {
    idle: loop(
      1.5,
      go("scaleX", "body", [0, 1, 0.3, 1.12, 0.6, 0.84, 1, 0.97, 1.5, 1]),
      go("scaleY", "body", [0, 1, 0.3, 0.9, 0.6, 1.14, 1, 1.02, 1.5, 1]),
      go("y", "all", [0, 0, 0.3, 5, 0.7, -13, 1.5, 0]),
      sway("angle", "tentacle-*", 9, { lag: 0.13 }),
      go("scaleY", "tentacle-*", [0, 1, 0.35, 0.84, 0.75, 1.18, 1.5, 1]),
      sway("alpha", "spark-*", 0.6, { times: 5, about: 0.5, lag: 0.4 }),
      sway("scale", "spark-* bolt", 0.14, { times: 5 }),
    ),
    ...common,
  },
}));

// On the ground

/** The motor shakes the hull, the wheels turn backwards as it drives to the side that it faces. */
const drive = (way: number, ...more: Motion[]): Motion => [
  { channel: "angle", joints: "wheel-*", curve: () => (at) => 720 * way * at },
  sway("y", "hull chassis", 1.8, { times: 9 }),
  sway("angle", "hull chassis", 0.8, { times: 2 }),
  sway("angle", "antenna lamp", 12, { times: 3 }),
  sway("angle", "turret drum cab", 1, { times: 4, lag: 0.25 }),
  sway("scaleY", "flame", 0.25, { times: 9, about: 1.05 }),
  sway("scaleY", "mouth", 0.1, { times: 2 }),
  blink(0.9),
  ...more,
];
/**
 * Each further barrel kicks 0.06 s later. The last key of the fourth falls at 1.8 + 0.18 = 1.98 s,
 * just inside the 2 s loop that uses this; more barrels or a longer lag would cut the recoil
 * short.
 */
const aim: Motion = [
  sway("angle", "barrel barrel-*", 3, { times: 1, lag: 0.15 }),
  go("x", "barrel barrel-*", [0, 0, 1.5, 0, 1.55, 7, 1.8, 0], { lag: 0.06 }),
  go("y", "barrel barrel-*", [0, 0, 1.5, 0, 1.55, 4, 1.8, 0], { lag: 0.06 }),
];
// The number is the sense in which the wheels turn. They make two whole turns in a pass, so the
// loop closes without a jump.
for (const [name, way] of Object.entries({ tank: -1, missiletank: -1, gigatank: -1, nuclear_tanker: 1 }))
  rig(place("monster/", name), () => ({
    animations: {
      idle: loop(2, drive(way, aim, sway("scaleY", "hatch", 0.25, { times: 5, about: 1.1 }))),
      ...common,
    },
  }));

// Where jumpgo stops, with height 1.08 and width 0.96, the scale keys of jumpend begin. Change
// these pairs together, or the body snaps between leap and landing.
rig(place("monster/", "minihopper"), () => {
  // The lag is a share of one swing: with one swing in the 1.6 s loop, each further tail joint
  // trails by 0.15 × 1.6 = 0.24 s. The key swings its height through 0 and so seems to turn.
  const alive: Motion = [
    breathe("body", 0.025, 2),
    sway("angle", "tail-*", 6, { times: 1, lag: 0.15 }),
    sway("angle", "ear-*", 6, { times: 2, lag: 0.2 }),
    sway("scaleY", "key", 0.9, { times: 2, about: 0 }),
  ];
  // Used without mirror or lag, so both legs swing together in the leap.
  const legs = "leg-front leg-back";
  return {
    animations: {
      idle: loop(
        1.6,
        alive,
        go("angle", "arm-*", [0, 0, 0.4, -22, 0.5, 14, 0.7, -18, 0.8, 12, 1, 0, 1.6, 0], { lag: 0.12 }),
        sway("angle", "head", 3, { times: 2 }),
        blink(1.2),
      ),
      jumpgo: stay(
        2.3,
        // A deep crouch, the leap, and feet first to the ground.
        go("scaleY", "all", [0, 1, 0.22, 0.72, 0.3, 0.74, 0.42, 1.22, 0.8, 1.05, 1.9, 1, 2.3, 1.08]),
        go("scaleX", "all", [0, 1, 0.22, 1.16, 0.3, 1.14, 0.42, 0.86, 0.8, 1, 2.3, 0.96]),
        go("angle", "all", [0, 0, 0.3, 6, 0.5, -14, 1.3, 0, 2, 13, 2.3, 8]),
        go("angle", legs, [0, 0, 0.3, 0, 0.5, 46, 1.4, 30, 2.1, -16, 2.3, -8]),
        go("angle", "foot-*", [0, 0, 0.3, 0, 0.5, 38, 1.4, 30, 2.1, 0]),
        go("angle", "tail-*", [0, 0, 0.3, -12, 0.6, 22, 1.4, 0, 2.1, -20, 2.3, -12], { lag: 0.05 }),
        go("angle", "ear-*", [0, 0, 0.3, 10, 0.6, -34, 1.4, -6, 2, 26, 2.3, 14], { lag: 0.04 }),
        go("angle", "arm-*", [0, 0, 0.3, 24, 0.6, -60, 1.6, -40, 2.3, 0]),
      ),
      // Three times as fast in the game.
      jumpend: once(
        0.9,
        go("scaleY", "all", [0, 1.08, 0.22, 0.66, 0.5, 1.1, 0.7, 0.96, 0.9, 1]),
        go("scaleX", "all", [0, 0.96, 0.22, 1.22, 0.5, 0.94, 0.9, 1]),
        go("angle", "ear-* tail-*", [0, 0, 0.25, 24, 0.55, -14, 0.9, 0]),
      ),
      ...common,
    },
  };
});

rig(place("monster/", "minipillbug"), () => {
  // A lag of 0.2 sends a wave along the legs: each is a fifth of a swing off the one before, and a
  // sixth would be in step with the first again.
  const crawl: Motion = [
    sway("angle", "leg-*", 22, { times: 4, lag: 0.2 }),
    sway("angle", "seg-2 seg-3 seg-4", 4, { times: 2, lag: 0.2 }),
    sway("angle", "feeler-*", 12, { times: 3, lag: 0.2 }),
    sway("y", "all", 2, { times: 4 }),
    sway("scaleY", "mouth", 0.14, { times: 3 }),
    blink(0.8),
  ];
  // In open, the segments and the head start bent in opposite senses and straighten as the whole
  // body rolls once. The roll ends at 360 degrees, which looks the same as 0, so idle can follow
  // without a visible turn back. The legs stay at a tenth of their size until about 0.5 s, while
  // the body is still curled.
  return {
    animations: {
      idle: loop(1.4, crawl),
      // Rolls out of its ball.
      open: stay(
        1,
        go("angle", "seg-2 seg-3 seg-4", [0, -62, 0.45, -54, 0.72, 8, 1, 0]),
        go("angle", "head", [0, 60, 0.45, 56, 0.75, -10, 1, 0]),
        go("angle", "all", [0, 0, 0.45, 360, 0.7, 352, 1, 360]),
        go("scale", "leg-*", [0, 0.1, 0.5, 0.1, 0.75, 1.15, 1, 1], { lag: 0.03 }),
        go("scale", "all", [0, 0.8, 0.5, 0.84, 0.75, 1.08, 1, 1]),
      ),
      ...common,
    },
  };
});

/** A stiff-legged shuffle with both arms held out. */
rig(place("monster/", "munaiyi"), () => {
  // Shared by idle and walk; as walk takes half as long, the strips flutter twice as fast there.
  const strips = sway("angle", "strip-*", 14, { times: 2, lag: 0.25 });
  // In walk the mirror sends leg-back from 20 to -20 while leg-front goes from -20 to 20. The body
  // is highest at 0.25 and 0.75 s, when the legs pass each other at 0. In dead, alpha stays at 1
  // until 0.75 s, so the collapse is seen before the fade.
  return {
    animations: {
      idle: loop(
        2,
        sway("angle", "body", 2.5),
        sway("angle", "arm-*", 6, { times: 2, lag: 0.2 }),
        sway("angle", "head", 5, { times: 1, from: 0.3 }),
        strips,
        blink(1.3),
      ),
      walk: loop(
        1,
        go("angle", "leg-front leg-back", [0, -20, 0.5, 20, 1, -20], { mirror: true }),
        go("y", "all", [0, 0, 0.25, -6, 0.5, 0, 0.75, -6, 1, 0]),
        sway("angle", "body", 5),
        sway("angle", "head", 7, { from: 0.6 }),
        sway("angle", "arm-*", 9, { times: 2, lag: 0.25 }),
        strips,
      ),
      // Falls apart into its wrappings.
      dead: end(
        1,
        go("angle", "all", [0, 0, 0.12, -9, 0.3, 0]),
        go("angle", "head", [0, 0, 0.14, -24, 0.55, 150, 0.7, 130, 1, 140]),
        go("y", "head", [0, 0, 0.14, -14, 0.5, 74, 0.6, 62, 0.7, 76]),
        go("x", "head", [0, 0, 0.55, 44, 1, 58]),
        go("angle", "arm-*", [0, 0, 0.2, -40, 0.5, 84, 0.62, 66, 0.75, 78], { lag: 0.05 }),
        go("scaleY", "body", [0, 1, 0.2, 1.06, 0.55, 0.34, 0.68, 0.42, 1, 0.36]),
        go("scaleX", "body", [0, 1, 0.55, 1.34, 0.68, 1.24, 1, 1.3]),
        go("alpha", "all", [0, 1, 0.75, 1, 1, 0]),
      ),
      ...common,
    },
  };
});

/** Buzzing with current. */
const electric: Motion = [
  sway("alpha", "spark-*", 0.7, { times: 7, about: 0.5, lag: 0.4 }),
  sway("scale", "spark-*", 0.25, { times: 5, lag: 0.3 }),
  sway("angle", "wire-*", 13, { times: 2, mirror: true }),
  shake("box", 1, 11),
  blink(0.9),
];
rig(place("monster/", "bullets_mimeboss"), () => ({
  animations: {
    idle: loop(
      1.2,
      electric,
      sway("angle", "body", 7, { times: 2 }),
      go("y", "all", [0, 0, 0.3, -10, 0.6, 0, 0.9, -10, 1.2, 0]),
      sway("angle", "foot-*", 24, { times: 2, lag: 0.5 }),
      sway("scale", "nose", 0.14, { times: 4 }),
    ),
    ...common,
  },
}));
// The same electric motions spread over 1.8 s here, so sparks and tremble run a third slower than
// in the 1.2 s loop above.
rig(place("monster/", "electricpole"), () => ({
  animations: {
    idle: loop(
      1.8,
      electric,
      sway("angle", "all", 4),
      sway("y", "all", 6, { times: 2 }),
      sway("angle", "arm-*", 5, { times: 2, lag: 0.3 }),
      sway("scaleY", "mouth", 0.12, { times: 3 }),
    ),
    ...common,
  },
}));
