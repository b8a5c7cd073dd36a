/*
 * Picks the file name that stands at the host's number in `platFormName`, loads that picture for
 * its node and passes a callback that reapplies the language.
 */
import { register } from "@/engine";
import { Component } from "@/vq/scripts/Component";
import { LanguageTexture } from "@/vq/scripts/LanguageTexture";
import { vq } from "@/vq/scripts/vq";

/** Gives its sprite the picture of the host, by the host's number. */
export class LoadImgByPlatform extends Component {
  static {
    register(LoadImgByPlatform, "LoadImgByPlatform");
  }

  platFormName: string[] = [];

  protected override onAwake(): void {
    const name = this.platFormName[vq.adMgr.platformType];
    // Hosts without an entry load nothing.
    if (!name) return;
    this.LoadImage(this.node, `texture/loading/${name}`, () =>
      this.getComponent(LanguageTexture)?.vqChangeLanguage(),
    );
  }
}
