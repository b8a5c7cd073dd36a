// A costume moves like the tentacle it dresses: same parts, joints and looks.
import { picture } from "../../../src/pictures.mjs";
import { figures } from "../../tentacles/src/figures.mjs";

const joints = (svg) => svg.match(/^<g id="[^>]* data-pivot=[^>]*/gm).sort().join("\n");

/** The SVG texts of a table of costumes; `dressed` names the tentacle of each. */
export function costumes(dressed, table) {
  const drawn = figures(table);
  for (const [name, tentacle] of Object.entries(dressed))
    if (joints(drawn[name]) !== joints(picture(`figures/tentacles/${tentacle}`))) throw new Error(`${name} has other joints than ${tentacle}`);
  return drawn;
}
