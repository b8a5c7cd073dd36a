// The item catalogue and everything that is sold.

export interface PropRow {
  id: number;
  name: string;
  /** `PROPTYPE` */
  type: number;
  res: string;
  price?: number;
  /** `PayBy` */
  buyType?: number;
  /** 1: the skin itself, not a card to try it. */
  use?: number;
  /** The tentacle that a skin is for. */
  clawId?: number;
  skinId?: number;
  /** Battles that a trial card lasts. */
  count?: number;
  /** What it opens in the weapon shop. */
  unLock?: number;
  des?: string;
  /** What a chest holds; row of `drop`. */
  dropId?: number;
}

export interface DropRow {
  id: number;
  rewards: {
    propId: number;
    count: number;
  }[];
}

export interface WeaponShopRow {
  id: number;
  shopName: string;
  shopData: {
    mapId: number;
    data: {
      id: number;
      level: number;
      /** Read by nothing. */
      firstShow?: number;
      shopList: {
        propId: number;
        weight: number;
        /** On sale at once; the rest when it has been unlocked. */
        isRand: boolean;
      }[];
    }[];
  }[];
}

export interface LimitShopRow {
  id: number;
  propId: number;
  shopName: string;
  shopData: {
    propId: number;
    name: string;
    weight: number;
    /** `PayBy` */
    priceType: number;
    basePrice: number;
    /** How often it can be bought. */
    maxCount: number;
    /** Offered from this stage on. */
    unLockLv: number;
    /** Added to `basePrice` after so many purchases; the last one stays. */
    upPrice: number[];
  }[];
}

export interface SkinStoreRow {
  id: number;
  shopName: string;
  shopData: {
    id: number;
    name: string;
    buyType: number;
    price: number;
  }[];
}

export interface ClothesShopRow {
  id: number;
  shopName: string;
  content: {
    propId: number;
    propName: string;
  }[];
}

export interface ChargeShopRow {
  id: number;
  type: number;
  name: string;
  icon: string;
  /** 1 a video, 2 money, 3 shells. */
  buyType: number;
  price: number;
  /** 0: the first purchase brings more. */
  isDouble: number;
  reward: {
    type: number;
    id: number;
    count: number;
  };
  order?: number;
  /** What the first purchase brings besides, and each later one. */
  extraRewards?: [number, number];
}

export interface GiftRow {
  id: number;
  name: string;
  type: number;
  /** How often it can be bought. */
  count: number;
  price: number;
  oldPrice?: number;
  rewards?: {
    type: number;
    id: number;
    count: number;
    lv?: number;
  }[];
  showShop?: number;
  skel?: string;
  /** Packs shown together, with a button for each. */
  groups?: number[];
  groupBtns?: string[];
  /** 1: dressed for the festival. */
  changePos?: number;
  banner?: string;
  /** Its short name below a small button. */
  iconDesc?: string;
}
