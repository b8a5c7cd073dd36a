import { Label, register, ScrollView } from "@/engine";
import { GameManager } from "@/game/services/GameManager";
import { Component } from "@/vq/scripts/Component";
import { fillList } from "@/vq/scripts/fillList";
import { joined } from "@/vq/scripts/helpers/texts";
import { LanguageManager } from "@/vq/scripts/LanguageManager";
import { vq } from "@/vq/scripts/vq";
import { SkillDes } from "./SkillDes";

const HEADING = 136;

/** The skills of the chosen head skin. */
export class SkinSkillDes extends Component {
  static {
    register(SkinSkillDes, "SkinSkillDes");
  }

  protected override onAwake(): void {
    const { event } = vq;
    const { events } = event;
    for (const name of [events.modelClothShopInfo, events.RefreshBuySkin, events.RefreshSkinPropInfo])
      event.add(name, this, this.showSkillInfo);
    event.add(events.SwitchModelShopSign, this, () => this.showSkillInfo(0));
  }

  protected override onStart(): void {
    this.write("");
  }

  /** A heading over the skills, or a word in the middle instead of them. */
  private write(text: string, y = HEADING): void {
    const label = this.node.get("skinSkillBgFrame/lbl_lv");
    label.need(Label).string = text;
    label.y = y;
  }

  showSkillInfo(id: number): void {
    const { propManager, skinManager, resManager } = GameManager;
    this.write("");
    if (!propManager.getPropCfgById(id)) return;
    const row = skinManager.getHeadSkinConf()?.get(id);
    const { level } = skinManager.getHeadSkinData(id);
    const text = (key: string) => LanguageManager.instance.getText(key);
    if (!row) this.write("技能正在开发中\n敬请期待。", 0);
    else this.write(joined(text("当前等级:"), level > 0 ? String(level) : text("未拥有")));
    const scroll = this.node.get("skinSkillBgFrame/skillDesScrollView");
    const pool = resManager.uiPool.getPool("skillDes")!;
    fillList(scroll.get("view/content"), pool, row?.skillList ?? [], (node, skill) =>
      node.need(SkillDes).init(id, skill),
    );
    scroll.need(ScrollView).scrollToTop();
  }
}
