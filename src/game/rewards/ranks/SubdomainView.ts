import { register } from "@/engine";
import { UIView } from "@/vq/scripts/UIView";
import { vq } from "@/vq/scripts/vq";

/** Room for the friends' ranking, which the host draws. */
export class SubdomainView extends UIView {
  static {
    register(SubdomainView, "SubdomainView");
  }

  protected override onInit(): void {
    this.onClick(this.view.get("btn_close"), () => this.CloseView());
  }

  protected override onShow(): void {
    vq.adMgr.showFriendRank();
  }
}
