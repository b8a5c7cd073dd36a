/*
 * Fills a scroll list with one label for each row of TipssConfig whose id lies in the subclass's
 * range. Each showing builds the list again and starts it at the top.
 */
import { Label } from "@/engine";
import { GameManager } from "@/game/services/GameManager";
import { UIView } from "@/vq/scripts/UIView";
import { VqScrollView } from "@/vq/scripts/VqScrollView";

const PATIENCE = 1;

/** A long text, paragraph by paragraph. */
export abstract class LegalText extends UIView {
  /** Its paragraphs in the table. */
  protected abstract readonly range: [first: number, last: number];

  protected override onInit(): void {
    this.onClick(this.view.get("btn_confirm"), () => this.CloseView());
  }

  protected override onShow(): void {
    this.updateInfo();
  }

  private updateInfo(): void {
    const rows = GameManager.dataManager.getConf("TipssConfig");
    const pool = GameManager.resManager.uiPool.getPool("lbl_label");
    // Table and label pool may come later than the view, so it tries again until both are there.
    if (!rows || !pool) {
      this.scheduleOnce(() => this.updateInfo(), PATIENCE);
      return;
    }
    const [first, last] = this.range;
    // Both ends count: [1, 5] takes five ids, if the table has them all.
    const texts = [...rows.values()].filter(({ id }) => id >= first && id <= last);
    const list = this.view.get("lblList").need(VqScrollView);
    list.clearAll();
    list.init(texts.length, -1, pool, (node, index) => {
      node.need(Label).string = texts[index]?.desc ?? "";
    });
    list.scrollToTop();
  }
}
