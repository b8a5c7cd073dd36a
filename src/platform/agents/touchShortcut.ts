import { engine } from "@/engine";
import { vq } from "@/vq/scripts/vq";
import type { HostTouchEvent } from "../hostAds";

/** Asks for the shortcut when a host's touch ended on its button, with the home screen on top. */
export function touchShortcut({ changedTouches }: HostTouchEvent): void {
  const { boundBox: box, bCheckShortCut: isAdded } = vq.adMgr;
  if (!box || isAdded || vq.ui.getCurView()?.viewName !== vq.ui.views.home) return;
  const isHit = changedTouches.some(({ clientX, clientY }) => {
    const { x, y } = engine.screen.fromWindow(clientX, clientY);
    return x >= box.x && x <= box.x + box.width && y >= box.y && y <= box.y + box.height;
  });
  if (isHit) vq.adMgr.createShortCut();
}

/** The home screen pays for a shortcut that the host has added. */
export async function tellShortcut(added: Promise<unknown>): Promise<void> {
  const { adMgr, event, ui } = vq;
  const isAdded = await added.then(
    () => true,
    () => false,
  );
  if (isAdded) {
    adMgr.bCheckShortCut = true;
    adMgr.offTouchEvent();
    ui.UImodel.showToast("添加桌面成功");
  }
  event.trigger(event.events.ADD_SHORTCUT_RESULT, isAdded ? 1 : 2);
}
