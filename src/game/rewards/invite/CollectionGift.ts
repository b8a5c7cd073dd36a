/*
 * A plain dialog that its own button or closeBeside can close, both by way of CloseView, and that
 * sends a showView_ event whenever it is shown.
 */
import { register } from "@/engine";
import { closeBeside } from "@/game/lobby/dialogs/closeBeside";
import { UIView } from "@/vq/scripts/UIView";
import { vq } from "@/vq/scripts/vq";

/** Tells how to keep the game among the host's favourites. */
export class CollectionGift extends UIView {
  static {
    register(CollectionGift, "CollectionGift");
  }

  protected override onInit(): void {
    this.onClick(this.view.get("panel/btn_close"), () => this.CloseView());
    closeBeside(this, () => this.CloseView(), "back");
  }

  protected override onShow(): void {
    vq.adMgr.dotSendEvent("showView_", { mygameView: "1" });
  }
}
