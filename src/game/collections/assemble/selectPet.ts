/*
 * Answers a touch on a pet by equipping an owned one, or by offering one that is not owned through
 * a video view, for nothing, or for gold and shells after a question. The user level is then saved
 * and the refresh event sent on each path, even if the pet was equipped already.
 */
import { GameManager } from "@/game/services/GameManager";
import { UPLOAD_INDEX } from "@/game/services/records/UPLOAD_INDEX";
import type { PetRow } from "@/game/services/rows/heroRows";
import { format } from "@/vq/scripts/helpers/format";
import { joined } from "@/vq/scripts/helpers/texts";
import { LanguageManager } from "@/vq/scripts/LanguageManager";
import { vq } from "@/vq/scripts/vq";

/** A touched pet is equipped if it is owned (`fly` shows its way), else offered. */
export function selectPet(petId: number, fly: () => void): void {
  const { petManager, userManager } = GameManager;
  const row = petManager.petConf.get(petId);
  if (petManager.petIsOwn(petId) < 0) {
    if (row) offer(row);
  } else if (petManager.petIsEquip(petId) < 0) {
    // Equipping comes before the flight, so the callback finds the choice already made.
    petManager.equip(petId);
    fly();
  }
  // Reached as soon as offer returns; it does not wait for the player's answer to an open
  // question.
  userManager.saveUserInfo(UPLOAD_INDEX.UPLOAD_INDEX_USERLEVEL);
  vq.event.trigger(vq.event.events.refreshEquipPet);
}

function offer({ id, name, unlock }: PetRow): void {
  const { petManager } = GameManager;
  const { gold, shell, videoAd } = unlock;
  // Checked before the prices, so a pet that has both is offered only through the superPet view.
  if (videoAd) {
    vq.ui.open(vq.ui.views.superPet, { petId: id });
    return;
  }
  // The first pet has no price: it comes back at no cost.
  if (!gold && !shell) {
    petManager.buyPet(id);
    return;
  }
  const translate = (text: string) => LanguageManager.instance.getText(text);
  const price = joined(
    gold ? joined(String(gold), translate("金币")) : "",
    shell ? joined(String(shell), translate("贝壳")) : "",
  );
  vq.ui.UImodel.showModal({
    content: format(translate("是否消耗%s购买%s"), price, translate(name)),
    confirmText: "确定",
    showCancel: true,
    succeed: () => petManager.buyPet(id),
  });
}
