import { GameManager } from "@/game/services/GameManager";
import { UPLOAD_INDEX } from "@/game/services/records/UPLOAD_INDEX";
import type { PetRow } from "@/game/services/rows/heroRows";
import { format } from "@/vq/scripts/helpers/format";
import { joined } from "@/vq/scripts/helpers/texts";
import { LanguageManager } from "@/vq/scripts/LanguageManager";
import { vq } from "@/vq/scripts/vq";

const translate = (text: string) => LanguageManager.instance.getText(text);

/** A touched pet is equipped if it is owned (`fly` shows its way), else offered. */
export function selectPet(petId: number, fly: () => void): void {
  const { petManager, userManager } = GameManager;
  const changed = () => {
    userManager.saveUserInfo(UPLOAD_INDEX.UPLOAD_INDEX_USERLEVEL);
    vq.event.trigger(vq.event.events.refreshEquipPet);
  };
  const row = petManager.petConf.get(petId);
  if (petManager.petIsOwn(petId) < 0) {
    if (row) offer(row);
  } else if (petManager.petIsEquip(petId) < 0) {
    askToReplace(() => {
      userManager.switchPet(petId);
      fly();
      changed();
    });
  }
  changed();
}

/** Asks first if a pet that was paid for would be lost to the new one. */
export function askToReplace(replace: () => void): void {
  const lost = GameManager.petManager.petToLose;
  if (!lost) {
    replace();
    return;
  }
  vq.ui.UImodel.showModal({
    content: format(translate("更换后将失去%s"), translate(lost.name)),
    confirmText: "确定",
    showCancel: true,
    succeed: replace,
  });
}

function offer({ id, name, unlock }: PetRow): void {
  const { petManager } = GameManager;
  const { gold, shell, videoAd } = unlock;
  if (videoAd) {
    vq.ui.open(vq.ui.views.superPet, { petId: id });
    return;
  }
  // The first pet has no price: it comes back at no cost.
  if (!gold && !shell) {
    askToReplace(() => petManager.buyPet(id));
    return;
  }
  const price = joined(
    gold ? joined(String(gold), translate("金币")) : "",
    shell ? joined(String(shell), translate("贝壳")) : "",
  );
  const question = format(translate("是否消耗%s购买%s"), price, translate(name));
  const lost = petManager.petToLose;
  vq.ui.UImodel.showModal({
    content: lost ? `${question}\n${format(translate("购买后将失去%s"), translate(lost.name))}` : question,
    confirmText: "确定",
    showCancel: true,
    succeed: () => petManager.buyPet(id),
  });
}
