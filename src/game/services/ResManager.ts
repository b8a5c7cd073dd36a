/*
 * Sets up four pools, each from a table that maps a prefab's name to its path. The tables are
 * built once, when the module loads, and each `ResManager` makes its own pools from them. Only the
 * interface prefabs are also passed to the engine to have their pictures postponed.
 */
import { engine } from "@/engine";
import { PoolManage } from "@/vq/scripts/PoolManage";

/**
 * Names are separated by exactly one space and the path must end in a slash: `prefab/player/` with
 * `player claw` gives `prefab/player/player` and `prefab/player/claw`.
 */
const folder = (path: string, names: string): Record<string, string> =>
  Object.fromEntries(names.split(" ").map((name) => [name, path + name]));

const rolePoolConf = folder("prefab/player/", "player claw");

/**
 * A folder may be spread in several times, but a name must be unique within the table, since a
 * later entry silently replaces an earlier one.
 */
const mapPoolConf = {
  ...folder("prefab/map/", "road bg scenePart"),
  ...folder("prefab/bullet/", "bullet"),
  ...folder("prefab/map/", "build car passerby"),
  ...folder("prefab/monster/", "monsterSp monsterImg centipedeMonster sandwormMonster centipedeBody"),
  ...folder("prefab/prop/", "boomerang rockettank fireBall flycut"),
  ...folder("prefab/map/", "pets"),
  ...folder("prefab/bullet/", "tongue"),
  ...folder("prefab/prop/", "pinball redRockettank blueRockettank grenade"),
  ...folder("prefab/map/", "ironFence"),
  ...folder("prefab/prop/", "arrow shell scorpionFire scorpionIce scorpionVenom jet"),
};

/**
 * Each piece of a joined string except the last ends in a space; without it `singleImg` and
 * `particle_spray` would become one name.
 */
const effectPoolConf = folder(
  "prefab/effect/",
  "explosion particle_broken particle_smoke particle_star particle_tail frameEffect coin hp singleImg " +
    "particle_spray limitShieldEffect shieldBroken",
);

/**
 * `pets` is also a name in `mapPoolConf`, with a different path, so the pool that is asked decides
 * which prefab is meant.
 */
const UIConf = {
  ...folder(
    "prefab/component/",
    "shopItem octopHand customPass petShow petProperty inviteItem pets icon_tipContent " +
      "lbl_tipContent boxItem boxRewardItem modelRow modelCommodity superModelItem dragonExtraItem " +
      "getLotteryTimesItem paintedEggshellItem capsuleToysExtraItem capsuleToysTimesItem skillDes rankItem " +
      "petReward ShowPets",
  ),
  ...folder("prefab/component/showSkill/", "showSkill_pet showSkill_monster showSkill_effect"),
  ...folder(
    "prefab/component/",
    "storeItem giftRewardItem orderFormItem rewardItem onlineRewardItem shopGiftItem shopGiftReward " +
      "limitSignInItem limitProItem giftBtnItem emailItem emailRewardItem pharaohItem lbl_label " +
      "limitShopShow limitShopItem btnGift skinShopShow skinShopItem",
  ),
};

/** The pools of everything that comes and goes: octopus, battle, effects, list items. Asked by prefab name. */
export class ResManager {
  rolePoolConf = rolePoolConf;
  mapPoolConf = mapPoolConf;
  effectPoolConf = effectPoolConf;
  UIConf = UIConf;
  rolePools = new PoolManage(rolePoolConf);
  mapPools = new PoolManage(mapPoolConf);
  effectPool = new PoolManage(effectPoolConf);
  uiPool = new PoolManage(UIConf);

  constructor() {
    // Cells of screens that a newcomer sees long after the first battle.
    engine.assets.postponePictures("res", Object.values(UIConf));
  }
}
