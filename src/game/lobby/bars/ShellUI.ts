/*
 * Feeds a bar with UserData.shell: onAwake gives the inherited watch the label's name, the event
 * and addShell, which hands the freeShell view to openSource.
 */
import { register } from "@/engine";
import { GameManager } from "@/game/services/GameManager";
import { PROPTYPE } from "@/game/services/gameData";
import { vq } from "@/vq/scripts/vq";
import { CurrencyBar } from "./CurrencyBar";

export class ShellUI extends CurrencyBar {
  static {
    register(ShellUI, "ShellUI");
  }
  readonly kind = PROPTYPE.SHELL;

  protected get value(): number {
    return GameManager.userManager.UserData.shell;
  }

  protected override onAwake(): void {
    this.watch("lbl_shell", "UPDATE_SHELL", this.addShell);
  }

  addShell(): void {
    this.openSource(vq.ui.views.freeShell);
  }
}
