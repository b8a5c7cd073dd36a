import { expect, test } from "vitest";
import { UpdateManager } from "@/launcher/UpdateManager";
import { startGame } from "@/testing/headless";

const manifest = (versionCode: unknown) => JSON.stringify({ versionCode, server: "", bundles: {} });

test.each([
  { stored: manifest(12), served: manifest(12), hasNew: false },
  { stored: manifest(12), served: manifest(13), hasNew: true },
  { stored: "spoilt", served: manifest("x"), hasNew: false },
  { stored: manifest(12), served: null, hasNew: false },
])("stored $stored, served $served", async ({ stored, served, hasNew }) => {
  await startGame({
    screens: false,
    storage: { updateInfo: stored },
    http: async () => {
      if (served === null) throw new Error("offline");
      return { status: 200, text: served };
    },
  });
  const updates = UpdateManager.getInstance();
  expect(await updates.checkUpdate()).toBe(true);
  expect(updates.hasNewVersion()).toBe(hasNew);
});
