import { Label, register, tween } from "@/engine";
import { Component } from "./Component";
import { NodePool } from "./NodePool";

/** Short messages that rise and fade. */
export class ToastUI extends Component {
  static {
    register(ToastUI, "ToastUI");
  }
  private pool!: NodePool;

  protected override onAwake(): void {
    this.pool = new NodePool(this.node.get("item"));
  }

  showToast(text: string): void {
    const item = this.pool.get();
    const message = item.get("msg").need(Label);
    message.string = text;
    const { width } = message.node;
    item.get("bg").width = width > 450 ? width + 50 : 500;
    this.node.get("list").addChild(item);
    item.stopActions();
    item.setPosition(0, 0);
    item.opacity = 255;
    tween(item)
      .to(1, { y: 100 }, "sineInOut")
      .to(0.5, { opacity: 0 })
      .call(() => {
        message.string = "";
        this.pool.put(item);
      })
      .start();
  }
}
