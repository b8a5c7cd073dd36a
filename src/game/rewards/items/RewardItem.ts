import { Label, register, Sprite } from "@/engine";
import { GameManager } from "@/game/services/GameManager";
import { PROPTYPE } from "@/game/services/gameData";
import { kit, type Rarity } from "@/ui";
import { Component } from "@/vq/scripts/Component";
import { joined } from "@/vq/scripts/helpers/texts";
import { LanguageManager } from "@/vq/scripts/LanguageManager";
import type { RewardEntry } from "./rewards";

const rarities: Partial<Record<PROPTYPE, Rarity>> = {
  [PROPTYPE.GOLD]: "legend",
  [PROPTYPE.PET]: "legend",
  [PROPTYPE.HEAD_SKIN]: "legend",
  [PROPTYPE.CLAWS]: "epic",
  [PROPTYPE.CLAW_SKIN]: "epic",
  [PROPTYPE.WANNENG_FRAGMENT]: "epic",
  [PROPTYPE.SHELL]: "rare",
};

/** The cell for one reward in a list. */
export class RewardItem extends Component {
  static {
    register(RewardItem, "RewardItem");
  }

  init(entry: RewardEntry | null | undefined): void {
    if (!entry) return;
    const { icon, label } = look(entry);
    this.node.get("bg").need(Sprite).picture = kit(`card-${rarities[entry.type] ?? "common"}`);
    this.node.get("num").need(Label).string = label;
    this.LoadImage(this.node.get("icon"), icon);
  }
}

function look({ type, id, count, lv = 1 }: RewardEntry): { icon: string; label: string } {
  const { propManager, shopManager, petManager } = GameManager;
  const translated = (text: string) => LanguageManager.instance.getText(text);
  const row = propManager.getPropCfgById(id);
  const started = { icon: propManager.propImgPath(id), label: `x${count}` };
  const name = row?.name ?? started.label;
  const levelled = (text: string) => (lv > 1 ? joined(translated(text), `Lv${lv}`) : text);
  switch (type) {
    case PROPTYPE.CLAWS: {
      const claw = shopManager.clawConf.get(id);
      if (!claw) return started;
      const label = count > 1 ? joined(translated(claw.name), `x${count}`) : claw.name;
      return { icon: claw.res ? `texture/shopProp/award_${claw.res}` : started.icon, label };
    }
    case PROPTYPE.PET: {
      const pet = petManager.getPetCfg(id);
      return pet ? { icon: `texture/pet/${id}`, label: levelled(pet.name) } : started;
    }
    case PROPTYPE.CLAW_SKIN:
      return { ...started, label: name };
    case PROPTYPE.HEAD_SKIN:
      return { ...started, label: levelled(name) };
    case PROPTYPE.CLAW_SKIN_FRAGMENT:
    case PROPTYPE.HEAD_SKIN_FRAGMENT:
      return { icon: propManager.debrisImgPath(id), label: name };
    case PROPTYPE.WANNENG_FRAGMENT:
      return { ...started, label: joined(translated(name), `x${count}`) };
    default:
      return started;
  }
}
