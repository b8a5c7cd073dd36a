/*
 * Picks a texture path by the row's type: pets get one built from their id, `WANNENG_FRAGMENT` a
 * fixed one, skin fragments that of `debrisImgPath`, and the rest that of `propImgPath`.
 */
import { GameManager } from "@/game/services/GameManager";
import { PROPTYPE } from "@/game/services/gameData";
import type { PropRow } from "@/game/services/rows/shopRows";

/** The picture under which an item lies in a chest. */
export function itemPicture({ id, type }: PropRow): string {
  const { propManager } = GameManager;
  switch (type) {
    case PROPTYPE.PET:
      return `texture/pet/${id}`;
    case PROPTYPE.WANNENG_FRAGMENT:
      return "texture/shopProp/wanneng_fragment";
    case PROPTYPE.HEAD_SKIN_FRAGMENT:
    case PROPTYPE.CLAW_SKIN_FRAGMENT:
      return propManager.debrisImgPath(id);
    default:
      return propManager.propImgPath(id);
  }
}
