import { fileURLToPath } from "node:url";
import { defineConfig } from "vitest/config";
import { knownHost } from "./tools/site/knownHost.ts";
import { lighten } from "./tools/site/lighten.ts";

const at = (path: string) => fileURLToPath(new URL(path, import.meta.url));

const framework = ["tests/{engine,rigs,vq,widgets}/**/*.test.ts"];
const measures = ["tests/battle/cost.test.ts"];

export default defineConfig({
  base: "./",
  plugins: [knownHost(), lighten()],
  publicDir: "generated/public",
  resolve: { alias: { "@generated": at("generated"), "@assets": at("assets"), "@": at("src") } },
  build: {
    target: "es2022",
    chunkSizeWarningLimit: 3000,
    // All screens and figures come in one file instead of hundreds.
    rolldownOptions: {
      checks: { ineffectiveDynamicImport: false },
      output: {
        codeSplitting: { groups: [{ name: "game", test: /\/(src|generated)\/(?!fonts).*\.[jt]s(on)?$/ }] },
      },
    },
  },
  test: {
    // Long enough for the busiest machine: whoever gets there hangs.
    testTimeout: 300_000,
    hookTimeout: 300_000,
    expect: { poll: { timeout: 60_000 } },
    restoreMocks: true,
    unstubGlobals: true,
    // Only what failing tests have to say is of interest.
    silent: "passed-only",
    projects: [
      // These put screens, tables and sounds of their own in the place of the game's.
      { extends: true, test: { name: "framework", include: framework } },
      // Loading the game costs more than most tests, so the others share it.
      {
        extends: true,
        test: {
          name: "game",
          include: ["tests/!(engine|rigs|vq|widgets|browser)/**/*.test.ts", "tests/*.test.ts"],
          exclude: measures,
          isolate: false,
        },
      },
      {
        extends: true,
        test: {
          name: "browser",
          include: ["tests/browser/**/*.test.ts"],
          globalSetup: "tests/browser/serve.ts",
          isolate: false,
        },
      },
      // What counts milliseconds comes when nothing else runs.
      { extends: true, test: { name: "measures", include: measures, sequence: { groupOrder: 1 } } },
    ],
  },
});
