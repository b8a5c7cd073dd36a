import { part, type SceneNode } from "@/engine";
import { picture } from "@/ui";
import { BtnRecWelfare } from "./BtnRecWelfare";
import { sideButton } from "./lobbyButtons";

/** Leads to the host's game club, on the host that has one. */
export const gameClubButton = (fields: { x?: number; y?: number } = {}): SceneNode =>
  sideButton(
    "btn_recWelfare",
    "res/texture/icon/gameClub",
    "福利社",
    { ...fields, dot: "redPoint", dotIn: "button", parts: [part(BtnRecWelfare)] },
    [picture("lightNode", "glow", { scale: 0.4, zIndex: -1 })],
  );
