import fs from "node:fs";
import type { Plugin } from "vite";

/** The first screen's pictures, and those of all buttons and panels. */
const GROUPS = ["login", "ui"];

/** Has the first pictures fetched as soon as the game's code has arrived, and not only when it runs. */
export const fetchEarly = (): Plugin => ({
  name: "fetch-early",
  apply: "build",
  transformIndexHtml: () => {
    const { groups } = JSON.parse(fs.readFileSync("generated/pictures.json", "utf8"));
    const files = GROUPS.flatMap((group) => groups[group].pages.map(({ file }: { file: string }) => file));
    const script = `document.querySelector("link[rel=modulepreload]").onload = () => {
      for (const file of ${JSON.stringify(files)}) {
        const link = document.createElement("link");
        Object.assign(link, { rel: "preload", as: "fetch", crossOrigin: "", href: "pictures/" + file });
        document.head.append(link);
      }
    };`;
    return [{ tag: "script", children: script, injectTo: "head" }];
  },
});
