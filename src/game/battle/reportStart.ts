/*
 * Sends one round of analytics for a stage that starts: the stage itself, the life count, and the
 * pets, helmet and skins in use. It only reads the game state.
 */
import { GameManager } from "@/game/services/GameManager";
import { vq } from "@/vq/scripts/vq";

/** What the attribution service calls the stages that it wants to hear of. */
const attributionCodes: Record<number, string> = {
  10101: "k1a7qe",
  10103: "k1c3vd",
  10106: "k1f9mz",
  10201: "k2a4xr",
  10203: "k2c8nb",
  10206: "k2f2wt",
  10301: "k3a6yh",
  10303: "k3c1ps",
  10306: "k3f5gj",
  10401: "k4a8ub",
  10403: "k4c2lk",
  10406: "k4f7ro",
  10501: "k5a3ci",
  10503: "k5c9te",
  10506: "k5f4da",
  20101: "m1a5wv",
  20103: "m1c6zn",
  20106: "m1f8hy",
};

/** Tells the analytics with what the player goes into a stage. */
export function reportStart(stageId: number): void {
  const { userManager, skinManager } = GameManager;
  const { UserData: user, UserLevel: level } = userManager;
  // The value travels as the key and the content is constant, so stage 10101 is sent as `{ 10101:
  // "1" }`.
  const send = (event: string, key: string | number) => vq.adMgr.dotSendEvent(event, { [key]: "1" });
  if (userManager.isNewDayUser) send("newlevel", stageId);
  send("level", stageId);
  vq.adMgr.trackApp("levelLife", { [user.LifeCount]: stageId });
  if (attributionCodes[stageId]) vq.adMgr.adjustEventApp(attributionCodes[stageId]);
  // Sorting makes equal teams report alike: slots 1003, 0, 1002 give "1002_1003". `filter` has
  // made a copy, so the equipped order stays as it is.
  const pets = level.curEquipPet.filter(Boolean).sort((a, b) => a - b);
  send("WarPet", pets.join("_"));
  send("WarArmor", user.helmetID || "");
  for (const [id] of level.clawSkinsArr) if (skinManager.getSkinData(id, 2)?.isWear) send("Warskin", id);
  for (const [id] of level.headSkinsArr) if (skinManager.getSkinData(id, 1)?.isWear) send("Warskin", id);
}
