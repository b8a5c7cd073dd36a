/*
 * Builds a large text button with a video badge and attaches VideoIcon to the badge's node.
 */
import type { SceneNode } from "@/engine";
import { VideoIcon } from "@/platform/views/VideoIcon";
import { textButton } from "@/ui";

interface VideoButtonOptions {
  x?: number;
  y?: number;
  hue?: "yellow" | "green";
  width?: number;
  font?: number;
}

/** A large button that is paid with a video and says so. */
export function videoButton(
  name: string,
  label: string,
  options: VideoButtonOptions,
  children: SceneNode[] = [],
): SceneNode {
  // The caller's options come last and win over these defaults; the icon must stay, as the next
  // step looks it up.
  const look = { hue: "yellow", kind: "l", font: 50, icon: "video-badge" } as const;
  const button = textButton(name, label, { ...look, ...options }, children);
  button.get("icon").addComponent(VideoIcon);
  return button;
}
