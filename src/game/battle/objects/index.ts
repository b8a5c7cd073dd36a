export { CollideGroup } from "@/game/services/gameData";
export { Collide, type CollideConf, type Placed } from "./Collide";
export { GameObjComponent } from "./GameObjComponent";
export { Hurt } from "./Hurt";
