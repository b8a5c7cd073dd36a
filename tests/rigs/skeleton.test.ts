/*
 * Tests the clock and the pose of a Skeleton on a doll with two joints. Its animations hold one
 * angle from start to end, so the expected turns can be added up by hand and don't depend on the
 * moment. Each test gets a new rig, moves it on with run, and then looks at the recorded passes or
 * at the turns of the shown pictures.
 */
import { beforeEach, describe, expect, it } from "vitest";
import { library, SceneNode, Skeleton } from "@/engine";
import { CHANNELS, Channel, type SkeletonAnimation, type SkeletonData } from "@/engine/skeleton/SkeletonData";

/**
 * The same number in two roles: RAISED is a look that a part can need, ARM the index of a joint.
 */
const RAISED = 1;
const ARM = 1;

/**
 * Channels of all joints lie in one row, so a joint's angle is found at joint * CHANNELS plus the
 * offset. What is in "more" comes last and wins.
 */
function turning(duration: number, joint: number, angle: number, more = {}): SkeletonAnimation {
  return {
    duration,
    channels: [joint * CHANNELS + Channel.angle],
    curves: [() => angle],
    looks: [],
    ...more,
  };
}

/**
 * A part that needs a look gets the higher rank; with the skin "hurt", arm-hurt thus takes the
 * place of arm.
 */
const part = (joint: number, picture: string, needs = 0) => ({
  ...{ joint, picture, needs, pivotX: 10, pivotY: 0, x: 0, y: 0, without: 0, rank: needs ? 1 : 0 },
});

const doll: SkeletonData = {
  pictures: ["body", "arm", "arm-hurt"],
  skins: ["perfect", "hurt"],
  skinLooks: { perfect: 0, hurt: RAISED },
  animations: {
    stand: turning(1, 0, 90),
    wave: turning(0.5, ARM, 90),
    fall: turning(0.5, ARM, 180, { hold: true }),
    die: turning(1, 0, 180, { last: true, hold: true }),
  },
  parts: [part(0, "body"), part(ARM, "arm"), part(ARM, "arm-hurt", RAISED)],
  parents: [-1, 0],
  home: [0, 1],
  upright: [],
  springs: [],
  scale: 1,
};
library.add("skeleton", "res/doll", () => doll);

let rig: Skeleton;
let passes: string[];
const run = (seconds: number) => {
  // Time moves in steps of 0.1 and the number of steps is rounded: 2.05 seconds become 21 steps,
  // which is clearly past the second pass at 2.
  for (let i = 0; i < Math.round(seconds * 10); i++) rig.update(0.1);
};
/** How far each shown picture is turned, in degrees. */
const turns = () =>
  Object.fromEntries(
    rig.pose().map(({ picture, a, b }) => [picture, Math.round((Math.atan2(b, a) * 180) / Math.PI)]),
  );

beforeEach(() => {
  rig = new SceneNode("doll").addComponent(Skeleton);
  rig.data = "res/doll";
  passes = [];
  rig.onPass = (animation, track) => passes.push(`${animation}:${track}`);
});

describe("time of a skeleton", () => {
  it("tells of every pass, looping ones too, and plays what is queued", () => {
    rig.setAnimation(0, "stand");
    run(2.05);
    expect(passes).toEqual(["stand:0", "stand:0"]);
    rig.addAnimation(0, "wave", false);
    run(1.6);
    // The queued animation waits for the running pass to end. From 2.1 to 3.7 seconds, stand ends
    // at 3 and wave at 3.5.
    expect(passes.slice(2)).toEqual(["stand:0", "wave:0"]);
    expect(rig.currentAnimation()).toBe("wave");
    run(2);
    expect(passes).toHaveLength(4);
  });

  it("lets the listener choose what comes next", () => {
    rig.onPass = (animation) => {
      passes.push(animation);
      // Wave ends at 0.5; stand starts right there, inside the callback, and ends its first pass
      // at 1.5, within the 1.7 seconds.
      if (animation === "wave") rig.setAnimation(0, "stand");
    };
    rig.setAnimation(0, "wave", false);
    run(1.7);
    expect(passes).toEqual(["wave", "stand"]);
  });

  it("stands still while paused and follows the time scale", () => {
    rig.setAnimation(0, "stand");
    rig.paused = true;
    run(3);
    expect(passes).toEqual([]);
    rig.paused = false;
    rig.timeScale = 2;
    run(1.1);
    expect(passes).toHaveLength(2);
  });

  it("may lose its data inside a pass", () => {
    rig.onPass = () => {
      rig.data = "";
    };
    rig.setAnimation(0, "wave");
    run(2);
    expect(rig.pose()).toEqual([]);
  });
});

describe("pose of a skeleton", () => {
  it("overrides on a higher track only what that track keys", () => {
    rig.setAnimation(0, "stand");
    rig.setAnimation(1, "wave");
    // The arm hangs on the body, so their angles add up: 90 + 90 = 180.
    expect(turns()).toEqual({ body: 90, arm: 180 });
    rig.clearTrack(1);
    run(0.3);
    expect(turns()).toEqual({ body: 90, arm: 90 });
  });

  it("lets go of its joints after a single pass, unless the animation stays", () => {
    rig.setAnimation(0, "wave", false);
    run(1);
    expect(turns()["arm"]).toBe(0);
    rig.setAnimation(0, "fall", false);
    run(1);
    expect(turns()["arm"]).toBe(180);
  });

  it("shows the end of a figure alone", () => {
    rig.setAnimation(1, "wave");
    rig.setAnimation(0, "die", false);
    // An animation marked as last silences the higher track. With wave added, the arm would be at
    // 270, which atan2 gives as -90.
    expect(turns()).toEqual({ body: 180, arm: 180 });
  });

  it("replaces parts by those of the skin", () => {
    rig.setSkin("hurt");
    expect(Object.keys(turns())).toEqual(["body", "arm-hurt"]);
    rig.setSkin("unknown");
    // An unknown skin leaves the current one in place.
    expect(Object.keys(turns())).toEqual(["body", "arm-hurt"]);
  });
});
