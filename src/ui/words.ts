import { part, type SceneNode } from "@/engine";
import { LanguageTexture } from "@/vq/scripts/LanguageTexture";
import { type PictureOptions, picture } from "./picture";

/** Drawn words: a picture of which each language has its own. */
export const words = (name: string, key: string, fields: PictureOptions = {}): SceneNode =>
  picture(name, key, { ...fields, parts: [part(LanguageTexture)] });
