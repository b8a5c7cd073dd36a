/*
 * Shows a waiting text and an empty head until updateInfo brings a player's name and the address
 * of the picture, which is loaded remotely. The card handles one player at a time.
 */
import { Label, register, Sprite } from "@/engine";
import { Component } from "@/vq/scripts/Component";

/** The card of a player who joins a battle. */
export class PVEPlayerInfo extends Component {
  static {
    register(PVEPlayerInfo, "PVEPlayerInfo");
  }

  protected override onAwake(): void {
    this.node.get("lbl_name").need(Label).string = "等待玩家进入...";
  }

  protected override onStart(): void {
    this.node.get("img_head").need(Sprite).picture = "";
  }

  updateInfo(address: string, name: string): void {
    this.node.get("lbl_name").need(Label).string = name;
    this.LoadRemoteImg(this.node.get("img_head"), address);
  }
}
