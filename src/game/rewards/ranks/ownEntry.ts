import { engine } from "@/engine";
import { GameManager } from "@/game/services/GameManager";
import { vq } from "@/vq/scripts/vq";
import type { RankEntry, RankScore } from "./rankEntry";

const NOWHERE = 999;

/** Stands in for the player where the service tells nothing of him. */
export function ownEntry(score: Omit<RankScore, "clawsID">): RankEntry {
  const { UserID, OpenID, userInfo } = vq.vorrelSDK;
  return {
    id: NOWHERE,
    level: NOWHERE,
    rankIndex: NOWHERE,
    nickName: userInfo.nickName,
    avatarUrl: userInfo.avatarUrl,
    openid: OpenID,
    userID: UserID,
    timestame: engine.now(),
    data: { clawsID: GameManager.userManager.UserData.clawsID.join(","), ...score },
  };
}

/** The stage won last, told from the one that comes next. */
export function lastStage(): Omit<RankScore, "clawsID"> {
  const { customManager, userManager } = GameManager;
  const { customs } = customManager;
  const [chapter, next] = userManager.UserLevel.curSectionData;
  const won = (curCustomLevel: number, curLittleLevel: number) => ({
    curCustomLevel,
    curLittleLevel,
    passTime: userManager.maxLevelPassTime,
  });
  if (next <= 0) return chapter > 1 ? won(chapter - 1, customs[chapter - 2]!.levels.length - 1) : won(1, 0);
  // After the very last stage there is no next one.
  const isEnd = chapter === customs.length && next === customs[chapter - 1]!.levels.length - 1;
  return won(chapter, isEnd && userManager.passMaxLv === next ? next : next - 1);
}
