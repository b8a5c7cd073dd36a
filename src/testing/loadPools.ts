import type { HeadlessGame } from "./headless";

/** Loads what the login usually has loaded before any screen with list items, an octopus or a battle opens. */
export async function loadPools({
  GameManager,
  until,
}: Pick<HeadlessGame, "GameManager" | "until">): Promise<void> {
  const { rolePools, effectPool, uiPool, mapPools } = GameManager.resManager;
  const groups = [rolePools, effectPool, uiPool].filter((pools) => !pools.isInit);
  let isDone = false;
  const loads = groups.map((pools) => pools.LoadPoolConf("res"));
  if (!mapPools.isInit) {
    loads.push(GameManager.loadManager.loadBundle().then(() => mapPools.LoadPoolConf("gameRes")));
  }
  Promise.all(loads).then(() => {
    isDone = true;
  });
  await until(() => isDone);
}
