// The item catalogue and everything that is sold.

export interface PropRow {
  id: number;
  name: string;
  type: number;
  res: string;
  price?: number;
  buyType?: number;
  use?: number;
  clawId?: number;
  skinId?: number;
  count?: number;
  unLock?: number;
  des?: string;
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
      firstShow?: number;
      shopList: {
        propId: number;
        weight: number;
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
    priceType: number;
    basePrice: number;
    maxCount: number;
    unLockLv: number;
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
  buyType: number;
  price: number;
  isDouble: number;
  reward: {
    type: number;
    id: number;
    count: number;
  };
  order?: number;
  extraRewards?: [number, number];
}

export interface GiftRow {
  id: number;
  name: string;
  type: number;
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
  groups?: number[];
  groupBtns?: string[];
  changePos?: number;
  banner?: string;
  /** Its short name below a small button. */
  iconDesc?: string;
}
