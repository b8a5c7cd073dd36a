import { node, part, type SceneNode } from "@/engine";
import { picture } from "@/ui";
import { BtnLight } from "./BtnLight";

/** Belongs into a button that is to draw the eye; most hosts do without. */
export const buttonLight = (): SceneNode =>
  node("light", {}, [part(BtnLight)], [picture("btn_light", "glow", { y: 4, scale: 0.5, active: false })]);
