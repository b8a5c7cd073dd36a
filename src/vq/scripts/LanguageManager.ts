import { engine, perGame, TextDrawable } from "@/engine";
import { LanguageType } from "./LanguageType";
import { vq } from "./vq";

type Row = Record<LanguageType, string>;

/** Chinese texts are the keys of one table; every text that a label is given is looked up there. */
export class LanguageManager {
  private static create = perGame(() => new LanguageManager());
  static get instance(): LanguageManager {
    return LanguageManager.create();
  }

  readonly bundleName = "languages";
  readonly languageList = Object.values(LanguageType);
  language: LanguageType = LanguageType.chinese;
  LanguagesConfig: Map<string, Row> | null = null;

  private constructor() {
    TextDrawable.translate = (text) => this.getText(text);
  }

  /** Loads the table and shows everything in the current language. Without a table all texts stay Chinese. */
  async init(done?: () => void): Promise<void> {
    await this.loadBundle();
    if (!(await this.loadTextConfig("LanguagesConfig"))) return;
    this.setLanguage(this.language);
    done?.();
  }

  loadBundle(): Promise<void> {
    return new Promise((resolve) => engine.assets.loadBundle(this.bundleName, () => resolve()));
  }

  loadTextConfig(name: "LanguagesConfig"): Promise<boolean> {
    return new Promise((resolve) => {
      engine.assets.load(this.bundleName, `config/${name}`, "json", (error, asset) => {
        if (error || !asset) vq.log("多语言配置加载失败", name);
        else this[name] = new Map((asset.data as Row[]).map((row) => [row.Chinese, row]));
        resolve(!error);
      });
    });
  }

  /** Answers false for a language that the game does not have. */
  setLanguage(language: string): boolean {
    const known = this.languageList.find((one) => one === language);
    if (!known) return false;
    this.language = known;
    TextDrawable.retranslate();
    engine.events.emit("vqChangeLanguage");
    return true;
  }

  /** The text in the current language, or the text itself when the table does not have it. */
  getText(key: string): string {
    return this.LanguagesConfig?.get(key)?.[this.language] || key;
  }

  /** Where the current language's version of a picture lies, in this manager's bundle. */
  texturePath(path: string): string {
    return `texture/${this.language}/${path.slice(path.lastIndexOf("/") + 1)}`;
  }
}
