import { Align, type SceneNode } from "@/engine";
import type { PlayerInfo } from "@/game/battle/records";
import { GameManager } from "@/game/services/GameManager";
import type { BaseUI } from "@/vq/scripts/BaseUI";
import { vq } from "@/vq/scripts/vq";
import { SkillButton } from "./SkillButton";

/** Where the pet buttons stand on some hosts; elsewhere one stands above the other. */
const LOW_PLACES = [
  { left: 74, bottom: 242 },
  { left: 256, bottom: 152 },
];

/** The buttons of pets and head-skin skills: which there are, and with which pictures. */
export class SkillButtons {
  readonly pets: SkillButton[];
  readonly skins: SkillButton[];

  constructor(private readonly hud: BaseUI) {
    const at = (name: string): SceneNode => hud.node.get(name);
    this.pets = [1, 2].map(
      (n) =>
        new SkillButton(at(`btn_skill_${n}`), {
          picture: `petImg${n}`,
          fill: `skillPro_${n}`,
          seconds: `skillTime_${n}`,
          glow: `skill_light${n}`,
          video: `video_sp_${n}`,
        }),
    );
    this.skins = [1, 2, 3].map(
      (n) =>
        new SkillButton(at(`btn_skinSkill_${n}`), {
          picture: `skinSkillImg${n}`,
          fill: `skinSkillPro_${n}`,
          seconds: `skinSkillTime_${n}`,
        }),
    );
  }

  /** Only active skills have a button; passive ones work by themselves. */
  showSkins({ curWearHeadSkin }: PlayerInfo): void {
    const { skinManager } = GameManager;
    const groups = skinManager.getHeadSkinIdArr(curWearHeadSkin) ?? [];
    this.skins.forEach((button, i) => {
      const skill = groups[i]?.skillIds.length ? skinManager.headSkinHasActive(groups[i].skillIds) : -1;
      button.node.active = skill !== -1;
      if (skill !== -1) this.hud.LoadImage(button.picture, `texture/gameUI/skillImg/${skill}`);
    });
  }

  showPets(): void {
    const { isOppo, isVivo } = vq.adMgr;
    this.pets.forEach((button, slot) => {
      if (isOppo || isVivo) Object.assign(button.node.need(Align), LOW_PLACES[slot]).update();
      const petId = GameManager.petManager.curGameEquipPet[slot];
      if (petId) this.showPet(button, petId);
      else button.node.active = false;
    });
  }

  /** A lent pet takes the first empty place. */
  showLentPet(petId: number): void {
    const { curEquipPet } = GameManager.userManager.UserLevel;
    // The list may be shorter than the places.
    const slot = [0, 1].findIndex((place) => !curEquipPet[place]);
    if (petId) this.showPet(this.pets[Math.max(0, slot)], petId);
  }

  private showPet(button: SkillButton, petId: number): void {
    button.show(needsVideo(petId));
    this.hud.LoadImage(button.picture, `texture/pet/${petId}`);
  }
}

/** Only some hosts ask for a video before a lent pet helps. */
function needsVideo(petId: number): boolean {
  const { temporaryPet, isUseTempAd } = GameManager.variableManager;
  return (vq.adMgr.isQQ || vq.adMgr.isWX) && !isUseTempAd && temporaryPet?.id === petId;
}
