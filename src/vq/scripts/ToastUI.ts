import { engine, Label, register, type SceneNode, tween } from "@/engine";
import { Component } from "./Component";
import { NodePool } from "./NodePool";

/** From one message to the next. */
const ROW = 68;
/** How far below its place a message appears. */
const RISE = 40;
/** So far from a pressed button, aside or up, a message doesn't cover it. */
const ASIDE = 380;
const CLEAR = 100;
/** How quickly messages move up; a higher number is quicker. */
const HASTE = 12;

/** Short messages. A new one appears at the bottom and pushes those before it up. */
export class ToastUI extends Component {
  static {
    register(ToastUI, "ToastUI");
  }
  private pool!: NodePool;
  private list!: SceneNode;
  private place = 0;
  /** Keeps the pressed button in sight. */
  private wanted = 0;
  /** Something to be read: messages rise above it. */
  speech: SceneNode | null = null;

  protected override onAwake(): void {
    this.place = this.wanted = this.node.y;
    this.pool = new NodePool(this.node.get("item"));
    this.list = this.node.get("list");
  }

  showToast(text: string): void {
    this.keepClear();
    const item = this.pool.get();
    const message = item.get("msg").need(Label);
    message.string = text;
    const { width } = message.node;
    item.get("bg").width = width > 450 ? width + 50 : 500;
    this.list.addChild(item);
    item.stopActions();
    item.setPosition(0, -RISE);
    item.opacity = 0;
    tween(item)
      .to(0.15, { opacity: 255 })
      .delay(0.85)
      .to(0.5, { opacity: 0 })
      .call(() => {
        message.string = "";
        this.pool.put(item);
      })
      .start();
  }

  /** Most messages answer a button, which the player wants to see again. */
  private keepClear(): void {
    const pressed = engine.input.lastStart;
    const { x, y } = pressed ? this.node.parent!.toLocal(pressed) : { x: ASIDE, y: 0 };
    const isNear = Math.abs(x) < ASIDE && Math.abs(y - this.place) < CLEAR;
    this.wanted = isNear ? y + CLEAR : this.place;
    this.node.y = this.height;
  }

  private get height(): number {
    const { wanted, speech } = this;
    if (!speech?.activeInHierarchy) return wanted;
    const box = speech.worldBounds();
    const [low, high] = [box.y, box.y + box.height].map((y) => this.node.parent!.toLocal({ x: 0, y }).y);
    return low! < wanted + ROW / 2 && high! > wanted - ROW / 2 ? high! + ROW : wanted;
  }

  override update(dt: number): void {
    const { children } = this.list;
    if (!children.length) return;
    const haste = Math.min(1, HASTE * dt);
    this.node.y += (this.height - this.node.y) * haste;
    for (const [i, item] of children.entries()) {
      const place = (children.length - 1 - i) * ROW;
      item.y += (place - item.y) * haste;
    }
  }
}
