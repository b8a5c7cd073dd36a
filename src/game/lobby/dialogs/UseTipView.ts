/*
 * Builds the dialog's body from pooled nodes: those of the last showing go back to their pools,
 * each row takes a new one, and centreRows arranges them.
 */
import { Label, register } from "@/engine";
import { GameManager } from "@/game/services/GameManager";
import { centreRows } from "./centreRows";
import { type TipRow, TipRowType } from "./TipContent";
import { TipDialog } from "./TipDialog";

/** The common dialog whose body mixes texts and pictures. */
export class UseTipView extends TipDialog {
  static {
    register(UseTipView, "UseTipView");
  }

  protected override showBody(rows: TipRow[]): void {
    const { uiPool } = GameManager.resManager;
    const texts = uiPool.getPool("lbl_tipContent")!;
    const pictures = uiPool.getPool("icon_tipContent")!;
    const box = this.panel.get("box");
    // Loops over a copy because the nodes leave the box meanwhile. Having a Label tells texts from
    // pictures.
    for (const node of box.children.slice()) (node.getComponent(Label) ? texts : pictures).put(node);
    for (const { type, content } of rows) {
      const pool = { [TipRowType.TEXT]: texts, [TipRowType.PICTURE]: pictures }[type];
      // A row of unknown type is skipped.
      if (!pool) continue;
      const node = pool.get();
      box.addChild(node);
      if (type === TipRowType.TEXT) node.need(Label).string = content;
      else this.LoadImage(node, content);
    }
    centreRows(box);
  }
}
