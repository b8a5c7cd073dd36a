export { createECS } from "./createECS";
export { ECSComponent } from "./ECSComponent";
export { ECSEntity } from "./ECSEntity";
export { ECSEvents, type PayloadOf } from "./ECSEvents";
export { ECSImpl } from "./ECSImpl";
export { ECSSystem } from "./ECSSystem";
export type { ComponentType, SystemType } from "./types";
