/*
 * Fills one skill card from the player's level of a head skin. init picks the skill's entries for
 * that level, writeName fits the lock notice beside or under the name, and highlight colours the
 * description. The card's height is not settled here: showSkillCards updates the layout after
 * init.
 */
import { Label, RichText, register, type SceneNode, textMeasure } from "@/engine";
import { GameManager } from "@/game/services/GameManager";
import type { HeadSkinRow } from "@/game/services/rows/heroRows";
import { Component } from "@/vq/scripts/Component";
import { format } from "@/vq/scripts/helpers/format";
import { joined } from "@/vq/scripts/helpers/texts";
import { LanguageManager } from "@/vq/scripts/LanguageManager";

type Skill = HeadSkinRow["skillList"][number];

/** One skill of a head skin: what it does now, and in green what the next level adds. */
export class SkillDes extends Component {
  static {
    register(SkillDes, "SkillDes");
  }

  init(skinId: number, skill: Skill): void {
    const { skinManager } = GameManager;
    const { level } = skinManager.getHeadSkinData(skinId);
    const translate = (text: string) => LanguageManager.instance.getText(text);
    const lock = level < skill.unlock ? format(translate("(%s级解锁)"), skill.unlock) : "";
    const title = this.node.get("title");
    writeName(title.get("lbl_skillName"), translate(skill.skillName), lock);
    const [first] = skill.skills;
    // Below the first entry's level that entry is shown as a preview: level 0 with a first lv of 1
    // takes it. Otherwise only entries of exactly the current level count, and if there are none
    // the text stays empty.
    const steps = level < first.lv ? [first] : skill.skills.filter(({ lv }) => lv === (level || 1));
    const text = steps.map(({ des }) => `${translate(des)}\n`).join("");
    this.node.get("lbl_skillDes").need(RichText).string = highlight(text.trimEnd());
    const active = skinManager.headSkinHasActive(steps.at(-1)?.skillIds ?? []);
    const icon = title.get("skill_icon");
    // -1 means no active skill, so there is no picture to load.
    icon.active = active !== -1;
    if (icon.active) this.LoadImage(icon, `texture/gameUI/skillImg/${active}`);
  }
}

/** What is locked says so behind its name, or below if there is no room. */
function writeName(node: SceneNode, name: string, lock: string): void {
  const label = node.need(Label);
  const line = joined(name, lock);
  label.string = textMeasure.line(line, label) > node.width ? `${name}\n${lock}` : line;
}

function highlight(text: string): string {
  const news = /\(([^)]*)\)/.exec(text)?.[1];
  // The replacement is a function so that a "$" in the text is inserted literally.
  const shown = news ? text.replace(news, () => `<color=#1c8f3c>${news}</color>`) : text;
  return `<color=#4a6a8c>${shown}</color>`;
}
