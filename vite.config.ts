import { fileURLToPath } from "node:url";
import { defineConfig } from "vitest/config";

const at = (path: string) => fileURLToPath(new URL(path, import.meta.url));

export default defineConfig({
  base: "./",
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
  test: { include: ["tests/**/*.test.ts"], testTimeout: 60_000, hookTimeout: 60_000 },
});
