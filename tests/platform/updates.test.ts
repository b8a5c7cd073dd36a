/*
 * Checks how a newer version is noticed and when it is taken. `checkUpdate` fetches the served
 * manifest, `hasNewVersion` compares it with the stored one, and `doUpdate` stores it and
 * restarts, provided that a check came before and the server is acceptable.
 */
import { expect, test, vi } from "vitest";
import { UpdateManager } from "@/launcher/UpdateManager";
import { startGame } from "@/testing/headless";

/**
 * Takes any value as the version, so a row can serve "x", which isn't a number.
 */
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
  // The check resolves to true even when offline or when a manifest is spoilt; `hasNewVersion`
  // alone carries the finding.
  expect(await updates.checkUpdate()).toBe(true);
  expect(updates.hasNewVersion()).toBe(hasNew);
});

test.each([
  { server: "https://content.invalid/13/", restarts: 1 },
  { server: "https://elsewhere.invalid/13/", restarts: 0 },
])("an update from $server restarts the game $restarts times", async ({ server, restarts }) => {
  const bundles = { vq: "b", res: "a" };
  const text = JSON.stringify({ versionCode: 13, server, bundles });
  const { engine, storage } = await startGame({ screens: false, http: async () => ({ status: 200, text }) });
  const { services } = engine;
  services.launch = {
    server: "https://content.invalid/12/",
    remoteBundles: ["res"],
    bundleVersions: { vq: "a", res: "a", old: "a" },
  };
  const restart = vi.spyOn(services, "restart");
  const updates = UpdateManager.getInstance();
  // Nothing has been checked yet, so this must do nothing; a restart here would make the count 2.
  updates.doUpdate();
  await updates.checkUpdate();
  updates.doUpdate();
  expect(restart).toHaveBeenCalledTimes(restarts);
  expect(storage.getItem("updateInfo")).toBe(restarts ? text : null);
  // `vq` went from "a" to "b" and joins the remote bundles, `res` was there already, and `old` is
  // gone from the versions because the manifest doesn't name it.
  if (restarts)
    expect(services.launch).toEqual({ server, remoteBundles: ["res", "vq"], bundleVersions: bundles });
});
