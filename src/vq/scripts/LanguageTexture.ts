import { engine, register, Sprite } from "@/engine";
import { Component } from "./Component";
import { LanguageManager } from "./LanguageManager";
import { vq } from "./vq";

/** Shows the current language's version of its sprite's picture, where there is one. */
export class LanguageTexture extends Component {
  static {
    register(LanguageTexture, "LanguageTexture");
  }
  /** The layout's picture, shown in languages without one of their own; empty where code sets the picture. */
  private frame = "";

  protected override onAwake(): void {
    this.frame = this.getComponent(Sprite)?.picture ?? "";
    engine.events.on("vqChangeLanguage", this.vqChangeLanguage, this);
    this.vqChangeLanguage();
  }

  setSpriteFrame(picture: string): void {
    this.frame = picture;
    this.vqChangeLanguage();
  }

  vqChangeLanguage(): void {
    const sprite = this.isValid && this.node.activeInHierarchy && this.getComponent(Sprite);
    const before = sprite ? sprite.picture : "";
    const frame = this.frame || before;
    if (!sprite || !frame) return;
    const { bundleName } = LanguageManager.instance;
    const path = LanguageManager.instance.texturePath(frame);
    if (!engine.assets.hasBundle(bundleName)) {
      vq.log("==>>>>>获取不到包", path, bundleName);
      return;
    }
    engine.assets.load(bundleName, path, "picture", (error, picture) => {
      // Another picture may have been set since.
      if (!sprite.isValid || sprite.picture !== before) return;
      if (error) vq.log("==出错", error);
      sprite.picture = picture?.key ?? frame;
    });
  }

  protected override onClose(): void {
    engine.events.offTarget(this);
  }
}
