import { vq } from "@/vq/scripts/vq";

/** What short messages tell the player from now on. */
export function hearToasts(): string[] {
  const toasts: string[] = [];
  vq.ui.UImodel.showToast = (text: string) => void toasts.push(text);
  return toasts;
}
