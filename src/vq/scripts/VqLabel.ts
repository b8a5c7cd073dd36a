/*
 * Holds the untranslated text in one field and writes it to the label on the same node when the
 * component starts or a new text is set.
 */
import { Label, register } from "@/engine";
import { Component } from "./Component";

/** Sits beside a label and keeps its text. */
export class VqLabel extends Component {
  static {
    register(VqLabel, "VqLabel");
  }
  local = "";
  private own: Label | null = null;

  get label(): Label {
    return (this.own ??= this.node.need(Label));
  }

  protected override onAwake(): void {
    // A text set before this point wins over the label's own.
    this.local ||= this.label.source;
  }

  protected override onStart(): void {
    this.val(this.local);
  }

  get string(): string {
    return this.label.string;
  }
  set string(value: string | number) {
    // Numbers are compared as text, so 5 equals "5".
    if (this.label.string === String(value)) return;
    this.local = String(value);
    this.val(this.local);
  }

  val(text: string): void {
    this.label.string = VqLabel.translate(text);
  }

  /** The label itself looks up the translation. */
  static translate(text: string): string {
    return text;
  }
}
