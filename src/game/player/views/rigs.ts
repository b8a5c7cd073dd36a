/*
 * Builds the skeleton paths of heads, claws and pets. The single functions serve one rig each, and
 * octopusRigs combines them into a list of what the player has equipped, so both give the same
 * path for the same thing.
 */
import { GameManager } from "@/game/services/GameManager";
import type { ClawRow, PetRow } from "@/game/services/rows/heroRows";
import { wornClawSkin } from "./wornClawSkin";

export const PLAIN_HEAD = "octohead";

/** Name of a head, -1 for the plain one. */
export const headName = (skin: number): string =>
  (skin !== -1 && GameManager.propManager.getPropCfgById(skin)?.res) || PLAIN_HEAD;

export const headRig = (name: string): string => `skeleton/${name}/${name}`;

/**
 * The asset of a worn skin goes before the row's own.
 */
export function clawRig(conf: ClawRow): string {
  const name = wornClawSkin(conf.id) || conf.res;
  return `skeleton/claw/${name}/${name}`;
}

export const petRig = ({ res }: PetRow): string => `skeleton/pet/${res}/${res}`;

/** Everything that the player's octopus brings into its next battle. */
export function octopusRigs(): string[] {
  const { dataManager, userManager, skinManager } = GameManager;
  // An id without a row gives undefined here and is filtered out below, for claws and pets alike.
  const claws = userManager.UserData.clawsID.map((id) => dataManager.getConf("claws").get(id));
  const pets = userManager.UserLevel.curEquipPet.map((id) => dataManager.getConf("pet").get(id));
  const rigs = [
    headRig(headName(skinManager.getCurWearHeadSkin())),
    ...claws.filter((row) => row !== undefined).map(clawRig),
    ...pets.filter((row) => row !== undefined).map(petRig),
  ];
  // Equal claws share one path, so three of a kind are listed once.
  return [...new Set(rigs)];
}
