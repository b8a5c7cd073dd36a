import { Label, register, ScrollView } from "@/engine";
import { GameManager } from "@/game/services/GameManager";
import { Component } from "@/vq/scripts/Component";
import { joined } from "@/vq/scripts/helpers/texts";
import { LanguageManager } from "@/vq/scripts/LanguageManager";
import { vq } from "@/vq/scripts/vq";
import { showSkillCards } from "./skillCards";

/** From the frame's upper edge to the first card, and from the last one to the lower edge. */
const HEAD = 50;
const FOOT = 12;
/** The cards' room grows with their texts. */
const ROOM = { least: 264, most: 360 };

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

  private write(text: string): void {
    this.node.get("skinSkillBgFrame/lbl_lv").need(Label).string = text;
  }

  /** Makes the frame as high as its cards, with the heading over them or a word in the middle instead. */
  private fit(hasCards: boolean): void {
    const frame = this.node.get("skinSkillBgFrame");
    const scroll = frame.get("skillDesScrollView");
    const window = scroll.get("view");
    const room = Math.max(ROOM.least, Math.min(ROOM.most, window.get("content").height));
    scroll.height = window.height = room;
    scroll.y = FOOT + room / 2;
    frame.height = FOOT + room + HEAD;
    frame.get("lbl_lv").y = hasCards ? frame.height - HEAD / 2 - 2 : frame.height / 2;
    scroll.need(ScrollView).scrollToTop();
  }

  showSkillInfo(id: number): void {
    const { propManager, skinManager } = GameManager;
    this.write("");
    if (!propManager.getPropCfgById(id)) return;
    const row = skinManager.getHeadSkinConf().get(id);
    const { level } = skinManager.getHeadSkinData(id);
    const text = (key: string) => LanguageManager.instance.getText(key);
    if (!row) this.write("技能正在开发中\n敬请期待。");
    else this.write(joined(text("当前等级:"), level > 0 ? String(level) : text("未拥有")));
    showSkillCards(this.node.get("skinSkillBgFrame/skillDesScrollView/view/content"), id);
    this.fit(row !== undefined);
  }
}
