import { fileURLToPath } from "node:url";
import { defineConfig } from "vitest/config";
import { lighten } from "./tools/site/lighten";

const at = (path: string) => fileURLToPath(new URL(path, import.meta.url));

const framework = ["tests/{engine,rigs,vq,widgets}/**/*.test.ts"];

export default defineConfig({
  base: "./",
  plugins: [lighten()],
  publicDir: "generated/public",
  resolve: { alias: { "@generated": at("generated"), "@assets": at("assets"), "@": at("src") } },
  build: {
    target: "es2022",
    chunkSizeWarningLimit: 2500,
    // All screens and figures come in one file instead of hundreds.
    rolldownOptions: {
      checks: { ineffectiveDynamicImport: false },
      output: {
        codeSplitting: { groups: [{ name: "game", test: /\/(src|generated)\/(?!fonts).*\.[jt]s(on)?$/ }] },
      },
    },
  },
  test: {
    testTimeout: 60_000,
    hookTimeout: 60_000,
    restoreMocks: true,
    projects: [
      // These put screens, tables and sounds of their own in the place of the game's.
      { extends: true, test: { name: "framework", include: framework } },
      // Loading the game costs more than most tests, so the others share it.
      {
        extends: true,
        test: {
          name: "game",
          include: ["tests/!(engine|rigs|vq|widgets)/**/*.test.ts", "tests/*.test.ts"],
          isolate: false,
        },
      },
    ],
  },
});
