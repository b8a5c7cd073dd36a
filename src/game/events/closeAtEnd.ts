import type { UIView } from "@/vq/scripts/UIView";
import { vq } from "@/vq/scripts/vq";

export const tellEnd = (): void => vq.ui.UImodel.showToast("活动已结束");

/** Closes an event's screen when the event ends under it. */
export function closeAtEnd(view: UIView, isOpen: () => boolean): void {
  let wasOpen = isOpen();
  view.schedule(() => {
    if (isOpen()) wasOpen = true;
    else if (wasOpen && !view.isLeaving) {
      tellEnd();
      view.CloseView();
    }
  }, 1);
}
