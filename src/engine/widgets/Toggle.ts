import { register } from "../core/classes";
import type { NodeTouchEvent } from "../input/TouchEvent";
import { Button } from "./Button";
import { callRecords } from "./EventRecord";
import { ToggleGroup } from "./ToggleGroup";

/** On or off. Emits "toggle" on its node when the player changes it, not when code does. */
export class Toggle extends Button {
  static {
    register(Toggle, "Toggle");
  }
  /** The path of the node that shows only while it is on. */
  mark = "checkmark";
  private isOn = false;

  get isChecked(): boolean {
    return this.isOn;
  }
  set isChecked(value: boolean) {
    this.isOn = value;
    this.showMark();
    if (value) this.group?.uncheckOthers(this);
  }

  private get group(): ToggleGroup | null {
    return this.node.parent?.getComponent(ToggleGroup) ?? null;
  }

  protected override onLoad(): void {
    super.onLoad();
    this.showMark();
  }

  private showMark(): void {
    const mark = this.node.find(this.mark);
    if (mark) mark.active = this.isOn;
  }

  override click(_event?: NodeTouchEvent): void {
    if (!this.interactable || !this.enabledInHierarchy) return;
    if (this.isOn && this.group && !this.group.allowSwitchOff) return;
    this.isChecked = !this.isOn;
    callRecords(this.node, this.events, this);
    this.node.emit("toggle", this);
  }
}
