export { Collide, type CollideConf, CollideGroup, type Placed } from "./Collide";
export { GameObjComponent } from "./GameObjComponent";
export { Hurt } from "./Hurt";
