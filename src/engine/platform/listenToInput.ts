import type { Engine } from "../Engine";
import type { Frame } from "./Frame";

/** Hands fingers, mouse and keys to the engine. `touched` runs inside the browser's own event. */
export function listenToInput(
  canvas: HTMLCanvasElement,
  frame: Frame,
  { input }: Engine,
  touched: () => void,
): void {
  input.hasTouch = matchMedia("(any-pointer: coarse)").matches;
  const on = (type: string, phase: (id: number, x: number, y: number) => void) =>
    canvas.addEventListener(type, (event) => {
      const { pointerId, clientX, clientY } = event as PointerEvent;
      const { x, y } = frame.toScene(clientX, clientY);
      phase(pointerId, x, y);
    });
  canvas.addEventListener("pointerdown", (event) => {
    if (event.button > 0) return;
    touched();
    // Fingers on the canvas don't end typing by themselves.
    if (document.activeElement instanceof HTMLInputElement) document.activeElement.blur();
    // A finger that leaves the window still tells of its end.
    canvas.setPointerCapture(event.pointerId);
    const { x, y } = frame.toScene(event.clientX, event.clientY);
    input.touchStart(event.pointerId, x, y);
  });
  on("pointermove", (id, x, y) => input.touchMove(id, x, y));
  on("pointerup", (id, x, y) => input.touchEnd(id, x, y));
  on("pointercancel", (id) => input.touchCancel(id));
  // iOS starts sound only at the end of a touch.
  canvas.addEventListener("pointerup", touched);
  canvas.addEventListener("wheel", (event) => {
    event.preventDefault();
    const { x, y } = frame.toScene(event.clientX, event.clientY);
    input.wheel(x, y, event.deltaMode === 1 ? event.deltaY * 30 : event.deltaY);
  });
  canvas.addEventListener("contextmenu", (event) => event.preventDefault());
  // Without this, long presses select text and double taps zoom.
  canvas.addEventListener("touchstart", (event) => event.preventDefault(), { passive: false });

  const typing = () => document.activeElement instanceof HTMLInputElement;
  window.addEventListener("keydown", (event) => {
    touched();
    if (!typing() && !event.metaKey && !event.ctrlKey) input.keyDown(event.keyCode);
  });
  window.addEventListener("keyup", (event) => input.keyUp(event.keyCode));
  window.addEventListener("blur", () => input.releaseAll());
  document.addEventListener("visibilitychange", () => document.hidden && input.releaseAll());
}
