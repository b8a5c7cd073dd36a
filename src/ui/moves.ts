import { type Part, part } from "@/engine";
import { AniType, NodeAni } from "@/vq/scripts/NodeAni";

const endless = (curAniType: AniType, pace: Partial<NodeAni> = {}): Part =>
  part(NodeAni, { curAniType, ...pace });

// Parts for nodes that are never still: `picture("rays", "rays", { parts: [turning] })`.
export const turning = endless(AniType.AutoRotation);
export const pulsing = endless(AniType.Scale1);
export const rocking = endless(AniType.Rock);
export const snoring = endless(AniType.Snore);
export const blinking = endless(AniType.Ficker1);

/** Up by some units and down again, in so many seconds each. */
export const bobbing = (upDownSpeed = 5, upDownTime = 0.5): Part =>
  endless(AniType.UpDown, { upDownSpeed, upDownTime });
