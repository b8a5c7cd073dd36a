/*
 * Loads two prefabs that use the same picture, one of them postponed, with a loader whose pictures
 * never arrive. Whatever is delivered therefore did not wait for its picture.
 */
import { expect, test } from "vitest";
import { definePrefab, node, part, pictures, Sprite } from "@/engine";
import { Assets } from "@/engine/assets/Assets";
import { Clock } from "@/engine/time/Clock";

test("prefabs whose pictures may come later don't wait for them", async () => {
  pictures.add("res/cloth", "cloth.webp", { width: 8, height: 8 });
  for (const name of ["stall", "shop"])
    definePrefab(`res/${name}`, () => node(name, {}, [part(Sprite, { picture: "res/cloth" })]));
  const asked: string[] = [];
  const clock = new Clock(() => 0);
  const assets = new Assets(clock, {
    openBundle: async () => {},
    loadPictures: (group) => {
      asked.push(group);
      return new Promise(() => {});
    },
    dropPictures: () => {},
  });
  await new Promise<void>((done) => {
    assets.loadBundle("res", () => done());
    // Answers come through the clock, which nobody else runs here. The timeout lets openBundle's
    // promise settle first.
    setTimeout(() => clock.run());
  });
  // Has to come before the loads, which decide by it whether to wait.
  assets.postponePictures("res", ["stall"]);
  const come: string[] = [];
  for (const name of ["stall", "shop"]) assets.load("res", name, "prefab", () => come.push(name));
  await new Promise((wait) => setTimeout(wait));
  clock.run();
  // The shop asked for the picture and hangs; the stall came without asking.
  expect([come, asked]).toEqual([["stall"], ["res/cloth"]]);
  assets.bringPictures();
  // The postponed request is made now, as the second one.
  expect(asked).toHaveLength(2);
});
