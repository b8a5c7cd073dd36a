import { Label, register, Sprite } from "@/engine";
import { kit, type Rarity } from "@/ui";
import { Component } from "@/vq/scripts/Component";
import type { NoticeIcon } from "@/vq/scripts/remoteRecords";
import { vq } from "@/vq/scripts/vq";

const looks: Rarity[] = ["epic", "legend", "rare"];

/** A small picture of an announcement; hosts that can show it as large as the screen do so at a tap. */
export class NoticeIconCell extends Component {
  static {
    register(NoticeIconCell, "NoticeIconCell");
  }
  private address = "";

  protected override onAwake(): void {
    // Elsewhere nothing follows, so nothing sounds either.
    this.onClick(this.node, () => vq.adMgr.previewImage([this.address]), this, false);
  }

  init({ icon, posX, posY, desc }: NoticeIcon, index: number): void {
    const { node } = this;
    this.address = icon;
    node.setPosition(Number(posX) || 0, Number(posY) || 0);
    node.get("bg").need(Sprite).picture = kit(`card-${looks[index % looks.length]}`);
    node.get("lbl_desc").need(Label).string = desc ?? "";
    node.get("icon").need(Sprite).picture = "";
    this.LoadRemoteImg(node.get("icon"), icon);
  }
}
