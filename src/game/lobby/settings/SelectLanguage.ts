/*
 * Offers three language toggles and a confirm button. A touched toggle changes the language at
 * once, but only confirm saves it, resumes the game and calls the opener's callback, if one was
 * given.
 */
import { register, Toggle } from "@/engine";
import { LanguageManager } from "@/vq/scripts/LanguageManager";
import { LanguageType } from "@/vq/scripts/LanguageType";
import { UIView } from "@/vq/scripts/UIView";
import { vq } from "@/vq/scripts/vq";

/**
 * The keys are the names of the toggle nodes in the layout, so a node renamed there must be
 * renamed here.
 */
const TOGGLES = {
  toggle_cn: LanguageType.chinese,
  toggle_port: LanguageType.portuguese,
  toggle_en: LanguageType.english,
};

/** Lets the player choose a language before anything else. */
export class SelectLanguage extends UIView {
  static {
    register(SelectLanguage, "SelectLanguage");
  }
  private language = "";

  protected override onInit(): void {
    for (const [name, language] of Object.entries(TOGGLES)) {
      this.onClick(this.view.get(`bgFrame/btn_toggle/${name}`), () => this.choose(language));
    }
    this.onClick(this.view.get("bgFrame/btn_confirm"), this.confirm);
  }

  protected override onShow(): void {
    this.language = vq.localInfo.language;
    for (const [name, language] of Object.entries(TOGGLES)) {
      this.view.get(`bgFrame/btn_toggle/${name}`).need(Toggle).isChecked = language === this.language;
    }
  }

  private choose(language: string): void {
    this.language = language;
    vq.localInfo.language = language;
    LanguageManager.instance.setLanguage(language);
  }

  private confirm(): void {
    // Without a touch on a toggle, this still hands the language from onShow to LanguageManager.
    this.choose(this.language);
    vq.saveLocalInfo();
    const [done] = this._data;
    vq.event.trigger(vq.event.events.Game_Resume);
    done?.();
    this.CloseView();
  }
}
