import { engine, Label, type SceneNode } from "@/engine";
import { GameManager } from "@/game/services/GameManager";
import { format } from "@/vq/scripts/helpers/format";
import { LanguageManager } from "@/vq/scripts/LanguageManager";
import { vq } from "@/vq/scripts/vq";

/** Ends of the lottery events, for as long as the operators have named none. */
export const lotteries = [
  {
    manager: "dragonBoatMgr",
    conf: "DragonBoatData",
    button: "btn_dragonboat",
    dot: "dragonRedPoint",
    time: "dragonActivityTime",
    end: "2021/06/17,00:00:00",
  },
  {
    manager: "capsuleToysMgr",
    conf: "CapsuleToysData",
    button: "btn_capsuleToys",
    dot: "capsuleToysRedPoint",
    time: "capsuleToysActTime",
    end: "2021/07/02,00:00:00",
  },
] as const;

/** Shows a lottery's button while the event runs, with its prizes and the days that are left. */
export function showLottery(
  node: SceneNode,
  { manager, conf, dot, time, end }: (typeof lotteries)[number],
): void {
  const lottery = GameManager.activityMgr[manager];
  node.active = lottery.activitySwitch;
  if (node.active) node.get(dot).active = lottery.resideData.totalRewards.length > 0;
  const last = vq.parseDate(vq.common[conf].activityTime?.[1] ?? end);
  const days = vq.MathDirDay(engine.now(), last);
  node.get(time).need(Label).string = format(LanguageManager.instance.getText("剩余%s天"), days);
}
