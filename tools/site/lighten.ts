import type { Plugin } from "vite";

/** Parts of the drawing library for pointers, screen readers and filters; it only loads them when it is asked to. */
const UNUSED = /pixi\.js\/lib\/environment-\w+\/(browser|webworker)All\.mjs$/;
const OLD_FONT = /,\s*url\([^)]*\.woff\)\s*format\(["']woff["']\)/g;

/** Keeps out of the site what no browser that can play would ever use. */
export const lighten = (): Plugin => ({
  name: "lighten",
  apply: "build",
  enforce: "pre",
  load: (id) => (UNUSED.test(id) ? "export {};" : null),
  transform: (code, id) => (/@fontsource.*\.css$/.test(id) ? code.replace(OLD_FONT, "") : null),
});
