import { GameManager } from "@/game/services/GameManager";
import { COSTUME_STAGE } from "@/game/services/gameData";
import { vq } from "@/vq/scripts/vq";
import { showNotice } from "../dialogs/showNotice";

const FIRST_CITY = 1;

/** Tells players of the costumes, and of the stage that opens them. */
export function showCostumeNews(): void {
  showNotice("时装系统正式上线，\n请再次通关第1章第3关来解锁", {
    confirnTip: "跳转关卡",
    confirmFunc: () => {
      const { event, ui } = vq;
      GameManager.customManager.curCustomLevel = FIRST_CITY;
      ui.openUI(ui.views.selectLevel, () => event.trigger(event.events.SelectLevel, COSTUME_STAGE));
    },
  });
}
