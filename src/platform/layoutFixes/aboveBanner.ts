import type { SceneNode } from "@/engine";
import { FixByPlatform } from "./FixByPlatform";

const LIFT = 36;

/** Lifts the frame of a dialog on hosts that lay a banner over the lower edge of the screen. */
export function aboveBanner(frame: SceneNode): SceneNode {
  const { x, y } = frame;
  const usual = { x, y };
  const lifted = { x, y: y + LIFT };
  Object.assign(frame.addComponent(FixByPlatform), {
    isFixPos: true,
    fixes: {
      Default_Pos: usual,
      BYTEDANCE_Pos: usual,
      VIVO_Pos: usual,
      KWAI_Pos: usual,
      WECHAT_Pos: lifted,
      QQ_Pos: lifted,
      OPPO_Pos: lifted,
    },
  } satisfies Partial<FixByPlatform>);
  return frame;
}
