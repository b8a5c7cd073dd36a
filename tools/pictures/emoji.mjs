// Pictures of the emoji set stand in a drawing by reference: <image href="emoji:frog" x="0" y="0" width="64" height="64"/>
import { createRequire } from "node:module";
import { renameIds } from "./svg.mjs";

let set;
const icons = () => (set ??= createRequire(import.meta.url)("@iconify-json/fluent-emoji/icons.json"));

/** Replaces the references by the drawings themselves. */
export function placeEmoji(svg) {
  let copies = 0;
  return svg.replace(/<image\b[^>]*href="emoji:([^"]+)"[^>]*>(<\/image>)?/g, (tag, name) => {
    const { icons: all, aliases, width = 32, height = width } = icons();
    const icon = all[name] ?? all[aliases?.[name]?.parent];
    if (!icon) throw new Error(`the emoji set has no "${name}"`);
    // Gradients and clips get ids of their own, so that two copies never share them.
    const body = renameIds(icon.body, `e${copies++}-`);
    const attributes = tag.replace(/^<image|\/?>$|\/?><\/image>$/g, "").replace(/(xlink:)?href="[^"]*"/, "");
    const transform = attributes.match(/transform="([^"]*)"/)?.[1];
    const rest = attributes.replace(/transform="[^"]*"/, "");
    const drawing = `<svg ${rest} viewBox="0 0 ${icon.width ?? width} ${icon.height ?? height}">${body}</svg>`;
    return transform ? `<g transform="${transform}">${drawing}</g>` : drawing;
  });
}
