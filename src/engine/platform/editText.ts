import type { TextEntry } from "../core/services";

/** Lays the page's own text field over the game's, so that every keyboard and input method works. */
export function editText(entry: TextEntry): () => void {
  // On a phone held upright the game lies on its side, and the field with it.
  const layer = document.createElement("div");
  const turn = document.querySelector("canvas")?.style.transform ?? "";
  Object.assign(layer.style, {
    position: "fixed",
    left: "0",
    top: "0",
    transformOrigin: "0 0",
    transform: turn,
  });
  const field = document.createElement("input");
  const { x, y, width, height } = entry.frame;
  field.type = "text";
  field.value = entry.text;
  field.maxLength = entry.maxLength;
  Object.assign(field.style, {
    position: "absolute",
    left: `${x}px`,
    top: `${y}px`,
    width: `${width}px`,
    height: `${height}px`,
    boxSizing: "border-box",
    padding: "0 0.6em",
    border: "none",
    outline: "none",
    background: "transparent",
    color: "#17304d",
    textAlign: "center",
    fontFamily: '"Baloo 2", "ZCOOL KuaiLe", sans-serif',
    fontWeight: "600",
    fontSize: `${entry.fontSize}px`,
  });
  let isOver = false;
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
  field.focus();
  return end;
}
