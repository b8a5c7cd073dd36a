/** Degrees per second, and what they change by in a second. */
const FULL = 1125;
const CREEP = 180;
const CHANGE = 625;
/** Slow enough to stop at the next passing of the goal. */
const CATCH = 360;
const TURN = 360;
/** Longer frames are cut up, so that the wheel turns alike on every device. */
const STEP = 1 / 60;

export enum WheelState {
  Faster,
  Full,
  Slower,
}

/** A wheel on its way; angles grow clockwise. */
export interface WheelMotion {
  isRunning: boolean;
  state: WheelState;
  speed: number;
  /** Within one turn. */
  turn: number;
  /** Where it is to stop: above 0, up to a whole turn. */
  target: number;
}

export const startMotion = (turn: number, target: number): WheelMotion => ({
  isRunning: true,
  state: WheelState.Faster,
  speed: 0,
  turn: turn % TURN,
  target,
});

/** Where the wheel is after some more seconds. */
export function moveWheel(motion: WheelMotion, seconds: number): WheelMotion {
  let next = motion;
  for (let left = seconds; left > 1e-9 && next.isRunning; left -= STEP)
    next = step(next, Math.min(left, STEP));
  return next;
}

function step(motion: WheelMotion, seconds: number): WheelMotion {
  const { state, speed, turn, target } = accelerate(motion, seconds);
  const reached = turn + speed * seconds;
  const goal = turn < target ? target : target + TURN;
  if (state === WheelState.Slower && speed <= CATCH && reached >= goal)
    return { isRunning: false, state, speed: 0, turn: target % TURN, target };
  return { isRunning: true, state, speed, turn: reached % TURN, target };
}

function accelerate(motion: WheelMotion, seconds: number): WheelMotion {
  const { state, speed } = motion;
  if (state === WheelState.Full) return { ...motion, state: WheelState.Slower };
  if (state === WheelState.Slower) return { ...motion, speed: Math.max(CREEP, speed - CHANGE * seconds) };
  const faster = Math.min(FULL, speed + CHANGE * seconds);
  return { ...motion, speed: faster, state: faster === FULL ? WheelState.Full : state };
}
