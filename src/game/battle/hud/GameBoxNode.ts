/*
 * Shows a found chest flying from its place on the map to its slot in the row. AddGameBox brings
 * the position, the chest's id and the count, which is written on the slot when the chest lands.
 * The node must also carry UIControl, which turns map points into HUD points.
 */
import { Label, type Point, register, type SceneNode, Sprite } from "@/engine";
import { GameManager } from "@/game/services/GameManager";
import { Component } from "@/vq/scripts/Component";
import { vq } from "@/vq/scripts/vq";
import { flyIn } from "./flyIn";
import { UIControl } from "./UIControl";

/** The row of chests found in this battle. */
export class GameBoxNode extends Component {
  static {
    register(GameBoxNode, "GameBoxNode");
  }
  private boxList!: SceneNode;
  private boxAni!: SceneNode;

  protected override onAwake(): void {
    this.boxList = this.node.get("boxList");
    this.boxAni = this.node.get("boxAni");
    vq.event.add(vq.event.events.AddGameBox, this, this.addBox);
  }

  protected override onStart(): void {
    for (const slot of this.boxList.children) slot.active = false;
    this.boxAni.active = false;
  }

  private addBox(position: Point, boxId: number, count: number): void {
    const slot = this.boxList.children[GameManager.propManager.getBoxIndex(boxId)];
    // A chest without a slot in the row is passed over.
    if (!slot) return;
    // A slot shown for the first time stays transparent until its chest has landed.
    if (!slot.active) slot.opacity = 0;
    slot.active = true;
    const { boxAni } = this;
    const picture = slot.get("img").need(Sprite).node;
    const start = this.node.need(UIControl).getMapPosToUI(position);
    boxAni.stopActions();
    boxAni.setPosition(start.x, start.y);
    boxAni.active = true;
    for (const node of [boxAni, picture]) this.LoadImage(node, GameManager.propManager.propImgPath(boxId));
    flyIn(boxAni, this.node.toLocal(picture.worldPosition), () => {
      boxAni.active = false;
      slot.opacity = 255;
      slot.get("lbl").need(Label).string = count;
    });
  }
}
