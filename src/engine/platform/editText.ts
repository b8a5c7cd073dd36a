import type { TextEntry } from "../core/services";

/** Lays the page's own text field over the game's, so that every keyboard and input method works. */
export function editText(entry: TextEntry): () => void {
  const layer = document.createElement("div");
  Object.assign(layer.style, { position: "fixed", left: "0", top: "0", transformOrigin: "0 0" });
  const field = document.createElement("input");
  field.type = "text";
  field.value = entry.text;
  field.maxLength = entry.maxLength;
  Object.assign(field.style, {
    position: "absolute",
    boxSizing: "border-box",
    padding: "0 0.6em",
    border: "none",
    outline: "none",
    background: "transparent",
    color: "#17304d",
    textAlign: "center",
    fontFamily: '"Baloo 2", "ZCOOL KuaiLe", sans-serif',
    fontWeight: "600",
  });
  let isOver = false;
  /** Also when the window changes, as it does for a phone's keyboard. */
  const follow = () => {
    if (isOver) return;
    // On a phone held upright the game lies on its side, and the field with it.
    layer.style.transform = document.querySelector("canvas")?.style.transform ?? "";
    const { x, y, width, height, fontSize } = entry.frame();
    Object.assign(field.style, {
      left: `${x}px`,
      top: `${y}px`,
      width: `${width}px`,
      height: `${height}px`,
      fontSize: `${fontSize}px`,
    });
    requestAnimationFrame(follow);
  };
  const end = () => {
    if (isOver) return;
    isOver = true;
    layer.remove();
    entry.done();
  };
  field.addEventListener("input", () => entry.changed(field.value));
  field.addEventListener("blur", end);
  field.addEventListener("keydown", (event) => {
    // The game's own keys must not hear what is typed.
    event.stopPropagation();
    if (event.key === "Enter" && !event.isComposing) field.blur();
  });
  layer.append(field);
  document.body.append(layer);
  follow();
  field.focus();
  return end;
}
